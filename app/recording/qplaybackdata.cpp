/*
 * Reads a recording made of a header and records of equal length, each a time stamp followed by a
 * frame, so that position can compute where any frame starts. Loading also estimates the usual
 * interval from the time stamps, leaving out pauses. getCycleTime and getDelay build on that
 * estimate: frame * cycle time + delay gives the time to show for a frame.
 */
#include "recording/qplaybackdata.h"

#include <cmath>
#include <cstring>
#include <limits>

bool qPlaybackData::slotLoadFile(const QString& fileName)
{
    // Kept apart until the header has proved good, so that a failure leaves the old recording
    // untouched.
    auto newFile = std::make_unique<QFile>(fileName);
    if (!newFile->open(QIODevice::ReadOnly)) return false;
    const auto newHeader = recordingHeaderFromBytes(newFile->read(RecordingHeaderSize));
    if (!newHeader || newHeader->frameLength < frameSize(frameKind(*newHeader))) return false;

    file = std::move(newFile);
    header = *newHeader;
    currentFrame = 0;

    constexpr qint64 most = std::numeric_limits<int>::max();
    const qint64 recordLength = TimeStampSize + qint64(header.frameLength);
    // The division drops a last record that was not written completely.
    numberOfFrames = int(std::min(most, (file->size() - RecordingHeaderSize) / recordLength));

    // Must come before meanInterval, which may set it to false.
    hasRightTimes = true;
    interval = numberOfFrames > 1 ? meanInterval() : 0;
    // Negated so that NaN fails as well, which meanInterval gives when it leaves out every part.
    if (!(interval >= 1 && interval <= most)) {
        hasRightTimes = false;
        interval = 100;
    }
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
    // The median is hardly moved by a few parts with pauses. nth_element reorders the intervals,
    // so they no longer match the parts afterwards.
    const auto usual = intervals.begin() + (parts - 1) / 2;
    std::nth_element(intervals.begin(), usual, intervals.end());

    double sum = 0;
    int frames = 0;
    for (int part = 1; part <= parts; ++part) {
        const int from = ends[part - 1], to = ends[part];
        if (const auto pause = findPause(from, to, *usual)) {
            if (*pause < 0) hasRightTimes = false;
            continue;
        }
        sum += time(from, to);
        frames += to - from;
    }
    return sum / frames;
}

// Halves the range towards the larger deviation. With 100 ms as usual and a minute between frames
// 4 and 5, the range 1 to 9 shrinks to 1-5, 3-5 and 4-5. But 200 frames that are 10 ms late each
// split into halves of 1000 ms, and no pause is reported.
std::optional<double> qPlaybackData::findPause(int from, int to, double usualInterval)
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
    if (deviation(from, to) <= Tolerance) return {};
    return time(from, to);
}

// Goes by the clock, as the intervals may change on the way. Where the clock went wrong, the frames are counted.
qint64 qPlaybackData::getDelay(int frame)
{
    const double counted = frame * interval;
    // The first frame counts as one interval after the start.
    double ms = frame > 1 ? interval + time(1, frame) : counted;
    if (!hasRightTimes) ms = std::max(ms, counted);
    ms += std::min(interval / 2, 50.); // one that came a little early does not belong to the second before
    // With an interval of 100 ms and 5 s of pause, frame 11 is at 100 + 6000 + 50 = 6150 ms; less
    // 1100 the delay is 5050.
    return qRound64(std::clamp(ms, 0., 1e15)) - qint64(frame) * getCycleTime();
}

bool qPlaybackData::followsPause()
{
    return currentFrame == 1 || time(currentFrame - 1, currentFrame) > longestSilence(getCycleTime());
}

std::optional<SensorFrame> qPlaybackData::getNextFrame()
{
    if (currentFrame < numberOfFrames) return getFrame(currentFrame + 1);
    return autoRewind ? getFrame(1) : std::nullopt;
}

std::optional<SensorFrame> qPlaybackData::getFrame(int number)
{
    if (number < 1 || number > numberOfFrames) return {};
    // Set before reading, so that the next step gets past a frame that cannot be read.
    currentFrame = number;
    const FrameKind kind = frameKind(header);
    if (!file->seek(position(number) + TimeStampSize)) return {};
    const QByteArray frame = file->read(frameSize(kind));
    if (uint32_t(frame.size()) != frameSize(kind)) return {};
    return decodeFrame(kind, frame);
}

// The stamps are unsigned; converted first, a clock set back gives a negative time and not a huge
// one.
double qPlaybackData::time(int from, int to) { return double(timeStamp(to)) - double(timeStamp(from)); }

uint64_t qPlaybackData::timeStamp(int frame)
{
    // Stays 0 when nothing can be read.
    uint64_t time = 0;
    if (file->seek(position(frame))) file->read(reinterpret_cast<char*>(&time), TimeStampSize);
    return time;
}

qint64 qPlaybackData::position(int frame) const
{
    // Frames count from 1, so the first record follows the header directly.
    return RecordingHeaderSize + (frame - 1) * (TimeStampSize + qint64(header.frameLength));
}
