#include "sensor/sensorlink.h"

#include "sensor/serialports.h"

#include <QDir>
#include <QFileInfo>
#include <QRegularExpression>
#include <algorithm>
#include <charconv>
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

QString reason([[maybe_unused]] const QString& port, int result)
{
#ifdef _WIN32
    const bool taken = result == ZervPortFailed;
#else
    const bool taken = result == ZervPortNotOpened;
    const QFileInfo device(QDir("/dev"), port);
    if (taken && !(device.isReadable() && device.isWritable()))
        return "you have no right to open it. Your user must be in the group dialout. Once it is, log in anew.";
#endif
    if (taken || result == ZervPortInUse) return "it is in use.";
    switch (result) {
    case ZervPortNotFound:
        return "there is no such port.";
    case ZervPortNotOpened:
    case ZervPortFailed:
    case ZervPortOption:
    case ZervPortGone:
        return "the port does not work.";
    case ZervRefused:
        return "the sensor does not tell its product code.";
    default:
        return "no sensor answers.";
    }
}

} // namespace

bool Setting::isIn(const Setting& written) const
{
    return !written.setter || (setter == written.setter && place.size() <= written.place.size() &&
                               std::equal(place.begin(), place.end(), written.place.begin()));
}

int SensorLink::open(const QString& wanted, ZervBaudrate baudrate, uint8_t address, uint32_t timeout)
{
    if (wanted != openPortName) close();
    if (wanted.isEmpty()) return check("Zerv_initComPort", ZervNoPort);
    sensor = address;

    ZervHandle* opened = nullptr;
    int result = openPort(&opened, wanted, baudrate);
    const bool openedBefore = result == ZervPortInUse && openHandle;
    if (!openedBefore) {
        close();
        if (check("Zerv_initComPort", result) != ZervSuccess) return result;
        openHandle = opened;
        openPortName = wanted;
    }

    silence = 0;
    isGone = false;
    result = Zerv_initSystem(openHandle, address, timeout);
    lastAnswer = std::chrono::steady_clock::now();
    mayBeAnother = false;
    if (result == ZervSuccess || result == ZervAddressInUse) return ZervSuccess;
    close();
    return check("Zerv_initSystem", result);
}

void SensorLink::close()
{
    openPortName.clear();
    if (openHandle) check("Zerv_exitComPort", Zerv_exitComPort(std::exchange(openHandle, nullptr)));
}

int SensorLink::check(const char* function, int result)
{
    if (result != ZervSuccess && result != NotAsked) logFailure(function, QString::number(result));
    return result;
}

int SensorLink::whileStopped(uint32_t timeout, const std::function<void(int stopped)>& change)
{
    change(call(SERIAL(Zerv_StopAcquisition), timeout));
    return call(SERIAL(Zerv_StartAcquisition), timeout);
}

void SensorLink::notePause()
{
    if (std::chrono::steady_clock::now() - lastAnswer > std::chrono::seconds(2)) mayBeAnother = true;
}

void SensorLink::identifyFirst()
{
    notePause();
    if (!mayBeAnother || !openHandle) return;
    lastAnswer = std::chrono::steady_clock::now(); // else the answer would lead to the same question
    mayBeAnother = false;
    identify();
    uint16_t code;
    if (isAwaited()) call(SERIAL(Zerv_getProductInfo), 1000, &code); // every sensor knows this question
    mayBeAnother = isAwaited();
}

int SensorLink::noteSilence(int result)
{
    if (!isUnanswered(result)) lastAnswer = std::chrono::steady_clock::now();
    unanswered = isUnanswered(result) ? unanswered + 1 : 0;
    silence = std::max(silence, unanswered);
    if (result == ZervPortGone) isGone = true;
    tellGone();
    return result;
}

void SensorLink::tellGone()
{
    if (!series && std::exchange(isGone, false)) portGone();
}

void SensorLink::noteAnswer(int result)
{
    const bool isAnswer = result == ZervSuccess || result == ZervRefused;
    if (!isAnswer) return;
    if (silence > 0) {
        mayBeAnother = false;
        answersAgain(std::exchange(silence, 0));
        silence = unanswered = 0; // asked once: some sensors ignore the question
    } else if (mayBeAnother && series && series != GoesOn) {
        mayBeAnother = false;
        identify();
        unanswered = 0;
    }
}

bool SensorLink::mayBeObeyed(int result)
{
    return result == ZervSuccess || isUnanswered(result) || result == ZervWrongFrame || result == ZervAnswerTooShort;
}

SensorLink::Series::Series(SensorLink& link, SeriesKind kind) : link(link), isOutermost(!link.series)
{
    if (!isOutermost) return;
    link.series = kind;
    if (kind != GoesOn) link.unanswered = 0;
    if (kind == WritesFields) link.identifyFirst();
}

SensorLink::Series::~Series()
{
    if (!isOutermost) return;
    if (link.isSilent() && link.series != GoesOn) link.log("The sensor does not answer. Nothing more was tried.");
    link.series.reset();
    link.tellGone();
}

void SensorLink::logFailure(const char* function, const QString& reason)
{
    log(QString("%1() - failed (%2)").arg(function, reason));
}

QString connectFailure(const QString& port, int result)
{
    const QString failure = "Can´t connect to serial port!\n";
    if (result != ZervNoPort) return failure + port + ": " + reason(port, result);
    return failure +
           (availableSerialPorts().isEmpty() ? "There is none. Is the converter plugged in?" : "None is chosen.");
}

QString exactText(float value)
{
    char text[64];
    const auto end = std::to_chars(text, std::end(text), value, std::chars_format::fixed).ptr;
    return QString::fromLatin1(text, static_cast<int>(end - text));
}
