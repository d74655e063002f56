#include "zervlan_api.h"

#include <new>

#ifdef _WIN32
#include <windows.h>
#endif

namespace {

constexpr boost::chrono::seconds LockTimeout(10);

// Never destroyed: other threads may still call while the program ends.
boost::timed_mutex& boostMutex = *new boost::timed_mutex;

struct Library : Zervlan
{
#ifdef _WIN32
    // No thread can end while Windows unloads a library: this one stays until the program ends.
    Library()
    {
        HMODULE self;
        GetModuleHandleExA(GET_MODULE_HANDLE_EX_FLAG_PIN | GET_MODULE_HANDLE_EX_FLAG_FROM_ADDRESS,
                           reinterpret_cast<const char*>(this), &self);
    }
#endif
    // Whoever calls from now on waits.
    ~Library() { boostMutex.try_lock_for(LockTimeout); }
} myInterFaceDll;

// What all exported functions have in common: one runs at a time, and no exception leaves it.
template <typename... Parameters, typename... Arguments>
ETHResult locked(ETHResult (Zervlan::*method)(Parameters...), Arguments... arguments)
{
    try {
        boost::unique_lock<boost::timed_mutex> lock(boostMutex, LockTimeout);
        return lock ? (myInterFaceDll.*method)(arguments...) : ETH_BUSY;
    } catch (const std::bad_alloc&) {
        return ETH_OUT_OF_MEMORY;
    } catch (...) {
        return ETH_FAILED;
    }
}

} // namespace

ETHResult ETH_initSystem(ETHHandle** handle, uint8_t ip1, uint8_t ip2, uint8_t ip3, uint8_t ip4, uint32_t udpPort)
{
    return handle ? locked(&Zervlan::initSystem, handle, ip1, ip2, ip3, ip4, udpPort) : ETH_NULL_POINTER;
}

ETHResult ETH_exitSystem(ETHHandle* handle) { return locked(&Zervlan::exitSystem, handle); }

ETHResult ETH_getTargetList(ETHHandle* handle, ETHTargetList* list)
{
    return list ? locked(&Zervlan::getTargetList, handle, list) : ETH_NULL_POINTER;
}

ETHResult ETH_getApiVersion(float* version)
{
    return version ? locked(&Zervlan::getApiVersion, version) : ETH_NULL_POINTER;
}

ETHResult ETH_initRawDataStreaming(ETHHandle* handle, uint8_t deviceIndex, uint32_t rawPort)
{
    return locked(&Zervlan::initRawDataStreaming, handle, deviceIndex, rawPort);
}

ETHResult ETH_getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count)
{
    return list && count ? locked(&Zervlan::getNetworkDevices, list, count) : ETH_NULL_POINTER;
}

ETHResult ETH_getRawData(ETHHandle* handle, ETHRawData* data)
{
    return data ? locked(&Zervlan::getRawData, handle, data) : ETH_NULL_POINTER;
}

ETHResult ETH_exitRawDataStreaming(ETHHandle* handle) { return locked(&Zervlan::exitRawDataStreaming, handle); }

ETHResult ETH_setEngineeringTool(ETHHandle* handle, void* ringBuffer)
{
    return locked(&Zervlan::setEngineeringTool, handle, ringBuffer);
}

ETHResult ETH_getProductCode(ETHHandle* handle, uint16_t* productCode)
{
    return productCode ? locked(&Zervlan::getProductCode, handle, productCode) : ETH_NULL_POINTER;
}
