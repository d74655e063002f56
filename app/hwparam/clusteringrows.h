// The rows of the clustering page, in the order in which the buttons for each of its groups run them.
#pragma once

#include "hwparam/parameterrow.h"

namespace tables {

// This is the write failure of its row, the last argument that ROW hands to addRow(); reading the
// same row uses Mark. It has a text of its own for "n.a.", because that item carries no value
// which could be sent. The two other items do: initComboBoxes() fills the box with first 1 and
// step -1, so On stands for 1 and Off for 0.
inline constexpr Failure ClusteringNotSet{true, "Setting TargetClusteringEnable-{switch} failed.",
                                          "cannot set TargetClusteringEnable to n.a. chose On or Off."};
// It differs from ClusteringNotSet in the parameter that its texts name. A new switch row with an
// "n.a." item needs such a pair of texts too.
inline constexpr Failure StaticNotSet{true, "Setting TargetClusteringStaticTargetsEnable-{switch} failed.",
                                      "cannot set TargetClusteringStaticTargetsEnable to n.a. chose On or Off."};
// addRow() divides the steps of a parameter by the unit of its Special. With a unit of 100, a
// parameter of 1000 steps gets 10 steps in its field, so the user sees and types percent while the
// sensor keeps its own scale.
inline constexpr Special Percent{false, 1000, 1000, 100};

} // namespace tables

// clang-format off
#define CLUSTERING_ROWS(ROW) \
    ROW(comboBox,      timeClusteringType,                            DBFTimeClusteringClusteringType,                Mark, Mark) \
    ROW(doubleSpinBox, timeClusteringRelativeDistance,                DBFTimeClusteringRelativeDistance,              Mark, Mark, Percent) \
    ROW(doubleSpinBox, timeClusteringCountUntilReleaseObject,         DBFTimeClusteringCountUntilReleaseObject,       Mark, Mark) \
    ROW(doubleSpinBox, timeClusteringCountUntilHoldObject,            DBFTimeClusteringCountUntilHoldObject,          Mark, Mark) \
    ROW(comboBox,      targetClusteringEnable,                        TargetClusteringEnable,                         Mark, ClusteringNotSet) \
    ROW(comboBox,      targetClusteringStaticTargetEnable,            TargetClusteringStaticTargetsEnable,            Mark, StaticNotSet) \
    ROW(doubleSpinBox, targetClusteringDistinctionMovingStatic,       TargetClusteringDistinctionMovingStatic,        Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringRangeDifference,               TargetClusteringRangeDifference,                Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringAngleDifference,               TargetClusteringAngleDifference,                Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringRadialDistanceDifference,      TargetClusteringRadialDistanceDifference,       Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringVelocityDifference,            TargetClusteringVelocityDifference,             Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringStaticRangeDifference,         TargetClusteringStaticRangeDifference,          Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringStaticAngleDifference,         TargetClusteringStaticAngleDifference,          Mark, Mark) \
    ROW(doubleSpinBox, targetClusteringStaticRadialDistanceDifference, TargetClusteringStaticRadialDistanceDifference, Mark, Mark)
// clang-format on
