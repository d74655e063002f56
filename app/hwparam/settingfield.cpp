#include "hwparam/settingfield.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QMetaProperty>
#include <cmath>

SettingField::SettingField(QWidget* widget, double steps, bool isWhole) : widget(widget), steps(steps), isWhole(isWhole)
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
            if (content == Nothing && !entered) spinBox->clear();
        });
    }
}

void SettingField::enter()
{
    const auto* box = qobject_cast<QAbstractSpinBox*>(widget);
    if (showing || (box && !box->hasAcceptableInput())) return;
    entered = true;
    outdated = false;
    setMarked(false);
}

std::optional<double> SettingField::count() const
{
    const auto* items = qobject_cast<QComboBox*>(widget);
    const QVariant value = items ? items->currentData() : widget->metaObject()->userProperty().read(widget);
    if (!value.isValid() || (content != Value && !entered)) return {};
    const bool isSwitch = qobject_cast<QCheckBox*>(widget);
    if (sensorCount && !entered && !isSwitch) return sensorCount;
    const double count = value.toDouble() * steps;
    return isWhole ? std::round(count) : count;
}

void SettingField::show(double count)
{
    sensorCount = count;
    showValue(count / steps);
    content = Value;
}

void SettingField::showFailure()
{
    if (qobject_cast<QCheckBox*>(widget)) return; // it stays as the user set it
    sensorCount.reset();
    showValue(-1);
    content = Failure;
}

void SettingField::showUnwritten() { setMarked(true); }

void SettingField::forget()
{
    sensorCount.reset();
    showValue({});
    content = Nothing;
}

// Nothing for no value.
void SettingField::showValue(const QVariant& value)
{
    showing = true;
    if (auto* items = qobject_cast<QComboBox*>(widget)) {
        const int item = value.isValid() ? items->findData(value) : -1;
        if (item < 0) sensorCount.reset();
        const auto findNone = [=] { return items->findText("^(n\\.a\\.|Not Supported)$", Qt::MatchRegularExpression); };
        items->setCurrentIndex(item >= 0 || !value.isValid() ? item : findNone());
    } else if (auto* box = qobject_cast<QCheckBox*>(widget)) {
        box->setCheckState(!value.isValid() ? Qt::PartiallyChecked : value.toBool() ? Qt::Checked : Qt::Unchecked);
    } else {
        widget->metaObject()->userProperty().write(widget, value.isValid() ? value : 0);
        if (!value.isValid()) static_cast<QAbstractSpinBox*>(widget)->clear();
    }
    showing = false;
    entered = false;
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
