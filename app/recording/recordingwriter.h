// A recording file that grows. It is deleted with this object, unless it has been moved to where it is to stay.
#pragma once

#include "recording/recordingformat.h"

#include <QFile>

class RecordingWriter
{
public:
    // Never writes into a file that is there already.
    RecordingWriter(const QString& fileName, const recHeader_t& header);
    ~RecordingWriter();

    bool isOpen() const { return file.isOpen(); }
    QString errorString() const { return error; } // why it is not open, or did not take the last frame

    // False when the frame could not be written whole or has not the length that the header tells. The file then ends
    // with the frame before it, and the next one may be tried. The disk counts as full while there is still room to end
    // the video that grows beside the recording.
    bool writeFrameRecord(const void* frame, uint32_t length);

    // How many frames could not be written, and why; empty when all are there.
    QString loss(const QString& nameOfFrames) const;

    // Ends the recording. As moveFile.
    QString moveTo(const QString& fileName);

private:
    bool hasRoom(uint32_t length) const; // for a frame

    QFile file;
    const uint32_t frameLength;
    qint64 end;                // of the last whole frame
    int written = 0, lost = 0; // frames
    bool deleteFile;
    QString error;
};
