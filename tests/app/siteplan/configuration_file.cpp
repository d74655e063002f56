/*
 * Writes plans to configuration text and reads them back, whole, altered or broken. richPlan
 * supplies a plan with many values set, and with() puts another value for one key into its text,
 * so that a test can spoil a single thing. Reading fills the plan it is given and returns a
 * message, where an empty one means success. A single senseless value is passed over with success,
 * while a broken file has to leave the plan as it was.
 */
#include "siteplan/configurationfile.h"

#include <QBuffer>
#include <cmath>
#include <gmock/gmock.h>

using testing::HasSubstr;

namespace {

// Positions such as -12.5 and 250.25 fit into the two decimals of the file and can be compared
// exactly after loading; -3.456 and the scale don't, which shows how rounding is dealt with.
sw_siteplan_t richPlan()
{
    sw_siteplan_t plan(3437);
    plan.backgroundImage = QPixmap(300, 200);
    plan.backgroundImage.fill(Qt::darkGreen);
    plan.backgroundPos = {-12.5f, 40};
    plan.backgroundRotation = 30;
    plan.zoomFactor = 1.4f;
    plan.referencePoints = {SitePoint{100, 100}, SitePoint{733, 100}};
    plan.referenceLength = 20;
    // Has to come after the marks and the length, from which it gets 20 / 633, about 0.0316.
    plan.metersPerPixelFromReference();
    plan.sensorPos = {250.25f, 300};
    plan.azimuthAngle = -3.456f;
    plan.installationHeight = 4.5f;
    plan.hideStatic = plan.holdTracks = true;
    plan.distanceXMin = -33;
    // The name ends in a control character that XML 1.0 can't hold, so the test that loads it
    // compares only what stands before.
    plan.alarmZones[15] = {{1, 3, {{1, 2}, {30, 4}, {5, 60}}, "Tor \"Süd\" <&>\x01"}, true};
    plan.ignoreZones[9] = {{1, 4, {{0, 0}, {10, 0}, {10, 10}, {0, 10}}, "Haus"}};
    return plan;
}

// The file with another value for a key.
QByteArray with(const char* key, const char* value)
{
    // The space in front keeps a longer key with the same ending from matching. Space, equals sign
    // and quote make the 3: for MeterPerPixel the value begins 13 + 3 = 16 characters behind the
    // start of the match. The key has to be one that the file holds.
    QString file = writeConfiguration(richPlan());
    const int begin = file.indexOf(QString(" %1=\"").arg(key)) + int(strlen(key)) + 3;
    file.replace(begin, file.indexOf('"', begin) - begin, value);
    return file.toUtf8();
}

} // namespace

TEST(ConfigurationFile, GivesBackThePlan)
{
    const sw_siteplan_t plan = richPlan();
    const QByteArray file = writeConfiguration(plan);
    for (const char* line : {"<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n<Config date=\"", "\" Version=\"1.0\">\n",
                             "\n    <ProductInformation ProductCode=\"3437\"/>\n    <Configuration BackgroundImage=\"",
                             "\n    <Configuration Radarsensor_AzimuthAngle=\"-3.46\"/>\n",
                             "\n    <Configuration PlotPreferences_HideStatic=\"1\"/>\n",
                             "\n    <Configuration PlotPreferences_DistanceXMin=\"-33.00\"/>\n",
                             "\n    <Configuration AlarmZone_15_NrOfZonePoints=\"3\"/>\n"
                             "    <Configuration AlarmZone_15_ZonePoint_0_X=\"1.00\"/>\n"
                             "    <Configuration AlarmZone_15_ZonePoint_0_Y=\"2.00\"/>\n"})
        EXPECT_THAT(file.toStdString(), HasSubstr(line));
    // The two zones have 3 + 4 = 7 corners, each with a line for X and one for Y.
    EXPECT_EQ(file.count("\n    <"), 129 + 2 * 7);
    EXPECT_TRUE(file.endsWith("\n</Config>"));

    // Another model than that of the file, whose product code must not be taken over. The second
    // round reads into a plan that is already filled and has to give the same.
    sw_siteplan_t loaded(3436);
    for (int round = 0; round < 2; ++round) {
        EXPECT_EQ(readConfiguration(file, loaded), "");
        EXPECT_EQ(loaded.productCode, 3436);
        EXPECT_EQ(loaded.backgroundImage.toImage(), plan.backgroundImage.toImage());
        EXPECT_TRUE(loaded.backgroundPos == plan.backgroundPos);
        EXPECT_EQ(loaded.zoomFactor, plan.zoomFactor);
        EXPECT_EQ(loaded.meterPerPixel, plan.meterPerPixel) << "all of its decimals";
        EXPECT_TRUE(loaded.sensorPos == plan.sensorPos);
        EXPECT_FLOAT_EQ(loaded.azimuthAngle, -3.46f);
        EXPECT_TRUE(loaded.hideStatic && loaded.holdTracks && !loaded.hideMoving);
        EXPECT_TRUE(loaded.hideTargetsXY) << "the model's own";
        EXPECT_EQ(loaded.distanceXMin, -33);
        EXPECT_EQ(loaded.alarmZones[15].enable, 1u);
        EXPECT_EQ(loaded.alarmZones[15].corners(), plan.alarmZones[15].corners());
        EXPECT_TRUE(loaded.alarmZones[15].name.startsWith("Tor \"Süd\" <&>"));
        EXPECT_EQ(loaded.ignoreZones[9].corners(), plan.ignoreZones[9].corners());
    }
}

