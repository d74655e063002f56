/*
 * Connects a sensor, watches whether its lists keep coming and takes the connection down again.
 * connectSensor() leads to the analyzer or to Ethernet, and both hand their worker to use(), which
 * wires it to the windows and starts the patience timer. Each list starts that timer anew; when it
 * runs out, slotNoListCame() clears the windows but keeps the worker, so lists that come later
 * restore the state. What was read over UART serves to fill in the dialog and to explain missing
 * lists.
 */
#include "acquisition/targetsource.h"

#include "acquisition/beagleread.h"
#include "acquisition/ethernetread.h"
#include "common/guiwait.h"
#include "common/hub.h"
#include "common/message.h"
#include "dialogs/connectiondialog_3436.h"
#include "dialogs/myipaddressdialog.h"
#include "sensor/sensorlink.h"
#include "sensor/sensormodel.h"

#include <QNetworkInterface>
#include <QtEndian>

namespace {

constexpr int RawDataPort = 2048;

// The first byte is the highest: 192, 168, 0, 1 becomes 0xC0A80001.
QHostAddress hostAddress(const uint8_t* bytes) { return QHostAddress(qFromBigEndian<quint32>(bytes)); }

// Whether this computer gets what is sent there.
bool isHere(const QHostAddress& address)
{
    if (address.isBroadcast()) return true;
    for (const QNetworkInterface& network : QNetworkInterface::allInterfaces())
        for (const QNetworkAddressEntry& entry : network.addressEntries())
            if (address == entry.ip() || address == entry.broadcast()) return true;
    return false;
}

} // namespace

TargetSource::TargetSource(Hub& window, SensorLink& uart, std::function<bool()> isUartOpen, const SensorModel& model)
    : window(window), uart(uart), isUartOpen(std::move(isUartOpen)), model(model),
      mode(model.ethernet ? EthernetInterface : SpiInterface)
{
    patience.setSingleShot(true);
    // The lists of a time in which the windows were busy are still waiting, and come first.
    connect(&patience, &QTimer::timeout, this, &TargetSource::slotNoListCame, Qt::QueuedConnection);
}

// What the worker has sent must not find it half gone.
TargetSource::~TargetSource() { worker.reset(); }

void TargetSource::connectSensor()
{
    if (model.spi && model.ethernet) {
        connectiondialog_3436 dialog(&window);
        dialog.hideUart();
        if (!dialog.exec()) return;
        mode = dialog.interfaceMode();
    }
    if (mode == SpiInterface)
        connectAnalyzer();
    else
        connectEthernet();
}

void TargetSource::disconnectSensor()
{
    if (!worker) return;
    // Sent while the worker still exists, so that receivers can still reach it, for instance
    // through setRecorder().
    emit signalDisconnecting();
    const WaitCursor waiting;
    // Must come before the link is closed, as the worker's thread reads through its handle.
    worker.reset();
    patience.stop();
    window.slotForgetTargets();
    if (model.stopsRaw) stopRawDataOutput();
    ethernetLink.close();
    emit signalConnected(false, mode == SpiInterface ? "SPI: Disconnected" : "ETHERNET: Disconnected");
}

void TargetSource::setRecorder(qRecordData* recorder)
{
    // Reaches only the present worker. One made later starts without a recorder and has to be
    // given it again.
    if (worker) worker->setRecorder(recorder);
}

void TargetSource::use(std::unique_ptr<TargetWorker> newWorker, const QString& newState)
{
    worker = std::move(newWorker);
    // Direct, so the lists go on to the window's signal in the worker's thread. The connection to
    // slotListCame() below is queued into this object's thread instead, where the timer lives.
    connect(worker.get(), &TargetWorker::signalPlotTargetData, &window, &Hub::signalPlotTargetData,
            Qt::DirectConnection);
    connect(worker.get(), &TargetWorker::signalPlotTargetData, this, &TargetSource::slotListCame);
    connect(worker.get(), &TargetWorker::signalWriteStatusbar, &window, &Hub::slotWriteStatusbar);
    state = newState;
    // Runs before any list has come, so that a sensor that never sends is reported too.
    patience.start(longestSilence(0));
    emit signalConnected(true, state);
}

void TargetSource::slotListCame()
{
    if (!worker) return;
    network = {}; // they do come here: their end has another cause
    // A timer that has run out means the missing lists were reported, so the good state is told
    // again.
    if (!patience.isActive()) emit signalConnected(true, state);
    // A slow sensor sends its lists at equal intervals; an interruption is only one long one.
    const qint64 last = std::exchange(period, sinceLastList.isValid() ? sinceLastList.elapsed() : 0);
    sinceLastList.start();
    // The shorter of the last two intervals counts. After 100 and 5000 ms it is 100, so one pause
    // does not stretch the patience; after 1000 and 1000 ms it is 1000, as for a slow sensor.
    patience.start(longestSilence(int(std::min(last, period))));
    // The function is called in a thread of the pool, so it only posts the message to this
    // object's thread.
    ethernetLink.keepRawData(
        [this] { QMetaObject::invokeMethod(this, &TargetSource::slotNoRawData, Qt::QueuedConnection); });
}

void TargetSource::slotNoListCame()
{
    // The timeout is queued, so a list handled before it may have started the timer again. The
    // same check keeps setNetwork() from reporting anything while lists are coming.
    if (!worker || patience.isActive()) return;
    window.slotForgetTargets();
    emit signalConnected(true, "No target lists! " + otherDestination() + state);
}

