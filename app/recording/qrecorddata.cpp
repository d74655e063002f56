/*
 * Writes a sensor's frames under one base name into a temporary folder, through one writer for the
 * recording and a second for raw frames. keepRecording closes the files, moves them to the chosen
 * name and tells the video encoder where its file belongs; without that call the destructor sends
 * the encoder an empty name. The folder is declared before the writers, so it is destroyed after
 * they have deleted their files and can then be removed.
 */
#include "recording/qrecorddata.h"

#include "common/timenow.h"

#include <QDir>
#include <QMetaMethod>

namespace {

QString besides(const QString& fileName, const char* suffix)
{
    // Cuts off just the last suffix: "a.b.bin" with ".avi" becomes "a.b.avi" in the same folder.
    const QFileInfo file(fileName);
    return file.dir().filePath(file.completeBaseName()) + suffix;
}

QByteArray headerOf(const QString& fileName)
{
    QFile file(fileName);
    return file.open(QIODevice::ReadOnly) ? file.read(RecordingHeaderSize) : QByteArray();
}

// Whether a recording is there, with raw frames beside it. Their header tells them from a file that only has the name.
bool hasRawFrames(const QString& fileName)
{
    auto header = recordingHeaderFromBytes(headerOf(fileName));
    if (!header) return false;
    // saveRawFrame writes the recording's header with just this length changed, so the same change
    // here must give identical bytes. A missing raw file reads as empty and does not match.
    header->frameLength = sizeof(RawFrame);
    return headerOf(besides(fileName, ".raw.bin")) == recordingHeaderToBytes(*header);
}

} // namespace

qRecordData::qRecordData(const recHeader_t& header)
    : header(header), name(QString("%1_%2_dataStream").arg(timeNow("yyyyMMdd_hhmmss")).arg(header.productCode)),
      recording(folder.filePath(name + ".bin"), header)
{}

qRecordData::~qRecordData()
{
    if (!kept) emit signalStopEncoder({});
}

bool qRecordData::saveFrame(const void* data, uint32_t length)
{
    if (!recording.writeFrameRecord(data, length)) return false;
    emit signalEncode();
    return true;
}

bool qRecordData::saveRawFrame(const RawFrame& frame)
{
    // If this file can not be opened, the writer stays and counts further raw frames as lost;
    // opening is not tried again.
    if (!rawRecording) {
        recHeader_t rawHeader = header;
        rawHeader.frameLength = sizeof frame;
        rawRecording = std::make_unique<RecordingWriter>(folder.filePath(name + ".raw.bin"), rawHeader);
    }
    return rawRecording->writeFrameRecord(&frame, sizeof frame);
}

QString qRecordData::errorString() const
{
    if (!folder.isValid()) return folder.errorString();
    const QString error = recording.errorString();
    return error.isEmpty() && rawRecording ? rawRecording->errorString() : error;
}

QString qRecordData::loss() const
{
    QStringList losses{recording.loss("target lists")};
    if (rawRecording) losses << rawRecording->loss("raw frames");
    losses.removeAll("");
    return losses.join("\n");
}

QStringList qRecordData::filesOf(const QString& fileName) const
{
    QStringList files{fileName};
    if ((rawRecording && rawRecording->isOpen()) || hasRawFrames(fileName)) files << besides(fileName, ".raw.bin");
    if (isSignalConnected(QMetaMethod::fromSignal(&qRecordData::signalStopEncoder))) files << besides(fileName, ".avi");
    return files;
}

QString qRecordData::keepRecording(const QString& fileName)
{
    // Both must be known before anything moves: moveTo closes the writer and may put a new header
    // at fileName.
    const bool hadRawFrames = hasRawFrames(fileName), getsRawFrames = rawRecording && rawRecording->isOpen();
    QStringList problems;
    problems << recording.moveTo(fileName);
    // What belongs to it goes where it is now, and replaces nothing of an older recording that is still there.
    const QString place = problems.first().isEmpty() ? fileName : folder.filePath(name + ".bin");
    if (getsRawFrames) problems << rawRecording->moveTo(besides(place, ".raw.bin"));
    problems.removeAll("");
    // After a failed move the older recording may still be there, so its raw frames stay with it.
    if (hadRawFrames && !getsRawFrames && problems.isEmpty()) {
        QFile old(besides(fileName, ".raw.bin"));
        if (!old.remove()) problems << QString("Can´t delete %1: %2").arg(old.fileName(), old.errorString());
    }
    // Set after a failed move too: moveTo has stopped the deletion, and the destructor must not
    // tell the encoder to drop the video.
    kept = true;
    emit signalStopEncoder(besides(place, ".avi"));
    return problems.join("\n\n");
}
