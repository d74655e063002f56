// Calibration data that the sensor keeps: synthesizer, converters, matrix, RCS, MAC address and power regulation.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D6.h"
#include "link/zerv_commands_sd2_D7.h"

struct CalibrationDataCommands
{
    // clang-format off
    int cmdGetCalibrationDdsAllRam(ZervHandle* handle, uint32_t* frequency, uint16_t* phase, uint8_t* amplitudeI, uint8_t* amplitudeQ, uint8_t address,
                                   uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsAllRam(address, Host), timeout,
                 {u32(8, frequency), u16(12, phase), u8(14, amplitudeI), u8(15, amplitudeQ)}); }
    int cmdSetCalibrationDdsAllRam(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t address,
                                   uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsAllRam(frequency, phase, amplitudeI, amplitudeQ, address, Host), timeout); }
    int cmdGetCalibrationDdsAllEeprom(ZervHandle* handle, uint32_t* frequency, uint16_t* phase, uint8_t* amplitudeI, uint8_t* amplitudeQ, uint8_t address,
                                      uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsAllEeprom(address, Host), timeout,
                 {u32(8, frequency), u16(12, phase), u8(14, amplitudeI), u8(15, amplitudeQ)}); }
    int cmdSetCalibrationDdsAllEeprom(ZervHandle* handle, uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t address,
                                      uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsAllEeprom(frequency, phase, amplitudeI, amplitudeQ, address, Host), timeout); }
    int cmdGetCalibrationDdsFrequencyRam(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsFrequencyRam(address, Host), timeout, {u32(8, frequency)}); }
    int cmdSetCalibrationDdsFrequencyRam(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsFrequencyRam(frequency, address, Host), timeout); }
    int cmdGetCalibrationDdsFrequencyEeprom(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsFrequencyEeprom(address, Host), timeout, {u32(8, frequency)}); }
    int cmdSetCalibrationDdsFrequencyEeprom(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsFrequencyEeprom(frequency, address, Host), timeout); }
    int cmdGetCalibrationDdsPhaseRam(ZervHandle* handle, uint16_t* phase, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsPhaseRam(address, Host), timeout, {u16(8, phase)}); }
    int cmdSetCalibrationDdsPhaseRam(ZervHandle* handle, uint16_t phase, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsPhaseRam(phase, address, Host), timeout); }
    int cmdGetCalibrationDdsPhaseEeprom(ZervHandle* handle, uint16_t* phase, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsPhaseEeprom(address, Host), timeout, {u16(8, phase)}); }
    int cmdSetCalibrationDdsPhaseEeprom(ZervHandle* handle, uint16_t phase, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsPhaseEeprom(phase, address, Host), timeout); }
    int cmdGetCalibrationDdsAmplitude_I_Ram(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsAmplitude_I_Ram(address, Host), timeout, {u8(8, amplitude)}); }
    int cmdSetCalibrationDdsAmplitude_I_Ram(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsAmplitude_I_Ram(amplitude, address, Host), timeout); }
    int cmdGetCalibrationDdsAmplitude_I_Eeprom(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsAmplitude_I_Eeprom(address, Host), timeout, {u8(8, amplitude)}); }
    int cmdSetCalibrationDdsAmplitude_I_Eeprom(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsAmplitude_I_Eeprom(amplitude, address, Host), timeout); }
    int cmdGetCalibrationDdsAmplitude_Q_Ram(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsAmplitude_Q_Ram(address, Host), timeout, {u8(8, amplitude)}); }
    int cmdSetCalibrationDdsAmplitude_Q_Ram(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsAmplitude_Q_Ram(amplitude, address, Host), timeout); }
    int cmdGetCalibrationDdsAmplitude_Q_Eeprom(ZervHandle* handle, uint8_t* amplitude, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDdsAmplitude_Q_Eeprom(address, Host), timeout, {u8(8, amplitude)}); }
    int cmdSetCalibrationDdsAmplitude_Q_Eeprom(ZervHandle* handle, uint8_t amplitude, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDdsAmplitude_Q_Eeprom(amplitude, address, Host), timeout); }
    int cmdGetCalibrationDacAmplificationMinRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDacAmplificationMinRam(address, Host), timeout, {u16(8, amplification)}); }
    int cmdSetCalibrationDacAmplificationMinRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDacAmplificationMinRam(amplification, address, Host), timeout); }
    int cmdGetCalibrationDacAmplificationMinEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDacAmplificationMinEeprom(address, Host), timeout, {u16(8, amplification)}); }
    int cmdSetCalibrationDacAmplificationMinEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDacAmplificationMinEeprom(amplification, address, Host), timeout); }
    int cmdGetCalibrationDacAmplificationMaxRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDacAmplificationMaxRam(address, Host), timeout, {u16(8, amplification)}); }
    int cmdSetCalibrationDacAmplificationMaxRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDacAmplificationMaxRam(amplification, address, Host), timeout); }
    int cmdGetCalibrationDacAmplificationMaxEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDacAmplificationMaxEeprom(address, Host), timeout, {u16(8, amplification)}); }
    int cmdSetCalibrationDacAmplificationMaxEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDacAmplificationMaxEeprom(amplification, address, Host), timeout); }
    int cmdGetCalibrationDataPowerstepNumber(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPowerstepNumber(channel, address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataPowerstepNumber(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPowerstepNumber(channel, value, address, Host), timeout); }
    int cmdGetCalibrationDataTempSensor(ZervHandle* handle, uint8_t location, int16_t* first, uint16_t* second, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataTempSensor(address, location, Host), timeout, {s16(8, first), u16(10, second)}); }
    int cmdSetCalibrationDataTempSensor(ZervHandle* handle, ZervSaveLocation location, int16_t first, uint16_t second, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataTempSensor(location, first, second, address, Host), timeout); }
    int cmdGetCalibrationMatrix(ZervHandle* handle, uint8_t channel, uint16_t angle, int32_t* real, int32_t* imaginary, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationMatrix(channel, angle, address, Host), timeout, {s32(7, real), s32(11, imaginary)}); }
    int cmdSetCalibrationMatrix(ZervHandle* handle, uint8_t channel, uint16_t angle, int32_t real, int32_t imaginary, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationMatrix(channel, angle, real, imaginary, address, Host), timeout); }
    int cmdGetCalibrationDataDetectionHysteresis(ZervHandle* handle, ZervCalibrationFrequencyChannel /*channel*/, ZervSaveLocation location, uint16_t* first,
                                                 uint16_t* second, uint16_t* third, uint16_t* fourth, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataDetectionHysteresis(location, address, Host), timeout,
                 {u16(11, first), u16(13, second), u16(15, third), u16(17, fourth)}); }
    int cmdSetCalibrationDataDetectionHysteresis(ZervHandle* handle, ZervCalibrationFrequencyChannel /*channel*/, ZervSaveLocation location, uint16_t first,
                                                 uint16_t second, uint16_t third, uint16_t fourth, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataDetectionHysteresis(location, first, second, third, fourth, address, Host), timeout); }
    int cmdGetCalibrationDataPeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel /*channel*/, ZervSaveLocation location, uint16_t* first,
                                             uint16_t* second, int16_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPeakSuppression(location, address, Host), timeout,
                 {u16(11, first), u16(13, second), s16(15, third)}); }
    int cmdSetCalibrationDataPeakSuppression(ZervHandle* handle, ZervCalibrationFrequencyChannel /*channel*/, ZervSaveLocation location, uint16_t first,
                                             uint16_t second, int16_t third, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPeakSuppression(location, first, second, third, address, Host), timeout); }
    int cmdGetRcsCalibrationRangeReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t* value,
                                           uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetRcsCalibrationRangeReference(low(channel), location, address, Host), timeout, {s16(7, value)}); }
    int cmdSetRcsCalibrationRangeReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value,
                                           uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetRcsCalibrationRangeReference(channel, location, value, address, Host), timeout); }
    int cmdGetRcsCalibrationRcsReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t* value,
                                         uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetRcsCalibrationRcsReference(low(channel), location, address, Host), timeout, {s16(7, value)}); }
    int cmdSetRcsCalibrationRcsReference(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value,
                                         uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetRcsCalibrationRcsReference(channel, location, value, address, Host), timeout); }
    int cmdGetRcsCalibrationAmplitudeTransmitReceive(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t index,
                                                     int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetRcsCalibrationAmplitudeTransmitReceive(low(channel), location, index, address, Host), timeout,
                 {s16(7, value)}); }
    int cmdSetRcsCalibrationAmplitudeTransmitReceive(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t index,
                                                     int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetRcsCalibrationAmplitudeTransmitReceive(channel, location, index, value, address, Host), timeout); }
    int cmdGetCalibrationMacAddress(ZervHandle* handle, ZervSaveLocation location, ZervMacAddress* mac, uint8_t address, uint32_t timeout)
    {
        if (!mac) return ZervNullPointer;
        uint8_t* byte = mac->byte;
        return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationMacAddress(location, address, Host), timeout,
                   {u8(7, byte), u8(8, byte + 1), u8(9, byte + 2), u8(10, byte + 3), u8(11, byte + 4), u8(12, byte + 5)});
    }
    int cmdSetCalibrationMacAddress(ZervHandle* handle, ZervSaveLocation location, ZervMacAddress mac, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationMacAddress(location, mac, address, Host), timeout); }
    int cmdGetCalibrationADF5901TxPowerCalRefCode(ZervHandle* handle, ZervSaveLocation location, uint8_t* code, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationADF5901TxPowerCalRefCode(location, address, Host), timeout, {u8(7, code)}); }
    int cmdSetCalibrationADF5901TxPowerCalRefCode(ZervHandle* handle, ZervSaveLocation location, uint8_t code, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationADF5901TxPowerCalRefCode(location, code, address, Host), timeout); }
    int cmdGetTxPowerRegulationEnable(ZervHandle* handle, ZervSaveLocation location, uint16_t* enable, uint8_t address, uint32_t timeout)
    {
        if (!enable) return ZervNullPointer;
        if (location != ZervRam) return ZervRefused;
        return get(handle, zerv_commands_Sd2_D6::cmdGetTxPowerRegulationEnableRam(address, Host), timeout, {u8(7, enable)});
    }
    int cmdSetTxPowerRegulationEnable(ZervHandle* handle, ZervSaveLocation location, uint16_t enable, uint8_t address, uint32_t timeout)
    {
        if (location != ZervRam) return ZervRefused;
        if (!fits<uint8_t>(enable)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D7::cmdSetTxPowerRegulationEnableRam(enable, address, Host), timeout);
    }
    int cmdGetTxPowerRegulationValues(ZervHandle* handle, ZervSaveLocation location, float* first, uint16_t* second, uint8_t* third, uint8_t address,
                                      uint32_t timeout)
    {
        if (!first || !second || !third) return ZervNullPointer;
        if (location != ZervRam) return ZervRefused;
        return get(handle, zerv_commands_Sd2_D6::cmdGetTxPowerRegulationValuesRam(address, Host), timeout, {u32(7, first), u16(11, second), u8(13, third)});
    }
    int cmdSetTxPowerRegulationValues(ZervHandle* handle, ZervSaveLocation location, float first, uint16_t second, uint8_t third, uint8_t address,
                                      uint32_t timeout)
    {
        if (location != ZervRam) return ZervRefused;
        return set(handle, zerv_commands_Sd2_D7::cmdSetTxPowerRegulationValuesRam(first, second, third, address, Host), timeout);
    }
    // clang-format on
};
