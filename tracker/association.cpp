/*
 * Gives a track the target that lies closest to its prediction in position and radial velocity,
 * and marks the rest of that target's cluster as reserved. bt_process_track_association handles
 * one slot per call. The target states stay in the context between calls, so tracks handled
 * earlier have the first choice. A track can also end up without a target although one was in its
 * gates, when a similar track already holds part of the same cluster.
 */
#include <cmath>
#include <limits>

#include "parameters.h"
#include "stages.h"
#include "target_map.h"
#include "vectors.h"

namespace {

// A difference as a part of its gate; a gate of 0 lets only an exact hit through.
float part_of_gate(float difference, float gate)
{
    // Comes first, as 0 / 0 would give NaN instead of the exact hit.
    if (difference == 0) return 0;
    return gate == 0 ? std::numeric_limits<float>::infinity() : difference / gate;
}

bool may_take(const bt_track_slot_t& slot, const bt_target_list_xy_t& target)
{
    if (target.target_state == BT_TARGET_TAKEN) return false;
    // Reserved targets are open to confirmed tracks only.
    if (target.target_state != BT_TARGET_FREE && !slot.confirmed) return false;
    const bool never_static = slot.class_id == BHT_CLASS_PEDESTRIAN || slot.class_id == BHT_CLASS_OTHER;
    return !(never_static && target.radial_velocity_corrected == 0);
}

// The cost is the sum of two parts of at most 1 each, so the first target within the gates always
// beats the initial maximum.
struct Choice
{
    int target = -1;
    float cost = std::numeric_limits<float>::max();
};

// The nearest target in the gates; any moving one before the static ones.
Choice choose(const bt_handle_t& context, const TargetMap& map, const bt_track_slot_t& slot)
{
    Choice choice;
    bool moving_chosen = false;
    map.around(slot.predicted.x, slot.predicted.y, slot.gate_distance, [&](int i) {
        const bt_target_list_xy_t& target = context.targets[i];
        if (!may_take(slot, target)) return;
        const float distance =
            part_of_gate(bt_vec_distance(position(target), position(slot.predicted)), slot.gate_distance);
        const float velocity = part_of_gate(
            std::fabs(target.radial_velocity_corrected - slot.predicted.filtered_radial_velocity), slot.gate_velocity);
        // Written as a negation so that NaN is refused too.
        if (!(distance <= 1 && velocity <= 1)) return;

        const bool moving = target.radial_velocity_corrected != 0;
        const float cost = distance + velocity;
        // Costs are compared only among targets of the same kind. A static target with 0.3 gives
        // way to a moving one with 1.4, and a later static one with 0.1 no longer counts.
        if (moving == moving_chosen ? cost < choice.cost : moving) choice = {i, cost};
        moving_chosen |= moving;
    });
    return choice;
}

// Whether a track that has taken another target of the cluster is the same object as this one.
bool is_same_object(const bt_track_slot_t& slot, const bt_track_slot_t& other)
{
    if (slot.stopped && bt_vec_distance(position(slot.predicted), position(other.predicted)) <= 2 * slot.gate_distance)
        return true;
    // Relative to this slot's own speed: with 10, the other track may have 8 to 12. A speed of 0
    // is ruled out before the division.
    const float speed = slot.predicted.speed;
    return speed != 0 && std::fabs(other.predicted.speed - speed) / speed <= 0.2f &&
           bt_vec_dot(direction(slot.predicted), direction(other.predicted)) >= 0.85f;
}

bool is_taken_by_same_object(const bt_handle_t& context, const bt_track_slot_t& slot, int chosen)
{
    for (const bt_cluster_order_t& entry : bt_cluster(context, context.targets[chosen].cluster_id)) {
        const bt_target_list_xy_t& target = context.targets[entry.target];
        // A target can be taken without an owner, as by a lost track in bt_associate_track, so the
        // slot number is tested before it is used as an index.
        if (entry.target != chosen && target.target_state == BT_TARGET_TAKEN && target.track_slot >= 0 &&
            is_same_object(slot, context.track_slots[target.track_slot]))
            return true;
    }
    return false;
}

// Keeps the other reflections of the same object from starting tracks.
void reserve_cluster(bt_handle_t& context, const bt_track_slot_t& slot, int16_t cluster_id)
{
    // A vehicle score of 10 needs a pedestrian score above 15, and the track an age of at least
    // 41.
    const bool walker =
        slot.class_id == BHT_CLASS_PEDESTRIAN && slot.pedestrian_score > 1.5f * slot.vehicle_score && slot.age > 40;
    for (const bt_cluster_order_t& entry : bt_cluster(context, cluster_id)) {
        bt_target_list_xy_t& target = context.targets[entry.target];
        if (target.target_state == BT_TARGET_TAKEN) continue;
        // For a walker only targets closer than 1.5 are reserved; the others in the cluster keep
        // their state, and free ones remain open to other tracks.
        if (walker && bt_vec_distance(position(target), position(slot.track)) >= 1.5f) continue;
        target.target_state = BT_TARGET_RESERVED;
    }
}

float bt_gate_distance(const bt_handle_t& context, const bt_track_slot_t& slot)
{
    return bt_value_at(context.parameters.gate_distance, slot.predicted.range);
}

float bt_gate_velocity(const bt_handle_t& context, const bt_track_slot_t& slot)
{
    return bt_value_at(context.parameters.gate_velocity, slot.predicted.range);
}

void bt_associate_track(bt_handle_t& context, const TargetMap& map, bt_track_slot_t& slot)
{
    // Both gates must be set before choose, which reads them from the slot.
    slot.gate_distance = bt_gate_distance(context, slot);
    slot.gate_velocity = bt_gate_velocity(context, slot);
    // Stays -1 when nothing is chosen and also when the track loses its choice below.
    slot.target_index = -1;

    const Choice choice = choose(context, map, slot);
    if (choice.target < 0) return;
    bt_target_list_xy_t& target = context.targets[choice.target];
    // Must be worked out before the state is overwritten, as it depends on the target having been
    // reserved.
    const bool lost =
        target.target_state == BT_TARGET_RESERVED && is_taken_by_same_object(context, slot, choice.target);
    // Also done for a lost track: the target is used up, and no later track can take it.
    target.target_state = BT_TARGET_TAKEN;
    if (lost) return;

    slot.target_index = static_cast<int16_t>(choice.target);
    slot.decision = choice.cost;
    target.track_slot = static_cast<int32_t>(slot.slot_index);
    target.track_id = slot.track_id;
    // Runs after the chosen target is marked as taken, so reserve_cluster leaves that one alone.
    if (target.cluster_id >= 0) reserve_cluster(context, slot, target.cluster_id);
}

} // namespace

void bt_process_track_association(bt_handle_t& context, const TargetMap& map, bt_track_slot_t& slot)
{
    bt_associate_track(context, map, slot);
    // Copied after the association, so the copy carries the new state and track id. Without a hit,
    // the slot keeps its earlier target.
    if (slot.target_index >= 0) slot.target = context.targets[slot.target_index];
    // Called after a miss as well as after a hit.
    bt_update_hit_history(context, slot);
}
