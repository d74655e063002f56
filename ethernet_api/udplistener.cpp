/*
 * Receives UDP datagrams for one port on a thread of its own and delivers them by sender address.
 * The port is bound before the thread starts, so a failing bind throws from the constructor; the
 * destructor wakes and joins the thread.
 */
#include "udplistener.h"

#include <cstdio>

using boost::asio::ip::udp;
using boost::system::error_code;

namespace {

constexpr int ReceiveBufferBytes = 1 << 20;

udp::socket openSocket(boost::asio::io_context& context)
{
#ifdef SOCK_CLOEXEC
    const int descriptor = ::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
    if (descriptor < 0) throw boost::system::system_error(errno, boost::system::system_category());
    // Until the socket object exists, nothing else would close the descriptor.
    try {
        return udp::socket(context, udp::v4(), descriptor);
    } catch (...) {
        close(descriptor);
        throw;
    }
#else
    return udp::socket(context, udp::v4());
#endif
}

} // namespace

ETHListenerIntern::ETHListenerIntern(uint16_t port) : socket(openSocket(context))
{
    error_code systemAllowsLess;
    socket.set_option(boost::asio::socket_base::receive_buffer_size(ReceiveBufferBytes), systemAllowsLess);
    socket.bind(udp::endpoint(udp::v4(), port));
    thread = std::thread([this] { udpTargetListListen(); });
}

ETHListenerIntern::~ETHListenerIntern()
{
    running = false;
    // Ends a receive that waits.
    error_code ignored;
    socket.shutdown(udp::socket::shutdown_both, ignored);
#ifdef _WIN32
    socket.close(ignored);
#endif
    thread.join();
}

void ETHListenerIntern::leaveToParent()
{
#ifndef _WIN32
    // Closes only the child's descriptor; a shutdown would also end receiving in the parent.
    close(socket.native_handle());
#endif
}

void ETHListenerIntern::udpTargetListListen()
{
    Datagram datagram;
    udp::endpoint sender;
    error_code error;
    while (running) {
        // A datagram that is cut here was too long for a target list, and still is.
        const size_t length = socket.receive_from(boost::asio::buffer(datagram.payload), sender, 0, error);
        // Also the way out after shutdown: the loop then tests running.
        if (error || length == 0) continue;
        datagram.length = static_cast<uint32_t>(length);
        // An exception that left the thread function would end the program.
        try {
            deliver(sender.address().to_v4().to_uint(), datagram);
        } catch (const std::exception& exception) {
            std::fprintf(stderr, "Exception: %s\n", exception.what());
        }
    }
}
