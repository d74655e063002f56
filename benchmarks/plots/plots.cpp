// How many target lists a second the plot page draws on one core: 512 targets of the sensor and as many of the tracker,
// with 64 tracks, at 1920 x 1080.
#include "plots/plotter.h"
#include <QApplication>
#include <QElapsedTimer>
#include <cstdio>
#include <ctime>
#include <random>

int main(int argc, char** argv)
{
    QApplication application(argc, argv);
    plotter page(nullptr, 3437);
    page.slotDistanceYMax(225);
    page.slotDistanceXMin(-150);
    page.slotDistanceXMax(150);
    page.slotChangePointSize(0.2);
    page.resize(1920, 1080);
    page.show();
    QApplication::processEvents();

    std::mt19937 random(1);
    std::uniform_real_distribution<float> across(-80, 80), along(20, 160), velocity(-4, 4), signal(-50, 70);
    constexpr int Targets = 512;
    constexpr int Lists = 250;
    QElapsedTimer clock;
    clock.start();
    const std::clock_t start = std::clock();
    for (int list = 0; list < Lists; ++list) {
        QList<targetList_vx> targets;
        QList<bt_target_list_xy_t> targetsXy;
        for (int i = 0; i < Targets; ++i) {
            targets << targetList_vx{signal(random), along(random), velocity(random), across(random) / 2, 0, 0};
            bt_target_list_xy_t target{};
            target.signal = signal(random);
            target.radial_velocity = velocity(random);
            target.x = across(random);
            target.y = along(random);
            targetsXy << target;
        }
        QList<bt_ext_track_list_t> tracks;
        for (uint32_t id = 0; id < BHT_MAX_TRACKS; ++id) {
            bt_ext_track_list_t track{};
            track.track_id = id;
            track.x = -80 + id * 2.5f;
            track.y = 20 + list * 0.5f;
            tracks << track;
        }
        page.slotPlotTargetData(targets);
        page.slotPlotTargetXyData(targetsXy);
        page.slotPlotTrackData(tracks);
        QApplication::processEvents();
    }
    const double cpuSeconds = double(std::clock() - start) / CLOCKS_PER_SEC;
    std::printf("%d lists in %.2f s: %.0f a second, %.0f a second of processor time\n", Lists, clock.elapsed() / 1000.0,
                Lists * 1000.0 / clock.elapsed(), Lists / cpuSeconds);
}
