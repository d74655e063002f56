// A sensor made of software on a pseudo terminal. It is written from the frames of the sensor protocol and shares no
// code with the serial API, so that a mistake there shows.
//
// What is written to it (function codes D3, D5, D7) is read back with the same code (D2, D4, D6), and so are the
// settings and registers of its chips (D1 ED). Reads of what it does not know give zeros. What is written to its EEPROM
// is in its RAM, too: network settings from the next start of its acquisition on, others at once. What only its RAM has
// is gone after a restart, unless it was saved.
#pragma once

#include "pseudoterminal.h"

#include <chrono>
#include <cstdint>
#include <map>
#include <mutex>
#include <string>
#include <thread>
#include <utility>
#include <vector>

class FakeSensor
{
public:
    using Bytes = std::vector<uint8_t>;

    explicit FakeSensor(uint16_t product = 3422, uint8_t address = 100);
    ~FakeSensor();

    const std::string& port() const { return terminal.port(); }

    // How it answers from now on. Requests that were sent before still get the old manners.
    struct Manners
    {
        bool silent = false;
        bool refuses = false;
        std::chrono::milliseconds delay{0}; // before the answer
        size_t piece = 0;                   // bytes sent at a time, all at once for 0
        Bytes before{}, after{};            // noise around the answer
        Bytes only{};                       // to requests that begin so; to others as ever
        size_t spared = 0;                  // so many of them are still answered as ever
        std::chrono::milliseconds busy{0};  // longer before the first answer
        bool listIsOff = false;             // the target list
    };
    void behave(const Manners& manners);

    // Gives the next requests these answers, one after the other: a payload that begins with the function code, or all
    // the bytes that go out on the line.
    void answerNext(const Bytes& payload);
    void answerNextWithLine(const Bytes& line);

    // What becomes of the next requests, a character for each: '-' for one that is not heard, '~' for one that is
    // obeyed and whose answer gets lost. Any other is answered as ever.
    void lose(const std::string& next);

    // Another sensor of the same model takes its place: from now on it has the settings that the other one has now.
    void become(const FakeSensor& other);

    // The payloads of the requests since the last call, from the function code on.
    std::vector<Bytes> requests();

    // Takes the device away, as if the cable was pulled.
    void unplug();

    // The frames that it sends.
    Bytes frame(const Bytes& payload) const;     // with a length byte, up to 253 bytes
    Bytes longFrame(const Bytes& payload) const; // of any length

private:
    void run();
    void hear();                                           // answers all that came
    std::vector<Bytes> listen();                           // the requests that came, which are then in the log
    bool wait(std::chrono::milliseconds time, int events); // false when the fake is to end
    void answer(const Bytes& payload);
    void send(const Bytes& line);
    Bytes reply(const Bytes& request); // all bytes on the line
    Bytes read(const Bytes& request) const;
    Bytes readChip(const Bytes& request) const;
    void writeRegister(uint16_t device, uint32_t word);
    Bytes targets(const Bytes& request) const;
    void reset();
    void write(const Bytes& request);
    void copySettings(uint8_t from, uint8_t to);
    void copyNetworkSettings(uint8_t from, uint8_t to);

    const uint16_t product;
    uint8_t address;
    PseudoTerminal terminal;
    int stop[2];

    std::mutex answering; // one after the other; taken first

    mutable std::mutex mutex; // guards all below
    Bytes input;
    Manners manners;
    size_t spared = 0;
    std::string fates; // of the next requests
    std::vector<Bytes> nextAnswers;
    std::vector<Bytes> log;
    std::vector<std::pair<Bytes, Bytes>> store;        // code and value, the latest last
    std::map<std::pair<int, int>, uint32_t> registers; // by SPI device and number
    std::thread thread;
};
