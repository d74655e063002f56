#include "udplistener.h"

using boost::asio::ip::udp;
using boost::system::error_code;

namespace {

constexpr int ReceiveBufferBytes = 1 << 20;

udp::socket openSocket(boost::asio::io_context& context)
{
#ifdef SOCK_CLOEXEC
    const int descriptor = ::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
    if (descriptor < 0) throw boost::system::system_error(errno, boost::system::system_category());
    return udp::socket(context, udp::v4(), descriptor);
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
    socket.non_blocking(true);
    thread = std::thread([this] { udpTargetListListen(); });
}

ETHListenerIntern::~ETHListenerIntern()
{
    context.stop();
    thread.join();
}

void ETHListenerIntern::udpTargetListListen()
{
    read_callback({});
    context.run();
}

// Takes all that waits, then waits for more.
void ETHListenerIntern::read_callback(const error_code&)
{
    Datagram datagram;
    udp::endpoint sender;
    error_code error;
    while (!context.stopped()) {
        const size_t length = socket.receive_from(boost::asio::buffer(datagram.payload), sender, 0, error);
        if (error) break;
        datagram.length = static_cast<uint32_t>(length);
        deliver(sender.address().to_v4().to_uint(), datagram);
    }
    socket.async_wait(udp::socket::wait_read, [this](const error_code& e) { read_callback(e); });
}
