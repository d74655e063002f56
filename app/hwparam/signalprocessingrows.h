// The rows of the signal processing page, in the order in which the buttons for each of its groups run them.
#pragma once

#include "hwparam/parameterrow.h"

namespace tables {

inline constexpr Failure AzimuthNotRead{
    false, "Zerv_getProcessingAzimuthAngleCalibrationEnable failed. Stop Measurement before!"};
inline constexpr Failure AzimuthNotSet{false, "setting enable Calibration failed. Stop Measurement before!", nullptr,
                                       "setting enable Calibration failed"};
inline constexpr Failure WorstChannelNotRead{true, "Reading worst channel failed."};
inline constexpr Failure WorstChannelNotSet{false, "setting worst channel failed"};
inline constexpr Special Slow{false, 5000, 2000};

} // namespace tables

// clang-format off
#define SIGNAL_PROCESSING_ROWS(MIMO_ROW, ROW) \
    ROW(checkBox, signalProcessingAzimutAngleCalibrationEnable, ProcessingAzimuthAngleCalibrationEnable, AzimuthNotRead, AzimuthNotSet, SlowWrite) \
    ROW(comboBox, signalProcessingAzimuthAngleCalculationType,  ProcessingAzimuthAngleCalculationType,   Mark,           Mark) \
    ROW(checkBox, signalProcessingRangeCalibrationEnable,       ProcessingRangeCalibrationEnable,        Message,        Message,       SlowWrite) \
    ROW(checkBox, signalProcessingRcsCalibrationEnable,         ProcessingRcsCalibrationEnable,          Message,        Message,       Slow) \
    MIMO_ROW(pushButton_MIMO, comboBox,      RangeWindow,        RangeWindow_EEPROM,        WindowFunctionRangeDirection,   Mark,                Mark) \
    MIMO_ROW(pushButton_MIMO, comboBox,      DopplerWindow,      DopplerWindow_EEPROM,      WindowFunctionDopplerDirection, Mark,                Mark) \
    MIMO_ROW(pushButton_MIMO, comboBox,      EnableWorstChannel, EnableWorstChannel_EEPROM, EnableWorstChannel,             WorstChannelNotRead, WorstChannelNotSet) \
    MIMO_ROW(pushButton_MIMO, doubleSpinBox, DeltaNoise,         DeltaNoise_EEPROM,         DeltaNoiseBetweenChannel,       Mark,                Mark)
// clang-format on
