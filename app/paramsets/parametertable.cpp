#include "paramsets/parametertable.h"

#include "sensor/sensorparameters.h"

namespace {

template <class Value> std::optional<double> whole(const QString& text) { return wholeNumber<Value>(text); }

std::optional<double> wholeWithoutSign(const QString& text)
{
    const std::optional<uint32_t> number = wholeNumber<uint32_t>(text);
    if (!number) return {};
    return static_cast<int32_t>(*number);
}

std::optional<double> decimal(const QString& text)
{
    bool isNumber;
    const float number = text.toFloat(&isNumber);
    if (!isNumber || !std::isfinite(number)) return {};
    return number;
}

constexpr ParameterType U8{"uint8_t", whole<uint8_t>}, U16{"uint16_vx", whole<uint16_t>},
    U32{"uint32_t", whole<uint32_t>}, S32{"sint32_t", whole<int32_t>}, S32asU32{"sint32_t", wholeWithoutSign},
    Bool{"bool_vx", whole<uint16_t>, true}, F32{"float32_t", decimal}, F32vx{"float32_vx", decimal};

// What a stop bar's zone takes. Its functions are called by whoever transfers the zones.
constexpr SensorParameter ZoneSwitch{"", 1, true, parameters::isFitting<uint8_t>}, ZoneRange{"", 1, true},
    ZoneTenths{"", 10, true, parameters::isFitting<int16_t>};

} // namespace

