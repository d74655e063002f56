/*
 * Passes bytes between threads through storage of fixed size. Putting, getting and waiting hold
 * the mutex while they touch the ring; a reader waits until there are bytes or an event, then
 * fetches them with getBuffer. Record borders are not kept, so writer and reader must agree on
 * lengths.
 */
#include "zervlan.h"

#include <algorithm>
#include <condition_variable>
#include <mutex>
#include <utility>
#include <vector>

struct bRingBuffer::Ring
{
    explicit Ring(unsigned int size) : bytes(size) {}

    // Both copy in up to two pieces, the second one from the start of the storage.
    void write(const unsigned char* data, size_t length)
    {
        // With 10 bytes of storage, readPos 6 and fillLevel 3, writing starts at 9; 4 bytes go to
        // 9, 0, 1 and 2. The maximum avoids a division by zero when the storage has no bytes.
        const size_t writePos = (readPos + fillLevel) % std::max<size_t>(bytes.size(), 1);
        const size_t first = std::min(length, bytes.size() - writePos);
        std::copy_n(data, first, bytes.begin() + writePos);
        std::copy_n(data + first, length - first, bytes.begin());
        fillLevel += length;
    }

    void read(unsigned char* destination, size_t length)
    {
        const size_t first = std::min(length, bytes.size() - readPos);
        std::copy_n(bytes.begin() + readPos, first, destination);
        std::copy_n(bytes.begin(), length - first, destination + first);
        // Only reached with data in the ring, so the size is not 0.
        readPos = (readPos + length) % bytes.size();
        fillLevel -= length;
    }

    // Whether a wait may end. An event without data ends one wait only.
    bool takeSignal() { return fillLevel != 0 || std::exchange(event, false); }

    std::mutex mutex;
    std::condition_variable signalled;
    std::vector<unsigned char> bytes;
    size_t readPos = 0;
    size_t fillLevel = 0;
    bool event = false;
};

bRingBuffer::bRingBuffer(unsigned int size) : ring(std::make_unique<Ring>(size)) {}

bRingBuffer::~bRingBuffer() = default;

int bRingBuffer::putBuffer(const void* data, unsigned int* length)
{
    {
        std::lock_guard lock(ring->mutex);
        // All or nothing: a part of a record would put the reader out of step.
        if (!data || *length > ring->bytes.size() - ring->fillLevel) {
            *length = 0;
            return -1;
        }
        ring->write(static_cast<const unsigned char*>(data), *length);
    }
    ring->signalled.notify_one();
    return 0;
}

int bRingBuffer::getBuffer(void* destination, unsigned int* length, bool all)
{
    std::lock_guard lock(ring->mutex);
    if (ring->fillLevel == 0 || (!all && *length > ring->bytes.size())) {
        *length = 0;
        return -1;
    }
    // With all, *length is not a limit: destination must have room for the whole fill level.
    const size_t taken = all ? ring->fillLevel : std::min<size_t>(*length, ring->fillLevel);
    ring->read(static_cast<unsigned char*>(destination), taken);
    *length = static_cast<unsigned int>(taken);
    return 0;
}

uint64_t bRingBuffer::getFillLevel()
{
    std::lock_guard lock(ring->mutex);
    return ring->fillLevel;
}

void bRingBuffer::cleanRingBuffer()
{
    std::lock_guard lock(ring->mutex);
    ring->fillLevel = 0;
}

void bRingBuffer::waitForDataToRead()
{
    std::unique_lock lock(ring->mutex);
    // The condition is tested before sleeping, so data or an event from before this call is not
    // missed.
    ring->signalled.wait(lock, [this] { return ring->takeSignal(); });
}

int bRingBuffer::waitForDataToReadTimeOut(int)
{
    std::lock_guard lock(ring->mutex);
    return ring->takeSignal() ? 1 : 0;
}

void bRingBuffer::setValidDataEvent()
{
    // Notified under the lock: whoever it wakes may destroy the ring.
    std::lock_guard lock(ring->mutex);
    ring->event = true;
    ring->signalled.notify_one();
}
