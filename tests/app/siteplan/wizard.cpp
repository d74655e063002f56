/*
 * Works the site plan wizard the way a user does, with clicks, keys and typed values, and compares
 * what the window shows, what the plan view paints and what the plan's fields hold. A helper keeps
 * a plan and its wizard together, finds widgets by object name and turns pages through the tree.
 * Changes run both ways, from a box into the plan and from a mouse drag back into the box. Later
 * tests ask which actions make a plan count as unsettled, and how ignore zones come out in the
 * tracker's frame.
 */
#include "siteplan/wizard.h"

#include "shownplan.h"
#include "siteplan/configurationfile.h"

#include <QComboBox>
#include <QDoubleSpinBox>
#include <QGroupBox>
#include <QListWidget>
#include <QPushButton>
#include <QScreen>
#include <QToolButton>
#include <QTreeWidget>

namespace {

// A wizard beside its plan, with the user's hands on both.
struct Wizard
{
    // The window gets a pointer to the plan, so the plan has to be complete first. restart() then
    // brings up the welcome page, where the tests begin.
    explicit Wizard(int productCode = 3437) : plan(productCode), window(nullptr, &plan) { window.restart(); }

    // Searches the whole window, nested pages included. A wrong name or widget type throws, which
    // ends the test with the name in its message instead of going on with a null pointer.
    template <typename Widget> Widget& find(const char* name)
    {
        auto* widget = window.findChild<Widget*>(name);
        if (!widget) throw std::invalid_argument(name);
        return *widget;
    }

    // setValue() rounds to the decimals of the box and signals only a real change, so setting the
    // value that is already shown does nothing.
    void set(const char* name, double value) { find<QDoubleSpinBox>(name).setValue(value); }
    double value(const char* name) { return find<QDoubleSpinBox>(name).value(); }
    // Serves push buttons and tool buttons alike. click() has no effect on a disabled button, just
    // as for a user, and some tests count on that.
    void press(const char* button) { find<QAbstractButton>(button).click(); }

    // The page that is shown after a click on an entry of the tree.
    std::string open(const char* page)
    {
        // Emits the tree's own signal instead of aiming a mouse click, so the entry may be folded
        // away. The page is the text of the entry; an unknown text leaves the shown page as it is,
        // and the returned object name tells.
        auto& tree = find<QTreeWidget>("treeWidget");
        const auto items = tree.findItems(page, Qt::MatchExactly | Qt::MatchRecursive);
        if (!items.isEmpty()) emit tree.itemClicked(items.first(), 0);
        return shownPage();
    }
    std::string shownPage() { return find<QTabWidget>("tabWidget").currentWidget()->objectName().toStdString(); }

    // Has to stand before the window: members are built in this order and destroyed in reverse, so
    // the plan outlives the window that points to it.
    SitePlan plan;
    wizard window;
};

} // namespace

TEST(Wizard, LeadsThroughItsPages)
{
    // The 3436 has no pages for zones, so its way ends at the reference length. The page "Site
    // Plan" is in neither list because the Next buttons pass over it.
    const struct
    {
        int productCode;
        std::vector<std::pair<const char*, edit_mode_t>> pages;
    } cases[] = {{3437,
                  {{"tabBackground", EditBackground},
                   {"tabSensorPosition", EditSensorPosition},
                   {"tabReferenceLength", EditReferenceLength},
                   {"tabLanesAndLines", EditAlarmZones},
                   {"tab", EditIgnoreZones}}},
                 {3436,
                  {{"tabBackground", EditBackground},
                   {"tabSensorPosition", EditSensorPosition},
                   {"tabReferenceLength", EditReferenceLength}}}};
    for (const auto& [productCode, pages] : cases) {
        Wizard wizard(productCode);
        // The pages have Next buttons of their own, with names that differ in the last character.
        // A button is visible only while its page is, so this finds the one that a user could
        // press now, or null if the page has none.
        const auto next = [&]() -> QPushButton* {
            for (auto* button : wizard.window.findChildren<QPushButton*>(QRegularExpression("pushButtonNext.")))
                if (button->isVisible()) return button;
            return nullptr;
        };
        EXPECT_EQ(wizard.shownPage(), "tabWelcome");
        for (const auto& [page, mode] : pages) {
            // The buttons must lead on even if the entry of the next page is folded away in the
            // tree.
            wizard.find<QTreeWidget>("treeWidget").collapseAll();
            next()->click();
            EXPECT_EQ(wizard.shownPage(), page);
            // The page decides what the mouse does in the plan, so the mode has to change together
            // with the page.
            EXPECT_EQ(wizard.plan.plan.editMode, mode);
        }
        // The last page may either lack the button or show it disabled.
        EXPECT_FALSE(next() && next()->isEnabled()) << "the last page";
        wizard.window.close();
        // With the wizard gone, the mouse must not go on editing the plan.
        EXPECT_EQ(wizard.plan.plan.editMode, EditNothing);
    }
}

