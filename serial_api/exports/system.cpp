// Ports and sensors. These take the library's lock, then the port's.
#include "export.h"

#include <cstring>

static std::mutex mutex;

int Zerv_exitComPort(ZervHandle* handle)
{
    const std::lock_guard lock(mutex);
    return locked(&zerv_api::exitComPort, handle);
}

int Zerv_initSystem(ZervHandle* handle, uint8_t address, uint32_t timeout)
{
    const std::lock_guard lock(mutex);
    return locked(&zerv_api::initSystem, handle, address, timeout);
}

int Zerv_exitSystem(ZervHandle* handle, uint8_t address)
{
    const std::lock_guard lock(mutex);
    return locked(&zerv_api::exitSystem, handle, address);
}

int Zerv_ResetSensor(ZervHandle* handle, uint8_t address) { return locked(&zerv_api::cmdResetSensor, handle, address); }

int Zerv_getApiVersion(float* version)
{
    const std::lock_guard lock(mutex);
    return myInterFaceDll.getApiVersion(version);
}

static int openPort(ZervHandle** handle, const std::string& name, ZervBaudrate baudrate)
{
    const std::lock_guard lock(mutex);
    return myInterFaceDll.initComPort(handle, name, baudrate);
}

#ifdef _WIN32
int Zerv_initComPort(ZervHandle** handle, int number, ZervBaudrate baudrate)
try {
    return openPort(handle, "COM" + std::to_string(number & 0xFF), baudrate);
} catch (...) {
    return ZervPortNotOpened;
}
#else
int Zerv_initComPort(ZervHandle** handle, const char* name, int length, ZervBaudrate baudrate)
try {
    if (!handle) return ZervNullPointer;
    *handle = nullptr;
    if (!name) return ZervNullPointer;
    if (length < 0) return ZervOutOfRange;
    return openPort(handle, std::string(name, strnlen(name, static_cast<size_t>(length))), baudrate);
} catch (...) {
    return ZervPortNotOpened;
}
#endif
