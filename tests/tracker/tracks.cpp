// How tracks start, live and end, cycle by cycle, seen through the tracker's state.
#include <gmock/gmock.h>

#include <algorithm>
#include <cmath>
#include <cstring>

#include "bht_tracker.h"
#include "bt_handle.h"
#include "one_target.h"

using namespace testing;

namespace {

// Most tests follow one object, whose track lies in the first slot after a reset. Since
// reset_tracks() does not touch `range`, a test that starts again has to set it back.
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
        ASSERT_EQ(tracker.execute_tracker(list.data(), static_cast<uint16_t>(list.size())), BHT_OK);
    }

    // Lets something come closer at 2 m/s from 30 m on.
    void approach(int cycles, float signal = 2)
    {
        // The step comes after the cycle, so `range` is afterwards where the next target would be:
        // 40 cycles from 30 m on lead to 22 m.
        for (int i = 0; i < cycles; ++i, range -= 0.2f)
            see({one_target(range, 2, 0, signal)});
    }

    // With both limits at zero, only targets that coincide are neighbours, so each separate one
    // stands for itself.
    void form_no_clusters()
    {
        tracker.set_parameter_f32(BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MIN, 0);
        tracker.set_parameter_f32(BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX, 0);
    }

    // Looks through all slots, as tracks that ended may leave gaps between those that live.
    int confirmed() const
    {
        return static_cast<int>(std::count_if(std::begin(state->track_slots), std::end(state->track_slots),
                                              [](const bt_track_slot_t& slot) { return slot.confirmed; }));
    }

    bht_tracker tracker;
    bt_handle_t* state = nullptr;
    const bt_track_slot_t& slot() const { return state->track_slots[0]; }
    float range = 30;
};

TEST_F(Tracks, StartFromEveryTargetLeftAndEndWithTheFirstMiss)
{
    see({one_target(10, 1, -40), one_target(20, 1, 0), one_target(30, 1, 40)});
    see({one_target(10, 1, -40), one_target(40, 1, 0)});
    // The second and the third have ended; the lowest of their slots takes the new target.
    EXPECT_EQ(state->ended_track_count, 2);
    EXPECT_EQ(state->track_slots[0].track_id, 0u);
    EXPECT_EQ(state->track_slots[0].state, BT_TRACK_SECOND);
    EXPECT_EQ(state->track_slots[3].track_id, 3u);
    EXPECT_EQ(state->track_slots[1].state, BT_TRACK_FREE);
    EXPECT_EQ(state->track_slots[1].track_id, 1u) << "told until the slot is used again";

    // A reset starts the numbering again, too: without it the next track would get a number above
    // 3.
    tracker.reset_tracks();
    see({one_target(10, 1, 0)});
    EXPECT_EQ(state->track_slots[0].track_id, 0u);
}

TEST_F(Tracks, InAUsedPlaceAreLikeTheFirstOne)
{
    approach(40);
    // A copy, not a reference: the slot itself is about to be used again.
    const bt_track_slot_t first = slot();
    tracker.reset_tracks();
    // The strong signal makes it a vehicle, and the empty cycle adds a miss, so the slot now holds
    // other values than a walker's would.
    approach(60, 20);
    see({});
    ASSERT_EQ(slot().class_id, BHT_CLASS_VEHICLE);
    tracker.reset_tracks();
    range = 30;
    approach(40);
    // Compares each byte, so any field that a reset or a new track forgets to set shows here, even
    // one that no other test reads.
    EXPECT_EQ(std::memcmp(&slot(), &first, sizeof first), 0);
}

