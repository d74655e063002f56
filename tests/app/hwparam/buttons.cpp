// Every button of the pages, against a recorder in place of the serial API.
#include "hwparam/hardwareparameterdialog.h"
#include "recorder.h"
#include "shell/decimalpoint.h"
#include "windows.h"

#include <QLocale>
#include <QMessageBox>
#include <QMetaProperty>
#include <QPlainTextEdit>
#include <QPushButton>
#include <set>

namespace {

using Calls = std::vector<std::string>;

// Closes message boxes and keeps their texts.
struct Messages : QObject
{
    std::vector<std::string> texts;

    // Installed on the application, the filter sees the events of every object in this thread, so
    // it also catches boxes that the dialog opens deep inside its own slots.
    Messages() { qApp->installEventFilter(this); }
    bool eventFilter(QObject* object, QEvent* event) override
    {
        if (auto* box = qobject_cast<QMessageBox*>(object); box && event->type() == QEvent::Show) {
            texts.push_back(box->text().toStdString());
            // The box is closed from the event loop and not right here. During Show a box opened
            // with exec() has not entered its own loop yet, and accepting it now would leave that
            // loop with nothing to end it. With the box as context the call is dropped if the box
            // is gone by then.
            QTimer::singleShot(0, box, &QDialog::accept);
        }
        // The event still has to reach the box, or it would not be shown as usual.
        return false;
    }
};

// Holds a connected dialog whose calls end up in the recorder. The 100 and 1000 given to
// connectSensor() come back as the last arguments of expected calls such as
// Zerv_getSerialNumber(*, 100, 1000), so both places have to change together.
struct Buttons : testing::Test
{
    HardwareParameterDialog dialog;
    Messages messages;

    Buttons()
    {
        // The recorder is shared by all tests, so an answer or a failure from the test before has
        // to go first. take() then drops the calls made by connecting, and the first click() of a
        // test returns just its own.
        recorder = {};
        dialog.connectSensor("ttyTest", 100, 1000);
        recorder.take();
    }

