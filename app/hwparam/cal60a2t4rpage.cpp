// The page of the transceiver CAL60A2T4R. Each call is in the command log.
#include "hwparam/busybutton.h"
#include "hwparam/chipsetting.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

#include <cmath>

namespace {

// What the chip calls its modulation modes.
constexpr auto Fmcw = static_cast<Zerv_cal60a2t4r_Tx_Modulation_Mode_t>(1);
constexpr auto Cw = static_cast<Zerv_cal60a2t4r_Tx_Modulation_Mode_t>(2);

constexpr char FailedButton[] = "QPushButton {background-color: tomato;}";

// Two digits, or all that stand before the point.
QString shortText(double value) { return QString::number(value, 'g', std::abs(value) < 99.5 ? 2 : 3); }

} // namespace

void HardwareParameterDialog::readAndTell(const ChipSetting& setting)
{
    int code;
    QString call = QString("%1()").arg(setting.getter);
    if (report(call, setting.getCode(link, timeout, ZervRam, code)) && !setting.show(code)) {
        // This line has names of its own for two of the calls.
        call.replace("RxOutPut", "RxOutput").replace("TxEnable", "TxPower");
        appendCommandLog(call + " - invalid returned value");
    }
}

void HardwareParameterDialog::writeAndTell(const ChipSetting& setting)
{
    if (const std::optional<int> code = setting.code())
        report(QString("%1()").arg(setting.setter), setting.setCode(link, timeout, ZervRam, *code));
}

// ---- Receivers ----

std::vector<ChipSetting> HardwareParameterDialog::cal60a2t4rRxSettings(int channel) const
{
    const auto field = [&](const char* name) { return numbered<QComboBox>(name, channel); };
    // clang-format off
    return {
        {field("comboBox_CAL60A2T4R_Rx%1_TIA_Gain"),  {15, 3, 5, 1, 6, 2, 4}, channel, SERIAL(Zerv_getCAL60A2T4RTiaGain),  SERIAL(Zerv_setCAL60A2T4RTiaGain)},
        {field("comboBox_CAL60A2T4R_Rx%1_VGA1_Gain"), {1, 2, 3, 4, 5, 6},     channel, SERIAL(Zerv_getCAL60A2T4RVga1Gain), SERIAL(Zerv_setCAL60A2T4RVga1Gain)},
        {field("comboBox_CAL60A2T4R_Rx%1_VGA2_Gain"), {1, 2, 3, 4, 5, 6},     channel, SERIAL(Zerv_getCAL60A2T4RVga2Gain), SERIAL(Zerv_setCAL60A2T4RVga2Gain)},
        {field("comboBox_CAL60A2T4R_Rx%1_HPF1"),      {1, 2, 3, 4, 5, 6, 7},  channel, SERIAL(Zerv_getCAL60A2T4RHpf1),     SERIAL(Zerv_setCAL60A2T4RHpf1)},
        {field("comboBox_CAL60A2T4R_Rx%1_HPF2"),      {1, 2, 3, 4, 5, 6},     channel, SERIAL(Zerv_getCAL60A2T4RHpf2),     SERIAL(Zerv_setCAL60A2T4RHpf2)},
        {field("comboBox_CAL60A2T4R_Rx%1_Output"),    {1, 2, 4, 8},           channel, SERIAL(Zerv_getCAL60A2T4RRxOutPut), SERIAL(Zerv_setCAL60A2T4RRxOutPut)},
    };
    // clang-format on
}

void HardwareParameterDialog::readCAL60A2T4RRxSettings(int channel)
{
    for (const ChipSetting& setting : cal60a2t4rRxSettings(channel))
        readAndTell(setting);
}

void HardwareParameterDialog::writeCAL60A2T4RRxSettings(int channel)
{
    const SensorLink::Series series(link);
    const BusyButton busy(numbered<QPushButton>("pushButton_CAL60A2T4R_Rx%1_Set", channel));
    for (const ChipSetting& setting : cal60a2t4rRxSettings(channel))
        writeAndTell(setting);
}

// ---- Transmitters ----

ChipSetting HardwareParameterDialog::cal60a2t4rTxEnable(int channel) const
{
    QComboBox* field = numbered<QComboBox>("comboBox_CAL60A2T4R_Tx_Power_Tx%1", channel);
    return {field, {1, 2}, channel, SERIAL(Zerv_getCAL60A2T4RTxEnable), SERIAL(Zerv_setCAL60A2T4RTxEnable)};
}

void HardwareParameterDialog::readTransmitter(int channel)
{
    readAndTell(cal60a2t4rTxEnable(channel));
    uint8_t power;
    if (command(LOGGED(Zerv_getCAL60A2T4RTxPower), ZervRam, Zerv_cal60a2t4r_Tx_Channel_t(channel), &power))
        numbered<QSpinBox>("spinBox_CAL60A2T4R_Tx_PowerStep_Tx%1", channel)->setValue(power);
}

void HardwareParameterDialog::writeTransmitter(int channel)
{
    const BusyButton busy(numbered<QPushButton>("pushButton_CAL60A2T4R_Tx%1_Set", channel));
    writeAndTell(cal60a2t4rTxEnable(channel));
    const auto power = field(numbered<QSpinBox>("spinBox_CAL60A2T4R_Tx_PowerStep_Tx%1", channel)).count();
    if (!power) return tellNoValue(link, "Zerv_setCAL60A2T4RTxPower");
    command(LOGGED(Zerv_setCAL60A2T4RTxPower), ZervRam, Zerv_cal60a2t4r_Tx_Channel_t(channel),
            static_cast<uint8_t>(*power));
}

