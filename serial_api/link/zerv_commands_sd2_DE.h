// Reads the errors that the sensor noted, and makes it wait for new firmware.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_DE
{
public:
    // clang-format off
    static Frame cmdReadErrorBuffer(uint8_t to, uint8_t from) { return request(to, from, {0xDE, 0x00, 0x01}); }
    static Frame cmdSetBootMode(uint8_t to, uint8_t from) { return request(to, from, {0xDE, 0xFF, 0xFF}); }
    // clang-format on
};
