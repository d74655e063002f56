// The main window's UART link, with a sensor made of software.
#include "bench.h"
#include "dialogs/connectiondialog_3436.h"
#include "dialogs/firmwareupdate.h"
#include "dialogs/myipaddressdialog.h"
#include "hwparam/connectcomdialog.h"
#include "hwparam/hardwareparameterdialog.h"
#include "recording/recordingformat.h"
#include "sensor/serialports.h"
#include "waiting.h"

#include <QRadioButton>
#include <QSpinBox>
#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

namespace {

// Tries a port with a link of its own, past all windows, and gives the text that connectFailure
// makes of the result. Tests of the windows also take it as the expected message, so that both
// have to say the same.
std::string openFailure(const std::string& port)
{
    SensorLink link([](const QString&) {});
    const QString name = QString::fromStdString(port);
    return connectFailure(name, link.open(name, ZervBaud115200, 100, 1000)).toStdString();
}

// Answers the port chooser that the click on Connect opens. The handler holds the bench by
// reference, which is fine because it runs before this function returns.
void connectInSettingsWindow(const Bench& bench)
{
    whenShown<ConnectCOMDialog>([&](ConnectCOMDialog* chooser) {
        chooser->findChild<QComboBox*>("comboBox_COMPortList")->setCurrentText(bench.sensor.port().c_str());
        chooser->accept();
    });
    topLevel<HardwareParameterDialog>()->findChild<QPushButton*>("pushButton_Connect")->click();
}

// Types the port where the sensor has not told it. Gives the requests to the sensor.
std::string connectOverEthernet(Bench& bench, uint16_t typedPort)
{
    whenShown<connectiondialog_3436>([=](connectiondialog_3436* choice) {
        // The address dialog comes up once the first one is accepted, so its handler has to be set
        // before that.
        whenShown<myIpAddressDialog>([=](myIpAddressDialog* dialog) {
            auto* port = dialog->findChild<QSpinBox*>("spinBoxUdpPort");
            // A disabled field already holds the port that the sensor told, and must keep it.
            if (port->isEnabled()) port->setValue(typedPort);
            dialog->findChild<QPushButton*>("ok")->click();
        });
        choice->accept();
    });
    return bench.press("actionConnect");
}

// Gives what the recording knows of the sensor.
recHeader_t endRecording(Bench& bench)
{
    const QTemporaryDir folder;
    QFile file(folder.filePath("walk.bin"));
    // The press below ends the recording and asks for a file, so the answer has to be ready first.
    chooseFile(file.fileName());
    bench.press("actionRecord");
    EXPECT_TRUE(file.open(QIODevice::ReadOnly));
    // A file without a readable header gives an empty one, which then fails the comparisons of the
    // caller.
    return recordingHeaderFromBytes(file.readAll()).value_or(recHeader_t());
}

} // namespace

TEST(UartLink, ShowsTheSensorAndItsSettings)
{
    // With one number the bench is connected from the start. With two, the first is the model of
    // the window and the second that of the sensor, and the test connects by itself.
    Bench bench(3436);
    EXPECT_EQ(bench.messages(), "");
    ASSERT_TRUE(bench.isConnected());
    EXPECT_TRUE(hasLabel(bench.window, "UART: Connected to " + QString::fromStdString(bench.sensor.port())));
    EXPECT_EQ(bench.shown("labelProductCodeValue"), "3436");
    EXPECT_EQ(bench.shown("labelSensorFirmwareValueMaster"), "v 2.15");
    EXPECT_EQ(bench.shown("labelSerialNoValueMaster"), "20263436");
    EXPECT_EQ(bench.shown("labelSDKVersionValue"), "v 7.017");
    for (const char* checked : {"rbTargetListInterface_ETH", "rbClusteringOn", "actionTarget_Clustering", "rbRCS",
                                "actionFrequency_Channel_1"})
        EXPECT_EQ(bench.shown(checked), "on") << checked;

    bench.press("actionDisconnect2");
    EXPECT_FALSE(bench.isConnected());
    EXPECT_TRUE(hasLabel(bench.window, "UART: Disconnected"));

    bench.connectUart();
    // Off is not the default. If it is shown after the reconnect, it was read from the sensor and
    // not just preset.
    bench.press("rbClusteringOff");
    bench.press("actionDisconnect2");
    bench.connectUart();
    EXPECT_EQ(bench.shown("rbClusteringOff"), "on");
}

