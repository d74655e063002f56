#include "zerv_api.h"

#include "link/zerv_commands_sd2_BC.h"
#include "version/apiversion.h"

// It is never destroyed: threads may still call while the program ends.
alignas(zerv_api) static char storage[sizeof(zerv_api)];
zerv_api& myInterFaceDll = *new (storage) zerv_api;

static const struct End
{
    ~End() { myInterFaceDll.letGo(); }
} end;

int zerv_api::initSystem(ZervHandle* handle, uint8_t address, uint32_t timeout)
{
    const auto port = find(handle);
    if (!port) return ZervPortClosed;
    if (port->sensors.count(address)) return ZervAddressInUse;
    sensorInfo sensor;
    if (cmdGetModulation(handle, &sensor.modulation, address, timeout) ||
        cmdGetProductInfo(handle, &sensor.productCode, address, timeout)) {
        return ZervNotIdentified;
    }
    port->sensors.emplace(address, sensor);
    return ZervSuccess;
}

int zerv_api::cmdResetSensor(ZervHandle* handle, uint8_t address)
{
    const auto port = find(handle);
    // A sensor that restarts at once does not answer.
    const int sent = set(handle, zerv_commands_Sd2_BC::cmdResetSensor(address, Host), 500);
    if (!port || sent == ZervPortGone || sent == ZervRefused) return sent;
    // One that is still to answer earlier requests restarts behind them, and is asked as for every command.
    const uint8_t late = port->lateAnswer(address);
    const bool restartsNow = late == 0 || late == 0xBC;
    for (int attempt = 0; attempt < 10; ++attempt) {
        if (restartsNow) port->expectLateAnswer(address, 0);
        uint16_t productCode;
        const int result = cmdGetProductInfo(handle, &productCode, address, 1000);
        if (result == ZervPortGone) return result;
        if (result) continue;
        if (restartsNow && attempt > 0) port->expectLateAnswer(address, 0xD6); // to another attempt
        const sensorInfo* sensor = registeredSensor(handle, address);
        return !sensor || sensor->productCode == productCode ? ZervSuccess : ZervRefused;
    }
    return ZervRefused;
}

int zerv_api::getApiVersion(float* version)
{
    if (!version) return ZervNullPointer;
    *version = ApiVersion;
    return ZervSuccess;
}
