// The demonstrator's window with sensors made of software on its serial ports.
#include "fakesensor.h"
#include "latedisk.h"
#include "mainwindow.h"
#include "windows.h"

#include <QAction>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QMessageBox>
#include <QPushButton>
#include <QSpinBox>
#include <QStatusBar>
#include <QTableWidget>
#include <fstream>
#include <map>
#include <qcustomplot.h>
#include <regex>

namespace {

// Widgets are reached by object name, as a user would reach them by sight, so a name changed in
// the window's form is noticed here at run time and not by the compiler.
struct Demonstrator : MainWindow
{
    // Finds a child at any depth by both type and name. It throws where findChild would give null,
    // so callers can use the reference unchecked.
    template <class Object> Object& find(const char* name) const
    {
        auto* object = findChild<Object*>(name);
        if (!object) throw std::invalid_argument(name);
        return *object;
    }

    void press(const char* name) { find<QAbstractButton>(name).click(); }
    // Reads the property instead of calling isEnabled(), because QAction and QWidget share no base
    // class that has this method. An object without such a property counts as disabled.
    bool isEnabled(const char* name) const { return find<QObject>(name).property("enabled").toBool(); }
    QTableWidget& table() const { return find<QTableWidget>("tableWidget_Devices"); }
    std::string status() const { return find<QStatusBar>("statusBar").currentMessage().toStdString(); }

    static std::string nameOf(const FakeSensor& sensor, int address = 100)
    {
        // The row's name leaves out the first five characters of the port, as many as "/dev/" has.
        return "System COM: " + sensor.port().substr(5) + " Adress: " + std::to_string(address);
    }

    // Fills in the connect dialog and waits for the system's row.
    bool add(const FakeSensor& sensor)
    {
        fillIn(sensor, 100);
        // The rows are counted after the dialog was accepted, so the new row has to come later,
        // while happens() waits. A row added within the click itself would already be in the
        // count, and the wait would fail.
        const int rows = table().rowCount();
        return happens([&] { return table().rowCount() > rows; });
    }

    void fillIn(const FakeSensor& sensor, int address)
    {
        press("pushButton_add");
        // The click has to return with the dialog open as a child of the window, since it is
        // looked up and filled in right away.
        auto* dialog = findChild<selectComDialog*>();
        dialog->findChild<QComboBox*>("comboBox_COMPorts")->setCurrentText(sensor.port().c_str());
        dialog->findChild<QSpinBox*>("spinBox")->setValue(address);
        dialog->findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Ok)->click();
    }

    void select(const FakeSensor& sensor)
    {
        // Emitting the signal runs the window's slots without a mouse click and leaves the table's
        // own selection as it was. Only a sensor added with address 100 is found; without a
        // matching row, value(0) passes a null item.
        emit table().itemClicked(table().findItems(nameOf(sensor).c_str(), Qt::MatchExactly).value(0));
    }

    bool start()
    {
        bool started = false; // other messages may follow at once
        // Connected before the click, as the message may appear during it. The flag stays true
        // once set, so a later message can't hide the one that is awaited.
        const auto connection =
            connect(&find<QStatusBar>("statusBar"), &QStatusBar::messageChanged,
                    [&](const QString& text) { started = started || text.startsWith("Aquisition startet"); });
        press("pushButton_StartAquisition");
        happens([&] { return started; });
        // The lambda refers to a local variable, so it must not stay connected beyond this method.
        disconnect(connection);
        return started;
    }
};

// What was written into the sensor since the last call. Such requests have odd function codes.
std::string written(FakeSensor& sensor)
{
    // Each request becomes hexadecimal bytes and a semicolon: D5 02 00 00 02 gives "d5 02 00 00
    // 02;". Those with an even first byte are taken from the sensor as well, but left out.
    QString requests;
    for (const FakeSensor::Bytes& request : sensor.requests())
        if (request[0] % 2)
            requests += QByteArray(reinterpret_cast<const char*>(request.data()), int(request.size())).toHex(' ') + ';';
    return requests.toStdString();
}

