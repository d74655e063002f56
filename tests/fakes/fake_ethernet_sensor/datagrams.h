// What an Ethernet sensor sends, byte by byte.
#pragma once

#include <cstdint>
#include <functional>
#include <random>
#include <vector>

namespace fake {

using Datagram = std::vector<unsigned char>;

struct Target
{
    float signal;
    float range;    // m
    float velocity; // m/s, above 0 towards the sensor
    float angle;    // degrees, above 0 to the left
    uint32_t word4 = 0;
    uint32_t word5 = 0;
};

// A target list: its header, then 42 targets in each datagram.
std::vector<Datagram> targetList(uint16_t frameId, const std::vector<Target>& targets);

// A frame of raw samples: for each block its header, then its data packets.
struct RawFrame
{
    uint32_t number = 1;
    uint16_t productCode = 3437;
    uint8_t blocks = 1;
    uint8_t sampleWidth = 16; // or 12
    uint16_t dimension1 = 16;
    uint16_t dimension2 = 8;
    // The value of a sample of the block on one of the four channels.
    std::function<int(int channel, int block, int sample)> value = [](int, int, int) { return 0; };
};
std::vector<Datagram> rawFrame(const RawFrame& frame);

// What a bad network does, each as a chance from 0 to 1.
struct Faults
{
    double lost = 0;
    double doubled = 0;
    double reordered = 0; // with the next one
    double damaged = 0;   // in one byte
};
std::vector<Datagram> withFaults(const std::vector<Datagram>& datagrams, const Faults& faults, std::mt19937& random);

// Writes a little-endian number into a datagram, also to falsify it.
void put16(Datagram& datagram, size_t at, uint16_t value);
void put32(Datagram& datagram, size_t at, uint32_t value);
void putFloat(Datagram& datagram, size_t at, float value);

} // namespace fake
