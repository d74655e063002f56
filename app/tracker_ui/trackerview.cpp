/*
 * Carries colours and marks from one copy of the tracker's state to the next. follow() swaps the
 * state first, because updateColors() and updateMarks() compare what was kept with the new lists.
 * After a new start it forgets everything before that.
 */
#include "tracker_ui/trackerview.h"

#include <algorithm>
#include <cmath>

void TrackerView::updateColors()
{
    for (auto color = colors.begin(); color != colors.end();) {
        if (findTrack(color.key())) {
            ++color;
        } else {
            // Handed back before erase() destroys the entry that holds it.
            generator.releaseColor(*color);
            color = colors.erase(color);
        }
    }
    for (const bt_track_slot_t& track : tracker().track_slots)
        if (track.confirmed && !colors.contains(track.track_id)) colors[track.track_id] = generator.nextColor();
}

int TrackerView::markedTarget() const
{
    if (!lastTarget) return -1;
    const bt_target_list_xy_t* const first = tracker().targets;
    const bt_target_list_xy_t* const end = first + tracker().target_count;
    const auto place = [=](const bt_target_list_xy_t* target) {
        return target == end ? -1 : static_cast<int>(target - first);
    };
    // With a running track the identifier decides, not the place. If the track took no target this
    // time the result is -1, but updateMarks() keeps lastTarget for later cycles.
    if (lastTarget->track_slot >= 0 && findTrack(lastTarget->track_id))
        return place(std::find_if(first, end, [this](const bt_target_list_xy_t& target) {
            return target.track_slot >= 0 && target.track_id == lastTarget->track_id;
        }));

    // Without a track, it is the one that lies where it just was.
    if (!targetIsThere) return -1;
    constexpr float Near = 3; // m; a fast car between two lists
    const auto distance = [this](const bt_target_list_xy_t& target) {
        return std::hypot(target.x - lastTarget->x, target.y - lastTarget->y);
    };
    // An empty list gives end, which must be ruled out before its distance is read.
    const auto* nearest = std::min_element(
        first, end, [&](const auto& target, const auto& other) { return distance(target) < distance(other); });
    return place(nearest != end && distance(*nearest) < Near ? nearest : end);
}

void TrackerView::updateMarks()
{
    if (markedTrackId && !findTrack(*markedTrackId)) markedTrackId.reset();
    // Runs before the flag changes, as markedTarget() needs its value from the cycle before. A
    // target without a track is thus forgotten after one list that lacks it.
    const int target = markedTarget();
    targetIsThere = target >= 0;
    if (targetIsThere)
        lastTarget = tracker().targets[target];
    else if (lastTarget && !(lastTarget->track_slot >= 0 && findTrack(lastTarget->track_id)))
        lastTarget.reset();
}

void TrackerView::follow(TrackerStatePtr next)
{
    // Compared before the old state is replaced.
    const bool anew = next->start != state->start;
    state = std::move(next);
    if (anew) {
        colors.clear();
        generator = {};
        markedTrackId.reset();
        lastTarget.reset();
    }
    updateColors();
    updateMarks();
}

const bt_track_slot_t* TrackerView::findTrack(uint32_t trackId) const
{
    const auto& all = tracker().track_slots;
    const auto track = std::find_if(std::begin(all), std::end(all), [=](const bt_track_slot_t& slot) {
        return slot.state != BT_TRACK_FREE && slot.track_id == trackId;
    });
    return track == std::end(all) ? nullptr : track;
}
