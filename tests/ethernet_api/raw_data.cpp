#include "datagrams.h"
#include "senders.h"
#include "waiting.h"
#include "zervlan_api.h"

#include <cstring>
#include <fstream>
#include <gmock/gmock.h>
#include <sys/wait.h>

using namespace std::chrono_literals;
using Datagrams = std::vector<fake::Datagram>;

namespace {

int sampleValue(int channel, int block, int sample) { return (channel * 500 + block * 100 + sample) % 4096 - 2048; }

fake::RawFrame frameOf(uint32_t number, uint8_t blocks = 1, uint8_t sampleWidth = 16)
{
    fake::RawFrame frame;
    frame.number = number;
    frame.blocks = blocks;
    frame.sampleWidth = sampleWidth;
    frame.dimension1 = 30;
    frame.dimension2 = 10; // 3 packets of 16 bits, 2 of 12
    frame.value = sampleValue;
    return frame;
}

class RawDecoder : public testing::Test
{
protected:
    // How many frames were finished; the last one stands in frame.
    int decode(const Datagrams& datagrams)
    {
        int finished = 0;
        for (const fake::Datagram& d : datagrams)
            finished += decoder->decodeRawData(d.data(), d.size(), *frame);
        return finished;
    }

    // Checks what stands in a plane for the samples of a channel; those of lost packets are 0.
    void expectSamples(int samples, int blocks, int lostFrom = 0, int lostTo = 0)
    {
        constexpr int ChannelOfPlane[] = {1, 3, 0, 2};
        for (int plane = 0; plane < 4; ++plane)
            for (int block = 0; block < 4; ++block)
                for (int s = 0; s < ETH_RAW_BLOCK_SAMPLES; ++s) {
                    const bool filled = block < blocks && s < samples && (s < lostFrom || s >= lostTo);
                    const int value = filled ? sampleValue(ChannelOfPlane[plane], block, s) : 0;
                    ASSERT_EQ(frame->planes[plane][block][s], value) << plane << " " << block << " " << s;
                }
    }

