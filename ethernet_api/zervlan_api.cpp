/*
 * Opens and closes sensors and their raw streams one at a time under "changes", and answers
 * requests for lists and frames under boostMutex alone. The tables of handles and each sensor's
 * raw data pointer are altered with both locks held, so either lock is enough to read them.
 * Listeners, captures and raw data are known here only by weak pointers: the sensors keep them
 * running. A change counts what runs before and after it, gives up its lock, and then sleeps one
 * pause for each thing that started or ended.
 */
#include "zervlan_api.h"

#include <algorithm>

namespace {

constexpr std::chrono::seconds LockTimeout(10);

std::string keyOf(uint32_t address, uint32_t port)
{
    return boost::asio::ip::address_v4(address).to_string() + ":" + std::to_string(port);
}

// Takes 32 bits, so that 65536 is refused here and not cut down to 0 on the way.
bool isPort(uint32_t port) { return port > 0 && port <= 0xFFFF; }

// The record that runs under this key, or else a new one.
template <typename Record, typename Key, typename... Arguments>
std::shared_ptr<Record> runningOrNew(std::map<Key, std::weak_ptr<Record>>& records, const Key& key,
                                     Arguments&&... arguments)
{
    // Looking up a missing key adds an empty weak pointer, which locks to null just as that of an
    // ended record does.
    std::shared_ptr<Record> record = records[key].lock();
    if (record) return record;
    // Not make_shared, with which the map would keep the memory of an ended record.
    record.reset(new Record(std::forward<Arguments>(arguments)...));
    // The map does not keep the record alive: the caller has to hold the returned pointer, or the
    // record ends at once.
    records[key] = record;
    return record;
}

// Entries of ended records stay in the maps, so size() would count too many.
template <typename Records> size_t countAlive(const Records& records)
{
    return std::count_if(records.begin(), records.end(), [](const auto& record) { return !record.second.expired(); });
}

// The time that a change takes keeps nobody waiting but its caller.
void pauseAfter(std::unique_lock<FairMutex>& change, std::chrono::milliseconds time)
{
    // From here on another change may run, so callers work out the time beforehand and touch no
    // shared state afterwards.
    change.unlock();
    std::this_thread::sleep_for(time);
}

} // namespace

ETHResult Zervlan::initSystem(ETHHandle** handle, uint8_t ip1, uint8_t ip2, uint8_t ip3, uint8_t ip4, uint32_t udpPort)
{
    std::unique_lock change(changes, LockTimeout);
    if (!change) return ETH_BUSY;
    const uint32_t address = boost::asio::ip::address_v4({ip1, ip2, ip3, ip4}).to_uint();
    const std::string key = keyOf(address, udpPort);
    if (const auto known = handles.find(key); known != handles.end()) {
        // Each further opening needs an exitSystem of its own before the sensor closes.
        ++known->second->refCount;
        *handle = known->second->handle;
        return ETH_ALREADY_OPEN;
    }

    *handle = nullptr;
    if (!isPort(udpPort)) return ETH_FAILED;
    // Counted before the listener is made. With a pause of 1 s, a sensor on a new port adds two
    // records and takes 2.5 s, the next one on that port 1.5 s.
    const size_t running = countRunning();
    auto sensor = std::make_unique<ETHHandleIntern>(runningOrNew(listeners, udpPort, udpPort), address);
    // A forward_list never moves its elements, so the address handed to the caller stays valid as
    // more are added.
    sensor->handle = &issuedHandles.emplace_front(ETHHandle{key});
    {
        const std::lock_guard lock(boostMutex);
        *handle = handles.emplace(key, std::move(sensor)).first->second->handle;
    }
    pauseAfter(change, timeForChanges(running) + pause / 2);
    return ETH_OK;
}

