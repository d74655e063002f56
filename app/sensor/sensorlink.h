// The UART link to one sensor: its port, its address, and the way in which Kavalo calls the serial API.
//
//     SensorLink link(log);
//     link.open("/dev/ttyUSB0", ZervBaud115200, 100, 1000);
//     link.call(SERIAL(Zerv_getSerialNumber), 1000, &number);
#pragma once

#include <QDeadlineTimer>
#include <QString>
#include <functional>
#include <limits>
#include <optional>
#include <type_traits>
#include <utility>
#include <vector>
#include <zervlink.h>

// A function of the serial API with its name, for SensorLink::call.
#define SERIAL(function) #function, function

// What a function of the serial API sets. Where it sets several things, the arguments behind the location tell which:
// a channel, a zone, or a module and its number.
class Setting
{
public:
    template <class... Parameters, class... Arguments>
    explicit Setting(int (*setter)(ZervHandle*, Parameters...), Arguments... arguments)
        : setter(reinterpret_cast<void (*)()>(setter))
    {
        (add(arguments), ...);
    }
    static Setting every() { return {}; }

    // Whether a call with the function and the arguments of the other one has set this one.
    bool isIn(const Setting& written) const;

    ZervSaveLocation location = ZervEeprom; // what is written there is in the RAM, too

private:
    Setting() = default;

    template <class Argument> void add([[maybe_unused]] Argument argument)
    {
        if constexpr (std::is_same_v<Argument, ZervSaveLocation>) {
            location = argument;
        } else if constexpr (std::is_integral_v<Argument> || std::is_enum_v<Argument>) {
            place.push_back(static_cast<uint32_t>(argument));
        }
    }

    void (*setter)() = nullptr;
    std::vector<uint32_t> place;
};

class SensorLink
{
public:
    using Tell = std::function<void(const QString&)>;
    using TellWritten = std::function<void(const Setting&)>;

    // Each failed call gives one line to the log. written gets what the sensor has set, or may have set when its answer
    // got lost, for all who show it. mayBeAnother is called with the first value after answers that did not come, and
    // gets how many in a row; and with 0 after a pause, in which the sensor may have been exchanged at the cable.
    // portGone is called when the port was unplugged, after a series at its end, and must not close it yet.
    explicit SensorLink(
        Tell log, TellWritten written = [](const Setting&) {}, std::function<void(int)> mayBeAnother = [](int) {},
        std::function<void()> portGone = [] {})
        : log(std::move(log)), written(std::move(written)), mayBeAnother(std::move(mayBeAnother)),
          portGone(std::move(portGone))
    {}
    ~SensorLink() { Zerv_exitComPort(openHandle); }
    SensorLink(const SensorLink&) = delete;
    SensorLink& operator=(const SensorLink&) = delete;

    // Opens the port, unless it is open already, and registers the sensor. Gives the result of what failed; the port is
    // closed then. Another port is closed first.
    int open(const QString& port, ZervBaudrate baudrate, uint8_t address, uint32_t timeout);
    void close();

    ZervHandle* handle() const { return openHandle; } // null when no port is open
    const QString& portName() const { return openPortName; }
    uint8_t sensorAddress() const { return sensor; }

    // Calls a function for the sensor, with these arguments between the handle and the address.
    template <class... Parameters, class... Arguments>
    int call(const char* name, int (*function)(ZervHandle*, Parameters...), uint32_t timeout, Arguments... arguments)
    {
        return check(name, ask(function, timeout, arguments...));
    }

    // The same for callers that log the result themselves.
    template <class... Parameters, class... Arguments>
    int ask(int (*function)(ZervHandle*, Parameters...), uint32_t timeout, Arguments... arguments)
    {
        if (isSilent()) return NotAsked;
        if (inSeries) askAfterPause();
        const int result = noteSilence(function(handle(), arguments..., sensorAddress(), timeout));
        if constexpr (sizeof...(Arguments) > 0) { // those without values change no setting, and tell none
            noteAnswer(result);
            constexpr bool gets = (std::is_pointer_v<Arguments> || ...);
            if (!gets && mayBeObeyed(result)) written(Setting(function, arguments...));
        }
        return result;
    }

    // Stops the sensor for a change and starts it again, also when it did not say that it stopped: perhaps only its
    // answer got lost. The change gets the result of the stop, and the caller that of the start.
    int whileStopped(uint32_t timeout, const std::function<void(int stopped)>& change);

    // Many calls for one click. Any answer may get lost, and some commands a sensor ignores. After two calls in a row
    // without an answer nobody waits for further time-outs: those behind them give NotAsked, which is not logged.
    // One that goes on counts the calls just before it, too.
    static constexpr bool GoesOn = true;
    class Series
    {
    public:
        explicit Series(SensorLink& link, bool goesOn = false);
        ~Series();
        Series(const Series&) = delete;
        Series& operator=(const Series&) = delete;

    private:
        SensorLink& link;
        const bool isOutermost, goesOn;
    };
    static constexpr int NotAsked = -1;
    bool isSilent() const { return inSeries && unanswered >= 2; } // until the series ends
    bool isAwaited() const { return silence > 0; }                // until it answers again

    // After a pause a series begins with the question who the sensor is. Whoever writes what the windows show calls one
    // of these before he takes it from there: it may belong to another sensor.
    void askAfterPause();
    void awaitAnswer(); // the same, and nothing is written to a sensor before it has answered

    // Puts a failure into the log, and gives the result back.
    int check(const char* function, int result);
    void logFailure(const char* function, const QString& reason);

private:
    void identify();
    int noteSilence(int result);
    void tellGone();
    void noteAnswer(int result);
    static bool mayBeObeyed(int result);

    const Tell log;
    const TellWritten written;
    const std::function<void(int)> mayBeAnother;
    const std::function<void()> portGone;

    ZervHandle* openHandle = nullptr;
    QString openPortName;
    uint8_t sensor = 100;
    bool inSeries = false;
    int unanswered = 0;   // calls in a row
    int silence = 0;      // the most of them since the last value
    bool isGone = false;  // which portGone is still to be told
    QDeadlineTimer known; // until then nobody can have exchanged the sensor
};

// Tells the user why a port did not open or no sensor was found on it.
QString connectFailure(const QString& port, int result);

// Whether the sensor said nothing at all, or could not be asked. It will not answer the next call either.
inline bool isUnanswered(int result)
{
    return result == ZervTimeout || result == ZervPortGone || result == ZervPortFailed || result == ZervPortClosed;
}

// The number in the sensor's type, when it fits.
template <class Value> std::optional<Value> fitting(double number)
{
    using Limits = std::numeric_limits<Value>;
    if (number >= Limits::lowest() && number <= Limits::max()) return static_cast<Value>(number);
    return {};
}

// Likewise for a number that the user typed.
template <class Value> std::optional<Value> wholeNumber(const QString& text)
{
    bool isNumber;
    const qlonglong number = text.toLongLong(&isNumber);
    return isNumber ? fitting<Value>(static_cast<double>(number)) : std::nullopt;
}

// With so many decimals that the same number is read again.
QString exactText(float value);

// Writes a value to the sensor, but only when it fits the sensor's type. The arguments behind it tell the function
// where it belongs.
template <class Value, class Function, class... Place>
int sendFitting(SensorLink& link, const char* name, Function setter, uint32_t timeout, ZervSaveLocation location,
                double value, Place... place)
{
    if (const auto fit = fitting<Value>(value)) return link.call(name, setter, timeout, location, place..., *fit);
    link.logFailure(name, QString("%1 is out of range").arg(value, 0, 'g', 10));
    return ZervOutOfRange;
}
