/*
 * Checks the window for the tracker's parameters against a running tracker. A number typed into a
 * box goes to the tracker on Enter, and updateParameterWidgets() brings the tracker's numbers back
 * into the boxes. Files take the same values out and in again, and refusals appear as message
 * boxes, which the fixture collects and closes. The fixture changes the tracker behind the
 * window's back to test one direction alone. The last test takes a whole tracker interface
 * instead, where height and elevation are shared with the site.
 */
#include "sensor/sensormodel.h"
#include "tracker_ui/bht_interface.h"
#include "tracker_ui/bht_parameter.h"
#include "tracker_ui/widgetvalues.h"
#include "windows.h"

#include <QCheckBox>
#include <QCommandLinkButton>
#include <QGroupBox>
#include <QKeyEvent>
#include <QMessageBox>
#include <QSpinBox>

using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// Replaces the text key by key, as a user would. The edit stays open afterwards; pressEnter() is
// what ends it.
void type(QAbstractSpinBox& box, const QString& text)
{
    box.selectAll();
    for (const QChar character : text) {
        QKeyEvent key(QEvent::KeyPress, 0, Qt::NoModifier, character);
        QCoreApplication::sendEvent(&box, &key);
    }
}

void pressEnter(QWidget& widget)
{
    QKeyEvent key(QEvent::KeyPress, Qt::Key_Return, Qt::NoModifier);
    QCoreApplication::sendEvent(&widget, &key);
}

class ParameterWindowTest : public testing::Test
{
protected:
    // Focus works only in an active window, and the system activates it some time after the
    // request, hence the waiting.
    ParameterWindowTest()
    {
        window.show();
        window.activateWindow();
        EXPECT_TRUE(happens([this] { return window.isActiveWindow(); }));
    }

    template <class Widget> Widget& find(const char* name) { return *window.findChild<Widget*>(name); }

    // Asks the tracker and not the window, so a box that merely looks right does not pass. Whole
    // numbers and switches come as float as well.
    float tracked(bt_parameter_t id)
    {
        float value = -1;
        tracker.use([&](bht_tracker& tracker) { return tracker.get_parameter(id, &value); });
        return value;
    }

    // Hands all values over in one call, because some are only accepted together, and then lets
    // the window read them. If the tracker refuses, the window is not updated.
    void track(std::vector<bt_parameter_value_t> values)
    {
        const uint32_t result =
            tracker.use([&](bht_tracker& tracker) { return tracker.set_parameters(values.data(), values.size()); });
        ASSERT_EQ(result, uint32_t(BHT_OK));
        window.updateParameterWidgets();
    }

    // What the window says until it is done.
    template <class Work> std::vector<std::string> told(Work work)
    {
        std::vector<std::string> texts;
        QTimer timer;
        QObject::connect(&timer, &QTimer::timeout, &timer, [&] {
            auto* message = qobject_cast<QMessageBox*>(QApplication::activeModalWidget());
            if (!message) return;
            texts.push_back(message->text().toStdString());
            message->accept();
        });
        timer.start(10);
        work();
        return texts;
    }

    std::vector<std::string> clickFileButton(const char* button, const QString& file)
    {
        return told([&] {
            // Has to be prepared before the click, as click() returns only after the button's work
            // is done.
            chooseFile(file);
            find<QCommandLinkButton>(button).click();
        });
    }
    std::vector<std::string> save(const QString& file)
    {
        return clickFileButton("commandLinkButton_SaveParameterFile", file);
    }
    std::vector<std::string> load(const QString& file)
    {
        return clickFileButton("commandLinkButton_LoadParameterFile", file);
    }