TEST(Wizard, ShowsThePageThatTheKeysChoose)
{
    Wizard wizard;
    // sendEvent() delivers at once and straight to the tree, so the page can be read right after
    // it and the window needs no focus.
    const auto press = [&](Qt::Key key) {
        QKeyEvent event(QEvent::KeyPress, key, Qt::NoModifier);
        QCoreApplication::sendEvent(&wizard.find<QTreeWidget>("treeWidget"), &event);
        return wizard.shownPage();
    };
    EXPECT_EQ(press(Qt::Key_Down), "tabSitePlan");
    EXPECT_EQ(press(Qt::Key_End), "tab");
    EXPECT_EQ(wizard.plan.plan.editMode, EditIgnoreZones);
    // Up from the ignore zones leads to the alarm zones, and once more to the reference length.
    press(Qt::Key_Up);
    EXPECT_EQ(press(Qt::Key_Up), "tabReferenceLength");
    // The button has to go on from the page that the keys chose, not from the one that a button
    // showed last.
    wizard.press("pushButtonNext4");
    EXPECT_EQ(wizard.shownPage(), "tabLanesAndLines");
}

TEST(Wizard, ChangesNothingWithoutBeingAsked)
{
    Wizard wizard;
    sw_siteplan_t& plan = wizard.plan.plan;
    // The four numbers are finer than their boxes can show, or outside of them. If the wizard
    // wrote a box back without being asked, the plan would get the rounded number.
    plan.installationHeight = 0.75f; // its box has no such values
    plan.elevationAngle = 7.256f;
    plan.referenceLength = 12.345f;
    plan.azimuthAngle = -3.333f;
    // The fields were changed directly, so the wizard has to be told to read them again.
    emit wizard.plan.signalPlanLoaded();
    // Two decimals are shown: 12.345 becomes 12.35 and -3.333 becomes -3.33, while the plan keeps
    // the finer numbers.
    EXPECT_EQ(wizard.value("doubleSpinBoxReferenceLength"), 12.35);
    EXPECT_EQ(wizard.value("doubleSpinBoxSensorAzimuthAngle"), -3.33);

    const sw_siteplan_t before = plan;
    std::vector<float> sent;
    // Connected after the plan was announced, so that only the heights sent from here on are
    // counted.
    QObject::connect(&wizard.plan, &swplot::signalSetInstallationHeight, [&](float height) { sent.push_back(height); });
    for (const char* page :
         {"Welcome", "Site Plan", "Background", "Sensor Position", "Reference Length", "Alarm Zones", "Ignore Zones"})
        wizard.open(page);
    wizard.window.close();
    // Eight heights, as many as the seven pages and the closing together. They carry the plan's
    // 0.75 and not the number in the box.
    EXPECT_EQ(sent, std::vector<float>(8, 0.75f));
    wizard.set("doubleSpinBoxSensorInstallationHeight", 3);
    EXPECT_EQ(sent.back(), 3) << "now it was";
    // A height that was really entered must not take the other boxes' rounded values along. The
    // scale is compared too, as it follows from the reference length.
    EXPECT_EQ(plan.elevationAngle, before.elevationAngle);
    EXPECT_EQ(plan.referenceLength, before.referenceLength);
    EXPECT_EQ(plan.azimuthAngle, before.azimuthAngle);
    EXPECT_EQ(plan.meterPerPixel, before.meterPerPixel);
}

