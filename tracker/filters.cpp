/*
 * Smooths each track's position and radial velocity with two Kalman filters and writes the results
 * to the track's records. For a track in use, bt_track_filter_step picks one path per cycle: seed
 * and update, hold, update, or coast. Each path ends with a prediction, because the next update
 * starts from x_pred and the predicted P. The current record is then derived from x and the
 * predicted one from x_pred.
 */
#include <algorithm>
#include <cstddef>
#include <iterator>

#include "stages.h"
#include "vectors.h"

namespace {

// ---- Matrices ----

// out = a * b
template <size_t Rows, size_t Inner, size_t Columns>
void multiply(const float (&a)[Rows][Inner], const float (&b)[Inner][Columns], float (&out)[Rows][Columns])
{
    // out is cleared and summed in place, so it must not be the same array as a or b.
    for (size_t i = 0; i < Rows; ++i)
        for (size_t j = 0; j < Columns; ++j) {
            out[i][j] = 0;
            for (size_t k = 0; k < Inner; ++k)
                out[i][j] += a[i][k] * b[k][j];
        }
}

// out = a * b, b transposed
template <size_t Rows, size_t Inner, size_t Columns>
void multiply_transposed(const float (&a)[Rows][Inner], const float (&b)[Columns][Inner], float (&out)[Rows][Columns])
{
    for (size_t i = 0; i < Rows; ++i)
        for (size_t j = 0; j < Columns; ++j) {
            out[i][j] = 0;
            for (size_t k = 0; k < Inner; ++k)
                out[i][j] += a[i][k] * b[j][k];
        }
}

template <size_t Rows, size_t Columns>
void multiply(const float (&a)[Rows][Columns], const float (&b)[Columns], float (&out)[Rows])
{
    for (size_t i = 0; i < Rows; ++i) {
        out[i] = 0;
        for (size_t k = 0; k < Columns; ++k)
            out[i] += a[i][k] * b[k];
    }
}

template <size_t Size> void set_diagonal(float (&out)[Size][Size], float value)
{
    for (size_t i = 0; i < Size; ++i)
        for (size_t j = 0; j < Size; ++j)
            out[i][j] = i == j ? value : 0;
}

template <size_t Size> void copy(const float (&from)[Size], float (&to)[Size])
{
    std::copy(std::begin(from), std::end(from), to);
}

void set_direction(float vx, float vy, float (&out)[2])
{
    const bt_point_t direction = bt_vec_normalize({vx, vy});
    out[0] = direction.x;
    out[1] = direction.y;
}

// x_pred = F x, P = F P F' + Q: the same for both filters.
template <typename Filter, size_t Size> void predict(Filter& filter, const float (&transition)[Size][Size])
{
    // x stays as it is and the result goes to x_pred, but P is overwritten, so a repeated call
    // adds the process noise again.
    multiply(transition, filter.x, filter.x_pred);
    float moved[Size][Size], covariance[Size][Size];
    multiply(transition, filter.P, moved);
    multiply_transposed(moved, transition, covariance);
    for (size_t i = 0; i < Size; ++i)
        for (size_t j = 0; j < Size; ++j)
            filter.P[i][j] = covariance[i][j] + filter.Q[i][j];
}

// P = (I - K H) P: the same for both filters.
template <size_t Size> void shrink(float (&covariance)[Size][Size], const float (&gain_times_measurement)[Size][Size])
{
    // The product goes to result first, since multiply would otherwise read covariance entries
    // that it had already overwritten.
    float factor[Size][Size], result[Size][Size];
    for (size_t i = 0; i < Size; ++i)
        for (size_t j = 0; j < Size; ++j)
            factor[i][j] = (i == j ? 1.0f : 0.0f) - gain_times_measurement[i][j];
    multiply(factor, covariance, result);
    for (size_t i = 0; i < Size; ++i)
        copy(result[i], covariance[i]);
}

// ---- Position ----

void set_cycle_time(bt_position_filter_t& filter, float dt)
{
    set_diagonal(filter.F, 1);
    // Position moves by velocity times dt: with a dt of 0.05 and a velocity of 10, x grows by 0.5
    // per prediction.
    filter.F[0][2] = filter.F[1][3] = dt;
    // This noise is added at each prediction whatever dt is, so shorter cycles add more of it per
    // second.
    set_diagonal(filter.Q, 0.05f);
}

void bt_position_filter_init(bt_position_filter_t& filter, float dt, float noise)
{
    filter.dt = dt;
    set_cycle_time(filter, dt);
    std::fill(std::begin(filter.x), std::end(filter.x), 0.0f);
    std::fill(std::begin(filter.x_pred), std::end(filter.x_pred), 0.0f);
    set_diagonal(filter.P, 10);
    set_diagonal(filter.R, noise);
    // H picks x and y out of the state x, y, vx, vy. Velocity is not measured; it is corrected
    // through the covariance that ties it to position.
    for (size_t i = 0; i < 2; ++i)
        for (size_t j = 0; j < 4; ++j)
            filter.H[i][j] = i == j;
    std::fill(std::begin(filter.direction), std::end(filter.direction), 0.0f);
    std::fill(std::begin(filter.predicted_direction), std::end(filter.predicted_direction), 0.0f);
}

void bt_position_filter_predict(bt_position_filter_t& filter)
{
    predict(filter, filter.F);
    set_direction(filter.x_pred[2], filter.x_pred[3], filter.predicted_direction);
}

void bt_position_filter_update(bt_position_filter_t& filter, float x, float y)
{
    float projected[4][2], innovation[2][2];
    multiply_transposed(filter.P, filter.H, projected);
    multiply(filter.H, projected, innovation);
    const float a = innovation[0][0] + filter.R[0][0], b = innovation[0][1] + filter.R[0][1];
    const float c = innovation[1][0] + filter.R[1][0], d = innovation[1][1] + filter.R[1][1];
    const float determinant = a * d - b * c;
    // The inverse of a 2 by 2 matrix in closed form. With a determinant of 0 there is none, and
    // the gain already in K is used again.
    if (determinant != 0) {
        const float inverse[2][2] = {{d / determinant, -b / determinant}, {-c / determinant, a / determinant}};
        // Without cross terms, a variance of 10 and a noise of 2 give a gain of 10 / 12, so a
        // residual of 1.2 moves the position by 1.
        multiply(projected, inverse, filter.K);
    }

    float expected[2], correction[4], gain_times_measurement[4][4];
    multiply(filter.H, filter.x_pred, expected);
    const float residual[2] = {x - expected[0], y - expected[1]};
    multiply(filter.K, residual, correction);
    for (size_t i = 0; i < 4; ++i)
        filter.x[i] = filter.x_pred[i] + correction[i];
    multiply(filter.K, filter.H, gain_times_measurement);
    shrink(filter.P, gain_times_measurement);
    set_direction(filter.x[2], filter.x[3], filter.direction);
}

// ---- Radial velocity ----

void set_cycle_time(bt_radial_velocity_filter_t& filter, float dt)
{
    set_diagonal(filter.F, 1);
    filter.F[0][1] = dt;
    // Unlike the position filter's noise, this scales with dt: a dt of 0.1 gives about 0.00033,
    // 0.005 and 0.1.
    filter.Q[0][0] = dt * dt * dt / 3;
    filter.Q[0][1] = filter.Q[1][0] = dt * dt / 2;
    filter.Q[1][1] = dt;
}

void bt_radial_velocity_filter_init(bt_radial_velocity_filter_t& filter, float dt, float noise)
{
    filter.dt = dt;
    set_cycle_time(filter, dt);
    filter.x[0] = filter.x[1] = 0;
    // Such a large variance lets the first measurement decide: against a noise of 1.5 the gain is
    // 10000 / 10001.5, nearly 1.
    set_diagonal(filter.P, 10000);
    filter.R = noise;
    filter.H[0] = 1;
    filter.H[1] = 0;
}

void bt_radial_velocity_filter_predict(bt_radial_velocity_filter_t& filter) { predict(filter, filter.F); }

void bt_radial_velocity_filter_update(bt_radial_velocity_filter_t& filter, float value)
{
    float projected[2];
    multiply(filter.P, filter.H, projected);
    // With one measured value this is a single number, so a division replaces the matrix inverse.
    // A noise above 0 keeps it from being 0.
    const float innovation = filter.H[0] * projected[0] + filter.H[1] * projected[1] + filter.R;
    const float residual = value - (filter.H[0] * filter.x_pred[0] + filter.H[1] * filter.x_pred[1]);
    float gain_times_measurement[2][2];
    for (size_t i = 0; i < 2; ++i) {
        filter.K[i] = projected[i] / innovation;
        filter.x[i] = filter.x_pred[i] + filter.K[i] * residual;
        for (size_t j = 0; j < 2; ++j)
            gain_times_measurement[i][j] = filter.K[i] * filter.H[j];
    }
    shrink(filter.P, gain_times_measurement);
}

// ---- Both filters of a track ----

void update_filters(bt_track_slot_t& slot, float x, float y, float radial_velocity)
{
    // The update uses up the prediction made at the end of the last step, and the predict after it
    // prepares the next. In the other order, x_pred would not include this measurement when the
    // predicted record is written.
    bt_position_filter_update(slot.position_filter, x, y);
    bt_position_filter_predict(slot.position_filter);
    bt_radial_velocity_filter_update(slot.radial_velocity_filter, radial_velocity);
    bt_radial_velocity_filter_predict(slot.radial_velocity_filter);
}

void bt_update_track_filters(bt_track_slot_t& slot)
{
    update_filters(slot, slot.target.x, slot.target.y, slot.target.radial_velocity_corrected);
}

// Without a target, the prediction is taken as measured.
void bt_coast_track_filters(bt_track_slot_t& slot)
{
    // The residual is 0, so x becomes x_pred and the position runs on at constant velocity, while
    // P still shrinks as after a real measurement.
    update_filters(slot, slot.position_filter.x_pred[0], slot.position_filter.x_pred[1],
                   slot.radial_velocity_filter.x_pred[0]);
}

// Lets the filters begin at the target that the track started from.
void bt_seed_track_filters(bt_track_slot_t& slot)
{
    copy({slot.start.x, slot.start.y, slot.start.vx, slot.start.vy}, slot.position_filter.x);
    // The uncertainty goes back to its start value, so what was learned for an earlier track in
    // this slot carries no weight.
    set_diagonal(slot.position_filter.P, 10);
    // The update reads x_pred, so the seeded state must be predicted before
    // bt_update_track_filters runs.
    bt_position_filter_predict(slot.position_filter);
    copy({slot.start.filtered_radial_velocity, 0}, slot.radial_velocity_filter.x);
    set_diagonal(slot.radial_velocity_filter.P, 10000);
    bt_radial_velocity_filter_predict(slot.radial_velocity_filter);
}

// ---- Records ----

void set_kinematics(bt_track_kinematics_t& record, const float (&state)[4], float filtered_radial_velocity)
{
    record.x = state[0];
    record.y = state[1];
    record.vx = state[2];
    record.vy = state[3];
    // speed comes first because the radial velocity below is computed with it. That one follows
    // from the position filter, while filtered_radial_velocity comes from the other filter, so the
    // two can differ.
    record.speed = bt_vec_length(velocity(record));
    record.radial_velocity = bt_vec_projection(position(record), velocity(record), record.speed);
    const bt_point_t direction = bt_vec_normalize(velocity(record));
    record.direction_x = direction.x;
    record.direction_y = direction.y;
    record.range = bt_vec_length(position(record));
    record.filtered_radial_velocity = filtered_radial_velocity;
}

void bt_update_track_record(const bt_handle_t& context, bt_track_slot_t& slot)
{
    const float frequency = context.parameters.inverse_cycle_time;
    bt_track_kinematics_t& track = slot.track;
    // Copied before set_kinematics overwrites the record, as the accelerations are differences
    // from it: vx going from 1.0 to 1.1 at 20 cycles per second gives 2.
    const bt_track_kinematics_t before = track;
    set_kinematics(track, slot.position_filter.x, slot.radial_velocity_filter.x[0]);
    track.acceleration_x = (track.vx - before.vx) * frequency;
    track.acceleration_y = (track.vy - before.vy) * frequency;
    // The filters have just been seeded in this state, so a difference from the earlier speed
    // would not show a real change.
    track.speed_change = slot.state == BT_TRACK_SECOND ? 0 : (track.speed - before.speed) * frequency;
    slot.max_speed = std::max(slot.max_speed, track.speed);
}

void bt_update_predicted_record(bt_track_slot_t& slot)
{
    // Position and velocity are the predicted ones, but the filtered radial velocity is the
    // current one.
    set_kinematics(slot.predicted, slot.position_filter.x_pred, slot.radial_velocity_filter.x[0]);
    // These come from the track record, so bt_update_track_record must run first.
    slot.predicted.acceleration_x = slot.track.acceleration_x;
    slot.predicted.acceleration_y = slot.track.acceleration_y;
    slot.predicted.speed_change = slot.track.speed_change;
}

} // namespace

