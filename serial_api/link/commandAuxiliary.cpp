/*
 * Turns numbers into the big-endian bytes of a frame and back, and wraps a payload into an SD2
 * frame. The readers check the position they are given against the size of the frame, the signed
 * and float ones by way of the unsigned ones. buildRS232Command_SD2 lays out head and payload
 * first, because the check sum is taken from the finished bytes.
 */
#include "commandAuxiliary.h"

#include "zervlink.h"

#include <algorithm>
#include <cstring>
#include <numeric>

namespace {

uint8_t sum(const Frame& frame, size_t first)
{
    if (frame.size() <= first + Trailer) return 0;
    return static_cast<uint8_t>(std::accumulate(frame.begin() + first, frame.end() - Trailer, 0u));
}

} // namespace

Frame commandAuxiliary::bitShift16To8(uint16_t value) { return {low(value >> 8), low(value)}; }

Frame commandAuxiliary::bitShift32To8(uint32_t value)
{
    return {low(value >> 24), low(value >> 16), low(value >> 8), low(value)};
}

Frame commandAuxiliary::bitShiftFloat32To8(float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    return bitShift32To8(bits);
}

uint16_t commandAuxiliary::reverseBitShift8To16(const Frame& frame, size_t position)
{
    if (frame.size() < position + 2) return 0;
    return static_cast<uint16_t>(frame[position] << 8 | frame[position + 1]);
}

int16_t commandAuxiliary::reverseBitShift8To16s(const Frame& frame, size_t position)
{
    return static_cast<int16_t>(reverseBitShift8To16(frame, position));
}

uint32_t commandAuxiliary::reverseBitShift8To32(const Frame& frame, size_t position)
{
    // Checked for all four bytes at once, or a frame that ends after two would give the upper half
    // alone.
    if (frame.size() < position + 4) return 0;
    return uint32_t{reverseBitShift8To16(frame, position)} << 16 | reverseBitShift8To16(frame, position + 2);
}

int32_t commandAuxiliary::reverseBitShift8To32s(const Frame& frame, size_t position)
{
    return static_cast<int32_t>(reverseBitShift8To32(frame, position));
}

float commandAuxiliary::reverseBitShift8ToFloat32(const Frame& frame, size_t position)
{
    const uint32_t bits = reverseBitShift8To32(frame, position);
    float value;
    std::memcpy(&value, &bits, sizeof value);
    return value;
}

uint8_t commandAuxiliary::calcChecksum_SD1(const Frame& frame) { return sum(frame, 1); }
uint8_t commandAuxiliary::calcChecksum_SD2(const Frame& frame) { return sum(frame, 4); }

Frame commandAuxiliary::buildRS232Command_SD2(const Frame& payload, uint8_t to, uint8_t from)
{
    // Counts both addresses too, so a payload may have 253 bytes at most.
    const uint8_t length = low(payload.size() + 2);
    Frame frame(payload.size() + 8);
    const uint8_t head[] = {StartSd2, length, length, StartSd2, to, from};
    std::copy(payload.begin(), payload.end(), std::copy(std::begin(head), std::end(head), frame.begin()));
    // Payload D0 01 to 2 from 1 becomes 68 04 04 68 02 01 D0 01 D4 16, where D4 is 02 + 01 + D0 +
    // 01.
    frame[frame.size() - 2] = calcChecksum_SD2(frame);
    frame.back() = End;
    return frame;
}

int32_t scaled(float value, float factor) { return g_orvanta_roundFloatToSint32(value * factor); }

uint32_t whole(long double value)
{
    // NaN fails both comparisons and so gives 0.
    return value >= 4294967296.0L ? 0xFFFFFFFF : value > 0 ? static_cast<uint32_t>(value) : 0;
}
