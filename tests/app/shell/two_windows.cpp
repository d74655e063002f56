// The main window and the hardware parameter dialog on the same sensor: neither shows, nor brings back, what the other
// one has changed.
#include "bench.h"
#include "dialogs/networksettings.h"
#include "dialogs/sensitivitydialog.h"
#include "hwparam/hardwareparameterdialog.h"

#include <QCheckBox>
#include <QDoubleSpinBox>
#include <QLineEdit>
#include <QRadioButton>

namespace {

// Gives a test both windows of one bench: press and shown work on the main window, click and field
// on the pages of the settings window. A typical test reads a field on a page, changes the same
// setting in the other window, lets the pending events run and then compares what both show. The
// recorded requests tell whether a value was read again or merely repeated.
struct TwoWindows : Bench
{
    using Bench::Bench;

    void click(const char* button)
    {
        dialog.findChild<QPushButton*>(button)->click();
        // A window learns of the other one's changes through the event loop, so it has to run
        // before a test looks. Tests that call click() on the button itself leave that work
        // pending on purpose.
        QCoreApplication::processEvents();
    }
    template <class Widget> Widget& field(const char* name) { return *dialog.findChild<Widget*>(name); }

    // Set after the base is built, when the window already exists. The reference stays good for
    // the whole test.
    HardwareParameterDialog& dialog = *topLevel<HardwareParameterDialog>();
};

} // namespace

TEST(TwoWindows, KeepTheNetworkSettingsOfTheMainWindow)
{
    TwoWindows windows(3436);
    windows.click("pushButton_ipConfig_EEPROM_read");
    // Must be in place before the press, because the dialog opens during it.
    whenShown<networkSettings>([](networkSettings* settings) {
        settings->findChild<QSpinBox*>("spinBox_ipConfig_ipAddressByte4")->setValue(77);
        settings->findChild<QPushButton*>("okButton")->click();
    });
    windows.press("actionNetwork_Settings");
    // The page was read before the change and shows 77 without another click on read.
    EXPECT_EQ(windows.field<QSpinBox>("spinBox_ipConfig_ipAddressByte4").value(), 77);

    // Gives the page a change of its own, so that its write carries the address along with the new
    // port.
    windows.field<QSpinBox>("spinBox_ipDestination_rawDataPort").setValue(5000);
    windows.requests();
    windows.click("pushButton_ipConfig_EEPROM_write");
    // 7F 00 00 4D is 127.0.0.77. The old last byte here would mean that the page had undone the
    // change of the main window.
    EXPECT_THAT(windows.requests(), testing::StartsWith("D3 00 29 01 7F 00 00 4D"));
}

TEST(TwoWindows, KeepTheSensitivityOfTheMainWindow)
{
    TwoWindows windows(3436);
    windows.click("pushButton_MIMO_Read_ThresholdMovingNearRangeMargin_EEPROM");
    const auto& margin = windows.field<QDoubleSpinBox>("doubleSpinBox_MIMO_ThresholdMovingNearRangeMargin_EEPROM");
    // The value before the change, so that the 6 at the end can only come from the other dialog.
    EXPECT_EQ(margin.value(), 3);
    whenShown<sensitivitydialog>([](sensitivitydialog* sensitivity) {
        sensitivity->findChild<QPushButton*>("pushButtonDefault")->click();
        // For this model Default only fills the dialog. The sensor gets the 6.0 dB with Set.
        sensitivity->findChild<QPushButton*>("pushButtonSet")->click();
        sensitivity->reject();
    });
    windows.press("actionChange_Sensitivity");
    QCoreApplication::processEvents();
    EXPECT_EQ(margin.value(), 6);
}

