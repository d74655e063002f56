// The detection thresholds of the signal processing.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D4.h"
#include "link/zerv_commands_sd2_D5.h"

struct ThresholdCommands
{
    // clang-format off
    int cmdGetThresholdStationaryTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t* alpha, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdStationaryTargetsAlpha(location, address, Host), timeout, {s16(7, alpha)}); }
    int cmdSetThresholdStationaryTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t alpha, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdStationaryTargetsAlpha(location, alpha, address, Host), timeout); }
    int cmdGetThresholdStationaryTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t* beta, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdStationaryTargetsBeta(location, address, Host), timeout, {s16(7, beta)}); }
    int cmdSetThresholdStationaryTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t beta, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdStationaryTargetsBeta(location, beta, address, Host), timeout); }
    int cmdGetThresholdStationaryTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdStationaryTargetsNearRangeMargin(location, address, Host), timeout, {s16(7, margin)}); }
    int cmdSetThresholdStationaryTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdStationaryTargetsNearRangeMargin(location, margin, address, Host), timeout); }
    int cmdGetThresholdStationaryTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdStationaryTargetsMainRangeMargin(location, address, Host), timeout, {s16(7, margin)}); }
    int cmdSetThresholdStationaryTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdStationaryTargetsMainRangeMargin(location, margin, address, Host), timeout); }
    int cmdGetThresholdStationaryTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdStationaryTargetsLongRangeMargin(location, address, Host), timeout, {s16(7, margin)}); }
    int cmdSetThresholdStationaryTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdStationaryTargetsLongRangeMargin(location, margin, address, Host), timeout); }
    int cmdGetThresholdStationaryTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t* interval, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdStationaryTargetsInterval(location, address, Host), timeout, {u8(7, interval)}); }
    int cmdSetThresholdStationaryTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t interval, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdStationaryTargetsInterval(location, interval, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t* alpha, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsAlpha(location, address, Host), timeout, {s16(7, alpha)}); }
    int cmdSetThresholdMovingTargetsAlpha(ZervHandle* handle, ZervSaveLocation location, int16_t alpha, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsAlpha(location, alpha, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t* beta, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsBeta(location, address, Host), timeout, {s16(7, beta)}); }
    int cmdSetThresholdMovingTargetsBeta(ZervHandle* handle, ZervSaveLocation location, int16_t beta, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsBeta(location, beta, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsNearRangeMargin(location, address, Host), timeout, {s16(7, margin)}); }
    int cmdSetThresholdMovingTargetsNearRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsNearRangeMargin(location, margin, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsMainRangeMargin(location, address, Host), timeout, {s16(7, margin)}); }
    int cmdSetThresholdMovingTargetsMainRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsMainRangeMargin(location, margin, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t* margin, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsLongRangeMargin(location, address, Host), timeout, {s16(7, margin)}); }
    int cmdSetThresholdMovingTargetsLongRangeMargin(ZervHandle* handle, ZervSaveLocation location, int16_t margin, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsLongRangeMargin(location, margin, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t* interval, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsInterval(location, address, Host), timeout, {u8(7, interval)}); }
    int cmdSetThresholdMovingTargetsInterval(ZervHandle* handle, ZervSaveLocation location, uint8_t interval, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsInterval(location, interval, address, Host), timeout); }
    int cmdGetThresholdDistLongRange(ZervHandle* handle, ZervSaveLocation location, uint8_t* distance, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdDistLongRange(location, address, Host), timeout, {u8(7, distance)}); }
    int cmdSetThresholdDistLongRange(ZervHandle* handle, ZervSaveLocation location, uint8_t distance, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdDistLongRange(location, distance, address, Host), timeout); }
    int cmdGetThresholdDistNearRange(ZervHandle* handle, ZervSaveLocation location, uint8_t* distance, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdDistNearRange(location, address, Host), timeout, {u8(7, distance)}); }
    int cmdSetThresholdDistNearRange(ZervHandle* handle, ZervSaveLocation location, uint8_t distance, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdDistNearRange(location, distance, address, Host), timeout); }
    int cmdGetThresholdOffsetV0R0(ZervHandle* handle, ZervSaveLocation location, int16_t* offset, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdOffsetV0R0(location, address, Host), timeout, {s16(7, offset)}); }
    int cmdSetThresholdOffsetV0R0(ZervHandle* handle, ZervSaveLocation location, int16_t offset, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdOffsetV0R0(location, offset, address, Host), timeout); }
    int cmdGetThresholdNumberOfOffsetBinsV0R0(ZervHandle* handle, ZervSaveLocation location, uint8_t* bins, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdNumberOfOffsetBinsV0R0(location, address, Host), timeout, {u8(7, bins)}); }
    int cmdSetThresholdNumberOfOffsetBinsV0R0(ZervHandle* handle, ZervSaveLocation location, uint8_t bins, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdNumberOfOffsetBinsV0R0(location, bins, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsAlphaFilterValue(ZervHandle* handle, ZervSaveLocation location, int16_t* value, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsAlphaFilterValue(location, address, Host), timeout, {s16(7, value)}); }
    int cmdSetThresholdMovingTargetsAlphaFilterValue(ZervHandle* handle, ZervSaveLocation location, int16_t value, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsAlphaFilterValue(location, value, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsAlphaFilterV0SideBins(ZervHandle* handle, ZervSaveLocation location, int16_t* bins, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsAlphaFilterV0SideBins(location, address, Host), timeout, {s16(7, bins)}); }
    int cmdSetThresholdMovingTargetsAlphaFilterV0SideBins(ZervHandle* handle, ZervSaveLocation location, int16_t bins, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsAlphaFilterV0SideBins(location, bins, address, Host), timeout); }
    int cmdGetThresholdMovingTargetsDetectionFilterType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetThresholdMovingTargetsDetectionFilterType(location, address, Host), timeout, {u8(7, type)}); }
    int cmdSetThresholdMovingTargetsDetectionFilterType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetThresholdMovingTargetsDetectionFilterType(location, type, address, Host), timeout); }
    // clang-format on
};
