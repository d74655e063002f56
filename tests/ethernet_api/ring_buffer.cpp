#include "zervlan.h"

#include <gtest/gtest.h>
#include <string>
#include <thread>

namespace {

int put(bRingBuffer& ring, const std::string& text)
{
    auto length = static_cast<unsigned int>(text.size());
    const int result = ring.putBuffer(text.data(), &length);
    EXPECT_EQ(length, result == 0 ? text.size() : 0);
    return result;
}

// What was read, or "none" when the ring said so.
std::string get(bRingBuffer& ring, unsigned int length, bool all = false)
{
    char bytes[100];
    if (ring.getBuffer(bytes, &length, all) == 0) return {bytes, length};
    EXPECT_EQ(length, 0u);
    return "none";
}

TEST(RingBuffer, GivesBytesInOrderAroundItsEnd)
{
    bRingBuffer ring(10);
    put(ring, "abcdef");
    EXPECT_EQ(get(ring, 4), "abcd");
    EXPECT_EQ(ring.getFillLevel(), 2u);
    put(ring, "ghijkl");
    EXPECT_EQ(get(ring, 0, true), "efghijkl");
    EXPECT_EQ(get(ring, 1), "none");
}

TEST(RingBuffer, TakesAllOfARecordOrNothing)
{
    bRingBuffer ring(10);
    EXPECT_EQ(put(ring, "12345678901"), -1);
    EXPECT_EQ(put(ring, "abcdefg"), 0);
    EXPECT_EQ(put(ring, "1234"), -1);
    EXPECT_EQ(put(ring, "hij"), 0);
    EXPECT_EQ(put(ring, "1"), -1);
    EXPECT_EQ(get(ring, 11), "none");
    EXPECT_EQ(get(ring, 10), "abcdefghij") << "a full ring is not an empty one";
}

TEST(RingBuffer, TellsOfDataUntilItIsRead)
{
    bRingBuffer ring(10);
    EXPECT_EQ(ring.waitForDataToReadTimeOut(1000), 0);
    put(ring, "ab");
    get(ring, 1);
    EXPECT_EQ(ring.waitForDataToReadTimeOut(0), 1);
    ring.waitForDataToRead();
    ring.cleanRingBuffer();
    EXPECT_EQ(ring.waitForDataToReadTimeOut(0), 0);
}

TEST(RingBuffer, WakesAReaderThatIsToEndEvenWhenTheRingIsEmptiedAtThatMoment)
{
    bRingBuffer ring(10);
    put(ring, "a");
    ring.setValidDataEvent();
    get(ring, 1);
    ring.cleanRingBuffer();
    ring.waitForDataToRead();
    EXPECT_EQ(ring.waitForDataToReadTimeOut(0), 0);
}

TEST(RingBuffer, CarriesRecordsFromThreadToThread)
{
    constexpr uint32_t Records = 20000;
    bRingBuffer ring(50); // no multiple of a record
    std::thread writer([&ring] {
        for (uint32_t i = 0; i < Records;) {
            unsigned int length = sizeof i;
            if (ring.putBuffer(&i, &length) == 0) ++i;
        }
    });
    for (uint32_t i = 0, read; i < Records; ++i) {
        ring.waitForDataToRead();
        unsigned int length = sizeof read;
        ASSERT_EQ(ring.getBuffer(&read, &length, false), 0);
        ASSERT_EQ(read, i);
    }
    writer.join();
}

} // namespace
