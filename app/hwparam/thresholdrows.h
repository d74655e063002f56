// The rows of the threshold page, in the order in which the buttons for the whole page run them.
//
//     MIMO_ROW(prefix of the buttons, name in the widgets, and for the EEPROM, words in the serial API, steps)
//     ROW(name in the widgets, words in the serial API, kind of field, steps, failure shown after reading, and writing)
//
// The sensor counts so many steps in each unit shown. Rows of the first kind show -1 after a failure.
#pragma once

// clang-format off
#define THRESHOLD_ROWS(MIMO_ROW, ROW) \
    MIMO_ROW(pushButton_MIMO, ThresholdDistLongRange,           ThresholdDistLongRange_EEPROM,           ThresholdDistLongRange,                         1) \
    MIMO_ROW(pushButton_MIMO, ThresholdDistNearRange,           ThresholdDistNearRange_EEPROM,           ThresholdDistNearRange,                         1) \
    MIMO_ROW(pushButtonMIMO,  ThresholdOffsetV0R0,              ThresholdOffsetV0R0_EEPROM,              ThresholdOffsetV0R0,                           10) \
    MIMO_ROW(pushButton_MIMO, ThresholdOffsetBinsV0R0,          ThresholdOffsetBinsV0R0_EEPROM,          ThresholdNumberOfOffsetBinsV0R0,                1) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticAlpha,             ThresholdStaticAlpha_EEPROM,             ThresholdStationaryTargetsAlpha,               10) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticBeta,              ThresholdStaticBeta_EEPROM,              ThresholdStationaryTargetsBeta,                10) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticNearRangeMargin,   ThresholdStaticNearRangeMargin_EEPROM,   ThresholdStationaryTargetsNearRangeMargin,     10) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticMainRangeMargin,   ThresholdStaticMainRangeMargin_EEPROM,   ThresholdStationaryTargetsMainRangeMargin,     10) \
    MIMO_ROW(pushButton_MIMO, ThresholdStaticLongRangeMargin,   ThresholdStaticLongRangeMargin_EEPROM,   ThresholdStationaryTargetsLongRangeMargin,     10) \
    MIMO_ROW(pushButton_MIMO, Interval,                         Interval_EEPROM,                         ThresholdStationaryTargetsInterval,             1) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingAlpha,             ThresholdMovingAlpha_EEPROM,             ThresholdMovingTargetsAlpha,                   10) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingBeta,              ThresholdMovingBeta_EEPROM,              ThresholdMovingTargetsBeta,                    10) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingNearRangeMargin,   ThresholdMovingNearRangeMargin_EEPROM,   ThresholdMovingTargetsNearRangeMargin,         10) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingMainRangeMargin,   ThresholdMovingMainRangeMargin_EEPROM,   ThresholdMovingTargetsMainRangeMargin,         10) \
    MIMO_ROW(pushButton_MIMO, ThresholdMovingLongRangeMargin,   ThresholdMovingLongRangeMargin_EEPROM,   ThresholdMovingTargetsLongRangeMargin,         10) \
    MIMO_ROW(pushButton_MIMO, Interval_Moving,                  Interval_EEPROM_Moving,                  ThresholdMovingTargetsInterval,                 1) \
    ROW(MIMO_ThresholdMovingDetectionType,         ThresholdMovingTargetsDetectionFilterType,   spinBox,          1, Message, Message) \
    ROW(MIMO_ThresholdMovingAlphaFilterValue,      ThresholdMovingTargetsAlphaFilterValue,      doubleSpinBox, 1000, Message, Message) \
    ROW(MIMO_ThresholdMovingAlphaFilterV0SideBins, ThresholdMovingTargetsAlphaFilterV0SideBins, doubleSpinBox, 1000, Message, Message)
// clang-format on