TEST(TwoWindows, ShowInTheMainWindowWhatAPageWrites)
{
    const struct
    {
        const char *field, *value, *button, *shown;
    } cases[] = {
        {"comboBox_targetClusteringEnable_EEPROM", "Off", "pushButton_targetClusteringEnable_EEPROM_write",
         "rbClusteringOff"},
        {"comboBox_FrequencyChannel", "Frequency Channel 2", "pushButton_WriteFrequencyChannel",
         "actionFrequency_Channel_2"},
    };
    for (const int model : {3436, 3437}) {
        TwoWindows windows(model);
        for (const auto& [field, value, button, shown] : cases) {
            // Each setting starts out differently, or the check after the write would prove
            // nothing.
            EXPECT_EQ(windows.shown(shown), "off");
            windows.field<QComboBox>(field).setCurrentText(value);
            windows.click(button);
            EXPECT_EQ(windows.shown(shown), "on");
        }
        windows.click("pushButton_signalProcessingRcsCalibrationEnable_EEPROM_read");
        // Without the calibration the main window has to choose the scaled amplitude instead of
        // RCS.
        windows.field<QCheckBox>("checkBox_signalProcessingRcsCalibrationEnable_EEPROM").setChecked(false);
        windows.click("pushButton_signalProcessingRcsCalibrationEnable_EEPROM_write");
        EXPECT_EQ(windows.shown("rbScaledAmplitude"), "on");

        windows.click("pushButton_ReadTargetListInterface");
        windows.field<QRadioButton>("radioButtonTargetListInterfaceSPI").setChecked(true);
        windows.click("pushButton_WriteTargetListInterface");
        EXPECT_EQ(windows.shown("rbTargetListInterface_SPI"), "on");
        EXPECT_EQ(windows.messages(), "");
    }
}

TEST(TwoWindows, ShowOnThePagesWhatTheMainWindowWrites)
{
    TwoWindows windows(3422);
    const auto& clustering = windows.field<QComboBox>("comboBox_targetClusteringEnable_RAM");
    // A field follows the main window only once it has been read, as the channel shows further
    // down.
    windows.click("pushButton_targetClusteringEnable_RAM_read");
    EXPECT_EQ(clustering.currentText(), "On");
    windows.press("rbClusteringOff");
    QCoreApplication::processEvents();
    EXPECT_EQ(clustering.currentText(), "Off");
    const auto& channel = windows.field<QComboBox>("comboBox_FrequencyChannel");
    windows.press("actionFrequency_Channel_1");
    QCoreApplication::processEvents();
    EXPECT_EQ(channel.currentText(), "not available") << "never read";
    windows.click("pushButton_ReadFrequencyChannel");
    windows.press("actionFrequency_Channel_2");
    QCoreApplication::processEvents();
    EXPECT_EQ(channel.currentText(), "Frequency Channel 2");

    // One answer gets lost. The field beside it shows no older value for that.
    windows.click("pushButton_targetClusteringEnable_EEPROM_read");
    // The last byte, 00, stands for the RAM. Only the repeated read of the RAM field stays
    // unanswered, while that of the EEPROM field gets through.
    windows.sensor.behave(silent({0xD4, 0x08, 0x80, 0x00}));
    windows.press("rbClusteringOn");
    QCoreApplication::processEvents();
    // Empty, since neither the old Off nor the hoped-for On is known to be true.
    EXPECT_EQ(clustering.currentText(), "");
    EXPECT_EQ(windows.field<QComboBox>("comboBox_targetClusteringEnable_EEPROM").currentText(), "On");
}

TEST(TwoWindows, LeaveWhatTheUserTypesBesideTheSensitivity)
{
    TwoWindows windows(3437);
    // Reads all parameters of the page in one go. Doing the same again after the dialog's change
    // would overwrite what is typed below.
    windows.click("pB_detectionDopplerDirection_eepromRead_allParameters");
    auto& typed = windows.field<QDoubleSpinBox>("dsb_dbf_relativOffset");
    typed.setValue(1.5);
    whenShown<sensitivitydialog>([](sensitivitydialog* sensitivity) {
        // For this model Default writes the 4 at once, so the dialog can be left without Set.
        sensitivity->findChild<QPushButton*>("pushButtonDefault")->click();
        sensitivity->reject();
    });
    windows.press("actionChange_Sensitivity");
    QCoreApplication::processEvents();
    EXPECT_EQ(windows.field<QDoubleSpinBox>("dsb_detectionDopplerDirection_margin").value(), 4);
    EXPECT_EQ(typed.value(), 1.5);
}

