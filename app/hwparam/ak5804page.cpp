// The page of the receiver AK5804. Its settings have one field for both locations, and only the buttons for all of
// them.
#include "hwparam/chiprows.h"
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

namespace {

constexpr uint32_t Timeout = 1000;

} // namespace

void HardwareParameterDialog::addAk5804Rows()
{
    using namespace tables;
    const auto call = [this](const char* name, auto function, auto... arguments) {
        return link.call(name, function, Timeout, arguments...);
    };
    const auto addChannels = [&](const char* name, auto... functions) {
        for (int channel = 1; channel <= 4; ++channel)
            addRow(numbered<QComboBox>(name, channel), callsOf(call, channel, functions...), Mark, Silent);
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
    const auto getDecimation = [this](ZervSaveLocation, double* count) {
        ak5804_Decimation_t code{};
        const int result = link.call(SERIAL(Zerv_getAK5804Decimation), Timeout, &code);
        *count = code;
        return result;
    };
    const auto setDecimation = [this](ZervSaveLocation, const double* count) {
        return link.call(SERIAL(Zerv_setAK5804Decimation), Timeout, static_cast<ak5804_Decimation_t>(*count));
    };
    addRow(ui->comboBox_Decimation,
           {"Zerv_getAK5804Decimation", "Zerv_setAK5804Decimation", Setting(Zerv_setAK5804Decimation), getDecimation,
            setDecimation},
           Mark, Silent);
    addRow("Channel_DelayCount", parameters::AK5804DelayCount, ui->spinBox_Channel_DelayCount,
           ui->spinBox_Channel_DelayCount, Mark, Mark);
}
