/*
 * Opens and gives back handles of the Ethernet API and restarts the raw data capture. A handle
 * given up stays in toRelease until the API no longer answers busy, and each close() tries the
 * remaining ones again. A successful capture is kept as a function with its own copy of handle,
 * adapter and port, so a restart in the pool's thread reads no members.
 */
#include "acquisition/ethernetlink.h"

#include <algorithm>

bool EthernetLink::open(const std::array<uint8_t, 4>& ipAddress, uint32_t udpPort)
{
    close();
    const ETHResult result =
        ETH_initSystem(&ethHandle, ipAddress[0], ipAddress[1], ipAddress[2], ipAddress[3], udpPort);
    if (result == ETH_ALREADY_OPEN) {
        // It counts one user too many: the one that was never released.
        if (std::find(toRelease.begin(), toRelease.end(), ethHandle) == toRelease.end()) toRelease.push_back(ethHandle);
        release();
        return true;
    }
    if (result != ETH_OK) ethHandle = nullptr;
    return result == ETH_OK;
}

bool EthernetLink::startRawData(int adapter, uint32_t rawPort)
{
    if (adapter < 0) return false;
    const auto capture = [handle = ethHandle, adapter, rawPort] {
        const ETHResult result = ETH_initRawDataStreaming(handle, static_cast<uint8_t>(adapter), rawPort);
        return result == ETH_OK || result == ETH_ALREADY_STREAMING;
    };
    if (!capture()) return false;
    captureRawData = capture;
    sinceCapture.start();
    return true;
}

void EthernetLink::keepRawData(const std::function<void()>& failed)
{
    // Tries at most once a second, however often lists come, and not at all before startRawData()
    // has worked.
    if (!captureRawData || !sinceCapture.hasExpired(1000)) return;
    sinceCapture.start();
    restarts.start([capture = captureRawData, failed] {
        if (!capture()) failed();
    });
}

void EthernetLink::close()
{
    if (ethHandle) toRelease.push_back(ethHandle);
    ethHandle = nullptr;
    captureRawData = nullptr;
    release();
    // From here on no restart with the old handle is running.
    restarts.waitForDone();
}

void EthernetLink::release()
{
    toRelease.erase(std::remove_if(toRelease.begin(), toRelease.end(),
                                   [](ETHHandle* handle) { return ETH_exitSystem(handle) != ETH_BUSY; }),
                    toRelease.end());
}
