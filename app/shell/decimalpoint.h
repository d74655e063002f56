// Numbers take a point as well as a comma for their decimals, whatever the language of the computer. Qt takes the other
// one for a separator of thousands, and 7.3 for 73.
#pragma once

#include <QDoubleSpinBox>
#include <QEvent>
#include <QLineEdit>
#include <QValidator>

// An event filter for the application.
class DecimalPoint : public QObject
{
public:
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if (event->type() != QEvent::Polish && event->type() != QEvent::KeyPress) return false;
        if (auto* field = qobject_cast<QDoubleSpinBox*>(object)) {
            auto* edit = field->findChild<QLineEdit*>();
            if (!dynamic_cast<const Validator*>(edit->validator())) edit->setValidator(new Validator(field, edit));
        }
        return false;
    }

private:
    // Sees all that comes into the field: typed, pasted or dropped.
    class Validator : public QValidator
    {
    public:
        Validator(QDoubleSpinBox* field, const QLineEdit* edit)
            : QValidator(field), field(field), fieldsOwn(edit->validator())
        {}

        State validate(QString& text, int& cursor) const override
        {
            const QChar point = field->locale().decimalPoint(); // may be a third sign, as in Persian
            for (const QChar sign : {'.', ','}) {
                if (cursor > 0 && text[cursor - 1] == sign) text[cursor - 1] = point; // has just been typed
                if (!text.contains(point) && text.count(sign) == 1) text.replace(sign, point);
            }
            return fieldsOwn->validate(text, cursor);
        }
        void fixup(QString& text) const override { fieldsOwn->fixup(text); }

    private:
        const QDoubleSpinBox* const field;
        const QValidator* const fieldsOwn;
    };
};
