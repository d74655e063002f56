#include "export.h"

// clang-format off
int Zerv_getLineFilter1(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetLineFilter1, handle, first, second, third, address, timeout); }
int Zerv_setLineFilter1(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetLineFilter1, handle, first, second, third, address, timeout); }
int Zerv_getLineFilter2(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetLineFilter2, handle, first, second, third, address, timeout); }
int Zerv_setLineFilter2(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetLineFilter2, handle, first, second, third, address, timeout); }
int Zerv_getEnableElevationCorrection(ZervHandle* handle, ZervElevation_mounting_correction* correction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetEnableElevationCorrection, handle, correction, address, timeout); }
int Zerv_setEnableElevationCorrection(ZervHandle* handle, ZervElevation_mounting_correction correction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetEnableElevationCorrection, handle, correction, address, timeout); }
int Zerv_getEnableAzimuthCorrection(ZervHandle* handle, ZervAzimuth_mounting_correction* correction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetEnableAzimuthCorrection, handle, correction, address, timeout); }
int Zerv_setEnableAzimuthCorrection(ZervHandle* handle, ZervAzimuth_mounting_correction correction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetEnableAzimuthCorrection, handle, correction, address, timeout); }
int Zerv_getInstallationAngleElevation(ZervHandle* handle, uint16_t* angle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInstallationAngleElevation, handle, angle, address, timeout); }
int Zerv_setInstallationAngleElevation(ZervHandle* handle, uint16_t angle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInstallationAngleElevation, handle, angle, address, timeout); }
int Zerv_getInstallationAngleAzimuth(ZervHandle* handle, uint16_t* angle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInstallationAngleAzimuth, handle, angle, address, timeout); }
int Zerv_setInstallationAngleAzimuth(ZervHandle* handle, uint16_t angle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInstallationAngleAzimuth, handle, angle, address, timeout); }
int Zerv_getInstallationHeight(ZervHandle* handle, uint16_t* height, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInstallationHeight, handle, height, address, timeout); }
int Zerv_setInstallationHeight(ZervHandle* handle, uint16_t height, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInstallationHeight, handle, height, address, timeout); }
int Zerv_getInstallationLateralOffset(ZervHandle* handle, uint16_t* offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInstallationLateralOffset, handle, offset, address, timeout); }
int Zerv_setInstallationLateralOffset(ZervHandle* handle, uint16_t offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInstallationLateralOffset, handle, offset, address, timeout); }
int Zerv_getMountingOffsetValue(ZervHandle* handle, uint32_t* offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetMountingOffsetValue, handle, offset, address, timeout); }
int Zerv_setMountingOffsetValue(ZervHandle* handle, uint32_t offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetMountingOffsetValue, handle, offset, address, timeout); }
int Zerv_getDetectionProcessing(ZervHandle* handle, ZervDetection_Processing* processing, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDetectionProcessing, handle, processing, address, timeout); }
int Zerv_setDetectionProcessing(ZervHandle* handle, ZervDetection_Processing processing, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDetectionProcessing, handle, processing, address, timeout); }
int Zerv_getThresholdAlgorithm(ZervHandle* handle, ZervThreshold_Algorithm* algorithm, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdAlgorithm, handle, algorithm, address, timeout); }
int Zerv_setThresholdAlgorithm(ZervHandle* handle, ZervThreshold_Algorithm algorithm, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdAlgorithm, handle, algorithm, address, timeout); }
int Zerv_getThresholdInterval(ZervHandle* handle, uint16_t* interval, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdInterval, handle, interval, address, timeout); }
int Zerv_setThresholdInterval(ZervHandle* handle, uint16_t interval, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdInterval, handle, interval, address, timeout); }
int Zerv_getPotis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetPotis, handle, value, address, timeout); }
int Zerv_setPotis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetPotis, handle, value, address, timeout); }
int Zerv_getPoti1(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetPoti1, handle, poti, address, timeout); }
int Zerv_setPoti1(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetPoti1, handle, poti, address, timeout); }
int Zerv_getPoti2(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetPoti2, handle, poti, address, timeout); }
int Zerv_setPoti2(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetPoti2, handle, poti, address, timeout); }
int Zerv_getPoti3(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetPoti3, handle, poti, address, timeout); }
int Zerv_setPoti3(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetPoti3, handle, poti, address, timeout); }
int Zerv_getPoti4(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetPoti4, handle, poti, address, timeout); }
int Zerv_setPoti4(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetPoti4, handle, poti, address, timeout); }
int Zerv_getNFamplification(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint16_t* fourth, uint16_t* fifth, uint16_t* sixth,
                            uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetNFamplification, handle, first, second, third, fourth, fifth, sixth, address, timeout); }
int Zerv_setNFamplification(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint16_t fourth, uint16_t fifth, uint16_t sixth,
                            uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetNFamplification, handle, first, second, third, fourth, fifth, sixth, address, timeout); }
