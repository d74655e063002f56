// How much of a core recording takes: ten lists a second, of 512 targets each.
#include "recording/qrecorddata.h"

#include <chrono>
#include <cstdio>
#include <ctime>
#include <thread>

int main()
{
    constexpr int Seconds = 20, ListsPerSecond = 10;
    ETHTargetList list{};
    list.nrOfTargets = ETH_MAX_TARGETS;
    recHeader_t header;
    header.productCode = 3437;
    header.frameLength = sizeof list;
    qRecordData recorder(header);

    const std::clock_t start = std::clock();
    auto next = std::chrono::steady_clock::now();
    for (int i = 0; i < Seconds * ListsPerSecond; ++i) {
        ++list.frameId;
        if (!recorder.saveFrame(&list, sizeof list)) return 1;
        std::this_thread::sleep_until(next += std::chrono::milliseconds(1000 / ListsPerSecond));
    }
    std::printf("%.3f %% of a core\n", 100.0 * (std::clock() - start) / CLOCKS_PER_SEC / Seconds);
}
