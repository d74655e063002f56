#include "port.h"

#include "serialline.h"
#include "zerv_commands_sd2_D2.h"
#include "zerv_commands_sd2_D6.h"
#include "zerv_processserialframe.h"

#include <algorithm>
#include <boost/asio/io_context.hpp>
#include <boost/asio/serial_port.hpp>
#include <boost/asio/write.hpp>
#include <chrono>

namespace asio = boost::asio;
using boost::system::error_code;
using namespace std::chrono_literals;

namespace {

constexpr auto Patience = 2s; // with a late answer
constexpr auto Pause = 50ms;  // longer than any within an answer

unsigned interpreteBaudrate(ZervBaudrate baudrate)
{
    static constexpr unsigned rates[] = {110,   300,   600,    1200,   2400,   4800,   9600,   19200,
                                         38400, 57600, 115200, 256000, 512000, 230400, 1000000};
    const auto index = static_cast<uint32_t>(baudrate);
    return index < std::size(rates) ? rates[index] : 115200;
}

} // namespace

// The serial line. Its operations run on the calling thread and end with the deadline.
class ZervHandleIntern::Line
{
public:
    int write(const Frame& request, Deadline deadline)
    {
        size_t written = 0;
        const int result =
            run([&](auto ended) { asio::async_write(serialPort, asio::buffer(request), ended); }, written, deadline);
        if (result == ZervTimeout) serialline::discardOutput(serialPort); // or it would stand before the next request
        return result;
    }

    // Puts what arrives behind the bytes received before.
    int read(Deadline deadline)
    {
        constexpr size_t room = 64 * 1024;
        if (received.size() < count + room) received.resize(2 * received.size() + room);
        const auto free = asio::buffer(received.data() + count, received.size() - count);
        size_t added = 0;
        const int result = run([&](auto ended) { serialPort.async_read_some(free, ended); }, added, deadline);
        count += added;
        return result;
    }

private:
    // Starts an operation and waits until it ends or the deadline passes.
    template <typename Start> int run(Start start, size_t& bytes, Deadline deadline)
    {
        bool ended = false;
        error_code result;
        start([&](const error_code& error, size_t transferred) {
            ended = true;
            result = error;
            bytes = transferred;
        });
        ioService.restart();
        while (!ended && ioService.run_one_until(deadline)) {
        }
        if (!ended) {
            error_code ignored;
            serialPort.cancel(ignored);
            ioService.run();
        }
        if (!result) return ZervSuccess;
        return result == asio::error::operation_aborted ? ZervTimeout : ZervPortGone;
    }

    asio::io_context ioService{1};

public:
    asio::serial_port serialPort{ioService};
    Frame received;   // its room is kept from one exchange to the next
    size_t count = 0; // of the bytes in it
};

ZervHandleIntern::ZervHandleIntern(std::string name) : portName(std::move(name)), line(std::make_unique<Line>()) {}
ZervHandleIntern::~ZervHandleIntern() { serialline::letGo(line->serialPort); }

int ZervHandleIntern::open(ZervBaudrate baudrate)
try {
    using Port = asio::serial_port;
    Port& port = line->serialPort;
    if (const error_code error = serialline::open(port, portName)) return serialline::resultOfOpening(error);

    error_code error;
    const auto set = [&](const auto& option) { return !port.set_option(option, error); };
    const bool complete = set(Port::baud_rate(interpreteBaudrate(baudrate))) && set(Port::parity(Port::parity::none)) &&
                          set(Port::character_size(8)) && set(Port::stop_bits(Port::stop_bits::one)) &&
                          set(Port::flow_control(Port::flow_control::none));
    return complete ? ZervSuccess : ZervPortOption;
} catch (const std::exception&) {
    return ZervPortNotOpened;
}

int ZervHandleIntern::close() { return serialline::close(line->serialPort) ? ZervPortFailed : ZervSuccess; }

int ZervHandleIntern::sendAndReadCommand(const Frame& request, uint32_t timeout)
{
    answer.clear();
    if (!line->serialPort.is_open()) return ZervPortGone;
    if (request.size() <= codePosition(request) + Trailer) return ZervBadRequest;

    Unanswered& earlier = unanswered[request[codePosition(request) - 2]];
    bool isSettled = true;
    if (!earlier.request.empty() && std::chrono::steady_clock::now() < earlier.end) {
        const int result = dropLateAnswer(earlier, timeout);
        answer.clear();
        if (result && result != ZervTimeout) return result;
        isSettled = !result || earlier.answersOthers; // some devices never answer the question
    }
    if (isSettled) earlier = {};
    int result = exchange(request, timeout, earlier);
    if (!result && !isSettled && !isLastAnswer()) {
        earlier.end = std::chrono::steady_clock::now() + Patience;
        result = ZervTimeout;
    }
    earlier.answersOthers = !result;
    return result;
}

// A sensor that was silent answers in order: behind an answer to an earlier request come others.
bool ZervHandleIntern::isLastAnswer()
{
    const auto end = line->received.begin() + line->count;
    return std::equal(answer.begin(), answer.end(), end - answer.size()) &&
           line->read(std::chrono::steady_clock::now() + Pause) == ZervTimeout;
}

