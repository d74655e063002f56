// Asks the Ethernet API for the sensor's latest target list and passes on each new one, to the recorder too if there is
// one. Lives in a thread of its own.
#pragma once

#include "recording/recordingformat.h"
#include "sensor/targetlist.h"
#include "zervlan.h"

#include <QMutex>
#include <QObject>
#include <QThread>

class qRecordData;

class ethernetread : public QObject
{
    Q_OBJECT

public:
    // The handle stays open as long as the worker lives.
    ethernetread(ETHHandle* handle, int productCode);
    ~ethernetread() override;

    // From now on the recorder gets every new list and every new raw frame; none with null. When this returns, the
    // recorder of before is no longer used.
    void setRecorder(qRecordData* newRecorder);

signals:
    void signalPlotTargetData(QList<targetList_vx> Targetdata);
    void signalWriteStatusbar(QString Status);

private slots:
    void slotTargetListTimeOut();

private:
    // Lists of a sensor that does not number them are recorded but not shown. The same one comes at each poll.
    bool isOtherWithoutNumber();
    void recordRawFrame();

    ETHHandle* const handle;
    const int pollPeriod; // ms
    RawFrame latest;
    QMutex mutex; // of what stands below
    qRecordData* recorder = nullptr;
    uint32_t lastRawFrame = 0;
    ETHTargetList lastWithoutNumber{ETH_LIST_WITHOUT_NUMBER, {}, 0, 0};
    QThread thread;
};
