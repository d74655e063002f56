// How tracks start, live and end, cycle by cycle, seen through the tracker's state.
#include <gmock/gmock.h>

#include <cmath>

#include "bht_tracker.h"
#include "bt_handle.h"
#include "one_target.h"

using namespace testing;

namespace {

class Tracks : public Test
{
protected:
    Tracks()
    {
        tracker.init_tracker(0.1f);
        tracker.set_default_values(3423);
        tracker.get_tracker_handle(&state);
    }

    void see(const std::vector<bt_target_list_rv_t>& list)
    {
        const bt_target_list_rv_t none = {};
        ASSERT_EQ(tracker.execute_tracker(list.empty() ? &none : list.data(), static_cast<uint16_t>(list.size())),
                  BHT_OK);
    }

    // Lets something come closer at 2 m/s from 30 m on.
    void approach(int cycles, float signal = 2)
    {
        for (int i = 0; i < cycles; ++i, range -= 0.2f)
            see({one_target(range, 2, 0, signal)});
    }

    bht_tracker tracker;
    bt_handle_t* state = nullptr;
    const bt_track_slot_t& slot() const { return state->slots[0]; }
    float range = 30;
};

TEST_F(Tracks, StartFromEveryTargetLeftAndEndWithTheFirstMiss)
{
    see({one_target(10, 1, -40), one_target(20, 1, 0), one_target(30, 1, 40)});
    see({one_target(10, 1, -40), one_target(40, 1, 0)});
    // The second and the third have ended; the lowest of their slots takes the new target.
    EXPECT_EQ(state->ended_track_count, 2);
    EXPECT_EQ(state->slots[0].track_id, 0u);
    EXPECT_EQ(state->slots[0].state, BT_TRACK_SECOND);
    EXPECT_EQ(state->slots[3].track_id, 3u);
    EXPECT_EQ(state->slots[1].state, BT_TRACK_FREE);
    EXPECT_EQ(state->slots[1].track_id, 1u) << "told until the slot is used again";

    tracker.reset_tracks();
    see({one_target(10, 1, 0)});
    EXPECT_EQ(state->slots[0].track_id, 0u);
}

TEST_F(Tracks, AreConfirmedOnceTheyHaveLeftTheirStart)
{
    const struct
    {
        float signal; // above 5 for a vehicle
        uint16_t wind_filter;
        int cycle;
    } cases[] = {{2, 1, 13}, {20, 1, 18}, {2, 0, 7}};
    for (const auto& [signal, wind_filter, cycle] : cases) {
        tracker.reset_tracks();
        tracker.set_parameter_ui16(BT_PARAMETER_UI16_WIND_FILTER_ACTIVE, wind_filter);
        range = 30;
        approach(cycle - 1, signal);
        EXPECT_EQ(slot().confirmed, 0) << cycle;
        approach(1, signal);
        EXPECT_EQ(slot().confirmed, 1) << cycle;
        EXPECT_EQ(slot().confirmation_age, cycle);
    }
}

TEST_F(Tracks, EndWhenFewerThanFiveOfTwentyCyclesHadATarget)
{
    tracker.set_parameter_f32(BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED, 0);
    approach(60);
    const float before = slot().track.y;
    for (int i = 1; i <= 15; ++i) {
        see({});
        ASSERT_EQ(slot().confirmed, 1) << i;
        ASSERT_NEAR(slot().track.y, before - 0.2 * i, 0.1) << "moves on as predicted";
    }
    see({});
    EXPECT_EQ(slot().state, BT_TRACK_FREE);
}

TEST_F(Tracks, OfStoppedVehiclesAreHeldForAWhile)
{
    tracker.set_parameter_ui16(BT_PARAMETER_UI16_STOP_AND_GO_MAX_STATIC_FRAMES, 30);
    approach(60, 20);
    ASSERT_EQ(slot().class_id, BHT_CLASS_VEHICLE) << "by its signal";
    for (float velocity = 2; velocity > 0; velocity -= 0.1f, range -= 0.1f * velocity)
        see({one_target(range, velocity, 0, 20)});

    see({one_target(range, 0, 0, 20)});
    EXPECT_EQ(slot().stopped, 1);
    const float place = slot().track.y;
    for (int i = 1; i < 30; ++i) {
        see({one_target(range, 0, 0, 20)});
        ASSERT_EQ(slot().static_count, 30 - i);
        ASSERT_EQ(slot().track.y, place);
        ASSERT_EQ(slot().track.speed, 0);
    }
    see({one_target(range, 0, 0, 20)});
    EXPECT_EQ(slot().state, BT_TRACK_FREE);
}

TEST_F(Tracks, OutliveTheirCounters)
{
    for (int i = 0; i < 65600; ++i) {
        const double phase = i * 0.01; // to and fro within ten metres, twice a minute
        see({one_target(static_cast<float>(25 - 10 * std::sin(phase)), static_cast<float>(1 + std::cos(phase)), 0)});
    }
    EXPECT_EQ(slot().track_id, 0u);
    EXPECT_EQ(slot().age, 65535);
    EXPECT_EQ(slot().assignments, 65535);
    EXPECT_TRUE(std::isfinite(slot().velocity_mean));
    EXPECT_GT(slot().velocity_mean, 0);
    for (int i = 0; i < 16; ++i)
        see({});
    EXPECT_EQ(slot().state, BT_TRACK_FREE);
}

TEST_F(Tracks, TakeOnlyExactHitsThroughAGateOfZero)
{
    tracker.set_parameter_f32(BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN, 0);
    tracker.set_parameter_f32(BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX, 0);
    see({one_target(20, 1, 0)});
    see({one_target(20, 1, 0)});
    EXPECT_EQ(slot().state, BT_TRACK_SECOND);
    see({one_target(20, 1.25f, 0)});
    EXPECT_EQ(slot().state, BT_TRACK_FREE);
}

TEST_F(Tracks, OfModel3417NeedAStrongSignal)
{
    for (const auto& [signal, confirmed] : {std::pair{50.0f, 0}, {51.0f, 1}}) {
        tracker.init_tracker(0.1f);
        tracker.set_default_values(3417);
        // Two objects: that one of them is too weak must not keep the other waiting.
        for (int i = 0; i < 30; ++i)
            see({one_target(30 - 0.2f * i, 2, -30, signal), one_target(30 - 0.2f * i, 2, 30, 60)});
        EXPECT_EQ(std::count_if(std::begin(state->slots), std::end(state->slots),
                                [](const bt_track_slot_t& slot) { return slot.confirmed; }),
                  1 + confirmed);
    }
}

} // namespace
