// The main window's hold on the Ethernet sensor whose targets it shows. When the program ends, the Ethernet API closes
// what is still open, and quicker than close() does.
#pragma once

#include "zervlan.h"

#include <QElapsedTimer>
#include <QThreadPool>
#include <array>
#include <functional>
#include <vector>

class EthernetLink
{
public:
    // Closes the sensor of before, if any. Takes some seconds, as close() does.
    bool open(const std::array<uint8_t, 4>& ipAddress, uint32_t udpPort);
    // adapter: of ETH_getNetworkDevices, -1 for none. Takes up to 2 s.
    bool startRawData(int adapter, uint32_t rawPort);
    // To be called as long as the sensor sends: starts them again when their adapter was unplugged and is back. Works,
    // and calls failed, in another thread.
    void keepRawData(const std::function<void()>& failed);
    void close();

    ETHHandle* handle() const { return ethHandle; } // null when closed

private:
    void release();

    ETHHandle* ethHandle = nullptr;
    std::vector<ETHHandle*> toRelease;    // the API was too busy to take them back
    std::function<bool()> captureRawData; // once it has worked
    QElapsedTimer sinceCapture;           // was last asked for
    QThreadPool restarts;
};
