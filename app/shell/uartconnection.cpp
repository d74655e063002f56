/*
 * Opens the UART link through the parameter dialog, checks that the sensor is of the expected
 * model and shows in the form what it tells of itself. open() asks for a port and then runs
 * follow(), which can also run alone on a link that is already there; of the two, open() closes
 * the link again when follow() refuses. The connected flag changes in showState(), which emits the
 * signal with it, so the two cannot drift apart.
 */
#include "shell/uartconnection.h"

#include "common/message.h"
#include "dialogs/comdialog.h"
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensormodel.h"
#include "ui_mainwindow.h"

namespace {

QString nameOf(int productCode)
{
    const QString name = SensorModel::of(productCode).name;
    return name.isEmpty() ? QString("Zerv-%1").arg(productCode) : name;
}

} // namespace

UartConnection::UartConnection(QWidget* window, Ui::MainWindow& form, HardwareParameterDialog& sensor,
                               const SensorModel& model)
    : window(window), form(form), sensor(sensor), model(model)
{
    connect(&sensor, &HardwareParameterDialog::signalDisconnectCOM, this, [this] { showState(false); });
}

bool UartConnection::open()
{
    constexpr uint8_t SensorAddress = 100;
    COMDialog chooser(window);
    if (chooser.exec() != QDialog::Accepted) return false;

    const int result = sensor.connectSensor(chooser.comPort, SensorAddress, 1000);
    const bool connected = result == ZervSuccess ? follow() : fail(connectFailure(chooser.comPort, result));
    if (!connected) sensor.disconnectSensor();
    return connected;
}

bool UartConnection::follow()
{
    const QString firmware = sensor.readFirmwareVersion();
    if (firmware == "-1") return fail("Can´t read sensor firmware!");
    const QString serialNumber = sensor.readSerialNumber();
    if (serialNumber == "-1") return fail("Can´t read sensor serial number!");
    uint16_t productCode = 0;
    const int result = sensor.sensorLink().call(SERIAL(Zerv_getProductInfo), 1000, &productCode);
    // An answer that carries an error goes on to the comparison below. The message there names the
    // sensor only when the call succeeded, since the code is otherwise not known.
    if (isUnanswered(result)) return fail("Can´t read sensor product code: no answer came.");
    if (productCode != model.productCode) {
        // Nothing in this class clears the flag again, so wasOfAnotherModel() stays true even
        // after a matching sensor was connected.
        refusedModel = true;
        fail("Productcode does not match!" +
             (result == ZervSuccess ? "\nThe sensor is a " + nameOf(productCode) + "." : ""));
        sensor.setDialogVisible(true);
        return false;
    }

    form.labelSensorFirmwareValueMaster->setText("v " + firmware);
    form.labelSerialNoValueMaster->setText(serialNumber);
    form.labelProductCodeValue->setText(QString::number(productCode));
    float version;
    if (Zerv_getApiVersion(&version) == ZervSuccess)
        form.labelSDKVersionValue->setText("v " + QString::number(static_cast<double>(version)));
    showState(true);
    return true;
}

bool UartConnection::fail(const QString& text)
{
    messageBox(window, QMessageBox::Warning, text);
    return false;
}

void UartConnection::close()
{
    sensor.setDialogVisible(false);
    sensor.disconnectSensor();
    showState(false);
}

void UartConnection::showState(bool connected)
{
    uartConnected = connected;
    emit signalConnected(connected, connected ? "UART: Connected to " + sensor.getPortName() : "UART: Disconnected");
}

QString UartConnection::handOverPort()
{
    QString port = sensor.getPortName();
    if (!uartConnected) {
        COMDialog chooser(window);
        // Cancelling returns before close(), so no signal is emitted. An empty choice is reported,
        // but still passes through close() and comes back as the empty port.
        if (chooser.exec() != QDialog::Accepted) return {};
        port = chooser.comPort;
        if (port.isEmpty()) fail(connectFailure(port, ZervNoPort));
    }
    close();
    return port;
}