void HardwareParameterDialog::readPowerDetector(int channel)
{
    const BusyButton busy(numbered<QPushButton>("pushButton_CAL60A2T4R_Tx%1_PowDet_Read", channel));
    float level;
    if (command(LOGGED(Zerv_getCAL60A2T4RTxPowerDetector), Zerv_cal60a2t4r_Tx_Channel_t(channel), &level))
        numbered<QLineEdit>("lineEdit_CAL60A2T4R_Tx_PowerDet_Tx%1", channel)->setText(shortText(level));
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Tx_PLL_Set_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Tx_PLL_Set);
    const bool isFmcw = ui->radioButton_CAL60A2T4R_Tx_FMCW_Mode->isChecked();
    const QSpinBox* megahertz =
        isFmcw ? ui->spinBox_CAL60A2T4R_Tx_FMCW_Bandwidth : ui->spinBox_CAL60A2T4R_Tx_CW_Frequency;
    command("Zerv_setCAL60A2T4RTxModulationMode()", Zerv_setCALxxA2T4RTxModulationMode, ZervRam, isFmcw ? Fmcw : Cw,
            megahertz->value() * 1000);
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Tx_LoopFilterBandWidth_Set_clicked()
{
    const int megahertz = ui->comboBox_CAL60A2T4R_Tx_PLL_LoopFilter->currentIndex() + 1;
    if (megahertz == 0) return tellNoValue(link, "Zerv_setCAL60A2T4RTxPllLoopBandFilter");
    command(LOGGED(Zerv_setCAL60A2T4RTxPllLoopBandFilter), ZervRam, Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t(megahertz));
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Tx_Modulation_Start_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Tx_Modulation_Start);
    const bool started = command(LOGGED(Zerv_setCAL60A2T4RTxModulationStart));
    ui->pushButton_CAL60A2T4R_Tx_Modulation_Start->setStyleSheet(started ? "" : FailedButton);
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Tx_Modulation_Stop_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Tx_Modulation_Stop);
    const bool stopped = command(LOGGED(Zerv_setCAL60A2T4RTxModulationStop));
    ui->pushButton_CAL60A2T4R_Tx_Modulation_Stop->setStyleSheet(stopped ? "" : FailedButton);
}

// ---- The whole chip ----

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Read_All_clicked()
{
    const SensorLink::Series series(link);
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Read_All);
    Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode;
    if (command(LOGGED(Zerv_getCAL60A2T4RTxModulationMode), ZervRam, &mode)) {
        if (mode == Fmcw) {
            ui->radioButton_CAL60A2T4R_Tx_FMCW_Mode->setChecked(true);
        } else if (mode == Cw) {
            ui->radioButton_CAL60A2T4R_Tx_CW_Mode->setChecked(true);
        } else {
            appendCommandLog("Zerv_getCAL60A2T4RTxModulationMode() - invalid returned value");
        }
    }
    Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t megahertz;
    if (command(LOGGED(Zerv_getCAL60A2T4RTxPllLoopBandFilter), ZervRam, &megahertz)) {
        if (megahertz >= 1 && megahertz <= 3) {
            ui->comboBox_CAL60A2T4R_Tx_PLL_LoopFilter->setCurrentIndex(megahertz - 1);
        } else {
            appendCommandLog("Zerv_getCAL60A2T4RTxPllLoopFilter() - invalid returned value");
        }
    }
    for (int channel = 1; channel <= 2; ++channel)
        readTransmitter(channel);
    for (int channel = 1; channel <= 4; ++channel)
        readCAL60A2T4RRxSettings(channel);
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Sensor_Init_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Sensor_Init);
    command(LOGGED(Zerv_setCAL60A2T4RSensorInit), ZervRam);
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Register_Write_Set_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Register_Write_Set);
    const auto address = registerIn(ui->lineEdit_CAL60A2T4R_Register_Write_Address, 8);
    const auto data = registerIn(ui->lineEdit_CAL60A2T4R_Register_Write_Data, 8);
    if (!address || !data) return;
    command(LOGGED(Zerv_setCAL60A2T4RRegisterWrite), *address, *data);
    markRegister(ui->lineEdit_CAL60A2T4R_Register_Write_Address, "lightgreen");
    markRegister(ui->lineEdit_CAL60A2T4R_Register_Write_Data, "lightgreen");
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Register_Read_Set_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Register_Read_Set);
    const auto address = registerIn(ui->lineEdit_CAL60A2T4R_Register_Read_Address, 8);
    if (!address) return;
    markRegister(ui->lineEdit_CAL60A2T4R_Register_Read_Address, "white");
    uint8_t data;
    if (command(LOGGED(Zerv_setCAL60A2T4RRegisterRead), *address, &data))
        ui->lineEdit_CAL60A2T4R_Register_Read_Data->setText(registerHexText(data, 2));
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Temperature_Read_clicked()
{
    int16_t hundredths;
    if (command(LOGGED(Zerv_getCAL60A2T4RTemperature), &hundredths))
        ui->lineEdit_CAL60A2T4R_Temperature_Read->setText(shortText(hundredths / 100.0));
}
