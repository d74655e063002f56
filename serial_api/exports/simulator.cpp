/*
 * Drives a Doppler simulator through the general sensor commands, so that a caller needs neither
 * an output number nor a time. The direction functions work on the first digital output, the
 * frequency and enable functions on the RAM copies of two application settings. The setters change
 * working copies, and KPX_saveSettings is what stores them in the EEPROM. The result code of the
 * command is handed back as it is.
 */
#include "zervlink.h"

namespace {
// In milliseconds, as the commands below take it.
constexpr uint32_t Timeout = 1000;
// Storing both groups of settings gets five times the time of a single value.
constexpr uint32_t SaveTimeout = 5000;
// Lies outside 1 and 2, the values that KPX_setDirection takes, so a failed read is not mistaken
// for a direction and cannot be written back.
constexpr int32_t UnknownDirection = 3;
} // namespace

int KPX_getDirection(ZervHandle* handle, int32_t* direction, uint8_t address)
{
    // Checked here because *direction is written on both outcomes below, the failing one included.
    if (!direction) return ZervNullPointer;
    // Stays unset when the read fails, so it is looked at only after ZervSuccess.
    ZervDirection_type read;
    const int result = Zerv_getOutputDirection(handle, ZervOutput1, &read, address, Timeout);
    *direction = result == ZervSuccess ? static_cast<int32_t>(read) : UnknownDirection;
    return result;
}

int KPX_setDirection(ZervHandle* handle, uint32_t direction, uint8_t address)
{
    // Tested before the cast, because ZervDirection_type can hold any 32-bit number: 0 or 3
    // returns ZervOutOfRange and nothing is sent.
    if (direction != 1 && direction != 2) return ZervOutOfRange;
    return Zerv_setOutputDirection(handle, ZervOutput1, static_cast<ZervDirection_type>(direction), address, Timeout);
}

// The pointer goes straight on to the command; unlike the direction, no substitute is stored here
// when the read fails.
int KPX_getFrequency(ZervHandle* handle, uint32_t* frequency, uint8_t address)
{
    return Zerv_getApplFrequencyRam(handle, frequency, address, Timeout);
}

int KPX_setFrequency(ZervHandle* handle, uint32_t frequency, uint8_t address)
{
    return Zerv_setApplFrequencyRam(handle, frequency, address, Timeout);
}

int KPX_getOutputEnable(ZervHandle* handle, uint16_t* enable, uint8_t address)
{
    // Needed before the call, as 0 is stored even when the sensor does not answer.
    if (!enable) return ZervNullPointer;
    // The command writes one byte and the caller's variable has two, so the byte is read here and
    // widened. A failure stores 0, which looks the same as a 0 that was read; only the result
    // tells them apart.
    uint8_t read;
    const int result = Zerv_getApplRfeEnableRam(handle, &read, address, Timeout);
    *enable = result == ZervSuccess ? read : 0;
    return result;
}

int KPX_setOutputEnable(ZervHandle* handle, uint8_t enable, uint8_t address)
{
    return Zerv_setApplRfeEnableRam(handle, enable, address, Timeout);
}

// Stores the sensor's settings along with the application's, so other working copies that were
// changed before are kept as well.
int KPX_saveSettings(ZervHandle* handle, uint8_t address)
{
    return Zerv_saveSensorAndApplicationSettings(handle, address, SaveTimeout);
}