void bt_init_track_filters(bt_handle_t& context, bt_track_slot_t& slot)
{
    bt_position_filter_init(slot.position_filter, context.parameters.cycle_time, 2);
    bt_radial_velocity_filter_init(slot.radial_velocity_filter, context.parameters.cycle_time, 1.5f);
}

void bt_set_filter_cycle_time(bt_handle_t& context, float dt)
{
    // Transition and process noise change while running tracks keep their state and covariance. A
    // prediction already made still spans the old cycle time.
    for (bt_track_slot_t& slot : context.track_slots) {
        set_cycle_time(slot.position_filter, dt);
        set_cycle_time(slot.radial_velocity_filter, dt);
    }
}

void bt_hold_track_filters(bt_track_slot_t& slot)
{
    // Pins the track at its last recorded place with a velocity of 0, so the prediction stays on
    // the same spot. No update follows, so P is not shrunk in a held cycle.
    copy({slot.track.x, slot.track.y, 0, 0}, slot.position_filter.x);
    bt_position_filter_predict(slot.position_filter);
    copy({0, 0}, slot.radial_velocity_filter.x);
    bt_radial_velocity_filter_predict(slot.radial_velocity_filter);
}

void bt_track_filter_step(bt_handle_t& context, bt_track_slot_t& slot)
{
    if (slot.state == BT_TRACK_FREE) return;
    // Must run before the choice below, which depends on the state, stopped and target_index as
    // they stand after this call.
    bt_update_track_status(context, slot);
    if (slot.state == BT_TRACK_SECOND) {
        bt_seed_track_filters(slot);
        // The start target gave the seed, and the current target now serves as the first
        // measurement.
        bt_update_track_filters(slot);
    } else if (slot.stopped) {
        // stopped is tested before target_index, so a stopped track is held even if it has a
        // target.
        bt_hold_track_filters(slot);
    } else if (slot.target_index >= 0) {
        bt_update_track_filters(slot);
    } else {
        bt_coast_track_filters(slot);
    }
    bt_update_track_record(context, slot);
    bt_update_predicted_record(slot);
}
