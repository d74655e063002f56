#include "serialline.h"

#include "zervlink.h"

using boost::system::error_code;

#ifdef _WIN32

#include <windows.h>

namespace {

error_code lastError() { return {static_cast<int>(GetLastError()), boost::system::system_category()}; }

} // namespace

error_code serialline::open(boost::asio::serial_port& port, const std::string& name)
{
    error_code error;
    port.open(name, error);
    return error;
}

error_code serialline::close(boost::asio::serial_port& port)
{
    error_code error;
    port.close(error);
    return error;
}

void serialline::letGo(boost::asio::serial_port&) {}

int serialline::resultOfOpening(const error_code& error)
{
    switch (error.value()) {
    case ERROR_FILE_NOT_FOUND:
        return ZervPortNotFound;
    case ERROR_ACCESS_DENIED:
        return ZervPortFailed;
    default:
        return ZervPortNotOpened;
    }
}

error_code serialline::discardInput(boost::asio::serial_port& port)
{
    return PurgeComm(port.native_handle(), PURGE_RXCLEAR) ? error_code() : lastError();
}

error_code serialline::discardOutput(boost::asio::serial_port& port)
{
    return PurgeComm(port.native_handle(), PURGE_TXCLEAR) ? error_code() : lastError();
}

#else

#include <fcntl.h>
#include <sys/file.h>
#include <sys/ioctl.h>
#include <termios.h>
#include <unistd.h>

namespace {

error_code lastError() { return {errno, boost::system::system_category()}; }

} // namespace

error_code serialline::open(boost::asio::serial_port& port, const std::string& name)
{
    const int line = ::open(name.c_str(), O_RDWR | O_NOCTTY | O_NONBLOCK | O_CLOEXEC);
    if (line < 0) return lastError();

    termios settings;
    error_code error;
    if (flock(line, LOCK_EX | LOCK_NB) < 0 || tcgetattr(line, &settings) < 0) {
        error = lastError();
    } else {
        cfmakeraw(&settings);
        settings.c_iflag |= IGNPAR;
        settings.c_cflag |= CREAD | CLOCAL;
        if (tcsetattr(line, TCSANOW, &settings) < 0) error = lastError();
    }
    if (!error) port.assign(line, error);
    if (error) {
        ::close(line);
    } else {
        ioctl(line, TIOCEXCL);           // for programs that know no locks; root is let in all the same
        fcntl(line, F_SETOWN, getpid()); // close and letGo ask for it
    }
    return error;
}

error_code serialline::close(boost::asio::serial_port& port)
{
    const int line = port.native_handle();
    const pid_t owner = port.is_open() ? fcntl(line, F_GETOWN) : 0;
    if (owner > 0 && owner != getpid() && getpgid(owner) >= 0) {
        letGo(port);
    } else {
        ioctl(line, TIOCNXCL); // these two would last while others have the line open
        flock(line, LOCK_UN);
    }
    error_code error;
    port.close(error);
    return error;
}

void serialline::letGo(boost::asio::serial_port& port)
{
    if (!port.is_open()) return;
    if (fcntl(port.native_handle(), F_GETOWN) == getpid()) ioctl(port.native_handle(), TIOCNXCL);
    // Closing also ends the waiting for input, and that is shared. It then meets something else under this number.
    const int nothing = ::open("/dev/null", O_RDWR | O_CLOEXEC);
    if (nothing < 0) return;
    dup3(nothing, port.native_handle(), O_CLOEXEC);
    ::close(nothing);
}

int serialline::resultOfOpening(const error_code& error)
{
    switch (error.value()) {
    case ENOENT:
        return ZervPortNotFound;
    case EIO:
        return ZervPortFailed;
    default:
        return ZervPortNotOpened;
    }
}

error_code serialline::discardInput(boost::asio::serial_port& port)
{
    return tcflush(port.native_handle(), TCIFLUSH) == 0 ? error_code() : lastError();
}

error_code serialline::discardOutput(boost::asio::serial_port& port)
{
    return tcflush(port.native_handle(), TCOFLUSH) == 0 ? error_code() : lastError();
}

#endif