    QByteArray content(const QString& name)
    {
        QFile file(name);
        EXPECT_TRUE(file.open(QIODevice::ReadOnly)) << name.toStdString();
        return file.readAll();
    }
    QString write(const QByteArray& content)
    {
        // Truncates what an earlier case has written. The file is closed when this function
        // returns, so the window reads the complete content.
        QFile file(path("written.ipf"));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly));
        file.write(content);
        return file.fileName();
    }
    QString path(const char* name) { return folder.filePath(name); }

    struct StartedTracker : SharedTracker
    {
        StartedTracker()
        {
            // The window takes its first numbers from the tracker, so the tracker is initialised
            // and has its defaults before the window is built.
            use([](bht_tracker& tracker) {
                tracker.init_tracker(0.1f);
                return tracker.set_default_values(3437);
            });
        }
    };

    // Boxes with a comma; files have a point all the same.
    struct German
    {
        German() { QLocale::setDefault(QLocale::German); }
        ~German() { QLocale::setDefault(QLocale::c()); }
    };

    // The order of these members counts. The locale comes first, because widgets take the default
    // one when they are made, and the window comes last, because it needs the tracker. In reverse
    // the window goes first and the locale is put back at the end.
    const German german;
    const QTemporaryDir folder;
    StartedTracker tracker;
    bht_parameter window{tracker, SensorModel::of(3437)};
};

} // namespace

TEST_F(ParameterWindowTest, GivesEachValueToTheTracker)
{
    auto& speed = find<QDoubleSpinBox>("doubleSpinBox_StopAndGoMinActivationSpeed");
    speed.setFocus();
    // With a comma, as the boxes are German here.
    type(speed, "1,25");
    EXPECT_FLOAT_EQ(tracked(BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED), 0.5f) << "not while it is typed";
    pressEnter(speed);
    EXPECT_FLOAT_EQ(tracked(BT_PARAMETER_F32_STOP_AND_GO_MIN_ACTIVATION_SPEED), 1.25f);

    // setValue() alone is like an unfinished entry; the number goes to the tracker with Enter.
    find<QSpinBox>("spinBox_predictionCount").setValue(33);
    pressEnter(find<QSpinBox>("spinBox_predictionCount"));
    EXPECT_EQ(tracked(BT_PARAMETER_SI16_PREDICTION_COUNT), 33);
    find<QSpinBox>("spinBox_TerminationMMax").setValue(44);
    pressEnter(find<QSpinBox>("spinBox_TerminationMMax"));
    EXPECT_EQ(tracked(BT_PARAMETER_UI16_TERMINATION_M_MAX), 44);
    // A check box has nothing to finish, so its click counts at once.
    find<QCheckBox>("checkBox_TargetListCheck").click();
    EXPECT_EQ(tracked(BT_PARAMETER_UI16_TARGET_LIST_CHECKSUM_ACTIVE), 0);
}

TEST_F(ParameterWindowTest, ShowsWhatTheTrackerHas)
{
    EXPECT_EQ(find<QLabel>("label_TrackerVersion").text(), "v2.015");
    EXPECT_EQ(find<QLabel>("label_TrackerReleaseDate").text(), "12.12.2019");

    auto& height = find<QDoubleSpinBox>("doubleSpinBox_InstallationHeight");
    // Changes the tracker only, so the window has to show numbers that nobody entered in it.
    track({{BT_PARAMETER_F32_INSTALLATION_HEIGHT, 7.5f}, {BT_PARAMETER_UI16_NM_TERMINATION_ACTIVE, 0}});
    EXPECT_EQ(height.value(), 7.5);
    EXPECT_FALSE(find<QGroupBox>("groupBox_NMtermination").isChecked());
    EXPECT_FALSE(find<QSpinBox>("spinBox_TerminationNMin").isEnabled()) << "its group is off";

    height.setFocus();
    type(height, "12");
    track({{BT_PARAMETER_F32_INSTALLATION_HEIGHT, 4}});
    // The update to 4 must not overwrite a box in which an entry is open. Enter then sends the 12
    // and wins over the 4.
    EXPECT_EQ(height.value(), 12) << "somebody types there";
    pressEnter(height);
    EXPECT_EQ(tracked(BT_PARAMETER_F32_INSTALLATION_HEIGHT), 12);

    // Shown with two decimals; nobody has changed it.
    track({{BT_PARAMETER_F32_WIND_FILTER_DISTANCE, 1.2345f}});
    // The box shows 1.23. If Enter sent that without a change by the user, the tracker would lose
    // the rest of 1.2345.
    pressEnter(find<QDoubleSpinBox>("doubleSpinBox_windFilterDistance"));
    EXPECT_FLOAT_EQ(tracked(BT_PARAMETER_F32_WIND_FILTER_DISTANCE), 1.2345f);
}

