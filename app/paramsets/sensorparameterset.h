// The parameters of a sensor, as Kavalo carries them between the sensor's EEPROM and a parameter file. They are in
// units (dB, m, degrees), not in the sensor's counts.
#pragma once

#include <cstdint>
#include <limits>

// What a parameter holds that was not read: the largest value of its type.
struct NotReadMark
{
    template <class Value> constexpr operator Value() const { return std::numeric_limits<Value>::max(); }
};
inline constexpr NotReadMark NotRead;

struct stopBarZone_t
{
    uint16_t enable = NotRead;
    uint16_t minRange = NotRead;
    uint16_t maxRange = NotRead;
    float minAngle = NotRead;
    float maxAngle = NotRead;
    float RDMThreshold = NotRead;
    float DBFRelativeOffset = NotRead;
};

struct sensorParameterSet_t
{
    // Interference canceling
    uint32_t icEnable = NotRead;
    uint32_t icMagicIndex = NotRead;
    float icAlpha = NotRead;
    int32_t icOffsetStartIndex = NotRead;
    int32_t icOffsetEndIndex = NotRead;

    // Signal processing
    uint32_t spAzimuthAngleCalibrationEnable = NotRead;
    uint32_t spAzimuthAngleCalculationType = NotRead;
    uint32_t spRangeCalibrationEnable = NotRead;
    uint32_t spRcsCalibrationEnable = NotRead;

    // FFT
    uint32_t faWindowRange = NotRead;
    uint32_t faWindowDoppler = NotRead;
    uint32_t faEnable = NotRead;
    uint32_t faType = NotRead;
    int32_t faWorstChannel = NotRead;
    float faDeltaNoise = NotRead;

    // Detection thresholds
    float thldMovingAlpha = NotRead;
    float thldMovingBeta = NotRead;
    float thldMovingNearRangeMargin = NotRead;
    float thldMovingMainRangeMargin = NotRead;
    float thldMovingLongRangeMargin = NotRead;
    uint32_t thldMovingInterval = NotRead;
    float thldStaticAlpha = NotRead;
    float thldStaticBeta = NotRead;
    float thldStaticNearRangeMargin = NotRead;
    float thldStaticMainRangeMargin = NotRead;
    float thldStaticLongRangeMargin = NotRead;
    uint32_t thldStaticInterval = NotRead;
    uint32_t thldDistanceLongRange = NotRead;
    uint32_t thldDistanceNearRange = NotRead;
    float thldOffsetV0R0 = NotRead;
    uint32_t thldNumberOfOffsetV0R0 = NotRead;
    float thldMovingAlphaFilterValue = NotRead;
    float thldMovingAlphaFilterV0SideBins = NotRead;
    uint32_t thldMovingDetectionFilterType = NotRead;

    // Thresholds of the digital beam forming
    uint8_t dbfThldCodeOptimizer = NotRead;
    int32_t dbfThldMagicIndex = -1; // not read
    float dbfThldMaxMagnitude = NotRead;
    float dbfThldRelativeOffset = NotRead;
    float dbfThldMaxMagnitudeDelta = NotRead;
    float dbfThldMaxMagnitudeDeltaMoving = NotRead;
    float dbfThldAlphaCurveFitting = NotRead;
    float dbfThldMovingCorrection = NotRead;
    float dbfThldAzimuthFactor = NotRead;

    // Clustering over time
    uint32_t ticEnable = NotRead;
    uint32_t ticType = NotRead;
    float ticRelativeDistance = NotRead;
    float ticCountUntilReleaseObject = NotRead;
    float ticCountUntilHoldObject = NotRead;

    // Clustering of targets
    uint32_t tacEnable = NotRead;
    uint32_t tacStaticTargetsEnable = NotRead;
    float tacDistinctionMovingStatic = NotRead;
    float tacRangeDifference = NotRead;
    float tacAngleDifference = NotRead;
    float tacRadialDistanceDifference = NotRead;
    float tacVelocityDifference = NotRead;
    float tacStaticRangeDifference = NotRead;
    float tacStaticAngleDifference = NotRead;
    float tacStaticRadialDistanceDifference = NotRead;

    uint16_t firmwareVersion[3] = {NotRead, NotRead,
                                   NotRead}; // the number before the point, the digits behind it, their value
    stopBarZone_t stopBarZone[2];

    // Detection and beam forming of the MIMO models
    uint16_t dddEnable = NotRead;
    uint16_t driEnable = NotRead;
    uint16_t dicEnable = NotRead;
    uint16_t dddMagicIndex_Enable = NotRead;
    uint16_t dddMagicIndex = NotRead;
    float dddMargin = NotRead;
    uint16_t dddMedian_Enable = NotRead;
    uint16_t dddMedian = NotRead;
    uint16_t dddThresholdOffset_Enable = NotRead;
    uint16_t dndrdEnable = NotRead;
    float dndrdMargin = NotRead;
    uint16_t dndrdSlidingWindow_Enable = NotRead;
    uint16_t dndrdSlidingWindow = NotRead;
    uint16_t b_mimo_parameter_dbf_enable_calibration = NotRead;
    uint16_t ui16_mimo_parameter_dbf_code_optimizer = NotRead;
    float f32_mimo_parameter_dbf_relative_offset_db10 = NotRead;
    float f32_mimo_parameter_dbf_alpha_value_curvefitting = NotRead;

    // Further detection thresholds
    uint16_t enableDetectionRangeDirection = NotRead;
    uint16_t enableMaxDetecRangeIndex = NotRead;
    uint16_t maxDetecRangeIndex = NotRead;
};

// Marks all as not read.
inline void resetSensorParameterSet(sensorParameterSet_t* set) { *set = {}; }
