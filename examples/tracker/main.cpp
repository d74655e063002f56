// Follows people and vehicles in front of a sensor: zervlan gets its target lists from the network, bht turns them into
// tracks, and this program prints the tracks until it is ended.
//
//     c++ main.cpp $(pkg-config --cflags --libs zervlan bht)
//     ./a.out 192.168.1.100
#include <algorithm>
#include <arpa/inet.h>
#include <bht.h>
#include <chrono>
#include <cstdio>
#include <thread>
#include <zervlan.h>

int main(int argc, char** argv)
{
    uint8_t ip[4] = {192, 168, 1, 100};
    unsigned port = 2050;
    if (argc > 3 || (argc > 1 && inet_pton(AF_INET, argv[1], ip) != 1) ||
        (argc > 2 && std::sscanf(argv[2], "%u", &port) != 1)) {
        std::fprintf(stderr, "usage: %s [IP address of the sensor [UDP port that it sends to]]\n", argv[0]);
        return 1;
    }
    std::setvbuf(stdout, nullptr, _IOLBF, BUFSIZ); // each line at once, also into a pipe

    // Tell the tracker which sensor it works for, and how that is mounted.
    if (bht_init_tracker(0.1f)) { // a target list every 0.1 s
        std::puts("Can't initialize tracker handle.");
        return 1;
    }
    if (bht_set_default_values(3437)) {
        std::puts("Can't set default values.");
        return 1;
    }
    if (bht_set_installation_height(3)) {
        std::puts("Can't set installation height.");
        return 1;
    }
    if (bht_set_installation_angle(0)) {
        std::puts("Can't set installation angle.");
        return 1;
    }

    float version;
    if (ETH_getApiVersion(&version)) {
        std::puts("ETH_getApiVersion failed");
        return 1;
    }
    std::printf("ETH_getApiVersion - %g\n", version);

    ETHHandle* sensor;
    if (ETH_initSystem(&sensor, ip[0], ip[1], ip[2], ip[3], port)) {
        std::puts("ETH_initSystem - failed");
        return 1;
    }
    std::puts("ETH_initSystem - successful");

    for (;;) {
        static ETHTargetList list;
        const bool fetched = ETH_getTargetList(sensor, &list) == ETH_OK;
        if (!fetched) std::puts("ETH_getTargetList - failed");
        std::this_thread::sleep_for(std::chrono::milliseconds(50));
        if (!fetched || list.status == ETH_LIST_REPEATED) continue;

        if (list.status == ETH_LIST_NEW)
            std::printf("ETH_getTargetList - successful;  Nr. of Targets:  %u\n", list.nrOfTargets);
        else
            std::puts("ETH_getTargetList - failed"); // full, or without a number; its targets are good

        bt_target_list_rv_t targets[BHT_MAX_TARGETS] = {};
        const uint16_t count = std::min<uint16_t>(list.nrOfTargets, BHT_MAX_TARGETS);
        for (int i = 0; i < count; ++i) {
            const ETHTarget& target = list.targets[i];
            targets[i] = {target.signal, target.range, target.velocity, target.angle, {target.word4, target.word5}};
        }
        if (bht_execute_tracker(targets, count)) {
            std::puts("Can't execute tracker.");
            return -1;
        }

        bt_ext_track_list_t tracks[BHT_MAX_TRACKS];
        uint16_t trackCount;
        if (bht_receive_track_list(tracks, &trackCount)) {
            std::puts("Can't get tracker list.");
            return -1;
        }
        if (trackCount == 0) continue;

        std::printf("Number of active tracks: %i\n", trackCount);
        for (int i = 0; i < trackCount; ++i) {
            const bt_ext_track_list_t& track = tracks[i];
            std::printf("Track ID: %i - Pos X: %f - Pos Y: %f - Vel X: %f - Vel Y: %f - Dir X: %f - Dir Y: %f - "
                        "Quality: %f \n",
                        track.track_id, track.x, track.y, track.vx, track.vy, track.direction_x, track.direction_y,
                        track.quality);
        }
        std::puts("----------------------------------------------");
    }
}
