// A file server on which its user has no room left: it takes all the data, and says so only when they must be on its
// disk. For one source file of a program, as it takes the place of a system call.
#pragma once

#include <cerrno>
#include <unistd.h>

struct LateDisk
{
    LateDisk() { isFull = true; }
    ~LateDisk() { isFull = false; }

    static inline bool isFull = false;
};

extern "C" int fdatasync(int file)
{
    if (!LateDisk::isFull) return fsync(file);
    errno = EDQUOT;
    return -1;
}
