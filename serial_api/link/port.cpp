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
constexpr milliseconds Patience(2000);  // with a sensor that is busy
constexpr milliseconds Repetition(500); // of a question that a sensor may not have heard

unsigned interpreteBaudrate(ZervBaudrate baudrate)
{
    static constexpr unsigned rates[] = {110,   300,   600,    1200,   2400,   4800,   9600,   19200,
                                         38400, 57600, 115200, 256000, 512000, 230400, 1000000};
    const auto index = static_cast<uint32_t>(baudrate);
    return index < std::size(rates) ? rates[index] : 115200;
}

uint8_t codeOf(const Frame& frame) { return frame[codePosition(frame)]; }

bool onlyReads(const Frame& request)
{
    constexpr uint8_t codes[] = {0xD0, 0xD2, 0xD4, 0xD6, 0xDA, 0xDB, 0xDC, 0xDD, 0xE0, 0xE1, 0xE2};
    return std::binary_search(std::begin(codes), std::end(codes), codeOf(request));
}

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
    const uint8_t address = request[codePosition(request) - 2];
    Unanswered& earlier = unanswered[address];
    const bool isRegistered = sensors.count(address);
    // Another device may not know the questions, and is asked in one command alone.
    int result = isRegistered || !earlier.isAsked ? ask(earlier, address, time) : ZervTimeout;
    answer.clear();
    if (result == ZervTimeout && isRegistered) {
        if (!onlyReads(request)) result = send(request, steady_clock::now() + time); // the sensor may still obey
        return result ? result : ZervTimeout;
    }
    if (result == ZervTimeout) return tryOut(earlier, request, time);
    if (result) return result;

    result = exchange(request, steady_clock::now() + time);
    if (result == ZervTimeout) earlier = {codeOf(request)};
    return result;
}

// A sensor answers in order: once it has answered a question with another code than the earlier request, it has done
// with that one. One that was away has not heard the question, so it is repeated. An answer may then be for the first
// of them, and the other question makes sure.
int ZervHandleIntern::ask(Unanswered& earlier, uint8_t address, milliseconds time)
{
    Deadline end = steady_clock::now() + time;
    if (!earlier.isAsked) end += Patience;
    const auto patience = [&] {
        return std::min(end, steady_clock::now() + (earlier.isAsked ? Repetition : Patience));
    };
    while (earlier.code) {
        const Frame question = earlier.code == 0xD6 ? zerv_commands_Sd2_D2::cmdGetModulation(address, Host)
                                                    : zerv_commands_Sd2_D6::cmdGetProductInfo(address, Host);
        int result = exchange(question, patience(), IsQuestion);
        while (result) {
            earlier.isAsked = true;
            if (result != ZervTimeout || steady_clock::now() >= end) return result;
            result = send(question, end);
            if (!result) result = receive(question, patience(), IsQuestion); // an answer may have come in part
        }
        earlier = {earlier.isAsked ? codeOf(question) : uint8_t{0}};
        end = std::max(end, steady_clock::now() + Patience);
    }
    return ZervSuccess;
}

// For a device that answers no question. What it answers may be for an earlier request, so the line has to fall silent.
// Then a command that only reads is repeated. Any other is never sent twice, and nobody can tell what became of it.
int ZervHandleIntern::tryOut(Unanswered& earlier, const Frame& request, milliseconds time)
{
    if (const int result = exchange(request, steady_clock::now() + time)) return result;
    answer.clear();
    error_code error;
    const Deadline end = steady_clock::now() + 5 * Patience;
    while (!error && steady_clock::now() < end)
        line->read(line->received.data(), line->received.size(), error, steady_clock::now() + Patience);
    if (!error) return ZervTimeout; // it never fell silent
    if (resultOf(error) == ZervPortGone) return ZervPortGone;
    earlier = {};
    return onlyReads(request) ? sendAndReadCommand(request, static_cast<uint32_t>(time.count())) : ZervTimeout;
}

int ZervHandleIntern::exchange(const Frame& request, Deadline deadline, bool isQuestion)
{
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
