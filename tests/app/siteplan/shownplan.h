// A site plan on the screen, with a mouse.
#pragma once

#include "siteplan/swplot.h"
#include "windows.h"

#include <QMouseEvent>
#include <QWheelEvent>

inline std::string nameOf(QColor color) { return color.name().toStdString(); }

// A site plan of 1000 x 700, with the sensor at the bottom, looking up at 4 pixels a metre.
struct SitePlan : swplot
{
    explicit SitePlan(int productCode = 3436) : swplot(nullptr, productCode)
    {
        slotChangePointSize(0.2);
        resize(1000, 700);
        show();
    }

    std::string colorAt(QPointF place) const
    {
        // Reads the pixmap the label holds instead of grabbing the screen, so other windows cannot
        // disturb the result.
        const QImage view = findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage();
        EXPECT_EQ(view.devicePixelRatio(), devicePixelRatioF()) << "else it is coarse";
        // Places are in logical pixels, while the image has device pixels: at a ratio of 2, (100,
        // 50) reads pixel (200, 100).
        place *= view.devicePixelRatio();
        return nameOf(view.pixelColor(int(place.x()), int(place.y())));
    }

    // All in view pixels.
    void mouse(QEvent::Type type, QPointF place, Qt::MouseButtons held = Qt::LeftButton)
    {
        // As in Qt's own events, a move names no button of its own and only lists those held; a
        // release lists the buttons still down afterwards, hence NoButton in release().
        QMouseEvent event(type, place, type == QEvent::MouseMove ? Qt::NoButton : Qt::LeftButton, held, Qt::NoModifier);
        QApplication::sendEvent(findChild<QLabel*>("label"), &event);
    }
    void press(QPointF place) { mouse(QEvent::MouseButtonPress, place); }
    void release(QPointF place) { mouse(QEvent::MouseButtonRelease, place, Qt::NoButton); }
    void drag(QPointF from, QPointF to)
    {
        press(from);
        mouse(QEvent::MouseMove, (from + to) / 2);
        mouse(QEvent::MouseMove, to);
        release(to);
    }
    void wheel(int angle)
    {
        // The angle is in eighths of a degree, so 120 is one notch of a common wheel.
        QWheelEvent event({1, 1}, {1, 1}, {}, {0, angle}, Qt::NoButton, Qt::NoModifier, Qt::NoScrollPhase, false);
        QApplication::sendEvent(findChild<QLabel*>("label"), &event);
    }
};

inline bt_ext_track_list_t track(uint32_t id, uint32_t classId, float x, float y)
{
    // Zeroes the fields that are not set below.
    bt_ext_track_list_t track{};
    track.track_id = id;
    track.class_id = classId;
    track.x = x;
    track.y = y;
    return track;
}
