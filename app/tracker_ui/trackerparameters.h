// The parameters of the tracker that people may change, one line each, and the widgets that show them.
#pragma once

#include "bht.h"

// One row of the table below. It ties a widget to a parameter by two texts and one identifier, all
// known at compile time, so the table needs no setup before its first use. The rows are filled by
// position: whoever reorders these members must reorder the braces in PARAMETER as well, because
// the first two have the same type and would change places without an error. The texts are string
// literals and live as long as the program, so nobody has to free or copy them.
struct TrackerParameter
{
    // The widget's name as text. The compiler doesn't compare it with any real widget, so a
    // misspelt or renamed one still builds; a change of name must be made on both sides. In the
    // rows below, names that begin with doubleSpinBox go with F32 parameters, and those with
    // spinBox, checkBox or groupBox go with UI16 ones, save spinBox_predictionCount, whose
    // parameter is SI16.
    const char* widget;
    // The identifier's own spelling, for places that need a text instead of a number. It comes
    // from the same macro argument as id, so the two can't drift apart. Renaming the identifier
    // changes this text too, which matters wherever the text has been stored. Compare it by its
    // characters, not by its address, since equal literals need not share one.
    const char* name;
    // The value that the spelling in name stands for. A misspelt identifier stops the build here,
    // unlike a misspelt widget. Nothing in the table rejects the same identifier in two rows, so
    // look for it before adding one.
    bt_parameter_t id;
};

// Writes each name once and makes both the text and the value of it.
// PARAMETER(doubleSpinBox_CycleTime, BT_PARAMETER_F32_CYCLE_TIME) becomes the texts
// "doubleSpinBox_CycleTime" and "BT_PARAMETER_F32_CYCLE_TIME", followed by the bare identifier
// BT_PARAMETER_F32_CYCLE_TIME. The widget is turned into text and used in no other way, so it
// needs no declaration. The macro is undefined after the table, to keep so common a word out of
// the files that include this one.
#define PARAMETER(widget, name)                                                                                        \
    {                                                                                                                  \
#widget, #name, name                                                                                           \
    }

