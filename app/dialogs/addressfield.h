// The box for one byte of an IP address: a typed dot, or the comma of a number pad, goes to the next box.
#pragma once

#include <QCoreApplication>
#include <QKeyEvent>
#include <QSpinBox>

class DotGoesOn : public QObject
{
public:
    static void in(QSpinBox* field) { field->installEventFilter(new DotGoesOn(field)); }

private:
    using QObject::QObject;

    bool eventFilter(QObject* field, QEvent* event) override
    {
        if (event->type() != QEvent::KeyPress) return false;
        const QString typed = static_cast<QKeyEvent*>(event)->text();
        if (typed != "." && typed != ",") return false;
        QKeyEvent tab(QEvent::KeyPress, Qt::Key_Tab, Qt::NoModifier);
        QCoreApplication::sendEvent(field, &tab);
        return true;
    }
};
