// What a person would see happen in front of the sensor, and the tracks that this person would expect.
#include <gmock/gmock.h>

#include <cmath>
#include <functional>

#include "bht_tracker.h"
#include "observe.h"

using namespace testing;

struct Point
{
    double x, y;
};

// GoogleTest finds this by the namespace of its argument, so it has to stand beside Point, outside
// the unnamed namespace.
void PrintTo(const Point& point, std::ostream* out) { *out << "(" << point.x << ", " << point.y << ")"; }

void PrintTo(const bt_ext_track_list_t& track, std::ostream* out)
{
    *out << "track " << track.track_id << " of class " << track.class_id << " at (" << track.x << ", " << track.y
         << ")";
}

namespace {

// Where something is at a time in seconds.
using Way = std::function<Point(double)>;

// The way is not cut off at its end: after `seconds` it goes on in the same direction at the same
// speed.
Way straight(Point from, Point to, double seconds)
{
    return [=](double time) {
        const double part = time / seconds;
        return Point{from.x + part * (to.x - from.x), from.y + part * (to.y - from.y)};
    };
}

MATCHER_P(IsAt, place, "is within a metre of " + PrintToString(place))
{
    return std::hypot(arg.x - place.x, arg.y - place.y) < 1;
}
MATCHER_P(HasClass, class_id, "") { return arg.class_id == static_cast<uint32_t>(class_id); }
MATCHER_P(HasId, id, "") { return arg.track_id == id; }

// A test sets `way` first, then calls see() for each reflection of a cycle and track() once to
// close that cycle. `time` belongs to the fixture, so a loop goes on where walk_until() stopped.
class Scenes : public Test
{
protected:
    Scenes()
    {
        sensor.range_noise = 0.05;
        sensor.angle_noise = 0.3;
        sensor.velocity_noise = 0.05;
        sensor.velocity_step = 0.1;
        tracker.init_tracker(0.1f);
        tracker.set_default_values(3423);
    }

    void see(Point offset = {0, 0}, double swing = 0)
    {
        // The velocity is the difference quotient over a millisecond, so a test describes places
        // only, and its targets cannot contradict the movement.
        const Point here = way(time), next = way(time + 0.001);
        const double vx = (next.x - here.x) / 0.001, vy = (next.y - here.y) / 0.001;
        // The swing changes the velocity but not the place: at 1 a reflection is twice as fast as
        // the body, at -1 it stands still.
        sensor.see({here.x + offset.x, here.y + offset.y, vx * (1 + swing), vy * (1 + swing)}, random, targets);
    }

    void see_walker()
    {
        see();
        // The two limbs swing against each other, about once a second, so the body's speed stays
        // their mean.
        see({0.2, 0.1}, std::sin(time * 6));
        see({-0.2, 0.1}, -std::sin(time * 6));
    }

    // Hands what has been seen to the tracker.
    const std::vector<bt_ext_track_list_t>& track()
    {
        EXPECT_EQ(tracker.execute_tracker(targets.data(), static_cast<uint16_t>(targets.size())), BHT_OK);
        // Without this the next cycle would see old targets again. It also makes track() without a
        // see() before it a cycle in which nothing is seen.
        targets.clear();
        uint16_t count = 0;
        // The tracker writes into the array and knows nothing of the vector, so there must be room
        // for the most tracks before the call; afterwards the vector is cut to those that were
        // told.
        tracks.resize(BHT_MAX_TRACKS);
        EXPECT_EQ(tracker.receive_track_list(tracks.data(), &count), BHT_OK);
        tracks.resize(count);
        return tracks;
    }

    void walk_until(double end)
    {
        // The step is the cycle time given to init_tracker(). Changing one without the other would
        // make everything seem faster or slower than its measured velocity.
        for (; time < end; time += 0.1) {
            see_walker();
            track();
        }
    }

