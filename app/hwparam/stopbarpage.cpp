// The page for the two zones of a stop bar. Its rows have the zone beside the location, and some have two fields: the
// limits of a range.
#include "hwparam/hardwareparameterdialog.h"

namespace {

using Calls = ParameterRow::Calls;

template <class Value>
Calls zoneCalls(SensorLink& link, uint8_t zone, const char* getter,
                int (*get)(ZervHandle*, ZervSaveLocation, uint8_t, Value*, uint8_t, uint32_t), const char* setter,
                int (*set)(ZervHandle*, ZervSaveLocation, uint8_t, Value, uint8_t, uint32_t))
{
    return {getter, setter, Setting(set, zone),
            [=, &link](ZervSaveLocation location, double* count) {
                Value value;
                const int result = link.call(getter, get, 1000, location, zone, &value);
                if (result == ZervSuccess) *count = value;
                return result;
            },
            [=, &link](ZervSaveLocation location, const double* count) {
                return link.call(setter, set, 1000, location, zone, static_cast<Value>(*count));
            }};
}

template <class Value>
Calls zoneCalls(SensorLink& link, uint8_t zone, const char* getter,
                int (*get)(ZervHandle*, ZervSaveLocation, uint8_t, Value*, Value*, uint8_t, uint32_t),
                const char* setter, int (*set)(ZervHandle*, ZervSaveLocation, uint8_t, Value, Value, uint8_t, uint32_t))
{
    return {getter, setter, Setting(set, zone),
            [=, &link](ZervSaveLocation location, double* counts) {
                Value minimum, maximum;
                const int result = link.call(getter, get, 1000, location, zone, &minimum, &maximum);
                if (result != ZervSuccess) return result;
                counts[0] = minimum;
                counts[1] = maximum;
                return result;
            },
            [=, &link](ZervSaveLocation location, const double* counts) {
                return link.call(setter, set, 1000, location, zone, static_cast<Value>(counts[0]),
                                 static_cast<Value>(counts[1]));
            }};
}

} // namespace

void HardwareParameterDialog::addStopBarRows()
{
    for (const uint8_t zone : {0, 1}) {
        const QString ending = QString("_Zone%1").arg(zone + 1);
        const auto add = [&](const char* name, const std::vector<const char*>& fieldNames, const Calls& calls,
                             const char* notRead, const char* notWritten) {
            const auto fieldsIn = [&](const char* location) {
                ParameterRow::Fields fields;
                for (const char* field : fieldNames)
                    fields.push_back(&this->field(findChild<QWidget*>(QString("%1_%2").arg(field, location) + ending)));
                return fields;
            };
            rows.emplace_back(name + ending, link, calls, fieldsIn("RAM"), fieldsIn("EEPROM"),
                              ParameterRow::Failure{false, notRead}, ParameterRow::Failure{false, notWritten});
        };
        add("sbEnable", {"checkBox_sbEnable"},
            zoneCalls(link, zone, SERIAL(Zerv_getStopBarEnable), SERIAL(Zerv_setStopBarEnable)),
            "Could not read Stop Bar enable from {location}.", "Could not write Stop Bar enable to {location}.");
        add("sbRange", {"doubleSpinBox_sbRangeMin", "doubleSpinBox_sbRangeMax"},
            zoneCalls(link, zone, SERIAL(Zerv_getStopBarRange), SERIAL(Zerv_setStopBarRange)),
            "Could not read Stop Bar Range from {location}.", "Could not write Stop Bar Range to {location}.");
        add("sbPhi", {"doubleSpinBox_sbPhiMin", "doubleSpinBox_sbPhiMax"},
            zoneCalls(link, zone, SERIAL(Zerv_getStopBarAngle), SERIAL(Zerv_setStopBarAngle)),
            "Could not read Stop Bar Angle from {location}.", "Could not write Stop Bar Angle to {location}.");
        add("sbRDMThld", {"doubleSpinBox_sbRDMThld"},
            zoneCalls(link, zone, SERIAL(Zerv_getStopBarRdmThreshold), SERIAL(Zerv_setStopBarRdmThreshold)),
            "Could not read RDM threshold from {location}.", "Could not write RDM threshold to {location}.");
        add("sbDBFRelOfs", {"doubleSpinBox_sbDBFRelOfs"},
            zoneCalls(link, zone, SERIAL(Zerv_getStopBarDbfRelativeOffset), SERIAL(Zerv_setStopBarDbfRelativeOffset)),
            "Could not read DBF relative offset from {location}.",
            "Could not write DBF relative offset to {location}.");
    }
}
