/*
 * Sets parameters of the tracker and reads them back, to pin down which values are accepted, what
 * is stored and what a change leaves alone. Every test gets a freshly initialised tracker with its
 * default values. Inside a test the cases build on each other, because some limits depend on the
 * present value of another parameter, so their order matters. What the getters do not give is read
 * through the handle.
 */
#include <gtest/gtest.h>

#include <cmath>

#include "bht_tracker.h"
#include "bt_handle.h"
#include "one_target.h"

namespace {

class Parameters : public testing::Test
{
protected:
    Parameters() { tracker.init_tracker(0.1f); }

    float f32(bt_parameter_t id)
    {
        // If the read fails, this stays NaN, which equals nothing, so the caller's comparison
        // fails too.
        float value = NAN;
        EXPECT_EQ(tracker.get_parameter_f32(id, &value), BHT_OK) << id;
        return value;
    }

    int ui16(bt_parameter_t id)
    {
        uint16_t value = 0;
        EXPECT_EQ(tracker.get_parameter_ui16(id, &value), BHT_OK) << id;
        return value;
    }

    bht_tracker tracker;
};

TEST_F(Parameters, KeepToTheirLimits)
{
    const struct
    {
        bt_parameter_t id;
        float value;
        bool accepted;
    } cases[] = {
        {BT_PARAMETER_F32_CYCLE_TIME, 0.001f, true},
        {BT_PARAMETER_F32_CYCLE_TIME, 1.01f, false},
        {BT_PARAMETER_F32_INSTALLATION_HEIGHT, 99.1f, false},
        {BT_PARAMETER_F32_INSTALLATION_HEIGHT, NAN, false},
        {BT_PARAMETER_F32_TARGET_LIMIT_ANGLE_MIN, 1, false},
        {BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED, 99, false},
        {BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED, 98.9f, true},
        {BT_PARAMETER_F32_PLAUSIBILISATION_DIRECTION_MAX, 135, true},
        // A distance may not pass its partner.
        {BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN_DIST, 51, false},
        {BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX_DIST, 60, true},
        {BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN_DIST, 51, true},
        {BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX_DIST, 2, false},
        // This one alone has no lower limit.
        {BT_PARAMETER_F32_RELEASE_N_MIN_DIST, -5, true},
        {BT_PARAMETER_F32_RELEASE_M_MIN_DIST, -5, false},
        // Not a parameter of this type, or none at all.
        {BT_PARAMETER_UI16_INITIALISATION_COUNT, 5, false},
        {516, 1, false},
    };
    // The cases share one tracker, and their order counts. A minimum distance of 51 is refused at
    // first, and accepted once the maximum has been raised to 60.
    for (const auto& [id, value, accepted] : cases) {
        float before = NAN, after = NAN;
        tracker.get_parameter_f32(id, &before);
        EXPECT_EQ(tracker.set_parameter_f32(id, value), accepted ? BHT_OK : BHT_REFUSED) << id << " " << value;
        tracker.get_parameter_f32(id, &after);
        // The id cannot be read as a float, so there is no earlier value to compare with. The
        // refusal itself has been checked.
        if (std::isnan(before)) continue;
        // A refused value must leave the old one in place, not a clipped one.
        EXPECT_FLOAT_EQ(after, accepted ? value : before) << id;
    }
}

TEST_F(Parameters, CountsKeepToTheirLimitsAndToEachOther)
{
    const struct
    {
        bt_parameter_t id;
        uint16_t value;
        bool accepted;
        // What is read afterwards, which can differ from an accepted value: the checksum switch
        // takes a 2 but stores 0, while the angle correction keeps its 2.
        uint16_t stored;
    } cases[] = {
        {BT_PARAMETER_UI16_TARGET_LIST_CHECKSUM_ACTIVE, 1, true, 1},
        {BT_PARAMETER_UI16_TARGET_LIST_CHECKSUM_ACTIVE, 2, true, 0},
        {BT_PARAMETER_UI16_USE_ANGLE_CORRECTION, 2, true, 2},
        {BT_PARAMETER_UI16_INITIALISATION_COUNT, 3, false, 6},
        {BT_PARAMETER_UI16_PREDICTION_COUNT_DECREMENT, 25, false, 2},
        {BT_PARAMETER_UI16_PLAUSIBILISATION_MAX_ASSIGNMENTS, 5, false, 90},
        {BT_PARAMETER_UI16_PLAUSIBILISATION_MAX_ASSIGNMENTS, 6, true, 6},
        {BT_PARAMETER_UI16_STOP_AND_GO_MAX_STATIC_FRAMES, 65535, true, 65535},
        // N of M: the M of 8 at three metres must hold every N.
        {BT_PARAMETER_UI16_RELEASE_N_MIN, 9, false, 6},
        {BT_PARAMETER_UI16_RELEASE_N_MIN, 8, true, 8},
        {BT_PARAMETER_UI16_RELEASE_M_MIN, 7, false, 8},
        {BT_PARAMETER_UI16_TERMINATION_M_MAX, 5, false, 10},
    };
    // Again the order counts. An N of 9 does not fit into the M of 8, but 8 does, and from then on
    // M cannot go down to 7.
    for (const auto& [id, value, accepted, stored] : cases) {
        EXPECT_EQ(tracker.set_parameter_ui16(id, value), accepted ? BHT_OK : BHT_REFUSED) << id << " " << value;
        EXPECT_EQ(ui16(id), stored) << id;
    }
    uint16_t value;
    EXPECT_EQ(tracker.get_parameter_ui16(BT_PARAMETER_UI16_SENSOR_TYPE, &value), BHT_REFUSED);
    EXPECT_EQ(tracker.set_parameter_si16(BT_PARAMETER_SI16_PREDICTION_COUNT, -1), BHT_REFUSED);
    EXPECT_EQ(tracker.set_parameter_si16(BT_PARAMETER_SI16_PREDICTION_COUNT, 30), BHT_OK);
    // The same 25 was refused above. It is accepted now that the prediction count has been raised
    // to 30, so the larger value has to be set first.
    EXPECT_EQ(tracker.set_parameter_ui16(BT_PARAMETER_UI16_PREDICTION_COUNT_DECREMENT, 25), BHT_OK);
}

TEST_F(Parameters, ADefaultSetReplacesAnyOtherAsAWhole)
{
    const struct
    {
        // The set for 3417 comes both before and after another one, so a value left over from 3437
        // would show. The unknown model 1234 gets the set of 3423 and is stored under that number.
        uint32_t model;
        float range;
        int release_n;
        uint16_t sensor_type;
    } cases[] = {{3417, 65, 20, 3417}, {3437, 220, 7, 3437}, {3417, 65, 20, 3417}, {1234, 65, 7, 3423}};
    bt_handle_t* handle;
    tracker.get_tracker_handle(&handle);
    tracker.set_installation_height(4);
    for (const auto& [model, range, release_n, sensor_type] : cases) {
        ASSERT_EQ(tracker.set_default_values(model), BHT_OK) << model;
        EXPECT_EQ(f32(BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MAX), range);
        EXPECT_EQ(ui16(BT_PARAMETER_UI16_RELEASE_N_MIN), release_n);
        // Read through the handle, because the getter refuses this parameter.
        EXPECT_EQ(handle->parameters.sensor_type, sensor_type);
    }
    // The height describes the installation and not the model, so it outlives all four changes.
    EXPECT_EQ(f32(BT_PARAMETER_F32_INSTALLATION_HEIGHT), 4);
}

TEST_F(Parameters, TheResetKeepsCycleTimeZonesAndTracks)
{
    const bt_target_list_rv_t target = one_target(10, 1, 0);
    // The triangle lies far from the target at a range of 10, so the zone does not keep the track
    // from starting.
    const bt_ignore_zone_t zone = {1, 3, 0, 0, 0, 0, {{50, 50}, {51, 50}, {50, 51}}};
    tracker.set_ignore_zones(&zone, 1);
    tracker.execute_tracker(&target, 1);
    tracker.set_parameter_f32(BT_PARAMETER_F32_CYCLE_TIME, 0.05f);
    tracker.set_parameter_si16(BT_PARAMETER_SI16_INTERFERENCE_FILTER_ACTIVE, 1);
    // Moves the range limit to 220, so that the reset below has something to undo.
    tracker.set_default_values(3437);

    // Writing 1 is what triggers the reset. A 0 is refused and changes nothing, as the 220 shows.
    EXPECT_EQ(tracker.set_parameter_ui16(BT_PARAMETER_UI16_RESET_PARAMETERS, 0), BHT_REFUSED);
    EXPECT_EQ(f32(BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MAX), 220);
    EXPECT_EQ(tracker.set_parameter_ui16(BT_PARAMETER_UI16_RESET_PARAMETERS, 1), BHT_OK);
    // The reset goes back to the limit of 65 and not to the values of the model chosen last.
    EXPECT_EQ(f32(BT_PARAMETER_F32_TARGET_LIMIT_RANGE_MAX), 65);
    EXPECT_EQ(f32(BT_PARAMETER_F32_CYCLE_TIME), 0.05f);
    bt_handle_t* handle;
    tracker.get_tracker_handle(&handle);
    EXPECT_EQ(handle->ignore_zones[0].active, 1);
    EXPECT_EQ(handle->interference_filter_active, 1);
    EXPECT_EQ(handle->track_slots[0].state, BT_TRACK_NEW);
    // The track began with a cycle time of 0.1, so the change to 0.05 has reached the filter of a
    // track that already existed, and the reset has kept it.
    EXPECT_EQ(handle->track_slots[0].position_filter.F[0][2], 0.05f);

    // Here the value is the index of the zone to clear. There are ten, so 9 is the last and 10 is
    // refused.
    EXPECT_EQ(tracker.set_parameter_ui16(BT_PARAMETER_UI16_CLEAR_IGNORE_ZONE, 10), BHT_REFUSED);
    EXPECT_EQ(tracker.set_parameter_ui16(BT_PARAMETER_UI16_CLEAR_IGNORE_ZONE, 0), BHT_OK);
    EXPECT_EQ(handle->ignore_zones[0].active, 0);
}

} // namespace
