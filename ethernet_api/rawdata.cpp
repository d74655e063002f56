/*
 * Turns the datagrams of one sensor into frames that a user can fetch. The port's thread only
 * stores them through keep; a second thread decodes them and publishes finished frames, which
 * getRawData copies under the same mutex. The subscription ends before the ring buffer that keep
 * writes to is destroyed.
 */
#include "rawdata.h"

#include <cstddef>

namespace {

constexpr unsigned int RingBytes = 2 * 1024 * 1024;
constexpr std::chrono::milliseconds LockTimeout(1000);

} // namespace

ETHHandleRawData::ETHHandleRawData(std::shared_ptr<SensorPort> capture, uint32_t address)
    : ringBuffer(RingBytes),
      subscription(std::move(capture), address, [this](const Datagram& datagram) { keep(datagram); }),
      thread([this] { rawDataProcessing(); })
{}

ETHHandleRawData::~ETHHandleRawData()
{
    // Cleared before the event, so that the woken thread finds it false and leaves its loop.
    running = false;
    ringBuffer.setValidDataEvent();
    thread.join();
}

ETHResult ETHHandleRawData::getRawData(ETHRawData& data)
{
    std::unique_lock lock(mutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    data = *latestFrame;
    return missed ? ETH_MISSED_FRAME : ETH_OK;
}

ETHResult ETHHandleRawData::getProductCode(uint16_t& productCode)
{
    std::unique_lock lock(mutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    productCode = static_cast<uint16_t>(latestFrame->productCode);
    return ETH_OK;
}

ETHResult ETHHandleRawData::setEngineeringTool(bRingBuffer* ringBuffer)
{
    std::unique_lock lock(mutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    engineeringTool = ringBuffer;
    return ETH_OK;
}

void ETHHandleRawData::endEngineeringTool()
{
    std::lock_guard lock(mutex);
    if (engineeringTool) engineeringTool->setValidDataEvent();
    engineeringTool = nullptr;
}

void ETHHandleRawData::keep(const Datagram& datagram)
{
    // Stores the length and the used payload only, in one call: a 264-byte header takes 4 + 264 =
    // 268 bytes. When the ring is full, the whole datagram is dropped.
    unsigned int length = offsetof(Datagram, payload) + datagram.length;
    ringBuffer.putBuffer(&datagram, &length);
}

void ETHHandleRawData::rawDataProcessing()
{
    Datagram datagram;
    for (ringBuffer.waitForDataToRead(); running; ringBuffer.waitForDataToRead()) {
        unsigned int length = sizeof datagram.length;
        ringBuffer.getBuffer(&datagram.length, &length, false);
        ringBuffer.getBuffer(datagram.payload, &datagram.length, false);
        if (decoder.decodeRawData(datagram.payload, datagram.length, *nextFrame)) publish();
    }
}

void ETHHandleRawData::publish()
{
    std::unique_lock lock(mutex, LockTimeout);
    missed = !lock;
    if (!lock) return;
    // Swapping pointers keeps the lock short; the next frame is unpacked over the older one.
    latestFrame.swap(nextFrame);
    unsigned int length = sizeof(ETHRawData);
    if (engineeringTool) engineeringTool->putBuffer(latestFrame.get(), &length);
}
