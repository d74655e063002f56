/*
 * Drives the site plan widget through its slots and judges it mostly by the colours of single
 * pixels in its label. Helpers turn a range and angle into a view pixel, build one target in both
 * report forms, and compute blended colours to compare with. The tests go from targets and tracks
 * to the placing of the sensor, zones, background images and the scale. Each builds its own plan,
 * so no state passes between them, but within a test the order of slot calls matters.
 */
#include "shownplan.h"
#include "siteplan/picture.h"

#include <QBuffer>
#include <QMessageBox>
#include <QPainter>
#include <cmath>
#include <map>
#include <string>
#include <vector>

namespace {

// Turns metres and degrees into a view pixel for a sensor centred on (503, 653) at 4 pixels a
// metre. Positive angles lie to the left, hence the minus before the sine. For example, 30 m at 0
// degrees gives (503, 533).
QPointF placeOf(double range, double angle)
{
    const double radians = angle * M_PI / 180;
    return {503 + 4 * -range * std::sin(radians), 653 - 4 * range * std::cos(radians)};
}

// The same target as the sensor and as the tracker report it.
targetList_vx sensorTarget(float range, float angle, float velocity) { return {20, range, velocity, angle, 0, 0}; }

// Converts to x to the right and y ahead. A positive velocity means coming closer, so the radial
// velocity has the opposite sign and vx, vy point at the sensor: 30 m, 0 degrees and velocity 4
// give y = 30, vy = -4 and a radial velocity of -4.
bt_target_list_xy_t trackerTarget(float range, float angle, float velocity)
{
    const float radians = float(angle * M_PI / 180);
    bt_target_list_xy_t target{};
    target.signal = 20;
    target.angle = angle;
    target.x = -range * std::sin(radians);
    target.y = range * std::cos(radians);
    target.radial_velocity = -velocity;
    target.vx = velocity * std::sin(radians);
    target.vy = -velocity * std::cos(radians);
    target.valid = 1;
    return target;
}

// Blends an opaque colour with a translucent one, channel by channel. Qt::gray (160, 160, 164)
// under red with alpha 100 gives (197, 97, 100).
QColor over(QColor below, QColor top)
{
    const auto mix = [&](int a, int b) { return int(std::lround(a + (b - a) * top.alphaF())); };
    return {mix(below.red(), top.red()), mix(below.green(), top.green()), mix(below.blue(), top.blue())};
}

// Allows 2 steps a channel, because several blended layers can round differently from over().
bool alike(const std::string& name, QColor b)
{
    const QColor a(name.c_str());
    return std::abs(a.red() - b.red()) <= 2 && std::abs(a.green() - b.green()) <= 2 &&
           std::abs(a.blue() - b.blue()) <= 2;
}

TEST(SitePlanTargets, StandWhereTheyAreMeasured)
{
    SitePlan plan;
    // Widens the limits first, as the 100 m target lies beyond the 60 m that a new plan shows.
    plan.slotDistanceXMin(-150);
    plan.slotDistanceXMax(150);
    plan.slotDistanceYMax(225);
    plan.slotPlotTargetData({sensorTarget(10, -40, 4), sensorTarget(30, 0, -4), sensorTarget(100, 40, 0)});
    // The places are written out, so this test checks the geometry without placeOf(): 10 m at -40
    // degrees is 25.7 pixels right of 503 and 30.6 above 653, cut to (528, 622).
    EXPECT_EQ(plan.colorAt({528, 622}), "#ff6030");
    EXPECT_EQ(plan.colorAt({503, 533}), "#a0ef60");
    EXPECT_EQ(plan.colorAt({245, 346}), "#000000");
}

TEST(SitePlanTargets, TellTheirSpeedByColour)
{
    SitePlan ofSensor(3436);
    SitePlan ofTracker(3437);
    // The pairs 0.5 and 0.51, 3 and 3.01 sit on both sides of a colour step, and the step value
    // itself still has the lower colour. The sign chooses between reds and greens, and 0.005
    // counts as standing still.
    const std::pair<float, const char*> cases[] = {
        {0.005f, "#000000"}, {0.5f, "#6a0000"},  {0.51f, "#9d0000"},  {3, "#ff5020"},
        {3.01f, "#ff6030"},  {-0.5f, "#144600"}, {-3.01f, "#a0ef60"},
    };
    for (const auto& [velocity, color] : cases) {
        ofSensor.slotPlotTargetData({sensorTarget(30, 50, velocity)});
        EXPECT_EQ(ofSensor.colorAt(placeOf(30, 50)), color) << velocity;
        ofTracker.slotPlotTargetListXy({trackerTarget(30, 50, velocity)});
        EXPECT_EQ(ofTracker.colorAt(placeOf(30, 50)), color) << velocity;
    }
    // With this limit 0.005 is no longer black but has the colour that took more than 3 above, so
    // the colour steps move with the limit.
    ofSensor.slotDefineStaticMax(0.001);
    ofSensor.slotPlotTargetData({sensorTarget(30, 0, 0.005f)});
    EXPECT_EQ(ofSensor.colorAt(placeOf(30, 0)), "#ff6030");
}

TEST(SitePlanTargets, OutsideTheLimitsAreLeftOut)
{
    SitePlan plan;
    // The limits themselves are still shown, at 60 m and at 55 degrees to either side; a tenth
    // more is not.
    const struct
    {
        float range, angle;
        bool shown;
    } cases[] = {{60, 0, true},   {60.1f, 0, false},  {30, 55, true},
                 {30, -55, true}, {30, 55.1f, false}, {30, -55.1f, false}};
    for (const auto& [range, angle, shown] : cases) {
        plan.slotPlotTargetData({sensorTarget(range, angle, 0)});
        EXPECT_EQ(plan.colorAt(placeOf(range, angle)) == "#000000", shown) << range << " m, " << angle;
    }
}

TEST(SitePlanTargets, HeldOnesStayUntilFiveThousandNewerOnesCame)
{
    SitePlan plan;
    plan.slotHoldTracks(true);
    plan.slotPlotTargetData({sensorTarget(30, 0, 0)});
    QList<targetList_vx> newer;
    // These stand at 20 degrees, clear of the pixel that is checked. With the first target they
    // make 5000, which all fit; the single one sent later pushes out the oldest.
    for (int i = 0; i < 4999; ++i)
        newer << sensorTarget(10, 20, 0);
    const auto oldestShown = [&] {
        plan.slotHideTargets(false);
        return plan.colorAt(placeOf(30, 0)) == "#000000";
    };
    plan.slotPlotTargetData(newer);
    EXPECT_TRUE(oldestShown());
    plan.slotPlotTargetData({sensorTarget(10, 20, 0)});
    EXPECT_FALSE(oldestShown());
}

TEST(SitePlanTargets, HeldOnesGoWhenTheUserLetsGo)
{
    for (const int model : {3436, 3437}) {
        SitePlan plan(model);
        // Feeds both report forms to either model, so the test need not know which one a model
        // draws from.
        const auto show = [&](float range) {
            plan.slotPlotTargetData({sensorTarget(range, 0, 0)});
            plan.slotPlotTargetListXy({trackerTarget(range, 0, 0)});
        };
        plan.slotHoldTracks(true);
        show(20);
        show(40);
        EXPECT_EQ(plan.colorAt(placeOf(20, 0)), "#000000");
        // Letting go removes what earlier lists left behind, while the latest list stays on the
        // screen.
        plan.slotHoldTracks(false);
        EXPECT_NE(plan.colorAt(placeOf(20, 0)), "#000000");
        EXPECT_EQ(plan.colorAt(placeOf(40, 0)), "#000000") << "of the last list";
    }
}

TEST(SitePlanTracks, AreDrawnInTheColourThatIsAnnounced)
{
    SitePlan plan(3437);
    plan.slotHideClass(true);
    std::map<uint32_t, std::string> colors;
    std::vector<uint32_t> removed;
    // emplace() reports false for an id that is already there, so a track whose colour is
    // announced twice fails the test.
    QObject::connect(&plan, &swplot::signalNewTrackColor,
                     [&](QColor color, uint32_t id) { EXPECT_TRUE(colors.emplace(id, nameOf(color)).second); });
    QObject::connect(&plan, &swplot::signalRemoveTrackColor, [&](uint32_t id) { removed.push_back(id); });
    plan.slotPlotTrackData({track(7, 1, 10, 20), track(8, 3, -10, 20)});
    // Track 7 is 10 m to the right and 20 m ahead: 503 + 40 and 653 - 80.
    EXPECT_EQ(plan.colorAt({543, 573}), colors[7]);
    EXPECT_EQ(plan.colorAt({463, 573}), colors[8]);
    EXPECT_NE(colors[7], colors[8]);
    // Track 7 is missing from this list, which must announce its removal, while track 8 moves 10 m
    // and keeps its colour without a new announcement.
    plan.slotPlotTrackData({track(8, 3, -10, 30)});
    EXPECT_EQ(removed, std::vector<uint32_t>{7});
    EXPECT_NE(plan.colorAt({543, 573}), colors[7]);
    EXPECT_EQ(plan.colorAt({463, 533}), colors[8]);
    // Track 8 is of class 3, which this slot hides.
    plan.slotHideClassOther(true);
    EXPECT_NE(plan.colorAt({463, 533}), colors[8]);
}

TEST(SitePlanTracks, BringTheLegendOfTheirClasses)
{
    SitePlan plan;
    const std::string background = plan.colorAt({10, 10});
    plan.slotHideClassOther(true);
    EXPECT_EQ(plan.colorAt({10, 10}), background);
    // Even an empty track list brings the legend; hiding a class before that does not.
    plan.slotPlotTrackData({});
    EXPECT_EQ(plan.colorAt({10, 10}), "#a0a0a0");
}

TEST(SitePlanTracks, HaveThePictureOfTheirClass)
{
    SitePlan plan;
    // This first list brings the legend and creates the track, so the pictures compared below
    // differ only by class.
    plan.slotPlotTrackData({track(7, 1, 10, 20)});
    std::vector<QImage> pictures;
    for (const uint32_t classId : {1, 2, 3}) {
        plan.slotPlotTrackData({track(7, classId, 10, 20)});
        const QImage picture = plan.findChild<QLabel*>("label")->pixmap(Qt::ReturnByValue).toImage();
        EXPECT_THAT(pictures, testing::Not(testing::Contains(picture))) << classId;
        pictures.push_back(picture);
    }
}

TEST(SitePlanView, KeepsTheSensorAtTheBottomUntilItIsPlaced)
{
    // The expected position is half the width and 50 pixels above the bottom, divided by the zoom:
    // for 0.8 that is 500 / 0.8 = 625 and 650 / 0.8 = 812.5. Model 3417 keeps a default position
    // instead.
    const struct
    {
        int productCode;
        float zoom;
        SitePoint sensor;
    } cases[] = {
        {3422, 2.6f, {500 / 2.6f, 650 / 2.6f}}, {3437, 1, {500, 650}}, {3548, 0.8f, {625, 812.5f}}, {3417, 1, {}}};
    for (const auto& [productCode, zoom, sensor] : cases) {
        SitePlan plan(productCode);
        // Shrinking and growing back shows that the sensor follows the window in both directions.
        plan.resize(800, 600);
        plan.resize(1000, 700);
        EXPECT_EQ(plan.plan.zoomFactor, zoom) << productCode;
        EXPECT_EQ(plan.plan.sensorPos.x, sensor.x) << productCode;
        EXPECT_EQ(plan.plan.sensorPos.y, sensor.y) << productCode;
    }

    // Three ways to count as placed: a position other than the automatic one, setting a
    // background, and starting to edit zones. After each of them a resize must leave the sensor
    // alone.
    const std::pair<const char*, void (*)(SitePlan&)> placings[] = {
        {"moved",
         [](SitePlan& plan) {
             plan.plan.sensorPos = {500, 600};
         }},
        {"background", [](SitePlan& plan) { plan.slotSetBackgroundImage(""); }},
        {"edited", [](SitePlan& plan) { plan.slotSetEditMode(EditAlarmZones); }},
    };
    for (const auto& [name, place] : placings) {
        SitePlan plan;
        place(plan);
        const SitePoint placed = plan.plan.sensorPos;
        plan.resize(800, 600);
        EXPECT_TRUE(plan.plan.sensorPos == placed) << name;
    }
}

TEST(SitePlanView, HasTheSensorOfALoadedPlanInIt)
{
    // The centre lies 3 plan units beyond sensorPos, so (100, 200) at zoom 2 is shown at (206,
    // 406) and stays. The others would fall outside the 1000 x 700 view, and the place they are
    // moved to depends on the azimuth.
    const struct
    {
        SitePoint sensor;
        float azimuth;
        QPointF place; // in the view
    } cases[] = {{{100, 200}, 0, {206, 406}},
                 {{900, 600}, 0, {497.5, 645}},
                 {{900, 600}, 90, {945, 347.5}},
                 {{-40, 10}, 180, {497.5, 50}}};
    for (const auto& [sensor, azimuth, place] : cases) {
        SitePlan view(3437);
        sw_siteplan_t loaded = view.plan;
        loaded.zoomFactor = 2;
        loaded.sensorPos = sensor;
        loaded.azimuthAngle = azimuth;
        // The first corner sits on the sensor, so it tells below whether the zones were shifted by
        // the same amount.
        loaded.alarmZones[0] = {{1, 3, {{sensor.x, sensor.y}, {0, 0}, {10, 0}}}};
        view.setPlan(loaded);
        const QPointF shown = view.plan.sensorCentre() * 2;
        EXPECT_NEAR(shown.x(), place.x(), 0.01) << sensor.x;
        EXPECT_NEAR(shown.y(), place.y(), 0.01) << sensor.x;
        EXPECT_NEAR(view.plan.alarmZones[0].point[0].x, view.plan.sensorPos.x, 0.01) << "all of the plan moves";
    }
}

TEST(SitePlanView, HasTheSensorAndItsFirstMetresOnALargeScreenToo)
{
    SitePlan view;
    view.resize(3300, 2000);
    const auto showsSensor = [&] {
        view.slotPlotTargetData({sensorTarget(5, 0, 4)});
        const QPointF sensor = view.plan.sensorCentre();
        // The layers are nested from the bottom up: grey background, translucent red, then
        // translucent light grey.
        EXPECT_TRUE(alike(view.colorAt(sensor), over(over(Qt::gray, {255, 0, 0, 100}), {192, 192, 192, 80})));
        // The target is 5 m ahead, which is 20 pixels above the sensor.
        EXPECT_EQ(view.colorAt(sensor - QPointF(0, 20)), "#ff6030");
    };
    showsSensor();
    sw_siteplan_t loaded = view.plan;
    loaded.sensorPos = {3000, 1900};
    view.setPlan(loaded);
    showsSensor();

    for (const sw_alarmzones_t& zone : view.plan.alarmZones) {
        // The loop holds a reference into the plan, so the corners read next are those that
        // addZone() has just filled in.
        view.addZone(EditAlarmZones);
        EXPECT_NE(view.colorAt(zone.corners().boundingRect().center()), nameOf(Qt::gray)) << zone.name.toStdString();
    }
}

TEST(SitePlanZones, ShowTheirStateInAllOfAGrownWindow)
{
    SitePlan plan;
    // Puts the sensor below the 700 pixels of the window; being moved by hand, it stays there on
    // the resize.
    plan.plan.sensorPos = {500, 1200};
    // Both zones start beyond the first width of 1000, so they come into view only when the window
    // grows to 1200. The second one is in alarm and must have red on top of the idle tint.
    plan.plan.alarmZones[0] = {{1, 4, {{1050, 50}, {1100, 50}, {1100, 100}, {1050, 100}}}};
    plan.plan.alarmZones[1] = {{1, 4, {{1150, 50}, {1190, 50}, {1190, 100}, {1150, 100}}}, true};
    plan.resize(1200, 700);
    const QColor idle = over(Qt::gray, {255, 158, 182, 77});
    EXPECT_TRUE(alike(plan.colorAt({1075, 75}), idle));
    EXPECT_TRUE(alike(plan.colorAt({1170, 75}), over(idle, {255, 0, 0, 120})));
}

TEST(SitePlanBackground, SurvivesAnImageThatCannotBeRead)
{
    QTemporaryDir folder;
    const QString good = folder.filePath("good.png"), bad = folder.filePath("bad.png"),
                  none = folder.filePath("none.png");
    QPixmap image(200, 100);
    image.fill(Qt::darkGreen);
    ASSERT_TRUE(image.save(good));
    // Opening for writing creates an empty file, so bad.png exists but holds no image, while
    // none.png is never created. That separates the two messages.
    QFile(bad).open(QFile::WriteOnly);

    SitePlan plan;
    plan.slotSetBackgroundImage(good);
    for (const QString& expected :
         {"Could not read Backgroundimage: " + bad, "Could not find Backgroundimage: " + none}) {
        QString text;
        whenShown<QMessageBox>([&](QMessageBox* box) {
            text = box->text();
            box->accept();
        });
        // Takes the path back out of the message, as the part after the first ": ".
        plan.slotSetBackgroundImage(expected.section(": ", 1));
        EXPECT_EQ(text.toStdString(), expected.toStdString());
        // The image loaded before must still be shown after either failure.
        EXPECT_EQ(plan.colorAt({100, 50}), nameOf(Qt::darkGreen));
    }
}

TEST(SitePlanBackground, HasNoMorePixelsThanThePlanCanUse)
{
    const QTemporaryDir folder;
    const QString large = folder.filePath("large.png");
    // One bit a pixel keeps this tall image small in memory and on disk.
    QImage image(100, 12800, QImage::Format_Mono);
    image.fill(1);
    ASSERT_TRUE(image.save(large));
    SitePlan plan;
    plan.plan.backgroundScale = 2; // of the picture before
    plan.slotSetBackgroundImage(large);
    // The height is halved from 12800 to 6400 and the width follows, from 100 to 50. The centre is
    // half of that, so the old scale of 2 must have been dropped; with it the centre would be (50,
    // 6400).
    EXPECT_EQ(plan.plan.backgroundImage.size(), QSize(50, 6400));
    EXPECT_EQ(plan.plan.backgroundCentre(), QPointF(25, 3200));
}

TEST(SitePlanBackground, ShowsAPhotoAsItsCameraWasHeld)
{
    // Of a photo whose left half is black.
    const auto read = [](int width, char orientation) {
        QImage image(width, 64, QImage::Format_RGB32);
        image.fill(Qt::white);
        // The painter is a temporary, so it has finished with the image before save() reads it.
        QPainter(&image).fillRect(0, 0, width / 2, 64, Qt::black);
        QBuffer file;
        image.save(&file, "JPEG");
        file.close();
        QByteArray exif =
            QByteArray::fromHex("ffe1002245786966000049492a0008000000010012010300010000000000000000000000");
        // Byte 28 of this block carries the orientation, and the block goes in right after the two
        // bytes that start a JPEG.
        exif[28] = orientation;
        file.buffer().insert(2, exif);
        return readPicture(file).pixels.toImage();
    };
    // The points are the middles of the two halves. Orientation 6 is a quarter turn clockwise, so
    // 128 x 64 becomes 64 x 128 and the black left half ends up on top; 8 turns the other way and
    // puts it at the bottom.
    const struct
    {
        char orientation;
        QSize size;
        QPoint black, white;
    } cases[] = {{1, {128, 64}, {32, 32}, {96, 32}},
                 {3, {128, 64}, {96, 32}, {32, 32}},
                 {6, {64, 128}, {32, 32}, {32, 96}},
                 {8, {64, 128}, {32, 96}, {32, 32}}};
    for (const auto& [orientation, size, black, white] : cases) {
        const QImage picture = read(128, orientation);
        ASSERT_EQ(picture.size(), size) << int(orientation);
        // Lightness is compared with wide margins, since JPEG does not keep exact colours.
        EXPECT_LT(picture.pixelColor(black).lightness(), 50) << int(orientation);
        EXPECT_GT(picture.pixelColor(white).lightness(), 200) << int(orientation);
    }
    // 12800 x 64 is halved to 6400 x 32 and then turned.
    EXPECT_EQ(read(12800, 6).size(), QSize(32, 6400)) << "made smaller while it is read";
}

TEST(SitePlanScale, FollowsTheReferenceMarks)
{
    sw_siteplan_t plan(3436);
    // Marks 100 pixels apart give 0.1, so they stand for 10 m here. Distances of 0.0005 and 0
    // would give 20000 and a division by zero; both end at 10 instead.
    for (const auto& [distance, metersPerPixel] : {std::pair(100.f, 0.1f), {0.0005f, 10.f}, {0.f, 10.f}}) {
        plan.referencePoints = {SitePoint{0, 40}, SitePoint{distance, 40}};
        plan.metersPerPixelFromReference();
        EXPECT_FLOAT_EQ(plan.meterPerPixel, metersPerPixel) << distance;
    }
}

} // namespace

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
