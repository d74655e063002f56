// The pages of the 3417, a sensor for doors: its radio chip, its functions, and its error buffer.
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensorparameters.h"
#include "ui_hardwareparameterdialog.h"

using namespace parameters;

// ---- Radio chip ----

// One field stands for both channels of a stage.
std::vector<HardwareParameterDialog::ChipStage> HardwareParameterDialog::bgt24ltr22Stages()
{
    // clang-format off
    return {
        {field(ui->comboBox_txDriverGain), ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX1, ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX2},
        {field(ui->comboBox_txOutputGain), ZERV3417_MMIC_UI16_MPA_POWER_TX1,     ZERV3417_MMIC_UI16_MPA_POWER_TX2},
        {field(ui->comboBox_rxHpfFreq),    ZERV3417_MMIC_UI16_HPF_FREQ_RX1,      ZERV3417_MMIC_UI16_HPF_FREQ_RX2},
        {field(ui->comboBox_rxHpfGain),    ZERV3417_MMIC_UI16_HPF_GAIN_RX1,      ZERV3417_MMIC_UI16_HPF_GAIN_RX2},
        {field(ui->comboBox_rxVgaGain),    ZERV3417_MMIC_UI16_ABB_GAIN_RX1,      ZERV3417_MMIC_UI16_ABB_GAIN_RX2},
    };
    // clang-format on
}

void HardwareParameterDialog::on_pushButton_bgt24ltr22_ramRead_clicked()
{
    const SensorLink::Series series(link);
    for (const ChipStage& stage : bgt24ltr22Stages()) {
        double count;
        if (readParameter(stage.first, count)) stage.field.show(count);
    }
}

void HardwareParameterDialog::on_pushButton_bgt24ltr22_ramWrite_clicked()
{
    const SensorLink::Series series(link);
    for (const ChipStage& stage : bgt24ltr22Stages()) {
        const std::optional<double> count = stage.field.count();
        for (const SensorParameter* parameter : {&stage.first, &stage.second}) {
            if (count && stage.field.isFilled()) {
                writeParameter(*parameter, *count);
            } else {
                link.logFailure(parameter->setter, QString("no value for ") + parameter->name);
            }
        }
    }
    on_pushButton_bgt24ltr22_ramRead_clicked();
}

// These two work on the RAM and tell a failure.
bool HardwareParameterDialog::readParameter(const SensorParameter& parameter, double& count)
{
    return succeeded(parameter.get(link, ZervRam, count), QString("Could not read ") + parameter.name);
}

void HardwareParameterDialog::writeParameter(const SensorParameter& parameter, double count)
{
    succeeded(parameter.set(link, ZervRam, count), QString("Could not set ") + parameter.name);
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
    if (link.call(SERIAL(Zerv_FrequencyRegulationEnable), 1000, uint16_t(1)) != ZervSuccess)
        showMessage("Could not set Zerv_FrequencyRegulationEnable true");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_frequencyRegulationDisable_clicked()
{
    if (link.call(SERIAL(Zerv_FrequencyRegulationEnable), 1000, uint16_t(0)) != ZervSuccess)
        showMessage("Could not set Zerv_FrequencyRegulationEnable false");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_getTxAntenna_clicked()
{
    uint8_t antenna;
    if (succeeded(link.call(SERIAL(Zerv_getTxAntenna), 1000, &antenna), "get tx antenna failed"))
        field(ui->comboBox_Zerv3417_txAntenna).show(antenna);
}

void HardwareParameterDialog::on_pushButton_Zerv3417_setTxAntenna_clicked()
{
    const std::optional<double> antenna = field(ui->comboBox_Zerv3417_txAntenna).count();
    if (!antenna) return link.logFailure("Zerv_setTxAntenna", "no value chosen");
    if (link.call(SERIAL(Zerv_setTxAntenna), 1000, static_cast<uint8_t>(*antenna)) != ZervSuccess)
        showMessage("set tx antenna failed");
}

void HardwareParameterDialog::on_pushButton_Zerv3417_getDacValue_clicked()
{
    double value = 0;
    if (readParameter(ZERV3417_FREQ_UI16_DAC_VALUE, value)) ui->doubleSpinBox_Zerv3417_dacValue->setValue(value);
}

void HardwareParameterDialog::on_pushButton_Zerv3417_setDacValue_clicked()
{
    writeParameter(ZERV3417_FREQ_UI16_DAC_VALUE, ui->doubleSpinBox_Zerv3417_dacValue->value());
}

void HardwareParameterDialog::on_pushButton_getPwmDutyCycle_clicked()
{
    double value = 0;
    if (readParameter(ZERV3417_FREQ_F32_PWM_DUTY_CYCLE, value))
        ui->doubleSpinBox_Zerv3417_pwmDutyCycle->setValue(value);
}

void HardwareParameterDialog::on_pushButton_Zerv3417_setPwmDutyCycle_clicked()
{
    writeParameter(ZERV3417_FREQ_F32_PWM_DUTY_CYCLE, ui->doubleSpinBox_Zerv3417_pwmDutyCycle->value());
    on_pushButton_getPwmDutyCycle_clicked();
}

void HardwareParameterDialog::on_pushButton_Zerv3417_getDeviceMode_clicked()
{
    ZervDeviceMode mode;
    if (succeeded(link.call(SERIAL(Zerv_getDeviceMode), 1000, &mode), "Zerv_getDeviceMode failed"))
        field(ui->comboBox_Zerv3417_deviceMode).show(mode);
}

void HardwareParameterDialog::on_pushButton_Zerv3417_setDeviceMode_clicked()
{
    const std::optional<double> mode = field(ui->comboBox_Zerv3417_deviceMode).count();
    if (!mode) return link.logFailure("Zerv_setDeviceMode", "no value chosen");
    if (link.call(SERIAL(Zerv_setDeviceMode), 1000, static_cast<ZervDeviceMode>(*mode)) != ZervSuccess)
        showMessage("Zerv_setDeviceMode failed");
}

// ---- Error buffer ----

void HardwareParameterDialog::on_pushButton_errorBuffer_readBuffer_clicked()
{
    on_pushButton_errorBuffer_clearBuffer_clicked();
    ZervErrorBuffer buffer;
    if (link.call(SERIAL(Zerv_readErrorBuffer), 1000, &buffer) != ZervSuccess)
        return showMessage("Could not read Zerv_readErrorBuffer");
    ui->label_errorBuffer_nrOfErrors->setText(QString::number(buffer.count));
    int index = 0;
    for (const uint16_t entry : buffer.entries)
        ui->plainTextEdit_errorBuffer->appendPlainText(QString("%1: %2\n").arg(index++).arg(entry));
}

void HardwareParameterDialog::on_pushButton_errorBuffer_clearBuffer_clicked()
{
    ui->plainTextEdit_errorBuffer->clear();
    ui->label_errorBuffer_nrOfErrors->clear();
}