TEST(TwoWindows, ShowWhatWasObeyedWithoutAnAnswer)
{
    TwoWindows windows(3422);
    windows.click("pushButton_targetClusteringEnable_RAM_read");
    auto& clustering = windows.field<QComboBox>("comboBox_targetClusteringEnable_EEPROM");
    FakeSensor::Manners slow = late({0xD5});
    // The write takes effect, but its answer comes 2.3 seconds late. What the sensor has must then
    // be found out by reading it.
    slow.delay = std::chrono::milliseconds(2300);
    windows.sensor.behave(slow);
    windows.press("rbClusteringOff");
    QCoreApplication::processEvents();
    EXPECT_EQ(windows.field<QComboBox>("comboBox_targetClusteringEnable_RAM").currentText(), "Off");

    // Qt sends activated only for a choice by the user, not for a change made by code, so the test
    // sends it itself.
    emit clustering.activated(0); // On
    windows.click("pushButton_targetClusteringEnable_EEPROM_write");
    EXPECT_EQ(windows.shown("rbClusteringOn"), "on");
}

TEST(TwoWindows, WaitForASilentSensorTwiceAtMost)
{
    TwoWindows windows(3422);
    // Both fields have to be known, or there would be nothing to read again after the write.
    windows.click("pushButton_targetClustering_EEPROM_read");
    windows.click("pushButton_targetClustering_RAM_read");
    windows.requests();
    windows.sensor.behave(silent());
    windows.click("pushButton_targetClustering_EEPROM_write");
    // One write, then nothing but the question whether the sensor answers at all. No setting is
    // read while that stays silent, as each read would cost another wait.
    EXPECT_THAT(windows.requests(), testing::MatchesRegex("D5 08 80 01 01(, D6 01 04)+"));
    EXPECT_EQ(windows.field<QComboBox>("comboBox_targetClusteringEnable_RAM").currentText(), "") << "may have changed";

    // What the main window shows of it comes when the sensor answers again.
    windows.sensor.behave({});
    windows.click("pushButton_interferenceEnable_RAM_read");
    // After the user's own read comes the serial number, which shows whether it is still the same
    // sensor, and then the clustering that is still owed.
    EXPECT_THAT(windows.requests(), testing::EndsWith("D4 08 90 00, D2 00 00, D4 08 80 00"));
    EXPECT_THAT(windows.messages(), testing::StartsWith("Not written to the EEPROM:"));
}

TEST(TwoWindows, GiveUpWhatTheSensorNeverTells)
{
    TwoWindows windows(3422);
    // Only the clustering is never told. All else is answered, so the sensor does not count as
    // silent.
    windows.sensor.behave(silent({0xD4, 0x08, 0x80}));
    emit windows.field<QComboBox>("comboBox_targetClusteringEnable_EEPROM").activated(0);
    windows.click("pushButton_targetClusteringEnable_EEPROM_write");
    for (int read = 0; read < 4; ++read) {
        // Clears the list before each click, so that the check sees the requests of the fourth
        // read alone.
        windows.requests();
        windows.click("pushButton_interferenceEnable_RAM_read");
    }
    // Just the read that the user asked for: the clustering is no longer tried along with it.
    EXPECT_EQ(windows.requests(), "D4 08 90 00");
}

TEST(TwoWindows, KeepWhatANewSensorToldThatNeverTellsTwoSettings)
{
    TwoWindows windows(3422);
    windows.field<QLineEdit>("lineEdit_serialNumber").setText("0"); // as new sensors have it
    windows.click("pushButton_Standart_Write_SerialNumber");
    windows.press("actionDisconnect2");
    // The clustering and the RCS setting stay unknown from the connect on, so later calls have a
    // reason to try them again.
    windows.sensor.behave(refusing({0xD4, 0x08})); // takes less time than silence
    windows.connectUart();
    windows.sensor.behave(silent({0xD4, 0x08}));
    windows.click("pushButton_Standart_Read_ModulationBandwith");
    windows.click("pushButton_Standart_Write_ModulationBandwith");
    // Clicked without running the events afterwards, so the check sees what this call alone leaves
    // behind. The failed tries must not empty the field read before.
    windows.field<QPushButton>("pushButton_Standart_Read_FirmwareVersion").click();
    EXPECT_EQ(windows.field<QComboBox>("comboBox_ModulationBandwith").currentText(), "Ramp A");
}

TEST(TwoWindows, TellOnceThatTheSensorIsSilent)
{
    TwoWindows windows(3422);
    windows.sensor.behave(silent());
    // Index 0 is the choice that the message below calls TRUE.
    emit windows.field<QComboBox>("comboBox_targetClusteringEnable_RAM").activated(0); // On
    windows.click("pushButton_targetClusteringEnable_RAM_write");
    EXPECT_EQ(windows.messages(), "Setting TargetClusteringEnable-TRUE failed.");
    // The failure must not leave the frame locked, or the user could not try again.
    EXPECT_TRUE(windows.find<QFrame>("fClustering").isEnabled());
}

