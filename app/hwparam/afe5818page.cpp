// The page of the analog front ends AFE5818, of which the 3659 has two.
#include "hwparam/busybutton.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

// In the order in which they are read and written. The fields are for both chips.
void HardwareParameterDialog::addAfe5818Rows()
{
    const auto call = [this](const char* name, auto function, auto... arguments) {
        const int result = link.ask(function, timeout, arguments...);
        // A getter is recognised by a pointer among its arguments, the place for its answer.
        // Setters take their arguments by value. A setter with a pointer argument would be taken
        // for a getter and logged as one.
        const bool reads = (std::is_pointer_v<decltype(arguments)> || ...);
        if (reads) return link.check(name, result);
        // Only one of the others tells a success.
        const bool tellsSuccess = std::is_same_v<decltype(function), decltype(&Zerv_setAFE5818VcaVcatAttenuation)>;
        if (tellsSuccess || result != ZervSuccess) report(QString("%1()").arg(name), result);
        return result;
    };
    // An unknown test pattern empties its chooser. Other fields stay as they are.
    const auto add = [&](QWidget* widget, const std::vector<int>& codes, auto... functions) {
        const int unknown = widget == ui->comboBox_AFE5818_ADC_TestPattern ? ZervSuccess : ZervOutOfRange;
        // Both chips share one widget, so each setting gets two rows. The ending in the row's name
        // is what later picks the row of the chosen chip.
        for (const int chip : {1, 2}) {
            addRow(widget, codes, ParameterRow::callsOf(call, chip, functions...), [=](auto) { return unknown; });
            // Must follow addRow directly, since it names the row that was added last.
            rows.back().addToName(afe5818Ending(chip));
        }
    };
    // clang-format off
    add(ui->comboBox_AFE5818_ADC_TestPattern,      {0, 1, 2, 3, 4, 5, 6, 7},    SERIAL(Zerv_getAFE5818AdcTestPattern),     SERIAL(Zerv_setAFE5818AdcTestPattern));
    add(ui->comboBox_AFE5818_VCA_PowerMode,        {0, 1, 2},                   SERIAL(Zerv_getAFE5818PowerMode),          SERIAL(Zerv_setAFE5818PowerMode));
    // The place of a code in the list is the item it belongs to. {1, 0} therefore turns the sense
    // round: the unchecked box is code 1 and the checked one is code 0. The lists with {1, 0} for
    // combo boxes work the same way, with the first item as code 1.
    add(ui->checkBox_AFE5818_VCA_NF,               {1, 0},                      SERIAL(Zerv_getAFE5818VcaLowNF),           SERIAL(Zerv_setAFE5818VcaLowNF));
    add(ui->comboBox_AFE5818_VCA_PowerDown,        {0, 1, 2, 3, 4},             SERIAL(Zerv_getAFE5818VcaPowerDown),       SERIAL(Zerv_setAFE5818VcaPowerDown));
    add(ui->comboBox_AFE5818_VCA_LNA_Gain,         {0, 1, 2},                   SERIAL(Zerv_getAFE5818VcaLnaGain),         SERIAL(Zerv_setAFE5818VcaLnaGain));
    add(ui->comboBox_AFE5818_VCA_LNA_HPF,          {0, 1, 2, 3, 4},             SERIAL(Zerv_getAFE5818VcaLnaHPF),          SERIAL(Zerv_setAFE5818VcaLnaHPF));
    add(ui->checkBox_AFE5818_VCA_LNA_3x_red,       {1, 0},                      SERIAL(Zerv_getAFE5818VcaLnaHPF3xRed),     SERIAL(Zerv_setAFE5818VcaLnaHPF3xRed));
    add(ui->comboBox_AFE5818_VCA_LNA_InputClamp,   {0, 1, 2, 3},                SERIAL(Zerv_getAFE5818VcaLnaClamp),        SERIAL(Zerv_setAFE5818VcaLnaClamp));
    add(ui->comboBox_AFE5818_VCA_VCAT_Attenuation, {0, 1, 2, 3, 4, 5, 6, 7, 8}, SERIAL(Zerv_getAFE5818VcaVcatAttenuation), SERIAL(Zerv_setAFE5818VcaVcatAttenuation));
    add(ui->comboBox_AFE5818_VCA_PGA_Gain,         {0, 1},                      SERIAL(Zerv_getAFE5818VcaPgaGain),         SERIAL(Zerv_setAFE5818VcaPgaGain));
    add(ui->comboBox_AFE5818_VCA_PGA_HPF,          {1, 0},                      SERIAL(Zerv_getAFE5818VcaPgaHPF),          SERIAL(Zerv_setAFE5818VcaPgaHPF));
    add(ui->comboBox_AFE5818_VCA_PGA_V2I,          {1, 0},                      SERIAL(Zerv_getAFE5818VcaPgaV2IClamp),     SERIAL(Zerv_setAFE5818VcaPgaV2IClamp));
    add(ui->comboBox_AFE5818_VCA_PGA_Clamp,        {0, 1, 2},                   SERIAL(Zerv_getAFE5818VcaPgaClamp),        SERIAL(Zerv_setAFE5818VcaPgaClamp));
    add(ui->comboBox_AFE5818_VCA_LPF,              {0, 1, 2, 3, 4, 5, 6},       SERIAL(Zerv_getAFE5818VcaLPF),             SERIAL(Zerv_setAFE5818VcaLPF));
    // clang-format on
}

