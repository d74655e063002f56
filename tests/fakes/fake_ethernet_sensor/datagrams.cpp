#include "datagrams.h"

#include <algorithm>
#include <cstring>

namespace fake {

void put16(Datagram& datagram, size_t at, uint16_t value)
{
    datagram.at(at) = value & 0xFF;
    datagram.at(at + 1) = value >> 8;
}

void put32(Datagram& datagram, size_t at, uint32_t value)
{
    put16(datagram, at, value & 0xFFFF);
    put16(datagram, at + 2, value >> 16);
}

void putFloat(Datagram& datagram, size_t at, float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    put32(datagram, at, bits);
}

std::vector<Datagram> targetList(uint16_t frameId, const std::vector<Target>& targets)
{
    const size_t packets = (targets.size() + 41) / 42;
    std::vector<Datagram> list(1 + packets, Datagram(1012));
    uint32_t sum = 0;
    for (size_t i = 0; i < targets.size(); ++i) {
        Datagram& datagram = list[1 + i / 42];
        const size_t at = 4 + i % 42 * 24;
        putFloat(datagram, at, targets[i].signal);
        putFloat(datagram, at + 4, targets[i].range);
        putFloat(datagram, at + 8, targets[i].velocity);
        putFloat(datagram, at + 12, targets[i].angle);
        put32(datagram, at + 16, targets[i].word4);
        put32(datagram, at + 20, targets[i].word5);
        for (size_t b = 0; b < 24; ++b)
            sum += datagram[at + b];
    }
    for (size_t p = 0; p < packets; ++p) {
        put16(list[1 + p], 0, frameId);
        put16(list[1 + p], 2, static_cast<uint16_t>(p));
    }

    Datagram& header = list[0];
    header.resize(256);
    put16(header, 0, frameId);
    put16(header, 10, static_cast<uint16_t>(targets.size()));
    put32(header, 12, sum);
    put16(header, 16, 24);
    put16(header, 18, static_cast<uint16_t>(packets));
    return list;
}

std::vector<Datagram> rawFrame(const RawFrame& frame)
{
    const int samples = frame.dimension1 * frame.dimension2;
    const int perPacket = frame.sampleWidth == 16 ? 127 : 170;
    const int packets = (samples + perPacket - 1) / perPacket;
    std::vector<Datagram> datagrams;
    for (int block = 0; block < frame.blocks; ++block) {
        const auto packetId = static_cast<uint16_t>(frame.number * 4 + block + 1);
        Datagram header(264);
        put16(header, 2, packetId);
        put32(header, 12, packets + 1);
        put16(header, 28, frame.productCode);
        header[72] = static_cast<unsigned char>(block);
        put32(header, 80, frame.number);
        header[99] = frame.sampleWidth;
        header[194] = frame.blocks;
        header[195] = 7;
        put16(header, 196, frame.dimension1);
        put16(header, 198, frame.dimension2);
        const int valuePositions[] = {240, 244, 200, 204, 208, 212, 216};
        for (int i = 0; i < 7; ++i)
            putFloat(header, valuePositions[i], 1.5f + i);
        datagrams.push_back(header);

        for (int packet = 0; packet < packets; ++packet) {
            Datagram data(1024);
            put16(data, 0, packetId);
            put16(data, 2, static_cast<uint16_t>(packet));
            const int first = packet * perPacket;
            for (int i = 0; i < perPacket && first + i < samples; ++i) {
                int value[4];
                for (int channel = 0; channel < 4; ++channel)
                    value[channel] = frame.value(channel, block, first + i);
                if (frame.sampleWidth == 16) {
                    for (int channel = 0; channel < 4; ++channel)
                        put16(data, 4 + 8 * i + 2 * channel, static_cast<uint16_t>(value[channel]));
                } else {
                    // Two samples of 12 bits in three bytes, the lower bits first.
                    for (int pair = 0; pair < 2; ++pair) {
                        const int bits = (value[2 * pair] & 0xFFF) | (value[2 * pair + 1] & 0xFFF) << 12;
                        for (int b = 0; b < 3; ++b)
                            data[4 + 6 * i + 3 * pair + b] = static_cast<unsigned char>(bits >> 8 * b);
                    }
                }
            }
            datagrams.push_back(data);
        }
    }
    return datagrams;
}

std::vector<Datagram> withFaults(const std::vector<Datagram>& datagrams, const Faults& faults, std::mt19937& random)
{
    const auto happens = [&random](double chance) { return std::uniform_real_distribution<>(0, 1)(random) < chance; };
    std::vector<Datagram> sent;
    for (Datagram datagram : datagrams) {
        if (happens(faults.lost)) continue;
        if (happens(faults.damaged))
            datagram[random() % datagram.size()] ^= static_cast<unsigned char>(1 + random() % 255);
        sent.push_back(datagram);
        if (happens(faults.doubled)) sent.push_back(datagram);
    }
    for (size_t i = 1; i < sent.size(); ++i)
        if (happens(faults.reordered)) std::swap(sent[i - 1], sent[i]);
    return sent;
}

} // namespace fake
