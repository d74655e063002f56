#include "common/windowplace.h"

#include <QApplication>
#include <QBackingStore>
#include <QResizeEvent>
#include <QScreen>
#include <QTimer>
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

namespace {

// Qt draws by the new size at once, but tells no window of it.
void fitWindows()
{
    for (QWidget* const widget : QApplication::topLevelWidgets()) {
        if (!widget->backingStore() || widget->windowHandle()->size() == widget->size()) continue;
        widget->backingStore()->resize({1, 1}); // else Qt keeps it as it was
        widget->update();
        QWindow* const window = widget->windowHandle();
        if (widget->isMaximized()) { // it has its size from the desktop, which may end this state when asked for one
            QResizeEvent resized(window->size(), widget->size());
            QMoveEvent moved(window->position(), widget->pos());
            QApplication::sendEvent(window, &resized);
            QApplication::sendEvent(window, &moved);
        } else {
            window->resize(widget->size());
            QTimer::singleShot(0, widget, [widget] { shrinkToScreen(*widget); }); // then the screen's size is new, too
        }
    }
}

} // namespace

void followTextSize()
{
    if (QApplication::platformName() != "xcb") return; // elsewhere the windows are told
    const auto follow = [](const QScreen* screen) {
        QObject::connect(screen, &QScreen::logicalDotsPerInchChanged, fitWindows);
    };
    for (const QScreen* const screen : QApplication::screens())
        follow(screen);
    QObject::connect(qApp, &QApplication::screenAdded, follow);
}