ETHResult Zervlan::exitSystem(ETHHandle* handle)
{
    if (!handle) return ETH_UNKNOWN_HANDLE;
    std::unique_lock change(changes, LockTimeout);
    if (!change) return ETH_BUSY;
    ETHHandleIntern* sensor = find(handle);
    if (!sensor) return ETH_FAILED;
    // Somebody else still has the sensor open, so nothing ends and no pause is due.
    if (--sensor->refCount > 0) return ETH_OK;
    const size_t running = countRunning();
    deleteAllElementsWithKey(handle->key);
    pauseAfter(change, timeForChanges(running));
    return ETH_OK;
}

ETHResult Zervlan::getTargetList(ETHHandle* handle, ETHTargetList* list)
{
    // Does not wait for "changes", so lists keep coming while another sensor is opened or closed.
    const std::unique_lock lock(boostMutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    ETHHandleIntern* sensor = find(handle);
    return sensor ? sensor->targetList.getTargetList(*list) : ETH_UNKNOWN_HANDLE;
}

ETHResult Zervlan::getApiVersion(float* version)
{
    *version = 1.3f;
    return ETH_OK;
}

ETHResult Zervlan::initRawDataStreaming(ETHHandle* handle, uint8_t deviceIndex, uint32_t rawPort)
{
    std::unique_lock change(changes, LockTimeout);
    if (!change) return ETH_BUSY;
    ETHHandleIntern* sensor = find(handle);
    if (!sensor) return ETH_UNKNOWN_HANDLE;
    if (!isPort(rawPort)) return ETH_FAILED;

    // An index means the place in the list last given by getNetworkDevices. Beyond that list, or
    // before there was one, findDevice resolves it.
    const CaptureDevice device =
        deviceIndex < listedDevices.size() ? listedDevices[deviceIndex] : findDevice(deviceIndex);
    const CaptureKey captureKey(rawPort, device.name);
    const auto rawKey = std::make_pair(sensor->address, captureKey);
    // A capture that has stopped may still be held by sensors. Forgetting it and its raw data here
    // makes runningOrNew start fresh ones, while those sensors keep their old ones.
    if (const auto known = captures[captureKey].lock(); known && !known->isRunning()) {
        // What came from it has ended, too.
        captures.erase(captureKey);
        for (auto& [key, rawData] : rawHandles)
            if (key.second == captureKey) rawData.reset();
    }
    const bool streaming = !rawHandles[rawKey].expired();
    const size_t running = countRunning();
    const auto capture = runningOrNew(captures, captureKey, rawPort, device);
    // The local pointer counts as one, so more means that other streams use this capture. Asked
    // before this call's raw data can hold it as well.
    const bool shared = capture.use_count() > 1;
    auto rawData = runningOrNew(rawHandles, rawKey, capture, sensor->address);
    // Worked out before the old raw data goes: two records started and two ended would otherwise
    // cancel out to no pause.
    const auto time = timeForChanges(running);
    replaceRawData(*sensor, std::move(rawData));
    sensor->hasStreamed = true;
    pauseAfter(change, time);
    return streaming ? ETH_ALREADY_STREAMING : shared ? ETH_PORT_SHARED : ETH_OK;
}

ETHResult Zervlan::getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count)
{
    const std::unique_lock change(changes, LockTimeout);
    if (!change) return ETH_BUSY;
    const ETHResult result = ::getNetworkDevices(list, count);
    listedDevices.clear();
    // Copied, so that an index given later means the device that the caller saw at that place.
    for (int i = 0; i < *count; ++i)
        listedDevices.push_back({list[i].name, list[i].description});
    return result;
}

