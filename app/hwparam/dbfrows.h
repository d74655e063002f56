// The rows of the page for the digital beam forming, in the order in which the buttons for the whole page run them.
#pragma once

#include "hwparam/parameterrow.h"

namespace tables {

// The {name} in the text lets several rows share one Failure. As the first of the two failures in
// a row, it serves reading.
inline constexpr Failure NotRead{false, "Could not read {name}"};
// The counterpart for writing. The rows marked ReadOnly have Silent in this place instead, since
// addRow() disables both of their write buttons and there is no write from them to report.
inline constexpr Failure NotSet{false, "Could not set {name}"};
// A fixed text without {name}, used by the last row alone and just for reading; writing that row
// reports through NotSet like the others.
inline constexpr Failure AlphaNotRead{false, "Could not read dbfThresholAlphaCurveFitting"};

} // namespace tables

// clang-format off
#define DBF_ROWS(ROW) \
    ROW(doubleSpinBox, dbfThresholdCodeOptimizer,           DBFThresholdCodeOptimizer,           NotRead,      NotSet) \
    ROW(doubleSpinBox, dbfThresholdAzimuthSteps,            DBFThresholdAzimuthSteps,            NotRead,      Silent, ReadOnly) \
    ROW(doubleSpinBox, dbfThresholdMagicIndex,              DBFThresholdMagicIndex,              Mark,         Mark) \
    ROW(doubleSpinBox, dbfThresholdRelativeOffset,          DBFThresholdRelativeOffset,          Mark,         Mark) \
    ROW(doubleSpinBox, dbfThresholdMaxMagnitude,            DBFThresholdMaxMagnitude,            Mark,         Mark) \
    ROW(doubleSpinBox, dbfThresholdAzimuthFactor,           DBFThresholdAzimuthAngleFactor,      NotRead,      Silent, ReadOnly) \
    ROW(doubleSpinBox, dbfThresholdMaxMagnitudeDelta,       DBFThresholdMaxMagnitudeDelta,       Mark,         Mark) \
    ROW(doubleSpinBox, dbfThresholdMaxMagnitudeDeltaMoving, DBFThresholdMaxMagnitudeDeltaMoving, NotRead,      NotSet) \
    ROW(doubleSpinBox, dbfThresholdMovingCorrection,        DBFThresholdMovingCorrection,        NotRead,      Silent, ReadOnly) \
    ROW(doubleSpinBox, dbfThresholdAlphaCurveFitting,       DBFThresholdAlphaCurveFitting,       AlphaNotRead, NotSet)
// clang-format on
