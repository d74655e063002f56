// The main window's half of the UART link: who the sensor is, and the settings that stand beside its targets. Settings
// are written to the EEPROM and read from the RAM.
#include "common/guiwait.h"
#include "dialogs/comdialog.h"
#include "hwparam/hardwareparameterdialog.h"
#include "shell/mainwindow.h"
#include "sensor/sensormodel.h"
#include "ui_mainwindow.h"

#include <QLabel>
#include <QMessageBox>

namespace {

constexpr uint8_t SensorAddress = 100;
constexpr uint32_t Timeout = 2000;

using FlagGetter = int (*)(ZervHandle*, ZervSaveLocation, uint8_t*, uint8_t, uint32_t);

// Checks the button that the sensor's flag stands for.
bool showFlag(SensorLink& link, const char* name, FlagGetter get, QRadioButton* on, QRadioButton* off)
{
    uint8_t flag;
    if (link.call(name, get, Timeout, ZervRam, &flag) != ZervSuccess) return false;
    (flag ? on : off)->setChecked(true);
    return true;
}

} // namespace

void MainWindow::createHardwareParameterDialog()
{
    hwParameterDialog = std::make_unique<HardwareParameterDialog>();
    connect(hwParameterDialog.get(), &HardwareParameterDialog::signalDisconnectCOM, this,
            [this] { showUartState(false); });
    connect(ui->actionFrequency_Channel_1, &QAction::triggered, this, [this] { slotSetFrequencyChannel(1); });
    connect(ui->actionFrequency_Channel_2, &QAction::triggered, this, [this] { slotSetFrequencyChannel(2); });
}

// ---- Connecting ----

void MainWindow::on_actionConnect2_triggered()
{
    slotPlaybackClose();
    COMDialog chooser;
    if (chooser.exec() != QDialog::Accepted) return;

    HardwareParameterDialog& sensor = *hwParameterDialog;
    if (sensor.connectSensor(chooser.comPort, SensorAddress, 1000) != ZervSuccess)
        return showConnectError("Can´t connect to serial port!");
    const QString firmware = sensor.readFirmwareVersion();
    if (firmware == "-1") return showConnectError("Can´t read sensor firmware!");
    const QString serialNumber = sensor.readSerialNumber();
    if (serialNumber == "-1") return showConnectError("Can´t read sensor serial number!");
    const QString productCode = sensor.readProductCode();
    if (productCode != QString::number(model.productCode)) return showConnectError("Productcode does not match!");

    ui->labelSensorFirmwareValueMaster->setText("v " + firmware);
    ui->labelSerialNoValueMaster->setText(serialNumber);
    ui->labelProductCodeValue->setText(productCode);
    float version;
    if (Zerv_getApiVersion(&version) == ZervSuccess)
        ui->labelSDKVersionValue->setText("v " + QString::number(static_cast<double>(version)));
    showUartState(true);

    if (interfaceMode == EthernetInterface) readNetworkSettings();
    readTargetListSettings();
    updateFrequencyChannelActions();
}

void MainWindow::showConnectError(const QString& text)
{
    QMessageBox::warning(this, "Kavalo", text);
    hwParameterDialog->disconnectSensor();
    showUartState(false);
}

void MainWindow::on_actionDisconnect2_triggered()
{
    hwParameterDialog->setDialogVisible(false);
    hwParameterDialog->disconnectSensor();
    showUartState(false);
}

void MainWindow::showUartState(bool connected)
{
    uartConnected = connected;
    uartStateLabel->setText(connected ? "UART: Connected to " + hwParameterDialog->getPortName()
                                      : "UART: Disconnected");
    ui->actionConnect2->setEnabled(!connected);
    ui->actionDisconnect2->setEnabled(connected);
    ui->menuFrequency_Channel->setEnabled(connected);
    ui->actionTarget_Clustering->setEnabled(connected);
    ui->gbSensorInfo->setEnabled(connected);
    ui->gbTargetListSettings->setEnabled(connected);
}

void MainWindow::on_pushButtonShowHWparm_clicked()
{
    if (uartConnected) {
        hwParameterDialog->setDialogVisible(!hwParameterDialog->isDialogVisible());
    } else {
        QMessageBox::warning(this, "Kavalo", "No UART Connection. Please connect to UART first!");
    }
}

void MainWindow::readNetworkSettings()
{
    SensorLink& link = hwParameterDialog->sensorLink();
    if (link.call(SERIAL(Zerv_getIPConfig), Timeout, ZervRam, &sensorIpConfig) != ZervSuccess) {
        QMessageBox::information(this, "Kavalo", "Can not read RADAR-system IP settings.");
        sensorIpConfig = {};
    }
    if (link.call(SERIAL(Zerv_getIPDestination), Timeout, ZervRam, &sensorIpDestination) != ZervSuccess) {
        QMessageBox::information(this, "Kavalo", "Can not read destination IP settings.");
        sensorIpDestination = {};
    }
}

void MainWindow::stopRawDataOutput()
{
    if (uartConnected) hwParameterDialog->sensorLink().call(SERIAL(Zerv_StartRawOutput), 5000, uint8_t(0));
}

// ---- Target list settings ----

