// Disks that get full.
#pragma once

#include <csignal>
#include <sched.h>
#include <string>
#include <sys/mount.h>
#include <sys/resource.h>

// Limits the size of the files that this process writes, as a full disk does.
struct FileSizeLimit
{
    explicit FileSizeLimit(rlim_t bytes)
    {
        signal(SIGXFSZ, SIG_IGN);
        getrlimit(RLIMIT_FSIZE, &before);
        const rlimit limit{bytes, before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &limit);
    }
    ~FileSizeLimit() { setrlimit(RLIMIT_FSIZE, &before); }

    rlimit before;
};

// A disk with so many bytes in place of a folder. Only this thread sees it. Takes the rights of in_own_network.
struct SmallDisk
{
    SmallDisk(std::string folder, size_t bytes)
        : folder(std::move(folder)),
          isThere(unshare(CLONE_NEWNS) == 0 && mount("", "/", "", MS_REC | MS_PRIVATE, nullptr) == 0 &&
                  mount("", this->folder.c_str(), "tmpfs", 0, ("size=" + std::to_string(bytes)).c_str()) == 0)
    {}
    ~SmallDisk()
    {
        if (isThere) umount2(folder.c_str(), MNT_DETACH);
    }

    const std::string folder;
    const bool isThere;
};
