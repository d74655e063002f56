// A lock that serves in the order of arrival: who calls without a pause keeps nobody out.
#pragma once

#include <condition_variable>
#include <cstdint>
#include <mutex>

class FairLock
{
public:
    void lock()
    {
        std::unique_lock guard(mutex);
        const uint64_t number = arrivals++;
        turn.wait(guard, [&] { return served == number; });
    }

    // Takes the lock only if nobody has it or waits for it.
    bool try_lock()
    {
        const std::unique_lock guard(mutex, std::try_to_lock);
        if (!guard || served != arrivals) return false;
        ++arrivals;
        return true;
    }

    void unlock()
    {
        const std::lock_guard guard(mutex);
        ++served;
        turn.notify_all();
    }

private:
    std::mutex mutex; // guards the two counts
    std::condition_variable turn;
    uint64_t arrivals = 0;
    uint64_t served = 0;
};
