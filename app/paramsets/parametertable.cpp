#include "paramsets/parametertable.h"

#include <cmath>

namespace {

// The scale is the number of the sensor's counts in a unit, or below 1 the units in a count. As a single-precision
// factor the latter gives other last digits than the division, and sometimes another last decimal in the parameter
// file.
template <class Count, class Value>
std::function<int(SensorLink&, double&)> getter(float scale, const char* name,
                                                int (*get)(ZervHandle*, ZervSaveLocation, Value*, uint8_t, uint32_t))
{
    return [=](SensorLink& link, double& value) {
        Value read;
        const int result = link.call(name, get, 2000, ZervEeprom, &read);
        if (result != ZervSuccess) return result;
        const auto count = static_cast<Count>(read);
        value = scale < 1 ? static_cast<float>(count) * scale : count / static_cast<double>(scale);
        return result;
    };
}

template <class Value>
SensorCalls calls(float scale, const char* getName,
                  int (*get)(ZervHandle*, ZervSaveLocation, Value*, uint8_t, uint32_t))
{
    return {getName, getter<Value>(scale, getName, get), {}, {}};
}

// Some getters have an unsigned type for what their setters take with a sign.
template <class Value, class Count>
SensorCalls calls(float scale, const char* getName,
                  int (*get)(ZervHandle*, ZervSaveLocation, Value*, uint8_t, uint32_t), const char* setName,
                  int (*set)(ZervHandle*, ZervSaveLocation, Count, uint8_t, uint32_t))
{
    const double steps = scale < 1 ? std::round(1 / scale) : scale;
    return {getName, getter<Count>(scale, getName, get), setName, [=](SensorLink& link, double value) {
                return sendFitting<Count>(link, setName, set, 2000, ZervEeprom,
                                          steps == 1 ? value : std::round(value * steps));
            }};
}

template <class Value>
SensorCalls mimo(uint32_t parameter, const char* getName,
                 int (*get)(ZervHandle*, ZervSaveLocation, ModuleEnum_u, ParameterEnum_u, Value*, uint8_t, uint32_t),
                 const char* setName,
                 int (*set)(ZervHandle*, ZervSaveLocation, ModuleEnum_u, ParameterEnum_u, Value, uint8_t, uint32_t))
{
    constexpr ModuleEnum_u module = 0x0010;
    const QString number = QString(" 0x0010 0x%1").arg(parameter, 4, 16, QChar('0'));
    return {getName + number,
            [=](SensorLink& link, double& value) {
                Value read;
                const int result = link.call(getName, get, 1000, ZervEeprom, module, parameter, &read);
                if (result == ZervSuccess) value = read;
                return result;
            },
            setName + number,
            [=](SensorLink& link, double value) {
                return sendFitting<Value>(link, setName, set, 1000, ZervEeprom, value, module, parameter);
            }};
}

SensorCalls mimoFloat(uint32_t parameter)
{
    return mimo(parameter, SERIAL(Zerv_getParameterF32), SERIAL(Zerv_setParameterF32));
}

SensorCalls mimoNumber(uint32_t parameter)
{
    return mimo(parameter, SERIAL(Zerv_getParameterUI16), SERIAL(Zerv_setParameterUI16));
}

SensorCalls mimoSwitch(uint32_t parameter)
{
    SensorCalls calls = mimoNumber(parameter);
    calls.get = [get = calls.get](SensorLink& link, double& value) {
        const int result = get(link, value);
        value = value != 0;
        return result;
    };
    return calls;
}

} // namespace

