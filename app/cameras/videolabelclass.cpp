/*
 * Draws the picture scaled and centred, or leaves the drawing to QLabel while the picture is null.
 */
#include "cameras/videolabelclass.h"

#include <QPainter>

videolabelclass::videolabelclass(QWidget* parent) : QLabel(parent)
{
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    setAlignment(Qt::AlignCenter);
    setWordWrap(true);
    setTextFormat(Qt::PlainText);
}

void videolabelclass::setPicture(const QImage& newPicture)
{
    picture = newPicture;
    update();
}

void videolabelclass::paintEvent(QPaintEvent* event)
{
    if (picture.isNull()) return QLabel::paintEvent(event);
    // Keeps the proportions: 1280 x 720 in a label of 400 x 400 becomes 400 x 225.
    QRect place({}, picture.size().scaled(size(), Qt::KeepAspectRatio));
    place.moveCenter(rect().center());
    QPainter(this).drawImage(place, picture);
}
