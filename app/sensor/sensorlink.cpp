#include "sensor/sensorlink.h"

#include <QDir>
#include <QRegularExpression>
#include <utility>

namespace {

int openPort(ZervHandle** handle, const QString& port, ZervBaudrate baudrate)
{
#ifdef _WIN32
    return Zerv_initComPort(handle, QRegularExpression("\\d+").match(port).captured().toInt(), baudrate);
#else
    const QByteArray path = QDir("/dev").absoluteFilePath(port).toLocal8Bit();
    return Zerv_initComPort(handle, path.constData(), path.size(), baudrate);
#endif
}

} // namespace

SensorLink::~SensorLink() { close(); }

int SensorLink::open(const QString& wanted, ZervBaudrate baudrate, uint8_t address, uint32_t timeout)
{
    if (wanted != name) close();
    sensor = address;

    ZervHandle* opened = nullptr;
    int result = openPort(&opened, wanted, baudrate);
    const bool openedBefore = result == ZervPortInUse && port;
    if (!openedBefore) {
        close();
        if (check("Zerv_initComPort", result) != ZervSuccess) return result;
        port = opened;
        name = wanted;
    }

    result = Zerv_initSystem(port, sensor, timeout);
    if (result == ZervSuccess || result == ZervAddressInUse) return ZervSuccess;
    close();
    return check("Zerv_initSystem", result);
}

void SensorLink::close()
{
    name.clear();
    if (port) check("Zerv_exitComPort", Zerv_exitComPort(std::exchange(port, nullptr)));
}

int SensorLink::check(const char* function, int result)
{
    if (result != ZervSuccess && result != NotAsked) logFailure(function, QString::number(result));
    return result;
}

int SensorLink::noteSilence(int result)
{
    silent = inSeries && isUnanswered(result);
    return result;
}

SensorLink::Series::~Series()
{
    if (!isOutermost) return;
    if (link.silent) link.log("The sensor does not answer. Nothing more was tried.");
    link.inSeries = link.silent = false;
}

void SensorLink::logFailure(const char* function, const QString& reason)
{
    log(QString("%1() - failed (%2)").arg(function, reason));
}
