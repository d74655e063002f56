#include "selectcomdialog.h"

#include "ui_selectcomdialog.h"

#include <QRegularExpression>
#include <QSerialPortInfo>

selectComDialog::selectComDialog(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::selectComDialog>())
{
    ui->setupUi(this);
    ui->comboBox_COMPorts->setCompleter(nullptr); // it would take the first Enter, and ttyS10 for ttyS1
    lastAddress = ui->spinBox->value();
    for (const QSerialPortInfo& port : QSerialPortInfo::availablePorts())
        ui->comboBox_COMPorts->addItem(port.portName());

    // In the order of ZervBaudrate.
    ui->comboBox_Baudrate->addItems(
        {"110", "300", "600", "1200", "2400", "4800", "9600", "19200", "38400", "57600", "115200", "256000", "512000"});
    ui->comboBox_Baudrate->setCurrentIndex(ZervBaud115200);

    setFixedSize(sizeHint().expandedTo({180, 120}));
}

selectComDialog::~selectComDialog() = default;

// No sensor has the address 1: the arrows step over it.
void selectComDialog::on_spinBox_valueChanged(int value)
{
    if (value == 1) value = lastAddress > 1 ? 0 : 2;
    lastAddress = value;
    ui->spinBox->setValue(value);
}

void selectComDialog::on_buttonBox_accepted()
{
    const QString port = ui->comboBox_COMPorts->currentText().trimmed().remove(QRegularExpression("^/dev/"));
    const int address = ui->spinBox->value();
    const QString systemKey =
        QString("System COM: %1 Adress: %2").arg(QString(port).remove(QRegularExpression("^COM"))).arg(address);
    emit connectNewSystem(port, ZervBaudrate(ui->comboBox_Baudrate->currentIndex()), uint8_t(address), systemKey);
}
