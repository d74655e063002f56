#include "datagrams.h"
#include "senders.h"
#include "waiting.h"
#include "zervlan_api.h"

#include <cstring>
#include <gmock/gmock.h>

using namespace std::chrono_literals;
using Datagrams = std::vector<fake::Datagram>;

namespace {

std::vector<fake::Target> targets(size_t count)
{
    std::vector<fake::Target> targets;
    for (size_t i = 0; i < count; ++i) {
        const auto n = static_cast<float>(i);
        targets.push_back({70 + n, 1 + n, -5 + n / 100, -60 + n / 10, static_cast<uint32_t>(i), 0xFFFFFFFFu});
    }
    return targets;
}

class TargetLists : public testing::Test
{
protected:
    ETHHandle* open(uint8_t lastByte, ETHResult expected = ETH_OK)
    {
        ETHHandle* handle = nullptr;
        EXPECT_EQ(api.initSystem(&handle, 127, 0, 0, lastByte, port), expected);
        return handle;
    }

    bool comesFrame(ETHHandle* handle, uint16_t frameId)
    {
        return comes([&] { return api.getTargetList(handle, &list) == ETH_OK && list.frameId == frameId; });
    }

    bool comesResult(ETHHandle* handle, ETHResult result)
    {
        return comes([&] { return api.getTargetList(handle, &list) == result; });
    }

    const uint16_t port = freePort();
    Zervlan api{1ms};
    ETHTargetList list{};
};

TEST_F(TargetLists, ArriveWithEveryTargetAsSent)
{
    ETHHandle* handle = open(2);
    fake::UdpSensor sensor("127.0.0.2", port);
    EXPECT_EQ(api.getTargetList(handle, &list), ETH_OK);
    EXPECT_EQ(list.status, ETH_LIST_WITHOUT_NUMBER) << "before the first list";

    const struct
    {
        uint16_t frameId;
        size_t count;
        uint32_t status;
    } cases[] = {{7, 42, ETH_LIST_NEW}, {8, 43, ETH_LIST_NEW},           {9, 512, ETH_LIST_NEW_AND_FULL},
                 {10, 0, ETH_LIST_NEW}, {0, 3, ETH_LIST_WITHOUT_NUMBER}, {65535, 1, ETH_LIST_NEW}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.count);
        const auto sent = targets(c.count);
        sensor.send(fake::targetList(c.frameId, sent));
        ASSERT_TRUE(comes([&] {
            api.getTargetList(handle, &list);
            return list.frameId == c.frameId && list.nrOfTargets == c.count;
        }));
        EXPECT_EQ(list.status, c.status);
        EXPECT_TRUE(std::equal(sent.begin(), sent.end(), list.targets, [](const fake::Target& a, const ETHTarget& b) {
            return std::memcmp(&a, &b, sizeof b) == 0;
        }));
        for (size_t i = c.count; i < ETH_MAX_TARGETS; ++i)
            ASSERT_EQ(list.targets[i].range, 0) << i;

        EXPECT_EQ(api.getTargetList(handle, &list), ETH_OK);
        EXPECT_EQ(list.status, c.frameId == 0 ? ETH_LIST_WITHOUT_NUMBER : ETH_LIST_REPEATED);
    }
}

// What becomes of a list of 100 targets, frame 2 after frame 1, when its datagrams suffer on the way.
enum Fate
{
    Arrives,
    IsDropped, // without a word
    IsDamaged
};

struct Suffering
{
    const char* name;
    Fate fate;
    void (*change)(Datagrams& sent, const Datagrams& before);
};

void PrintTo(const Suffering& suffering, std::ostream* out) { *out << suffering.name; }

void falsifyHeader(Datagrams& sent, size_t at, uint16_t value) { fake::put16(sent[0], at, value); }

