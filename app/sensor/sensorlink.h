// The UART link to one sensor: its port, its address, and the way in which Kavalo calls the serial API.
//
//     SensorLink link(log);
//     link.open("/dev/ttyUSB0", ZervBaud115200, 100, 1000);
//     link.call(SERIAL(Zerv_getSerialNumber), 1000, &number);
#pragma once

#include <QString>
#include <functional>
#include <limits>
#include <memory>
#include <optional>
#include <utility>
#include <zervlink.h>

// A function of the serial API with its name, for SensorLink::call.
#define SERIAL(function) #function, function

class SensorLink
{
public:
    using Tell = std::function<void(const QString&)>;

    // Each failed call gives one line to the log. written gets the name of each function that has set something, for
    // the windows that show it, too.
    explicit SensorLink(
        Tell log, Tell written = [](const QString&) {})
        : log(std::move(log)), written(std::move(written))
    {}
    // The same link for another window.
    SensorLink(const SensorLink& other, Tell written) : log(other.log), written(std::move(written)), port(other.port) {}
    SensorLink(const SensorLink&) = delete;
    SensorLink& operator=(const SensorLink&) = delete;

    // Opens the port, unless it is open already, and registers the sensor. Gives the result of what failed; the port is
    // closed then. Another port is closed first.
    int open(const QString& port, ZervBaudrate baudrate, uint8_t address, uint32_t timeout);
    void close();

    ZervHandle* handle() const { return port->handle; } // null when no port is open
    const QString& portName() const { return port->name; }
    uint8_t address() const { return port->sensor; }

    // Calls a function for the sensor, with these arguments between the handle and the address.
    template <class... Parameters, class... Arguments>
    int call(const char* name, int (*function)(ZervHandle*, Parameters...), uint32_t timeout, Arguments... arguments)
    {
        const int result = check(name, ask(function, timeout, arguments...));
        if (result == ZervSuccess && QLatin1String(name).startsWith(QLatin1String("Zerv_set"))) written(name);
        return result;
    }

    // The same for callers that log the result themselves.
    template <class... Parameters, class... Arguments>
    int ask(int (*function)(ZervHandle*, Parameters...), uint32_t timeout, Arguments... arguments)
    {
        return isSilent() ? NotAsked : noteSilence(function(handle(), arguments..., address(), timeout));
    }

    // Many calls for one click. Any answer may get lost, and some commands a sensor ignores. After two calls in a row
    // without an answer nobody waits for further time-outs: those behind them give NotAsked, which is not logged.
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
    bool isSilent() const { return unanswered >= 2; } // until the series ends

    // Puts a failure into the log, and gives the result back.
    int check(const char* function, int result);
    void logFailure(const char* function, const QString& reason);

private:
    int noteSilence(int result);

    struct Port
    {
        ~Port() { Zerv_exitComPort(handle); }
        ZervHandle* handle = nullptr;
        QString name;
        uint8_t sensor = 100;
    };

    const Tell log;
    const Tell written;
    bool inSeries = false;
    int unanswered = 0; // calls in a row, of a series
    const std::shared_ptr<Port> port = std::make_shared<Port>();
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
