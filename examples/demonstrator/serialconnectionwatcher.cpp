#include "serialconnectionwatcher.h"

#include <QDir>
#include <QElapsedTimer>
#include <QFile>
#include <algorithm>
#include <utility>

namespace {

constexpr uint32_t TimeOut = 1000; // ms
constexpr uint32_t TargetListTimeOut = 5000;
constexpr qint64 ShortestRest = 100;

int openPort(ZervHandle** handle, const QString& port, ZervBaudrate baudrate)
{
#ifdef Q_OS_WIN
    return Zerv_initComPort(handle, port.mid(3).toInt(), baudrate); // COM3 has the number 3
#else
    const QByteArray name = QFile::encodeName(QDir("/dev").absoluteFilePath(port));
    return Zerv_initComPort(handle, name.constData(), name.size(), baudrate);
#endif
}

} // namespace

SerialConnectionWatcher::SerialConnectionWatcher(const QString& port) : port(port)
{
    nextTargetLists.setSingleShot(true);
    connect(&nextTargetLists, &QTimer::timeout, this, &SerialConnectionWatcher::slot_GetTargetList);
    connect(&workerThread, &QThread::finished, this, &SerialConnectionWatcher::closePort, Qt::DirectConnection);
    moveToThread(&workerThread);
    workerThread.start();
}

SerialConnectionWatcher::~SerialConnectionWatcher()
{
    end();
    workerThread.wait();
}

void SerialConnectionWatcher::end()
{
    workerThread.requestInterruption();
    workerThread.quit();
}

// Requests that still wait when the program ends are dropped.
bool SerialConnectionWatcher::event(QEvent* event)
{
    return workerThread.isInterruptionRequested() || QObject::event(event);
}

void SerialConnectionWatcher::announceExit(const QString& systemKey)
{
    const QMutexLocker lock(&mutex);
    leaving.insert(systemKey);
}

bool SerialConnectionWatcher::isLeaving(const QString& systemKey)
{
    const QMutexLocker lock(&mutex);
    return leaving.contains(systemKey);
}

// Runs a function of zervlink for a system: function(handle, arguments..., address, time-out). Gives whether it
// succeeded.
template <class Function, class... Arguments>
bool SerialConnectionWatcher::call(const QString& systemKey, Function* function, Arguments... arguments)
{
    const auto found = systems.find(systemKey);
    if (found == systems.end() || (found->isSilent && isLeaving(systemKey))) return false;
    const int result = function(handle, arguments..., found->address, TimeOut);
    found->isSilent = result == ZervTimeout;
    if (result != ZervSuccess) emit signal_Error(systemKey, ZervResult(result));
    return result == ZervSuccess;
}

void SerialConnectionWatcher::slot_ConnectSystem(const QString& wantedPort, ZervBaudrate baudrate, uint8_t adress,
                                                 const QString& systemKey)
{
    if (wantedPort != port) return;
    int result = ZervSuccess;
    if (!handle) {
        result = openPort(&handle, port, baudrate);
        if (result == ZervSuccess) emit signal_COMPortConnected();
    }
    if (result == ZervSuccess) result = Zerv_initSystem(handle, adress, TimeOut);

    if (result == ZervSuccess) {
        systems.insert(systemKey, {adress});
        emit signal_SystemConnected(systemKey);
    } else {
        closeUnusedPort();
        emit signal_Error(systemKey, ZervResult(result));
        emit signal_NoSystemConnected(systemKey);
    }
}

void SerialConnectionWatcher::slot_ExitSystem(const QString& systemKey)
{
    {
        const QMutexLocker lock(&mutex);
        leaving.remove(systemKey);
    }
    if (!systems.contains(systemKey)) return;
    int result = Zerv_exitSystem(handle, systems.take(systemKey).address);
    if (const int closing = closeUnusedPort()) result = closing;
    if (result != ZervSuccess) emit signal_Error(systemKey, ZervResult(result));
    emit signal_SystemDisconnected(systemKey);
}

// The port is open as long as it has a system.
int SerialConnectionWatcher::closeUnusedPort()
{
    return handle && systems.isEmpty() ? Zerv_exitComPort(std::exchange(handle, nullptr)) : int(ZervSuccess);
}

void SerialConnectionWatcher::slot_StartAquisition(const QString& systemKey)
{
    const bool started = call(systemKey, Zerv_StartAcquisition);
    setAcquisitionRunning(systemKey, started);
    if (started) emit signal_AquisitionStarted(systemKey);
}

void SerialConnectionWatcher::slot_StopAquisition(const QString& systemKey)
{
    const bool stopped = call(systemKey, Zerv_StopAcquisition);
    setAcquisitionRunning(systemKey, false);
    if (stopped) emit signal_AquisitionStopped(systemKey);
}

void SerialConnectionWatcher::setAcquisitionRunning(const QString& systemKey, bool running)
{
    const auto found = systems.find(systemKey);
    if (found == systems.end()) return;
    found->acquisitionRunning = running;
    found->rest = {};
    if (running) nextTargetLists.start(0);
    emit signal_AqusisitionState(systemKey, running);
}

