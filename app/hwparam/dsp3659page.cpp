// The page with the general functions of the 3659's boards.
#include "hwparam/busybutton.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

#include <cmath>

// Starts or ends the application on the DSP and puts the outcome into the log. The action is what
// is sent; the name appears only in the log line.
void HardwareParameterDialog::controlDspApp(ZervDspAppSelector action, const char* name)
{
    const QString call = QString("Zerv_InitExitDspApp(%1)").arg(name);
    failureType0_vx failure;
    const int result = link.ask(Zerv_InitExitDspAppFailType0, timeout, action, &failure);
    // The record is read for this one result. All others, success among them, go to report(), and
    // the record is left alone because it may not have been filled.
    if (result != ZervRefusedWithRecord) {
        report(call, result);
        return;
    }
    const char* text = failure.failureMessage;
    // The message sits in an array of fixed size and may fill it without a closing zero, so the
    // length is limited to the size of the array.
    const auto length = static_cast<int>(qstrnlen(text, sizeof failure.failureMessage));
    appendCommandLog(call + " - failed with error Message -> " + QString::fromLatin1(text, length));
}

void HardwareParameterDialog::on_pushButton_DSP3659_InitSelfTest_clicked()
{
    command("Zerv_InitExitSelfTest(Zerv_DSP_APP_INIT)", Zerv_InitExitSelfTest, Zerv_DSP_APP_INIT);
}

void HardwareParameterDialog::on_pushButton_DSP3659_ExitSelfTest_clicked()
{
    command("Zerv_InitExitSelfTest(Zerv_DSP_APP_EXIT)", Zerv_InitExitSelfTest, Zerv_DSP_APP_EXIT);
}

void HardwareParameterDialog::on_pushButton_DSP_3659_readGeneralInfo_clicked()
{
    uint16_t product, major, digits, minor;
    if (command(LOGGED(Zerv_getProductInfo), &product)) field(ui->spinBox_DPS3659_ProductCode).show(product);
    if (command(LOGGED(Zerv_getFirmwareVersion), &major, &digits, &minor)) {
        // The decimals come first, since a spin box rounds its value to the decimals it has at
        // that moment. More than 10 are not shown.
        ui->doubleSpinBox_DSP_3659_FirmwareVersion->setDecimals(std::min<int>(digits, 10));
        // The minor number is the part after the point, with as many places as digits tells: major
        // 1, minor 5 and digits 2 give 1 + 5 * 0.01 = 1.05.
        field(ui->doubleSpinBox_DSP_3659_FirmwareVersion).show(major + minor * std::pow(10, -digits));
    }
}

void HardwareParameterDialog::on_pushButton_DSP_3659_readAnalogValues_clicked()
{
    // One Series spans the three questions of this method, and it lasts until the method returns.
    const SensorLink::Series series(link);
    uint16_t detectorCount, temperatureCount, attenuationCount;
    float detector, temperature, attenuation;
    // One call delivers the raw counts and the converted values together, so the pairs on the page
    // come from the same measurement. If it fails, none of these fields changes.
    if (command(LOGGED(Zerv_getTxPwrDetRfeTmpAttVoltage), &detectorCount, &detector, &temperatureCount, &temperature,
                &attenuationCount, &attenuation)) {
        field(ui->doubleSpinBox_RFE_3659_TxPowerDetVoltage).show(detector);
        field(ui->spinBox_RFE_3659_TxPowerDetDigs).show(detectorCount);
        field(ui->doubleSpinBox_RFE_3659_VcoTemperatureDegree).show(temperature);
        field(ui->spinBox_RFE_3659_VcoTemperatureDigs).show(temperatureCount);
    }
    int16_t hundredths;
    uint16_t count;
    if (command(LOGGED(Zerv_readNTCTemperature), &hundredths, &count)) {
        // The sensor tells whole hundredths of a degree: 2345 is shown as 23.45. Dividing by 100.0
        // and not by 100 keeps the decimals.
        field(ui->doubleSpinBox_MB_3659_NTC_TemperatureDegree).show(hundredths / 100.0);
        field(ui->spinBox_MB_3659_NTC_TemperatureDigs).show(count);
    }
    readMonitoring("Zerv_getParameterF32() ZERV3659_MONITORING_F32_TEMPERATURE_DSP ", 11,
                   ui->doubleSpinBox_MB_3659_DSP_TemperatureDegree);
}

