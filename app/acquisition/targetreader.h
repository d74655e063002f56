// A worker that asks for a sensor's latest target list again and again. What it asks is the derived class's matter.
#pragma once

#include "acquisition/targetworker.h"

#include <QTimer>

class TargetReader : public TargetWorker
{
    Q_OBJECT

protected:
    explicit TargetReader(int pollPeriod) : pollPeriod(pollPeriod) {} // ms

    virtual void readTargetList() = 0; // called in the thread, before record()

private slots:
    void slotTargetListTimeOut();

private:
    void run() override { QTimer::singleShot(60, this, &TargetReader::slotTargetListTimeOut); }

    const int pollPeriod;
};