void SerialConnectionWatcher::slot_IsAquisitionRunning(const QString& systemKey)
{
    const auto found = systems.constFind(systemKey);
    if (found != systems.constEnd()) emit signal_AqusisitionState(systemKey, found->acquisitionRunning);
}

void SerialConnectionWatcher::slot_GetDeviceName(const QString& systemKey)
{
    char name[22 + 1] = {}; // a name of 22 characters comes without a zero behind it
    if (call(systemKey, Zerv_ReadDeviceName, name, uint16_t(22))) emit signal_DeviceNameReceived(systemKey, name);
}

void SerialConnectionWatcher::slot_GetSerialNumber(const QString& systemKey)
{
    uint32_t number;
    if (call(systemKey, Zerv_getSerialNumber, &number)) emit signal_SerialNumberReceived(systemKey, number);
}

void SerialConnectionWatcher::slot_GetFirmwareVersion(const QString& systemKey)
{
    uint16_t major, digits, minor;
    if (call(systemKey, Zerv_getFirmwareVersion, &major, &digits, &minor))
        emit signal_FirmwareVersionReceived(systemKey, QString("%1.%2").arg(major).arg(minor, digits, 10, QChar('0')));
}

void SerialConnectionWatcher::slot_GetFrequencyChannel(const QString& systemKey)
{
    ZervFrequencyChannel channel;
    if (call(systemKey, Zerv_getFrequencyChannel, &channel)) emit signal_FrequencyChannelReceived(systemKey, channel);
}

// The sensor takes a new channel only while its acquisition stands still.
void SerialConnectionWatcher::slot_SetFrequencyChannel(const QString& systemKey, ZervFrequencyChannel channel)
{
    const auto found = systems.constFind(systemKey);
    const bool running = found != systems.constEnd() && found->acquisitionRunning;
    if (running && !call(systemKey, Zerv_StopAcquisition)) return;
    if (call(systemKey, Zerv_setFrequencyChannel, channel)) emit signal_FrequencyChannelSetted(systemKey, channel);
    if (running) setAcquisitionRunning(systemKey, call(systemKey, Zerv_StartAcquisition));
}

void SerialConnectionWatcher::slot_SetTargetFilter(const QString& systemKey, ZervOutput_filter filter)
{
    if (call(systemKey, Zerv_setOutputFilter, ZervOutput1, filter)) emit signal_FilterChanged(systemKey);
}

void SerialConnectionWatcher::slot_GetOutputSettings(const QString& systemKey, ZervOutputNumber outputNumber)
{
    ZervOutput setting;
    if (call(systemKey, Zerv_getOutputEnable, outputNumber, &setting))
        emit signal_OutputSettingsReceived(systemKey, outputNumber, setting);
}

void SerialConnectionWatcher::slot_SetOutputSettings(const QString& systemKey, ZervOutputNumber outputNumber,
                                                     ZervOutput output)
{
    if (call(systemKey, Zerv_setOutputEnable, outputNumber, output))
        emit signal_OutputSettingsSetted(systemKey, outputNumber, output);
}

void SerialConnectionWatcher::slot_GetDeviceAdress(const QString& systemKey)
{
    uint8_t adress;
    if (call(systemKey, Zerv_getDeviceAddress, &adress)) emit signal_GetDeviceAdress(systemKey, adress);
}

void SerialConnectionWatcher::slot_SetDeviceAdress(const QString& systemKey, uint8_t adress)
{
    if (!call(systemKey, Zerv_setDeviceAddress, adress)) return;
    emit signal_GetDeviceAdress(systemKey, adress);
    if (adress != systems[systemKey].address) emit signal_DeviceAdressChanged(systemKey, adress);
}

// Fetches one list from each running system, as fast as the sensors answer. Requests are served in between.
void SerialConnectionWatcher::slot_GetTargetList()
{
    qint64 pause = -1;
    for (auto s = systems.begin(); s != systems.end() && !workerThread.isInterruptionRequested(); ++s) {
        if (!s->acquisitionRunning || isLeaving(s.key())) continue;
        if (s->rest.hasExpired()) {
            QElapsedTimer time;
            time.start();
            ZervTargetList list;
            const int result = Zerv_getTargetList(handle, &list, ZervOutput1, s->address, TargetListTimeOut);
            if (result != ZervSuccess) {
                // A silent sensor holds up others on its port half of the time at most.
                s->rest.setRemainingTime(std::max(ShortestRest, time.elapsed()));
                if (result != s->lastFetch) emit signal_Error(s.key(), ZervResult(result));
            }
            s->lastFetch = result;
            if (result == ZervSuccess && !list.off)
                emit signal_TargetListReceived(s.key(), list);
            else
                emit signal_NoTargetList(s.key());
        }
        const qint64 rest = s->rest.remainingTime();
        pause = pause < 0 ? rest : std::min(pause, rest);
    }
    if (pause >= 0) nextTargetLists.start(int(pause));
}

void SerialConnectionWatcher::closePort()
{
    nextTargetLists.stop();
    for (const QString& systemKey : systems.keys())
        slot_ExitSystem(systemKey);
}
