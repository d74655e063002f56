// Shows one of the cameras that are connected to this computer.
#pragma once

#include "cameras/cameraframegrabber.h"
#include "cameras/latestpicture.h"

#include <QCamera>
#include <memory>

class camera : public QObject
{
    Q_OBJECT

public:
    explicit camera(LatestPicture& latest);

    void activateCamera(const QByteArray& deviceName);
    void stop();

signals:
    void signalPicture(QImage picture);
    void signalCameraError(QString text);

private:
    LatestPicture& latest;
    CameraFrameGrabber grabber;
    std::unique_ptr<QCamera> device;
};
