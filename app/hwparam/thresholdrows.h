// The rows of the threshold page, in the order in which the buttons for the whole page run them.
#pragma once

// clang-format off
#define THRESHOLD_ROWS(MIMO_ROW, ROW) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdDistLongRange,         ThresholdDistLongRange_EEPROM,         ThresholdDistLongRange,                    Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdDistNearRange,         ThresholdDistNearRange_EEPROM,         ThresholdDistNearRange,                    Mark, Mark) \
    MIMO_ROW(pushButtonMIMO,  doubleSpinBox, ThresholdOffsetV0R0,            ThresholdOffsetV0R0_EEPROM,            ThresholdOffsetV0R0,                       Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdOffsetBinsV0R0,        ThresholdOffsetBinsV0R0_EEPROM,        ThresholdNumberOfOffsetBinsV0R0,           Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdStaticAlpha,           ThresholdStaticAlpha_EEPROM,           ThresholdStationaryTargetsAlpha,           Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdStaticBeta,            ThresholdStaticBeta_EEPROM,            ThresholdStationaryTargetsBeta,            Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdStaticNearRangeMargin, ThresholdStaticNearRangeMargin_EEPROM, ThresholdStationaryTargetsNearRangeMargin, Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdStaticMainRangeMargin, ThresholdStaticMainRangeMargin_EEPROM, ThresholdStationaryTargetsMainRangeMargin, Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdStaticLongRangeMargin, ThresholdStaticLongRangeMargin_EEPROM, ThresholdStationaryTargetsLongRangeMargin, Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, Interval,                       Interval_EEPROM,                       ThresholdStationaryTargetsInterval,        Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdMovingAlpha,           ThresholdMovingAlpha_EEPROM,           ThresholdMovingTargetsAlpha,               Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdMovingBeta,            ThresholdMovingBeta_EEPROM,            ThresholdMovingTargetsBeta,                Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdMovingNearRangeMargin, ThresholdMovingNearRangeMargin_EEPROM, ThresholdMovingTargetsNearRangeMargin,     Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdMovingMainRangeMargin, ThresholdMovingMainRangeMargin_EEPROM, ThresholdMovingTargetsMainRangeMargin,     Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, ThresholdMovingLongRangeMargin, ThresholdMovingLongRangeMargin_EEPROM, ThresholdMovingTargetsLongRangeMargin,     Mark, Mark) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, Interval_Moving,                Interval_EEPROM_Moving,                ThresholdMovingTargetsInterval,            Mark, Mark) \
    ROW(spinBox,       MIMO_ThresholdMovingDetectionType,        ThresholdMovingTargetsDetectionFilterType,   Message, Message) \
    ROW(doubleSpinBox, MIMO_ThresholdMovingAlphaFilterValue,     ThresholdMovingTargetsAlphaFilterValue,      Message, Message) \
    ROW(doubleSpinBox, MIMO_ThresholdMovingAlphaFilterV0SideBins, ThresholdMovingTargetsAlphaFilterV0SideBins, Message, Message)
// clang-format on
