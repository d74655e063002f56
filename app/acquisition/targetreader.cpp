#include "acquisition/targetreader.h"

#include "common/guiwait.h"
#include "recording/qrecorddata.h"

#include <QElapsedTimer>
#include <algorithm>

void TargetReader::start()
{
    moveToThread(&thread);
    connect(&thread, &QThread::started, this,
            [this] { QTimer::singleShot(60, this, &TargetReader::slotTargetListTimeOut); });
    thread.start();
}

void TargetReader::stop()
{
    thread.quit();
    waitForEnd(thread);
}

void TargetReader::setRecorder(qRecordData* newRecorder)
{
    const QMutexLocker lock(&mutex);
    recorder = newRecorder;
}

void TargetReader::slotTargetListTimeOut()
{
    QElapsedTimer timer;
    timer.start();
    readTargetList();

    QMutexLocker lock(&mutex);
    if (recorder && !record(*recorder)) emit signalWriteStatusbar("Recording Error... " + recorder->errorString());
    lock.unlock();
    QTimer::singleShot(std::max(1, pollPeriod - int(timer.elapsed())), this, &TargetReader::slotTargetListTimeOut);
}
