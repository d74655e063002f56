/*
 * Holds the port of one sensor and judges by the results of calls whether it still answers and may
 * have been exchanged. Results pass through noteSilence, which counts missing answers; a call with
 * values then goes to noteAnswer, which reports a possible exchange once an answer comes. A Series
 * lets calls share that count, so that two failures in a row stop the rest, and holds back the
 * news of an unplugged port until it ends.
 */
#include "sensor/sensorlink.h"

#include "sensor/serialports.h"

#include <QDir>
#include <QFileInfo>
#include <QRegularExpression>
#include <algorithm>
#include <charconv>
#include <utility>

namespace {

constexpr int PauseToExchange = 2000; // ms

int openPort(ZervHandle** handle, const QString& port, ZervBaudrate baudrate)
{
#ifdef _WIN32
    // The API wants the number: "COM12" gives 12, a name without digits 0.
    return Zerv_initComPort(handle, QRegularExpression("\\d+").match(port).captured().toInt(), baudrate);
#else
    // A bare "ttyUSB0" becomes "/dev/ttyUSB0"; an absolute path stays as it is.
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
    // Missing rights and a port in use give the same result, so the device file has to tell them
    // apart.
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
    // A Setting without a setter, from every(), matches any write. Otherwise the places must begin
    // those written, where the value may follow: {2} is in {2, 7}, but not in {3, 7}.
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
    // Another port was closed above, so a handle that is left belongs to the wanted one: it is
    // this link that uses the port, and the handle is kept.
    const bool openedBefore = result == ZervPortInUse && openHandle;
    if (!openedBefore) {
        // A handle may be left here although the port could be opened anew or failed; it is given
        // back before it is replaced.
        close();
        if (check("Zerv_initComPort", result) != ZervSuccess) return result;
        openHandle = opened;
        openPortName = wanted;
    }

    silence = 0;
    isGone = false;
    result = Zerv_initSystem(openHandle, address, timeout);
    known.setRemainingTime(PauseToExchange);
    // On a port that was kept open the address may be registered already, which is just as good.
    if (result == ZervSuccess || result == ZervAddressInUse) return ZervSuccess;
    close();
    return check("Zerv_initSystem", result);
}

void SensorLink::close()
{
    openPortName.clear();
    // The member becomes null before the call, so the handle can not be closed twice.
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

void SensorLink::askAfterPause()
{
    // While an answer is awaited, noteAnswer asks the question once it comes.
    if (openHandle && known.hasExpired() && !isAwaited()) identify();
}

void SensorLink::awaitAnswer()
{
    askAfterPause();
    uint16_t code; // every sensor tells it
    // Passing &code matters: a call without arguments skips noteAnswer, which ends the waiting. As
    // a pointer it also keeps the call from being reported as a write.
    for (int tries = 0; tries < 2 && isAwaited(); ++tries)
        call(SERIAL(Zerv_getProductInfo), 1000, &code);
}

void SensorLink::identify()
{
    // Timer and silence are reset before the callback. It may call the sensor itself, and within a
    // series that would lead back here without end.
    known.setRemainingTime(PauseToExchange);
    mayBeAnother(std::exchange(silence, 0));
}

int SensorLink::noteSilence(int result)
{
    // An answer prolongs the time only while it still runs. Once it has expired, the question must
    // come first, or an exchange during the pause would go unnoticed.
    if (!isUnanswered(result) && !known.hasExpired()) known.setRemainingTime(PauseToExchange);
    unanswered = isUnanswered(result) ? unanswered + 1 : 0;
    // Keeps the longest run: after two time-outs, a success without values sets unanswered to 0,
    // but silence stays 2 until noteAnswer sees an answer.
    silence = std::max(silence, unanswered);
    if (result == ZervPortGone) isGone = true;
    tellGone();
    return result;
}

void SensorLink::tellGone()
{
    if (!inSeries && std::exchange(isGone, false)) portGone();
}

void SensorLink::noteAnswer(int result)
{
    // A refusal also proves that the sensor is there.
    const bool isAnswer = result == ZervSuccess || result == ZervRefused;
    if (!isAnswer || silence == 0) return;
    identify();
    silence = unanswered = 0; // asked once: some sensors ignore the question
}

bool SensorLink::mayBeObeyed(int result)
{
    // A lost or damaged answer does not tell whether the command was carried out, so it counts as
    // perhaps done; a refusal does not.
    return result == ZervSuccess || isUnanswered(result) || result == ZervWrongFrame || result == ZervAnswerTooShort;
}

// The exchange gives the former state, so just the outermost of nested series resets the count and
// ends the series.
SensorLink::Series::Series(SensorLink& link, bool goesOn)
    : link(link), isOutermost(!std::exchange(link.inSeries, true)), goesOn(goesOn)
{
    if (isOutermost && !goesOn) link.unanswered = 0;
}

SensorLink::Series::~Series()
{
    if (!isOutermost) return;
    // Must come before inSeries is cleared, as isSilent is false outside a series; tellGone must
    // come after, as it says nothing within one.
    if (link.isSilent() && !goesOn) link.log("The sensor does not answer. Nothing more was tried.");
    link.inSeries = false;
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
    // Without a precision to_chars gives the shortest digits that read back as the same float:
    // 0.1f gives "0.1". Even the longest finite float fits into 64 characters. No terminating zero
    // is written, hence the length below.
    const auto end = std::to_chars(text, std::end(text), value, std::chars_format::fixed).ptr;
    return QString::fromLatin1(text, static_cast<int>(end - text));
}