const Suffering Sufferings[] = {
    {"Nothing", Arrives, [](Datagrams&, const Datagrams&) {}},
    {"TargetsReordered", Arrives, [](Datagrams& s, const Datagrams&) { std::swap(s[1], s[3]); }},
    {"EachTwice", Arrives,
     [](Datagrams& s, const Datagrams&) { s = {s[0], s[0], s[1], s[1], s[2], s[0], s[2], s[3]}; }},
    {"LateOnesBetween", Arrives,
     [](Datagrams& s, const Datagrams& before) { s = {s[0], s[1], before[1], before[0], s[2], before[2], s[3]}; }},
    {"OthersBetween", Arrives,
     [](Datagrams& s, const Datagrams&) {
         s = {{},
              s[0],
              {},
              fake::Datagram(255),
              fake::Datagram(257),
              s[1],
              fake::Datagram(1011),
              fake::Datagram(1013),
              s[2],
              fake::Datagram(9000),
              s[3]};
     }},
    {"OneLost", IsDropped, [](Datagrams& s, const Datagrams&) { s.pop_back(); }},
    {"OneLostAndOneTwice", IsDropped, [](Datagrams& s, const Datagrams&) { s[3] = s[2]; }},
    {"HeaderLost", IsDropped, [](Datagrams& s, const Datagrams&) { s.erase(s.begin()); }},
    {"OneCut", IsDropped, [](Datagrams& s, const Datagrams&) { s[2].pop_back(); }},
    {"IndexBeyondTheEnd", IsDropped, [](Datagrams& s, const Datagrams&) { fake::put16(s[1], 2, 3); }},
    {"IndexFarBeyondTheEnd", IsDropped, [](Datagrams& s, const Datagrams&) { fake::put16(s[1], 2, 0xFFFF); }},
    {"WrongByte", IsDamaged, [](Datagrams& s, const Datagrams&) { s[2][500] ^= 0x80; }},
    {"TooManyTargets", IsDamaged, [](Datagrams& s, const Datagrams&) { falsifyHeader(s, 10, 513); }},
    {"FarTooManyTargets", IsDamaged,
     [](Datagrams& s, const Datagrams&) {
         falsifyHeader(s, 10, 0xFFFF);
         falsifyHeader(s, 18, 1561);
     }},
    {"TooManyPackets", IsDamaged, [](Datagrams& s, const Datagrams&) { falsifyHeader(s, 18, 0xFFFF); }},
    {"TooFewPackets", IsDamaged, [](Datagrams& s, const Datagrams&) { falsifyHeader(s, 18, 1); }},
    {"LongTargets", IsDamaged, [](Datagrams& s, const Datagrams&) { falsifyHeader(s, 16, 0xFFFF); }},
};

class SufferingLists : public TargetLists, public testing::WithParamInterface<Suffering>
{};

TEST_P(SufferingLists, AreWholeOrLeaveTheOneBefore)
{
    ETHHandle* handle = open(2);
    fake::UdpSensor sensor("127.0.0.2", port);
    const Datagrams before = fake::targetList(1, targets(90));
    sensor.send(before);
    ASSERT_TRUE(comesFrame(handle, 1));

    Datagrams sent = fake::targetList(2, targets(100));
    GetParam().change(sent, before);
    sensor.send(sent);
    if (GetParam().fate == Arrives) {
        EXPECT_TRUE(comesFrame(handle, 2));
        EXPECT_EQ(list.nrOfTargets, 100);
        EXPECT_EQ(list.targets[99].range, 100);
    } else {
        if (GetParam().fate == IsDropped) {
            // Nothing tells that datagrams were ignored but the effect of the next one.
            Datagrams marker = fake::targetList(3, targets(1));
            falsifyHeader(marker, 10, 600);
            sensor.send(marker[0]);
        }
        EXPECT_TRUE(comesResult(handle, ETH_DAMAGED_LIST));
        EXPECT_EQ(list.frameId, 1);
        EXPECT_EQ(list.nrOfTargets, 90);
    }

    sensor.send(fake::targetList(4, targets(42)));
    EXPECT_TRUE(comesFrame(handle, 4)) << "the next list is good again";
}

INSTANTIATE_TEST_SUITE_P(Datagrams, SufferingLists, testing::ValuesIn(Sufferings),
                         [](const auto& info) { return std::string(info.param.name); });

