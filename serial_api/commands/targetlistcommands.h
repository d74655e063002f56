// Target lists in their five formats, and the state of the switching outputs.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_DA.h"
#include "link/zerv_commands_sd2_DB.h"

struct TargetListCommands
{
    // clang-format off
    int cmdGetTargetList16(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
    { return getList(handle, zerv_commands_Sd2_DA::cmdGetTargetList16(address, output, Host), decodeTargetFrame, 16, list, address, timeout); }
    int cmdGetTargetList32(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
    { return getList(handle, zerv_commands_Sd2_DA::cmdGetTargetList32(address, output, Host), decodeTargetFrame, 32, list, address, timeout); }
    int cmdGetTargetList32FixedLength(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
    { return getList(handle, zerv_commands_Sd2_DA::cmdGetTargetList32FixedLength(address, output, Host), decodeTargetFrame, 32, list, address, timeout); }
    int cmdGetTargetListVx(ZervHandle* handle, ZervTargetListVx* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
    { return getList(handle, zerv_commands_Sd2_DA::cmdGetTargetListVx(address, output, Host), decodeTargetFrameVx, 32, list, address, timeout); }
    int cmdGetTargetListAdvVx(ZervHandle* handle, ZervTargetListVAdvx* list, ZervOutputNumber output, uint8_t address, uint32_t timeout)
    { return getList(handle, zerv_commands_Sd2_DA::cmdGetTargetListAdvVx(address, output, Host), decodeTargetFrameAdvVx, 32, list, address, timeout); }
    // clang-format on

    // In the format that the product speaks.
    int cmdGetTargetList(ZervHandle* handle, ZervTargetList* list, ZervOutputNumber output, uint8_t address,
                         uint32_t timeout)
    {
        if (!list) return ZervNullPointer;
        const sensorInfo* sensor;
        if (const int result = findSensor(handle, address, sensor)) return result;
        switch (sensor->productCode) {
        case 2744:
        case 3422:
        case 4174:
        case 4175:
        case 4177:
        case 4178:
        case 4179:
        case 4281:
        case 4374:
            return cmdGetTargetList32(handle, list, output, address, timeout);
        case 4176:
            return cmdGetTargetList32FixedLength(handle, list, output, address, timeout);
        case 3417:
            return ZervNotSupported;
        default:
            return cmdGetTargetList16(handle, list, output, address, timeout);
        }
    }

    // For an output that does not exist it stores nothing.
    int cmdGetDigitalOutputState(ZervHandle* handle, ZervOutputNumber output, int16_t* state, uint8_t address,
                                 uint32_t timeout)
    {
        if (!state) return ZervNullPointer;
        const Frame request = zerv_commands_Sd2_DB::cmdGetDigitalOutputState(address, Host);
        if (output < ZervOutput1 || output > ZervOutput3) return set(handle, request, timeout);
        return get(handle, request, timeout, {s16(7 + 2 * (output - ZervOutput1), state)});
    }

private:
    template <typename List> using Decoder = int (*)(const uint8_t*, uint16_t, uint16_t, uint8_t, List*);

    template <typename List>
    static int getList(ZervHandle* handle, const Frame& request, Decoder<List> decode, uint8_t fieldBits, List* list,
                       uint8_t address, uint32_t timeout)
    {
        if (!list) return ZervNullPointer;
        const Frame* answer;
        if (const int result = exchange(handle, request, timeout, answer)) return result;
        const sensorInfo* sensor;
        if (const int result = findSensor(handle, address, sensor)) return result;
        return decode(answer->data(), static_cast<uint16_t>(answer->size()), sensor->productCode, fieldBits, list);
    }
};
