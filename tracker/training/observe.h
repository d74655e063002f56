// Runs a scene through the tracker and watches the tracks of its objects.
#pragma once

#include <array>
#include <functional>

#include "bt_handle.h"
#include "simulation.h"

// Calls watch in every cycle for each track that may be classified.
void observe(Scene scene, uint32_t model, const std::function<void(const bt_track_slot_t&)>& watch);

// The share of their time that confirmed tracks are of each class, in scenes with the seeds from first_seed on.
std::array<double, 4> time_by_class(Kind kind, uint32_t model, uint32_t first_seed, uint32_t scenes);
