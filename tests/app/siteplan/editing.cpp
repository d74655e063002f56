/*
 * Drives a SitePlan with made mouse events, wheel turns and track lists, then looks at its plan,
 * its colours and the pictures it saves. Mouse places are in window pixels, which are plan pixels
 * times the zoom, so tests at another zoom than 1 convert between them. For saved pictures the
 * screen is replaced: QScreen::grabWindow is defined here and lets paintWindows draw what the
 * screen shows. A test that sets paintWindows has to set it back, since the tests after it share
 * it. Pictures are at least ten seconds apart, so these tests wait in real time.
 */
#include "shownplan.h"

#include <QScreen>
#include <QTransform>

namespace {

// Wider than the windows in these tests, so that the width of a saved picture tells whether it
// shows the screen or the window alone.
constexpr int ScreenWidth = 3840;
std::function<void(QPainter&)> paintWindows = [](QPainter&) {}; // as on a Wayland desktop, where no program sees them

} // namespace

// Takes the place of Qt's own function in this program, so that the tests don't depend on a real
// desktop. The arguments are ignored and the whole screen comes back, black where paintWindows
// draws nothing.
QPixmap QScreen::grabWindow(WId, int, int, int, int)
{
    QPixmap screen(ScreenWidth, 2160);
    screen.fill(Qt::black);
    QPainter painter(&screen);
    paintWindows(painter);
    return screen;
}

namespace {

// Waits 10.1 seconds, a little more than the least time between two pictures, by giving happens a
// condition that only the clock fulfils.
void waitForNextPicture()
{
    QElapsedTimer timer;
    timer.start();
    happens([&] { return timer.elapsed() > 10100; });
}

QPointF corner(const SiteZone& zone, int index) { return zone.corners().at(index); }

void expectNear(QPointF place, QPointF expected, const char* what)
{
    EXPECT_NEAR(place.x(), expected.x(), 0.01) << what;
    EXPECT_NEAR(place.y(), expected.y(), 0.01) << what;
}

} // namespace

TEST(SitePlanMouse, MovesWhatItHolds)
{
    SitePlan view;
    sw_siteplan_t& plan = view.plan;
    plan.zoomFactor = 2;

    view.slotSetEditMode(EditReferenceLength);
    plan.referenceLength = 20;
    // A press at window x 300 sets one mark at plan x 150 and the other 50 plan pixels to its
    // right, at 200, which is 400 in the window.
    view.press({300, 100});
    view.release({300, 100});
    EXPECT_FLOAT_EQ(plan.meterPerPixel, 20.f / 50) << "the length counts as soon as there are marks";
    // Takes the right mark from plan x 200 to 350, which is 200 from the left one.
    view.drag({400, 100}, {700, 100});
    EXPECT_FLOAT_EQ(plan.meterPerPixel, 20.f / 200);
    EXPECT_EQ(view.colorAt({700, 88 + 12}), "#ff0000") << "the line ends under the pointer";
    view.drag({500, 100}, {500, 140});
    EXPECT_FLOAT_EQ(plan.meterPerPixel, 20.f / 200) << "between the marks the mouse holds neither";

    view.slotSetEditMode(EditSensorPosition);
    view.drag(plan.sensorCentre() * 2, {600, 400});
    expectNear(plan.sensorCentre(), {300, 200}, "sensor");
    // 90 degrees point to the left. At 20 / 200 = 0.1 m per pixel, 10 m before the sensor are 100
    // pixels, so the place expected is x 300 - 100 = 200.
    view.drag(plan.azimuthHandle() * 2, {500, 400});
    EXPECT_FLOAT_EQ(plan.azimuthAngle, 90) << "left of the sensor";
    expectNear(plan.toPlan({0, 10}), {200, 200}, "what lies before the sensor");

    view.slotSetEditMode(EditIgnoreZones);
    view.addZone(EditIgnoreZones);
    const SiteZone& zone = plan.ignoreZones[0];
    view.drag(corner(zone, 0) * 2, {0, 0});
    expectNear(corner(zone, 0), {0, 0}, "corner");
    // Half of (10, -6) in plan pixels, as the zoom is 2. A negative place has to be kept and not
    // stopped at the edge.
    view.drag({0, 0}, {10, -6});
    expectNear(corner(zone, 0), {5, -3}, "corner beyond the edge");
    // (200, 200) is (100, 100) in the plan, inside the zone and away from its corners, so all
    // corners move by (20, 30): the first from (5, -3) to (25, 27).
    view.drag({200, 200}, {240, 260});
    expectNear(corner(zone, 0), {25, 27}, "whole zone");
    expectNear(corner(zone, 2), {145, 155}, "whole zone");
}

