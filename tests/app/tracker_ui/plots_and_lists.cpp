/*
 * Feeds a tracker with lists of moving targets and checks that its tables, plots and histories
 * tell the same story. The fixture opens the windows, sends one list at a time and waits until the
 * resulting state has arrived before a test reads anything. Tests read cells by column title and
 * points by graph name, then compare them across windows. Some tests work without windows, on the
 * history and the view that the windows share. At the end the tracker's memory is refused, to see
 * that the interface gets by without it.
 */
#include "plots/plottingwidget.h"
#include "scene.h"
#include "tracker_ui/bht_debugging.h"
#include "tracker_ui/bht_historyplot.h"
#include "tracker_ui/bht_infotargetlist.h"
#include "tracker_ui/bht_infotracklist.h"
#include "tracker_ui/bht_interface.h"
#include "tracker_ui/bht_plot.h"
#include "windows.h"

#include <QCheckBox>
#include <QCommandLinkButton>
#include <QKeyEvent>
#include <QMessageBox>
#include <QScreen>
#include <QTableView>
#include <cmath>
#include <new>

namespace {

// Makes the operator new for std::nothrow below return null. Ordinary allocations do not look at
// it, so Qt and the test itself keep working meanwhile.
bool memoryIsFull = false;

// A tracker at work, with all its windows open.
class TrackerWindowsTest : public testing::Test
{
protected:
    TrackerWindowsTest()
    {
        // The plot is given as the receiver, so the counting runs in its thread and the tests can
        // read the counters without a lock.
        QObject::connect(&tracker.worker(), &bht_execute::signalSendState, &plot, [this](const TrackerStatePtr& state) {
            ++(state->context.target_count ? shown : shownEmpty);
        });
        // The buttons of this window open the others, so each of them is clicked once.
        tracker.showDebuggingWindow();
        for (QWidget* window : QApplication::topLevelWidgets())
            for (QCommandLinkButton* button : window->findChildren<QCommandLinkButton*>())
                if (window->objectName() == "bht_debugging") button->click();
    }

    // Sends further lists, 0.1 s apart. The number of the list is kept between calls, so the
    // targets move on smoothly: after show(40) a show(1) continues at 4.0 s.
    void show(int lists)
    {
        for (; lists > 0; --lists, ++list) {
            QList<targetList_vx> targets;
            for (const fake::Target& target : fake::movingTargets(list * 0.1))
                targets.append({target.signal, target.range, target.velocity, target.angle, 0, 0});
            // Noted before the call, as the answer may come at any time after it. Waiting for each
            // list keeps the states in step with the tests.
            const int before = shown;
            tracker.worker().slotCallTracker(targets);
            ASSERT_TRUE(happens([&] { return shown > before; }));
        }
    }

    static QTableView& table(QWidget& window) { return *window.findChild<QTableView*>(); }
    // Looks the column up by its title, so the tests do not depend on the order of the columns.
    static QString cell(QWidget& window, int row, const char* column)
    {
        const QAbstractItemModel& model = *table(window).model();
        for (int i = 0; i < model.columnCount(); ++i)
            if (model.headerData(i, Qt::Horizontal) == column) return model.index(row, i).data().toString();
        ADD_FAILURE() << "no column " << column;
        return {};
    }
    static void choose(QWidget& window, int row)
    {
        table(window).setCurrentIndex(table(window).model()->index(row, 3));
    }
    // Is -1 while nothing is chosen.
    static int chosenRow(QWidget& window) { return table(window).currentIndex().row(); }

    // The points of one graph in the upper left plot. Nothing is drawn under that name if the
    // result is empty.
    static QVector<QPointF> points(QWidget& window, const QString& graph)
    {
        QVector<double> x, y;
        window.findChild<plottingWidget*>()->getGraphData(1, 1, graph, &x, &y);
        QVector<QPointF> points;
        for (int i = 0; i < x.size(); ++i)
            points << QPointF(x[i], y[i]);
        return points;
    }

    // Stands first, because it makes the windows that the references below look up, and they last
    // as long as it does.
    bht_interface tracker{3437};
    bht_infoTrackList& tracks = *topLevel<bht_infoTrackList>();
    bht_infoTargetList& targets = *topLevel<bht_infoTargetList>();
    bht_plot& plot = *topLevel<bht_plot>();
    bht_historyPlot& history = *topLevel<bht_historyPlot>();
    int shown = 0; // states with targets, and without, as at the start
    int shownEmpty = 0;
    int list = 0;
};

} // namespace