// A value stands before the one that is its limit.
// clang-format off
constexpr TrackerParameter TrackerParameters[] = {
    PARAMETER(doubleSpinBox_CycleTime, BT_PARAMETER_F32_CYCLE_TIME),
    PARAMETER(doubleSpinBox_InstallationHeight, BT_PARAMETER_F32_INSTALLATION_HEIGHT),
    PARAMETER(checkBox_AngleCorrection, BT_PARAMETER_UI16_USE_ANGLE_CORRECTION),
    PARAMETER(doubleSpinBox_InstallationPitchAngle, BT_PARAMETER_F32_INSTALLATION_PITCH_ANGLE),
    PARAMETER(checkBox_TargetListCheck, BT_PARAMETER_UI16_TARGET_LIST_CHECKSUM_ACTIVE),
    PARAMETER(doubleSpinBox_limitAngleMin, BT_PARAMETER_F32_TARGET_LIMIT_ANGLE_MIN),
    PARAMETER(doubleSpinBox_limitAngleMax, BT_PARAMETER_F32_TARGET_LIMIT_ANGLE_MAX),
    PARAMETER(doubleSpinBox_limitRangeMin, BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MIN),
    PARAMETER(doubleSpinBox_limitRangeMax, BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MAX),
    PARAMETER(doubleSpinBox_limitVelocityMin, BT_PARAMETER_F32_TARGET_LIMIT_VELOCITY_RADIAL_MIN),
    PARAMETER(doubleSpinBox_limitVelocityMax, BT_PARAMETER_F32_TARGET_LIMIT_VELOCITY_RADIAL_MAX),
    PARAMETER(groupBox_WindFilter, BT_PARAMETER_UI16_WIND_FILTER_ACTIVE),
    PARAMETER(doubleSpinBox_windFilterDistance, BT_PARAMETER_F32_WIND_FILTER_DISTANCE),
    PARAMETER(doubleSpinBox_gatesDistanceMin, BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MIN),
    PARAMETER(doubleSpinBox_gatesDistanceMinDist, BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MIN_DIST),
    PARAMETER(doubleSpinBox_gatesDistanceMax, BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MAX),
    PARAMETER(doubleSpinBox_gatesDistanceMaxDist, BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MAX_DIST),
    PARAMETER(doubleSpinBox_gatesVelocityRadialMin, BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN),
    PARAMETER(doubleSpinBox_gatesVelocityRadialMinDist, BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN_DIST),
    PARAMETER(doubleSpinBox_gatesVelocityRadialMax, BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX),
    PARAMETER(doubleSpinBox_gatesVelocityRadialMaxDist, BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX_DIST),
    PARAMETER(spinBox_MinNumberTargets, BT_PARAMETER_UI16_CLUSTERING_DB_SCAN_MIN_NUMBER_TARGETS),
    PARAMETER(doubleSpinBox_clusteringEpsilonDistanceMinDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN),
    PARAMETER(doubleSpinBox_clusteringEpsilonDistanceMinDistDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN_DIST),
    PARAMETER(doubleSpinBox_clusteringEpsilonDistanceMaxDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX),
    PARAMETER(doubleSpinBox_clusteringEpsilonDistanceMaxDistDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX_DIST),
    PARAMETER(doubleSpinBox_clusteringEpsilonVelocityMinDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MIN),
    PARAMETER(doubleSpinBox_clusteringEpsilonVelocityMinDistDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MIN_DIST),
    PARAMETER(doubleSpinBox_clusteringEpsilonVelocityMaxDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MAX),
    PARAMETER(doubleSpinBox_clusteringEpsilonVelocityMaxDistDbScan, BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_VEL_MAX_DIST),
    PARAMETER(spinBox_PlausibilisationMaxAssignments, BT_PARAMETER_UI16_PLAUSIBILISATION_MAX_ASSIGNMENTS),
    PARAMETER(spinBox_initializationCount, BT_PARAMETER_UI16_INITIALISATION_COUNT),
    PARAMETER(groupBox_NMinitialization, BT_PARAMETER_UI16_NM_INITIALIZATION_ACTIVE),
    PARAMETER(spinBox_ReleaseNMin, BT_PARAMETER_UI16_RELEASE_N_MIN),
    PARAMETER(doubleSpinBox_ReleaseNMinDist, BT_PARAMETER_F32_RELEASE_N_MIN_DIST),
    PARAMETER(spinBox_ReleaseNMax, BT_PARAMETER_UI16_RELEASE_N_MAX),
    PARAMETER(doubleSpinBox_ReleaseNMaxDist, BT_PARAMETER_F32_RELEASE_N_MAX_DIST),
    PARAMETER(spinBox_ReleaseMMin, BT_PARAMETER_UI16_RELEASE_M_MIN),
    PARAMETER(doubleSpinBox_ReleaseMMinDist, BT_PARAMETER_F32_RELEASE_M_MIN_DIST),
    PARAMETER(spinBox_ReleaseMMax, BT_PARAMETER_UI16_RELEASE_M_MAX),
    PARAMETER(doubleSpinBox_ReleaseMMaxDist, BT_PARAMETER_F32_RELEASE_M_MAX_DIST),
    PARAMETER(spinBox_predictionCountDecrement, BT_PARAMETER_UI16_PREDICTION_COUNT_DECREMENT),
    PARAMETER(spinBox_predictionCount, BT_PARAMETER_SI16_PREDICTION_COUNT),
    PARAMETER(groupBox_NMtermination, BT_PARAMETER_UI16_NM_TERMINATION_ACTIVE),
    PARAMETER(spinBox_TerminationNMin, BT_PARAMETER_UI16_TERMINATION_N_MIN),
    PARAMETER(doubleSpinBox_TerminationNMinDist, BT_PARAMETER_F32_TERMINATION_N_MIN_DIST),
    PARAMETER(spinBox_TerminationNMax, BT_PARAMETER_UI16_TERMINATION_N_MAX),
    PARAMETER(doubleSpinBox_TerminationNMaxDist, BT_PARAMETER_F32_TERMINATION_N_MAX_DIST),
    PARAMETER(spinBox_TerminationMMin, BT_PARAMETER_UI16_TERMINATION_M_MIN),
    PARAMETER(doubleSpinBox_TerminationMMinDist, BT_PARAMETER_F32_TERMINATION_M_MIN_DIST),
    PARAMETER(spinBox_TerminationMMax, BT_PARAMETER_UI16_TERMINATION_M_MAX),
    PARAMETER(doubleSpinBox_TerminationMMaxDist, BT_PARAMETER_F32_TERMINATION_M_MAX_DIST),
    PARAMETER(doubleSpinBox_PlausibilisationMaxDistance, BT_PARAMETER_F32_PLAUSIBILISATION_DISTANCE_MAX),
    PARAMETER(doubleSpinBox_PlausibilisationMaxDirection, BT_PARAMETER_F32_PLAUSIBILISATION_DIRECTION_MAX),
    PARAMETER(doubleSpinBox_PlausibilisationMaxVelocity, BT_PARAMETER_F32_PLAUSIBILISATION_VELOCITY_MAX),
    PARAMETER(doubleSpinBox_PlausibilisationRadialVelocityDiff, BT_PARAMETER_F32_PLAUSIBILISATION_RADIAL_VELOCITY_DIFF),
    PARAMETER(spinBox_StopAndGoMinAgeCounter, BT_PARAMETER_UI16_STOP_AND_GO_MIN_AGE_COUNTER),
    PARAMETER(spinBox_StopAndGoMaxStaticFrames, BT_PARAMETER_UI16_STOP_AND_GO_MAX_STATIC_FRAMES),
    PARAMETER(doubleSpinBox_StopAndGoWindowSize, BT_PARAMETER_F32_STOP_AND_GO_WINDOW_SIZE),
    PARAMETER(doubleSpinBox_StopAndGoMinDistanceCovered, BT_PARAMETER_F32_STOP_AND_GO_MIN_DISTANCE_COVERED),
    PARAMETER(doubleSpinBox_StopAndGoMinActivationSpeed, BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED),
    PARAMETER(doubleSpinBox_StopAndGoExclusionRange, BT_PARAMETER_F32_STOP_AND_GO_EXCLUSION_RANGE),
};
// clang-format on
#undef PARAMETER
