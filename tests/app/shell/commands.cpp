// What the main window's docks and menus do to the sensor. A new command is a new line of the table.
#include "bench.h"

#include <QRadioButton>
#include <set>

namespace {

struct Command
{
    int model;
    const char* name;     // of the button or menu entry
    const char* requests; // that the sensor gets
    const char* checked;  // what is so afterwards and was not before

    // What the user is told when the sensor accepts, refuses the setting, or says nothing at all.
    const char* accepted;
    const char* refused;
    const char* unheard;
};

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
    {3422, "rbClusteringOff",           "D5 08 80 01 00",                     "rbClusteringOff",           "",        Clustering,     Clustering},
    {3436, "rbClusteringOn",            "D5 08 80 01 01",                     "",                          "",        Clustering,     Clustering},
    {3436, "actionTarget_Clustering",   "D5 08 80 01 00",                     "rbClusteringOff",           "",        ClusteringMenu, ClusteringMenu},
    {3422, "rbScaledAmplitude",         "D5 08 53 01 00",                     "rbScaledAmplitude",         "",        Rcs,            Rcs},
    {3436, "rbRCS",                     "D5 08 53 01 01",                     "",                          "",        Rcs,            Rcs},
    {3436, "rbTargetListInterface_SPI", "D1 00 01, D3 00 2C 01 01, D1 00 00", "rbTargetListInterface_SPI", Reconnect, Interface,      NoStop},
    {3437, "rbTargetListInterface_ETH", "D1 00 01, D3 00 2C 01 02, D1 00 00", "",                          Reconnect, Interface,      NoStop},
    {3423, "actionFrequency_Channel_1", "D3 00 04 00 01, D2 00 04",           "",                          "",        Channel,        NoChannel},
    {3437, "actionFrequency_Channel_2", "D3 00 04 00 02, D2 00 04",           "actionFrequency_Channel_2", "",        Channel,        NoChannel},
};
// clang-format on

void PrintTo(const Command& command, std::ostream* out) { *out << command.model << "." << command.name; }

class SensorCommand : public testing::TestWithParam<Command>
{
protected:
    // The buttons and menu entries that are checked.
    std::set<std::string> checked() const
    {
        std::set<std::string> names;
        for (const QObject* control : bench.window.findChildren<QObject*>())
            if ((qobject_cast<const QRadioButton*>(control) || qobject_cast<const QAction*>(control)) &&
                control->property("checked").toBool())
                names.insert(control->objectName().toStdString());
        return names;
    }

    const Command& command = GetParam();
    Bench bench{command.model};
    const std::set<std::string> before = checked();
};

} // namespace

TEST_P(SensorCommand, IsSentAndShown)
{
    EXPECT_EQ(bench.messages(), "");
    EXPECT_EQ(bench.press(command.name), command.requests);
    EXPECT_EQ(bench.messages(), command.accepted);
    std::string added;
    for (const std::string& name : checked())
        if (!before.count(name)) added += name;
    EXPECT_EQ(added, command.checked);
    EXPECT_LE(checked().size(), before.size()) << "in place of another one";
}

TEST_P(SensorCommand, LeavesWhatTheSensorHasWhenItRefuses)
{
    const bool basic = std::string(command.requests).find("D3 ") != std::string::npos;
    bench.sensor.behave(refusing({uint8_t(basic ? 0xD3 : 0xD5)}));
    EXPECT_THAT(bench.press(command.name), testing::StartsWith(command.requests));
    EXPECT_EQ(bench.messages(), command.refused);
    EXPECT_EQ(checked(), before);
}

TEST_P(SensorCommand, TellsWhenTheSensorSaysNothing)
{
    bench.sensor.behave(silent());
    bench.press(command.name);
    EXPECT_EQ(bench.messages(), command.unheard);
    EXPECT_TRUE(bench.find<QObject>(command.name).property("enabled").toBool());
}

INSTANTIATE_TEST_SUITE_P(MainWindow, SensorCommand, testing::ValuesIn(commands));

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
