// What the main window's docks and menus do to the sensor. A new command is a new line of the table.
#include "bench.h"
#include "hwparam/hardwareparameterdialog.h"
#include "siteplan/wizard.h"

#include <QDoubleSpinBox>
#include <QRadioButton>
#include <QRegularExpression>
#include <set>

namespace {

// The rows for one model run in table order against one window, so a row starts from the state the
// row before it left. In AreSentAndShown a row must therefore change something: pressing what is
// already active would add no name and fail against its checked text. That is why the On rows
// stand between two Off states, and Channel_2 comes before Channel_1.
struct Command
{
    // The product code, compared with the test's parameter to pick the rows.
    int model;
    const char* name;     // of the button or menu entry
    // Bytes in hex, with a comma and a blank between requests. The text is compared as it is, so
    // digits, case and spacing count.
    const char* requests; // that the sensor gets
    // Names in alphabetical order with a blank between them, because they come out of a std::set:
    // actionTarget_Clustering stands before rbClusteringOn.
    const char* checked;  // what is so afterwards and was not before the press

    // What the user is told when the sensor accepts, refuses the setting, or says nothing at all.
    const char* accepted;
    // Here the sensor refuses the setting request alone and answers the others, so an interface
    // row gets past its first request, D1 00 01, and fails at D3 with the text in Interface.
    const char* refused;
    // Silence hits the first request already. An interface row thus ends with NoStop instead of
    // Interface, and a channel row fails both at setting and at reading back, which gives the two
    // lines of NoChannel.
    const char* unheard;
};

// The button's text ends with an exclamation mark and the menu entry's with a full stop. Messages
// are compared whole, so the two need separate constants.
constexpr const char* Clustering = "Target Clustering Enable/Disable failed!";
constexpr const char* ClusteringMenu = "Target Clustering Enable/Disable failed.";
constexpr const char* Rcs = "RCS Enable/Disable failed!";
constexpr const char* Reconnect = "Interface successfully changed. Please reconnect your system.";
constexpr const char* Interface = "Could not set TargetListInterface.";
constexpr const char* NoStop = "Could not stop Acquisition.";
constexpr const char* Channel = "Frequency Channel could not be set!";
constexpr const char* NoChannel = "Frequency Channel could not be set!\nCan not read active frequency channel.";

// clang-format off
const Command commands[] = {
    {3422, "actionTarget_Clustering",   "D5 08 80 01 00",                     "rbClusteringOff",                         "",        ClusteringMenu, ClusteringMenu},
    {3422, "rbClusteringOn",            "D5 08 80 01 01",                     "actionTarget_Clustering rbClusteringOn",  "",        Clustering,     Clustering},
    {3422, "rbClusteringOff",           "D5 08 80 01 00",                     "rbClusteringOff",                         "",        Clustering,     Clustering},
    {3422, "rbScaledAmplitude",         "D5 08 53 01 00",                     "rbScaledAmplitude",                       "",        Rcs,            Rcs},
    {3422, "rbRCS",                     "D5 08 53 01 01",                     "rbRCS",                                   "",        Rcs,            Rcs},
    {3422, "actionFrequency_Channel_2", "D3 00 04 00 02, D2 00 04",           "actionFrequency_Channel_2",               "",        Channel,        NoChannel},
    {3422, "actionFrequency_Channel_1", "D3 00 04 00 01, D2 00 04",           "actionFrequency_Channel_1",               "",        Channel,        NoChannel},
    {3423, "actionFrequency_Channel_2", "D3 00 04 00 02, D2 00 04",           "actionFrequency_Channel_2",               "",        Channel,        NoChannel},
    {3423, "actionFrequency_Channel_1", "D3 00 04 00 01, D2 00 04",           "actionFrequency_Channel_1",               "",        Channel,        NoChannel},
    {3436, "actionTarget_Clustering",   "D5 08 80 01 00",                     "rbClusteringOff",                         "",        ClusteringMenu, ClusteringMenu},
    {3436, "rbClusteringOn",            "D5 08 80 01 01",                     "actionTarget_Clustering rbClusteringOn",  "",        Clustering,     Clustering},
    {3436, "rbClusteringOff",           "D5 08 80 01 00",                     "rbClusteringOff",                         "",        Clustering,     Clustering},
    {3436, "rbScaledAmplitude",         "D5 08 53 01 00",                     "rbScaledAmplitude",                       "",        Rcs,            Rcs},
    {3436, "rbRCS",                     "D5 08 53 01 01",                     "rbRCS",                                   "",        Rcs,            Rcs},
    {3436, "rbTargetListInterface_SPI", "D1 00 01, D3 00 2C 01 01, D1 00 00", "rbTargetListInterface_SPI",               Reconnect, Interface,      NoStop},
    {3436, "rbTargetListInterface_ETH", "D1 00 01, D3 00 2C 01 02, D1 00 00", "rbTargetListInterface_ETH",               Reconnect, Interface,      NoStop},
    {3436, "actionFrequency_Channel_2", "D3 00 04 00 02, D2 00 04",           "actionFrequency_Channel_2",               "",        Channel,        NoChannel},
    {3436, "actionFrequency_Channel_1", "D3 00 04 00 01, D2 00 04",           "actionFrequency_Channel_1",               "",        Channel,        NoChannel},
    {3437, "rbTargetListInterface_SPI", "D1 00 01, D3 00 2C 01 01, D1 00 00", "rbTargetListInterface_SPI",               Reconnect, Interface,      NoStop},
    {3437, "rbTargetListInterface_ETH", "D1 00 01, D3 00 2C 01 02, D1 00 00", "rbTargetListInterface_ETH",               Reconnect, Interface,      NoStop},
    {3437, "actionFrequency_Channel_2", "D3 00 04 00 02, D2 00 04",           "actionFrequency_Channel_2",               "",        Channel,        NoChannel},
    {3437, "actionFrequency_Channel_1", "D3 00 04 00 01, D2 00 04",           "actionFrequency_Channel_1",               "",        Channel,        NoChannel},
};
// clang-format on

// One window for each model and each manner of the sensor.
class Commands : public testing::TestWithParam<int>
{
protected:
    // Calls check for the rows of the model under test, all on the fixture's single bench. What a
    // check leaves behind, such as a changed setting or behaviour of the sensor, is still there
    // for the next row.
    template <class Check> void forEachCommand(Check check)
    {
        for (const Command& command : commands) {
            if (command.model != GetParam()) continue;
            // Lives for one turn of the loop and adds the row's name to a failure reported inside
            // check.
            SCOPED_TRACE(command.name);
            check(command);
        }
    }

