// Takes the pictures of a camera or a video out of Qt Multimedia.
#pragma once

#include <QAbstractVideoSurface>
#include <QImage>

class CameraFrameGrabber : public QAbstractVideoSurface
{
    Q_OBJECT

public:
    QList<QVideoFrame::PixelFormat> supportedPixelFormats(QAbstractVideoBuffer::HandleType type) const override;
    bool present(const QVideoFrame& frame) override;

signals:
    void frameAvailable(QImage frame);
};