TEST(Wizard, AndTheMouseShowWhatTheOtherChanged)
{
    Wizard wizard;
    SitePlan& view = wizard.plan;
    sw_siteplan_t& plan = view.plan;
    wizard.open("Sensor Position");
    // Straight up is 0 degrees and the angle grows to the left, so a handle pulled 50 pixels to
    // the left of the sensor means 90.
    view.drag(plan.azimuthHandle(), plan.sensorCentre() - QPointF(50, 0));
    EXPECT_EQ(wizard.value("doubleSpinBoxSensorAzimuthAngle"), 90);
    wizard.open("Background");
    // The background turns the other way round: its handle pulled to the right of the centre means
    // 90.
    view.drag(plan.backgroundHandle(), plan.backgroundCentre() + QPointF(50, 0));
    EXPECT_EQ(wizard.value("doubleSpinBoxBackgroundRotation"), 90);

    // Each value that the scale or the sensor's place depends on shows at once and everywhere.
    view.slotPlotTargetData({{20, 30, 0, 10, 0, 0}});
    view.slotPlotTrackData({track(1, 1, 5, 20)});
    // Two marks 100 pixels apart, which make the scale easy to follow: 30 m between them are 0.3 m
    // per pixel.
    plan.referencePoints = {SitePoint{100, 100}, SitePoint{200, 100}};
    wizard.open("Reference Length");
    // Takes the finished picture out of the view, so that two states can be compared pixel by
    // pixel.
    const auto picture = [&] { return view.findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage(); };
    const std::pair<const char*, double> boxes[] = {{"doubleSpinBoxReferenceLength", 30},
                                                    {"doubleSpinBoxSensorAzimuthAngle", 100},
                                                    {"doubleSpinBoxBackgroundRotation", 45}};
    for (const auto& [name, value] : boxes) {
        const QImage before = picture();
        wizard.set(name, value);
        const QImage shown = picture();
        EXPECT_NE(shown, before) << name;
        // A complete redraw must give the same picture again. If it differs, the change of the box
        // had left something old standing, for instance a target at the former scale.
        view.redraw();
        EXPECT_EQ(shown, picture()) << name;
    }
    EXPECT_FLOAT_EQ(plan.meterPerPixel, 0.3f);

    const SitePoint place = plan.sensorPos;
    // A step of 3 m at 0.3 m per pixel is 10 pixels. The six clicks add up to one step up and one
    // to the right, and y grows downwards, hence +10 and -10. The steps follow the picture's axes
    // although sensor and background are turned by now.
    wizard.set("doubleSpinBoxSensorMoveValue", 3);
    for (const char* button : {"pushButtonMoveSensorUP", "pushButtonMoveSensorRIGHT", "pushButtonMoveSensorRIGHT",
                               "pushButtonMoveSensorLEFT", "pushButtonMoveSensorUP", "pushButtonMoveSensorDOWN"})
        wizard.press(button);
    EXPECT_NEAR(plan.sensorPos.x, place.x + 10, 0.001);
    EXPECT_NEAR(plan.sensorPos.y, place.y - 10, 0.001);
}

// Steps start from a place, and here there is none yet. The clicks must leave the sensor unplaced,
// so that the first press in the plan still puts its centre exactly under the mouse.
TEST(Wizard, MovesNoSensorThatIsNotPlaced)
{
    Wizard wizard(3417);
    wizard.press("pushButtonMoveSensorUP");
    wizard.press("pushButtonMoveSensorLEFT");
    wizard.open("Sensor Position");
    wizard.plan.press({300, 200});
    EXPECT_EQ(wizard.plan.plan.sensorCentre(), QPointF(300, 200));
}

TEST(Wizard, KeepsALengthUntilThereAreMarks)
{
    Wizard wizard;
    wizard.open("Reference Length");
    wizard.set("doubleSpinBoxReferenceLength", 50);
    // Without marks there is no distance to divide by, so the scale stays at its 0.25 and the 50 m
    // wait in the box.
    EXPECT_FLOAT_EQ(wizard.plan.plan.meterPerPixel, 0.25f);
    wizard.plan.press({100, 100});
    // The press brings the marks, and the waiting length counts at once: 50 m at 0.5 m per pixel
    // are marks 100 pixels apart.
    EXPECT_FLOAT_EQ(wizard.plan.plan.meterPerPixel, 0.5f);
}

