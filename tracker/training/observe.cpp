#include "observe.h"

#include <cmath>
#include <memory>

#include "bht_tracker.h"

void observe(Scene scene, uint32_t model, const std::function<void(const bt_track_slot_t&)>& watch)
{
    bht_tracker tracker;
    tracker.init_tracker(Scene::CycleTime);
    tracker.set_default_values(model);
    tracker.set_installation_height(static_cast<float>(scene.sensor.height));
    bt_handle_t* state;
    tracker.get_tracker_handle(&state);
    while (!scene.is_over()) {
        const std::vector<bt_target_list_rv_t> targets = scene.next();
        tracker.execute_tracker(targets.data(), static_cast<uint16_t>(targets.size()));

        const bt_track_slot_t* nearest = nullptr;
        double nearest_distance = 5;
        for (const bt_track_slot_t& slot : state->track_slots) {
            const double distance = std::hypot(slot.track.x - scene.object.x, slot.track.y - scene.object.y);
            if (slot.state != BT_TRACK_RUNNING || !slot.nm_initialised || distance > nearest_distance) continue;
            nearest = &slot;
            nearest_distance = distance;
        }
        if (nearest) watch(*nearest);
    }
}

uint32_t final_class(Kind kind, uint32_t model, uint32_t seed)
{
    uint32_t class_id = BHT_CLASS_UNCLASSIFIED;
    observe(Scene(kind, model, seed), model, [&](const bt_track_slot_t& slot) {
        if (slot.confirmed) class_id = slot.class_id;
    });
    return class_id;
}
