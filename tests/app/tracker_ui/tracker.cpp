/*
 * Feeds made-up target lists to the tracker's worker and checks the tracks, targets and messages
 * it signals back. A list enters through signalPlotTargetData, and a View or a site plan takes
 * what comes out. The worker waits for the View to take each track list, and the View does so in
 * the test's thread, so results only arrive while happens() or processEvents() runs. Chain wires
 * source, worker and view directly, while other tests go through connectTracker or a whole
 * Session.
 */
#include "recording/playbackthread.h"
#include "session.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_interface.h"
#include "waiting.h"

namespace {

QList<targetList_vx> list(int cycle)
{
    QList<targetList_vx> targets;
    // Each cycle moves the argument on by 0.1, so list(39) is the scene at 3.9.
    for (const fake::Target& target : fake::movingTargets(cycle * 0.1))
        targets.append({target.signal, target.range, target.velocity, target.angle, 0, 0});
    return targets;
}

// Shows tracks as slowly as a window does.
struct View : QObject
{
    void watch(const bht_execute& worker)
    {
        // The worker's thread stands still until this lambda has run in the view's thread. The
        // sleep therefore holds up the worker too, and the members need no lock. Emitting from the
        // view's own thread would deadlock.
        connect(
            &worker, &bht_execute::signalSendTrackData, this,
            [this](const QList<bt_ext_track_list_t>& list) {
                std::this_thread::sleep_for(std::chrono::milliseconds(1));
                tracks = list;
                ++lists;
            },
            Qt::BlockingQueuedConnection);
        connect(&worker, &bht_execute::signalSendTargetListXy, this,
                [this](const QList<bt_target_list_xy_t>& list) { targets = list.size(); });
    }

    QList<bt_ext_track_list_t> tracks;
    int lists = 0;
    // -1 until the first list arrives, which tells "nothing came" from "an empty list came".
    int targets = -1;
};

// As the main window has it: the view outlives the tracker.
struct Chain
{
    Chain()
    {
        // The slot runs inside the emit, in the thread of the test, so a list has been handed over
        // when the emit returns.
        QObject::connect(&source, &playbackThread::signalPlotTargetData, &tracker.worker(),
                         &bht_execute::slotCallTracker, Qt::DirectConnection);
        view.watch(tracker.worker());
    }

    void send(int cycles)
    {
        for (int cycle = 0; cycle < cycles; ++cycle)
            emit source.signalPlotTargetData(list(cycle));
    }

    // Each list only when the tracks of the one before are shown.
    void follow(int cycles)
    {
        for (int cycle = 0; cycle < cycles; ++cycle) {
            // Read before the emit, so that the wait is for a newer list: from 4 it goes on until
            // 5. The events that happens() runs are what lets the view take it.
            const int shown = view.lists;
            emit source.signalPlotTargetData(list(cycle));
            EXPECT_TRUE(happens([&] { return view.lists > shown; }));
        }
    }

    // Members are destroyed from the last to the first, so the tracker goes while the view it may
    // be waiting for still exists. Keep this order.
    playbackThread source;
    View view;
    bht_interface tracker{3437};
};

} // namespace

TEST(Tracker, FollowsPeopleAndCars)
{
    Chain chain;
    const View& view = chain.view;
    chain.follow(40);
    int people = 0, vehicles = 0;
    for (const bt_ext_track_list_t& track : view.tracks) {
        people += track.class_id == BHT_CLASS_PEDESTRIAN;
        vehicles += track.class_id == BHT_CLASS_VEHICLE;
    }
    EXPECT_EQ(people, 3);
    EXPECT_EQ(vehicles, 2);

    chain.tracker.worker().slotResetAllTracks();
    // One list after a reset is not enough for a track to be reported, so an empty result shows
    // that the old tracks are gone. Loading the library below is checked in the same way.
    chain.follow(1);
    EXPECT_EQ(view.tracks.size(), 0);
    chain.follow(40);
    EXPECT_EQ(view.tracks.size(), 5);
    chain.tracker.slotLoadLibrary();
    chain.follow(1);
    EXPECT_EQ(view.tracks.size(), 0);
}