    std::unique_ptr<rawdatadecoder> decoder = std::make_unique<rawdatadecoder>();
    std::unique_ptr<ETHRawData> frame = std::make_unique<ETHRawData>();
};

TEST_F(RawDecoder, GivesAFrameWhenTheNextOneBegins)
{
    for (const uint8_t sampleWidth : {16, 12}) {
        SCOPED_TRACE(int{sampleWidth});
        std::memset(frame.get(), 0xAB, sizeof *frame);
        EXPECT_EQ(decode(rawFrame(frameOf(sampleWidth, 2, sampleWidth))), 0);
        EXPECT_EQ(decode({rawFrame(frameOf(sampleWidth + 1))[0]}), 1);
        expectSamples(300, 2);
        EXPECT_EQ(frame->sampleDimension1, 30);
        EXPECT_EQ(frame->sampleDimension2, 10);
        EXPECT_EQ(frame->blockCount, 2);
        EXPECT_EQ(frame->blockAttribute, 7);
        EXPECT_EQ(frame->frameNumber, sampleWidth);
        EXPECT_EQ(frame->productCode, 3437u);
        EXPECT_EQ(frame->incomplete, 0u);
        EXPECT_EQ(frame->lostPackets, 0u);
        EXPECT_THAT(frame->headerValues, testing::ElementsAre(1.5, 2.5, 3.5, 4.5, 5.5, 6.5, 7.5));
        decoder = std::make_unique<rawdatadecoder>();
    }
}

TEST_F(RawDecoder, ReadsPacked12BitValuesWithTheirSign)
{
    fake::RawFrame sent = frameOf(1, 1, 12);
    Datagrams datagrams = rawFrame(sent);
    const unsigned char packed[] = {0x01, 0xF8, 0x7F, 0xFF, 0x0F, 0x80}; // 0x801, 0x7FF, 0xFFF, 0x800
    std::copy(std::begin(packed), std::end(packed), datagrams[1].begin() + 4);
    decode(datagrams);
    ASSERT_EQ(decode({rawFrame(frameOf(2))[0]}), 1);
    EXPECT_EQ(frame->planes[2][0][0], -2047);
    EXPECT_EQ(frame->planes[0][0][0], 2047);
    EXPECT_EQ(frame->planes[3][0][0], -1);
    EXPECT_EQ(frame->planes[1][0][0], -2048);
}

// What becomes of a frame of two blocks, each a header and three packets, when its datagrams suffer on the way.
struct Suffering
{
    const char* name;
    void (*change)(Datagrams& sent, const Datagrams& before);
    int frames;
    uint32_t incomplete;
    uint32_t lostPackets;
};

void PrintTo(const Suffering& suffering, std::ostream* out) { *out << suffering.name; }

const Suffering Sufferings[] = {
    {"PacketsReordered", [](Datagrams& s, const Datagrams&) { std::swap(s[1], s[3]); }, 1, 0, 0},
    {"EachTwice",
     [](Datagrams& s, const Datagrams&) {
         s = {s[0], s[1], s[0], s[1], s[2], s[3], s[3], s[4], s[5], s[0], s[4], s[5], s[6], s[7]};
     },
     1, 0, 0},
    {"LateOnesBetween",
     [](Datagrams& s, const Datagrams& before) {
         s.insert(s.begin() + 2, before[1]);
         s.insert(s.begin() + 2, before[0]);
     },
     1, 0, 0},
    {"PacketLost", [](Datagrams& s, const Datagrams&) { s.erase(s.begin() + 6); }, 1, 1, 1},
    {"PacketLostAndOneTwice", [](Datagrams& s, const Datagrams&) { s[6] = s[5]; }, 1, 1, 1},
    {"HeaderLost", [](Datagrams& s, const Datagrams&) { s.erase(s.begin() + 4); }, 1, 1, 3},
    {"PacketOfEachBlockLost",
     [](Datagrams& s, const Datagrams&) {
         s.erase(s.begin() + 7);
         s.erase(s.begin() + 3);
     },
     0, 0, 0},
    {"PacketCut", [](Datagrams& s, const Datagrams&) { s[6].pop_back(); }, 1, 1, 1},
    {"IndexTooHigh", [](Datagrams& s, const Datagrams&) { fake::put16(s[6], 2, 0xFFFF); }, 1, 1, 1},
    {"FiveBlocks", [](Datagrams& s, const Datagrams&) { s[4][194] = 5; }, 1, 1, 3},
    {"BlockNumberTooHigh", [](Datagrams& s, const Datagrams&) { s[4][72] = 4; }, 1, 1, 3},
    {"TooManySamples",
     [](Datagrams& s, const Datagrams&) {
         fake::put16(s[4], 196, 0xFFFF);
         fake::put16(s[4], 198, 0xFFFF);
     },
     1, 1, 3},
    {"NoPackets", [](Datagrams& s, const Datagrams&) { fake::put32(s[4], 12, 0); }, 1, 1, 3},
    {"FarTooManyPackets", [](Datagrams& s, const Datagrams&) { fake::put32(s[4], 12, 0xFFFFFFFF); }, 1, 1, 3},
};

class SufferingFrames : public RawDecoder, public testing::WithParamInterface<Suffering>
{};

TEST_P(SufferingFrames, TellWhatTheyLack)
{
    const Datagrams before = rawFrame(frameOf(1, 2));
    Datagrams sent = rawFrame(frameOf(2, 2));
    GetParam().change(sent, before);
    decode(before);
    EXPECT_EQ(decode(sent), 1) << "the one before";
    EXPECT_EQ(decode({rawFrame(frameOf(3))[0]}), GetParam().frames);
    if (GetParam().frames == 0) return;
    EXPECT_EQ(frame->frameNumber, 2u);
    EXPECT_EQ(frame->incomplete, GetParam().incomplete);
    EXPECT_EQ(frame->lostPackets, GetParam().lostPackets);
    if (GetParam().lostPackets == 3) expectSamples(300, 1);
    if (GetParam().lostPackets == 0) expectSamples(300, 2);
}

INSTANTIATE_TEST_SUITE_P(Datagrams, SufferingFrames, testing::ValuesIn(Sufferings),
                         [](const auto& info) { return std::string(info.param.name); });

// The sensors send into the device "sensors", and the library listens at "host"; see in_own_network.
class RawData : public testing::Test
{
protected:
    void SetUp() override
    {
        ASSERT_EQ(api.initSystem(&a, 10, 0, 0, 2, 2050), ETH_OK);
        ASSERT_EQ(api.initSystem(&b, 10, 0, 0, 3, 2050), ETH_OK);
    }

