#include "shell/mainwindow.h"

#include "dialogs/connectiondialog_3436.h"
#include "dialogs/myipaddressdialog.h"
#include "recording/playbackthread.h"
#include "shell/beagleread.h"
#include "shell/ethernetread.h"
#include "sensor/sensormodel.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_interface.h"
#include "ui_mainwindow.h"

#include <QGuiApplication>
#include <QLabel>
#include <QMessageBox>

namespace {

struct WaitCursor
{
    WaitCursor() { QGuiApplication::setOverrideCursor(Qt::WaitCursor); }
    ~WaitCursor() { QGuiApplication::restoreOverrideCursor(); }
};

constexpr int RawDataPort = 2048;

} // namespace

void MainWindow::on_actionConnect_triggered()
{
    slotPlaybackClose();
    if (model.spi && model.ethernet) {
        connectiondialog_3436 dialog;
        dialog.hideUart();
        if (!dialog.exec()) return;
        interfaceMode = dialog.interfaceMode();
    }
    showSourceState(interfaceMode == SpiInterface ? connectAnalyzer() : connectEthernet());
}

void MainWindow::on_actionDisconnect_triggered()
{
    endRecording();
    const WaitCursor waiting;
    beagleReader.reset();
    ethernetReader.reset();
    if (model.productCode == 3548) stopRawDataOutput();
    ethernetLink.close();
    interfaceStateLabel->setText(interfaceMode == SpiInterface ? "SPI: Disconnected" : "ETHERNET: Disconnected");
    showSourceState(false);
}

void MainWindow::showSourceState(bool connected)
{
    ui->actionConnect->setEnabled(!connected);
    ui->actionDisconnect->setEnabled(connected);
    ui->actionRecord->setEnabled(connected && model.productCode != 3548);
}

void MainWindow::connectViews()
{
    const auto follow = [this](const auto& source, auto targets) {
        if (!source) return;
        connect(source.get(), targets, sitePlan.get(), &swplot::slotPlotTargetData);
        if (trackerInterface)
            connect(source.get(), targets, &trackerInterface->worker(), &bht_execute::slotCallTracker,
                    Qt::DirectConnection);
    };
    follow(ethernetReader, &ethernetread::signalPlotTargetData);
    follow(beagleReader, &beagleRead::signalPlotTargetData);
    follow(playbackPlayer, &playbackThread::signalPlotTargetData);
}

bool MainWindow::connectAnalyzer()
{
    beagleReader = std::make_unique<beagleRead>();
    if (!beagleReader->isReady()) {
        beagleReader.reset();
        QMessageBox(QMessageBox::Critical, "Kavalo", "Error: Can´t connect to the Beagle SPI device!", QMessageBox::Ok,
                    nullptr, Qt::Dialog | Qt::WindowStaysOnTopHint)
            .exec();
        return false;
    }
    connect(beagleReader.get(), &beagleRead::signalWriteStatusbar, this, &MainWindow::slotWriteStatusbar);
    connect(beagleReader.get(), &beagleRead::signalAnalyzerLost, this, [this, lost = beagleReader.get()] {
        if (beagleReader.get() == lost) on_actionDisconnect_triggered();
    });
    connectViews();
    beagleReader->startReading();
    interfaceStateLabel->setText("SPI: Connected to Beagle");
    return true;
}

bool MainWindow::connectEthernet()
{
    // The sensor tells its address and ports over UART, if it is connected so; what it does not tell, the dialog does.
    if (uartConnected) readNetworkSettings();
    const auto& own = sensorIpConfig.ipAddress;
    const bool knowsAddress = uartConnected && own[0] != 0;
    const bool knowsPorts = uartConnected && sensorIpDestination.targetListPort != 0;
    myIpAddressDialog dialog(knowsAddress ? own[0] : -1, own[1], own[2], own[3]);
    if (!dialog.exec()) return false;
    const auto& ip = dialog.ipAddress;
    const QString address = QString("%1.%2.%3.%4").arg(ip[0]).arg(ip[1]).arg(ip[2]).arg(ip[3]);
    const int udpPort = knowsPorts ? sensorIpDestination.targetListPort : dialog.udpPort();
    const int rawDataPort = knowsPorts ? sensorIpDestination.rawDataPort : RawDataPort;

    bool opened = false, rawData = false;
    {
        dialog.show(); // tells that connecting takes a while
        const WaitCursor waiting;
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
        opened = ethernetLink.open(ip, udpPort);
        rawData = opened && model.rawData && ethernetLink.startRawData(dialog.adapterIndex, rawDataPort);
        if (rawData) stopRawDataOutput();
        dialog.hide();
    }
    if (!opened) {
        QMessageBox warning(QMessageBox::Warning, "Connecting to Zerv-3xxx", "", QMessageBox::Ok);
        warning.setWindowIcon(QIcon(":/icons/balken.ico"));
        warning.setInformativeText("Can´t open udp for IP-Address " + address);
        warning.exec();
        return false;
    }
    myIpAddressDialog::rememberUdpPort(udpPort);
    if (model.rawData && !rawData) slotWriteStatusbar("No raw data: can´t capture from a network adapter");

    ethernetReader = std::make_unique<ethernetread>(ethernetLink.handle(), model.productCode);
    connect(ethernetReader.get(), &ethernetread::signalWriteStatusbar, this, &MainWindow::slotWriteStatusbar);
    connectViews();
    interfaceStateLabel->setText(QString("ETHERNET: Listening for %1 on Port %2").arg(address).arg(udpPort));
    return true;
}
