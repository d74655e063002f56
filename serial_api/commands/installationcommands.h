// How a sensor is mounted, its front end, and general settings.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D4.h"
#include "link/zerv_commands_sd2_D5.h"

// Reads and writes the settings of a sensor's mounting, filters, front end, warnings and
// processing. A getter passes a request from zerv_commands_Sd2_D4 to get() with a list saying
// where each value stands in the answer and where it goes; a setter passes one from
// zerv_commands_Sd2_D5 to set(). Temperatures are floats outside and hundredths in the frame, so
// their setters test the range before they send. Two commands first ask hasPotis() whether the
// registered sensor supports them. The struct keeps no state; what is remembered of a sensor
// belongs to the port behind the handle.
struct InstallationCommands
{
    // clang-format off
    int cmdGetLineFilter1(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetLineFilter1(address, Host), timeout, {u16(7, first), u16(9, second), u16(11, third)}); }
    // The three numbers travel in one request and are replaced together. To change one of them,
    // read all three with cmdGetLineFilter1() first and pass the other two back.
    int cmdSetLineFilter1(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetLineFilter1(first, second, third, address, Host), timeout); }
    // The answer is laid out as for the first filter, and only the request tells them apart. A
    // request for the wrong filter would therefore still give believable numbers.
    int cmdGetLineFilter2(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetLineFilter2(address, Host), timeout, {u16(7, first), u16(9, second), u16(11, third)}); }
    int cmdSetLineFilter2(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetLineFilter2(first, second, third, address, Host), timeout); }
    // u16() gives the width in the frame, the pointer the type in memory, and the two need not
    // agree: two bytes are read and then cast to the enum, whatever its own size.
    int cmdGetEnableElevationCorrection(ZervHandle* handle, ZervElevation_mounting_correction* correction, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetEnableElevationCorrection(address, Host), timeout, {u16(7, correction)}); }
    int cmdSetEnableElevationCorrection(ZervHandle* handle, ZervElevation_mounting_correction correction, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetEnableElevationCorrection(correction, address, Host), timeout); }
    // The cast to the enum does not test whether the number has a name in it. A caller's switch
    // over the correction should be ready for a value that matches no case.
    int cmdGetEnableAzimuthCorrection(ZervHandle* handle, ZervAzimuth_mounting_correction* correction, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetEnableAzimuthCorrection(address, Host), timeout, {u16(7, correction)}); }
    int cmdSetEnableAzimuthCorrection(ZervHandle* handle, ZervAzimuth_mounting_correction correction, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetEnableAzimuthCorrection(correction, address, Host), timeout); }
    // No scale is given, so the caller gets the number as the sensor sends it. It is read without
    // a sign: 65526 stays 65526 and does not become -10.
    int cmdGetInstallationAngleElevation(ZervHandle* handle, uint16_t* angle, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInstallationAngleElevation(address, Host), timeout, {u16(7, angle)}); }
    // The angle is handed on without a test of its range. A limit narrower than uint16_t has to be
    // kept by the caller.
    int cmdSetInstallationAngleElevation(ZervHandle* handle, uint16_t angle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInstallationAngleElevation(angle, address, Host), timeout); }
    int cmdGetInstallationAngleAzimuth(ZervHandle* handle, uint16_t* angle, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInstallationAngleAzimuth(address, Host), timeout, {u16(7, angle)}); }
    int cmdSetInstallationAngleAzimuth(ZervHandle* handle, uint16_t angle, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInstallationAngleAzimuth(angle, address, Host), timeout); }
    // Height, angles and offsets each need an exchange of their own. A caller who reads the whole
    // mounting must check every result, as one call can fail after others have stored their
    // values.
    int cmdGetInstallationHeight(ZervHandle* handle, uint16_t* height, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInstallationHeight(address, Host), timeout, {u16(7, height)}); }
    int cmdSetInstallationHeight(ZervHandle* handle, uint16_t height, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInstallationHeight(height, address, Host), timeout); }
    int cmdGetInstallationLateralOffset(ZervHandle* handle, uint16_t* offset, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInstallationLateralOffset(address, Host), timeout, {u16(7, offset)}); }
    // If this fails after the height has been set, nothing here takes the height back. A caller
    // who wants both or neither must restore the old value itself.
    int cmdSetInstallationLateralOffset(ZervHandle* handle, uint16_t offset, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInstallationLateralOffset(offset, address, Host), timeout); }
    // A value of 32 bits that takes up positions 7 to 10, so that 70000 comes through whole.
    // Reading it with u16() would take only half of its bytes.
    int cmdGetMountingOffsetValue(ZervHandle* handle, uint32_t* offset, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetMountingOffsetValue(address, Host), timeout, {u32(7, offset)}); }
    int cmdSetMountingOffsetValue(ZervHandle* handle, uint32_t offset, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetMountingOffsetValue(offset, address, Host), timeout); }
    int cmdGetDetectionProcessing(ZervHandle* handle, ZervDetection_Processing* processing, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDetectionProcessing(address, Host), timeout, {u16(7, processing)}); }
    int cmdSetDetectionProcessing(ZervHandle* handle, ZervDetection_Processing processing, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDetectionProcessing(processing, address, Host), timeout); }
    // The type of the pointer selects assignTo(), which casts the decoded integer to the enum.
    // Another underlying type for the enum would need no change here.
    int cmdGetThresholdAlgorithm(ZervHandle* handle, ZervThreshold_Algorithm* algorithm, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdAlgorithm(address, Host), timeout, {u16(7, algorithm)}); }
    int cmdSetThresholdAlgorithm(ZervHandle* handle, ZervThreshold_Algorithm algorithm, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdAlgorithm(algorithm, address, Host), timeout); }
    // Values are stored only after the answer has passed its checks, so after an error interval
    // still holds what the caller had in it. Test the result before using it.
    int cmdGetThresholdInterval(ZervHandle* handle, uint16_t* interval, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdInterval(address, Host), timeout, {u16(7, interval)}); }
    int cmdSetThresholdInterval(ZervHandle* handle, uint16_t interval, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdInterval(interval, address, Host), timeout); }
    // Reads the value for the potentiometers as one number, but only from a sensor that is not
    // known to lack it. cmdGetPoti1() to cmdGetPoti4() read single ones and make no such test.
    int cmdGetPotis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    {
        // A null value skips this test on purpose of order: get() then reports ZervNullPointer,
        // which comes before any other result. Without the first condition, a sensor lacking the
        // value would answer ZervNotSupported to the same mistake.
        if (value && !hasPotis(handle, address)) return ZervNotSupported;
        return get(handle, zerv_commands_Sd2_D4::cmdGetPotis(address, Host), timeout, {u16(7, value)});
    }
    int cmdSetPotis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    {
        // There is no pointer to look at first, so the test stands alone. For a sensor known to
        // lack the value nothing is sent.
        if (!hasPotis(handle, address)) return ZervNotSupported;
        return set(handle, zerv_commands_Sd2_D5::cmdSetPotis(value, address, Host), timeout);
    }
    // Goes out to every sensor, with no look at the product code. Whether the sensor knows the
    // command shows only in the result of the exchange.
    int cmdGetPoti1(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetPoti1(address, Host), timeout, {u16(7, poti)}); }
    int cmdSetPoti1(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetPoti1(poti, address, Host), timeout); }
    int cmdGetPoti2(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetPoti2(address, Host), timeout, {u16(7, poti)}); }
    int cmdSetPoti2(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetPoti2(poti, address, Host), timeout); }
    int cmdGetPoti3(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetPoti3(address, Host), timeout, {u16(7, poti)}); }
    // Changes one potentiometer by a command of its own, so the other three need not be read and
    // sent back, unlike the numbers of a line filter.
    int cmdSetPoti3(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetPoti3(poti, address, Host), timeout); }
    int cmdGetPoti4(ZervHandle* handle, uint16_t* poti, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetPoti4(address, Host), timeout, {u16(7, poti)}); }
    int cmdSetPoti4(ZervHandle* handle, uint16_t poti, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetPoti4(poti, address, Host), timeout); }
    // Six numbers of two bytes each, so number n stands at 7 + 2 * (n - 1): the sixth at 7 + 10 =
    // 17, with its last byte at 18. An answer that ends early gives 0 for the numbers it lacks.
    int cmdGetNFamplification(ZervHandle* handle, uint16_t* first, uint16_t* second, uint16_t* third, uint16_t* fourth, uint16_t* fifth, uint16_t* sixth,
                              uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetNFamplification(address, Host), timeout,
                 {u16(7, first), u16(9, second), u16(11, third), u16(13, fourth), u16(15, fifth), u16(17, sixth)}); }
    // Six neighbouring parameters have the same type, so the compiler accepts them in the wrong
    // order. Keep them in the order in which cmdGetNFamplification() gives them.
    int cmdSetNFamplification(ZervHandle* handle, uint16_t first, uint16_t second, uint16_t third, uint16_t fourth, uint16_t fifth, uint16_t sixth,
                              uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetNFamplification(first, second, third, fourth, fifth, sixth, address, Host), timeout); }
    // The value begins at 8, not at 7 as in the commands above. The byte at 7 is neither stored
    // nor compared, and reading from 7 would mix it into the number.
    int cmdGetApplFrequencyBandRam(ZervHandle* handle, uint16_t* band, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplFrequencyBandRam(address, Host), timeout, {u16(8, band)}); }
    // RAM and EEPROM are separate commands here, not a ZervSaveLocation argument. Setting both
    // takes two calls, and the second can fail when the first has succeeded.
    int cmdSetApplFrequencyBandRam(ZervHandle* handle, uint16_t band, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplFrequencyBandRam(band, address, Host), timeout); }
    int cmdGetApplFrequencyBandEeprom(ZervHandle* handle, uint16_t* band, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplFrequencyBandEeprom(address, Host), timeout, {u16(8, band)}); }
    int cmdSetApplFrequencyBandEeprom(ZervHandle* handle, uint16_t band, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplFrequencyBandEeprom(band, address, Host), timeout); }
    int cmdGetApplAmplificationRam(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplAmplificationRam(address, Host), timeout, {u16(8, amplification)}); }
    int cmdSetApplAmplificationRam(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplAmplificationRam(amplification, address, Host), timeout); }
    // Differs from the RAM getter in the request alone; the position and width are the same. A
    // change to the layout of one should be checked against the other.
    int cmdGetApplAmplificationEeprom(ZervHandle* handle, uint16_t* amplification, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplAmplificationEeprom(address, Host), timeout, {u16(8, amplification)}); }
    int cmdSetApplAmplificationEeprom(ZervHandle* handle, uint16_t amplification, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplAmplificationEeprom(amplification, address, Host), timeout); }
    // Four bytes from 8 to 11. If they are not complete the result is not a part of the number:
    // get() either gives 0 or reports an answer that is too short.
    int cmdGetApplFrequencyRam(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplFrequencyRam(address, Host), timeout, {u32(8, frequency)}); }
    int cmdSetApplFrequencyRam(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplFrequencyRam(frequency, address, Host), timeout); }
    int cmdGetApplFrequencyEeprom(ZervHandle* handle, uint32_t* frequency, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplFrequencyEeprom(address, Host), timeout, {u32(8, frequency)}); }
    int cmdSetApplFrequencyEeprom(ZervHandle* handle, uint32_t frequency, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplFrequencyEeprom(frequency, address, Host), timeout); }
    // The selector is part of the request, and the value stands at 9. Positions 7 and 8 are passed
    // over without a comparison, so the list does not verify which selector the answer is for.
    int cmdGetApplLnaHiLowRam(ZervHandle* handle, uint8_t selector, uint8_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplLnaHiLowRam(selector, address, Host), timeout, {u8(9, value)}); }
    // Selector and value are both uint8_t and stand side by side, so a swap compiles without
    // complaint. Neither is tested for its range before it is sent.
    int cmdSetApplLnaHiLowRam(ZervHandle* handle, uint8_t selector, uint8_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplLnaHiLowRam(selector, value, address, Host), timeout); }
    int cmdGetApplLnaHiLowEeprom(ZervHandle* handle, uint8_t selector, uint8_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplLnaHiLowEeprom(selector, address, Host), timeout, {u8(9, value)}); }
    int cmdSetApplLnaHiLowEeprom(ZervHandle* handle, uint8_t selector, uint8_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplLnaHiLowEeprom(selector, value, address, Host), timeout); }
    // The byte is stored as it comes and not reduced to 0 or 1. Being a single byte it must be
    // present: a missing one is ZervAnswerTooShort, while a missing number of 16 bits can turn
    // into 0.
    int cmdGetApplLnaEnableRam(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplLnaEnableRam(address, Host), timeout, {u8(8, enable)}); }
    int cmdSetApplLnaEnableRam(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplLnaEnableRam(enable, address, Host), timeout); }
    int cmdGetApplLnaEnableEeprom(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplLnaEnableEeprom(address, Host), timeout, {u8(8, enable)}); }
    int cmdSetApplLnaEnableEeprom(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplLnaEnableEeprom(enable, address, Host), timeout); }
    int cmdGetApplRfeEnableRam(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplRfeEnableRam(address, Host), timeout, {u8(8, enable)}); }
    // enable is a number and not a bool, and it is handed on unchanged: 2 is not turned into 1
    // here.
    int cmdSetApplRfeEnableRam(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplRfeEnableRam(enable, address, Host), timeout); }
    int cmdGetApplRfeEnableEeprom(ZervHandle* handle, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplRfeEnableEeprom(address, Host), timeout, {u8(8, enable)}); }
    int cmdSetApplRfeEnableEeprom(ZervHandle* handle, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplRfeEnableEeprom(enable, address, Host), timeout); }
    // The answer must repeat the location at 7 before the thresholds count. Each is a signed
    // number of hundredths: -1250 becomes -12.5. As 0.01f is not exact in single precision,
    // compare the results with a tolerance and not for equality.
    int cmdGetTemperatureThreshold(ZervHandle* handle, ZervSaveLocation location, float* first, float* second, float* third, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTemperatureThreshold(location, address, Host), timeout,
                 {echo(7, location), s16(8, first, 0.01f), s16(10, second, 0.01f), s16(12, third, 0.01f)}); }
    // Stores three temperatures at one location in a single request. The factor of 100 in the test
    // must match the 0.01f of the getter, or a value could pass the test and still not fit.
    int cmdSetTemperatureThreshold(ZervHandle* handle, ZervSaveLocation location, float first, float second, float third, uint8_t address, uint32_t timeout)
    {
        // All three are tested before anything is sent, so one bad value leaves the sensor as it
        // was. 85.5 gives 8550 and fits; 400 gives 40000, above 32767, and does not. NaN fails as
        // well, because every comparison with it is false.
        if (!fits<int16_t>(first, 100) || !fits<int16_t>(second, 100) || !fits<int16_t>(third, 100)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D5::cmdSetTemperatureThreshold(location, first, second, third, address, Host), timeout);
    }
    // The location selects what is asked for, but the list has no echo(): the byte at 7 is passed
    // over and only the mode at 8 is read.
    int cmdGetApplicationMode(ZervHandle* handle, ZervSaveLocation location, ZervApplicationMode* mode, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetApplicationMode(location, address, Host), timeout, {u8(8, mode)}); }
    int cmdSetApplicationMode(ZervHandle* handle, ZervSaveLocation location, ZervApplicationMode mode, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetApplicationMode(location, mode, address, Host), timeout); }
    // Location and index select the switch. The location is compared at 7, the byte at 8 is passed
    // over, and the mode is taken from 9, so a wrong index in the answer would not show here.
    int cmdGetRangeTemperatureWarningThresholdSwitch(ZervHandle* handle, ZervSaveLocation location, uint8_t index, ZERVWarningMode* mode,
                                                     uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetRangeTemperatureWarningThresholdSwitch(location, index, address, Host), timeout,
                 {echo(7, location), u8(9, mode)}); }
    // The mode is a plain uint8_t here, while the getter gives a ZERVWarningMode. It is passed on
    // without a test against the names of that enum.
    int cmdSetRangeTemperatureWarningThresholdSwitch(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint8_t mode,
                                                     uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetRangeTemperatureWarningThresholdSwitch(location, index, mode, address, Host), timeout); }
    // One threshold for each call, chosen by index. It begins at 9, one position later than the
    // first value of cmdGetTemperatureThreshold(), and has the same scale: 7025 becomes 70.25.
    int cmdGetTemperatureWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, float* threshold, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTemperatureWarningThreshold(location, index, address, Host), timeout,
                 {echo(7, location), s16(9, threshold, 0.01f)}); }
    int cmdSetTemperatureWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, float threshold, uint8_t address, uint32_t timeout)
    {
        // The field holds hundredths in 16 bits with a sign, so roughly -327.68 to 327.67 can be
        // sent. Beyond that the number would wrap and set a quite different threshold.
        if (!fits<int16_t>(threshold, 100)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D5::cmdSetTemperatureWarningThreshold(location, index, threshold, address, Host), timeout);
    }
    // A whole number without a scale, in four bytes from 9 to 12. The location is checked as for
    // the temperatures, but the value has no sign and is not in hundredths.
    int cmdGetRangeWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint32_t* threshold, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetRangeWarningThreshold(location, index, address, Host), timeout, {echo(7, location), u32(9, threshold)}); }
    int cmdSetRangeWarningThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint32_t threshold, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetRangeWarningThreshold(location, index, threshold, address, Host), timeout); }
    // Here the value itself stands at 7, where other answers repeat the location. An echo(7,
    // location) added to this list would compare the window with the location and refuse good
    // answers.
    int cmdGetWindowFunctionRangeDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t* window, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetWindowFunctionRangeDirection(location, address, Host), timeout, {u8(7, window)}); }
    int cmdSetWindowFunctionRangeDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t window, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetWindowFunctionRangeDirection(location, window, address, Host), timeout); }
    int cmdGetWindowFunctionDopplerDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t* window, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetWindowFunctionDopplerDirection(location, address, Host), timeout, {u8(7, window)}); }
    // The window is a bare number, not tested against a list of known ones. The window for the
    // range direction is a separate setting and stays as it is.
    int cmdSetWindowFunctionDopplerDirection(ZervHandle* handle, ZervSaveLocation location, uint8_t window, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetWindowFunctionDopplerDirection(location, window, address, Host), timeout); }
    int cmdGetEnableWorstChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetEnableWorstChannel(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetEnableWorstChannel(ZervHandle* handle, ZervSaveLocation location, int8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetEnableWorstChannel(location, enable, address, Host), timeout); }
    // With a single byte in the list there is no result of 0 for a short answer: either the byte
    // at 7 is stored, or the call fails and delta keeps its old content.
    int cmdGetDeltaNoiseBetweenChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t* delta, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDeltaNoiseBetweenChannel(location, address, Host), timeout, {u8(7, delta)}); }
    int cmdSetDeltaNoiseBetweenChannel(ZervHandle* handle, ZervSaveLocation location, uint8_t delta, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDeltaNoiseBetweenChannel(location, delta, address, Host), timeout); }
    // clang-format on

private:
    // Tells whether the command for all potentiometers may be sent, from what the port already
    // knows; nothing is exchanged. It is true unless the sensor is known to lack it, so true does
    // not prove that the sensor has any.
    static bool hasPotis(ZervHandle* handle, uint8_t address)
    {
        // Null for a closed handle or an address that is not registered, so it must be tested
        // before productCode is read.
        const sensorInfo* sensor = registeredSensor(handle, address);
        // An unknown sensor counts as having them, so the request goes on and get() or set() finds
        // the real error. Answering false would hide a closed handle behind ZervNotSupported. Only
        // a registered sensor with product code 2744 gives false.
        return !sensor || sensor->productCode != 2744;
    }
};