// How many lines a recording has for each sensor. Throws when a line is not as it should be.
std::map<int, int> linesIn(const QString& file)
{
    // Tests call this while the window is still recording, so the window has to write whole lines:
    // half a line at the end would throw. A file that can't be read throws too, because its first
    // line is then empty.
    std::ifstream recording(file.toStdString());
    std::string line;
    std::getline(recording, line);
    if (line != "Time;Sensor;Range;Velocity;") throw std::runtime_error(line);
    // Matches "2024.01.31 12:00:00;2;3.5;-0.4;" for example. The sensor is 1 to 3, the range has
    // no sign, and the velocity may be negative or have an exponent, as in -1e-05.
    const std::regex form(R"(\d{4}\.\d\d\.\d\d \d\d:\d\d:\d\d;([1-3]);(\d+[.\d]*);(-?\d[-.e\d]*);)");
    std::map<int, int> lines;
    // The match points into the line, so its sensor is counted before the next getline overwrites
    // the text. Only sensors with at least one line get an entry in the map.
    for (std::smatch match; std::getline(recording, line); ++lines[std::stoi(match[1])])
        if (!std::regex_match(line, match, form)) throw std::runtime_error(line);
    return lines;
}

} // namespace

TEST(Demonstrator, RecordsThreeSensorsWhileOneIsUnpluggedAndOneRemoved)
{
    FakeSensor first, second, third;
    Demonstrator window;
    // The order matters: the recording numbers the sensors 1, 2 and 3 as they are added here, and
    // the counts below rely on it.
    for (const FakeSensor* sensor : {&first, &second, &third})
        ASSERT_TRUE(window.add(*sensor) && window.start());
    EXPECT_FALSE(window.isEnabled("actionStop"));

    const QTemporaryDir folder;
    // Chosen without an extension; the window is expected to add ".csv", which is the name read
    // below.
    const QString file = folder.filePath("targets");
    chooseFile(file);
    window.find<QAction>("actionRecord").trigger();
    EXPECT_TRUE(window.isEnabled("actionStop"));
    EXPECT_FALSE(window.isEnabled("actionRecord"));
    const auto lines = [&] { return linesIn(file + ".csv"); };
    // Three entries mean that every sensor has at least one line, so before.at() below finds them
    // all.
    ASSERT_TRUE(happens([&] { return lines().size() == 3; }));
    const auto& plot = window.find<QCustomPlot>("widget_Distance");
    bool hasPoints;
    // The upper end of the graph's key range is its newest point, so this checks that the axis
    // moves along with time.
    EXPECT_TRUE(plot.xAxis->range().contains(plot.graph(0)->getKeyRange(hasPoints).upper)) << "its newest point";

    second.unplug();
    EXPECT_TRUE(happens([&] { return window.status() == window.nameOf(second) + ": error 16"; }));
    window.select(first);
    window.press("pushButton_remove");
    ASSERT_TRUE(happens([&] { return window.table().rowCount() == 2; }));
    EXPECT_EQ(plot.graphCount(), 2);

    // The next one takes the free place, and the port is free again, too.
    const auto before = lines();
    // The sensor that returns must be number 1 again, so its count grows beyond the one taken
    // before. Number 3 has to go on recording all the while, and the unplugged number 2 must get
    // no further line.
    ASSERT_TRUE(window.add(first) && window.start());
    EXPECT_TRUE(happens([&] { return lines()[1] > before.at(1) && lines()[3] > before.at(3); }));
    EXPECT_EQ(lines()[2], before.at(2));

    // What is unplugged can be removed.
    window.select(second);
    // There were three rows again after the first sensor came back, so two are left once the
    // unplugged one is gone.
    window.press("pushButton_remove");
    EXPECT_TRUE(happens([&] { return window.table().rowCount() == 2; }));

    window.find<QAction>("actionStop").trigger();
    EXPECT_TRUE(window.isEnabled("actionRecord"));
}

TEST(Demonstrator, TellsThatTheDiskIsFull)
{
    const FakeSensor sensor;
    Demonstrator window;
    ASSERT_TRUE(window.add(sensor) && window.start());

    const QTemporaryDir folder;
    const QString file = folder.filePath("full.csv");
    // Linux lets /dev/full be opened but fails every write to it with ENOSPC. The link makes the
    // recording run into that under an ordinary file name.
    ASSERT_TRUE(QFile::link("/dev/full", file));
    QString message;
    chooseFile(file);
    // The link already exists, so the first box asks whether to replace it. The handler for the
    // second box is set before Yes is clicked, because that box may follow at once.
    whenShown<QMessageBox>([&](QMessageBox* replace) {
        whenShown<QMessageBox>([&](QMessageBox* box) {
            message = box->text();
            box->accept();
        });
        replace->button(QMessageBox::Yes)->click();
    });
    window.find<QAction>("actionRecord").trigger();
    EXPECT_TRUE(happens([&] { return !message.isEmpty(); }));
    EXPECT_EQ(message, "The recording ends here: No space left on device");
    EXPECT_FALSE(window.isEnabled("actionStop"));

    const LateDisk late;
    chooseFile(folder.filePath("late.csv"));
    window.find<QAction>("actionRecord").trigger();
    // Set before close(), and the text is checked right after it without waiting: the box has to
    // be shown and answered while the window closes.
    whenShown<QMessageBox>([&](QMessageBox* box) {
        message = box->text();
        box->accept();
    });
    window.close();
    EXPECT_EQ(message, "The recording is not whole: Disk quota exceeded");
}

