/*
 * Feeds simulated scenes to a fresh tracker and looks at its slots after every cycle. observe
 * hands the running, initialised tracks to a callback, from which time_by_class counts classes.
 */
#include "observe.h"

#include "bht_tracker.h"

void observe(Scene scene, uint32_t model, const std::function<void(const bt_track_slot_t&)>& watch)
{
    bht_tracker tracker;
    tracker.init_tracker(Scene::CycleTime);
    tracker.set_default_values(model);
    // Comes after the defaults, so that the height of the scene's sensor is what counts.
    tracker.set_installation_height(static_cast<float>(scene.sensor.height));
    bt_handle_t* state;
    tracker.get_tracker_handle(&state);
    while (!scene.is_over()) {
        const std::vector<bt_target_list_rv_t> targets = scene.next();
        tracker.execute_tracker(targets.data(), static_cast<uint16_t>(targets.size()));

        for (const bt_track_slot_t& slot : state->track_slots)
            if (slot.state == BT_TRACK_RUNNING && slot.nm_initialised) watch(slot);
    }
}

std::array<double, 4> time_by_class(Kind kind, uint32_t model, uint32_t first_seed, uint32_t scenes)
{
    std::array<double, 4> share{};
    double all = 0;
    for (uint32_t seed = first_seed; seed < first_seed + scenes; ++seed)
        observe(Scene(kind, model, seed), model, [&](const bt_track_slot_t& slot) {
            if (!slot.confirmed) return;
            ++share[slot.class_id];
            ++all;
        });
    for (double& cycles : share)
        cycles /= all;
    return share;
}
