/*
 * Plays a radar sensor on a terminal line: a thread picks request frames out of the incoming
 * bytes, works out each answer and writes it back. Settings lie in a list of written codes with
 * their values, where the newest entry counts, and chip registers lie in a map. Tests change the
 * manners, the next answers and the losses from their own thread. One mutex guards this shared
 * state, and a second lock keeps answers from mixing while the first is free. Closing a pipe ends
 * the thread, also in the middle of a delay.
 */
#include "fakesensor.h"

#include <algorithm>
#include <cerrno>
#include <cmath>
#include <fcntl.h>
#include <numeric>
#include <poll.h>
#include <system_error>
#include <unistd.h>
#include <utility>

using Bytes = FakeSensor::Bytes;
using std::chrono::milliseconds;

namespace {

// Highest byte first: 2050 in two bytes is 08 02. Higher bytes that do not fit are dropped.
Bytes number(uint32_t value, int width)
{
    Bytes bytes;
    for (int shift = 8 * (width - 1); shift >= 0; shift -= 8)
        bytes.push_back(static_cast<uint8_t>(value >> shift));
    return bytes;
}

Bytes text(const std::string& characters) { return {characters.begin(), characters.end()}; }

Bytes operator+(Bytes first, const Bytes& second)
{
    first.insert(first.end(), second.begin(), second.end());
    return first;
}

bool beginsWith(const Bytes& bytes, const Bytes& start)
{
    return bytes.size() >= start.size() && std::equal(start.begin(), start.end(), bytes.begin());
}

// The checksum of a frame: all bytes from the given one on, added up modulo 256.
uint8_t sum(const Bytes& bytes, size_t first)
{
    return static_cast<uint8_t>(std::accumulate(bytes.begin() + static_cast<ptrdiff_t>(first), bytes.end(), 0));
}

// What stands in an answer between the function code and the value: so many bytes of the request's code, repeated.
size_t repeated(const Bytes& read)
{
    const size_t code = read.size() - 1;
    // A code of four bytes, for example D4 07 07 00, has its last byte repeated: code is 3, less 2
    // leaves 1.
    if (beginsWith(read, {0xD4, 0x07}) && code > 2) return code - 2;
    if (beginsWith(read, {0xD6, 0x02})) {
        const uint8_t item = read.at(2);
        if (item == 0x23 || item == 0x24) return 4;
        return (item >= 0x10 && item <= 0x14) || (item >= 0x17 && item <= 0x19) ? 1 : 0;
    }
    const bool range = (beginsWith(read, {0xD6, 0x00}) && read.at(2) >= 0xE0) ||
                       (beginsWith(read, {0xD6, 0x01}) && read.at(2) >= 0x20);
    // Here the three bytes after the function code all come back.
    return range && code == 3 ? 3 : 0;
}

// Values that are read wider than they are written.
size_t width(const Bytes& read)
{
    // The address is written as one byte and read as two: 05 becomes 00 05.
    if (read == Bytes{0xD2, 0x00, 0x01}) return 2;
    if (read == Bytes{0xD2, 0x00, 0x0A} || read == Bytes{0xD2, 0x00, 0x11}) return 4;
    return 0;
}

// The values stand in the code itself, as its fourth byte.
enum : uint8_t
{
    Ram,
    Eeprom
};

// Settings of D5 07, D5 08 and D1 ED, there up to 31, tell in which memory they are.
bool isSetting(const std::pair<Bytes, Bytes>& entry, uint8_t memory)
{
    const Bytes& code = entry.first;
    const bool isChips = beginsWith(code, {0xD1, 0xED}) && code[2] <= 0x31;
    // More than four bytes in all means that a value follows the memory byte. A stored request
    // that ends with that byte is only a question and must not be copied as a setting.
    return (isChips || beginsWith(code, {0xD5, 0x07}) || beginsWith(code, {0xD5, 0x08})) &&
           code.size() + entry.second.size() > 4 && code[3] == memory;
}

std::pair<Bytes, Bytes> inMemory(uint8_t memory, std::pair<Bytes, Bytes> setting)
{
    setting.first[3] = memory;
    return setting;
}

uint16_t word(const Bytes& bytes, size_t first)
{
    return static_cast<uint16_t>(bytes.at(first) << 8 | bytes.at(first + 1));
}

} // namespace