TEST_F(Tracks, AreConfirmedOnceTheyHaveLeftTheirStart)
{
    const struct
    {
        float signal; // above 5 for a vehicle
        uint16_t wind_filter;
        int cycle;
    } cases[] = {{2, 1, 13}, {20, 1, 18}, {2, 0, 7}};
    // At 0.2 m per cycle, the track has gone 2.4 m, 3.4 m and 1.2 m in its three last cycles: a
    // vehicle has to get farther than a walker, and without the wind filter less is enough.
    for (const auto& [signal, wind_filter, cycle] : cases) {
        tracker.reset_tracks();
        tracker.set_parameter_ui16(BT_PARAMETER_UI16_WIND_FILTER_ACTIVE, wind_filter);
        range = 30;
        // Stops one cycle short, then adds that cycle, so that a confirmation which comes too
        // early fails as well as one that comes too late.
        approach(cycle - 1, signal);
        EXPECT_EQ(slot().confirmed, 0) << cycle;
        approach(1, signal);
        EXPECT_EQ(slot().confirmed, 1) << cycle;
        EXPECT_EQ(slot().confirmation_age, cycle);
    }
}

TEST_F(Tracks, MayMissTargetsBeforeTheirConfirmationAsFarAsNLeavesRoom)
{
    // After five targets and one miss, the seventh cycle can bring the hits to six at most. A
    // track that needs seven has lost already and ends at once; one that needs six goes on.
    for (const auto& [n, state] : {std::pair{uint16_t{7}, BT_TRACK_FREE}, {uint16_t{6}, BT_TRACK_RUNNING}}) {
        tracker.reset_tracks();
        ASSERT_EQ(tracker.set_parameter_ui16(BT_PARAMETER_UI16_RELEASE_N_MIN, n), BHT_OK);
        range = 15;
        approach(5);
        see({});
        // `state` is here the expected one from the case; slot() still reads the fixture's member
        // of that name.
        EXPECT_EQ(slot().state, static_cast<uint32_t>(state)) << n << " of 7";
    }
}

TEST_F(Tracks, EndWhenTooManyCyclesHadNoTarget)
{
    // Otherwise a slow track that misses its target might be held as a stopped one instead of
    // moving on by prediction.
    tracker.set_parameter_f32(BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED, 0);
    const struct
    {
        uint16_t n_of_m;
        int cycles, misses;
    } cases[] = {
        {1, 60, 16}, // fewer than 5 targets in 20 cycles
        {1, 14, 14}, // just confirmed: as many cycles without a target as with one
        {0, 60, 20}, // the prediction count
    };
    // After 15 misses the last 20 cycles still hold five targets, after 16 only four. A track with
    // 14 cycles behind it has 14 misses against 14 targets first, before that rule would end it.
    for (const auto& [n_of_m, cycles, misses] : cases) {
        tracker.reset_tracks();
        tracker.set_parameter_ui16(BT_PARAMETER_UI16_NM_INITIALIZATION_ACTIVE, n_of_m);
        tracker.set_parameter_ui16(BT_PARAMETER_UI16_NM_TERMINATION_ACTIVE, n_of_m);
        range = 30;
        approach(cycles);
        // The place of the last hit. From here the prediction should take off 0.2 m per cycle, as
        // the object did before.
        const float before = slot().track.y;
        for (int i = 1; i < misses; ++i) {
            see({});
            ASSERT_EQ(slot().confirmed, 1) << i << " of " << misses;
            ASSERT_NEAR(slot().track.y, before - 0.2 * i, 0.2) << "moves on as predicted";
        }
        see({});
        EXPECT_EQ(slot().state, BT_TRACK_FREE) << misses;
    }
}