    // The buttons and menu entries that are checked.
    std::set<std::string> checked() const
    {
        // A set makes the result independent of the order in which the window created its
        // controls, and lets two states be compared with ==.
        std::set<std::string> names;
        for (const QObject* control : bench.window.findChildren<QObject*>())
            if ((qobject_cast<const QRadioButton*>(control) || qobject_cast<const QAction*>(control)) &&
                control->property("checked").toBool())
                names.insert(control->objectName().toStdString());
        return names;
    }

    // GoogleTest builds a new fixture for each test and parameter, so changes carry over between
    // rows but not between tests.
    Bench bench{GetParam()};
};

} // namespace

TEST_P(Commands, AreSentAndShown)
{
    // Opening the window must not have raised a message; it would otherwise be counted against the
    // first command.
    EXPECT_EQ(bench.messages(), "");
    forEachCommand([&](const Command& command) {
        // Taken anew for each row, because accepted commands change the state for good.
        const std::set<std::string> before = checked();
        EXPECT_EQ(bench.press(command.name), command.requests);
        EXPECT_EQ(bench.messages(), command.accepted);
        // Collects names that are checked now and were not before. Names that lost their check are
        // left out: going from clustering on to off removes actionTarget_Clustering and
        // rbClusteringOn, yet added is just rbClusteringOff.
        std::string added;
        for (const std::string& name : checked())
            if (!before.count(name)) added += (added.empty() ? "" : " ") + name;
        EXPECT_EQ(added, command.checked);
    });
}

