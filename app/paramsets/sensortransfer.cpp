#include "paramsets/sensortransfer.h"

#include "paramsets/parametertable.h"

namespace {

using Group = ParameterGroup;

// In the order in which they are read.
std::vector<int> groupsOf(const SensorModel& model)
{
    using G = ParameterGroup;
    // clang-format off
    switch (model.parameters) {
    case SensorModel::ShortRange:     return {G::InterferenceCanceling, G::FftWindows, G::SignalProcessing, G::Thresholds, G::DbfThresholds, G::TargetClustering};
    case SensorModel::ShortRangeMimo: return {G::InterferenceCanceling, G::FftWindows, G::SignalProcessing, G::Mimo, G::TargetClustering};
    case SensorModel::LongRange:      return {G::FftWindows, G::SignalProcessing, G::Thresholds, G::DbfThresholds, G::TargetClustering};
    case SensorModel::LongRangeMimo:  return {G::FftWindows, G::SignalProcessing, G::Mimo, G::TargetClustering};
    default:                          return {G::InterferenceCanceling, G::FftWindows, G::SignalProcessing | G::AngleCalculation, G::Thresholds,
                                              G::DbfThresholds, G::TimeClustering, G::TargetClustering, model.stopBar ? G::StopBar : 0, G::Mimo};
    }
    // clang-format on
}

template <class Action> void forEachParameter(int groups, Action action)
{
    for (const Group& group : parameterTable()) {
        if (!(group.kind & groups)) continue;
        for (const Parameter& parameter : group.parameters)
            action(parameter);
    }
}

// Thrown to end a transfer.
struct NoAnswer
{};

// Whether the call succeeded. Names it when it failed.
bool succeeded(int result, const QString& call, QString& failedCall)
{
    if (result != ZervSuccess) failedCall = call;
    if (isUnanswered(result)) throw NoAnswer();
    return result == ZervSuccess;
}

// As above, but what the sensor refuses to tell is no failure: it has no such parameter.
bool isTold(int result, const QString& getter, QString& failedCall)
{
    return result != ZervRefused && succeeded(result, getter, failedCall);
}

uint32_t timeoutOf(const SensorParameter& parameter) { return parameter.module ? 1000 : 2000; }

void readGroups(SensorLink& link, int groups, sensorParameterSet_t& set, QString& failedCall)
{
    forEachParameter(groups, [&](const Parameter& parameter) {
        const SensorParameter& sensor = parameter.sensor;
        if (!sensor.getter) return;
        double count = 0;
        const int result = sensor.get(link, ZervEeprom, count, timeoutOf(sensor));
        if (isTold(result, sensor.call(sensor.getter), failedCall))
            parameter.setValue(set, parameter.type.isSwitch ? count != 0 : count / sensor.steps);
    });
}

void writeGroups(SensorLink& link, int groups, const sensorParameterSet_t& set, QString& failedCall)
{
    forEachParameter(groups, [&](const Parameter& parameter) {
        if (!parameter.isWritten || !parameter.isRead(set)) return;
        const SensorParameter& sensor = parameter.sensor;
        const int result = sensor.set(link, ZervEeprom, parameter.count(set), timeoutOf(sensor));
        succeeded(result, sensor.call(sensor.setter), failedCall);
    });
}

void readZone(SensorLink& link, uint8_t number, stopBarZone_t& zone, QString& failedCall)
{
    const auto get = [&](const char* name, auto getter, auto*... values) {
        return isTold(link.call(name, getter, 2000, ZervEeprom, number, values...), name, failedCall);
    };
    uint8_t enable;
    if (get(SERIAL(Zerv_getStopBarEnable), &enable)) zone.enable = enable;
    get(SERIAL(Zerv_getStopBarRange), &zone.minRange, &zone.maxRange);
    get(SERIAL(Zerv_getStopBarAngle), &zone.minAngle, &zone.maxAngle);
    get(SERIAL(Zerv_getStopBarRdmThreshold), &zone.RDMThreshold);
    get(SERIAL(Zerv_getStopBarDbfRelativeOffset), &zone.DBFRelativeOffset);
}

void writeZone(SensorLink& link, uint8_t number, stopBarZone_t zone, QString& failedCall)
{
    const auto isRead = [](auto value) { return value != decltype(value)(NotRead); };
    const auto call = [&](const char* name, auto function, auto... values) {
        return succeeded(link.call(name, function, 2000, ZervEeprom, number, values...), name, failedCall);
    };
    // The sensor takes two limits at once. One that was not read stays as the sensor has it.
    const auto complete = [&](auto& minimum, auto& maximum, const char* name, auto getter) {
        if (isRead(minimum) == isRead(maximum)) return isRead(minimum);
        auto sensorMinimum = minimum, sensorMaximum = maximum;
        if (!call(name, getter, &sensorMinimum, &sensorMaximum)) return false;
        (isRead(minimum) ? maximum : minimum) = isRead(minimum) ? sensorMaximum : sensorMinimum;
        return true;
    };

    if (isRead(zone.enable)) {
        const int result =
            sendFitting<uint8_t>(link, SERIAL(Zerv_setStopBarEnable), 2000, ZervEeprom, zone.enable, number);
        succeeded(result, "Zerv_setStopBarEnable", failedCall);
    }
    if (complete(zone.minRange, zone.maxRange, SERIAL(Zerv_getStopBarRange)))
        call(SERIAL(Zerv_setStopBarRange), zone.minRange, zone.maxRange);
    if (complete(zone.minAngle, zone.maxAngle, SERIAL(Zerv_getStopBarAngle)))
        call(SERIAL(Zerv_setStopBarAngle), zone.minAngle, zone.maxAngle);
    if (isRead(zone.RDMThreshold)) call(SERIAL(Zerv_setStopBarRdmThreshold), zone.RDMThreshold);
    if (isRead(zone.DBFRelativeOffset)) call(SERIAL(Zerv_setStopBarDbfRelativeOffset), zone.DBFRelativeOffset);
}

} // namespace

bool readParameters(SensorLink& link, uint16_t product, sensorParameterSet_t& set, QString& failedCall)
try {
    uint16_t* version = set.firmwareVersion;
    succeeded(link.call(SERIAL(Zerv_getFirmwareVersion), 2000, &version[0], &version[1], &version[2]),
              "Zerv_getFirmwareVersion", failedCall);
    for (const int groups : groupsOf(SensorModel::of(product))) {
        readGroups(link, groups, set, failedCall);
        for (uint8_t zone = 0; groups == Group::StopBar && zone < 2; ++zone)
            readZone(link, zone, set.stopBarZone[zone], failedCall);
    }
    return true;
} catch (const NoAnswer&) {
    return false;
}

bool writeParameters(SensorLink& link, uint16_t product, const sensorParameterSet_t& set, QString& failedCall)
try {
    const SensorModel& model = SensorModel::of(product);
    if (model.parameters & (SensorModel::ShortRange | SensorModel::ShortRangeMimo))
        writeGroups(link, Group::InterferenceCanceling, set, failedCall);
    writeGroups(link,
                Group::SignalProcessing | Group::AngleCalculation | Group::FftWindows | Group::Thresholds |
                    Group::DbfThresholds | Group::TimeClustering | Group::TargetClustering,
                set, failedCall);
    for (uint8_t zone = 0; model.stopBar && zone < 2; ++zone)
        writeZone(link, zone, set.stopBarZone[zone], failedCall);
    writeGroups(link, Group::Mimo, set, failedCall);
    return true;
} catch (const NoAnswer&) {
    return false;
}
