/*
 * Keeps the lists of free and used slots and empties slots whose tracks end. bt_order_tracks
 * rebuilds both lists from the slot states; bt_end_track then adds to the free list without
 * touching the order. Code that walks the order must therefore skip slots that have become free.
 */
#include <algorithm>
#include <iterator>
#include <limits>

#include "stages.h"

namespace {

constexpr int LongLived = 40; // cycles

struct Place
{
    int group;
    bt_track_order_t entry;

    bool operator<(const Place& other) const
    {
        // The group decides before the key, so qualities and ages are not compared with each
        // other. The slot index breaks ties, which makes the result independent of how std::sort
        // treats equals.
        if (group != other.group) return group < other.group;
        if (entry.key != other.entry.key) return entry.key > other.entry.key;
        return entry.slot < other.entry.slot;
    }
};

// First the long-lived confirmed tracks, best first; then the other confirmed and the standing ones, then the new ones,
// oldest first.
Place place(const bt_track_slot_t& slot)
{
    const auto index = static_cast<uint16_t>(slot.slot_index);
    const bool standing = slot.stopped && slot.track.speed == 0;
    // A moving confirmed track of quality 70 gets group 1 and key 70 at age 40, but group 2 and
    // key 39 at age 39.
    if (slot.confirmed && slot.age >= LongLived && !standing) return {1, {index, 0, slot.quality}};
    return {slot.confirmed || standing ? 2 : 3, {index, 0, static_cast<float>(slot.age)}};
}

} // namespace

void bt_order_tracks(bt_handle_t& context)
{
    context.free_slot_count = 0;
    context.track_order_count = 0;
    Place places[BHT_MAX_TRACKS];
    for (const bt_track_slot_t& slot : context.track_slots) {
        if (slot.state == BT_TRACK_FREE)
            context.free_slots[context.free_slot_count++] = static_cast<uint16_t>(slot.slot_index);
        else
            places[context.track_order_count++] = place(slot);
    }
    std::sort(places, places + context.track_order_count);
    std::transform(places, places + context.track_order_count, context.track_order,
                   [](const Place& place) { return place.entry; });
}

void bt_clear_track_slot(bt_handle_t& context, bt_track_slot_t& slot)
{
    // Adds an entry on every call, so the slot must be in use; bt_end_track checks that first.
    context.ended_tracks[context.ended_track_count++] = slot.slot_index;
    slot.class_id = BHT_CLASS_UNCLASSIFIED;
    slot.state = BT_TRACK_FREE;
    slot.confirmed = 0;
    slot.confirmation_pending = 0;
    slot.established = 0;
    slot.stopped = 0;
    slot.nm_initialised = 0;
    slot.confirmation_age = 0;
    slot.nm_met_age = 0;
    slot.age = 0;
    slot.assignments = 0;
    slot.predictions = 0;
    slot.termination_n = slot.termination_m = 0;
    slot.confirmation_n = slot.confirmation_m = 0;
    std::fill(std::begin(slot.hit_history), std::end(slot.hit_history), uint16_t{0});
    slot.static_count = context.parameters.stop_and_go_max_static_frames;
    slot.decision = std::numeric_limits<float>::max();
    // Just enough to pass the quality limit in bt_post_process_tracks, which rejects values below
    // 50.
    slot.quality = 50;
    slot.target_index = -1;
}

void bt_end_track(bt_handle_t& context, bt_track_slot_t& slot)
{
    // Keeps a slot from being listed twice and so given to two tracks.
    if (slot.state == BT_TRACK_FREE) return;
    bt_clear_track_slot(context, slot);
    if (context.free_slot_count < BHT_MAX_TRACKS)
        context.free_slots[context.free_slot_count++] = static_cast<uint16_t>(slot.slot_index);
}
