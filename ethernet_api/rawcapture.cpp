/*
 * Picks UDP datagrams out of the raw Ethernet frames of one network adapter through libpcap, and
 * lists the adapters to choose from. An index from getNetworkDevices goes to findDevice, whose
 * result opens a capture. A thread of the object then runs pcap_dispatch, which calls
 * packet_handler for each frame; udpPayload filters it, and deliver passes the payload on under
 * the sender's address. The destructor stops that thread before the capture closes.
 */
#include "rawcapture.h"

#include <boost/endian/conversion.hpp>
#include <cstdio>
#include <cstring>
#include <stdexcept>

#ifndef _WIN32
#include <fcntl.h>
#include <net/if.h>
#endif

using boost::endian::load_big_u16;
using boost::endian::load_big_u32;

namespace {

constexpr int WholeFrames = 65536;
constexpr int ReadTimeoutMs = 10;

struct FreeDevices
{
    void operator()(pcap_if_t* devices) const { pcap_freealldevs(devices); }
};
using Devices = std::unique_ptr<pcap_if_t, FreeDevices>;

bool findDevices(Devices& devices)
{
    char error[PCAP_ERRBUF_SIZE];
    pcap_if_t* found = nullptr;
    const bool good = pcap_findalldevs(&found, error) == 0;
    devices.reset(found);
    return good;
}

void copyText(char (&to)[256], const char* from) { std::snprintf(to, sizeof to, "%s", from ? from : ""); }

// A program that cannot capture learns the reason from its standard output.
[[noreturn]] void fail(const char* text)
{
    std::fputs(text, stdout);
    throw std::runtime_error(text);
}

Capture openCapture(const CaptureDevice& device)
{
    constexpr const char* NoEthernet = "\nThis program works only on Ethernet networks.\n";
#ifndef _WIN32
    if (!if_nametoindex(device.name.c_str())) fail(NoEthernet); // a message bus, for example, that opening would start
#endif
    char error[PCAP_ERRBUF_SIZE];
    Capture capture(pcap_open_live(device.name.c_str(), WholeFrames, 1, ReadTimeoutMs, error));
    if (!capture) throw std::runtime_error(error);
    // udpPayload counts on the 14-byte header of this link type.
    if (pcap_datalink(capture.get()) != DLT_EN10MB) fail(NoEthernet);
#ifdef _WIN32
    std::printf("\nlistening on %s...\n", device.description.c_str());
#else
    fcntl(pcap_fileno(capture.get()), F_SETFD, FD_CLOEXEC);
#endif
    return capture;
}

// The payload of a whole IPv4 UDP packet to port. Length 0 when frame holds none.
struct Payload
{
    const unsigned char* bytes = nullptr;
    size_t length = 0;
};

Payload udpPayload(const unsigned char* frame, size_t length, uint16_t port)
{
    constexpr size_t EthernetHeader = 14, LeastIpHeader = 20, UdpHeader = 8;
    if (length < EthernetHeader + LeastIpHeader || load_big_u16(frame + 12) != 0x0800) return {};

    const unsigned char* ip = frame + EthernetHeader;
    // The low four bits count 32-bit words: 0x45 gives 5 * 4 = 20 bytes.
    const size_t ipHeader = (ip[0] & 0x0F) * 4u;
    const size_t ipLength = load_big_u16(ip + 2);
    // Takes in the more-fragments bit and the 13-bit offset but not the don't-fragment bit: 0x4000
    // passes, 0x2000 is refused.
    const bool fragment = load_big_u16(ip + 6) & 0x3FFF;
    if (ip[0] >> 4 != 4 || ipHeader < LeastIpHeader || ip[9] != 17 || fragment) return {};
    // The IP length, not the frame's, sets the end, since short Ethernet frames are padded. A
    // frame cut by the capture fails the second test.
    if (ipLength < ipHeader + UdpHeader || ipLength > length - EthernetHeader) return {};

    const unsigned char* udp = ip + ipHeader;
    if (load_big_u16(udp + 2) != port || load_big_u16(udp + 4) != ipLength - ipHeader) return {};
    return {udp + UdpHeader, ipLength - ipHeader - UdpHeader};
}

} // namespace

ETHResult getNetworkDevices(ETHNetworkDeviceList* list, uint8_t* count)
{
    *count = 0;
    Devices devices;
    findDevices(devices);
    for (const pcap_if_t* device = devices.get(); device && *count < ETH_MAX_NETWORK_DEVICES; device = device->next) {
        ETHNetworkDeviceList& entry = list[*count];
        entry = {};
        // The index is the position in libpcap's list, the same that findDevice counts to, so it
        // holds only while that list stays unchanged.
        entry.index = (*count)++;
        copyText(entry.name, device->name);
        copyText(entry.description, device->description);
    }
    return *count == 0 ? ETH_NO_NETWORK_DEVICE : ETH_OK;
}

CaptureDevice findDevice(uint8_t deviceIndex)
{
    Devices devices;
    if (!findDevices(devices)) fail("Error in pcap_findalldevs:\n");
    const pcap_if_t* device = devices.get();
    for (int i = 0; device && i < deviceIndex; ++i)
        device = device->next;
    if (!device) throw std::runtime_error("no such device");
    return {device->name, device->description ? device->description : ""};
}

ETHCaptureIntern::ETHCaptureIntern(uint16_t rawPort, const CaptureDevice& device)
    : rawPort(rawPort), capture(openCapture(device))
{
    // Started last, when the capture is open and the other members are ready; if opening throws,
    // there is no thread to join.
    thread = std::thread([this] { udpRawListen(); });
}

ETHCaptureIntern::~ETHCaptureIntern()
{
    running = false;
    pcap_breakloop(capture.get());
    thread.join();
}

void ETHCaptureIntern::udpRawListen()
{
    // A read timeout returns 0 and the loop goes on; an error or pcap_breakloop gives a negative
    // value and ends it.
    while (running && pcap_dispatch(capture.get(), -1, packet_handler, reinterpret_cast<unsigned char*>(this)) >= 0) {
    }
    running = false;
}

void ETHCaptureIntern::packet_handler(unsigned char* user, const pcap_pkthdr* header, const unsigned char* frame)
{
    auto* self = reinterpret_cast<ETHCaptureIntern*>(user);
    const Payload payload = udpPayload(frame, header->caplen, self->rawPort);
    Datagram datagram;
    if (payload.length == 0 || payload.length > sizeof datagram.payload) return;
    datagram.length = static_cast<uint32_t>(payload.length);
    std::memcpy(datagram.payload, payload.bytes, payload.length);
    // The source address lies 12 bytes into the IP header: 14 + 12 = 26.
    self->deliver(load_big_u32(frame + 26), datagram);
}
