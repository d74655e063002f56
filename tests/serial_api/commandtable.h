// One row for each exported command: the call, the request expected on the line, the sensor's answer and what the
// caller gets from it. Requests and answers are payloads in hexadecimal, from the function code on; without an answer
// the sensor acknowledges, and with A2 before it the answer goes out as a long one. Sensor address and time-out are
// added to each call. The sensor is a registered 3422.
//
//   COMMANDS(Outputs,
//       ROW(Zerv_getOutputRisingDelay, "D4 02 01", "D4 12 34", ZervOutput2, out(0x1234)),
//       ROW(Zerv_setOutputRisingDelay, "D5 02 01 12 34", "", ZervOutput2, 0x1234))
//
// out(value)        a pointer through which the call stores this value
// outs(a, b, ...)   a pointer to an array that the call fills so
// inout(a, b)       a pointer to a value, given as a, that the call changes to b
// record(value)     a pointer to a record that ends up byte for byte like this one
#pragma once

#include "fakesensor.h"
#include "zervlink.h"

#include <cstring>
#include <functional>
#include <gtest/gtest.h>
#include <ostream>
#include <sstream>
#include <tuple>

constexpr uint8_t SensorAddress = 100;

inline FakeSensor::Bytes bytes(const std::string& hexadecimal)
{
    FakeSensor::Bytes result;
    std::istringstream text(hexadecimal);
    for (unsigned byte; text >> std::hex >> byte;)
        result.push_back(static_cast<uint8_t>(byte));
    return result;
}

// A port that is open to a fake sensor.
class Line
{
public:
    explicit Line(uint16_t product = 3422) : sensor(product, SensorAddress)
    {
        const std::string& name = sensor.port();
        EXPECT_EQ(Zerv_initComPort(&handle, name.data(), static_cast<int>(name.size()), ZervBaud115200), 0);
    }
    ~Line() { Zerv_exitComPort(handle); }

    FakeSensor sensor;
    ZervHandle* handle = nullptr;
};

struct RegisteredLine : Line
{
    explicit RegisteredLine(uint16_t product = 3422) : Line(product)
    {
        EXPECT_EQ(Zerv_initSystem(handle, SensorAddress, 1000), 0);
        sensor.requests();
    }
};

template <typename Value> struct Out
{
    Value expected;
};
template <typename Value> Out<Value> out(Value expected) { return {expected}; }

template <typename Value> struct InOut
{
    Value given, expected;
};
template <typename Value> InOut<Value> inout(Value given, Value expected) { return {given, expected}; }

struct Outs
{
    std::vector<double> expected;
};
template <typename... Values> Outs outs(Values... expected) { return {{static_cast<double>(expected)...}}; }

template <typename Record> struct Filled
{
    Record expected;
};
template <typename Record> Filled<Record> record(Record expected) { return {expected}; }

// What a call is given for one parameter, and the check of it afterwards.
template <typename Parameter, typename Given> struct Argument
{
    Parameter value;
    explicit Argument(const Given& given) : value(static_cast<Parameter>(given)) {}
    void check(const char*) const {}
};

template <typename Target, typename Value> struct Argument<Target*, Out<Value>>
{
    Target stored{};
    Target* value = &stored;
    Target expected;
    explicit Argument(const Out<Value>& given) : expected(static_cast<Target>(given.expected)) {}
    void check(const char* name) const { EXPECT_EQ(stored, expected) << name; }
};

template <typename Target, typename Value> struct Argument<Target*, InOut<Value>>
{
    Target stored;
    Target* value = &stored;
    Target expected;
    explicit Argument(const InOut<Value>& given)
        : stored(static_cast<Target>(given.given)), expected(static_cast<Target>(given.expected))
    {}
    void check(const char* name) const { EXPECT_EQ(stored, expected) << name; }
};

template <typename Target> struct Argument<Target*, Outs>
{
    std::vector<Target> stored;
    Target* value;
    std::vector<Target> expected;
    explicit Argument(const Outs& given) : stored(given.expected.size()), value(stored.data())
    {
        for (const double number : given.expected)
            expected.push_back(static_cast<Target>(number));
    }
    void check(const char* name) const { EXPECT_EQ(stored, expected) << name; }
};

template <typename Record> struct Argument<Record*, Filled<Record>>
{
    Record stored;
    Record* value = &stored;
    Record expected;
    explicit Argument(const Filled<Record>& given) : expected(given.expected)
    {
        std::memset(&stored, 0, sizeof stored);
    }
    void check(const char* name) const { EXPECT_EQ(std::memcmp(&stored, &expected, sizeof stored), 0) << name; }
};

struct Row
{
    const char* name;
    const char* request;
    const char* answer;
    std::function<int(ZervHandle*, bool check)> call;
};
inline void PrintTo(const Row& row, std::ostream* out) { *out << row.name; }

template <typename... Parameters, typename... Given, size_t... Index>
Row row(std::index_sequence<Index...>, const char* name, int (*function)(ZervHandle*, Parameters...),
        const char* request, const char* answer, Given... given)
{
    using Types = std::tuple<Parameters...>;
    return {name, request, answer, [=](ZervHandle* handle, bool check) {
                std::tuple<Argument<std::tuple_element_t<Index, Types>, Given>...> arguments(given...);
                int result;
                if constexpr (sizeof...(Parameters) == sizeof...(Given) + 2) {
                    result = function(handle, std::get<Index>(arguments).value..., SensorAddress, 1000);
                } else {
                    result = function(handle, std::get<Index>(arguments).value..., SensorAddress); // no time-out
                }
                if (check) (std::get<Index>(arguments).check(name), ...);
                return result;
            }};
}

template <typename... Parameters, typename... Given>
Row row(const char* name, int (*function)(ZervHandle*, Parameters...), const char* request, const char* answer,
        Given... given)
{
    return row(std::index_sequence_for<Given...>(), name, function, request, answer, given...);
}

#define ROW(function, ...) row(#function, function, __VA_ARGS__)

// Every row of every family, for the tests that walk them all.
inline std::vector<Row>& allCommands()
{
    static std::vector<Row> rows;
    return rows;
}

#define COMMANDS(family, ...)                                                                                          \
    [[maybe_unused]] static const bool family##Added = [] {                                                            \
        for (const Row& row : {__VA_ARGS__})                                                                           \
            allCommands().push_back(row);                                                                              \
        return true;                                                                                                   \
    }();