TEST(SitePlanMouse, MovesThePlanAsOne)
{
    SitePlan view;
    sw_siteplan_t& plan = view.plan;
    view.addZone(EditAlarmZones);
    view.addZone(EditIgnoreZones);
    // This corner and the marks lie at the edges of the plan, so that the move by -30 below takes
    // a mark from y 10 to -20. If one part stopped at the edge, the plan would lose its shape.
    plan.alarmZones[0].point[0] = {0, 150};
    plan.referencePoints = {SitePoint{0, 10}, SitePoint{50, 0}};
    const sw_siteplan_t before = plan;
    // (900, 30) is a place where the mouse holds no single thing in any of these modes. The drags
    // there and back cancel out, so the differences checked below come from the last drag alone.
    for (edit_mode_t mode : {EditNothing, EditBackground, EditSensorPosition, EditReferenceLength, EditAlarmZones}) {
        view.slotSetEditMode(mode);
        view.drag({900, 30}, {910, 50});
        view.drag({910, 50}, {900, 30});
    }
    view.drag({900, 30}, {907, 0});
    const QPointF step(7, -30);
    expectNear(plan.backgroundPos, before.backgroundPos + step, "background");
    expectNear(plan.sensorPos, before.sensorPos + step, "sensor");
    for (int i : {0, 1})
        expectNear(plan.referencePoints[i], before.referencePoints[i] + step, "mark");
    for (int i : {0, 1, 2, 3}) {
        expectNear(corner(plan.alarmZones[0], i), corner(before.alarmZones[0], i) + step, "alarm zone");
        expectNear(corner(plan.ignoreZones[0], i), corner(before.ignoreZones[0], i) + step, "ignore zone");
    }
    // With a second button down the move must not drag, so the sensor is still where the last drag
    // left it.
    view.press({900, 30});
    view.mouse(QEvent::MouseMove, {500, 500}, Qt::LeftButton | Qt::RightButton);
    expectNear(plan.sensorPos, before.sensorPos + step, "with two buttons");
}

TEST(SitePlanMouse, DragsRightAfterAClickToo)
{
    SitePlan view;
    sw_siteplan_t& plan = view.plan;
    plan.referencePoints = {SitePoint{100, 100}, SitePoint{200, 100}};
    // Qt sends the second press of a quick pair as a double click and not as a press. A drag that
    // begins with it has to work like any other.
    const auto clickAndDrag = [&](QPointF from, QPointF to) {
        view.press(from);
        view.release(from);
        view.mouse(QEvent::MouseButtonDblClick, from);
        view.mouse(QEvent::MouseMove, to);
        view.release(to);
    };
    const QPointF sensor = plan.sensorPos;
    clickAndDrag({900, 30}, {910, 50});
    expectNear(plan.sensorPos, sensor + QPointF(10, 20), "the plan");
    view.slotSetEditMode(EditReferenceLength);
    // The marks are at (110, 120) and (210, 120) after the plan was moved. The press is 3 pixels
    // right of and below the first, and this offset is kept: (143, 63) puts it at (140, 60),
    // without a jump under the pointer.
    clickAndDrag({113, 123}, {143, 63});
    expectNear(plan.referencePoints[0], {140, 60}, "mark");
    expectNear(plan.referencePoints[1], {210, 120}, "the other one");
}