FakeSensor::FakeSensor(uint16_t product, uint8_t address) : product(product), address(address)
{
    // Nothing is written to this pipe. Closing its writing end wakes every wait on the reading
    // end.
    if (pipe2(stop, O_CLOEXEC)) throw std::system_error(errno, std::generic_category(), "no pipe");
    // Has to be done before the thread starts, as reset takes no lock.
    reset();
    thread = std::thread(&FakeSensor::run, this);
}

FakeSensor::~FakeSensor()
{
    // The thread polls the reading end, so that one may be closed only after unplug has joined the
    // thread.
    unplug();
    ::close(stop[0]);
}

void FakeSensor::unplug()
{
    // A second call, such as the one from the destructor, does nothing.
    if (!thread.joinable()) return;
    ::close(stop[1]);
    // The terminal may go only when the thread has stopped using it.
    thread.join();
    terminal.unplug();
}

// The settings of a sensor as it leaves the factory.
void FakeSensor::reset()
{
    // Takes no lock: the constructor calls it before there is a thread, and reply while answer
    // holds the mutex.
    store.clear();
    registers.clear();
    // Entries carry the code for writing, one above the code for reading, because read looks for
    // them that way.
    const auto set = [this](const Bytes& code, const Bytes& value) { store.emplace_back(code, value); };
    const auto setting = [&](uint8_t item, uint32_t value, int width) {
        set({0xD3, 0x00, item}, number(value, width));
    };
    // Product 3437 gets the serial number 20263437.
    setting(0x00, 20260000u + product, 4); // serial numbers of the sensor, its processor and its front end
    setting(0x14, 1001, 4);
    setting(0x15, 2001, 4);
    // The address in use now, so a reset does not cut the connection.
    setting(0x01, address, 1);
    setting(0x02, 24'050'000, 4); // ramp start and centre in kHz
    setting(0x03, 24'125'000, 4);
    setting(0x04, 1, 2);
    setting(0x05, 4, 2); // modulation
    setting(0x07, 50, 4);
    setting(0x08, 150'000, 4);

    set({0xD7, 0x01, 0x01}, number(2, 2) + number(2, 2) + number(15, 2)); // firmware 2.15
    set({0xD7, 0x01, 0x02}, number(1, 2) + number(1, 2) + number(3, 2));
    set({0xD7, 0x01, 0x03}, number(1, 2) + number(1, 2) + number(2, 2));
    set({0xD7, 0x01, 0x04}, number(product, 2));
    set({0xD7, 0x01, 0x05}, Bytes{12, 3} + number(2026, 2));
    set({0xD7, 0x01, 0x06}, Bytes{19, 3} + number(2026, 2));

    const Bytes self = {127, 0, 0, 2}, host = {127, 0, 0, 1}; // where the fake Ethernet sensor is
    // Both memories start alike, 0 being Ram and 1 Eeprom.
    for (uint8_t location : {0, 1}) {
        const auto network = [&](uint8_t item, const Bytes& value) { set({0xD3, 0x00, item, location}, value); };
        network(0x23, number(4100, 2));
        network(0x24, number(4100, 2));
        network(0x25, number(2050, 2));
        network(0x26, number(2050, 2));
        network(0x27, self);
        network(0x28, host);
        network(0x29, self + Bytes{255, 0, 0, 0} + host);
        network(0x2A, host + number(2050, 2) + number(4100, 2));
        network(0x2C, {2}); // target lists go out by Ethernet
        set({0xD7, 0x02, 0x28, location}, {0x02, 0x5A, 0x45, 0x00, 0x00, address});

        const auto threshold = [&](uint8_t item, const Bytes& value) { set({0xD5, 0x08, item, location}, value); };
        // Fills 0x20 to 0x25 and then 0x26 to 0x2B with the same values.
        for (uint8_t first : {0x20, 0x26}) { // targets that stand, targets that move
            threshold(first, number(100, 2));
            threshold(first + 1, number(120, 2));
            threshold(first + 2, number(30, 2));
            threshold(first + 3, number(20, 2));
            threshold(first + 4, number(10, 2));
            threshold(first + 5, {8});
        }
        threshold(0x2C, {60});
        threshold(0x2D, {10});
        for (uint8_t item : {0x50, 0x52, 0x53, 0x80, 0x81, 0x90})
            threshold(item, {1});
        threshold(0x67, number(61, 2));
        threshold(0x68, number(20, 2));
        set({0xD5, 0x07, 0x07, location}, number(8500, 2) + number(9000, 2) + number(9500, 2));
        set({0xD5, 0x08, 0xB0, location, 0, 0, 0, 0x13, 0, 0, 0, 0}, number(1, 2)); // frequency channel
    }
    set({0xD1, 0xED, 0x23}, {1});            // transmit antenna
    set({0xD5, 0x05, 0x04}, number(300, 2)); // installed 3 m above the ground
    for (uint8_t output : {1, 2, 3}) {
        set({0xD5, output, 0x00}, number(1, 2));
        set({0xD5, output, 0x07}, number(90, 2));
        set({0xD5, output, 0x09}, number(200, 2));
        set({0xD5, output, 0x0B}, number(200, 2));
        set({0xD5, output, 0x0D}, number(100, 2));
    }
}

void FakeSensor::write(const Bytes& request)
{
    // Where the code ends and the value begins is not known here, so the whole request goes in as
    // code; read joins both parts before it compares. Older entries stay, but the newest is found
    // first.
    store.emplace_back(request, Bytes());
    // What is written to the Eeprom holds at once in the Ram too.
    if (isSetting(store.back(), Eeprom)) store.push_back(inMemory(Ram, store.back()));
}

// All settings in the one memory take the place of those in the other.
void FakeSensor::copySettings(uint8_t from, uint8_t to)
{
    const auto replaced = [to](const auto& entry) { return isSetting(entry, to); };
    // The old entries have to go first, or a setting that only the target memory has would survive
    // the copy.
    store.erase(std::remove_if(store.begin(), store.end(), replaced), store.end());
    // The count is taken before the loop, so that the copies it appends are not visited again.
    for (size_t i = 0, count = store.size(); i < count; ++i)
        if (isSetting(store[i], from)) store.push_back(inMemory(to, store[i]));
}

void FakeSensor::copyNetworkSettings(uint8_t from, uint8_t to)
{
    for (const uint8_t item : {0x23, 0x24, 0x25, 0x26, 0x27, 0x28, 0x29, 0x2A, 0x2C}) {
        // Read gives the function code and then the value, so the first byte is dropped below. The
        // copy is appended and hides the older entry.
        const Bytes value = read({0xD2, 0x00, item, from});
        store.emplace_back(Bytes{0xD3, 0x00, item, to}, Bytes(value.begin() + 1, value.end()));
    }
}

void FakeSensor::behave(const Manners& wanted)
{
    // Requests that have already arrived are still answered in the old manner. This must come
    // before the lock, because hear takes the same mutex.
    hear();
    const std::lock_guard lock(mutex);
    manners = wanted;
    spared = 0;
}

void FakeSensor::answerNext(const Bytes& payload)
{
    // The length byte of a short frame counts two addresses as well, so 253 bytes of payload make
    // 255, the most it can hold.
    answerNextWithLine(payload.size() > 253 ? longFrame(payload) : frame(payload));
}

void FakeSensor::answerNextWithLine(const Bytes& bytes)
{
    const std::lock_guard lock(mutex);
    nextAnswers.push_back(bytes);
}

void FakeSensor::lose(const std::string& next)
{
    const std::lock_guard lock(mutex);
    // One character for each coming request: '-' ignores it, '~' carries it out but loses the
    // answer, and others let it pass. With "~ -" the first is done without an answer, the second
    // is normal and the third is ignored.
    fates = next;
}

void FakeSensor::become(const FakeSensor& other)
{
    // Takes both locks together, so that two sensors that become each other at the same time
    // cannot block. Address and manners stay as they are.
    const std::scoped_lock lock(mutex, other.mutex);
    store = other.store;
    registers = other.registers;
}

std::vector<Bytes> FakeSensor::requests()
{
    pollfd unread{terminal.line(), POLLIN, 0};
    while (poll(&unread, 1, 0) > 0) // the thread takes it soon
        std::this_thread::sleep_for(milliseconds(1));
    // Listen holds the mutex from reading the bytes until they are in the log. Once the line is
    // empty, this lock therefore waits for the last request to be logged.
    const std::lock_guard lock(mutex);
    return std::exchange(log, {});
}

Bytes FakeSensor::frame(const Bytes& payload) const
{
    // The length counts the two addresses and the payload. With address 0x64, payload D0 becomes
    // 68 03 03 68 01 64 D0 35 16, as 01 + 64 + D0 is 135 and its low byte counts.
    const auto length = static_cast<uint8_t>(payload.size() + 2);
    Bytes bytes = Bytes{0x68, length, length, 0x68, 1, address} + payload;
    bytes.push_back(sum(bytes, 4));
    bytes.push_back(0x16);
    return bytes;
}

// Has no length in it, so the receiver must know from the payload where it ends.
Bytes FakeSensor::longFrame(const Bytes& payload) const
{
    Bytes bytes = Bytes{0xA2, 1, address} + payload;
    bytes.push_back(sum(bytes, 1));
    bytes.push_back(0x16);
    return bytes;
}

// Waits for the line or for the end; without events only for the end.
bool FakeSensor::wait(milliseconds time, int events)
{
    pollfd ends[] = {{stop[0], POLLIN, 0}, {terminal.line(), static_cast<short>(events), 0}};
    // A negative time waits without limit. The result is false only when the pipe has something to
    // tell; true may mean a ready line or that the time is over.
    poll(ends, events ? 2 : 1, static_cast<int>(time.count()));
    return ends[0].revents == 0;
}

void FakeSensor::run()
{
    while (wait(milliseconds(-1), POLLIN))
        hear();
}

void FakeSensor::hear()
{
    // The thread and behave can both get here. The lock lets one finish all its answers before the
    // other starts, while the mutex is free during delays.
    const std::lock_guard turn(answering);
    for (std::vector<Bytes> heard; !(heard = listen()).empty();)
        for (const Bytes& request : heard)
            answer(request);
}

std::vector<Bytes> FakeSensor::listen()
{
    const std::lock_guard lock(mutex);
    uint8_t bytes[4096];
    // Reads until the line has no more, which needs a line that does not block: the mutex is held
    // meanwhile.
    for (ssize_t count; (count = ::read(terminal.line(), bytes, sizeof bytes)) > 0;)
        input.insert(input.end(), bytes, bytes + count);

    std::vector<Bytes> heard;
    while (input.size() >= 4) {
        // Four bytes before the counted part, then the checksum and the end byte.
        const size_t length = input[1] + 6u;
        // Less than 3 would leave no function code after the two addresses, and reply relies on
        // one. Dropping a single byte finds a frame that begins inside the rubbish.
        if (input[0] != 0x68 || input[1] != input[2] || input[3] != 0x68 || input[1] < 3) {
            input.erase(input.begin());
            continue;
        }
        // The rest has not come yet; the beginning stays in input for the next call.
        if (input.size() < length) break;
        const Bytes request(input.begin(), input.begin() + static_cast<ptrdiff_t>(length));
        const Bytes summed(request.begin() + 4, request.end() - 2);
        if (request.back() != 0x16 || request[length - 2] != sum(summed, 0)) {
            input.erase(input.begin());
            continue;
        }
        input.erase(input.begin(), input.begin() + static_cast<ptrdiff_t>(length));
        // Requests to other addresses are taken off the line without an answer or a log entry. The
        // two addresses are cut off here, so from now on byte 0 is the function code.
        if (request[4] == address && request[5] == 1) heard.emplace_back(summed.begin() + 2, summed.end());
    }
    // Logged before answering, so requests that are then ignored or lost show up too.
    log.insert(log.end(), heard.begin(), heard.end());
    return heard;
}

void FakeSensor::answer(const Bytes& request)
{
    Manners now;
    Bytes bytes;
    {
        const std::lock_guard lock(mutex);
        // With spared at 2, the first two matching requests get normal answers and the third is
        // the first to meet the manners. An empty start matches every request.
        if (beginsWith(request, manners.only) && spared++ >= manners.spared) {
            now = manners;
            // The sensor is busy once: only the first request that meets the manners waits this
            // much longer.
            if (spared == manners.spared + 1) now.delay += manners.busy;
        }
        const char fate = fates.empty() ? ' ' : fates.front();
        fates.erase(0, 1);
        // Leaves before reply, so the request changes no setting.
        if (now.silent || fate == '-') return;
        // A prepared answer takes the place of reply, so the request is not carried out.
        if (!nextAnswers.empty()) {
            bytes = nextAnswers.front();
            nextAnswers.erase(nextAnswers.begin());
        } else if (now.listIsOff && request[0] == 0xDA) {
            bytes = frame({0xDA, request.at(1), 0xFF});
        } else {
            bytes = now.refuses ? frame({0xFD, 0x00}) : reply(request);
        }
        // The settings have changed by now and only the answer gets lost.
        if (fate == '~') return;
    }
    // The mutex is free from here on, so tests can go on during a delay. Unplugging ends the delay
    // and drops the answer.
    if (now.delay.count() > 0 && !wait(now.delay, 0)) return;
    send(now.before);
    if (now.piece == 0) {
        send(bytes);
    } else {
        for (size_t first = 0; first < bytes.size(); first += now.piece) {
            const size_t last = std::min(first + now.piece, bytes.size());
            send(Bytes(bytes.begin() + static_cast<ptrdiff_t>(first), bytes.begin() + static_cast<ptrdiff_t>(last)));
            if (!wait(milliseconds(1), 0)) return;
        }
    }
    send(now.after);
}

void FakeSensor::send(const Bytes& bytes)
{
    for (size_t sent = 0; sent < bytes.size();) {
        const ssize_t count = ::write(terminal.line(), bytes.data() + sent, bytes.size() - sent);
        if (count > 0) {
            // The line may take only a part; the loop goes on behind it. When it is full, it is
            // tried again at least once a second until the sensor is unplugged.
            sent += static_cast<size_t>(count);
        } else if (!wait(milliseconds(1000), POLLOUT)) {
            return;
        }
    }
}

Bytes FakeSensor::read(const Bytes& request) const
{
    const auto repeat = request.begin() + static_cast<ptrdiff_t>(request.size() - repeated(request));
    const Bytes start = Bytes{request[0]} + Bytes(repeat, request.end());
    Bytes written = request;
    // D2, D4 and D6 read what D3, D5 and D7 write.
    ++written[0];
    for (auto entry = store.rbegin(); entry != store.rend(); ++entry) {
        const Bytes whole = entry->first + entry->second;
        // An entry needs at least one byte behind the code, or there is no value to give.
        if (whole.size() <= written.size() || !beginsWith(whole, written)) continue;
        Bytes value(whole.begin() + static_cast<ptrdiff_t>(written.size()), whole.end());
        while (value.size() < width(request))
            value.insert(value.begin(), 0);
        return start + value;
    }
    // A setting that nobody has written reads as zeros.
    return start + Bytes(16, 0);
}

// The registers of the chips on the SPI tell their number in the word itself.
void FakeSensor::writeRegister(uint16_t device, uint32_t word)
{
    // Device 1 has the number in the low 5 bits, and the whole word is kept. From device 11 on,
    // the upper half is the number and the lower half the content.
    if (device == 1) registers[{device, word & 0x1F}] = word;
    if (device >= 11) registers[{device, word >> 16}] = word & 0xFFFF;
    if (device != 2) return;
    const uint32_t number = word & 3, channel = word >> 29; // the second register exists once for each channel
    // One word to device 2 goes to devices 2 to 10 alike. Number 0 lands in register 16, number 1
    // with channel 3 in register 19, and 2 or 3 in register 22.
    for (int mixer = 2; mixer <= 10; ++mixer)
        registers[{mixer, number == 0 ? 16 : number == 1 ? 16 + channel : 22}] = word;
}

Bytes FakeSensor::readChip(const Bytes& request) const
{
    const auto content = [this](int device, int number) {
        const auto found = registers.find({device, number});
        // A register that was not written reads as 0.
        return found == registers.end() ? 0 : found->second;
    };
    const uint8_t code = request[2];
    if (code == 0x46 && request.size() == 7) {
        const Bytes place(request.begin() + 3, request.end());
        return Bytes{0xD1} + place + number(0, 2) + number(content(word(request, 3), word(request, 5)), 4);
    }
    // Counts these devices from 1, while the map has them from 11 on.
    if (code == 0x6A && request.size() == 5) return Bytes{0xD1} + number(content(10 + request[3], request[4]), 2);

    // The codes for writing and reading a setting are neighbours.
    Bytes written = request;
    // Below 0x40 the code for reading is one less than that for writing, from there on one more:
    // 0x22 reads what 0x23 wrote, and 0x81 what 0x80 wrote.
    written[2] = static_cast<uint8_t>(code < 0x40 ? code + 1 : code - 1);
    const Bytes start = code <= 0x41 ? Bytes{0xD1, 0xED, code} : Bytes{0xD1};
    for (auto entry = store.rbegin(); entry != store.rend(); ++entry) {
        const Bytes whole = entry->first + entry->second;
        if (whole.size() > written.size() && beginsWith(whole, written))
            return start + Bytes(whole.begin() + static_cast<ptrdiff_t>(written.size()), whole.end());
    }
    return Bytes{0xD1} + Bytes(32, 0);
}

// Two people who walk to and fro before the sensor, and a car behind them.
Bytes FakeSensor::targets(const Bytes& request) const
{
    struct Target
    {
        double range, velocity, angle, signal; // the velocity is above 0 towards the sensor
    };
    const double now = std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
    // Each velocity is the change of its range with the sign turned: 10 + 5 sin(t/4) grows by 1.25
    // cos(t/4), and growing means walking away.
    const Target seen[] = {{10 + 5 * std::sin(now / 4), -1.25 * std::cos(now / 4), -12, 40},
                           {18 + 4 * std::cos(now / 5), 0.8 * std::sin(now / 5), 15, 38},
                           {45, 0, 3, 62}};

    // Without a format byte the value -1 leads to the short form.
    const int format = request.size() > 2 ? request[2] : -1;
    const auto rounded = [](double value) { return static_cast<uint32_t>(std::lround(value)); };
    Bytes list = {0xDA, request.at(1), static_cast<uint8_t>(std::size(seen))};
    for (const Target& target : seen) {
        if (format >= 0x20) {
            // A target takes 14 bytes here and 7 in the short form. Negative numbers keep their
            // low bytes in two's complement: an angle of -12 degrees becomes -1200 in the short
            // form, sent as FB 50.
            list = list + number(rounded(target.signal * 100), 2) + number(rounded(target.velocity * 1000), 4) +
                   number(rounded(target.range * 1e6), 4) + number(rounded(target.angle * 1000), 4);
        } else {
            list = list + number(rounded(target.signal), 1) + number(rounded(target.velocity * 100), 2) +
                   number(rounded(target.range * (product == 2744 || product == 4174 ? 1000 : 100)), 2) +
                   number(rounded(target.angle * 100), 2);
        }
    }
    // Filled up with zeros to the room for 15 targets, 3 + 15 * 14 bytes, while the count still
    // says 3.
    if (format == 0xA0) list.resize(213);
    return format >= 0x20 ? longFrame(list) : frame(list);
}

Bytes FakeSensor::reply(const Bytes& request)
{
    // The caller holds the mutex, so nothing called from here may lock it.
    switch (request[0]) {
    case 0xBC: // a restart
        // A restart loses what was changed in the Ram alone and brings back what was saved.
        copySettings(Eeprom, Ram);
        copyNetworkSettings(Eeprom, Ram);
        return frame({0xBC, 0x00});
    case 0xD2:
    case 0xD4:
    case 0xD6:
        return request.size() < 3 ? frame({0xFD, 0x00}) : frame(read(request));
    case 0xD3:
    case 0xD5:
    case 0xD7: {
        // Built before the address changes, so the answer still comes from the old address. Later
        // requests must use the new one.
        const Bytes answer = frame({request[0]});
        write(request);
        if (request.size() == 4 && beginsWith(request, {0xD3, 0x00, 0x01})) address = request[3];
        return answer;
    }
    case 0xD0:
        return frame(Bytes{0xD0} + text("Zerv-" + std::to_string(product)));
    case 0xD1: {
        if (request == Bytes{0xD1, 0x00, 0x00}) copyNetworkSettings(Eeprom, Ram);
        if (request.size() < 3 || request[1] != 0xED) return frame(Bytes{0xD1} + Bytes(32, 0));
        // Read before the request is stored. Codes for reading are stored too, but bring no value
        // with them.
        const Bytes answer = frame(readChip(request));
        write(request);
        // Kept under 0x80, so that reading with 0x81 finds it.
        if (request[2] == 0x8B) store.back().first[2] = 0x80; // another way to write the same
        if (request[2] == 0x42 && request.size() == 11)
            writeRegister(word(request, 3), uint32_t{word(request, 7)} << 16 | word(request, 9));
        return answer;
    }
    case 0xD8:
        return frame(Bytes{0xD8} + Bytes(8, 0));
    case 0xDA:
        return request.size() < 2 ? frame({0xFD, 0x00}) : targets(request);
    case 0xDB:
        return frame({0xDB, 0, 1, 0, 0, 0, 0});
    case 0xDC:
        return longFrame(Bytes{0xDC, 1, 1} + Bytes(48, 0x80));
    case 0xDD:
        return longFrame(Bytes{0xDD, 1} + Bytes(64, 0));
    case 0xDE:
        return request == Bytes{0xDE, 0x00, 0x01} ? frame(Bytes{0xDE} + Bytes(132, 0)) : frame({0xDE});
    case 0xDF:
        if (request == Bytes{0xDF, 0x00} || request == Bytes{0xDF, 0x01}) reset();
        // 0x03 saves only these settings, 0x02 below only those of the network, and 0x04 and 0x06
        // save both.
        for (const uint8_t saving : {0x03, 0x04, 0x06}) // these settings, alone or with others
            if (request == Bytes{0xDF, saving}) copySettings(Ram, Eeprom);
        for (const uint8_t saving : {0x02, 0x04, 0x06})
            if (request == Bytes{0xDF, saving}) copyNetworkSettings(Ram, Eeprom);
        return frame({0xDF, 0x00});
    case 0xE0:
        if (request.size() > 1) return longFrame(Bytes{0xE0} + Bytes(131082, 0));
        return longFrame(Bytes{0xE0, 2, 1, 2} + Bytes(4, 0) + Bytes(64, 0x10));
    case 0xE1:
        return frame(Bytes{0xE1} + Bytes(24, 0));
    case 0xE2:
        return longFrame(Bytes{0xE2} + Bytes(964, 0));
    default:
        return frame({0xFD, 0x00});
    }
}