TEST_P(Commands, LeaveWhatTheSensorHasWhenItRefuses)
{
    // Taken once, unlike in the test above: a refused command must change nothing, so the first
    // state holds for all rows.
    const std::set<std::string> before = checked();
    forEachCommand([&](const Command& command) {
        // The setting request need not come first, so the whole text is searched. "D1 00 01, D3 00
        // 2C 01 01, D1 00 00" contains "D3 " and has 0xD3 refused, while "D5 08 80 01 00" does not
        // and has 0xD5 refused.
        const bool basic = std::string(command.requests).find("D3 ") != std::string::npos;
        bench.sensor.behave(refusing({uint8_t(basic ? 0xD3 : 0xD5)}));
        // Just the beginning is compared, as a refusal may be followed by further requests that
        // read the setting back.
        EXPECT_THAT(bench.press(command.name), testing::StartsWith(command.requests));
        EXPECT_EQ(bench.messages(), command.refused);
        // The press itself moves the check mark, so this holds only if the window has put it back.
        EXPECT_EQ(checked(), before);
    });
}

TEST_P(Commands, TellWhenTheSensorSaysNothingAndShowWhatItHasOnceItAnswers)
{
    const std::set<std::string> before = checked();
    forEachCommand([&](const Command& command) {
        bench.sensor.behave(silent());
        bench.press(command.name);
        EXPECT_EQ(bench.messages(), command.unheard);
        // A command that got no answer must not leave its control disabled, or the user could not
        // try again.
        EXPECT_TRUE(bench.find<QObject>(command.name).property("enabled").toBool());

        // Back to a sensor that answers, which the serial number below depends on.
        bench.sensor.behave({});
        EXPECT_GT(topLevel<HardwareParameterDialog>()->getSerialNumber(), 0);
        // Lets pending events run before the controls are compared with the state from before the
        // silence.
        QCoreApplication::processEvents();
        EXPECT_EQ(checked(), before);
        // Bringing the controls back must happen without a word to the user. The message about the
        // silence was already taken above.
        EXPECT_EQ(bench.messages(), "");
    });
}

TEST(ReadingBack, LeavesTheControlAsItIsWhenItsAnswerGetsLost)
{
    Bench bench(3422);
    // First the amplitude setting goes unanswered, which leaves the window unsure of what the
    // sensor has.
    bench.sensor.behave(silent());
    bench.press("rbScaledAmplitude");
    // Takes the message about the lost setting, so that the check below sees just what comes
    // later.
    bench.messages();
    // Now requests starting with D4 alone go unanswered. The clustering command starts with D5 and
    // gets through.
    bench.sensor.behave(silent({0xD4}));
    bench.press("rbClusteringOff"); // this one it takes
    QCoreApplication::processEvents();
    // This read names 08 53, as the amplitude command D5 08 53 01 00 does. The window thus asks
    // for the lost setting once the sensor answers again.
    EXPECT_THAT(bench.requests(), testing::HasSubstr("D4 08 53 00"));
    EXPECT_EQ(bench.messages(), "");
    EXPECT_TRUE(bench.find<QFrame>("fRcs").isEnabled());
}

TEST(TargetListInterface, IsSwitchedWithTheWizardClosed)
{
    Bench bench(3436);
    // The wizard is opened anew for each button, because the button before has closed it.
    for (const char* button : {"rbTargetListInterface_SPI", "rbTargetListInterface_ETH"}) {
        bench.press("actionConfiguration");
        // Without this, a wizard that never opened would pass the check after the press.
        ASSERT_TRUE(topLevel<wizard>()->isVisible());
        bench.press(button);
        EXPECT_FALSE(topLevel<wizard>()->isVisible());
    }
}

// A model listed here without rows in the table would pass the parameterised tests without
// checking a command.
INSTANTIATE_TEST_SUITE_P(MainWindow, Commands, testing::Values(3422, 3423, 3436, 3437));

