// Commands per second, and their processor time beside that of a bare loop which writes and reads the same bytes.
#include "fakesensor.h"
#include "zervlink.h"

#include <cstdio>
#include <cstdlib>
#include <ctime>
#include <fcntl.h>
#include <functional>
#include <memory>
#include <unistd.h>

namespace {

struct Cost
{
    double perSecond;
    double processor; // microseconds of this thread
};

double seconds(clockid_t clock)
{
    timespec time;
    clock_gettime(clock, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

Cost measure(int times, const std::function<bool()>& action)
{
    const double start = seconds(CLOCK_MONOTONIC);
    const double used = seconds(CLOCK_THREAD_CPUTIME_ID);
    for (int i = 0; i < times; ++i) {
        if (action()) continue;
        std::fprintf(stderr, "a command failed\n");
        std::exit(1);
    }
    return {times / (seconds(CLOCK_MONOTONIC) - start), (seconds(CLOCK_THREAD_CPUTIME_ID) - used) * 1e6 / times};
}

bool exchangeBytes(int line, const FakeSensor::Bytes& request, FakeSensor::Bytes& answer)
{
    if (write(line, request.data(), request.size()) != static_cast<ssize_t>(request.size())) return false;
    for (size_t count = 0; count < answer.size();) {
        const ssize_t more = read(line, answer.data() + count, answer.size() - count);
        if (more <= 0) return false;
        count += static_cast<size_t>(more);
    }
    return true;
}

void compare(const char* name, int times, ZervHandle* handle, const std::string& port, const FakeSensor::Bytes& request,
             size_t answerLength, const std::function<int(ZervHandle*)>& command)
{
    const int line = open(port.c_str(), O_RDWR | O_NOCTTY);
    FakeSensor::Bytes answer(answerLength);
    Cost library{}, loop{};
    for (int round = 0; round < 100; ++round) { // the best of many, in turns, so that other programs count little
        const Cost first = measure(times, [&] { return command(handle) == 0; });
        const Cost second = measure(times, [&] { return exchangeBytes(line, request, answer); });
        if (round == 0 || first.processor < library.processor) library = first;
        if (round == 0 || second.processor < loop.processor) loop = second;
    }
    close(line);
    std::printf("%-28s %8.0f /s  %8.1f us      bare loop %8.0f /s  %8.1f us      %.2f times\n", name, library.perSecond,
                library.processor, loop.perSecond, loop.processor, library.processor / loop.processor);
}

} // namespace

int main()
{
    const FakeSensor sensor(3417);
    const std::string& port = sensor.port();
    ZervHandle* handle;
    if (Zerv_initComPort(&handle, port.data(), static_cast<int>(port.size()), ZervBaud115200)) return 1;
    if (Zerv_initSystem(handle, 100, 1000)) return 1;

    compare("serial number", 200, handle, port, {0x68, 5, 5, 0x68, 100, 1, 0xD2, 0, 0, 0x37, 0x16}, 13,
            [](ZervHandle* handle) {
                uint32_t number;
                return Zerv_getSerialNumber(handle, &number, 100, 1000);
            });
    const auto data = std::make_unique<ZervRawData>();
    compare("raw data of 131088 bytes", 5, handle, port, {0x68, 5, 5, 0x68, 100, 1, 0xE0, 0, 2, 0x47, 0x16}, 131088,
            [&data](ZervHandle* handle) { return Zerv_getRawData(handle, data.get(), 100, 5000); });
    return Zerv_exitComPort(handle);
}
