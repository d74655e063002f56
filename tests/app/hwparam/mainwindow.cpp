// The main window's half of the UART link, with a sensor made of software.
#include "shell/mainwindow.h"
#include "dialogs/comdialog.h"
#include "dialogs/connectiondialog_3436.h"
#include "dialogs/firmwareupdate.h"
#include "dialogs/myipaddressdialog.h"
#include "fakesensor.h"
#include "hwparam/hardwareparameterdialog.h"
#include "waiting.h"
#include "windows.h"

#include <QAction>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QRadioButton>
#include <QSpinBox>

namespace {

// Runs the main window against FakeSensor and checks what its labels, buttons and actions show. A
// test builds the sensor first, then a Window with a product code; connectTo goes through the port
// chooser as a user would, and the checks follow at once. Dialogs are answered by handlers that
// have to be set up before the click or trigger that opens them, so nextMessage comes before the
// step that fails. Two tests connect a second window to the same port, which works only if the
// first has let go of it.
struct Window : MainWindow
{
    explicit Window(int productCode) : MainWindow(nullptr, productCode) {}

    // Gives a reference, so the name must be that of an existing child of this widget type.
    template <class Widget> Widget& find(const char* name) const { return *findChild<Widget*>(name); }
    std::string text(const char* label) const { return find<QLabel>(label).text().toStdString(); }
    bool isChecked(const char* button) const { return find<QRadioButton>(button).isChecked(); }
    bool isConnected() const { return find<QAction>("actionDisconnect2").isEnabled(); }

    void connectTo(const FakeSensor& sensor) const
    {
        const QString port = QString::fromStdString(sensor.port());
        // Arranged before the trigger, since the chooser appears only through it. The port goes in
        // by value because the handler runs later.
        whenShown<COMDialog>([=](COMDialog* chooser) {
            chooser->findChild<QComboBox*>()->setCurrentText(port);
            chooser->findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Ok)->click();
        });
        find<QAction>("actionConnect2").trigger();
    }
};

// The text of the next message, which is then closed.
std::shared_ptr<std::string> nextMessage()
{
    // Shared between the handler and the caller, because the box appears after this function has
    // returned. The text stays empty if no box comes.
    const auto text = std::make_shared<std::string>();
    whenShown<QMessageBox>([=](QMessageBox* box) {
        *text = box->text().toStdString();
        box->accept();
    });
    return text;
}

} // namespace

TEST(UartLink, ShowsTheSensorAndItsSettings)
{
    const FakeSensor sensor(3436);
    const Window window(3436);
    window.connectTo(sensor);
    ASSERT_TRUE(window.isConnected());
    EXPECT_EQ(window.text("labelProductCodeValue"), "3436");
    EXPECT_EQ(window.text("labelSensorFirmwareValueMaster"), "v 2.15");
    EXPECT_EQ(window.text("labelSerialNoValueMaster"), "20263436");
    EXPECT_EQ(window.text("labelSDKVersionValue"), "v 7.017");
    EXPECT_TRUE(window.isChecked("rbTargetListInterface_ETH"));

    const QAction& clustering = window.find<QAction>("actionTarget_Clustering");
    EXPECT_TRUE(clustering.isChecked());
    // The radio button and the menu action stand for one setting: a click on the one has to show
    // in the other.
    window.find<QRadioButton>("rbClusteringOff").click();
    EXPECT_FALSE(clustering.isChecked());
    window.find<QAction>("actionFrequency_Channel_2").trigger();
    EXPECT_TRUE(window.find<QAction>("actionFrequency_Channel_2").isChecked());
    EXPECT_FALSE(window.find<QAction>("actionFrequency_Channel_1").isChecked());

    window.find<QAction>("actionDisconnect2").trigger();
    EXPECT_FALSE(window.isConnected());
}