    Random random{7};
    Sensor sensor;
    bht_tracker tracker;
    Way way;
    double time = 0;
    std::vector<bt_target_list_rv_t> targets;
    std::vector<bt_ext_track_list_t> tracks;
};

TEST_F(Scenes, AWalkerIsOneTrack)
{
    way = straight({-8, 25}, {4, 10}, 14);
    // The track needs some cycles to be confirmed, so nothing is expected of the first four
    // seconds.
    walk_until(4);
    for (; time < 14; time += 0.1) {
        see_walker();
        ASSERT_THAT(track(), ElementsAre(AllOf(IsAt(way(time)), HasClass(BHT_CLASS_PEDESTRIAN), HasId(0u)))) << time;
    }
    EXPECT_NEAR(tracks[0].vx, 12.0 / 14, 0.1);
    EXPECT_NEAR(tracks[0].vy, -15.0 / 14, 0.1);
}

TEST_F(Scenes, ACarIsOneTrackHoweverManyReflectionsItHas)
{
    way = straight({-20, 40}, {10, 12}, 6);
    for (; time < 6; time += 0.1) {
        for (const Point corner : {Point{0, 0}, {1.2, -1.2}, {-1.2, 1.2}, {1.5, -0.2}, {-0.2, 1.5}, {0.7, 0.7}})
            see(corner);
        track();
        // The car, too, gets time for its confirmation, here two seconds.
        if (time < 2) continue;
        const Point middle = way(time);
        // The track may sit at any part of the car, so a metre around the middle or around either
        // end of its longer diagonal will do.
        const auto is_at_car = AnyOf(IsAt(Point{middle.x + 1.2, middle.y - 1.2}), IsAt(middle),
                                     IsAt(Point{middle.x - 1.2, middle.y + 1.2}));
        ASSERT_THAT(tracks, ElementsAre(AllOf(is_at_car, HasClass(BHT_CLASS_VEHICLE)))) << time;
    }
}

TEST_F(Scenes, TwoWalkersKeepTheirTracksWhenTheyCross)
{
    const Way one = straight({-4, 12}, {4, 28}, 15), other = straight({-4, 28}, {4, 12}, 15);
    uint32_t ones_track = 0;
    for (; time < 15; time += 0.1) {
        for (const Way& walker : {one, other}) {
            way = walker;
            see_walker();
        }
        track();
        // They meet at (0, 20) after 7.5 s. At 6 s and at 9 s they are 3.2 m apart, one behind the
        // other; in between nothing is asked, as a place may fit both.
        if (time < 4 || (time > 6 && time < 9)) continue;
        ASSERT_THAT(tracks, UnorderedElementsAre(IsAt(one(time)), IsAt(other(time)))) << time;
        // The line before has shown that there are two tracks, one at each walker, so if the first
        // is not at this one, the second is.
        const uint32_t id = (Matches(IsAt(one(time)))(tracks[0]) ? tracks[0] : tracks[1]).track_id;
        // Before the meeting the number is only noted; from the ninth second on it has to be the
        // one noted last.
        if (time < 6) ones_track = id;
        ASSERT_EQ(id, ones_track) << time;
    }
}

TEST_F(Scenes, AWalkerWhoStopsAndGoesOnKeepsTheTrack)
{
    // Slows down from the eighth second to the tenth, stands until the fifteenth, then walks on.
    const auto distance = [](double time) {
        constexpr double Speed = 1.4;
        if (time < 8) return Speed * time;
        // The pieces join without a jump: 8 s give 8 and 10 s give 10 - 4 / 4 = 9, times 1.4 m.
        // The speed falls evenly and reaches zero at 10 s, where the next piece stands still.
        if (time < 10) return Speed * (time - (time - 8) * (time - 8) / 4);
        if (time < 15) return Speed * 9;
        return Speed * (9 + time - 15);
    };
    way = [=](double time) { return Point{2, 30 - distance(time)}; };
    walk_until(10);
    for (; time < 20; time += 0.1) {
        see_walker();
        ASSERT_THAT(track(), ElementsAre(AllOf(IsAt(way(time)), HasId(0u)))) << time;
    }
}

TEST_F(Scenes, AWalkerOutOfSightForASecondKeepsTheTrack)
{
    way = straight({-2, 30}, {4, 12}, 14);
    walk_until(7);
    // Ten cycles without a target: the track has to move on by prediction and stay within a metre
    // of the hidden walker.
    for (; time < 8; time += 0.1)
        ASSERT_THAT(track(), ElementsAre(IsAt(way(time)))) << time;
    walk_until(9);
    // `time` is already one step past the last cycle, which at this speed makes 0.14 m and is well
    // within the metre.
    EXPECT_THAT(tracks, ElementsAre(AllOf(IsAt(way(time)), HasId(0u))));
}

TEST_F(Scenes, AWalkerWhoIsGoneLosesTheTrack)
{
    way = straight({-2, 30}, {4, 12}, 14);
    walk_until(7);
    // Two seconds of nothing, twice as long as the gap that a track has to survive.
    for (int i = 0; i < 20; ++i)
        track();
    EXPECT_THAT(tracks, IsEmpty());
}

TEST_F(Scenes, ClutterIsNoTrack)
{
    std::uniform_real_distribution<double> x(-30, 30), y(5, 50), speed(-5, 5);
    way = straight({-8, 25}, {4, 10}, 14);
    for (; time < 14; time += 0.1) {
        see_walker();
        for (int i = 0; i < 5; ++i)
            sensor.see({x(random), y(random), speed(random), speed(random)}, random, targets);
        track();
        if (time < 4) continue;
        ASSERT_THAT(tracks, ElementsAre(IsAt(way(time)))) << time;
    }
}

TEST_F(Scenes, ATreeInTheWindIsNoTrack)
{
    // At its fastest the tree moves at almost 1.8 m/s, faster than the walkers here, but it gets
    // no farther than 0.45 m from its middle. Speed alone must not confirm a track.
    way = [](double time) { return Point{3 + 0.2 * std::sin(4 * time), 20 + 0.4 * std::sin(4 * time)}; };
    for (; time < 60; time += 0.1) {
        see({0, 0});
        see({0.4, 0.3});
        see({-0.4, 0.5});
        ASSERT_THAT(track(), IsEmpty()) << time;
    }
}

TEST_F(Scenes, AWalkerInAnIgnoreZoneIsNoTrack)
{
    // A triangle: the walker stays in its bounding box, but leaves the triangle half-way.
    const bt_ignore_zone_t zone = {1, 3, 0, 0, 0, 0, {{-10, 30}, {0, 10}, {-10, 10}}};
    ASSERT_EQ(tracker.set_ignore_zones(&zone, 1), BHT_OK);
    way = straight({-9, 15}, {-1, 25}, 12);
    // The slanted side is where 2x + y = 10. The walker starts at -3 and gains 26 in 12 s, so it
    // crosses after 6 s; the loop ends safely before that.
    for (; time < 4; time += 0.1) {
        see_walker();
        ASSERT_THAT(track(), IsEmpty()) << time;
    }
    walk_until(11);
    EXPECT_THAT(tracks, ElementsAre(IsAt(way(time))));
}

} // namespace
