#include "hwparam/settingfield.h"

#include <QCheckBox>
#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QMetaProperty>
#include <cmath>

SettingField::SettingField(QWidget* widget, double steps, bool isWhole) : widget(widget), steps(steps), isWhole(isWhole)
{
    const auto enter = [this] { entered = entered || !showing; };
    if (auto* box = qobject_cast<QComboBox*>(widget)) {
        connect(box, qOverload<int>(&QComboBox::currentIndexChanged), this, enter);
        connect(box, qOverload<int>(&QComboBox::activated), this, enter);
    } else if (auto* box = qobject_cast<QCheckBox*>(widget)) {
        connect(box, &QCheckBox::toggled, this, enter);
    } else {
        if (auto* box = qobject_cast<QSpinBox*>(widget))
            connect(box, qOverload<int>(&QSpinBox::valueChanged), this, enter);
        if (auto* box = qobject_cast<QDoubleSpinBox*>(widget))
            connect(box, qOverload<double>(&QDoubleSpinBox::valueChanged), this, enter);
        // The same number typed again changes no value.
        connect(widget->findChild<QLineEdit*>(), &QLineEdit::textEdited, this, enter);
    }
}

std::optional<double> SettingField::count() const
{
    const auto* items = qobject_cast<QComboBox*>(widget);
    const QVariant value = items ? items->currentData() : widget->metaObject()->userProperty().read(widget);
    if (!value.isValid() || (failed && !entered)) return {};
    const bool isSwitch = qobject_cast<QCheckBox*>(widget);
    if (sensorCount && !entered && !isSwitch) return sensorCount;
    const double count = value.toDouble() * steps;
    return isWhole ? std::round(count) : count;
}

void SettingField::show(double count)
{
    sensorCount = count;
    failed = false;
    showValue(count / steps);
}

void SettingField::showFailure()
{
    if (qobject_cast<QCheckBox*>(widget)) return; // it stays as the user set it
    sensorCount.reset();
    failed = true;
    showValue(-1);
}

void SettingField::forget()
{
    sensorCount.reset();
    entered = false;
}

void SettingField::showValue(const QVariant& value)
{
    showing = true;
    if (auto* items = qobject_cast<QComboBox*>(widget)) {
        const int item = items->findData(value);
        if (item < 0) sensorCount.reset();
        items->setCurrentIndex(item >= 0 ? item : items->findText("n.a."));
    } else {
        widget->metaObject()->userProperty().write(widget, value);
    }
    showing = false;
    entered = false;
}
