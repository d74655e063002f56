/*
 * Opens and locks a serial port, and turns the error codes of the timed line into exceptions.
 */
#include "serialport.h"

#ifndef _WIN32
#include <sys/file.h>
#endif

using boost::system::error_code;
using boost::system::system_error;
using std::chrono::steady_clock;

SerialPort::SerialPort(const std::string& name)
{
    line.port.open(name);
#ifndef _WIN32 // there, ports are never shared
    // With LOCK_NB a port that another program has locked fails at once, instead of blocking until
    // it is released.
    if (flock(line.port.native_handle(), LOCK_EX | LOCK_NB) < 0)
        throw system_error(errno, boost::system::system_category());
#endif
    if (const error_code error = line.setOptions(115200)) throw system_error(error);
}

void SerialPort::writeBlock(const std::vector<uint8_t>& block)
{
    if (const error_code error = line.write(block, steady_clock::now() + std::chrono::seconds(2)))
        throw system_error(error);
}

std::size_t SerialPort::readBytes(uint8_t* buffer, std::size_t count, std::chrono::milliseconds timeout)
{
    // One deadline for all partial reads: bytes that trickle in do not prolong the wait.
    const auto deadline = steady_clock::now() + timeout;
    error_code error;
    std::size_t received = 0;
    while (!error && received < count)
        received += line.read(buffer + received, count - received, error, deadline);
    // An aborted read is no failure here; the caller sees it by a count smaller than the one asked
    // for.
    if (error && error != boost::asio::error::operation_aborted) throw system_error(error);
    return received;
}