TEST_F(TrackerWindowsTest, FollowTheChosenTrack)
{
    show(40);
    // Makes sure that there are at least five tracks, so that following one of them means
    // something.
    ASSERT_NE(cell(tracks, 4, "ID"), "");
    choose(tracks, 1);
    const QString id = cell(tracks, 1, "ID");
    for (const char* value : {"Track Pos Y", "Target Pos Y"})
        history.findChild<QCheckBox*>(value)->click();

    int age = cell(tracks, 1, "Age").toInt();
    for (int i = 0; i < 20; ++i) {
        show(1);
        // Asked anew after each list, because the track may move to another row. The ID has to
        // stay the same and the age to grow by one.
        const int row = chosenRow(tracks);
        ASSERT_EQ(cell(tracks, row, "ID"), id);
        EXPECT_EQ(cell(tracks, row, "Age").toInt(), ++age);
        const QVector<QPointF> place = points(plot, id);
        ASSERT_EQ(place.size(), 1);
        EXPECT_EQ(points(plot, " Track Mark"), place);
        EXPECT_NEAR(place[0].x(), cell(tracks, row, "Pos X [m]").toDouble(), 0.01);
    }

    const QVector<QPointF> track = points(history, "Track Pos Y" + id), target = points(history, "Target Pos Y" + id);
    ASSERT_EQ(track.size(), age - 1) << "from the second cycle on";
    // The tracker may miss the target in some cycles. The track has age - 1 points and the target
    // at least age - 4, so up to three may be lacking.
    ASSERT_GT(target.size(), age - 5);
    // The curves count in cycles and begin with 2, so the track's point for cycle x has the index
    // x - 2. This pairs them even where target points are missing.
    for (const QPointF& point : target)
        EXPECT_NEAR(track[static_cast<int>(point.x()) - 2].y(), point.y(), 1) << point.x();
}

TEST_F(TrackerWindowsTest, LeaveTheChoiceToTheUser)
{
    show(40);
    history.findChild<QCheckBox*>("Track Pos Y")->click();
    const auto title = [&] {
        QString title;
        history.findChild<plottingWidget*>()->getTitleOfSubplot(1, 1, &title);
        return title;
    };
    const auto focus = [](QWidget& window) {
        window.activateWindow();
        EXPECT_TRUE(happens([&] { return window.isActiveWindow(); }));
        // Gives the focus away first, so that the table really receives it again. Reaching a table
        // with the Tab key must not choose a row by itself.
        table(window).clearFocus();
        table(window).setFocus(Qt::TabFocusReason);
        EXPECT_TRUE(table(window).hasFocus());
    };
    focus(targets);
    focus(tracks);
    EXPECT_EQ(title(), "No track is chosen in the Track List");
    EXPECT_TRUE(points(plot, " Track Mark").isEmpty() && points(plot, " Target Mark").isEmpty());

    QKeyEvent down(QEvent::KeyPress, Qt::Key_Down, Qt::NoModifier);
    // The first key is a choice, and the history then shows the track's past at once, not only
    // from now on.
    QApplication::sendEvent(&table(tracks), &down);
    const QString id = cell(tracks, chosenRow(tracks), "ID");
    EXPECT_EQ(title(), "Track " + id);
    EXPECT_FALSE(points(history, "Track Pos Y" + id).isEmpty());
    focus(targets);
    EXPECT_TRUE(points(plot, " Target Mark").isEmpty());

    // The chosen track is gone with the others. New tracks must not inherit the choice, even when
    // their table gets the focus again.
    tracker.worker().slotResetAllTracks();
    show(10);
    focus(targets);
    focus(tracks);
    EXPECT_EQ(title(), "No track is chosen in the Track List");
}

TEST_F(TrackerWindowsTest, FollowTheChosenTarget)
{
    show(20);
    // Passes over targets without a track, since there is nothing by which the next list could
    // recognise them.
    int row = 3;
    while (cell(targets, row, "Track ID") == "-1")
        ++row;
    choose(targets, row);
    const QString track = cell(targets, row, "Track ID");
    for (int i = 0; i < 20; ++i) {
        show(1);
        // The chosen target is found again through its track, whatever row it has in the new list.
        row = chosenRow(targets);
        ASSERT_EQ(cell(targets, row, "Track ID"), track);
        const QVector<QPointF> mark = points(plot, " Target Mark");
        ASSERT_EQ(mark.size(), 1);
        EXPECT_NEAR(mark[0].y(), cell(targets, row, "Pos Y [m]").toDouble(), 0.01);
    }
}

