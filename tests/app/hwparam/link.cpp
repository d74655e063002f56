// The dialog and a sensor made of software.
#include "fakesensor.h"
#include "hwparam/connectcomdialog.h"
#include "hwparam/hardwareparameterdialog.h"
#include "windows.h"

#include <QComboBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QPushButton>
#include <QTabWidget>

namespace {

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

TEST(Link, ThresholdsInTheEepromOutliveTheConnection)
{
    const FakeSensor sensor(3436);
    Dialog dialog;
    ASSERT_EQ(dialog.connectTo(sensor), 0);
    EXPECT_EQ(dialog.pages(), (QStringList{"&Product setting", "&Threshold"}));

    dialog.click("pushButton_threshold_EEPROM_read");
    QDoubleSpinBox& alpha = dialog.field("doubleSpinBox_MIMO_ThresholdStaticAlpha_EEPROM");
    QDoubleSpinBox& beta = dialog.field("doubleSpinBox_MIMO_ThresholdStaticBeta_EEPROM");
    EXPECT_EQ(alpha.value(), 10);
    EXPECT_EQ(beta.value(), 12);
    alpha.setValue(-7.3);
    dialog.click("pushButton_threshold_EEPROM_write");
    dialog.disconnectSensor();
    EXPECT_FALSE(dialog.isUsable());

    ASSERT_EQ(dialog.connectTo(sensor), 0);
    alpha.setValue(0);
    beta.setValue(0);
    dialog.click("pushButton_threshold_EEPROM_read");
    EXPECT_EQ(alpha.value(), -7.3);
    EXPECT_EQ(beta.value(), 12);
    dialog.click("pushButton_threshold_RAM_read");
    EXPECT_EQ(dialog.field("doubleSpinBox_MIMO_ThresholdStaticAlpha").value(), 10);
}

TEST(Link, ChoosesThePagesOfTheProduct)
{
    const struct
    {
        const char* product;
        QStringList pages;
        bool hasFlashBuffer;
    } cases[] = {
        {"Zerv-3417", {"&Product setting", "&Threshold"}, true},
        {"Zerv-3423", {"&Product setting"}, false},
        {"Zerv-3548", {"&Product setting", "&Threshold"}, false},
        {"DSP-3659", {"&Command log"}, false},
        {"Zerv-8893", {"&Product setting", "&Command log"}, false},
        {"Show All Tabs", {"&Product setting", "&Threshold", "&Command log"}, true},
    };
    const FakeSensor sensor(9999);
    Dialog dialog;
    ASSERT_EQ(dialog.connectTo(sensor), 0);
    EXPECT_EQ(dialog.shownProduct(), "Zerv-3422");
    for (const auto& aCase : cases) {
        dialog.findChild<QComboBox*>("comboBox_ShowProductHwParamterDialog")->setCurrentText(aCase.product);
        EXPECT_EQ(dialog.pages(), aCase.pages) << aCase.product;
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
    EXPECT_EQ(dialog.connectTo(first), 0);
    EXPECT_EQ(dialog.getHandle(), handle);

    ASSERT_EQ(dialog.connectTo(second), 0);
    EXPECT_EQ(dialog.getPortName().toStdString(), second.port());
    Dialog other;
    EXPECT_EQ(other.connectTo(first), 0) << "the first port was not closed";

    // In use by another window of this program: not ours to take over.
    EXPECT_EQ(dialog.connectTo(first), ZervPortInUse);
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
    EXPECT_EQ(dialog.connectTo(sensor, 7), ZervNotIdentified);
    EXPECT_EQ(result, ZervNotIdentified);
    EXPECT_EQ(dialog.getHandle(), nullptr);
    EXPECT_EQ(dialog.connectTo(sensor), 0);
}

TEST(Link, IsOpenedAndClosedInTheDialogItself)
{
    const FakeSensor sensor(3437, 42);
    Dialog dialog;
    bool disconnected = false;
    QObject::connect(&dialog, &HardwareParameterDialog::signalDisconnectCOM, [&] { disconnected = true; });
    whenShown<ConnectCOMDialog>([&](ConnectCOMDialog* chooser) {
        chooser->findChild<QComboBox*>("comboBox_COMPortList")->setCurrentText(QString::fromStdString(sensor.port()));
        chooser->findChild<QSpinBox*>("spinBox_Adress")->setValue(42);
        chooser->accept();
    });
    dialog.click("pushButton_Connect");
    EXPECT_EQ(dialog.getPortName().toStdString(), sensor.port());
    EXPECT_EQ(dialog.getSensorAddress(), 42);
    EXPECT_EQ(dialog.shownProduct(), "Zerv-3437");
    EXPECT_EQ(dialog.findChild<QLineEdit*>("lineEdit_serialNumber")->text(), "20263437");

    dialog.click("pushButton_Disconnect");
    EXPECT_TRUE(disconnected);
    EXPECT_EQ(dialog.getHandle(), nullptr);
    EXPECT_EQ(dialog.getPortName(), "");
}

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
