// What tests need from the computer: time, free UDP ports, and what the process holds.
#pragma once

#include <chrono>
#include <dirent.h>
#include <malloc.h>
#include <netinet/in.h>
#include <string>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

// Calls poll until it gives true, for a minute at most. What it gave in the end.
template <typename Poll> bool comes(Poll poll)
{
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(60);
    while (!poll()) {
        if (std::chrono::steady_clock::now() > end) return false;
        std::this_thread::yield();
    }
    return true;
}

// A UDP socket on this port of all addresses, or -1.
inline int takePort(uint16_t port)
{
    const int socket = ::socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
    sockaddr_in all{};
    all.sin_family = AF_INET;
    all.sin_port = htons(port);
    if (bind(socket, reinterpret_cast<const sockaddr*>(&all), sizeof all) == 0) return socket;
    close(socket);
    return -1;
}

// Below those that the system gives out by itself. The first of sixteen stays taken until the program ends: others that
// run side by side go on behind them.
inline uint16_t freePort()
{
    const auto port = [](unsigned number) { return static_cast<uint16_t>(20000 + number % 12000); };
    static unsigned next = [=] {
        unsigned first = static_cast<unsigned>(getpid()) * 16;
        while (takePort(port(first)) < 0)
            first += 16;
        return first;
    }();
    for (;;) {
        const int socket = takePort(port(++next));
        if (socket < 0) continue;
        close(socket);
        return port(next);
    }
}

// What the process holds.
struct Holdings
{
    size_t threads, descriptors, bytes;
};

extern "C" __attribute__((weak)) size_t __sanitizer_get_current_allocated_bytes();

inline Holdings holdings()
{
    const auto entries = [](const char* folder) {
        DIR* directory = opendir(folder);
        size_t count = 0;
        while (readdir(directory))
            ++count;
        closedir(directory);
        return count;
    };
    const struct mallinfo2 heap = mallinfo2();
    return {entries("/proc/self/task"), entries("/proc/self/fd"),
            __sanitizer_get_current_allocated_bytes ? __sanitizer_get_current_allocated_bytes()
                                                    : heap.uordblks + heap.hblkhd};
}
