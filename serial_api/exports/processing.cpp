#include "export.h"

// clang-format off
int Zerv_getClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetClusteringType, handle, location, type, address, timeout); }
int Zerv_setClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetClusteringType, handle, location, type, address, timeout); }
int Zerv_getClusteringThresholdOfSidelobeBins(ZervHandle* handle, ZervSaveLocation location, uint8_t* threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetClusteringThresholdOfSidelobeBins, handle, location, threshold, address, timeout); }
int Zerv_setClusteringThresholdOfSidelobeBins(ZervHandle* handle, ZervSaveLocation location, uint8_t threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetClusteringThresholdOfSidelobeBins, handle, location, threshold, address, timeout); }

int Zerv_getProcessingAzimuthAngleCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetProcessingAzimuthAngleCalibrationEnable, handle, location, enable, address, timeout); }
int Zerv_setProcessingAzimuthAngleCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetProcessingAzimuthAngleCalibrationEnable, handle, location, enable, address, timeout); }
int Zerv_getProcessingAzimuthAngleCalculationType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetProcessingAzimuthAngleCalculationType, handle, location, type, address, timeout); }
int Zerv_setProcessingAzimuthAngleCalculationType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetProcessingAzimuthAngleCalculationType, handle, location, type, address, timeout); }
int Zerv_getProcessingRangeCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetProcessingRangeCalibrationEnable, handle, location, enable, address, timeout); }
int Zerv_setProcessingRangeCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetProcessingRangeCalibrationEnable, handle, location, enable, address, timeout); }
int Zerv_getProcessingRcsCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetProcessingRcsCalibrationEnable, handle, location, enable, address, timeout); }
int Zerv_setProcessingRcsCalibrationEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetProcessingRcsCalibrationEnable, handle, location, enable, address, timeout); }
int Zerv_getRcsOutputEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return Zerv_getProcessingRcsCalibrationEnable(handle, location, enable, address, timeout); }
int Zerv_setRcsOutputEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return Zerv_setProcessingRcsCalibrationEnable(handle, location, enable, address, timeout); }

int Zerv_getDBFThresholdMagicIndex(ZervHandle* handle, ZervSaveLocation location, int16_t* index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdMagicIndex, handle, location, index, address, timeout); }
int Zerv_setDBFThresholdMagicIndex(ZervHandle* handle, ZervSaveLocation location, int16_t index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdMagicIndex, handle, location, index, address, timeout); }
int Zerv_getDBFThresholdRelativeOffset(ZervHandle* handle, ZervSaveLocation location, int16_t* offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholRelativeOffset, handle, location, offset, address, timeout); }
int Zerv_setDBFThresholdRelativeOffset(ZervHandle* handle, ZervSaveLocation location, int16_t offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdRelativeOffset, handle, location, offset, address, timeout); }
int Zerv_getDBFThresholdMaxMagnitude(ZervHandle* handle, ZervSaveLocation location, int16_t* magnitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdMaxMagnitude, handle, location, magnitude, address, timeout); }
int Zerv_setDBFThresholdMaxMagnitude(ZervHandle* handle, ZervSaveLocation location, int16_t magnitude, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdMaxMagnitude, handle, location, magnitude, address, timeout); }
int Zerv_getDBFThresholdMaxMagnitudeDelta(ZervHandle* handle, ZervSaveLocation location, int16_t* delta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdMaxMagnitudeDelta, handle, location, delta, address, timeout); }
int Zerv_setDBFThresholdMaxMagnitudeDelta(ZervHandle* handle, ZervSaveLocation location, int16_t delta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdMaxMagnitudeDelta, handle, location, delta, address, timeout); }
int Zerv_getDBFThresholdMaxMagnitudeDeltaMoving(ZervHandle* handle, ZervSaveLocation location, int16_t* delta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdMaxMagnitudeDeltaMoving, handle, location, delta, address, timeout); }
int Zerv_setDBFThresholdMaxMagnitudeDeltaMoving(ZervHandle* handle, ZervSaveLocation location, int16_t delta, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdMaxMagnitudeDeltaMoving, handle, location, delta, address, timeout); }
int Zerv_getDBFThresholdMovingCorrection(ZervHandle* handle, ZervSaveLocation location, int16_t* correction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdMovingCorrection, handle, location, correction, address, timeout); }
int Zerv_setDBFThresholdMovingCorrection(ZervHandle* handle, ZervSaveLocation location, int16_t correction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdMovingCorrection, handle, location, correction, address, timeout); }
int Zerv_getDBFThresholdCodeOptimizer(ZervHandle* handle, ZervSaveLocation location, uint8_t* optimizer, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdCodeOptimizer, handle, location, optimizer, address, timeout); }
int Zerv_setDBFThresholdCodeOptimizer(ZervHandle* handle, ZervSaveLocation location, uint8_t optimizer, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdCodeOptimizer, handle, location, optimizer, address, timeout); }
int Zerv_getDBFThresholdAzimuthSteps(ZervHandle* handle, ZervSaveLocation location, uint16_t* steps, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdAzimuthSteps, handle, location, steps, address, timeout); }
int Zerv_setDBFThresholdAzimuthSteps(ZervHandle* handle, ZervSaveLocation location, uint16_t steps, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdAzimuthSteps, handle, location, steps, address, timeout); }
int Zerv_getDBFThresholdAzimuthAngleFactor(ZervHandle* handle, ZervSaveLocation location, int16_t* factor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdAzimuthAngleFactor, handle, location, factor, address, timeout); }
int Zerv_setDBFThresholdAzimuthAngleFactor(ZervHandle* handle, ZervSaveLocation location, int16_t factor, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdAzimuthAngleFactor, handle, location, factor, address, timeout); }
int Zerv_getDBFThresholdAlphaCurveFitting(ZervHandle* handle, ZervSaveLocation location, uint32_t* alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFThresholdAlphaCurveFitting, handle, location, alpha, address, timeout); }
int Zerv_setDBFThresholdAlphaCurveFitting(ZervHandle* handle, ZervSaveLocation location, uint32_t alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFThresholdAlphaCurveFitting, handle, location, alpha, address, timeout); }

