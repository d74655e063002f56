// The page of the transmitter ADF5901. Either the user programs its registers, or the sensor does.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

// Moves the transmitter's registers R0 to R11 between the text fields and the chip over SPI,
// either one at a time, as a whole start sequence, or back from the chip. Reading R0 and R1 also
// sets the output chooser and the calibration code, which are parts of those registers.
// Calibration and the output choice go through functions of the sensor instead, and
// setADF5901FunctionMode opens one of the two ways to the user and closes the other.
void HardwareParameterDialog::sendVcoRegister(int number)
{
    sendRegistersIn({numbered<QLineEdit>("lineEdit_adf5901_VcoR%1", number)}, Vco);
}

void HardwareParameterDialog::on_pushButton_adf5901_InitVcoGui_clicked()
{
    SettingField& shown = field(ui->spinBox_adf5901_VcoTxAmpCalRefCode);
    const std::optional<double> count = shown.count();
    // The code is needed for R1, in the middle of the sequence. It is settled before the first
    // word goes out, so that a missing one does not leave the chip half set up.
    if (!count) return tellNoValue(link, "Zerv_riaSendSpi", shown);
    const auto code = static_cast<uint32_t>(*count);
    const SensorLink::Series series(link);
    // clang-format off
    const struct { int number; uint32_t word; } steps[] = {
        { 7, 0x02000007}, {11, 0x0000002B}, {11, 0x0000000B}, {10, 0x1D32A64A}, {9, 0x2A20B929}, {8, 0x40003208},
        { 0, 0x809FE520}, { 7, 0x01190827}, { 6, 0x00000006}, { 5, 0x025B2005}, {4, 0x00200004}, {3, 0x01890803},
        { 2, 0x00020502}, { 1, 0xFFF7E001 | code << 5},
        { 0, 0x809FE720}, { 0, 0x809FE560}, { 0, 0x809FED60}, { 0, 0x809FE5A0}, {0, 0x809FF5A0},
        { 9, 0x2800B929}, { 0, 0x809F2560}, { 4, 0x0020A064},
    };
    // clang-format on
    for (const auto& [number, word] : steps) {
        // The word carries its register number in its low five bits, as 0x2B & 0x1F is 11, so the
        // number beside it must agree. Registers that come again keep the last word in their
        // field: R4 ends with 0x0020A064.
        sendSpiRegister(Vco, word);
        vcoRegister(number).show(registerHexText(word, 8));
    }
}

void HardwareParameterDialog::calibrateVco(uint8_t mode, const char* name)
{
    SettingField& shown = field(ui->spinBox_adf5901_VcoTxAmpCalRefCode);
    const std::optional<double> code = shown.count();
    if (!code) return tellNoValue(link, "Zerv_ADF5901InitRecalibrate", shown);
    const auto gigahertz = static_cast<float>(ui->doubleSpinBox_adf5901_CalibrationFrequencyGHz->value());
    // The field is in gigahertz and the call takes hertz. Near 24 GHz a float has steps of 2048
    // Hz.
    command(QString("Zerv_ADF5901InitRecalibrate(%1)").arg(name), Zerv_ADF5901InitRecalibrate, mode, gigahertz * 1e9f,
            static_cast<uint8_t>(*code));
}

void HardwareParameterDialog::on_pushButton_adf5901_ReadBackRegisters_clicked()
{
    const SensorLink::Series series(link);
    for (int number = 0; number <= 11; ++number)
        readVcoRegister(number);
}

void HardwareParameterDialog::readVcoRegister(int number)
{
    uint16_t unused;
    uint32_t word;
    const int result =
        link.ask(Zerv_riaGetSpiRegister, timeout, Vco.number, static_cast<uint16_t>(number), &unused, &word);
    // word has no value before the call, so it is looked at only after a success.
    if (result == ZervSuccess) {
        vcoRegister(number).show(registerHexText(word, 8));
        if (number == 0) ui->comboBox_adf5901_TxOutputEnable->setCurrentIndex(word >> 6 & 3);
        // Undoes the shift with which R1 is built: code 200 makes 0xFFF7F901, and bits 5 to 12 of
        // that give 200 again.
        if (number == 1) field(ui->spinBox_adf5901_VcoTxAmpCalRefCode).show(word >> 5 & 0xFF);
    }
    report(QString("Zerv_riaGetSpiRegister(Zerv_RIA_SPI_ADF5901,%1)").arg(number), result);
}

SettingField& HardwareParameterDialog::vcoRegister(int number)
{
    return field(numbered<QLineEdit>("lineEdit_adf5901_VcoR%1", number));
}

void HardwareParameterDialog::on_comboBox_adf5901_TxOutputEnable_currentIndexChanged(int index)
{
    if (index < 0) return; // the last sensor's was forgotten
    if (index <= 2) {
        command(LOGGED(Zerv_ADF5901EnableTx), index);
    } else {
        appendCommandLog("Zerv_ADF5901EnableTx() - failed (unknown index in combo box)");
    }
}

void HardwareParameterDialog::setADF5901FunctionMode(bool dspMode)
{
    ui->radioButton_adf5901_DspFunctions->setChecked(dspMode);
    for (int number = 0; number <= 11; ++number) {
        numbered<QLineEdit>("lineEdit_adf5901_VcoR%1", number)->setReadOnly(dspMode);
        numbered<QPushButton>("pushButton_adf5901_VcoSendR%1", number)->setDisabled(dspMode);
    }
    ui->pushButton_adf5901_InitVcoGui->setDisabled(dspMode);
    ui->pushButton_adf5901_InitVcoDsp->setEnabled(dspMode);
    ui->pushButton_adf5901_RecalibrateVCO->setEnabled(dspMode);
    ui->doubleSpinBox_adf5901_CalibrationFrequencyGHz->setReadOnly(!dspMode);
}
