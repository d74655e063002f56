// The first page of the hardware parameter dialog, and the buttons above the pages.
#include "common/wheelguard.h"
#include "pagebuttons.h"
#include "shell/decimalpoint.h"

#include <QDoubleSpinBox>
#include <QScreen>
#include <QScrollArea>
#include <QTabWidget>
#include <QWheelEvent>

namespace {

// Clicks through the product page and the controls around the pages, with the fake sensor at the
// other end. A Case describes one button: prepare enters its field, the test presses it, and the
// requests, the field and the message are compared. The table is run with a sensor that answers
// and again with one that fails, which is what the last two members are for. The order of the
// cases counts, because the sensor keeps what was written: the 3436 that Read_Standart shows comes
// from an earlier write, while the fixture starts with 3422.
struct Case
{
    const char* button;
    const char* field; // that the button takes its value from, or shows it in
    const char* before;
    // D1 09 2E 00 00 gives 23.5 °C, for instance: 0x092E is 2350, in hundredths. FE 00 in the same
    // place is -512 and gives -5.12, so the sign counts.
    const char* answer; // of the first request; empty for the fake sensor's own
    // In the order of sending, with numbers high byte first: 24154500 goes out as 01 70 91 84.
    // Factors and matrix values are sent in millionths, so 1.5 is 1500000 or 00 16 E3 60, and
    // -0.0000015 is rounded to -2.
    PageButtons::Requests requests;
    // The matrix read ends in 01 00 00 01, which is 16777217. A float cannot hold that number
    // exactly, so 16.777217 appears only if the value keeps more precision on its way to the
    // field.
    const char* after;
    const char* afterFailure; // the field's content, or the message behind a !
};

// clang-format off
const Case cases[] = {
    {"pushButton_Standart_Read_SerialNumber", "lineEdit_serialNumber", "", "D2 FF FF FF FF", {"D2 00 00"}, "4294967295", "n.a."},
    {"pushButton_Standart_Write_SerialNumber", "lineEdit_serialNumber", "4294967295", "", {"D3 00 00 FF FF FF FF"}, "4294967295", "n.a."},
    {"pushButton_Standart_Read_FirmwareVersion", "lineEdit_Firmware", "", "D6 00 03 00 03 00 03", {"D6 01 01"}, "3.003", "n.a."},
    {"pushButton_Standart_Read_ProductCode", "lineEdit_ProductCode", "", "", {"D6 01 04"}, "3422", "-1"},
    {"pushButton_Standart_Write_PLLFrequency", "lineEdit_frequency", "24154500", "", {"D1 E0 00 01 70 91 84"}, "24154500", "n.a."},
    {"pushButton_Standart_Read_ModulationBandwith", "comboBox_ModulationBandwith", "Ramp A", "D1 00 00 03", {"D1 ED 25 01"}, "Random", "n.a."},
    {"pushButton_Standart_Write_ModulationBandwith", "comboBox_ModulationBandwith", "Toggle A/B", "", {"D1 ED 26 01 02"}, "Toggle A/B", "Toggle A/B"},
    {"pushButton_Standart_Read_SamplingBandwith", "lineEdit_SamplingBandwith", "", "D1 00 00 FF FF FF FB", {"D1 ED 32"}, "-5", "n.a."},
    {"pushButton_Standart_Read_RampA", "comboBox_RampA_ChannelFrequencys", "Modulation Channel 0", "D1 00 00 0F", {"D1 ED 28 01"}, "Modulation Channel 15", "Not Supported"},
    {"pushButton_Standart_Write_RampA", "comboBox_RampA_ChannelFrequencys", "Modulation Channel 4", "", {"D1 ED 29 01 04"}, "Modulation Channel 4", "!Setting Frequency Channel failed."},
    {"pushButton_Standart_Read_RampB", "comboBox_RampB_ChannelFrequencys", "Modulation Channel 0", "D1 00 00 10", {"D1 ED 30 01"}, "Not Supported", "Not Supported"},
    {"pushButton_Standart_Write_RampB", "comboBox_RampB_ChannelFrequencys", "Modulation Channel 5", "", {"D1 ED 31 01 05"}, "Modulation Channel 5", "!Setting Frequency Channel failed."},
    {"pushButton_Standart_Set_TargetlistOutput", "checkBox_Standart_TargetlistOutput", "false", "", {"D1 ED 24 00"}, "false", "!enable/disable targetlist failed"},
    {"pushButton_Standart_Set_RawDataOutput", "checkBox_Standart_RawDataOutput", "true", "", {"D1 E1 01 01"}, "true", "!enable / disable acquisition failed"},
    {"pushButton_Standart_Set_RawDataOutput_2", "lineEdit_frequency", "", "", {"D1 ED 27"}, "", "!Sending Raw Data failed. Stop Measurement before!"},
    {"pushButton_Standart_StartMeasurement", "lineEdit_frequency", "", "", {"D1 00 00"}, "", "!enable acquisition failed"},
    {"pushButton_Standart_StopMeasurement", "lineEdit_frequency", "", "", {"D1 00 01"}, "", "!disable acquisition failed"},
    {"pushButton_Standart_Read_TxAntenna", "comboBox_Standart_AntennaSwitch", "n.a.", "D1 00 00 01", {"D1 ED 22"}, "Tx 1", "n.a."},
    {"pushButton_Standart_Write_TxAntenna", "comboBox_Standart_AntennaSwitch", "Tx 4", "", {"D1 ED 23 04"}, "Tx 4", "n.a."},
    {"pushButton_Standart_Write_ProductCodeDefault", "lineEdit_SetProductCode", "3437", "", {"DF 07 0D 6D", "D2 00 00"}, "3437", "-1"},
    {"pushButton_Standart_Write_ProductCodeOnly", "lineEdit_SetProductCode", "3436", "", {"D7 01 04 0D 6C"}, "3436", "-1"},
    {"pushButton_dspTemperature_read", "lineEdit_dspTemperature", "", "D1 09 2E 00 00", {"D1 01 09"}, "23.5 °C", "cannot read temperature!"},
    {"pushButton_ntcTemperature_read", "lineEdit_ntcTemperature", "", "D1 FE 00 00 00", {"D1 01 34"}, "-5.12 °C", "cannot read temperature!"},
    {"pushButton_Standart_Read_CalibrationMatrix", "lineEdit_CalibrationMatrix_Imag", "", "D6 00 00 00 00 01 00 00 01", {"D6 02 22 03 01 2C"}, "16.777217", "-1"},
    {"pushButton_Standart_Write_CalibrationMatrix", "lineEdit_CalibrationMatrix_Imag", "0.7", "", {"D7 02 22 03 01 2C FF E9 1C A0 00 0A AE 60"}, "0.700000", "-1"},
    {"pushButton_Standart_Read_RangeFactor", "lineEdit_RangeFactor", "", "D6 00 16 E3 60", {"D6 00 EF 00 02"}, "1.500000", "n.a."},
    {"pushButton_Standart_Write_RangeFactor", "lineEdit_RangeFactor", "1,5", "", {"D7 00 EF 00 02 00 16 E3 60"}, "1.500000", "!Setting Factor failed."},
    {"pushButton_Standart_Read_RangeOffset", "lineEdit_RangeOffset", "", "D6 FF FF FF FF", {"D6 00 FF 01 00"}, "-0.000001", "n.a."},
    {"pushButton_Standart_Write_RangeOffset", "lineEdit_RangeOffset", "-0.0000015", "", {"D7 00 FF 01 00 FF FF FF FE"}, "-0.000002", "!Setting Factor failed."},
    {"pushButton_ReadFrequencyChannel", "comboBox_FrequencyChannel", "not available", "D2 00 08", {"D2 00 04"}, "Frequency Channel 8", "not available"},
    {"pushButton_WriteFrequencyChannel", "comboBox_FrequencyChannel", "Frequency Channel 2", "", {"D3 00 04 00 02"}, "Frequency Channel 2", "not available"},
    {"pushButton_ReadTargetListInterface", "radioButtonTargetListInterfaceSPI", "true", "", {"D2 00 2C 01"}, "false", "true"},
    {"pushButton_WriteTargetListInterface", "radioButtonTargetListInterfaceETH", "true", "", {"D1 00 01", "D3 00 2C 01 02", "D1 00 00"}, "true", "!Could not start Acquisition."},
    {"pushButton_Read_Standart", "lineEdit_ProductCode", "", "", {"D2 00 00", "D6 01 01", "D1 ED 25 01", "D6 01 04", "D2 00 2C 01"}, "3436", "-1"},
    {"pushButton_ResetSensor", "lineEdit_frequency", "", "", {"BC 00 01", "D6 01 04", "D6 01 04"}, "", "!trying to reconnet with sensor failed"},
};
// clang-format on

struct ProductPage : PageButtons
{
    void prepare(const Case& aCase)
    {
        // Several cases share these fields. The matrix requests carry the 3 and the 300 as 03 01
        // 2C, and the write then -1.5 as FF E9 1C A0; the range factor requests carry RAM and
        // channel 2 as 00 02. The case's own field is entered last.
        enter({{"comboBox_Standart_CalibrationMatrix", "3"},
               {"spinBox_Standart_AngleIndex", "300"},
               {"lineEdit_CalibrationMatrix_Real", "-1.5"},
               {"comboBox_Standart_RangeFactor_Location", "RAM"},
               {"spinBox_Standart_RangeFactor_Channel", "2"},
               {aCase.field, aCase.before}});
        // Discards what entering may have brought up, so that later messages belong to the button.
        messages.take();
    }
};

TEST_F(ProductPage, ReadsWritesAndShows)
{
    for (const Case& aCase : cases) {
        prepare(aCase);
        // Only the first request gets this answer, so the cases with more than one request leave
        // it empty.
        if (*aCase.answer) sensor.answerNext(bytes(aCase.answer));
        press(aCase.button);
        // Lets pending events run before the comparison, so that work the click has put off is
        // counted too.
        QCoreApplication::processEvents();
        EXPECT_EQ(requests(), aCase.requests) << aCase.button;
        expect({{aCase.field, aCase.after}});
        const bool tellsSuccess = aCase.button == std::string("pushButton_Standart_Set_RawDataOutput_2");
        EXPECT_EQ(messages.take(), tellsSuccess ? "Raw Data send" : "") << aCase.button;
    }
    // A button added to this page without a case fails here, unless it can never be clicked.
    expectAllClicked("tab_product");
}

TEST_F(ProductPage, ShowsWhatFailed)
{
    sensor.behave({false, true});
    for (const Case& aCase : cases) {
        if (aCase.button == std::string("pushButton_ResetSensor")) continue; // takes its time
        prepare(aCase);
        press(aCase.button);
        // Splitting an empty text gives one empty entry, so back() is valid without a message too.
        // Then the field's content counts: a failed read of the serial number gives n.a., while a
        // failed write of ramp A gives ! and its message.
        const QString last = QString::fromStdString(messages.take()).split('\n').back();
        const std::string after = (last.isEmpty() ? shown(aCase.field) : "!" + last).toStdString();
        EXPECT_EQ(after, aCase.afterFailure) << aCase.button;
    }
}

TEST_F(ProductPage, SendsNothingWithoutAValue)
{
    // Two kinds of value: what a failed read shows, such as n.a. or -1, and numbers past a limit.
    // 4294967296 needs 33 bits, 65536 needs 17, and 2148 in millionths is 2148000000, more than
    // the 2147483647 of 32 bits with a sign.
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
    };
    for (const auto& [button, field, value] : cases) {
        enter({{field, value}});
        press(button);
        EXPECT_EQ(requests(), Requests()) << button << " " << value;
    }
    enter({{"lineEdit_RangeFactor", "1"}, {"spinBox_Standart_RangeFactor_Channel", "256"}});
    // Channel 256 does not fit its byte. A request from this press would turn up in the list that
    // is compared after the two reads.
    press("pushButton_Standart_Write_RangeFactor");

