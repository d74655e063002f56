// Asks for the serial port, the baud rate and the address of a sensor.
#pragma once

#include <QDialog>
#include <memory>

namespace Ui {
class ConnectCOMDialog;
}

class ConnectCOMDialog : public QDialog
{
    Q_OBJECT

public:
    explicit ConnectCOMDialog(QWidget* parent = nullptr);
    ~ConnectCOMDialog() override;

    QString portName() const;
    uint32_t baudRate() const;
    uint8_t address() const;

private:
    const std::unique_ptr<Ui::ConnectCOMDialog> ui;
};
