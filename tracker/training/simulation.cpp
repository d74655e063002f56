/*
 * Makes up target lists of moving things from a seed. A Scene draws a sensor and its objects; next
 * then moves each object, asks it for reflections and lets the sensor turn them into noisy targets
 * with checksums. All draws come from the scene's one generator, so adding, dropping or reordering
 * a draw changes everything that follows for the same seed.
 */
#include "simulation.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace {

constexpr double Pi = 3.14159265358979;

double uniform(Random& random, double low, double high)
{
    return std::uniform_real_distribution<double>(low, high)(random);
}

double noise(Random& random, double deviation)
{
    // A normal distribution needs a deviation above zero; zero returns early and draws nothing.
    return deviation == 0 ? 0 : std::normal_distribution<double>(0, deviation)(random);
}

// Counts the ones in the stored form of the float, not in its value: 1.0f is 0x3F800000 and gives
// 7.
int bits_set(float value)
{
    uint32_t bits;
    std::memcpy(&bits, &value, sizeof bits);
    int count = 0;
    for (; bits; bits >>= 1)
        count += bits & 1;
    return count;
}

Sensor random_sensor(Random& random)
{
    Sensor sensor;
    sensor.height = uniform(random, 1.2, 6);
    sensor.range_noise = uniform(random, 0.03, 0.3);
    sensor.angle_noise = uniform(random, 0.1, 1);
    sensor.velocity_noise = uniform(random, 0.02, 0.15);
    sensor.velocity_step = uniform(random, 0, 1) < 0.5 ? 0 : 0.1;
    sensor.missed = uniform(random, 0, 0.2);
    sensor.signal = uniform(random, 0.5, 4.5);
    return sensor;
}

} // namespace

void set_checksum(bt_target_list_rv_t& target)
{
    uint32_t signal;
    std::memcpy(&signal, &target.signal, sizeof signal);
    // The sum goes into the lowest bits of the signal, which hardly changes its value. Range,
    // velocity and angle must be final by now, or the sum no longer fits them.
    signal = (signal & ~0x3Fu) |
             static_cast<uint32_t>(bits_set(target.range) + bits_set(target.velocity) + bits_set(target.angle));
    std::memcpy(&target.signal, &signal, sizeof signal);
}

void Sensor::see(const Reflection& reflection, Random& random, std::vector<bt_target_list_rv_t>& targets) const
{
    if (missed > 0 && uniform(random, 0, 1) < missed) return;
    const double ground = std::hypot(reflection.x, reflection.y);
    const double away = (reflection.vx * reflection.x + reflection.vy * reflection.y) / ground;
    // The sensor looks down from its height, less 1.2 m for the reflection's own, so the range is
    // slanted. At 4 m on the ground and a height of 4.2 m it is 5 m.
    const double range = std::hypot(ground, std::max(height - 1.2, 0.0));

    // Only the part of the motion along the slanted line counts, and approaching is positive: in
    // that example, leaving at 5 m/s gives -4 m/s before noise.
    double velocity = -away * ground / range + noise(random, velocity_noise);
    // Rounds after the noise, so that the reported value lies on a step: 1.27 becomes 1.3 with
    // steps of 0.1.
    if (velocity_step > 0) velocity = std::round(velocity / velocity_step) * velocity_step;
    bt_target_list_rv_t target{};
    target.signal = static_cast<float>(signal * (1 + noise(random, 0.05)));
    target.range = static_cast<float>(range + noise(random, range_noise));
    target.velocity = static_cast<float>(velocity);
    // Zero lies straight ahead along y, and angles grow towards negative x.
    target.angle = static_cast<float>(std::atan2(-reflection.x, reflection.y) * 180 / Pi + noise(random, angle_noise));
    set_checksum(target);
    targets.push_back(target);
}

