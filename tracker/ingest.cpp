/*
 * Turns a cycle's measured targets into the tracker's own records and marks those that must not
 * start a track. The list is first counted into a grid of angle and velocity on the context, since
 * interference shows only once the whole list is counted. Each target is then converted before it
 * meets the limits, which read the converted fields.
 */
#include <algorithm>
#include <bitset>
#include <cmath>
#include <cstring>

#include "counting.h"
#include "stages.h"

namespace {

constexpr float ReflectionHeight = 1.2f; // m above the ground, where people and cars reflect

// ---- Checksum ----

int bits_set(float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    return static_cast<int>(std::bitset<32>(bits).count());
}

// The low six bits of the signal's own bit pattern hold the expected number of set bits. With
// range 1 (0x3F800000, seven bits) and velocity and angle 0, they have to read 7.
bool bt_check_target_checksum(const bt_target_list_rv_t& target)
{
    uint32_t signal;
    std::memcpy(&signal, &target.signal, sizeof signal);
    return bits_set(target.range) + bits_set(target.velocity) + bits_set(target.angle) ==
           static_cast<int>(signal & 0x3F);
}

// ---- Interference: many moving targets in one direction ----

struct Cell
{
    int angle, velocity;
};

// Whether a moving target lies in the grid: from -80 degrees in steps of 5, from -20 m/s in steps of 1.
bool find_cell(float angle, float velocity, Cell& cell)
{
    const float a = (angle + 80) / 5;
    const float v = velocity + 20;
    // The cast cuts toward zero, so cell 0 reaches one step below the grid: -83 degrees gives -0.6
    // and lands there, as -77 does with 0.6. Written as a negation, the test also refuses NaN.
    if (velocity == 0 || !(a > -1 && a < BT_INTERFERENCE_ANGLES && v > -1 && v < BT_INTERFERENCE_VELOCITIES))
        return false;
    cell = {static_cast<int>(a), static_cast<int>(v)};
    return true;
}

// The most targets in two neighbouring directions, from first up to last.
int most_in_a_pair(const uint8_t* histogram, int first, int last)
{
    int most = 0;
    for (int i = first; i < last; ++i)
        most = std::max(most, histogram[i] + histogram[i + 1]);
    return most;
}

void detect_interference(bt_handle_t& context, const bt_target_list_rv_t* targets, uint16_t count)
{
    for (int i = 0; i < count; ++i) {
        Cell cell;
        if (!find_cell(targets[i].angle, targets[i].velocity, cell)) continue;
        count_up(context.interference_angle_histogram[cell.angle]);
        count_up(context.interference_cells[cell.angle][cell.velocity]);
    }
    // The halves are searched apart, so no pair straddles the middle.
    constexpr int Middle = BT_INTERFERENCE_ANGLES / 2;
    const int left = most_in_a_pair(context.interference_angle_histogram, 0, Middle - 1);
    const int right = most_in_a_pair(context.interference_angle_histogram, Middle, BT_INTERFERENCE_ANGLES - 1);
    context.interference_measure = static_cast<uint16_t>(left + right);
    context.interference_detected = context.interference_measure > context.interference_threshold;
}

// The grid holds the measured sign of the velocity, which bt_convert_target flips, so it is
// flipped back here. Static targets have no cell and never match.
bool is_interference(const bt_handle_t& context, const bt_target_list_xy_t& target)
{
    Cell cell;
    return context.interference_detected && find_cell(target.angle, -target.radial_velocity, cell) &&
           context.interference_cells[cell.angle][cell.velocity] > 3;
}

// ---- Targets ----

void bt_convert_target(const bt_parameters_t& parameters, const bt_target_list_rv_t& measured,
                       bt_target_list_xy_t& target)
{
    const float height = parameters.installation_height - ReflectionHeight;
    float range = measured.range;
    float velocity = -measured.velocity;
    // Makes the slant range a distance along the ground. Mounted at 3 m, height is 1.8, so a range
    // of 3 m becomes 2.4 m and the velocity grows by a factor of 1.25. A range no greater than the
    // height would leave no real, non-zero root to divide by.
    if (height > 0 && parameters.use_angle_correction && range > height) {
        range = std::sqrt(range * range - height * height);
        velocity = measured.range * velocity / range;
    }

    // Rounded from double, so that every C library gives the same float.
    const double angle = measured.angle * 0.017453292f;
    const float sine = static_cast<float>(std::sin(angle));
    const float cosine = static_cast<float>(std::cos(angle));

    target.signal = measured.signal;
    target.range = measured.range;
    target.angle = measured.angle;
    target.reserved = 0;
    target.radial_velocity = -measured.velocity;
    target.angle_corrected = measured.angle;
    target.range_corrected = range;
    target.radial_velocity_corrected = velocity;
    target.x = -sine * range;
    target.y = cosine * range;
    target.vx = -sine * velocity;
    target.vy = cosine * velocity;
    target.valid = 1;
    target.in_ignore_zone = 0;
    target.track_slot = -1;
    target.track_id = 0;
    target.cluster_id = BT_CLUSTER_NOT_VISITED;
    target.cluster_size = 1;
    target.target_state = BT_TARGET_FREE;
}

bool between(float value, float min, float max) { return value >= min && value <= max; }

void bt_check_target_limits(const bt_handle_t& context, bt_target_list_xy_t& target)
{
    const bt_parameters_t& limits = context.parameters;
    const bool inside =
        between(target.range, limits.range_min, limits.range_max) &&
        between(target.angle, limits.angle_min, limits.angle_max) &&
        between(std::fabs(target.radial_velocity), limits.radial_velocity_min, limits.radial_velocity_max);
    // Both states set here differ from BT_TARGET_FREE, so bt_start_new_tracks passes these targets
    // over.
    if (!inside || is_interference(context, target)) {
        target.target_state = BT_TARGET_TAKEN;
        target.valid = 0;
    } else if (target.radial_velocity == 0) {
        target.target_state = BT_TARGET_STATIC;
    }
}

} // namespace

// Gives up at the third bad checksum, with the targets before it already stored; the first two bad
// ones are kept. Storing starts at index 0, so target_count has to be 0 on entry to match.
bool bt_ingest_targets(bt_handle_t& context, const bt_target_list_rv_t* targets, uint16_t count)
{
    if (context.interference_filter_active) detect_interference(context, targets, count);

    int bad_checksums = 0;
    for (int i = 0; i < count; ++i) {
        if (context.parameters.checksum_active && !bt_check_target_checksum(targets[i]) && ++bad_checksums > 2)
            return false;
        bt_target_list_xy_t& target = context.targets[i];
        bt_convert_target(context.parameters, targets[i], target);
        bt_check_target_limits(context, target);
        bt_check_ignore_zones(context, target);
        ++context.target_count;
    }
    return true;
}
