// Prints what the tracker makes of some crowded scenes, down to the last bit: the same on every platform.
#include <cstdio>
#include <cstring>

#include "bht_tracker.h"
#include "one_target.h"

namespace {

// Only additions and multiplications make the targets, which every processor does alike.
float about(float value, float noise, Random& random)
{
    // The remainder runs from 0 to 2000, so the factor lies between -1 and 1 in steps of a
    // thousandth: about(40, 30, random) gives 10 to 70.
    return value + noise * (static_cast<float>(random() % 2001) / 1000 - 1);
}

// Comes and goes along a line of sight.
struct Visitor
{
    // A positive speed leads away from the sensor; next() hands it on with the opposite sign.
    float range, angle, speed;
    unsigned reflections;
};

std::vector<Visitor> visitors(Random& random)
{
    std::vector<Visitor> visitors;
    for (int i = 0; i < 12; ++i) {
        const bool is_car = i % 3 == 0;
        visitors.push_back({about(40, 30, random), i * 8.0f - 44,
                            is_car ? about(10, 5, random) : about(1.4f, 0.6f, random), is_car ? 5u : 3u});
    }
    return visitors;
}

std::vector<bt_target_list_rv_t> next(std::vector<Visitor>& visitors, float signal, Random& random)
{
    std::vector<bt_target_list_rv_t> targets;
    for (Visitor& visitor : visitors) {
        visitor.range += visitor.speed * 0.1f;
        // The next step undoes the one that went too far, so a visitor is back within the limits
        // before it could turn again.
        if (visitor.range < 5 || visitor.range > 80) visitor.speed = -visitor.speed;
        for (unsigned i = 0; i < visitor.reflections; ++i) {
            // Two declarators are evaluated in order. As arguments of one call, the draws could
            // come in either order, and the output would differ between compilers.
            const float range = about(visitor.range, 0.3f, random), velocity = about(-visitor.speed, 0.2f, random);
            if (random() % 8)
                targets.push_back(one_target(range, velocity, about(visitor.angle, 0.5f, random), signal));
        }
    }
    return targets;
}

uint32_t checksum(uint32_t sum, const bt_ext_track_list_t& track)
{
    unsigned char bytes[sizeof track];
    std::memcpy(bytes, &track, sizeof track);
    // The multiplier is odd, so a step loses nothing: one differing byte still shows in the sum
    // after equal ones have followed.
    for (unsigned char byte : bytes)
        sum = (sum ^ byte) * 16777619;
    return sum;
}

} // namespace

int main()
{
    for (uint32_t model : {3417, 3423, 3437}) {
        for (uint32_t scene = 1; scene <= 3; ++scene) {
            const float signal = model == 3417 ? 60 : 2; // it follows nothing weaker
            // Seeded by the scene alone, so the models see the same movements and differ only in
            // the signal.
            Random random(scene);
            std::vector<Visitor> objects = visitors(random);
            bht_tracker tracker;
            tracker.init_tracker(0.1f);
            tracker.set_default_values(model);
            int seen[4] = {}; // by class
            uint32_t sum = 0;
            for (int list = 1; list <= 1000; ++list) {
                const auto targets = next(objects, signal, random);
                bt_ext_track_list_t tracks[BHT_MAX_TRACKS];
                uint16_t count = 0;
                tracker.execute_tracker(targets.data(), static_cast<uint16_t>(targets.size()));
                tracker.receive_track_list(tracks, &count);
                for (int i = 0; i < count; ++i) {
                    sum = checksum(sum, tracks[i]);
                    // Counts tracks per list, not objects: one person followed through 50 lists
                    // adds 50.
                    ++seen[tracks[i].class_id];
                }
                // The sum is never restarted within a scene, so the first line that differs
                // narrows a deviation down to 50 lists.
                if (list % 50 == 0)
                    std::printf("model %u, scene %u, list %4d: %d people, %d vehicles, %d others; %08x\n", model, scene,
                                list, seen[BHT_CLASS_PEDESTRIAN], seen[BHT_CLASS_VEHICLE], seen[BHT_CLASS_OTHER], sum);
            }
        }
    }
}
