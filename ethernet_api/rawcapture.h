#pragma once

#include "sensorport.h"
#include "zervlan.h"

#include <atomic>
#include <pcap/pcap.h>
#include <thread>

// Fills list with at most 255 devices.
ETHResult getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count);

struct CloseCapture
{
    void operator()(pcap_t* capture) const { pcap_close(capture); }
};
using Capture = std::unique_ptr<pcap_t, CloseCapture>;

// Captures the raw data that sensors send to one UDP port from a network adapter.
class ETHCaptureIntern : public SensorPort
{
public:
    // Throws std::runtime_error when the device cannot be captured from.
    ETHCaptureIntern(uint16_t rawPort, uint8_t deviceIndex);
    ~ETHCaptureIntern() override;

private:
    void udpRawListen();
    static void packet_handler(unsigned char* user, const pcap_pkthdr* header, const unsigned char* frame);

    const uint16_t rawPort;
    const Capture capture;
    std::atomic<bool> running{true};
    std::thread thread;
};
