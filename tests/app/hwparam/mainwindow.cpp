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

namespace {

struct Window : MainWindow
{
    explicit Window(int productCode) : MainWindow(nullptr, productCode) {}

    template <class Widget> Widget& find(const char* name) const { return *findChild<Widget*>(name); }
    std::string text(const char* label) const { return find<QLabel>(label).text().toStdString(); }
    bool isChecked(const char* button) const { return find<QRadioButton>(button).isChecked(); }
    bool isConnected() const { return find<QAction>("actionDisconnect2").isEnabled(); }

    void connectTo(const FakeSensor& sensor) const
    {
        const QString port = QString::fromStdString(sensor.port());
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
    const auto text = std::make_shared<std::string>();
    whenShown<QMessageBox>([=](QMessageBox* box) {
        *text = box->text().toStdString();
        box->accept();
    });
    return text;
}

template <class Widget> Widget* visibleWindow()
{
    for (QWidget* window : QApplication::topLevelWidgets())
        if (window->isVisible() && qobject_cast<Widget*>(window)) return qobject_cast<Widget*>(window);
    return nullptr;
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
    sensor.answerNext({0xFD, 0x00}); // refused
    const auto message = nextMessage();
    window.find<QRadioButton>("rbClusteringOff").click();
    EXPECT_EQ(*message, "Target Clustering Enable/Disable failed!");
    EXPECT_TRUE(window.isChecked("rbClusteringOn"));
}

TEST(UartLink, IsClosedFromTheDialogToo)
{
    const FakeSensor sensor(3422);
    const Window window(3422);
    window.connectTo(sensor);
    window.find<QPushButton>("pushButtonShowHWparm").click();
    auto* dialog = visibleWindow<HardwareParameterDialog>();
    ASSERT_TRUE(dialog);
    dialog->findChild<QPushButton*>("pushButton_Disconnect")->click();
    EXPECT_FALSE(window.isConnected());
}

TEST(UartLink, LeavesItsPortToAFirmwareUpdate)
{
    const FakeSensor sensor(3422);
    const Window window(3422);
    window.connectTo(sensor);
    window.find<QAction>("actionUpdate_Firmware").trigger(); // and does not ask for a port
    EXPECT_TRUE(visibleWindow<FirmwareUpdate>());
    EXPECT_FALSE(window.isConnected());
    const Window other(3422);
    other.connectTo(sensor);
    EXPECT_TRUE(other.isConnected());
}

TEST(UartLink, TellsWhereTheTargetListsComeFrom)
{
    const FakeSensor sensor(3436);
    const uint16_t port = freePort();
    {
        HardwareParameterDialog settings;
        settings.connectSensor(QString::fromStdString(sensor.port()), 100, 1000);
        const ZervIPDestination destination = {{127, 0, 0, 2}, port, 4100};
        ASSERT_EQ(settings.sensorLink().call(SERIAL(Zerv_setIPDestination), 1000, ZervRam, destination), 0);
    }
    const Window window(3436);
    window.connectTo(sensor);
    whenShown<connectiondialog_3436>([](connectiondialog_3436* choice) {
        whenShown<myIpAddressDialog>([](myIpAddressDialog* dialog) { dialog->findChild<QPushButton*>("ok")->click(); });
        choice->accept();
    });
    window.find<QAction>("actionConnect").trigger();
    const QString expected = QString("ETHERNET: Listening for 127.0.0.2 on Port %1").arg(port);
    QStringList shown;
    for (const QLabel* label : window.findChildren<QLabel*>())
        shown += label->text();
    EXPECT_TRUE(shown.contains(expected)) << shown.join("\n").toStdString();
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
