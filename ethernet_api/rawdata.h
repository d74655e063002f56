#pragma once

#include "link/fairmutex.h"
#include "rawdatadecoder.h"
#include "sensorport.h"

#include <atomic>
#include <thread>

// The latest raw frame of one sensor.
class ETHHandleRawData
{
public:
    ETHHandleRawData(std::shared_ptr<SensorPort> capture, uint32_t address);
    ~ETHHandleRawData();

    ETHResult getRawData(ETHRawData& data);
    ETHResult getProductCode(uint16_t& productCode);

    // Each frame also goes into ringBuffer, until another one or null takes its place.
    ETHResult setEngineeringTool(bRingBuffer* ringBuffer);
    // Also ends waits for its data.
    void endEngineeringTool();

private:
    void keep(const Datagram& datagram);
    void rawDataProcessing();
    void publish();

    FairMutex mutex; // for what both the thread and the user's touch
    std::unique_ptr<ETHRawData> latestFrame = std::make_unique<ETHRawData>();
    bRingBuffer* engineeringTool = nullptr;
    std::atomic<bool> missed{false};

    std::unique_ptr<ETHRawData> nextFrame = std::make_unique<ETHRawData>();
    rawdatadecoder decoder;

    // A frame takes long to unpack; meanwhile the datagrams of the next one wait here.
    bRingBuffer ringBuffer;
    std::atomic<bool> running{true};
    Subscription subscription;
    std::thread thread;
};
