// The page that switches single lines of the 3659's boards.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

// The name goes into the log text only; what the sensor gets is the number of the line and the
// state.
void HardwareParameterDialog::switchLine(uint16_t line, const char* name, bool on)
{
    command(QString("Zerv_riaSetIO(%1)").arg(name), Zerv_riaSetIO, line, on);
}

void HardwareParameterDialog::readLine(uint16_t line, const char* name, QCheckBox* box)
{
    // It has no first value, so it may be looked at only after the call has succeeded. On failure
    // the box keeps its old state and the log tells why.
    uint16_t state;
    const int result = link.ask(Zerv_riaGetIO, timeout, line, &state);
    if (result == ZervSuccess) {
        box->setChecked(state != 0);
    } else {
        report(QString("Zerv_riaGetIO(%1)").arg(name), result);
    }
}

void HardwareParameterDialog::on_pushButton_3659_UpdateIoStates_clicked()
{
    const SensorLink::Series series(link);
#define READ_LINE(number, box, name, readName) readLine(number, readName, ui->checkBox_##box);
    // The antenna is asked between the supply lines and the signal lines, so the log shows the
    // answers in this order.
    SUPPLY_LINES(READ_LINE)
    readBoardAntenna();
    SIGNAL_LINES(READ_LINE)
}

void HardwareParameterDialog::readBoardAntenna()
{
    uint8_t antenna;
    const int result = link.ask(Zerv_getTxAntenna, timeout, &antenna);
    if (result != ZervSuccess) {
        report("Zerv_getTxAntenna", result);
        return;
    }
    // The order of the buttons is the sensor's numbering, less one: antenna 3 selects buttons[2],
    // which is Tx3, and 4 selects buttons[3], which stands for no antenna.
    QRadioButton* const buttons[] = {ui->radioButton_RFE_3659_SetTx1, ui->radioButton_RFE_3659_SetTx2,
                                     ui->radioButton_RFE_3659_SetTx3, ui->radioButton_RFE_3659_SetTxNone};
    // Keeps the index inside the array. A 0 or a 5 checks no button and leaves a line in the log.
    if (antenna >= 1 && antenna <= 4) {
        buttons[antenna - 1]->setChecked(true);
    } else {
        appendCommandLog("received unkonown tx antenna");
    }
}

void HardwareParameterDialog::setBoardAntenna(uint8_t antenna)
{
    command(QString("Zerv_setTxAntenna(%1)").arg(antenna), Zerv_setTxAntenna, antenna);
}

void HardwareParameterDialog::on_pushButton_MB_3659_VRegSync_SetFrequency_clicked()
{
    command("Zerv_setVoltageRegulatorSyncFrequency", Zerv_setVoltageRegulatorSyncFrequency,
            ui->spinBox_MB_3659_VRegSync_SetFrequency->value());
}

// Puts the default into the field first and then sends it by the same way as a typed value, so
// that field and sensor agree.
void HardwareParameterDialog::on_pushButton_MB_3659_VRegSync_SetDefault_clicked()
{
    ui->spinBox_MB_3659_VRegSync_SetFrequency->setValue(1000);
    on_pushButton_MB_3659_VRegSync_SetFrequency_clicked();
}
