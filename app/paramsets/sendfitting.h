#pragma once

#include "hwparam/parameterrow.h"

// Writes a value to the sensor's EEPROM, but only when it fits the sensor's type. The arguments behind it tell the
// function where it belongs.
template <class Value, class Function, class... Place>
int sendFitting(SensorLink& link, const char* name, Function setter, uint32_t timeout, double value, Place... place)
{
    if (const auto fit = fitting<Value>(value)) return link.call(name, setter, timeout, ZervEeprom, place..., *fit);
    link.logFailure(name, QString("%1 is out of range").arg(value));
    return ZervOutOfRange;
}