TEST_F(Tracks, FollowTheirTargetsAndGainQuality)
{
    // Leaves the ranges uncorrected, so that y straight ahead is the measured range itself.
    tracker.set_installation_height(0);
    see({one_target(20, 1, 0)});
    // The penalty for the cycles still to come is 33.3333 * 48 / 50 = 32. The quality then moves
    // three tenths of the remaining 18 up from 50, to 55.4.
    see({one_target(20, 1, 0)});
    // Neither of the two cycles was missed, but only 2 of the first 50 are over.
    EXPECT_NEAR(slot().quality, 50 + 0.3 * (50 - 33.3333 * 48 / 50), 1e-3);

    tracker.reset_tracks();
    see({one_target(20, 1, 0)});
    // The target lies exactly 1 m beyond the expected place, so the weight of the measurement can
    // be read off directly: 10.15 / 12.15 = 0.835, which puts the track at 20.735 m.
    see({one_target(20.9f, 1, 0)});
    // Expected at 19.9 m with a variance of 10.15, measured with one of 2.
    EXPECT_NEAR(slot().track.y, 19.9 + 10.15 / 12.15, 1e-4);
}

TEST_F(Tracks, TakeMovingTargetsFirst)
{
    // Opens the velocity gate far enough for a standing target to pass it, so that what decides is
    // the order of choice and the kind of track.
    tracker.set_parameter_f32(BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN, 5);
    tracker.set_parameter_f32(BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX, 5);
    const struct
    {
        const char* track;
        float signal;
        int cycles;
        bool moving_too;
        int taken;
    } cases[] = {
        {"vehicle", 20, 40, true, 1},
        {"vehicle", 20, 40, false, 0},
        {"walker, who never stands still", 2, 40, false, -1},
        {"not confirmed", 20, 10, false, -1},
    };
    // The standing target is exactly where the track is expected, the moving one 2 m behind it. A
    // vehicle still takes the moving one, and the standing one only if there is no other. After 10
    // cycles even a strong signal is not confirmed yet, as that takes 18.
    for (const auto& [track, signal, cycles, moving_too, taken] : cases) {
        tracker.reset_tracks();
        range = 30;
        approach(cycles, signal);
        std::vector<bt_target_list_rv_t> list = {one_target(range, 0, 0, signal)};
        if (moving_too) list.push_back(one_target(range + 2, 2, 0, signal));
        see(list);
        // The index is the target's place in the list; -1 says that the track found none.
        EXPECT_EQ(slot().target_index, taken) << track;
    }
}

TEST_F(Tracks, WithAnotherSpeedThanTheMeasuredOneAreNotConfirmed)
{
    for (int i = 0; i < 100; ++i) {
        // The place changes by 1 m/s while the sensor reports 6 m/s, as a false echo might; the
        // two have to agree before a track counts.
        see({one_target(30 - 0.1f * i, 6, 0)});
        ASSERT_EQ(confirmed(), 0) << i;
    }
}

TEST_F(Tracks, ThatTurnBackNearTheSensorLeaveNoSecondOne)
{
    // Comes from 35 m to 5 m in 50 cycles and then goes back at the same speed. The velocity jumps
    // by 12 m/s from one cycle to the next, which a track can hardly follow, so a second one may
    // start.
    range = 35;
    for (int i = 0; i < 110; ++i) {
        const float velocity = i < 50 ? 6 : -6;
        // Three targets close together, of which two are left over if the track should take only
        // one.
        see({one_target(range, velocity, 0), one_target(range + 0.3f, velocity, 0),
             one_target(range + 0.6f, velocity, 0)});
        range -= 0.1f * velocity;
    }
    EXPECT_EQ(confirmed(), 1);
}

TEST_F(Tracks, ThatAreOldTakeTheirTargetsFirst)
{
    form_no_clusters(); // or nothing starts beside another track
    // The target at 60 degrees comes first in the list and so gets the first slot; the one that
    // becomes old is in the second.
    for (int i = 0; i < 60; ++i, range -= 0.2f)
        see({one_target(range, 2, 60), one_target(range, 2, 0)});
    // Only the object straight ahead is still seen, so the track at 60 degrees ends and frees its
    // slot.
    approach(20);
    see({one_target(range, 2, 0), one_target(range, 2, 8)});
    ASSERT_EQ(slot().state, BT_TRACK_NEW) << "in the place of the one that has gone";
    // At 5 degrees the target is nearer to the new track at 8 degrees than to the old one at 0. It
    // goes to the old one all the same, although the new one has the lower slot.
    see({one_target(range, 2, 5)});
    EXPECT_EQ(state->track_slots[1].target_index, 0);
}

