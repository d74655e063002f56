// Reads the state of the switching outputs.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_DB
{
public:
    // clang-format off
    static Frame cmdGetDigitalOutputState(uint8_t to, uint8_t from) { return request(to, from, {0xDB}); }
    // clang-format on
};
