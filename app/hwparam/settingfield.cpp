#include "hwparam/settingfield.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QMetaProperty>
#include <QRadioButton>
#include <cmath>

SettingField::SettingField(QWidget* widget, SensorLink& link, double steps, bool isWhole)
    : widget(widget), link(link), steps(steps), isWhole(isWhole), firstText(widget->property("text").toString())
{
    if (auto* box = qobject_cast<QComboBox*>(widget)) {
        connect(box, qOverload<int>(&QComboBox::currentIndexChanged), this, &SettingField::enter);
        connect(box, qOverload<int>(&QComboBox::activated), this, &SettingField::enter);
    } else if (auto* box = qobject_cast<QCheckBox*>(widget)) {
        connect(box, &QCheckBox::stateChanged, this, [this, box](int state) {
            if (state == Qt::PartiallyChecked) return; // what an empty one shows
            box->setTristate(false);
            enter();
        });
    } else if (auto* text = qobject_cast<QLineEdit*>(widget)) {
        connect(text, &QLineEdit::textChanged, this, &SettingField::enter);
    } else if (qobject_cast<QRadioButton*>(widget)) {
        for (const QRadioButton* button : widget->parentWidget()->findChildren<QRadioButton*>()) {
            connect(button, &QRadioButton::toggled, this, &SettingField::enter);
            connect(button, &QRadioButton::clicked, this, &SettingField::enter);
        }
    } else {
        if (auto* box = qobject_cast<QSpinBox*>(widget))
            connect(box, qOverload<int>(&QSpinBox::valueChanged), this, &SettingField::enter);
        if (auto* box = qobject_cast<QDoubleSpinBox*>(widget))
            connect(box, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &SettingField::enter);
        // The same number typed again changes no value.
        connect(widget->findChild<QLineEdit*>(), &QLineEdit::textEdited, this, &SettingField::enter);
        // A spin box fills itself when the user leaves it.
        auto* spinBox = static_cast<QAbstractSpinBox*>(widget);
        connect(spinBox, &QAbstractSpinBox::editingFinished, this, [this, spinBox] {
            if (state == Empty) spinBox->clear();
        });
    }
}

void SettingField::enter()
{
    const auto* box = qobject_cast<QAbstractSpinBox*>(widget);
    if (showing || (box && !box->hasAcceptableInput())) return;
    state = Entered;
    outdated = false;
    setMarked(false);
}

std::optional<double> SettingField::count()
{
    if (!mayBeWritten()) return {};
    const auto* items = qobject_cast<QComboBox*>(widget);
    const QVariant value = items ? items->currentData() : widget->metaObject()->userProperty().read(widget);
    if (!value.isValid()) return {};
    const bool isSwitch = qobject_cast<QAbstractButton*>(widget);
    if (isRead() && !isSwitch) return sensorCount;
    const double count = value.toDouble() * steps;
    return isWhole ? std::round(count) : count;
}

QString SettingField::text() { return mayBeWritten() ? static_cast<QLineEdit*>(widget)->text() : QString(); }

bool SettingField::mayBeWritten()
{
    if (isRead()) link.askAfterPause(); // another sensor empties it
    if (link.isAwaited()) doubt();
    if (state == Doubtful) readAgain();
    return state == Entered || state == Told;
}

void SettingField::doubt()
{
    if (state == Told) state = Doubtful;
}

void SettingField::setOutdated(bool replacesEntered)
{
    if (replacesEntered && state == Entered) state = Doubtful;
    outdated = isRead();
}

bool SettingField::readOutdated()
{
    if (!outdated) return true;
    readAgain();
    outdated = outdated && link.isAwaited(); // else the sensor refuses to tell it
    return !link.isAwaited();
}

void SettingField::readAgain()
{
    const std::function<void()> read = reader; // the field may get another one meanwhile
    if (read) return read();
    state = Told;
}

void SettingField::show(double count)
{
    sensorCount = count;
    showValue(count / steps, Told);
}

void SettingField::show(const QString& text) { showValue(text, Told); }

void SettingField::showFailure(const QString& text)
{
    if (qobject_cast<QCheckBox*>(widget)) return; // it stays as the user set it
    const QVariant least = widget->property("minimum");
    if (least.isValid() && least.toDouble() > -1) return forget(); // nobody could tell it from a value
    showValue(qobject_cast<QLineEdit*>(widget) ? QVariant(text) : -1, NoValue);
}

void SettingField::showUnwritten() { setMarked(true); }

void SettingField::forget() { showValue({}, Empty); }

// Nothing for no value.
void SettingField::showValue(const QVariant& value, State shown)
{
    showing = true;
    if (auto* items = qobject_cast<QComboBox*>(widget)) {
        const int item = value.isValid() ? items->findData(value) : -1;
        const auto findNone = [=] { return items->findText("^(n\\.a\\.|Not Supported)$", Qt::MatchRegularExpression); };
        items->setCurrentIndex(item >= 0 || !value.isValid() ? item : findNone());
        if (item < 0) shown = items->currentIndex() < 0 ? Empty : NoValue;
    } else if (auto* box = qobject_cast<QCheckBox*>(widget)) {
        box->setCheckState(!value.isValid() ? Qt::PartiallyChecked : value.toBool() ? Qt::Checked : Qt::Unchecked);
    } else if (auto* text = qobject_cast<QLineEdit*>(widget)) {
        text->setText(value.isValid() ? value.toString() : firstText);
    } else if (qobject_cast<QRadioButton*>(widget)) {
        const QList<QRadioButton*> both = widget->parentWidget()->findChildren<QRadioButton*>();
        for (QRadioButton* button : both) {
            button->setAutoExclusive(false); // else one of them stays checked
            button->setChecked(value.isValid() && (button == widget) == value.toBool());
        }
        for (QRadioButton* button : both)
            button->setAutoExclusive(true);
    } else {
        widget->metaObject()->userProperty().write(widget, value.isValid() ? value : 0);
        if (!value.isValid()) static_cast<QAbstractSpinBox*>(widget)->clear();
    }
    showing = false;
    state = shown;
    outdated = false;
    setMarked(false);
}

void SettingField::setMarked(bool marked)
{
    if (marked == ownStyle.has_value()) return;
    if (marked) {
        ownStyle = widget->styleSheet();
        widget->setStyleSheet("background-color: tomato");
    } else {
        widget->setStyleSheet(*ownStyle);
        ownStyle.reset();
    }
}
