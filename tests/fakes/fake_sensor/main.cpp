// fake_sensor [product [address]]: a sensor to connect to by hand, until it is ended.
#include "fakesensor.h"

#include <cstdio>
#include <cstdlib>
#include <exception>
#include <unistd.h>

// Bad arguments end it with 2, an exception such as a missing pseudo terminal with 1.
int main(int count, char** arguments)
try {
    // Text that is no number gives 0, which the range check below turns down.
    const int product = count > 1 ? std::atoi(arguments[1]) : 3422;
    const int address = count > 2 ? std::atoi(arguments[2]) : 100;
    if (product <= 0 || product > 0xFFFF || address < 2 || address > 0xFF) {
        std::fprintf(stderr, "usage: fake_sensor [product, for example 3423 [address from 2 to 255]]\n");
        return 2;
    }

    const FakeSensor sensor(static_cast<uint16_t>(product), static_cast<uint8_t>(address));
    std::printf("A Zerv-%d waits on %s under address %d.\n", product, sensor.port().c_str(), address);
    // Into a pipe, stdout is buffered: without this the port's name would not come out while the
    // loop waits.
    std::fflush(stdout);
    for (;;)
        pause();
} catch (const std::exception& error) {
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
}
