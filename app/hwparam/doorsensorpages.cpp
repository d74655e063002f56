// The pages of the 3417, a sensor for doors: its radio chip, its functions, and its error buffer.
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

using namespace parameters;

// ---- Radio chip ----

// One field stands for both channels of a stage, and shows the first one's setting. The page has buttons for the RAM
// only.
void HardwareParameterDialog::addBgt24ltr22Rows()
{
    // Makes two rows for one widget, one for each channel, so a write of the page sends the same
    // setting to both. The default Failure{} is given for writing, while reading names the
    // channel's parameter.
    const auto add = [this](QWidget* widget, const SensorParameter& first, const SensorParameter& second) {
        // Rows expect fields for RAM and for EEPROM. Here both are the one field, since the page
        // has no second widget.
        const ParameterRow::Fields both = {&field(widget)};
        for (const SensorParameter* channel : {&first, &second})
            rows.emplace_back(channel->name, link, ParameterRow::callsOf(*channel, link, {}), both, both,
                              ParameterRow::Failure{false, "Could not read {name}"}, ParameterRow::Failure{});
    };
    // The first parameter of each pair belongs to channel 1. The order matters, because it decides
    // whose setting the shared field shows.
    add(ui->comboBox_txDriverGain, ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX1, ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX2);
    add(ui->comboBox_txOutputGain, ZERV3417_MMIC_UI16_MPA_POWER_TX1, ZERV3417_MMIC_UI16_MPA_POWER_TX2);
    add(ui->comboBox_rxHpfFreq, ZERV3417_MMIC_UI16_HPF_FREQ_RX1, ZERV3417_MMIC_UI16_HPF_FREQ_RX2);
    add(ui->comboBox_rxHpfGain, ZERV3417_MMIC_UI16_HPF_GAIN_RX1, ZERV3417_MMIC_UI16_HPF_GAIN_RX2);
    add(ui->comboBox_rxVgaGain, ZERV3417_MMIC_UI16_ABB_GAIN_RX1, ZERV3417_MMIC_UI16_ABB_GAIN_RX2);
}

// They have buttons for the RAM only, too.
void HardwareParameterDialog::addDoorSensorRows()
{
    using Failure = ParameterRow::Failure;
    // Unlike the radio chip's rows, these take ready-made calls. That lets rows with functions of
    // their own, such as the antenna, stand beside rows that go through a parameter.
    const auto add = [this](const char* name, QWidget* widget, const ParameterRow::Calls& calls, const char* notRead,
                            const char* notSet) {
        const ParameterRow::Fields both = {&field(widget)};
        rows.emplace_back(name, link, calls, both, both, Failure{false, notRead}, Failure{false, notSet});
    };
    add("Zerv3417_txAntenna", ui->comboBox_Zerv3417_txAntenna,
        ParameterRow::callsOf(link, SERIAL(Zerv_getTxAntenna), SERIAL(Zerv_setTxAntenna)), "get tx antenna failed",
        "set tx antenna failed");
    add("Zerv3417_deviceMode", ui->comboBox_Zerv3417_deviceMode,
        ParameterRow::callsOf(link, SERIAL(Zerv_getDeviceMode), SERIAL(Zerv_setDeviceMode)), "{function} failed",
        "{function} failed");
    // The row is called by the parameter's own name.
    // on_pushButton_Zerv3417_setPwmDutyCycle_clicked() looks its row up by such a name, so the two
    // have to stay equal.
    add(ZERV3417_FREQ_UI16_DAC_VALUE.name, ui->doubleSpinBox_Zerv3417_dacValue,
        ParameterRow::callsOf(ZERV3417_FREQ_UI16_DAC_VALUE, link, {}), "Could not read {name}", "Could not set {name}");
    add(ZERV3417_FREQ_F32_PWM_DUTY_CYCLE.name, ui->doubleSpinBox_Zerv3417_pwmDutyCycle,
        ParameterRow::callsOf(ZERV3417_FREQ_F32_PWM_DUTY_CYCLE, link, {}), "Could not read {name}",
        "Could not set {name}");
}

// Writes all rows of the tab to the RAM and then reads them back, so the fields end up with what
// the chip holds, not with what was typed.
void HardwareParameterDialog::on_pushButton_bgt24ltr22_ramWrite_clicked()
{
    rowsIn("tab_BGT24LTR22").write(ZervRam);
    on_pushButton_bgt24ltr22_ramRead_clicked();
}

// ---- Functions ----

void HardwareParameterDialog::on_pushButton_Zerv3417_startMeasurement_clicked()
{
    if (link.call(SERIAL(Zerv_StartAcquisition), 1000) != ZervSuccess) showMessage("start acquisition failed");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_stopMeasurement_clicked()
{
    if (link.call(SERIAL(Zerv_StopAcquisition), 1000) != ZervSuccess) showMessage("stop acquisition failed");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_frequencyRegulationEnable_clicked()
{
    // The explicit uint16_t gives the argument the type of a 16-bit switch instead of int; 1
    // enables the regulation and 0, in the next method, disables it.
    if (link.call(SERIAL(Zerv_FrequencyRegulationEnable), 1000, uint16_t(1)) != ZervSuccess)
        showMessage("Could not set Zerv_FrequencyRegulationEnable true");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_frequencyRegulationDisable_clicked()
{
    if (link.call(SERIAL(Zerv_FrequencyRegulationEnable), 1000, uint16_t(0)) != ZervSuccess)
        showMessage("Could not set Zerv_FrequencyRegulationEnable false");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_setPwmDutyCycle_clicked()
{
    // row() expects that the name exists, so this text must match a row made in
    // addDoorSensorRows().
    row("ZERV3417_FREQ_F32_PWM_DUTY_CYCLE").write(ZervRam);
    // Shows the value the sensor has now, also when the write has failed.
    readZerv3417PwmDutyCycle();
}

// ---- Error buffer ----

void HardwareParameterDialog::on_pushButton_errorBuffer_readBuffer_clicked()
{
    // Clears the text and the count first. If the read fails, nothing from an earlier buffer
    // remains on the page.
    on_pushButton_errorBuffer_clearBuffer_clicked();
    ZervErrorBuffer buffer;
    if (link.call(SERIAL(Zerv_readErrorBuffer), 1000, &buffer) != ZervSuccess)
        return showMessage("Could not read Zerv_readErrorBuffer");
    ui->label_errorBuffer_nrOfErrors->setText(QString::number(buffer.count));
    int index = 0;
    // Lists all entries of the buffer, whatever the count says, numbered from 0. If the first
    // entry is 17, the first line reads "0: 17", with an empty line after it from the "\n".
    for (const uint16_t entry : buffer.entries)
        ui->plainTextEdit_errorBuffer->appendPlainText(QString("%1: %2\n").arg(index++).arg(entry));
}

void HardwareParameterDialog::on_pushButton_errorBuffer_clearBuffer_clicked()
{
    ui->plainTextEdit_errorBuffer->clear();
    ui->label_errorBuffer_nrOfErrors->clear();
}