TEST(Tracker, SeesNothingInIgnoreZonesAfterAFreshStartToo)
{
    Chain chain;
    const bt_ignore_zone_t everything{1, 4, 0, 0, 0, 0, {{-500, -500}, {500, -500}, {500, 500}, {-500, 500}}};
    EXPECT_TRUE(chain.tracker.slotSetIgnoreZone({everything}));
    // The second round follows slotLoadLibrary() without setting the zone again, so the zone has
    // to outlive a restart.
    for (int start = 0; start < 2; ++start) {
        chain.follow(40);
        EXPECT_EQ(chain.view.tracks.size(), 0) << start;
        chain.tracker.slotLoadLibrary();
    }
    // Eleven zones are refused. The empty list after that is accepted and lifts the zone, so all
    // five tracks come back.
    EXPECT_FALSE(chain.tracker.slotSetIgnoreZone(QVector<bt_ignore_zone_t>(11, everything)));
    EXPECT_TRUE(chain.tracker.slotSetIgnoreZone({}));
    chain.follow(40);
    EXPECT_EQ(chain.view.tracks.size(), 5);
}

TEST(Tracker, DoesNotFallBehindASlowView)
{
    Chain chain;
    // No events run between these emits, so the view can't take a track list before happens()
    // starts. At most two lists are shown for forty sent, yet an age of 40 proves that none was
    // skipped in tracking.
    chain.send(40);
    EXPECT_TRUE(happens([&] { return chain.view.tracks.size() == 5; }));
    EXPECT_LE(chain.view.lists, 2);
    for (const bt_ext_track_list_t& track : chain.view.tracks)
        EXPECT_EQ(track.age, 40) << "it has seen every list";
}

TEST(Tracker, StartsAnewWithTheFirstListAfterAReset)
{
    struct Window : Hub
    {
        void slotWriteStatusbar(QString) override {}
    } window;
    swplot sitePlan(nullptr, 3437);
    View view;
    bht_interface tracker(3437);
    view.watch(tracker.worker());
    tracker.connectTracker(window, sitePlan);
    const auto send = [&](int cycles) {
        for (int cycle = 0; cycle < cycles; ++cycle)
            emit window.signalPlotTargetData(list(cycle));
    };
    // Nothing waits between the three steps, so the reset can overtake or trail lists that are
    // still pending. An age of 50 would mean the first ten still count, and less than 40 that the
    // reset took later lists with it.
    send(10);
    emit window.signalResetAllTracks();
    send(40);
    EXPECT_TRUE(happens([&] { return view.tracks.size() == 5; }));
    for (const bt_ext_track_list_t& track : view.tracks)
        EXPECT_EQ(track.age, 40);
}

TEST(Tracker, LeavesThePlanTheSensorsTargetsOfAListThatIsTooLong)
{
    struct Window : Hub
    {
        void slotWriteStatusbar(QString text) override { told = text; }
        QString told;
    } window;
    swplot sitePlan(nullptr, 3437), ofSensor(nullptr, 3437); // what the first one is to look like
    ofSensor.slotHideTargetsXY(true);
    for (swplot* plan : {&sitePlan, &ofSensor})
        plan->show();
    // Converted to an image because QImage compares by content, which QPixmap does not offer.
    const auto picture = [](const swplot& plan) {
        return plan.findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage();
    };
    View view;
    bht_interface tracker(3437);
    view.watch(tracker.worker());
    tracker.connectTracker(window, sitePlan);
    int newTracks = 0;
    QObject::connect(&sitePlan, &swplot::signalNewTrackColor, [&] { ++newTracks; });

    QList<targetList_vx> tooLong;
    // Whole lists are added until the size passes 256, so it ends above the limit by less than one
    // list, and mid(0, 256) below cuts it to exactly the limit.
    while (tooLong.size() <= 256)
        tooLong += list(0);
    for (int cycle = 0; cycle < 40; ++cycle)
        emit window.signalPlotTargetData(list(cycle));
    EXPECT_TRUE(happens([&] { return view.tracks.size() == 5; }));
    emit window.signalPlotTargetData(tooLong);
    // The reference plan gets the same targets straight from the test and no tracks, so equal
    // pictures mean that the tracked plan shows the sensor's targets and no tracks.
    ofSensor.slotPlotTargetData(tooLong);
    ofSensor.slotPlotTrackData({});
    const auto told = QString("Not tracked: %1 targets are too many!").arg(tooLong.size());
    EXPECT_TRUE(happens([&] { return window.told == told && picture(sitePlan) == picture(ofSensor); }));

    // Colours given so far don't count. If the refused list had ended the tracks, the next one
    // would bring new colours.
    newTracks = 0;
    emit window.signalPlotTargetData(list(40));
    EXPECT_TRUE(happens([&] { return picture(sitePlan) != picture(ofSensor); }));
    EXPECT_EQ(newTracks, 0) << "they go on as they were";

    emit window.signalPlotTargetData(tooLong.mid(0, 256));
    // A different message also ends the wait, so a refusal fails at the next check and not after a
    // minute.
    EXPECT_TRUE(happens([&] { return view.targets == 256 || window.told != told; }));
    EXPECT_EQ(view.targets, 256) << "just not too many";
}