    uint8_t indexOf(const std::string& device)
    {
        std::vector<ETHNetworkDeviceList> devices(ETH_MAX_NETWORK_DEVICES);
        std::memset(devices.data(), 'x', sizeof devices[0] * devices.size());
        uint8_t count = 0;
        EXPECT_EQ(api.getNetworkDevices(devices.data(), &count), ETH_OK);
        const auto isIt = [&](const ETHNetworkDeviceList& entry) { return entry.name == device; };
        const auto entry = std::find_if(devices.begin(), devices.begin() + count, isIt);
        const auto index = static_cast<uint8_t>(entry - devices.begin());
        EXPECT_LT(index, count) << device;
        EXPECT_EQ(entry->index, index);
        return index;
    }

    bool comesFrame(ETHHandle* handle, uint32_t number)
    {
        return comes([&] { return api.getRawData(handle, data.get()) == ETH_OK && data->frameNumber == number; });
    }

    void expectFramesFromBoth()
    {
        fake::PacketSensor sensorA("sensors", "10.0.0.2", 2048), sensorB("sensors", "10.0.0.3", 2048);
        for (const uint32_t number : {1, 2}) {
            sensorA.send(rawFrame(frameOf(number)));
            sensorB.send(rawFrame(frameOf(number)));
        }
        ASSERT_TRUE(comesFrame(a, 1));
        ASSERT_TRUE(comesFrame(b, 1));
    }

    Zervlan api{1ms};
    ETHHandle* a = nullptr;
    ETHHandle* b = nullptr;
    const uint8_t host = indexOf("host");
    std::unique_ptr<ETHRawData> data = std::make_unique<ETHRawData>();
};

TEST_F(RawData, OfSensorsOnOnePortAreToldApart)
{
    uint16_t productCode = 1;
    EXPECT_EQ(api.getRawData(a, data.get()), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(api.exitRawDataStreaming(a), ETH_UNKNOWN_HANDLE);
    ASSERT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_OK);
    EXPECT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_ALREADY_STREAMING);
    ASSERT_EQ(api.initRawDataStreaming(b, host, 2048), ETH_PORT_SHARED);
    EXPECT_EQ(api.getProductCode(a, &productCode), ETH_OK);
    EXPECT_EQ(productCode, 0);

    fake::PacketSensor sensorA("sensors", "10.0.0.2", 2048), sensorB("sensors", "10.0.0.3", 2048);
    fake::PacketSensor otherPort("sensors", "10.0.0.2", 2049);
    for (uint32_t number : {5, 6}) {
        otherPort.send(rawFrame(frameOf(number + 100)));
        sensorA.send(rawFrame(frameOf(number)));
        sensorB.send(rawFrame(frameOf(number + 10, 2, 12)));
    }
    ASSERT_TRUE(comesFrame(a, 5));
    EXPECT_EQ(data->incomplete, 0u);
    EXPECT_EQ(data->planes[2][0][299], sampleValue(0, 0, 299));
    ASSERT_TRUE(comesFrame(b, 15));
    EXPECT_EQ(data->blockCount, 2);
    EXPECT_EQ(api.getProductCode(a, &productCode), ETH_OK);
    EXPECT_EQ(productCode, 3437);

