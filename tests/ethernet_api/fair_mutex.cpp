/*
 * Checks that FairMutex serves waiting threads in turn, that a thread which locks again at once
 * can't starve others, and that an attempt given up leaves no place in the queue.
 */
#include "link/fairmutex.h"

#include <atomic>
#include <gtest/gtest.h>
#include <thread>
#include <vector>

using namespace std::chrono_literals;

namespace {

TEST(FairMutex, ServesWhoeverWaitsNext)
{
    FairMutex mutex;
    std::atomic<bool> running{true};
    std::atomic<int> turns{0};
    std::thread withoutAPause([&] {
        while (running) {
            const std::lock_guard lock(mutex);
            ++turns;
            std::this_thread::sleep_for(1ms);
        }
    });
    int servedNext = 0;
    for (int i = 0; i < 20; ++i) {
        const int before = turns;
        const std::lock_guard lock(mutex);
        // At most one turn may pass between asking and getting the lock: from 7, a count of 8 is
        // served next and 9 is not.
        servedNext += turns - before <= 1;
    }
    running = false;
    withoutAPause.join();
    EXPECT_GT(servedNext, 10) << "not all: on a busy machine it can take a while to ask";
}

TEST(FairMutex, ServesInTheOrderOfArrival)
{
    FairMutex mutex;
    mutex.lock();
    std::vector<int> served;
    std::vector<std::thread> threads;
    std::atomic<int> asking{0};
    for (const int number : {1, 2}) {
        threads.emplace_back([&, number] {
            asking = number;
            const std::lock_guard lock(mutex);
            served.push_back(number);
        });
        // Thread 2 starts only after thread 1 has announced itself and had 20 ms to reach the
        // lock, which fixes the order of arrival.
        while (asking != number)
            std::this_thread::yield();
        std::this_thread::sleep_for(20ms); // now it waits
    }
    mutex.unlock();
    for (std::thread& thread : threads)
        thread.join();
    EXPECT_EQ(served, (std::vector{1, 2}));
}

TEST(FairMutex, ForgetsWhoeverGaveUp)
{
    FairMutex mutex;
    mutex.lock();
    std::thread([&] { EXPECT_FALSE(mutex.try_lock_for(1ms) || mutex.try_lock()); }).join();
    // If the attempts given up above still held a place, this thread would wait for them and the
    // join would never return.
    std::thread next([&] { const std::lock_guard lock(mutex); });
    mutex.unlock();
    next.join();
    EXPECT_TRUE(mutex.try_lock_for(1ms));
    mutex.unlock();
    EXPECT_TRUE(mutex.try_lock());
    mutex.unlock();
}

} // namespace
