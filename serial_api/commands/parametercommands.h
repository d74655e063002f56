// Parameters that have no command of their own, by module and number.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D4.h"
#include "link/zerv_commands_sd2_D5.h"

// Reads and writes one sensor parameter, picked by save location, module and parameter number. The
// caller also picks the value's type by choosing the UI16 or the F32 methods, and no check here
// ties a parameter to its type. Getters take their request from zerv_commands_Sd2_D4, setters from
// zerv_commands_Sd2_D5.
struct ParameterCommands
{
    // clang-format off
    int cmdGetParameterUI16(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t* value,
                            uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetParameterUI16(location, module, parameter, address, Host), timeout, {u16(7, value)}); }
    int cmdSetParameterUI16(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t value,
                            uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetParameterUI16(location, module, parameter, value, address, Host), timeout); }
    // A float fills bytes 7 to 10 of the answer, where the UI16 getter reads bytes 7 and 8. The
    // two cannot stand in for each other: 1.0f is 0x3F800000, whose upper half alone would read as
    // 16256.
    int cmdGetParameterF32(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, float* value,
                           uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetParameterF32(location, module, parameter, address, Host), timeout, {f32(7, value)}); }
    int cmdSetParameterF32(ZervHandle* handle, ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, float value,
                           uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetParameterF32(location, module, parameter, value, address, Host), timeout); }
    // clang-format on
};
