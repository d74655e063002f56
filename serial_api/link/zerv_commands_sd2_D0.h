// Reads the device name.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_D0
{
public:
    // clang-format off
    static Frame cmdReadDeviceName(uint8_t to, uint8_t from) { return request(to, from, {0xD0}); }
    // clang-format on
};
