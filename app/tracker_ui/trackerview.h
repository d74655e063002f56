// What the tracker's windows show, and what they have in common: the tracker's state after its latest cycle, the colour
// of each track, and what the user has marked.
#pragma once

#include "tracker_ui/trackhistory.h"

#include <QColor>
#include <QHash>
#include <QMetaType>
#include <QWidget>
#include <memory>
#include <optional>
#include <vector>

// A copy, so that windows need not wait for the tracker.
struct TrackerState
{
    TrackerState() = default;
    TrackerState(const bt_handle_t& context, uint32_t start) : context(context), start(start) {}

    bt_handle_t context{};
    uint32_t start = 0; // another one: the tracks of before have ended, even where identifiers are the same
};
using TrackerStatePtr = std::shared_ptr<const TrackerState>;
Q_DECLARE_METATYPE(TrackerStatePtr)

// Gives out colours that can be told apart, as long as there are any; after that, more or less similar ones.
class bht_colorGenerator
{
public:
    QColor nextColor();
    void releaseColor(const QColor& color);

private:
    std::vector<QColor> used;
    size_t next = 0;
    double hue = 0;
};

class TrackerView
{
public:
    explicit TrackerView(const TrackHistory& history) : history(history) {}

    // Takes over the next state; some in between may be missing. Marks and colours stay with their tracks and targets.
    void follow(TrackerStatePtr next);

    const bt_handle_t& tracker() const { return state->context; }
    const bt_track_slot_t* findTrack(uint32_t trackId) const;                // null: has ended
    QColor colorOf(uint32_t trackId) const { return colors.value(trackId); } // invalid before the track is confirmed

    void markTrack(uint32_t trackId) { markedTrackId = trackId; }
    void markTarget(int index) { lastTarget = tracker().targets[index]; }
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
};

// Is drawn after each cycle, but only while it can be seen.
class TrackerWindow : public QWidget
{
    Q_OBJECT

public:
    explicit TrackerWindow(TrackerView& view) : view(view) {}
    void refreshIfSeen()
    {
        if (isVisible() && !isMinimized()) refresh();
    }

signals:
    void signalMarked(); // the user has marked a track or a target

protected:
    virtual void refresh() = 0;
    void showEvent(QShowEvent*) override { refresh(); }

    TrackerView& view;
};
