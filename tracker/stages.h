// What happens to a target list, in the order in which it happens.
#pragma once

#include "bt_handle.h"

class TargetMap;

// Takes the target list in. False: three targets had a wrong checksum.
bool bt_ingest_targets(bt_handle_t& context, const bt_target_list_rv_t* targets, uint16_t count);

void bt_check_ignore_zones(const bt_handle_t& context, bt_target_list_xy_t& target);
bool bt_set_ignore_zone(bt_ignore_zone_t& stored, const bt_ignore_zone_t& zone); // false: too many points
void bt_clear_ignore_zone(bt_ignore_zone_t& zone);
void bt_clear_ignore_zones(bt_handle_t& context);

// Groups neighbouring targets that move.
void bt_dbscan(bt_handle_t& context, const TargetMap& map);
void bt_sort_targets_by_cluster(bt_handle_t& context);
void bt_count_cluster_sizes(bt_handle_t& context);

// The targets of a cluster, as a part of cluster_order.
struct bt_cluster_t
{
    const bt_cluster_order_t *first, *last;
    const bt_cluster_order_t* begin() const { return first; }
    const bt_cluster_order_t* end() const { return last; }
};
bt_cluster_t bt_cluster(const bt_handle_t& context, int16_t cluster_id);

// Lists the free slots, and the tracks in the order in which they choose their targets.
void bt_order_tracks(bt_handle_t& context);
void bt_clear_track_slot(bt_handle_t& context, bt_track_slot_t& slot);
void bt_end_track(bt_handle_t& context, bt_track_slot_t& slot); // also frees the slot for this cycle's new tracks

// One track at a time: it chooses a target, lives on or ends, and moves.
void bt_process_track_association(bt_handle_t& context, const TargetMap& map, bt_track_slot_t& slot);
void bt_update_hit_history(bt_handle_t& context, bt_track_slot_t& slot);
void bt_track_filter_step(bt_handle_t& context, bt_track_slot_t& slot);
void bt_update_track_status(const bt_handle_t& context, bt_track_slot_t& slot);

void bt_init_track_filters(bt_handle_t& context, bt_track_slot_t& slot);
void bt_set_filter_cycle_time(bt_handle_t& context, float dt);
void bt_hold_track_filters(bt_track_slot_t& slot);

// Measures all tracks, then tells what they are.
void bt_features_and_classification(bt_handle_t& context);
void bt_update_track_features(bt_handle_t& context);
void bt_classify_tracks(bt_handle_t& context);

// Confirms the plausible tracks and ends the implausible ones.
void bt_post_process_tracks(bt_handle_t& context);

// Starts tracks from the targets that are left.
void bt_start_new_tracks(bt_handle_t& context);
