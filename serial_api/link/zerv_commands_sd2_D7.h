// Writes the sensor's calibration data, its versions and test dates.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

class zerv_commands_Sd2_D7
{
public:
    // clang-format off
    static Frame cmdSetCalibrationDataE1(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 0)}, value); }
    static Frame cmdSetCalibrationDataP1(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 1)}, value); }
    static Frame cmdSetCalibrationDataE2(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 2)}, value); }
    static Frame cmdSetCalibrationDataP2(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 3)}, value); }
    static Frame cmdSetCalibrationDataE3(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 4)}, value); }
    static Frame cmdSetCalibrationDataP3(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 5)}, value); }
    static Frame cmdSetCalibrationDataE4(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 6)}, value); }
    static Frame cmdSetCalibrationDataP4(ZervFrequencyChannel channel, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(16u * channel + 7)}, value); }
    static Frame cmdSetCalibrationDataPotis(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x80}, value); }
    static Frame cmdSetCalibrationDataPoti1(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x81}, value); }
    static Frame cmdSetCalibrationDataPoti2(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x82}, value); }
    static Frame cmdSetCalibrationDataPoti3(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x83}, value); }
    static Frame cmdSetCalibrationDataPoti4(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x84}, value); }
    static Frame cmdSetCalibrationData3V3_analog_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x90}, value); }
    static Frame cmdSetCalibrationData3V3_analog_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x91}, value); }
    static Frame cmdSetCalibrationData3V3_digital_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x92}, value); }
    static Frame cmdSetCalibrationData3V3_digital_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x93}, value); }
    static Frame cmdSetCalibrationData3V5_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x94}, value); }
    static Frame cmdSetCalibrationData3V5_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x95}, value); }
    static Frame cmdSetCalibrationDataDSP_Temp_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x96}, value); }
    static Frame cmdSetCalibrationDataDSP_Temp_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x97}, value); }
    static Frame cmdSetCalibrationDataTX_Power_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x98}, value); }
    static Frame cmdSetCalibrationDataTX_Power_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x99}, value); }
    static Frame cmdSetCalibrationDataRFE_Temp_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x9A}, value); }
    static Frame cmdSetCalibrationDataRFE_Temp_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x9B}, value); }
    static Frame cmdSetCalibrationDataVin_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x9C}, value); }
    static Frame cmdSetCalibrationDataVin_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x9D}, value); }
    static Frame cmdSetCalibrationDataVtune_max_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x9E}, value); }
    static Frame cmdSetCalibrationDataVtune_min_maxHold(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0x9F}, value); }
    static Frame cmdSetCalibrationData3V3_analog_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA0}, value); }
    static Frame cmdSetCalibrationData3V3_analog_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA1}, value); }
    static Frame cmdSetCalibrationData3V3_digital_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA2}, value); }
    static Frame cmdSetCalibrationData3V3_digital_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA3}, value); }
    static Frame cmdSetCalibrationData3V5_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA4}, value); }
    static Frame cmdSetCalibrationData3V5_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA5}, value); }
    static Frame cmdSetCalibrationDataDSP_Temp_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA6}, value); }
    static Frame cmdSetCalibrationDataDSP_Temp_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA7}, value); }
    static Frame cmdSetCalibrationDataTX_Power_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA8}, value); }
    static Frame cmdSetCalibrationDataTX_Power_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xA9}, value); }
    static Frame cmdSetCalibrationDataRFE_Temp_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xAA}, value); }
    static Frame cmdSetCalibrationDataRFE_Temp_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xAB}, value); }
    static Frame cmdSetCalibrationDataVin_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xAC}, value); }
    static Frame cmdSetCalibrationDataVin_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xAD}, value); }
    static Frame cmdSetCalibrationDataVtune_max_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xAE}, value); }
    static Frame cmdSetCalibrationDataVtune_min_limit(int16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xAF}, value); }
    static Frame cmdSetCalibrationDataPowerstep(ZervMMIC_Power_Steps step, uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(0xB0u + step)}, value); }
    static Frame cmdSetCalibrationDataPoweroffset(ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(0xC0u + channel)}, value); }
    static Frame cmdSetCalibrationDataPowerRegulationEnable(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD0}, value); }
    static Frame cmdSetCalibrationDataPowerHysteresis(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD1}, value); }
    static Frame cmdSetCalibrationDataFrequencySlope(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD2}, value); }
    static Frame cmdSetCalibrationDataNoiseRegulationEnable(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD3}, value); }
    static Frame cmdSetCalibrationDataNoiseHysteresis(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD4}, value); }
    static Frame cmdSetCalibrationDataNoiseLevel(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD5}, value); }
    static Frame cmdSetCalibrationDataNoiseAlpha(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD6}, value); }
    static Frame cmdSetCalibrationDataNoiseAlpha_UK(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD7}, value); }
    static Frame cmdSetCalibrationDataNoiseAlpha_US(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x00, 0xD8}, value); }
    static Frame cmdSetCalibrationDataRangeFactor(ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(0xE0u + channel)}, value); }
    static Frame cmdSetCalibrationDataRangeFactor32(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(0xE0u + channel)}, location, value); }
    static Frame cmdSetCalibrateRangeFactor(ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, 0xEF}, location, channel, value); }
    static Frame cmdSetCalibrationDataRangeOffset(ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(0xF0u + channel)}, value); }
    static Frame cmdSetCalibrationDataRangeOffset32(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, low(0xF0u + channel)}, location, value); }
    static Frame cmdSetCalibrateRangeOffset(ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x00, 0xFF}, location, channel, value); }
    static Frame cmdSetFirmwareVersion(uint16_t first, uint16_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, 0x01}, first, second, third); }
    static Frame cmdSetDspHardwareVersion(uint16_t first, uint16_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, 0x02}, first, second, third); }
    static Frame cmdSetRfeHardwareVersion(uint16_t first, uint16_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, 0x03}, first, second, third); }
    static Frame cmdSetProductInfo(uint16_t productCode, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x01, 0x04}, productCode); }
    static Frame cmdSetDspTestDate(uint8_t first, uint8_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, 0x05}, first, second, third); }
    static Frame cmdSetSystemTestDate(uint8_t first, uint8_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, 0x06}, first, second, third); }
    static Frame cmdSetCalibrationDataPowerstepNumber(ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, low(0x10u + channel)}, value); }
    static Frame cmdSetCalibrationDataRangeAmp(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, low(0x20u + channel)}, location, value); }
    static Frame cmdSetCalibrationDataRangePhi(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x01, low(0x30u + channel)}, location, value); }
    static Frame cmdSetCalibrationDdsAllRam(uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x10, 0x00}, frequency, phase, amplitudeI, amplitudeQ); }
    static Frame cmdSetCalibrationDdsAllEeprom(uint32_t frequency, uint16_t phase, uint8_t amplitudeI, uint8_t amplitudeQ, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x10, 0x01}, frequency, phase, amplitudeI, amplitudeQ); }
    static Frame cmdSetCalibrationDdsFrequencyRam(uint32_t frequency, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x11, 0x00}, frequency); }
    static Frame cmdSetCalibrationDdsFrequencyEeprom(uint32_t frequency, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x11, 0x01}, frequency); }
    static Frame cmdSetCalibrationDdsPhaseRam(uint16_t phase, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x02, 0x12, 0x00}, phase); }
    static Frame cmdSetCalibrationDdsPhaseEeprom(uint16_t phase, uint8_t to, uint8_t from) { return request(to, from, {0xD7, 0x02, 0x12, 0x01}, phase); }
    static Frame cmdSetCalibrationDdsAmplitude_I_Ram(uint8_t amplitude, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x13, 0x00}, amplitude); }
    static Frame cmdSetCalibrationDdsAmplitude_I_Eeprom(uint8_t amplitude, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x13, 0x01}, amplitude); }
    static Frame cmdSetCalibrationDdsAmplitude_Q_Ram(uint8_t amplitude, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x14, 0x00}, amplitude); }
    static Frame cmdSetCalibrationDdsAmplitude_Q_Eeprom(uint8_t amplitude, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x14, 0x01}, amplitude); }
    static Frame cmdSetCalibrationDataTempSensor(ZervSaveLocation location, int16_t first, uint16_t second, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x17}, location, first, second); }
    static Frame cmdSetCalibrationDacAmplificationMinRam(uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x18, 0x00}, value); }
    static Frame cmdSetCalibrationDacAmplificationMinEeprom(uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x18, 0x01}, value); }
    static Frame cmdSetCalibrationDacAmplificationMaxRam(uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x19, 0x00}, value); }
    static Frame cmdSetCalibrationDacAmplificationMaxEeprom(uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x19, 0x01}, value); }
    static Frame cmdSetCalibrationMatrix(uint8_t channel, uint16_t angle, int32_t real, int32_t imaginary, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x22}, channel, angle, real, imaginary); }
    static Frame cmdSetCalibrationDataDetectionHysteresis(ZervSaveLocation location, uint16_t first, uint16_t second, uint16_t third, uint16_t fourth,
                                                          uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x23, 0x00}, location, first, second, third, fourth); }
    static Frame cmdSetCalibrationDataPeakSuppression(ZervSaveLocation location, uint16_t first, uint16_t second, int16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x24, 0x00}, location, first, second, third); }
    static Frame cmdSetRcsCalibrationRangeReference(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x25}, channel, location, value); }
    static Frame cmdSetRcsCalibrationRcsReference(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x26}, channel, location, value); }
    static Frame cmdSetRcsCalibrationAmplitudeTransmitReceive(ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, uint16_t index,
                                                              int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x27}, channel, location, index, value); }
    static Frame cmdSetCalibrationMacAddress(ZervSaveLocation location, ZervMacAddress mac, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x28}, location, mac.byte[0], mac.byte[1], mac.byte[2], mac.byte[3], mac.byte[4], mac.byte[5]); }
    static Frame cmdSetCalibrationADF5901TxPowerCalRefCode(ZervSaveLocation location, uint8_t code, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x29}, location, code); }
    static Frame cmdSetTxPowerRegulationEnableRam(uint16_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x2A, 0x00}, low(enable)); }
    static Frame cmdSetTxPowerRegulationValuesRam(float first, uint16_t second, uint8_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD7, 0x02, 0x2B, 0x00}, whole(first), second, third); }
    // clang-format on
};
