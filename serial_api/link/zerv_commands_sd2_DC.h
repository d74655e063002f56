// Reads raw samples of 12 bits.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_DC
{
public:
    // clang-format off
    static Frame cmdGetRawData(uint8_t to, uint8_t from) { return request(to, from, {0xDC}); }
    // clang-format on
};
