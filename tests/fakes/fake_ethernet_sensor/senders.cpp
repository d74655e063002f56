/*
 * Sends datagrams to a UDP port of this computer through an ordinary socket, or builds the
 * Ethernet, IPv4 and UDP headers itself and puts the frame on a network device. Both ways open
 * their socket in the constructor and close it in the destructor, and a failed system call becomes
 * an exception. Addresses and ports are kept in the byte order of the computer and are turned
 * round only where they enter a socket address or a header.
 */
#include "senders.h"

#include <algorithm>
#include <arpa/inet.h>
#include <cerrno>
#include <linux/if_ether.h>
#include <linux/if_packet.h>
#include <net/if.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <system_error>
#include <unistd.h>

namespace fake {

namespace {

int checked(int result, const std::string& what)
{
    // Must follow the system call directly, as another call could change errno.
    if (result < 0) throw std::system_error(errno, std::generic_category(), what);
    return result;
}

uint32_t parsed(const std::string& address)
{
    in_addr parsed{};
    if (inet_pton(AF_INET, address.c_str(), &parsed) != 1) throw std::invalid_argument("no IPv4 address: " + address);
    return ntohl(parsed.s_addr);
}

sockaddr_in endpoint(uint32_t address, uint16_t port)
{
    sockaddr_in endpoint{};
    endpoint.sin_family = AF_INET;
    endpoint.sin_addr.s_addr = htonl(address);
    endpoint.sin_port = htons(port);
    return endpoint;
}

void putBig16(Datagram& datagram, size_t at, uint32_t value)
{
    datagram.at(at) = static_cast<unsigned char>(value >> 8);
    datagram.at(at + 1) = static_cast<unsigned char>(value);
}

} // namespace

UdpSensor::UdpSensor(const std::string& address, uint16_t port)
    : socket(checked(::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0), "socket"))
{
    // Port 0 lets the system choose the port to send from.
    const sockaddr_in from = endpoint(parsed(address), 0), to = endpoint(INADDR_LOOPBACK, port);
    checked(bind(socket, reinterpret_cast<const sockaddr*>(&from), sizeof from), address);
    checked(connect(socket, reinterpret_cast<const sockaddr*>(&to), sizeof to), address);
}

UdpSensor::~UdpSensor() { close(socket); }

void UdpSensor::send(const Datagram& datagram)
{
    // While nobody listens, every other datagram is refused.
    if (::send(socket, datagram.data(), datagram.size(), 0) < 0 && errno != ECONNREFUSED) checked(-1, "send");
}

void UdpSensor::send(const std::vector<Datagram>& datagrams)
{
    for (const Datagram& datagram : datagrams)
        send(datagram);
}

// Protocol 0 keeps this socket from receiving packets; it is there to send.
PacketSensor::PacketSensor(const std::string& device, const std::string& address, uint16_t port)
    : socket(checked(::socket(AF_PACKET, SOCK_RAW | SOCK_CLOEXEC, 0), "packet socket")),
      device(static_cast<int>(if_nametoindex(device.c_str()))), address(parsed(address)), port(port)
{
    if (this->device == 0) {
        // The destructor does not run after an exception in the constructor, so the socket is
        // closed here.
        close(socket);
        throw std::invalid_argument("no such network device: " + device);
    }
}

PacketSensor::~PacketSensor() { close(socket); }

void PacketSensor::send(const std::vector<Datagram>& datagrams)
{
    for (const Datagram& datagram : datagrams)
        send(datagram);
}

Datagram PacketSensor::frame(const Datagram& datagram) const
{
    // 14 bytes of Ethernet, 20 of IPv4 and 8 of UDP header. What is not set below stays 0, also
    // the UDP checksum, which in IPv4 means that there is none.
    Datagram frame(42 + datagram.size());
    std::fill_n(frame.begin(), 6, 0xFF); // to all
    frame[6] = 0x02;                     // from a made-up address
    putBig16(frame, 12, 0x0800);         // IPv4
    // Version 4, with a header of 5 words of 4 bytes.
    frame[14] = 0x45;
    putBig16(frame, 16, static_cast<uint32_t>(28 + datagram.size()));
    frame[22] = 64;
    frame[23] = IPPROTO_UDP;
    putBig16(frame, 26, address >> 16);
    putBig16(frame, 28, address);
    std::fill_n(frame.begin() + 30, 4, 0xFF);
    uint32_t sum = 0;
    // The IPv4 checksum goes over the header alone, bytes 14 to 33. Its own field must still be 0
    // here, so this comes after the other fields of that header are set.
    for (size_t i = 14; i < 34; i += 2)
        sum += frame[i] << 8 | frame[i + 1];
    putBig16(frame, 24, ~((sum & 0xFFFF) + (sum >> 16)));
    putBig16(frame, 34, port - 1u); // sent from another port than to
    putBig16(frame, 36, port);
    putBig16(frame, 38, static_cast<uint32_t>(8 + datagram.size()));
    std::copy(datagram.begin(), datagram.end(), frame.begin() + 42);
    return frame;
}

void PacketSensor::sendFrame(const Datagram& frame)
{
    sockaddr_ll to{};
    to.sll_family = AF_PACKET;
    to.sll_ifindex = device;
    to.sll_halen = 6;
    checked(static_cast<int>(
                sendto(socket, frame.data(), frame.size(), 0, reinterpret_cast<const sockaddr*>(&to), sizeof to)),
            "send");
}

} // namespace fake
