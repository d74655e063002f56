/*
 * Polls by single shots, each set for the rest of the period: after 30 of 100 ms the next comes in
 * 70, and after an overrun in 1.
 */
#include "acquisition/targetreader.h"

#include <QElapsedTimer>
#include <algorithm>

void TargetReader::slotTargetListTimeOut()
{
    QElapsedTimer timer;
    timer.start();
    readTargetList();
    recordFrame();
    QTimer::singleShot(std::max(1, pollPeriod - int(timer.elapsed())), this, &TargetReader::slotTargetListTimeOut);
}
