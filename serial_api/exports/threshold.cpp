/*
 * Forwards the detection threshold commands, first those for stationary targets, then those for
 * moving ones and the settings that belong to ranges and offsets. Each function gives locked its
 * member, the port and the remaining arguments in unchanged order, and returns the code that comes
 * back. A getter and its setter differ in one argument: where the setter takes a value, the getter
 * takes a pointer to the same type. Nothing is checked, scaled or remembered here, so units are
 * those of the sensor and location decides between the working copy and the EEPROM.
 */
#include "export.h"

// clang-format off
int Zerv_getThresholdStationaryTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t* alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdStationaryTargetsAlpha, handle, location, alpha, address, timeout); }
// The number is passed on in tenths of a dB without scaling: 125 stands for 12.5 dB and -30 for -3
// dB.
int Zerv_setThresholdStationaryTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdStationaryTargetsAlpha, handle, location, alpha, address, timeout); }
int Zerv_getThresholdStationaryTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t* beta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdStationaryTargetsBeta, handle, location, beta, address, timeout); }
// Alpha and beta have separate commands, so changing both takes two calls, and a command of
// another thread may run between them.
int Zerv_setThresholdStationaryTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t beta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdStationaryTargetsBeta, handle, location, beta, address, timeout); }
// The margin is split into near, main and long range, each with its own pair of functions; reading
// all three takes three calls.
int Zerv_getThresholdStationaryTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdStationaryTargetsNearRangeMargin, handle, location, margin, address, timeout); }
// Writes the near range margin alone; the main and long range keep theirs until their own setters
// are called.
int Zerv_setThresholdStationaryTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdStationaryTargetsNearRangeMargin, handle, location, margin, address, timeout); }
int Zerv_getThresholdStationaryTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdStationaryTargetsMainRangeMargin, handle, location, margin, address, timeout); }
// Same form as the near range setter. The members differ by one word in their names and have the
// same signature, so the compiler would not notice if the wrong one were named here.
int Zerv_setThresholdStationaryTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdStationaryTargetsMainRangeMargin, handle, location, margin, address, timeout); }
int Zerv_getThresholdStationaryTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdStationaryTargetsLongRangeMargin, handle, location, margin, address, timeout); }
// Where the long range begins is not part of this call; Zerv_setThresholdDistLongRange sets that
// distance.
int Zerv_setThresholdStationaryTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdStationaryTargetsLongRangeMargin, handle, location, margin, address, timeout); }
// The interval is one byte, unlike the margins around it, so the caller's variable has to be a
// uint8_t.
int Zerv_getThresholdStationaryTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t* interval, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdStationaryTargetsInterval, handle, location, interval, address, timeout); }
// Interval and address are both uint8_t and stand side by side; swapped, they would still compile
// and the command would go to another address.
int Zerv_setThresholdStationaryTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t interval, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdStationaryTargetsInterval, handle, location, interval, address, timeout); }
// From here on the same set of parameters follows for moving targets. They have members of their
// own, so a value for stationary targets has to be set again here if both are to match.
int Zerv_getThresholdMovingTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t* alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsAlpha, handle, location, alpha, address, timeout); }
int Zerv_setThresholdMovingTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsAlpha, handle, location, alpha, address, timeout); }
int Zerv_getThresholdMovingTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t* beta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsBeta, handle, location, beta, address, timeout); }
// Takes tenths of a dB like its counterpart for stationary targets.
int Zerv_setThresholdMovingTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t beta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsBeta, handle, location, beta, address, timeout); }
int Zerv_getThresholdMovingTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsNearRangeMargin, handle, location, margin, address, timeout); }
// With location ZervRam the working copy changes, with ZervEeprom the one that is kept without
// power.
int Zerv_setThresholdMovingTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsNearRangeMargin, handle, location, margin, address, timeout); }
int Zerv_getThresholdMovingTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsMainRangeMargin, handle, location, margin, address, timeout); }
// The margin is signed, so the type also lets a value below 0 through to the sensor.
int Zerv_setThresholdMovingTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsMainRangeMargin, handle, location, margin, address, timeout); }
int Zerv_getThresholdMovingTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsLongRangeMargin, handle, location, margin, address, timeout); }
int Zerv_setThresholdMovingTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsLongRangeMargin, handle, location, margin, address, timeout); }
int Zerv_getThresholdMovingTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t* interval, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsInterval, handle, location, interval, address, timeout); }
// One byte, as for stationary targets; values above 255 are cut to their low byte before they
// reach this function.
int Zerv_setThresholdMovingTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t interval, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsInterval, handle, location, interval, address, timeout); }
// Distances are whole metres in one byte, so 255 m is the most that can be expressed.
int Zerv_getThresholdDistLongRange(ZervHandle* handle, ZervSaveLocation location, uint8_t* distance, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdDistLongRange, handle, location, distance, address, timeout); }
int Zerv_setThresholdDistLongRange(ZervHandle* handle, ZervSaveLocation location, uint8_t distance, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdDistLongRange, handle, location, distance, address, timeout); }
// Together with the long range distance this divides the range into the three parts that the
// margins above apply to.
int Zerv_getThresholdDistNearRange(ZervHandle* handle, ZervSaveLocation location, uint8_t* distance, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdDistNearRange, handle, location, distance, address, timeout); }
// The two distances are set one at a time and are not compared here, so keeping the near one below
// the long one is up to the caller.
int Zerv_setThresholdDistNearRange(ZervHandle* handle, ZervSaveLocation location, uint8_t distance, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdDistNearRange, handle, location, distance, address, timeout); }
// A signed offset in tenths of a dB: -25 stands for -2.5 dB.
int Zerv_getThresholdOffsetV0R0(ZervHandle* handle, ZervSaveLocation location, int16_t* offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdOffsetV0R0, handle, location, offset, address, timeout); }
int Zerv_setThresholdOffsetV0R0(ZervHandle* handle, ZervSaveLocation location, int16_t offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdOffsetV0R0, handle, location, offset, address, timeout); }
// A count in one byte. The side bins of the alpha filter further down are also called bins but are
// an int16_t, so the two variables cannot be shared.
int Zerv_getThresholdNumberOfOffsetBinsV0R0(ZervHandle* handle, ZervSaveLocation location, uint8_t* bins, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdNumberOfOffsetBinsV0R0, handle, location, bins, address, timeout); }
int Zerv_setThresholdNumberOfOffsetBinsV0R0(ZervHandle* handle, ZervSaveLocation location, uint8_t bins, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdNumberOfOffsetBinsV0R0, handle, location, bins, address, timeout); }
// Counts in thousandths: 250 read here means 0.25.
int Zerv_getThresholdMovingTargetsAlphaFilterValue(ZervHandle* handle, ZervSaveLocation location, int16_t* value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsAlphaFilterValue, handle, location, value, address, timeout); }
int Zerv_setThresholdMovingTargetsAlphaFilterValue(ZervHandle* handle, ZervSaveLocation location, int16_t value, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsAlphaFilterValue, handle, location, value, address, timeout); }
// Scaled in thousandths like the filter value, and held in 16 bits for that reason too.
int Zerv_getThresholdMovingTargetsAlphaFilterV0SideBins(ZervHandle* handle, ZervSaveLocation location, int16_t* bins, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsAlphaFilterV0SideBins, handle, location, bins, address, timeout); }
int Zerv_setThresholdMovingTargetsAlphaFilterV0SideBins(ZervHandle* handle, ZervSaveLocation location, int16_t bins, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsAlphaFilterV0SideBins, handle, location, bins, address, timeout); }
// The type is a plain number that passes through unchanged in both directions; no enumeration
// limits it.
int Zerv_getThresholdMovingTargetsDetectionFilterType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetThresholdMovingTargetsDetectionFilterType, handle, location, type, address, timeout); }
int Zerv_setThresholdMovingTargetsDetectionFilterType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetThresholdMovingTargetsDetectionFilterType, handle, location, type, address, timeout); }
// clang-format on
