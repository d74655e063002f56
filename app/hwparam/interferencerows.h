// The rows of the interference page, in the order in which the buttons for the whole page run them.
#pragma once

#include "hwparam/parameterrow.h"

// clang-format off
#define INTERFERENCE_ROWS(ROW) \
    ROW(spinBox,       interferenceEnable,           InterferenceEnable,           Silent, Mark) \
    ROW(spinBox,       interferenceMagicIndex,       InterferenceMagicIndex,       Silent, Mark) \
    ROW(doubleSpinBox, interferenceAlpha,            InterferenceAlpha,            Silent, Mark) \
    ROW(spinBox,       interferenceOffsetStartIndex, InterferenceOffsetStartIndex, Silent, Mark) \
    ROW(spinBox,       interferenceOffsetStopIndex,  InterferenceOffsetEndIndex,   Silent, Mark)
// clang-format on
