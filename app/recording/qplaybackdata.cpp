#include "recording/qplaybackdata.h"

#include <cmath>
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

    hasPauses = false;
    const double interval = numberOfFrames > 1 ? meanInterval() : 0;
    cycleTime = interval >= 1 && interval <= most ? qRound(interval) : 100;
    return true;
}

double qPlaybackData::meanInterval()
{
    // Few reads, as a day's recording has 860 000 frames.
    const int parts = std::min(numberOfFrames - 1, 64);
    std::vector<int> ends{1};
    std::vector<double> intervals;
    for (int part = 1; part <= parts; ++part) {
        ends.push_back(1 + int(qint64(numberOfFrames - 1) * part / parts));
        intervals.push_back(time(ends[part - 1], ends[part]) / (ends[part] - ends[part - 1]));
    }
    const auto usual = intervals.begin() + (parts - 1) / 2;
    std::nth_element(intervals.begin(), usual, intervals.end());

    double sum = 0;
    int frames = 0;
    for (int part = 1; part <= parts; ++part) {
        const int from = ends[part - 1], to = ends[part];
        if (hasPause(from, to, *usual)) {
            hasPauses = true;
            continue;
        }
        sum += time(from, to);
        frames += to - from;
    }
    return sum / frames;
}

bool qPlaybackData::hasPause(int from, int to, double usualInterval)
{
    constexpr int Tolerance = 1000; // an analyzer hands over at once what came in half a second
    const auto deviation = [&](int first, int last) {
        return std::abs(time(first, last) - usualInterval * (last - first));
    };
    // Many frames may also differ a little each, as after a change of the sensor's settings.
    while (to - from > 1 && deviation(from, to) > Tolerance) {
        const int middle = (from + to) / 2;
        (deviation(from, middle) > deviation(middle, to) ? to : from) = middle;
    }
    return deviation(from, to) > Tolerance;
}

qint64 qPlaybackData::getPauses(int untilFrame)
{
    if (!hasPauses) return 0;
    const double pauses = time(1, untilFrame) - double(cycleTime) * (untilFrame - 1);
    return qint64(std::clamp(pauses, 0., 1e15)); // a clock may be set back
}

bool qPlaybackData::followsPause()
{
    return currentFrame == 1 || time(currentFrame - 1, currentFrame) > longestSilence(cycleTime);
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

double qPlaybackData::time(int from, int to) { return double(timeStamp(to)) - double(timeStamp(from)); }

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
