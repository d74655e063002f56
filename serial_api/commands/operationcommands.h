// What a sensor does, and what it measures of itself.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D1.h"

#include <algorithm>

// Builds sensor commands and reports each outcome as an int status. A builder in
// zerv_commands_Sd2_D1 makes the request from the arguments, the sensor address and Host; set, get
// or exchange then carries it out over the handle with the caller's timeout. set serves commands
// that hand back nothing but the status. get also takes a list of fields, each with a byte offset
// in the answer and the pointer that receives the value. Only cmdInitExitDspApp looks into the
// answer frame itself. The struct has no fields, so it keeps no state between calls.
struct OperationCommands
{
    // clang-format off
    int cmdStartAcquisition(ZervHandle* handle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdStartAcquisition(address, Host), timeout); }
    int cmdStopAcquisition(ZervHandle* handle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdStopAcquisition(address, Host), timeout); }
    // Goes through get rather than set because the answer carries a 32-bit result in bytes 7 to
    // 10, counted from zero. The returned status and *result are two separate things, so a caller
    // has to look at both.
    int cmdStartSelftest(ZervHandle* handle, uint32_t* result, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdStartSelftest(address, Host), timeout, {u32(7, result)}); }
    int cmdStartBlockageDetection(ZervHandle* handle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdStartBlockageDetection(address, Host), timeout); }
    // flag and address are both uint8_t and stand side by side, so swapping them compiles and
    // sends the command to the wrong address. The same goes for the other setters here that take a
    // one-byte value.
    int cmdStartRawOutput(ZervHandle* handle, uint8_t flag, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdStartRawOutput(flag, address, Host), timeout); }
    int cmdEnableTestData(ZervHandle* handle, ZERVTestOutput output, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdEnableTestData(output, address, Host), timeout); }
    int cmdGetDeviceMode(ZervHandle* handle, ZervDeviceMode* mode, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetDeviceMode(address, Host), timeout, {u16(7, mode)}); }
    int cmdSetDeviceMode(ZervHandle* handle, ZervDeviceMode mode, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetDeviceMode(mode, address, Host), timeout); }
    int cmdSetCurrentInterfaceOutput(ZervHandle* handle, uint16_t output, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetCurrentInterfaceOutput(output, address, Host), timeout); }
    int cmdFrequencyRegulationEnable(ZervHandle* handle, uint16_t enable, uint8_t address, uint32_t timeout)
    {
        // The argument has 16 bits but the command takes eight. 255 still goes out; 256 is 0x0100,
        // whose low byte is 0, so without this check it would be sent as 0. The return comes
        // before the request is built, so nothing reaches the sensor.
        if (!fits<uint8_t>(enable)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D1::cmdFrequencyRegulationEnable(low(enable), address, Host), timeout);
    }
    int cmdSetTestRangeInMicrometer(ZervHandle* handle, uint32_t range, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetTestRangeInMicrometer(range, address, Host), timeout); }
    int cmdEnableTargetListOutput(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdEnableTargetListOutput(enable, address, Host), timeout); }
    // The single byte sits at offset 9, not at 7 where the device mode is read.
    // cmdGetModulationBandwith and both ramp channel getters use the same place.
    int cmdGetTxAntenna(ZervHandle* handle, uint8_t* antenna, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetTxAntenna(address, Host), timeout, {u8(9, antenna)}); }
    int cmdSetTxAntenna(ZervHandle* handle, uint8_t antenna, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetTxAntenna(antenna, address, Host), timeout); }
    // location is part of the request. To check a value written by cmdSetModulationBandwith, read
    // it with the location used for writing.
    int cmdGetModulationBandwith(ZervHandle* handle, ZervSaveLocation location, uint8_t* bandwidth, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetModulationBandwith(location, address, Host), timeout, {u8(9, bandwidth)}); }
    int cmdSetModulationBandwith(ZervHandle* handle, ZervSaveLocation location, uint8_t bandwidth, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetModulationBandwith(location, bandwidth, address, Host), timeout); }
    int cmdSetSendRawData(ZervHandle* handle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetSendRawData(address, Host), timeout); }
    // The builders say FromRampA where the method says OfRampA. Ramps A and B have separate
    // commands, so changing both takes two calls, and the second can fail after the first has
    // succeeded.
    int cmdGetFrequencyChannelOfRampA(ZervHandle* handle, ZervSaveLocation location, uint8_t* channel, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetFrequencyChannelFromRampA(location, address, Host), timeout, {u8(9, channel)}); }
    int cmdSetFrequencyChannelOfRampA(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetFrequencyChannelFromRampA(location, channel, address, Host), timeout); }
    int cmdGetFrequencyChannelOfRampB(ZervHandle* handle, ZervSaveLocation location, uint8_t* channel, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetFrequencyChannelFromRampB(location, address, Host), timeout, {u8(9, channel)}); }
    int cmdSetFrequencyChannelOfRampB(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetFrequencyChannelFromRampB(location, channel, address, Host), timeout); }
    int cmdEnableRFE(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdEnableRFE(enable, address, Host), timeout); }
    int cmdSetTxPowerAttenuationVoltage(ZervHandle* handle, float voltage, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdSetTxPowerAttenuationVoltage(voltage, address, Host), timeout); }
    // Takes a selector like cmdInitExitDspApp below, but goes through set, so a refusal comes back
    // as a bare status with no failure record.
    int cmdInitExitSelfTest(ZervHandle* handle, uint8_t selector, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D1::cmdInitExitSelfTest(selector, address, Host), timeout); }
    // The failure record may be null.
    int cmdInitExitDspApp(ZervHandle* handle, uint8_t selector, failureType0_vx* failure, uint8_t address, uint32_t timeout)
    {
        // exchange points this at the answer frame. It is followed only after a ZervRefused
        // result, so exchange has to set it whenever it returns that. This method neither frees
        // the frame nor keeps the pointer.
        const Frame* answer;
        // exchange is called directly because the record sits in the answer to a refused command
        // and must be recognised before its fields are read.
        const int result = exchange(handle, zerv_commands_Sd2_D1::cmdInitExitDspApp(selector, address, Host), timeout, answer);
        // Success and every failure other than a refusal end here with *failure untouched, as does
        // a refusal when no record was passed. Callers should read the record only after
        // ZervRefusedWithRecord.
        if (result != ZervRefused || !failure) return result;

        *failure = {};
        // The size is tested first so that && keeps the 16-bit read at byte 7 from running on a
        // shorter answer. Both must match: 77 bytes with 0 in bytes 7 and 8 is a record, while 77
        // bytes with 1 there, or any other length, is not.
        const bool hasRecord = answer->size() == 77 && commandAuxiliary::reverseBitShift8To16(*answer, 7) == 0;
        // *failure is already cleared, so a plain refusal leaves an empty record and not the
        // values of an earlier call.
        if (!hasRecord) return ZervRefused;
        failure->failureCode = commandAuxiliary::reverseBitShift8To16(*answer, 9);
        // copy_n counts elements and sizeof counts bytes, so failureMessage has to be an array of
        // one-byte elements. From byte 11 a 77-byte frame has 66 bytes left, which is the most the
        // array may hold before the copy reads past the answer. The copy adds no terminator of its
        // own.
        std::copy_n(answer->begin() + 11, sizeof failure->failureMessage, failure->failureMessage);
        return ZervRefusedWithRecord;
    }
    // Despite its name it takes no thresholds from the caller: three of them come back as signed
    // 16-bit numbers at bytes 7, 9 and 11. The factor 0.01 turns a raw 8500 into 85.0 and a raw
    // -250 into -2.5.
    int cmdSetDefaultTemperatureThreshold(ZervHandle* handle, float* first, float* second, float* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdSetDefaultTemperatureThreshold(address, Host), timeout,
                 {s16(7, first, 0.01f), s16(9, second, 0.01f), s16(11, third, 0.01f)}); }
    // No factor is passed here, unlike for the thresholds above, so *temperature gets the signed
    // number as sent. The NTC and MMIC readers below use the same layout, temperature at byte 7
    // and raw at byte 9.
    int cmdReadDSPTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdReadDSPTemperature(address, Host), timeout, {s16(7, temperature), u16(9, raw)}); }
    int cmdReadNTCTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdReadNTCTemperature(address, Host), timeout, {s16(7, temperature), u16(9, raw)}); }
    int cmdReadMMICTemperature(ZervHandle* handle, int16_t* temperature, uint16_t* raw, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdReadMMICTemperature(address, Host), timeout, {s16(7, temperature), u16(9, raw)}); }
    int cmdGetSamplingBandwith(ZervHandle* handle, int32_t* bandwidth, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetSamplingBandwith(address, Host), timeout, {s32(9, bandwidth)}); }
    // The fields lie back to back: four bytes at 9, two each at 13, 15, 17 and 19, and one at 21.
    // This is the only call in the struct that passes KeepPart to get, so don't lose it when
    // reshaping the list.
    int cmdGetFrequency(ZervHandle* handle, uint32_t* frequency, int16_t* value2, int16_t* value3, uint16_t* value4, uint16_t* value5, uint8_t* value6,
                        uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetFrequency(address, Host), timeout,
                 {u32(9, frequency), s16(13, value2), s16(15, value3), u16(17, value4), u16(19, value5), u8(21, value6)}, KeepPart); }
    int cmdGetMMICTxPower(ZervHandle* handle, uint16_t* power, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetMMICTxPower(address, Host), timeout, {u16(7, power)}); }
    // Writes and reads in one exchange: the answer to the new offset carries a 16-bit power at
    // byte 7, which is why this setter uses get.
    int cmdSetMMICTxPowerOffset(ZervHandle* handle, uint16_t offset, uint16_t* power, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdSetMMICPowerOffset(offset, address, Host), timeout, {u16(7, power)}); }
    // Eight 16-bit values fill bytes 7 to 22 without a gap. The first two are signed and the rest
    // are not; reading a signed -1 as unsigned would give 65535.
    int cmdGetAnalogOutputs(ZervHandle* handle, int16_t* value1, int16_t* value2, uint16_t* value3, uint16_t* value4, uint16_t* value5, uint16_t* value6,
                            uint16_t* value7, uint16_t* value8, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetAnalogOutputs(address, Host), timeout,
                 {s16(7, value1), s16(9, value2), u16(11, value3), u16(13, value4), u16(15, value5), u16(17, value6), u16(19, value7), u16(21, value8)}); }
    // Three pairs of a raw 16-bit number and a float make steps of six bytes: 7 and 9, 13 and 15,
    // 19 and 21, with the last float ending at byte 24. Resizing one field moves every offset
    // after it.
    int cmdGetTxPwrDetRfeTmpAttVoltage(ZervHandle* handle, uint16_t* detectorRaw, float* detector, uint16_t* temperatureRaw, float* temperature,
                                       uint16_t* voltageRaw, float* voltage, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D1::cmdGetTxPwrDetRfeTmpAttVoltage(address, Host), timeout,
                 {u16(7, detectorRaw), f32(9, detector), u16(13, temperatureRaw), f32(15, temperature), u16(19, voltageRaw), f32(21, voltage)}); }
    // clang-format on
};
