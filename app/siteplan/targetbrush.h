// How a target's dot tells its signal and its speed.
#pragma once

#include "siteplan/siteplan.h"
#include <QColor>

struct TargetBrush
{
    QColor color; // black: static, red: approaching, green: leaving; brighter when faster
    double size;
    bool moving;
};

// velocity: m/s, positive towards the sensor
TargetBrush setTargetBrush(const sw_siteplan_t& plan, float signal, float velocity);
