// The page of the receiver AK5804. Its settings have one field for both locations, and only the buttons for all of
// them.
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

namespace {

constexpr uint32_t Timeout = 1000;

template <class Code>
ParameterRow::Calls
callsOf(SensorLink& link, ak5804_Channel_t channel, //
        const char* getter, int (*get)(ZervHandle*, ZervSaveLocation, ak5804_Channel_t, Code*, uint8_t, uint32_t),
        const char* setter, int (*set)(ZervHandle*, ZervSaveLocation, ak5804_Channel_t, Code, uint8_t, uint32_t))
{
    return {getter, setter, Setting(set, channel),
            [=, &link](ZervSaveLocation location, double* count) {
                Code code{};
                const int result = link.call(getter, get, Timeout, location, channel, &code);
                *count = code;
                return result;
            },
            [=, &link](ZervSaveLocation location, const double* count) {
                return link.call(setter, set, Timeout, location, channel, static_cast<Code>(*count));
            }};
}

} // namespace

void HardwareParameterDialog::addAk5804Rows()
{
    using namespace tables;
    const auto add = [this](QWidget* widget, const ParameterRow::Calls& calls) {
        SettingField* both = &field(widget);
        rows.emplace_back(widget->objectName().section('_', 1), link, calls, ParameterRow::Fields{both},
                          ParameterRow::Fields{both}, Mark, Silent);
    };
    const auto addChannels = [&](const char* name, auto... functions) {
        for (int channel = 1; channel <= 4; ++channel)
            add(numbered<QComboBox>(name, channel), callsOf(link, ak5804_Channel_t(channel), functions...));
    };
    // clang-format off
    addChannels("comboBox_Channel_%1_HPFa_Gain",   SERIAL(Zerv_getAK5804HPFaGain),   SERIAL(Zerv_setAK5804HPFaGain));
    addChannels("comboBox_Channel_%1_HPFb_Gain",   SERIAL(Zerv_getAK5804HPFbGain),   SERIAL(Zerv_setAK5804HPFbGain));
    addChannels("comboBox_Channel_%1_HPFa_Bypass", SERIAL(Zerv_getAK5804HPFaBypass), SERIAL(Zerv_setAK5804HPFaBypass));
    addChannels("comboBox_Channel_%1_HPFb_Bypass", SERIAL(Zerv_getAK5804HPFbBypass), SERIAL(Zerv_setAK5804HPFbBypass));
    addChannels("comboBox_Channel_%1_HPFa_Cutoff", SERIAL(Zerv_getAK5804HPFaCutoff), SERIAL(Zerv_setAK5804HPFaCutoff));
    addChannels("comboBox_Channel_%1_HPFb_Cutoff", SERIAL(Zerv_getAK5804HPFbCutoff), SERIAL(Zerv_setAK5804HPFbCutoff));
    // clang-format on

    // The chip has one decimation, whatever the location.
    add(ui->comboBox_Decimation,
        ParameterRow::callsOf(link, SERIAL(Zerv_getAK5804Decimation), SERIAL(Zerv_setAK5804Decimation)));
    addRow("Channel_DelayCount", parameters::AK5804DelayCount, ui->spinBox_Channel_DelayCount,
           ui->spinBox_Channel_DelayCount, Mark, Mark);
}
