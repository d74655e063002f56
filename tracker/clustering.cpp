#include <algorithm>
#include <cmath>

#include "parameters.h"
#include "stages.h"

namespace {

// The targets that move, laid out so that a processor compares several at once.
struct MovingTargets
{
    int count = 0;
    uint16_t target[BHT_MAX_TARGETS];
    float x[BHT_MAX_TARGETS], y[BHT_MAX_TARGETS];
    float velocity[BHT_MAX_TARGETS];
};

struct Neighbours
{
    int count = 0;
    uint16_t target[BHT_MAX_TARGETS];
    void append(uint16_t index) { target[count++] = index; }
};

MovingTargets moving_targets(const bt_handle_t& context)
{
    MovingTargets moving;
    for (uint16_t i = 0; i < context.target_count; ++i) {
        const bt_target_list_xy_t& target = context.targets[i];
        if (target.radial_velocity == 0) continue;
        moving.target[moving.count] = i;
        moving.x[moving.count] = target.x;
        moving.y[moving.count] = target.y;
        moving.velocity[moving.count] = target.radial_velocity_corrected;
        ++moving.count;
    }
    return moving;
}

// The other moving targets around one of them.
Neighbours bt_region_query(const bt_handle_t& context, const MovingTargets& moving, uint16_t index)
{
    const bt_target_list_xy_t& target = context.targets[index];
    const float epsilon_distance = bt_value_at(context.parameters.epsilon_distance, target.range_corrected);
    const float epsilon_velocity = bt_value_at(context.parameters.epsilon_velocity, target.range_corrected);

    uint8_t is_near[BHT_MAX_TARGETS];
    for (int i = 0; i < moving.count; ++i) {
        const float dx = target.x - moving.x[i];
        const float dy = target.y - moving.y[i];
        const float difference = target.radial_velocity_corrected - moving.velocity[i];
        is_near[i] = (std::sqrt(dx * dx + dy * dy) <= epsilon_distance) & (std::fabs(difference) <= epsilon_velocity);
    }
    Neighbours neighbours;
    for (int i = 0; i < moving.count; ++i)
        if (is_near[i] && moving.target[i] != index) neighbours.append(moving.target[i]);
    return neighbours;
}

} // namespace

void bt_dbscan(bt_handle_t& context)
{
    if (context.target_count < 2) {
        context.targets[0].cluster_id = BT_CLUSTER_NOISE;
        return;
    }
    const MovingTargets moving = moving_targets(context);
    const int enough = context.parameters.min_number_targets;
    int16_t cluster_id = 0;
    for (uint16_t i = 0; i < context.target_count; ++i) {
        bt_target_list_xy_t& target = context.targets[i];
        if (target.radial_velocity == 0) target.cluster_id = BT_CLUSTER_STATIC;
        if (target.cluster_id != BT_CLUSTER_NOT_VISITED) continue;

        Neighbours members = bt_region_query(context, moving, i);
        if (members.count < enough) {
            target.cluster_id = BT_CLUSTER_NOISE;
            continue;
        }
        target.cluster_id = cluster_id;
        for (int j = 0; j < members.count; ++j)
            context.targets[members.target[j]].cluster_id = cluster_id;
        for (int j = 0; j < members.count; ++j) {
            const Neighbours more = bt_region_query(context, moving, members.target[j]);
            if (more.count < enough) continue;
            for (int k = 0; k < more.count; ++k) {
                int16_t& id = context.targets[more.target[k]].cluster_id;
                if (id == BT_CLUSTER_NOT_VISITED) members.append(more.target[k]);
                if (id == BT_CLUSTER_NOT_VISITED || id == BT_CLUSTER_NOISE) id = cluster_id;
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
    std::sort(context.cluster_order, context.cluster_order + context.cluster_order_count,
              [](const bt_cluster_order_t& a, const bt_cluster_order_t& b) {
                  return a.cluster_id != b.cluster_id ? a.cluster_id > b.cluster_id : a.target < b.target;
              });
}

void bt_count_cluster_sizes(bt_handle_t& context)
{
    if (context.cluster_order_count == 0 || context.cluster_order[0].cluster_id < 0) return;
    const bt_cluster_order_t* const end = context.cluster_order + context.cluster_order_count;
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
    const auto higher = [](const bt_cluster_order_t& a, const bt_cluster_order_t& b) {
        return a.cluster_id > b.cluster_id;
    };
    const auto [first, last] =
        std::equal_range(context.cluster_order, context.cluster_order + context.cluster_order_count,
                         bt_cluster_order_t{0, cluster_id}, higher);
    return {first, last};
}
