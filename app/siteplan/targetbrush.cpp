/*
 * Maps a target to its dot: the signal picks the size and the velocity the colour, but a speed
 * within the plan's static range, both ends included, gives black and counts as not moving.
 */
#include "siteplan/targetbrush.h"
#include <algorithm>
#include <array>
#include <cmath>

TargetBrush setTargetBrush(const sw_siteplan_t& plan, float signal, float velocity)
{
    // A value on the border of two bands belongs to the lower one.
    static constexpr std::array signalBandEnds{-25, 0, 1, 5, 10, 20, 25, 30, 35, 40, 45, 50, 55, 60};
    static constexpr std::array signalSizes{28, 29, 30, 31, 34, 38, 42, 44, 46, 48, 49, 50, 51, 52, 53, 54};
    static constexpr std::array speedBandEnds{0.5, 1.0, 1.5, 2.0, 2.5, 3.0};
    static const std::array<QColor, 7> redRamp{"#6a0000", "#9d0000", "#bf0000", "#ef2500",
                                               "#ff4010", "#ff5020", "#ff6030"};
    static const std::array<QColor, 7> greenRamp{"#144600", "#147200", "#14a000", "#42d600",
                                                 "#67ef30", "#80ef40", "#a0ef60"};
    const auto band = [](const auto& ends, double value) {
        return std::find_if(ends.begin(), ends.end(), [&](auto end) { return value <= end; }) - ends.begin();
    };

    // Below -45 is a band of its own, so there are two more sizes than band ends: a signal of 7
    // falls into band 4 and gets size 38, one above 60 gets 54.
    const double size = signalSizes[signal < -45 ? 0 : 1 + band(signalBandEnds, signal)];
    const double speed = std::abs(velocity);
    if (plan.staticMin <= speed && speed <= plan.staticMax) return {Qt::black, size, false};
    const auto& ramp = velocity > 0 ? redRamp : greenRamp;
    return {speed < 0.01 ? ramp.back() : ramp[band(speedBandEnds, speed)], size, true};
}