// The plan has a fixed number of slots for each kind of zone, and the list shows those in use.
// Adding takes a free slot, removing clears its enable flag, and the zones themselves never move.
TEST(Wizard, ListsTheZonesOfThePlan)
{
    const struct
    {
        const char *page, *list, *add, *remove, *settings, *name;
        edit_mode_t kind;
        int slots_;
        const char* firstName;
    } cases[] = {{"Alarm Zones", "comboBoxAlarmZones", "toolButtonAlarmZoneAdd", "toolButtonAlarmZoneRemove",
                  "groupBoxAlarmZones", "lineEditAlarmZoneName", EditAlarmZones, 20, "AlarmZone 1"},
                 {"Ignore Zones", "comboBoxIgnoreZones", "toolButtonIgnoreZoneAdd", "toolButtonIgnoreZoneRemove",
                  "groupBoxIgnoreZones", "lineEditIgnoreZoneName", EditIgnoreZones, 10, "IgnoreZone 1"}};
    for (const auto& page : cases) {
        Wizard wizard;
        wizard.open(page.page);
        auto& list = wizard.find<QComboBox>(page.list);
        auto& name = wizard.find<QLineEdit>(page.name);
        EXPECT_FALSE(wizard.find<QGroupBox>(page.settings).isEnabled());
        // One click more than there are slots. The button is disabled by then, so the last click
        // must change nothing.
        for (int i = 0; i < page.slots_ + 1; ++i)
            wizard.press(page.add);
        EXPECT_EQ(list.count(), page.slots_);
        // Reading the plan again has to refill the list, not to append the same zones a second
        // time.
        emit wizard.plan.signalPlanLoaded();
        EXPECT_EQ(list.count(), page.slots_);
        EXPECT_FALSE(wizard.find<QToolButton>(page.add).isEnabled());

        // Pointers into the plan's own slots, so what the wizard changes shows through them
        // without asking again.
        const std::vector<SiteZone*> zones = wizard.plan.plan.zones(page.kind);
        list.setCurrentIndex(0);
        EXPECT_EQ(name.text(), page.firstName);
        name.selectAll();
        name.insert("Gate");
        EXPECT_EQ(zones[0]->name, "Gate");

        wizard.press(page.remove);
        EXPECT_EQ(zones[0]->enable, 0u);
        // After a removal the next zone in the list is chosen, so a second click removes that one
        // and not a random other.
        EXPECT_EQ(name.text(), zones[1]->name) << "its neighbour";
        wizard.press(page.remove);
        EXPECT_EQ(zones[1]->enable, 0u);
        wizard.press(page.add);
        EXPECT_EQ(zones[0]->enable, 1u) << "the free slot";
        // The slot was called "Gate" before it was removed. When it is used again it starts with
        // its default name.
        EXPECT_EQ(name.text(), page.firstName);
        // More clicks than zones are left, so the last ones meet an empty list.
        for (int i = 0; i < page.slots_ + 1; ++i)
            wizard.press(page.remove);
        EXPECT_EQ(list.count(), 0);
        EXPECT_FALSE(wizard.find<QGroupBox>(page.settings).isEnabled());
    }
}

TEST(Wizard, RemovesTheNodeThatIsChosen)
{
    Wizard wizard;
    // The tests below read single pixels, and the beam could colour them as well.
    wizard.plan.slotHideSensorBeam(true);
    const struct
    {
        const char *page, *add, *nodes, *remove;
        edit_mode_t kind;
    } cases[] = {{"Alarm Zones", "toolButtonAlarmZoneAdd", "listWidgetSubPoints_AlarmZones",
                  "toolButtonSubPointAlarmZoneRemove", EditAlarmZones},
                 {"Ignore Zones", "toolButtonIgnoreZoneAdd", "listWidgetSubPoints_IgnoreZones",
                  "toolButtonSubPointIgnoreZoneRemove", EditIgnoreZones}};
    for (const auto& page : cases) {
        wizard.open(page.page);
        wizard.press(page.add);
        const SiteZone& zone = *wizard.plan.plan.zones(page.kind)[0];
        // A copy of the four corners of the new zone, to compare with once the added nodes are
        // gone.
        const QPolygonF own = zone.corners();
        // First and second lie on the edge that starts at corner 0, with the second closer to it.
        // Third lies on the edge that leads back to corner 0.
        const QPointF first(own[0].x() + 60, own[0].y()), second(own[0].x() + 30, own[0].y()),
            third(own[0].x(), own[0].y() + 50);
        for (const QPointF& place : {first, second, third})
            wizard.plan.mouse(QEvent::MouseButtonDblClick, place);
        auto& nodes = wizard.find<QListWidget>(page.nodes);
        // The list has the added nodes only, in the order they were made. The four corners count
        // for the numbers, so the third node is "Node 7".
        ASSERT_EQ(nodes.count(), 3);
        EXPECT_EQ(nodes.item(2)->text(), "Node 7");

        nodes.item(0)->setSelected(true);
        EXPECT_EQ(wizard.plan.colorAt(first), nameOf(Qt::yellow));
        wizard.press(page.remove);
        // Corners run around the outline and not in the order of the list: third comes before
        // corner 0, and second between the corners 0 and 1.
        EXPECT_EQ(zone.corners(), QPolygonF({third, own[0], second, own[1], own[2], own[3]}));
        EXPECT_NE(wizard.plan.colorAt(first), nameOf(Qt::yellow));
        // The removal took the selection with it, so this click has no node to remove. Of 4 + 3
        // points 6 are left.
        wizard.press(page.remove);
        EXPECT_EQ(zone.nrOfPoints, 6u) << "without a chosen one";
        // From the end of the list, where third stands behind second.
        for (const QPointF& node : {third, second}) {
            nodes.item(nodes.count() - 1)->setSelected(true);
            EXPECT_EQ(wizard.plan.colorAt(node), nameOf(Qt::yellow));
            wizard.press(page.remove);
        }
        EXPECT_EQ(zone.corners(), own);
    }
}

