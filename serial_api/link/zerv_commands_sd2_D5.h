// Writes one application parameter: its code is that of the read.
#pragma once

#include "commandAuxiliary.h"
#include "zervlink.h"

class zerv_commands_Sd2_D5
{
public:
    // clang-format off
    static Frame cmdSetLineFilter1(uint16_t first, uint16_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x00, 0x00}, first, second, third); }
    static Frame cmdSetLineFilter2(uint16_t first, uint16_t second, uint16_t third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x00, 0x01}, first, second, third); }

    static Frame cmdSetOutputEnable(ZervOutputNumber output, ZervOutput enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x00}, uint16_t(enable)); }
    static Frame cmdSetOutputRisingDelay(ZervOutputNumber output, uint16_t delay, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x01}, delay); }
    static Frame cmdSetOutputFallingDelay(ZervOutputNumber output, uint16_t delay, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x02}, delay); }
    static Frame cmdSetOutputPlausibility(ZervOutputNumber output, uint16_t plausibility, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x03}, plausibility); }
    static Frame cmdSetOutputSetting1(ZervOutputNumber output, uint16_t setting, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x04}, setting); }
    static Frame cmdSetOutputSetting2(ZervOutputNumber output, uint16_t setting, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x05}, setting); }
    static Frame cmdSetOutputAngleMin(ZervOutputNumber output, uint16_t minimum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x06}, minimum); }
    static Frame cmdSetOutputAngleMax(ZervOutputNumber output, uint16_t maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x07}, maximum); }
    static Frame cmdSetOutputRangeMin(ZervOutputNumber output, uint16_t minimum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x08}, minimum); }
    static Frame cmdSetOutputRangeMax(ZervOutputNumber output, uint16_t maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x09}, maximum); }
    static Frame cmdSetOutputSignalMin(ZervOutputNumber output, uint16_t minimum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x0A}, minimum); }
    static Frame cmdSetOutputSignalMax(ZervOutputNumber output, uint16_t maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x0B}, maximum); }
    static Frame cmdSetOutputVelocityMin(ZervOutputNumber output, uint16_t minimum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x0C}, minimum); }
    static Frame cmdSetOutputVelocityMax(ZervOutputNumber output, uint16_t maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x0D}, maximum); }
    static Frame cmdSetOutputDirection(ZervOutputNumber output, ZervDirection_type direction, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x0E}, uint16_t(direction)); }
    static Frame cmdSetOutputClusteringEnable(ZervOutputNumber output, uint16_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x0F}, enable); }
    static Frame cmdSetOutputClusteringRX(ZervOutputNumber output, uint16_t rx, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x10}, rx); }
    static Frame cmdSetOutputClusteringRY(ZervOutputNumber output, uint16_t ry, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x11}, ry); }
    static Frame cmdSetOutputClusteringVX(ZervOutputNumber output, uint16_t vx, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x12}, vx); }
    static Frame cmdSetOutputClusteringVY(ZervOutputNumber output, uint16_t vy, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x13}, vy); }
    static Frame cmdSetOutputTrackerEnable(ZervOutputNumber output, uint16_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x14}, enable); }
    static Frame cmdSetOutputFilter(ZervOutputNumber output, ZervOutput_filter filter, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x15}, uint16_t(filter)); }
    static Frame cmdSetOutputSignal(ZervOutputNumber output, ZervFilter_signal signal, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x16}, uint16_t(signal)); }
    static Frame cmdSetOutputAlphaFilterVelocity(ZervOutputNumber output, uint16_t alpha, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x17}, alpha); }
    static Frame cmdSetOutputAlphaFilterRange(ZervOutputNumber output, uint16_t alpha, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x18}, alpha); }
    static Frame cmdSetOutputRangeMinExt(ZervOutputNumber output, uint16_t minimum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x19}, minimum); }
    static Frame cmdSetOutputRangeMaxExt(ZervOutputNumber output, uint16_t maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, low(output), 0x1A}, maximum); }

    static Frame cmdSetEnableElevationCorrection(ZervElevation_mounting_correction correction, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x05, 0x00}, uint16_t(correction)); }
    static Frame cmdSetEnableAzimuthCorrection(ZervAzimuth_mounting_correction correction, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x05, 0x01}, uint16_t(correction)); }
    static Frame cmdSetInstallationAngleElevation(uint16_t angle, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x05, 0x02}, angle); }
    static Frame cmdSetInstallationAngleAzimuth(uint16_t angle, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x05, 0x03}, angle); }
    static Frame cmdSetInstallationHeight(uint16_t height, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x05, 0x04}, height); }
    static Frame cmdSetInstallationLateralOffset(uint16_t offset, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x05, 0x05}, offset); }
    static Frame cmdSetMountingOffsetValue(uint32_t offset, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x05, 0x06}, offset); }

    static Frame cmdSetDetectionProcessing(ZervDetection_Processing processing, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x06, 0x00}, uint16_t(processing)); }
    static Frame cmdSetThresholdAlgorithm(ZervThreshold_Algorithm algorithm, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x06, 0x01}, uint16_t(algorithm)); }
    static Frame cmdSetThresholdInterval(uint16_t interval, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x06, 0x02}, interval); }
    static Frame cmdSetPotis(uint16_t value, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x06, 0x80}, value); }
    static Frame cmdSetPoti1(uint16_t poti, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x06, 0x81}, poti); }
    static Frame cmdSetPoti2(uint16_t poti, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x06, 0x82}, poti); }
    static Frame cmdSetPoti3(uint16_t poti, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x06, 0x83}, poti); }
    static Frame cmdSetPoti4(uint16_t poti, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x06, 0x84}, poti); }

    static Frame cmdSetNFamplification(uint16_t first, uint16_t second, uint16_t third, uint16_t fourth, uint16_t fifth, uint16_t sixth,
                                      uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x00}, first, second, third, fourth, fifth, sixth); }
    static Frame cmdSetApplFrequencyBandRam(uint16_t band, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x01, 0x00}, band); }
    static Frame cmdSetApplFrequencyBandEeprom(uint16_t band, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x01, 0x01}, band); }
    static Frame cmdSetApplAmplificationRam(uint16_t amplification, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x02, 0x00}, amplification); }
    static Frame cmdSetApplAmplificationEeprom(uint16_t amplification, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x02, 0x01}, amplification); }
    static Frame cmdSetApplFrequencyRam(uint32_t frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x03, 0x00}, frequency); }
    static Frame cmdSetApplFrequencyEeprom(uint32_t frequency, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x03, 0x01}, frequency); }
    static Frame cmdSetApplLnaHiLowRam(uint8_t selector, uint8_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x04, 0x00}, selector, value); }
    static Frame cmdSetApplLnaHiLowEeprom(uint8_t selector, uint8_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x04, 0x01}, selector, value); }
    static Frame cmdSetApplLnaEnableRam(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x05, 0x00}, enable); }
    static Frame cmdSetApplLnaEnableEeprom(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x05, 0x01}, enable); }
    static Frame cmdSetApplRfeEnableRam(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x06, 0x00}, enable); }
    static Frame cmdSetApplRfeEnableEeprom(uint8_t enable, uint8_t to, uint8_t from) { return request(to, from, {0xD5, 0x07, 0x06, 0x01}, enable); }
    static Frame cmdSetTemperatureThreshold(uint8_t location, float first, float second, float third, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x07}, location, hundredths(first), hundredths(second), hundredths(third)); }
    static Frame cmdSetApplicationMode(ZervSaveLocation location, ZervApplicationMode mode, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x08}, location, mode); }
    static Frame cmdSetRangeTemperatureWarningThresholdSwitch(ZervSaveLocation location, uint8_t index, uint8_t mode, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x09}, location, index, mode); }
    static Frame cmdSetTemperatureWarningThreshold(ZervSaveLocation location, uint8_t index, float threshold, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x0A}, location, index, hundredths(threshold)); }
    static Frame cmdSetRangeWarningThreshold(ZervSaveLocation location, uint8_t index, uint32_t threshold, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x07, 0x0B}, location, index, threshold); }

    static Frame cmdSetWindowFunctionRangeDirection(uint8_t location, uint8_t window, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x00}, location, window); }
    static Frame cmdSetWindowFunctionDopplerDirection(uint8_t location, uint8_t window, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x01}, location, window); }

    static Frame cmdSetEnableWorstChannel(uint8_t location, int8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x10}, location, enable); }
    static Frame cmdSetDeltaNoiseBetweenChannel(uint8_t location, uint8_t delta, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x11}, location, delta); }

    static Frame cmdSetThresholdStationaryTargetsAlpha(uint8_t location, int16_t alpha, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x20}, location, alpha); }
    static Frame cmdSetThresholdStationaryTargetsBeta(uint8_t location, int16_t beta, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x21}, location, beta); }
    static Frame cmdSetThresholdStationaryTargetsNearRangeMargin(uint8_t location, int16_t margin, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x22}, location, margin); }
    static Frame cmdSetThresholdStationaryTargetsMainRangeMargin(uint8_t location, int16_t margin, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x23}, location, margin); }
    static Frame cmdSetThresholdStationaryTargetsLongRangeMargin(uint8_t location, int16_t margin, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x24}, location, margin); }
    static Frame cmdSetThresholdStationaryTargetsInterval(uint8_t location, uint8_t interval, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x25}, location, interval); }
    static Frame cmdSetThresholdMovingTargetsAlpha(uint8_t location, int16_t alpha, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x26}, location, alpha); }
    static Frame cmdSetThresholdMovingTargetsBeta(uint8_t location, int16_t beta, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x27}, location, beta); }
    static Frame cmdSetThresholdMovingTargetsNearRangeMargin(uint8_t location, int16_t margin, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x28}, location, margin); }
    static Frame cmdSetThresholdMovingTargetsMainRangeMargin(uint8_t location, int16_t margin, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x29}, location, margin); }
    static Frame cmdSetThresholdMovingTargetsLongRangeMargin(uint8_t location, int16_t margin, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x2A}, location, margin); }
    static Frame cmdSetThresholdMovingTargetsInterval(uint8_t location, uint8_t interval, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x2B}, location, interval); }
    static Frame cmdSetThresholdDistLongRange(uint8_t location, uint8_t distance, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x2C}, location, distance); }
    static Frame cmdSetThresholdDistNearRange(uint8_t location, uint8_t distance, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x2D}, location, distance); }
    static Frame cmdSetThresholdOffsetV0R0(uint8_t location, int16_t offset, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x2E}, location, offset); }
    static Frame cmdSetThresholdNumberOfOffsetBinsV0R0(uint8_t location, uint8_t bins, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x2F}, location, bins); }
    static Frame cmdSetThresholdMovingTargetsAlphaFilterValue(uint8_t location, int16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x30}, location, value); }
    static Frame cmdSetThresholdMovingTargetsAlphaFilterV0SideBins(uint8_t location, int16_t bins, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x31}, location, bins); }
    static Frame cmdSetThresholdMovingTargetsDetectionFilterType(uint8_t location, uint8_t type, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x32}, location, type); }

    static Frame cmdSetClusteringType(uint8_t location, uint8_t type, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x40}, location, type); }
    static Frame cmdSetClusteringThresholdOfSidelobeBins(uint8_t location, uint8_t threshold, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x41}, location, threshold); }

    static Frame cmdSetProcessingAzimuthAngleCalibrationEnable(uint8_t location, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x50}, location, enable); }
    static Frame cmdSetProcessingAzimuthAngleCalculationType(uint8_t location, uint8_t type, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x51}, location, type); }
    static Frame cmdSetProcessingRangeCalibrationEnable(uint8_t location, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x52}, location, enable); }
    static Frame cmdSetProcessingRcsCalibrationEnable(uint8_t location, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x53}, location, enable); }

    static Frame cmdSetDBFThresholdMagicIndex(uint8_t location, int16_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x60}, location, index); }
    static Frame cmdSetDBFThresholRelativeOffset(uint8_t location, int16_t offset, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x61}, location, offset); }
    static Frame cmdSetDBFThresholdMaxMagnitude(uint8_t location, int16_t magnitude, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x62}, location, magnitude); }
    static Frame cmdSetDBFThresholdMaxMagnitudeDelta(uint8_t location, int16_t delta, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x63}, location, delta); }
    static Frame cmdSetDBFThresholdMaxMagnitudeDeltaMoving(uint8_t location, int16_t delta, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x64}, location, delta); }
    static Frame cmdSetDBFThresholdMovingCorrection(uint8_t location, int16_t correction, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x65}, location, correction); }
    static Frame cmdSetDBFThresholdCodeOptimizer(uint8_t location, uint8_t optimizer, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x66}, location, optimizer); }
    static Frame cmdSetDBFThresholdAzimuthSteps(uint8_t location, uint16_t steps, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x67}, location, steps); }
    static Frame cmdSetDBFThresholdAzimuthAngleFactor(uint8_t location, int16_t factor, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x68}, location, factor); }
    static Frame cmdSetDBFThresholdAlphaCurveFitting(uint8_t location, uint32_t alpha, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x69}, location, alpha); }

    static Frame cmdSetDBFTimeClusteringClusteringType(uint8_t location, uint8_t type, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x70}, location, type); }
    static Frame cmdSetDBFTimeClusteringRelativeDistance(uint8_t location, int16_t distance, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x71}, location, distance); }
    static Frame cmdSetDBFTimeClusteringCountUntilReleaseObject(uint8_t location, uint8_t count, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x72}, location, count); }
    static Frame cmdSetDBFTimeClusteringCountUntilHoldObject(uint8_t location, uint8_t count, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x73}, location, count); }

    static Frame cmdSetTargetClusteringEnable(uint8_t location, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x80}, location, enable); }
    static Frame cmdSetTargetClusteringStaticTargetsEnable(uint8_t location, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x81}, location, enable); }
    static Frame cmdSetTargetClusteringDistinctionMovingStatic(uint8_t location, uint32_t distinction, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x82}, location, distinction); }
    static Frame cmdSetTargetClusteringRangeDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x83}, location, difference); }
    static Frame cmdSetTargetClusteringAngleDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x84}, location, difference); }
    static Frame cmdSetTargetClusteringRadialDistanceDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x85}, location, difference); }
    static Frame cmdSetTargetClusteringVelocityDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x86}, location, difference); }
    static Frame cmdSetTargetClusteringStaticRangeDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x87}, location, difference); }
    static Frame cmdSetTargetClusteringStaticAngleDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x88}, location, difference); }
    static Frame cmdSetTargetClusteringStaticRadialDistanceDifference(uint8_t location, uint16_t difference, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x89}, location, difference); }

    static Frame cmdSetInterferenceEnable(uint8_t location, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x90}, location, enable); }
    static Frame cmdSetInterferenceMagicIndex(uint8_t location, uint8_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x91}, location, index); }
    static Frame cmdSetInterferenceAlpha(uint8_t location, uint32_t alpha, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x92}, location, alpha); }
    static Frame cmdSetInterferenceOffsetStartIndex(uint8_t location, int8_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x93}, location, index); }
    static Frame cmdSetInterferenceOffsetEndIndex(uint8_t location, int8_t index, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0x94}, location, index); }

    static Frame cmdSetStopBarEnable(ZervSaveLocation location, uint8_t zone, uint8_t enable, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xA0}, location, zone, enable); }
    static Frame cmdSetStopBarRange(ZervSaveLocation location, uint8_t zone, uint16_t minimum, uint16_t maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xA1}, location, zone, minimum, maximum); }
    static Frame cmdSetStopBarAngle(ZervSaveLocation location, uint8_t zone, float minimum, float maximum, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xA2}, location, zone, tenths(minimum), tenths(maximum)); }
    static Frame cmdSetStopBarRdmThreshold(ZervSaveLocation location, uint8_t zone, float threshold, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xA3}, location, zone, tenths(threshold)); }
    static Frame cmdSetStopBarDbfRelativeOffset(ZervSaveLocation location, uint8_t zone, float offset, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xA4}, location, zone, tenths(offset)); }

    static Frame cmdSetParameterUI16(uint8_t location, ModuleEnum_u module, ParameterEnum_u parameter, uint16_t value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xB0}, location, module, parameter, value); }
    static Frame cmdSetParameterF32(uint8_t location, ModuleEnum_u module, ParameterEnum_u parameter, float value, uint8_t to, uint8_t from)
    { return request(to, from, {0xD5, 0x08, 0xB1}, location, module, parameter, value); }
    // clang-format on

private:
    static int16_t tenths(float value) { return static_cast<int16_t>(scaled(value, 10)); }
    static int16_t hundredths(float value) { return static_cast<int16_t>(scaled(value, 100)); }
};