    // What failed reads left, and a channel that the list does not have
    sensor.answerNext({0xFD, 0x00});
    press("pushButton_Standart_Read_CalibrationMatrix");
    sensor.answerNext({0xD2, 0x00, 0x00});
    press("pushButton_ReadFrequencyChannel");
    EXPECT_EQ(requests(), (Requests{"D6 02 22 00 00 00", "D2 00 04"}));
    // The reads left both fields without a value, so these writes have nothing to send: the first
    // read was refused, and channel 0 from the second has no entry in the list.
    press("pushButton_Standart_Write_CalibrationMatrix");
    press("pushButton_WriteFrequencyChannel");
    EXPECT_EQ(requests(), Requests());
}

// ---- The window ----

TEST_F(PageButtons, TopRow)
{
    click({"pB_WriteBufferToFlash", {}, {"DF 0B"}});
    sensor.answerNext({0xFD, 0x00});
    click({"pB_WriteBufferToFlash", {}, {"DF 0B"}, {}, {"Zerv_EEPROM_WriteBufferToFlash failed"}});
    press("pushButton_Disconnect");
    EXPECT_FALSE(find<QWidget>("tabWidget")->isEnabled());
}

TEST_F(PageButtons, TakeAPointAsWellAsAComma)
{
    DecimalPoint decimalPoint;
    qApp->installEventFilter(&decimalPoint);
    const QString field = "doubleSpinBox_MIMO_ThresholdStaticAlpha";
    // With German settings the field itself takes a comma as the decimal point, so 7.3 depends on
    // the filter.
    find<QWidget>(field)->setLocale(QLocale::German);
    for (const char* number : {"7.3", "7,3"}) {
        // The 0 keeps the second round from passing on the first one's value. Both numbers go out
        // in tenths as 73, which is 0x49.
        enter({{field, "0"}});
        click({"pushButton_MIMO_Write_ThresholdStaticAlpha", {{field, number}}, {"D5 08 20 00 00 49"}});
    }
}

