// The two ways on which a sensor's datagrams go out.
#pragma once

#include "datagrams.h"

#include <string>

namespace fake {

// Sends to a UDP port of this computer, from an address of its own, for example 127.0.0.2.
class UdpSensor
{
public:
    UdpSensor(const std::string& address, uint16_t port);
    ~UdpSensor();
    UdpSensor(const UdpSensor&) = delete;

    void send(const Datagram& datagram);
    void send(const std::vector<Datagram>& datagrams);

private:
    int socket;
};

// Puts whole Ethernet frames on a network device. Needs the right to.
class PacketSensor
{
public:
    PacketSensor(const std::string& device, const std::string& address, uint16_t port);
    ~PacketSensor();
    PacketSensor(const PacketSensor&) = delete;

    void send(const Datagram& datagram) { sendFrame(frame(datagram)); }
    void send(const std::vector<Datagram>& datagrams);

    // The datagram in its Ethernet, IPv4 and UDP headers, to be falsified and then sent.
    Datagram frame(const Datagram& datagram) const;
    void sendFrame(const Datagram& frame);

private:
    int socket;
    int device;
    uint32_t address;
    uint16_t port;
};

} // namespace fake
