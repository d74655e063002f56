#pragma once

#include "rawdatadecoder.h"
#include "sensorport.h"

#include <boost/chrono.hpp>
#include <boost/thread/lock_types.hpp>
#include <boost/thread/mutex.hpp>

// The latest raw frame of one sensor.
class ETHHandleRawData
{
public:
    ETHHandleRawData(std::shared_ptr<SensorPort> capture, uint32_t address);

    ETHResult getRawData(ETHRawData& data);
    ETHResult getProductCode(uint16_t& productCode);

    // Each frame also goes into ringBuffer, until another one or null takes its place. That ends a wait for its data.
    ETHResult setEngineeringTool(bRingBuffer* ringBuffer);

private:
    void rawDataProcessing(const Datagram& datagram);

    boost::timed_mutex mutex; // for what both the thread and the user's touch
    std::unique_ptr<ETHRawData> latestFrame = std::make_unique<ETHRawData>();
    bRingBuffer* engineeringTool = nullptr;
    std::atomic<bool> missed{false};

    std::unique_ptr<ETHRawData> nextFrame = std::make_unique<ETHRawData>();
    rawdatadecoder decoder;

    DatagramReader reader;
};
