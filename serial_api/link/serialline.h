// What differs between the systems in the use of a serial line.
#pragma once

#include <boost/asio/serial_port.hpp>
#include <string>

namespace serialline {

// Opens the line for raw bytes and for this program alone. The baud rate and the frame of a character are left to the
// port's options.
boost::system::error_code open(boost::asio::serial_port& port, const std::string& name);
// Gives the line free, or only lets go of it when it is that of the process that made this one by fork.
boost::system::error_code close(boost::asio::serial_port& port);

// Takes the line away from this process alone: one that shares it since a fork goes on using it.
void letGo(boost::asio::serial_port& port);

// The ZervResult for a line that did not open.
int resultOfOpening(const boost::system::error_code& error);

boost::system::error_code discardInput(boost::asio::serial_port& port);
boost::system::error_code discardOutput(boost::asio::serial_port& port);

} // namespace serialline