MovingObject::MovingObject(Kind kind, double far, double fast, Random& random) : kind(kind)
{
    if (class_of(kind) != BHT_CLASS_VEHICLE) far = std::min(far, 80.0);
    const double range = uniform(random, 8, far);
    const double angle = uniform(random, -60, 60) * Pi / 180;
    home_x = x = range * std::sin(angle);
    home_y = y = range * std::cos(angle);
    heading = uniform(random, -Pi, Pi);
    switch (class_of(kind)) {
    case BHT_CLASS_PEDESTRIAN:
        speed = kind == Kind::Group ? uniform(random, 0.7, 1.5) : uniform(random, 0.6, 3);
        rhythm = speed * uniform(random, 0.6, 0.8);
        length = width = uniform(random, 0.3, 0.6);
        turn = noise(random, 0.05);
        break;
    case BHT_CLASS_VEHICLE:
        lowest_speed = kind == Kind::Car ? 2.5 : 1.5;
        highest_speed = kind == Kind::SlowCar ? 2.5 : fast;
        speed = uniform(random, lowest_speed, highest_speed);
        rhythm = 0;
        length = kind == Kind::Lorry ? uniform(random, 7, 16) : uniform(random, 3.6, 5.2);
        width = kind == Kind::Lorry ? 2.5 : uniform(random, 1.6, 2.1);
        turn = noise(random, 0.03);
        // The spread grows with speed: 0.3 m/s² at 10 m/s. move keeps the speed within its limits.
        acceleration = noise(random, 0.03 * speed);
        break;
    default:
        sways = uniform(random, 0, 1) < 0.5;
        // For something that sways this is its highest speed, reached as it passes its home.
        speed = uniform(random, 1, 5);
        rhythm = uniform(random, 0.3, 1.2);
        length = uniform(random, 0.5, 2);
        width = uniform(random, 0.5, 2);
        break;
    }
    // At walking pace, what never shows more than one reflection is a person: those are more frequent at a roadside.
    const bool may_be_a_point = class_of(kind) != BHT_CLASS_VEHICLE || speed > 2.5;
    busy = may_be_a_point && uniform(random, 0, 1) < 0.1 ? 0 : uniform(random, 0.3, 0.9);
}

MovingObject MovingObject::companion(double behind, double aside, Random& random) const
{
    MovingObject other = *this;
    // Behind and aside are measured along the heading: with heading 0, 1 behind and 2 aside shift
    // the copy by (-1, 2).
    other.x -= behind * std::cos(heading) + aside * std::sin(heading);
    other.y -= behind * std::sin(heading) - aside * std::cos(heading);
    const bool in_step = uniform(random, 0, 1) < 0.5;
    // Those in step keep phase and rhythm, so their limbs swing together.
    if (!in_step) {
        other.phase = uniform(random, 0, 2 * Pi);
        other.rhythm *= uniform(random, 0.9, 1.1);
    }
    return other;
}

MovingObject MovingObject::follower(Random& random) const
{
    MovingObject other = *this;
    const double gap = 2 + speed * uniform(random, 0.5, 1.5);
    // Negative time drives the copy back along the curve. At 10 m/s, with a length of 4 m and a
    // gap of 12 m, that is 1.6 s. The speed must not be zero.
    other.move(-(length + gap) / speed, random);
    return other;
}

void MovingObject::move(double seconds, Random& random)
{
    phase += 2 * Pi * rhythm * seconds;
    if (sways) {
        // Follows from the highest speed: 3.14 m/s at 0.5 sways per second reaches 1 m. The
        // position comes from home and phase, so no error adds up.
        const double reach = speed / (2 * Pi * rhythm);
        x = home_x + reach * std::sin(phase) * std::cos(heading);
        y = home_y + reach * std::sin(phase) * std::sin(heading);
        return;
    }
    // With cycles of 0.1 s the chance is 0.3, about three turns per second whatever the cycle
    // time.
    if (kind == Kind::Other && uniform(random, 0, 1) < 3 * seconds) heading += uniform(random, -Pi, Pi);
    heading += turn * seconds;
    if (class_of(kind) == BHT_CLASS_VEHICLE)
        speed = std::clamp(speed + acceleration * seconds, lowest_speed, highest_speed);
    x += speed * std::cos(heading) * seconds;
    y += speed * std::sin(heading) * seconds;
}

