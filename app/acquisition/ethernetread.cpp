/*
 * Polls the Ethernet API and shows only lists marked as new. In the same poll record() writes the
 * list and the raw frame, each only if it differs from the one before.
 */
#include "acquisition/ethernetread.h"

#include "recording/qrecorddata.h"
#include "sensor/sensormodel.h"

#include <cstring>

ethernetread::ethernetread(ETHHandle* handle, int productCode)
    : TargetReader(SensorModel::of(productCode).pollPeriod), handle(handle)
{
    start();
}

void ethernetread::readTargetList()
{
    const ETHTargetList& list = latest.targetList;
    // list refers to latest, so its status is that of this call, and it counts only if the call
    // worked.
    isNew = ETH_getTargetList(handle, &latest.targetList) == ETH_OK &&
            (list.status == ETH_LIST_NEW || list.status == ETH_LIST_NEW_AND_FULL);
    if (isNew) emit signalPlotTargetData(ethTargetListToTargetList(list));
}

bool ethernetread::record(qRecordData& recorder)
{
    const ETHTargetList& list = latest.targetList;
    const bool saved = !(isNew || isOtherWithoutNumber()) || recorder.saveFrame(&list, sizeof list);
    // The raw frame comes first in the expression, so that it is written even when saving the list
    // failed.
    return recordRawFrame(recorder) && saved;
}

bool ethernetread::isOtherWithoutNumber()
{
    const ETHTargetList& list = latest.targetList;
    if (list.status != ETH_LIST_WITHOUT_NUMBER || std::memcmp(&list, &lastWithoutNumber, sizeof list) == 0)
        return false;
    lastWithoutNumber = list;
    return true;
}

bool ethernetread::recordRawFrame(qRecordData& recorder)
{
    const uint32_t& number = latest.rawData.frameNumber;
    // Nothing new to write is no failure, hence true.
    if (ETH_getRawData(handle, &latest.rawData) != ETH_OK || number == 0 || number == lastRawFrame) return true;
    lastRawFrame = number;
    return recorder.saveRawFrame(latest);
}
