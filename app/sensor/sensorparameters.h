// The parameters of a sensor, one line each. Whoever reads, writes, shows or stores one names its line.
//
//     OWN(words in the serial API, steps)    has functions of its own
//     UI16(name, module, number)             a whole number, found by module and number
//     F32(name, module, number)              likewise, with decimals
//
// The sensor counts so many steps in each unit: dB, m, m/s or degrees.
#pragma once

#include "sensor/sensorparameter.h"

namespace parameters {

// clang-format off
#define OWN(words, steps) \
    inline constexpr SensorParameter words{#words, steps, true, isFitting<decltype(valueOf(Zerv_set##words))>, \
                                           "Zerv_get" #words, "Zerv_set" #words, \
                                           getOwn<Zerv_get##words, Zerv_set##words>, setOwn<Zerv_set##words>, \
                                           settingOwn<Zerv_set##words>}
// Fills SensorParameter by position, like OWN, but with module and number at the end. Steps are 1,
// so the count is the value itself. Value must be the type that the API's getter writes, as
// getNumbered hands it the address of one; it also decides whether countOf rounds.
#define NUMBERED(identifier, Type, Value, module, number) \
    inline constexpr SensorParameter identifier{#identifier, 1, std::is_integral_v<Value>, isFitting<Value>, \
                                                "Zerv_getParameter" #Type, "Zerv_setParameter" #Type, \
                                                getNumbered<Value, Zerv_getParameter##Type>, \
                                                setNumbered<Value, Zerv_setParameter##Type>, \
                                                settingNumbered<Zerv_setParameter##Type>, module, number}
// UI16(X, 0x15, 2) reads with Zerv_getParameterUI16 and writes with Zerv_setParameterUI16, both
// with module 0x15 and number 2. In messages, call() makes "Zerv_getParameterUI16 0x0015 0x0002"
// of it.
#define UI16(identifier, module, number) NUMBERED(identifier, UI16, uint16_t, module, number)
// A float is not whole, so countOf leaves 0.5 as it is, where UI16 would round it to 1.
#define F32(identifier, module, number) NUMBERED(identifier, F32, float, module, number)

// Its function pointers are null, so get, set and setting must not be called on it, and its steps
// are 0, so no count may be divided by them. Whoever may hold this one has to check first.
inline constexpr SensorParameter None{}; // what no sensor has

// Ramps
OWN(ModulationBandwith,      1);
// The words are pasted behind Zerv_get and Zerv_set, here to Zerv_getFrequencyChannelOfRampA and
// its setter. They must be spelled as in the serial API, or the line does not compile.
OWN(FrequencyChannelOfRampA, 1);
OWN(FrequencyChannelOfRampB, 1);

// Interference canceling
OWN(InterferenceEnable,           1);
OWN(InterferenceMagicIndex,       1);
// A value of 0.25 is sent as the count 250000, and the finest difference that survives the
// rounding is 0.000001.
OWN(InterferenceAlpha,            1000000);
OWN(InterferenceOffsetStartIndex, 1);
OWN(InterferenceOffsetEndIndex,   1);

// Signal processing
OWN(WindowFunctionRangeDirection,            1);
OWN(WindowFunctionDopplerDirection,          1);
OWN(EnableWorstChannel,                      1);
// With 10 steps both 1.5 and 1.54 become the count 15, and 15 is shown as 1.5.
OWN(DeltaNoiseBetweenChannel,                10);
OWN(ProcessingAzimuthAngleCalibrationEnable, 1);
OWN(ProcessingAzimuthAngleCalculationType,   1);
OWN(ProcessingRangeCalibrationEnable,        1);
OWN(ProcessingRcsCalibrationEnable,          1);

// Detection thresholds
OWN(ThresholdDistLongRange,                      1);
OWN(ThresholdDistNearRange,                      1);
// An offset may be negative. Where a getter gives uint16_t and its setter takes int16_t, getOwn
// turns 65511 into -25, which is -2.5 at 10 steps.
OWN(ThresholdOffsetV0R0,                         10);
OWN(ThresholdNumberOfOffsetBinsV0R0,             1);
OWN(ThresholdStationaryTargetsAlpha,             10);
OWN(ThresholdStationaryTargetsBeta,              10);
OWN(ThresholdStationaryTargetsNearRangeMargin,   10);
OWN(ThresholdStationaryTargetsMainRangeMargin,   10);
OWN(ThresholdStationaryTargetsLongRangeMargin,   10);
OWN(ThresholdStationaryTargetsInterval,          1);
OWN(ThresholdMovingTargetsAlpha,                 10);
OWN(ThresholdMovingTargetsBeta,                  10);
OWN(ThresholdMovingTargetsNearRangeMargin,       10);
OWN(ThresholdMovingTargetsMainRangeMargin,       10);
OWN(ThresholdMovingTargetsLongRangeMargin,       10);
OWN(ThresholdMovingTargetsInterval,              1);
OWN(ThresholdMovingTargetsDetectionFilterType,   1);
// Three decimals are kept: 0.85 is the count 850.
OWN(ThresholdMovingTargetsAlphaFilterValue,      1000);
OWN(ThresholdMovingTargetsAlphaFilterV0SideBins, 1000);

// Thresholds of the digital beam forming
OWN(DBFThresholdCodeOptimizer,           1);
OWN(DBFThresholdAzimuthSteps,            1);
OWN(DBFThresholdAzimuthAngleFactor,      10);
OWN(DBFThresholdMagicIndex,              1);
OWN(DBFThresholdRelativeOffset,          10);
OWN(DBFThresholdMaxMagnitude,            10);
OWN(DBFThresholdMaxMagnitudeDelta,       10);
OWN(DBFThresholdMaxMagnitudeDeltaMoving, 10);
OWN(DBFThresholdMovingCorrection,        10);
// The more steps, the sooner a value leaves the setter's type. An unsigned type of 16 bits would
// end at 0.065535 here, one of 32 bits at about 4294.97. What does not fit can be found with fits
// before it is sent.
OWN(DBFThresholdAlphaCurveFitting,       1000000);

// Clustering over time
OWN(DBFTimeClusteringClusteringType,          1);
OWN(DBFTimeClusteringRelativeDistance,        1000);
OWN(DBFTimeClusteringCountUntilReleaseObject, 1);
OWN(DBFTimeClusteringCountUntilHoldObject,    1);

// Clustering of targets
OWN(TargetClusteringEnable,                         1);
OWN(TargetClusteringStaticTargetsEnable,            1);
OWN(TargetClusteringDistinctionMovingStatic,        10000);
OWN(TargetClusteringRangeDifference,                10);
OWN(TargetClusteringAngleDifference,                10);
OWN(TargetClusteringRadialDistanceDifference,       10);
// The velocity needs finer steps than the distances around it: 0.25 is the count 250, whereas 10
// steps would round it to 3, that is 0.3.
OWN(TargetClusteringVelocityDifference,             1000);
// The static targets have differences for range, angle and radial distance, but none for velocity.
OWN(TargetClusteringStaticRangeDifference,          10);
OWN(TargetClusteringStaticAngleDifference,          10);
OWN(TargetClusteringStaticRadialDistanceDifference, 10);

// Receiver chip
OWN(AK5804DelayCount, 1);

// Detection and beam forming of the MIMO models
UI16(MIMO_PARAMETER_UI16_ENABLE_INTERFERENCE_CANCELING, 0x10, 0x0100);
// The module must not be 0, because SensorParameter::call takes 0 for a parameter with functions
// of its own and leaves both numbers out of the message.
UI16(MIMO_PARAMETER_UI16_ENABLE_RANGE_INTERPOLATION,    0x10, 0x0101);
// A margin of 12.5 is sent as 12.5, not as 125 like the margins above, since numbered parameters
// have 1 step for each unit.
F32 (MIMO_PARAMETER_F32_DD_MARGIN_DB,                   0x10, 0x0110);
UI16(MIMO_PARAMETER_UI16_DD_MAGIC_INDEX,                0x10, 0x0120);
UI16(MIMO_PARAMETER_UI16_DD_MEDIAN_WINDOW_SIZE,         0x10, 0x0130);
UI16(MIMO_PARAMETER_UI16_NRD_SLIDING_WINDOW_INTERVAL,   0x10, 0x0160);
F32 (MIMO_PARAMETER_F32_NRD_MARGIN_DB,                  0x10, 0x0161);
UI16(MIMO_PARAMETER_UI16_DBF_ENABLE_CALIBRATION,        0x10, 0x0200);
UI16(MIMO_PARAMETER_UI16_DBF_CODE_OPTIMIZER,            0x10, 0x0210);
// DB10 in the name changes nothing about the steps: 1.5 goes out as 1.5 here, too.
F32 (MIMO_PARAMETER_F32_DBF_RELATIVE_OFFSET_DB10,       0x10, 0x0220);
F32 (MIMO_PARAMETER_F32_DBF_ALPHA_VALUE_CURVEFITTING,   0x10, 0x0221);

// Radio chip of the door sensor
UI16(ZERV3417_FREQ_UI16_DAC_VALUE,         0x14, 0);
// The number may be 0, unlike the module: call() looks at the module alone.
F32 (ZERV3417_FREQ_F32_PWM_DUTY_CYCLE,     0x14, 2);
UI16(ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX1, 0x15, 0);
UI16(ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX2, 0x15, 1);
UI16(ZERV3417_MMIC_UI16_MPA_POWER_TX1,     0x15, 2);
UI16(ZERV3417_MMIC_UI16_MPA_POWER_TX2,     0x15, 3);
UI16(ZERV3417_MMIC_UI16_HPF_FREQ_RX1,      0x15, 4);
UI16(ZERV3417_MMIC_UI16_HPF_FREQ_RX2,      0x15, 5);
UI16(ZERV3417_MMIC_UI16_HPF_GAIN_RX1,      0x15, 6);
UI16(ZERV3417_MMIC_UI16_HPF_GAIN_RX2,      0x15, 7);
UI16(ZERV3417_MMIC_UI16_ABB_GAIN_RX1,      0x15, 8);
UI16(ZERV3417_MMIC_UI16_ABB_GAIN_RX2,      0x15, 9);
// clang-format on

#undef OWN
#undef NUMBERED
#undef UI16
#undef F32

} // namespace parameters
