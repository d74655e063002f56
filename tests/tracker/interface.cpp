// The functions of bht.h as a program calls them.
#include <gtest/gtest.h>

#include <cmath>
#include <string>
#include <vector>

#include "bht_tracker.h"
#include "bt_handle.h"
#include "one_target.h"

namespace {

TEST(Interface, NothingWorksBeforeInit)
{
    // An object of its own, never initialised, so the tracker behind the bht_ functions does not
    // matter here.
    bht_tracker tracker;
    bt_target_list_rv_t target = one_target(10, 1, 0);
    bt_ext_track_list_t tracks[BHT_MAX_TRACKS];
    bt_ignore_zone_t zones[BHT_MAX_IGNORE_ZONES];
    // The sevens are marks: a call that fails must not write to its output.
    uint16_t count = 7;
    float value = 7;
    EXPECT_EQ(tracker.execute_tracker(&target, 1), BHT_ERROR);
    EXPECT_EQ(tracker.receive_track_list(tracks, &count), BHT_ERROR);
    EXPECT_EQ(tracker.reset_tracks(), BHT_ERROR);
    EXPECT_EQ(tracker.get_ignore_zones(zones), BHT_ERROR);
    EXPECT_EQ(tracker.set_default_values(3437), BHT_REFUSED);
    EXPECT_EQ(tracker.get_installation_height(&value), BHT_REFUSED);
    EXPECT_EQ(count, 7);
    EXPECT_EQ(value, 7);
}

TEST(Interface, InitRefusesACycleTimeThatIsNotAboveZero)
{
    // NaN needs a case of its own, because every comparison with it is false and a plain test for
    // values up to zero would let it through.
    for (float cycle_time : {0.0f, -0.1f, std::nanf("")}) {
        bt_handle_t* handle;
        EXPECT_NE(bht_init_tracker(cycle_time), BHT_OK);
        EXPECT_EQ(bht_get_tracker_handle(&handle), BHT_OK);
        // Asking for the handle succeeds even now. The null pointer is what tells that there is no
        // tracker.
        EXPECT_EQ(handle, nullptr);
    }
}

// The bht_ functions share one tracker, so it is initialised again before each test to clear what
// the last one left.
class Initialised : public testing::Test
{
protected:
    void SetUp() override
    {
        ASSERT_EQ(bht_init_tracker(0.1f), BHT_OK);
        ASSERT_EQ(bht_get_tracker_handle(&handle), BHT_OK);
    }

