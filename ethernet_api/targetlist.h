#pragma once

#include "sensorport.h"
#include "zervlan.h"

#include <array>
#include <bitset>
#include <mutex>

// The latest target list of one sensor.
//
// A list comes as a header datagram and as many datagrams of 42 targets as it takes. They may be lost, come twice, and
// the targets in any order.
class ETHHandleTargetList
{
public:
    ETHHandleTargetList(std::shared_ptr<SensorPort> listener, uint32_t address);

    ETHResult getTargetList(ETHTargetList& list);

private:
    static constexpr size_t HeaderBytes = 256;
    static constexpr size_t TargetsBytes = 1012;
    static constexpr size_t TargetsPerDatagram = 42;
    static constexpr size_t MaxDatagrams = (ETH_MAX_TARGETS + TargetsPerDatagram - 1) / TargetsPerDatagram;
    using Header = std::array<unsigned char, HeaderBytes>;

    void targetListDecoder(const Datagram& datagram);
    void readHeader(const unsigned char* datagram);
    void readTargets(const unsigned char* datagram);
    void publish(bool good);

    std::mutex mutex; // for what both the port's and the user's thread touch; lists are copied without it
    std::shared_ptr<ETHTargetList> latestList = std::make_shared<ETHTargetList>();
    bool damaged = false;
    uint16_t lastFrameId = 0;

    Header header{};
    Header previousHeader{};
    std::shared_ptr<ETHTargetList> collectedList;
    std::bitset<MaxDatagrams> missing; // none: no list is being collected
    size_t datagrams = 0;

    Subscription subscription;
};
