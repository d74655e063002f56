// The flash of the sensors' controllers, sector by sector, and the image of what is to be programmed into it.
#pragma once

#include "hexfile.h"

#include <cstdint>
#include <vector>

struct SectorEntry
{
    uint32_t start;
    uint32_t size;
    bool used = false;          // is erased and programmed, the whole of it
    std::vector<uint8_t> image; // zero where the file holds nothing
};

struct Bank
{
    std::vector<SectorEntry> sectors; // one behind the other, without gaps
    uint32_t firstUsed;               // the range that the boot loader checks; equal while nothing is used
    uint32_t lastUsed;
};

using SectorLayout = std::vector<Bank>;

// The flash of a TC26x (26) or TC29x (29), empty. No banks for a controller that is not known.
SectorLayout sectorLayout(int derivative, int flashSizeKiB);

// Puts the records into the images and marks the sectors to program: each one with data, and those between the first
// and the last of a bank. Returns 0, or InvalidHexFile when data lie outside the flash.
int loadHexFile(const std::vector<HexRecord>& records, SectorLayout& layout);

uint32_t countUsedBytes(const SectorLayout& layout);

// The check sum that the boot loader compares over a bank's used range.
uint16_t bankChecksum(const Bank& bank);
