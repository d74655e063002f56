// What becomes of a single target list, seen through the tracker's state.
#include <gmock/gmock.h>

#include <cmath>
#include <limits>

#include "bht_tracker.h"
#include "bt_handle.h"
#include "one_target.h"

using namespace testing;

namespace {

// The handle is fetched once and read after every cycle, so the tests rely on the tracker keeping
// its state in one place.
class Targets : public Test
{
protected:
    Targets()
    {
        tracker.init_tracker(0.1f);
        tracker.get_tracker_handle(&state);
    }

    void see(const std::vector<bt_target_list_rv_t>& list)
    {
        // A failing ASSERT leaves only this function, not the test that called it, and needs a
        // function that returns nothing.
        ASSERT_EQ(tracker.execute_tracker(list.data(), static_cast<uint16_t>(list.size())), BHT_OK);
    }

    // Collects one field of all targets in list order, so a single matcher can compare a whole
    // list. The field's type is deduced from the member pointer.
    template <typename Value> std::vector<Value> all(Value bt_target_list_xy_t::*field) const
    {
        std::vector<Value> values;
        for (int i = 0; i < state->target_count; ++i)
            values.push_back(state->targets[i].*field);
        return values;
    }

    bht_tracker tracker;
    bt_handle_t* state = nullptr;
};

TEST_F(Targets, AreProjectedOntoTheGround)
{
    // The sensor hangs 1.8 m above what reflects.
    see({one_target(10, -2, 30), one_target(1.5f, -2, 0)});
    const bt_target_list_xy_t& target = state->targets[0];
    // The root of 10² - 1.8² is 9.8367. The velocity grows by the inverse ratio: 2 * 10 / 9.8367 =
    // 2.0332. Both are then split by the sine and cosine of 30 degrees.
    EXPECT_FLOAT_EQ(target.range_corrected, 9.8366661f);
    // The list counts approaching as positive, the state counts moving away as positive, hence the
    // changed sign.
    EXPECT_FLOAT_EQ(target.radial_velocity, 2);
    EXPECT_FLOAT_EQ(target.radial_velocity_corrected, 2.0332091f);
    // A positive angle leads to a negative x, while y points straight ahead.
    EXPECT_NEAR(target.x, -4.918333, 1e-5);
    EXPECT_NEAR(target.y, 8.518803, 1e-5);
    EXPECT_NEAR(target.vx, -1.016605, 1e-5);
    EXPECT_NEAR(target.vy, 1.760811, 1e-5);
    // 1.5 m is less than the height difference, so the root would be that of a negative number;
    // the range stays as measured.
    EXPECT_EQ(state->targets[1].range_corrected, 1.5f) << "too near for a correction";

    // At this height there is no difference left to correct.
    tracker.set_installation_height(1.2f);
    see({one_target(10, -2, 30)});
    EXPECT_EQ(state->targets[0].range_corrected, 10);
}

TEST_F(Targets, OutsideTheLimitsOrNotFiniteStartNoTrack)
{
    constexpr float Infinity = std::numeric_limits<float>::infinity();
    // Ten targets that each break one rule, then one that stands still, then one with range and
    // velocity exactly at the limits, which still counts.
    see({one_target(65.1f, 1, 0), one_target(-1, 1, 0), one_target(10, 10.1f, 0), one_target(10, 1, 78.5f),
         one_target(NAN, 1, 0), one_target(10, NAN, 0), one_target(10, 1, NAN), one_target(Infinity, 1, 0),
         one_target(10, -Infinity, 0), one_target(10, 1, Infinity), one_target(10, 0, 0), one_target(65, -10, 78)});
    for (int i = 0; i < 10; ++i) {
        EXPECT_EQ(state->targets[i].valid, 0) << i;
        EXPECT_EQ(state->targets[i].target_state, BT_TARGET_TAKEN) << i;
    }
    EXPECT_EQ(state->targets[10].target_state, BT_TARGET_STATIC);
    // Only the last target starts a track: the static one is valid, but does not move.
    EXPECT_EQ(state->track_counter, 1u);
    EXPECT_EQ(state->track_slots[0].target_index, 11);
}

TEST_F(Targets, FormClustersThroughTheirNeighbours)
{
    tracker.set_parameter_ui16(BT_PARAMETER_UI16_USE_ANGLE_CORRECTION, 0);
    // At ten metres, neighbours are at most 2.45 m and 2.45 m/s apart.
    see({one_target(10, 2, 0), one_target(11.5f, 2, 0), one_target(13, 2, 0), one_target(11, 0, 0),
         one_target(11, 6, 0), one_target(30, 2, 0), one_target(31, 2, 0), one_target(50, 2, 0)});
    // The first and the third are 3 m apart and joined only through the second. The fourth and the
    // fifth are near enough, but differ by 2 m/s and 4 m/s; the fourth stands still and gets its
    // own mark, -4 instead of -2.
    EXPECT_THAT(all(&bt_target_list_xy_t::cluster_id), ElementsAre(0, 0, 0, -4, -2, 1, 1, -2));
    EXPECT_THAT(all(&bt_target_list_xy_t::cluster_size), ElementsAre(3, 3, 3, 1, 1, 2, 2, 1));
    EXPECT_EQ(state->cluster_count, 2);
    // Two clusters and the three targets that belong to none.
    EXPECT_EQ(state->group_count, 5);

    see({one_target(10, 2, 0), one_target(30, 2, 40), one_target(11.5f, 2, 0), one_target(33, 2, 40),
         one_target(13, 2, 0), one_target(36, 2, 40)});
    // Clusters are numbered by their first target, however the list mixes them. The second one has
    // gaps of 3 m, too wide at ten metres, but not at thirty.
    EXPECT_THAT(all(&bt_target_list_xy_t::cluster_id), ElementsAre(0, 1, 0, 1, 0, 1));

    // The target itself is no neighbour.
    tracker.set_parameter_ui16(BT_PARAMETER_UI16_CLUSTERING_DB_SCAN_MIN_NUMBER_TARGETS, 2);
    see({one_target(10, 2, 0), one_target(11, 2, 0)});
    EXPECT_THAT(all(&bt_target_list_xy_t::cluster_id), ElementsAre(-2, -2));
    // One at the edge has too few neighbours of its own, and still belongs to the cluster.
    see({one_target(10, 2, 0), one_target(13, 2, 0), one_target(11.5f, 2, 0), one_target(14.5f, 2, 0)});
    // In order of range, the two in the middle have two neighbours each and carry the cluster; the
    // outer ones have one each and join through them.
    EXPECT_THAT(all(&bt_target_list_xy_t::cluster_id), ElementsAre(0, 0, 0, 0));
}

TEST_F(Targets, AreNeighboursUpToExactlyTheLimit)
{
    tracker.set_parameter_ui16(BT_PARAMETER_UI16_USE_ANGLE_CORRECTION, 0);
    tracker.set_parameter_f32(BT_PARAMETER_F32_CLUSTERING_DB_SCAN_EPSILON_DIST_MAX, 2); // as near the sensor
    see({one_target(10, 2, 0), one_target(12, 2, 0)});
    EXPECT_EQ(state->cluster_count, 1);
    // The next float after 12 is about a millionth of a metre farther, so this tells "at most"
    // from "less than".
    see({one_target(10, 2, 0), one_target(std::nextafter(12.0f, 13.0f), 2, 0)});
    EXPECT_EQ(state->cluster_count, 0);
}

TEST_F(Targets, AreNotLookedForInZonesBehindAnInactiveOne)
{
    // The target lies in the second zone in both rounds; only whether the first zone is active
    // changes, and with it the result.
    for (uint16_t first : {1, 0}) {
        const bt_ignore_zone_t zones[] = {{first, 0, 0, 0, 0, 0, {}}, {1, 3, 0, 0, 0, 0, {{0, 50}, {-1, 5}, {1, 5}}}};
        tracker.set_ignore_zones(zones, 2);
        see({one_target(10, 1, 0)});
        EXPECT_EQ(state->targets[0].in_ignore_zone, first);
    }
}

TEST_F(Targets, InACrowdedDirectionAreInterference)
{
    tracker.set_parameter_si16(BT_PARAMETER_SI16_INTERFERENCE_FILTER_ACTIVE, 1);
    std::vector<bt_target_list_rv_t> list(10, one_target(20, 5, 0));
    list.push_back(one_target(20, -5, 40));
    list.push_back(one_target(20, 25, 89)); // in no cell
    list.push_back(one_target(20, 0, 0));
    see(list);
    // The standing target in the same direction does not count, or there would be eleven already.
    EXPECT_EQ(state->interference_detected, 0) << "ten are not enough";

    list.insert(list.begin(), one_target(20, 5, 0));
    see(list);
    EXPECT_EQ(state->interference_measure, 11);
    for (int i = 0; i < 11; ++i)
        EXPECT_EQ(state->targets[i].valid, 0) << i;
    // The target at 40 degrees stays valid: only the crowded direction is given up.
    EXPECT_EQ(state->targets[11].valid, 1);

    // In eight bits, 256 would become 0 and look like an empty direction.
    see(std::vector<bt_target_list_rv_t>(256, one_target(20, 5, 0)));
    EXPECT_EQ(state->interference_detected, 1) << "counters must not wrap";
}

} // namespace
