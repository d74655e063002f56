#include "zervlan_api.h"

#include <new>

#ifdef _WIN32
#include <windows.h>
#else
#include <pthread.h>
#endif

namespace {

// The first one is this process's own. Those behind it are of the processes that it was forked from, and left alone.
// Never destroyed: other threads may still call while the program ends.
std::forward_list<Zervlan>& myInterFaceDll = *new std::forward_list<Zervlan>(1);

struct Library
{
#ifdef _WIN32
    // No thread can end while Windows unloads a library: this one stays until the program ends, its sensors open.
    Library()
    {
        HMODULE self;
        GetModuleHandleExA(GET_MODULE_HANDLE_EX_FLAG_PIN | GET_MODULE_HANDLE_EX_FLAG_FROM_ADDRESS,
                           reinterpret_cast<const char*>(this), &self);
    }
#else
    Library()
    {
        pthread_atfork([] { myInterFaceDll.front().lockForFork(); }, [] { myInterFaceDll.front().unlockAfterFork(); },
                       [] {
                           myInterFaceDll.front().leaveToParent();
                           myInterFaceDll.emplace_front();
                       });
    }
    ~Library() { myInterFaceDll.front().closeAll(); }
#endif
} library;

// What all exported functions have in common: no exception leaves them, and pthread_cancel takes effect after them.
template <typename... Parameters, typename... Arguments>
ETHResult call(ETHResult (Zervlan::*method)(Parameters...), Arguments... arguments)
{
#ifndef _WIN32
    int cancelState;
    pthread_setcancelstate(PTHREAD_CANCEL_DISABLE, &cancelState);
#endif
    ETHResult result;
    try {
        result = (myInterFaceDll.front().*method)(arguments...);
    } catch (const std::bad_alloc&) {
        result = ETH_OUT_OF_MEMORY;
    } catch (...) {
        result = ETH_FAILED;
    }
#ifndef _WIN32
    pthread_setcancelstate(cancelState, &cancelState);
#endif
    return result;
}

} // namespace

ETHResult ETH_initSystem(ETHHandle** handle, uint8_t ip1, uint8_t ip2, uint8_t ip3, uint8_t ip4, uint32_t udpPort)
{
    return handle ? call(&Zervlan::initSystem, handle, ip1, ip2, ip3, ip4, udpPort) : ETH_NULL_POINTER;
}

ETHResult ETH_exitSystem(ETHHandle* handle) { return call(&Zervlan::exitSystem, handle); }

ETHResult ETH_getTargetList(ETHHandle* handle, ETHTargetList* list)
{
    return list ? call(&Zervlan::getTargetList, handle, list) : ETH_NULL_POINTER;
}

ETHResult ETH_getApiVersion(float* version)
{
    return version ? call(&Zervlan::getApiVersion, version) : ETH_NULL_POINTER;
}

ETHResult ETH_initRawDataStreaming(ETHHandle* handle, uint8_t deviceIndex, uint32_t rawPort)
{
    return call(&Zervlan::initRawDataStreaming, handle, deviceIndex, rawPort);
}

ETHResult ETH_getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count)
{
    return list && count ? call(&Zervlan::getNetworkDevices, list, count) : ETH_NULL_POINTER;
}

ETHResult ETH_getRawData(ETHHandle* handle, ETHRawData* data)
{
    return data ? call(&Zervlan::getRawData, handle, data) : ETH_NULL_POINTER;
}

ETHResult ETH_exitRawDataStreaming(ETHHandle* handle) { return call(&Zervlan::exitRawDataStreaming, handle); }

ETHResult ETH_setEngineeringTool(ETHHandle* handle, void* ringBuffer)
{
    return call(&Zervlan::setEngineeringTool, handle, ringBuffer);
}

ETHResult ETH_getProductCode(ETHHandle* handle, uint16_t* productCode)
{
    return productCode ? call(&Zervlan::getProductCode, handle, productCode) : ETH_NULL_POINTER;
}
