// Asks for the serial port, the address and the baud rate of a sensor to connect to.
#pragma once

#include <QDialog>
#include <memory>
#include <zervlink.h>

namespace Ui {
class selectComDialog;
}

class selectComDialog : public QDialog
{
    Q_OBJECT

public:
    explicit selectComDialog(QWidget* parent);
    ~selectComDialog() override;

signals:
    // port is the port's name, such as ttyUSB0 or COM3; systemKey names the sensor for people.
    void connectNewSystem(const QString& port, ZervBaudrate baudrate, uint8_t adress, const QString& systemKey);

private slots:
    void on_buttonBox_accepted();
    void on_spinBox_valueChanged(int value);

private:
    const std::unique_ptr<Ui::selectComDialog> ui;
    int lastAddress;
};