TEST_F(ParameterWindowTest, TellsOnceOfARefusedValueAndShowsTheTrackersAgain)
{
    auto& distance = find<QDoubleSpinBox>("doubleSpinBox_gatesDistanceMinDist");
    distance.setFocus();
    // The box needs the focus for this. Enter ends the entry, and the message takes the focus
    // away, which ends it a second time; still there must be one message and not two.
    EXPECT_THAT(told([&] {
                    type(distance, "500");
                    pressEnter(distance);
                }),
                ElementsAre("Can not set value for BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MIN_DIST"));
    // The refused 500 must not stay in the box, as the tracker goes on with its 3.
    EXPECT_EQ(distance.value(), 3);
    EXPECT_EQ(tracked(BT_PARAMETER_F32_GATE_DISTANCE_RADIAL_MIN_DIST), 3);
}

TEST_F(ParameterWindowTest, BringsValuesBackFromAFile)
{
    // From (1, 10) to (2, 20) there is no way that sets one value after the other.
    const auto release = [](float nMax, float distance) {
        return std::vector<bt_parameter_value_t>{
            {BT_PARAMETER_UI16_RELEASE_N_MIN, 1},       {BT_PARAMETER_F32_RELEASE_N_MIN_DIST, 0},
            {BT_PARAMETER_UI16_RELEASE_N_MAX, nMax},    {BT_PARAMETER_F32_RELEASE_N_MAX_DIST, 10},
            {BT_PARAMETER_UI16_RELEASE_M_MIN, 2},       {BT_PARAMETER_F32_RELEASE_M_MIN_DIST, distance},
            {BT_PARAMETER_UI16_RELEASE_M_MAX, 1},       {BT_PARAMETER_F32_RELEASE_M_MAX_DIST, distance},
            {BT_PARAMETER_F32_CYCLE_TIME, 0.05f * nMax}};
    };
    track(release(2, 20));
    // The name has a dot but no extension. It must become "site 1.5.ipf", and the ".5" must not be
    // taken for one.
    EXPECT_THAT(save(path("site 1.5")), ElementsAre());
    track(release(1, 10));
    EXPECT_THAT(load(path("site 1.5.ipf")), ElementsAre());
    for (const bt_parameter_value_t& value : release(2, 20))
        EXPECT_FLOAT_EQ(tracked(value.id), value.value) << value.id;

    const QByteArray file = content(path("site 1.5.ipf"));
    // The space behind the name keeps out longer tags that merely begin with the same word.
    EXPECT_EQ(file.count("<Parameter "), 64);
    EXPECT_THAT(file.toStdString(), HasSubstr("id=\"Zerv-3437_Velluto\" paramsRecordingVersion=\"1.000\">"));
    // A point in spite of the German boxes. The float nearest to 0.1 would read 0.1000000015 with
    // ten decimals, so the file has the number as it was meant.
    EXPECT_THAT(file.toStdString(),
                HasSubstr("<Parameter paramID=\"doubleSpinBox_CycleTime\" paramValue=\"0.1000000000\"/>"));
}

TEST_F(ParameterWindowTest, ChangesNothingForABadFile)
{
    ASSERT_THAT(save(path("good.ipf")), ElementsAre());
    // Both values now differ from those in the file. If a bad file were loaded in part, one of
    // them would go back.
    track({{BT_PARAMETER_F32_CYCLE_TIME, 0.2f}, {BT_PARAMETER_SI16_PREDICTION_COUNT, 50}});
    const QByteArray good = content(path("good.ipf"));
    // Cut in the middle, with a "nan" that number parsers accept, with tags of another name, with
    // a root that lacks the id, and empty. Each has to be refused as a whole, with one message
    // that gives the reason.
    const std::pair<QByteArray, const char*> cases[] = {
        {good.left(good.size() / 2), "line"},
        {QByteArray(good).replace("\"0.1000000000\"", "\"nan\""), "doubleSpinBox_CycleTime is no number"},
        {QByteArray(good).replace("Parameter", "Value"), "no values for this window"},
        {"<Root/>", "no parameter file"},
        {"", "line"},
    };
    for (const auto& [bad, reason] : cases) {
        EXPECT_THAT(load(write(bad)), ElementsAre(HasSubstr(reason)));
        EXPECT_FLOAT_EQ(tracked(BT_PARAMETER_F32_CYCLE_TIME), 0.2f) << reason;
        EXPECT_EQ(tracked(BT_PARAMETER_SI16_PREDICTION_COUNT), 50) << reason;
    }
}

