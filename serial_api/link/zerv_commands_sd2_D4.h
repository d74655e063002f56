// Reads one application parameter: of an output, of the installation, the front end or the signal processing.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

class zerv_commands_Sd2_D4
{
public:
    // clang-format off
    static Frame cmdGetLineFilter1(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x00, 0x00}); }
    static Frame cmdGetLineFilter2(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x00, 0x01}); }

    static Frame cmdGetOutputEnable(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x00}); }
    static Frame cmdGetOutputRisingDelay(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x01}); }
    static Frame cmdGetOutputFallingDelay(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x02}); }
    static Frame cmdGetOutputPlausibility(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x03}); }
    static Frame cmdGetOutputSetting1(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x04}); }
    static Frame cmdGetOutputSetting2(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x05}); }
    static Frame cmdGetOutputAngleMin(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x06}); }
    static Frame cmdGetOutputAngleMax(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x07}); }
    static Frame cmdGetOutputRangeMin(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x08}); }
    static Frame cmdGetOutputRangeMax(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x09}); }
    static Frame cmdGetOutputSignalMin(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x0A}); }
    static Frame cmdGetOutputSignalMax(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x0B}); }
    static Frame cmdGetOutputVelocityMin(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x0C}); }
    static Frame cmdGetOutputVelocityMax(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x0D}); }
    static Frame cmdGetOutputDirection(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x0E}); }
    static Frame cmdGetOutputClusteringEnable(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x0F}); }
    static Frame cmdGetOutputClusteringRX(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x10}); }
    static Frame cmdGetOutputClusteringRY(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x11}); }
    static Frame cmdGetOutputClusteringVX(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x12}); }
    static Frame cmdGetOutputClusteringVY(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x13}); }
    static Frame cmdGetOutputTrackerEnable(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x14}); }
    static Frame cmdGetOutputFilter(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x15}); }
    static Frame cmdGetOutputSignal(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x16}); }
    static Frame cmdGetOutputAlphaFilterVelocity(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x17}); }
    static Frame cmdGetOutputAlphaFilterRange(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x18}); }
    static Frame cmdGetOutputRangeMinExt(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x19}); }
    static Frame cmdGetOutputRangeMaxExt(ZervOutputNumber output, uint8_t to, uint8_t from) { return request(to, from, {0xD4, low(output), 0x1A}); }

    static Frame cmdGetEnableElevationCorrection(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x00}); }
    static Frame cmdGetEnableAzimuthCorrection(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x01}); }
    static Frame cmdGetInstallationAngleElevation(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x02}); }
    static Frame cmdGetInstallationAngleAzimuth(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x03}); }
    static Frame cmdGetInstallationHeight(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x04}); }
    static Frame cmdGetInstallationLateralOffset(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x05}); }
    static Frame cmdGetMountingOffsetValue(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x05, 0x06}); }

    static Frame cmdGetDetectionProcessing(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x00}); }
    static Frame cmdGetThresholdAlgorithm(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x01}); }
    static Frame cmdGetThresholdInterval(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x02}); }
    static Frame cmdGetPotis(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x80}); }
    static Frame cmdGetPoti1(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x81}); }
    static Frame cmdGetPoti2(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x82}); }
    static Frame cmdGetPoti3(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x83}); }
    static Frame cmdGetPoti4(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x06, 0x84}); }

    static Frame cmdGetNFamplification(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x00}); }
    static Frame cmdGetApplFrequencyBandRam(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x01, 0x00}); }
    static Frame cmdGetApplFrequencyBandEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x01, 0x01}); }
    static Frame cmdGetApplAmplificationRam(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x02, 0x00}); }
    static Frame cmdGetApplAmplificationEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x02, 0x01}); }
    static Frame cmdGetApplFrequencyRam(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x03, 0x00}); }
    static Frame cmdGetApplFrequencyEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x03, 0x01}); }
    static Frame cmdGetApplLnaHiLowRam(uint8_t selector, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x04, 0x00}, selector); }
    static Frame cmdGetApplLnaHiLowEeprom(uint8_t selector, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x04, 0x01}, selector); }
    static Frame cmdGetApplLnaEnableRam(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x05, 0x00}); }
    static Frame cmdGetApplLnaEnableEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x05, 0x01}); }
    static Frame cmdGetApplRfeEnableRam(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x06, 0x00}); }
    static Frame cmdGetApplRfeEnableEeprom(uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x06, 0x01}); }
    static Frame cmdGetTemperatureThreshold(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x07}, location); }
    static Frame cmdGetApplicationMode(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x07, 0x08}, location); }
    static Frame cmdGetRangeTemperatureWarningThresholdSwitch(ZervSaveLocation location, uint8_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x07, 0x09}, location, index); }
    static Frame cmdGetTemperatureWarningThreshold(ZervSaveLocation location, uint8_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x07, 0x0A}, location, index); }
    static Frame cmdGetRangeWarningThreshold(ZervSaveLocation location, uint8_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x07, 0x0B}, location, index); }

    static Frame cmdGetWindowFunctionRangeDirection(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x00}, location); }
    static Frame cmdGetWindowFunctionDopplerDirection(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x01}, location); }

    static Frame cmdGetEnableWorstChannel(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x10}, location); }
    static Frame cmdGetDeltaNoiseBetweenChannel(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x11}, location); }

    static Frame cmdGetThresholdStationaryTargetsAlpha(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x20}, location); }
    static Frame cmdGetThresholdStationaryTargetsBeta(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x21}, location); }
    static Frame cmdGetThresholdStationaryTargetsNearRangeMargin(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x22}, location); }
    static Frame cmdGetThresholdStationaryTargetsMainRangeMargin(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x23}, location); }
    static Frame cmdGetThresholdStationaryTargetsLongRangeMargin(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x24}, location); }
    static Frame cmdGetThresholdStationaryTargetsInterval(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x25}, location); }
    static Frame cmdGetThresholdMovingTargetsAlpha(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x26}, location); }
    static Frame cmdGetThresholdMovingTargetsBeta(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x27}, location); }
    static Frame cmdGetThresholdMovingTargetsNearRangeMargin(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x28}, location); }
    static Frame cmdGetThresholdMovingTargetsMainRangeMargin(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x29}, location); }
    static Frame cmdGetThresholdMovingTargetsLongRangeMargin(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x2A}, location); }
    static Frame cmdGetThresholdMovingTargetsInterval(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x2B}, location); }
    static Frame cmdGetThresholdDistLongRange(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x2C}, location); }
    static Frame cmdGetThresholdDistNearRange(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x2D}, location); }
    static Frame cmdGetThresholdOffsetV0R0(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x2E}, location); }
    static Frame cmdGetThresholdNumberOfOffsetBinsV0R0(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x2F}, location); }
    static Frame cmdGetThresholdMovingTargetsAlphaFilterValue(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x30}, location); }
    static Frame cmdGetThresholdMovingTargetsAlphaFilterV0SideBins(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x31}, location); }
    static Frame cmdGetThresholdMovingTargetsDetectionFilterType(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x32}, location); }

    static Frame cmdGetClusteringType(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x40}, location); }
    static Frame cmdGetClusteringThresholdOfSidelobeBins(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x41}, location); }

    static Frame cmdGetProcessingAzimuthAngleCalibrationEnable(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x50}, location); }
    static Frame cmdGetProcessingAzimuthAngleCalculationType(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x51}, location); }
    static Frame cmdGetProcessingRangeCalibrationEnable(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x52}, location); }
    static Frame cmdGetProcessingRcsCalibrationEnable(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x53}, location); }

    static Frame cmdGetDBFThresholdMagicIndex(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x60}, location); }
    static Frame cmdGetDBFThresholRelativeOffset(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x61}, location); }
    static Frame cmdGetDBFThresholdMaxMagnitude(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x62}, location); }
    static Frame cmdGetDBFThresholdMaxMagnitudeDelta(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x63}, location); }
    static Frame cmdGetDBFThresholdMaxMagnitudeDeltaMoving(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x64}, location); }
    static Frame cmdGetDBFThresholdMovingCorrection(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x65}, location); }
    static Frame cmdGetDBFThresholdCodeOptimizer(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x66}, location); }
    static Frame cmdGetDBFThresholdAzimuthSteps(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x67}, location); }
    static Frame cmdGetDBFThresholdAzimuthAngleFactor(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x68}, location); }
    static Frame cmdGetDBFThresholdAlphaCurveFitting(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x69}, location); }

    static Frame cmdGetDBFTimeClusteringClusteringType(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x70}, location); }
    static Frame cmdGetDBFTimeClusteringRelativeDistance(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x71}, location); }
    static Frame cmdGetDBFTimeClusteringCountUntilReleaseObject(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x72}, location); }
    static Frame cmdGetDBFTimeClusteringCountUntilHoldObject(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x73}, location); }

    static Frame cmdGetTargetClusteringEnable(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x80}, location); }
    static Frame cmdGetTargetClusteringStaticTargetsEnable(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x81}, location); }
    static Frame cmdGetTargetClusteringDistinctionMovingStatic(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x82}, location); }
    static Frame cmdGetTargetClusteringRangeDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x83}, location); }
    static Frame cmdGetTargetClusteringAngleDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x84}, location); }
    static Frame cmdGetTargetClusteringRadialDistanceDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x85}, location); }
    static Frame cmdGetTargetClusteringVelocityDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x86}, location); }
    static Frame cmdGetTargetClusteringStaticRangeDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x87}, location); }
    static Frame cmdGetTargetClusteringStaticAngleDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x88}, location); }
    static Frame cmdGetTargetClusteringStaticRadialDistanceDifference(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x89}, location); }

    static Frame cmdGetInterferenceEnable(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x90}, location); }
    static Frame cmdGetInterferenceMagicIndex(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x91}, location); }
    static Frame cmdGetInterferenceAlpha(ZervSaveLocation location, uint8_t to, uint8_t from) { return request(to, from, {0xD4, 0x08, 0x92}, location); }
    static Frame cmdGetInterferenceOffsetStartIndex(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x93}, location); }
    static Frame cmdGetInterferenceOffsetEndIndex(ZervSaveLocation location, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0x94}, location); }

    static Frame cmdGetStopBarEnable(ZervSaveLocation location, uint8_t zone, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xA0}, location, zone); }
    static Frame cmdGetStopBarRange(ZervSaveLocation location, uint8_t zone, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xA1}, location, zone); }
    static Frame cmdGetStopBarAngle(ZervSaveLocation location, uint8_t zone, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xA2}, location, zone); }
    static Frame cmdGetStopBarRdmThreshold(ZervSaveLocation location, uint8_t zone, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xA3}, location, zone); }
    static Frame cmdGetStopBarDbfRelativeOffset(ZervSaveLocation location, uint8_t zone, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xA4}, location, zone); }

    static Frame cmdGetParameterUI16(ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xB0}, location, module, parameter); }
    static Frame cmdGetParameterF32(ZervSaveLocation location, ModuleEnum_u module, ParameterEnum_u parameter, uint8_t to, uint8_t from)
    { return request(to, from, {0xD4, 0x08, 0xB1}, location, module, parameter); }
    // clang-format on
};