TEST(Demonstrator, WritesOnlyWhatItReadFromTheSelectedSensor)
{
    FakeSensor first, second;
    Demonstrator window;
    // The third output's box serves as the sign that the selected sensor's settings have arrived.
    const auto settingsAreRead = [&] { return happens([&] { return window.isEnabled("comboBox_Output3"); }); };
    auto& channel = window.find<QSpinBox>("spinBox_FrequencyChannel");
    ASSERT_TRUE(window.add(first) && settingsAreRead());
    ASSERT_TRUE(window.add(second) && settingsAreRead());
    // Typed in while the first sensor isn't the one selected. It must neither be written to the
    // first sensor nor remain in view once that one's own value, 1, is read.
    channel.setValue(5);
    written(first);

    window.select(first);
    window.press("pushButton_SetValues"); // too early: nothing is known of it yet
    ASSERT_TRUE(settingsAreRead());
    EXPECT_EQ(channel.value(), 1);
    window.press("pushButton_SetValues");
    EXPECT_EQ(window.status(), "Nothing was set: no value was changed.");
    EXPECT_EQ(written(first), "");

    ASSERT_TRUE(window.start());
    // Drops what starting the acquisition wrote, so that only the writes of the button are
    // compared.
    written(first);
    channel.setValue(7);
    window.find<QComboBox>("comboBox_Output2").setCurrentText("PWM");
    window.press("pushButton_SetValues");
    std::string requests;
    // Each call of written() empties the sensor's list, so the pieces are joined until the last
    // expected request is among them. Comparing the whole string then shows up any other setting
    // written before it.
    EXPECT_TRUE(happens([&] { return (requests += written(first)).find("d5 02") != std::string::npos; }));
    EXPECT_EQ(requests, "d1 00 01;d3 00 04 00 07;d1 00 00;d5 02 00 00 02;") << "the rest may be another sensor's";
}

TEST(Demonstrator, SetsAValueBackThatMayHaveBeenWritten)
{
    FakeSensor sensor;
    Demonstrator window;
    const auto tells = [&](const char* text) {
        return happens([&] { return window.status().find(text) != std::string::npos; });
    };
    ASSERT_TRUE(window.add(sensor) && tells("Aquisition stopped"));
    written(sensor);
    auto& output = window.find<QComboBox>("comboBox_Output2");
    output.setCurrentText("PWM");
    // The sensor may carry out the write although the window sees an error. The window can then no
    // longer rely on the value it read, and has to write "Digital" even though that is what it
    // read at first.
    sensor.lose("~");
    window.press("pushButton_SetValues");
    ASSERT_TRUE(tells("error"));
    output.setCurrentText("Digital"); // as it was
    window.press("pushButton_SetValues");
    std::string requests;
    // Two requests of 15 characters each, semicolons included, make 30.
    EXPECT_TRUE(happens([&] { return (requests += written(sensor)).size() >= 30; }));
    EXPECT_EQ(requests, "d5 02 00 00 02;d5 02 00 00 01;");
}

TEST(Demonstrator, AFailedConnectLeavesTheOtherSensorOnThePortAlone)
{
    const FakeSensor sensor;
    Demonstrator window;
    ASSERT_TRUE(window.add(sensor));
    QString message;
    whenShown<QMessageBox>([&](QMessageBox* box) {
        message = box->text();
        box->accept();
    });
    // The same port with an address at which no sensor answers. add() would be of no use here, as
    // it waits for a row that must not come.
    window.fillIn(sensor, 5);
    EXPECT_TRUE(happens([&] { return !message.isEmpty(); }));
    EXPECT_EQ(message, "Can not connect to this adress, there is no sensor!");
    EXPECT_EQ(window.table().rowCount(), 1);
    EXPECT_TRUE(window.start());
}

