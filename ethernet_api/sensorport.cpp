#include "sensorport.h"

#include <cstddef>

void SensorPort::add(uint32_t address, bRingBuffer& ring)
{
    std::lock_guard lock(mutex);
    rings.emplace(address, &ring);
}

void SensorPort::remove(uint32_t address)
{
    std::lock_guard lock(mutex);
    rings.erase(address);
}

void SensorPort::deliver(uint32_t address, const Datagram& datagram)
{
    std::lock_guard lock(mutex);
    const auto ring = rings.find(address);
    if (ring == rings.end()) return;
    unsigned int length = offsetof(Datagram, payload) + datagram.length;
    ring->second->putBuffer(&datagram, &length);
}

DatagramReader::DatagramReader(std::shared_ptr<SensorPort> port, uint32_t address, unsigned int ringSize,
                               std::function<void(const Datagram&)> take)
    : port(std::move(port)), address(address), take(std::move(take)), ring(ringSize)
{
    this->port->add(address, ring);
    try {
        thread = std::thread([this] { run(); });
    } catch (...) {
        this->port->remove(address);
        throw;
    }
}

DatagramReader::~DatagramReader()
{
    port->remove(address);
    running = false;
    ring.setValidDataEvent();
    thread.join();
}

void DatagramReader::run()
{
    Datagram datagram;
    for (ring.waitForDataToRead(); running; ring.waitForDataToRead()) {
        unsigned int length = sizeof datagram.length;
        ring.getBuffer(&datagram.length, &length, false);
        ring.getBuffer(datagram.payload, &datagram.length, false);
        take(datagram);
    }
}
