/*
 * Fills the lists of ports and baud rates once, when the dialog is built. The answers are read
 * from the widgets on each call, so they can still be asked for after exec() has returned.
 */
#include "hwparam/connectcomdialog.h"

#include "sensor/serialports.h"
#include "ui_connectcomdialog.h"

ConnectCOMDialog::ConnectCOMDialog(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::ConnectCOMDialog>())
{
    ui->setupUi(this);
    fillWithSerialPorts(*ui->comboBox_COMPortList);
    ui->comboBox_BaudRate->addItems({"115200", "1000000"});
}

// It stands here because the unique_ptr can delete the form only where Ui::ConnectCOMDialog is
// complete.
ConnectCOMDialog::~ConnectCOMDialog() = default;

QString ConnectCOMDialog::portName() const { return ui->comboBox_COMPortList->currentText().trimmed(); }
uint32_t ConnectCOMDialog::baudRate() const { return ui->comboBox_BaudRate->currentText().toUInt(); }
uint8_t ConnectCOMDialog::address() const { return static_cast<uint8_t>(ui->spinBox_Adress->value()); }
