// People who walk and cars that drive in front of a sensor.
#pragma once

#include "datagrams.h"

namespace fake {

std::vector<Target> movingTargets(double seconds);

// As much as the tracker takes: 64 people who walk in circles, with 256 targets.
std::vector<Target> crowd(double seconds);

// signal: people reflect up to 5, cars more
Target targetAt(float range, float angle, float velocity = 0, float signal = 70);

} // namespace fake
