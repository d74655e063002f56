#include "port.h"

#include "serialline.h"
#include "timedserialport.h"
#include "zerv_commands_sd2_D2.h"
#include "zerv_commands_sd2_D6.h"
#include "zerv_processserialframe.h"

#include <algorithm>

using boost::system::error_code;
using std::chrono::milliseconds;
using std::chrono::steady_clock;

namespace {

constexpr bool IsQuestion = true;
constexpr bool IsAsked = true; // and its answer may still come

unsigned interpreteBaudrate(ZervBaudrate baudrate)
{
    static constexpr unsigned rates[] = {110,   300,   600,    1200,   2400,   4800,   9600,   19200,
                                         38400, 57600, 115200, 256000, 512000, 230400, 1000000};
    const auto index = static_cast<uint32_t>(baudrate);
    return index < std::size(rates) ? rates[index] : 115200;
}

uint8_t codeOf(const Frame& frame) { return frame[codePosition(frame)]; }

int resultOf(const error_code& error)
{
    if (!error) return ZervSuccess;
    return error == boost::asio::error::operation_aborted ? ZervTimeout : ZervPortGone;
}

} // namespace

struct ZervHandleIntern::Line : TimedSerialPort
{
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

    const milliseconds time(timeout);
    Unanswered& earlier = unanswered[request[codePosition(request) - 2]];
    int result = earlier.code ? settle(earlier, request, time) : ZervSuccess;
    if (result) return result;
    result = exchange(request, time);
    if (result == ZervTimeout) earlier.code = codeOf(request);
    return result;
}

// Succeeds when no answer to an earlier request can come any more.
int ZervHandleIntern::settle(Unanswered& earlier, const Frame& request, milliseconds time)
{
    const uint8_t address = request[codePosition(request) - 2];
    const bool isRegistered = sensors.count(address);
    int result = isRegistered || !earlier.sentSince ? ask(earlier, address, time) : ZervTimeout;
    if (result != ZervTimeout) return result;

    if (isRegistered) {
        // The sensor may still obey. Commands with a question's code only read, and would be taken for the question.
        const bool onlyReads = codeOf(request) == 0xD2 || codeOf(request) == 0xD6;
        if (!onlyReads) {
            ++earlier.sentSince;
            result = send(request, steady_clock::now() + time);
            if (result) return result;
        }
        result = ask(earlier, address, time, IsAsked);
        return onlyReads || result ? result : ZervTimeout;
    }

    // Another device may not know the questions, so the command is tried first. Once something has answered it and
    // nothing more comes, the device has done with everything.
    ++earlier.sentSince;
    result = exchange(request, time);
    if (result) return result;
    for (int left = earlier.sentSince; !result && left > 0; --left) {
        line->count = 0;
        result = receive(request, steady_clock::now() + std::chrono::seconds(2));
    }
    if (result == ZervPortGone) return result;
    earlier = {};
    return ZervSuccess;
}

// A sensor answers in order: once it has answered a question with another code than the earlier request, it has done
// with that one. If more was sent behind the question, the other question makes sure of that.
int ZervHandleIntern::ask(Unanswered& earlier, uint8_t address, milliseconds time, bool isAsked)
{
    for (; earlier.code; isAsked = false) {
        const Frame question = earlier.code == 0xD6 ? zerv_commands_Sd2_D2::cmdGetModulation(address, Host)
                                                    : zerv_commands_Sd2_D6::cmdGetProductInfo(address, Host);
        if (!isAsked) ++earlier.sentSince;
        const int result =
            isAsked ? receive(question, steady_clock::now() + time, IsQuestion) : exchange(question, time, IsQuestion);
        if (result) return result;
        earlier = {earlier.sentSince > 1 ? codeOf(question) : uint8_t{0}};
    }
    return ZervSuccess;
}

int ZervHandleIntern::exchange(const Frame& request, milliseconds time, bool isQuestion)
{
    const Deadline deadline = steady_clock::now() + time;
    if (serialline::discardInput(line->port)) return ZervPortGone;
    line->count = 0;
    const int result = send(request, deadline);
    return result ? result : receive(request, deadline, isQuestion);
}

int ZervHandleIntern::send(const Frame& request, Deadline deadline)
{
    const int result = resultOf(line->write(request, deadline));
    if (result == ZervTimeout) serialline::discardOutput(line->port); // or it would stand before the next request
    return result;
}

// Finds the answer to one request in what has come and still comes.
int ZervHandleIntern::receive(const Frame& request, Deadline deadline, bool isQuestion)
{
    const auto sensor = sensors.find(request[codePosition(request) - 2]);
    const uint16_t product = sensor == sensors.end() ? UnregisteredProduct : sensor->second.productCode;
    zerv_processSerialFrame frameProcessor(request, product, isQuestion);
    Frame& received = line->received;
    size_t& count = line->count;
    for (int result = ZervSuccess;;) {
        answer = frameProcessor.processFrame(received.data(), count, result != ZervSuccess);
        if (!answer.empty()) return ZervSuccess;
        if (result) return result;

        // Noise is dropped, so that a chattering line does not fill the memory.
        const size_t noise = frameProcessor.position();
        if (noise > count / 2) {
            std::copy(received.begin() + noise, received.begin() + count, received.begin());
            count -= noise;
            frameProcessor.rewind();
        }

        constexpr size_t room = 64 * 1024;
        if (received.size() < count + room) received.resize(2 * received.size() + room);
        error_code error;
        count += line->read(received.data() + count, received.size() - count, error, deadline);
        result = resultOf(error);
        if (!result && steady_clock::now() >= deadline) result = ZervTimeout; // the line never fell silent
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
