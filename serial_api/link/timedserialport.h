// A serial port whose every operation runs on the calling thread and ends at its deadline, then with
// boost::asio::error::operation_aborted. The loader has it, too.
#pragma once

#include <boost/asio/buffer.hpp>
#include <boost/asio/io_context.hpp>
#include <boost/asio/serial_port.hpp>
#include <chrono>
#include <cstdint>
#include <vector>

class TimedSerialPort
{
    boost::asio::io_context events{1};

public:
    using Deadline = std::chrono::steady_clock::time_point;

    boost::asio::serial_port port{events};

    // With 8 data bits, no parity, one stop bit and no flow control.
    boost::system::error_code setOptions(unsigned baudrate)
    {
        using Port = boost::asio::serial_port;
        boost::system::error_code error;
        const auto set = [&](const auto& option) { return !port.set_option(option, error); };
        set(Port::baud_rate(baudrate)) && set(Port::parity(Port::parity::none)) && set(Port::character_size(8)) &&
            set(Port::stop_bits(Port::stop_bits::one)) && set(Port::flow_control(Port::flow_control::none));
        return error;
    }

    boost::system::error_code write(const std::vector<uint8_t>& bytes, Deadline deadline)
    {
        boost::system::error_code error;
        for (size_t written = 0; !error && written < bytes.size();) {
            const auto rest = boost::asio::buffer(bytes) + written;
            written += run([&](auto ended) { port.async_write_some(rest, ended); }, error, deadline);
        }
        return error;
    }

    // Waits until something comes. Returns how many bytes that were.
    size_t read(uint8_t* buffer, size_t size, boost::system::error_code& error, Deadline deadline)
    {
        const auto room = boost::asio::buffer(buffer, size);
        return run([&](auto ended) { port.async_read_some(room, ended); }, error, deadline);
    }

private:
    // For single operations: one made of several would go on after it was cancelled.
    template <typename Start> size_t run(Start start, boost::system::error_code& error, Deadline deadline)
    {
        bool isEnded = false;
        size_t count = 0;
        start([&](const boost::system::error_code& result, size_t transferred) {
            isEnded = true;
            error = result;
            count = transferred;
        });
        events.restart();
        while (!isEnded && events.run_one_until(deadline)) {
        }
        if (!isEnded) {
            boost::system::error_code ignored;
            port.cancel(ignored);
            events.run();
        }
        return count;
    }
};