// The docks and menus do not show these.
TEST(HiddenCommand, IsSentAndShowsWhatTheSensorHas)
{
    const struct
    {
        const char* name;
        // The beginning of the requests to refuse. {0xD1, 0xE0} lets D1 00 01 pass and stops the
        // PLL request, while {0xD1} stops the very first one and nothing more is sent.
        FakeSensor::Bytes refused; // nothing when empty
        // Frequencies travel as the shown value times a million in four bytes, high byte first:
        // 24.075 becomes 24075000, or 01 6F 5A F8, and 8.03 becomes 8030000, or 00 7A 87 30.
        const char* requests;
        const char* messages;
        // 24.05 and 5 are what the sensor reports. They appear when a D2 read is answered, as
        // after a refused D3; where no read is made or the read fails, the fields keep their
        // values.
        double start, sweep; // shown afterwards; 24.075 and 8.03 before
    } cases[] = {
        // clang-format off
        {"pbSetModulationParameter", {}, "D1 00 01, D3 00 02 01 6F 5A F8, D3 00 08 00 7A 87 30, D1 00 00", "", 24.075, 8.03},
        {"pbSetModulationParameter", {0xD3}, "D1 00 01, D3 00 02 01 6F 5A F8, D2 00 02, D3 00 08 00 7A 87 30, D2 00 08, D1 00 00",
         "Can't set ramp start frequency!\nCan't set frequency sweep!", 24.05, 5},
        {"rbAdcOutput",  {},     "D1 00 01, D5 07 08 01 01, D2 00 02, D2 00 08, D1 00 00", "", 24.05, 5},
        {"rbAdcOutput",  {0xD2}, "D1 00 01, D5 07 08 01 01, D2 00 02, D2 00 08, D1 00 00",
         "Can't read start frequency!\nCan't read frequency sweep!", 24.075, 8.03},
        {"rbAdcOutput",  {0xD5}, "D1 00 01, D5 07 08 01 01, D4 07 08 00, D1 00 00", "Can't set adc raw data output mode!", 24.075, 8.03},
        {"rbTargetList", {0xD5}, "D1 00 01, D5 07 08 01 00, D4 07 08 00, D1 00 00", "Can't set target list output mode!", 24.075, 8.03},
        {"rbTargetList", {},     "D1 00 01, D5 07 08 01 00, D1 00 00", "", 24.075, 8.03},
        {"actionset_PLL_frequency_24_1545_GHz", {}, "D1 00 01, D1 E0 00 01 70 91 84", "PLL frequency successfully set!", 24.075, 8.03},
        {"actionset_PLL_frequency_24_240_GHz", {0xD1, 0xE0}, "D1 00 01, D1 E0 00 01 71 DF 80", "Could not set PLL frequency!", 24.075, 8.03},
        {"actionset_PLL_frequency_24_069_GHz", {0xD1}, "D1 00 01", "Could not stop Acquisition!", 24.075, 8.03},
        // clang-format on
    };
    for (const auto& [name, refused, requests, messages, start, sweep] : cases) {
        SCOPED_TRACE(std::string(name) + " " + requests);
        // A new window and sensor for each case, so that neither a refusal nor a changed field
        // reaches the next one.
        Bench bench(3437);
        // Qt ignores clicks on a button whose parent is disabled, so the groups are enabled first.
        for (const char* group : {"gbSensorSettings", "fModulationParameter"})
            bench.find<QWidget>(group).setEnabled(true);
        for (QAction* action : bench.window.findChildren<QAction*>(QRegularExpression("^actionset_PLL")))
            action->setVisible(true);
        auto& startField = bench.find<QDoubleSpinBox>("dsbRampStart");
        auto& sweepField = bench.find<QDoubleSpinBox>("dsbRampSweep");
        // Both values differ from the sensor's 24.05 and 5, which tells a field that was read back
        // from one left alone.
        startField.setValue(24.075);
        sweepField.setValue(8.03);
        // Set after the window is open, so that its own first requests are still answered.
        if (!refused.empty()) bench.sensor.behave(refusing(refused));
        EXPECT_EQ(bench.press(name), requests);
        EXPECT_EQ(bench.messages(), messages);
        EXPECT_DOUBLE_EQ(startField.value(), start);
        EXPECT_DOUBLE_EQ(sweepField.value(), sweep);
    }
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
