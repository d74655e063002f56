// The angle calibration of sensors with several transmitters and receivers.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D1.h"

struct MimoCommands
{
    // clang-format off
    int cmdGetAngleCalibrationMatrixSize(ZervHandle* handle, uint16_t* first, uint16_t* second, uint32_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAngleCalibrationMatrixSize(address, Host), timeout, {u16(7, first), u16(9, second), u32(11, third)}); }
    int cmdGetAngleCalibrationMatrix(ZervHandle* handle, ZervComplex* matrix, uint32_t capacity, uint16_t* rows, uint16_t* columns,
                                     Zerv_MimoCalibMatrix_t layout, uint8_t address, uint32_t timeout)
    {
        if (!matrix || !rows || !columns) return ZervNullPointer;
        const Frame* answer;
        const Frame request = zerv_commands_Sd2_D1::cmdGetAngleCalibrationMatrix(layout, address, Host);
        if (const int result = exchange(handle, request, timeout, answer)) return result;
        return decodeAngleCalibationMatrixFrame(answer->data(), static_cast<uint32_t>(answer->size()), matrix, capacity, rows, columns, layout);
    }
    int cmdMimoCalStartCalibration(ZervHandle* handle, int16_t first, int16_t second, uint16_t third, uint32_t fourth, int16_t fifth, uint8_t address,
                                   uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdMimoCalStartCalibration(first, second, third, fourth, fifth, address, Host), timeout); }
    int cmdMimoMeasureAmplitudeNoisePhase(ZervHandle* handle, uint16_t* value, uint16_t* count, Zerv_AmpNoisePhase* results, uint16_t capacity,
                                          uint8_t address, uint32_t timeout)
    {
        if (!value || !count || !results) return ZervNullPointer;
        const Frame* answer;
        const Frame request = zerv_commands_Sd2_D1::cmdMimoMeasureAmplitudeNoisePhase(*value, address, Host);
        if (const int result = exchangeLong(handle, request, timeout, answer)) return result;

        *value = commandAuxiliary::reverseBitShift8To16(*answer, 4);
        *count = commandAuxiliary::reverseBitShift8To16(*answer, 6);
        if (*count > capacity) return ZervTooMany;
        if (answer->size() < LongHead + 12 * size_t{*count} + Trailer) return ZervAnswerTooShort;
        for (size_t element = 0; element < *count; ++element) {
            const size_t position = LongHead + 12 * element;
            results[element] = {commandAuxiliary::reverseBitShift8To32(*answer, position),
                                commandAuxiliary::reverseBitShift8To32(*answer, position + 4),
                                commandAuxiliary::reverseBitShift8To32(*answer, position + 8)};
        }
        return ZervSuccess;
    }
    int cmdMimoMeasurePhase(ZervHandle* handle, int16_t value, uint16_t* phase, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdMimoMeasurePhase(value, address, Host), timeout, {u16(7, phase)}); }
    int cmdMimoGetAngleCalibrationPhaseMatrixSize(ZervHandle* handle, uint16_t* first, uint16_t* second, uint32_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdMimoGetAngleCalibrationPhaseMatrixSize(address, Host), timeout,
                 {u16(7, first), u16(9, second), u32(11, third)}); }
    int cmdMimoGetAngleCalibrationPhaseMatrix(ZervHandle* handle, float* phases, uint32_t capacity, uint16_t* rows, uint16_t* columns, uint8_t address,
                                              uint32_t timeout)
    {
        if (!phases || !rows || !columns) return ZervNullPointer;
        const Frame* answer;
        const Frame request = zerv_commands_Sd2_D1::cmdMimoGetAngleCalibrationPhaseMatrix(address, Host);
        if (const int result = exchangeLong(handle, request, timeout, answer)) return result;

        *rows = commandAuxiliary::reverseBitShift8To16(*answer, 4);
        *columns = commandAuxiliary::reverseBitShift8To16(*answer, 6);
        const size_t entries = size_t{*rows} * *columns;
        if (entries > capacity) return ZervTooMany;
        if (answer->size() != LongHead + 4 * entries + Trailer) return ZervWrongLength;
        for (size_t entry = 0; entry < entries; ++entry) {
            phases[entry] = commandAuxiliary::reverseBitShift8ToFloat32(*answer, LongHead + 4 * entry);
        }
        return ZervSuccess;
    }
    int cmdMimoCalcCalibMatrix(ZervHandle* handle, uint8_t mode, ZervComplex* matrix, uint32_t capacity, uint16_t* rows, uint16_t* columns, uint8_t address,
                               uint32_t timeout)
    {
        if (mode != 0 && (!matrix || !rows || !columns)) return ZervNullPointer;
        const Frame* answer;
        const int result = exchange(handle, zerv_commands_Sd2_D1::cmdMimoCalcCalibMatrix(mode, address, Host), timeout, answer);
        if (result != ZervSuccess || mode == 0) return result;
        return decodeAngleCalibationMatrixFrame(answer->data(), static_cast<uint32_t>(answer->size()), matrix, capacity, rows, columns, ZervMimoMatrixWithUnitColumn);
    }
    // clang-format on

private:
    // Bytes of a long answer before its data: start, addresses, function code and two counts.
    static constexpr size_t LongHead = 8;

    // Another kind of answer has its addresses where a long one has the counts.
    static int exchangeLong(ZervHandle* handle, const Frame& request, uint32_t timeout, const Frame*& answer)
    {
        if (const int result = exchange(handle, request, timeout, answer)) return result;
        if (answer->front() != StartLong) return ZervNotLongData;
        return answer->size() < LongHead + Trailer ? ZervAnswerTooShort : ZervSuccess;
    }
};
