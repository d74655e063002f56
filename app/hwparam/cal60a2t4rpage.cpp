// The page of the transceiver CAL60A2T4R. Each call is in the command log.
#include "hwparam/busybutton.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

#include <cmath>

namespace {

// What the chip calls its modulation modes.
constexpr auto Fmcw = static_cast<Zerv_cal60a2t4r_Tx_Modulation_Mode_t>(1);
constexpr auto Cw = static_cast<Zerv_cal60a2t4r_Tx_Modulation_Mode_t>(2);

// Stays on the button until its next success, which sets an empty style sheet and so gives the
// button its usual look back.
constexpr char FailedButton[] = "QPushButton {background-color: tomato;}";

// Two digits, or all that stand before the point.
QString shortText(double value) { return QString::number(value, 'g', std::abs(value) < 99.5 ? 2 : 3); }

} // namespace

// In the order in which they are read and written.
void HardwareParameterDialog::addCal60a2t4rRows()
{
    const auto call = [this](const char* name, auto function, auto... arguments) {
        const int result = link.ask(function, timeout, arguments...);
        report(QString("%1()").arg(name), result);
        return result;
    };
    // getter is a copy, so the replacements change the log line and not the name in the row.
    // Zerv_getCAL60A2T4RTxPllLoopBandFilter is logged as Zerv_getCAL60A2T4RTxPllLoopFilter. The
    // result ZervOutOfRange makes the reading count as failed, so an unknown code is not shown.
    const auto unknown = [this](QString getter) {
        // This line has names of its own for three of the calls.
        getter.replace("LoopBandFilter", "LoopFilter").replace("TxEnable", "TxPower").replace("RxOutPut", "RxOutput");
        appendCommandLog(getter + "() - invalid returned value");
        return ZervOutOfRange;
    };

    // The loop filter belongs to the whole chip, so its functions take no channel, and the row
    // gets its two calls written out here.
    const auto getFilter = [=](ZervSaveLocation location, double* count) {
        // Starts at zero, because it is copied to count even when the call fails.
        Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t megahertz{};
        const int result = call(SERIAL(Zerv_getCAL60A2T4RTxPllLoopBandFilter), location, &megahertz);
        *count = megahertz;
        return result;
    };
    const auto setFilter = [=](ZervSaveLocation location, const double* count) {
        return call(SERIAL(Zerv_setCAL60A2T4RTxPllLoopBandFilter), location,
                    static_cast<Zerv_cal60a2t4r_Tx_PLL_LoopFilter_t>(*count));
    };
    addRow(ui->comboBox_CAL60A2T4R_Tx_PLL_LoopFilter, {1, 2, 3},
           {"Zerv_getCAL60A2T4RTxPllLoopBandFilter", "Zerv_setCAL60A2T4RTxPllLoopBandFilter",
            Setting(Zerv_setCAL60A2T4RTxPllLoopBandFilter), getFilter, setFilter},
           unknown, "Invalid Tx LoopFilter combox box input value");

    // Each transmitter has two rows, and both names end in "_Tx1" or "_Tx2". writeTransmitter
    // finds them by that.
    for (int channel = 1; channel <= 2; ++channel) {
        addRow(numbered<QComboBox>("comboBox_CAL60A2T4R_Tx_Power_Tx%1", channel), {1, 2},
               ParameterRow::callsOf(call, channel, SERIAL(Zerv_getCAL60A2T4RTxEnable),
                                     SERIAL(Zerv_setCAL60A2T4RTxEnable)),
               unknown,
               channel == 1 ? "Invalid Tx1 Power combox box input value" : "Invalid Tx2 Power combox box input value");
        // The power step is a plain number that goes to the chip as it stands. It has no list of
        // codes, and so needs neither a handler for unknown codes nor a text for a missing choice.
        addRow(
            numbered<QSpinBox>("spinBox_CAL60A2T4R_Tx_PowerStep_Tx%1", channel),
            ParameterRow::callsOf(call, channel, SERIAL(Zerv_getCAL60A2T4RTxPower), SERIAL(Zerv_setCAL60A2T4RTxPower)),
            {}, {});
    }
    for (int channel = 1; channel <= 4; ++channel) {
        const auto add = [&](const char* name, const std::vector<int>& codes, const char* noChoiceText,
                             auto... functions) {
            addRow(numbered<QComboBox>(name, channel), codes, ParameterRow::callsOf(call, channel, functions...),
                   unknown, noChoiceText);
        };
        // clang-format off
        add("comboBox_CAL60A2T4R_Rx%1_TIA_Gain",  {15, 3, 5, 1, 6, 2, 4}, "Invalid TIA Gain combox box input value",  SERIAL(Zerv_getCAL60A2T4RTiaGain),  SERIAL(Zerv_setCAL60A2T4RTiaGain));
        add("comboBox_CAL60A2T4R_Rx%1_VGA1_Gain", {1, 2, 3, 4, 5, 6},     "Invalid VGA1 Gain combox box input value", SERIAL(Zerv_getCAL60A2T4RVga1Gain), SERIAL(Zerv_setCAL60A2T4RVga1Gain));
        add("comboBox_CAL60A2T4R_Rx%1_VGA2_Gain", {1, 2, 3, 4, 5, 6},     "Invalid VGA2 Gain combox box input value", SERIAL(Zerv_getCAL60A2T4RVga2Gain), SERIAL(Zerv_setCAL60A2T4RVga2Gain));
        add("comboBox_CAL60A2T4R_Rx%1_HPF1",      {1, 2, 3, 4, 5, 6, 7},  "Invalid HPF1 combox box input value",      SERIAL(Zerv_getCAL60A2T4RHpf1),     SERIAL(Zerv_setCAL60A2T4RHpf1));
        add("comboBox_CAL60A2T4R_Rx%1_HPF2",      {1, 2, 3, 4, 5, 6},     "Invalid HPF2 combox box input value",      SERIAL(Zerv_getCAL60A2T4RHpf2),     SERIAL(Zerv_setCAL60A2T4RHpf2));
        // The codes are single bits, so the fourth item is 8 and not 4.
        add("comboBox_CAL60A2T4R_Rx%1_Output",    {1, 2, 4, 8},           "Invalid RX Output combox box input value", SERIAL(Zerv_getCAL60A2T4RRxOutPut), SERIAL(Zerv_setCAL60A2T4RRxOutPut));
        // clang-format on
    }
}

