// Reads the range list.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_E1
{
public:
    // clang-format off
    static Frame cmdGetRangeList(uint8_t to, uint8_t from) { return request(to, from, {0xE1}); }
    // clang-format on
};
