// Gives the frames of a recording, one at a time and in any order.
#pragma once

#include "recording/recordingformat.h"

#include <QFile>
#include <algorithm>
#include <memory>

class qPlaybackData
{
public:
    // False when the file is no recording that can be played; the one loaded before then stays.
    bool slotLoadFile(const QString& fileName);
    void slotSetAutoRewindEnable(bool enable) { autoRewind = enable; }

    const recHeader_t& getRecordingHeader() const { return header; }
    int getNumberOfFrames() const { return numberOfFrames; }
    int getCurrentFrameNumber() const { return currentFrame; } // from 1; 0 before the first
    int getCycleTime() const { return qRound(interval); }      // mean ms from one frame to the next, without pauses
    qint64 getDelay(int frame); // ms by which it came later than frame * getCycleTime(), or earlier (negative)
    bool followsPause();        // the current frame; the first one does, too

    // Each gives the frame that it goes to, and nothing where there is none to read. At the end, the next frame is the
    // first one with auto rewind, else none.
    std::optional<SensorFrame> getNextFrame();
    std::optional<SensorFrame> getPreviousFrame() { return getFrame(std::max(currentFrame - 1, 1)); }
    std::optional<SensorFrame> getFrame(int number);
    void rewind() { currentFrame = 0; }

private:
    // Of two frames at least, in ms
    double meanInterval(); // finds out whether the clock was set back, too
    std::optional<double> findPause(int from, int to, double usualInterval);
    double time(int from, int to);
    uint64_t timeStamp(int frame);
    qint64 position(int frame) const; // of its time stamp

    std::unique_ptr<QFile> file;
    recHeader_t header;
    int numberOfFrames = 0;
    int currentFrame = 0;
    double interval = 0;       // ms
    bool hasRightTimes = true; // else a clock was set back, or there was none
    bool autoRewind = false;
};
