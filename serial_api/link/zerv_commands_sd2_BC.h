// Restarts the sensor.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_BC
{
public:
    // clang-format off
    static Frame cmdResetSensor(uint8_t to, uint8_t from) { return request(to, from, {0xBC, 0x00, 0x01}); }
    // clang-format on
};
