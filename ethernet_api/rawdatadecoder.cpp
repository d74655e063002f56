/*
 * Collects header and data datagrams into blocks and unpacks the blocks of a frame into planes of
 * floats. decodeRawData tells the two kinds apart by their size. readHeader opens a block, and
 * readPacket fills only the block opened last. The first good header of another frame makes
 * readHeader unpack the blocks collected so far with parseData, before it clears them for the new
 * frame. Packets are kept raw until then, so they may come in any order within their block.
 */
#include "rawdatadecoder.h"

#include <algorithm>
#include <boost/endian/conversion.hpp>
#include <cstring>
#include <functional>

using boost::endian::load_little_s16;
using boost::endian::load_little_u16;
using boost::endian::load_little_u32;

namespace {

using Channels = std::array<int, ETH_RAW_PLANES>;

// How samples lie in a data packet, from byte 4 on.
struct SampleFormat
{
    size_t bytes;
    size_t perPacket;
    Channels (*read)(const unsigned char* sample);
};

// Extends the sign of a 12-bit value: 0xFFF ^ 0x800 = 0x7FF, and 2047 - 2048 = -1.
int signed12(unsigned int value) { return static_cast<int>(value ^ 0x800) - 0x800; }

constexpr SampleFormat Samples16{
    8, 127, [](const unsigned char* b) {
        return Channels{load_little_s16(b), load_little_s16(b + 2), load_little_s16(b + 4), load_little_s16(b + 6)};
    }};

// Two values share three bytes, low bits first: 0x34 0xA2 0x0F gives 0x234 and 0x0FA. A packet is
// full at 4 + 170 * 6 = 1024 bytes.
constexpr SampleFormat Samples12{6, 170, [](const unsigned char* b) {
                                     return Channels{
                                         signed12(b[0] | (b[1] & 0x0F) << 8), signed12(b[1] >> 4 | b[2] << 4),
                                         signed12(b[3] | (b[4] & 0x0F) << 8), signed12(b[4] >> 4 | b[5] << 4)};
                                 }};

constexpr std::array<size_t, ETH_RAW_PLANES> PlaneOfChannel{2, 0, 3, 1};

// Fields of a header.
uint16_t packetId(const unsigned char* header) { return load_little_u16(header + 2); }
uint32_t packetCount(const unsigned char* header) { return load_little_u32(header + 12); } // the header included
uint16_t productCode(const unsigned char* header) { return load_little_u16(header + 28); }
uint8_t blockNumber(const unsigned char* header) { return header[72]; }
uint32_t frameNumber(const unsigned char* header) { return load_little_u32(header + 80); }
const SampleFormat& sampleFormat(const unsigned char* header) { return header[99] == 16 ? Samples16 : Samples12; }
uint8_t blockCount(const unsigned char* header) { return header[194]; }
uint8_t blockAttribute(const unsigned char* header) { return header[195]; }
uint16_t sampleDimension1(const unsigned char* header) { return load_little_u16(header + 196); }
uint16_t sampleDimension2(const unsigned char* header) { return load_little_u16(header + 198); }
uint32_t samplesPerBlock(const unsigned char* header)
{
    // Widened first, since 65535 * 65535 overflows a 32-bit int but fits 32 unsigned bits.
    return uint32_t{sampleDimension1(header)} * sampleDimension2(header);
}

} // namespace

bool rawdatadecoder::decodeRawData(const unsigned char* payload, size_t length, ETHRawData& frame)
{
    if (length == HeaderBytes) return readHeader(payload, frame);
    if (length == PacketBytes) readPacket(payload);
    return false;
}