ETHResult Zervlan::getRawData(ETHHandle* handle, ETHRawData* data)
{
    const std::unique_lock lock(boostMutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    ETHHandleRawData* rawData = findRawData(handle);
    return rawData ? rawData->getRawData(*data) : ETH_UNKNOWN_HANDLE;
}

ETHResult Zervlan::exitRawDataStreaming(ETHHandle* handle)
{
    if (!handle) return ETH_UNKNOWN_HANDLE;
    std::unique_lock change(changes, LockTimeout);
    if (!change) return ETH_BUSY;
    ETHHandleIntern* sensor = find(handle);
    if (!sensor) return ETH_FAILED;
    // A stream that has already ended gives ETH_OK again; only a sensor that never streamed is
    // refused.
    if (!sensor->hasStreamed) return ETH_UNKNOWN_HANDLE;
    const size_t running = countRunning();
    replaceRawData(*sensor, nullptr);
    pauseAfter(change, timeForChanges(running));
    return ETH_OK;
}

ETHResult Zervlan::setEngineeringTool(ETHHandle* handle, void* ringBuffer)
{
    const std::unique_lock lock(boostMutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    ETHHandleRawData* rawData = findRawData(handle);
    return rawData ? rawData->setEngineeringTool(static_cast<bRingBuffer*>(ringBuffer)) : ETH_UNKNOWN_HANDLE;
}

ETHResult Zervlan::getProductCode(ETHHandle* handle, uint16_t* productCode)
{
    const std::unique_lock lock(boostMutex, LockTimeout);
    if (!lock) return ETH_BUSY;
    ETHHandleRawData* rawData = findRawData(handle);
    return rawData ? rawData->getProductCode(*productCode) : ETH_UNKNOWN_HANDLE;
}

void Zervlan::closeAll()
{
    // Closes sensors however often they were opened, and without pauses. Without the lock it
    // closes nothing.
    const std::unique_lock change(changes, LockTimeout);
    while (change && !handles.empty())
        deleteAllElementsWithKey(handles.begin()->first);
}

void Zervlan::leaveToParent()
{
    const auto leave = [](const auto& records) {
        for (const auto& [key, record] : records)
            if (const auto running = record.lock()) running->leaveToParent();
    };
    leave(listeners);
    leave(captures);
}

ETHHandleIntern* Zervlan::find(const ETHHandle* handle)
{
    // The caller holds "changes" or boostMutex, also for as long as it uses the result.
    if (!handle) return nullptr;
    const auto sensor = handles.find(handle->key);
    return sensor == handles.end() ? nullptr : sensor->second.get();
}

ETHHandleRawData* Zervlan::findRawData(const ETHHandle* handle)
{
    const ETHHandleIntern* sensor = find(handle);
    return sensor ? sensor->rawData.get() : nullptr;
}

// Ends what the sensor had, unless somebody who opened it a second time, by another port, goes on streaming.
void Zervlan::replaceRawData(ETHHandleIntern& sensor, std::shared_ptr<ETHHandleRawData> rawData)
{
    {
        const std::lock_guard lock(boostMutex);
        // The old raw data is now in the parameter and is released after the lock, so that its end
        // holds up no reader. If the sensor had this same stream already, the count is 2 and it
        // goes on.
        sensor.rawData.swap(rawData);
    }
    if (rawData.use_count() == 1) rawData->endEngineeringTool();
}

void Zervlan::deleteAllElementsWithKey(const std::string& key)
{
    // The key must be in the table. It may be the handle's own string, which turns to "0" below,
    // so it is not read again after this.
    const auto sensor = handles.find(key);
    replaceRawData(*sensor->second, nullptr);
    std::unique_lock lock(boostMutex);
    sensor->second->handle->key = "0";
    const auto closed = handles.extract(sensor);
    lock.unlock(); // as its threads may take a while to end
}

size_t Zervlan::countRunning() const
{
    return handles.size() + countAlive(listeners) + countAlive(captures) + countAlive(rawHandles);
}

std::chrono::milliseconds Zervlan::timeForChanges(size_t runningBefore) const
{
    const size_t runningNow = countRunning();
    // Larger minus smaller, as the counts are unsigned: from 3 to 1 makes two pauses, like from 1
    // to 3.
    return pause * (std::max(runningNow, runningBefore) - std::min(runningNow, runningBefore));
}
