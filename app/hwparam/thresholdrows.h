// The rows of the threshold page, in the order in which the buttons for the whole page run them.
//
//     MIMO_ROW(prefix of the buttons, name in the widgets, and for the EEPROM, parameter)
//     ROW(name in the widgets, parameter, kind of field, failure shown after reading, and writing)
//
// Rows of the first kind show -1 after a failure.
#pragma once

// clang-format off
#define THRESHOLD_ROWS(MIMO_ROW, ROW) \
    MIMO_ROW(pushButton_MIMO, ThresholdDistLongRange,           ThresholdDistLongRange_EEPROM,           ThresholdDistLongRange) \
    MIMO_ROW(pushButton_MIMO, ThresholdDistNearRange,           ThresholdDistNearRange_EEPROM,           ThresholdDistNearRange) \
    MIMO_ROW(pushButtonMIMO,  ThresholdOffsetV0R0,              ThresholdOffsetV0R0_EEPROM,              ThresholdOffsetV0R0) \
    MIMO_ROW(pushButton_MIMO, ThresholdOffsetBinsV0R0,          ThresholdOffsetBinsV0R0_EEPROM,          ThresholdNumberOfOffsetBinsV0R0) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticAlpha,             ThresholdStaticAlpha_EEPROM,             ThresholdStationaryTargetsAlpha) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticBeta,              ThresholdStaticBeta_EEPROM,              ThresholdStationaryTargetsBeta) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticNearRangeMargin,   ThresholdStaticNearRangeMargin_EEPROM,   ThresholdStationaryTargetsNearRangeMargin) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticMainRangeMargin,   ThresholdStaticMainRangeMargin_EEPROM,   ThresholdStationaryTargetsMainRangeMargin) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticLongRangeMargin,   ThresholdStaticLongRangeMargin_EEPROM,   ThresholdStationaryTargetsLongRangeMargin) \
    MIMO_ROW(pushButton_MIMO, Interval,                         Interval_EEPROM,                         ThresholdStationaryTargetsInterval) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingAlpha,             ThresholdMovingAlpha_EEPROM,             ThresholdMovingTargetsAlpha) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingBeta,              ThresholdMovingBeta_EEPROM,              ThresholdMovingTargetsBeta) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingNearRangeMargin,   ThresholdMovingNearRangeMargin_EEPROM,   ThresholdMovingTargetsNearRangeMargin) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingMainRangeMargin,   ThresholdMovingMainRangeMargin_EEPROM,   ThresholdMovingTargetsMainRangeMargin) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingLongRangeMargin,   ThresholdMovingLongRangeMargin_EEPROM,   ThresholdMovingTargetsLongRangeMargin) \
    MIMO_ROW(pushButton_MIMO, Interval_Moving,                  Interval_EEPROM_Moving,                  ThresholdMovingTargetsInterval) \
    ROW(MIMO_ThresholdMovingDetectionType,         ThresholdMovingTargetsDetectionFilterType,   spinBox,       Message, Message) \
    ROW(MIMO_ThresholdMovingAlphaFilterValue,      ThresholdMovingTargetsAlphaFilterValue,      doubleSpinBox, Message, Message) \
    ROW(MIMO_ThresholdMovingAlphaFilterV0SideBins, ThresholdMovingTargetsAlphaFilterV0SideBins, doubleSpinBox, Message, Message)
// clang-format on
