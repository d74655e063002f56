// Limits the size of the files that this process writes, as a full disk does.
#pragma once

#include <csignal>
#include <sys/resource.h>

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
