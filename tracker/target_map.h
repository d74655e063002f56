// Finds targets by where they are. Each target and each track looks around itself in every cycle: that is what takes
// time when there are many.
#pragma once

#include <cstdint>
#include <cstring>

#include "bt_handle.h"

// Where the targets of a cycle are, laid out so that a processor compares several at once.
class TargetMap
{
public:
    explicit TargetMap(const bt_handle_t& context) : count(context.target_count)
    {
        for (uint16_t i = 0; i < count; ++i) {
            x[i] = context.targets[i].x;
            y[i] = context.targets[i].y;
            target[i] = place[i] = i;
        }
    }

    // Calls found with the index of each target that lies at most so far from a place, in the order of the target list.
    // It compares squares, without taking roots, and may therefore find targets that lie a hair farther away.
    template <typename Found> void around(float place_x, float place_y, float distance, Found found) const
    {
        const float limit = distance * distance * 1.000001f;
        uint8_t is_near[BHT_MAX_TARGETS];
        for (int i = 0; i < count; ++i) {
            const float dx = x[i] - place_x, dy = y[i] - place_y;
            is_near[i] = dx * dx + dy * dy <= limit;
        }
        const uint8_t* const end = is_near + count;
        for (const uint8_t* hit = is_near; (hit = static_cast<const uint8_t*>(std::memchr(hit, 1, end - hit))); ++hit)
            found(target[hit - is_near]);
    }

    // The last one takes its place, so the order is lost.
    void remove(uint16_t index)
    {
        const uint16_t free = place[index];
        --count;
        x[free] = x[count];
        y[free] = y[count];
        target[free] = target[count];
        place[target[free]] = free;
    }

private:
    int count;
    float x[BHT_MAX_TARGETS], y[BHT_MAX_TARGETS];
    uint16_t target[BHT_MAX_TARGETS]; // its index
    uint16_t place[BHT_MAX_TARGETS];  // of each target in these arrays
};
