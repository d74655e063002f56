#pragma once

#include <boost/intrusive/list.hpp>
#include <chrono>
#include <condition_variable>
#include <mutex>

// Serves in order of arrival, so that a thread that calls without a pause keeps nobody out.
class FairMutex
{
public:
    void lock()
    {
        while (!try_lock_for(std::chrono::hours(1))) {
        }
    }

    bool try_lock_for(std::chrono::milliseconds timeout)
    {
        std::unique_lock lock(mutex);
        if (!held) return held = true;
        Waiting self;
        queue.push_back(self);
        if (!served.wait_for(lock, timeout, [&] { return self.isServed; })) queue.erase(queue.iterator_to(self));
        return self.isServed;
    }

    // Never waits, not even in a child made by fork, which may find the lock taken for good.
    bool try_lock()
    {
        const std::unique_lock lock(mutex, std::try_to_lock);
        if (!lock || held) return false;
        return held = true;
    }

    void unlock()
    {
        std::lock_guard lock(mutex);
        held = !queue.empty();
        if (!held) return;
        queue.front().isServed = true;
        queue.pop_front();
        served.notify_all();
    }

private:
    struct Waiting : boost::intrusive::list_base_hook<>
    {
        bool isServed = false;
    };

    std::mutex mutex;
    std::condition_variable served;
    boost::intrusive::list<Waiting> queue;
    bool held = false;
};