TEST_F(PageButtons, AreInReachOnASmallScreen)
{
    EXPECT_LT(dialog.height(), QGuiApplication::primaryScreen()->size().height());
    // A hidden widget has no visible region, so the dialog has to be shown before the checks
    // below.
    dialog.show();
    auto* tabs = find<QTabWidget>("tabWidget");
    tabs->setCurrentIndex(3);
    auto* button = find<QWidget>("pushButton_threshold_RAM_read");
    // Shows that the button really starts out of sight; without this, the check after scrolling
    // would prove nothing.
    EXPECT_TRUE(button->visibleRegion().isEmpty());
    qobject_cast<QScrollArea*>(tabs->currentWidget())->ensureWidgetVisible(button);
    EXPECT_FALSE(button->visibleRegion().isEmpty());

    // The wheel is for scrolling, not for the field that happens to be below it.
    WheelGuard wheelGuard;
    qApp->installEventFilter(&wheelGuard);
    auto* field = find<QDoubleSpinBox>("doubleSpinBox_MIMO_ThresholdStaticAlpha");
    QWheelEvent wheel({5, 5}, field->mapToGlobal(QPoint(5, 5)), {}, {0, -120}, Qt::NoButton, Qt::NoModifier,
                      Qt::NoScrollPhase, false);
    // Event filters on the application see the event before the field does, which is where the
    // guard can take it.
    QCoreApplication::sendEvent(field, &wheel);
    EXPECT_EQ(field->value(), 0);
}

