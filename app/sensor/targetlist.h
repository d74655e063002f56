// The target record that every source of targets sends: Ethernet sensor, analyzer, serial line and playback.
#pragma once

#include <QList>
#include <QMetaType>
#include <algorithm>
#include <cstdint>

// As a sensor sends it and as recordings keep it; also the tracker's input record.
struct targetList_vx
{
    float signal;
    float range;    // m
    float velocity; // m/s, as the sensor reports it
    float angle;    // degrees
    uint32_t word4;
    uint32_t word5;
};
static_assert(sizeof(targetList_vx) == 24, "stored and sent as raw bytes");

// A source that sends a list every so many ms may be silent for so long. What comes later does not follow on the last
// list.
constexpr int longestSilence(int period) { return std::max(2000, 2 * period); }

Q_DECLARE_METATYPE(targetList_vx)
