#include "loader.h"

#include <boost/nowide/args.hpp>
#include <csignal>

int main(int argc, char* argv[])
{
    boost::nowide::args utf8(argc, argv); // Windows gives its own code page, which has no name for some files
#ifdef SIGPIPE
    std::signal(SIGPIPE, SIG_IGN); // whoever reads the output may end, the sensor still gets its whole firmware
#endif
    return runLoader(argc, argv);
}
