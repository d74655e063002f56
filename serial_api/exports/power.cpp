#include "export.h"

// clang-format off
int Zerv_getCalibrationDataPowerstep(ZervHandle* handle, ZervMMIC_Power_Steps step, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPowerstep, handle, step, value, address, timeout); }
int Zerv_setCalibrationDataPowerstep(ZervHandle* handle, ZervMMIC_Power_Steps step, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPowerstep, handle, step, value, address, timeout); }
int Zerv_getCalibrationDataPoweroffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPoweroffset, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataPoweroffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPoweroffset, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataPowerRegulationEnable(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPowerRegulationEnable, handle, value, address, timeout); }
int Zerv_setCalibrationDataPowerRegulationEnable(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPowerRegulationEnable, handle, value, address, timeout); }
int Zerv_getCalibrationDataPowerHysteresis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPowerHysteresis, handle, value, address, timeout); }
int Zerv_setCalibrationDataPowerHysteresis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPowerHysteresis, handle, value, address, timeout); }
int Zerv_getCalibrationDataFrequencySlope(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataFrequencySlope, handle, value, address, timeout); }
int Zerv_setCalibrationDataFrequencySlope(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataFrequencySlope, handle, value, address, timeout); }
int Zerv_getCalibrationDataNoiseRegulationEnable(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataNoiseRegulationEnable, handle, value, address, timeout); }
int Zerv_setCalibrationDataNoiseRegulationEnable(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataNoiseRegulationEnable, handle, value, address, timeout); }
int Zerv_getCalibrationDataNoiseHysteresis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataNoiseHysteresis, handle, value, address, timeout); }
int Zerv_setCalibrationDataNoiseHysteresis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataNoiseHysteresis, handle, value, address, timeout); }
int Zerv_getCalibrationDataNoiseLevel(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataNoiseLevel, handle, value, address, timeout); }
int Zerv_setCalibrationDataNoiseLevel(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataNoiseLevel, handle, value, address, timeout); }
int Zerv_getCalibrationDataNoiseAlpha(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataNoiseAlpha, handle, value, address, timeout); }
int Zerv_setCalibrationDataNoiseAlpha(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataNoiseAlpha, handle, value, address, timeout); }
int Zerv_getCalibrationDataNoiseAlpha_UK(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataNoiseAlpha_UK, handle, value, address, timeout); }
int Zerv_setCalibrationDataNoiseAlpha_UK(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataNoiseAlpha_UK, handle, value, address, timeout); }
int Zerv_getCalibrationDataNoiseAlpha_US(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataNoiseAlpha_US, handle, value, address, timeout); }
int Zerv_setCalibrationDataNoiseAlpha_US(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataNoiseAlpha_US, handle, value, address, timeout); }
int Zerv_getCalibrationDataRangeFactor(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRangeFactor, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataRangeFactor(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRangeFactor, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataRangeOffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRangeOffset, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataRangeOffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRangeOffset, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataRangeFactor32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                         uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRangeFactor32, handle, channel, location, value, address, timeout); }
int Zerv_setCalibrationDataRangeFactor32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                         uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRangeFactor32, handle, channel, location, value, address, timeout); }
int Zerv_getCalibrationDataRangeOffset32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                         uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRangeOffset32, handle, channel, location, value, address, timeout); }
int Zerv_setCalibrationDataRangeOffset32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                         uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRangeOffset32, handle, channel, location, value, address, timeout); }
int Zerv_getCalibrationDataRangeAmp(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                    uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRangeAmp, handle, channel, location, value, address, timeout); }
int Zerv_setCalibrationDataRangeAmp(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t address,
                                    uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRangeAmp, handle, channel, location, value, address, timeout); }
int Zerv_getCalibrationDataRangePhi(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                    uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRangePhi, handle, channel, location, value, address, timeout); }
int Zerv_setCalibrationDataRangePhi(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t address,
                                    uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRangePhi, handle, channel, location, value, address, timeout); }
int Zerv_getCalibrationRangeFactor(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationRangeFactor, handle, location, channel, value, address, timeout); }
int Zerv_setCalibrationRangeFactor(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationRangeFactor, handle, location, channel, value, address, timeout); }
int Zerv_getCalibrationRangeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationRangeOffset, handle, location, channel, value, address, timeout); }
int Zerv_setCalibrationRangeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationRangeOffset, handle, location, channel, value, address, timeout); }
