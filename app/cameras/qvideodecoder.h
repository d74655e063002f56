// Shows the video beside a recording: the picture of each frame that is played.
#pragma once

#include "cameras/cameraframegrabber.h"
#include "cameras/videolabelclass.h"

#include <QMediaPlayer>

class qVideoDecoder : public videolabelclass
{
    Q_OBJECT

public:
    explicit qVideoDecoder(QWidget* parent = nullptr);

public slots:
    void slotOpenFile(QString recording); // whose name the video has, with the suffix avi
    void slotSetNumberOfSensorFrames(int frames);
    void setPositionForSensorFrame(int frameNumber); // from 1

private:
    void showFrame();

    CameraFrameGrabber grabber;
    QMediaPlayer player;
    int frames = 0;
    int frame = 1;
};
