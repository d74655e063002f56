/*
 * Keeps the tracker's tuning values and lets callers set and read them. One table ties an id to
 * its type, its byte offset in bt_parameters_t, its range, its built-in value and a rule. A set
 * writes its values into a copy, checks them against that copy and replaces the live parameters
 * only when all of them fit. A few ids stand outside the table and are handled before the lookup.
 * bt_value_at and bt_count_at turn a near and a far value into the one for a given range.
 */
#include "parameters.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <iterator>

#include "stages.h"

namespace {

enum class Type
{
    F32,
    UI16,
    SI16
};

// What a value must keep to besides its range, and in which form it is kept.
enum class Rule
{
    None,
    Switch,      // 1 when set to 1, else 0
    Degrees,     // kept in radians
    MinDistance, // at most the max_dist behind it
    MaxDistance, // at least the min_dist before it
    AtMostPredictionCount,
    AtLeastInitialisationCount
};

// Range and built-in value are in the caller's unit, degrees where the rule says so, and not in
// the stored form.
struct Parameter
{
    bt_parameter_t id;
    Type type;
    size_t field;
    float min, max;
    float built_in;
    Rule rule = Rule::None;
};

// Type is pasted into both the id and the enum value, so the two cannot disagree: F32 with
// CYCLE_TIME gives BT_PARAMETER_F32_CYCLE_TIME and Type::F32. The field itself must have that type
// too, as its bytes are copied unconverted.
#define PARAMETER(type, name, field, ...)                                                                              \
    {                                                                                                                  \
        BT_PARAMETER_##type##_##name, Type::type, offsetof(bt_parameters_t, field), __VA_ARGS__                        \
    }

// The highest uint16_t, so the upper end refuses none. A switch accepts them too, but stores 0 for
// all except 1.
constexpr float Any = 65535;
// The float just below 99; the range test includes its ends, so this keeps 99 itself out.
constexpr float Below99 = 98.99999f;
constexpr float Unbounded = -1e36f;

// name, field, lowest and highest value, built-in value, rule
constexpr Parameter Parameters[] = {
    PARAMETER(F32, CYCLE_TIME, cycle_time, 0.001f, 1, 0.1f),
    PARAMETER(F32, INSTALLATION_HEIGHT, installation_height, 0, 99, 3),
    PARAMETER(F32, INSTALLATION_PITCH_ANGLE, installation_pitch_angle, 0, 90, 3),
    PARAMETER(UI16, USE_ANGLE_CORRECTION, use_angle_correction, 0, Any, 1),
    PARAMETER(UI16, SENSOR_TYPE, sensor_type, 0, Any, 0),
    PARAMETER(UI16, TARGET_LIST_CHECKSUM_ACTIVE, checksum_active, 0, Any, 0, Rule::Switch),

    PARAMETER(F32, TARGET_LIMIT_ANGLE_MIN, angle_min, -90, 0, -78),
    PARAMETER(F32, TARGET_LIMIT_ANGLE_MAX, angle_max, 0, 90, 78),
    PARAMETER(F32, TARGET_LIMIT_RANGE_MIN, range_min, 0, 999, 0),
    PARAMETER(F32, TARGET_LIMIT_RANGE_MAX, range_max, 0, 999, 65),
    PARAMETER(F32, TARGET_LIMIT_VELOCITY_RADIAL_MIN, radial_velocity_min, 0, 99, 0),
    PARAMETER(F32, TARGET_LIMIT_VELOCITY_RADIAL_MAX, radial_velocity_max, 0, 99, 10),

    PARAMETER(UI16, CLUSTERING_DB_SCAN_MIN_NUMBER_TARGETS, min_number_targets, 1, 99, 1),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_DIST_MIN, epsilon_distance.min, 0, 99, 2),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_DIST_MIN_DIST, epsilon_distance.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_DIST_MAX, epsilon_distance.max, 0, 99, 5),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_DIST_MAX_DIST, epsilon_distance.max_dist, 0, 999, 50, Rule::MaxDistance),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_VEL_MIN, epsilon_velocity.min, 0, 99, 2),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_VEL_MIN_DIST, epsilon_velocity.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_VEL_MAX, epsilon_velocity.max, 0, 99, 5),
    PARAMETER(F32, CLUSTERING_DB_SCAN_EPSILON_VEL_MAX_DIST, epsilon_velocity.max_dist, 0, 999, 50, Rule::MaxDistance),

    PARAMETER(F32, GATE_DISTANCE_RADIAL_MIN, gate_distance.min, 0, 99, 2),
    PARAMETER(F32, GATE_DISTANCE_RADIAL_MIN_DIST, gate_distance.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(F32, GATE_DISTANCE_RADIAL_MAX, gate_distance.max, 0, 99, 2),
    PARAMETER(F32, GATE_DISTANCE_RADIAL_MAX_DIST, gate_distance.max_dist, 0, 999, 50, Rule::MaxDistance),
    PARAMETER(F32, GATE_VELOCITY_RADIAL_MIN, gate_velocity.min, 0, 99, 2),
    PARAMETER(F32, GATE_VELOCITY_RADIAL_MIN_DIST, gate_velocity.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(F32, GATE_VELOCITY_RADIAL_MAX, gate_velocity.max, 0, 99, 2),
    PARAMETER(F32, GATE_VELOCITY_RADIAL_MAX_DIST, gate_velocity.max_dist, 0, 999, 50, Rule::MaxDistance),

    PARAMETER(UI16, NM_INITIALIZATION_ACTIVE, nm_initialization_active, 0, Any, 1, Rule::Switch),
    PARAMETER(UI16, NM_TERMINATION_ACTIVE, nm_termination_active, 0, Any, 1, Rule::Switch),
    PARAMETER(UI16, INITIALISATION_COUNT, initialisation_count, 4, 99, 6),
    PARAMETER(SI16, PREDICTION_COUNT, prediction_count, 0, 99, 20),
    PARAMETER(UI16, PREDICTION_COUNT_DECREMENT, prediction_count_decrement, 0, 99, 2, Rule::AtMostPredictionCount),

    PARAMETER(UI16, RELEASE_N_MIN, release_n.min, 0, 50, 6),
    PARAMETER(F32, RELEASE_N_MIN_DIST, release_n.min_dist, Unbounded, 999, 3, Rule::MinDistance),
    PARAMETER(UI16, RELEASE_N_MAX, release_n.max, 0, 50, 6),
    PARAMETER(F32, RELEASE_N_MAX_DIST, release_n.max_dist, 0, 999, 50, Rule::MaxDistance),
    PARAMETER(UI16, RELEASE_M_MIN, release_m.min, 0, 50, 8),
    PARAMETER(F32, RELEASE_M_MIN_DIST, release_m.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(UI16, RELEASE_M_MAX, release_m.max, 0, 50, 10),
    PARAMETER(F32, RELEASE_M_MAX_DIST, release_m.max_dist, 0, 999, 50, Rule::MaxDistance),
    PARAMETER(UI16, TERMINATION_N_MIN, termination_n.min, 0, 50, 6),
    PARAMETER(F32, TERMINATION_N_MIN_DIST, termination_n.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(UI16, TERMINATION_N_MAX, termination_n.max, 0, 50, 6),
    PARAMETER(F32, TERMINATION_N_MAX_DIST, termination_n.max_dist, 0, 999, 50, Rule::MaxDistance),
    PARAMETER(UI16, TERMINATION_M_MIN, termination_m.min, 0, 50, 8),
    PARAMETER(F32, TERMINATION_M_MIN_DIST, termination_m.min_dist, 0, 999, 3, Rule::MinDistance),
    PARAMETER(UI16, TERMINATION_M_MAX, termination_m.max, 0, 50, 10),
    PARAMETER(F32, TERMINATION_M_MAX_DIST, termination_m.max_dist, 0, 999, 50, Rule::MaxDistance),

    PARAMETER(F32, PLAUSIBILISATION_DISTANCE_MAX, plausibilisation_distance_max, 0, 99, 2),
    PARAMETER(F32, PLAUSIBILISATION_DIRECTION_MAX, plausibilisation_direction_max, 0, 180, 90, Rule::Degrees),
    PARAMETER(UI16, PLAUSIBILISATION_MAX_ASSIGNMENTS, plausibilisation_max_assignments, 0, 9999, 90,
              Rule::AtLeastInitialisationCount),
    PARAMETER(F32, PLAUSIBILISATION_VELOCITY_MAX, plausibilisation_velocity_max, 0, 99, 2),
    PARAMETER(F32, PLAUSIBILISATION_RADIAL_VELOCITY_DIFF, plausibilisation_radial_velocity_diff, 0, 99, 3.5f),
    PARAMETER(F32, WIND_FILTER_DISTANCE, wind_filter_distance, 0, 99, 2.5f),
    PARAMETER(UI16, WIND_FILTER_ACTIVE, wind_filter_active, 0, Any, 1, Rule::Switch),

    PARAMETER(UI16, STOP_AND_GO_MIN_AGE_COUNTER, stop_and_go_min_age_counter, 0, 999, 20),
    PARAMETER(UI16, STOP_AND_GO_MAX_STATIC_FRAMES, stop_and_go_max_static_frames, 0, Any, 50),
    PARAMETER(F32, STOP_AND_GO_WINDOW_SIZE, stop_and_go_window_size, 0, 99, 2),
    PARAMETER(F32, STOP_AND_GO_MIN_DISTANCE_COVERED, stop_and_go_min_distance_covered, 0, 999, 5),
    PARAMETER(F32, STOP_AND_GO_MIN_ACTIVATION_SPEED, stop_and_go_min_activation_speed, 0, Below99, 1),
    PARAMETER(F32, STOP_AND_GO_EXCLUSION_RANGE, stop_and_go_exclusion_range, 0, 999, 8.3f),
};

#undef PARAMETER

const Parameter* find(bt_parameter_t id)
{
    const auto found = std::find_if(std::begin(Parameters), std::end(Parameters),
                                    [id](const Parameter& parameter) { return parameter.id == id; });
    return found == std::end(Parameters) ? nullptr : found;
}

// An id of another type counts as unknown, so the float setter cannot reach an integer field.
const Parameter* find(bt_parameter_t id, Type type)
{
    const Parameter* parameter = find(id);
    return parameter && parameter->type == type ? parameter : nullptr;
}

// Value must be the type the field has, since its size sets how many bytes are copied. memcpy
// avoids reading the struct through a pointer of another type.
template <typename Value> Value field(const bt_parameters_t& parameters, size_t offset)
{
    Value value;
    std::memcpy(&value, reinterpret_cast<const char*>(&parameters) + offset, sizeof value);
    return value;
}

template <typename Value> void store(bt_parameters_t& parameters, size_t offset, Value value)
{
    std::memcpy(reinterpret_cast<char*>(&parameters) + offset, &value, sizeof value);
}

// uint16_t and int16_t fit a float exactly, so nothing is lost on the way. Angles kept in radians
// go back to degrees.
float read(const bt_parameters_t& parameters, const Parameter& parameter)
{
    switch (parameter.type) {
    case Type::UI16:
        return field<uint16_t>(parameters, parameter.field);
    case Type::SI16:
        return field<int16_t>(parameters, parameter.field);
    default:
        return field<float>(parameters, parameter.field) * (parameter.rule == Rule::Degrees ? 57.29578f : 1);
    }
}

// Turns the caller's value into its stored form: a switch given 7 stores 0, 90 degrees become
// about 1.5708, and an integer field drops the fraction. The checks come later, in fits.
void write(bt_parameters_t& parameters, const Parameter& parameter, float value)
{
    if (parameter.rule == Rule::Switch) value = value == 1;
    if (parameter.rule == Rule::Degrees) value *= 0.017453292f;
    switch (parameter.type) {
    case Type::F32:
        return store(parameters, parameter.field, value);
    case Type::UI16:
        return store(parameters, parameter.field, static_cast<uint16_t>(value));
    case Type::SI16:
        return store(parameters, parameter.field, static_cast<int16_t>(value));
    }
}

// N may not exceed M wherever one of the two bends.
bool bt_check_nm_consistency(const bt_count_by_range_t& n, const bt_count_by_range_t& m)
{
    // Both counts run straight between their bends and stay level outside them, so the bends stand
    // for the ranges between. With M at 8 near the sensor, an N of 9 there fails at the near bend.
    const float bends[] = {n.min_dist, n.max_dist, m.min_dist, m.max_dist};
    return std::all_of(std::begin(bends), std::end(bends),
                       [&](float range) { return bt_count_at(m, range) >= bt_count_at(n, range); });
}

// Whether a value may stand where it has been written.
bool fits(const bt_parameters_t& parameters, const Parameter& parameter, float value)
{
    // Written as a negation so that NaN is refused. The value is the caller's own, so an angle is
    // compared in degrees.
    if (!(value >= parameter.min && value <= parameter.max)) return false;
    switch (parameter.rule) {
    case Rule::MinDistance:
        // Stepping one float ahead finds max_dist only while it directly follows min_dist in the
        // struct. Equal distances pass; bt_value_at and bt_count_at then jump from min to max
        // without reaching their division.
        if (value > field<float>(parameters, parameter.field + sizeof(float))) return false;
        break;
    case Rule::MaxDistance:
        if (value < field<float>(parameters, parameter.field - sizeof(float))) return false;
        break;
    case Rule::AtMostPredictionCount:
        return value <= parameters.prediction_count;
    case Rule::AtLeastInitialisationCount:
        return value >= parameters.initialisation_count;
    default:
        break;
    }
    // Relies on the enum numbering the release ids in one unbroken run, and the termination ids
    // below likewise.
    if (parameter.id >= BT_PARAMETER_UI16_RELEASE_N_MIN && parameter.id <= BT_PARAMETER_F32_RELEASE_M_MAX_DIST)
        return bt_check_nm_consistency(parameters.release_n, parameters.release_m);
    if (parameter.id >= BT_PARAMETER_UI16_TERMINATION_N_MIN && parameter.id <= BT_PARAMETER_F32_TERMINATION_M_MAX_DIST)
        return bt_check_nm_consistency(parameters.termination_n, parameters.termination_m);
    return true;
}

bool set(bt_handle_t& context, bt_parameter_t id, Type type, float value)
{
    const bt_parameter_value_t values[] = {{id, value}};
    return find(id, type) && bt_set_parameters(context, values, 1);
}

} // namespace

// All or nothing: one value that does not fit leaves the context as it was. Each id must have a
// table entry, as the result of find is used without a test; set looks it up beforehand. Of two
// values for one id the later is stored, though both are checked. An empty batch succeeds.
bool bt_set_parameters(bt_handle_t& context, const bt_parameter_value_t* values, size_t count)
{
    bt_parameters_t parameters = context.parameters;
    // Everything is written before anything is checked, so values that depend on each other may
    // come together in either order. A near release N of 9 fails against the built-in M of 8, but
    // passes when the same batch raises that M to 10.
    for (size_t i = 0; i < count; ++i)
        write(parameters, *find(values[i].id), values[i].value);
    for (size_t i = 0; i < count; ++i)
        if (!fits(parameters, *find(values[i].id), values[i].value)) return false;
    const bool other_cycle_time = parameters.cycle_time != context.parameters.cycle_time;
    context.parameters = parameters;
    if (other_cycle_time) {
        // Set after the copy went live, as the copy still carries the inverse of the old cycle
        // time.
        context.parameters.inverse_cycle_time = 1 / parameters.cycle_time;
        bt_set_filter_cycle_time(context, parameters.cycle_time);
    }
    return true;
}

bool bt_get_parameter(const bt_handle_t& context, bt_parameter_t id, float& value)
{
    const Parameter* parameter = find(id);
    if (parameter) value = read(context.parameters, *parameter);
    return parameter;
}

bool bt_set_parameter_f32(bt_handle_t& context, bt_parameter_t id, float value)
{
    return set(context, id, Type::F32, value);
}

// The command ids have no table entry and act at once. Reset and the clearing of all zones act on
// 1 alone, while the clearing of a single zone takes its index.
bool bt_set_parameter_ui16(bt_handle_t& context, bt_parameter_t id, uint16_t value)
{
    switch (id) {
    case BT_PARAMETER_UI16_RESET_PARAMETERS:
        if (value != 1) return false;
        bt_load_builtin_parameters(context);
        return true;
    case BT_PARAMETER_UI16_CLEAR_ALL_IGNORE_ZONES:
        if (value != 1) return false;
        for (bt_ignore_zone_t& zone : context.ignore_zones)
            bt_clear_ignore_zone(zone);
        return true;
    case BT_PARAMETER_UI16_CLEAR_IGNORE_ZONE:
        if (value >= BHT_MAX_IGNORE_ZONES) return false;
        bt_clear_ignore_zone(context.ignore_zones[value]);
        return true;
    default:
        return set(context, id, Type::UI16, value);
    }
}

bool bt_set_parameter_si16(bt_handle_t& context, bt_parameter_t id, int16_t value)
{
    // The interference filter lives on the handle and not in bt_parameters_t, so it gets its own
    // range test. Any accepted value but 0 makes bt_ingest_targets look for interference.
    if (id != BT_PARAMETER_SI16_INTERFERENCE_FILTER_ACTIVE) return set(context, id, Type::SI16, value);
    if (value < 0 || value > 99) return false;
    context.interference_filter_active = static_cast<uint16_t>(value);
    return true;
}

bool bt_get_parameter_f32(const bt_handle_t& context, bt_parameter_t id, float& value)
{
    const Parameter* parameter = find(id, Type::F32);
    if (!parameter) return false;
    value = read(context.parameters, *parameter);
    return true;
}

bool bt_get_parameter_ui16(const bt_handle_t& context, bt_parameter_t id, uint16_t& value)
{
    const Parameter* parameter = find(id, Type::UI16);
    // The sensor type can be set but is not given out here, although bt_get_parameter returns it.
    if (!parameter || id == BT_PARAMETER_UI16_SENSOR_TYPE) return false;
    value = field<uint16_t>(context.parameters, parameter->field);
    return true;
}

bool bt_get_parameter_si16(const bt_handle_t& context, bt_parameter_t id, int16_t& value)
{
    const Parameter* parameter = find(id, Type::SI16);
    if (!parameter) return false;
    value = field<int16_t>(context.parameters, parameter->field);
    return true;
}

bool bt_get_parameter_ui32(bt_parameter_t id, uint32_t& value)
{
    switch (id) {
    case BT_PARAMETER_UI32_VERSION_MAJOR:
        value = 2;
        return true;
    case BT_PARAMETER_UI32_VERSION_MINOR:
        value = 3;
        return true;
    case BT_PARAMETER_UI32_VERSION_PATCH:
        value = 15;
        return true;
    case BT_PARAMETER_UI32_RELEASE_DATE:
        value = 20191212;
        return true;
    default:
        return false;
    }
}

void bt_load_builtin_parameters(bt_handle_t& context)
{
    // Cycle time is left alone because inverse_cycle_time and the filters depend on it, and
    // bt_set_parameters is what keeps them in step. The other values go in through write without a
    // check, so degrees are converted as usual.
    for (const Parameter& parameter : Parameters)
        if (parameter.id != BT_PARAMETER_F32_CYCLE_TIME) write(context.parameters, parameter, parameter.built_in);
}

// Level up to min_dist and beyond max_dist, straight in between. With 2 at 3 m and 5 at 50 m, a
// range of 26.5 gives 2 + 23.5 * 3 / 47 = 3.5.
float bt_value_at(const bt_value_by_range_t& value, float range)
{
    if (range <= value.min_dist) return value.min;
    if (range > value.max_dist) return value.max;
    return value.min + (range - value.min_dist) * (value.max - value.min) / (value.max_dist - value.min_dist);
}

// Like bt_value_at, but rounded to a whole count. With 8 at 3 m and 10 at 50 m, a range of 14 adds
// 0.47 and stays at 8, while 15 adds 0.51 and gives 9.
int bt_count_at(const bt_count_by_range_t& count, float range)
{
    if (range <= count.min_dist) return count.min;
    if (range >= count.max_dist) return count.max;
    // Negative where the count falls with range, and the rounded step then lowers it.
    const float difference = static_cast<float>(count.max - count.min);
    return count.min +
           static_cast<int>(std::round(difference * (range - count.min_dist) / (count.max_dist - count.min_dist)));
}