TEST(UartLink, RefusesAnotherModelAndFreesItsPort)
{
    const FakeSensor sensor(3423);
    const Window window(3436);
    const auto message = nextMessage();
    window.connectTo(sensor);
    EXPECT_EQ(*message, "Productcode does not match!");
    EXPECT_FALSE(window.isConnected());

    // The first window still exists here, so this connection shows that it closed the port when it
    // refused the 3423.
    const Window right(3423);
    right.connectTo(sensor);
    EXPECT_TRUE(right.isConnected());
}

TEST(UartLink, ShowsTheSensorsStateAfterAFailedChange)
{
    FakeSensor sensor(3422);
    const Window window(3422);
    window.connectTo(sensor);
    ASSERT_TRUE(window.isChecked("rbClusteringOn"));
    // Set after connecting, so that the refusal meets the write of the click and not a request of
    // the connect.
    sensor.answerNext({0xFD, 0x00}); // refused
    const auto message = nextMessage();
    window.find<QRadioButton>("rbClusteringOff").click();
    EXPECT_EQ(*message, "Target Clustering Enable/Disable failed!");
    // The click had already switched the radio button, so the window has to set it back.
    EXPECT_TRUE(window.isChecked("rbClusteringOn"));
}

TEST(UartLink, IsClosedFromTheDialogToo)
{
    const FakeSensor sensor(3422);
    const Window window(3422);
    window.connectTo(sensor);
    window.find<QPushButton>("pushButtonShowHWparm").click();
    auto* dialog = topLevel<HardwareParameterDialog>();
    ASSERT_TRUE(dialog->isVisible());
    dialog->findChild<QPushButton*>("pushButton_Disconnect")->click();
    EXPECT_FALSE(window.isConnected());
}

TEST(UartLink, LeavesItsPortToAFirmwareUpdate)
{
    const FakeSensor sensor(3422);
    const Window window(3422);
    window.connectTo(sensor);
    window.find<QAction>("actionUpdate_Firmware").trigger(); // and does not ask for a port
    const auto* update = topLevel<FirmwareUpdate>();
    EXPECT_TRUE(update && update->isVisible());
    EXPECT_FALSE(window.isConnected());
    const Window other(3422);
    // The update dialog is still open here and must not hold the port yet.
    other.connectTo(sensor);
    EXPECT_TRUE(other.isConnected());
}

TEST(UartLink, TellsAtEachConnectWhereTheTargetListsComeFrom)
{
    FakeSensor sensor(3436);
    const Window window(3436);
    window.connectTo(sensor);
    const ZervIPDestination destination = {{127, 0, 0, 2}, freePort(), 4100};
    SensorLink& link = topLevel<HardwareParameterDialog>()->sensorLink();
    ASSERT_EQ(link.call(SERIAL(Zerv_setIPDestination), 1000, ZervRam, destination), 0);

    const auto connectTo = [&](uint16_t typedPort) {
        whenShown<connectiondialog_3436>([=](connectiondialog_3436* choice) {
            // Set up inside the first handler, before accept, because the second dialog follows
            // the choice.
            whenShown<myIpAddressDialog>([=](myIpAddressDialog* dialog) {
                dialog->findChild<QSpinBox*>("spinBoxUdpPort")->setValue(typedPort);
                dialog->findChild<QPushButton*>("ok")->click();
            });
            choice->accept();
        });
        window.find<QAction>("actionConnect").trigger();
    };
    const auto shows = [&](uint16_t port) {
        return hasLabel(window, QString("ETHERNET: Listening for 127.0.0.2 on Port %1").arg(port));
    };
    // Another port than the one stored in the sensor, so the label tells which of the two was
    // used.
    const uint16_t typed = freePort();
    connectTo(typed);
    EXPECT_TRUE(shows(destination.targetListPort));

    window.find<QAction>("actionDisconnect").trigger();
    FakeSensor::Manners manners;
    manners.refuses = true;
    sensor.behave(manners);
    // Two boxes come up during this connect; the first is only closed, and the text of the second
    // is compared. With nothing read from the sensor, the typed port counts.
    const auto first = nextMessage(), second = nextMessage();
    connectTo(typed);
    EXPECT_EQ(*second, "Can not read destination IP settings.");
    EXPECT_TRUE(shows(typed));
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
