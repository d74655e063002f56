#include "export.h"

// clang-format off
int Zerv_getSerialNumber(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSerialNumber, handle, serialNumber, address, timeout); }
int Zerv_setSerialNumber(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSerialNumber, handle, serialNumber, address, timeout); }
int Zerv_getDeviceAddress(ZervHandle* handle, uint8_t* deviceAddress, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDeviceAddress, handle, deviceAddress, address, timeout); }
int Zerv_setDeviceAddress(ZervHandle* handle, uint8_t deviceAddress, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDeviceAddress, handle, deviceAddress, address, timeout); }
int Zerv_getFrequencyRampStart(ZervHandle* handle, uint32_t* start, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFrequencyRampStart, handle, start, address, timeout); }
int Zerv_setFrequencyRampStart(ZervHandle* handle, uint32_t start, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFrequencyRampStart, handle, start, address, timeout); }
int Zerv_getCenterFrequency(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCenterFrequency, handle, frequency, address, timeout); }
int Zerv_setCenterFrequency(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCenterFrequency, handle, frequency, address, timeout); }
int Zerv_getFrequencyChannel(ZervHandle* handle, ZervFrequencyChannel* channel, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFrequencyChannel, handle, channel, address, timeout); }
int Zerv_setFrequencyChannel(ZervHandle* handle, ZervFrequencyChannel channel, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFrequencyChannel, handle, channel, address, timeout); }
int Zerv_getModulation(ZervHandle* handle, ZervModulation* modulation, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetModulation, handle, modulation, address, timeout); }
int Zerv_setModulation(ZervHandle* handle, ZervModulation modulation, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetModulation, handle, modulation, address, timeout); }
int Zerv_getSamplingTime(ZervHandle* handle, uint32_t* time, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSamplingTime, handle, time, address, timeout); }
int Zerv_setSamplingTime(ZervHandle* handle, ZervModulation time, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSamplingTime, handle, time, address, timeout); }
int Zerv_getCycleTime(ZervHandle* handle, uint32_t* time, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCycleTime, handle, time, address, timeout); }
int Zerv_setCycleTime(ZervHandle* handle, uint32_t time, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCycleTime, handle, time, address, timeout); }
int Zerv_getFrequencySweep(ZervHandle* handle, uint32_t* sweep, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFrequencySweep, handle, sweep, address, timeout); }
int Zerv_setFrequencySweep(ZervHandle* handle, uint32_t sweep, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFrequencySweep, handle, sweep, address, timeout); }
int Zerv_getFrequencyShift(ZervHandle* handle, uint32_t* shift, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetFrequencyShift, handle, shift, address, timeout); }
int Zerv_setFrequencyShift(ZervHandle* handle, uint32_t shift, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFrequencyShift, handle, shift, address, timeout); }
int Zerv_getCpCurrent(ZervHandle* handle, uint32_t* current, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCpCurrent, handle, current, address, timeout); }
int Zerv_setCpCurrent(ZervHandle* handle, uint32_t current, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCpCurrent, handle, current, address, timeout); }
int Zerv_getThresholdMin(ZervHandle* handle, int16_t* threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMin, handle, threshold, address, timeout); }
int Zerv_setThresholdMin(ZervHandle* handle, int16_t threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMin, handle, threshold, address, timeout); }
int Zerv_getTxPower(ZervHandle* handle, uint16_t* power, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTxPower, handle, power, address, timeout); }
int Zerv_setTxPower(ZervHandle* handle, uint16_t power, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTxPower, handle, power, address, timeout); }
int Zerv_getVelocityUnit(ZervHandle* handle, ZervVelocity_unit* unit, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetVelocityUnit, handle, unit, address, timeout); }
int Zerv_setVelocityUnit(ZervHandle* handle, ZervVelocity_unit unit, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetVelocityUnit, handle, unit, address, timeout); }
int Zerv_getRangeUnit(ZervHandle* handle, ZervRange_unit* unit, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRangeUnit, handle, unit, address, timeout); }
int Zerv_setRangeUnit(ZervHandle* handle, ZervRange_unit unit, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRangeUnit, handle, unit, address, timeout); }
int Zerv_getTemperatureUnit(ZervHandle* handle, ZervTemperature_unit* unit, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTemperatureUnit, handle, unit, address, timeout); }
int Zerv_setTemperatureUnit(ZervHandle* handle, ZervTemperature_unit unit, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTemperatureUnit, handle, unit, address, timeout); }
int Zerv_getRangeArea(ZervHandle* handle, ZervRange_area* area, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRangeArea, handle, area, address, timeout); }
int Zerv_setRangeArea(ZervHandle* handle, ZervRange_area area, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRangeArea, handle, area, address, timeout); }
int Zerv_getMeasurementMode(ZervHandle* handle, ZervMeasurementMode* mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetMeasurementMode, handle, mode, address, timeout); }
int Zerv_setMeasurementMode(ZervHandle* handle, ZervMeasurementMode mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetMeasurementMode, handle, mode, address, timeout); }
int Zerv_getTimeMeter(ZervHandle* handle, uint32_t* meter, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTimeMeter, handle, meter, address, timeout); }
int Zerv_setTimeMeter(ZervHandle* handle, uint32_t meter, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTimeMeter, handle, meter, address, timeout); }
int Zerv_getTemperDetect(ZervHandle* handle, uint16_t* detect, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTemperDetect, handle, detect, address, timeout); }
int Zerv_setTemperDetect(ZervHandle* handle, uint16_t detect, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTemperDetect, handle, detect, address, timeout); }
int Zerv_getBeamNumber(ZervHandle* handle, uint16_t* number, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetBeamNumber, handle, number, address, timeout); }
int Zerv_setBeamNumber(ZervHandle* handle, uint16_t number, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetBeamNumber, handle, number, address, timeout); }
int Zerv_getSerialNumberDSP(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSerialNumberDSP, handle, serialNumber, address, timeout); }
int Zerv_setSerialNumberDSP(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSerialNumberDSP, handle, serialNumber, address, timeout); }
int Zerv_getSerialNumberRFE(ZervHandle* handle, uint32_t* serialNumber, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetSerialNumberRFE, handle, serialNumber, address, timeout); }
int Zerv_setSerialNumberRFE(ZervHandle* handle, uint32_t serialNumber, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetSerialNumberRFE, handle, serialNumber, address, timeout); }
int Zerv_getThresholdSensitivityLeft(ZervHandle* handle, uint16_t* sensitivity, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdSensitivityLeft, handle, sensitivity, address, timeout); }
int Zerv_setThresholdSensitivityLeft(ZervHandle* handle, uint16_t sensitivity, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdSensitivityLeft, handle, sensitivity, address, timeout); }
int Zerv_getThresholdSensitivityRight(ZervHandle* handle, uint16_t* sensitivity, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdSensitivityRight, handle, sensitivity, address, timeout); }
int Zerv_setThresholdSensitivityRight(ZervHandle* handle, uint16_t sensitivity, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdSensitivityRight, handle, sensitivity, address, timeout); }
int Zerv_getThresholdOffset(ZervHandle* handle, uint16_t* offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdOffset, handle, offset, address, timeout); }
int Zerv_setThresholdOffset(ZervHandle* handle, uint16_t offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdOffset, handle, offset, address, timeout); }
int Zerv_getThresholdBins(ZervHandle* handle, uint16_t* bins, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdBins, handle, bins, address, timeout); }
int Zerv_setThresholdBins(ZervHandle* handle, uint16_t bins, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdBins, handle, bins, address, timeout); }
int Zerv_getChirpPeriod(ZervHandle* handle, float* period, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetChirpPeriod, handle, period, address, timeout); }
int Zerv_setChirpPeriod(ZervHandle* handle, float period, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetChirpPeriod, handle, period, address, timeout); }
int Zerv_getLedConfiguration(ZervHandle* handle, ZervLedConfiguration* configuration, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetLedConfiguration, handle, configuration, address, timeout); }
int Zerv_setLedConfiguration(ZervHandle* handle, ZervLedConfiguration configuration, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetLedConfiguration, handle, configuration, address, timeout); }
int Zerv_getTemperatureModulationBand(ZervHandle* handle, ZervTemperatureBand_t* band, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTemperatureModulationBand, handle, band, address, timeout); }
int Zerv_setTemperatureModulationBand(ZervHandle* handle, ZervTemperatureBand_t band, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTemperatureModulationBand, handle, band, address, timeout); }
// clang-format on
