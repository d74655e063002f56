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

// One open port. Whoever uses it holds handleLock.
class ZervHandleIntern
{
public:
    explicit ZervHandleIntern(std::string name);
    ~ZervHandleIntern(); // lets go of a port that was not closed

    // Opens the port with 8 data bits, no parity, one stop bit and no flow control.
    int open(ZervBaudrate baudrate);
    int close();

    // Sends the request and leaves the sensor's answer, or its refusal, in answer. Nothing takes longer than timeout.
    // Only within two seconds after a time-out the late answer is waited for first, and then, once more up to timeout,
    // a sign that the sensor answers again.
    int sendAndReadCommand(const Frame& request, uint32_t timeout);

    // A sensor that restarts answers nothing that it was asked before.
    void forgetLateAnswer(uint8_t address) { unanswered.erase(address); }

    const std::string portName;
    FairMutex handleLock;
    std::unordered_map<int, sensorInfo> sensors; // by address
    Frame answer;

private:
    using Deadline = std::chrono::steady_clock::time_point;

    // Answers look alike: one that comes after its time-out must not be taken for that to the next request.
    struct Unanswered
    {
        Frame request;              // empty when there is none
        Deadline end;               // of the time in which late answers may come
        bool givenUp = false;       // the answer did not come while it was waited for
        bool answersOthers = false; // the sensor has answered the last command
    };

    int exchange(const Frame& request, uint32_t timeout, Unanswered& earlier);
    int receive(const Frame& request, Deadline deadline, bool& isGarbled);
    int dropLateAnswer(Unanswered& earlier, uint32_t timeout);
    bool isLastAnswer();

    class Line;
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
