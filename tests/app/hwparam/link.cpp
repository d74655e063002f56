// The dialog and a sensor made of software.
#include "bench.h"
#include "hwparam/connectcomdialog.h"
#include "hwparam/hardwareparameterdialog.h"
#include "windows.h"

#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QPushButton>
#include <QTabWidget>

namespace {

// Gives the tests short ways into the real dialog: it connects to a FakeSensor by port name,
// without going through the chooser window, and reads back what the widgets show. Widgets are
// found by object name, so one that is renamed in the dialog must be renamed in these strings too.
struct Dialog : HardwareParameterDialog
{
    int connectTo(const FakeSensor& sensor, uint8_t address = 100)
    {
        return connectSensor(QString::fromStdString(sensor.port()), address, 300);
    }
    void click(const char* button) const { findChild<QPushButton*>(button)->click(); }
    QDoubleSpinBox& field(const char* name) const { return *findChild<QDoubleSpinBox*>(name); }
    std::string shownProduct() const
    {
        return findChild<QComboBox*>("comboBox_ShowProductHwParamterDialog")->currentText().toStdString();
    }
    // The captions keep their & marks and the order of the tabs, so comparing this list checks the
    // choice of pages, their wording and their order at once.
    QStringList pages() const
    {
        const auto* tabs = findChild<QTabWidget*>("tabWidget");
        QStringList captions;
        for (int i = 0; i < tabs->count(); ++i)
            captions += tabs->tabText(i);
        return captions;
    }
    bool isUsable() const { return findChild<QTabWidget*>("tabWidget")->isEnabled(); }
};

TEST(Link, ChoosesThePagesOfTheProduct)
{
    // clang-format off
    const struct
    {
        const char* product;
        QStringList pages;
        // True in the two rows that also have the page "&Error Buffer".
        bool hasFlashBuffer;
    } cases[] = {
        {"Zerv-3417", {"&Product setting", "&BGT24LTR22", "&Zerv-3417 Functions", "&Interference", "&Threshold", "&Signal-Processing", "&DBF", "&Clustering", "&RCS", "&Error Buffer"}, true},
        {"Zerv-3423", {"&Product setting", "&AK8504 setting", "&Signal-Processing", "&Clustering", "&RCS", "&Network ipConfig", "&DetectionDopplerDirection"}, false},
        {"Zerv-3436", {"&Product setting", "&AK8504 setting", "&Threshold", "&Signal-Processing", "&DBF", "&Clustering", "&RCS", "&Network ipConfig"}, false},
        {"Zerv-3548", {"&Product setting", "&AK8504 setting", "&Interference", "&Threshold", "&Signal-Processing", "&DBF", "&Clustering", "&RCS", "&Stop Bar", "&Network ipConfig"}, false},
        {"DSP-3659", {"&DSP3659 Functions", "&Debug functions", "&ADF4159 (PLL)", "&ADF5901 (VCO)", "&ADF5904 (Mixer)", "&AFE5818", "&Sync", "&Command log"}, false},
        {"Zerv-8893", {"&Product setting", "&CALXXA2T4R", "&AK8504 setting", "&Network ipConfig", "&Command log"}, false},
        {"Show All Tabs", {"&Product setting", "&AK8504 setting", "&Interference", "&Threshold", "&Signal-Processing", "&DBF", "&Clustering", "&RCS", "&Stop Bar", "&Network ipConfig", "&DSP3659 Functions", "&Debug functions", "&ADF4159 (PLL)", "&ADF5901 (VCO)", "&ADF5904 (Mixer)", "&AFE5818", "&CAL60A2T4R", "&Sync", "&Command log", "&DetectionDopplerDirection", "&Error Buffer"}, true},
    };
    // clang-format on
    const FakeSensor sensor(9999);
    Dialog dialog;
    ASSERT_EQ(dialog.connectTo(sensor), 0);
    // The code 9999 belongs to none of the products here, and the dialog then falls back to
    // Zerv-3422.
    EXPECT_EQ(dialog.shownProduct(), "Zerv-3422");
    // One dialog goes through the rows in turn, so a page that one product drops must come back
    // for a later one: "&Threshold" is gone for Zerv-3423 and expected again for Zerv-3436.
    for (const auto& aCase : cases) {
        dialog.findChild<QComboBox*>("comboBox_ShowProductHwParamterDialog")->setCurrentText(aCase.product);
        EXPECT_EQ(dialog.pages(), aCase.pages) << aCase.product;
        // isHidden() asks about the button itself, whereas isVisible() would also be false while
        // the dialog around it is not shown.
        EXPECT_EQ(dialog.findChild<QPushButton*>("pB_WriteBufferToFlash")->isHidden(), !aCase.hasFlashBuffer);
    }
}

TEST(Link, TellsWhoTheSensorIs)
{
    FakeSensor sensor(3423);
    Dialog dialog;
    ASSERT_EQ(dialog.connectTo(sensor), 0);
    EXPECT_EQ(dialog.shownProduct(), "Zerv-3423");
    EXPECT_EQ(dialog.readProductCode(), "3423");
    EXPECT_EQ(dialog.readFirmwareVersion(), "2.15");
    EXPECT_EQ(dialog.readSerialNumber(), "20263423");
    sensor.behave({true});
    // They start at 1 so that the sum of 0 proves that the failing call has cleared each of the
    // three. The sum is computed as int and can't wrap to 0.
    uint16_t major = 1, digits = 1, minor = 1;
    EXPECT_FALSE(dialog.getFirmwareVersion(major, digits, minor));
    EXPECT_EQ(major + digits + minor, 0);
    EXPECT_EQ(dialog.getSerialNumber(), -1);
}

TEST(Link, HoldsOnePortAndItsName)
{
    const FakeSensor first, second;
    Dialog dialog;
    ASSERT_EQ(dialog.connectTo(first), 0);
    ZervHandle* const handle = dialog.getHandle();
    // Connecting again to the port that is already held succeeds and keeps the connection, which
    // the unchanged handle shows.
    EXPECT_EQ(dialog.connectTo(first), 0);
    EXPECT_EQ(dialog.getHandle(), handle);

    ASSERT_EQ(dialog.connectTo(second), 0);
    EXPECT_EQ(dialog.getPortName().toStdString(), second.port());
    // A second window can open the first port only if the dialog let go of it when it moved on to
    // the second.
    Dialog other;
    EXPECT_EQ(other.connectTo(first), 0) << "the first port was not closed";

    // In use by another window of this program: not ours to take over.
    EXPECT_EQ(dialog.connectTo(first), ZervPortInUse);
    // The refused change also costs the dialog the second port, which it held until now: handle
    // and name are both gone, and the pages are disabled.
    EXPECT_EQ(dialog.getHandle(), nullptr);
    EXPECT_EQ(dialog.getPortName(), "");
    EXPECT_FALSE(dialog.isUsable());
}

TEST(Link, AFailedConnectLeavesThePortClosed)
{
    const FakeSensor sensor;
    Dialog dialog;
    int result = 0;
    QObject::connect(&dialog, &HardwareParameterDialog::signal_connectingFailed,
                     [&](ZervResult_t code) { result = code; });
    // The connection is tried at address 7 instead of the usual 100, so nobody identifies himself
    // there. The signal must carry the same code as the return value.
    EXPECT_EQ(dialog.connectTo(sensor, 7), ZervNotIdentified);
    EXPECT_EQ(result, ZervNotIdentified);
    EXPECT_EQ(dialog.getHandle(), nullptr);
    // The same port opens at once with the right address, so the failed try has kept nothing of
    // it.
    EXPECT_EQ(dialog.connectTo(sensor), 0);
}

// A sensor's pages and parameter files are not chosen by a guess.
TEST(Link, IsNotOpenedWhenTheProductCodeGetsLost)
{
    FakeSensor sensor(3437);
    Messages messages;
    Dialog dialog;
    const auto connect = [&](const FakeSensor::Manners& manners) {
        sensor.behave(manners);
        // The handler has to be set up before the click, because it is the click that brings up
        // the chooser.
        whenShown<ConnectCOMDialog>([&](ConnectCOMDialog* chooser) {
            chooser->findChild<QComboBox*>("comboBox_COMPortList")->setCurrentText(sensor.port().c_str());
            chooser->accept();
        });
        dialog.click("pushButton_Connect");
    };
    connect(silent({0xD6, 0x01, 0x04}, 1)); // the first answer registers the sensor
    EXPECT_EQ(dialog.getHandle(), nullptr);
    EXPECT_FALSE(dialog.isUsable());
    EXPECT_EQ(messages.take(), "Can´t connect to serial port!\n" + sensor.port() + ": no sensor answers.");

    // A refusal is an answer too, unlike the silence above: the sensor counts as present and is
    // opened, with the pages of Zerv-3422 although its code is 3437. The first request is spared
    // so that the sensor can be registered.
    FakeSensor::Manners refuses = refusing({0xD6, 0x01, 0x04});
    refuses.spared = 1;
    connect(refuses);
    EXPECT_NE(dialog.getHandle(), nullptr);
    EXPECT_EQ(dialog.shownProduct(), "Zerv-3422");
}

TEST(Link, IsOpenedAndClosedInTheDialogItself)
{
    const FakeSensor sensor(3437, 42);
    Dialog dialog;
    bool disconnected = false;
    QObject::connect(&dialog, &HardwareParameterDialog::signalDisconnectCOM, [&] { disconnected = true; });
    whenShown<ConnectCOMDialog>([&](ConnectCOMDialog* chooser) {
        chooser->findChild<QComboBox*>("comboBox_COMPortList")->setCurrentText(QString::fromStdString(sensor.port()));
        // The address must be the 42 that the sensor was made with.
        chooser->findChild<QSpinBox*>("spinBox_Adress")->setValue(42);
        chooser->accept();
    });
    dialog.click("pushButton_Connect");
    EXPECT_EQ(dialog.getPortName().toStdString(), sensor.port());
    EXPECT_EQ(dialog.getSensorAddress(), 42);
    EXPECT_EQ(dialog.shownProduct(), "Zerv-3437");
    // The fake's serial number is 2026 followed by its product code.
    EXPECT_EQ(dialog.findChild<QLineEdit*>("lineEdit_serialNumber")->text(), "20263437");

    dialog.click("pushButton_Disconnect");
    EXPECT_TRUE(disconnected);
    EXPECT_EQ(dialog.getHandle(), nullptr);
    EXPECT_EQ(dialog.getPortName(), "");
}

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
