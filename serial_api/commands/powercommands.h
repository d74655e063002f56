// Power and noise regulation, and the calibration of range measurements.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D6.h"
#include "link/zerv_commands_sd2_D7.h"

// Reads and writes calibration values of the sensor, with getters built from zerv_commands_Sd2_D6
// and setters from zerv_commands_Sd2_D7. Methods that take a ZervMMIC_Power_Steps or a
// ZervCalibrationFrequencyChannel test it with beyond first and return ZervOutOfRange without
// sending anything. Whatever passes goes to get or set, which return the status. The place of a
// value in the answer depends on its group: byte 10 for the 32-bit values chosen by a
// ZervCalibrationFrequencyChannel, byte 7 for the rest. The struct keeps no state between calls.
struct PowerCommands
{
    // Range factors and offsets end at channel 14: the code of channel 15 is that of the calibration range further
    // down.
    // clang-format off
    int cmdGetCalibrationDataPowerstep(ZervHandle* handle, ZervMMIC_Power_Steps step, uint16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(step, 15)) return ZervOutOfRange;
      // The limit counts as valid: step 15 gets here, while step 16 has already returned.
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPowerstep(step, address, Host), timeout, {u16(7, value)}); }
    // Writes one step per call, so steps 0 to 15 take 16 exchanges with a status each. If a run in
    // rising order fails at step 9, steps 0 to 8 are new and the rest still old; check each result
    // before going on.
    int cmdSetCalibrationDataPowerstep(ZervHandle* handle, ZervMMIC_Power_Steps step, uint16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(step, 15)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPowerstep(step, value, address, Host), timeout); }
    // Power offsets go by frequency channel, where the values above go by power step. Both end at
    // 15, but the index types differ, so keep the two apart when looping.
    int cmdGetCalibrationDataPoweroffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPoweroffset(channel, address, Host), timeout, {u16(7, value)}); }
    // value is unsigned, so an offset of -3 converts to 65533 at the call. The getter returns a
    // uint16_t as well, and a caller who works with signed offsets has to convert it back.
    int cmdSetCalibrationDataPoweroffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPoweroffset(channel, value, address, Host), timeout); }
    // This and the following methods, down to the noise alphas, take no step or channel. There is
    // one value to read or write, so no range check comes before the command.
    int cmdGetCalibrationDataPowerRegulationEnable(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPowerRegulationEnable(address, Host), timeout, {u16(7, value)}); }
    // Sends the switch alone. Write the hysteresis with cmdSetCalibrationDataPowerHysteresis first
    // if regulation should not start with the old one.
    int cmdSetCalibrationDataPowerRegulationEnable(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPowerRegulationEnable(value, address, Host), timeout); }
    int cmdGetCalibrationDataPowerHysteresis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataPowerHysteresis(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataPowerHysteresis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataPowerHysteresis(value, address, Host), timeout); }
    // The slope comes out as the unsigned 16-bit number in the answer, with no factor applied, and
    // the setter takes it in the same form. A value read here can be written back unchanged.
    int cmdGetCalibrationDataFrequencySlope(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataFrequencySlope(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataFrequencySlope(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataFrequencySlope(value, address, Host), timeout); }
    // Noise regulation has a switch, a hysteresis, a level and alphas of its own. The power switch
    // above is a different command, so reading one tells nothing about the other.
    int cmdGetCalibrationDataNoiseRegulationEnable(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataNoiseRegulationEnable(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataNoiseRegulationEnable(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataNoiseRegulationEnable(value, address, Host), timeout); }
    int cmdGetCalibrationDataNoiseHysteresis(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataNoiseHysteresis(address, Host), timeout, {u16(7, value)}); }
    // Same signature as cmdSetCalibrationDataPowerHysteresis, so a mix-up of the two compiles and
    // changes the other regulation.
    int cmdSetCalibrationDataNoiseHysteresis(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataNoiseHysteresis(value, address, Host), timeout); }
    int cmdGetCalibrationDataNoiseLevel(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataNoiseLevel(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataNoiseLevel(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataNoiseLevel(value, address, Host), timeout); }
    // Three alphas stand side by side, this one and those ending in _UK and _US, each with its own
    // builders. No method here picks between them or copies one to another; the caller decides
    // which to use.
    int cmdGetCalibrationDataNoiseAlpha(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataNoiseAlpha(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataNoiseAlpha(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataNoiseAlpha(value, address, Host), timeout); }
    int cmdGetCalibrationDataNoiseAlpha_UK(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataNoiseAlpha_UK(address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataNoiseAlpha_UK(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataNoiseAlpha_UK(value, address, Host), timeout); }
    int cmdGetCalibrationDataNoiseAlpha_US(ZervHandle* handle, uint16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataNoiseAlpha_US(address, Host), timeout, {u16(7, value)}); }
    // Writes the _US value alone. A change meant for all three alphas takes three calls, and each
    // status has to be checked.
    int cmdSetCalibrationDataNoiseAlpha_US(ZervHandle* handle, uint16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataNoiseAlpha_US(value, address, Host), timeout); }
    // Channel 14 is the last one read and channel 15 returns ZervOutOfRange, although the power
    // offsets above accept 15. Raising the limit to match them would fetch a value that is not a
    // channel's range factor.
    int cmdGetCalibrationDataRangeFactor(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRangeFactor(channel, address, Host), timeout, {u16(7, value)}); }
    int cmdSetCalibrationDataRangeFactor(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      // The limit matters even more when writing: channel 15 would store the value under a code
      // that belongs to another setting, and so change the wrong calibration value.
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRangeFactor(channel, value, address, Host), timeout); }
    int cmdGetCalibrationDataRangeOffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t* value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRangeOffset(channel, address, Host), timeout, {u16(7, value)}); }
    // Carries the same limit as its getter. Keep the two equal, so that each channel that can be
    // written can also be read back.
    int cmdSetCalibrationDataRangeOffset(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint16_t value, uint8_t address, uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRangeOffset(channel, value, address, Host), timeout); }
    // The 32-bit value fills bytes 10 to 13, where the 16-bit getter above reads bytes 7 and 8.
    // location is a plain uint8_t here but a ZervSaveLocation in the setter, so code that passes
    // one variable to both may need a cast.
    int cmdGetCalibrationDataRangeFactor32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                           uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRangeFactor32(channel, location, address, Host), timeout, {s32(10, value)}); }
    // Takes numbers that the 16-bit setter cannot hold, such as 70000 or -5. Check the result with
    // the 32-bit getter and the same location, since the 16-bit one uses another command.
    int cmdSetCalibrationDataRangeFactor32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                           uint8_t address, uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRangeFactor32(channel, location, value, address, Host), timeout); }
    int cmdGetCalibrationDataRangeOffset32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                           uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRangeOffset32(channel, location, address, Host), timeout, {s32(10, value)}); }
    // Setting every channel means 15 calls, for channels 0 to 14, and each call concerns the one
    // location it names. Nothing here copies a value from one location to another.
    int cmdSetCalibrationDataRangeOffset32(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value,
                                           uint8_t address, uint32_t timeout)
    { if (beyond(channel, 14)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRangeOffset32(channel, location, value, address, Host), timeout); }
    // Channel 15 is accepted here and for cmdGetCalibrationDataRangePhi, unlike for the range
    // factors and offsets. One loop over all four groups therefore needs two bounds, 14 for
    // factors and offsets and 15 for these.
    int cmdGetCalibrationDataRangeAmp(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                      uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRangeAmp(channel, location, address, Host), timeout, {s32(10, value)}); }
    int cmdSetCalibrationDataRangeAmp(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t address,
                                      uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRangeAmp(channel, location, value, address, Host), timeout); }
    // Has the layout and limit of cmdGetCalibrationDataRangeAmp, with the value at byte 10, and
    // differs only in its builder. A change to the layout of one should be checked against the
    // other.
    int cmdGetCalibrationDataRangePhi(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, uint8_t location, int32_t* value, uint8_t address,
                                      uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrationDataRangePhi(channel, location, address, Host), timeout, {s32(10, value)}); }
    int cmdSetCalibrationDataRangePhi(ZervHandle* handle, ZervCalibrationFrequencyChannel channel, ZervSaveLocation location, int32_t value, uint8_t address,
                                      uint32_t timeout)
    { if (beyond(channel, 15)) return ZervOutOfRange;
      return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrationDataRangePhi(channel, location, value, address, Host), timeout); }
    // Differs from the channel methods above in three ways: location comes before channel, channel
    // is a plain uint8_t that is not tested with beyond, and the value starts at byte 7 instead of
    // 10. The caller has to pass a channel the sensor knows. The builders say Calibrate where the
    // methods say Calibration.
    int cmdGetCalibrationRangeFactor(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrateRangeFactor(location, channel, address, Host), timeout, {s32(7, value)}); }
    // channel and value stand side by side and are both integers. Swapping them compiles, and a
    // value of 1000 taken as the channel is cut to 232.
    int cmdSetCalibrationRangeFactor(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrateRangeFactor(location, channel, value, address, Host), timeout); }
    // The offset is signed and fills bytes 7 to 10, so negative values come through without a
    // conversion by the caller: 0xFFFFFFFF gives -1.
    int cmdGetCalibrationRangeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D6::cmdGetCalibrateRangeOffset(location, channel, address, Host), timeout, {s32(7, value)}); }
    // Factor and offset are written by separate calls. Until both have succeeded the sensor can
    // hold a new factor with an old offset, so check both results before relying on its ranges.
    int cmdSetCalibrationRangeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t channel, int32_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D7::cmdSetCalibrateRangeOffset(location, channel, value, address, Host), timeout); }
    // clang-format on
};
