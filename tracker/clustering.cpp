/*
 * Groups moving targets that lie close together and have similar radial velocities into clusters,
 * by the DBSCAN method. bt_dbscan writes a cluster id into the targets, bt_sort_targets_by_cluster
 * builds an index ordered by that id, and bt_count_cluster_sizes and bt_cluster read ranges from
 * the index, so they must run in that order. Ids from 0 up are clusters; negative ids mark targets
 * outside them.
 */
#include <algorithm>
#include <cmath>

#include "parameters.h"
#include "stages.h"
#include "target_map.h"
#include "vectors.h"

namespace {

// append does not check for room: the array can hold each target once, so no index may be appended
// twice.
struct Neighbours
{
    int count = 0;
    uint16_t target[BHT_MAX_TARGETS];
    void append(uint16_t index) { target[count++] = index; }
};

// The limit is looked up at the target's own range, so two targets may disagree on whether they
// are neighbours.
float bt_epsilon_distance(const bt_handle_t& context, uint16_t index)
{
    return bt_value_at(context.parameters.epsilon_distance, context.targets[index].range_corrected);
}

float bt_epsilon_velocity(const bt_handle_t& context, uint16_t index)
{
    return bt_value_at(context.parameters.epsilon_velocity, context.targets[index].range_corrected);
}

// The other moving targets around one of them.
Neighbours bt_region_query(const bt_handle_t& context, const TargetMap& map, uint16_t index)
{
    const bt_target_list_xy_t& target = context.targets[index];
    const float epsilon_distance = bt_epsilon_distance(context, index);
    const float epsilon_velocity = bt_epsilon_velocity(context, index);

    Neighbours neighbours;
    map.around(target.x, target.y, epsilon_distance, [&](uint16_t i) {
        const bt_target_list_xy_t& other = context.targets[i];
        const float difference = target.radial_velocity_corrected - other.radial_velocity_corrected;
        if (i != index && other.radial_velocity != 0 && std::fabs(difference) <= epsilon_velocity &&
            bt_vec_distance(position(target), position(other)) <= epsilon_distance)
            neighbours.append(i);
    });
    return neighbours;
}

} // namespace

void bt_dbscan(bt_handle_t& context, const TargetMap& map)
{
    if (context.target_count < 2) {
        context.targets[0].cluster_id = BT_CLUSTER_NOISE;
        return;
    }
    TargetMap free = map; // without the targets that are in a cluster
    const int enough = context.parameters.min_number_targets;
    int16_t cluster_id = 0;
    for (uint16_t i = 0; i < context.target_count; ++i) {
        bt_target_list_xy_t& target = context.targets[i];
        if (target.radial_velocity == 0) target.cluster_id = BT_CLUSTER_STATIC;
        if (target.cluster_id != BT_CLUSTER_NOT_VISITED) continue;

        Neighbours members = bt_region_query(context, map, i);
        // members leaves out the target itself, so with enough at 2 a cluster needs at least three
        // targets.
        if (members.count < enough) {
            target.cluster_id = BT_CLUSTER_NOISE;
            continue;
        }
        const auto add = [&](uint16_t member) {
            int16_t& id = context.targets[member].cluster_id;
            if (id < 0) free.remove(member);
            id = cluster_id;
        };
        add(i);
        for (int j = 0; j < members.count; ++j)
            add(members.target[j]);
        // members grows while it is walked, which spreads the cluster outwards. Additions come
        // from free, and add removes them there, so a target is not queued twice and the array has
        // room.
        for (int j = 0; j < members.count; ++j) {
            const Neighbours more = bt_region_query(context, free, members.target[j]);
            if (more.count == 0) continue;
            // Those in clusters count too.
            if (more.count < enough && bt_region_query(context, map, members.target[j]).count < enough) continue;
            for (int k = 0; k < more.count; ++k) {
                // A noise target already showed too few neighbours when it was visited, so it
                // joins the edge of the cluster but is not searched from. This test must come
                // before add overwrites the id.
                if (context.targets[more.target[k]].cluster_id != BT_CLUSTER_NOISE) members.append(more.target[k]);
                add(more.target[k]);
            }
        }
        ++cluster_id;
    }
    context.cluster_count = static_cast<uint16_t>(cluster_id);
}

void bt_sort_targets_by_cluster(bt_handle_t& context)
{
    context.cluster_order_count = context.target_count;
    for (uint16_t i = 0; i < context.target_count; ++i)
        context.cluster_order[i] = {i, context.targets[i].cluster_id};
    // Highest id first puts the clusters ahead of the negative ids, and equal ids follow the
    // target index: ids 0, -1, 1, 0 give targets 2, 0, 3, 1.
    std::sort(context.cluster_order, context.cluster_order + context.cluster_order_count,
              [](const bt_cluster_order_t& a, const bt_cluster_order_t& b) {
                  return a.cluster_id != b.cluster_id ? a.cluster_id > b.cluster_id : a.target < b.target;
              });
}

void bt_count_cluster_sizes(bt_handle_t& context)
{
    if (context.cluster_order_count == 0 || context.cluster_order[0].cluster_id < 0) return;
    const bt_cluster_order_t* const end = context.cluster_order + context.cluster_order_count;
    // A target outside the clusters counts as a group of its own: ids 1, 0, 0, -1 add 3 to
    // group_count.
    for (const bt_cluster_order_t* entry = context.cluster_order; entry != end; ++context.group_count) {
        if (entry->cluster_id < 0) {
            ++entry;
            continue;
        }
        const bt_cluster_t cluster = bt_cluster(context, entry->cluster_id);
        for (const bt_cluster_order_t& member : cluster)
            context.targets[member.target].cluster_size = static_cast<uint16_t>(cluster.last - cluster.first);
        entry = cluster.last;
    }
}

bt_cluster_t bt_cluster(const bt_handle_t& context, int16_t cluster_id)
{
    // Must match the falling order of the sort, or the binary search fails. An id that is absent
    // gives an empty range.
    const auto higher = [](const bt_cluster_order_t& a, const bt_cluster_order_t& b) {
        return a.cluster_id > b.cluster_id;
    };
    const auto [first, last] =
        std::equal_range(context.cluster_order, context.cluster_order + context.cluster_order_count,
                         bt_cluster_order_t{0, cluster_id}, higher);
    return {first, last};
}