TEST(ConfigurationFile, HasNoKeyForTheNodesOfZones)
{
    sw_siteplan_t plan(3437);
    SiteZone& zone = plan.alarmZones[3] = {{1, 4, {{0, 0}, {100, 0}, {100, 100}, {0, 100}}}};
    const int before = writeConfiguration(plan).count("<Configuration ");
    zone.insertCorner({0, 50});
    zone.insertCorner({50, 0});
    ASSERT_EQ(zone.nodes, (std::vector<uint32_t>{0, 2}));
    const QByteArray file = writeConfiguration(plan);
    EXPECT_EQ(file.count("<Configuration "), before + 4) << "two corners";

    // Release 1.049 wrote one.
    const QByteArray ofBefore =
        QByteArray(file).replace("</Config>", "<Configuration AlarmZone_3_AddedPoints=\"0 2\"/></Config>");
    // The older key is passed over without a message. The six corners come back in order, but
    // nodes is {4, 5} instead of {0, 2}, as nothing read from the file tells which corners were
    // added.
    for (const QByteArray& saved : {file, ofBefore}) {
        sw_siteplan_t loaded(3437);
        EXPECT_EQ(readConfiguration(saved, loaded), "");
        EXPECT_EQ(loaded.alarmZones[3].corners(), zone.corners());
        EXPECT_EQ(loaded.alarmZones[3].nodes, (std::vector<uint32_t>{4, 5}));
    }
}

TEST(ConfigurationFile, ScaleComesFromTheMarksWhereTheyAgree)
{
    // The marks give 0.0316, or 0.03 with two decimals. A stored 0.03 agrees and is replaced by
    // the exact quotient, 0.50 disagrees and counts as stored, and the others can't be a scale,
    // which leaves 0.25.
    const std::pair<const char*, float> cases[] = {{"0.03", 20.f / 633}, {"0.50", 0.5f}, {"0.00", 0.25f},
                                                   {"-1.00", 0.25f},     {"nan", 0.25f}, {"", 0.25f}};
    for (const auto& [stored, expected] : cases) {
        sw_siteplan_t plan(3437);
        EXPECT_EQ(readConfiguration(with("MeterPerPixel", stored), plan), "");
        EXPECT_FLOAT_EQ(plan.meterPerPixel, expected) << stored;
    }

    // 2 / 633 is 0.0032 and is written as 0.00. Here that agrees with the marks and gives the
    // quotient, though 0.00 is turned down above.
    sw_siteplan_t fine = richPlan(), loaded(3437);
    fine.referenceLength = 2;
    fine.metersPerPixelFromReference();
    const QByteArray file = writeConfiguration(fine);
    EXPECT_TRUE(file.contains("MeterPerPixel=\"0.00\""));
    readConfiguration(file, loaded);
    EXPECT_FLOAT_EQ(loaded.meterPerPixel, 2.f / 633);
}

