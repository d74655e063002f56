/*
 * Sends made-up target lists through the main window and watches what the site plan makes of them.
 * Each walk() moves two people one step and waits until the plan has drawn, so the lists are
 * handled one at a time. One test follows an alarm zone as somebody crosses it, the other an
 * ignore zone that was saved and loaded again.
 */
#include "scene.h"
#include "shell/mainwindow.h"
#include "siteplan/swplot.h"
#include "windows.h"

#include <QAction>
#include <cmath>

namespace {

constexpr float Step = 0.12f; // m from one target list to the next

// Angles are positive to the left, hence the minus; 57.29578 turns radians into degrees. (3, 30)
// becomes about 30.15 m at -5.7 degrees.
fake::Target walkerAt(float x, float y, float speed)
{
    return fake::targetAt(std::hypot(x, y), -std::atan2(x, y) * 57.29578f, speed, 3);
}

// Somebody comes straight towards the sensor, from 30 m; somebody else walks far to the left.
struct Site : MainWindow
{
    Site() : MainWindow(nullptr, 3437)
    {
        connect(view, &swplot::signalSetReadyForNextFrameFlag, [this] { ++drawn; });
        connect(view, &swplot::signalNewTrackColor, [this] { ++tracks; });
    }

    void walk()
    {
        distance -= Step;
        QList<targetList_vx> list;
        // Ten steps a second, so the reported speed of 1.2 m/s fits a movement of 0.12 m between
        // lists.
        for (const fake::Target& target : {walkerAt(3, distance, 10 * Step), walkerAt(-20, 10 + distance, 10 * Step)})
            list.append({target.signal, target.range, target.velocity, target.angle, 0, 0});
        const int before = drawn;
        emit signalPlotTargetData(list);
        EXPECT_TRUE(happens([&] { return drawn > before; }));
    }

    // A zone from x1, y1 to x2, y2, in metres before the sensor.
    void addZone(edit_mode_t kind, double x1, double y1, double x2, double y2)
    {
        view->slotSetEditMode(kind); // from now on the sensor keeps its place
        view->addZone(kind);
        // A reference into the plan, so setting the points below changes the zone itself.
        SiteZone& zone = *view->plan.zones(kind)[0];
        const QPointF corners[] = {{x1, y1}, {x2, y1}, {x2, y2}, {x1, y2}};
        for (int i = 0; i < 4; ++i) {
            const QPointF place = view->plan.toPlan(corners[i]);
            zone.point[i] = {float(place.x()), float(place.y())};
        }
    }

    // Set after the base class has built its widgets and before the constructor body connects to
    // it.
    swplot* const view = findChild<swplot*>();
    float distance = 30;
    int drawn = 0, tracks = 0;
};

} // namespace

TEST(Walker, TurnsAZoneRedOnlyWhileInside)
{
    Site site;
    site.addZone(EditAlarmZones, 0, 15, 6, 20);
    // A reference, so it follows the alarm as the lists come in.
    const bool& red = site.view->plan.alarmZones[0].alarmActive;
    while (site.distance > 8) {
        site.walk();
        // Within 1 m of a border either state is accepted, as the tracked position may differ a
        // little from the true one.
        const bool atTheBorder = std::abs(site.distance - 20) < 1 || std::abs(site.distance - 15) < 1;
        EXPECT_TRUE(atTheBorder || red == (15 < site.distance && site.distance < 20)) << site.distance;
    }
    EXPECT_EQ(site.tracks, 2);
}

TEST(Walker, IsNoTrackInAnIgnoreZoneOfALoadedPlan)
{
    const QTemporaryDir folder;
    Site site;
    // Covers the whole path at x = 3, from 30 m down to 8 m, but not the other person, who stays
    // at x = -20.
    site.addZone(EditIgnoreZones, 0, 0, 6, 40);
    for (const char* action : {"Save_Kavalo_Configuration_to_File", "Load_Kavalo_Configuration_from_File"}) {
        chooseFile(folder.filePath("site.kaf"));
        site.findChild<QAction*>(QString("action") + action)->trigger();
    }
    while (site.distance > 8)
        site.walk();
    EXPECT_EQ(site.tracks, 1) << "somebody else";
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
