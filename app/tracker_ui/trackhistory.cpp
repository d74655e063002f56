/*
 * Keeps a queue of cycles for each track and makes curves of it. add() reads a slot through the
 * functions in TrackValues, whose order is also that of a cycle's values and of the index that
 * curve() takes. One mutex guards the map, and curves are returned as copies, so callers may use
 * them without the lock.
 */
#include "tracker_ui/trackhistory.h"

#include <cmath>
#include <limits>

#define OF(value) [](const bt_track_slot_t& track) { return static_cast<float>(track.value); }
// A slot without a target yields not-a-number, which curve() leaves out.
#define OF_TARGET(value)                                                                                               \
    [](const bt_track_slot_t& track) {                                                                                 \
        return track.target_index < 0 ? std::numeric_limits<float>::quiet_NaN() : track.target.value;                  \
    }

// 17 features, 15 track values and 7 target values make the 39 of TrackValueCount. One row too
// many doesn't compile, but a missing one leaves a null function at the end, which add() would
// call.
const std::array<TrackValue, TrackValueCount> TrackValues = {{
    {"Feature", "Acceleration Variance", OF(acceleration_variance)},
    {"Feature", "Velocity Mean", OF(velocity_mean)},
    {"Feature", "Direction Variance", OF(direction_variance)},
    {"Feature", "Direction Mean", OF(direction_mean)},
    {"Feature", "Width Mean", OF(width_mean)},
    {"Feature", "Length Mean", OF(length_mean)},
    {"Feature", "Surface Mean", OF(surface_mean)},
    {"Feature", "Velocity Spread Mean", OF(velocity_spread_mean)},
    {"Feature", "Max Signal Mean", OF(max_signal_mean)},
    {"Feature", "Width", OF(width)},
    {"Feature", "Length", OF(length)},
    {"Feature", "Velocity Spread", OF(velocity_spread)},
    {"Feature", "Max Signal", OF(max_signal)},
    {"Feature", "Min Velocity", OF(min_velocity)},
    {"Feature", "Max Velocity", OF(max_velocity)},
    {"Feature", "Nr Targets", OF(nr_targets)},
    {"Feature", "Shared Cluster", OF(shared_cluster)},

    {"Track", "Assignments", OF(assignments)},
    {"Track", "Predictions", OF(predictions)},
    {"Track", "Static Assignments", OF(static_count)},
    {"Track", "Pos X", OF(track.x)},
    {"Track", "Pos Y", OF(track.y)},
    {"Track", "Vel X", OF(track.vx)},
    {"Track", "Vel Y", OF(track.vy)},
    {"Track", "Vel In Dir", OF(track.speed)},
    {"Track", "Vel Rad", OF(track.filtered_radial_velocity)},
    {"Track", "Vel Rad Sensor", OF(track.filtered_radial_velocity - track.track.radial_velocity)},
    {"Track", "Acceleration", OF(track.speed_change)},
    {"Track", "Dir X", OF(track.direction_x)},
    {"Track", "Dir Y", OF(track.direction_y)},
    {"Track", "Quality", OF(quality)},
    {"Track", "Decision", OF(decision)},

    {"Target", "Pos X", OF_TARGET(x)},
    {"Target", "Pos Y", OF_TARGET(y)},
    {"Target", "Range", OF_TARGET(range)},
    {"Target", "Vel X", OF_TARGET(vx)},
    {"Target", "Vel Y", OF_TARGET(vy)},
    {"Target", "Vel Rad", OF_TARGET(radial_velocity)},
    {"Target", "Signal", OF_TARGET(signal)},
}};

void TrackHistory::add(const bt_handle_t& context)
{
    constexpr size_t Longest = 20001; // cycles, more than half an hour
    const std::lock_guard lock(mutex);
    // Tracks that aren't moved into this map disappear with the old one.
    std::map<uint32_t, std::deque<Cycle>> running;
    for (const bt_track_slot_t& slot : context.track_slots) {
        // Relies on the order of the states: those before BT_TRACK_SECOND get no history.
        if (slot.state < BT_TRACK_SECOND) continue;
        std::deque<Cycle>& cycles = running[slot.track_id];
        // For a new track the index operator makes an empty queue, so it needs no case of its own.
        cycles = std::move(tracks[slot.track_id]);
        Cycle& cycle = cycles.emplace_back();
        cycle.age = slot.age;
        cycle.x = slot.track.x;
        cycle.y = slot.track.y;
        for (size_t i = 0; i < TrackValueCount; ++i)
            cycle.values[i] = TrackValues[i].of(slot);
        if (cycles.size() > Longest) cycles.pop_front();
    }
    tracks = std::move(running);
}

void TrackHistory::clear()
{
    const std::lock_guard lock(mutex);
    tracks.clear();
}

// The value must be below TrackValueCount. An unknown track gives an empty curve.
Curve TrackHistory::curve(uint32_t trackId, size_t value) const
{
    const std::lock_guard lock(mutex);
    Curve curve;
    const auto track = tracks.find(trackId);
    if (track == tracks.end()) return curve;
    for (const Cycle& cycle : track->second) {
        if (std::isnan(cycle.values[value])) continue;
        curve.x << cycle.age;
        curve.y << cycle.values[value];
    }
    return curve;
}

Curve TrackHistory::path(uint32_t trackId) const
{
    // More would take too long to draw for many tracks.
    constexpr double Step = 0.5; // m
    constexpr int MostSteps = 1000;
    const std::lock_guard lock(mutex);
    Curve path;
    const auto track = tracks.find(trackId);
    if (track == tracks.end()) return path;
    const std::deque<Cycle>& cycles = track->second;
    for (auto cycle = cycles.rbegin(); cycle != cycles.rend() && path.x.size() < MostSteps; ++cycle) {
        // Measured from the last point kept, not from the neighbouring cycle, so slow tracks get
        // points too: at 0.2 m a cycle, those at 0, 0.6 and 1.2 m stay.
        if (!path.x.isEmpty() && std::hypot(cycle->x - path.x.last(), cycle->y - path.y.last()) < Step) continue;
        path.x << cycle->x;
        path.y << cycle->y;
    }
    return path;
}
