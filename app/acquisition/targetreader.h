// A worker that asks for a sensor's latest target list again and again and passes on each new one, to the recorder too
// if there is one. Lives in a thread of its own. What it asks is the derived class's matter.
#pragma once

#include "sensor/targetlist.h"

#include <QMutex>
#include <QObject>
#include <QThread>

class qRecordData;

class TargetReader : public QObject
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
    explicit TargetReader(int pollPeriod) : pollPeriod(pollPeriod) {} // ms

    void start(); // when the derived class is complete
    void stop();  // while it still is

    // Both are called in the thread, one after the other.
    virtual void readTargetList() = 0;
    virtual bool record(qRecordData& recorder) = 0; // what was read; false when it could not be written

private slots:
    void slotTargetListTimeOut();

private:
    const int pollPeriod;
    QMutex mutex; // of the recorder
    qRecordData* recorder = nullptr;
    QThread thread;
};