    EXPECT_EQ(api.exitRawDataStreaming(a), ETH_OK);
    EXPECT_EQ(api.exitRawDataStreaming(a), ETH_OK);
    EXPECT_EQ(api.getRawData(a, data.get()), ETH_UNKNOWN_HANDLE);
    sensorB.send(rawFrame(frameOf(17)));
    EXPECT_TRUE(comesFrame(b, 16)) << "the capture goes on for the other one";
}

TEST_F(RawData, ComeFromTheDeviceThatWasAskedForLast)
{
    ASSERT_EQ(api.initRawDataStreaming(a, indexOf("lo"), 2048), ETH_OK);
    ASSERT_EQ(api.initRawDataStreaming(b, host, 2048), ETH_OK) << "the port is captured elsewhere, not here";
    ASSERT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_PORT_SHARED);
    expectFramesFromBoth();
}

TEST_F(RawData, ComeFromTheDeviceThatTheCallersListNames)
{
    ASSERT_EQ(std::system("ip link set sensors down"), 0); // without a carrier "host" moves down the list
    EXPECT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_OK);
    EXPECT_EQ(api.initRawDataStreaming(b, host, 2048), ETH_PORT_SHARED);
    ASSERT_EQ(std::system("ip link set sensors up"), 0);
    expectFramesFromBoth();
}

TEST_F(RawData, StartAnewWhenTheirDeviceWasUnplugged)
{
    ASSERT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_OK);
    ASSERT_EQ(api.initRawDataStreaming(b, host, 2048), ETH_PORT_SHARED);
    ASSERT_EQ(std::system("ip link del host && ip link add sensors type veth peer name host && "
                          "ip link set sensors up && ip link set host up"),
              0);
    const uint8_t newHost = indexOf("host");
    EXPECT_TRUE(comes([&] { return api.initRawDataStreaming(a, newHost, 2048) == ETH_OK; })) << "once it is noticed";
    EXPECT_EQ(api.initRawDataStreaming(b, newHost, 2048), ETH_PORT_SHARED);
    expectFramesFromBoth();
}

TEST_F(RawData, AreNotCapturedByAChild)
{
    ASSERT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_OK);
    int toChild[2];
    ASSERT_EQ(pipe(toChild), 0);
    const pid_t child = fork();
    if (child == 0) {
        api.leaveToParent();
        close(toChild[1]);
        char end;
        _exit(read(toChild[0], &end, 1) == 0 ? 0 : 1);
    }

    const auto captures = [] {
        std::ifstream sockets("/proc/net/packet");
        return std::count(std::istreambuf_iterator<char>(sockets), {}, '\n') - 1; // without the heading
    };
    EXPECT_EQ(captures(), 1);
    {
        fake::PacketSensor sensor("sensors", "10.0.0.2", 2048);
        for (const uint32_t number : {1, 2})
            sensor.send(rawFrame(frameOf(number)));
        EXPECT_TRUE(comesFrame(a, 1));
    }
    EXPECT_EQ(api.exitRawDataStreaming(a), ETH_OK);
    EXPECT_TRUE(comes([&] { return captures() == 0; }));
    close(toChild[1]);
    int status = 1;
    waitpid(child, &status, 0);
    EXPECT_EQ(status, 0);
}

