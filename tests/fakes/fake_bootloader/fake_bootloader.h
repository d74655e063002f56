// A sensor's controller on a pseudo terminal: its application, which hands over to the boot loader, and the boot loader
// with a model of the flash. It is strict: a sector must be erased before it is programmed, and closed behind that.
#pragma once

#include "pseudoterminal.h"

#include <atomic>
#include <chrono>
#include <cstdint>
#include <map>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

class FakeBootloader
{
public:
    struct Settings
    {
        int derivative = 26;     // 26: TC26x, 29: TC29x
        int flashSizeKiB = 2560; // 2560 in a TC26x, 4096 or 8192 in a TC29x
        bool hasApplication = true;
        int baud = 0; // 0: as fast as the pseudo terminal
        std::chrono::milliseconds eraseTime{0};
        std::chrono::milliseconds restartTime{0}; // from the application to the boot loader

        // What goes wrong, as "<fault> <block> [<first> [<times>]]", for example "lose page 3": the answer to the third
        // page is lost.
        //   faults: lose (the answer), ignore (the block), refuse, double, garble, fill (0xFF before the answer),
        //           late (a doubled answer that comes when the next block begins), vanish (the port), babble
        //           (endlessly)
        //   blocks: enter, information, erase, header, page, end, checksum, reset, commit, start
        std::vector<std::string> faults;
    };

    explicit FakeBootloader(Settings settings);
    ~FakeBootloader();

    const std::string& port() const { return terminal.port(); }

    bool applicationRuns() const;
    bool applicationIsValid() const;
    std::vector<uint8_t> flash(uint32_t address, uint32_t size) const;
    int seen(const std::string& block) const; // how many of these blocks came

    struct Line
    {
        uint64_t bytes = 0; // both ways
        std::chrono::steady_clock::duration erasing{};
        std::chrono::steady_clock::duration late{}; // the longest from an answer to the doubled one
    };
    Line line() const;

private:
    using Bytes = std::vector<uint8_t>;
    using Clock = std::chrono::steady_clock;

    struct Bank
    {
        uint32_t base;
        Bytes bytes;
        std::vector<bool> erased; // by page
    };
    struct Sector
    {
        Bank* bank;
        uint32_t start;
        uint32_t size;
    };
    struct Range
    {
        uint32_t first;
        uint32_t last;
    };
    enum class Mode
    {
        Application,
        Leaving,
        Bootloader
    };

    void run();
    void handle(const Bytes& block);
    void restart();
    std::string nameOf(const Bytes& block) const;
    std::string faultAt(const std::string& block);
    Bytes answerTo(const std::string& name, const Bytes& block);
    uint8_t erase(uint32_t start, uint32_t size);
    uint8_t openSector(uint32_t address, uint32_t size);
    uint8_t program(const Bytes& block);
    uint8_t checkRange(uint32_t first, uint32_t last, uint32_t checksum);
    uint8_t commit();
    Sector sectorAt(uint32_t address);
    std::chrono::microseconds timeOnLine(size_t bytes) const;
    void send(const Bytes& bytes);

    const Settings settings;
    PseudoTerminal terminal;
    std::atomic<bool> ending{false};

    mutable std::mutex mutex; // guards all below
    Mode mode = Mode::Application;
    Clock::time_point leavingSince{};
    bool valid;
    bool babbling = false;
    std::vector<Bank> banks;
    std::vector<Range> checkedRanges;
    uint32_t nextPage = 0; // 0: no sector is open
    uint32_t sectorEnd = 0;
    std::map<std::string, int> counts;
    Line moved;
    Clock::time_point lineFree{};
    Bytes heldBack;

    std::thread thread;
};
