// The UART link to one sensor: its port, its address, and the way in which Kavalo calls the serial API.
//
//     SensorLink link(log);
//     link.open("/dev/ttyUSB0", ZervBaud115200, 100, 1000);
//     link.call(SERIAL(Zerv_getSerialNumber), 1000, &number);
#pragma once

#include <QString>
#include <functional>
#include <limits>
#include <optional>
#include <utility>
#include <zervlink.h>

// A function of the serial API with its name, for SensorLink::call.
#define SERIAL(function) #function, function

class SensorLink
{
public:
    // Each failed call gives one line to the log.
    explicit SensorLink(std::function<void(const QString& line)> log) : log(std::move(log)) {}
    ~SensorLink();
    SensorLink(const SensorLink&) = delete;
    SensorLink& operator=(const SensorLink&) = delete;

    // Opens the port, unless it is open already, and registers the sensor. Gives the result of what failed; the port is
    // closed then. Another port is closed first.
    int open(const QString& port, ZervBaudrate baudrate, uint8_t address, uint32_t timeout);
    void close();

    ZervHandle* handle() const { return port; } // null when no port is open
    const QString& portName() const { return name; }
    uint8_t address() const { return sensor; }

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
        return silent ? NotAsked : noteSilence(function(port, arguments..., sensor, timeout));
    }

    // Many calls for one click. The first one without an answer is the last, so that nobody waits for one time-out
    // after the other: those behind it give NotAsked, which is not logged.
    class Series
    {
    public:
        explicit Series(SensorLink& link) : link(link), isOutermost(!std::exchange(link.inSeries, true)) {}
        ~Series();
        Series(const Series&) = delete;
        Series& operator=(const Series&) = delete;

    private:
        SensorLink& link;
        const bool isOutermost;
    };
    static constexpr int NotAsked = -1;
    bool isSilent() const { return silent; } // until the series ends

    // Puts a failure into the log, and gives the result back.
    int check(const char* function, int result);
    void logFailure(const char* function, const QString& reason);

private:
    int noteSilence(int result);

    const std::function<void(const QString&)> log;
    bool inSeries = false;
    bool silent = false;
    ZervHandle* port = nullptr;
    QString name;
    uint8_t sensor = 100;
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
