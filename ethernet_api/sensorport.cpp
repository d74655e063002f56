/*
 * Keeps one callback per sender address under a mutex and calls it while still holding that mutex,
 * so remove waits for a running call.
 */
#include "sensorport.h"

void SensorPort::add(uint32_t address, Take take)
{
    std::lock_guard lock(mutex);
    sensors.emplace(address, std::move(take));
}

void SensorPort::remove(uint32_t address)
{
    std::lock_guard lock(mutex);
    sensors.erase(address);
}

void SensorPort::deliver(uint32_t address, const Datagram& datagram)
{
    std::lock_guard lock(mutex);
    const auto sensor = sensors.find(address);
    if (sensor != sensors.end()) sensor->second(datagram);
}
