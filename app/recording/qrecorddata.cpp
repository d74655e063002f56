#include "recording/qrecorddata.h"

#include <QDateTime>
#include <QDir>

namespace {

QString temporaryFile(const QString& name) { return QDir::temp().filePath(name); }

} // namespace

qRecordData::qRecordData(const recHeader_t& header)
    : header(header), name(QString("%1_%2_dataStream")
                               .arg(QDateTime::currentDateTime().toString("yyyyMMdd_hhmmss"))
                               .arg(header.productCode)),
      recording(temporaryFile(name + ".bin"), header)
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
        rawRecording = std::make_unique<RecordingWriter>(temporaryFile(name + ".raw.bin"), rawHeader);
    }
    return rawRecording->append(&frame, sizeof frame);
}

QString qRecordData::keepRecording(const QString& fileName)
{
    const QFileInfo file(fileName);
    const QString base = file.dir().filePath(file.completeBaseName());
    QStringList problems;
    problems << recording.moveTo(fileName);
    if (rawRecording && rawRecording->isOpen()) problems << rawRecording->moveTo(base + ".raw.bin");
    kept = true;
    emit signalStopEncoder(base + ".avi");
    problems.removeAll("");
    return problems.join("\n\n");
}