TEST_F(TrackerWindowsTest, StartAnewWithTheTracks)
{
    show(40);
    choose(tracks, 0);
    history.findChild<QCheckBox*>("Track Pos Y")->click();
    // The reset is answered by a state without targets, which show() does not count. So this waits
    // on the other counter.
    const int before = shownEmpty;
    tracker.worker().slotResetAllTracks();
    ASSERT_TRUE(happens([&] { return shownEmpty > before; }));
    EXPECT_EQ(cell(tracks, 0, "ID"), "");
    EXPECT_EQ(chosenRow(tracks), -1);
    EXPECT_TRUE(points(plot, "0").isEmpty());
    EXPECT_TRUE(points(history, "Track Pos Y0").isEmpty());
    // The numbers begin at 0 again. The new track 0 must not continue the line of the old one, and
    // has none itself until it is confirmed.
    show(10);
    EXPECT_EQ(points(plot, "0 Line").size(), 0) << "not confirmed yet";
}

TEST_F(TrackerWindowsTest, MissNothingWhileTheyAreClosed)
{
    for (TrackerWindow* window : std::initializer_list<TrackerWindow*>{&plot, &history, &tracks})
        window->hide();
    show(60);
    tracks.show();
    // Chosen while plot and history are still closed, so both have to catch up with the choice as
    // well as with the 60 lists.
    choose(tracks, 0);
    history.findChild<QCheckBox*>("Track Assignments")->click();
    history.show();
    plot.show();
    const QString id = cell(tracks, 0, "ID");
    // One point for each cycle from the second on, as if the window had been open all the time.
    EXPECT_EQ(points(history, "Track Assignments" + id).size(), cell(tracks, 0, "Age").toInt() - 1);
    EXPECT_GT(points(plot, id + " Line").size(), 5);
}

TEST_F(TrackerWindowsTest, OpenNoLargerThanTheScreen)
{
    const QSize size = plot.frameGeometry().size();
    // boundedTo() takes the smaller width and height of the two, so the size equals the result
    // only if neither is larger than the screen has free.
    EXPECT_EQ(size, size.boundedTo(plot.screen()->availableSize()));
}

TEST_F(TrackerWindowsTest, ComeBackByTheirButtonsWhenTheyAreMinimised)
{
    auto* button = topLevel<bht_debugging>()->findChild<QCommandLinkButton*>("commandLinkButton_XYPlot");
    for (const Qt::WindowStates state : {Qt::WindowNoState, Qt::WindowMaximized}) {
        plot.setWindowState(state);
        // The flag is added to the former state. The button has to take just this flag away, so
        // that a maximised window comes back maximised.
        plot.setWindowState(state | Qt::WindowMinimized);
        button->click();
        EXPECT_EQ(plot.windowState(), state);
    }
}

TEST_F(TrackerWindowsTest, ShowIgnoreZonesAtOnce)
{
    show(1);
    const QImage before = plot.grab().toImage();
    const int states = shown;
    tracker.slotSetIgnoreZone({{1, 3, 0, 0, 0, 0, {{-50, 50}, {50, 50}, {0, 100}}}});
    // No list is sent in between. The zones themselves have to cause a new state that still has
    // the targets of the last list.
    ASSERT_TRUE(happens([&] { return shown > states; }));
    EXPECT_NE(plot.grab().toImage(), before);
}

TEST(TrackHistory, KeepsHalfAnHourOfATrackUntilItEnds)
{
    const auto context = std::make_unique<bt_handle_t>();
    TrackHistory history;
    context->track_slots[0].state = BT_TRACK_RUNNING;
    // The first cycle gives no point, so 20002 cycles make 20001. At 0.1 s each these are about 33
    // minutes.
    for (int cycle = 0; cycle < 20002; ++cycle)
        history.add(*context);
    EXPECT_EQ(history.curve(0, 0).x.size(), 20001);
    // A free slot means that the track has ended, and its curve must not run on into the next
    // track of that slot.
    context->track_slots[0].state = BT_TRACK_FREE;
    history.add(*context);
    EXPECT_EQ(history.curve(0, 0).x.size(), 0);
}

