// fake_sensor [product [address]]: a sensor to connect to by hand. Ends on SIGTERM or SIGINT.
#include "fakesensor.h"

#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <exception>

int main(int count, char** arguments)
try {
    const int product = count > 1 ? std::atoi(arguments[1]) : 3422;
    const int address = count > 2 ? std::atoi(arguments[2]) : 100;
    if (product <= 0 || product > 0xFFFF || address < 2 || address > 0xFF) {
        std::fprintf(stderr, "usage: fake_sensor [product, for example 3423 [address from 2 to 255]]\n");
        return 2;
    }

    sigset_t end;
    sigemptyset(&end);
    sigaddset(&end, SIGTERM);
    sigaddset(&end, SIGINT);
    pthread_sigmask(SIG_BLOCK, &end, nullptr); // before the sensor's thread starts, so that it leaves them to us

    const FakeSensor sensor(static_cast<uint16_t>(product), static_cast<uint8_t>(address));
    std::printf("A Zerv-%d waits on %s under address %d.\n", product, sensor.port().c_str(), address);
    std::fflush(stdout);
    int received;
    sigwait(&end, &received);
    return 0;
} catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
}
