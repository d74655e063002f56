// Asks the Ethernet API for the sensor's latest target list and passes on each new one. Lives in a thread of its own.
#pragma once

#include "shell/targetlist.h"
#include "zervlan.h"

#include <QObject>
#include <QThread>

class ethernetread : public QObject
{
    Q_OBJECT

public:
    // The handle stays open as long as the worker lives.
    ethernetread(ETHHandle* handle, int productCode);
    ~ethernetread() override;

signals:
    void signalPlotTargetData(QList<targetList_vx> Targetdata);

private slots:
    void slotTargetListTimeOut();

private:
    ETHHandle* const handle;
    const int pollPeriod; // ms
    ETHTargetList targetList;
    QThread thread;
};

QList<targetList_vx> ethTargetListToTargetList(const ETHTargetList& list);
