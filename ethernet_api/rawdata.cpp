#include "rawdata.h"

namespace {

constexpr unsigned int RingBytes = 2 * 1024 * 1024;
constexpr boost::chrono::milliseconds LockTimeout(1000);

} // namespace

ETHHandleRawData::ETHHandleRawData(std::shared_ptr<SensorPort> capture, uint32_t address)
    : reader(std::move(capture), address, RingBytes, [this](const Datagram& datagram) { rawDataProcessing(datagram); })
{}

ETHResult ETHHandleRawData::getRawData(ETHRawData& data)
{
    boost::unique_lock<boost::timed_mutex> lock(mutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    data = *latestFrame;
    return missed ? ETH_MISSED_FRAME : ETH_OK;
}

ETHResult ETHHandleRawData::getProductCode(uint16_t& productCode)
{
    boost::unique_lock<boost::timed_mutex> lock(mutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    productCode = static_cast<uint16_t>(latestFrame->productCode);
    return ETH_OK;
}

ETHResult ETHHandleRawData::setEngineeringTool(bRingBuffer* ringBuffer)
{
    boost::unique_lock<boost::timed_mutex> lock(mutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    if (engineeringTool) engineeringTool->setValidDataEvent();
    engineeringTool = ringBuffer;
    return ETH_OK;
}

void ETHHandleRawData::rawDataProcessing(const Datagram& datagram)
{
    if (!decoder.decodeRawData(datagram.payload, datagram.length, *nextFrame)) return;
    boost::unique_lock<boost::timed_mutex> lock(mutex, LockTimeout);
    missed = !lock;
    if (!lock) return;
    latestFrame.swap(nextFrame);
    unsigned int length = sizeof(ETHRawData);
    if (engineeringTool) engineeringTool->putBuffer(latestFrame.get(), &length);
}
