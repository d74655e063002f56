#include "tracker_ui/bht_execute.h"

#include "common/guiwait.h"

#include <array>

bht_execute::bht_execute(SharedTracker& tracker) : tracker(tracker)
{
    qRegisterMetaType<QList<bt_target_list_xy_t>>();
    moveToThread(&thread);
    thread.start();
}

bht_execute::~bht_execute()
{
    thread.requestInterruption();
    thread.quit();
    waitForEnd(thread);
}

void bht_execute::slotCallTracker(QList<targetList_vx> targets)
{
    ++waitingLists;
    QMetaObject::invokeMethod(
        this, [this, targets] { execute(targets); }, Qt::QueuedConnection);
}

void bht_execute::execute(const QList<targetList_vx>& targets)
{
    const bool latest = --waitingLists == 0;
    if (thread.isInterruptionRequested()) return;
    if (targets.size() > BHT_MAX_TARGETS) {
        emit signalWriteStatusbar(QString("Not tracked: %1 targets are too many!").arg(targets.size()));
        return;
    }
    std::array<bt_target_list_rv_t, BHT_MAX_TARGETS> input;
    std::transform(targets.begin(), targets.end(), input.begin(), [](const targetList_vx& target) {
        return bt_target_list_rv_t{
            target.signal, target.range, target.velocity, target.angle, {target.word4, target.word5}};
    });

    QList<bt_ext_track_list_t> tracks;
    QList<bt_target_list_xy_t> targetsXy;
    const bool done = tracker.use([&](bht_tracker& tracker) {
        std::array<bt_ext_track_list_t, BHT_MAX_TRACKS> output;
        uint16_t count;
        bt_handle_t* context;
        if (tracker.execute_tracker(input.data(), static_cast<uint16_t>(targets.size())) != BHT_OK ||
            tracker.receive_track_list(output.data(), &count) != BHT_OK ||
            tracker.get_tracker_handle(&context) != BHT_OK)
            return false;
        std::copy_n(output.begin(), count, std::back_inserter(tracks));
        std::copy_n(context->targets, context->target_count, std::back_inserter(targetsXy));
        return true;
    });
    if (!done) emit signalWriteStatusbar("Not tracked: wrong target list!");
    if (!done || !latest) return;
    emit signalSendTrackData(tracks);
    emit signalSendTargetListXy(targetsXy);
}

void bht_execute::slotResetAllTracks()
{
    tracker.use([](bht_tracker& tracker) { return tracker.reset_tracks(); });
}

void bht_execute::slotSetInterferenceFilter(bool b_use)
{
    tracker.use([b_use](bht_tracker& tracker) {
        return tracker.set_parameter_si16(BT_PARAMETER_SI16_INTERFERENCE_FILTER_ACTIVE, b_use);
    });
}
