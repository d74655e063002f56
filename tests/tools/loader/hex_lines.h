// Writes Intel HEX for the tests of what reads it.
#pragma once

#include <cstdint>
#include <cstdio>
#include <string>
#include <vector>

// Strings together count, address, type, data and check sum as hex digits. The count is a single
// byte, so more than 255 bytes of data would not fit.
inline std::string hexRecord(uint8_t type, uint16_t address, const std::vector<uint8_t>& data)
{
    std::vector<uint8_t> bytes{static_cast<uint8_t>(data.size()), static_cast<uint8_t>(address >> 8),
                               static_cast<uint8_t>(address), type};
    bytes.insert(bytes.end(), data.begin(), data.end());
    std::string line = ":";
    uint8_t sum = 0;
    char digits[3];
    for (uint8_t byte : bytes) {
        std::snprintf(digits, sizeof digits, "%02X", byte);
        line += digits;
        sum += byte;
    }
    // The negated sum makes all bytes of a line add up to 0 modulo 256: 0x1E gives 0xE2.
    std::snprintf(digits, sizeof digits, "%02x", static_cast<uint8_t>(-sum)); // readers take both cases
    return line + digits + "\n";
}

// Keeps the upper 16 bits alone: 0x80010000 becomes ":02000004800179".
inline std::string hexSegment(uint32_t address)
{
    return hexRecord(4, 0, {static_cast<uint8_t>(address >> 24), static_cast<uint8_t>(address >> 16)});
}

const std::string HexEnd = ":00000001FF\n";
