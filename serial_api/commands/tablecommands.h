// Lookup tables for angles and for the oscillator (VCO).
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D8.h"

struct TableCommands
{
    // clang-format off
    int cmdLoadLookupTable(ZervHandle* handle, uint8_t table, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D8::cmdLoadLookupTable(table, address, Host), timeout); }
    int cmdSaveAngleLookupTableArrayElement(ZervHandle* handle, float first, float second, uint16_t index, uint8_t address, uint32_t timeout)
    {
        if (!fits<int16_t>(first, 100) || !fits<int16_t>(second, 100)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D8::cmdSaveAngleLookupTableArrayElement(first, second, index, address, Host), timeout);
    }
    int cmdSaveVcoLookupTableArrayElement(ZervHandle* handle, uint16_t first, uint32_t second, uint16_t index, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D8::cmdSaveVcoLookupTableArrayElement(first, second, index, address, Host), timeout); }
    int cmdReadAngleLookupTableArrayElement(ZervHandle* handle, uint16_t index, float* first, float* second, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D8::cmdReadAngleLookupTableArrayElement(index, address, Host), timeout, {s16(7, first, 0.01f), s16(9, second, 0.01f)}); }
    int cmdReadVcoLookupTableArrayElement(ZervHandle* handle, uint16_t index, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D8::cmdReadVcoLookupTableArrayElement(index, address, Host), timeout, {u16(7, first), u32(9, second)}); }
    int cmdReadAngleLookupTableInterpolatedArrayElement(ZervHandle* handle, uint16_t index, float* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D8::cmdReadAngleLookupTableInterpolatedArrayElement(index, address, Host), timeout, {s16(7, value, 0.01f)}); }
    int cmdReadVcoLookupTableInterpolatedArrayElement(ZervHandle* handle, uint16_t index, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D8::cmdReadVcoLookupTableInterpolatedArrayElement(index, address, Host), timeout, {u16(7, value)}); }
    // clang-format on
};