TEST(SitePlanMouse, TurnsThePictureWithItsArrowAboutItsMiddle)
{
    QPixmap image(200, 100);
    image.fill(Qt::blue);
    // Two colours show which way the picture is turned.
    QPainter(&image).fillRect(0, 0, 100, 100, Qt::green);
    SitePlan view;
    view.slotHideSensorBeam(true);
    view.plan.backgroundImage = image;
    view.plan.backgroundPos = {300, 200};
    view.slotSetBackgroundImage("");
    view.slotSetEditMode(EditBackground);
    EXPECT_EQ(view.colorAt({310, 210}), nameOf(Qt::green));

    // The arrow points up; now to the right.
    view.drag({400, 190}, {480, 250});
    EXPECT_FLOAT_EQ(view.plan.backgroundRotation, 90);
    EXPECT_EQ(view.colorAt({360, 160}), nameOf(Qt::green)) << "its left side is up";
    EXPECT_EQ(view.colorAt({360, 340}), nameOf(Qt::blue));
    expectNear(view.plan.backgroundPos, {350, 150}, "corner as drawn");
    expectNear(view.plan.backgroundHandle(), {460, 250}, "tip of the arrow");

    // Turns to 135 degrees and back ten times. The corner changes with the angle, so an error in
    // working it out would add up over the rounds.
    for (int round = 0; round < 10; ++round) {
        view.drag(view.plan.backgroundHandle(), {437, 287});
        view.drag(view.plan.backgroundHandle(), {400, 190});
    }
    EXPECT_NEAR(view.plan.backgroundRotation, 0, 0.001);
    expectNear(view.plan.backgroundPos, {300, 200}, "back");
}

TEST(SitePlanMouse, ZoomsByWheelAndTouchpad)
{
    SitePlan view;
    // The cases build on one another. A notch of 120 changes the zoom by 0.2, smaller steps of a
    // touchpad are added up until the third 40 makes a notch, and -1200 would lead to -1 but stops
    // at 0.4.
    const std::pair<int, float> cases[] = {{120, 1.2f}, {240, 1.6f}, {-360, 1}, {40, 1},
                                           {40, 1},     {40, 1.2f},  {-120, 1}, {-1200, 0.4f}};
    for (const auto& [angle, zoom] : cases) {
        view.wheel(angle);
        EXPECT_NEAR(view.plan.zoomFactor, zoom, 0.001) << angle;
    }
}

TEST(SitePlanZones, GetCornersWhereTheyAreClicked)
{
    SitePlan view;
    view.slotSetEditMode(EditAlarmZones);
    view.addZone(EditAlarmZones);
    const SiteZone& zone = view.plan.alarmZones[0];
    // Sends the events of a real double click, including the first click, which must not change
    // the zone by itself.
    const auto doubleClick = [&](QPointF place) {
        view.press(place);
        view.release(place);
        view.mouse(QEvent::MouseButtonDblClick, place);
        view.release(place);
        return zone.nrOfPoints;
    };
    EXPECT_EQ(doubleClick({266, 200}), 4u) << "too far from the edge";
    // The zone reaches from 150 to 250, so x 265 is 15 pixels from its right edge and just near
    // enough. The new corner goes between the two ends of that edge, as number 2, at the place
    // clicked and not on the edge.
    EXPECT_EQ(doubleClick({265, 200}), 5u);
    EXPECT_EQ(corner(zone, 2), QPointF(265, 200));
    EXPECT_EQ(corner(zone, 3), QPointF(250, 250));
    EXPECT_EQ(doubleClick({150, 220}), 6u) << "the edge that closes the zone";
    // Five more clicks on the upper edge, but after 6 corners there is room for four: the last one
    // is refused.
    for (int x : {160, 170, 180, 190, 200})
        doubleClick({double(x), 150});
    EXPECT_EQ(zone.nrOfPoints, 10u);
    view.removeZoneCorner(EditAlarmZones, 0, 0);
    EXPECT_EQ(zone.nrOfPoints, 9u);
    // The place behind the last corner is cleared after the others have moved up.
    EXPECT_EQ(zone.point[9].x, 0);
}

