#include "datagrams.h"
#include "senders.h"
#include "waiting.h"
#include "zervlan.h"

#include <gtest/gtest.h>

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
    for (const uint32_t noPort : {0u, 65536u + port})
        EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, noPort), ETH_FAILED);

    const int taken = takePort(port);
    const Holdings before = holdings();
    EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_FAILED);
    EXPECT_EQ(handle, nullptr);
    EXPECT_EQ(holdings().threads, before.threads);
    EXPECT_EQ(holdings().descriptors, before.descriptors);
    close(taken);
    EXPECT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_OK) << "the next one tries again";
    EXPECT_EQ(ETH_exitSystem(handle), ETH_OK);
}

TEST(ExportedFunctions, TakeTheirTimeToOpenAndCloseAndWorkFromSeveralThreads)
{
    const uint16_t port = freePort();
    const auto time = [](auto call) {
        const auto start = steady_clock::now();
        EXPECT_EQ(call(), ETH_OK);
        return steady_clock::now() - start;
    };
    ETHHandle *a = nullptr, *b = nullptr;
    EXPECT_GE(time([&] { return ETH_initSystem(&a, 127, 0, 0, 2, port); }), milliseconds(2500));

    fake::UdpSensor("127.0.0.2", port).send(fake::targetList(1, {{70, 10, 0, 0}}));
    std::thread opening(
        [&] { EXPECT_GE(time([&] { return ETH_initSystem(&b, 127, 0, 0, 3, port); }), milliseconds(1500)); });
    ETHTargetList list{};
    EXPECT_TRUE(comes([&] { return ETH_getTargetList(a, &list) == ETH_OK && list.frameId == 1; }));
    opening.join();
    EXPECT_GE(time([&] { return ETH_exitSystem(b); }), milliseconds(1000));
    // What is still open ends with the program.
}

} // namespace
