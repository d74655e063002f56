#pragma once

#include "zervlan.h"

#include <atomic>
#include <functional>
#include <mutex>
#include <thread>
#include <unordered_map>

// The way of a datagram: the thread of a SensorPort puts it into the ring of the sensor that sent it; the thread of
// that sensor's DatagramReader takes it out again.

struct Datagram
{
    uint32_t length;
    unsigned char payload[1024]; // longer than any that a sensor sends to its end
};

// A place where datagrams of several sensors arrive. It ends with the last DatagramReader that holds it.
class SensorPort
{
public:
    virtual ~SensorPort() = default;

    void add(uint32_t address, bRingBuffer& ring);
    // When it returns, the port no longer uses the ring.
    void remove(uint32_t address);

protected:
    // Without a sensor at this address, or room in its ring, the datagram is lost.
    void deliver(uint32_t address, const Datagram& datagram);

private:
    std::mutex mutex;
    std::unordered_map<uint32_t, bRingBuffer*> rings;
};

// Calls take, on a thread of its own, with each datagram of one sensor.
class DatagramReader
{
public:
    DatagramReader(std::shared_ptr<SensorPort> port, uint32_t address, unsigned int ringSize,
                   std::function<void(const Datagram&)> take);
    ~DatagramReader();

private:
    void run();

    const std::shared_ptr<SensorPort> port;
    const uint32_t address;
    const std::function<void(const Datagram&)> take;
    bRingBuffer ring;
    std::atomic<bool> running{true};
    std::thread thread;
};
