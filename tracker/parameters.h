// Parameters by identifier. False: refused, and nothing has changed.
#pragma once

#include <cstddef>

#include "bht_tracker.h"
#include "bt_handle.h"

bool bt_set_parameter_f32(bt_handle_t& context, bt_parameter_t id, float value);
bool bt_set_parameter_ui16(bt_handle_t& context, bt_parameter_t id, uint16_t value);
bool bt_set_parameter_si16(bt_handle_t& context, bt_parameter_t id, int16_t value);
bool bt_get_parameter(const bt_handle_t& context, bt_parameter_t id, float& value); // of any type
bool bt_get_parameter_f32(const bt_handle_t& context, bt_parameter_t id, float& value);
bool bt_get_parameter_ui16(const bt_handle_t& context, bt_parameter_t id, uint16_t& value);
bool bt_get_parameter_si16(const bt_handle_t& context, bt_parameter_t id, int16_t& value);
bool bt_get_parameter_ui32(bt_parameter_t id, uint32_t& value);

// Sets all of the values or, when one of them does not fit the others, none.
bool bt_set_parameters(bt_handle_t& context, const bt_parameter_value_t* values, size_t count);

// Sets what suits a sensor model.
bool bt_set_default_values(bt_handle_t& context, uint32_t sensor_model);

// Resets everything but the cycle time.
void bt_load_builtin_parameters(bt_handle_t& context);

// The values that hold at a distance from the sensor.
float bt_value_at(const bt_value_by_range_t& value, float range);
int bt_count_at(const bt_count_by_range_t& count, float range);
