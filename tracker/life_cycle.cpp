/*
 * Decides when a track begins, becomes established, is ready for confirmation, stands still and
 * ends. bt_update_hit_history ages a slot and records this cycle's hit or miss, and
 * bt_update_track_status then judges that history, so it has to run second. bt_start_new_tracks
 * gives slots to targets that are still free, with the first hit already written. The hit history
 * is a ring indexed by age, and a negative target_index means the slot got no target this cycle.
 */
#include <algorithm>
#include <cmath>
#include <iterator>

#include "counting.h"
#include "parameters.h"
#include "stages.h"
#include "vectors.h"

namespace {

void count_down(uint16_t& count)
{
    if (count > 0) --count;
}

// ---- N out of M ----

struct NofM
{
    uint8_t n, m;
};

// Where M falls with range, rounding N and M apart can narrow the gap between them, and M is then
// raised by one. With N from 8 to 5 and M from 10 to 8 over 3 to 50 m, a range of 17.1 gives 7 and
// 9, a gap of 2 where the far end has 3, so M becomes 10. The parameter table caps both at 50, so
// they fit uint8_t.
NofM n_of_m(const bt_count_by_range_t& n_by_range, const bt_count_by_range_t& m_by_range, float range)
{
    int n = bt_count_at(n_by_range, range);
    int m = bt_count_at(m_by_range, range);
    if (m - n < static_cast<uint16_t>(m_by_range.max - n_by_range.max) && m < m_by_range.min) ++m;
    n = std::min(n, m);
    return {static_cast<uint8_t>(n), static_cast<uint8_t>(m)};
}

// Fixed once from the range at the start, whereas bt_termination_nm works from the latest
// predicted range.
void bt_confirmation_nm(const bt_parameters_t& parameters, bt_track_slot_t& slot)
{
    const NofM confirmation = n_of_m(parameters.release_n, parameters.release_m, slot.start.range);
    slot.confirmation_n = confirmation.n;
    slot.confirmation_m = confirmation.m;
}

void bt_termination_nm(const bt_parameters_t& parameters, bt_track_slot_t& slot)
{
    const NofM termination = n_of_m(parameters.termination_n, parameters.termination_m, slot.predicted.range);
    slot.termination_n = termination.n;
    slot.termination_m = termination.m;
}

uint16_t& this_cycles_hit(bt_track_slot_t& slot) { return slot.hit_history[(slot.age - 1) % BT_HISTORY_LENGTH]; }

// Reads the ring backwards from the newest entry. The cycles may not exceed the age, or the index
// turns negative.
int hits_of_last(const bt_track_slot_t& slot, int cycles)
{
    int hits = 0;
    for (int i = 0; i < cycles; ++i)
        hits += slot.hit_history[(slot.age - 1 - i) % BT_HISTORY_LENGTH];
    return hits;
}

int hits_so_far(const bt_track_slot_t& slot) { return hits_of_last(slot, std::min<int>(slot.age, BT_HISTORY_LENGTH)); }

// ---- Stop and go ----

bool has_stopped(const bt_parameters_t& parameters, const bt_track_slot_t& slot)
{
    // For this sensor type a missing target with hardly any speed change is enough, whatever the
    // class, age or distance.
    if (parameters.sensor_type == 3417 && slot.track.speed_change < 0.01f && slot.target_index < 0) return true;
    const float speed = std::fabs(slot.track.radial_velocity);
    const float slow = parameters.stop_and_go_min_activation_speed;
    const bool walker_stands = slot.class_id == BHT_CLASS_PEDESTRIAN && speed < slow;
    const bool vehicle_stands = slot.class_id == BHT_CLASS_VEHICLE && speed < 3 * slow;
    return (walker_stands || vehicle_stands) && slot.assignments > parameters.stop_and_go_min_age_counter &&
           bt_vec_distance(position(slot.start), position(slot.track)) > parameters.stop_and_go_min_distance_covered;
}

// Counts a stopped track down, or stops one that has come to a halt. True: stopped just now.
bool bt_stop_and_go(const bt_parameters_t& parameters, bt_track_slot_t& slot)
{
    if (slot.stopped) {
        count_down(slot.static_count);
        // False although the track stands, so callers go by static_count from here on.
        return false;
    }
    if (!slot.confirmed || !has_stopped(parameters, slot)) return false;
    slot.stopped = 1;
    slot.track.vx = 0;
    slot.track.vy = 0;
    slot.static_count = parameters.stop_and_go_max_static_frames;
    slot.predictions = static_cast<uint16_t>(parameters.prediction_count);
    bt_hold_track_filters(slot);
    return true;
}

// ---- Whether a track outlives the cycle ----

bool survives_with_target(const bt_handle_t& context, bt_track_slot_t& slot)
{
    const bt_parameters_t& parameters = context.parameters;
    this_cycles_hit(slot) = 1;
    count_up(slot.assignments);
    slot.predictions -= std::min(slot.predictions, parameters.prediction_count_decrement);
    // A moving target wakes a stopped track and refills its static frames.
    if (slot.target.radial_velocity != 0) {
        slot.stopped = 0;
        slot.static_count = parameters.stop_and_go_max_static_frames;
        return true;
    }
    return bt_stop_and_go(parameters, slot) || slot.static_count != 0;
}

bool survives_without_target(const bt_handle_t& context, bt_track_slot_t& slot)
{
    const bt_parameters_t& parameters = context.parameters;
    // Taken first, because bt_stop_and_go may set stopped. While a track stands, its misses are
    // not counted and static_count alone decides.
    const bool was_stopped = slot.stopped;
    if (bt_stop_and_go(parameters, slot)) return true;
    if (was_stopped) return slot.static_count != 0;
    if (!slot.established) return false;

    count_up(slot.predictions);
    this_cycles_hit(slot) = 0;
    if (slot.confirmed && parameters.nm_termination_active) {
        bt_termination_nm(parameters, slot);
        // Cycles before the confirmation count as hits.
        const int cycles = std::min<int>(slot.age - slot.confirmation_age, slot.termination_m);
        // With N 6 and M 8, a track confirmed two cycles ago that missed both has 0 + 8 - 2 = 6
        // and lives; a third miss gives 5 and ends it.
        if (hits_of_last(slot, cycles) + slot.termination_m - cycles < slot.termination_n) return false;
    }
    const bool in_balance = slot.assignments > slot.predictions;
    if (!parameters.nm_initialization_active) return in_balance && slot.predictions < parameters.prediction_count;
    if (slot.confirmed || slot.nm_initialised) return in_balance;
    // The hits so far plus the cycles left must still reach N. With 6 of 8 at age 5, three hits
    // give 8 - 5 + 3 = 6 and go on, while two fall short.
    const bool may_still_be_confirmed = slot.age - 1 <= slot.confirmation_m &&
                                        slot.confirmation_m - slot.age + hits_so_far(slot) >= slot.confirmation_n;
    return in_balance && may_still_be_confirmed;
}

// Moves quality 30 percent of the way to an aim, which smooths out single cycles. At a cycle time
// of 0.1 s, 50 assignments are expected; decision 0, 10 of 20 predictions and 25 assignments take
// off 16.7 twice, so the aim is 66.7 and a quality of 50 becomes 55.
void bt_update_quality(const bt_parameters_t& parameters, bt_track_slot_t& slot)
{
    constexpr float Third = 33.3333f;
    float aim = 100 - slot.decision * 0.5f * Third;
    if (parameters.prediction_count != 0)
        aim -= static_cast<float>(slot.predictions) / static_cast<float>(parameters.prediction_count) * Third;
    const float expected = std::round(500 * parameters.cycle_time);
    if (slot.assignments < expected) aim -= (expected - slot.assignments) / expected * Third;
    slot.quality = std::clamp(slot.quality + (aim - slot.quality) * 0.3f, 0.0f, 100.0f);
}

// ---- Start ----

void bt_init_start_record(const bt_target_list_xy_t& target, bt_track_kinematics_t& start)
{
    start = {};
    start.x = target.x;
    start.y = target.y;
    start.vx = target.vx;
    start.vy = target.vy;
    start.radial_velocity = target.radial_velocity_corrected;
    start.range = target.range_corrected;
    start.angle = target.angle;
    start.filtered_radial_velocity = target.radial_velocity_corrected;
}

// Keeps figures left in the slot by an earlier track out of the new one's.
void reset_statistics(bt_track_slot_t& slot)
{
    slot.acceleration_stats = slot.direction_stats = {1, 0, 0, 0};
    slot.direction_mean_stats = slot.velocity_mean_stats = slot.width_mean_stats = slot.length_mean_stats =
        slot.surface_mean_stats = slot.max_signal_mean_stats = slot.velocity_spread_mean_stats = {1, 0, 0};
    slot.acceleration_variance = slot.direction_variance = 0;
    slot.direction_mean = slot.velocity_mean = slot.width_mean = slot.length_mean = slot.surface_mean =
        slot.max_signal_mean = slot.velocity_spread_mean = 0;
    slot.max_speed = 0;
}

// The start record has to be filled before bt_confirmation_nm, which reads its range. Marking the
// target as taken makes bt_start_new_tracks move on to the next.
void bt_start_track(bt_handle_t& context, bt_track_slot_t& slot, uint16_t target_index)
{
    bt_target_list_xy_t& target = context.targets[target_index];
    slot.track_id = context.track_counter++;
    slot.state = BT_TRACK_NEW;
    slot.age = 1;
    slot.assignments = 1;
    slot.hit_history[0] = 1;
    slot.target_index = static_cast<int16_t>(target_index);
    slot.static_count = context.parameters.stop_and_go_max_static_frames;
    slot.decision = 0;
    reset_statistics(slot);
    bt_init_start_record(target, slot.start);
    slot.track = slot.predicted = slot.start;
    bt_confirmation_nm(context.parameters, slot);
    target.target_state = BT_TARGET_TAKEN;
    target.track_slot = static_cast<int32_t>(slot.slot_index);
    target.track_id = slot.track_id;
}

} // namespace

