// Reads the targets of one output. Other than elsewhere, the sensor's address comes first.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

class zerv_commands_Sd2_DA
{
public:
    // clang-format off
    static Frame cmdGetTargetList16(uint8_t to, ZervOutputNumber output, uint8_t from) { return request(to, from, {0xDA, low(output)}); }
    static Frame cmdGetTargetListVx(uint8_t to, ZervOutputNumber output, uint8_t from) { return request(to, from, {0xDA, low(output), 0x00}); }
    static Frame cmdGetTargetListAdvVx(uint8_t to, ZervOutputNumber output, uint8_t from) { return request(to, from, {0xDA, low(output), 0x01}); }
    static Frame cmdGetTargetList32(uint8_t to, ZervOutputNumber output, uint8_t from) { return request(to, from, {0xDA, low(output), 0x20}); }
    static Frame cmdGetTargetList32FixedLength(uint8_t to, ZervOutputNumber output, uint8_t from) { return request(to, from, {0xDA, low(output), 0xA0}); }
    // clang-format on
};
