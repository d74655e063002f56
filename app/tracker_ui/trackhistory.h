// What has become of each track since it started, for the plots.
#pragma once

#include "bt_handle.h"

#include <QVector>
#include <array>
#include <deque>
#include <map>
#include <mutex>

// A value whose history is kept. The group tells where it comes from: the track, its features for the classes, or the
// target that it took.
struct TrackValue
{
    const char* group;
    const char* name;
    float (*of)(const bt_track_slot_t& track);
};

constexpr size_t TrackValueCount = 39;
extern const std::array<TrackValue, TrackValueCount> TrackValues;

struct Curve
{
    QVector<double> x, y;
};

// May be read while the tracker runs.
class TrackHistory
{
public:
    // After each cycle of the tracker. Forgets the tracks that have ended.
    void add(const bt_handle_t& context);
    void clear();

    Curve curve(uint32_t trackId, size_t value) const; // an index of TrackValues, over the track's age in cycles
    Curve path(uint32_t trackId) const;                // seen from above: the last 500 m, from the newest place back

private:
    struct Cycle
    {
        uint16_t age;
        float x, y;
        std::array<float, TrackValueCount> values; // not a number: there was no target
    };

    mutable std::mutex mutex;
    std::map<uint32_t, std::deque<Cycle>> tracks;
};
