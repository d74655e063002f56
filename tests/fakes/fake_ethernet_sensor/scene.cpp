#include "scene.h"

#include <bitset>
#include <cmath>
#include <cstring>

namespace fake {

namespace {

constexpr float Degrees = 57.29578f;

// Moves from one point to another, x to the right of the sensor and y in front of it, in m. People turn and walk back;
// cars drive on, and the next one comes a little later.
struct Mover
{
    float x1, y1, x2, y2;
    float speed;         // m/s
    float width, length; // of what reflects, m
    int reflections;
    float signal;
};

constexpr Mover Movers[] = {
    // People, one of them across and one towards the sensor and back
    {-10, 12, -2, 16, 1.4f, 0, 0, 1, 3},
    {3, 30, 2, 6, 1.2f, 0, 0, 1, 3},
    {-18, 36, -3, 25, 1.7f, 0, 0, 1, 3},
    // Cars
    {25, 90, 20, 20, 9, 1.6f, 4, 4, 70},
    {-55, 55, 50, 50, 12, 1.6f, 4, 4, 70},
};
constexpr float BetweenCars = 3; // s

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

Target targetAt(float range, float angle, float velocity, float signal)
{
    Target target{signal, rounded(range), rounded(velocity), rounded(angle)};
    size_t set = 0;
    for (const float value : {target.range, target.velocity, target.angle})
        set += std::bitset<32>(bitsOf(value)).count();
    const uint32_t checked = (bitsOf(target.signal) & ~0x3Fu) | static_cast<uint32_t>(set);
    std::memcpy(&target.signal, &checked, sizeof checked);
    return target;
}

std::vector<Target> movingTargets(double seconds)
{
    std::vector<Target> targets;
    for (const Mover& mover : Movers) {
        const bool car = mover.length > 0;
        const float way = std::hypot(mover.x2 - mover.x1, mover.y2 - mover.y1);
        const float forwardX = (mover.x2 - mover.x1) / way, forwardY = (mover.y2 - mover.y1) / way;
        const float round = car ? way + BetweenCars * mover.speed : 2 * way;
        float travelled = std::fmod(static_cast<float>(std::fmod(seconds, 3600.0)) * mover.speed, round);
        if (car && travelled > way) continue;
        const float speed = travelled > way ? -mover.speed : mover.speed;
        if (travelled > way) travelled = 2 * way - travelled;

        for (int i = 0; i < mover.reflections; ++i) {
            const float along = travelled - static_cast<float>(i / 2) * mover.length;
            const float beside = static_cast<float>(i % 2) * mover.width;
            const float x = mover.x1 + along * forwardX + beside * forwardY;
            const float y = mover.y1 + along * forwardY - beside * forwardX;
            const float range = std::hypot(x, y);
            const float towards = -(x * forwardX + y * forwardY) / range * speed;
            targets.push_back(targetAt(range, std::atan2(-x, y) * Degrees, towards, mover.signal));
        }
    }
    return targets;
}

std::vector<Target> crowd(double seconds)
{
    constexpr float Radius = 6, Speed = 1.5f;
    const auto turn = static_cast<float>(std::fmod(seconds * Speed / Radius, 6.2831853));
    std::vector<Target> targets;
    for (int i = 0; i < 256; ++i) {
        const int person = i / 4;
        const float angle = turn + static_cast<float>(person);
        const float x = 20.0f * (person % 8) - 70 + Radius * std::sin(angle) + 0.3f * (i % 2);
        const float y = 15.0f * (person / 8) + 30 + Radius * std::cos(angle) + 0.3f * (i % 4 / 2);
        const float range = std::hypot(x, y);
        const float towards = -(x * std::cos(angle) - y * std::sin(angle)) / range * Speed;
        targets.push_back(targetAt(range, std::atan2(-x, y) * Degrees, towards, 3));
    }
    return targets;
}

} // namespace fake
