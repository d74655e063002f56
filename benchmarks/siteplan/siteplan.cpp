// How many target lists a second the site plan draws on one core: 256 targets and 64 tracks a list at 1920 x 1080.
#include "siteplan/swplot.h"
#include <QApplication>
#include <QElapsedTimer>
#include <cmath>
#include <cstdio>
#include <ctime>
#include <random>

int main(int argc, char** argv)
{
    QApplication application(argc, argv);
    swplot sitePlan(nullptr, 3437);
    sitePlan.slotDistanceYMax(225);
    sitePlan.slotDistanceXMin(-150);
    sitePlan.slotDistanceXMax(150);
    sitePlan.slotChangePointSize(0.2);
    sitePlan.resize(1920, 1080);
    sitePlan.show();
    QApplication::processEvents();

    std::mt19937 random(1);
    std::uniform_real_distribution<float> across(-80, 80), along(20, 200), velocity(-10, 10);
    QList<bt_ext_track_list_t> tracks;
    for (uint32_t id = 0; id < BHT_MAX_TRACKS; ++id) {
        bt_ext_track_list_t track{};
        track.track_id = id;
        track.class_id = id % 4;
        track.x = across(random);
        track.y = along(random);
        track.vx = velocity(random);
        track.vy = velocity(random);
        tracks << track;
    }

    constexpr int Lists = 500;
    constexpr float ListsPerSecond = 50;
    QElapsedTimer clock;
    clock.start();
    const std::clock_t start = std::clock();
    for (int list = 0; list < Lists; ++list) {
        QList<bt_target_list_xy_t> targets;
        for (int i = 0; i < BHT_MAX_TARGETS; ++i) {
            bt_target_list_xy_t target{};
            target.valid = 1;
            target.x = across(random);
            target.y = along(random);
            target.vy = velocity(random);
            target.signal = 30;
            targets << target;
        }
        for (bt_ext_track_list_t& track : tracks) {
            if (std::abs(track.x) > 80) track.vx = -track.vx;
            if (track.y < 20 || track.y > 200) track.vy = -track.vy;
            track.x += track.vx / ListsPerSecond;
            track.y += track.vy / ListsPerSecond;
        }
        sitePlan.slotPlotTrackData(tracks);
        sitePlan.slotPlotTargetListXy(targets);
        QApplication::processEvents();
    }
    const double cpuSeconds = double(std::clock() - start) / CLOCKS_PER_SEC;
    std::printf("%d lists in %.2f s: %.0f a second, %.0f a second of processor time\n", Lists, clock.elapsed() / 1000.0,
                Lists * 1000.0 / clock.elapsed(), Lists / cpuSeconds);
}
