#include "hwparam/parameterrow.h"

#include <QMessageBox>
#include <QMetaProperty>
#include <cmath>

QVariant ParameterRow::Side::value() const { return field->metaObject()->userProperty().read(field); }

void ParameterRow::Side::show(double value, std::optional<double> counted)
{
    field->metaObject()->userProperty().write(field, value);
    shown = this->value();
    count = counted;
}

void ParameterRow::read(ZervSaveLocation location)
{
    Side& side = sides[location];
    if (const auto count = getCount(location)) {
        side.show(*count / steps, count);
    } else {
        side.shown = side.value();
        side.count.reset();
        showFailure(side, readFailure, getter);
    }
}

void ParameterRow::write(ZervSaveLocation location)
{
    Side& side = sides[location];
    const QVariant value = side.value();
    // A field may show less than the sensor has: fewer decimals, or the end of its range.
    const bool untouched = side.count && value == side.shown;
    const double count = untouched ? *side.count : std::round(value.toDouble() * steps);
    if (setCount(location, count)) {
        side.show(count / steps, count);
    } else {
        showFailure(side, writeFailure, setter);
    }
}

void ParameterRow::writeValue(ZervSaveLocation location)
{
    if (sides[location].showsFailure()) {
        link.logFailure(setter, "the field holds no value");
    } else {
        write(location);
    }
}

void ParameterRow::showFailure(Side& side, Failure failure, const char* function)
{
    if (failure == MinusOne) side.show(-1, {});
    if (failure == Message) showMessage(QString("%1 failed. Stop Measurement before!").arg(function));
}

void showMessage(const QString& text)
{
    QMessageBox box;
    box.setText(text);
    box.exec();
}
