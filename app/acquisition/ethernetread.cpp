#include "acquisition/ethernetread.h"

#include "common/guiwait.h"
#include "recording/qrecorddata.h"
#include "sensor/sensormodel.h"

#include <QElapsedTimer>
#include <QTimer>
#include <algorithm>
#include <cstring>

ethernetread::ethernetread(ETHHandle* handle, int productCode)
    : handle(handle), pollPeriod(SensorModel::of(productCode).pollPeriod)
{
    moveToThread(&thread);
    connect(&thread, &QThread::started, this,
            [this] { QTimer::singleShot(60, this, &ethernetread::slotTargetListTimeOut); });
    thread.start();
}

ethernetread::~ethernetread()
{
    thread.quit();
    waitForEnd(thread);
}

void ethernetread::setRecorder(qRecordData* newRecorder)
{
    const QMutexLocker lock(&mutex);
    recorder = newRecorder;
}

void ethernetread::slotTargetListTimeOut()
{
    QElapsedTimer timer;
    timer.start();
    const ETHTargetList& list = latest.targetList;
    const bool isNew = ETH_getTargetList(handle, &latest.targetList) == ETH_OK &&
                       (list.status == ETH_LIST_NEW || list.status == ETH_LIST_NEW_AND_FULL);
    if (isNew) emit signalPlotTargetData(ethTargetListToTargetList(list));

    QMutexLocker lock(&mutex);
    if (recorder && (isNew || isOtherWithoutNumber()) && !recorder->saveFrame(&list, sizeof list))
        emit signalWriteStatusbar("Recording Error...");
    if (recorder) recordRawFrame();
    lock.unlock();
    QTimer::singleShot(std::max(1, pollPeriod - int(timer.elapsed())), this, &ethernetread::slotTargetListTimeOut);
}

bool ethernetread::isOtherWithoutNumber()
{
    const ETHTargetList& list = latest.targetList;
    if (list.status != ETH_LIST_WITHOUT_NUMBER || std::memcmp(&list, &lastWithoutNumber, sizeof list) == 0)
        return false;
    lastWithoutNumber = list;
    return true;
}

void ethernetread::recordRawFrame()
{
    const uint32_t& number = latest.rawData.frameNumber;
    if (ETH_getRawData(handle, &latest.rawData) != ETH_OK || number == lastRawFrame) return;
    lastRawFrame = number;
    if (!recorder->saveRawFrame(latest)) emit signalWriteStatusbar("Recording Error...");
}
