/*
 * Queues each target list for the object's own thread, runs the tracker there, adds the result to
 * the history and emits it. Resets and requests for a state go through the same queue and so keep
 * their place among the lists. waitingLists tells whether a newer list is already waiting, in
 * which case the tracks are not sent.
 */
#include "tracker_ui/bht_execute.h"

#include "common/guiwait.h"

#include <array>

bht_execute::bht_execute(SharedTracker& tracker, TrackHistory& history) : tracker(tracker), history(history)
{
    // Queued signals copy their arguments, for which Qt has to know the types.
    qRegisterMetaType<QList<bt_target_list_xy_t>>();
    qRegisterMetaType<QList<targetList_vx>>();
    qRegisterMetaType<TrackerStatePtr>("TrackerStatePtr");
    moveToThread(&thread);
    thread.start();
}

bht_execute::~bht_execute()
{
    // Lists still in the queue see this and return without running the tracker. The thread has to
    // end before the members that it uses are destroyed.
    thread.requestInterruption();
    thread.quit();
    waitForEnd(thread);
}

void bht_execute::slotCallTracker(QList<targetList_vx> targets)
{
    // Counted before it is queued, so that the count cannot fall below zero in execute().
    ++waitingLists;
    QMetaObject::invokeMethod(
        this, [this, targets] { execute(targets); }, Qt::QueuedConnection);
}

void bht_execute::execute(const QList<targetList_vx>& targets)
{
    // With three lists waiting the count falls to 2, 1 and 0: only the third is sent, though the
    // tracker runs for all of them.
    const bool latest = --waitingLists == 0;
    if (thread.isInterruptionRequested()) return;
    // The array below has no room for more.
    if (targets.size() > BHT_MAX_TARGETS) {
        emit signalWriteStatusbar(QString("Not tracked: %1 targets are too many!").arg(targets.size()));
        if (latest) emit signalSendTargetList(targets);
        return;
    }
    std::array<bt_target_list_rv_t, BHT_MAX_TARGETS> input;
    std::transform(targets.begin(), targets.end(), input.begin(), [](const targetList_vx& target) {
        return bt_target_list_rv_t{
            target.signal, target.range, target.velocity, target.angle, {target.word4, target.word5}};
    });

    const uint32_t result = tracker.use([&](bht_tracker& tracker) {
        const uint32_t result = tracker.execute_tracker(input.data(), static_cast<uint16_t>(targets.size()));
        bt_handle_t* context;
        if (result == BHT_OK && tracker.get_tracker_handle(&context) == BHT_OK) history.add(*context);
        return result;
    });
    if (result == BHT_BAD_CHECKSUM) emit signalWriteStatusbar("Not tracked: wrong target list!");
    if (result == BHT_OK && latest) send();
}

TrackerStatePtr bht_execute::state()
{
    return tracker.use([this](bht_tracker& tracker) {
        bt_handle_t* context;
        tracker.get_tracker_handle(&context);
        // Without a context the state is null, and the callers then send nothing.
        return context ? std::make_shared<const TrackerState>(*context, start) : nullptr;
    });
}

void bht_execute::send()
{
    const TrackerStatePtr now = state();
    if (!now) return;
    const bt_handle_t& context = now->context;
    emit signalSendTrackData({context.track_list, context.track_list + context.track_list_count});
    emit signalSendTargetListXy({context.targets, context.targets + context.target_count});
    emit signalSendState(now);
}

void bht_execute::slotSendState()
{
    QMetaObject::invokeMethod(
        this,
        [this] {
            if (const TrackerStatePtr now = state()) emit signalSendState(now);
        },
        Qt::QueuedConnection);
}

void bht_execute::slotResetAllTracks()
{
    QMetaObject::invokeMethod(
        this,
        [this] {
            tracker.use([this](bht_tracker& tracker) {
                tracker.reset_tracks();
                history.clear();
            });
            // Read and changed in this thread only, so it needs no lock. It is raised before the
            // new state is made, which takes it along.
            ++start;
            if (thread.isInterruptionRequested()) return;
            emit signalSendTrackData({}); // the targets have not changed
            slotSendState();
        },
        Qt::QueuedConnection);
}

void bht_execute::slotSetInterferenceFilter(bool b_use)
{
    // Not queued: it runs in the caller's thread and may take effect before lists that are still
    // waiting.
    tracker.use([b_use](bht_tracker& tracker) {
        return tracker.set_parameter_si16(BT_PARAMETER_SI16_INTERFERENCE_FILTER_ACTIVE, b_use);
    });
}