    // An unknown name throws, which fails the test with that name in its report instead of going
    // on with a null pointer.
    QWidget* find(const QString& name) const
    {
        auto* widget = dialog.findChild<QWidget*>(name);
        if (!widget) throw std::runtime_error("no widget " + name.toStdString());
        return widget;
    }
    // Writes the property that Qt marks as the user's: the number of a spin box, the text of a
    // line edit, the current text of a combo box or the checked state of a check box or radio
    // button. QVariant converts on the way, so the tables can hold "false" or "3437" as text for
    // each kind of field. A combo box that cannot be edited takes only a text from its list.
    void set(const QString& field, const QVariant& value) const
    {
        QWidget* widget = find(field);
        widget->metaObject()->userProperty().write(widget, value);
    }
    QVariant value(const QString& field) const
    {
        const QWidget* widget = find(field);
        return widget->metaObject()->userProperty().read(widget);
    }
    std::string text(const QString& field) const { return value(field).toString().toStdString(); }
    // Returns the calls made since the last take() and leaves the recorder empty for the next
    // click. A disabled button ignores the click, so its result is empty. The cast is not checked:
    // the name has to belong to a push button.
    Calls click(const QString& button) const
    {
        static_cast<QPushButton*>(find(button))->click();
        return recorder.take();
    }
    std::string log() const
    {
        return static_cast<QPlainTextEdit*>(find("plainTextEdit_commandLog"))->toPlainText().toStdString();
    }
    // Finds push buttons at any depth of the page. The tests strike out those they press, so a
    // button that is added to a page without a row in its table turns up in what is left.
    std::set<std::string> buttonsOf(const QString& page) const
    {
        std::set<std::string> names;
        for (const QPushButton* button : find(page)->findChildren<QPushButton*>())
            names.insert(button->objectName().toStdString());
        return names;
    }
};

// ---- Threshold page ----

struct Row
{
    // A row is one parameter in two places, RAM and EEPROM, each with a field and a button for
    // reading and for writing.
    const char* ramButton; // with %1 for the action
    const char* eepromButton;
    const char* ramField;
    const char* eepromField;
    const char* words; // in the serial API
    // This and the next member give the unit: 12.3 in the field is sent as 123 tenths, 1.001 as
    // 1001 thousandths, and 200 stays 200. Reading has to turn the same number back. 3276.7 and
    // -3276.8 reach the two ends of a signed 16-bit number, 32767 and -32768.
    double shown;
    int sent;
    // What the field shows after a failed read: -1, or 0 for the two intervals, or Message for the
    // rows that open a box instead.
    double afterFailure;
};

// Far outside the values of the rows, so it cannot be mistaken for the content of a field.
// Comparing it with == is exact, as the rows use this very constant.
constexpr double Message = 1e9; // a message, and the field keeps its content

// In the order of the buttons for the whole page.
// clang-format off
const Row thresholds[] = {
    {"pushButton_MIMO_%1_ThresholdDistLongRange", "pushButton_MIMO_%1_ThresholdDistLongRange_EEPROM", "doubleSpinBox_MIMO_ThresholdDistLongRange", "doubleSpinBox_MIMO_ThresholdDistLongRange_EEPROM", "ThresholdDistLongRange", 200, 200, -1},
    {"pushButton_MIMO_%1_ThresholdDistNearRange", "pushButton_MIMO_%1_ThresholdDistNearRange_EEPROM", "doubleSpinBox_MIMO_ThresholdDistNearRange", "doubleSpinBox_MIMO_ThresholdDistNearRange_EEPROM", "ThresholdDistNearRange", 7, 7, -1},
    {"pushButtonMIMO_%1_ThresholdOffsetV0R0", "pushButtonMIMO_%1_ThresholdOffsetV0R0_EEPROM", "doubleSpinBox_MIMO_ThresholdOffsetV0R0", "doubleSpinBox_MIMO_ThresholdOffsetV0R0_EEPROM", "ThresholdOffsetV0R0", 0.3, 3, -1},
    {"pushButton_MIMO_%1_ThresholdOffsetBinsV0R0", "pushButton_MIMO_%1_ThresholdOffsetBinsV0R0_EEPROM", "doubleSpinBox_MIMO_ThresholdOffsetBinsV0R0", "doubleSpinBox_MIMO_ThresholdOffsetBinsV0R0_EEPROM", "ThresholdNumberOfOffsetBinsV0R0", 4, 4, -1},
    {"pushButton_MIMO_%1_ThresholdStaticAlpha", "pushButton_MIMO_%1_ThresholdStaticAlpha_EEPROM", "doubleSpinBox_MIMO_ThresholdStaticAlpha", "doubleSpinBox_MIMO_ThresholdStaticAlpha_EEPROM", "ThresholdStationaryTargetsAlpha", 12.3, 123, -1},
    {"pushButton_MIMO_%1_ThresholdStaticBeta", "pushButton_MIMO_%1_ThresholdStaticBeta_EEPROM", "doubleSpinBox_MIMO_ThresholdStaticBeta", "doubleSpinBox_MIMO_ThresholdStaticBeta_EEPROM", "ThresholdStationaryTargetsBeta", -0.7, -7, -1},
    {"pushButton_MIMO_%1_ThresholdStaticNearRangeMargin", "pushButton_MIMO_%1_ThresholdStaticNearRangeMargin_EEPROM", "doubleSpinBox_MIMO_ThresholdStaticNearRangeMargin", "doubleSpinBox_MIMO_ThresholdStaticNearRangeMargin_EEPROM", "ThresholdStationaryTargetsNearRangeMargin", -12.3, -123, -1},
    {"pushButton_MIMO_%1_ThresholdStaticMainRangeMargin", "pushButton_MIMO_%1_ThresholdStaticMainRangeMargin_EEPROM", "doubleSpinBox_MIMO_ThresholdStaticMainRangeMargin", "doubleSpinBox_MIMO_ThresholdStaticMainRangeMargin_EEPROM", "ThresholdStationaryTargetsMainRangeMargin", 3276.7, 32767, -1},
    {"pushButton_MIMO_%1_ThresholdStaticLongRangeMargin", "pushButton_MIMO_%1_ThresholdStaticLongRangeMargin_EEPROM", "doubleSpinBox_MIMO_ThresholdStaticLongRangeMargin", "doubleSpinBox_MIMO_ThresholdStaticLongRangeMargin_EEPROM", "ThresholdStationaryTargetsLongRangeMargin", -3276.8, -32768, -1},
    {"pushButton_MIMO_%1_Interval", "pushButton_MIMO_%1_Interval_EEPROM", "doubleSpinBox_MIMO_Interval", "doubleSpinBox_MIMO_Interval_EEPROM", "ThresholdStationaryTargetsInterval", 255, 255, 0},
    {"pushButton_MIMO_%1_ThresholdMovingAlpha", "pushButton_MIMO_%1_ThresholdMovingAlpha_EEPROM", "doubleSpinBox_MIMO_ThresholdMovingAlpha", "doubleSpinBox_MIMO_ThresholdMovingAlpha_EEPROM", "ThresholdMovingTargetsAlpha", 99.9, 999, -1},
    {"pushButton_MIMO_%1_ThresholdMovingBeta", "pushButton_MIMO_%1_ThresholdMovingBeta_EEPROM", "doubleSpinBox_MIMO_ThresholdMovingBeta", "doubleSpinBox_MIMO_ThresholdMovingBeta_EEPROM", "ThresholdMovingTargetsBeta", 1.1, 11, -1},
    {"pushButton_MIMO_%1_ThresholdMovingNearRangeMargin", "pushButton_MIMO_%1_ThresholdMovingNearRangeMargin_EEPROM", "doubleSpinBox_MIMO_ThresholdMovingNearRangeMargin", "doubleSpinBox_MIMO_ThresholdMovingNearRangeMargin_EEPROM", "ThresholdMovingTargetsNearRangeMargin", 2.2, 22, -1},
    {"pushButton_MIMO_%1_ThresholdMovingMainRangeMargin", "pushButton_MIMO_%1_ThresholdMovingMainRangeMargin_EEPROM", "doubleSpinBox_MIMO_ThresholdMovingMainRangeMargin", "doubleSpinBox_MIMO_ThresholdMovingMainRangeMargin_EEPROM", "ThresholdMovingTargetsMainRangeMargin", 3.3, 33, -1},
    {"pushButton_MIMO_%1_ThresholdMovingLongRangeMargin", "pushButton_MIMO_%1_ThresholdMovingLongRangeMargin_EEPROM", "doubleSpinBox_MIMO_ThresholdMovingLongRangeMargin", "doubleSpinBox_MIMO_ThresholdMovingLongRangeMargin_EEPROM", "ThresholdMovingTargetsLongRangeMargin", 4.4, 44, -1},
    {"pushButton_MIMO_%1_Interval_Moving", "pushButton_MIMO_%1_Interval_EEPROM_Moving", "doubleSpinBox_MIMO_Interval_Moving", "doubleSpinBox_MIMO_Interval_EEPROM_Moving", "ThresholdMovingTargetsInterval", 9, 9, 0},
    {"pushButton_MIMO_ThresholdMovingDetectionType_RAM_%1", "pushButton_MIMO_ThresholdMovingDetectionType_EEPROM_%1", "spinBox_MIMO_ThresholdMovingDetectionType_RAM", "spinBox_MIMO_ThresholdMovingDetectionType_EEPROM", "ThresholdMovingTargetsDetectionFilterType", 99, 99, Message},
    {"pushButton_MIMO_ThresholdMovingAlphaFilterValue_RAM_%1", "pushButton_MIMO_ThresholdMovingAlphaFilterValue_EEPROM_%1", "doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_RAM", "doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_EEPROM", "ThresholdMovingTargetsAlphaFilterValue", 1.001, 1001, Message},
    {"pushButton_MIMO_ThresholdMovingAlphaFilterV0SideBins_RAM_%1", "pushButton_MIMO_ThresholdMovingAlphaFilterV0SideBins_EEPROM_%1", "doubleSpinBox_MIMO_ThresholdMovingAlphaFilterV0SideBins_RAM", "doubleSpinBox_MIMO_ThresholdMovingAlphaFilterV0SideBins_EEPROM", "ThresholdMovingTargetsAlphaFilterV0SideBins", 0.25, 250, Message},
};
// clang-format on

QString buttonOf(const char* pattern, bool write)
{
    // The button names follow two styles. A %1 at the end becomes a small "write", as in
    // pushButton_MIMO_ThresholdMovingDetectionType_RAM_write, and one in the middle a capital
    // "Write", as in pushButton_MIMO_Write_Interval.
    const QString action = write ? "Write" : "Read";
    return QString(pattern).arg(QString(pattern).endsWith("%1") ? action.toLower() : action);
}

// Gives the text that the recorder should have noted. Writing the first row to the RAM makes
// Zerv_setThresholdDistLongRange(0, 200, 100, 1000). For a read the value is *, which stands for
// an output of the call.
std::string callOf(const Row& row, const char* verb, int location, const std::string& value)
{
    return std::string("Zerv_") + verb + row.words + "(" + std::to_string(location) + ", " + value + ", 100, 1000)";
}

TEST_F(Buttons, ThresholdRowsReadAndWriteTheirParameter)
{
    std::set<std::string> left = buttonsOf("tab_threshold");
    // The index is the location, 0 for RAM and 1 for EEPROM. The lists grow in the order of the
    // table and are compared at the end with what the buttons for the whole page send, so moving a
    // row breaks the test even if each single button works.
    Calls reads[2], writes[2];
    for (const Row& row : thresholds) {
        for (const int location : {0, 1}) {
            const char* buttons = location == 0 ? row.ramButton : row.eepromButton;
            const char* field = location == 0 ? row.ramField : row.eepromField;
            const QString write = buttonOf(buttons, true);
            const QString read = buttonOf(buttons, false);
            writes[location].push_back(callOf(row, "set", location, std::to_string(row.sent)));
            reads[location].push_back(callOf(row, "get", location, "*"));

            set(field, row.shown);
            EXPECT_EQ(click(write), Calls{writes[location].back()});
            EXPECT_DOUBLE_EQ(value(field).toDouble(), row.shown) << field;

            set(field, 50);
            // The field has just been set to 50, which no row shows, so the right value afterwards
            // can only come from the read.
            recorder.answer = row.sent;
            EXPECT_EQ(click(read), Calls{reads[location].back()});
            EXPECT_DOUBLE_EQ(value(field).toDouble(), row.shown) << field;

            left.erase(write.toStdString());
            left.erase(read.toStdString());
        }
    }
    // Writing has to come before reading. The fields still hold the values of their rows here,
    // while reading the page fills them from the one answer left over from the last row, 250.
    EXPECT_EQ(click("pushButton_threshold_RAM_write"), writes[0]);
    EXPECT_EQ(click("pushButton_threshold_EEPROM_write"), writes[1]);
    EXPECT_EQ(click("pushButton_threshold_RAM_read"), reads[0]);
    EXPECT_EQ(click("pushButton_threshold_EEPROM_read"), reads[1]);
    // What remains are the four buttons for the whole page that were pressed just above.
    EXPECT_EQ(left.size(), 4u);
    EXPECT_EQ(messages.texts, std::vector<std::string>());
}

TEST_F(Buttons, TheWholePageWritesNoFailure)
{
    set("doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_EEPROM", 2);
    // From here on the calls fail with 27, the number that the log line has to repeat.
    recorder.result = 27;
    click("pushButton_threshold_EEPROM_read");
    for (const Row& row : thresholds) {
        // These rows leave the field alone and open a message box, so they are checked by the
        // three texts below.
        if (row.afterFailure == Message) continue;
        EXPECT_EQ(value(row.eepromField), row.afterFailure) << row.words;
    }
    EXPECT_EQ(messages.texts,
              (std::vector<std::string>{
                  "Zerv_getThresholdMovingTargetsDetectionFilterType failed. Stop Measurement before!",
                  "Zerv_getThresholdMovingTargetsAlphaFilterValue failed. Stop Measurement before!",
                  "Zerv_getThresholdMovingTargetsAlphaFilterV0SideBins failed. Stop Measurement before!"}));
    EXPECT_NE(log().find(": Zerv_getThresholdDistLongRange() - failed (27)\n"), std::string::npos);

    recorder.result = 0;
    set("doubleSpinBox_MIMO_ThresholdMovingBeta_EEPROM", 5);
    // The -1 and 0 left by the failed read must not reach the sensor. Two fields hold a real
    // value: the 5 just set, sent as 50 tenths, and the 2 set before the read, which its row kept
    // and which is sent as 2000 thousandths.
    EXPECT_EQ(click("pushButton_threshold_EEPROM_write"),
              (Calls{"Zerv_setThresholdMovingTargetsBeta(1, 50, 100, 1000)",
                     "Zerv_setThresholdMovingTargetsAlphaFilterValue(1, 2000, 100, 1000)"}));
}

TEST_F(Buttons, WhatTheSensorCannotHoldIsNotSent)
{
    set("doubleSpinBox_MIMO_ThresholdStaticAlpha", 3276.8);
    // 3276.8 would be 32768 in tenths, one more than a signed 16-bit number can hold. The field
    // falls back to -1, the same mark as after a failed read.
    EXPECT_EQ(click("pushButton_MIMO_Write_ThresholdStaticAlpha"), Calls());
    EXPECT_EQ(value("doubleSpinBox_MIMO_ThresholdStaticAlpha"), -1);

    set("doubleSpinBox_MIMO_ThresholdDistLongRange", -1);
    // -1 is that mark and no distance, so it is not sent either.
    EXPECT_EQ(click("pushButton_MIMO_Write_ThresholdDistLongRange"), Calls());

    set("doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_RAM", 40);
    // 40 would be 40000 in thousandths. This row is of the kind that opens a box and keeps its
    // content, which is why the three refusals make one message in all.
    EXPECT_EQ(click("pushButton_MIMO_ThresholdMovingAlphaFilterValue_RAM_write"), Calls());
    EXPECT_EQ(value("doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_RAM"), 40);
    EXPECT_EQ(messages.texts.size(), 1u);
}

TEST_F(Buttons, AValueBeyondTheFieldIsWrittenBackAsItWasRead)
{
    recorder.answer = 1500; // the field ends at 100 dB
    click("pushButton_MIMO_Read_ThresholdMovingAlpha_EEPROM");
    // 1500 tenths are 150 dB, but the field stops at 100. The write has to send the 1500 that was
    // read and not the 1000 that the field shows, or reading and writing back would change the
    // sensor.
    EXPECT_EQ(click("pushButton_MIMO_Write_ThresholdMovingAlpha_EEPROM"),
              Calls{"Zerv_setThresholdMovingTargetsAlpha(1, 1500, 100, 1000)"});
}

TEST_F(Buttons, APointIsTypedAsWellAsAComma)
{
    DecimalPoint decimalPoint;
    // This relies on the German locale set in main(), where the comma is the decimal sign. The
    // filter has to make the point count as one too, so both spellings are sent as 73.
    qApp->installEventFilter(&decimalPoint);
    auto* field = static_cast<QDoubleSpinBox*>(find("doubleSpinBox_MIMO_ThresholdStaticAlpha"));
    for (const QString number : {"7.3", "7,3"}) {
        field->setValue(0);
        // With the old content selected, the first character typed replaces it.
        field->selectAll();
        for (const QChar character : number) {
            QKeyEvent key(QEvent::KeyPress, 0, Qt::NoModifier, character);
            QCoreApplication::sendEvent(field, &key);
        }
        EXPECT_EQ(click("pushButton_MIMO_Write_ThresholdStaticAlpha"),
                  Calls{"Zerv_setThresholdStationaryTargetsAlpha(0, 73, 100, 1000)"});
    }
}

// ---- Product page ----

struct Case
{
    // A case is one button, the field that goes with it and what is expected after success and
    // after failure. Both tests that walk the table use one dialog for all cases, so prepare() has
    // to set the fields anew each time.
    const char* button;
    const char* field; // that the button takes its value from, or shows it in
    // For a read this differs from after, so an unchanged field is noticed. For a write it is the
    // value to send, and a decimal comma has to pass as well: 1,5 goes out as 1500000.
    const char* before;
    // Handed out by the recorder when a call reads. Temperatures come in hundredths, so 2350 is
    // 23.5 °C, and calibration values in millionths. 16777217 is 2^24 + 1, the first whole number
    // that a float cannot hold, so a loss of precision would show in the last digit. 4294967295 is
    // the largest unsigned 32-bit number.
    long answer;
    // Compared as a whole and in order. Writing the target list interface, for one, has to stop
    // the acquisition first and start it again afterwards.
    Calls calls;
    // Calibration fields are shown again from the number that was sent: -0.0000015 is rounded to
    // -2 millionths and then appears as -0.000002.
    const char* after;
    const char* afterFailure; // the field's content, or the message behind a !
};

// clang-format off
const Case productCases[] = {
    {"pushButton_Standart_Read_SerialNumber", "lineEdit_serialNumber", "", 4294967295, {"Zerv_getSerialNumber(*, 100, 1000)"}, "4294967295", "n.a."},
    {"pushButton_Standart_Write_SerialNumber", "lineEdit_serialNumber", "4294967295", 0, {"Zerv_setSerialNumber(4294967295, 100, 1000)"}, "4294967295", "n.a."},
    {"pushButton_Standart_Read_FirmwareVersion", "lineEdit_Firmware", "", 3, {"Zerv_getFirmwareVersion(*, *, *, 100, 1000)"}, "3.003", "n.a."},
    {"pushButton_Standart_Read_ProductCode", "lineEdit_ProductCode", "", 3422, {"Zerv_getProductInfo(*, 100, 1000)"}, "3422", "-1"},
    {"pushButton_Standart_Write_PLLFrequency", "lineEdit_frequency", "24154500", 0, {"Zerv_setPLLADF4158initialize(24154500, 100, 1000)"}, "24154500", "n.a."},
    {"pushButton_Standart_Read_ModulationBandwith", "comboBox_ModulationBandwith", "Ramp A", 3, {"Zerv_getModulationBandwith(1, *, 100, 1000)"}, "Random", "n.a."},
    {"pushButton_Standart_Write_ModulationBandwith", "comboBox_ModulationBandwith", "Toggle A/B", 0, {"Zerv_setModulationBandwith(1, 2, 100, 1000)"}, "Toggle A/B", "Toggle A/B"},
    {"pushButton_Standart_Read_SamplingBandwith", "lineEdit_SamplingBandwith", "", -5, {"Zerv_getSamplingBandwith(*, 100, 1000)"}, "-5", "n.a."},
    {"pushButton_Standart_Read_RampA", "comboBox_RampA_ChannelFrequencys", "Modulation Channel 0", 15, {"Zerv_getFrequencyChannelOfRampA(1, *, 100, 1000)"}, "Modulation Channel 15", "Not Supported"},
    {"pushButton_Standart_Write_RampA", "comboBox_RampA_ChannelFrequencys", "Modulation Channel 4", 0, {"Zerv_setFrequencyChannelOfRampA(1, 4, 100, 1000)"}, "Modulation Channel 4", "!Setting Frequency Channel failed."},
    {"pushButton_Standart_Read_RampB", "comboBox_RampB_ChannelFrequencys", "Modulation Channel 0", 16, {"Zerv_getFrequencyChannelOfRampB(1, *, 100, 1000)"}, "Not Supported", "Not Supported"},
    {"pushButton_Standart_Write_RampB", "comboBox_RampB_ChannelFrequencys", "Modulation Channel 5", 0, {"Zerv_setFrequencyChannelOfRampB(1, 5, 100, 1000)"}, "Modulation Channel 5", "!Setting Frequency Channel failed."},
    {"pushButton_Standart_Set_TargetlistOutput", "checkBox_Standart_TargetlistOutput", "false", 0, {"Zerv_enableTargetListOutput(0, 100, 1000)"}, "false", "!enable/disable targetlist failed"},
    {"pushButton_Standart_Set_RawDataOutput", "checkBox_Standart_RawDataOutput", "true", 0, {"Zerv_StartRawOutput(1, 100, 1000)"}, "true", "!enable / disable acquisition failed"},
    {"pushButton_Standart_Set_RawDataOutput_2", "lineEdit_frequency", "", 0, {"Zerv_setSendRawData(100, 1000)"}, "", "!Sending Raw Data failed. Stop Measurement before!"},
    {"pushButton_Standart_StartMeasurement", "lineEdit_frequency", "", 0, {"Zerv_StartAcquisition(100, 1000)"}, "", "!enable acquisition failed"},
    {"pushButton_Standart_StopMeasurement", "lineEdit_frequency", "", 0, {"Zerv_StopAcquisition(100, 1000)"}, "", "!disable acquisition failed"},
    {"pushButton_Standart_Read_TxAntenna", "comboBox_Standart_AntennaSwitch", "n.a.", 1, {"Zerv_getTxAntenna(*, 100, 1000)"}, "Tx 1", "n.a."},
    {"pushButton_Standart_Write_TxAntenna", "comboBox_Standart_AntennaSwitch", "Tx 4", 0, {"Zerv_setTxAntenna(4, 100, 1000)"}, "Tx 4", "n.a."},
    {"pushButton_Standart_Write_ProductCodeDefault", "lineEdit_SetProductCode", "3437", 0, {"Zerv_setDefaultSettingForProduct(3437, 100, 1000)"}, "3437", "-1"},
    {"pushButton_Standart_Write_ProductCodeOnly", "lineEdit_SetProductCode", "3436", 0, {"Zerv_setProductInfo(3436, 100, 1000)"}, "3436", "-1"},
    {"pushButton_dspTemperature_read", "lineEdit_dspTemperature", "", 2350, {"Zerv_readDSPTemperature(*, *, 100, 1000)"}, "23.5 °C", "cannot read temperature!"},
    {"pushButton_ntcTemperature_read", "lineEdit_ntcTemperature", "", -512, {"Zerv_readNTCTemperature(*, *, 100, 1000)"}, "-5.12 °C", "cannot read temperature!"},
    {"pushButton_Standart_Read_CalibrationMatrix", "lineEdit_CalibrationMatrix_Imag", "", 16777217, {"Zerv_getCalibrationMatrix(3, 300, *, *, 100, 1000)"}, "16.777217", "-1"},
    {"pushButton_Standart_Write_CalibrationMatrix", "lineEdit_CalibrationMatrix_Imag", "0.7", 0, {"Zerv_setCalibrationMatrix(3, 300, -1500000, 700000, 100, 1000)"}, "0.700000", "-1"},
    {"pushButton_Standart_Read_RangeFactor", "lineEdit_RangeFactor", "", 1500000, {"Zerv_getCalibrationRangeFactor(0, 2, *, 100, 1000)"}, "1.500000", "n.a."},
    {"pushButton_Standart_Write_RangeFactor", "lineEdit_RangeFactor", "1,5", 0, {"Zerv_setCalibrationRangeFactor(0, 2, 1500000, 100, 1000)"}, "1.500000", "!Setting Factor failed."},
    {"pushButton_Standart_Read_RangeOffset", "lineEdit_RangeOffset", "", -1, {"Zerv_getCalibrationRangeOffset(1, 0, *, 100, 1000)"}, "-0.000001", "n.a."},
    {"pushButton_Standart_Write_RangeOffset", "lineEdit_RangeOffset", "-0.0000015", 0, {"Zerv_setCalibrationRangeOffset(1, 0, -2, 100, 1000)"}, "-0.000002", "!Setting Factor failed."},
    {"pushButton_ReadFrequencyChannel", "comboBox_FrequencyChannel", "not available", 8, {"Zerv_getFrequencyChannel(*, 100, 1000)"}, "Frequency Channel 8", "not available"},
    {"pushButton_WriteFrequencyChannel", "comboBox_FrequencyChannel", "Frequency Channel 2", 0, {"Zerv_setFrequencyChannel(2, 100, 1000)"}, "Frequency Channel 2", "not available"},
    {"pushButton_ReadTargetListInterface", "radioButtonTargetListInterfaceETH", "false", 2, {"Zerv_getTargetListInterface(1, *, 100, 1000)"}, "true", "false"},
    {"pushButton_WriteTargetListInterface", "radioButtonTargetListInterfaceETH", "true", 0, {"Zerv_StopAcquisition(100, 1000)", "Zerv_setTargetListInterface(1, 2, 100, 1000)", "Zerv_StartAcquisition(100, 1000)"}, "true", "!Could not start Acquisition."},
    {"pushButton_Read_Standart", "lineEdit_ProductCode", "", 3436, {"Zerv_getSerialNumber(*, 100, 1000)", "Zerv_getFirmwareVersion(*, *, *, 100, 1000)", "Zerv_getModulationBandwith(1, *, 100, 1000)", "Zerv_getProductInfo(*, 100, 1000)", "Zerv_getTargetListInterface(1, *, 100, 1000)"}, "3436", "-1"},
    {"pushButton_ResetSensor", "lineEdit_frequency", "", 0, {"Zerv_ResetSensor(100)", "Zerv_getProductInfo(*, 100, 1000)"}, "", "!trying to reconnet with sensor failed"},
};
// clang-format on

struct ProductButtons : Buttons
{
    // Some buttons read more than their own field, such as the matrix, the angle and the channel
    // that make up the 3, 300 and 2 in the expected calls. These are set for every case, since an
    // earlier one may have overwritten them. The field of the case comes last so that its value
    // wins: the radio button for SPI is switched on first, and a case that needs ETH then switches
    // over.
    void prepare(const Case& aCase) const
    {
        set("comboBox_Standart_CalibrationMatrix", "3");
        set("spinBox_Standart_AngleIndex", 300);
        set("lineEdit_CalibrationMatrix_Real", "-1.5");
        set("comboBox_Standart_RangeFactor_Location", "RAM");
        set("spinBox_Standart_RangeFactor_Channel", 2);
        set("radioButtonTargetListInterfaceSPI", true);
        set(aCase.field, aCase.before);
        recorder.answer = aCase.answer;
    }
};

TEST_F(ProductButtons, ReadWriteAndShow)
{
    std::set<std::string> left = buttonsOf("tab_product");
    for (const Case& aCase : productCases) {
        prepare(aCase);
        EXPECT_EQ(click(aCase.button), aCase.calls);
        EXPECT_EQ(text(aCase.field), aCase.after) << aCase.button;
        left.erase(aCase.button);
    }
    // Only sending raw data confirms its success with a box. Any other text here would be a
    // failure that the fields did not show.
    EXPECT_EQ(messages.texts, std::vector<std::string>{"Raw Data send"});
    // These two buttons have no case in the table. A further name in the set is a button that
    // still needs one.
    EXPECT_EQ(left, (std::set<std::string>{"pushButton_Standart_Read_PLLFrequency_2",
                                           "pushButton_Standart_Write_FirmwareVersion"}));
}

TEST_F(ProductButtons, ShowTheirFailure)
{
    recorder.result = 27;
    for (const Case& aCase : productCases) {
        if (aCase.button == std::string("pushButton_ResetSensor")) continue; // takes its time
        prepare(aCase);
        // Without this a case that shows no box would be judged by the message of an earlier one.
        messages.texts.clear();
        click(aCase.button);
        // Follows the notation of afterFailure: a box counts before the field and gets a ! in
        // front. If a button opens several boxes, the last one is compared.
        const std::string shown = messages.texts.empty() ? text(aCase.field) : "!" + messages.texts.back();
        EXPECT_EQ(shown, aCase.afterFailure) << aCase.button;
    }
}

TEST_F(ProductButtons, SendNothingWithoutAValue)
{
    // Besides texts that are no number or no choice, the values lie just outside what can be sent.
    // 4294967296 is one more than 32 bits hold and 65536 one more than 16 bits. A factor of 2148
    // would be 2148000000 millionths, above the signed 32-bit limit of 2147483647. The -1 of the
    // calibration matrix is what a failed read leaves there.
    const struct
    {
        const char *button, *field, *value;
    } cases[] = {
        {"pushButton_Standart_Write_SerialNumber", "lineEdit_serialNumber", "abc"},
        {"pushButton_Standart_Write_SerialNumber", "lineEdit_serialNumber", "-1"},
        {"pushButton_Standart_Write_SerialNumber", "lineEdit_serialNumber", "4294967296"},
        {"pushButton_Standart_Write_PLLFrequency", "lineEdit_frequency", "n.a."},
        {"pushButton_Standart_Write_ProductCodeOnly", "lineEdit_SetProductCode", "-1"},
        {"pushButton_Standart_Write_ProductCodeDefault", "lineEdit_SetProductCode", "65536"},
        {"pushButton_Standart_Write_ModulationBandwith", "comboBox_ModulationBandwith", "n.a."},
        {"pushButton_Standart_Write_RampA", "comboBox_RampA_ChannelFrequencys", "Not Supported"},
        {"pushButton_Standart_Write_TxAntenna", "comboBox_Standart_AntennaSwitch", "n.a."},
        {"pushButton_WriteFrequencyChannel", "comboBox_FrequencyChannel", "not available"},
        {"pushButton_Standart_Write_RangeFactor", "lineEdit_RangeFactor", "n.a."},
        {"pushButton_Standart_Write_RangeFactor", "lineEdit_RangeFactor", "2148"},
        {"pushButton_Standart_Write_CalibrationMatrix", "lineEdit_CalibrationMatrix_Real", "-1"},
    };
    for (const auto& aCase : cases) {
        set(aCase.field, aCase.value);
        EXPECT_EQ(click(aCase.button), Calls()) << aCase.button << " " << aCase.value;
    }
    set("lineEdit_RangeFactor", "1");
    set("spinBox_Standart_RangeFactor_Channel", 256);
    // The factor is valid now, so it is the channel that has to stop the call: 256 is one more
    // than a byte can hold.
    EXPECT_EQ(click("pushButton_Standart_Write_RangeFactor"), Calls());

    recorder.answer = 0; // no channel of the list
    // The read itself succeeds, but 0 has no entry in the list. Whatever the list shows then must
    // not count as a channel when it is written.
    click("pushButton_ReadFrequencyChannel");
    EXPECT_EQ(click("pushButton_WriteFrequencyChannel"), Calls());
}

// ---- The window ----

TEST_F(Buttons, OfTheTopRow)
{
    EXPECT_EQ(click("pB_WriteBufferToFlash"), Calls{"Zerv_EEPROM_WriteBufferToFlash(*, 100, 1000)"});
    recorder.result = 27;
    click("pB_WriteBufferToFlash");
    EXPECT_EQ(messages.texts, std::vector<std::string>{"Zerv_EEPROM_WriteBufferToFlash failed"});
    // Calls succeed again, so the empty result at the end is due to the disconnecting and not to a
    // failure.
    recorder.result = 0;
    EXPECT_EQ(click("pushButton_Disconnect"), Calls{"Zerv_exitComPort()"});
    EXPECT_FALSE(find("tabWidget")->isEnabled());
    // Disabling a widget disables its children as well, and a disabled button ignores click().
    EXPECT_EQ(click("pushButton_threshold_RAM_read"), Calls());
}

// Global because Qt takes a plain function as message handler, and a lambda can only be turned
// into one if it captures nothing.
std::vector<std::string> warnings;

TEST(Dialog, IsBuiltWithoutACallAndWithAllItsSlots)
{
    // This test does without the fixture, so it has to clear the recorder itself.
    recorder = {};
    const auto before = qInstallMessageHandler(
        [](QtMsgType, const QMessageLogContext&, const QString& text) { warnings.push_back(text.toStdString()); });
    // While it connects slots by name, Qt prints a warning for a slot that finds no widget of its
    // name. An empty list of warnings therefore shows that the names in the form and in the class
    // agree.
    const HardwareParameterDialog dialog;
    // The old handler returns before the checks, so that later messages no longer land in
    // warnings.
    qInstallMessageHandler(before);
    EXPECT_EQ(warnings, std::vector<std::string>());
    EXPECT_EQ(recorder.take(), Calls());
}

} // namespace

int main(int count, char** arguments)
{
    // Has to come before the first widget, because widgets take over the default locale when they
    // are made. With a decimal comma in the spin boxes the tests also show that the calibration
    // fields keep their point, as in 1.500000.
    QLocale::setDefault(QLocale::German);
    return runWindowTests(count, arguments);
}
