// Starts a fake boot loader by hand: prints the port's name and runs until it gets SIGTERM or Ctrl-C.
#include "fake_bootloader.h"

#include <boost/program_options.hpp>
#include <csignal>
#include <iostream>

int main(int argc, char* argv[])
{
    namespace po = boost::program_options;
    FakeBootloader::Settings settings;
    int eraseTime = 0;
    po::options_description options("A sensor's controller on a pseudo terminal");
    auto add = options.add_options();
    add("help", "this text");
    add("derivative", po::value(&settings.derivative)->default_value(26), "26: TC26x, 29: TC29x");
    add("flash", po::value(&settings.flashSizeKiB)->default_value(2560), "KiB; 4096 or 8192 in a TC29x");
    add("baud", po::value(&settings.baud)->default_value(0), "speed of the line; 0: no limit");
    add("erase-time", po::value(&eraseTime)->default_value(0), "ms for each sector");
    add("fault", po::value(&settings.faults)->composing(), "\"<fault> <block> [<first> [<times>]]\", see the header");
    try {
        po::variables_map values;
        po::store(po::parse_command_line(argc, argv, options), values);
        po::notify(values);
        if (values.count("help")) {
            std::cout << options;
            return 0;
        }
    } catch (const po::error& error) {
        std::cerr << error.what() << "\n" << options;
        return 1;
    }
    settings.eraseTime = std::chrono::milliseconds(eraseTime);

    sigset_t end;
    sigemptyset(&end);
    sigaddset(&end, SIGTERM);
    sigaddset(&end, SIGINT);
    pthread_sigmask(SIG_BLOCK, &end, nullptr);

    const FakeBootloader bootloader(settings);
    std::cout << bootloader.port() << std::endl;
    int signal = 0;
    sigwait(&end, &signal);

    const FakeBootloader::Line line = bootloader.line();
    std::cerr << line.bytes << " bytes moved, " << line.bytes * 10 / 115200.0 << " s at 115200 baud; erased for "
              << std::chrono::duration<double>(line.erasing).count() << " s\n";
    return 0;
}
