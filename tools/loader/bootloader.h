// The serial protocol of the boot loader in the sensors' controllers.
//
// The sensor's application hands over to the boot loader when it gets the enter telegram. From then on the loader sends
// blocks, and the boot loader answers each with one byte. All fields are big-endian.
//
// Every operation returns 0 or a code of errors.h. What no further attempt can mend is thrown: EndlessInput, and
// boost::system::system_error when the port went away.
#pragma once

#include "errors.h"
#include "serialport.h"

#include <chrono>
#include <cstdint>
#include <vector>

struct BootloaderInfo
{
    int word0;
    int word1;
    int bootloaderVersion;
    int derivative;   // 26: TC26x, 29: TC29x
    int flashSizeKiB; // 4096 or 8192 in a TC29x
};

struct EndlessInput // the line does not fall silent
{};

class Bootloader
{
public:
    static constexpr uint32_t PageSize = 256;

    explicit Bootloader(SerialPort& port);

    int enterBootloader(int derivative);
    const BootloaderInfo& info() const { return details; }

    int eraseSector(uint32_t start, uint32_t size);
    // The pages that follow go to `address` and behind it, until the end of transmission.
    int startProgramming(uint32_t address, uint32_t sectorSize);
    int sendDataBlock(const uint8_t* page);
    int sendEndOfTransmission();

    int sendChecksumRange(uint16_t checksum, uint32_t first, uint32_t last);
    int resetChecksums();
    int commitChecksums();
    int startApplication();

    // False from the first erase until the checksums are committed: the sensor has no firmware that it could start.
    bool firmwareComplete() const { return complete; }

    // Discards what still arrives, or a late or doubled answer counts for the next block.
    void drain(std::chrono::milliseconds quiet = std::chrono::milliseconds(500));

private:
    struct Pace;

    int exchange(const std::vector<uint8_t>& block, std::chrono::milliseconds gap, std::chrono::milliseconds timeout);
    int awaitAnswer(std::chrono::milliseconds timeout, int resultOfNone = NoAnswer);
    int checkAnswerByte(uint8_t answer) const;
    int readRecord(std::vector<uint8_t>& record, std::size_t size);
    int readBootloaderInfo(int derivative);

    SerialPort& port;
    BootloaderInfo details{};
    bool complete = true;
    const Pace* pace;
    int pagesAtLineSpeed = 0; // one after the other
};
