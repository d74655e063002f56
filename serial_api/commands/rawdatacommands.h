// Raw samples, the spectrum, the range and object lists, and the errors that the sensor noted.
#pragma once

#include "identitycommands.h"
#include "link/decodeframe.h"
#include "link/zerv_commands_sd2_DC.h"
#include "link/zerv_commands_sd2_DD.h"
#include "link/zerv_commands_sd2_DE.h"
#include "link/zerv_commands_sd2_E0.h"
#include "link/zerv_commands_sd2_E1.h"
#include "link/zerv_commands_sd2_E2.h"

struct RawDataCommands
{
    // Five older products learnt the newer command with version 2 of their firmware.
    int cmdGetRawData(ZervHandle* handle, ZervRawData* data, uint8_t address, uint32_t timeout)
    {
        if (!data) return ZervNullPointer;
        const sensorInfo* sensor;
        if (const int result = findSensor(handle, address, sensor)) return result;
        switch (sensor->productCode) {
        case 2741:
        case 2742:
        case 2743:
        case 2751:
        case 2754: {
            uint16_t major, digits, minor;
            const int result =
                IdentityCommands().cmdGetFirmwareVersion(handle, &major, &digits, &minor, address, timeout);
            if (result) return result;
            return major > 1 ? cmdGetRawData0xE0(handle, data, address, timeout)
                             : cmdGetRawData0xDC(handle, data, address, timeout);
        }
        case 3417:
        case 4174:
        case 4175:
        case 4176:
        case 4177:
        case 4374:
            return cmdGetRawData0xE0(handle, data, address, timeout);
        default:
            return cmdGetRawData0xDC(handle, data, address, timeout);
        }
    }

    int cmdGetRawData0xDC(ZervHandle* handle, ZervRawData* data, uint8_t address, uint32_t timeout)
    {
        const Frame* answer;
        if (const int result = exchange(handle, zerv_commands_Sd2_DC::cmdGetRawData(address, Host), timeout, answer))
            return result;
        return decodeRawFrame(answer->data(), static_cast<uint16_t>(answer->size()), data);
    }

    int cmdGetRawData0xE0(ZervHandle* handle, ZervRawData* data, uint8_t address, uint32_t timeout)
    {
        const sensorInfo* sensor;
        if (const int result = findSensor(handle, address, sensor)) return result;
        const uint16_t product = sensor->productCode;
        const Frame request = product == 3417   ? zerv_commands_Sd2_E0::cmdGetSignalsCSint16(address, Host)
                              : product == 4175 ? zerv_commands_Sd2_E0::cmdGetSignalsFloat32(address, Host)
                                                : zerv_commands_Sd2_E0::cmdGetSignals(address, Host);
        const Frame* answer;
        if (const int result = exchange(handle, request, timeout, answer)) return result;
        return decodeSignals(answer->data(), answer->size(), data, product);
    }

    int cmdGetFftData(ZervHandle* handle, ZervDetection* detection, uint8_t address, uint32_t timeout)
    {
        if (!detection) return ZervNullPointer;
        const Frame* answer;
        if (const int result = exchange(handle, zerv_commands_Sd2_DD::cmdGetFftData(address, Host), timeout, answer))
            return result;
        return decodeFftFrame(answer->data(), static_cast<uint16_t>(answer->size()), detection);
    }

    int cmdGetObjectList(ZervHandle* handle, ZervObjectList3417* list, uint8_t address, uint32_t timeout)
    {
        if (!list) return ZervNullPointer;
        const Frame* answer;
        if (const int result = exchange(handle, zerv_commands_sd2_E2::cmdGetObjectList(address, Host), timeout, answer))
            return result;
        return decodeObjects(answer->data(), answer->size(), list);
    }

    int cmdGetRangeList(ZervHandle* handle, ZervRangeList* list, uint8_t address, uint32_t timeout)
    {
        if (!list) return ZervNullPointer;
        return get(handle, zerv_commands_Sd2_E1::cmdGetRangeList(address, Host), timeout,
                   {u32(7, &list->field1), s16(11, &list->field2), s16(13, &list->field3),
                    s32(15, &list->fields4to7[0]), s32(19, &list->fields4to7[1]), s32(23, &list->fields4to7[2]),
                    s32(27, &list->fields4to7[3])});
    }

    // Entries that the answer does not hold are 0.
    int cmdReadErrorBuffer(ZervHandle* handle, ZervErrorBuffer* buffer, uint8_t address, uint32_t timeout)
    {
        if (!buffer) return ZervNullPointer;
        const Frame* answer;
        if (const int result =
                exchange(handle, zerv_commands_Sd2_DE::cmdReadErrorBuffer(address, Host), timeout, answer))
            return result;
        const Frame data = withoutTrailer(*answer);
        size_t position = 7;
        if (data.size() <= position) return ZervAnswerTooShort;
        for (uint16_t& entry : buffer->entries) {
            entry = commandAuxiliary::reverseBitShift8To16(data, position);
            position += 2;
        }
        buffer->count = commandAuxiliary::reverseBitShift8To32(data, position);
        return ZervSuccess;
    }
};