    bt_handle_t* handle = nullptr;
};

TEST_F(Initialised, NullPointersAreRefused)
{
    bt_ext_track_list_t tracks[BHT_MAX_TRACKS];
    uint16_t count;
    char date[11];
    EXPECT_NE(bht_execute_tracker(nullptr, 1), BHT_OK);
    EXPECT_NE(bht_receive_track_list(nullptr, &count), BHT_OK);
    EXPECT_NE(bht_receive_track_list(tracks, nullptr), BHT_OK);
    EXPECT_NE(bht_get_installation_height(nullptr), BHT_OK);
    EXPECT_NE(bht_get_installation_angle(nullptr), BHT_OK);
    // A null list is refused because one zone is announced. With a count of zero it is allowed and
    // clears the zones.
    EXPECT_NE(bht_set_ignore_zones(nullptr, 1), BHT_OK);
    EXPECT_NE(bht_get_ignore_zones(nullptr), BHT_OK);
    EXPECT_NE(bht_get_parameter_f32(BT_PARAMETER_F32_CYCLE_TIME, nullptr), BHT_OK);
    EXPECT_NE(bht_get_parameter_ui16(BT_PARAMETER_UI16_INITIALISATION_COUNT, nullptr), BHT_OK);
    EXPECT_NE(bht_get_parameter_ui32(BT_PARAMETER_UI32_VERSION_MAJOR, nullptr), BHT_OK);
    EXPECT_NE(bht_get_parameter_si16(BT_PARAMETER_SI16_PREDICTION_COUNT, nullptr), BHT_OK);
    EXPECT_NE(bht_get_tracker_handle(nullptr), BHT_OK);
    EXPECT_NE(bht_get_compilation_date(nullptr, &count), BHT_OK);
    EXPECT_NE(bht_get_compilation_date(date, nullptr), BHT_OK);
}

TEST_F(Initialised, AListHoldsAtMost256Targets)
{
    // One more than allowed really exists, so the refusal comes from the count and not from bad
    // memory.
    const std::vector<bt_target_list_rv_t> targets(257, one_target(10, 1, 0));
    EXPECT_EQ(bht_execute_tracker(targets.data(), 256), BHT_OK);
    EXPECT_EQ(bht_execute_tracker(targets.data(), 257), BHT_ERROR);
    // Still the count of the accepted list: the refused one has not touched it.
    EXPECT_EQ(handle->target_count, 256);
}

TEST_F(Initialised, TheThirdWrongChecksumOfAListFailsIt)
{
    ASSERT_EQ(bht_set_default_values(3423), BHT_OK);
    std::vector<bt_target_list_rv_t> targets;
    for (int i = 0; i < 4; ++i)
        targets.push_back(one_target(10.0f + 5 * i, 2, 0));
    for (int bad = 0; bad < 2; ++bad) {
        // The checksum was made in one_target() and no longer fits after this. The targets stay
        // wrong, so the first list has one bad checksum and the second has two, which is still
        // accepted.
        targets[bad].range += 0.125f;
        EXPECT_EQ(bht_execute_tracker(targets.data(), 4), BHT_OK);
    }
    // The third bad one, in the last target. Leaving that target out of the next call brings the
    // list back to two, and it passes.
    targets[3].angle = 1;
    EXPECT_EQ(bht_execute_tracker(targets.data(), 4), BHT_BAD_CHECKSUM);
    EXPECT_EQ(bht_execute_tracker(targets.data(), 3), BHT_OK);
    // Four lists were sent and three accepted, so the track is three cycles old.
    EXPECT_EQ(handle->track_slots[0].age, 3) << "the failed list must not count";
}

TEST_F(Initialised, IgnoreZonesAreReplacedAsAWhole)
{
    bt_ignore_zone_t zones[11] = {};
    // The four fives stand where the limits belong and must be replaced by those of the points: x
    // from 1 to 3 and y from -4 to 8.
    zones[0] = {1, 3, 5, 5, 5, 5, {{1, 2}, {3, -4}, {2, 8}}};
    zones[2] = {1, 10, 0, 0, 0, 0, {{-1, -1}}};
    ASSERT_EQ(bht_set_ignore_zones(zones, 3), BHT_OK);
    // Ten zones are the most. The reads below show that the refused call left the earlier three in
    // place.
    EXPECT_EQ(bht_set_ignore_zones(zones, 11), BHT_TOO_MANY_ZONES);

    bt_ignore_zone_t stored[10];
    ASSERT_EQ(bht_get_ignore_zones(stored), BHT_OK);
    EXPECT_EQ(stored[0].x_min, 1);
    EXPECT_EQ(stored[0].y_min, -4);
    EXPECT_EQ(stored[0].x_max, 3);
    EXPECT_EQ(stored[0].y_max, 8);
    // The gap stays a gap: zones keep their places and do not move up.
    EXPECT_EQ(stored[1].active, 0);
    EXPECT_EQ(stored[2].nr_of_points, 10);

    // Ten points, as in the third zone above, are the most.
    zones[0].nr_of_points = 11;
    EXPECT_EQ(bht_set_ignore_zones(zones, 1), BHT_ERROR);
    ASSERT_EQ(bht_set_ignore_zones(nullptr, 0), BHT_OK);
    ASSERT_EQ(bht_get_ignore_zones(stored), BHT_OK);
    for (const bt_ignore_zone_t& zone : stored)
        EXPECT_EQ(zone.active, 0);
}

TEST_F(Initialised, InitStartsAfreshInTheSamePlace)
{
    const bt_target_list_rv_t target = one_target(10, 1, 0);
    bht_execute_tracker(&target, 1);
    bht_set_installation_height(5);
    ASSERT_EQ(bht_init_tracker(0.05f), BHT_OK);
    bt_handle_t* again;
    float height, cycle_time;
    bht_get_tracker_handle(&again);
    bht_get_installation_height(&height);
    bht_get_parameter_f32(BT_PARAMETER_F32_CYCLE_TIME, &cycle_time);
    // The address stays the same, so a handle fetched earlier can still be used after another
    // init, although its content is new.
    EXPECT_EQ(again, handle);
    // The default height is back in place of the 5 set above.
    EXPECT_EQ(height, 3);
    EXPECT_EQ(cycle_time, 0.05f);
    EXPECT_EQ(handle->track_counter, 0u);
    for (const bt_track_slot_t& slot : handle->track_slots)
        EXPECT_EQ(slot.state, BT_TRACK_FREE);
}

TEST(Interface, TellsItsVersionAndDateAtAnyTime)
{
    uint32_t version[4];
    // The parts of the version have the ids 1 to 4, and 5 is refused below. No init is needed for
    // them.
    for (uint32_t id = 1; id <= 4; ++id)
        EXPECT_EQ(bht_get_parameter_ui32(id, &version[id - 1]), BHT_OK);
    EXPECT_EQ(version[0], 2u);
    EXPECT_EQ(version[1], 3u);
    EXPECT_EQ(version[2], 15u);
    EXPECT_EQ(version[3], 20191212u);
    EXPECT_EQ(bht_get_parameter_ui32(5, version), BHT_REFUSED);

    // One character longer than the date. The last mark has to survive, which shows that no
    // closing zero is written and that callers must use the length.
    std::string date(12, '#');
    uint16_t length = 0;
    EXPECT_EQ(bht_get_compilation_date(date.data(), &length), BHT_OK);
    EXPECT_EQ(length, 11);
    EXPECT_EQ(date, "Mar 28 2023#");
}

} // namespace
