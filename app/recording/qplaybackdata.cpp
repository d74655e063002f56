#include "recording/qplaybackdata.h"

#include <cstring>
#include <limits>

bool qPlaybackData::slotLoadFile(const QString& fileName)
{
    auto newFile = std::make_unique<QFile>(fileName);
    if (!newFile->open(QIODevice::ReadOnly)) return false;
    const auto newHeader = recordingHeaderFromBytes(newFile->read(RecordingHeaderSize));
    if (!newHeader || newHeader->frameLength < frameSize(frameKind(*newHeader))) return false;

    file = std::move(newFile);
    header = *newHeader;
    currentFrame = 0;

    constexpr qint64 most = std::numeric_limits<int>::max();
    const qint64 recordLength = TimeStampSize + qint64(header.frameLength);
    numberOfFrames = int(std::min(most, (file->size() - RecordingHeaderSize) / recordLength));

    // Clocks may be set back during a recording.
    qint64 interval = 0;
    if (numberOfFrames > 1) interval = qint64(timeStamp(numberOfFrames) - timeStamp(1)) / (numberOfFrames - 1);
    cycleTime = interval < 1 || interval > most ? 100 : int(interval);
    return true;
}

std::optional<SensorFrame> qPlaybackData::getNextFrame()
{
    if (currentFrame < numberOfFrames) return getFrame(currentFrame + 1);
    return autoRewind ? getFrame(1) : std::nullopt;
}

std::optional<SensorFrame> qPlaybackData::getFrame(int number)
{
    if (number < 1 || number > numberOfFrames) return {};
    currentFrame = number;
    const FrameKind kind = frameKind(header);
    if (!file->seek(position(number) + TimeStampSize)) return {};
    const QByteArray frame = file->read(frameSize(kind));
    if (uint32_t(frame.size()) != frameSize(kind)) return {};
    return decodeFrame(kind, frame);
}

uint64_t qPlaybackData::timeStamp(int frame)
{
    uint64_t time = 0;
    if (file->seek(position(frame))) file->read(reinterpret_cast<char*>(&time), TimeStampSize);
    return time;
}

qint64 qPlaybackData::position(int frame) const
{
    return RecordingHeaderSize + (frame - 1) * (TimeStampSize + qint64(header.frameLength));
}
