#include "commandtable.h"

// clang-format off
COMMANDS(Service,
    ROW(Zerv_setDefaultSetting, "DF 00", ""),
    ROW(Zerv_setFactorySetting, "DF 01", ""),
    ROW(Zerv_saveSensorSettings, "DF 02", ""),
    ROW(Zerv_saveApplicationSettings, "DF 03", ""),
    ROW(Zerv_saveSensorAndApplicationSettings, "DF 04", ""),
    ROW(Zerv_saveCalibrationSettings, "DF 05", ""),
    ROW(Zerv_saveAllValues, "DF 06", ""),
    ROW(Zerv_setDefaultSettingForProduct, "DF 07 0D 5E", "", 3422),
    ROW(Zerv_EEPROM_Reset, "DF 08", ""),
    ROW(Zerv_EEPROM_Test, "DF 09", "42 00", out(0x42)),
    ROW(Zerv_EEPROM_FastTest, "DF 0A", "DF 00", out(0xDF)),
    ROW(Zerv_EEPROM_WriteBufferToFlash, "DF 0B", "DF 07", out(7)),
    ROW(Zerv_setBootMode, "DE FF FF", ""))
// clang-format on
