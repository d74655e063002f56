/* The library as a Windows program has it that loads it by name. */
#include "zervlan.h"

#include <stdio.h>
#include <windows.h>

static int check(const char* what, int right)
{
    if (!right) fprintf(stderr, "%s\n", what);
    return right;
}

int main(void)
{
    HMODULE library = LoadLibraryA("zervlan.dll");
    if (!check("the library is there", library != NULL)) return 1;
    __typeof__(ETH_getNetworkDevices)* getNetworkDevices = (void*)GetProcAddress(library, "ETH_getNetworkDevices");
    __typeof__(ETH_initSystem)* initSystem = (void*)GetProcAddress(library, "ETH_initSystem");
    if (!check("its functions have plain names", getNetworkDevices && initSystem)) return 1;

    static ETHNetworkDeviceList devices[ETH_MAX_NETWORK_DEVICES];
    uint8_t count;
    const ETHResult result = getNetworkDevices(devices, &count);
    int right = check("devices are told, or that there is none", result == (count ? ETH_OK : ETH_NO_NETWORK_DEVICE));

    ETHHandle* sensor;
    right &=
        check("a sensor is opened", initSystem(&sensor, 127, 0, 0, 2, 20000 + GetCurrentProcessId() % 12000) == ETH_OK);
    FreeLibrary(library); /* once hung, as the sensor's thread could not end */
    return !right;
}