TEST(UartLink, RefusesAnotherModelAndFreesItsPort)
{
    Bench bench(3436, 3423);
    bench.connectUart();
    EXPECT_EQ(bench.messages(), "Productcode does not match!\nThe sensor is a Zerv-3423.");
    EXPECT_FALSE(bench.isConnected());
    // A second settings window can open the port only if the first link has let go of it. 0 means
    // success.
    HardwareParameterDialog other;
    EXPECT_EQ(other.connectSensor(QString::fromStdString(bench.sensor.port()), 100, 1000), 0);
}

TEST(UartLink, LeavesASensorOfAnotherModelToTheSettingsWindow)
{
    Bench bench(3422, 3659);
    const auto* dialog = topLevel<HardwareParameterDialog>();
    bench.press("pushButtonShowHWparm");
    EXPECT_EQ(bench.messages(), "No UART Connection. Please connect to UART first!");
    EXPECT_FALSE(dialog->isVisible());

    // The main window refuses the sensor but opens the settings window, which can work with any
    // model that it knows.
    bench.connectUart();
    EXPECT_EQ(bench.messages(), "Productcode does not match!\nThe sensor is a DSP-3659.");
    EXPECT_TRUE(dialog->isVisible());
    connectInSettingsWindow(bench);
    EXPECT_NE(dialog->getHandle(), nullptr);
    // Drops what the connect has said, so that the last check sees only its own message.
    bench.messages();
    // The button toggles: the first press hides the window, the second shows it again.
    for (const bool visible : {false, true}) {
        bench.press("pushButtonShowHWparm");
        EXPECT_EQ(dialog->isVisible(), visible);
    }

    // The link of the settings window does not count as a connection of the main window, so saving
    // parameters is still refused.
    EXPECT_FALSE(bench.isConnected());
    bench.press("actionSave_Parameter_to_File");
    EXPECT_EQ(bench.messages(), "No UART Connection. Please connect to UART first!");
}

TEST(UartLink, ToAnotherModelSaysNothingOfTheSensorWhoseTargetsAreShown)
{
    Bench bench(3437, 3423);
    bench.connectUart();
    // The settings window now holds a link to a 3423, while the main window waits for the targets
    // of a 3437.
    connectInSettingsWindow(bench);
    const uint16_t typed = freePort();
    // No request may go over that link, as its answers would describe the wrong sensor.
    EXPECT_EQ(connectOverEthernet(bench, typed), "");
    EXPECT_EQ(bench.press("actionRecord"), "");
    const recHeader_t header = endRecording(bench);
    // The recording must not name the 3423 as the source of the targets. Without a matching link
    // the number is 0.
    EXPECT_EQ(header.serialNumber, 0u);
    EXPECT_EQ(header.firmwareVersion, Version());
    // The foreign link is left alone and not closed.
    EXPECT_NE(topLevel<HardwareParameterDialog>()->getHandle(), nullptr);
}

TEST(UartLink, TellsARecordingAllThatTheSensorAnswers)
{
    Bench bench(3436, 3436);
    connectOverEthernet(bench, freePort());
    bench.connectUart();
    // All bits set mean that a connected sensor did not tell its number. That differs from the 0
    // of a recording without a matching link.
    const uint64_t number = 20263436, untold = ~uint64_t(0);
    const Version firmware = {2, 2, 15}, hardware = {1, 1, 3}, none{};
    const struct
    {
        FakeSensor::Manners manners;
        uint64_t serialNumber;
        Version firmware, hardware;
    } cases[] = {
        {{}, number, firmware, hardware},
        {refusing({0xD6, 0x01, 0x01}), number, none, hardware},
        {silent({0xD2, 0x00, 0x00}), untold, firmware, hardware},
        {silent(), untold, none, none},
    };
    for (const auto& [manners, serialNumber, firmwareVersion, hardwareVersion] : cases) {
        // Set while connected, so each recording has to ask again and cannot use what the connect
        // has read.
        bench.sensor.behave(manners);
        const bool asksForAll = bench.press("actionRecord").find("D6 01 02") != std::string::npos;
        EXPECT_EQ(asksForAll, hardwareVersion != none);
        const recHeader_t header = endRecording(bench);
        EXPECT_EQ(header.serialNumber, serialNumber);
        EXPECT_EQ(header.firmwareVersion, firmwareVersion);
        EXPECT_EQ(header.dspHardwareVersion, hardwareVersion);
    }
}

