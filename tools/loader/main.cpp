#include "loader.h"

#include <csignal>

int main(int argc, char* argv[])
{
#ifdef SIGPIPE
    std::signal(SIGPIPE, SIG_IGN); // whoever reads the output may end, the sensor still gets its whole firmware
#endif
    return runLoader(argc, argv);
}