TEST(Tracker, LeavesOutAListWithWrongChecksums)
{
    Chain chain;
    QList<targetList_vx> damaged = list(0);
    // The range changes after the list was built, so its checksum no longer fits.
    for (targetList_vx& target : damaged)
        target.range += 1;
    QString told;
    QObject::connect(&chain.tracker.worker(), &bht_execute::signalWriteStatusbar, &chain.view,
                     [&](const QString& text) { told = text; });
    // The empty list is valid and takes targets from -1 to 0, which marks the end of the wait. A
    // single track list by then shows that the damaged one brought none.
    for (const QList<targetList_vx>& targets : {damaged, {}})
        emit chain.source.signalPlotTargetData(targets);
    EXPECT_TRUE(happens([&] { return chain.view.targets == 0; }));
    EXPECT_EQ(chain.view.lists, 1);
    EXPECT_EQ(told, "Not tracked: wrong target list!");
}

TEST(Tracker, LeavesThePlanItsTargetsWhenTheTracksAreReset)
{
    Chain chain;
    const View& view = chain.view;
    chain.follow(40);
    bool reset = false; // the state comes last
    // True only if the view already had the empty track list when the state arrived.
    QObject::connect(&chain.tracker.worker(), &bht_execute::signalSendState, &view,
                     [&] { reset = view.tracks.isEmpty(); });
    chain.tracker.worker().slotResetAllTracks();
    EXPECT_TRUE(happens([&] { return reset; }));
    // The last list followed was that of cycle 39. A reset that also sent an empty target list
    // would leave 0 here.
    EXPECT_EQ(view.targets, list(39).size());
}

TEST(Tracker, EndsWhateverWaitsForWhom)
{
    for (int round = 0; round < 50; ++round) {
        Chain chain;
        chain.send(30);
        // Even rounds don't wait at all, as 0 < 0 is false. Odd rounds wait for the first shown
        // list, so restart and destruction meet the worker at different points, possibly while it
        // waits for the view. The test passes by coming to an end.
        while (chain.view.lists < round % 2)
            QCoreApplication::processEvents();
        chain.tracker.slotLoadLibrary();
    }
}

TEST(Tracker, IsStartedAfreshAndEndedWhileASensorSends)
{
    const uint16_t port = freePort();
    const Sensor sensor(port);
    Session window(3437, port);
    int tracks = 0;
    QObject::connect(window.findChild<swplot*>(), &swplot::signalNewTrackColor, [&] { ++tracks; });
    EXPECT_TRUE(happens([&] { return tracks > 0; }));
    for (int round = 0; round < 20; ++round) {
        window.action("actionLoad_Tracker_dll").trigger();
        QCoreApplication::processEvents();
    }
    // Only tracks that get a colour after the last restart count from here.
    tracks = 0;
    EXPECT_TRUE(happens([&] { return tracks > 0; }));
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
