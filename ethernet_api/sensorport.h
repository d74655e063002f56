#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <mutex>
#include <unordered_map>

struct Datagram
{
    uint32_t length;
    unsigned char payload[1024]; // the longest that a sensor sends
};

// A place where datagrams of several sensors arrive, on a thread of its own. Their senders' addresses tell them apart.
class SensorPort
{
public:
    using Take = std::function<void(const Datagram&)>;

    virtual ~SensorPort() = default;

    void add(uint32_t address, Take take);
    // When it returns, the sensor's take is no longer called.
    void remove(uint32_t address);

protected:
    void deliver(uint32_t address, const Datagram& datagram);

private:
    std::mutex mutex;
    std::unordered_map<uint32_t, Take> sensors;
};

// One sensor's place at a port. The port ends with the last of them.
class Subscription
{
public:
    Subscription(std::shared_ptr<SensorPort> port, uint32_t address, SensorPort::Take take)
        : port(std::move(port)), address(address)
    {
        this->port->add(address, std::move(take));
    }
    ~Subscription() { port->remove(address); }
    Subscription(const Subscription&) = delete;

private:
    const std::shared_ptr<SensorPort> port;
    const uint32_t address;
};