TEST(ConfigurationFile, LeavesOutWhatMakesNoSense)
{
    const sw_siteplan_t before(3437);
    // Returns the whole text of the plan after reading one value, so that a value passed over
    // shows as no difference anywhere.
    const auto load = [&](const char* key, const char* value) {
        sw_siteplan_t plan = before;
        EXPECT_EQ(readConfiguration(QString("<Config %1=\"%2\"/>").arg(key, value).toUtf8(), plan), "") << key;
        return writeConfiguration(plan).mid(100); // behind the time
    };
    const QByteArray unchanged = writeConfiguration(before).mid(100);
    // Corners are numbered 0 to 9, so a count of 11 and a corner 10 are both out of range.
    const std::pair<const char*, const char*> cases[] = {{"Zoomfaktor", "0.00"},
                                                         {"Zoomfaktor", "inf"},
                                                         {"Zoomfaktor", "1000"},
                                                         {"ReferenceLength", "-2"},
                                                         {"Background_PosX", "1e7"},
                                                         {"Background_PosX", "1,5"},
                                                         {"PlotPreferences_HideStatic", "yes"},
                                                         {"AlarmZone_20_Enable", "1"},
                                                         {"AlarmZone_-1_Enable", "1"},
                                                         {"IgnoreZone_10_ZoneName", "x"},
                                                         {"AlarmZone_0_NrOfZonePoints", "11"},
                                                         {"AlarmZone_0_ZonePoint_10_X", "5"}};
    for (const auto& [key, value] : cases)
        EXPECT_EQ(load(key, value), unchanged) << key << " " << value;
    // Proves that a value given this way is read at all; otherwise the cases above would pass with
    // nothing read.
    EXPECT_NE(load("Zoomfaktor", "2"), unchanged);
}

TEST(ConfigurationFile, KeepsAPictureOfWhichThePlanUsesLess)
{
    QPixmap large(12800, 100);
    large.fill(Qt::darkGreen);
    sw_siteplan_t plan = richPlan(), loaded(3437);
    plan.backgroundImage = large;
    const QByteArray file = writeConfiguration(plan);
    EXPECT_EQ(readConfiguration(file, loaded), "");
    // The width is halved to 6400 and the height with it, yet saving the loaded plan gives the
    // same text, so loading and saving doesn't shrink the stored picture.
    EXPECT_EQ(loaded.backgroundImage.size(), QSize(6400, 50));
    EXPECT_EQ(loaded.backgroundCentre(), plan.backgroundCentre());
    EXPECT_TRUE(writeConfiguration(loaded).mid(100) == file.mid(100));
}

TEST(ConfigurationFile, IsNotLoadedWithAPictureThatTakesAllMemory)
{
    QByteArray picture;
    QBuffer buffer(&picture);
    QImage(8, 8, QImage::Format_RGB32).save(&buffer, "JPEG");
    // In a JPEG the marker FF C0 is followed by two bytes of length and one of precision, hence
    // the 5. 0x7530 is 30000; at four bytes a pixel such a picture would take 3.6 GB, though its
    // data is still that of 8 x 8 pixels.
    picture.replace(picture.indexOf("\xFF\xC0") + 5, 4, "\x75\x30\x75\x30"); // its height and width
    sw_siteplan_t plan(3437);
    EXPECT_EQ(readConfiguration(with("BackgroundImage", picture.toBase64()), plan),
              "its picture can´t be read: 30000 x 30000 pixels are too many");
}

TEST(ConfigurationFile, ThatIsBrokenChangesNothing)
{
    const QByteArray whole = writeConfiguration(richPlan());
    // The closing tag has 9 characters, so the third case lacks nothing else and still has to be
    // refused.
    const std::pair<const char*, QByteArray> cases[] = {{"empty", ""},
                                                        {"cut off", whole.left(whole.size() * 9 / 10)},
                                                        {"without its last line", whole.left(whole.size() - 9)},
                                                        {"another file", "PNG"},
                                                        {"another XML file", "<html><p class=\"a\">b</p></html>"},
                                                        {"drawing", with("BackgroundImage", "PHN2Zy8+")},
                                                        {"picture", with("BackgroundImage", "iVBORw0KGgo=")}};
    for (const auto& [name, file] : cases) {
        sw_siteplan_t plan(3437);
        EXPECT_NE(readConfiguration(file, plan), "") << name;
        EXPECT_TRUE(plan.backgroundImage.isNull()) << name;
        // richPlan writes a zoom of 1.4, so a 1 shows that no value got in before the picture was
        // found to be damaged.
        EXPECT_EQ(plan.zoomFactor, 1) << name;
    }
    sw_siteplan_t plan = richPlan();
    EXPECT_EQ(readConfiguration(with("BackgroundImage", ""), plan), "");
    EXPECT_TRUE(plan.backgroundImage.isNull()) << "none";
}