TEST(UartLink, TellsAnswersThatGotLostFromAnotherModel)
{
    for (const size_t answered : {1, 2}) { // the sensor is registered, and its pages are chosen
        Bench bench(3437, 3437);
        // Answers this request as often as given and then keeps silent, which moves the loss from
        // one step of the connect to the next.
        bench.sensor.behave(silent({0xD6, 0x01, 0x04}, answered));
        bench.connectUart();
        // The message has to speak of a missing answer and not claim that the product code is a
        // different one.
        EXPECT_THAT(bench.messages(), testing::HasSubstr("answer"));
        EXPECT_FALSE(bench.isConnected());
    }
}

TEST(UartLink, TellsWhatItCouldNotRead)
{
    const struct
    {
        FakeSensor::Bytes request;
        const char* message;
        // Without firmware version or serial number there is no connection. The other values only
        // leave a message, and the link stays usable.
        bool connects;
    } cases[] = {
        {{0xD6, 0x01, 0x01}, "Can´t read sensor firmware!", false},
        {{0xD2, 0x00, 0x00}, "Can´t read sensor serial number!", false},
        {{0xD2, 0x00, 0x29}, "Can not read RADAR-system IP settings.", true},
        {{0xD2, 0x00, 0x2A}, "Can not read destination IP settings.", true},
        {{0xD2, 0x00, 0x2C}, "Can not read target list interface setting.", true},
        {{0xD4, 0x08, 0x80}, "Can not read target clustering setting.", true},
        {{0xD4, 0x08, 0x53}, "Can not read rcs setting.", true},
        {{0xD2, 0x00, 0x04}, "Can not read active frequency channel.", true},
    };
    for (const auto& [request, message, connects] : cases) {
        Bench bench(3436, 3436);
        // Set before the connect, as that is when these values are read.
        bench.sensor.behave(refusing(request));
        bench.connectUart();
        EXPECT_EQ(bench.messages(), message);
        EXPECT_EQ(bench.isConnected(), connects) << message;
    }
}

TEST(UartLink, ShowsWhatTheTrackerGetsAndNeitherTellsNorWaitsWhenItCannot)
{
    const std::string channel = "D2 00 04", both = channel + ", D4 08 80 00, D4 08 53 00";
    const struct
    {
        FakeSensor::Manners manners;
        std::string lastRequests;
        const char *clustering, *signal; // what is checked
        const char* message;
    } cases[] = {
        {refusing({0xD4}), both, "rbClusteringOff", "rbRCS", ""},
        {{}, both, "rbClusteringOn", "rbScaledAmplitude", ""},
        {silent({0xD2, 0x00, 0x04}), channel, "rbClusteringOff", "rbRCS", "Can not read active frequency channel."},
    };
    for (const int model : {3423, 3437}) {
        Bench bench(model);
        auto* dialog = topLevel<HardwareParameterDialog>();
        // Makes the sensor's own values On and scaled amplitude, the opposite of the fallback Off
        // and RCS. Each check can then tell the two apart.
        dialog->sensorLink().call(SERIAL(Zerv_setProcessingRcsCalibrationEnable), 1000, ZervEeprom, uint8_t(0));
        // True if the buttons and the menu agree and both frames are locked, since these models do
        // not let the user change the settings here. The events run first because the window may
        // be told later.
        const auto shows = [&](const char* clustering, const char* signal) {
            QCoreApplication::processEvents();
            return bench.shown(clustering) == "on" && bench.shown(signal) == "on" &&
                   bench.shown("actionTarget_Clustering") == bench.shown("rbClusteringOn") &&
                   !bench.find<QFrame>("fClustering").isEnabled() && !bench.find<QFrame>("fRcs").isEnabled();
        };
        for (const auto& [manners, lastRequests, clustering, signal, message] : cases) {
            SCOPED_TRACE(std::string(clustering) + message);
            bench.press("actionDisconnect2");
            bench.sensor.behave(manners);
            EXPECT_THAT(bench.connectUart(), testing::EndsWith(lastRequests));
            EXPECT_TRUE(shows(clustering, signal));
            EXPECT_EQ(bench.messages(), message);
        }
        bench.sensor.behave({});
        // Any answered call is enough for the window to fetch the values that it is missing.
        dialog->getSerialNumber(); // it answers again
        EXPECT_TRUE(shows("rbClusteringOn", "rbScaledAmplitude"));

        bench.sensor.behave(refusing({0xD4}));
        // The next answer carries another serial number. What is known of the former sensor is
        // void then, and as the new one refuses the reads, the fallback has to return.
        bench.sensor.answerNext({0xD2, 0x00, 0x00, 0x00, 0x09});
        dialog->getSerialNumber();
        EXPECT_TRUE(shows("rbClusteringOff", "rbRCS")) << "it was exchanged at the cable";
    }
}