// ---- Receivers ----

void HardwareParameterDialog::readCAL60A2T4RRxSettings(int channel)
{
    // The channel in the widgets' names picks the six rows of one receiver, so a renamed widget
    // would drop out of reading and writing.
    rowsIn(ui->tab_cal60a2t4r, QString("_Rx%1_").arg(channel)).read(ZervRam);
}

void HardwareParameterDialog::writeCAL60A2T4RRxSettings(int channel)
{
    const SensorLink::Series series(link);
    const BusyButton busy(numbered<QPushButton>("pushButton_CAL60A2T4R_Rx%1_Set", channel));
    // Writes the same rows that readCAL60A2T4RRxSettings reads, in the order in which they were
    // added.
    writeShown(rowsIn(ui->tab_cal60a2t4r, QString("_Rx%1_").arg(channel)));
}

// ---- Transmitters ----

void HardwareParameterDialog::writeTransmitter(int channel)
{
    const BusyButton busy(numbered<QPushButton>("pushButton_CAL60A2T4R_Tx%1_Set", channel));
    // "_Tx1" is found in the names that end in "Tx_Power_Tx1" and "Tx_PowerStep_Tx1". The "_Tx_"
    // that other names share does not match it.
    writeShown(rowsIn(ui->tab_cal60a2t4r, QString("_Tx%1").arg(channel)));
}

