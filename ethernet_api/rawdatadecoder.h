#pragma once

#include "zervlan.h"

#include <array>
#include <bitset>
#include <cstddef>

// Puts raw frames together from their datagrams.
//
// A frame is up to four blocks; a block is a header datagram and the data packets that carry its id. A frame is
// finished when the next one begins. Datagrams may be lost and come twice.
class rawdatadecoder
{
public:
    // Takes one datagram. True when it finished a frame, which then stands in frame.
    bool decodeRawData(const unsigned char* payload, size_t length, ETHRawData& frame);

private:
    static constexpr size_t HeaderBytes = 264;
    static constexpr size_t PacketBytes = 1024;
    static constexpr size_t MaxPackets = 512;

    struct Block
    {
        bool isWhole() const { return packetsExpected != 0 && received.count() == packetsExpected; }

        std::array<unsigned char, HeaderBytes> header;
        size_t packetsExpected = 0; // 0: no header yet
        std::bitset<MaxPackets> received;
        std::array<std::array<unsigned char, PacketBytes>, MaxPackets> packets;
    };

    bool readHeader(const unsigned char* payload, ETHRawData& frame);
    void readPacket(const unsigned char* payload);
    void parseData(ETHRawData& frame) const;

    std::array<Block, ETH_RAW_BLOCKS> blocks;
    Block* currentBlock = nullptr;                       // whose packets are awaited
    std::array<unsigned char, HeaderBytes> headerCopy{}; // the frame's last one
    uint32_t currentFrame = 0;
    uint32_t previousFrame = 0;
};
