#include "bootloader.h"

#include "errors.h"

#include <algorithm>
#include <functional>
#include <numeric>
#include <string>

using namespace std::chrono_literals;
using std::chrono::milliseconds;
using std::chrono::steady_clock;
using Bytes = std::vector<uint8_t>;

namespace {

constexpr int Invalid = -1; // the class of a byte that is no answer

constexpr auto NextByte = 500ms;
constexpr auto Answer = 3000ms;
constexpr auto EraseAnswer = 5800ms;
constexpr auto ChecksumAnswer = 4000ms;

// Bounds the loops that go on while the sensor sends.
class Patience
{
public:
    void check() const
    {
        if (steady_clock::now() > end) throw EndlessInput();
    }

private:
    steady_clock::time_point end = steady_clock::now() + 10s;
};

const Bytes EnterTelegram{0x68, 0x0A, 0x0A, 0x68, 0x64, 0x01, 0xDE, 0xFF, 0xFF, 0, 0, 0, 0, 0, 0x41, 0x16};
const Bytes Acknowledgement{0x68, 0x03, 0x03, 0x68, 0x01, 0x64, 0xDE, 0x43, 0x16};

enum HeaderMode : uint8_t
{
    Program = 0x00,
    StartApplication = 0x02,
    Erase = 0x03,
    Service = 0x10
};
enum ServiceMode : uint8_t
{
    Information = 0x00,
    ChecksumRange = 0x02,
    CommitChecksums = 0x06
};

void put32(Bytes& block, std::size_t position, uint32_t value)
{
    for (int shift = 24; shift >= 0; shift -= 8)
        block[position++] = static_cast<uint8_t>(value >> shift);
}

uint8_t checkByte(Bytes::const_iterator begin, Bytes::const_iterator end)
{
    return std::accumulate(begin, end, uint8_t{0}, std::bit_xor<uint8_t>());
}

Bytes sealed(Bytes block)
{
    block.back() = checkByte(block.begin() + 1, block.end() - 1);
    return block;
}

Bytes headerBlock(HeaderMode mode, uint32_t address = 0, uint32_t size = 0)
{
    Bytes block(16);
    block[1] = mode;
    put32(block, 2, address);
    put32(block, 6, size);
    return sealed(block);
}

Bytes serviceBlock(ServiceMode mode, uint32_t first = 0, uint32_t last = 0, uint32_t checksum = 0)
{
    Bytes block(16);
    block[1] = Service;
    block[2] = mode;
    put32(block, 3, first);
    put32(block, 7, last);
    put32(block, 11, checksum);
    return sealed(block);
}

Bytes dataBlock(const uint8_t* page)
{
    Bytes block(264);
    block[0] = 1;
    block[1] = 1;
    std::copy_n(page, Bootloader::PageSize, block.begin() + 2);
    return sealed(block);
}

bool isText(const Bytes& record, const std::string& text) // with its zero byte
{
    return record == Bytes(text.c_str(), text.c_str() + text.size() + 1);
}

bool isIdentificationOf(int derivative, const Bytes& record)
{
    if (derivative == 26) return isText(record, "Zerv-3422_FBL");
    const std::string smallFlash = "TC29x_4MB_FBL"; // its last byte is not a zero everywhere
    return isText(record, "TC29x_8MB_FBL") || std::equal(smallFlash.begin(), smallFlash.end(), record.begin());
}

} // namespace

// How long the line is quiet between an answer and the next block. An answer says that the boot loader is ready, so the
// gaps are short until something fails; the long ones are those that every boot loader is known to get on with.
struct Bootloader::Pace
{
    milliseconds page;
    milliseconds header;
    milliseconds service;

    static const Pace Brisk, Careful;
};
const Bootloader::Pace Bootloader::Pace::Brisk{5ms, 10ms, 100ms};
const Bootloader::Pace Bootloader::Pace::Careful{30ms, 50ms, 1500ms};

Bootloader::Bootloader(SerialPort& port) : port(port), pace(&Pace::Brisk) {}

void Bootloader::drain(milliseconds quiet)
{
    const Patience patience;
    uint8_t rest[64];
    while (port.readBytes(rest, sizeof rest, quiet) > 0)
        patience.check();
}

int Bootloader::checkAnswerByte(uint8_t answer) const
{
    if (answer == 0x55) return NoError;
    if (answer >= UnknownCommand && answer <= InvalidMode) return answer;
    const int firstNewVersion = details.derivative == 26 ? 2 : 3;
    const bool isNew = details.word0 != 0 && details.bootloaderVersion >= firstNewVersion;
    return answer == (isNew ? BlockTypeError : OldBlockTypeError) ? answer : Invalid;
}

int Bootloader::awaitAnswer(milliseconds timeout, int resultOfNone)
{
    const Patience patience;
    int result = resultOfNone;
    uint8_t answer;
    // Noise and fillers may stand before the answer.
    for (auto wait = timeout; port.readBytes(&answer, 1, wait) == 1; wait = NextByte) {
        result = checkAnswerByte(answer);
        if (result != Invalid && result != OldBlockTypeError) break;
        patience.check();
    }
    if (result) pace = &Pace::Careful;
    return result == Invalid ? InvalidAnswer : result;
}

