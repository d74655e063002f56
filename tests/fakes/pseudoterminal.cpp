/*
 * Opens both ends of a pseudo terminal, makes the line raw and closes both ends again.
 */
#include "pseudoterminal.h"

#include <cerrno>
#include <fcntl.h>
#include <stdlib.h>
#include <system_error>
#include <termios.h>
#include <unistd.h>

PseudoTerminal::PseudoTerminal() : master(posix_openpt(O_RDWR | O_NOCTTY | O_NONBLOCK | O_CLOEXEC))
{
    char path[64];
    if (master < 0 || grantpt(master) || unlockpt(master) || ptsname_r(master, path, sizeof path) ||
        (keptOpen = open(path, O_RDWR | O_NOCTTY | O_CLOEXEC)) < 0) {
        throw std::system_error(errno, std::generic_category(), "no pseudo terminal");
    }
    name = path;
    termios raw;
    tcgetattr(keptOpen, &raw);
    // Without raw mode the terminal would echo input and change bytes such as line ends.
    cfmakeraw(&raw);
    tcsetattr(keptOpen, TCSANOW, &raw);
}

void PseudoTerminal::unplug()
{
    // The destructor comes here again after an unplug; -1 prevents a second close.
    if (master < 0) return;
    close(keptOpen);
    close(master);
    master = -1;
}
