/*
 * Plays a sensor's boot loader and application on a terminal, with the flash kept in memory. Its
 * thread gathers bytes into blocks in run(); handle() names and counts each block and applies the
 * faults set for it, and answerTo() carries it out as the mode allows. New firmware needs a fixed
 * order: erase a sector, open it, send its pages, close it, check ranges, then commit. A mutex
 * guards what the thread shares with the queries that tests call.
 */
#include "fake_bootloader.h"

#include <algorithm>
#include <cerrno>
#include <poll.h>
#include <sstream>
#include <stdexcept>
#include <system_error>
#include <unistd.h>
#include <utility>

using namespace std::chrono_literals;

namespace {

constexpr uint8_t Accepted = 0x55, BlockTypeError = 0xF4, NotStarted = 0xF6, NotValid = 0xF7, NotProgrammed = 0xFA,
                  BadAddress = 0xFC, BadChecksum = 0xFD, BadMode = 0xFE;
constexpr uint32_t PageSize = 256;

// Reads four bytes, highest first; the caller makes sure that they are there.
uint32_t number(const std::vector<uint8_t>& bytes, size_t at)
{
    return uint32_t{bytes[at]} << 24 | uint32_t{bytes[at + 1]} << 16 | uint32_t{bytes[at + 2]} << 8 | bytes[at + 3];
}

// The byte at the end position isn't included.
uint8_t exclusiveOr(const std::vector<uint8_t>& bytes, size_t from, size_t to)
{
    uint8_t sum = 0;
    while (from < to)
        sum ^= bytes[from++];
    return sum;
}

std::vector<uint8_t> text(const char* text, char end = '\0')
{
    const std::string string = text;
    std::vector<uint8_t> bytes(string.begin(), string.end());
    bytes.push_back(static_cast<uint8_t>(end));
    return bytes;
}

} // namespace

FakeBootloader::FakeBootloader(Settings wanted) : settings(std::move(wanted)), valid(settings.hasApplication)
{
    const auto addBank = [this](uint32_t base, uint32_t kiB) {
        // Old content is 0xA5 and no page counts as erased, so nothing can be programmed before an
        // erase.
        banks.push_back({base, Bytes(kiB * 1024, 0xA5), std::vector<bool>(kiB * 1024 / PageSize)});
    };
    if (settings.derivative == 26) {
        addBank(0x80000000, 1024);
        addBank(0x80100000, 1536);
        addBank(0xAF000000, 96);
    } else {
        // 8192 KiB make four banks of 2 MiB, 4096 KiB make two, at 0x80000000 and 0x80200000.
        for (int bank = 0; bank < settings.flashSizeKiB / 2048; ++bank)
            addBank(0x80000000 + bank * 0x200000, 2048);
        addBank(0xAF000000, 768);
    }

    // Started last, because run() uses the banks at once.
    thread = std::thread([this] { run(); });
}

FakeBootloader::~FakeBootloader()
{
    // run() looks at this between two polls, so joining may have to wait for a poll or an answer
    // to end.
    ending = true;
    thread.join();
}

void FakeBootloader::run()
{
    Bytes input;
    Clock::time_point began;
    while (!ending && terminal.line() >= 0) {
        pollfd wait{terminal.line(), POLLIN, 0};
        const bool idle = poll(&wait, 1, babbling ? 1 : 50) == 0;
        if (babbling) send(Bytes(16, 0x42));
        // A pause on the line ends a block that is still incomplete, so the next byte starts a new
        // one. While babbling, 1 ms of silence is enough instead of 50.
        if (idle) {
            input.clear(); // half a block
            continue;
        }
        uint8_t buffer[512];
        const ssize_t size = read(terminal.line(), buffer, sizeof buffer);
        if (size <= 0) continue;
        if (input.empty()) {
            began = Clock::now();
            const std::lock_guard<std::mutex> lock(mutex);
            if (!heldBack.empty()) {
                // Taken before send() moves lineFree on, while it still holds the time at which
                // the last sending was over.
                const Clock::time_point answered = lineFree;
                // A late answer goes out a second time as the next block begins, where it can be
                // taken for the answer to that block. The exchange empties it, so this happens
                // once.
                send(std::exchange(heldBack, {}));
                moved.late = std::max(moved.late, Clock::now() - answered);
            }
        }
        input.insert(input.end(), buffer, buffer + size);

        // The first byte alone decides the length: pages have 264 bytes, everything else 16.
        const size_t length = input[0] == 1 ? 264 : 16;
        if (input.size() < length) continue;
        const Bytes block(input.begin(), input.begin() + length);
        // Bytes that came behind the block are dropped with it, so a sender has to await the
        // answer before its next block.
        input.clear();
        // Counted from the first byte, so the answer can't leave before the block would have
        // passed a real line at this speed.
        lineFree = began + timeOnLine(length);

        // Held until the block is dealt with, pauses for erasing and restarting included; queries
        // from tests wait that long.
        const std::lock_guard<std::mutex> lock(mutex);
        moved.bytes += length;
        handle(block);
    }
}