// Outside the test, because the handler becomes a plain function pointer and can capture nothing.
std::vector<std::string> warnings;

TEST(Dialog, IsBuiltWithAllItsSlots)
{
    // Installed before the dialog is built, because Qt warns during construction about a slot that
    // it cannot connect by its name.
    const auto before = qInstallMessageHandler(
        [](QtMsgType, const QMessageLogContext&, const QString& text) { warnings.push_back(text.toStdString()); });
    const HardwareParameterDialog dialog;
    qInstallMessageHandler(before);
    EXPECT_EQ(warnings, std::vector<std::string>());
    EXPECT_EQ(dialog.findChild<QPlainTextEdit*>("plainTextEdit_commandLog")->toPlainText(), ""); // no call has failed
}

TEST_F(PageButtons, AreEmptyOnceTheSensorHasItsDefaultSettings)
{
    const auto* field = find<QSpinBox>("spinBox_interferenceOffsetStartIndex_RAM");
    press("pushButton_interferenceOffsetStartIndex_RAM_read");
    EXPECT_EQ(field->cleanText(), "0");
    enter({{"lineEdit_SetProductCode", "3422"}});
    // The 0 was read before the defaults were set and may no longer be true, so the field is
    // emptied instead of still showing it.
    press("pushButton_Standart_Write_ProductCodeDefault");
    EXPECT_EQ(field->cleanText(), "");
}

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
