// How an exported function runs its command.
#pragma once

#include "commands/zerv_api.h"

// Runs the command while no other runs on the same port. Nothing is thrown out of it.
//
//   int Zerv_getDelay(ZervHandle* handle, uint16_t* delay, uint8_t address, uint32_t timeout)
//   { return locked(&zerv_api::cmdGetDelay, handle, delay, address, timeout); }
template <typename Family, typename... Parameters, typename... Arguments>
int locked(int (Family::*command)(ZervHandle*, Parameters...), ZervHandle* handle, Arguments... arguments)
{
    if (!handle) return ZervNullPointer;
    try {
        const auto port = myInterFaceDll.find(handle); // outlives its lock, also when the command closes it
        std::unique_lock<std::mutex> lock;
        if (port) lock = std::unique_lock(port->handleMutex);
        const int result = (myInterFaceDll.*command)(handle, arguments...);
        return port || result == ZervNullPointer ? result : ZervPortClosed; // whatever else was wrong
    } catch (...) {
        return ZervPortFailed;
    }
}