int Bootloader::exchange(const Bytes& block, milliseconds gap, milliseconds timeout)
{
    drain(gap);
    port.writeBlock(block);
    return awaitAnswer(timeout);
}

// Reads up to `size` bytes; each 0xFF before the first one is a filler, such as a restarting controller causes.
int Bootloader::readRecord(Bytes& record, std::size_t size)
{
    const Patience patience;
    record.assign(size, 0);
    if (port.readBytes(&record[0], 1, Answer) == 0) return NoAnswer;
    while (record[0] == 0xFF) {
        if (port.readBytes(&record[0], 1, Answer) == 0) return OldBlockTypeError;
        patience.check();
    }
    record.resize(1 + port.readBytes(&record[1], size - 1, NextByte));
    return NoError;
}

int Bootloader::enterBootloader(int derivative)
{
    details = {0, 3, 0, derivative, 0};
    Bytes record;

    drain();
    port.writeBlock(EnterTelegram);
    if (const int error = readRecord(record, Acknowledgement.size())) return error;
    if (record.size() < Acknowledgement.size()) { // the boot loader runs already
        return checkAnswerByte(record[0]) == Invalid ? InvalidAnswer : readBootloaderInfo(derivative);
    }
    if (record != Acknowledgement) return InvalidAnswer;

    if (const int error = readRecord(record, 14)) return error;
    if (record.size() != 14) return InvalidAnswer;
    if (!isIdentificationOf(derivative, record)) return DeviceMismatch;

    if (const int error = readRecord(record, 22)) return error;
    if (!isText(record, "applValid_start_in_5s") && !isText(record, "applInValid")) return InvalidAnswer;

    if (const int error = exchange(EnterTelegram, pace->header, Answer)) return error;
    return readBootloaderInfo(derivative);
}

int Bootloader::readBootloaderInfo(int derivative)
{
    drain(pace->header);
    port.writeBlock(serviceBlock(Information));
    Bytes record;
    if (const int error = readRecord(record, 11)) return error;
    if (record.size() != 11 || checkByte(record.begin(), record.end()) != 0) return InvalidAnswer;

    const auto word = [&](int position) { return record[position] << 8 | record[position + 1]; };
    details = {word(0), word(2), word(4), word(6), word(8)};
    return details.derivative == derivative ? NoError : DeviceMismatch;
}

int Bootloader::eraseSector(uint32_t start, uint32_t size)
{
    complete = false;
    const int error = exchange(headerBlock(Erase, start, size), pace->header, EraseAnswer);
    drain(30ms);
    return error;
}

int Bootloader::startProgramming(uint32_t address, uint32_t sectorSize)
{
    const int error = exchange(headerBlock(Program, address, sectorSize), pace->header, Answer);
    drain(30ms);
    return error;
}

// A page is on the line for 23 ms. What comes before that is not its answer, but a doubled one that a USB converter
// held back; it counts only when no other comes, for then this program was late. The answers of virtual ports come at
// once, so the first pages show which kind the port is.
int Bootloader::sendDataBlock(const uint8_t* page)
{
    constexpr auto OnItsWay = 15ms;
    constexpr auto OtherAnswer = 100ms;
    drain(pace->page);
    const auto start = steady_clock::now();
    port.writeBlock(dataBlock(page));

    uint8_t early[16];
    const std::size_t count = pagesAtLineSpeed < 8 ? 0 : port.readBytes(early, sizeof early, OnItsWay);
    const int error = count == 0 ? awaitAnswer(Answer) : awaitAnswer(OtherAnswer, checkAnswerByte(early[count - 1]));
    const auto time = steady_clock::now() - start;
    const bool atLineSpeed = time >= OnItsWay && (count == 0 || time < OnItsWay + OtherAnswer);
    pagesAtLineSpeed = atLineSpeed ? pagesAtLineSpeed + 1 : 0;
    return error;
}

int Bootloader::sendEndOfTransmission()
{
    Bytes block(16);
    block[0] = 2;
    return exchange(block, pace->header, Answer);
}

int Bootloader::sendChecksumRange(uint16_t checksum, uint32_t first, uint32_t last)
{
    return exchange(serviceBlock(ChecksumRange, first, last, checksum), pace->service, ChecksumAnswer);
}

int Bootloader::resetChecksums() { return exchange(serviceBlock(ChecksumRange), pace->service, ChecksumAnswer); }

int Bootloader::commitChecksums()
{
    const int error = exchange(serviceBlock(CommitChecksums), pace->service, ChecksumAnswer);
    if (!error) complete = true;
    return error;
}

// Keeps a long gap in any case, for there is no second attempt.
int Bootloader::startApplication()
{
    return exchange(headerBlock(StartApplication), std::max<milliseconds>(pace->service, 550ms), Answer);
}
