// Numbers take a point as well as a comma for their decimals, whatever the language of the computer. Qt takes the other
// one for a separator of thousands, and 7.3 for 73.
#pragma once

#include <QCoreApplication>
#include <QDoubleSpinBox>
#include <QKeyEvent>

// An event filter for the application.
class DecimalPoint : public QObject
{
public:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if (event->type() != QEvent::KeyPress) return false;
        const auto* field = qobject_cast<QDoubleSpinBox*>(object);
        const auto* key = static_cast<QKeyEvent*>(event);
        if (!field || (key->text() != "." && key->text() != ",")) return false;
        const QString point = field->locale().decimalPoint();
        if (key->text() == point) return false;
        QKeyEvent typed(QEvent::KeyPress, key->key(), key->modifiers(), point);
        QCoreApplication::sendEvent(object, &typed);
        return true;
    }
};
