// How a target's dot tells its signal and its speed.
#pragma once

#include <QColor>
#include <array>

// From the weakest signal to the strongest, in pixels at point size 1; from the slowest target to the fastest.
inline constexpr std::array signalSizes{28, 29, 30, 31, 34, 38, 42, 44, 46, 48, 49, 50, 51, 52, 53, 54};
extern const std::array<QColor, 7> redShades;   // approaching
extern const std::array<QColor, 7> greenShades; // leaving

struct TargetBrush
{
    QColor color; // black: static
    double size;
    bool moving;
};

// Speeds in m/s; velocity is positive towards the sensor.
TargetBrush setTargetBrush(float signal, float velocity, float staticMin, float staticMax);
