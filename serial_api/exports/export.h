// How an exported function runs its command.
#pragma once

#include "commands/zerv_api.h"

#ifndef _WIN32
#include <pthread.h>
#endif

// While it lives, pthread_cancel waits: it would leave a call by an exception that nobody may stop.
class [[maybe_unused]] Uncancelled
{
#ifndef _WIN32
public:
    Uncancelled() { pthread_setcancelstate(PTHREAD_CANCEL_DISABLE, &before); }
    ~Uncancelled() noexcept(false) { pthread_setcancelstate(before, nullptr); }

private:
    int before;
#endif
};

// Nothing is thrown out of the call; failure is the result when something was.
template <typename Call> int guarded(int failure, Call call)
{
    const Uncancelled untilItReturns{};
    try {
        return call();
    } catch (...) {
        return failure;
    }
}

// Runs the command while no other runs on the same port.
//
//   int Zerv_getDelay(ZervHandle* handle, uint16_t* delay, uint8_t address, uint32_t timeout)
//   { return locked(&zerv_api::cmdGetDelay, handle, delay, address, timeout); }
template <typename Family, typename... Parameters, typename... Arguments>
int locked(int (Family::*command)(ZervHandle*, Parameters...), ZervHandle* handle, Arguments... arguments)
{
    if (!handle) return ZervNullPointer;
    return guarded(ZervPortFailed, [&] {
        const auto port = myInterFaceDll.find(handle); // outlives its lock, also when the command closes it
        std::unique_lock<FairMutex> lock;
        if (port) lock = std::unique_lock(port->handleMutex);
        const int result = (myInterFaceDll.*command)(handle, arguments...);
        return port || result == ZervNullPointer ? result : ZervPortClosed; // whatever else was wrong
    });
}
