#pragma once

#include "bht_tracker.h"

#include <mutex>

// The tracker with its lock: it takes calls from one thread at a time.
class SharedTracker
{
public:
    // Runs work(tracker). It must not wait for another thread.
    template <class Work> auto use(Work work)
    {
        const std::lock_guard lock(mutex);
        return work(tracker);
    }

private:
    std::mutex mutex;
    bht_tracker tracker;
};