TEST(SitePlanZones, GetTheCornersThatAreNearestToThem)
{
    for (const edit_mode_t kind : {EditAlarmZones, EditIgnoreZones})
        for (const float zoom : {0.4f, 1.f, 3.f}) {
            SCOPED_TRACE(testing::Message() << "mode " << kind << ", zoom " << zoom);
            SitePlan view;
            view.slotSetEditMode(kind);
            view.plan.zoomFactor = zoom;
            const std::vector<SiteZone*> zones = view.plan.zones(kind);
            *zones[0] = {1, 4, {{0, 0}, {100, 0}, {100, 100}, {0, 100}}};
            *zones[1] = {1, 4, {{110, 0}, {200, 0}, {200, 100}, {110, 100}}};
            *zones[2] = {1, 4, {{200, 0}, {300, 0}, {300, 100}, {200, 100}}};
            const auto doubleClick = [&](double x, double y) {
                // Places are given in plan pixels and multiplied by the zoom, so the same corners
                // are expected at each zoom.
                view.mouse(QEvent::MouseButtonDblClick, QPointF(x, y) * zoom);
                return std::vector<uint32_t>{zones[0]->nrOfPoints, zones[1]->nrOfPoints, zones[2]->nrOfPoints};
            };
            using Corners = std::vector<uint32_t>;
            EXPECT_EQ(doubleClick(110, 50), (Corners{4, 5, 4}));
            EXPECT_EQ(doubleClick(100, 50), (Corners{5, 5, 4}));
            // Fills zone 1 from 5 corners to 10, so that the click on the shared edge has to go to
            // zone 2.
            for (int y : {10, 20, 30, 40, 60})
                doubleClick(110, y);
            EXPECT_EQ(doubleClick(200, 50), (Corners{5, 10, 5})) << "the edge is also that of a zone without room";
        }
}

TEST(SitePlanZones, AppearBesideThoseThatLieThere)
{
    SitePlan view;
    const auto added = [&](edit_mode_t kind, int zone) {
        view.addZone(kind);
        return view.plan.zones(kind)[zone]->corners().boundingRect();
    };
    const QRectF first = added(EditAlarmZones, 0);
    const QRectF second = added(EditIgnoreZones, 0), third = added(EditAlarmZones, 1);
    EXPECT_EQ(first, QRectF(150, 150, 100, 100));
    // Zones of both kinds count as taken, so an ignore zone also pushes the next alarm zone aside.
    EXPECT_FALSE(first.intersects(second) || first.intersects(third) || second.intersects(third));

    view.slotSetEditMode(EditAlarmZones);
    // Frees the first place; the next zone has to use it again.
    view.drag(first.center(), {200, 600});
    EXPECT_EQ(added(EditAlarmZones, 2), first);
}

TEST(SitePlanZones, AreRedWhileATrackIsInside)
{
    SitePlan view(3437);
    view.slotHideClass(true);
    // 2 m wide at (0, 10) and (10, 10) m
    for (double x : {503, 543}) {
        view.addZone(EditAlarmZones);
        SiteZone& zone = *view.plan.zones(EditAlarmZones)[x > 510];
        const float left = float(x) - 8, right = float(x) + 8;
        const ZoneCorner corners[] = {{left, 605}, {right, 605}, {right, 621}, {left, 621}};
        std::copy(std::begin(corners), std::end(corners), zone.point);
    }
    // Looks at the alarm flag and at the colour on the plan, so a zone whose flag is set without a
    // repaint gives another text. The places read are 2 pixels inside the zones' upper left
    // corners, away from the tracks in the middle.
    const auto red = [&] {
        const QColor idle = QColor(view.colorAt({497, 607}).c_str()), other = QColor(view.colorAt({537, 607}).c_str());
        std::string zones;
        if (view.plan.alarmZones[0].alarmActive) zones += idle.red() > 190 ? "first " : "first (not painted) ";
        if (view.plan.alarmZones[1].alarmActive) zones += other.red() > 190 ? "second" : "second (not painted)";
        return zones;
    };
    const bt_ext_track_list_t elsewhere = track(1, 1, -20, 30), inFirst = track(2, 1, 0, 10),
                              inSecond = track(3, 1, 10, 10);
    // The order varies because a track outside, coming after one inside, must not end the alarm.
    // The empty list has to end it too.
    const std::pair<QList<bt_ext_track_list_t>, const char*> cases[] = {
        {{elsewhere, inFirst}, "first "},
        {{inFirst, elsewhere}, "first "},
        {{inSecond, elsewhere}, "second"},
        {{elsewhere, inSecond, inFirst}, "first second"},
        {{elsewhere}, ""},
        {{inFirst}, "first "},
        {{}, ""}};
    for (const auto& [tracks, zones] : cases) {
        view.slotPlotTrackData(tracks);
        EXPECT_EQ(red(), zones);
    }
    view.slotPlotTrackData({inFirst});
    view.slotHideTracks(true);
    EXPECT_EQ(red(), "");
    // The alarm returns without a new list, so the tracks have to be kept while they are hidden.
    view.slotHideTracks(false);
    EXPECT_EQ(red(), "first ");
    view.clearTargetsAndTracks();
    EXPECT_EQ(red(), "");
}