TEST(TwoWindows, ShowWhatTheSensorHasWhenItIsBackBehindTheMessage)
{
    TwoWindows windows(3422);
    windows.click("pushButton_targetClusteringEnable_RAM_read");
    for (int unanswered = 0; unanswered < 2; ++unanswered) // the write, and whether it answers again
        windows.sensor.answerNextWithLine({});
    windows.press("rbClusteringOff");
    EXPECT_EQ(windows.messages(), "Target Clustering Enable/Disable failed!");
    // The write was lost, so the sensor still has On. It answers again while the message is up,
    // and the button must return to that value.
    EXPECT_EQ(windows.shown("rbClusteringOn"), "on");
}

TEST(TwoWindows, EndWhileASettingIsReadAgainAndTheTrackerWaitsForThem)
{
    TwoWindows windows(3437);
    windows.click("pushButton_targetClustering_EEPROM_read");
    // One target for the tracker, so that it has work while the settings are still to be read.
    emit windows.window.signalPlotTargetData({{1, 20, 1, 0, 0, 0}});
    // No events are run after this click, so the windows are destroyed with the reads pending. The
    // test passes if that ends without a crash or a hang.
    windows.field<QPushButton>("pushButton_targetClustering_EEPROM_write").click();
}

TEST(TwoWindows, ReadTheRamAgainAfterARestart)
{
    TwoWindows windows(3422);
    windows.requests();
    windows.click("pushButton_ResetSensor");
    // The serial number comes first, then clustering, RCS setting and frequency channel from the
    // RAM, which a restart fills anew. The reset itself stands before them, hence EndsWith.
    EXPECT_THAT(windows.requests(), testing::EndsWith("D2 00 00, D4 08 80 00, D4 08 53 00, D2 00 04"));
}

TEST(TwoWindows, ShowDefaultSettingsAndLeaveWhatTheUserTypes)
{
    TwoWindows windows(3436);
    windows.click("pushButton_ReadTargetListInterface");
    // Interface and serial number are moved away from their defaults, so that their return can be
    // seen.
    windows.field<QRadioButton>("radioButtonTargetListInterfaceSPI").setChecked(true);
    windows.click("pushButton_WriteTargetListInterface");
    windows.field<QLineEdit>("lineEdit_serialNumber").setText("77");
    windows.click("pushButton_Standart_Write_SerialNumber");

    auto& typed = windows.field<QLineEdit>("lineEdit_frequency");
    typed.setText("24154500");
    windows.field<QLineEdit>("lineEdit_SetProductCode").setText("3436");
    // The software sensor is swapped for a fresh one by hand. The reads after the click then find
    // default values.
    windows.sensor.become(FakeSensor(3436));
    windows.requests();
    windows.click("pushButton_Standart_Write_ProductCodeDefault");
    // 0D 6C is 3436. The other requests are reads: the interface from the EEPROM, the serial
    // number, then the interface, clustering, RCS setting and channel from the RAM.
    EXPECT_EQ(windows.requests(),
              "DF 07 0D 6C, D2 00 2C 01, D2 00 00, D2 00 2C 00, D4 08 80 00, D4 08 53 00, D2 00 04");
    EXPECT_TRUE(windows.field<QRadioButton>("radioButtonTargetListInterfaceETH").isChecked());
    EXPECT_EQ(windows.shown("labelSerialNoValueMaster"), "20263436");
    EXPECT_EQ(windows.field<QLineEdit>("lineEdit_serialNumber").text(), "") << "no longer 77";
    // The frequency was typed but never written, so the new defaults are no reason to touch it.
    EXPECT_EQ(typed.text(), "24154500");
}

TEST(TwoWindows, ShowTheSerialNumberThatWasWritten)
{
    TwoWindows windows(3422);
    windows.field<QLineEdit>("lineEdit_serialNumber").setText("77");
    windows.click("pushButton_Standart_Write_SerialNumber");
    // The main window shows the new number without a reconnect.
    EXPECT_EQ(windows.shown("labelSerialNoValueMaster"), "77");
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