int ZervHandleIntern::dropLateAnswer(Unanswered& earlier, uint32_t timeout)
{
    const bool isFirst = !earlier.givenUp;
    if (isFirst) {
        bool isGarbled = false;
        const int result = receive(earlier.request, earlier.end, isGarbled);
        if (isGarbled) return ZervSuccess;
        if (result != ZervTimeout) return result;
        earlier.givenUp = true;
    }
    // Whether the sensor answers again is asked with something that changes nothing and has another code. As it answers
    // in order, nothing is left then.
    const auto codeOf = [](const Frame& frame) { return frame[codePosition(frame)]; };
    const uint8_t address = earlier.request[codePosition(earlier.request) - 2];
    const Frame question = codeOf(earlier.request) == 0xD6 ? zerv_commands_Sd2_D2::cmdGetModulation(address, Host)
                                                           : zerv_commands_Sd2_D6::cmdGetProductInfo(address, Host);
    int result = exchange(question, timeout, earlier);
    if (result || (isFirst && codeOf(answer) == codeOf(question))) return result;

    // It may have answered an earlier question. What follows is dropped.
    for (const Deadline end = std::chrono::steady_clock::now() + Patience; std::chrono::steady_clock::now() < end;) {
        line->count = 0;
        result = line->read(end);
        if (result && result != ZervTimeout) return result;
    }
    return ZervSuccess;
}

int ZervHandleIntern::exchange(const Frame& request, uint32_t timeout, Unanswered& earlier)
{
    const Deadline deadline = std::chrono::steady_clock::now() + std::chrono::milliseconds(timeout);
    if (serialline::discardInput(line->serialPort)) return ZervPortGone;
    line->count = 0;
    bool isGarbled = false;
    int result = line->write(request, deadline);
    if (!result) result = receive(request, deadline, isGarbled);
    if (result == ZervTimeout && !isGarbled) {
        if (earlier.request.empty()) earlier.request = request;
        earlier.end = std::chrono::steady_clock::now() + Patience;
    }
    return result;
}

// Finds the answer in what has come and still comes. isGarbled: there was one, but not a whole one.
int ZervHandleIntern::receive(const Frame& request, Deadline deadline, bool& isGarbled)
{
    const auto sensor = sensors.find(request[codePosition(request) - 2]);
    zerv_processSerialFrame frameProcessor(request,
                                           sensor == sensors.end() ? UnregisteredProduct : sensor->second.productCode);
    Frame& received = line->received;
    size_t& count = line->count;
    Deadline lastHeard;
    for (int result = ZervSuccess;;) {
        answer = frameProcessor.processFrame(received.data(), count, result != ZervSuccess);
        if (!answer.empty()) return ZervSuccess;
        if (result) {
            isGarbled = frameProcessor.hasBegun() && std::chrono::steady_clock::now() - lastHeard >= Pause;
            return result;
        }

        // Noise is dropped, so that a chattering line does not fill the memory.
        const size_t noise = frameProcessor.position();
        if (noise > count / 2) {
            std::copy(received.begin() + noise, received.begin() + count, received.begin());
            count -= noise;
            frameProcessor.rewind();
        }

        result = line->read(deadline);
        if (result) continue;
        lastHeard = std::chrono::steady_clock::now();
        if (lastHeard >= deadline) result = ZervTimeout; // the line never fell silent
    }
}

std::shared_ptr<ZervHandleIntern> Ports::find(ZervHandle* handle) const
{
    const std::lock_guard lock(tableLock);
    const auto entry = handleTable.find(handle);
    return entry == handleTable.end() ? nullptr : entry->second;
}

int Ports::initComPort(ZervHandle** handle, const std::string& portName, ZervBaudrate baudrate)
{
    if (!handle) return ZervNullPointer;
    *handle = nullptr;
    const auto port = std::make_shared<ZervHandleIntern>(portName);
    ZervHandle* number;
    {
        const std::lock_guard lock(tableLock);
        for (const auto& [other, open] : handleTable) {
            if (open->portName == portName) return ZervPortInUse;
        }
        number = reinterpret_cast<ZervHandle*>(++lastHandle);
        handleTable.emplace(number, port);
    }
    // The name is taken, and no other port waits until this one is open.
    const int result = port->open(baudrate);
    if (result) {
        exitComPort(number);
    } else {
        *handle = number;
    }
    return result;
}

int Ports::exitComPort(ZervHandle* handle)
{
    const auto port = find(handle);
    if (!port) return ZervPortClosed;
    const int result = port->close();
    const std::lock_guard lock(tableLock);
    handleTable.erase(handle);
    return result;
}

void Ports::letGo()
{
    // A process made by fork may find the lock taken for good.
    const std::unique_lock lock(tableLock, std::try_to_lock);
    if (!lock) return;
    for (auto entry = handleTable.begin(); entry != handleTable.end();)
        entry = entry->second.use_count() == 1 ? handleTable.erase(entry) : std::next(entry);
}

int Ports::exitSystem(ZervHandle* handle, uint8_t address)
{
    const auto port = find(handle);
    if (!port) return ZervPortClosed;
    return port->sensors.erase(address) ? ZervSuccess : ZervNullPointer;
}