TEST_F(Tracks, ThatMeetBecomeOneUnlessBothAreOld)
{
    form_no_clusters(); // so each of the two keeps its own target
    // In the end the first has up to 60 assignments and the second up to 51: below 90, but above
    // 20. So the same scene has one track left with the first limit and two with the second.
    for (const auto& [max_assignments, left] : {std::pair{uint16_t{90}, 1}, {uint16_t{20}, 2}}) {
        tracker.reset_tracks();
        tracker.set_parameter_ui16(BT_PARAMETER_UI16_PLAUSIBILISATION_MAX_ASSIGNMENTS, max_assignments);
        // Made anew in each round, so both limits are tried with the same noise.
        Random random;
        for (int i = 0; i < 60; ++i) {
            std::vector<bt_target_list_rv_t> list;
            // Both go to the left, one a little upwards and one a little downwards. In the end the second one is seen
            // only half of the time.
            Sensor().see({10 - 0.2 * i, 20 + 0.03 * i, -2, 0.3}, random, list);
            if (i <= 40 || i % 2) Sensor().see({10 - 0.2 * i, 24 - 0.03 * i, -2, -0.3}, random, list);
            see(list);
            // Here they are still 1.6 m apart and must both be confirmed, or the count at the end
            // would prove nothing. In the last cycle it is less than half a metre.
            if (i == 40) {
                ASSERT_EQ(confirmed(), 2);
            }
        }
        EXPECT_EQ(confirmed(), left) << max_assignments;
        EXPECT_EQ(slot().confirmed, 1) << "the better one stays";
    }
}

TEST_F(Tracks, OfStoppedVehiclesAreHeldForAWhile)
{
    tracker.set_parameter_ui16(BT_PARAMETER_UI16_STOP_AND_GO_MAX_STATIC_FRAMES, 30);
    // There is no reset between the rounds: the second one starts in the slot that the first has
    // left, so a remainder of it would show.
    for (const bool seen : {true, false}) {
        range = 30;
        approach(60, 20);
        ASSERT_EQ(slot().class_id, BHT_CLASS_VEHICLE) << "by its signal";
        // Brakes by 1 m/s². The comma makes the velocity fall first, so the step is taken with the
        // velocity of the next cycle.
        for (float velocity = 2; velocity > 0; velocity -= 0.1f, range -= 0.1f * velocity)
            see({one_target(range, velocity, 0, 20)});

        // An empty list in the second round: the time of holding runs out alike, whether the
        // vehicle is still seen or not.
        std::vector<bt_target_list_rv_t> standing;
        if (seen) standing.push_back(one_target(range, 0, 0, 20));
        see(standing);
        EXPECT_EQ(slot().stopped, 1);
        const float place = slot().track.y;
        for (int i = 1; i < 30; ++i) {
            see(standing);
            // The count starts at 30 with the first standing cycle and loses one in each further
            // cycle, even if a target is there; the thirtieth further cycle ends the track.
            ASSERT_EQ(slot().static_count, 30 - i);
            ASSERT_EQ(slot().track.y, place);
            ASSERT_EQ(slot().track.speed, 0);
        }
        see(standing);
        EXPECT_EQ(slot().state, BT_TRACK_FREE) << seen;
        EXPECT_EQ(slot().class_id, BHT_CLASS_UNCLASSIFIED) << "nothing is left for the next one";
    }
}

