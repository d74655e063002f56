/*
 * Passes the pictures of one camera on and keeps the latest of them. Starting a camera first stops
 * the one before.
 */
#include "cameras/camera.h"

camera::camera(LatestPicture& latest) : latest(latest)
{
    connect(&grabber, &CameraFrameGrabber::frameAvailable, this, [this](const QImage& picture) {
        // A picture that arrives after stop() must not fill latest again.
        if (!device) return;
        this->latest.set(picture);
        emit signalPicture(picture);
    });
}

void camera::activateCamera(const QByteArray& deviceName)
{
    stop();
    device = std::make_unique<QCamera>(deviceName);
    connect(device.get(), &QCamera::errorOccurred, this, [this] { emit signalCameraError(device->errorString()); });
    device->setViewfinder(&grabber);
    device->start();
}

void camera::stop()
{
    if (!device) return;
    device->unload();
    device.reset();
    // Otherwise the last picture would remain as if the camera were still running.
    latest.set({});
}
