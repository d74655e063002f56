/*
 * Guards the tracking core behind status codes: the methods check the handle and pointers, call a
 * bt_ function on the one bt_handle_t owned here, and turn its bool into a code. init_tracker
 * creates that handle, and without it the calls that need it fail with BHT_ERROR or BHT_REFUSED.
 * execute_tracker fills the track list inside the handle, and receive_track_list copies it out.
 */
#include "bht_tracker.h"

#include <algorithm>
#include <iterator>
#include <new>

#include "cycle.h"
#include "parameters.h"
#include "stages.h"

bht_tracker::bht_tracker() = default;
bht_tracker::~bht_tracker() = default;

// A second call keeps the existing handle and starts it afresh, so a pointer from
// get_tracker_handle stays valid. If bt_init refuses the cycle time, the handle is deleted, even
// one that was working, and such a pointer must no longer be used.
uint32_t bht_tracker::init_tracker(float cycle_time)
{
    if (!handle) handle.reset(new (std::nothrow) bt_handle_t{});
    if (!handle) return BHT_OUT_OF_MEMORY;
    if (bt_init(*handle, cycle_time)) return BHT_OK;
    handle.reset();
    return BHT_ERROR;
}

uint32_t bht_tracker::execute_tracker(const bt_target_list_rv_t* targets, uint16_t count)
{
    // A null list is accepted with a count of 0, so a cycle without targets can still move the
    // tracks on.
    if (!handle || (!targets && count > 0) || count > BHT_MAX_TARGETS) return BHT_ERROR;
    return bt_execute_cycle(*handle, targets, count) ? BHT_OK : BHT_BAD_CHECKSUM;
}

uint32_t bht_tracker::receive_track_list(bt_ext_track_list_t* tracks, uint16_t* count)
{
    if (!handle || !tracks || !count) return BHT_ERROR;
    // The buffer must have room for all confirmed tracks, since the value that count holds on
    // entry is not read.
    std::copy_n(handle->track_list, handle->track_list_count, tracks);
    *count = handle->track_list_count;
    return BHT_OK;
}

uint32_t bht_tracker::reset_tracks()
{
    if (!handle) return BHT_ERROR;
    bt_reset_tracks(*handle);
    return BHT_OK;
}

uint32_t bht_tracker::set_default_values(uint32_t sensor_model)
{
    return handle && bt_set_default_values(*handle, sensor_model) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::set_installation_height(float height)
{
    return set_parameter_f32(BT_PARAMETER_F32_INSTALLATION_HEIGHT, height);
}

uint32_t bht_tracker::get_installation_height(float* height)
{
    return get_parameter_f32(BT_PARAMETER_F32_INSTALLATION_HEIGHT, height);
}

uint32_t bht_tracker::set_installation_angle(float angle)
{
    return set_parameter_f32(BT_PARAMETER_F32_INSTALLATION_PITCH_ANGLE, angle);
}

uint32_t bht_tracker::get_installation_angle(float* angle)
{
    return get_parameter_f32(BT_PARAMETER_F32_INSTALLATION_PITCH_ANGLE, angle);
}

uint32_t bht_tracker::set_ignore_zones(const bt_ignore_zone_t* zones, uint16_t count)
{
    if (count > BHT_MAX_IGNORE_ZONES) return BHT_TOO_MANY_ZONES;
    if (!handle || (!zones && count > 0)) return BHT_ERROR;
    // The checks above leave the old zones in place. From here on they are gone, and if a zone is
    // refused, those before it stay set and those after it stay cleared.
    bt_clear_ignore_zones(*handle);
    // A zone keeps its index: with zones 0 and 2 active, entry 1 stays cleared.
    for (int i = 0; i < count; ++i)
        if (zones[i].active && !bt_set_ignore_zone(handle->ignore_zones[i], zones[i])) return BHT_ERROR;
    return BHT_OK;
}

uint32_t bht_tracker::get_ignore_zones(bt_ignore_zone_t* zones)
{
    if (!handle || !zones) return BHT_ERROR;
    std::copy(std::begin(handle->ignore_zones), std::end(handle->ignore_zones), zones);
    return BHT_OK;
}

uint32_t bht_tracker::set_parameter_f32(bt_parameter_t id, float value)
{
    return handle && bt_set_parameter_f32(*handle, id, value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::set_parameter_ui16(bt_parameter_t id, uint16_t value)
{
    return handle && bt_set_parameter_ui16(*handle, id, value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::set_parameter_si16(bt_parameter_t id, int16_t value)
{
    return handle && bt_set_parameter_si16(*handle, id, value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::get_parameter_f32(bt_parameter_t id, float* value)
{
    return handle && value && bt_get_parameter_f32(*handle, id, *value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::get_parameter_ui16(bt_parameter_t id, uint16_t* value)
{
    return handle && value && bt_get_parameter_ui16(*handle, id, *value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::get_parameter_ui32(bt_parameter_t id, uint32_t* value)
{
    // This value does not depend on the handle, so it can be read before init_tracker.
    return value && bt_get_parameter_ui32(id, *value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::get_parameter_si16(bt_parameter_t id, int16_t* value)
{
    return handle && value && bt_get_parameter_si16(*handle, id, *value) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::set_parameters(const bt_parameter_value_t* values, size_t count)
{
    return handle && bt_set_parameters(*handle, values, count) ? BHT_OK : BHT_REFUSED;
}

uint32_t bht_tracker::get_parameter(bt_parameter_t id, float* value)
{
    return handle && value && bt_get_parameter(*handle, id, *value) ? BHT_OK : BHT_REFUSED;
}

// Before init_tracker this gives a null pointer with BHT_OK. Ownership stays with the tracker, so
// the caller must not delete the handle.
uint32_t bht_tracker::get_tracker_handle(bt_handle_t** tracker_handle)
{
    if (!tracker_handle) return BHT_ERROR;
    *tracker_handle = handle.get();
    return BHT_OK;
}

uint32_t bht_tracker::get_compilation_date(char* date, uint16_t* length)
{
    constexpr char Date[] = "Mar 28 2023";
    if (!date || !length) return BHT_ERROR;
    *length = sizeof Date - 1;
    // Copies 11 characters without the closing zero, so the caller must use length to find the
    // end.
    std::copy_n(Date, *length, date);
    return BHT_OK;
}
