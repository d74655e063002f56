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

    const double interval = numberOfFrames > 1 ? meanInterval() : 0;
    cycleTime = interval >= 1 && interval <= most ? qRound(interval) : 100;
    return true;
}

double qPlaybackData::meanInterval()
{
    // Few reads, as a day's recording has 860 000 frames.
    const int frames = 1 + (numberOfFrames - 2) / 64;
    std::vector<uint64_t> times; // of so many frames each; a clock that was set back gives a very long one
    for (int frame = 1; frame <= numberOfFrames - frames; frame += frames)
        times.push_back(timeStamp(frame + frames) - timeStamp(frame));
    std::sort(times.begin(), times.end());

    // An analyzer hands over at once what came in half a second.
    constexpr int Tolerance = 1000;
    const uint64_t usual = times[(times.size() - 1) / 2];
    double sum = 0;
    int count = 0;
    for (const uint64_t time : times) {
        if (time + Tolerance < usual || time > usual + Tolerance) continue;
        sum += time;
        ++count;
    }
    return sum / count / frames;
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
