/*
 * Builds a target list as the transfers of an SPI line: a start with model and count, one transfer
 * of six words for each target, and an end with a checksum. All words go out with the highest byte
 * first.
 */
#include "spitargetlist.h"

#include <cstdlib>
#include <cstring>

namespace fake {

namespace {

void append(Datagram& transfer, uint32_t word)
{
    for (int shift = 24; shift >= 0; shift -= 8)
        transfer.push_back(static_cast<unsigned char>(word >> shift));
}

// Sends the bits of the float unchanged, so 1.0 becomes 3F 80 00 00.
void append(Datagram& transfer, float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    append(transfer, bits);
}

} // namespace

uint16_t analyzerPort()
{
    const char* port = std::getenv("FAKE_BEAGLE_PORT");
    return static_cast<uint16_t>(port ? std::atoi(port) : 20522);
}

std::vector<Datagram> spiTargetList(uint16_t model, const std::vector<Target>& targets)
{
    // The model's decimal digits stand as hexadecimal ones behind 0xFEED.
    const uint32_t digits = model / 1000 << 12 | model / 100 % 10 << 8 | model / 10 % 10 << 4 | model % 10;
    // Model 3422 starts the list with 0xFEED3422.
    std::vector<Datagram> list(1);
    append(list[0], 0xFEED0000 | digits);
    append(list[0], static_cast<uint32_t>(targets.size()));

    // Adds up single bytes, not words, and only those of the targets; start and end don't count.
    uint32_t sum = 0;
    for (const Target& target : targets) {
        Datagram transfer;
        for (float value : {target.signal, target.range, target.velocity, target.angle})
            append(transfer, value);
        append(transfer, target.word4);
        append(transfer, target.word5);
        for (unsigned char byte : transfer)
            sum += byte;
        list.push_back(transfer);
    }

    Datagram end;
    append(end, 0xFEED0000);
    append(end, sum);
    list.push_back(end);
    return list;
}

} // namespace fake
