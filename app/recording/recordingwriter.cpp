/*
 * Appends frames with their time to a new file and keeps it ending at a whole frame. The member
 * end marks that boundary: it advances after a complete record, and a failed write is cut back to
 * it. Until moveTo is called, the destructor deletes the file.
 */
#include "recording/recordingwriter.h"

#include "common/replacefile.h"

#include <QDateTime>
#include <filesystem>

namespace {

// A write that falls short tells why only when the rest is tried.
bool writeWhole(QFile& file, const void* data, qint64 length)
{
    const char* rest = static_cast<const char*>(data);
    while (length > 0) {
        const qint64 written = file.write(rest, length);
        if (written <= 0) return false;
        rest += written;
        length -= written;
    }
    return true;
}

} // namespace

RecordingWriter::RecordingWriter(const QString& fileName, const recHeader_t& header)
    : file(fileName), frameLength(header.frameLength), end(RecordingHeaderSize)
{
    // NewOnly fails on an existing file; deleteFile is then false, so the destructor leaves that
    // file alone. Unbuffered lets a write report its failure at once.
    deleteFile = file.open(QIODevice::WriteOnly | QIODevice::NewOnly | QIODevice::Unbuffered);
    if (deleteFile && writeWhole(file, recordingHeaderToBytes(header).constData(), RecordingHeaderSize)) return;
    error = QString("%1: %2").arg(fileName, file.errorString());
    file.close();
}

RecordingWriter::~RecordingWriter()
{
    if (deleteFile) file.remove();
}

bool RecordingWriter::writeFrameRecord(const void* frame, uint32_t length)
{
    // A wrong length is the caller's mistake and does not count as a lost frame.
    if (length != frameLength) return false;
    ++lost; // until it is written
    if (!isOpen()) return false;
    if (!hasRoom(length)) {
        error = "No space left on device";
        return false;
    }
    const qint64 time = QDateTime::currentMSecsSinceEpoch();
    if (writeWhole(file, &time, TimeStampSize) && writeWhole(file, frame, length)) {
        end += TimeStampSize + length;
        --lost;
        ++written;
        return true;
    }
    error = file.errorString();
    // Cuts off a half-written record. The seek is needed too, or the next frame would start behind
    // a gap. The error text is taken before, as these calls may change it.
    file.resize(end);
    file.seek(end);
    return false;
}

bool RecordingWriter::hasRoom(uint32_t length) const
{
    std::error_code unknown; // then all sizes are the largest
    const auto disk = std::filesystem::space(file.fileName().toStdU16String(), unknown);
    const bool hasLimit = disk.capacity > 0; // memory may have none
    // In bytes: with 500000000 recorded, 1048576 + 5000000 must be free besides the frame.
    const qint64 pictures = 1 << 20, indexOfVideo = end / 100;
    return !hasLimit || disk.available >= uintmax_t(length + pictures + indexOfVideo);
}

QString RecordingWriter::loss(const QString& nameOfFrames) const
{
    if (lost == 0) return {};
    return QString("%1 of %2 %3 could not be written: %4").arg(lost).arg(written + lost).arg(nameOfFrames, error);
}

QString RecordingWriter::moveTo(const QString& fileName)
{
    file.close();
    // Cleared whether or not the move succeeds, so that after a failure the data stay at the old
    // place.
    deleteFile = false;
    return moveFile(file.fileName(), fileName);
}
