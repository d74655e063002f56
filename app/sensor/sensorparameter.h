// A parameter of the sensor, as the serial API has it. All of them stand in sensorparameters.h.
//
//     double count;
//     if (parameters::InterferenceAlpha.get(link, ZervRam, count) == ZervSuccess)
//         show(count / parameters::InterferenceAlpha.steps);
#pragma once

#include "sensor/sensorlink.h"

#include <cmath>
#include <type_traits>

struct SensorParameter
{
    const char* name;                     // in messages
    double steps;                         // the sensor counts so many in each unit: dB, m, m/s or degrees
    bool isWhole;                         // the count
    bool (*fits)(double count) = nullptr; // into the sensor's type
    const char* getter = nullptr;
    const char* setter = nullptr;
    int (*getCount)(const SensorParameter&, SensorLink&, ZervSaveLocation, uint32_t timeout, double& count) = nullptr;
    int (*setCount)(const SensorParameter&, SensorLink&, ZervSaveLocation, uint32_t timeout, double count) = nullptr;
    Setting (*settingOf)(const SensorParameter&) = nullptr;

    // Parameters without functions of their own have a number in a module instead.
    ModuleEnum_u module = 0;
    ParameterEnum_u number = 0;

    double countOf(double value) const { return isWhole ? std::round(value * steps) : value * steps; }

    // Both give the serial API's result. A count that does not fit the sensor's type is not sent.
    int get(SensorLink& link, ZervSaveLocation location, double& count, uint32_t timeout = 1000) const
    {
        return getCount(*this, link, location, timeout, count);
    }
    int set(SensorLink& link, ZervSaveLocation location, double count, uint32_t timeout = 1000) const
    {
        return setCount(*this, link, location, timeout, count);
    }
    Setting setting() const { return settingOf(*this); }

    // The getter or the setter, with module and number where it needs them.
    QString call(const char* function) const
    {
        return module
                   ? QString("%1 0x%2 0x%3").arg(function).arg(module, 4, 16, QChar('0')).arg(number, 4, 16, QChar('0'))
                   : function;
    }
};

namespace parameters {

template <class Value> Value valueOf(int (*)(ZervHandle*, ZervSaveLocation, Value, uint8_t, uint32_t));

template <class Value> bool isFitting(double count) { return fitting<Value>(count).has_value(); }

template <auto getter, auto setter>
int getOwn(const SensorParameter& parameter, SensorLink& link, ZervSaveLocation location, uint32_t timeout,
           double& count)
{
    std::remove_pointer_t<decltype(valueOf(getter))> value;
    const int result = link.call(parameter.getter, getter, timeout, location, &value);
    // Some getters have an unsigned type for what their setters take with a sign.
    if (result == ZervSuccess) count = static_cast<decltype(valueOf(setter))>(value);
    return result;
}

template <auto setter>
int setOwn(const SensorParameter& parameter, SensorLink& link, ZervSaveLocation location, uint32_t timeout,
           double count)
{
    return sendFitting<decltype(valueOf(setter))>(link, parameter.setter, setter, timeout, location, count);
}

template <auto setter> Setting settingOwn(const SensorParameter&) { return Setting(setter); }

template <class Value, auto getter>
int getNumbered(const SensorParameter& parameter, SensorLink& link, ZervSaveLocation location, uint32_t timeout,
                double& count)
{
    Value value;
    const int result =
        link.call(parameter.getter, getter, timeout, location, parameter.module, parameter.number, &value);
    if (result == ZervSuccess) count = value;
    return result;
}

template <class Value, auto setter>
int setNumbered(const SensorParameter& parameter, SensorLink& link, ZervSaveLocation location, uint32_t timeout,
                double count)
{
    return sendFitting<Value>(link, parameter.setter, setter, timeout, location, count, parameter.module,
                              parameter.number);
}

template <auto setter> Setting settingNumbered(const SensorParameter& parameter)
{
    return Setting(setter, parameter.module, parameter.number);
}

} // namespace parameters
