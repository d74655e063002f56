// Reads a sensor's target lists in a thread of its own and passes them on, to the recorder too if there is one. How it
// reads them is the derived class's matter.
#pragma once

#include "sensor/targetlist.h"

#include <QMutex>
#include <QObject>
#include <QThread>

class qRecordData;

class TargetWorker : public QObject
{
    Q_OBJECT

public:
    // From now on the recorder gets all that is new; nothing does with null. When this returns, the recorder of before
    // is no longer used.
    void setRecorder(qRecordData* newRecorder);

signals:
    void signalPlotTargetData(QList<targetList_vx> Targetdata);
    void signalWriteStatusbar(QString Status);

protected:
    void start(); // when the derived class is complete
    void stop();  // while it still is

    // These are called in the thread.
    virtual void run() = 0;
    void recordFrame();
    virtual bool record(qRecordData& recorder) = 0; // what was read; false when it could not be written

private:
    QMutex mutex; // of the recorder
    qRecordData* recorder = nullptr;
    QThread thread;
};
