/*
 * Polls the Ethernet API from a thread of its own and emits each new target list as a signal. The
 * object moves itself to the thread, and each poll arms a single-shot timer for the next, so two
 * polls do not overlap.
 */
#include "shell/ethernetread.h"

#include "shell/workerthread.h"

#include <QElapsedTimer>
#include <QTimer>
#include <algorithm>
#include <cstring>

ethernetread::ethernetread(ETHHandle* handle, int productCode)
    : handle(handle), pollPeriod(productCode == 3436 || productCode == 3437 ? 10 : 120)
{
    moveToThread(&thread);
    // The object lives in the new thread by now, so this runs there, and so do its timers.
    connect(&thread, &QThread::started, this,
            [this] { QTimer::singleShot(60, this, &ethernetread::slotTargetListTimeOut); });
    thread.start();
}

ethernetread::~ethernetread()
{
    thread.quit();
    // The members must outlast a poll that is still running.
    waitForEnd(thread);
}

void ethernetread::slotTargetListTimeOut()
{
    QElapsedTimer timer;
    timer.start();
    if (ETH_getTargetList(handle, &targetList) == ETH_OK &&
        (targetList.status == ETH_LIST_NEW || targetList.status == ETH_LIST_NEW_AND_FULL))
        emit signalPlotTargetData(ethTargetListToTargetList(targetList));
    // The time of the poll counts: after 30 ms of 120 it waits 90 ms, and at least 1 ms when the
    // poll took longer.
    QTimer::singleShot(std::max(1, pollPeriod - int(timer.elapsed())), this, &ethernetread::slotTargetListTimeOut);
}

QList<targetList_vx> ethTargetListToTargetList(const ETHTargetList& list)
{
    static_assert(sizeof(targetList_vx) == sizeof(ETHTarget));
    QList<targetList_vx> targets;
    // The list's own count must not lead beyond its array.
    const int count = std::min<int>(list.nrOfTargets, ETH_MAX_TARGETS);
    targets.reserve(count);
    for (int i = 0; i < count; ++i) {
        targetList_vx target;
        // Equal sizes are checked above, but the fields must also stand in the same order.
        std::memcpy(&target, &list.targets[i], sizeof target);
        targets.append(target);
    }
    return targets;
}