int Zerv_getDBFTimeClusteringClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t* type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFTimeClusteringClusteringType, handle, location, type, address, timeout); }
int Zerv_setDBFTimeClusteringClusteringType(ZervHandle* handle, ZervSaveLocation location, uint8_t type, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFTimeClusteringClusteringType, handle, location, type, address, timeout); }
int Zerv_getDBFTimeClusteringRelativeDistance(ZervHandle* handle, ZervSaveLocation location, int16_t* distance, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFTimeClusteringRelativeDistance, handle, location, distance, address, timeout); }
int Zerv_setDBFTimeClusteringRelativeDistance(ZervHandle* handle, ZervSaveLocation location, int16_t distance, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFTimeClusteringRelativeDistance, handle, location, distance, address, timeout); }
int Zerv_getDBFTimeClusteringCountUntilReleaseObject(ZervHandle* handle, ZervSaveLocation location, uint8_t* count, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFTimeClusteringCountUntilReleaseObject, handle, location, count, address, timeout); }
int Zerv_setDBFTimeClusteringCountUntilReleaseObject(ZervHandle* handle, ZervSaveLocation location, uint8_t count, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFTimeClusteringCountUntilReleaseObject, handle, location, count, address, timeout); }
int Zerv_getDBFTimeClusteringCountUntilHoldObject(ZervHandle* handle, ZervSaveLocation location, uint8_t* count, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetDBFTimeClusteringCountUntilHoldObject, handle, location, count, address, timeout); }
int Zerv_setDBFTimeClusteringCountUntilHoldObject(ZervHandle* handle, ZervSaveLocation location, uint8_t count, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetDBFTimeClusteringCountUntilHoldObject, handle, location, count, address, timeout); }

int Zerv_getTargetClusteringEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringEnable, handle, location, enable, address, timeout); }
int Zerv_setTargetClusteringEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringEnable, handle, location, enable, address, timeout); }
int Zerv_getTargetClusteringStaticTargetsEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringStaticTargetsEnable, handle, location, enable, address, timeout); }
int Zerv_setTargetClusteringStaticTargetsEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringStaticTargetsEnable, handle, location, enable, address, timeout); }
int Zerv_getTargetClusteringDistinctionMovingStatic(ZervHandle* handle, ZervSaveLocation location, uint32_t* distinction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringDistinctionMovingStatic, handle, location, distinction, address, timeout); }
int Zerv_setTargetClusteringDistinctionMovingStatic(ZervHandle* handle, ZervSaveLocation location, uint32_t distinction, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringDistinctionMovingStatic, handle, location, distinction, address, timeout); }
int Zerv_getTargetClusteringRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringRangeDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringRangeDifference, handle, location, difference, address, timeout); }
int Zerv_getTargetClusteringAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringAngleDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringAngleDifference, handle, location, difference, address, timeout); }
int Zerv_getTargetClusteringRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringRadialDistanceDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringRadialDistanceDifference, handle, location, difference, address, timeout); }
int Zerv_getTargetClusteringVelocityDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringVelocityDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringVelocityDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringVelocityDifference, handle, location, difference, address, timeout); }
int Zerv_getTargetClusteringStaticRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringStaticRangeDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringStaticRangeDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringStaticRangeDifference, handle, location, difference, address, timeout); }
int Zerv_getTargetClusteringStaticAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringStaticAngleDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringStaticAngleDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringStaticAngleDifference, handle, location, difference, address, timeout); }
int Zerv_getTargetClusteringStaticRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t* difference,
                                                           uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetTargetClusteringStaticRadialDistanceDifference, handle, location, difference, address, timeout); }
