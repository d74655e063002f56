// The page of the analog front ends AFE5818, of which the 3659 has two.
#include "hwparam/busybutton.h"
#include "hwparam/chipsetting.h"
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

// In the order in which they are read and written.
std::vector<ChipSetting> HardwareParameterDialog::afe5818Settings() const
{
    const int afe = afe5818Number;
    // clang-format off
    return {
        {ui->comboBox_AFE5818_ADC_TestPattern,      {0, 1, 2, 3, 4, 5, 6, 7},    afe, SERIAL(Zerv_getAFE5818AdcTestPattern),     SERIAL(Zerv_setAFE5818AdcTestPattern)},
        {ui->comboBox_AFE5818_VCA_PowerMode,        {0, 1, 2},                   afe, SERIAL(Zerv_getAFE5818PowerMode),          SERIAL(Zerv_setAFE5818PowerMode)},
        {ui->checkBox_AFE5818_VCA_NF,               {1, 0},                      afe, SERIAL(Zerv_getAFE5818VcaLowNF),           SERIAL(Zerv_setAFE5818VcaLowNF)},
        {ui->comboBox_AFE5818_VCA_PowerDown,        {0, 1, 2, 3, 4},             afe, SERIAL(Zerv_getAFE5818VcaPowerDown),       SERIAL(Zerv_setAFE5818VcaPowerDown)},
        {ui->comboBox_AFE5818_VCA_LNA_Gain,         {0, 1, 2},                   afe, SERIAL(Zerv_getAFE5818VcaLnaGain),         SERIAL(Zerv_setAFE5818VcaLnaGain)},
        {ui->comboBox_AFE5818_VCA_LNA_HPF,          {0, 1, 2, 3, 4},             afe, SERIAL(Zerv_getAFE5818VcaLnaHPF),          SERIAL(Zerv_setAFE5818VcaLnaHPF)},
        {ui->checkBox_AFE5818_VCA_LNA_3x_red,       {1, 0},                      afe, SERIAL(Zerv_getAFE5818VcaLnaHPF3xRed),     SERIAL(Zerv_setAFE5818VcaLnaHPF3xRed)},
        {ui->comboBox_AFE5818_VCA_LNA_InputClamp,   {0, 1, 2, 3},                afe, SERIAL(Zerv_getAFE5818VcaLnaClamp),        SERIAL(Zerv_setAFE5818VcaLnaClamp)},
        {ui->comboBox_AFE5818_VCA_VCAT_Attenuation, {0, 1, 2, 3, 4, 5, 6, 7, 8}, afe, SERIAL(Zerv_getAFE5818VcaVcatAttenuation), SERIAL(Zerv_setAFE5818VcaVcatAttenuation)},
        {ui->comboBox_AFE5818_VCA_PGA_Gain,         {0, 1},                      afe, SERIAL(Zerv_getAFE5818VcaPgaGain),         SERIAL(Zerv_setAFE5818VcaPgaGain)},
        {ui->comboBox_AFE5818_VCA_PGA_HPF,          {1, 0},                      afe, SERIAL(Zerv_getAFE5818VcaPgaHPF),          SERIAL(Zerv_setAFE5818VcaPgaHPF)},
        {ui->comboBox_AFE5818_VCA_PGA_V2I,          {1, 0},                      afe, SERIAL(Zerv_getAFE5818VcaPgaV2IClamp),     SERIAL(Zerv_setAFE5818VcaPgaV2IClamp)},
        {ui->comboBox_AFE5818_VCA_PGA_Clamp,        {0, 1, 2},                   afe, SERIAL(Zerv_getAFE5818VcaPgaClamp),        SERIAL(Zerv_setAFE5818VcaPgaClamp)},
        {ui->comboBox_AFE5818_VCA_LPF,              {0, 1, 2, 3, 4, 5, 6},       afe, SERIAL(Zerv_getAFE5818VcaLPF),             SERIAL(Zerv_setAFE5818VcaLPF)},
    };
    // clang-format on
}

// Writes the settings that stand beside the button.
void HardwareParameterDialog::writeAfe5818Settings(QPushButton* button)
{
    const SensorLink::Series series(link);
    const BusyButton busy(button);
    for (const ChipSetting& setting : afe5818Settings()) {
        const std::optional<int> code = setting.code();
        if (setting.field->parent() != button->parent() || !code) continue;
        const int result = setting.setCode(link, timeout, ZervRam, *code);
        const bool tellsSuccess = setting.field == ui->comboBox_AFE5818_VCA_VCAT_Attenuation;
        if (tellsSuccess || result != ZervSuccess) report(QString("%1()").arg(setting.setter), result);
    }
}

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
    // Only the first power mode has a low noise figure.
    QCheckBox* lowNoiseFigure = ui->checkBox_AFE5818_VCA_NF;
    const Qt::CheckState chosen = lowNoiseFigure->checkState();
    if (ui->comboBox_AFE5818_VCA_PowerMode->currentIndex() > 0) lowNoiseFigure->setChecked(false);
    writeAfe5818Settings(ui->pushButton_AFE5818_VCA_Power);
    lowNoiseFigure->setCheckState(chosen);
}

void HardwareParameterDialog::on_pushButton_AFE5818_VCA_Init_clicked()
{
    const BusyButton busy(ui->pushButton_AFE5818_VCA_Init);
    link.call(SERIAL(Zerv_setAFE5818VcaInit), timeout, ZervRam, static_cast<Zerv_afe5818_DeviceNo_t>(afe5818Number));
}

void HardwareParameterDialog::on_pushButton_AFE5818_Registers_update_clicked()
{
    const SensorLink::Series series(link);
    const BusyButton busy(ui->pushButton_AFE5818_Registers_update);
    for (const ChipSetting& setting : afe5818Settings()) {
        int code;
        if (link.check(setting.getter, setting.getCode(link, timeout, ZervRam, code)) == ZervSuccess)
            setting.show(code);
    }
}

void HardwareParameterDialog::on_pushButton_AFE5818_Registers_Write_clicked()
{
    const BusyButton busy(ui->pushButton_AFE5818_Registers_Write);
    const auto address = registerIn(ui->lineEdit_AFE5818_Register_Write_Address, 8);
    const auto data = registerIn(ui->lineEdit_AFE5818_Register_Write_Data, 16);
    if (!address || !data) return;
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
    if (link.call(SERIAL(Zerv_getAFE5818SpiRegister), timeout, static_cast<Zerv_afe5818_DeviceNo_t>(afe5818Number),
                  static_cast<uint8_t>(*address), &data) == ZervSuccess)
        ui->lineEdit_AFE5818_Register_Read_Data->setText(registerHexText(data, 4));
}
