// Reads Intel HEX files.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

struct HexRecord
{
    uint32_t address;
    std::vector<uint8_t> data;
};

// Reads the whole file and checks every line of it. Returns 0 with the file's data records, or InvalidHexFile.
int validateHexFile(const std::string& path, std::vector<HexRecord>& records);
