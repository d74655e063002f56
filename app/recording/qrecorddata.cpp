#include "recording/qrecorddata.h"

#include <QDateTime>
#include <QDir>
#include <QMetaMethod>

namespace {

QString besides(const QString& fileName, const char* suffix)
{
    const QFileInfo file(fileName);
    return file.dir().filePath(file.completeBaseName()) + suffix;
}

} // namespace

qRecordData::qRecordData(const recHeader_t& header)
    : header(header), name(QString("%1_%2_dataStream")
                               .arg(QDateTime::currentDateTime().toString("yyyyMMdd_hhmmss"))
                               .arg(header.productCode)),
      recording(folder.filePath(name + ".bin"), header)
{}

qRecordData::~qRecordData()
{
    if (!kept) emit signalStopEncoder({});
}

bool qRecordData::saveFrame(const void* data, uint32_t length)
{
    if (!recording.append(data, length)) return false;
    emit signalEncode();
    return true;
}

bool qRecordData::saveRawFrame(const RawFrame& frame)
{
    if (!rawRecording) {
        recHeader_t rawHeader = header;
        rawHeader.frameLength = sizeof frame;
        rawRecording = std::make_unique<RecordingWriter>(folder.filePath(name + ".raw.bin"), rawHeader);
    }
    return rawRecording->append(&frame, sizeof frame);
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
    if (rawRecording && rawRecording->isOpen()) files << besides(fileName, ".raw.bin");
    if (isSignalConnected(QMetaMethod::fromSignal(&qRecordData::signalStopEncoder))) files << besides(fileName, ".avi");
    return files;
}

QString qRecordData::keepRecording(const QString& fileName)
{
    QStringList problems;
    problems << recording.moveTo(fileName);
    // What belongs to it goes where it is now, and replaces nothing of an older recording that is still there.
    const QString place = problems.first().isEmpty() ? fileName : folder.filePath(name + ".bin");
    if (rawRecording && rawRecording->isOpen()) problems << rawRecording->moveTo(besides(place, ".raw.bin"));
    problems.removeAll("");
    folder.setAutoRemove(problems.isEmpty());
    kept = true;
    emit signalStopEncoder(besides(place, ".avi"));
    return problems.join("\n\n");
}
