/*
 * Measures the object behind each track in this cycle and folds the values into the running
 * statistics that the classifier reads. measure_shape takes the targets of the track's cluster and
 * finds their extent along and across its direction; update_statistics then adds the result for
 * running, moving tracks that share their cluster with no other. Both rely on the sorted cluster
 * index and the filtered track record, so those must be up to date first.
 */
#include <algorithm>
#include <cmath>
#include <limits>

#include "counting.h"
#include "stages.h"
#include "vectors.h"

namespace {

constexpr float Largest = std::numeric_limits<float>::max();
constexpr float HalfWidth = 3; // m; targets farther to the side are not part of the object

struct Extent
{
    // Starts inverted, so the first value sets both ends.
    float min = Largest, max = -Largest;
    void include(float value)
    {
        min = std::min(min, value);
        max = std::max(max, value);
    }
    float size() const { return std::fabs(max - min); }
    float farthest() const { return std::max(std::fabs(max), std::fabs(min)); }
};

// ---- Running statistics ----

float next_mean(float mean, uint16_t count, float value)
{
    // count includes the new value, so it must start at 1 and is raised afterwards: a mean of 4, a
    // count of 3 and a value of 7 give (2 * 4 + 7) / 3 = 5. Once count_up holds the count at its
    // highest value, new values keep a fixed small weight.
    return (static_cast<float>(count - 1) * mean + value) / static_cast<float>(count);
}

float running_mean_update(bt_running_mean_t& stats, float value)
{
    stats.mean = next_mean(stats.mean, stats.count, value);
    count_up(stats.count);
    return stats.mean;
}

// Gives the standard deviation.
float bt_running_variance_update(bt_running_variance_t& stats, float value)
{
    stats.mean = next_mean(stats.mean, stats.count, value);
    stats.mean_of_squares = next_mean(stats.mean_of_squares, stats.count, value * value);
    count_up(stats.count);
    // Rounding can push the difference slightly below 0, and fabs then keeps the root from giving
    // NaN.
    return std::sqrt(std::fabs(stats.mean_of_squares - stats.mean * stats.mean));
}

// ---- The object in this cycle ----

// The targets that belong to the track's object: those of its target's cluster, or that target alone.
bt_cluster_t object_targets(const bt_handle_t& context, const bt_track_slot_t& slot, bt_cluster_order_t& alone)
{
    const int16_t cluster_id = context.targets[slot.target_index].cluster_id;
    if (cluster_id >= 0) return bt_cluster(context, cluster_id);
    // The returned range points at alone, so the caller must keep that object alive while it reads
    // the range.
    alone = {static_cast<uint16_t>(slot.target_index), cluster_id};
    return {&alone, &alone + 1};
}

void measure_shape(const bt_handle_t& context, bt_track_slot_t& slot)
{
    slot.shared_cluster = 0;
    slot.nr_targets = 1;
    // A target with no radial velocity is not measured: the sizes of an earlier cycle remain.
    if (slot.target.radial_velocity_corrected == 0) return;

    const bt_point_t along = direction(slot.track);
    const bt_point_t across = bt_vec_perpendicular(along);
    Extent length, width, velocity;
    float max_signal = -Largest, sum = 0, sum_of_squares = 0;
    int taken = 0;
    uint16_t used = 0;
    bt_cluster_order_t alone;
    for (const bt_cluster_order_t& entry : object_targets(context, slot, alone)) {
        const bt_target_list_xy_t& target = context.targets[entry.target];
        // Counted before the width test, so a taken target far to the side still marks the cluster
        // as shared.
        taken += target.target_state == BT_TARGET_TAKEN;
        const bt_point_t offset = bt_vec_sub(position(target), position(slot.track));
        const float sideways = bt_vec_dot(offset, across);
        if (!(std::fabs(sideways) < HalfWidth)) continue;
        ++used;
        length.include(bt_vec_dot(offset, along));
        width.include(sideways);
        velocity.include(target.radial_velocity_corrected);
        max_signal = std::max(max_signal, target.signal);
        sum += target.radial_velocity_corrected;
        sum_of_squares += target.radial_velocity_corrected * target.radial_velocity_corrected;
    }
    slot.shared_cluster = taken > 1;
    slot.nr_targets = used;
    // One target has no extent of its own, so its distance from the track position is used: a
    // target 0.4 m behind gives a length of 0.4.
    if (used == 1) {
        slot.length = length.farthest();
        slot.width = width.farthest();
    } else if (used > 1) {
        const float mean = sum / used;
        slot.length = length.size();
        slot.width = width.size();
        // Velocities of 4 and 6 give 26 - 25 = 1, so a spread of 1.
        slot.velocity_spread = std::sqrt(std::fabs(sum_of_squares / used - mean * mean));
    }
    slot.min_velocity = velocity.min;
    slot.max_velocity = velocity.max;
    slot.max_signal = max_signal;
}

void update_statistics(bt_track_slot_t& slot)
{
    // A single target gives distances rather than sizes, so it is kept out of these means.
    if (slot.nr_targets >= 2) {
        slot.width_mean = running_mean_update(slot.width_mean_stats, slot.width);
        slot.length_mean = running_mean_update(slot.length_mean_stats, slot.length);
        slot.velocity_spread_mean = running_mean_update(slot.velocity_spread_mean_stats, slot.velocity_spread);
        slot.surface_mean = slot.width_mean * slot.length_mean;
    }
    // Without a target in use, max_signal still holds its huge negative start value, which would
    // ruin the mean.
    if (slot.nr_targets == 0) return;

    slot.acceleration_variance = bt_running_variance_update(slot.acceleration_stats, slot.track.speed_change);
    slot.max_signal_mean = running_mean_update(slot.max_signal_mean_stats, slot.max_signal);
    slot.velocity_mean = running_mean_update(slot.velocity_mean_stats, slot.track.speed);

    const bt_point_t now = direction(slot.track);
    // Read before the updates below raise the count. The first direction is compared with itself,
    // which counts as no turn.
    const bool first = slot.direction_stats.count == 1;
    const bt_point_t before = first ? now : bt_point_t{slot.previous_direction[0], slot.previous_direction[1]};
    const float turn = bt_vec_dot(before, now); // the cosine of the angle
    slot.direction_variance = bt_running_variance_update(slot.direction_stats, turn);
    slot.direction_mean = running_mean_update(slot.direction_mean_stats, turn);
    slot.previous_direction[0] = now.x;
    slot.previous_direction[1] = now.y;
}

} // namespace

void bt_update_track_features(bt_handle_t& context)
{
    for (int i = 0; i < context.track_order_count; ++i) {
        bt_track_slot_t& slot = context.track_slots[context.track_order[i].slot];
        // measure_shape uses target_index to read the target array, so a track without a target
        // keeps its last shape.
        if (slot.target_index < 0) continue;
        measure_shape(context, slot);
        if (slot.state == BT_TRACK_RUNNING && !slot.shared_cluster && slot.target.radial_velocity_corrected != 0)
            update_statistics(slot);
    }
}