int Zerv_setTargetClusteringStaticRadialDistanceDifference(ZervHandle* handle, ZervSaveLocation location, uint16_t difference,
                                                           uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetTargetClusteringStaticRadialDistanceDifference, handle, location, difference, address, timeout); }

int Zerv_getInterferenceEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInterferenceEnable, handle, location, enable, address, timeout); }
int Zerv_setInterferenceEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInterferenceEnable, handle, location, enable, address, timeout); }
int Zerv_getInterferenceMagicIndex(ZervHandle* handle, ZervSaveLocation location, uint8_t* index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInterferenceMagicIndex, handle, location, index, address, timeout); }
int Zerv_setInterferenceMagicIndex(ZervHandle* handle, ZervSaveLocation location, uint8_t index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInterferenceMagicIndex, handle, location, index, address, timeout); }
int Zerv_getInterferenceAlpha(ZervHandle* handle, ZervSaveLocation location, uint32_t* alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInterferenceAlpha, handle, location, alpha, address, timeout); }
int Zerv_setInterferenceAlpha(ZervHandle* handle, ZervSaveLocation location, uint32_t alpha, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInterferenceAlpha, handle, location, alpha, address, timeout); }
int Zerv_getInterferenceOffsetStartIndex(ZervHandle* handle, ZervSaveLocation location, int8_t* index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInterferenceOffsetStartIndex, handle, location, index, address, timeout); }
int Zerv_setInterferenceOffsetStartIndex(ZervHandle* handle, ZervSaveLocation location, int8_t index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInterferenceOffsetStartIndex, handle, location, index, address, timeout); }
int Zerv_getInterferenceOffsetEndIndex(ZervHandle* handle, ZervSaveLocation location, int8_t* index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetInterferenceOffsetEndIndex, handle, location, index, address, timeout); }
int Zerv_setInterferenceOffsetEndIndex(ZervHandle* handle, ZervSaveLocation location, int8_t index, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetInterferenceOffsetEndIndex, handle, location, index, address, timeout); }

int Zerv_getStopBarEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint8_t* enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetStopBarEnable, handle, location, zone, enable, address, timeout); }
int Zerv_setStopBarEnable(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint8_t enable, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetStopBarEnable, handle, location, zone, enable, address, timeout); }
int Zerv_getStopBarRange(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint16_t* minimum, uint16_t* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetStopBarRange, handle, location, zone, minimum, maximum, address, timeout); }
int Zerv_setStopBarRange(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, uint16_t minimum, uint16_t maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetStopBarRange, handle, location, zone, minimum, maximum, address, timeout); }
int Zerv_getStopBarAngle(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* minimum, float* maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetStopBarAngle, handle, location, zone, minimum, maximum, address, timeout); }
int Zerv_setStopBarAngle(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float minimum, float maximum, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetStopBarAngle, handle, location, zone, minimum, maximum, address, timeout); }
int Zerv_getStopBarRdmThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetStopBarRdmThreshold, handle, location, zone, threshold, address, timeout); }
int Zerv_setStopBarRdmThreshold(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float threshold, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetStopBarRdmThreshold, handle, location, zone, threshold, address, timeout); }
int Zerv_getStopBarDbfRelativeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float* offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdGetStopBarDbfRelativeOffset, handle, location, zone, offset, address, timeout); }
int Zerv_setStopBarDbfRelativeOffset(ZervHandle* handle, ZervSaveLocation location, uint8_t zone, float offset, uint8_t address, uint32_t timeout)
{ return locked(&zerv_api::cmdSetStopBarDbfRelativeOffset, handle, location, zone, offset, address, timeout); }
// clang-format on