TEST_F(RawData, ComeOnlyFromWholeUdpPackets)
{
    ASSERT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_OK);
    fake::PacketSensor sensor("sensors", "10.0.0.2", 2048);
    const auto header = [&](uint32_t number) { return sensor.frame(rawFrame(frameOf(number))[0]); };
    const struct
    {
        size_t byte;
        unsigned char value;
    } falsifications[] = {{13, 0x06}, {14, 0x65}, {14, 0x4F}, {14, 0x40}, {16, 0xFF}, {17, 0x00},
                          {20, 0x20}, {21, 0x01}, {23, 6},    {38, 0xFF}, {39, 0x00}};
    sensor.send(rawFrame(frameOf(1)));
    for (const auto& falsification : falsifications) {
        fake::Datagram frame = header(2);
        frame[falsification.byte] = falsification.value;
        sensor.sendFrame(frame);
    }
    for (const size_t length : {14, 33, 41, 42, 305}) {
        fake::Datagram frame = header(2);
        frame.resize(length);
        sensor.sendFrame(frame);
    }
    sensor.send(fake::Datagram(1400));
    sensor.send(rawFrame(frameOf(3)));
    ASSERT_TRUE(comesFrame(a, 1));
    sensor.send(rawFrame(frameOf(4)));
    ASSERT_TRUE(comesFrame(a, 3));
}

TEST_F(RawData, AlsoGoToTheEngineeringTool)
{
    bRingBuffer tool(2 * sizeof(ETHRawData) + 100);
    EXPECT_EQ(api.setEngineeringTool(a, &tool), ETH_UNKNOWN_HANDLE);
    ASSERT_EQ(api.initRawDataStreaming(a, host, 2048), ETH_OK);
    ASSERT_EQ(api.setEngineeringTool(a, &tool), ETH_OK);
    fake::PacketSensor sensor("sensors", "10.0.0.2", 2048);
    for (uint32_t number = 1; number <= 4; ++number)
        sensor.send(rawFrame(frameOf(number)));
    ASSERT_TRUE(comesFrame(a, 3));
    for (const uint32_t number : {1, 2}) {
        tool.waitForDataToRead();
        unsigned int length = sizeof(ETHRawData);
        ASSERT_EQ(tool.getBuffer(data.get(), &length, false), 0);
        EXPECT_EQ(length, sizeof(ETHRawData));
        EXPECT_EQ(data->frameNumber, number);
    }
    EXPECT_EQ(tool.getFillLevel(), 0u) << "a third frame has no room, not even in part";

    std::atomic<bool> running{true};
    std::thread waiting([&] {
        while (running)
            tool.waitForDataToRead();
    });
    EXPECT_EQ(api.exitRawDataStreaming(a), ETH_OK);
    running = false;
    waiting.join();
}

TEST_F(RawData, NeedAnEthernetDevice)
{
    EXPECT_THROW(api.initRawDataStreaming(a, 254, 2048), std::runtime_error);
    EXPECT_THROW(api.initRawDataStreaming(a, indexOf("any"), 2048), std::runtime_error);
    EXPECT_EQ(api.getRawData(a, data.get()), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(api.initRawDataStreaming(a, host, 2050), ETH_OK) << "a port with target lists is free for raw data";
}

TEST_F(RawData, LeaveNothingBehindWhenSensorsComeAndGo)
{
    std::atomic<bool> running{true};
    std::thread sender([&] {
        fake::PacketSensor sensor("sensors", "10.0.0.4", 2048);
        for (uint32_t number = 1; running; ++number) {
            sensor.send(rawFrame(frameOf(number)));
            std::this_thread::sleep_for(1ms);
        }
    });
    Holdings before{};
    for (int i = 0; i < 25; ++i) {
        if (i == 5) before = holdings();
        ETHHandle* handle = nullptr;
        ASSERT_EQ(api.initSystem(&handle, 10, 0, 0, 4, 2051), ETH_OK);
        ASSERT_EQ(api.initRawDataStreaming(handle, host, 2048 + i / 2), ETH_OK);
        if (i % 2) api.exitRawDataStreaming(handle);
        ASSERT_EQ(api.exitSystem(handle), ETH_OK);
    }
    const Holdings after = holdings();
    running = false;
    sender.join();
    EXPECT_EQ(after.threads, before.threads);
    EXPECT_EQ(after.descriptors, before.descriptors);
    EXPECT_LT(after.bytes, before.bytes + 1024 * 1024);
}

} // namespace