const std::vector<ParameterGroup>& parameterTable()
{
    constexpr int AsNeeded = Parameter::AsNeeded;
    using Group = ParameterGroup;

    // clang-format off
#define MEMBER(member) \
    [](const sensorParameterSet_t& set) -> double { return set.member; }, \
    [](sensorParameterSet_t& set, double value) { set.member = static_cast<decltype(set.member)>(value); }
#define ROW(name, place, type, decimals, models, sensor) \
    {#name, MEMBER(name), place, type, decimals, Parameter::models, parameters::sensor, parameters::sensor.setter != nullptr}
#define GET(name, place, type, decimals, models, sensor) \
    {#name, MEMBER(name), place, type, decimals, Parameter::models, parameters::sensor, false}
#define ZONE(number, member, type, sensor) \
    {"Zone" #number "_" #member, MEMBER(stopBarZone[number - 1].member), 0, type, 0, Parameter::NoModel, sensor, false}

    static const std::vector<ParameterGroup> table = {
        {Group::InterferenceCanceling, "interferenceCanceling", {
            ROW(icEnable,           1, U32, 0, InterferenceModels, InterferenceEnable),
            ROW(icMagicIndex,       2, U32, 0, InterferenceModels, InterferenceMagicIndex),
            ROW(icAlpha,            3, F32, 6, InterferenceModels, InterferenceAlpha),
            ROW(icOffsetStartIndex, 4, S32, 0, InterferenceModels, InterferenceOffsetStartIndex),
            ROW(icOffsetEndIndex,   5, S32, 0, InterferenceModels, InterferenceOffsetEndIndex),
        }},
        {Group::SignalProcessing, "signalProcessing", {
            ROW(spAzimuthAngleCalibrationEnable, 6, U32, 0, ThresholdModels, ProcessingAzimuthAngleCalibrationEnable),
        }},
        {Group::AngleCalculation, "signalProcessing", {
            ROW(spAzimuthAngleCalculationType, 7, U32, 0, CompleteModels, ProcessingAzimuthAngleCalculationType),
        }},
        {Group::SignalProcessing, "signalProcessing", {
            ROW(spRangeCalibrationEnable, 8, U32, 0, AllModels, ProcessingRangeCalibrationEnable),
            ROW(spRcsCalibrationEnable,   9, U32, 0, AllModels, ProcessingRcsCalibrationEnable),
        }},
        {Group::FftWindows, "fftParameter", {
            ROW(faWindowRange,   10, U32, 0, AllModels, WindowFunctionRangeDirection),
            ROW(faWindowDoppler, 11, U32, 0, AllModels, WindowFunctionDopplerDirection),
        }},
        {Group::SignalProcessing, "fftParameter", {
            ROW(faWorstChannel, 0, S32, 0, NoModel, EnableWorstChannel),
            ROW(faDeltaNoise,   0, F32, 0, NoModel, DeltaNoiseBetweenChannel),
            ROW(faEnable,       0, U32, 0, NoModel, None),
            ROW(faType,         0, U32, 0, NoModel, None),
        }},
        {Group::Thresholds, "detectionThreshold", {
            ROW(thldMovingAlpha,                 30, F32,  1, ThresholdModels, ThresholdMovingTargetsAlpha),
            ROW(thldMovingBeta,                  32, F32,  1, ThresholdModels, ThresholdMovingTargetsBeta),
            ROW(thldMovingNearRangeMargin,       34, F32,  1, ThresholdModels, ThresholdMovingTargetsNearRangeMargin),
            ROW(thldMovingMainRangeMargin,       36, F32,  1, ThresholdModels, ThresholdMovingTargetsMainRangeMargin),
            ROW(thldMovingLongRangeMargin,       38, F32,  1, ThresholdModels, ThresholdMovingTargetsLongRangeMargin),
            ROW(thldMovingInterval,              40, U32,  0, ThresholdModels, ThresholdMovingTargetsInterval),
            ROW(thldStaticAlpha,                 29, F32,  1, ThresholdModels, ThresholdStationaryTargetsAlpha),
            ROW(thldStaticBeta,                  31, F32,  1, ThresholdModels, ThresholdStationaryTargetsBeta),
            ROW(thldStaticNearRangeMargin,       33, F32,  1, ThresholdModels, ThresholdStationaryTargetsNearRangeMargin),
            ROW(thldStaticMainRangeMargin,       35, F32,  1, ThresholdModels, ThresholdStationaryTargetsMainRangeMargin),
            ROW(thldStaticLongRangeMargin,       37, F32,  1, ThresholdModels, ThresholdStationaryTargetsLongRangeMargin),
            ROW(thldStaticInterval,              39, U32,  0, ThresholdModels, ThresholdStationaryTargetsInterval),
            ROW(thldDistanceLongRange,           28, U32,  0, ThresholdModels, ThresholdDistLongRange),
            ROW(thldDistanceNearRange,           27, U32,  0, ThresholdModels, ThresholdDistNearRange),
            ROW(thldOffsetV0R0,                  43, F32,  1, ThresholdModels, ThresholdOffsetV0R0),
            ROW(thldNumberOfOffsetV0R0,          44, U32,  0, ThresholdModels, ThresholdNumberOfOffsetBinsV0R0),
            ROW(thldMovingAlphaFilterValue,      41, F32,  3, ThresholdModels, ThresholdMovingTargetsAlphaFilterValue),
            ROW(thldMovingAlphaFilterV0SideBins, 42, F32,  3, ThresholdModels, ThresholdMovingTargetsAlphaFilterV0SideBins),
            ROW(thldMovingDetectionFilterType,   26, U32,  0, ThresholdModels, ThresholdMovingTargetsDetectionFilterType),
            ROW(enableDetectionRangeDirection,   25, Bool, 0, CompleteModels,  None),
            ROW(enableMaxDetecRangeIndex,        45, Bool, 0, CompleteModels,  None),
            ROW(maxDetecRangeIndex,              46, U16,  0, CompleteModels,  None),
        }},
        {Group::DbfThresholds, "dbfThreshold", {
            ROW(dbfThldCodeOptimizer,           49, U8,  0, ThresholdModels, DBFThresholdCodeOptimizer),
            GET(dbfThldAzimuthFactor,           0,  F32, 0, NoModel,         DBFThresholdAzimuthAngleFactor),
            GET(dbfThldMovingCorrection,        0,  F32, 0, NoModel,         DBFThresholdMovingCorrection),
            ROW(dbfThldMagicIndex,              0,  S32asU32, 0, NoModel,    DBFThresholdMagicIndex),
            GET(dbfThldMaxMagnitude,            0,  F32, 0, NoModel,         DBFThresholdMaxMagnitude),
            ROW(dbfThldRelativeOffset,          47, F32, 1, ThresholdModels, DBFThresholdRelativeOffset),
            ROW(dbfThldMaxMagnitudeDelta,       0,  F32, 0, NoModel,         DBFThresholdMaxMagnitudeDelta),
            ROW(dbfThldMaxMagnitudeDeltaMoving, 0,  F32, 0, NoModel,         DBFThresholdMaxMagnitudeDeltaMoving),
            ROW(dbfThldAlphaCurveFitting,       48, F32, 6, ThresholdModels, DBFThresholdAlphaCurveFitting),
        }},
        {Group::TimeClustering, "timeClustering", {
            ROW(ticEnable,                  0, U32, 0, NoModel, None),
            ROW(ticType,                    0, U32, 0, NoModel, DBFTimeClusteringClusteringType),
            ROW(ticRelativeDistance,        0, F32, 0, NoModel, DBFTimeClusteringRelativeDistance),
            ROW(ticCountUntilReleaseObject, 0, F32, 0, NoModel, DBFTimeClusteringCountUntilReleaseObject),
            ROW(ticCountUntilHoldObject,    0, F32, 0, NoModel, DBFTimeClusteringCountUntilHoldObject),
        }},
        {Group::TargetClustering, "targetClustering", {
            ROW(tacEnable,                         54, U32, 0, ClusteringModels,      TargetClusteringEnable),
            ROW(tacStaticTargetsEnable,            55, U32, 0, ClusteringModels,      TargetClusteringStaticTargetsEnable),
            ROW(tacDistinctionMovingStatic,        56, F32, 4, ClusteringModels,      TargetClusteringDistinctionMovingStatic),
            ROW(tacRangeDifference,                60, F32, 2, PlainClusteringModels, TargetClusteringRangeDifference),
            ROW(tacRangeDifference,                60, F32, 1, CompleteModels,        None),
            ROW(tacAngleDifference,                58, F32, 1, ClusteringModels,      TargetClusteringAngleDifference),
            ROW(tacRadialDistanceDifference,       62, F32, 1, ClusteringModels,      TargetClusteringRadialDistanceDifference),
            ROW(tacVelocityDifference,             63, F32, 3, ClusteringModels,      TargetClusteringVelocityDifference),
            ROW(tacStaticRangeDifference,          59, F32, 2, ClusteringModels,      TargetClusteringStaticRangeDifference),
            ROW(tacStaticAngleDifference,          57, F32, 2, ClusteringModels,      TargetClusteringStaticAngleDifference),
            ROW(tacStaticRadialDistanceDifference, 61, F32, 1, ClusteringModels,      TargetClusteringStaticRadialDistanceDifference),
        }},
        {Group::StopBar, "stopBar", {
            ZONE(1, enable,            Bool, ZoneSwitch),
            ZONE(1, minRange,          U16,  ZoneRange),
            ZONE(1, maxRange,          U16,  ZoneRange),
            ZONE(1, minAngle,          F32,  ZoneTenths),
            ZONE(1, maxAngle,          F32,  ZoneTenths),
            ZONE(1, RDMThreshold,      F32,  ZoneTenths),
            ZONE(1, DBFRelativeOffset, F32,  ZoneTenths),
            ZONE(2, enable,            Bool, ZoneSwitch),
            ZONE(2, minRange,          U16,  ZoneRange),
            ZONE(2, maxRange,          U16,  ZoneRange),
            ZONE(2, minAngle,          F32,  ZoneTenths),
            ZONE(2, maxAngle,          F32,  ZoneTenths),
            ZONE(2, RDMThreshold,      F32,  ZoneTenths),
            ZONE(2, DBFRelativeOffset, F32,  ZoneTenths),
        }},
        {Group::Mimo, "MimoDetectionInterferenceCanceling_ui16", {
            ROW(dicEnable, 20, Bool, 0, MimoModels, MIMO_PARAMETER_UI16_ENABLE_INTERFERENCE_CANCELING),
        }},
        {Group::Mimo, "MimoDetectionRangeInterpolation_ui16", {
            ROW(driEnable, 19, Bool, 0, MimoModels, MIMO_PARAMETER_UI16_ENABLE_RANGE_INTERPOLATION),
        }},
        {Group::Mimo, "MimoDetectionDopplerDirection_ui16", {
            ROW(dddEnable, 12, Bool, 0, CompleteModels, None),
        }},
        {Group::Mimo, "MimoDetectionDopplerDirection_f32", {
            ROW(dddMargin, 15, F32vx, AsNeeded, MimoModels, MIMO_PARAMETER_F32_DD_MARGIN_DB),
        }},
        {Group::Mimo, "MimoDetectionDopplerDirection_ui16", {
            ROW(dddMagicIndex,             14, U16,  0, MimoModels,     MIMO_PARAMETER_UI16_DD_MAGIC_INDEX),
            ROW(dddMagicIndex_Enable,      13, Bool, 0, CompleteModels, None),
            ROW(dddMedian,                 17, U16,  0, MimoModels,     MIMO_PARAMETER_UI16_DD_MEDIAN_WINDOW_SIZE),
            ROW(dddMedian_Enable,          16, Bool, 0, CompleteModels, None),
            ROW(dddThresholdOffset_Enable, 18, Bool, 0, CompleteModels, None),
        }},
        {Group::Mimo, "MimoDetectionNulldopplerRangeDirection_ui16", {
            ROW(dndrdEnable,               21, Bool, 0, CompleteModels, None),
            ROW(dndrdSlidingWindow,        24, U16,  0, MimoModels,     MIMO_PARAMETER_UI16_NRD_SLIDING_WINDOW_INTERVAL),
            ROW(dndrdSlidingWindow_Enable, 23, Bool, 0, CompleteModels, None),
        }},
        {Group::Mimo, "MimoDetectionNulldopplerRangeDirection_f32", {
            ROW(dndrdMargin, 22, F32vx, AsNeeded, MimoModels, MIMO_PARAMETER_F32_NRD_MARGIN_DB),
        }},
        {Group::Mimo, "MimoDBF_ui16", {
            ROW(b_mimo_parameter_dbf_enable_calibration, 50, Bool, 0, MimoModels, MIMO_PARAMETER_UI16_DBF_ENABLE_CALIBRATION),
            ROW(ui16_mimo_parameter_dbf_code_optimizer,  51, U16,  0, MimoModels, MIMO_PARAMETER_UI16_DBF_CODE_OPTIMIZER),
        }},
        {Group::Mimo, "MimoDBF_f32", {
            ROW(f32_mimo_parameter_dbf_relative_offset_db10,     53, F32vx, AsNeeded, MimoModels, MIMO_PARAMETER_F32_DBF_RELATIVE_OFFSET_DB10),
            ROW(f32_mimo_parameter_dbf_alpha_value_curvefitting, 52, F32vx, AsNeeded, MimoModels, MIMO_PARAMETER_F32_DBF_ALPHA_VALUE_CURVEFITTING),
        }},
    };
    // clang-format on
    return table;
}
