// Runs a scene through the tracker and watches the track of its object.
#pragma once

#include <functional>

#include "bt_handle.h"
#include "simulation.h"

// Calls watch after every cycle in which the object has a track that may be classified.
void observe(Scene scene, uint32_t model, const std::function<void(const bt_track_slot_t&)>& watch);

// The class that the object's confirmed track ends with; BHT_CLASS_UNCLASSIFIED when it never got a track.
uint32_t final_class(Kind kind, uint32_t model, uint32_t seed);