TEST(TrackColors, ComeFromThePoolAsLongAsTheyLast)
{
    const TrackHistory history;
    TrackerView view(history);
    QSet<QRgb> pool;
    // Ten rounds with twelve new tracks each, numbered 0 to 11, then 12 to 23 and so on. The view
    // has to notice by itself that the former ones are missing and take their colours back;
    // otherwise the pool would run out.
    for (uint32_t round = 0; round < 10; ++round) {
        // None of the tracks before is there any more, and nobody was shown how they ended.
        auto state = std::make_shared<TrackerState>();
        QSet<QRgb> colors;
        for (uint32_t i = 0; i < 12; ++i) {
            bt_track_slot_t& track = state->context.track_slots[i];
            track.state = BT_TRACK_RUNNING;
            track.confirmed = 1;
            track.track_id = round * 12 + i;
        }
        view.follow(state);
        for (uint32_t i = 0; i < 12; ++i)
            colors.insert(view.colorOf(round * 12 + i).rgb());
        // Within a round no two tracks share a colour.
        EXPECT_EQ(colors.size(), 12);
        if (round == 0) pool = colors;
        EXPECT_EQ(colors, pool) << round;
    }
}

TEST(TrackerMarks, DoNotGoOverToWhoeverComesNext)
{
    const TrackHistory history;
    TrackerView view(history);
    // Makes a state by hand: the tracks take the slots in the given order, and the view follows it
    // as if it came from the tracker.
    const auto list = [&](std::vector<uint32_t> tracks, std::vector<bt_target_list_xy_t> targets) {
        auto state = std::make_shared<TrackerState>();
        for (size_t i = 0; i < tracks.size(); ++i) {
            state->context.track_slots[i].state = BT_TRACK_RUNNING;
            state->context.track_slots[i].track_id = tracks[i];
        }
        std::copy(targets.begin(), targets.end(), state->context.targets);
        state->context.target_count = static_cast<uint16_t>(targets.size());
        view.follow(state);
    };
    bt_target_list_xy_t car{}, next{};
    car.track_id = 7;
    next.track_slot = 1;
    next.track_id = 8;
    next.y = car.y + 1;

    list({7, 8}, {});
    bht_infoTrackList tracks(view);
    tracks.show();
    // Row 1 belongs to track 8, and choosing it in the table marks the track in the shared view.
    tracks.findChild<QTableView*>()->selectRow(1);
    EXPECT_EQ(view.markedTrack(), 8u);

    // Track 7 ends and track 0 takes its slot, while the target at index 0 now belongs to track 8,
    // one metre away. If it follows directly it may be the same target, so the mark stays. After a
    // list without targets nothing connects the two, and the mark goes.
    for (const bool leaves : {false, true}) {
        list({7, 8}, {car});
        view.slotSetMarkedTarget(0);
        view.slotSetMarkedTrack(7);
        if (leaves) list({7, 8}, {});
        list({0, 8}, {next});
        EXPECT_EQ(view.markedTarget(), leaves ? -1 : 0) << "the same one may get another track";
        // The mark belongs to number 7 and not to its slot, so track 0 must not get it.
        EXPECT_FALSE(view.markedTrack());
    }
}

// ---- Without memory ----

void* operator new(size_t size, const std::nothrow_t&) noexcept { return memoryIsFull ? nullptr : operator new(size); }

TEST(TrackerWindows, AreNotThereWithoutATracker)
{
    int messages = 0;
    // Prepared beforehand, because the message appears while the interface is being built and
    // would wait there for an answer.
    whenShown<QMessageBox>([&](QMessageBox* message) {
        ++messages;
        message->accept();
    });
    memoryIsFull = true;
    bht_interface tracker(3437);
    // Set back at once, so that the checks and the later tests have memory again.
    memoryIsFull = false;
    EXPECT_EQ(messages, 1);
    EXPECT_FALSE(tracker.hasWindows());
    // These calls have no tracker to work with. They must return without doing anything, and no
    // window may appear.
    tracker.showDebuggingWindow();
    tracker.worker().slotResetAllTracks();
    tracker.worker().slotCallTracker({});
    EXPECT_EQ(topLevel<bht_plot>(), nullptr);
}
