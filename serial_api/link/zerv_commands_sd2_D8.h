// Loads, writes and reads the lookup tables for angles and for the oscillator.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_D8
{
public:
    // clang-format off
    static Frame cmdLoadLookupTable(uint8_t table, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x00, 0x00}, table); }
    static Frame cmdSaveAngleLookupTableArrayElement(float first, float second, uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x01, 0x00}, hundredths(first), hundredths(second), index); }
    static Frame cmdSaveVcoLookupTableArrayElement(uint16_t first, uint32_t second, uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x01, 0x01}, first, second, index); }
    static Frame cmdReadAngleLookupTableArrayElement(uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x01, 0x80}, index); }
    static Frame cmdReadVcoLookupTableArrayElement(uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x01, 0x81}, index); }
    static Frame cmdReadAngleLookupTableInterpolatedArrayElement(uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x02, 0x80}, index); }
    static Frame cmdReadVcoLookupTableInterpolatedArrayElement(uint16_t index, uint8_t to, uint8_t from) { return request(to, from, {0xD8, 0x02, 0x81}, index); }
    // clang-format on

private:
    static uint16_t hundredths(float value) { return static_cast<uint16_t>(scaled(value, 100)); }
};
