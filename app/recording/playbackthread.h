// Plays a recording: sends the targets of one frame after the other, as the workers do that read a sensor.
#pragma once

#include "recording/qplaybackdata.h"

#include <QObject>
#include <QTimer>

class playbackThread : public QObject
{
    Q_OBJECT

public:
    playbackThread();

signals:
    void signalFileLoaded(QString filename, bool valid);
    // cycleTime: mean ms from one frame to the next; delay: ms by which the last frame came later than frames *
    // cycleTime, as after a pause, or earlier (negative)
    void signalSetFileInfo(int frames, int cycleTime, qint64 delay);
    void signalCurrentFrame(int frameNumber, qint64 delay); // from 1; delay: of this frame
    void signalSetCycleTime(int cycleTime);                 // now in use
    void signalPlotTargetData(QList<targetList_vx> Targetdata);
    void signalResetAllTracks(); // the recording starts over, or goes on after a pause
    void signalNothingToShow(QString why);

public slots:
    void slotChooseFile() { slotLoadFile({}); }
    void slotLoadFile(QString fileName); // asks for another one when it does not exist

    void slotPlaybackStart() { timer.start(); }
    void slotPlaybackPause() { timer.stop(); }
    void slotChangeCycleTime(int ms);
    void slotSetAutoRewind(bool enable) { recording.slotSetAutoRewindEnable(enable); }

    // Each shows the frame that it goes to.
    void slotNextFrame();
    void slotPreviousFrame() { show(recording.getPreviousFrame()); }
    void slotSetFrameNr(int frame) { show(recording.getFrame(frame)); }
    void slotRewind();

private:
    void show(const std::optional<SensorFrame>& frame);
    void checkFrameNumber(const SensorFrame& frame);

    qPlaybackData recording;
    QTimer timer;
    std::optional<uint16_t> expectedNumber; // the sensor's number of the next frame
};
