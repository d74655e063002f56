// One tracker. The functions of bht.h forward to the methods named after them, and share one instance.
#pragma once

#include <cstddef>
#include <memory>

#include "bht.h"

struct bt_parameter_value_t
{
    bt_parameter_t id;
    float value;
};

class bht_tracker
{
public:
    bht_tracker();
    ~bht_tracker();

    uint32_t init_tracker(float cycle_time);
    uint32_t execute_tracker(const bt_target_list_rv_t* targets, uint16_t count);
    uint32_t receive_track_list(bt_ext_track_list_t* tracks, uint16_t* count);
    uint32_t reset_tracks();

    uint32_t set_default_values(uint32_t sensor_model);
    uint32_t set_installation_height(float height);
    uint32_t get_installation_height(float* height);
    uint32_t set_installation_angle(float angle);
    uint32_t get_installation_angle(float* angle);
    uint32_t set_ignore_zones(const bt_ignore_zone_t* zones, uint16_t count);
    uint32_t get_ignore_zones(bt_ignore_zone_t* zones);

    uint32_t set_parameter_f32(bt_parameter_t id, float value);
    uint32_t set_parameter_ui16(bt_parameter_t id, uint16_t value);
    uint32_t set_parameter_si16(bt_parameter_t id, int16_t value);
    uint32_t get_parameter_f32(bt_parameter_t id, float* value);
    uint32_t get_parameter_ui16(bt_parameter_t id, uint16_t* value);
    uint32_t get_parameter_ui32(bt_parameter_t id, uint32_t* value);
    uint32_t get_parameter_si16(bt_parameter_t id, int16_t* value);

    // Parameters of any type. Of several values all are set or, when one does not fit the others, none.
    uint32_t set_parameters(const bt_parameter_value_t* values, size_t count);
    uint32_t get_parameter(bt_parameter_t id, float* value);

    uint32_t get_tracker_handle(bt_handle_t** tracker_handle);
    static uint32_t get_compilation_date(char* date, uint16_t* length);

private:
    std::unique_ptr<bt_handle_t> handle; // null until init_tracker has succeeded
};