TEST(SitePlanZones, SaveAPictureWhenOneIsEntered)
{
    const QTemporaryDir folder;
    const auto pictures = [&] { return QDir(folder.path()).entryList({"Kavalo_??????????????.png"}); };
    SitePlan view(3437), failing(3437);
    QStringList told;
    for (SitePlan* plan : {&view, &failing}) {
        QObject::connect(plan, &swplot::signalWriteStatusbar, [&](const QString& text) { told << text; });
        plan->addZone(EditAlarmZones);
        plan->plan.sensorPos = {200, 240};
        // The folder for failing doesn't exist, so none of its pictures can be saved.
        plan->slotSetEnableScreenshots(true, folder.filePath(plan == &view ? "" : "gone"));
    }
    // The empty list first takes the track out of the zone; without it a second call would be no
    // new entry.
    const auto enter = [&] {
        for (SitePlan* plan : {&view, &failing}) {
            plan->slotPlotTrackData({});
            plan->slotPlotTrackData({track(1, 1, 0, 10)});
        }
    };
    enter();
    waitForNextPicture();
    EXPECT_EQ(pictures().size(), 0) << "ten seconds after the box was ticked at the earliest";
    // Two entries at once give one picture, because the second comes before ten seconds are over.
    enter();
    enter();
    EXPECT_TRUE(happens([&] { return !pictures().isEmpty() && !told.isEmpty(); }));
    EXPECT_EQ(pictures().size(), 1);
    EXPECT_EQ(QImage(folder.filePath(pictures().value(0))).size(), view.size()) << "the window";
    EXPECT_EQ(told.size(), 1);
    EXPECT_TRUE(told.value(0).startsWith("Can´t save " + folder.filePath("gone"))) << told.value(0).toStdString();

    waitForNextPicture();
    enter();
    // The status bar gets a text for each picture that fails, while the number of message boxes
    // stays at one.
    EXPECT_TRUE(happens([&] { return told.size() == 2; }));
    const auto messages = failing.findChildren<QMessageBox*>();
    ASSERT_EQ(messages.size(), 1) << "however many pictures are missing";
    EXPECT_TRUE(messages[0]->isVisible() && messages[0]->text().endsWith(told[0])) << messages[0]->text().toStdString();
    // A modal box would block the window until somebody answers it.
    EXPECT_EQ(QApplication::activeModalWidget(), nullptr);
    EXPECT_FALSE(messages[0]->geometry().contains(failing.geometry().center())) << "later pictures show the plan";
}

