// The page of the receiver AK5804. Its settings have one field for both locations, and only the buttons for all of
// them.
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

void HardwareParameterDialog::addAk5804Rows()
{
    using namespace tables;
    const auto call = [this](const char* name, auto function, auto... arguments) {
        return link.call(name, function, 1000, arguments...);
    };
    const auto addChannels = [&](const char* name, auto... functions) {
        for (int channel = 1; channel <= 4; ++channel)
            addRow(numbered<QComboBox>(name, channel), ParameterRow::callsOf(call, channel, functions...), Mark,
                   Silent);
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
    addRow(ui->comboBox_Decimation,
           ParameterRow::callsOf(link, SERIAL(Zerv_getAK5804Decimation), SERIAL(Zerv_setAK5804Decimation)), Mark,
           Silent);
    addRow("Channel_DelayCount", parameters::AK5804DelayCount, ui->spinBox_Channel_DelayCount,
           ui->spinBox_Channel_DelayCount, Mark, Mark);
}