TEST(Wizard, AndAClickLeaveWhatIsHeldWhileZonesComeAndGo)
{
    Wizard wizard;
    SitePlan& view = wizard.plan;
    view.slotHideClass(true);
    std::string color;
    QObject::connect(&view, &swplot::signalNewTrackColor, [&](QColor next, uint32_t) { color = nameOf(next); });
    const auto picture = [&] { return view.findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage(); };
    // A new plan has 0.25 m per pixel. The second track is 85.75 m further left and 93.25 m
    // further ahead than the first, that is 343 and 373 pixels, so from (543, 573) it comes to
    // (200, 200), within the zone that gets added.
    const QPointF place(543, 573), zone(200, 200), edge(200, 150);
    // Paints one track, then a list without it, so that its mark stays only because tracks are
    // held. The colour is copied in between, as the second track may announce another one.
    const auto hold = [&] {
        view.slotHoldTracks(true);
        view.slotPlotTrackData({track(1, 1, 10, 20)});
        const std::string held = color;
        view.slotPlotTrackData({track(2, 1, -75.75f, 113.25f)}); // where a new zone lies
        return held;
    };
    std::string held = hold();
    view.press({900, 30});
    view.mouse(QEvent::MouseMove, {901, 31}); // no hand is still
    view.release({901, 31});
    EXPECT_EQ(view.colorAt(place), held) << "outside an edit mode";

    wizard.open("Alarm Zones");
    // Held anew, so that the steps start from marks painted on this page and with their present
    // colour.
    held = hold();
    // Each step needs the ones before it: a zone to name and grab, a node to choose, and a chosen
    // node to remove.
    const std::pair<const char*, std::function<void()>> steps[] = {
        {"added", [&] { wizard.press("toolButtonAlarmZoneAdd"); }},
        {"named", [&] { wizard.find<QLineEdit>("lineEditAlarmZoneName").insert("x"); }},
        {"grabbed", [&] { view.press(zone); }},
        {"with a node", [&] { view.mouse(QEvent::MouseButtonDblClick, edge); }},
        {"chosen", [&] { wizard.find<QListWidget>("listWidgetSubPoints_AlarmZones").item(0)->setSelected(true); }},
        {"without it", [&] { wizard.press("toolButtonSubPointAlarmZoneRemove"); }},
        {"removed", [&] { wizard.press("toolButtonAlarmZoneRemove"); }}};
    for (const auto& [name, step] : steps) {
        const QImage before = picture();
        step();
        // The zone has to be repainted at each step, but without clearing what is held, as nothing
        // would bring that back.
        EXPECT_NE(picture(), before) << name;
        EXPECT_EQ(view.colorAt(place), held) << name;
        // Compared as std::string, since two plain pointers would compare addresses and not texts.
        EXPECT_EQ(view.plan.alarmZones[0].alarmActive, name != std::string("removed")) << name;
    }
}

TEST(Wizard, FitsAScreenThatIsLowForItsTexts)
{
    Wizard wizard;
    // The large font makes the pages higher. restart() has to fit the window again, with its frame
    // and in the space the desktop leaves free.
    wizard.window.setFont(QFont("Sans Serif", 18));
    wizard.window.restart();
    EXPECT_LE(wizard.window.frameGeometry().height(), wizard.window.screen()->availableSize().height());
}

