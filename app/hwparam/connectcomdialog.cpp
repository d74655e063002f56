#include "hwparam/connectcomdialog.h"

#include "ui_connectcomdialog.h"

#include <QSerialPortInfo>
#include <algorithm>

ConnectCOMDialog::ConnectCOMDialog(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::ConnectCOMDialog>())
{
    ui->setupUi(this);
    QComboBox* ports = ui->comboBox_COMPortList;
    connect(ports, &QComboBox::currentTextChanged, this,
            [ports](const QString& port) { ports->setToolTip(ports->itemData(ports->findText(port)).toString()); });
    for (const QSerialPortInfo& port : QSerialPortInfo::availablePorts())
        ports->addItem(port.portName(), port.manufacturer());
    // The converter's port, the first if there are several.
    ports->setCurrentIndex(std::max(0, ports->findData("Silicon Labs", Qt::UserRole, Qt::MatchExactly)));
    ui->comboBox_BaudRate->addItems({"115200", "1000000"});
}

ConnectCOMDialog::~ConnectCOMDialog() = default;

QString ConnectCOMDialog::portName() const { return ui->comboBox_COMPortList->currentText(); }
uint32_t ConnectCOMDialog::baudRate() const { return ui->comboBox_BaudRate->currentText().toUInt(); }
uint8_t ConnectCOMDialog::address() const { return static_cast<uint8_t>(ui->spinBox_Adress->value()); }
