// What identifies a sensor.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D0.h"
#include "link/zerv_commands_sd2_D6.h"
#include "link/zerv_commands_sd2_D7.h"

#include <algorithm>

// Reads and writes what identifies a sensor: its name, version numbers, product code and test
// dates. A read hands a request from zerv_commands_Sd2_D6 to get(), a write hands one from
// zerv_commands_Sd2_D7 to set(), and both give back a ZervResult. Only the name, whose length
// varies, is cut out of the raw answer that exchange() gives. The struct holds no state, so its
// methods need no order among themselves.
struct IdentityCommands
{
    // clang-format off
    int cmdReadDeviceName(ZervHandle* handle, char* name, uint16_t length, uint8_t address, uint32_t timeout)
    {
        // Checked here because exchange() never sees the destination; the null test of get() does
        // not cover this method.
        if (!name) return ZervNullPointer;
        // Cleared before the request goes out, so that after a failure, and behind a short name,
        // the caller finds zeros and no old bytes.
        std::fill_n(name, length, '\0');
        const Frame* answer;
        if (const int result = exchange(handle, zerv_commands_Sd2_D0::cmdReadDeviceName(address, Host), timeout, answer)) return result;

        const size_t end = dataEnd(*answer);
        // The name runs from position 7 to the trailer: with dataEnd() at 17 it has 10 bytes. The
        // test keeps the unsigned subtraction from wrapping to a huge size when the data ends
        // before position 7.
        const size_t size = end > 7 ? end - 7 : 0;
        // A name is not cut to fit: 11 bytes for a length of 10 are refused and the buffer stays
        // zeroed. A name of exactly length bytes is accepted and has no zero behind it.
        if (size > length) return ZervRefused;
        std::copy_n(answer->data() + 7, size, name);
        return ZervSuccess;
    }
    // If the answer ends after the second number, get() still succeeds and gives 0 for minor.
    int cmdGetFirmwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetFirmwareVersion(address, Host), timeout, {u16(7, major), u16(9, digits), u16(11, minor)}); }
    int cmdSetFirmwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetFirmwareVersion(major, digits, minor, address, Host), timeout); }
    int cmdGetDspHardwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetDspHardwareVersion(address, Host), timeout, {u16(7, major), u16(9, digits), u16(11, minor)}); }
    int cmdSetDspHardwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetDspHardwareVersion(major, digits, minor, address, Host), timeout); }
    int cmdGetRfeHardwareVersion(ZervHandle* handle, uint16_t* major, uint16_t* digits, uint16_t* minor, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetRfeHardwareVersion(address, Host), timeout, {u16(7, major), u16(9, digits), u16(11, minor)}); }
    int cmdSetRfeHardwareVersion(ZervHandle* handle, uint16_t major, uint16_t digits, uint16_t minor, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetRfeHardwareVersion(major, digits, minor, address, Host), timeout); }
    int cmdGetProductInfo(ZervHandle* handle, uint16_t* productCode, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetProductInfo(address, Host), timeout, {u16(7, productCode)}); }
    int cmdSetProductInfo(ZervHandle* handle, uint16_t productCode, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetProductInfo(productCode, address, Host), timeout); }
    // Both single bytes must be there: without one, get() returns ZervAnswerTooShort and stores
    // none of the three, as KeepPart is not passed. A missing third gives 0 instead.
    int cmdGetDspTestDate(ZervHandle* handle, uint8_t* first, uint8_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetDspTestDate(address, Host), timeout, {u8(7, first), u8(8, second), u16(9, third)}); }
    int cmdSetDspTestDate(ZervHandle* handle, uint8_t first, uint8_t second, uint16_t third, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetDspTestDate(first, second, third, address, Host), timeout); }
    int cmdGetSystemTestDate(ZervHandle* handle, uint8_t* first, uint8_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetSystemTestDate(address, Host), timeout, {u8(7, first), u8(8, second), u16(9, third)}); }
    int cmdSetSystemTestDate(ZervHandle* handle, uint8_t first, uint8_t second, uint16_t third, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetSystemTestDate(first, second, third, address, Host), timeout); }
    // clang-format on
};
