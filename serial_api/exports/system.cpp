// Ports and sensors.
#include "export.h"

#include <cstring>

// Goes through locked like a command, which is how closing waits for one that is still running on
// the port.
int Zerv_exitComPort(ZervHandle* handle) { return locked(&zerv_api::exitComPort, handle); }

// Has to succeed before the functions that need a registered sensor, such as the target lists, are
// called for this address.
int Zerv_initSystem(ZervHandle* handle, uint8_t address, uint32_t timeout)
{
    return locked(&zerv_api::initSystem, handle, address, timeout);
}

int Zerv_exitSystem(ZervHandle* handle, uint8_t address) { return locked(&zerv_api::exitSystem, handle, address); }
// Takes no timeout, as the reset has its own limit.
int Zerv_ResetSensor(ZervHandle* handle, uint8_t address) { return locked(&zerv_api::cmdResetSensor, handle, address); }
// Needs no port: it goes to the API object without locked, so it can be called before any port is
// open.
int Zerv_getApiVersion(float* version) { return myInterFaceDll.getApiVersion(version); }

#ifdef _WIN32
int Zerv_initComPort(ZervHandle** handle, int number, ZervBaudrate baudrate)
{
    // The low byte of the number makes the name: 3 gives COM3, and 259 gives COM3 too, since 259 &
    // 0xFF is 3. The string is built inside the lambda so that a failed allocation happens within
    // guarded and not in this function.
    return guarded(ZervPortNotOpened,
                   [&] { return myInterFaceDll.initComPort(handle, "COM" + std::to_string(number & 0xFF), baudrate); });
}
#else
int Zerv_initComPort(ZervHandle** handle, const char* name, int length, ZervBaudrate baudrate)
{
    // Has to come first, because the next line writes through handle. That line makes the handle
    // null before anything else can fail, so a caller never keeps an old or unset pointer after an
    // error.
    if (!handle) return ZervNullPointer;
    *handle = nullptr;
    if (!name) return ZervNullPointer;
    // A negative length would turn into a huge size_t in the cast below and take away the bound of
    // strnlen.
    if (length < 0) return ZervOutOfRange;
    // ZervPortNotOpened is the code given to guarded for this call; the string that may fail to
    // allocate is made inside the lambda for that reason.
    return guarded(ZervPortNotOpened, [&] {
        // Takes the characters up to the first zero byte, but at most length of them.
        // "/dev/ttyUSB0" with 12 gives all twelve characters without needing the terminator, with
        // 64 it gives the same twelve, and with 8 it gives "/dev/tty".
        const std::string portName(name, strnlen(name, static_cast<size_t>(length)));
        return myInterFaceDll.initComPort(handle, portName, baudrate);
    });
}
#endif
