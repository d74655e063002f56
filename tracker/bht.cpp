/*
 * Offers the tracker as plain functions over one bht_tracker object that they all share. Each
 * function passes its arguments on unchanged and hands back the member's status code, so argument
 * checks and error codes come from the tracker alone. Call bht_init_tracker first; then, for each
 * cycle, call bht_execute_tracker and read the result with bht_receive_track_list before the next
 * cycle replaces it.
 */
#include "bht.h"

#include "bht_tracker.h"

// There is one instance for all callers and no lock around it here, so calls from several threads
// must be serialised by the caller.
static bht_tracker tracker;

uint32_t bht_init_tracker(float cycle_time) { return tracker.init_tracker(cycle_time); }

uint32_t bht_execute_tracker(const bt_target_list_rv_t* targets, uint16_t count)
{
    return tracker.execute_tracker(targets, count);
}

uint32_t bht_receive_track_list(bt_ext_track_list_t* tracks, uint16_t* count)
{
    return tracker.receive_track_list(tracks, count);
}

uint32_t bht_reset_tracks() { return tracker.reset_tracks(); }

uint32_t bht_set_default_values(uint32_t sensor_model) { return tracker.set_default_values(sensor_model); }

uint32_t bht_set_installation_height(float height) { return tracker.set_installation_height(height); }

uint32_t bht_get_installation_height(float* height) { return tracker.get_installation_height(height); }

uint32_t bht_set_installation_angle(float angle) { return tracker.set_installation_angle(angle); }

uint32_t bht_get_installation_angle(float* angle) { return tracker.get_installation_angle(angle); }

uint32_t bht_set_ignore_zones(const bt_ignore_zone_t* zones, uint16_t count)
{
    return tracker.set_ignore_zones(zones, count);
}

uint32_t bht_get_ignore_zones(bt_ignore_zone_t* zones) { return tracker.get_ignore_zones(zones); }

uint32_t bht_set_parameter_f32(bt_parameter_t id, float value) { return tracker.set_parameter_f32(id, value); }

uint32_t bht_set_parameter_ui16(bt_parameter_t id, uint16_t value) { return tracker.set_parameter_ui16(id, value); }

uint32_t bht_set_parameter_si16(bt_parameter_t id, int16_t value) { return tracker.set_parameter_si16(id, value); }

uint32_t bht_get_parameter_f32(bt_parameter_t id, float* value) { return tracker.get_parameter_f32(id, value); }

uint32_t bht_get_parameter_ui16(bt_parameter_t id, uint16_t* value) { return tracker.get_parameter_ui16(id, value); }

uint32_t bht_get_parameter_ui32(bt_parameter_t id, uint32_t* value) { return tracker.get_parameter_ui32(id, value); }

uint32_t bht_get_parameter_si16(bt_parameter_t id, int16_t* value) { return tracker.get_parameter_si16(id, value); }

uint32_t bht_get_tracker_handle(bt_handle_t** handle) { return tracker.get_tracker_handle(handle); }

// Called on the class rather than on the instance, so it needs no earlier bht_init_tracker.
uint32_t bht_get_compilation_date(char* date, uint16_t* length)
{
    return bht_tracker::get_compilation_date(date, length);
}
