#pragma once

#include "sensorport.h"
#include "zervlan.h"

#include <atomic>
#include <pcap/pcap.h>
#include <string>
#include <thread>

// Fills list with at most 255 devices.
ETHResult getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count);

struct CaptureDevice
{
    std::string name;
    std::string description;
};

// The device that getNetworkDevices would tell with this index. Throws std::runtime_error when there is none.
CaptureDevice findDevice(uint8_t deviceIndex);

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
    ETHCaptureIntern(uint16_t rawPort, const CaptureDevice& device);
    ~ETHCaptureIntern() override;

    // False after it ended by itself, as it does when the device is unplugged.
    bool isRunning() const { return running; }

    // For a child made by fork: gives up its part in the capture.
    void leaveToParent() { capture.reset(); }

private:
    void udpRawListen();
    static void packet_handler(unsigned char* user, const pcap_pkthdr* header, const unsigned char* frame);

    const uint16_t rawPort;
    Capture capture;
    std::atomic<bool> running{true};
    std::thread thread;
};
