#include "common/windowplace.h"

#include <QApplication>
#include <QScreen>
#include <QWidget>
#include <QWindow>
#include <algorithm>

QWidget* ownerFor(QWidget* window) { return window && window->isVisible() ? window : QApplication::activeWindow(); }

void moveInside(QWidget& window, QPoint place)
{
    // A window gets its frame only when it is shown. Its owner has one already.
    const QWidget* const owner = window.parentWidget()->window();
    const QRect free = owner->screen()->availableGeometry();
    const QRect framed = window.rect().marginsAdded(owner->windowHandle()->frameMargins());
    const auto fit = [](int wanted, int first, int last) { return std::max(first, std::min(wanted, last)); };
    window.move(fit(place.x(), free.left(), free.right() + 1 - framed.width()),
                fit(place.y(), free.top(), free.bottom() + 1 - framed.height()));
}

QSize roomOnScreen(const QWidget& window) { return window.screen()->availableSize() * 0.95; }

void shrinkToScreen(QWidget& window) { window.resize(window.size().boundedTo(roomOnScreen(window))); }