TEST_F(TargetLists, OfSensorsOnOnePortAreToldApart)
{
    ETHHandle* a = open(2);
    ETHHandle* b = open(3);
    fake::UdpSensor sensorA("127.0.0.2", port), sensorB("127.0.0.3", port), stranger("127.0.0.4", port);
    stranger.send(fake::targetList(5, targets(9)));
    sensorA.send(fake::targetList(5, targets(1)));
    sensorB.send(fake::targetList(5, targets(2)));
    ASSERT_TRUE(comesFrame(a, 5));
    EXPECT_EQ(list.nrOfTargets, 1);
    EXPECT_EQ(list.status, ETH_LIST_NEW);
    ASSERT_TRUE(comesFrame(b, 5));
    EXPECT_EQ(list.nrOfTargets, 2);
    EXPECT_EQ(list.status, ETH_LIST_NEW) << "the same number on another sensor is no repeat";

    sensorB.send(fake::targetList(6, targets(3)));
    ASSERT_TRUE(comesFrame(b, 6));
    for (int i = 0; i < 2; ++i) {
        api.getTargetList(a, &list);
        EXPECT_EQ(list.status, ETH_LIST_REPEATED);
        api.getTargetList(b, &list);
        EXPECT_EQ(list.status, ETH_LIST_REPEATED);
    }

    EXPECT_EQ(api.exitSystem(a), ETH_OK);
    sensorB.send(fake::targetList(7, targets(4)));
    EXPECT_TRUE(comesFrame(b, 7)) << "the port stays open for the other one";
}

TEST_F(TargetLists, AllArriveWhileAProgramPolls)
{
    ETHHandle* handle = open(2);
    fake::UdpSensor sensor("127.0.0.2", port);
    for (uint16_t frameId = 1; frameId <= 500; ++frameId) {
        sensor.send(fake::targetList(frameId, targets(60)));
        ASSERT_TRUE(comesFrame(handle, frameId));
    }
}

TEST_F(TargetLists, AreNeverMixedOnABadNetwork)
{
    ETHHandle* handle = open(2);
    fake::UdpSensor sensor("127.0.0.2", port);
    std::atomic<bool> running{true};
    std::thread sender([&] {
        std::mt19937 random;
        for (uint16_t frameId = 1; running; ++frameId) {
            auto sent = targets(100);
            for (fake::Target& target : sent)
                target.word4 = frameId;
            sensor.send(fake::withFaults(fake::targetList(frameId, sent), {0.02, 0.1, 0.1, 0.05}, random));
            if (frameId % 20 == 0) std::this_thread::sleep_for(1ms);
        }
    });
    int lists = 0;
    const bool allCame = comes([&] {
        api.getTargetList(handle, &list);
        lists += list.status == ETH_LIST_NEW;
        const auto ofThisFrame = [&](const ETHTarget& target) { return target.word4 == list.frameId; };
        EXPECT_TRUE(std::all_of(list.targets, list.targets + list.nrOfTargets, ofThisFrame)) << list.frameId;
        return lists == 300 || HasFailure();
    });
    running = false;
    sender.join();
    EXPECT_TRUE(allCame);
}

TEST_F(TargetLists, ComeUntilTheLastUserCloses)
{
    ETHHandle* handle = open(2);
    EXPECT_EQ(open(2, ETH_ALREADY_OPEN), handle);
    EXPECT_EQ(api.exitSystem(handle), ETH_OK);
    fake::UdpSensor("127.0.0.2", port).send(fake::targetList(1, targets(1)));
    EXPECT_TRUE(comesFrame(handle, 1));
    EXPECT_EQ(api.exitSystem(handle), ETH_OK);

    ETHHandle* next = open(2);
    EXPECT_EQ(api.exitSystem(handle), ETH_FAILED);
    EXPECT_EQ(api.getTargetList(handle, &list), ETH_UNKNOWN_HANDLE);
    EXPECT_EQ(api.getTargetList(next, &list), ETH_OK);
    EXPECT_EQ(list.frameId, 0) << "nothing is left of the earlier opening";
}

