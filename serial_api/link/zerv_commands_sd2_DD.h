// Reads the spectrum.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_DD
{
public:
    // clang-format off
    static Frame cmdGetFftData(uint8_t to, uint8_t from) { return request(to, from, {0xDD}); }
    // clang-format on
};