void bt_update_hit_history(bt_handle_t& context, bt_track_slot_t& slot)
{
    // The age stops at its highest value; the history then moves instead.
    if (slot.age == UINT16_MAX)
        std::rotate(slot.hit_history, slot.hit_history + 1, std::end(slot.hit_history));
    else
        ++slot.age;
    const bool survives =
        slot.target_index >= 0 ? survives_with_target(context, slot) : survives_without_target(context, slot);
    if (!survives) bt_end_track(context, slot);
}

void bt_update_track_status(const bt_handle_t& context, bt_track_slot_t& slot)
{
    const bt_parameters_t& parameters = context.parameters;
    bt_update_quality(parameters, slot);
    // Tested before the state moves on, so with N of M a track is established one call after it
    // reaches BT_TRACK_RUNNING; a miss before that ends it.
    if (parameters.nm_initialization_active ? slot.state == BT_TRACK_RUNNING
                                            : slot.age == parameters.initialisation_count)
        slot.established = 1;

    if (slot.confirmed) {
        slot.confirmation_pending = 0;
    } else if (slot.state != BT_TRACK_RUNNING) {
        slot.state = slot.state == BT_TRACK_NEW ? BT_TRACK_SECOND : BT_TRACK_RUNNING;
    } else if (slot.target_index < 0) {
        return;
    } else if (parameters.nm_initialization_active) {
        const int hits = hits_so_far(slot);
        if (hits >= slot.confirmation_n) slot.confirmation_pending = slot.nm_initialised = 1;
        if (hits == slot.confirmation_n) slot.nm_met_age = slot.age;
    } else if (slot.age >= parameters.initialisation_count) {
        slot.confirmation_pending = 1;
    }
}

void bt_start_new_tracks(bt_handle_t& context)
{
    // Carries over from slot to slot, so targets are served in list order until slots or targets
    // run out.
    uint16_t target = 0;
    for (int i = 0; i < context.free_slot_count; ++i) {
        while (target < context.target_count && context.targets[target].target_state != BT_TARGET_FREE)
            ++target;
        if (target == context.target_count) return;
        bt_start_track(context, context.track_slots[context.free_slots[i]], target);
    }
}
