// The main window's hold on the UART link: connecting and disconnecting, and what the sensor tells of itself.
#pragma once

#include <QObject>

class HardwareParameterDialog;
struct SensorModel;
namespace Ui {
class MainWindow;
}

class UartConnection : public QObject
{
    Q_OBJECT

public:
    // The dialog owns the link; the form shows its state.
    UartConnection(QWidget* window, Ui::MainWindow& form, HardwareParameterDialog& sensor, const SensorModel& model);

    // Both tell the user what fails.
    bool open();   // asks for the port
    bool follow(); // the dialog has opened the link, and keeps it whatever the sensor is
    void close();
    bool isOpen() const { return uartConnected; }

    // A sensor of another model was refused. It can be set up all the same, in the dialog, which connects it itself.
    bool wasOfAnotherModel() const { return refusedModel; }

    // The port of the link, which is closed for another program; asks for one when there is no link. Empty when the
    // user gives none.
    QString handOverPort();

signals:
    void signalConnected(bool connected, QString state);

private:
    bool fail(const QString& text);
    void showState(bool connected);

    QWidget* const window;
    Ui::MainWindow& form;
    HardwareParameterDialog& sensor;
    const SensorModel& model;
    bool uartConnected = false;
    bool refusedModel = false;
};