TEST_F(TargetLists, DoNotWaitForASensorThatIsOpenedOrClosed)
{
    Zervlan slow{500ms};
    ETHHandle *a = nullptr, *b = nullptr;
    ASSERT_EQ(slow.initSystem(&a, 127, 0, 0, 2, port), ETH_OK);
    ASSERT_EQ(slow.initSystem(&b, 127, 0, 0, 3, port), ETH_OK);
    fake::UdpSensor sensorA("127.0.0.2", port), sensorB("127.0.0.3", port);

    std::atomic<bool> calling{true};
    std::thread neighbour([&] {
        ETHHandle* c = nullptr;
        EXPECT_EQ(slow.initSystem(&c, 127, 0, 0, 4, freePort()), ETH_OK);
        EXPECT_EQ(slow.exitSystem(c), ETH_OK);
        calling = false;
    });
    int lists = 0;
    while (calling && !HasFailure()) {
        const auto frameId = static_cast<uint16_t>(++lists);
        const auto isThere = [&](ETHHandle* handle) {
            return slow.getTargetList(handle, &list) == ETH_OK && list.frameId == frameId;
        };
        sensorA.send(fake::targetList(frameId, targets(60)));
        sensorB.send(fake::targetList(frameId, targets(60)));
        EXPECT_TRUE(comes([&] { return isThere(a); }) && comes([&] { return isThere(b); }));
    }
    neighbour.join();
    EXPECT_GT(lists, 20) << "one that waits for the neighbour leaves no time for many";
}

TEST_F(TargetLists, MayBeAskedForWhileOthersOpenAndCloseTheSameSensors)
{
    std::vector<std::thread> users;
    for (uint8_t user = 0; user < 4; ++user)
        users.emplace_back([this, user] {
            ETHTargetList ownList;
            for (int i = 0; i < 50; ++i) {
                ETHHandle* handle = nullptr;
                EXPECT_LE(api.initSystem(&handle, 127, 0, 0, 2 + (user + i) % 2, port), ETH_ALREADY_OPEN);
                EXPECT_EQ(api.getTargetList(handle, &ownList), ETH_OK);
                EXPECT_EQ(api.exitSystem(handle), ETH_OK);
            }
        });
    for (std::thread& user : users)
        user.join();
    EXPECT_EQ(api.exitSystem(open(2)), ETH_OK) << "nobody was forgotten";
}

TEST_F(TargetLists, AreReceivedAlsoAfterOneThatFoundNoMemory)
{
    ETHListenerIntern listener(port);
    std::atomic<int> datagrams{0};
    listener.add(0x7F000002, [&](const Datagram&) {
        if (++datagrams == 1) throw std::bad_alloc();
    });
    fake::UdpSensor("127.0.0.2", port).send(Datagrams(2, fake::Datagram(256)));
    EXPECT_TRUE(comes([&] { return datagrams == 2; }));
}

TEST_F(TargetLists, LeaveNothingBehindWhenSensorsComeAndGo)
{
    std::atomic<bool> running{true};
    std::thread sender([&] {
        fake::UdpSensor a("127.0.0.2", port), b("127.0.0.3", port);
        for (uint16_t frameId = 1; running; ++frameId) {
            a.send(fake::targetList(frameId, targets(100)));
            b.send(fake::targetList(frameId, targets(100)));
            std::this_thread::sleep_for(100us);
        }
    });
    Holdings before{};
    for (int i = 0; i < 110; ++i) {
        if (i == 10) before = holdings();
        ETHHandle* a = open(2);
        ETHHandle* b = open(3);
        EXPECT_EQ(api.exitSystem(a), ETH_OK);
        EXPECT_EQ(api.exitSystem(b), ETH_OK);
    }
    const Holdings after = holdings();
    running = false;
    sender.join();
    EXPECT_EQ(after.threads, before.threads);
    EXPECT_EQ(after.descriptors, before.descriptors);
    EXPECT_LT(after.bytes, before.bytes + 100 * 1024);
}

} // namespace