// Writes the settings that stand beside the button.
void HardwareParameterDialog::writeAfe5818Settings(QPushButton* button)
{
    const SensorLink::Series series(link);
    const BusyButton busy(button);
    // The button's parent widget decides what is written, so moving a button to another box of the
    // form changes its settings. The ending limits the rows to the chosen chip; without it, the
    // shared fields would be written to both.
    writeShown(rowsIn(button->parentWidget(), afe5818Ending(afe5818Number)));
}

// This slot and those for LNA, VCAT, PGA and LPF differ just in the button they pass on. The power
// button needs more care, because two of its settings depend on each other.
void HardwareParameterDialog::on_pushButton_AFE5818_ADC_TestPattern_Set_clicked()
{
    writeAfe5818Settings(ui->pushButton_AFE5818_ADC_TestPattern_Set);
}

void HardwareParameterDialog::on_pushButton_AFE5818_VCA_LNA_Set_clicked()
{
    writeAfe5818Settings(ui->pushButton_AFE5818_VCA_LNA_Set);
}

void HardwareParameterDialog::on_pushButton_AFE5818_VCA_VCAT_Set_clicked()
{
    writeAfe5818Settings(ui->pushButton_AFE5818_VCA_VCAT_Set);
}

void HardwareParameterDialog::on_pushButton_AFE5818_VCA_PGA_Set_clicked()
{
    writeAfe5818Settings(ui->pushButton_AFE5818_VCA_PGA_Set);
}

void HardwareParameterDialog::on_pushButton_AFE5818_LPF_Set_clicked()
{
    writeAfe5818Settings(ui->pushButton_AFE5818_LPF_Set);
}

void HardwareParameterDialog::on_pushButton_AFE5818_VCA_Power_clicked()
{
    link.awaitAnswer(); // first: a pause or a silence would bring back the figure that is taken away here
    // An unknown mode counts as the first one below, so the low noise figure is then written as it
    // is shown.
    const std::optional<double> mode = field(ui->comboBox_AFE5818_VCA_PowerMode).count();
    SettingField& lowNoiseFigure = field(ui->checkBox_AFE5818_VCA_NF);
    const std::optional<double> chosen = lowNoiseFigure.count();
    // Tells apart two cases without a value. A field that was read but has no value is left alone,
    // and the settings are written with it as it stands. One that was not read is unchecked for
    // the writing and forgotten again afterwards.
    const bool isRefused = !chosen && lowNoiseFigure.isRead();
    // Only the first power mode has a low noise figure.
    if (mode.value_or(0) == 0 || isRefused) return writeAfe5818Settings(ui->pushButton_AFE5818_VCA_Power);
    // The box is unchecked just for the writing, and the user's choice comes back after it. With
    // mode 1 and the box checked, chosen is 1, the chip gets the setting of an unchecked box, and
    // the box is checked again at the end. Back in mode 0, the next writing uses that choice.
    lowNoiseFigure.show(false);
    writeAfe5818Settings(ui->pushButton_AFE5818_VCA_Power);
    chosen ? lowNoiseFigure.show(*chosen) : lowNoiseFigure.forget();
}

void HardwareParameterDialog::on_pushButton_AFE5818_VCA_Init_clicked()
{
    const BusyButton busy(ui->pushButton_AFE5818_VCA_Init);
    link.call(SERIAL(Zerv_setAFE5818VcaInit), timeout, ZervRam, static_cast<Zerv_afe5818_DeviceNo_t>(afe5818Number));
}

void HardwareParameterDialog::on_pushButton_AFE5818_Registers_update_clicked()
{
    const BusyButton busy(ui->pushButton_AFE5818_Registers_update);
    // Takes the rows of the whole tab, unlike the Set buttons, but still those of one chip.
    rowsIn(ui->tab_afe5818, afe5818Ending(afe5818Number)).read(ZervRam);
}

void HardwareParameterDialog::on_pushButton_AFE5818_Registers_Write_clicked()
{
    const BusyButton busy(ui->pushButton_AFE5818_Registers_Write);
    const auto address = registerIn(ui->lineEdit_AFE5818_Register_Write_Address, 8);
    const auto data = registerIn(ui->lineEdit_AFE5818_Register_Write_Data, 16);
    // On this early return too, the destructor of busy enables the button again.
    if (!address || !data) return;
    // The address stands above the 16 bits of data: address 0x35 with data 0x0080 makes 0x350080.
    // The data must not be wider than 16 bits, or it would run into the address.
    sendSpiRegister(afe5818Number == 1 ? Afe1 : Afe2, *address << 16 | *data);
    markRegister(ui->lineEdit_AFE5818_Register_Write_Address, "lightgreen");
    markRegister(ui->lineEdit_AFE5818_Register_Write_Data, "lightgreen");
}

void HardwareParameterDialog::on_pushButton_AFE5818_Registers_Read_clicked()
{
    const auto address = registerIn(ui->lineEdit_AFE5818_Register_Read_Address, 8);
    if (!address) return;
    markRegister(ui->lineEdit_AFE5818_Register_Read_Address, "white");
    uint16_t data;
    // data has no value before the call, so it is shown only after a success, with four digits for
    // its 16 bits.
    if (link.call(SERIAL(Zerv_getAFE5818SpiRegister), timeout, static_cast<Zerv_afe5818_DeviceNo_t>(afe5818Number),
                  static_cast<uint8_t>(*address), &data) == ZervSuccess)
        ui->lineEdit_AFE5818_Register_Read_Data->setText(registerHexText(data, 4));
}
