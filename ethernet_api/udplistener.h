#pragma once

#include "sensorport.h"

#include <boost/asio.hpp>

// Receives the target lists that sensors send to one UDP port of this computer.
class ETHListenerIntern : public SensorPort
{
public:
    // Throws boost::system::system_error when the port cannot be opened.
    explicit ETHListenerIntern(uint16_t port);
    ~ETHListenerIntern() override;

private:
    void udpTargetListListen();
    void read_callback(const boost::system::error_code& error);

    boost::asio::io_context context;
    boost::asio::ip::udp::socket socket;
    std::thread thread;
};