TEST(UartLink, IsClosedFromTheDialogToo)
{
    Bench bench(3422);
    bench.press("pushButtonShowHWparm");
    auto* dialog = topLevel<HardwareParameterDialog>();
    ASSERT_TRUE(dialog->isVisible());
    // The main window must notice that the other window has closed the link they share.
    dialog->findChild<QPushButton*>("pushButton_Disconnect")->click();
    EXPECT_FALSE(bench.isConnected());
    bench.press("pushButtonShowHWparm");
    EXPECT_EQ(bench.messages(), "No UART Connection. Please connect to UART first!");
}

TEST(UartLink, FollowsAConnectMadeInTheDialog)
{
    Bench bench(3436);
    auto* dialog = topLevel<HardwareParameterDialog>();
    const auto reconnect = [&] {
        dialog->findChild<QPushButton*>("pushButton_Disconnect")->click();
        EXPECT_FALSE(bench.isConnected());
        // Sets the wrong state on purpose. If On is shown after the connect, the settings were
        // read again.
        bench.find<QRadioButton>("rbClusteringOff").setChecked(true);
        connectInSettingsWindow(bench);
    };
    reconnect();
    EXPECT_EQ(bench.messages(), "");
    EXPECT_TRUE(bench.isConnected());
    EXPECT_EQ(bench.shown("rbClusteringOn"), "on");

    bench.sensor.behave(silent());
    reconnect();
    // The port opens, but nothing answers on it. That has its own reason in the message and must
    // not count as connected.
    EXPECT_EQ(bench.messages(), "Can´t connect to serial port!\n" + bench.sensor.port() + ": no sensor answers.");
    EXPECT_FALSE(bench.isConnected());
}

TEST(UartLink, IsClosedWhenTheConverterIsPulledOut)
{
    Bench bench(3436);
    auto* dialog = topLevel<HardwareParameterDialog>();
    bench.sensor.behave(silent());
    // A failed call alone does not close the link: the sensor may be slow or switched off while
    // its port still exists.
    EXPECT_EQ(dialog->getSerialNumber(), -1);
    QCoreApplication::processEvents();
    EXPECT_TRUE(bench.isConnected()) << "the port is still there";

    bench.sensor.unplug();
    dialog->findChild<QPushButton*>("pushButton_dbfThreshold_RAM_read")->click(); // with messages between the calls
    QCoreApplication::processEvents();
    // Both calls of this button fail and say so. The link is closed only once, and both windows
    // offer Connect again.
    EXPECT_EQ(bench.messages(), "Could not read dbfThresholdCodeOptimizer\nCould not read dbfThresholdAzimuthSteps");
    EXPECT_FALSE(bench.isConnected());
    EXPECT_TRUE(hasLabel(bench.window, "UART: Disconnected"));
    EXPECT_TRUE(bench.find<QAction>("actionConnect2").isEnabled());
    EXPECT_TRUE(dialog->findChild<QPushButton*>("pushButton_Connect")->isEnabled());
}

