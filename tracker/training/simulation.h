// Walkers, cars and other moving things as a sensor would report them, for training and testing the tracker.
#pragma once

#include <random>
#include <vector>

#include "bht.h"

using Random = std::mt19937;

// Something that reflects, in metres and metres per second on the ground.
struct Reflection
{
    double x, y;
    double vx, vy;
};

struct Sensor
{
    double height = 3;         // m
    double range_noise = 0;    // m
    double angle_noise = 0;    // degrees
    double velocity_noise = 0; // m/s
    double velocity_step = 0;  // m/s; 0: any velocity is told apart from any other
    double missed = 0;         // share of reflections that the sensor does not see
    double signal = 2;

    // Appends the target that the sensor makes of a reflection, with its checksum.
    void see(const Reflection& reflection, Random& random, std::vector<bt_target_list_rv_t>& targets) const;
};

// Writes the checksum that the tracker expects into a target.
void set_checksum(bt_target_list_rv_t& target);

enum class Kind
{
    Walker,
    Group,
    SlowCar,
    Car,
    Queue,
    Lorry,
    Other
};

struct KindOfScene
{
    Kind kind;
    const char* name;
    uint32_t class_id; // of its objects
};

// What stands before a sensor at a road.
constexpr KindOfScene Kinds[] = {
    {Kind::Walker, "Walker", BHT_CLASS_PEDESTRIAN},
    {Kind::Group, "Group", BHT_CLASS_PEDESTRIAN},  // two to ten people who walk together
    {Kind::SlowCar, "SlowCar", BHT_CLASS_VEHICLE}, // at walking pace
    {Kind::Car, "Car", BHT_CLASS_VEHICLE},
    {Kind::Queue, "Queue", BHT_CLASS_VEHICLE}, // of two to five cars
    {Kind::Lorry, "Lorry", BHT_CLASS_VEHICLE},
    {Kind::Other, "Other", BHT_CLASS_OTHER}, // sways in its place or darts about
};

constexpr uint32_t class_of(Kind kind) { return Kinds[static_cast<int>(kind)].class_id; }

// One moving thing with a way, a size and habits of its own.
class MovingObject
{
public:
    // far: distance in metres at which the sensor still sees cars; fast: their highest speed in m/s.
    MovingObject(Kind kind, double far, double fast, Random& random);

    void move(double seconds, Random& random);
    std::vector<Reflection> reflections(Random& random) const;

    MovingObject companion(double behind, double aside, Random& random) const; // walks along
    MovingObject follower(Random& random) const;                               // drives behind on the same way

private:
    std::vector<Reflection> walker(Random& random) const;
    std::vector<Reflection> car(Random& random) const;

    Kind kind;
    double x, y;
    double heading, speed;
    double lowest_speed = 0, highest_speed = 0; // of a vehicle
    double turn = 0, acceleration = 0;          // per second
    double phase = 0;                           // of the walker's step or of the swaying
    double rhythm;                              // steps or sways per second
    double length, width;
    double busy; // share of its reflections that show up in a cycle; 0: never more than one
    double home_x, home_y;
    bool sways = false;
};

// A scene with objects of one kind: its target lists, cycle by cycle.
class Scene
{
public:
    static constexpr double CycleTime = 0.1;

    Scene(Kind kind, uint32_t model, uint32_t seed);

    std::vector<bt_target_list_rv_t> next();
    bool is_over() const { return cycle >= cycles; }

    Random random;
    Sensor sensor;

private:
    std::vector<MovingObject> objects;
    int cycle = 0, cycles;
};
