// A serial port whose every wait is bounded. A port that went away throws boost::system::system_error.
#pragma once

#include "link/timedserialport.h"

#include <chrono>
#include <cstdint>
#include <string>
#include <vector>

class SerialPort
{
public:
    // Opens the port for this program alone, with 115200 baud, 8 data bits, no parity, one stop bit and no flow
    // control.
    explicit SerialPort(const std::string& name);

    void writeBlock(const std::vector<uint8_t>& block);

    // Waits for `count` bytes, but no longer than told. Returns how many came.
    std::size_t readBytes(uint8_t* buffer, std::size_t count, std::chrono::milliseconds timeout);

private:
    TimedSerialPort line;
};
