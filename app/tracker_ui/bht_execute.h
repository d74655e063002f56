// Runs the tracker once for each target list, in a thread of its own, and sends the tracks to whoever shows them. When
// that takes longer than a list lasts, only the latest tracks are sent.
#pragma once

#include "sensor/targetlist.h"
#include "tracker_ui/sharedtracker.h"
#include "tracker_ui/trackerstate.h"
#include "tracker_ui/trackhistory.h"

#include <QObject>
#include <QThread>
#include <atomic>

Q_DECLARE_METATYPE(bt_ext_track_list_t)
Q_DECLARE_METATYPE(bt_target_list_xy_t)

class bht_execute : public QObject
{
    Q_OBJECT

public:
    bht_execute(SharedTracker& tracker, TrackHistory& history); // the history gets every list, whatever is shown
    ~bht_execute() override;

signals:
    void signalSendTrackData(QList<bt_ext_track_list_t> tracks);
    void signalSendTargetListXy(QList<bt_target_list_xy_t> targets); // as the tracker sees them
    void signalSendTargetList(QList<targetList_vx> targets);         // in place of both: it takes no such long list
    void signalSendState(TrackerStatePtr state);                     // after these two
    void signalWriteStatusbar(QString Status);

public slots:
    // To be called in the source's thread: connect directly. A list with more targets than the tracker takes is left
    // out, and so is one that it refuses; the status bar tells.
    void slotCallTracker(QList<targetList_vx> targets);
    // These two may be called in any thread, and come after the lists that are still waiting.
    void slotResetAllTracks();
    void slotSendState(); // after a change that did not come from a list
    void slotSetInterferenceFilter(bool b_use);

private:
    void execute(const QList<targetList_vx>& targets);
    TrackerStatePtr state();
    void send();

    SharedTracker& tracker;
    TrackHistory& history;
    uint32_t start = 0; // how often all tracks have been reset
    std::atomic<int> waitingLists{0};
    QThread thread;
};
