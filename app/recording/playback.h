// A recording in place of a sensor: the player and the window with its buttons. Its targets go to all windows.
#pragma once

#include "recording/playbackcontrol.h"
#include "recording/playbackthread.h"

class Hub;

class Playback : public QObject
{
    Q_OBJECT

public:
    explicit Playback(Hub& window); // stays in front of it

    const playbackThread& getPlayer() const { return player; }

signals:
    void signalPlaybackClose(); // as playbackControl's

private:
    playbackThread player;
    playbackControl control;
};