void MainWindow::readTargetListSettings()
{
    const auto show = [this](bool read, QFrame* frame, const char* failure) {
        frame->setEnabled(read);
        if (!read) QMessageBox::information(this, "Kavalo", failure);
    };
    if (model.spi && model.ethernet)
        show(showTargetListInterface(), ui->fTargetListInterface, "Can not read target list interface setting.");
    if (model.tracking) { // the tracker wants single targets with their RCS
        ui->fClustering->setEnabled(false);
        ui->fRcs->setEnabled(false);
        ui->rbClusteringOff->setChecked(true);
        ui->rbRCS->setChecked(true);
    } else if (model.spi) {
        show(showTargetClustering(), ui->fClustering, "Can not read target clustering setting.");
        show(showRcs(), ui->fRcs, "Can not read rcs setting.");
    }
}

bool MainWindow::showTargetListInterface()
{
    ZervTargetListInterface output;
    SensorLink& link = hwParameterDialog->sensorLink();
    if (link.call(SERIAL(Zerv_getTargetListInterface), Timeout, ZervRam, &output) != ZervSuccess) return false;
    if (output == ZervTargetListOnSpi) ui->rbTargetListInterface_SPI->setChecked(true);
    if (output == ZervTargetListOnEthernet) ui->rbTargetListInterface_ETH->setChecked(true);
    return true;
}

bool MainWindow::showTargetClustering()
{
    const bool read = showFlag(hwParameterDialog->sensorLink(), SERIAL(Zerv_getTargetClusteringEnable),
                               ui->rbClusteringOn, ui->rbClusteringOff);
    ui->actionTarget_Clustering->setChecked(ui->rbClusteringOn->isChecked());
    return read;
}

bool MainWindow::showRcs()
{
    return showFlag(hwParameterDialog->sensorLink(), SERIAL(Zerv_getProcessingRcsCalibrationEnable), ui->rbRCS,
                    ui->rbScaledAmplitude);
}

void MainWindow::on_rbTargetListInterface_SPI_clicked() { setTargetListInterface(ZervTargetListOnSpi); }
void MainWindow::on_rbTargetListInterface_ETH_clicked() { setTargetListInterface(ZervTargetListOnEthernet); }
void MainWindow::on_rbClusteringOn_clicked() { setTargetClustering(true, "Target Clustering Enable/Disable failed!"); }
void MainWindow::on_rbClusteringOff_clicked()
{
    setTargetClustering(false, "Target Clustering Enable/Disable failed!");
}
void MainWindow::on_actionTarget_Clustering_triggered(bool checked)
{
    setTargetClustering(checked, "Target Clustering Enable/Disable failed.");
}
void MainWindow::on_rbRCS_clicked() { setRcs(true); }
void MainWindow::on_rbScaledAmplitude_clicked() { setRcs(false); }

void MainWindow::setTargetListInterface(ZervTargetListInterface output)
{
    SensorLink& link = hwParameterDialog->sensorLink();
    const char* failure = nullptr;
    ui->fTargetListInterface->setEnabled(false);
    if (link.call(SERIAL(Zerv_StopAcquisition), 1000) != ZervSuccess) {
        failure = "Could not stop Acquisition.";
    } else {
        if (link.call(SERIAL(Zerv_setTargetListInterface), 1000, ZervEeprom, output) != ZervSuccess)
            failure = "Could not set TargetListInterface.";
        if (link.call(SERIAL(Zerv_StartAcquisition), 1000) != ZervSuccess && !failure)
            failure = "Could not start Acquisition.";
    }
    if (failure) {
        showMessage(failure);
        showTargetListInterface();
    } else {
        pause(1000);
        QMessageBox::information(this, "Kavalo", "Interface successfully changed. Please reconnect your system.");
    }
    ui->fTargetListInterface->setEnabled(true);
}

void MainWindow::setTargetClustering(bool enable, const char* failure)
{
    SensorLink& link = hwParameterDialog->sensorLink();
    if (link.call(SERIAL(Zerv_setTargetClusteringEnable), Timeout, ZervEeprom, uint8_t(enable)) == ZervSuccess) {
        (enable ? ui->rbClusteringOn : ui->rbClusteringOff)->setChecked(true);
        ui->actionTarget_Clustering->setChecked(enable);
    } else {
        QMessageBox::warning(this, "Kavalo", failure);
        showTargetClustering();
    }
}

void MainWindow::setRcs(bool enable)
{
    SensorLink& link = hwParameterDialog->sensorLink();
    if (link.call(SERIAL(Zerv_setProcessingRcsCalibrationEnable), Timeout, ZervEeprom, uint8_t(enable)) !=
        ZervSuccess) {
        QMessageBox::warning(this, "Kavalo", "RCS Enable/Disable failed!");
        showRcs();
    }
}

// ---- Frequency channel ----

void MainWindow::slotSetFrequencyChannel(int Channel)
{
    const auto channel = static_cast<ZervFrequencyChannel>(Channel);
    if (hwParameterDialog->sensorLink().call(SERIAL(Zerv_setFrequencyChannel), Timeout, channel) != ZervSuccess)
        QMessageBox::critical(this, "Kavalo", "Frequency Channel could not be set!");
    updateFrequencyChannelActions();
}

void MainWindow::updateFrequencyChannelActions()
{
    ZervFrequencyChannel channel;
    const bool read =
        hwParameterDialog->sensorLink().call(SERIAL(Zerv_getFrequencyChannel), Timeout, &channel) == ZervSuccess;
    ui->actionFrequency_Channel_1->setChecked(read && channel == 1);
    ui->actionFrequency_Channel_2->setChecked(read && channel == 2);
    if (!read) QMessageBox::critical(this, "Kavalo", "Can not read active frequency channel.");
}
