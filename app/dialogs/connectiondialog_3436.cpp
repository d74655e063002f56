/*
 * Offers the ways to reach a sensor, with Ethernet chosen at the start, and a list of serial
 * ports. setupUi() ties the two buttons to their slots by name; after that the owner reads the
 * answers with interfaceMode() and comPort().
 */
#include "dialogs/connectiondialog_3436.h"

#include "sensor/serialports.h"
#include "ui_connectiondialog_3436.h"

connectiondialog_3436::connectiondialog_3436(QWidget* parent)
    : QDialog(parent), ui(std::make_unique<Ui::connectiondialog_3436>())
{
    ui->setupUi(this);
    fillWithSerialPorts(*ui->comboBox_COMPortList);
    ui->radioButtonEthernet->setChecked(true);
    layout()->setSizeConstraint(QLayout::SetFixedSize);
}

connectiondialog_3436::~connectiondialog_3436() = default;

void connectiondialog_3436::hideUart()
{
    ui->radioButtonUART->hide();
    ui->comboBox_COMPortList->hide();
}

InterfaceMode connectiondialog_3436::interfaceMode() const
{
    // Ethernet is what remains when neither of the other two is checked.
    return ui->radioButtonUART->isChecked()  ? UartInterface
           : ui->radioButtonSPI->isChecked() ? SpiInterface
                                             : EthernetInterface;
}

QString connectiondialog_3436::comPort() const { return ui->comboBox_COMPortList->currentText(); }
