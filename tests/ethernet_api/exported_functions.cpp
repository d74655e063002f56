/*
 * Calls the exported C functions as a program would and checks their return codes and what they
 * leave behind. A handle comes from ETH_initSystem, serves the other calls and ends with
 * ETH_exitSystem. Around this the tests take ports, limit descriptors, start threads, fork and
 * cancel, and look at whether the next call still works. Fake sensors on loopback addresses supply
 * the target lists.
 */
#include "datagrams.h"
#include "senders.h"
#include "waiting.h"
#include "zervlan.h"

#include <ctime>
#include <gtest/gtest.h>
#include <net/if.h>
#include <sys/resource.h>
#include <sys/wait.h>

using std::chrono::milliseconds;
using std::chrono::steady_clock;

namespace {

TEST(ExportedFunctions, RefuseMissingPointersAndHandles)
{
    ETHTargetList list;
    ETHNetworkDeviceList device;
    static ETHRawData data;
    uint8_t count;
    uint16_t productCode;
    // A missing output pointer is reported before a missing handle: with both null the answer is
    // ETH_NULL_POINTER, and with only the handle null it is ETH_UNKNOWN_HANDLE.
    EXPECT_EQ(ETH_initSystem(nullptr, 127, 0, 0, 2, 2050), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_getTargetList(nullptr, nullptr), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_getRawData(nullptr, nullptr), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_getApiVersion(nullptr), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_getProductCode(nullptr, nullptr), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_getNetworkDevices(&device, nullptr), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_getNetworkDevices(nullptr, &count), ETH_NULL_POINTER);
    EXPECT_EQ(ETH_exitSystem(nullptr), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(ETH_getTargetList(nullptr, &list), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(ETH_getRawData(nullptr, &data), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(ETH_getProductCode(nullptr, &productCode), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(ETH_initRawDataStreaming(nullptr, 0, 2048), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(ETH_exitRawDataStreaming(nullptr), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(ETH_setEngineeringTool(nullptr, nullptr), ETH_UNKNOWN_HANDLE);
    float version = 0;
    EXPECT_EQ(ETH_getApiVersion(&version), ETH_OK);
    EXPECT_EQ(version, 1.3f);
}

TEST(ExportedFunctions, LeaveNothingBehindWhenAPortCannotBeOpened)
{
    const uint16_t port = freePort();
    ETHHandle* handle = nullptr;
    // 65536 + port has the same lower 16 bits as the free port: 115536 would become 50000. Cut to
    // 16 bits it would open, so the full number has to be checked.
    for (const uint32_t noPort : {0u, 65536u + port})
        EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, noPort), ETH_FAILED);

    const int taken = takePort(port);
    // Counted after the port is taken, so that the test's own socket is in both counts.
    const Holdings before = holdings();
    EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_FAILED);
    EXPECT_EQ(handle, nullptr);
    EXPECT_EQ(holdings().threads, before.threads);
    EXPECT_EQ(holdings().descriptors, before.descriptors);
    close(taken);
    EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_OK) << "the next one tries again";
    EXPECT_EQ(ETH_exitSystem(handle), ETH_OK);
}

#ifndef __SANITIZE_ADDRESS__ // the sanitizer that comes with it needs descriptors itself
TEST(ExportedFunctions, LeaveNothingBehindWhenDescriptorsAreShort)
{
    const uint16_t port = freePort();
    const size_t before = holdings().descriptors;
    // A new descriptor gets the lowest free number, so this one tells which comes next. The limit
    // is one above the highest number allowed: if next is 7, a limit of 8 leaves room for 7 but
    // not for 8.
    const int next = takePort(port);
    close(next);
    rlimit limit;
    getrlimit(RLIMIT_NOFILE, &limit);
    const rlimit roomForOne{static_cast<rlim_t>(next) + 1, limit.rlim_max};
    setrlimit(RLIMIT_NOFILE, &roomForOne);
    ETHHandle* handle = nullptr;
    EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_FAILED);
    // Only the soft limit was lowered, so it can be raised again without privileges.
    setrlimit(RLIMIT_NOFILE, &limit);
    EXPECT_EQ(holdings().descriptors, before);
}
#endif

// Runs in the process of a death test and leaves it through std::exit(), so the parent learns of
// failures only from the exit code.
[[noreturn]] void openAndCloseFromSeveralThreads()
{
    const uint16_t port = freePort();
    const auto time = [](auto call) {
        const auto start = steady_clock::now();
        EXPECT_EQ(call(), ETH_OK);
        return steady_clock::now() - start;
    };
    ETHHandle *a = nullptr, *b = nullptr;
    EXPECT_GE(time([&] { return ETH_initSystem(&a, 127, 0, 0, 2, port); }), milliseconds(2500));
    // They go on while the program ends.
    std::thread([a] {
        static ETHTargetList list;
        for (;;)
            ETH_getTargetList(a, &list);
    }).detach();
    std::thread([] {
        ETHHandle* c;
        // The port is picked once, in the loop's initializer. Opening and closing then repeat
        // without end, so the exit below can meet this thread in the middle of either.
        for (const uint16_t otherPort = freePort();;)
            if (ETH_initSystem(&c, 127, 0, 0, 4, otherPort) == ETH_OK) ETH_exitSystem(c);
    }).detach();

    fake::UdpSensor("127.0.0.2", port).send(fake::targetList(1, {{70, 10, 0, 0}}));
    // The second sensor opens on the same port in another thread, while the first is polled below.
    // Joining before the poll would hide it if opening held up the reading.
    std::thread opening(
        [&] { EXPECT_GE(time([&] { return ETH_initSystem(&b, 127, 0, 0, 3, port); }), milliseconds(1500)); });
    ETHTargetList list{};
    EXPECT_TRUE(comes([&] { return ETH_getTargetList(a, &list) == ETH_OK && list.frameId == 1; }));
    opening.join();
    EXPECT_GE(time([&] { return ETH_exitSystem(b); }), milliseconds(1000));
    std::exit(testing::Test::HasFailure()); // what is still open ends with the program
}

TEST(ExportedFunctions, TakeTheirTimeToOpenAndCloseAndWorkFromSeveralThreads)
{
    EXPECT_EXIT(openAndCloseFromSeveralThreads(), testing::ExitedWithCode(0), "");
}

// The desktop's message bus is listed, too. Where there is none, opening it forks to start one.
TEST(ExportedFunctions, CaptureOnlyFromNetworkInterfaces)
{
    setenv("DBUS_SESSION_BUS_ADDRESS", "unixexec:path=true", 1);
    std::vector<ETHNetworkDeviceList> devices(ETH_MAX_NETWORK_DEVICES);
    uint8_t count = 0;
    ETH_getNetworkDevices(devices.data(), &count);
    ETHHandle* handle = nullptr;
    ASSERT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, freePort()), ETH_OK);
    for (uint8_t i = 0; i < count; ++i) {
        // An index of 0 means that the system knows no interface of this name. Only such devices
        // are tried, so where none is listed nothing is checked.
        if (if_nametoindex(devices[i].name)) continue;
        EXPECT_EQ(ETH_initRawDataStreaming(handle, i, 2048), ETH_FAILED) << devices[i].name;
    }
    EXPECT_EQ(ETH_exitSystem(handle), ETH_OK);
}

