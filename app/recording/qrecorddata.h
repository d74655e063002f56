// Records what a sensor sends. Raw frames, where it sends any, go into a second file beside the recording.
//
// Until the recording is kept, its files grow in a temporary folder that only this user can read; a recording that is
// not kept is deleted. The worker that reads the sensor hands over the frames; see its setRecorder().
#pragma once

#include "recording/recordingfolder.h"
#include "recording/recordingwriter.h"

#include <QObject>

class qRecordData : public QObject
{
    Q_OBJECT

public:
    explicit qRecordData(const recHeader_t& header);
    ~qRecordData() override;

    bool isOpen() const { return recording.isOpen(); }
    QString suggestedName() const { return name + ".bin"; } // without a folder

    // Called in the worker's thread. False when the frame could not be written; the next one may be tried.
    bool saveFrame(const void* data, uint32_t length);
    bool saveRawFrame(const RawFrame& frame);
    QString errorString() const; // of the latest failure, that to open included

    // What the recording lacks, and why; empty when it is whole. No worker may have it any more.
    QString loss() const;

    // The files that keepRecording writes, and those that it takes away.
    QStringList filesOf(const QString& fileName) const;

    // Ends the recording, which no worker may have any more. Gives an empty text, or tells what went wrong and where
    // the data are.
    QString keepRecording(const QString& fileName);

signals:
    // For a camera, which makes one picture of its video for each frame. Connect directly: it is sent in the worker's
    // thread.
    void signalEncode();
    void signalStopEncoder(QString fileName); // where the video is to be; empty when nobody wants it

private:
    const recHeader_t header;
    const QString name; // of the recording, without folder and suffix
    const RecordingFolder folder;
    RecordingWriter recording;
    std::unique_ptr<RecordingWriter> rawRecording;
    bool kept = false;
};