void HardwareParameterDialog::readPowerDetector(int channel)
{
    const BusyButton busy(numbered<QPushButton>("pushButton_CAL60A2T4R_Tx%1_PowDet_Read", channel));
    float level;
    // The level is shown only after a success, since it has no value before. After a failure the
    // field keeps its former text.
    if (command(LOGGED(Zerv_getCAL60A2T4RTxPowerDetector), Zerv_cal60a2t4r_Tx_Channel_t(channel), &level))
        numbered<QLineEdit>("lineEdit_CAL60A2T4R_Tx_PowerDet_Tx%1", channel)->setText(shortText(level));
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Tx_PLL_Set_clicked()
{
    const BusyButton busy(ui->pushButton_CAL60A2T4R_Tx_PLL_Set);
    // The field of this one button stands for the pair: CW is its checked state, FMCW its
    // unchecked one.
    SettingField& shown = field(ui->radioButton_CAL60A2T4R_Tx_CW_Mode);
    shown.count(); // reads it again when it is doubtful
    // Must come after count(), which can read the mode and so change the buttons.
    const bool isCw = ui->radioButton_CAL60A2T4R_Tx_CW_Mode->isChecked();
    // With neither button checked the mode is not known. Sending FMCW just because CW is unchecked
    // would then set a mode that nobody chose.
    const bool isForgotten = !isCw && !ui->radioButton_CAL60A2T4R_Tx_FMCW_Mode->isChecked();
    if (isForgotten) return tellNoValue(link, "Zerv_setCAL60A2T4RTxModulationMode", shown);
    // CW needs a frequency and FMCW a bandwidth, and the call takes either in the same argument.
    // Both fields are in megahertz and the call gets kilohertz: 60500 becomes 60500000.
    const QSpinBox* megahertz =
        isCw ? ui->spinBox_CAL60A2T4R_Tx_CW_Frequency : ui->spinBox_CAL60A2T4R_Tx_FMCW_Bandwidth;
    // The log name is written out because the function itself is spelled with CALxx.
    command("Zerv_setCAL60A2T4RTxModulationMode()", Zerv_setCALxxA2T4RTxModulationMode, ZervRam, isCw ? Cw : Fmcw,
            megahertz->value() * 1000);
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Tx_LoopFilterBandWidth_Set_clicked()
{
    writeShown(rowsIn(ui->tab_cal60a2t4r, "_LoopFilter"));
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
    // The mode is shown by two radio buttons and has no row, so rowsIn would not read it.
    readModulationMode();
    rowsIn(ui->groupBox_CAL60A2T4R_Tx).read(ZervRam);
    for (int channel = 1; channel <= 4; ++channel)
        readCAL60A2T4RRxSettings(channel);
}

void HardwareParameterDialog::readModulationMode()
{
    Zerv_cal60a2t4r_Tx_Modulation_Mode_t mode;
    const bool read = command(LOGGED(Zerv_getCAL60A2T4RTxModulationMode), ZervRam, &mode);
    SettingField& shown = field(ui->radioButton_CAL60A2T4R_Tx_CW_Mode);
    // Only the two known modes are shown. Any other answer is logged and then treated like a
    // failed call.
    if (read && (mode == Fmcw || mode == Cw)) return shown.show(mode == Cw);
    if (read) appendCommandLog("Zerv_getCAL60A2T4RTxModulationMode() - invalid returned value");
    // Reached without a usable mode. A mode that is still current stays, and so does one whose
    // answer is still awaited. Once it is forgotten, the PLL button sends nothing until a mode is
    // read or chosen.
    if (shown.isOutdated() && !link.isAwaited()) shown.forget(); // perhaps it was another sensor's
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
    // Address and data are separate arguments of eight bits each, not packed into one word as for
    // the AFE5818.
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
    // Despite its name this call reads: it puts the register's content into data, which is shown
    // with two digits.
    if (command(LOGGED(Zerv_setCAL60A2T4RRegisterRead), *address, &data))
        ui->lineEdit_CAL60A2T4R_Register_Read_Data->setText(registerHexText(data, 2));
}

void HardwareParameterDialog::on_pushButton_CAL60A2T4R_Temperature_Read_clicked()
{
    // The chip's answer is in hundredths of a degree, and shortText rounds it: 4567 is 45.67 and
    // shows as 46. From 99.5 on there are three digits, so 10230 shows as 102, where two digits
    // would give 1e+02.
    int16_t hundredths;
    if (command(LOGGED(Zerv_getCAL60A2T4RTemperature), &hundredths))
        ui->lineEdit_CAL60A2T4R_Temperature_Read->setText(shortText(hundredths / 100.0));
}