TEST(Demonstrator, ASilentSensorHoldsUpNoOther)
{
    FakeSensor silent, other;
    Demonstrator window;
    ASSERT_TRUE(window.add(other) && window.add(silent) && window.start());
    FakeSensor::Manners manners;
    manners.silent = true;
    // Emptied first, so that a request seen below is a new one and the window is by then waiting
    // for its answer.
    silent.requests();
    silent.behave(manners);
    ASSERT_TRUE(happens([&] { return !silent.requests().empty(); })); // its answer is awaited for 5 s

    window.select(other);
    // This has to succeed while the silent sensor's answer is still awaited, so the two ports
    // can't share one queue of requests.
    EXPECT_TRUE(happens([&] { return window.isEnabled("comboBox_Output3"); }));
    EXPECT_THAT(window.status(), testing::Not(testing::HasSubstr("error"))) << "it had to wait for the silent one";
}

TEST(Demonstrator, ASilentSensorIsRemovedWithoutAskingItFirst)
{
    FakeSensor sensor;
    Demonstrator window;
    ASSERT_TRUE(window.add(sensor) && happens([&] { return window.isEnabled("comboBox_Output3"); }));
    FakeSensor::Manners silent;
    silent.silent = true;
    sensor.behave(silent);
    for (int i = 0; i < 3; ++i)
        window.select(sensor); // 24 requests that would take a second each, or more
    QElapsedTimer time;
    time.start();
    window.press("pushButton_remove");
    EXPECT_TRUE(happens([&] { return window.table().rowCount() == 0; }));
    // The 24 waiting requests would take at least 24 s one after the other. Less than 10 s shows
    // that they were dropped and not worked off.
    EXPECT_LT(time.elapsed(), 10000);
}

TEST(Demonstrator, ClosesItsPortsWhileASensorIsSilent)
{
    FakeSensor sensor;
    {
        // The inner block destroys the window while requests are still waiting; the sensor
        // outlives it.
        Demonstrator window;
        ASSERT_TRUE(window.add(sensor) && window.start());
        FakeSensor::Manners silent;
        silent.silent = true;
        sensor.behave(silent);
        for (int i = 0; i < 20; ++i)
            window.select(sensor); // 180 requests that would take a second each
    }
    sensor.behave({});
    // A new window can add the sensor only if the old one has let go of the port.
    EXPECT_TRUE(Demonstrator().add(sensor));
}

TEST(Demonstrator, TellsWhatToDoWhenASensorHasAnotherAddress)
{
    const FakeSensor sensor;
    Demonstrator window;
    ASSERT_TRUE(window.add(sensor) && happens([&] { return window.isEnabled("comboBox_Output3"); }));
    window.find<QSpinBox>("spinBox_DeviceAdress").setValue(101);
    std::string message;
    whenShown<QMessageBox>([&](QMessageBox* box) {
        message = box->text().toStdString();
        box->accept();
    });
    window.press("pushButton_SetValues");
    EXPECT_TRUE(happens([&] { return !message.empty(); }));
    // The name still has the old address, 100, because that is how the user knows the row.
    EXPECT_THAT(message, testing::StartsWith(window.nameOf(sensor) + " now has the address 101."));
}

TEST(Demonstrator, ShowsNoDistanceOfASensorWithoutATargetList)
{
    const FakeSensor doorSensor(3417);
    FakeSensor sensor;
    Demonstrator window;
    // The plot's items are expected in the order in which the sensors were added: 0 is the door
    // sensor, 1 the other one. A shown distance is told from the message by its leading plus sign.
    const auto shown = [&](const char* plot, int system = 0) {
        return qobject_cast<QCPItemText*>(window.find<QCustomPlot>(plot).item(system))->text();
    };
    ASSERT_TRUE(window.add(doorSensor) && window.start());
    EXPECT_TRUE(happens([&] { return shown("widget_Distance") == "no target list"; }));
    EXPECT_EQ(shown("widget_Speed"), "no target list");

    ASSERT_TRUE(window.add(sensor) && window.start());
    const auto showsDistance = [&] { return shown("widget_Distance", 1).startsWith('+'); };
    ASSERT_TRUE(happens(showsDistance));
    // The list is switched off and on while the acquisition runs, so the text has to follow in
    // both directions without a new start.
    FakeSensor::Manners off;
    off.listIsOff = true;
    sensor.behave(off);
    EXPECT_TRUE(happens([&] { return shown("widget_Distance", 1) == "no target list"; }));
    sensor.behave({});
    EXPECT_TRUE(happens(showsDistance));
}

TEST(Demonstrator, AddressOneIsSteppedOver)
{
    selectComDialog dialog(nullptr);
    auto& address = *dialog.findChild<QSpinBox*>("spinBox");
    address.setValue(2);
    // Stepping from 2 must lead to 0 and back to 2, never resting on 1.
    address.stepDown();
    EXPECT_EQ(address.value(), 0);
    address.stepUp();
    EXPECT_EQ(address.value(), 2);
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
