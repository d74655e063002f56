/*
 * Offers Qt the pixel formats that QImage can show and turns each frame into a picture of its own.
 */
#include "cameras/cameraframegrabber.h"

#include <QVideoSurfaceFormat>

QList<QVideoFrame::PixelFormat> CameraFrameGrabber::supportedPixelFormats(QAbstractVideoBuffer::HandleType type) const
{
    // Only frames without a special handle are taken, as present() reads their bytes from mapped
    // memory.
    if (type != QAbstractVideoBuffer::NoHandle) return {};
    return {QVideoFrame::Format_RGB32, QVideoFrame::Format_ARGB32, QVideoFrame::Format_ARGB32_Premultiplied,
            QVideoFrame::Format_RGB565, QVideoFrame::Format_RGB555};
}

bool CameraFrameGrabber::present(const QVideoFrame& frame)
{
    QVideoFrame mapped(frame);
    if (!mapped.map(QAbstractVideoBuffer::ReadOnly)) return false;
    // Only looks at the mapped memory, which is gone after unmap(). mirrored() and copy() both
    // make a picture with its own memory, so one of them has to come first.
    const QImage view(mapped.bits(), mapped.width(), mapped.height(), mapped.bytesPerLine(),
                      QVideoFrame::imageFormatFromPixelFormat(mapped.pixelFormat()));
    // Some platforms begin with the bottom line.
    const bool isUpsideDown = surfaceFormat().scanLineDirection() == QVideoSurfaceFormat::BottomToTop;
    const QImage picture = isUpsideDown ? view.mirrored() : view.copy();
    mapped.unmap();
    emit frameAvailable(picture);
    return true;
}
