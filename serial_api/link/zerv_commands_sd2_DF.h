// Saves settings for good, brings back defaults, and looks after the EEPROM.
#pragma once

#include "commandAuxiliary.h"

class zerv_commands_Sd2_DF
{
public:
    // clang-format off
    static Frame cmdSetDefaultSetting(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x00}); }
    static Frame cmdSetFactorySetting(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x01}); }
    static Frame cmdSaveSensorSettings(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x02}); }
    static Frame cmdSaveApplicationSettings(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x03}); }
    static Frame cmdSaveSensorAndApplicationSettings(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x04}); }
    static Frame cmdSaveCalibrationSettings(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x05}); }
    static Frame cmdSaveAllValues(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x06}); }
    static Frame cmdSetDefaultSettingForProduct(uint16_t product, uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x07}, product); }
    static Frame cmdEEPROM_Reset(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x08}); }
    static Frame cmdEEPROM_Test(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x09}); }
    static Frame cmdEEPROM_FastTest(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x0A}); }
    static Frame cmdEEPROM_WriteBufferToFlash(uint8_t to, uint8_t from) { return request(to, from, {0xDF, 0x0B}); }
    // clang-format on
};
