#pragma once

#include "link/fairmutex.h"
#include "rawcapture.h"
#include "rawdata.h"
#include "targetlist.h"
#include "udplistener.h"

#include <chrono>
#include <forward_list>
#include <map>
#include <string>
#include <utility>
#include <vector>

// The key of an open sensor, "0" after it was closed. It outlives the sensor, for programs that still call with it.
struct ETHHandle
{
    std::string key;
};

struct ETHHandleIntern
{
    ETHHandleIntern(std::shared_ptr<SensorPort> listener, uint32_t address)
        : address(address), targetList(std::move(listener), address)
    {}

    ETHHandle* handle = nullptr;
    unsigned int refCount = 1;
    const uint32_t address;
    bool hasStreamed = false; // raw data, now or before
    ETHHandleTargetList targetList;
    std::shared_ptr<ETHHandleRawData> rawData;
};

// What the exported functions do, for any number of threads.
class Zervlan
{
public:
    // Opening and closing last at least this long for each sensor, raw stream and port that starts or ends with them.
    explicit Zervlan(std::chrono::milliseconds pause = std::chrono::seconds(1)) : pause(pause) {}

    ETHResult initSystem(ETHHandle** handle, uint8_t ip1, uint8_t ip2, uint8_t ip3, uint8_t ip4, uint32_t udpPort);
    ETHResult exitSystem(ETHHandle* handle);
    ETHResult getTargetList(ETHHandle* handle, ETHTargetList* list);
    ETHResult getApiVersion(float* version);
    ETHResult initRawDataStreaming(ETHHandle* handle, uint8_t deviceIndex, uint32_t rawPort);
    ETHResult getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count);
    ETHResult getRawData(ETHHandle* handle, ETHRawData* data);
    ETHResult exitRawDataStreaming(ETHHandle* handle);
    ETHResult setEngineeringTool(ETHHandle* handle, void* ringBuffer);
    ETHResult getProductCode(ETHHandle* handle, uint16_t* productCode);

    void closeAll();

    // Around a fork. The child has none of the threads, so that it can neither use nor close what its parent opened: it
    // leaves that and goes on with a Zervlan of its own.
    void lockForFork() { changes.lock(); }
    void unlockAfterFork() { changes.unlock(); }
    void leaveToParent();

private:
    ETHHandleIntern* find(const ETHHandle* handle);
    ETHHandleRawData* findRawData(const ETHHandle* handle);
    void replaceRawData(ETHHandleIntern& sensor, std::shared_ptr<ETHHandleRawData> rawData);
    void deleteAllElementsWithKey(const std::string& key);
    size_t countRunning() const;
    std::chrono::milliseconds timeForChanges(size_t runningBefore) const;

    const std::chrono::milliseconds pause;

    // One sensor after the other is opened or closed, under the lock "changes". What others need while they ask for
    // lists and frames changes under boostMutex, too, and that one nobody holds for long.
    FairMutex changes;
    FairMutex boostMutex;

    // What the caller's indices mean: the capture library's order changes with the cables.
    std::vector<CaptureDevice> listedDevices;

    std::forward_list<ETHHandle> issuedHandles;
    std::unordered_map<std::string, std::unique_ptr<ETHHandleIntern>> handles;

    // Shared by the sensors on a port, and ended by the last of them.
    std::map<uint32_t, std::weak_ptr<ETHListenerIntern>> listeners;
    using CaptureKey = std::pair<uint32_t, std::string>; // port and device
    std::map<CaptureKey, std::weak_ptr<ETHCaptureIntern>> captures;
    std::map<std::pair<uint32_t, CaptureKey>, std::weak_ptr<ETHHandleRawData>> rawHandles; // by the sensor's address
};
