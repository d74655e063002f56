// The open ports and the exchange of one request and its answer on one of them.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

#include <boost/asio/io_context.hpp>
#include <boost/asio/serial_port.hpp>
#include <chrono>
#include <map>
#include <memory>
#include <mutex>
#include <string>
#include <unordered_map>

constexpr uint16_t UnregisteredProduct = 2741; // what a sensor counts as before it is registered

struct sensorInfo
{
    ZervModulation modulation;
    uint16_t productCode;
};

// One open port. Whoever uses it holds handleMutex.
class ZervHandleIntern
{
public:
    explicit ZervHandleIntern(std::string name) : portName(std::move(name)), serialPort(ioService) {}

    // Opens the port with 8 data bits, no parity, one stop bit and no flow control.
    int open(ZervBaudrate baudrate);
    int close();

    // Sends the request and leaves the sensor's answer, or its refusal, in answer. Nothing takes longer than timeout.
    int sendAndReadCommand(const Frame& request, uint32_t timeout);

    const std::string portName;
    std::mutex handleMutex;
    std::unordered_map<int, sensorInfo> sensors; // by address
    Frame answer;

private:
    using Deadline = std::chrono::steady_clock::time_point;

    int write(const Frame& request, Deadline deadline);
    int read(size_t& count, Deadline deadline); // puts what arrives behind the bytes received before
    template <typename Start> int run(Start start, size_t& count, Deadline deadline);

    boost::asio::io_context ioService{1};
    boost::asio::serial_port serialPort;
    Frame received; // its room is kept from one exchange to the next
};

// A handle is a number in a pointer's clothes that is never used again, so that a closed one is told from every other.
class Ports
{
public:
    int initComPort(ZervHandle** handle, const std::string& portName, ZervBaudrate baudrate);
    int exitComPort(ZervHandle* handle);
    int exitSystem(ZervHandle* handle, uint8_t address);

    // Null when the handle belongs to no open port.
    std::shared_ptr<ZervHandleIntern> find(ZervHandle* handle) const;

private:
    mutable std::mutex tableMutex;
    std::map<ZervHandle*, std::shared_ptr<ZervHandleIntern>> handleTable;
    uintptr_t lastHandle = 0;
};