std::chrono::microseconds FakeBootloader::timeOnLine(size_t bytes) const
{
    // A byte takes ten bits on the line: a page of 264 bytes at 115200 baud takes 22916 µs.
    // Without a baud rate no time passes.
    return std::chrono::microseconds(settings.baud ? bytes * 10 * 1000000 / settings.baud : 0);
}

void FakeBootloader::send(const Bytes& bytes)
{
    // Starts when the line is free, or now if that is later, and returns when the last byte would
    // have left.
    lineFree = std::max(lineFree, Clock::now()) + timeOnLine(bytes.size());
    std::this_thread::sleep_until(lineFree);
    moved.bytes += bytes.size();
    // A terminal that takes no more at the moment loses these bytes, as a line without a listener
    // does.
    if (write(terminal.line(), bytes.data(), bytes.size()) < 0 && errno != EAGAIN)
        throw std::system_error(errno, std::generic_category(), "answer");
}

std::string FakeBootloader::nameOf(const Bytes& block) const
{
    const Bytes enter{0x68, 0x0A, 0x0A, 0x68, 0x64, 0x01, 0xDE, 0xFF, 0xFF, 0, 0, 0, 0, 0, 0x41, 0x16};
    if (block == enter) return "enter";
    if (block[0] == 1) return block[1] == 1 ? "page" : "unknown";
    if (block[0] == 2) return "end";
    if (block[0] != 0) return "unknown";
    switch (block[1]) {
    case 0x00:
        return "header";
    case 0x02:
        return "start";
    case 0x03:
        return "erase";
    case 0x10:
        if (block[2] == 0) return "information";
        if (block[2] == 6) return "commit";
        // Both blocks begin alike. Twelve zero bytes mean a reset; otherwise they hold the first
        // address, the last address and the checksum.
        if (block[2] == 2) return std::count(block.begin() + 3, block.begin() + 15, 0) == 12 ? "reset" : "checksum";
    }
    return "unknown";
}

// A fault is given as "lose page 3 2": the third and fourth page are hit. Without numbers it hits
// the first block of that name only. The first line that fits wins.
std::string FakeBootloader::faultAt(const std::string& block)
{
    for (const std::string& line : settings.faults) {
        std::istringstream words(line);
        std::string fault, where;
        int first = 1, times = 1;
        words >> fault >> where >> first >> times;
        if (where == block && counts[block] >= first && counts[block] < first + times) return fault;
    }
    return {};
}

void FakeBootloader::handle(const Bytes& block)
{
    const std::string name = nameOf(block);
    // Counted before the faults are looked up, so the first block of a name is number 1, and
    // ignored blocks count as well.
    ++counts[name];
    const std::string fault = faultAt(name);
    if (fault == "vanish") return terminal.unplug();
    if (fault == "babble") babbling = true;
    // An ignored or refused block changes nothing in the flash. A lost answer differs: the block
    // has been carried out by then, and a sender that repeats it meets the new state.
    if (fault == "ignore" || babbling) return;
    if (fault == "refuse") return send({NotProgrammed});

    Bytes answer = answerTo(name, block);
    if (answer.empty() || fault == "lose") return;
    if (fault == "double") answer.insert(answer.end(), answer.begin(), answer.end());
    if (fault == "garble") answer[0] ^= 0x21;
    if (fault == "fill") answer.insert(answer.begin(), 0xFF);
    send(answer);
    if (fault == "late") heldBack = answer;
    // Only the enter block that ends the application gets here in this mode, so the restart
    // follows its answer once.
    if (mode == Mode::Leaving) restart();
}

