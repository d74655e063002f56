// What the tracker's windows show: the tracker's state after its latest cycle, the colour of each track, and what the
// user has marked.
#pragma once

#include "tracker_ui/bht_colorgenerator.h"
#include "tracker_ui/trackerstate.h"
#include "tracker_ui/trackhistory.h"

#include <QHash>
#include <optional>

class TrackerView
{
public:
    explicit TrackerView(const TrackHistory& history) : history(history) {}

    // Takes over the next state; some in between may be missing. Marks and colours stay with their tracks and targets.
    void follow(TrackerStatePtr next);

    const bt_handle_t& tracker() const { return state->context; }
    const bt_track_slot_t* findTrack(uint32_t trackId) const;                // null: has ended
    QColor colorOf(uint32_t trackId) const { return colors.value(trackId); } // invalid before the track is confirmed

    void slotSetMarkedTrack(uint32_t trackId) { markedTrackId = trackId; }
    void slotSetMarkedTarget(int index)
    {
        lastTarget = tracker().targets[index];
        targetIsThere = true;
    }
    std::optional<uint32_t> markedTrack() const { return markedTrackId; }
    int markedTarget() const; // its place in the tracker's list; -1: none there now

    const TrackHistory& history;

private:
    void updateColors();
    void updateMarks();

    TrackerStatePtr state = std::make_shared<TrackerState>();
    QHash<uint32_t, QColor> colors;
    bht_colorGenerator generator;
    std::optional<uint32_t> markedTrackId;
    std::optional<bt_target_list_xy_t> lastTarget; // the marked one, when it was last there
    bool targetIsThere = false;                    // in the latest list, too
};
