/*
 * Turns a target's signal into a dot size and its velocity into a colour, each by finding the band
 * that the value falls into.
 */
#include "sensor/targetbrush.h"
#include <algorithm>
#include <cmath>

const std::array<QColor, 7> redShades{"#6a0000", "#9d0000", "#bf0000", "#ef2500", "#ff4010", "#ff5020", "#ff6030"};
const std::array<QColor, 7> greenShades{"#144600", "#147200", "#14a000", "#42d600", "#67ef30", "#80ef40", "#a0ef60"};

TargetBrush setTargetBrush(float signal, float velocity, float staticMin, float staticMax)
{
    // A value on the border of two bands belongs to the lower one.
    static constexpr std::array signalBandEnds{-25, 0, 1, 5, 10, 20, 25, 30, 35, 40, 45, 50, 55, 60};
    static constexpr std::array speedBandEnds{0.5, 1.0, 1.5, 2.0, 2.5, 3.0};
    const auto band = [](const auto& ends, double value) {
        return std::find_if(ends.begin(), ends.end(), [&](auto end) { return value <= end; }) - ends.begin();
    };

    // The 14 ends make 15 bands, and one more below -45 makes the 16 sizes. A signal of 12 is in
    // band 5, so it takes signalSizes[6], which is 42.
    const double size = signalSizes[signal < -45 ? 0 : 1 + band(signalBandEnds, signal)];
    const float speed = std::abs(velocity);
    if (staticMin <= speed && speed <= staticMax) return {Qt::black, size, false};
    const auto& shades = velocity > 0 ? redShades : greenShades;
    // Six ends give seven shades: 1.2 m/s is in band 2, the third shade. Below 0.01 m/s it is the
    // lightest one instead of the darkest.
    return {speed < 0.01f ? shades.back() : shades[band(speedBandEnds, speed)], size, true};
}
