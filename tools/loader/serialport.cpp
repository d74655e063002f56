#include "serialport.h"

#include <boost/asio/buffer.hpp>
#include <boost/asio/read.hpp>
#include <boost/asio/write.hpp>
#ifndef _WIN32
#include <sys/file.h>
#endif

using boost::asio::serial_port;
using boost::system::error_code;
using boost::system::system_error;

SerialPort::SerialPort(const std::string& name) : port(events, name)
{
#ifndef _WIN32 // there, ports are never shared
    if (flock(port.native_handle(), LOCK_EX | LOCK_NB) < 0) throw system_error(errno, boost::system::system_category());
#endif
    port.set_option(serial_port::baud_rate(115200));
    port.set_option(serial_port::parity(serial_port::parity::none));
    port.set_option(serial_port::character_size(8));
    port.set_option(serial_port::stop_bits(serial_port::stop_bits::one));
    port.set_option(serial_port::flow_control(serial_port::flow_control::none));
}

// Runs the operation that was started; false when it had to be cancelled.
bool SerialPort::finishWithin(std::chrono::milliseconds timeout)
{
    events.restart();
    events.run_for(timeout);
    if (events.stopped()) return true;
    while (!events.stopped()) { // an operation that had a part of its bytes goes on after a single cancel
        port.cancel();
        events.run_one();
    }
    return false;
}

void SerialPort::write(const std::vector<uint8_t>& block)
{
    error_code error;
    boost::asio::async_write(port, boost::asio::buffer(block), [&](error_code result, std::size_t) { error = result; });
    finishWithin(std::chrono::seconds(2));
    if (error) throw system_error(error);
}

std::size_t SerialPort::read(uint8_t* buffer, std::size_t count, std::chrono::milliseconds timeout)
{
    error_code error;
    std::size_t received = 0;
    boost::asio::async_read(port, boost::asio::buffer(buffer, count), [&](error_code result, std::size_t size) {
        error = result;
        received = size;
    });
    const bool finished = finishWithin(timeout);
    if (error && finished) throw system_error(error);
    return received;
}