// Where the sensor sends them when that is not this computer.
QString TargetSource::otherDestination() const
{
    const auto& own = network.sensorIpConfig.ipAddress;
    const auto& destination = network.sensorIpDestination.ipAddress;
    // The settings explain something only if they were read from the very sensor that is
    // connected, and a first byte of 0 means the destination was not told.
    const bool isKnown = mode == EthernetInterface && hostAddress(own) == sensorAddress && destination[0] != 0;
    if (!isKnown || isHere(hostAddress(destination))) return {};
    return "The sensor´s destination is " + hostAddress(destination).toString() + ". ";
}

void TargetSource::slotSettingWritten(const Setting& written)
{
    // A destination read earlier no longer holds once another is written, so it is forgotten
    // rather than shown.
    if (Setting(Zerv_setIPDestination).isIn(written)) setNetwork({});
}

void TargetSource::setNetwork(const NetworkSettings& settings)
{
    network = settings;
    QMetaObject::invokeMethod(this, &TargetSource::slotNoListCame, Qt::QueuedConnection); // tells it anew
}

void TargetSource::slotNoRawData()
{
    // The message from the pool may arrive after disconnecting, when it concerns nobody.
    if (worker) window.slotWriteStatusbar("No raw data: can´t capture from a network adapter");
}

void TargetSource::connectAnalyzer()
{
    auto reader = std::make_unique<beagleRead>();
    if (!reader->isReady()) {
        // A copy, since the reader that owns the text is deleted next. That closes the analyzer
        // before the message box waits for the user.
        const QString problem = reader->libraryProblem();
        reader.reset();
        const QString failure = "Error: Can´t connect to the Beagle SPI device!";
        messageBox(&window, QMessageBox::Critical, problem.isEmpty() ? failure : failure + "\n" + problem);
        return;
    }
    connect(reader.get(), &beagleRead::signalAnalyzerLost, this, [this, lost = reader.get()] {
        // The signal comes queued from the worker's thread, and another worker may be in place by
        // then. The pointer is only compared, never followed.
        if (worker.get() == lost) disconnectSensor();
    });
    // Taken before the move, which leaves reader empty. Reading starts only after use() has
    // connected the signals, so the first list is not missed.
    beagleRead& started = *reader;
    use(std::move(reader), "SPI: Connected to Beagle");
    started.startReading();
}

void TargetSource::connectEthernet()
{
    // What the sensor does not tell, the dialog does.
    network = {};
    if (isUartOpen()) readNetworkSettings();
    // A copy, which keeps its values even if network is emptied while the dialog is open.
    const auto [sensorIpConfig, sensorIpDestination, isSilent] = network;
    const auto& own = sensorIpConfig.ipAddress;
    const bool knowsPorts = sensorIpDestination.targetListPort != 0;
    // -1 stands for an address that the sensor has not told.
    myIpAddressDialog dialog(own[0] != 0 ? own[0] : -1, own[1], own[2], own[3], &window);
    if (knowsPorts) dialog.setUdpPort(sensorIpDestination.targetListPort);
    if (!dialog.exec()) return;
    const auto& ip = dialog.ipAddress;
    sensorAddress = hostAddress(ip.data());
    const int udpPort = dialog.udpPort();
    const int rawDataPort = knowsPorts ? sensorIpDestination.rawDataPort : RawDataPort;

    bool opened = false, rawData = false;
    {
        dialog.show(); // tells that connecting takes a while
        const WaitCursor waiting;
        pause(200); // until it is drawn
        opened = ethernetLink.open(ip, udpPort);
        // Raw data is tried only on an open link, and its failure does not prevent the connection:
        // the target lists are shown all the same.
        rawData = opened && model.rawData && ethernetLink.startRawData(dialog.adapterIndex, rawDataPort);
        // Who was silent before may hear by now, and obeys without being waited for.
        if (rawData) stopRawDataOutput(isSilent ? 100 : 5000);
        dialog.hide();
    }
    if (!opened) {
        QString failure = "Can´t open udp for IP-Address " + sensorAddress.toString();
        if (udpPort != 0) failure += QString("\nIs UDP port %1 in use by another program?").arg(udpPort);
        messageBox(&window, QMessageBox::Warning, failure, "Connecting to Zerv-3xxx");
        return;
    }
    // Only a port that could be opened is remembered.
    myIpAddressDialog::rememberUdpPort(udpPort);
    use(std::make_unique<ethernetread>(ethernetLink.handle(), model.productCode),
        QString("ETHERNET: Listening for %1 on Port %2").arg(sensorAddress.toString()).arg(udpPort));
    // After use(), because slotNoRawData() says nothing without a worker.
    if (model.rawData && !rawData) slotNoRawData();
}

void TargetSource::readNetworkSettings()
{
    constexpr uint32_t Timeout = 2000;
    NetworkSettings settings{};
    const int readSensor = uart.call(SERIAL(Zerv_getIPConfig), Timeout, ZervRam, &settings.sensorIpConfig);
    if (readSensor != ZervSuccess) {
        messageBox(&window, QMessageBox::Information, "Can not read RADAR-system IP settings.");
        // Back to zeros, which stand for not told, whatever the failed call may have left there.
        // The destination is still asked for.
        settings.sensorIpConfig = {};
    }
    const int readDestination =
        uart.call(SERIAL(Zerv_getIPDestination), Timeout, ZervRam, &settings.sensorIpDestination);
    if (readDestination != ZervSuccess) {
        messageBox(&window, QMessageBox::Information, "Can not read destination IP settings.");
        settings.sensorIpDestination = {};
    }
    // Silent only if both questions went unanswered. connectEthernet() then gives the request to
    // stop the raw output 100 ms instead of 5000.
    settings.isSilent = isUnanswered(readSensor) && isUnanswered(readDestination);
    setNetwork(settings);
}

void TargetSource::stopRawDataOutput(uint32_t timeout)
{
    if (isUartOpen()) uart.call(SERIAL(Zerv_StartRawOutput), timeout, uint8_t(0));
}