TEST(UartLink, TellsWhyAPortDoesNotOpen)
{
    const FakeSensor locked;
    const int other = open(locked.port().c_str(), O_RDWR | O_NOCTTY | O_CLOEXEC);
    // A flock belongs to the open file and not to the process, so the lock held by this descriptor
    // also keeps out the link in the same program.
    flock(other, LOCK_EX);
    // Whether the computer has ports of its own changes the text for an empty name, so the
    // expectation is chosen to fit.
    const bool hasPorts = !availableSerialPorts().isEmpty();
    EXPECT_EQ(openFailure(""), std::string("Can´t connect to serial port!\n") +
                                   (hasPorts ? "None is chosen." : "There is none. Is the converter plugged in?"));
    const std::pair<std::string, const char*> cases[] = {
        {"/dev/no-such-port", "there is no such port."},
        {locked.port(), "it is in use."},
    };
    for (const auto& [port, reason] : cases)
        EXPECT_EQ(openFailure(port), "Can´t connect to serial port!\n" + port + ": " + reason);
    // Gives up the lock, so that the next failure can only come from the missing rights.
    close(other);

    const bool isRoot = getuid() == 0; // who may open everything
    chmod(locked.port().c_str(), 0);
    // Root may open a file of mode 0, so the test steps down to another user. Keeping 0 as the
    // saved id is what allows the return below.
    ASSERT_EQ(isRoot ? setresuid(65534, 65534, 0) : 0, 0);
    EXPECT_EQ(openFailure(locked.port()),
              "Can´t connect to serial port!\n" + locked.port() +
                  ": you have no right to open it. Your user must be in the group dialout. Once it is, log in anew.");
    // Without this step the later tests would run with the lesser rights.
    ASSERT_EQ(isRoot ? setresuid(0, 0, 0) : 0, 0);
}

TEST(UartLink, TellsThatAPortIsMissing)
{
    Bench bench(3422, 3422);
    for (const char* action : {"actionConnect2", "actionUpdate_Firmware"}) {
        whenShown<COMDialog>([](COMDialog* chooser) {
            // An accepted chooser without a name is treated like a failed connect. Both actions
            // ask for the port here because nothing is connected yet.
            chooser->findChild<QComboBox*>()->clearEditText();
            chooser->findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Ok)->click();
        });
        bench.press(action);
        // The text depends on the ports of the computer, so it is fetched and not written out.
        EXPECT_EQ(bench.messages(), openFailure("")) << action;
    }
}

TEST(UartLink, LeavesItsPortToALoaderForTheSensorsController)
{
    const QTemporaryDir folder;
    QDir::setCurrent(folder.path()); // for the log file
    const auto write = [&](const char* name, const QByteArray& content) {
        QFile file(folder.filePath(name));
        file.open(QIODevice::WriteOnly);
        file.write(content);
        // The loader is started as a program and needs the right to be executed.
        file.setPermissions(QFile::ReadOwner | QFile::WriteOwner | QFile::ExeOwner);
        return file.fileName();
    };
    // Stands in for the real loader and only notes its arguments. The relative name ends up in the
    // folder made current above, as a started program inherits it.
    const QString loader = write("loader", "#!/bin/sh\necho \"$@\" > arguments\n");
    const QString firmware = write("new.hex", "");

    // The number after -d depends on the model: 26 for 3422 and 3423, 29 for the others.
    for (const auto& [model, controller] : {std::pair{3422, 26}, {3423, 26}, {3436, 29}, {3437, 29}, {3548, 29}}) {
        QFile arguments("arguments");
        // Removes the notes of the model before, or they could pass for those of this one.
        arguments.remove();
        std::string expected;
        for (int tries = 0; tries < 3 && !arguments.exists(); ++tries) { // a busy disk may hold it up for too long
            Bench bench(model);
            bench.press("actionUpdate_Firmware"); // does not ask for a port
            // The link must be gone before the loader starts, since both need the same port.
            EXPECT_FALSE(bench.isConnected());
            auto* update = topLevel<FirmwareUpdate>();
            ASSERT_TRUE(update && update->isVisible());
            chooseFile(firmware);
            update->findChild<QPushButton*>("pushbuttonFirmware")->click();
            // The loader is asked for when flashing starts, so this answer has to be ready before
            // that click.
            chooseFile(loader);
            update->findChild<QPushButton*>("pushButtonFlashFirmware")->click();
            EXPECT_TRUE(happens([&] { return !update->isVisible(); }));
            // For a 3422 this gives -c with the port, -f with the path of new.hex and -d 26. The
            // line break comes from echo.
            expected = "-c " + bench.sensor.port() + " -f " + firmware.toStdString() + " -d " +
                       std::to_string(controller) + "\n";
        }
        ASSERT_TRUE(arguments.open(QIODevice::ReadOnly));
        EXPECT_EQ(arguments.readAll().toStdString(), expected);
    }
}

