// Writes one of the sensor's basic settings.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

#include <cmath>

class zerv_commands_Sd2_D3
{
public:
    // clang-format off
    static Frame cmdSetSerialNumber(uint32_t serialNumber, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x00}, serialNumber); }
    static Frame cmdSetDeviceAddress(uint8_t address, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x01}, address); }
    static Frame cmdSetFrequencyRampStart(uint32_t start, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x02}, start); }
    static Frame cmdSetCenterFrequency(uint32_t frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x03}, frequency); }
    static Frame cmdSetFrequencyChannel(uint16_t channel, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x04}, channel); }
    static Frame cmdSetModulation(ZervModulation modulation, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x05}, uint16_t(modulation)); }
    static Frame cmdSetSamplingTime(uint32_t time, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x06}, time); }
    static Frame cmdSetCycleTime(uint32_t time, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x07}, time); }
    static Frame cmdSetFrequencySweep(uint32_t sweep, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x08}, sweep); }
    static Frame cmdSetFrequencyShift(uint32_t shift, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x09}, shift); }
    static Frame cmdSetCpCurrent(uint32_t current, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x0A}, uint16_t(current)); }
    static Frame cmdSetThresholdMin(int16_t threshold, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x0B}, threshold); }
    static Frame cmdSetTxPower(uint16_t power, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x0C}, power); }
    static Frame cmdSetVelocityUnit(ZervVelocity_unit unit, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x0D}, uint16_t(unit)); }
    static Frame cmdSetRangeUnit(ZervRange_unit unit, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x0E}, uint16_t(unit)); }
    static Frame cmdSetTemperatureUnit(ZervTemperature_unit unit, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x0F}, uint16_t(unit)); }
    static Frame cmdSetRangeArea(ZervRange_area area, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x10}, uint16_t(area)); }
    static Frame cmdSetMeasurementMode(ZervMeasurementMode mode, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x10}, uint16_t(mode)); }
    static Frame cmdSetTimeMeter(uint32_t meter, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x11}, uint16_t(meter)); }
    static Frame cmdSetTemperDetect(uint16_t detect, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x12}, detect); }
    static Frame cmdSetBeamNumber(uint16_t number, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x13}, number); }
    static Frame cmdSetSerialNumberDSP(uint32_t serialNumber, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x14}, serialNumber); }
    static Frame cmdSetSerialNumberRFE(uint32_t serialNumber, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x15}, serialNumber); }
    static Frame cmdSetThresholdSensitivityLeft_dB(uint16_t sensitivity, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x16}, sensitivity); }
    static Frame cmdSetThresholdSensitivityRight_dB(uint16_t sensitivity, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x17}, sensitivity); }
    static Frame cmdSetThresholdOffset_dB(uint16_t offset, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x18}, uint16_t(offset * 10)); }
    static Frame cmdSetThresholdBins(uint16_t bins, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x19}, bins); }
    static Frame cmdSetFrequencyA(long double frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x1A}, whole(frequency * 0.001)); }
    static Frame cmdSetFrequencyB(long double frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x1B}, whole(frequency * 0.001)); }
    static Frame cmdSetFrequencyC(long double frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x1C}, whole(frequency * 0.001)); }
    static Frame cmdSetFrequencyD(long double frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x1D}, whole(frequency * 0.001)); }
    static Frame cmdSetRawDataSourcePort(uint8_t location, uint16_t port, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x23}, location, port); }
    static Frame cmdSetRawDataDestinationPort(uint8_t location, uint16_t port, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x24}, location, port); }
    static Frame cmdSetTargetListSourcePort(uint8_t location, uint16_t port, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x25}, location, port); }
    static Frame cmdSetTargetListDestinationPort(uint8_t location, uint16_t port, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x26}, location, port); }
    static Frame cmdSetSourceIPAddress(uint8_t location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x27}, location, b1, b2, b3, b4); }
    static Frame cmdSetDestinationIPAddress(uint8_t location, uint8_t b1, uint8_t b2, uint8_t b3, uint8_t b4, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x28}, location, b1, b2, b3, b4); }
    static Frame cmdSetIPConfig(uint8_t location, ZervIPConfig config, uint8_t to, uint8_t from)
    {
        const auto& [ip, mask, gateway] = config;
        return request(to, from, {0xD3, 0x00, 0x29}, location, ip[0], ip[1], ip[2], ip[3], mask[0], mask[1], mask[2], mask[3],
                       gateway[0], gateway[1], gateway[2], gateway[3]);
    }
    static Frame cmdSetIPDestination(uint8_t location, ZervIPDestination destination, uint8_t to, uint8_t from)
    {
        const auto& [ip, targetListPort, rawDataPort] = destination;
        return request(to, from, {0xD3, 0x00, 0x2A}, location, ip[0], ip[1], ip[2], ip[3], targetListPort, rawDataPort);
    }
    static Frame cmdSetChirpPeriod(float period, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x2B}, whole(std::fma(period, 1e9f, 0.5f))); }
    static Frame cmdSetTargetListInterface(uint8_t location, uint8_t listInterface, uint8_t to, uint8_t from)
    { return request(to, from, {0xD3, 0x00, 0x2C}, location, listInterface); }
    static Frame cmdSetLedConfiguration(uint8_t configuration, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x2D}, configuration); }
    static Frame cmdSetTemperatureModulationBand(uint8_t band, uint8_t to, uint8_t from) { return request(to, from, {0xD3, 0x00, 0x2E}, band); }
    // clang-format on
};
