/*
 * Builds an empty image of a controller's flash, fills it from the records of a hex file and sums
 * up what is to be programmed. sectorLayout makes the banks, loadHexFile copies the data in
 * through writeToSectors, and markUsedRange then closes the gaps of each bank. That last step
 * needs the data of all records, so countUsedBytes and bankChecksum give final values only after
 * loadHexFile has returned NoError.
 */
#include "sectors.h"

#include "errors.h"
#include "output.h"

#include <algorithm>
#include <boost/crc.hpp>

namespace {

struct Run
{
    int sectors;
    uint32_t kiB;
};

// 8*16 + 8*32 + 4*64 + 3*128 = 1024 KiB, so this bank ends at 0x80100000, just where TC26x_PF1 is
// placed.
constexpr Run TC26x_PF0[] = {{8, 16}, {8, 32}, {4, 64}, {3, 128}};
constexpr Run TC26x_PF1[] = {{8, 16}, {8, 32}, {4, 64}, {3, 128}, {2, 256}};
constexpr Run TC26x_DF0[] = {{12, 8}};
// 2048 KiB in all, which is the distance of 0x200000 between the bases in sectorLayout.
constexpr Run TC29x_PF[] = {{8, 16}, {8, 32}, {4, 64}, {3, 128}, {4, 256}};
constexpr Run TC29x_DF0[] = {{96, 8}};

template <std::size_t Count> Bank bank(uint32_t base, const Run (&runs)[Count])
{
    Bank bank{{}, base, base};
    uint32_t start = base;
    for (const Run& run : runs) {
        for (int i = 0; i < run.sectors; ++i) {
            const uint32_t size = run.kiB * 1024;
            bank.sectors.push_back({start, size, false, std::vector<uint8_t>(size)});
            start += size;
        }
    }
    return bank;
}

SectorEntry* findSector(SectorLayout& layout, uint32_t address)
{
    for (Bank& bank : layout) {
        for (SectorEntry& sector : bank.sectors) {
            // The difference is compared, because start + size could wrap around at the upper end
            // of the address space.
            if (address >= sector.start && address - sector.start < sector.size) return &sector;
        }
    }
    return nullptr;
}

// Splits the data at sector borders: 32 bytes for 0x80003FF0 put 16 into the first 16 KiB sector
// and 16 into the next, and mark both as used. What was copied before an address without flash
// stays in the images.
bool writeToSectors(SectorLayout& layout, uint32_t address, const uint8_t* bytes, uint32_t length)
{
    while (length > 0) {
        SectorEntry* sector = findSector(layout, address);
        if (!sector) {
            say("Error in file: this controller has no flash at " + hex(address));
            return false;
        }
        sector->used = true;
        const uint32_t offset = address - sector->start;
        const uint32_t part = std::min(length, sector->size - offset);
        std::copy_n(bytes, part, sector->image.begin() + offset);
        address += part;
        bytes += part;
        length -= part;
    }
    return true;
}

void markUsedRange(Bank& bank)
{
    const auto isUsed = [](const SectorEntry& sector) { return sector.used; };
    const auto first = std::find_if(bank.sectors.begin(), bank.sectors.end(), isUsed);
    if (first == bank.sectors.end()) return;
    // base() of the reverse iterator points one behind the last used sector, so the range below
    // includes that sector, and std::prev(last) is it.
    const auto last = std::find_if(bank.sectors.rbegin(), bank.sectors.rend(), isUsed).base();
    std::for_each(first, last, [](SectorEntry& sector) { sector.used = true; });
    bank.firstUsed = first->start;
    // The address of the last byte, not one behind it; so a used bank never has equal ends.
    bank.lastUsed = std::prev(last)->start + std::prev(last)->size - 1;
}

} // namespace

SectorLayout sectorLayout(int derivative, int flashSizeKiB)
{
    if (derivative == 26) {
        return {bank(0x80000000, TC26x_PF0), bank(0x80100000, TC26x_PF1), bank(0xAF000000, TC26x_DF0)};
    }
    if (derivative == 29 && flashSizeKiB == 4096) {
        return {bank(0x80000000, TC29x_PF), bank(0x80200000, TC29x_PF), bank(0xAF000000, TC29x_DF0)};
    }
    if (derivative == 29 && flashSizeKiB == 8192) {
        return {bank(0x80000000, TC29x_PF), bank(0x80200000, TC29x_PF), bank(0x80400000, TC29x_PF),
                bank(0x80600000, TC29x_PF), bank(0xAF000000, TC29x_DF0)};
    }
    // Without banks, the first record that holds data makes loadHexFile fail.
    return {};
}

int loadHexFile(const std::vector<HexRecord>& records, SectorLayout& layout)
{
    for (const HexRecord& record : records) {
        const auto length = static_cast<uint32_t>(record.data.size());
        if (!writeToSectors(layout, record.address, record.data.data(), length)) return InvalidHexFile;
    }
    std::for_each(layout.begin(), layout.end(), markUsedRange);
    return NoError;
}

uint32_t countUsedBytes(const SectorLayout& layout)
{
    uint32_t count = 0;
    for (const Bank& bank : layout) {
        for (const SectorEntry& sector : bank.sectors)
            count += sector.used ? sector.size : 0;
    }
    return count;
}

uint16_t bankChecksum(const Bank& bank)
{
    // Starts at 0, with neither reflection nor a final XOR, so a bank without used sectors gives
    // 0.
    boost::crc_optimal<16, 0x1021, 0, 0, false, false> crc;
    for (const SectorEntry& sector : bank.sectors) {
        if (!sector.used) continue;
        // The controller reads 16-bit words, low byte first, and takes their high byte first.
        for (std::size_t i = 0; i < sector.image.size(); i += 2) {
            // i + 1 stays inside the image, since sector sizes are whole KiB and thus even.
            crc.process_byte(sector.image[i + 1]);
            crc.process_byte(sector.image[i]);
        }
    }
    return static_cast<uint16_t>(crc.checksum());
}
