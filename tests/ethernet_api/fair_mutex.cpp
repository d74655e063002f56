#include "link/fairmutex.h"

#include <atomic>
#include <gtest/gtest.h>
#include <thread>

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
        servedNext += turns - before <= 1;
    }
    running = false;
    withoutAPause.join();
    EXPECT_GT(servedNext, 10) << "not all: on a busy machine it can take a while to ask";
}

TEST(FairMutex, ForgetsWhoeverGaveUp)
{
    FairMutex mutex;
    mutex.lock();
    std::thread([&] { EXPECT_FALSE(mutex.try_lock_for(1ms) || mutex.try_lock()); }).join();
    std::thread next([&] { const std::lock_guard lock(mutex); });
    mutex.unlock();
    next.join();
    EXPECT_TRUE(mutex.try_lock_for(1ms));
    mutex.unlock();
    EXPECT_TRUE(mutex.try_lock());
    mutex.unlock();
}

} // namespace
