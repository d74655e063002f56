#include "export.h"

// clang-format off
int Zerv_getCalibrationDataE1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataE1, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataE1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataE1, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataP1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataP1, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataP1(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataP1, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataE2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataE2, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataE2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataE2, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataP2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataP2, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataP2(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataP2, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataE3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataE3, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataE3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataE3, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataP3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataP3, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataP3(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataP3, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataE4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataE4, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataE4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataE4, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataP4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataP4, handle, channel, value, address, timeout); }
int Zerv_setCalibrationDataP4(ZervHandle* handle, ZervFrequencyChannel channel, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataP4, handle, channel, value, address, timeout); }
int Zerv_getCalibrationDataPotis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPotis, handle, value, address, timeout); }
int Zerv_setCalibrationDataPotis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPotis, handle, value, address, timeout); }
int Zerv_getCalibrationDataPoti1(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPoti1, handle, value, address, timeout); }
int Zerv_setCalibrationDataPoti1(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPoti1, handle, value, address, timeout); }
int Zerv_getCalibrationDataPoti2(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPoti2, handle, value, address, timeout); }
int Zerv_setCalibrationDataPoti2(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPoti2, handle, value, address, timeout); }
int Zerv_getCalibrationDataPoti3(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPoti3, handle, value, address, timeout); }
int Zerv_setCalibrationDataPoti3(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPoti3, handle, value, address, timeout); }
int Zerv_getCalibrationDataPoti4(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataPoti4, handle, value, address, timeout); }
int Zerv_setCalibrationDataPoti4(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataPoti4, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_analog_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_analog_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_analog_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_analog_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_analog_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_analog_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_analog_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_analog_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_analog_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_analog_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_analog_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_analog_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_analog_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_analog_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_analog_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_analog_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_digital_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_digital_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_digital_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_digital_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_digital_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_digital_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_digital_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_digital_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_digital_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_digital_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_digital_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_digital_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationData3V3_digital_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V3_digital_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationData3V3_digital_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V3_digital_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationData3V5_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V5_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationData3V5_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V5_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationData3V5_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V5_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationData3V5_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V5_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationData3V5_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V5_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationData3V5_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V5_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationData3V5_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationData3V5_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationData3V5_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationData3V5_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataDSP_Temp_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataDSP_Temp_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataDSP_Temp_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataDSP_Temp_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataDSP_Temp_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataDSP_Temp_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataDSP_Temp_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataDSP_Temp_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataDSP_Temp_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataDSP_Temp_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataDSP_Temp_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataDSP_Temp_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataDSP_Temp_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataDSP_Temp_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataDSP_Temp_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataDSP_Temp_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataTX_Power_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataTX_Power_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataTX_Power_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataTX_Power_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataTX_Power_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataTX_Power_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataTX_Power_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataTX_Power_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataTX_Power_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataTX_Power_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataTX_Power_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataTX_Power_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataTX_Power_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataTX_Power_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataTX_Power_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataTX_Power_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataRFE_Temp_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRFE_Temp_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataRFE_Temp_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRFE_Temp_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataRFE_Temp_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRFE_Temp_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataRFE_Temp_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRFE_Temp_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataRFE_Temp_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRFE_Temp_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataRFE_Temp_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRFE_Temp_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataRFE_Temp_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataRFE_Temp_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataRFE_Temp_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataRFE_Temp_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataVin_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVin_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataVin_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVin_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataVin_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVin_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataVin_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVin_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataVin_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVin_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataVin_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVin_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataVin_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVin_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataVin_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVin_min_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataVtune_max_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVtune_max_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataVtune_max_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVtune_max_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataVtune_max_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVtune_max_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataVtune_max_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVtune_max_limit, handle, value, address, timeout); }
int Zerv_getCalibrationDataVtune_min_maxHold(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVtune_min_maxHold, handle, value, address, timeout); }
int Zerv_setCalibrationDataVtune_min_maxHold(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVtune_min_maxHold, handle, value, address, timeout); }
int Zerv_getCalibrationDataVtune_min_limit(ZervHandle* handle, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetCalibrationDataVtune_min_limit, handle, value, address, timeout); }
int Zerv_setCalibrationDataVtune_min_limit(ZervHandle* handle, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetCalibrationDataVtune_min_limit, handle, value, address, timeout); }
