// The open ports and the exchange of one request and its answer on one of them.
#pragma once

#include "commandAuxiliary.h"
#include "fairmutex.h"
#include "zervlink.h"

#include <chrono>
#include <map>
#include <memory>
#include <string>
#include <unordered_map>

constexpr uint16_t UnregisteredProduct = 2741; // what a sensor counts as before it is registered

struct sensorInfo
{
    ZervModulation modulation;
    uint16_t productCode;
};

// One open port. Whoever uses it holds handleMutex.
class ZervHandleIntern
{
public:
    explicit ZervHandleIntern(std::string name);
    ~ZervHandleIntern(); // lets go of a port that was not closed

    // Opens the port with 8 data bits, no parity, one stop bit and no flow control.
    int open(ZervBaudrate baudrate);
    int close();

    // Sends the request and leaves the sensor's answer, or its refusal, in answer. Nothing takes longer than timeout,
    // unless an earlier request had no answer: only then the sensor is asked first whether it answers again.
    int sendAndReadCommand(const Frame& request, uint32_t timeout);

    // What the sensor may still answer; 0 for nothing, as when it has restarted.
    uint8_t lateAnswer(uint8_t address) { return unanswered[address].code; }
    void expectLateAnswer(uint8_t address, uint8_t code) { unanswered[address] = {code}; }

    const std::string portName;
    FairMutex handleMutex;
    std::unordered_map<int, sensorInfo> sensors; // by address
    Frame answer;

private:
    using Deadline = std::chrono::steady_clock::time_point;

    // Answers look alike: one that comes after its time-out must not be taken for that to the next request.
    struct Unanswered
    {
        uint8_t code = 0;     // of the request that had no answer, 0 when there is none
        bool isAsked = false; // the question behind it had none either
    };

    int ask(Unanswered& earlier, uint8_t address, std::chrono::milliseconds time);
    int tryOut(Unanswered& earlier, const Frame& request, std::chrono::milliseconds time);
    int exchange(const Frame& request, Deadline deadline, bool isQuestion = false);
    int send(const Frame& request, Deadline deadline);
    int receive(const Frame& request, Deadline deadline, bool isQuestion = false);

    struct Line;
    const std::unique_ptr<Line> line;
    std::unordered_map<int, Unanswered> unanswered; // by address
};

// A handle is a number in a pointer's clothes that is never used again, so that a closed one is told from every other.
class Ports
{
public:
    int initComPort(ZervHandle** handle, const std::string& portName, ZervBaudrate baudrate);
    int exitComPort(ZervHandle* handle);
    int exitSystem(ZervHandle* handle, uint8_t address);

    // Null when the handle belongs to no open port.
    std::shared_ptr<ZervHandleIntern> find(ZervHandle* handle) const;

    // At the end of the program, or of the library in it. Leaves out the ports that a thread still uses.
    void letGo();

private:
    mutable FairMutex tableLock;
    std::map<ZervHandle*, std::shared_ptr<ZervHandleIntern>> handleTable;
    uintptr_t lastHandle = 0;
};
