// Calibrations and measurements that the sensor runs on its own.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D1.h"

struct CalibrationRunCommands
{
    // clang-format off
    int cmdCalibEP(ZervHandle* handle, uint8_t first, uint16_t second, ZervCalibEP* result, uint8_t address, uint32_t timeout)
    {
        if (!result) return ZervNullPointer;
        return getRow(handle, zerv_commands_Sd2_D1::cmdCalibEP(first, second, address, Host), timeout, result->values);
    }
    int cmdSetCalibrateEP(ZervHandle* handle, uint8_t first, uint16_t second, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCalibrateEP(first, second, address, Host), timeout); }
    int cmdReadAmplitudePhase(ZervHandle* handle, uint8_t first, uint16_t second, ZervReadAmpPhase* result, uint8_t address, uint32_t timeout)
    {
        if (!result) return ZervNullPointer;
        return getRow(handle, zerv_commands_Sd2_D1::cmdReadAmplitudePhase(first, second, address, Host), timeout, result->values);
    }
    int cmdValidate(ZervHandle* handle, uint8_t first, uint16_t second, ZervValidate* result, uint8_t address, uint32_t timeout)
    {
        if (!result) return ZervNullPointer;
        const Frame request = zerv_commands_Sd2_D1::cmdValidate(first, second, address, Host);
        auto& [a, b, c, d, e] = *result;
        if (first == 16) return get(handle, request, timeout, {s16(7, &a), s16(9, &b), s16(11, &c), s16(13, &d), s16(15, &e)});
        return get(handle, request, timeout, {s16(7, &a), s16(9, &b), s32(11, &c), s32(15, &d), s32(19, &e)});
    }
    int cmdSetCalibratePotis(ZervHandle* handle, uint8_t first, uint8_t second, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCalibratePotis(first, second, address, Host), timeout); }
    int cmdCalibrateChargePumpCurrent(ZervHandle* handle, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdCalibrateChargePumpCurrent(address, Host), timeout, {u16(7, first), u32(9, second)}); }
    int cmdMeasureBias(ZervHandle* handle, ZervMeasureBias* result, uint8_t address, uint32_t timeout)
    {
        if (!result) return ZervNullPointer;
        return getRow(handle, zerv_commands_Sd2_D1::cmdMeasureBias(address, Host), timeout, result->values);
    }
    int cmdCalibrateTxPowerStep(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdCalibrateTxPowerStep(value, address, Host), timeout); }
    int cmdCalibTempSensorOffset(ZervHandle* handle, uint16_t value, int16_t* first, uint16_t* second, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdCalibTempSensorOffset(value, address, Host), timeout, {s16(7, first), u16(9, second)}); }
    int cmdCalibEOLEnvelope(ZervHandle* handle, uint8_t value, uint8_t* result, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdCalibEOLEnvelope(value, address, Host), timeout, {u8(7, result)}); }
    int cmdGetCalibTarget(ZervHandle* handle, ZervCalibTarget* first, ZervCalibTarget* second, uint8_t address, uint32_t timeout)
    {
        if (!first || !second) return ZervNullPointer;
        return get(handle, zerv_commands_Sd2_D1::cmdGetCalibTarget(address, Host), timeout,
                   {s32(7, &first->first), u16(11, &first->second), u32(13, &first->third),
                    s32(17, &second->first), u16(21, &second->second), u32(23, &second->third)});
    }
    int cmdCalibUSEREnvelope(ZervHandle* handle, uint8_t value, uint8_t* result, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdCalibUSEREnvelope(value, address, Host), timeout, {u8(7, result)}); }
    int cmdSetEnvelope(ZervHandle* handle, uint8_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetEnvelope(value, address, Host), timeout); }
    int cmdCalibVcoCharacteristic(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdCalibVcoCharacteristic(address, Host), timeout, {u8(7, result)}); }
    int cmdGetVcoCharacteristicArrayElement(ZervHandle* handle, uint16_t index, uint16_t* first, uint32_t* second, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetVcoCharacteristicArrayElement(index, address, Host), timeout, {u16(9, first), u32(11, second)}); }
    int cmdCalibAngleLookupTableArrayElement(ZervHandle* handle, uint16_t index, float angle, float* result, uint8_t address, uint32_t timeout)
    {
        if (!fits<int16_t>(angle, 100)) return ZervOutOfRange;
        return get(handle, zerv_commands_Sd2_D1::cmdCalibAngleLookupTableArrayElement(index, angle, address, Host), timeout, {s16(9, result, 0.01f)});
    }
    int cmdCalibratePeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel /*channel*/, uint8_t a, uint8_t b, uint16_t* first, uint16_t* second,
                                    int16_t* third, uint8_t address, uint32_t timeout)
    {
        if (!first || !second) return ZervNullPointer;
        return get(handle, zerv_commands_Sd2_D1::cmdCalibratePeakSuppression(a, b, first, second, address, Host), timeout,
                   {u16(7, first), u16(9, second), s16(11, third)});
    }
    int cmdSetFactorAndOffset(ZervHandle* handle, ZervSaveLocation location, float factor, float offset, uint16_t first, uint16_t second, uint8_t address,
                              uint32_t timeout)
    {
        if (!fits<int32_t>(factor, 1e8f) || !fits<int32_t>(offset, 1e8f)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D1::cmdSetFactorAndOffset(location, factor, offset, first, second, address, Host), timeout);
    }
    int cmdGetFactorAndOffset(ZervHandle* handle, ZervSaveLocation location, float* factor, float* offset, uint16_t* first, uint16_t* second, uint8_t address,
                              uint32_t timeout)
    {
        if (!factor || !offset) return ZervNullPointer;
        int32_t sentFactor, sentOffset;
        const int result = get(handle, zerv_commands_Sd2_D1::cmdGetFactorAndOffset(location, address, Host), timeout,
                               {s32(10, &sentFactor), s32(14, &sentOffset), u16(18, first), u16(20, second)});
        if (result == ZervSuccess) {
            *factor = static_cast<float>(sentFactor) / 1e8f;
            *offset = static_cast<float>(sentOffset) / 1e8f;
        }
        return result;
    }
    int cmdReadVTuneFine(ZervHandle* handle, float voltage, float* first, float* second, float* third, float* fourth, uint8_t address, uint32_t timeout)
    {
        if (!(voltage * 1000 < 65536)) return ZervOutOfRange;
        return get(handle, zerv_commands_Sd2_D1::cmdReadVTuneFine(voltage, address, Host), timeout,
                   {u32(9, first, 0.001f), u32(13, second, 0.001f), s16(17, third, 0.01f), s16(19, fourth, 0.01f)});
    }
    int cmdReadVTuneCoarse(ZervHandle* handle, float voltage, float* first, float* second, float* third, float* fourth, uint8_t address, uint32_t timeout)
    {
        if (!(voltage * 1000 < 65536)) return ZervOutOfRange;
        return get(handle, zerv_commands_Sd2_D1::cmdReadVTuneCoarse(voltage, address, Host), timeout,
                   {u32(9, first, 0.001f), u32(13, second, 0.001f), s16(17, third, 0.01f), s16(19, fourth, 0.01f)});
    }
    int cmdCalibTemperatureModulationBandFrequency(ZervHandle* handle, float first, float second, float third, uint8_t* count,
                                                   ZervTemperatureBandModulationParams_t* params, uint8_t capacity, uint8_t address, uint32_t timeout)
    {
        if (!count || !params) return isOpen(handle) ? ZervNullPointer : ZervPortClosed;
        const Frame* answer;
        const Frame request = zerv_commands_Sd2_D1::cmdCalibTemperatureModulationBandFrequency(first, second, third, address, Host);
        if (const int result = exchange(handle, request, timeout, answer)) return result;

        const Frame data = withoutTrailer(*answer);
        if (data.size() <= 7) return ZervAnswerTooShort;
        if (data[7] > capacity) return ZervRefused;
        *count = data[7];
        for (size_t element = 0; element < *count; ++element) {
            const size_t position = 8 + 17 * element;
            if (data.size() <= position) return ZervAnswerTooShort;
            for (size_t value = 0; value < 4; ++value) {
                params[element].values[value] = commandAuxiliary::reverseBitShift8To32(data, position + 1 + 4 * value);
            }
            params[element].band = data[position];
        }
        return ZervSuccess;
    }
    // clang-format on

private:
    // Answers that are one row of 16-bit values.
    template <typename Number, size_t Count>
    static int getRow(ZervHandle* handle, const Frame& request, uint32_t timeout, Number (&values)[Count])
    {
        const Frame* answer;
        if (const int result = exchange(handle, request, timeout, answer)) return result;
        const Frame data = withoutTrailer(*answer);
        if (data.size() <= 7) return ZervAnswerTooShort;
        for (size_t i = 0; i < Count; ++i) {
            values[i] = static_cast<Number>(commandAuxiliary::reverseBitShift8To16(data, 7 + 2 * i));
        }
        return ZervSuccess;
    }
};