TEST(UartLink, TellsAtEachConnectWhereTheTargetListsComeFrom)
{
    Bench bench(3436);
    // Tells a port that differs from the typed one, so the label shows which of the two was used.
    const ZervIPDestination destination = {{127, 0, 0, 2}, freePort(), 4100};
    SensorLink& link = topLevel<HardwareParameterDialog>()->sensorLink();
    ASSERT_EQ(link.call(SERIAL(Zerv_setIPDestination), 1000, ZervRam, destination), 0);

    const auto shows = [&](uint16_t port) {
        return hasLabel(bench.window, QString("ETHERNET: Listening for 127.0.0.2 on Port %1").arg(port));
    };
    const uint16_t typed = freePort();
    connectOverEthernet(bench, typed);
    // What the sensor tells wins over what was typed.
    EXPECT_TRUE(shows(destination.targetListPort));

    bench.press("actionDisconnect");
    // Now the sensor tells neither address nor port. The typed port has to serve, and both
    // failures are reported.
    bench.sensor.behave(refusing());
    connectOverEthernet(bench, typed);
    EXPECT_EQ(bench.messages(), "Can not read RADAR-system IP settings.\nCan not read destination IP settings.");
    EXPECT_TRUE(shows(typed));
}

TEST(UartLink, TellsWhenTheTargetListsGoToAnotherComputer)
{
    Bench bench(3436);
    SensorLink& link = topLevel<HardwareParameterDialog>()->sensorLink();
    const uint16_t port = freePort();
    // Returns nothing because ASSERT_EQ needs that. A failure there leaves only this function, and
    // the test goes on.
    const auto sendTo = [&](const ZervIPDestination& destination) {
        ASSERT_EQ(link.call(SERIAL(Zerv_setIPDestination), 1000, ZervRam, destination), 0);
        QCoreApplication::processEvents();
    };
    const auto tells = [&](const QString& destination) {
        const QString state = QString("ETHERNET: Listening for 127.0.0.2 on Port %1").arg(port);
        return hasLabel(bench.window, "No target lists! " + destination + state);
    };
    sendTo({{127, 0, 0, 1}, port, 4100});
    connectOverEthernet(bench, port);
    ASSERT_EQ(bench.messages(), "");
    // The destination is this computer, but no lists are sent, which shows only after a while. The
    // warning then names no destination.
    EXPECT_TRUE(happens([&] { return tells(""); }));

    const std::pair<ZervIPDestination, const char*> cases[] = {
        {{{255, 255, 255, 255}, port, 4100}, ""},
        {{{0, 0, 0, 0}, port, 4100}, ""},
        {{{203, 0, 113, 9}, port, 4100}, "The sensor´s destination is 203.0.113.9. "},
    };
    for (const auto& [destination, told] : cases) {
        sendTo(destination);
        // Connecting anew makes the window read the destination again.
        bench.press("actionDisconnect2");
        bench.connectUart();
        QCoreApplication::processEvents();
        EXPECT_TRUE(tells(told)) << told;
    }
    // This time without a reconnect: a change made over the link is enough to take the foreign
    // address out of the label.
    sendTo({{127, 0, 0, 1}, port, 4100});
    EXPECT_TRUE(tells("")) << "changed since";
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
