/*
 * Settles which tracks are confirmed, which must wait and which end. bt_post_process_tracks walks
 * track_order, which bt_order_tracks must have filled, and leaves a track as soon as a check
 * returns something other than Plausible. The checks change slots at once, so a track may already
 * be free when its own turn comes. The entries of track_order stay where they are meanwhile, so
 * ending tracks does not disturb the walk.
 */
#include <cmath>

#include "stages.h"
#include "vectors.h"

namespace {

constexpr float Pi = 3.14159265f;

enum class Verdict
{
    Plausible,
    NotYet, // the track is not confirmed in this cycle
    Ended
};

// The track keeps its slot and its history; without confirmation_pending it just cannot reach
// confirm in this pass.
Verdict withdraw(bt_track_slot_t& slot)
{
    slot.confirmation_pending = 0;
    return Verdict::NotYet;
}

Verdict end(bt_handle_t& context, bt_track_slot_t& slot)
{
    bt_end_track(context, slot);
    return Verdict::Ended;
}

// Holds back what sways in its place, like a tree in the wind.
Verdict bt_wind_filter(bt_handle_t& context, bt_track_slot_t& slot)
{
    if (!context.parameters.wind_filter_active || !slot.confirmation_pending) return Verdict::Plausible;
    // With a vehicle score of 0.4 the pedestrian score must exceed 0.6. Such a track has to get
    // 2.5 from its start, whatever wind_filter_distance says.
    const bool clearly_pedestrian =
        slot.class_id == BHT_CLASS_PEDESTRIAN && slot.pedestrian_score > 1.5f * slot.vehicle_score;
    const float limit = clearly_pedestrian ? 2.5f : context.parameters.wind_filter_distance;
    // Negated on purpose or not, this form lets a distance that is not a number pass as plausible.
    if (!(bt_vec_distance(position(slot.start), position(slot.predicted)) < limit)) return Verdict::Plausible;
    return slot.age > 200 ? end(context, slot) : withdraw(slot);
}

// Ends what jumps from one object to another.
Verdict bt_jump_check(bt_handle_t& context, bt_track_slot_t& slot)
{
    if (!slot.confirmation_pending) return Verdict::Plausible;
    if (slot.track.speed_change > 10 || slot.predicted.speed_change > 10) return end(context, slot);
    if (std::fabs(slot.track.radial_velocity - slot.track.filtered_radial_velocity) >
        context.parameters.plausibilisation_radial_velocity_diff)
        return slot.age > 20 ? end(context, slot) : withdraw(slot);
    // Compares squares: an offset of (3, 4) gives 25 and still passes, (4, 4) gives 32 and ends
    // the track.
    const bt_point_t offset = bt_vec_sub(position(slot.target), position(slot.track));
    return bt_vec_dot(offset, offset) > 25 ? end(context, slot) : Verdict::Plausible;
}

float cross(bt_point_t a, bt_point_t b) { return a.x * b.y - a.y * b.x; }

bool segments_cross(bt_point_t a, bt_point_t a_end, bt_point_t b, bt_point_t b_end)
{
    // Solves a + on_a * way_a = b + on_b * way_b. From (0, 0) to (4, 0) and from (1, -1) to (1,
    // 1), parallel is 8, on_a 0.25 and on_b 0.5: they meet at (1, 0).
    const bt_point_t way_a = bt_vec_sub(a_end, a), way_b = bt_vec_sub(b_end, b), between = bt_vec_sub(b, a);
    const float parallel = cross(way_a, way_b);
    // Also true for a segment without length, and avoids dividing by zero. Segments that lie on
    // one line count as not crossing.
    if (parallel == 0) return false;
    const float on_a = cross(between, way_b) / parallel;
    const float on_b = cross(between, way_a) / parallel;
    return on_a >= 0 && on_a <= 1 && on_b >= 0 && on_b <= 1;
}

bool passes(const bt_track_slot_t& other, const bt_track_slot_t& stopped, float window_size)
{
    const bt_point_t centre = position(stopped.track);
    if (bt_vec_distance(centre, position(other.track)) < window_size) return true;
    const float half = std::sqrt(window_size);
    const bt_point_t corners[] = {{centre.x - half, centre.y - half},
                                  {centre.x + half, centre.y - half},
                                  {centre.x + half, centre.y + half},
                                  {centre.x - half, centre.y + half}};
    // Catches a track that is outside now but whose step to its predicted position cuts a side of
    // the square. The remainder joins the last corner to the first.
    for (int i = 0; i < 4; ++i)
        if (segments_cross(position(other.track), position(other.predicted), corners[i], corners[(i + 1) % 4]))
            return true;
    return false;
}

// Ends a stopped track that another one moves through: what stood there has gone.
void bt_stopped_track_exclusion(bt_handle_t& context, bt_track_slot_t& slot)
{
    if (!slot.stopped) return;
    for (const bt_track_slot_t& other : context.track_slots) {
        if (&other == &slot || !other.confirmed) continue;
        if (bt_vec_distance(position(slot.track), position(other.track)) >
            context.parameters.stop_and_go_exclusion_range)
            continue;
        if (passes(other, slot, context.parameters.stop_and_go_window_size)) return bt_end_track(context, slot);
    }
}

float direction_difference(const bt_track_slot_t& a, const bt_track_slot_t& b)
{
    // Rounded from double, so that every C library gives the same float.
    const auto angle = [](const bt_track_slot_t& slot) {
        return static_cast<float>(std::atan2(double{slot.track.direction_y}, double{slot.track.direction_x}));
    };
    const float difference = std::fabs(angle(a) - angle(b));
    // Takes the shorter way round: angles of 3 and -3 differ by 6, which becomes about 0.28.
    return difference > Pi ? 2 * Pi - difference : difference;
}

bool is_duplicate(const bt_parameters_t& parameters, const bt_track_slot_t& slot, const bt_track_slot_t& other)
{
    const float distance = bt_vec_distance(position(slot.track), position(other.track));
    // A track with few assignments this close counts as a duplicate whatever its speed and
    // direction; otherwise distance, speed and direction must all agree.
    if (other.assignments <= 14 && distance < 1) return true;
    return distance <= parameters.plausibilisation_distance_max &&
           std::fabs(slot.track.speed - other.track.speed) < parameters.plausibilisation_velocity_max &&
           direction_difference(slot, other) < parameters.plausibilisation_direction_max;
}

// Of two tracks on one object, ends the weaker one.
void bt_remove_duplicate_tracks(bt_handle_t& context, int place, bt_track_slot_t& slot)
{
    if (!slot.confirmed && !slot.confirmation_pending) return;
    const uint16_t max_assignments = context.parameters.plausibilisation_max_assignments;
    // Starting behind the track's own place compares each pair once.
    for (int i = place + 1; i < context.track_order_count; ++i) {
        bt_track_slot_t& other = context.track_slots[context.track_order[i].slot];
        if (other.state == BT_TRACK_FREE || other.stopped || !is_duplicate(context.parameters, slot, other)) continue;
        // At equal quality of two confirmed tracks, the one that comes first in the order is the
        // weaker one. An unconfirmed other loses to a slot that is merely pending.
        const bool other_is_weaker = !other.confirmed || (slot.confirmed && slot.quality > other.quality);
        bt_track_slot_t& weaker = other_is_weaker ? other : slot;
        // A weaker track with this many assignments is spared, and both live on.
        if (weaker.assignments > max_assignments) continue;
        bt_end_track(context, weaker);
        // The slot itself has just been emptied, so there is nothing left to compare.
        if (!other_is_weaker) return;
    }
}

void confirm(bt_handle_t& context, bt_track_slot_t& slot)
{
    if (context.parameters.sensor_type == 3417 && slot.max_signal_mean < 50.5f) {
        // Unlike bt_end_track, this does not add the slot to free_slots; it gets there when
        // bt_order_tracks next rebuilds the list.
        bt_clear_track_slot(context, slot);
        return;
    }
    slot.confirmed = 1;
    slot.confirmation_age = slot.age;
}

} // namespace

void bt_post_process_tracks(bt_handle_t& context)
{
    for (int i = 0; i < context.track_order_count; ++i) {
        bt_track_slot_t& slot = context.track_slots[context.track_order[i].slot];
        if (slot.state == BT_TRACK_FREE) continue;
        if (bt_wind_filter(context, slot) != Verdict::Plausible) continue;
        if (bt_jump_check(context, slot) != Verdict::Plausible) continue;
        if (slot.confirmation_pending && slot.quality < 50) {
            slot.confirmation_pending = 0;
            continue;
        }
        // If this ends the track, both of its confirmation flags are cleared, so the two steps
        // below do nothing.
        bt_stopped_track_exclusion(context, slot);
        bt_remove_duplicate_tracks(context, i, slot);
        if (slot.confirmation_pending) confirm(context, slot);
    }
}