// The pin is open for a moment, which looks like a byte; then the boot loader names itself.
void FakeBootloader::restart()
{
    send({0xFF});
    std::this_thread::sleep_for(settings.restartTime);
    send(settings.derivative == 26       ? text("Zerv-3422_FBL")
         : settings.flashSizeKiB == 8192 ? text("TC29x_8MB_FBL")
                                         : text("TC29x_4MB_FBL", '!'));
    send(valid ? text("applValid_start_in_5s") : text("applInValid"));
    // Set after the texts are out, so the five seconds run from the announcement.
    leavingSince = Clock::now();
}

FakeBootloader::Bytes FakeBootloader::answerTo(const std::string& name, const Bytes& block)
{
    // Checked only when a block arrives, so the mode stays Leaving until then even if the time is
    // over. Without a valid application it waits for an enter block without limit.
    if (mode == Mode::Leaving && valid && Clock::now() - leavingSince > 5s) mode = Mode::Application;
    if (mode == Mode::Application) {
        if (name != "enter") return {};
        mode = Mode::Leaving;
        return {0x68, 0x03, 0x03, 0x68, 0x01, 0x64, 0xDE, 0x43, 0x16};
    }
    if (name == "enter") {
        mode = Mode::Bootloader;
        return {Accepted};
    }
    // During the restart anything but an enter block goes unanswered.
    if (mode != Mode::Bootloader) return {};
    if (name == "unknown") return {BlockTypeError};
    // The checksum covers everything between the first byte and the last, which holds it.
    if (exclusiveOr(block, 1, block.size() - 1) != block.back()) return {BadChecksum};

    if (name == "information") {
        const int version = settings.derivative == 26 ? 2 : 3;
        Bytes answer;
        // Five words of 16 bits, high byte first, and their checksum make 11 bytes; 4096 KiB goes
        // out as 10 00.
        for (int word : {1, 3, version, settings.derivative, settings.flashSizeKiB}) {
            answer.push_back(static_cast<uint8_t>(word >> 8));
            answer.push_back(static_cast<uint8_t>(word));
        }
        answer.push_back(exclusiveOr(answer, 0, answer.size()));
        return answer;
    }
    if (name == "erase") return {erase(number(block, 2), number(block, 6))};
    if (name == "header") return {openSector(number(block, 2), number(block, 6))};
    if (name == "page") return {program(block)};
    if (name == "end") {
        // Zero means that no sector is open, which works because no bank begins below 0x80000000.
        nextPage = 0;
        return {Accepted};
    }
    if (name == "checksum") return {checkRange(number(block, 3), number(block, 7), number(block, 11))};
    if (name == "reset") {
        checkedRanges.clear();
        return {Accepted};
    }
    if (name == "commit") return {commit()};
    // Only "start" is left at this point.
    if (!valid) return {NotStarted};
    mode = Mode::Application;
    return {Accepted};
}

FakeBootloader::Sector FakeBootloader::sectorAt(uint32_t address)
{
    for (Bank& bank : banks) {
        if (address < bank.base || address - bank.base >= bank.bytes.size()) continue;
        // The sectors grow with the distance from the bank's base. 0x80024000 lies 144 KiB in, so
        // its sector has 32 KiB and starts at 0x80020000. An address outside the banks gives a
        // sector without a bank.
        const uint32_t kiB = (address - bank.base) / 1024;
        const uint32_t size = 1024 * (bank.base == 0xAF000000 ? 8
                                      : kiB < 128             ? 16
                                      : kiB < 384             ? 32
                                      : kiB < 640             ? 64
                                      : kiB < 1024            ? 128
                                                              : 256);
        return {&bank, address - (address - bank.base) % size, size};
    }
    return {};
}

