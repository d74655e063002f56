// Reads raw samples: 16-bit integers, 32-bit floats or complex 16-bit integers.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_E0
{
public:
    // clang-format off
    static Frame cmdGetSignals(uint8_t to, uint8_t from) { return request(to, from, {0xE0}); }
    static Frame cmdGetSignalsFloat32(uint8_t to, uint8_t from) { return request(to, from, {0xE0, 0x00, 0x01}); }
    static Frame cmdGetSignalsCSint16(uint8_t to, uint8_t from) { return request(to, from, {0xE0, 0x00, 0x02}); }
    // clang-format on
};
