// Reads one of the sensor's basic settings. A location asks for the copy in RAM or in EEPROM.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

class zerv_commands_Sd2_D2
{
public:
    // clang-format off
    static Frame cmdGetSerialNumber(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x00}); }
    static Frame cmdGetDeviceAddress(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x01}); }
    static Frame cmdGetFrequencyRampStart(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x02}); }
    static Frame cmdGetCenterFrequency(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x03}); }
    static Frame cmdGetFrequencyChannel(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x04}); }
    static Frame cmdGetModulation(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x05}); }
    static Frame cmdGetSamplingTime(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x06}); }
    static Frame cmdGetCycleTime(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x07}); }
    static Frame cmdGetFrequencySweep(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x08}); }
    static Frame cmdGetFrequencyShift(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x09}); }
    static Frame cmdGetCpCurrent(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x0A}); }
    static Frame cmdGetThresholdMin(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x0B}); }
    static Frame cmdGetThresholdBeta_dB(uint8_t to, uint8_t from) { return cmdGetThresholdMin(to, from); }
    static Frame cmdGetTxPower(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x0C}); }
    static Frame cmdGetVelocityUnit(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x0D}); }
    static Frame cmdGetRangeUnit(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x0E}); }
    static Frame cmdGetTemperatureUnit(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x0F}); }
    static Frame cmdGetMeasurementMode(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x10}); }
    static Frame cmdGetRangeArea(uint8_t to, uint8_t from) { return cmdGetMeasurementMode(to, from); }
    static Frame cmdGetTimeMeter(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x11}); }
    static Frame cmdGetTemperDetect(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x12}); }
    static Frame cmdGetBeamNumber(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x13}); }
    static Frame cmdGetSerialNumberDSP(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x14}); }
    static Frame cmdGetSerialNumberRFE(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x15}); }
    static Frame cmdGetThresholdSensitivityLeft_dB(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x16}); }
    static Frame cmdGetThresholdSensitivityRight_dB(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x17}); }
    static Frame cmdGetThresholdOffset_dB(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x18}); }
    static Frame cmdGetThresholdBins(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x19}); }
    static Frame cmdGetFrequencyA(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x1A}); }
    static Frame cmdGetFrequencyB(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x1B}); }
    static Frame cmdGetFrequencyC(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x1C}); }
    static Frame cmdGetFrequencyD(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x1D}); }
    static Frame cmdGetRawDataSourcePort(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x23}, location); }
    static Frame cmdGetRawDataDestinationPort(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x24}, location); }
    static Frame cmdGetTargetListSourcePort(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x25}, location); }
    static Frame cmdGetTargetListDestinationPort(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD2, 0x00, 0x26}, location); }
    static Frame cmdGetSourceIPAddress(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x27}, location); }
    static Frame cmdGetDestinationIPAddress(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x28}, location); }
    static Frame cmdGetIPConfig(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x29}, location); }
    static Frame cmdGetIPDestination(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x2A}, location); }
    static Frame cmdGetChirpPeriod(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x2B}); }
    static Frame cmdGetTargetListInterface(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x2C}, location); }
    static Frame cmdGetLedConfiguration(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x2D}); }
    static Frame cmdGetTemperatureModulationBand(uint8_t to, uint8_t from) { return request(to, from, {0xD2, 0x00, 0x2E}); }
    // clang-format on
};
