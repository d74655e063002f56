// People who walk and cars that drive in front of a sensor.
#pragma once

#include "datagrams.h"

namespace fake {

std::vector<Target> movingTargets(double seconds);

Target targetAt(float range, float angle, float velocity = 0);

} // namespace fake
