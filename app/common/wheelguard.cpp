/*
 * Keeps the wheel from changing fields in scroll areas unless the user is in them. Showing a field
 * takes away its focus by wheel; a wheel event at a scroll bar starts a scroll, during which even
 * the focused field is guarded, until the mouse, a key or a focus change ends it.
 */
#include "common/wheelguard.h"

#include <QAbstractScrollArea>
#include <QAbstractSpinBox>
#include <QComboBox>
#include <QEvent>
#include <QScrollBar>

namespace {

bool isScrolled(const QWidget* widget)
{
    // Begins with the parent, so a scroll area does not count as lying in itself.
    while (!widget->isWindow()) {
        widget = widget->parentWidget();
        if (qobject_cast<const QAbstractScrollArea*>(widget)) return true;
    }
    return false;
}

bool isField(const QWidget* widget)
{
    return qobject_cast<const QAbstractSpinBox*>(widget) || qobject_cast<const QComboBox*>(widget) ||
           qobject_cast<const QAbstractSlider*>(widget);
}

} // namespace

bool WheelGuard::eventFilter(QObject* object, QEvent* event)
{
    auto* const widget = qobject_cast<QWidget*>(object);
    switch (event->type()) {
    case QEvent::Show:
        // The wheel alone does not bring the user into a field.
        if (widget && widget->focusPolicy() == Qt::WheelFocus && isScrolled(widget))
            widget->setFocusPolicy(Qt::StrongFocus);
        return false;
    case QEvent::MouseMove:
    case QEvent::MouseButtonPress:
    case QEvent::KeyPress:
    case QEvent::FocusIn:
        scrolling = false;
        return false;
    case QEvent::Wheel:
        // Stands before the test for fields, as a scroll bar is a QAbstractSlider, too.
        if (qobject_cast<QScrollBar*>(object)) {
            scrolling = true;
            return false;
        }
        if (!widget || !isField(widget) || !isScrolled(widget) || (widget->hasFocus() && !scrolling)) return false;
        // Ignored, the event goes on to the parent and so reaches the scroll area; true keeps it
        // from the field.
        event->ignore();
        return true;
    default:
        return false;
    }
}