TEST(Wizard, TellsWhenTheTrackerDoesNotKnowAnIgnoreZone)
{
    Wizard wizard;
    int sent = 0;
    QObject::connect(&wizard.plan, &swplot::signalSetIgnoreZone,
                     [&](const QVector<bt_ignore_zone_t>& zones) { sent = zones.size(); });
    wizard.open("Ignore Zones");
    auto& flag = wizard.find<QLabel>("labelChangeFlag");
    // isHidden() tells about the label itself. isVisible() would also be false whenever its page
    // or the window is not shown, as after the closing below.
    EXPECT_TRUE(flag.isHidden());
    wizard.press("toolButtonIgnoreZoneAdd");
    EXPECT_FALSE(flag.isHidden());
    wizard.press("pushButtonSendIgnoreZones");
    EXPECT_TRUE(flag.isHidden());
    EXPECT_EQ(sent, 1);
    // The drag begins inside the new zone and moves it, so the zones that were sent are out of
    // date again.
    wizard.plan.drag({200, 200}, {220, 220});
    EXPECT_FALSE(flag.isHidden());
    wizard.window.close();
    EXPECT_TRUE(flag.isHidden());
}

// A plan is settled while it equals the one last put aside. Looking around, or changing something
// and taking it back, must keep it so; each real change to the drawing must not.
TEST(SitePlanWork, IsWhatTheUserDrawsNotHowHeLooksAtIt)
{
    Wizard wizard;
    SitePlan& view = wizard.plan;
    const QTemporaryDir folder;
    QPixmap(800, 600).save(folder.filePath("site.png"));
    const auto leafThrough = [&] {
        wizard.window.restart();
        for (const char* page : {"Site Plan", "Background", "Sensor Position", "Reference Length", "Alarm Zones"})
            wizard.open(page);
        wizard.window.close();
    };
    // Goes back to the number that the box showed before, as a user would who changes his mind.
    const auto putBack = [&](const char* field, double value) {
        const double before = wizard.value(field);
        wizard.set(field, value);
        wizard.set(field, before);
    };
    // Runs in this order on one view, so later entries meet the plan already moved, enlarged and
    // resized.
    const std::pair<const char*, std::function<void()>> looks[] = {
        {"the window grows", [&] { view.resize(1200, 900); }},
        {"the wizard is opened", leafThrough},
        {"the plan is moved",
         [&] {
             view.drag({900, 30}, {633, 117});
         }},
        {"enlarged", [&] { view.wheel(360); }},
        {"moved again",
         [&] {
             view.drag({900, 30}, {901, 31});
         }},
        {"the window shrinks", [&] { view.resize(900, 600); }},
        {"targets and tracks", [&] { view.slotPlotTrackData({track(1, BHT_CLASS_VEHICLE, 0, 10)}); }},
        {"view settings",
         [&] {
             view.slotChangeCircle(7, 8);
             view.slotHideSensorBeam(true);
         }},
        {"a zone that goes again",
         [&] {
             // The slot was used in between. What is left in a slot that is not enabled must not
             // count.
             wizard.press("toolButtonAlarmZoneAdd");
             wizard.press("toolButtonAlarmZoneRemove");
         }},
        {"a turn and back", [&] { putBack("doubleSpinBoxBackgroundRotation", 33); }},
        {"a length and back", [&] { putBack("doubleSpinBoxReferenceLength", 33); }},
        {"steps and back", [&] {
             // Forty steps to the right and then forty back. Small rounding errors of so many
             // steps must not pass for a move of the sensor.
             for (const char* button : {"pushButtonMoveSensorRIGHT", "pushButtonMoveSensorLEFT"})
                 for (int step = 0; step < 40; ++step)
                     wizard.press(button);
         }}};
    const auto lookRound = [&](const char* plan) {
        for (const auto& [name, look] : looks) {
            look();
            // Work that Qt has put in its queue, such as after a resize, has to be done before the
            // plan is judged.
            QCoreApplication::processEvents();
            EXPECT_TRUE(view.isSettled()) << name << ", " << plan;
        }
    };
    lookRound("new plan");

    // The names are captured by value, because the parameters are gone when the returned function
    // runs.
    const auto press = [&](const char* button) { return [&, button] { wizard.press(button); }; };
    const auto set = [&](const char* field, double value) { return [=, &wizard] { wizard.set(field, value); }; };
    // Worked out at each call, since the corner moves in between. The zoom factor leads from the
    // plan to the place in the view.
    const auto corner = [&] { return view.plan.alarmZones[0].corners().at(0) * view.plan.zoomFactor; };
    // Builds up one plan: a later entry may need the zone of an earlier one. The changes by 0.01
    // are the smallest that two decimals allow and have to count as well.
    const std::pair<const char*, std::function<void()>> drawings[] = {
        {"picture", [&] { view.slotSetBackgroundImage(folder.filePath("site.png")); }},
        {"its rotation", set("doubleSpinBoxBackgroundRotation", 0.01)},
        {"sensor", press("pushButtonMoveSensorLEFT")},
        {"its distance", press("pushButtonMoveSensorUP")},
        {"its direction", set("doubleSpinBoxSensorAzimuthAngle", 0.01)},
        {"its height", set("doubleSpinBoxSensorInstallationHeight", 3.01)},
        {"its elevation", set("doubleSpinBoxSensorElevationAngle", -0.01)},
        {"scale",
         [&] {
             wizard.open("Reference Length");
             // A press without any movement is enough, since it already sets marks.
             view.drag({300, 300}, {300, 300});
         }},
        {"length", set("doubleSpinBoxReferenceLength", 12.34)},
        {"alarm zone", press("toolButtonAlarmZoneAdd")},
        {"its name", [&] { wizard.find<QLineEdit>("lineEditAlarmZoneName").insert("x"); }},
        {"its corner",
         [&] {
             wizard.open("Alarm Zones");
             view.drag(corner(), {100, 100});
         }},
        {"new corner", [&] { view.mouse(QEvent::MouseButtonDblClick, corner() + QPointF(9, 0)); }},
        {"ignore zone", press("toolButtonIgnoreZoneAdd")},
        {"another one", press("toolButtonIgnoreZoneAdd")},
        {"without it", press("toolButtonIgnoreZoneRemove")}};
    for (const auto& [name, draw] : drawings) {
        draw();
        EXPECT_FALSE(view.isSettled()) << name;
        // Puts the new state aside, so that the next step has to unsettle the plan by itself.
        // Otherwise the first change would answer for all the others. It also makes the removal of
        // the second ignore zone a change, unlike that of a zone which was never put aside.
        view.settledPlan = view.plan;
    }

    // What was written and read again may have passed through text. The loaded plan has to start
    // as settled and stay so through the same round.
    sw_siteplan_t loaded(3437);
    EXPECT_EQ(readConfiguration(writeConfiguration(view.plan), loaded), "");
    view.setPlan(loaded);
    lookRound("loaded plan");
}

