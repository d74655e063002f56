// Clustering, digital beam forming, interference and stop bar.
#pragma once

#include "command.h"
#include "link/zerv_commands_sd2_D4.h"
#include "link/zerv_commands_sd2_D5.h"

struct ProcessingCommands
{
    // clang-format off
    int cmdGetClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetClusteringType(location, address, Host), timeout, {u8(7, type)}); }
    int cmdSetClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetClusteringType(location, type, address, Host), timeout); }
    int cmdGetClusteringThresholdOfSidelobeBins(ZervHandle* handle, ZervSaveLocation location, uint8_t* threshold, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetClusteringThresholdOfSidelobeBins(location, address, Host), timeout, {u8(7, threshold)}); }
    int cmdSetClusteringThresholdOfSidelobeBins(ZervHandle* handle, ZervSaveLocation location, uint8_t threshold, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetClusteringThresholdOfSidelobeBins(location, threshold, address, Host), timeout); }

    int cmdGetProcessingAzimuthAngleCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetProcessingAzimuthAngleCalibrationEnable(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetProcessingAzimuthAngleCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetProcessingAzimuthAngleCalibrationEnable(location, enable, address, Host), timeout); }
    int cmdGetProcessingAzimuthAngleCalculationType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetProcessingAzimuthAngleCalculationType(location, address, Host), timeout, {u8(7, type)}); }
    int cmdSetProcessingAzimuthAngleCalculationType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetProcessingAzimuthAngleCalculationType(location, type, address, Host), timeout); }
    int cmdGetProcessingRangeCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetProcessingRangeCalibrationEnable(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetProcessingRangeCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetProcessingRangeCalibrationEnable(location, enable, address, Host), timeout); }
    int cmdGetProcessingRcsCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetProcessingRcsCalibrationEnable(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetProcessingRcsCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetProcessingRcsCalibrationEnable(location, enable, address, Host), timeout); }

    int cmdGetDBFThresholdMagicIndex(ZervHandle* handle, ZervSaveLocation location, int16_t* index, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdMagicIndex(location, address, Host), timeout, {s16(7, index)}); }
    int cmdSetDBFThresholdMagicIndex(ZervHandle* handle, ZervSaveLocation location, int16_t index, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdMagicIndex(location, index, address, Host), timeout); }
    int cmdGetDBFThresholRelativeOffset(ZervHandle* handle, ZervSaveLocation location, int16_t* offset, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholRelativeOffset(location, address, Host), timeout, {s16(7, offset)}); }
    int cmdSetDBFThresholdRelativeOffset(ZervHandle* handle, ZervSaveLocation location, int16_t offset, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholRelativeOffset(location, offset, address, Host), timeout); }
    int cmdGetDBFThresholdMaxMagnitude(ZervHandle* handle, ZervSaveLocation location, int16_t* magnitude, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdMaxMagnitude(location, address, Host), timeout, {s16(7, magnitude)}); }
    int cmdSetDBFThresholdMaxMagnitude(ZervHandle* handle, ZervSaveLocation location, int16_t magnitude, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdMaxMagnitude(location, magnitude, address, Host), timeout); }
    int cmdGetDBFThresholdMaxMagnitudeDelta(ZervHandle* handle, ZervSaveLocation location, int16_t* delta, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdMaxMagnitudeDelta(location, address, Host), timeout, {s16(7, delta)}); }
    int cmdSetDBFThresholdMaxMagnitudeDelta(ZervHandle* handle, ZervSaveLocation location, int16_t delta, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdMaxMagnitudeDelta(location, delta, address, Host), timeout); }
    int cmdGetDBFThresholdMaxMagnitudeDeltaMoving(ZervHandle* handle, ZervSaveLocation location, int16_t* delta, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdMaxMagnitudeDeltaMoving(location, address, Host), timeout, {s16(7, delta)}); }
    int cmdSetDBFThresholdMaxMagnitudeDeltaMoving(ZervHandle* handle, ZervSaveLocation location, int16_t delta, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdMaxMagnitudeDeltaMoving(location, delta, address, Host), timeout); }
    int cmdGetDBFThresholdMovingCorrection(ZervHandle* handle, ZervSaveLocation location, int16_t* correction, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdMovingCorrection(location, address, Host), timeout, {s16(7, correction)}); }
    int cmdSetDBFThresholdMovingCorrection(ZervHandle* handle, ZervSaveLocation location, int16_t correction, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdMovingCorrection(location, correction, address, Host), timeout); }
    int cmdGetDBFThresholdCodeOptimizer(ZervHandle* handle, ZervSaveLocation location, uint8_t* optimizer, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdCodeOptimizer(location, address, Host), timeout, {u8(7, optimizer)}); }
    int cmdSetDBFThresholdCodeOptimizer(ZervHandle* handle, ZervSaveLocation location, uint8_t optimizer, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdCodeOptimizer(location, optimizer, address, Host), timeout); }
    int cmdGetDBFThresholdAzimuthSteps(ZervHandle* handle, ZervSaveLocation location, uint16_t* steps, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdAzimuthSteps(location, address, Host), timeout, {u16(7, steps)}); }
    int cmdSetDBFThresholdAzimuthSteps(ZervHandle* handle, ZervSaveLocation location, uint16_t steps, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdAzimuthSteps(location, steps, address, Host), timeout); }
    int cmdGetDBFThresholdAzimuthAngleFactor(ZervHandle* handle, ZervSaveLocation location, int16_t* factor, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdAzimuthAngleFactor(location, address, Host), timeout, {s16(7, factor)}); }
    int cmdSetDBFThresholdAzimuthAngleFactor(ZervHandle* handle, ZervSaveLocation location, int16_t factor, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdAzimuthAngleFactor(location, factor, address, Host), timeout); }
    int cmdGetDBFThresholdAlphaCurveFitting(ZervHandle* handle, ZervSaveLocation location, uint32_t* alpha, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFThresholdAlphaCurveFitting(location, address, Host), timeout, {u32(7, alpha)}); }
    int cmdSetDBFThresholdAlphaCurveFitting(ZervHandle* handle, ZervSaveLocation location, uint32_t alpha, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFThresholdAlphaCurveFitting(location, alpha, address, Host), timeout); }

    int cmdGetDBFTimeClusteringClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFTimeClusteringClusteringType(location, address, Host), timeout, {u8(7, type)}); }
    int cmdSetDBFTimeClusteringClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFTimeClusteringClusteringType(location, type, address, Host), timeout); }
    int cmdGetDBFTimeClusteringRelativeDistance(ZervHandle* handle, ZervSaveLocation location, int16_t* distance, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFTimeClusteringRelativeDistance(location, address, Host), timeout, {s16(7, distance)}); }
    int cmdSetDBFTimeClusteringRelativeDistance(ZervHandle* handle, ZervSaveLocation location, int16_t distance, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFTimeClusteringRelativeDistance(location, distance, address, Host), timeout); }
    int cmdGetDBFTimeClusteringCountUntilReleaseObject(ZervHandle* handle, ZervSaveLocation location, uint8_t* count, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFTimeClusteringCountUntilReleaseObject(location, address, Host), timeout, {u8(7, count)}); }
    int cmdSetDBFTimeClusteringCountUntilReleaseObject(ZervHandle* handle, ZervSaveLocation location, uint8_t count, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFTimeClusteringCountUntilReleaseObject(location, count, address, Host), timeout); }
    int cmdGetDBFTimeClusteringCountUntilHoldObject(ZervHandle* handle, ZervSaveLocation location, uint8_t* count, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetDBFTimeClusteringCountUntilHoldObject(location, address, Host), timeout, {u8(7, count)}); }
    int cmdSetDBFTimeClusteringCountUntilHoldObject(ZervHandle* handle, ZervSaveLocation location, uint8_t count, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetDBFTimeClusteringCountUntilHoldObject(location, count, address, Host), timeout); }

    int cmdGetTargetClusteringEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringEnable(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetTargetClusteringEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringEnable(location, enable, address, Host), timeout); }
    int cmdGetTargetClusteringStaticTargetsEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringStaticTargetsEnable(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetTargetClusteringStaticTargetsEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringStaticTargetsEnable(location, enable, address, Host), timeout); }
    int cmdGetTargetClusteringDistinctionMovingStatic(ZervHandle* handle, ZervSaveLocation location, uint32_t* distinction, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringDistinctionMovingStatic(location, address, Host), timeout, {u32(7, distinction)}); }
    int cmdSetTargetClusteringDistinctionMovingStatic(ZervHandle* handle, ZervSaveLocation location, uint32_t distinction, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringDistinctionMovingStatic(location, distinction, address, Host), timeout); }
    int cmdGetTargetClusteringRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringRangeDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringRangeDifference(location, difference, address, Host), timeout); }
    int cmdGetTargetClusteringAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringAngleDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringAngleDifference(location, difference, address, Host), timeout); }
    int cmdGetTargetClusteringRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringRadialDistanceDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringRadialDistanceDifference(location, difference, address, Host), timeout); }
    int cmdGetTargetClusteringVelocityDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringVelocityDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringVelocityDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringVelocityDifference(location, difference, address, Host), timeout); }
    int cmdGetTargetClusteringStaticRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringStaticRangeDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringStaticRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringStaticRangeDifference(location, difference, address, Host), timeout); }
    int cmdGetTargetClusteringStaticAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringStaticAngleDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringStaticAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringStaticAngleDifference(location, difference, address, Host), timeout); }
    int cmdGetTargetClusteringStaticRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference,
                                                             uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetTargetClusteringStaticRadialDistanceDifference(location, address, Host), timeout, {u16(7, difference)}); }
    int cmdSetTargetClusteringStaticRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference,
                                                             uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetTargetClusteringStaticRadialDistanceDifference(location, difference, address, Host), timeout); }

    int cmdGetInterferenceEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInterferenceEnable(location, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetInterferenceEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInterferenceEnable(location, enable, address, Host), timeout); }
    int cmdGetInterferenceMagicIndex(ZervHandle* handle, ZervSaveLocation location, uint8_t* index, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInterferenceMagicIndex(location, address, Host), timeout, {u8(7, index)}); }
    int cmdSetInterferenceMagicIndex(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInterferenceMagicIndex(location, index, address, Host), timeout); }
    int cmdGetInterferenceAlpha(ZervHandle* handle, ZervSaveLocation location, uint32_t* alpha, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInterferenceAlpha(location, address, Host), timeout, {u32(7, alpha)}); }
    int cmdSetInterferenceAlpha(ZervHandle* handle, ZervSaveLocation location, uint32_t alpha, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInterferenceAlpha(location, alpha, address, Host), timeout); }
    int cmdGetInterferenceOffsetStartIndex(ZervHandle* handle, ZervSaveLocation location, int8_t* index, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInterferenceOffsetStartIndex(location, address, Host), timeout, {s8(7, index)}); }
    int cmdSetInterferenceOffsetStartIndex(ZervHandle* handle, ZervSaveLocation location, int8_t index, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInterferenceOffsetStartIndex(location, index, address, Host), timeout); }
    int cmdGetInterferenceOffsetEndIndex(ZervHandle* handle, ZervSaveLocation location, int8_t* index, uint8_t address, uint32_t timeout)
    { return get(handle, zerv_commands_Sd2_D4::cmdGetInterferenceOffsetEndIndex(location, address, Host), timeout, {s8(7, index)}); }
    int cmdSetInterferenceOffsetEndIndex(ZervHandle* handle, ZervSaveLocation location, int8_t index, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetInterferenceOffsetEndIndex(location, index, address, Host), timeout); }

    int cmdGetStopBarEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint8_t* enable, uint8_t address, uint32_t timeout)
    { return getFromOpenPort(handle, zerv_commands_Sd2_D4::cmdGetStopBarEnable(location, zone, address, Host), timeout, {u8(7, enable)}); }
    int cmdSetStopBarEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint8_t enable, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetStopBarEnable(location, zone, enable, address, Host), timeout); }
    int cmdGetStopBarRange(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint16_t* minimum, uint16_t* maximum, uint8_t address, uint32_t timeout)
    { return getFromOpenPort(handle, zerv_commands_Sd2_D4::cmdGetStopBarRange(location, zone, address, Host), timeout, {u16(7, minimum), u16(9, maximum)}); }
    int cmdSetStopBarRange(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint16_t minimum, uint16_t maximum, uint8_t address, uint32_t timeout)
    { return set(handle, zerv_commands_Sd2_D5::cmdSetStopBarRange(location, zone, minimum, maximum, address, Host), timeout); }
    int cmdGetStopBarAngle(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* minimum, float* maximum, uint8_t address, uint32_t timeout)
    { return getFromOpenPort(handle, zerv_commands_Sd2_D4::cmdGetStopBarAngle(location, zone, address, Host), timeout,
                             {s16(7, minimum, 0.1f), s16(9, maximum, 0.1f)}); }
    int cmdSetStopBarAngle(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float minimum, float maximum, uint8_t address, uint32_t timeout)
    {
        if (!fits<int16_t>(minimum, 10) || !fits<int16_t>(maximum, 10)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D5::cmdSetStopBarAngle(location, zone, minimum, maximum, address, Host), timeout);
    }
    int cmdGetStopBarRdmThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* threshold, uint8_t address, uint32_t timeout)
    { return getFromOpenPort(handle, zerv_commands_Sd2_D4::cmdGetStopBarRdmThreshold(location, zone, address, Host), timeout, {s16(7, threshold, 0.1f)}); }
    int cmdSetStopBarRdmThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float threshold, uint8_t address, uint32_t timeout)
    {
        if (!fits<int16_t>(threshold, 10)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D5::cmdSetStopBarRdmThreshold(location, zone, threshold, address, Host), timeout);
    }
    int cmdGetStopBarDbfRelativeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* offset, uint8_t address, uint32_t timeout)
    { return getFromOpenPort(handle, zerv_commands_Sd2_D4::cmdGetStopBarDbfRelativeOffset(location, zone, address, Host), timeout, {s16(7, offset, 0.1f)}); }
    int cmdSetStopBarDbfRelativeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float offset, uint8_t address, uint32_t timeout)
    {
        if (!fits<int16_t>(offset, 10)) return ZervOutOfRange;
        return set(handle, zerv_commands_Sd2_D5::cmdSetStopBarDbfRelativeOffset(location, zone, offset, address, Host), timeout);
    }
    // clang-format on

private:
    // Tells a closed port before a null pointer.
    static int getFromOpenPort(ZervHandle* handle, const Frame& request, uint32_t timeout,
                               std::initializer_list<Value> values)
    {
        if (handle && !isOpen(handle)) return ZervPortClosed;
        return get(handle, request, timeout, values);
    }
};
