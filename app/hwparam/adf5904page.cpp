// The page of the receive mixers ADF5904: one of the eight, or all at once.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

// Writes the mixers' registers from the text fields, and reads them back into the fields and the
// power check boxes. The chooser gives a number that is added to the SPI number of Mixers, where 0
// addresses all of them. Initialising or switching a channel ends in readMixer, so that the page
// shows what the chip then holds.
void HardwareParameterDialog::on_pushButton_adf5904_SendRegister_clicked()
{
    const SensorLink::Series series(link);
    sendRegistersIn({ui->lineEdit_adf5904_R3, ui->lineEdit_adf5904_R2, ui->lineEdit_adf5904_R1_1,
                     ui->lineEdit_adf5904_R1_2, ui->lineEdit_adf5904_R1_3, ui->lineEdit_adf5904_R1_4,
                     ui->lineEdit_adf5904_R1_5, ui->lineEdit_adf5904_R0},
                    Mixers);
    // The words went out under the number of Mixers itself, which is mixer 0, so the chooser is
    // set to match.
    ui->comboBox_adf5904_selMixer->setCurrentIndex(0);
}

// 0 for all mixers, and -1 for none.
int HardwareParameterDialog::chosenMixer() const
{
    // "none" is an item with an index of its own, so it is told by its text. An empty chooser has
    // the index -1 and comes out the same.
    const QComboBox* mixers = ui->comboBox_adf5904_selMixer;
    return mixers->currentText() == "none" ? -1 : mixers->currentIndex();
}

void HardwareParameterDialog::readMixer()
{
    const SensorLink::Series series(link);
    const struct
    {
        uint16_t number;
        const char* name;
        QLineEdit* text;
    } registers[] = {
        {16, "REGISTER0", ui->lineEdit_adf5904_R0},       {17, "REGISTER1_CH1", ui->lineEdit_adf5904_R1_1},
        {18, "REGISTER1_CH2", ui->lineEdit_adf5904_R1_2}, {19, "REGISTER1_CH3", ui->lineEdit_adf5904_R1_3},
        {20, "REGISTER1_CH4", ui->lineEdit_adf5904_R1_4}, {21, "REGISTER1_LO", ui->lineEdit_adf5904_R1_5},
        {22, "REGISTER2", ui->lineEdit_adf5904_R2},
    };
    // Taken once, so that the registers of one reading come from the same mixer.
    const int mixer = chosenMixer();
    if (mixer < 0) appendCommandLog("Unknown mixer selected");
    for (const auto& [number, name, text] : registers)
        readMixerRegister(mixer, number, name, text);
    field(ui->lineEdit_adf5904_R3).show(registerHexText(3, 8)); // the chip does not tell it
}

void HardwareParameterDialog::readMixerRegister(int mixer, uint16_t number, const char* name, QLineEdit* text)
{
    SettingField& shown = field(text);
    // The reader holds copies of its arguments, so a later reading asks the same mixer, whatever
    // the chooser shows by then.
    shown.setReader([=] { readMixerRegister(mixer, number, name, text); });
    const QString call = QString("Zerv_riaGetSpiRegister(SPI_ADF5904_x,Zerv_ADF5904_READBACK_%1)").arg(name);
    uint16_t unused;
    // The zero counts when no mixer is chosen: the code below then clears the check boxes. A
    // failed call returns earlier and leaves them as they are.
    uint32_t word = 0;
    if (mixer < 0) {
        shown.showFailure(registerHexText(0, 8));
    } else if (command(call, Zerv_riaGetSpiRegister, mixer + Mixers.number, number, &unused, &word)) {
        shown.show(registerHexText(word, 8));
    } else {
        return;
    }
    // Register 16 is R0, which holds the power bits. 0x0C00 has bits 10 and 11 set and so checks
    // LO and channel 1.
    if (number != 16) return;
    ui->checkBox_adf5904_LO_PUP->setChecked(word & 1 << 10);
    ui->checkBox_adf5904_RX_CH1_PUP->setChecked(word & 1 << 11);
    ui->checkBox_adf5904_RX_CH2_PUP->setChecked(word & 1 << 12);
    ui->checkBox_adf5904_RX_CH3_PUP->setChecked(word & 1 << 13);
    ui->checkBox_adf5904_RX_CH4_PUP->setChecked(word & 1 << 14);
}

void HardwareParameterDialog::on_pushButton_adf5904_Init_clicked()
{
    const int mixer = chosenMixer();
    // Without a mixer nothing is initialised, but readMixer still runs, to show the fields as
    // failed. After a failed call they stay untouched.
    if (mixer < 0 || command(LOGGED(Zerv_ADF5904Init), mixer)) readMixer();
}

void HardwareParameterDialog::powerMixerChannel(uint8_t channel, bool on)
{
    const int mixer = chosenMixer();
    if (mixer < 0 || command(LOGGED(Zerv_ADF5904EnDisChannel), mixer, channel, on)) readMixer();
}

void HardwareParameterDialog::setADF5904FunctionMode(bool dspMode)
{
    ui->radioButton_adf5904_DspFunctions->setChecked(dspMode);
    // Found by their type, so a field that is added to the tab follows the mode without a change
    // here.
    for (QLineEdit* field : ui->tab_adf5904->findChildren<QLineEdit*>())
        field->setReadOnly(dspMode);
    for (QCheckBox* channel : ui->tab_adf5904->findChildren<QCheckBox*>())
        channel->setEnabled(dspMode);
    ui->pushButton_adf5904_SendRegister->setDisabled(dspMode);
    ui->pushButton_adf5904_Init->setEnabled(dspMode);
    ui->comboBox_adf5904_selMixer->setEnabled(dspMode);
}