const std::vector<ParameterGroup>& parameterTable()
{
    constexpr const char *U8 = "uint8_t", *U16 = "uint16_vx", *U32 = "uint32_t", *S32 = "sint32_t", *Bool = "bool_vx",
                         *F32 = "float32_t", *F32vx = "float32_vx";
    using Group = ParameterGroup;

    // clang-format off
#define GET(scale, words) calls(scale, SERIAL(Zerv_get##words))
#define GET_SET(scale, words) calls(scale, SERIAL(Zerv_get##words), SERIAL(Zerv_set##words))
#define MEMBER(member) \
    [](const sensorParameterSet_t& set) -> double { return set.member; }, \
    [](sensorParameterSet_t& set, double value) { set.member = static_cast<decltype(set.member)>(value); }
#define ROW(name, place, type, decimals, models, sensor) \
    {#name, MEMBER(name), place, type, decimals, Parameter::models, sensor}
#define ZONE(number, member, type) \
    {"Zone" #number "_" #member, MEMBER(stopBarZone[number - 1].member), 0, type, 0, Parameter::NoModel, {}}

    static const std::vector<ParameterGroup> table = {
        {Group::InterferenceCanceling, "interferenceCanceling", {
            ROW(icEnable,           1, U32, 0, InterferenceModels, GET_SET(1, InterferenceEnable)),
            ROW(icMagicIndex,       2, U32, 0, InterferenceModels, GET_SET(1, InterferenceMagicIndex)),
            ROW(icAlpha,            3, F32, 6, InterferenceModels, GET_SET(1000000, InterferenceAlpha)),
            ROW(icOffsetStartIndex, 4, S32, 0, InterferenceModels, GET_SET(1, InterferenceOffsetStartIndex)),
            ROW(icOffsetEndIndex,   5, S32, 0, InterferenceModels, GET_SET(1, InterferenceOffsetEndIndex)),
        }},
        {Group::SignalProcessing, "signalProcessing", {
            ROW(spAzimuthAngleCalibrationEnable, 6, U32, 0, ThresholdModels, GET_SET(1, ProcessingAzimuthAngleCalibrationEnable)),
        }},
        {Group::AngleCalculation, "signalProcessing", {
            ROW(spAzimuthAngleCalculationType, 7, U32, 0, Others, GET_SET(1, ProcessingAzimuthAngleCalculationType)),
        }},
        {Group::SignalProcessing, "signalProcessing", {
            ROW(spRangeCalibrationEnable, 8, U32, 0, All, GET_SET(1, ProcessingRangeCalibrationEnable)),
            ROW(spRcsCalibrationEnable,   9, U32, 0, All, GET_SET(1, ProcessingRcsCalibrationEnable)),
        }},
        {Group::FftWindows, "fftParameter", {
            ROW(faWindowRange,   10, U32, 0, All, GET_SET(1, WindowFunctionRangeDirection)),
            ROW(faWindowDoppler, 11, U32, 0, All, GET_SET(1, WindowFunctionDopplerDirection)),
        }},
        {Group::SignalProcessing, "fftParameter", {
            ROW(faWorstChannel, 0, S32, 0, NoModel, GET_SET(1, EnableWorstChannel)),
            ROW(faDeltaNoise,   0, F32, 0, NoModel, GET_SET(10, DeltaNoiseBetweenChannel)),
            ROW(faEnable,       0, U32, 0, NoModel, {}),
            ROW(faType,         0, U32, 0, NoModel, {}),
        }},
        {Group::Thresholds, "detectionThreshold", {
            ROW(thldMovingAlpha,                 30, F32,  1, ThresholdModels, GET_SET(10, ThresholdMovingTargetsAlpha)),
            ROW(thldMovingBeta,                  32, F32,  1, ThresholdModels, GET_SET(10, ThresholdMovingTargetsBeta)),
            ROW(thldMovingNearRangeMargin,       34, F32,  1, ThresholdModels, GET_SET(10, ThresholdMovingTargetsNearRangeMargin)),
            ROW(thldMovingMainRangeMargin,       36, F32,  1, ThresholdModels, GET_SET(10, ThresholdMovingTargetsMainRangeMargin)),
            ROW(thldMovingLongRangeMargin,       38, F32,  1, ThresholdModels, GET_SET(10, ThresholdMovingTargetsLongRangeMargin)),
            ROW(thldMovingInterval,              40, U32,  0, ThresholdModels, GET_SET(1, ThresholdMovingTargetsInterval)),
            ROW(thldStaticAlpha,                 29, F32,  1, ThresholdModels, GET_SET(10, ThresholdStationaryTargetsAlpha)),
            ROW(thldStaticBeta,                  31, F32,  1, ThresholdModels, GET_SET(10, ThresholdStationaryTargetsBeta)),
            ROW(thldStaticNearRangeMargin,       33, F32,  1, ThresholdModels, GET_SET(10, ThresholdStationaryTargetsNearRangeMargin)),
            ROW(thldStaticMainRangeMargin,       35, F32,  1, ThresholdModels, GET_SET(10, ThresholdStationaryTargetsMainRangeMargin)),
            ROW(thldStaticLongRangeMargin,       37, F32,  1, ThresholdModels, GET_SET(10, ThresholdStationaryTargetsLongRangeMargin)),
            ROW(thldStaticInterval,              39, U32,  0, ThresholdModels, GET_SET(1, ThresholdStationaryTargetsInterval)),
            ROW(thldDistanceLongRange,           28, U32,  0, ThresholdModels, GET_SET(1, ThresholdDistLongRange)),
            ROW(thldDistanceNearRange,           27, U32,  0, ThresholdModels, GET_SET(1, ThresholdDistNearRange)),
            ROW(thldOffsetV0R0,                  43, F32,  1, ThresholdModels, GET_SET(10, ThresholdOffsetV0R0)),
            ROW(thldNumberOfOffsetV0R0,          44, U32,  0, ThresholdModels, GET_SET(1, ThresholdNumberOfOffsetBinsV0R0)),
            ROW(thldMovingAlphaFilterValue,      41, F32,  2, ThresholdModels, GET_SET(1000, ThresholdMovingTargetsAlphaFilterValue)),
            ROW(thldMovingAlphaFilterV0SideBins, 42, F32,  2, ThresholdModels, GET_SET(1000, ThresholdMovingTargetsAlphaFilterV0SideBins)),
            ROW(thldMovingDetectionFilterType,   26, U32,  0, ThresholdModels, GET_SET(1, ThresholdMovingTargetsDetectionFilterType)),
            ROW(enableDetectionRangeDirection,   25, Bool, 0, Others,          {}),
            ROW(enableMaxDetecRangeIndex,        45, Bool, 0, Others,          {}),
            ROW(maxDetecRangeIndex,              46, U16,  0, Others,          {}),
        }},
        {Group::DbfThresholds, "dbfThreshold", {
            ROW(dbfThldCodeOptimizer,           49, U8,  0, ThresholdModels, GET_SET(1, DBFThresholdCodeOptimizer)),
            ROW(dbfThldAzimuthFactor,            0, F32, 0, NoModel,            GET(0.1f, DBFThresholdAzimuthAngleFactor)),
            ROW(dbfThldMovingCorrection,         0, F32, 0, NoModel,            GET(0.1f, DBFThresholdMovingCorrection)),
            ROW(dbfThldMagicIndex,               0, S32, 0, NoModel,            GET_SET(1, DBFThresholdMagicIndex)),
            ROW(dbfThldMaxMagnitude,             0, F32, 0, NoModel,            GET(0.1f, DBFThresholdMaxMagnitude)),
            ROW(dbfThldRelativeOffset,          47, F32, 1, ThresholdModels, GET_SET(0.1f, DBFThresholdRelativeOffset)),
            ROW(dbfThldMaxMagnitudeDelta,        0, F32, 0, NoModel,            GET_SET(0.1f, DBFThresholdMaxMagnitudeDelta)),
            ROW(dbfThldMaxMagnitudeDeltaMoving,  0, F32, 0, NoModel,            GET_SET(0.1f, DBFThresholdMaxMagnitudeDeltaMoving)),
            ROW(dbfThldAlphaCurveFitting,       48, F32, 2, ThresholdModels, GET_SET(0.000001f, DBFThresholdAlphaCurveFitting)),
        }},
        {Group::TimeClustering, "timeClustering", {
            ROW(ticEnable,                  0, U32, 0, NoModel, {}),
            ROW(ticType,                    0, U32, 0, NoModel, GET_SET(1, DBFTimeClusteringClusteringType)),
            ROW(ticRelativeDistance,        0, F32, 0, NoModel, GET_SET(0.001f, DBFTimeClusteringRelativeDistance)),
            ROW(ticCountUntilReleaseObject, 0, F32, 0, NoModel, GET_SET(1, DBFTimeClusteringCountUntilReleaseObject)),
            ROW(ticCountUntilHoldObject,    0, F32, 0, NoModel, GET_SET(1, DBFTimeClusteringCountUntilHoldObject)),
        }},
        {Group::TargetClustering, "targetClustering", {
            ROW(tacEnable,                         54, U32, 0, ClusteringModels, GET_SET(1, TargetClusteringEnable)),
            ROW(tacStaticTargetsEnable,            55, U32, 0, ClusteringModels, GET_SET(1, TargetClusteringStaticTargetsEnable)),
            ROW(tacDistinctionMovingStatic,        56, F32, 3, ClusteringModels, GET_SET(0.0001f, TargetClusteringDistinctionMovingStatic)),
            ROW(tacRangeDifference,                60, F32, 2, M3422_3423_3436,  GET_SET(0.1f, TargetClusteringRangeDifference)),
            ROW(tacRangeDifference,                60, F32, 1, Others,           {}),
            ROW(tacAngleDifference,                58, F32, 1, ClusteringModels, GET_SET(0.1f, TargetClusteringAngleDifference)),
            ROW(tacRadialDistanceDifference,       62, F32, 1, ClusteringModels, GET_SET(0.1f, TargetClusteringRadialDistanceDifference)),
            ROW(tacVelocityDifference,             63, F32, 3, ClusteringModels, GET_SET(0.001f, TargetClusteringVelocityDifference)),
            ROW(tacStaticRangeDifference,          59, F32, 2, ClusteringModels, GET_SET(0.1f, TargetClusteringStaticRangeDifference)),
            ROW(tacStaticAngleDifference,          57, F32, 2, ClusteringModels, GET_SET(0.1f, TargetClusteringStaticAngleDifference)),
            ROW(tacStaticRadialDistanceDifference, 61, F32, 1, ClusteringModels, GET_SET(0.1f, TargetClusteringStaticRadialDistanceDifference)),
        }},
        {Group::StopBar, "stopBar", {
            ZONE(1, enable,            Bool),
            ZONE(1, minRange,          U16),
            ZONE(1, maxRange,          U16),
            ZONE(1, minAngle,          F32),
            ZONE(1, maxAngle,          F32),
            ZONE(1, RDMThreshold,      F32),
            ZONE(1, DBFRelativeOffset, F32),
            ZONE(2, enable,            Bool),
            ZONE(2, minRange,          U16),
            ZONE(2, maxRange,          U16),
            ZONE(2, minAngle,          F32),
            ZONE(2, maxAngle,          F32),
            ZONE(2, RDMThreshold,      F32),
            ZONE(2, DBFRelativeOffset, F32),
        }},
        {Group::Mimo, "MimoDetectionInterferenceCanceling_ui16", {
            ROW(dicEnable, 20, Bool, 0, MimoModels, mimoSwitch(0x0100)),
        }},
        {Group::Mimo, "MimoDetectionRangeInterpolation_ui16", {
            ROW(driEnable, 19, Bool, 0, MimoModels, mimoSwitch(0x0101)),
        }},
        {Group::Mimo, "MimoDetectionDopplerDirection_ui16", {
            ROW(dddEnable, 12, Bool, 0, Others, {}),
        }},
        {Group::Mimo, "MimoDetectionDopplerDirection_f32", {
            ROW(dddMargin, 15, F32vx, 2, MimoModels, mimoFloat(0x0110)),
        }},
        {Group::Mimo, "MimoDetectionDopplerDirection_ui16", {
            ROW(dddMagicIndex,             14, U16,  0, MimoModels, mimoNumber(0x0120)),
            ROW(dddMagicIndex_Enable,      13, Bool, 0, Others,     {}),
            ROW(dddMedian,                 17, U16,  0, MimoModels, mimoNumber(0x0130)),
            ROW(dddMedian_Enable,          16, Bool, 0, Others,     {}),
            ROW(dddThresholdOffset_Enable, 18, Bool, 0, Others,     {}),
        }},
        {Group::Mimo, "MimoDetectionNulldopplerRangeDirection_ui16", {
            ROW(dndrdEnable,               21, Bool, 0, Others,     {}),
            ROW(dndrdSlidingWindow,        24, U16,  0, MimoModels, mimoNumber(0x0160)),
            ROW(dndrdSlidingWindow_Enable, 23, Bool, 0, Others,     {}),
        }},
        {Group::Mimo, "MimoDetectionNulldopplerRangeDirection_f32", {
            ROW(dndrdMargin, 22, F32vx, 2, MimoModels, mimoFloat(0x0161)),
        }},
        {Group::Mimo, "MimoDBF_ui16", {
            ROW(b_mimo_parameter_dbf_enable_calibration, 50, Bool, 0, MimoModels, mimoSwitch(0x0200)),
            ROW(ui16_mimo_parameter_dbf_code_optimizer,  51, U16,  0, MimoModels, mimoNumber(0x0210)),
        }},
        {Group::Mimo, "MimoDBF_f32", {
            ROW(f32_mimo_parameter_dbf_relative_offset_db10,     53, F32vx, 2, MimoModels, mimoFloat(0x0220)),
            ROW(f32_mimo_parameter_dbf_alpha_value_curvefitting, 52, F32vx, 2, MimoModels, mimoFloat(0x0221)),
        }},
    };
    // clang-format on
    return table;
}
