/*
 * Moves the worker into its own thread, where run() is called once the thread has started. The
 * mutex is held during the whole of record(), so setRecorder() returns only when no write to the
 * former recorder is going on.
 */
#include "acquisition/targetworker.h"

#include "common/guiwait.h"
#include "recording/qrecorddata.h"

void TargetWorker::start()
{
    moveToThread(&thread);
    connect(&thread, &QThread::started, this, &TargetWorker::run);
    thread.start();
}

void TargetWorker::stop()
{
    thread.quit();
    waitForEnd(thread);
}

void TargetWorker::setRecorder(qRecordData* newRecorder)
{
    const QMutexLocker lock(&mutex);
    recorder = newRecorder;
}

void TargetWorker::recordFrame()
{
    const QMutexLocker lock(&mutex);
    if (recorder && !record(*recorder)) emit signalWriteStatusbar("Recording Error... " + recorder->errorString());
}
