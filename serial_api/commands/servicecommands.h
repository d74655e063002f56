// Saving settings for good, defaults, the EEPROM and the way into the boot loader.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_DE.h"
#include "link/zerv_commands_sd2_DF.h"

struct ServiceCommands
{
    // clang-format off
    int cmdSetDefaultSetting(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSetDefaultSetting(address, Host), timeout); }
    int cmdSetFactorySetting(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSetFactorySetting(address, Host), timeout); }
    int cmdSaveSensorSettings(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSaveSensorSettings(address, Host), timeout); }
    int cmdSaveApplicationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSaveApplicationSettings(address, Host), timeout); }
    int cmdSaveSensorAndApplicationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSaveSensorAndApplicationSettings(address, Host), timeout); }
    int cmdSaveCalibrationSettings(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSaveCalibrationSettings(address, Host), timeout); }
    int cmdSaveAllValues(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdSaveAllValues(address, Host), timeout); }
    int cmdEEPROM_Reset(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DF::cmdEEPROM_Reset(address, Host), timeout); }
    int cmdEEPROM_Test(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout) { return test(handle, zerv_commands_Sd2_DF::cmdEEPROM_Test(address, Host), result, timeout); }
    int cmdEEPROM_FastTest(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout) { return test(handle, zerv_commands_Sd2_DF::cmdEEPROM_FastTest(address, Host), result, timeout); }
    int cmdEEPROM_WriteBufferToFlash(ZervHandle* handle, uint8_t* result, uint8_t address, uint32_t timeout) { return get(handle, zerv_commands_Sd2_DF::cmdEEPROM_WriteBufferToFlash(address, Host), timeout, {u8(7, result)}); }
    int cmdSetBootMode(ZervHandle* handle, uint8_t address, uint32_t timeout) { return set(handle, zerv_commands_Sd2_DE::cmdSetBootMode(address, Host), timeout); }
    // clang-format on

    int cmdSetDefaultSettingForProduct(ZervHandle* handle, uint16_t productCode, uint8_t address, uint32_t timeout)
    {
        const Frame request = zerv_commands_Sd2_DF::cmdSetDefaultSettingForProduct(productCode, address, Host);
        if (const int result = set(handle, request, timeout)) return result;
        if (sensorInfo* sensor = registeredSensor(handle, address)) sensor->productCode = productCode;
        return ZervSuccess;
    }

private:
    // The result stands where other answers repeat the function code.
    static int test(ZervHandle* handle, const Frame& request, uint8_t* result, uint32_t timeout)
    {
        if (!result) return ZervNullPointer;
        const Frame* answer;
        if (const int failure = exchange(handle, request, timeout, answer)) return failure;
        *result = (*answer)[codePosition(*answer)];
        return ZervSuccess;
    }
};