TEST_F(Tracks, ThatAreHeldEndWhenAnotherOnePasses)
{
    // Above the 2 m/s of the vehicle, so that it is held as soon as its targets stay away, without
    // braking first.
    tracker.set_parameter_f32(BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED, 3);
    for (const auto& [window_size, left] : {std::pair{2.0f, 1}, {0.0f, 2}}) {
        tracker.reset_tracks();
        tracker.set_parameter_f32(BT_PARAMETER_F32_STOP_AND_GO_WINDOW_SIZE, window_size);
        range = 30;
        approach(60, 20);
        // Its velocity is 4 m/s off, so the track does not take it.
        see({one_target(range + 1, 6, 0)});
        see({});
        ASSERT_EQ(slot().stopped, 1) << "a single target beside it is no track";
        Random random;
        for (int i = 0; i < 100; ++i) {
            std::vector<bt_target_list_rv_t> list;
            // The other one crosses from left to right, half a metre behind the held one, and is
            // right beside it at i = 70.
            Sensor().see({-14 + 0.2 * i, range + 0.5, 2, 0}, random, list);
            see(list);
            // Still 4 m to the left and outside the window of 2 m, so both have to be there. With
            // a window of zero they stay two to the end.
            if (i == 50) {
                ASSERT_EQ(confirmed(), 2);
            }
        }
        EXPECT_EQ(confirmed(), left) << window_size;
    }
}

TEST_F(Tracks, OutliveTheirCounters)
{
    for (int i = 0; i < 65600; ++i) {
        const double phase = i * 0.01; // to and fro within ten metres, twice a minute
        see({one_target(static_cast<float>(25 - 10 * std::sin(phase)), static_cast<float>(1 + std::cos(phase)), 0)});
    }
    EXPECT_EQ(slot().track_id, 0u);
    // There were 65 cycles more than sixteen bits can count. A counter that wraps would stand near
    // 64, and the track would look young again.
    EXPECT_EQ(slot().age, 65535);
    EXPECT_EQ(slot().assignments, 65535);
    EXPECT_TRUE(std::isfinite(slot().velocity_mean));
    EXPECT_GT(slot().velocity_mean, 0);
    // As many misses as end a track of 60 cycles: a long life buys no longer wait.
    for (int i = 0; i < 16; ++i)
        see({});
    EXPECT_EQ(slot().state, BT_TRACK_FREE);
}

TEST_F(Tracks, TakeOnlyExactHitsThroughAGateOfZero)
{
    tracker.set_parameter_f32(BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MIN, 0);
    tracker.set_parameter_f32(BT_PARAMETER_F32_GATE_VELOCITY_RADIAL_MAX, 0);
    see({one_target(20, 1, 0)});
    // Only the velocity gate is closed. The place may still differ: 19.9 m is expected and 20 m
    // measured.
    see({one_target(20, 1, 0)});
    EXPECT_EQ(slot().state, BT_TRACK_SECOND);
    see({one_target(20, 1.25f, 0)});
    EXPECT_EQ(slot().state, BT_TRACK_FREE);
}

TEST_F(Tracks, OfModel3417NeedAStrongSignal)
{
    for (const auto& [signal, strong_enough] : {std::pair{50.0f, 0}, {51.0f, 1}}) {
        // Starts the whole tracker over, not just its tracks, and `state` is used on without being
        // fetched again.
        tracker.init_tracker(0.1f);
        tracker.set_default_values(3417);
        // Two objects: that one of them is too weak must not keep the other waiting.
        for (int i = 0; i < 30; ++i)
            see({one_target(30 - 0.2f * i, 2, -30, signal), one_target(30 - 0.2f * i, 2, 30, 60)});
        // The object on the other side, with a signal of 60, is confirmed in both rounds; the
        // limit for the first one lies between 50 and 51.
        EXPECT_EQ(confirmed(), 1 + strong_enough);
    }
    // Continues the second round, in which the first slot holds the confirmed track with a signal
    // of 51. One empty cycle is enough, although it was moving at 2 m/s.
    see({});
    EXPECT_EQ(slot().stopped, 1) << "held as soon as it is not seen";
}

} // namespace
