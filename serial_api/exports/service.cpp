#include "export.h"

// clang-format off
int Zerv_setDefaultSetting(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDefaultSetting, handle, address, timeout); }
int Zerv_setFactorySetting(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetFactorySetting, handle, address, timeout); }
int Zerv_saveSensorSettings(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveSensorSettings, handle, address, timeout); }
int Zerv_saveApplicationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveApplicationSettings, handle, address, timeout); }
int Zerv_saveSensorAndApplicationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveSensorAndApplicationSettings, handle, address, timeout); }
int Zerv_saveCalibrationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveCalibrationSettings, handle, address, timeout); }
int Zerv_saveAllValues(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSaveAllValues, handle, address, timeout); }
int Zerv_setDefaultSettingForProduct(ZervHandle* handle, uint16_t productCode, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDefaultSettingForProduct, handle, productCode, address, timeout); }
int Zerv_EEPROM_Reset(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEEPROM_Reset, handle, address, timeout); }
int Zerv_EEPROM_Test(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEEPROM_Test, handle, result, address, timeout); }
int Zerv_EEPROM_FastTest(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEEPROM_FastTest, handle, result, address, timeout); }
int Zerv_EEPROM_WriteBufferToFlash(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdEEPROM_WriteBufferToFlash, handle, result, address, timeout); }
int Zerv_setBootMode(ZervHandle* handle, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetBootMode, handle, address, timeout); }
// clang-format on