TEST(Wizard, GivesTheTrackerIgnoreZonesInItsOwnFrame)
{
    sw_siteplan_t plan(3437);
    // The sensor's centre lies 3 pixels further right and down, at (100, 200). The first corner
    // (200, 100) is then 100 pixels to the right and 100 ahead, which at 0.1 m per pixel gives
    // (10, 10).
    plan.sensorPos = {97, 197};
    plan.meterPerPixel = 0.1f;
    // Only the fourth slot is in use, so the list for the tracker has to leave the empty ones out.
    plan.ignoreZones[3] = {{1, 3, {{200, 100}, {100, 200}, {100, 100}}}};
    // With azimuth 90 the sensor looks to the left: the corner is now 10 m behind it and still 10
    // m to its right. A turned picture works the opposite way and gives (-10, 10).
    const std::tuple<float, float, float, float> cases[] = {{0, 0, 10, 10}, {90, 0, 10, -10}, {0, 90, -10, 10}};
    for (const auto& [azimuth, rotation, x, y] : cases) {
        SCOPED_TRACE(testing::Message() << azimuth << ", the picture " << rotation);
        plan.azimuthAngle = azimuth;
        plan.backgroundRotation = rotation;
        const QVector<bt_ignore_zone_t> zones = plan.ignoreZonesOfTracker();
        ASSERT_EQ(zones.size(), 1);
        EXPECT_EQ(zones[0].nr_of_points, 3);
        EXPECT_NEAR(zones[0].points[0].x, x, 0.001);
        EXPECT_NEAR(zones[0].points[0].y, y, 0.001);
    }
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
