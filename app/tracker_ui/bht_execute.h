// Runs the tracker once for each target list, in a thread of its own, and sends the tracks to whoever shows them. When
// that takes longer than a list lasts, only the latest tracks are sent.
#pragma once

#include "bt_handle.h"
#include "sensor/targetlist.h"
#include "tracker_ui/sharedtracker.h"

#include <QObject>
#include <QThread>
#include <atomic>

Q_DECLARE_METATYPE(bt_ext_track_list_t)
Q_DECLARE_METATYPE(bt_target_list_xy_t)

class bht_execute : public QObject
{
    Q_OBJECT

public:
    explicit bht_execute(SharedTracker& tracker);
    ~bht_execute() override;

signals:
    void signalSendTrackData(QList<bt_ext_track_list_t> tracks);
    void signalSendTargetListXy(QList<bt_target_list_xy_t> targets); // as the tracker sees them
    void signalWriteStatusbar(QString Status);

public slots:
    // To be called in the source's thread: connect directly. A list with more targets than the tracker takes is left
    // out, and so is one that it refuses; the status bar tells.
    void slotCallTracker(QList<targetList_vx> targets);
    void slotResetAllTracks();
    void slotSetInterferenceFilter(bool b_use);

private:
    void execute(const QList<targetList_vx>& targets);

    SharedTracker& tracker;
    std::atomic<int> waitingLists{0};
    QThread thread;
};
