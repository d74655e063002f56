// The page of the synthesizer ADF4159.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

// The list goes from R7 down to R0, and where a register has two fields, _1 stands before _2. Keep
// this order when fields are added. series lives until the method returns and so spans the whole
// transfer.
void HardwareParameterDialog::on_pushButton_RFE_3659_SendPllRegister_clicked()
{
    const SensorLink::Series series(link);
    // The chip takes its registers from the last to the first.
    sendRegistersIn({ui->lineEdit_RFE_3659_PllR7, ui->lineEdit_RFE_3659_PllR6_1, ui->lineEdit_RFE_3659_PllR6_2,
                     ui->lineEdit_RFE_3659_PllR5_1, ui->lineEdit_RFE_3659_PllR5_2, ui->lineEdit_RFE_3659_PllR4_1,
                     ui->lineEdit_RFE_3659_PllR4_2, ui->lineEdit_RFE_3659_PllR3, ui->lineEdit_RFE_3659_PllR2,
                     ui->lineEdit_RFE_3659_PllR1, ui->lineEdit_RFE_3659_PllR0},
                    Pll);
}

void HardwareParameterDialog::on_pushButton_RFE_3659_StartPllModulation_clicked()
{
    // The flag holds what was last asked for, and the text names what the next click does.
    pllModulates = !pllModulates;
    ui->pushButton_RFE_3659_StartPllModulation->setText(pllModulates ? "Stop Modulation" : "Start Modulation");
    if (pllModulates) {
        command(LOGGED(Zerv_StartAcquisition));
    } else {
        command(LOGGED(Zerv_StopAcquisition));
    }
}

void HardwareParameterDialog::on_pushButton_RFE_3659_SetPllCwFrequency_clicked()
{
    // Stops a running modulation through the button's own slot, so flag and text change with it.
    // The test is needed because that slot toggles and would otherwise start the modulation.
    if (pllModulates) on_pushButton_RFE_3659_StartPllModulation_clicked();
    command(LOGGED(Zerv_setPLLADF4158initialize), ui->spinBox_RFE_3659_PllCwFrequency->value());
}
