#pragma once

#include "simulation.h"

// A target with its checksum. The velocity is positive towards the sensor.
inline bt_target_list_rv_t one_target(float range, float velocity, float angle, float signal = 2)
{
    bt_target_list_rv_t target = {signal, range, velocity, angle, {}};
    set_checksum(target);
    return target;
}
