/*
 * Runs one tracking cycle in a fixed order: targets are taken in and clustered, existing tracks
 * are matched, filtered and classified, new tracks start, and confirmed ones are copied to the
 * track list. The stages share one bt_handle_t and build on what earlier ones wrote there, so they
 * can't be reordered freely. bt_init must have prepared the handle; bt_reset_cycle clears one
 * cycle's results while the track slots live on.
 */
#include "cycle.h"

#include <cmath>
#include <cstring>

#include "parameters.h"
#include "stages.h"
#include "target_map.h"

namespace {

void bt_reset_cycle(bt_handle_t& context)
{
    context.target_count = 0;
    context.group_count = 0;
    context.cluster_count = 0;
    context.track_list_count = 0;
    context.ended_track_count = 0;
    context.interference_measure = 0;
    context.interference_detected = 0;
    std::memset(context.interference_angle_histogram, 0, sizeof context.interference_angle_histogram);
    std::memset(context.interference_cells, 0, sizeof context.interference_cells);
}

// Appends at track_list_count, so bt_reset_cycle must have set that to 0 earlier in the cycle.
void bt_build_track_list(bt_handle_t& context)
{
    for (const bt_track_slot_t& slot : context.track_slots) {
        if (!slot.confirmed) continue;
        bt_ext_track_list_t& track = context.track_list[context.track_list_count++];
        track.track_id = slot.track_id;
        track.age = slot.age;
        track.predictions = slot.predictions;
        track.static_count = slot.static_count;
        track.quality = slot.quality;
        track.class_id = slot.class_id;
        track.x = slot.track.x;
        track.y = slot.track.y;
        track.vx = slot.track.vx;
        track.vy = slot.track.vy;
        track.direction_x = slot.track.direction_x;
        track.direction_y = slot.track.direction_y;
    }
}

} // namespace

bool bt_init(bt_handle_t& context, float cycle_time)
{
    // The negated comparison refuses NaN too. It comes before the first write, so a refused call
    // leaves the context as it was.
    if (!(cycle_time > 0) || std::isinf(cycle_time)) return false;
    context.track_capacity = BHT_MAX_TRACKS;
    context.target_capacity = BHT_MAX_TARGETS;
    bt_reset_cycle(context);
    context.track_counter = 0;
    context.interference_filter_active = 0;
    context.interference_threshold = 10;
    context.parameters.cycle_time = cycle_time;
    context.parameters.inverse_cycle_time = 1 / cycle_time;
    bt_load_builtin_parameters(context);
    bt_clear_ignore_zones(context);
    for (uint32_t i = 0; i < BHT_MAX_TRACKS; ++i) {
        context.track_slots[i].slot_index = i;
        bt_clear_track_slot(context, context.track_slots[i]);
        // Reads the cycle time from the parameters, so that must be stored before this loop.
        bt_init_track_filters(context, context.track_slots[i]);
    }
    return true;
}

bool bt_execute_cycle(bt_handle_t& context, const bt_target_list_rv_t* targets, uint16_t count)
{
    bt_reset_cycle(context);
    // The reset has already emptied the track list, so after a refusal no tracks of the cycle
    // before can be read.
    if (!bt_ingest_targets(context, targets, count)) return false;

    const TargetMap map(context);
    bt_dbscan(context, map);
    bt_sort_targets_by_cluster(context);
    bt_count_cluster_sizes(context);

    bt_order_tracks(context);
    for (int i = 0; i < context.track_order_count; ++i) {
        bt_track_slot_t& slot = context.track_slots[context.track_order[i].slot];
        // One track is matched and filtered before the next, so changes made for it are in place
        // when the next is matched.
        bt_process_track_association(context, map, slot);
        bt_track_filter_step(context, slot);
    }
    bt_features_and_classification(context);
    bt_post_process_tracks(context);
    bt_start_new_tracks(context);
    bt_build_track_list(context);
    return true;
}

void bt_reset_tracks(bt_handle_t& context)
{
    bt_reset_cycle(context);
    context.track_counter = 0;
    for (bt_track_slot_t& slot : context.track_slots)
        bt_end_track(context, slot);
}
