/*
 * Lends the API an array of the largest size, then shrinks it to the adapters found; a failure
 * gives an empty list.
 */
#include "sensor/networkadapters.h"

std::vector<ETHNetworkDeviceList> networkAdapters()
{
    std::vector<ETHNetworkDeviceList> adapters(ETH_MAX_NETWORK_DEVICES);
    uint8_t count = 0;
    if (ETH_getNetworkDevices(adapters.data(), &count) != ETH_OK) count = 0;
    adapters.resize(count);
    return adapters;
}