bool rawdatadecoder::readHeader(const unsigned char* payload, ETHRawData& frame)
{
    const uint32_t number = frameNumber(payload);
    // After frame 8 has begun, a delayed header of frame 7 must not end frame 8.
    const bool late = number == previousFrame && number != currentFrame;
    if (late) return false;

    // The limits on block number and packet count keep later indexes inside blocks, received and
    // packets. A count of 1 is refused too, as packetsExpected 0 means that the block has no
    // header.
    const bool good = blockNumber(payload) < ETH_RAW_BLOCKS && blockCount(payload) <= ETH_RAW_BLOCKS &&
                      samplesPerBlock(payload) <= ETH_RAW_BLOCK_SAMPLES && packetCount(payload) > 1 &&
                      packetCount(payload) - 1 <= MaxPackets;
    if (!good) {
        // Packets that follow a refused header must not land in the block before it.
        currentBlock = nullptr;
        return false;
    }

    bool finished = false;
    if (number != currentFrame) {
        // One whole block is enough to hand out a frame; with none, the frame is dropped. Number 0
        // counts as no frame.
        finished = currentFrame != 0 && std::any_of(blocks.begin(), blocks.end(), std::mem_fn(&Block::isWhole));
        if (finished) parseData(frame);
        for (Block& block : blocks)
            block.packetsExpected = 0;
        previousFrame = currentFrame;
        currentFrame = number;
    }

    Block& block = blocks[blockNumber(payload)];
    // Opening the block again would throw away the packets it already has.
    const bool repeated = block.packetsExpected != 0 && std::equal(block.header.begin(), block.header.end(), payload);
    if (repeated) return finished;
    std::copy_n(payload, HeaderBytes, block.header.begin());
    block.packetsExpected = packetCount(payload) - 1;
    block.received.reset();
    headerCopy = block.header;
    currentBlock = &block;
    return finished;
}

void rawdatadecoder::readPacket(const unsigned char* payload)
{
    const uint16_t packetIndex = load_little_u16(payload + 2);
    if (!currentBlock || load_little_u16(payload) != packetId(currentBlock->header.data())) return;
    if (packetIndex >= currentBlock->packetsExpected || currentBlock->received[packetIndex]) return;
    std::copy_n(payload, PacketBytes, currentBlock->packets[packetIndex].begin());
    currentBlock->received.set(packetIndex);
}

void rawdatadecoder::parseData(ETHRawData& frame) const
{
    const unsigned char* header = headerCopy.data();
    const SampleFormat& format = sampleFormat(header);
    const size_t samples = samplesPerBlock(header);
    // Blocks that never came and lost samples stay 0.
    std::memset(&frame, 0, sizeof frame);

    size_t wholeBlocks = 0;
    for (size_t b = 0; b < blocks.size(); ++b) {
        const Block& block = blocks[b];
        if (block.packetsExpected == 0) continue;
        wholeBlocks += block.isWhole();
        if (block.received.any()) frame.lostPackets += block.packetsExpected - block.received.count();

        for (size_t p = 0; p < block.packetsExpected; ++p) {
            if (!block.received[p]) continue;
            const size_t first = p * format.perPacket;
            // The last packet may be partly used: of 300 samples at 127 a packet, packet 2 holds
            // 254 to 299.
            const size_t end = std::min(first + format.perPacket, samples);
            const unsigned char* sample = block.packets[p].data() + 4;
            for (size_t s = first; s < end; ++s, sample += format.bytes) {
                const Channels channels = format.read(sample);
                for (size_t c = 0; c < channels.size(); ++c)
                    frame.planes[PlaneOfChannel[c]][b][s] = static_cast<float>(channels[c]);
            }
        }
    }

    frame.sampleDimension1 = sampleDimension1(header);
    frame.sampleDimension2 = sampleDimension2(header);
    frame.blockCount = blockCount(header);
    frame.blockAttribute = blockAttribute(header);
    frame.frameNumber = currentFrame;
    frame.productCode = productCode(header);
    frame.incomplete = wholeBlocks == blockCount(header) ? 0 : 1;
    // Reached when the blocks that are not whole brought no packet at all: one such block of 260
    // packets, header included, gives 260 * 1 - 1 = 259.
    if (frame.incomplete && frame.lostPackets == 0 && wholeBlocks < blockCount(header))
        frame.lostPackets = packetCount(header) * (blockCount(header) - static_cast<uint32_t>(wholeBlocks)) - 1;
    constexpr size_t HeaderValues[] = {240, 244, 200, 204, 208, 212, 216};
    for (size_t i = 0; i < std::size(HeaderValues); ++i)
        std::memcpy(&frame.headerValues[i], header + HeaderValues[i], sizeof(float));
}
