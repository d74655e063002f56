// Reads the sensor's calibration data, its versions and test dates.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

class zerv_commands_Sd2_D6
{
public:
    // clang-format off
    static Frame cmdGetCalibrationDataE1(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 0)}); }
    static Frame cmdGetCalibrationDataP1(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 1)}); }
    static Frame cmdGetCalibrationDataE2(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 2)}); }
    static Frame cmdGetCalibrationDataP2(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 3)}); }
    static Frame cmdGetCalibrationDataE3(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 4)}); }
    static Frame cmdGetCalibrationDataP3(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 5)}); }
    static Frame cmdGetCalibrationDataE4(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 6)}); }
    static Frame cmdGetCalibrationDataP4(ZervFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(16u * channel + 7)}); }
    static Frame cmdGetCalibrationDataPotis(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x80}); }
    static Frame cmdGetCalibrationDataPoti1(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x81}); }
    static Frame cmdGetCalibrationDataPoti2(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x82}); }
    static Frame cmdGetCalibrationDataPoti3(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x83}); }
    static Frame cmdGetCalibrationDataPoti4(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x84}); }
    static Frame cmdGetCalibrationData3V3_analog_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x90}); }
    static Frame cmdGetCalibrationData3V3_analog_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x91}); }
    static Frame cmdGetCalibrationData3V3_digital_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x92}); }
    static Frame cmdGetCalibrationData3V3_digital_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x93}); }
    static Frame cmdGetCalibrationData3V5_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x94}); }
    static Frame cmdGetCalibrationData3V5_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x95}); }
    static Frame cmdGetCalibrationDataDSP_Temp_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x96}); }
    static Frame cmdGetCalibrationDataDSP_Temp_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x97}); }
    static Frame cmdGetCalibrationDataTX_Power_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x98}); }
    static Frame cmdGetCalibrationDataTX_Power_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x99}); }
    static Frame cmdGetCalibrationDataRFE_Temp_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x9A}); }
    static Frame cmdGetCalibrationDataRFE_Temp_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x9B}); }
    static Frame cmdGetCalibrationDataVin_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x9C}); }
    static Frame cmdGetCalibrationDataVin_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x9D}); }
    static Frame cmdGetCalibrationDataVtune_max_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x9E}); }
    static Frame cmdGetCalibrationDataVtune_min_maxHold(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0x9F}); }
    static Frame cmdGetCalibrationData3V3_analog_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA0}); }
    static Frame cmdGetCalibrationData3V3_analog_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA1}); }
    static Frame cmdGetCalibrationData3V3_digital_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA2}); }
    static Frame cmdGetCalibrationData3V3_digital_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA3}); }
    static Frame cmdGetCalibrationData3V5_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA4}); }
    static Frame cmdGetCalibrationData3V5_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA5}); }
    static Frame cmdGetCalibrationDataDSP_Temp_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA6}); }
    static Frame cmdGetCalibrationDataDSP_Temp_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA7}); }
    static Frame cmdGetCalibrationDataTX_Power_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA8}); }
    static Frame cmdGetCalibrationDataTX_Power_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xA9}); }
    static Frame cmdGetCalibrationDataRFE_Temp_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xAA}); }
    static Frame cmdGetCalibrationDataRFE_Temp_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xAB}); }
    static Frame cmdGetCalibrationDataVin_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xAC}); }
    static Frame cmdGetCalibrationDataVin_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xAD}); }
    static Frame cmdGetCalibrationDataVtune_max_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xAE}); }
    static Frame cmdGetCalibrationDataVtune_min_limit(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xAF}); }
    static Frame cmdGetCalibrationDataPowerstep(ZervMMIC_Power_Steps step, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(0xB0u + step)}); }
    static Frame cmdGetCalibrationDataPoweroffset(ZervCalibrationFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(0xC0u + channel)}); }
    static Frame cmdGetCalibrationDataPowerRegulationEnable(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD0}); }
    static Frame cmdGetCalibrationDataPowerHysteresis(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD1}); }
    static Frame cmdGetCalibrationDataFrequencySlope(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD2}); }
    static Frame cmdGetCalibrationDataNoiseRegulationEnable(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD3}); }
    static Frame cmdGetCalibrationDataNoiseHysteresis(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD4}); }
    static Frame cmdGetCalibrationDataNoiseLevel(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD5}); }
    static Frame cmdGetCalibrationDataNoiseAlpha(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD6}); }
    static Frame cmdGetCalibrationDataNoiseAlpha_UK(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD7}); }
    static Frame cmdGetCalibrationDataNoiseAlpha_US(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x00, 0xD8}); }
    static Frame cmdGetCalibrationDataRangeFactor(ZervCalibrationFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(0xE0u + channel)}); }
    static Frame cmdGetCalibrationDataRangeFactor32(ZervCalibrationFrequencyChannel channel, uint8_t location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(0xE0u + channel)}, location); }
    static Frame cmdGetCalibrateRangeFactor(ZervSaveLocation location, uint8_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, 0xEF}, location, channel); }
    static Frame cmdGetCalibrationDataRangeOffset(ZervCalibrationFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(0xF0u + channel)}); }
    static Frame cmdGetCalibrationDataRangeOffset32(ZervCalibrationFrequencyChannel channel, uint8_t location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, low(0xF0u + channel)}, location); }
    static Frame cmdGetCalibrateRangeOffset(ZervSaveLocation location, uint8_t channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x00, 0xFF}, location, channel); }
    static Frame cmdGetFirmwareVersion(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x01, 0x01}); }
    static Frame cmdGetDspHardwareVersion(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x01, 0x02}); }
    static Frame cmdGetRfeHardwareVersion(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x01, 0x03}); }
    static Frame cmdGetProductInfo(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x01, 0x04}); }
    static Frame cmdGetDspTestDate(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x01, 0x05}); }
    static Frame cmdGetSystemTestDate(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x01, 0x06}); }
    static Frame cmdGetCalibrationDataPowerstepNumber(ZervCalibrationFrequencyChannel channel, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x01, low(0x10u + channel)}); }
    static Frame cmdGetCalibrationDataRangeAmp(ZervCalibrationFrequencyChannel channel, uint8_t location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x01, low(0x20u + channel)}, location); }
    static Frame cmdGetCalibrationDataRangePhi(ZervCalibrationFrequencyChannel channel, uint8_t location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x01, low(0x30u + channel)}, location); }
    static Frame cmdGetCalibrationDdsAllRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x10, 0x00}); }
    static Frame cmdGetCalibrationDdsAllEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x10, 0x01}); }
    static Frame cmdGetCalibrationDdsFrequencyRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x11, 0x00}); }
    static Frame cmdGetCalibrationDdsFrequencyEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x11, 0x01}); }
    static Frame cmdGetCalibrationDdsPhaseRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x12, 0x00}); }
    static Frame cmdGetCalibrationDdsPhaseEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x12, 0x01}); }
    static Frame cmdGetCalibrationDdsAmplitude_I_Ram(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x13, 0x00}); }
    static Frame cmdGetCalibrationDdsAmplitude_I_Eeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x13, 0x01}); }
    static Frame cmdGetCalibrationDdsAmplitude_Q_Ram(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x14, 0x00}); }
    static Frame cmdGetCalibrationDdsAmplitude_Q_Eeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x14, 0x01}); }
    static Frame cmdGetCalibrationDataTempSensor(uint8_t to, uint8_t location, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x17}, location); }
    static Frame cmdGetCalibrationDacAmplificationMinRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x18, 0x00}); }
    static Frame cmdGetCalibrationDacAmplificationMinEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x18, 0x01}); }
    static Frame cmdGetCalibrationDacAmplificationMaxRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x19, 0x00}); }
    static Frame cmdGetCalibrationDacAmplificationMaxEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x19, 0x01}); }
    static Frame cmdGetCalibrationMatrix(uint8_t channel, uint16_t angle, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x22}, channel, angle); }
    static Frame cmdGetCalibrationDataDetectionHysteresis(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x23, 0x00}, location); }
    static Frame cmdGetCalibrationDataPeakSuppression(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x24, 0x00}, location); }
    static Frame cmdGetRcsCalibrationRangeReference(uint8_t channel, ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x25}, channel, location); }
    static Frame cmdGetRcsCalibrationRcsReference(uint8_t channel, ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x26}, channel, location); }
    static Frame cmdGetRcsCalibrationAmplitudeTransmitReceive(uint8_t channel, ZervSaveLocation location, uint16_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x27}, channel, location, index); }
    static Frame cmdGetCalibrationMacAddress(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x28}, location); }
    static Frame cmdGetCalibrationADF5901TxPowerCalRefCode(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD6, 0x02, 0x29}, location); }
    static Frame cmdGetTxPowerRegulationEnableRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x2A, 0x00}); }
    static Frame cmdGetTxPowerRegulationValuesRam(uint8_t to, uint8_t from) { return request(to, from, {0xD6, 0x02, 0x2B, 0x00}); }
    // clang-format on
};