TEST(SitePlanZones, TellOnceThatPicturesAreMissing)
{
    const QTemporaryDir folder;
    SitePlan unchanged(3437), changed(3437), mended(3437);
    const std::pair<SitePlan*, const char*> plans[] = {
        {&unchanged, "unchanged"}, {&changed, "changed"}, {&mended, "mended"}};
    int failed = 0;
    for (const auto& [plan, name] : plans) {
        QObject::connect(plan, &swplot::signalWriteStatusbar, [&] { ++failed; });
        plan->addZone(EditAlarmZones);
        plan->plan.sensorPos = {200, 240};
        plan->slotSetEnableScreenshots(true, folder.filePath(name));
    }
    // Lets a track enter the zone of each plan, waits until the given number of pictures has
    // failed, and returns the names of the plans that opened a message box.
    const auto toldAtNextAlarm = [&](int missing) {
        waitForNextPicture();
        failed = 0;
        for (const auto& [plan, name] : plans) {
            plan->slotPlotTrackData({});
            plan->slotPlotTrackData({track(1, 1, 0, 10)});
        }
        EXPECT_TRUE(happens([&] { return failed == missing; }));
        std::string told;
        for (const auto& [plan, name] : plans)
            for (QMessageBox* message : plan->findChildren<QMessageBox*>()) {
                told += std::string(name) + " ";
                // Removed so that the next call finds new messages only. findChildren gave a list
                // of its own, so the loop isn't disturbed.
                delete message; // he has read it
            }
        return told;
    };
    EXPECT_EQ(toldAtNextAlarm(3), "unchanged changed mended ");

    // Setting the same folder again must not repeat the message, another folder starts afresh, and
    // the third plan can now save. Two pictures fail, but one message is new.
    unchanged.slotSetEnableScreenshots(true, folder.filePath("unchanged")); // he only went through the field
    changed.slotSetEnableScreenshots(true, folder.filePath("another"));
    QDir(folder.path()).mkdir("mended");
    EXPECT_EQ(toldAtNextAlarm(2), "changed ");

    const QDir pictures(folder.filePath("mended"));
    // The picture has to be there before the folder is renamed. Having saved one, the plan tells
    // again when the folder is gone; the other two have told already and stay silent.
    EXPECT_TRUE(happens([&] { return !pictures.entryList({"Kavalo_??????????????.png"}).isEmpty(); }));
    QDir(folder.path()).rename("mended", "full");
    EXPECT_EQ(toldAtNextAlarm(3), "mended ");
}

TEST(SitePlanZones, SaveAPictureOfTheWindowWhenSomethingCoversThePlan)
{
    const QTemporaryDir folder;
    // The question hides a twelfth of its window and the screen is still saved, while the browser
    // hides seven eighths and the window is saved instead. In the last case the cover has a colour
    // of the plan itself, so a look at single colours wouldn't notice it.
    struct Case
    {
        const char* name;
        QRect cover; // of the window, which has 400 x 600
        QColor colour;
        bool showsScreen;
        SitePlan view{3437};
    } cases[] = {{"free", {}, {}, true},
                 {"question", {100, 200, 200, 100}, Qt::white, true},
                 {"browser", {0, 0, 350, 600}, Qt::white, false},
                 {"locked", {0, 0, 400, 600}, QColor(160, 160, 164), false}}; // as the plan without a picture
    for (Case& one : cases) {
        one.view.resize(400, 600);
        // Windows of 400 at steps of 450 don't cover one another. The last ends at 1750, which at
        // twice the size is 3500 and still on the screen.
        one.view.move(int(&one - cases) * 450, 20);
        one.view.addZone(EditAlarmZones);
        one.view.plan.sensorPos = {200, 240};
        one.view.redraw();
        QDir(folder.path()).mkdir(one.name);
        one.view.slotSetEnableScreenshots(true, folder.filePath(one.name));
    }
    // Draws each window at its place and its cover on top. The places are in Qt's units, so the
    // painter is scaled to the pixels of the screen first.
    paintWindows = [&](QPainter& painter) {
        painter.scale(cases[0].view.devicePixelRatioF(), cases[0].view.devicePixelRatioF());
        for (Case& one : cases) {
            painter.drawPixmap(one.view.mapToGlobal({}), one.view.QWidget::grab());
            painter.fillRect(one.cover.translated(one.view.mapToGlobal({})), one.colour);
        }
    };
    waitForNextPicture();
    for (Case& one : cases)
        one.view.slotPlotTrackData({track(1, 1, 0, 10)});
    for (const Case& one : cases) {
        const QDir pictures(folder.filePath(one.name));
        const auto names = [&] { return pictures.entryList({"Kavalo_??????????????.png"}); };
        ASSERT_TRUE(happens([&] { return !names().isEmpty(); }));
        // A picture as wide as the screen is one of the screen; otherwise the window alone was
        // saved.
        EXPECT_EQ(QImage(pictures.filePath(names()[0])).width() == ScreenWidth, one.showsScreen) << one.name;
    }
    // The function above refers to cases, which end with this test.
    paintWindows = [](QPainter&) {};
}