void HardwareParameterDialog::on_pushButton_ReadVoltageMonitoring_clicked()
{
    const SensorLink::Series series(link);
    // The order of this table is part of the protocol: the position of an entry is the number of
    // its parameter. A new voltage cannot be put in between without moving all that follow.
    const struct
    {
        const char* name;
        QDoubleSpinBox* field;
    } voltages[] = {
        {"V_JETSON", ui->doubleSpinBox_VoltMont_V_Jetson},
        {"1V5_RFE", ui->doubleSpinBox_VoltMont_1V5_RFE},
        {"2V2_RFE", ui->doubleSpinBox_VoltMont_2V2_RFE},
        {"3V7_RFE", ui->doubleSpinBox_VoltMont_3V7_RFE},
        {"5V6_RFE", ui->doubleSpinBox_VoltMont_5V6_RFE},
        {"1V0_DIG", ui->doubleSpinBox_VoltMont_1V0_DIG},
        {"1V2_DIG_AFE", ui->doubleSpinBox_VoltMont_1V2_DIG_AFE},
        {"1V2_DIG_FPGA", ui->doubleSpinBox_VoltMont_1V2_DIG_FPGA},
        {"3V3_ANA_AFE_1", ui->doubleSpinBox_VoltMont_3V3_ANA_AFE_1},
        {"3V3_ANA_AFE_2", ui->doubleSpinBox_VoltMont_3V3_ANA_AFE_2},
    };
    // Counts along with the table, so V_JETSON is asked as parameter 0 and 3V3_ANA_AFE_2 as 9. It
    // goes on counting when a read fails, which keeps the later names and numbers together.
    ParameterEnum_u parameter = 0;
    for (const auto& [name, field] : voltages)
        readMonitoring(QString("Zerv_getParameterF32(ZERV3659_MONITORING_F32_%1)").arg(name), parameter++, field);
}

void HardwareParameterDialog::readMonitoring(const QString& call, ParameterEnum_u parameter, QDoubleSpinBox* field)
{
    constexpr ModuleEnum_u Monitoring = 17;
    float value;
    // The argument hides the method field(), so the method needs this-> in front.
    if (command(call, Zerv_getParameterF32, ZervRam, Monitoring, parameter, &value)) this->field(field).show(value);
}

void HardwareParameterDialog::on_pushButton_DSP_3659_SetPllCwFrequencyWitTx_clicked()
{
    // The list counts from 0 and the sensor's antennas from 1: the first item is sent as 1.
    command("Zerv_setPLLAinitializeWithTxAntenna()", Zerv_setPLLinitializeWithTxAntenna,
            ui->spinBox_DSP_3659_PllCwFrequency->value(), ui->comboBox_DSP_3659_SetTx->currentIndex() + 1);
}

// Writes to the EEPROM, from which readVcoCalibrationCode() also reads. A field without a usable
// number sends nothing and tells the user so.
void HardwareParameterDialog::on_pushButton_DSP_3659_WriteVcoCalibRefCode_clicked()
{
    SettingField& shown = field(ui->spinBox_DSP_3659_VcoCalibRefCode);
    const std::optional<double> code = shown.count();
    if (!code) return tellNoValue(link, "Zerv_setCalibrationADF5901TxPowerCalRefCode", shown);
    // The code travels as one byte. The field takes the number as its shown value only after the
    // sensor has accepted it.
    if (command(LOGGED(Zerv_setCalibrationADF5901TxPowerCalRefCode), ZervEeprom, static_cast<uint8_t>(*code)))
        shown.show(*code);
}

void HardwareParameterDialog::on_pushButton_DSP_3659_UpdateFunctionTabValues_clicked()
{
    const SensorLink::Series series(link);
    // Bound to the button for the whole method, so it covers all four groups of questions below,
    // including those that fail.
    const BusyButton busy(ui->pushButton_DSP_3659_UpdateFunctionTabValues);
    on_pushButton_DSP_3659_readGeneralInfo_clicked();
    on_pushButton_DSP_3659_readAnalogValues_clicked();
    on_pushButton_ReadVoltageMonitoring_clicked();
    readVcoCalibrationCode();
}

void HardwareParameterDialog::readVcoCalibrationCode()
{
    uint8_t code;
    if (command(LOGGED(Zerv_getCalibrationADF5901TxPowerCalRefCode), ZervEeprom, &code))
        field(ui->spinBox_DSP_3659_VcoCalibRefCode).show(code);
}
