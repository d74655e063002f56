/*
 * Does the plane geometry on points by value, without any shared state. Normalizing and projecting
 * divide by lengths, so both deal with zero vectors first.
 */
#pragma once

#include <algorithm>
#include <cmath>

#include "bt_handle.h"

inline bt_point_t bt_vec_sub(bt_point_t a, bt_point_t b) { return {a.x - b.x, a.y - b.y}; }

inline float bt_vec_dot(bt_point_t a, bt_point_t b) { return a.x * b.x + a.y * b.y; }

inline float bt_vec_length(bt_point_t a) { return std::sqrt(a.x * a.x + a.y * a.y); }

inline float bt_vec_distance(bt_point_t a, bt_point_t b) { return bt_vec_length(bt_vec_sub(a, b)); }

// A zero vector comes back unchanged, so callers cannot count on length 1.
inline bt_point_t bt_vec_normalize(bt_point_t a)
{
    const float length = bt_vec_length(a);
    return length == 0 ? a : bt_point_t{a.x / length, a.y / length};
}

// A quarter turn that keeps the length: (1, 0) becomes (0, -1).
inline bt_point_t bt_vec_perpendicular(bt_point_t a) { return {a.y, -a.x}; }

// The part of a vector, whose length is known, that points along a reference.
inline float bt_vec_projection(bt_point_t reference, bt_point_t vector, float length)
{
    const float dot = bt_vec_dot(vector, reference);
    const float lengths = bt_vec_length(reference) * length;
    // Reference (2, 0) and vector (3, 4) of length 5 give 5 * 6 / 10 = 3. The clamp keeps rounding
    // from making the part longer than the vector.
    return dot == 0 || lengths == 0 ? 0 : length * std::clamp(dot / lengths, -1.0f, 1.0f);
}

// Where a target or a track is.
template <typename Record> bt_point_t position(const Record& record) { return {record.x, record.y}; }

inline bt_point_t velocity(const bt_track_kinematics_t& kinematics) { return {kinematics.vx, kinematics.vy}; }

inline bt_point_t direction(const bt_track_kinematics_t& kinematics)
{
    return {kinematics.direction_x, kinematics.direction_y};
}
