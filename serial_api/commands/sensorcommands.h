// The basic settings of a sensor.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D2.h"
#include "link/zerv_commands_sd2_D3.h"

struct SensorCommands
{
    // clang-format off
    int cmdGetSerialNumber(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetSerialNumber(address, Host), timeout, {u32(7, serialNumber)}); }
    int cmdSetSerialNumber(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetSerialNumber(serialNumber, address, Host), timeout); }
    int cmdGetDeviceAddress(ZervHandle* handle, uint8_t* deviceAddress, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetDeviceAddress(address, Host), timeout, {u16(7, deviceAddress)}); }
    int cmdSetDeviceAddress(ZervHandle* handle, uint8_t deviceAddress, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetDeviceAddress(deviceAddress, address, Host), timeout); }
    int cmdGetFrequencyRampStart(ZervHandle* handle, uint32_t* start, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetFrequencyRampStart(address, Host), timeout, {u32(7, start)}); }
    int cmdSetFrequencyRampStart(ZervHandle* handle, uint32_t start, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetFrequencyRampStart(start, address, Host), timeout); }
    int cmdGetCenterFrequency(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetCenterFrequency(address, Host), timeout, {u32(7, frequency)}); }
    int cmdSetCenterFrequency(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetCenterFrequency(frequency, address, Host), timeout); }
    int cmdGetFrequencyChannel(ZervHandle* handle, ZervFrequencyChannel* channel, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetFrequencyChannel(address, Host), timeout, {u16(7, channel)}); }
    int cmdSetFrequencyChannel(ZervHandle* handle, ZervFrequencyChannel channel, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetFrequencyChannel(channel, address, Host), timeout); }
    int cmdGetModulation(ZervHandle* handle, ZervModulation* modulation, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetModulation(address, Host), timeout, {u16(7, modulation)}); }
    int cmdSetModulation(ZervHandle* handle, ZervModulation modulation, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetModulation(modulation, address, Host), timeout); }
    int cmdGetSamplingTime(ZervHandle* handle, uint32_t* time, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetSamplingTime(address, Host), timeout, {u32(7, time)}); }
    int cmdSetSamplingTime(ZervHandle* handle, uint32_t time, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetSamplingTime(time, address, Host), timeout); }
    int cmdGetCycleTime(ZervHandle* handle, uint32_t* time, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetCycleTime(address, Host), timeout, {u32(7, time)}); }
    int cmdSetCycleTime(ZervHandle* handle, uint32_t time, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetCycleTime(time, address, Host), timeout); }
    int cmdGetFrequencySweep(ZervHandle* handle, uint32_t* sweep, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetFrequencySweep(address, Host), timeout, {u32(7, sweep)}); }
    int cmdSetFrequencySweep(ZervHandle* handle, uint32_t sweep, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetFrequencySweep(sweep, address, Host), timeout); }
    int cmdGetFrequencyShift(ZervHandle* handle, uint32_t* shift, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetFrequencyShift(address, Host), timeout, {u32(7, shift)}); }
    int cmdSetFrequencyShift(ZervHandle* handle, uint32_t shift, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetFrequencyShift(shift, address, Host), timeout); }
    int cmdGetCpCurrent(ZervHandle* handle, uint32_t* current, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetCpCurrent(address, Host), timeout, {u32(7, current)}); }
    int cmdSetCpCurrent(ZervHandle* handle, uint32_t current, uint8_t address, uint32_t timeout)
    {
        if (!fits<uint16_t>(current)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D3::cmdSetCpCurrent(current, address, Host), timeout);
    }
    int cmdGetThresholdMin(ZervHandle* handle, int16_t* threshold, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetThresholdMin(address, Host), timeout, {s16(7, threshold)}); }
    int cmdSetThresholdMin(ZervHandle* handle, int16_t threshold, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetThresholdMin(threshold, address, Host), timeout); }
    int cmdGetTxPower(ZervHandle* handle, uint16_t* power, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTxPower(address, Host), timeout, {u16(7, power)}); }
    int cmdSetTxPower(ZervHandle* handle, uint16_t power, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTxPower(power, address, Host), timeout); }
    int cmdGetVelocityUnit(ZervHandle* handle, ZervVelocity_unit* unit, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetVelocityUnit(address, Host), timeout, {u16(7, unit)}); }
    int cmdSetVelocityUnit(ZervHandle* handle, ZervVelocity_unit unit, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetVelocityUnit(unit, address, Host), timeout); }
    int cmdGetRangeUnit(ZervHandle* handle, ZervRange_unit* unit, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetRangeUnit(address, Host), timeout, {u16(7, unit)}); }
    int cmdSetRangeUnit(ZervHandle* handle, ZervRange_unit unit, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetRangeUnit(unit, address, Host), timeout); }
    int cmdGetTemperatureUnit(ZervHandle* handle, ZervTemperature_unit* unit, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTemperatureUnit(address, Host), timeout, {u16(7, unit)}); }
    int cmdSetTemperatureUnit(ZervHandle* handle, ZervTemperature_unit unit, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTemperatureUnit(unit, address, Host), timeout); }
    int cmdGetRangeArea(ZervHandle* handle, ZervRange_area* area, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetRangeArea(address, Host), timeout, {u16(7, area)}); }
    int cmdSetRangeArea(ZervHandle* handle, ZervRange_area area, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetRangeArea(area, address, Host), timeout); }
    int cmdGetMeasurementMode(ZervHandle* handle, ZervMeasurementMode* mode, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetMeasurementMode(address, Host), timeout, {u16(7, mode)}); }
    int cmdSetMeasurementMode(ZervHandle* handle, ZervMeasurementMode mode, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetMeasurementMode(mode, address, Host), timeout); }
    int cmdGetTimeMeter(ZervHandle* handle, uint32_t* meter, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTimeMeter(address, Host), timeout, {u32(7, meter)}); }
    int cmdSetTimeMeter(ZervHandle* handle, uint32_t meter, uint8_t address, uint32_t timeout)
    {
        if (!fits<uint16_t>(meter)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D3::cmdSetTimeMeter(meter, address, Host), timeout);
    }
    int cmdGetTemperDetect(ZervHandle* handle, uint16_t* detect, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTemperDetect(address, Host), timeout, {u16(7, detect)}); }
    int cmdSetTemperDetect(ZervHandle* handle, uint16_t detect, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTemperDetect(detect, address, Host), timeout); }
    int cmdGetBeamNumber(ZervHandle* handle, uint16_t* number, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetBeamNumber(address, Host), timeout, {u16(7, number)}); }
    int cmdSetBeamNumber(ZervHandle* handle, uint16_t number, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetBeamNumber(number, address, Host), timeout); }
    int cmdGetSerialNumberDSP(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetSerialNumberDSP(address, Host), timeout, {u32(7, serialNumber)}); }
    int cmdSetSerialNumberDSP(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetSerialNumberDSP(serialNumber, address, Host), timeout); }
    int cmdGetSerialNumberRFE(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetSerialNumberRFE(address, Host), timeout, {u32(7, serialNumber)}); }
    int cmdSetSerialNumberRFE(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetSerialNumberRFE(serialNumber, address, Host), timeout); }
    int cmdGetThresholdSensitivityLeft(ZervHandle* handle, uint16_t* sensitivity, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetThresholdSensitivityLeft_dB(address, Host), timeout, {u16(7, sensitivity)}); }
    int cmdSetThresholdSensitivityLeft(ZervHandle* handle, uint16_t sensitivity, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetThresholdSensitivityLeft_dB(sensitivity, address, Host), timeout); }
    int cmdGetThresholdSensitivityRight(ZervHandle* handle, uint16_t* sensitivity, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetThresholdSensitivityRight_dB(address, Host), timeout, {u16(7, sensitivity)}); }
    int cmdSetThresholdSensitivityRight(ZervHandle* handle, uint16_t sensitivity, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetThresholdSensitivityRight_dB(sensitivity, address, Host), timeout); }
    int cmdGetThresholdOffset(ZervHandle* handle, uint16_t* offset, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetThresholdOffset_dB(address, Host), timeout, {u16(7, offset)}); }
    int cmdSetThresholdOffset(ZervHandle* handle, uint16_t offset, uint8_t address, uint32_t timeout)
    {
        if (!fits<uint16_t>(offset * 10)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D3::cmdSetThresholdOffset_dB(offset, address, Host), timeout);
    }
    int cmdGetThresholdBins(ZervHandle* handle, uint16_t* bins, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetThresholdBins(address, Host), timeout, {u16(7, bins)}); }
    int cmdSetThresholdBins(ZervHandle* handle, uint16_t bins, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetThresholdBins(bins, address, Host), timeout); }
    int cmdGetChirpPeriod(ZervHandle* handle, float* period, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetChirpPeriod(address, Host), timeout, {u32(7, period, 1e-9f)}); }
    int cmdSetChirpPeriod(ZervHandle* handle, float period, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetChirpPeriod(period, address, Host), timeout); }
    int cmdGetLedConfiguration(ZervHandle* handle, ZervLedConfiguration* configuration, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetLedConfiguration(address, Host), timeout, {u8(7, configuration)}); }
    int cmdSetLedConfiguration(ZervHandle* handle, ZervLedConfiguration configuration, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetLedConfiguration(configuration, address, Host), timeout); }
    int cmdGetTemperatureModulationBand(ZervHandle* handle, ZervTemperatureBand_t* band, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D2::cmdGetTemperatureModulationBand(address, Host), timeout, {u8(7, band)}); }
    int cmdSetTemperatureModulationBand(ZervHandle* handle, ZervTemperatureBand_t band, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D3::cmdSetTemperatureModulationBand(band, address, Host), timeout); }
    // clang-format on
};