// A readable file is treated differently from a broken one: what fits is taken, and the rest keeps
// the tracker's value. The file may also lack most of the parameters.
TEST_F(ParameterWindowTest, NamesTheValuesThatDoNotFit)
{
    const QByteArray file = R"(<Root id="">
        <Parameter paramID="doubleSpinBox_CycleTime" paramValue="0"/>
        <Parameter paramID="spinBox_predictionCount" paramValue="100"/>
        <Parameter paramID="spinBox_StopAndGoMinAgeCounter" paramValue="7"/>
        </Root>)";
    // One message names both, in the order of the parameters and not of the file, where the cycle
    // time comes first.
    EXPECT_THAT(load(write(file)), ElementsAre("Can not set value for BT_PARAMETER_SI16_PREDICTION_COUNT, "
                                               "BT_PARAMETER_F32_CYCLE_TIME"));
    EXPECT_FLOAT_EQ(tracked(BT_PARAMETER_F32_CYCLE_TIME), 0.1f);
    EXPECT_EQ(tracked(BT_PARAMETER_SI16_PREDICTION_COUNT), 20);
    EXPECT_EQ(tracked(BT_PARAMETER_UI16_STOP_AND_GO_MIN_AGE_COUNTER), 7);
    EXPECT_EQ(find<QDoubleSpinBox>("doubleSpinBox_CycleTime").value(), 0.1);
}

TEST_F(ParameterWindowTest, TellsWhenAFileCanNotBeWritten)
{
    // path() only puts the name together. The folder "nowhere" does not exist, so the file can not
    // be opened.
    EXPECT_THAT(save(path("nowhere/values.ipf")), ElementsAre(HasSubstr("nowhere")));
}

TEST(TrackerWindows, LeaveHeightAndElevationToTheSite)
{
    bht_interface tracker(3437);
    // The interface makes its windows itself, so the window is looked up among the top level ones.
    bht_parameter& window = *topLevel<bht_parameter>();
    const auto box = [&](const char* name) { return window.findChild<QDoubleSpinBox*>(name); };
    tracker.slotSetInstallationHeight(5);
    tracker.slotSetInstallationAngle(12);
    // Something that the button for the defaults can take back. Without it the check for 0.1 would
    // prove nothing.
    box("doubleSpinBox_CycleTime")->setValue(0.5);
    pressEnter(*box("doubleSpinBox_CycleTime"));
    window.findChild<QCommandLinkButton*>("commandLinkButton_SetDefaultParameter")->click();
    EXPECT_EQ(box("doubleSpinBox_CycleTime")->value(), 0.1);
    // The defaults must not touch height and elevation, because these describe the place and were
    // given by the site.
    EXPECT_EQ(box("doubleSpinBox_InstallationHeight")->value(), 5);
    EXPECT_EQ(box("doubleSpinBox_InstallationPitchAngle")->value(), 12);

    std::vector<float> heights, angles;
    // Connected after the slots above were called, so the lists hold only what is entered in the
    // window.
    QObject::connect(&tracker, &bht_interface::signalHeightEntered, [&](float height) { heights.push_back(height); });
    QObject::connect(&tracker, &bht_interface::signalAngleEntered, [&](float angle) { angles.push_back(angle); });
    box("doubleSpinBox_InstallationHeight")->setValue(8);
    pressEnter(*box("doubleSpinBox_InstallationHeight"));
    EXPECT_THAT(heights, ElementsAre(8));
    EXPECT_THAT(angles, ElementsAre()) << "the site may have one that the tracker refuses";
    // Loading the tracker anew must not bring back the 5 that the site gave before the 8 was
    // entered.
    tracker.slotLoadLibrary();
    EXPECT_EQ(box("doubleSpinBox_InstallationHeight")->value(), 8);
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