TEST(ExportedFunctions, LeaveAParentsSensorsAloneInAChild)
{
    const uint16_t port = freePort();
    ETHHandle* handle = nullptr;
    ETHTargetList list{};
    ASSERT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_OK);
    int toChild[2];
    ASSERT_EQ(pipe(toChild), 0);
    const pid_t child = fork();
    if (child == 0) {
        // The read returns 0 only when every write end is closed, so the child must close its own
        // first. Until the parent closes the last one, the child stays alive with all it
        // inherited.
        close(toChild[1]);
        char end;
        const bool ended = read(toChild[0], &end, 1) == 0;
        // std::exit() also runs the cleanup at program end, here and in the second child. The
        // parent's sensor must still receive after both.
        std::exit(ended && ETH_exitSystem(handle) == ETH_FAILED ? 0 : 1);
    }

    ASSERT_EQ(ETH_exitSystem(handle), ETH_OK);
    ASSERT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_OK) << "the child does not hold the port";
    const pid_t second = fork();
    if (second == 0) std::exit(0);
    close(toChild[1]);
    for (const pid_t process : {child, second}) {
        // Starts at 1, so a child that never ends fails the next check too.
        int status = 1;
        EXPECT_TRUE(comes([&] { return waitpid(process, &status, WNOHANG) == process; }));
        EXPECT_EQ(status, 0);
    }

    // clock() counts the processor time of all threads and not the sleep. A thread spinning
    // through the 500 ms would use about half a second, twice what is allowed.
    const clock_t before = clock();
    std::this_thread::sleep_for(milliseconds(500));
    EXPECT_LT(clock() - before, CLOCKS_PER_SEC / 4) << "a port that was shut down keeps its thread busy";
    fake::UdpSensor("127.0.0.2", port).send(fake::targetList(1, {{70, 10, 0, 0}}));
    EXPECT_TRUE(comes([&] { return ETH_getTargetList(handle, &list) == ETH_OK && list.frameId == 1; }));
}

TEST(ExportedFunctions, EndBeforeTheirThreadIsCancelled)
{
    // Static, because only a lambda without captures converts to the function pointer that
    // pthread_create() takes.
    static const uint16_t port = freePort();
    static ETHHandle* handle;
    pthread_t thread;
    const auto open = [](void*) -> void* {
        ETH_initSystem(&handle, 127, 0, 0, 2, port);
        // A pending cancellation takes effect here at the latest, so the thread doesn't reach its
        // return. That the handle can be closed afterwards shows that opening had finished first.
        pthread_testcancel();
        return nullptr;
    };
    ASSERT_EQ(pthread_create(&thread, nullptr, open, nullptr), 0);
    pthread_cancel(thread);
    void* result = nullptr;
    pthread_join(thread, &result);
    EXPECT_EQ(result, PTHREAD_CANCELED);
    EXPECT_EQ(ETH_exitSystem(handle), ETH_OK);
}

} // namespace
