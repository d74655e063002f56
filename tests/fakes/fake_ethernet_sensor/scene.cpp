#include "scene.h"

#include <bitset>
#include <cmath>
#include <cstring>

namespace fake {

namespace {

constexpr float Degrees = 57.29578f;

// Moves to and fro between two points, x to the right of the sensor and y in front of it, in m.
struct Mover
{
    float x1, y1, x2, y2;
    float speed;         // m/s
    float width, length; // of what reflects, m
    int reflections;
};

constexpr Mover Movers[] = {
    {-8, 12, 8, 16, 1.4f, 0, 0, 1},                                     // across
    {3, 30, 2, 6, 1.2f, 0, 0, 1},                                       // towards the sensor and back
    {-15, 35, 5, 20, 1.7f, 0, 0, 1},   {-4, 90, -3, 15, 9, 1.6f, 4, 4}, // cars
    {-40, 55, 35, 50, 12, 1.6f, 4, 4},
};

// A sensor sends few digits, and in the last 6 bits of the signal how many bits of the three other values are set.
float rounded(float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    bits &= ~0xFFFu;
    std::memcpy(&value, &bits, sizeof bits);
    return value;
}

uint32_t bitsOf(float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    return bits;
}

} // namespace

Target targetAt(float range, float angle, float velocity)
{
    Target target{70, rounded(range), rounded(velocity), rounded(angle)};
    size_t set = 0;
    for (const float value : {target.range, target.velocity, target.angle})
        set += std::bitset<32>(bitsOf(value)).count();
    const uint32_t signal = (bitsOf(target.signal) & ~0x3Fu) | static_cast<uint32_t>(set);
    std::memcpy(&target.signal, &signal, sizeof signal);
    return target;
}

std::vector<Target> movingTargets(double seconds)
{
    std::vector<Target> targets;
    for (const Mover& mover : Movers) {
        const float dx = mover.x2 - mover.x1, dy = mover.y2 - mover.y1;
        const float way = std::hypot(dx, dy);
        const auto travelled = static_cast<float>(std::fmod(seconds * mover.speed, 2.0 * way));
        const bool back = travelled > way;
        const float part = (back ? 2 * way - travelled : travelled) / way;
        const float speed = back ? -mover.speed : mover.speed;

        for (int i = 0; i < mover.reflections; ++i) {
            const float x = mover.x1 + part * dx + (i % 2) * mover.width;
            const float y = mover.y1 + part * dy + (i / 2) * mover.length;
            const float range = std::hypot(x, y);
            const float towards = -(x * dx + y * dy) / (range * way) * speed;
            targets.push_back(targetAt(range, std::atan2(-x, y) * Degrees, towards));
        }
    }
    return targets;
}

} // namespace fake