int Zerv_getApplFrequencyBandRam(ZervHandle* handle, uint16_t* band, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplFrequencyBandRam, handle, band, address, timeout); }
int Zerv_setApplFrequencyBandRam(ZervHandle* handle, uint16_t band, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplFrequencyBandRam, handle, band, address, timeout); }
int Zerv_getApplFrequencyBandEeprom(ZervHandle* handle, uint16_t* band, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplFrequencyBandEeprom, handle, band, address, timeout); }
int Zerv_setApplFrequencyBandEeprom(ZervHandle* handle, uint16_t band, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplFrequencyBandEeprom, handle, band, address, timeout); }
int Zerv_getApplAmplificationRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplAmplificationRam, handle, amplification, address, timeout); }
int Zerv_setApplAmplificationRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplAmplificationRam, handle, amplification, address, timeout); }
int Zerv_getApplAmplificationEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplAmplificationEeprom, handle, amplification, address, timeout); }
int Zerv_setApplAmplificationEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplAmplificationEeprom, handle, amplification, address, timeout); }
int Zerv_getApplFrequencyRam(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplFrequencyRam, handle, frequency, address, timeout); }
int Zerv_setApplFrequencyRam(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplFrequencyRam, handle, frequency, address, timeout); }
int Zerv_getApplFrequencyEeprom(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplFrequencyEeprom, handle, frequency, address, timeout); }
int Zerv_setApplFrequencyEeprom(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplFrequencyEeprom, handle, frequency, address, timeout); }
int Zerv_getApplLnaHiLowRam(ZervHandle* handle, uint8_t selector, uint8_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplLnaHiLowRam, handle, selector, value, address, timeout); }
int Zerv_setApplLnaHiLowRam(ZervHandle* handle, uint8_t selector, uint8_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplLnaHiLowRam, handle, selector, value, address, timeout); }
int Zerv_getApplLnaHiLowEeprom(ZervHandle* handle, uint8_t selector, uint8_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplLnaHiLowEeprom, handle, selector, value, address, timeout); }
int Zerv_setApplLnaHiLowEeprom(ZervHandle* handle, uint8_t selector, uint8_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplLnaHiLowEeprom, handle, selector, value, address, timeout); }
int Zerv_getApplLnaEnableRam(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplLnaEnableRam, handle, enable, address, timeout); }
int Zerv_setApplLnaEnableRam(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplLnaEnableRam, handle, enable, address, timeout); }
int Zerv_getApplLnaEnableEeprom(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplLnaEnableEeprom, handle, enable, address, timeout); }
int Zerv_setApplLnaEnableEeprom(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplLnaEnableEeprom, handle, enable, address, timeout); }
int Zerv_getApplRfeEnableRam(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplRfeEnableRam, handle, enable, address, timeout); }
int Zerv_setApplRfeEnableRam(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplRfeEnableRam, handle, enable, address, timeout); }
int Zerv_getApplRfeEnableEeprom(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplRfeEnableEeprom, handle, enable, address, timeout); }
int Zerv_setApplRfeEnableEeprom(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplRfeEnableEeprom, handle, enable, address, timeout); }
int Zerv_getTemperatureThreshold(ZervHandle* handle, ZervSaveLocation location, float* first, float* second, float* third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTemperatureThreshold, handle, location, first, second, third, address, timeout); }
int Zerv_setTemperatureThreshold(ZervHandle* handle, ZervSaveLocation location, float first, float second, float third, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTemperatureThreshold, handle, location, first, second, third, address, timeout); }
int Zerv_getApplicationMode(ZervHandle* handle, ZervSaveLocation location, ZervApplicationMode* mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetApplicationMode, handle, location, mode, address, timeout); }
int Zerv_setApplicationMode(ZervHandle* handle, ZervSaveLocation location, ZervApplicationMode mode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetApplicationMode, handle, location, mode, address, timeout); }
int Zerv_getRangeTemperatureWarningThresholdSwitch(ZervHandle* handle, ZervSaveLocation location, uint8_t index, ZERVWarningMode* mode,
                                                   uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRangeTemperatureWarningThresholdSwitch, handle, location, index, mode, address, timeout); }
int Zerv_setRangeTemperatureWarningThresholdSwitch(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint8_t mode,
                                                   uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRangeTemperatureWarningThresholdSwitch, handle, location, index, mode, address, timeout); }
int Zerv_getTemperatureWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, float* threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTemperatureWarningThreshold, handle, location, index, threshold, address, timeout); }
int Zerv_setTemperatureWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, float threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTemperatureWarningThreshold, handle, location, index, threshold, address, timeout); }
int Zerv_getRangeWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint32_t* threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetRangeWarningThreshold, handle, location, index, threshold, address, timeout); }
int Zerv_setRangeWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint32_t threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetRangeWarningThreshold, handle, location, index, threshold, address, timeout); }
int Zerv_getWindowFunctionRangeDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t* window, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetWindowFunctionRangeDirection, handle, location, window, address, timeout); }
int Zerv_setWindowFunctionRangeDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t window, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetWindowFunctionRangeDirection, handle, location, window, address, timeout); }
int Zerv_getWindowFunctionDopplerDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t* window, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetWindowFunctionDopplerDirection, handle, location, window, address, timeout); }
int Zerv_setWindowFunctionDopplerDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t window, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetWindowFunctionDopplerDirection, handle, location, window, address, timeout); }
int Zerv_getEnableWorstChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetEnableWorstChannel, handle, location, enable, address, timeout); }
int Zerv_setEnableWorstChannel(ZervHandle* handle, ZervSaveLocation location, int8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetEnableWorstChannel, handle, location, enable, address, timeout); }
int Zerv_getDeltaNoiseBetweenChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t* delta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDeltaNoiseBetweenChannel, handle, location, delta, address, timeout); }
int Zerv_setDeltaNoiseBetweenChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t delta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDeltaNoiseBetweenChannel, handle, location, delta, address, timeout); }
// clang-format on
