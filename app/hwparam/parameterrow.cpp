#include "hwparam/parameterrow.h"

#include <QMessageBox>
#include <QMetaProperty>

QVariant ParameterRow::Side::value() const { return field->metaObject()->userProperty().read(field); }

void ParameterRow::Side::show(double value)
{
    field->metaObject()->userProperty().write(field, value);
    shown = this->value();
}

void ParameterRow::read(ZervSaveLocation location)
{
    Side& side = sides[location];
    double count;
    side.failed = parameter.get(link, location, count) != ZervSuccess;
    if (side.failed) {
        showFailure(side, readFailure, parameter.getter);
    } else {
        side.count = count;
        side.show(count / parameter.steps);
    }
}

void ParameterRow::write(ZervSaveLocation location)
{
    Side& side = sides[location];
    // A field may show less than the sensor has: fewer decimals, or the end of its range.
    const double count = side.isUntouched() && side.count ? *side.count : parameter.countOf(side.value().toDouble());
    if (parameter.set(link, location, count) == ZervSuccess) {
        side.failed = false;
        side.count = count;
        side.show(count / parameter.steps);
    } else {
        showFailure(side, writeFailure, parameter.setter);
    }
}

void ParameterRow::writeValue(ZervSaveLocation location)
{
    const Side& side = sides[location];
    if (side.failed && side.isUntouched()) {
        link.logFailure(parameter.setter, "the field holds no value");
    } else {
        write(location);
    }
}

void ParameterRow::showFailure(Side& side, Failure failure, const char* function)
{
    if (failure == MinusOne) {
        side.failed = true;
        side.count.reset();
        side.show(-1);
    }
    if (failure == Message) showMessage(QString("%1 failed. Stop Measurement before!").arg(function));
}

void showMessage(const QString& text)
{
    QMessageBox box;
    box.setText(text);
    box.exec();
}
