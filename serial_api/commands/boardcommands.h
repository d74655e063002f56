// Single lines and SPI devices of the 3659's board.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D1.h"

struct BoardCommands
{
    // clang-format off
    int cmdRia3659SetIO(ZervHandle* handle, uint16_t line, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdRia3659SetIO(line, value, address, Host), timeout); }
    int cmdRia3659GetIO(ZervHandle* handle, uint16_t line, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdRia3659GetIO(line, address, Host), timeout, {u16(9, value)}); }
    int cmdRia3659SendSpi(ZervHandle* handle, uint16_t device, uint16_t bits, uint32_t data, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdRia3659SendSpi(device, bits, data, address, Host), timeout); }
    int cmdRiaGetSpiRegister(ZervHandle* handle, uint16_t device, uint16_t registerNumber, uint16_t* word, uint32_t* content, uint8_t address, uint32_t timeout)
    {
        // Half a register's content would look like a whole one, so here the values must all be there.
        uint8_t lastByte;
        return get(handle, zerv_commands_Sd2_D1::cmdRiaGetSpiRegister(device, registerNumber, address, Host), timeout,
                   {u16(11, word), u32(13, content), u8(16, &lastByte)});
    }
    // clang-format on
};
