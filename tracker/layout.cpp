// Callers exchange these records as raw bytes and read the tracker's state in place, on every platform alike.
#include <cstddef>

#include "bt_handle.h"

// A changed size stops the build here instead of shifting what a caller reads.
static_assert(sizeof(bt_target_list_rv_t) == 24);
static_assert(sizeof(bt_ext_track_list_t) == 44);
// The size alone would miss two swapped fields of equal size, so offsets pin the order too.
static_assert(offsetof(bt_ext_track_list_t, quality) == 12);
static_assert(offsetof(bt_ext_track_list_t, class_id) == 16);
static_assert(sizeof(bt_ignore_zone_t) == 100);
static_assert(offsetof(bt_ignore_zone_t, points) == 20);

// The slot holds one of these at 572, and 572 + 68 = 640 is where its start record follows.
static_assert(sizeof(bt_target_list_xy_t) == 68);
static_assert(offsetof(bt_target_list_xy_t, radial_velocity) == 16);
static_assert(offsetof(bt_target_list_xy_t, x) == 32);
static_assert(offsetof(bt_target_list_xy_t, valid) == 48);
static_assert(offsetof(bt_target_list_xy_t, track_slot) == 52);
static_assert(offsetof(bt_target_list_xy_t, cluster_id) == 60);
static_assert(offsetof(bt_target_list_xy_t, target_state) == 64);

// The slot keeps three of these in a row, start, track and predicted, each 56 bytes after the
// last: 640, 696 and 752, with shared_cluster next at 808.
static_assert(sizeof(bt_track_kinematics_t) == 56);
static_assert(sizeof(bt_position_filter_t) == 324);
static_assert(sizeof(bt_radial_velocity_filter_t) == 88);
static_assert(sizeof(bt_running_variance_t) == 12);
static_assert(sizeof(bt_running_mean_t) == 8);

static_assert(sizeof(bt_track_slot_t) == 980);
// From 14 to 114 lie 100 bytes, room for 50 entries of uint16_t.
static_assert(offsetof(bt_track_slot_t, hit_history) == 14);
static_assert(offsetof(bt_track_slot_t, termination_n) == 114);
static_assert(offsetof(bt_track_slot_t, confirmation_age) == 118);
static_assert(offsetof(bt_track_slot_t, age) == 122);
static_assert(offsetof(bt_track_slot_t, static_count) == 128);
static_assert(offsetof(bt_track_slot_t, gate_distance) == 132);
static_assert(offsetof(bt_track_slot_t, track_id) == 140);
// The filters lie back to back: 148 + 324 = 472 and 472 + 88 = 560.
static_assert(offsetof(bt_track_slot_t, position_filter) == 148);
static_assert(offsetof(bt_track_slot_t, radial_velocity_filter) == 472);
static_assert(offsetof(bt_track_slot_t, decision) == 560);
static_assert(offsetof(bt_track_slot_t, target_index) == 568);
static_assert(offsetof(bt_track_slot_t, target) == 572);
static_assert(offsetof(bt_track_slot_t, start) == 640);
static_assert(offsetof(bt_track_slot_t, track) == 696);
static_assert(offsetof(bt_track_slot_t, predicted) == 752);
static_assert(offsetof(bt_track_slot_t, shared_cluster) == 808);
static_assert(offsetof(bt_track_slot_t, max_speed) == 836);
static_assert(offsetof(bt_track_slot_t, previous_direction) == 856);
static_assert(offsetof(bt_track_slot_t, direction_mean) == 880);
static_assert(offsetof(bt_track_slot_t, surface_mean) == 928);
static_assert(offsetof(bt_track_slot_t, max_signal_mean) == 940);
static_assert(offsetof(bt_track_slot_t, pedestrian_score) == 964);
static_assert(offsetof(bt_track_slot_t, class_id) == 976);

static_assert(offsetof(bt_handle_t, track_counter) == 16);
static_assert(offsetof(bt_handle_t, targets) == 20);
// Only the alignment is pinned, not the place, so track_order may move as long as its offset stays
// a multiple of four.
static_assert(offsetof(bt_handle_t, track_order) % 4 == 0);