// A trunk that moves evenly, and legs and arms that swing.
std::vector<Reflection> MovingObject::walker(Random& random) const
{
    const double along_x = std::cos(heading), along_y = std::sin(heading);
    std::vector<Reflection> seen{{x, y, speed * along_x, speed * along_y}};
    for (int limb = 0; limb < 4; ++limb) {
        if (uniform(random, 0, 1) > busy / 2) continue;
        // Odd limbs are half a step behind even ones, and each side has one of both. The speed of
        // a limb runs from zero to twice that of the trunk.
        const double swing = std::sin(phase + (limb % 2) * Pi);
        const double ahead = length * std::cos(phase + (limb % 2) * Pi);
        const double aside = width / 2 * (limb < 2 ? 1 : -1);
        seen.push_back({x + ahead * along_x - aside * along_y, y + ahead * along_y + aside * along_x,
                        speed * (1 + swing) * along_x, speed * (1 + swing) * along_y});
    }
    return seen;
}

// Points on those sides of the body that face the sensor.
std::vector<Reflection> MovingObject::car(Random& random) const
{
    const double along_x = std::cos(heading), along_y = std::sin(heading);
    // The sensor is at the origin, so the way to it is (-x, -y), split here into parts along and
    // across the body.
    const double to_sensor_along = -(x * along_x + y * along_y);
    const double to_sensor_aside = -(-x * along_y + y * along_x);
    std::vector<Reflection> seen;
    for (int i = 0; i < 8; ++i) {
        // The first point skips this test, so a car shows up at least once, even with busy at 0.
        if (i > 0 && uniform(random, 0, 1) > busy) continue;
        double ahead = uniform(random, -length / 2, length / 2);
        double aside = uniform(random, -width / 2, width / 2);
        // Odd points lie on the front or rear, even ones on a long side. A car at (0, 20) that
        // drives away along y has to_sensor_along = -20 and shows its rear.
        if (i % 2)
            ahead = std::copysign(length / 2, to_sensor_along);
        else
            aside = std::copysign(width / 2, to_sensor_aside);
        seen.push_back({x + ahead * along_x - aside * along_y, y + ahead * along_y + aside * along_x, speed * along_x,
                        speed * along_y});
    }
    return seen;
}

std::vector<Reflection> MovingObject::reflections(Random& random) const
{
    if (class_of(kind) == BHT_CLASS_PEDESTRIAN) return walker(random);
    if (class_of(kind) == BHT_CLASS_VEHICLE) return car(random);

    // The derivative of the swaying position in move; change both together.
    const double now = sways ? speed * std::cos(phase) : speed;
    std::vector<Reflection> seen;
    for (int i = 0; i < 4; ++i)
        if (i == 0 || uniform(random, 0, 1) < busy)
            seen.push_back({x + uniform(random, -length, length) / 2, y + uniform(random, -width, width) / 2,
                            now * std::cos(heading), now * std::sin(heading)});
    return seen;
}

Scene::Scene(Kind kind, uint32_t model, uint32_t seed)
    : random(seed), sensor(random_sensor(random)), cycles(static_cast<int>(uniform(random, 60, 200)))
{
    // The generator must be initialised before the sensor and the cycle count, which draw from it;
    // the order of the members in the class ensures that.
    objects.emplace_back(kind, model == 3437 ? 150 : 55, model == 3437 ? 18 : 14, random);
    // Half of the way lies before the chosen place, so that most of it is in view.
    if (kind != Kind::Other) objects[0].move(-cycles * CycleTime / 2, random);
    if (kind == Kind::Group) {
        const int people = std::uniform_int_distribution<int>(2, 10)(random);
        // Allows 0.8 m² per person: ten people in a group 2 m wide take up 4 m of length.
        const double width = uniform(random, 0.6, 3), length = people * 0.8 / width;
        for (int i = 1; i < people; ++i) {
            const double behind = uniform(random, 0, length), aside = uniform(random, 0, width);
            objects.push_back(objects[0].companion(behind, aside, random));
        }
    }
    if (kind == Kind::Queue)
        for (int cars = std::uniform_int_distribution<int>(2, 5)(random); cars > 1; --cars)
            objects.push_back(objects.back().follower(random));
}

std::vector<bt_target_list_rv_t> Scene::next()
{
    ++cycle;
    std::vector<bt_target_list_rv_t> targets;
    for (MovingObject& object : objects) {
        object.move(CycleTime, random);
        for (const Reflection& reflection : object.reflections(random))
            sensor.see(reflection, random, targets);
    }
    // Mixes the objects' targets, so that their order in the list does not tell which belong
    // together.
    std::shuffle(targets.begin(), targets.end(), random);
    return targets;
}