uint8_t FakeBootloader::erase(uint32_t start, uint32_t size)
{
    const Sector sector = sectorAt(start);
    if (!sector.bank || sector.start != start || sector.size != size) return BadAddress;
    if (nextPage) return BadMode;
    std::this_thread::sleep_for(settings.eraseTime);
    moved.erasing += settings.eraseTime;
    // Any erase makes the application invalid and voids earlier checks; only a commit makes it
    // valid again.
    valid = false;
    checkedRanges.clear();
    std::fill_n(sector.bank->bytes.begin() + (start - sector.bank->base), size, 0xFF);
    std::fill_n(sector.bank->erased.begin() + (start - sector.bank->base) / PageSize, size / PageSize, true);
    return Accepted;
}

uint8_t FakeBootloader::openSector(uint32_t address, uint32_t size)
{
    // The address may be any page within the sector, but the size has to be that of the whole
    // sector.
    const Sector sector = sectorAt(address);
    if (!sector.bank || sector.size != size || address % PageSize) return BadAddress;
    if (nextPage) return BadMode;
    nextPage = address;
    sectorEnd = sector.start + size;
    return Accepted;
}

uint8_t FakeBootloader::program(const Bytes& block)
{
    if (!nextPage) return BadMode;
    // Has to come before the bank is looked up: behind the last sector of a bank the address may
    // belong to none.
    if (nextPage == sectorEnd) return BadAddress;
    Bank& bank = *sectorAt(nextPage).bank;
    const uint32_t offset = nextPage - bank.base;
    if (!bank.erased[offset / PageSize]) return NotProgrammed;
    std::copy_n(block.begin() + 2, PageSize, bank.bytes.begin() + offset);
    // Each page can be written once after an erase.
    bank.erased[offset / PageSize] = false;
    nextPage += PageSize;
    return Accepted;
}

uint8_t FakeBootloader::checkRange(uint32_t first, uint32_t last, uint32_t checksum)
{
    const Sector sector = sectorAt(first);
    // A range may span several sectors but has to stay within one bank; its last byte is included.
    if (!sector.bank || sectorAt(last).bank != sector.bank || last < first) return BadAddress;
    uint32_t crc = 0;
    for (uint32_t i = first - sector.bank->base; i <= last - sector.bank->base; ++i) {
        // The two bytes of each 16-bit word are swapped: offsets 0, 1, 2, 3 are taken as 1, 0, 3,
        // 2. The CRC has 16 bits, the polynomial 0x1021 and starts at zero.
        crc ^= uint32_t{sector.bank->bytes[i ^ 1]} << 8;
        for (int bit = 0; bit < 8; ++bit)
            crc = crc & 0x8000 ? (crc << 1 ^ 0x1021) & 0xFFFF : crc << 1;
    }
    if (crc != checksum) return BadChecksum;
    checkedRanges.push_back({first, last});
    return Accepted;
}

// Takes the firmware as valid when there is some, and no page of it was left erased.
uint8_t FakeBootloader::commit()
{
    // At least one range has to be checked since the last erase or reset, and the sector has to be
    // closed by an end block.
    if (nextPage || checkedRanges.empty()) return NotValid;
    for (const Bank& bank : banks) {
        if (std::count(bank.erased.begin(), bank.erased.end(), true)) return NotValid;
    }
    valid = true;
    return Accepted;
}

bool FakeBootloader::applicationRuns() const
{
    const std::lock_guard<std::mutex> lock(mutex);
    return mode == Mode::Application;
}

bool FakeBootloader::applicationIsValid() const
{
    const std::lock_guard<std::mutex> lock(mutex);
    return valid;
}

std::vector<uint8_t> FakeBootloader::flash(uint32_t address, uint32_t size) const
{
    const std::lock_guard<std::mutex> lock(mutex);
    for (const Bank& bank : banks) {
        // The range has to lie within one bank; one that runs over its end throws like an unknown
        // address.
        if (address < bank.base || address - bank.base + size > bank.bytes.size()) continue;
        const auto begin = bank.bytes.begin() + (address - bank.base);
        return {begin, begin + size};
    }
    throw std::out_of_range("no flash at this address");
}

int FakeBootloader::seen(const std::string& block) const
{
    const std::lock_guard<std::mutex> lock(mutex);
    const auto count = counts.find(block);
    // Looked up with find(), so asking for a block that never came gives 0 and adds no entry.
    return count == counts.end() ? 0 : count->second;
}

FakeBootloader::Line FakeBootloader::line() const
{
    const std::lock_guard<std::mutex> lock(mutex);
    return moved;
}
