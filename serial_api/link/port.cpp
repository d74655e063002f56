#include "port.h"

#include "serialline.h"
#include "timedserialport.h"
#include "zerv_commands_sd2_D2.h"
#include "zerv_commands_sd2_D6.h"
#include "zerv_processserialframe.h"

#include <algorithm>
#include <chrono>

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

int resultOf(const error_code& error)
{
    if (!error) return ZervSuccess;
    return error == boost::asio::error::operation_aborted ? ZervTimeout : ZervPortGone;
}

} // namespace

class ZervHandleIntern::Line : public TimedSerialPort
{
public:
    int write(const Frame& request, Deadline deadline)
    {
        const int result = resultOf(TimedSerialPort::write(request, deadline));
        if (result == ZervTimeout) serialline::discardOutput(port); // or it would stand before the next request
        return result;
    }

    // Puts what arrives behind the bytes received before.
    int read(Deadline deadline)
    {
        constexpr size_t room = 64 * 1024;
        if (received.size() < count + room) received.resize(2 * received.size() + room);
        error_code error;
        count += TimedSerialPort::read(received.data() + count, received.size() - count, error, deadline);
        return resultOf(error);
    }

    Frame received;   // its room is kept from one exchange to the next
    size_t count = 0; // of the bytes in it
};

ZervHandleIntern::ZervHandleIntern(std::string name) : portName(std::move(name)), line(std::make_unique<Line>()) {}
ZervHandleIntern::~ZervHandleIntern() { serialline::letGo(line->port); }

int ZervHandleIntern::open(ZervBaudrate baudrate)
try {
    if (const error_code error = serialline::open(line->port, portName)) return serialline::resultOfOpening(error);
    return line->setOptions(interpreteBaudrate(baudrate)) ? ZervPortOption : ZervSuccess;
} catch (const std::exception&) {
    return ZervPortNotOpened;
}

int ZervHandleIntern::close() { return serialline::close(line->port) ? ZervPortFailed : ZervSuccess; }

int ZervHandleIntern::sendAndReadCommand(const Frame& request, uint32_t timeout)
{
    answer.clear();
    if (!line->port.is_open()) return ZervPortGone;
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
    if (serialline::discardInput(line->port)) return ZervPortGone;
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
