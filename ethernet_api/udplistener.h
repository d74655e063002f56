#pragma once

#include "sensorport.h"

#include <atomic>
#include <boost/asio.hpp>
#include <thread>

// Receives the target lists that sensors send to one UDP port of this computer.
class ETHListenerIntern : public SensorPort
{
public:
    // Throws boost::system::system_error when the port cannot be opened.
    explicit ETHListenerIntern(uint16_t port);
    ~ETHListenerIntern() override;

    // For a child made by fork: gives up its part in the port.
    void leaveToParent();

private:
    void udpTargetListListen();

    boost::asio::io_context context;
    boost::asio::ip::udp::socket socket;
    std::atomic<bool> running{true};
    std::thread thread;
};
