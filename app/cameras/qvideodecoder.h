// Shows the video beside a recording: the picture of each frame that is played.
#pragma once

#include "cameras/cameraframegrabber.h"
#include "cameras/videolabelclass.h"

#include <QMediaPlayer>
#include <QTimer>
#include <memory>

class playbackThread;

class qVideoDecoder : public videolabelclass
{
    Q_OBJECT

public:
    explicit qVideoDecoder(const playbackThread& recording);

private:
    void slotOpenFile(const QString& recording);
    void setPositionForSensorFrame(int frameNumber);
    void showFrame();

    CameraFrameGrabber grabber;
    std::unique_ptr<QMediaPlayer> player; // while there is a video
    int frames = 0;
    int frame = 1;   // that is shown, from 1
    QTimer patience; // until its picture comes
};
