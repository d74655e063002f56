// Reads the object list of the 3417.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_sd2_E2
{
public:
    // clang-format off
    static Frame cmdGetObjectList(uint8_t to, uint8_t from) { return request(to, from, {0xE2}); }
    // clang-format on
};
