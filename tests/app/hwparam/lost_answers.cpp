// Whole pages, with a sensor whose answers come late or not at all, or are refusals; and the sensor after it.
#include "common/guiwait.h"
#include "pagebuttons.h"

#include <QSpinBox>

namespace {

// Drives whole pages of the dialog through their widgets and compares the requests that reach the
// sensor, the messages and the contents of the fields. The question behind most tests is whether a
// value in a field still belongs to the sensor at the cable. The dialog settles it with the serial
// number, request D2 00 00, and where that is 0 by reading the value again before writing.
// requests() and messages.take() hand over what has gathered since the last call and empty it, so
// a bare call discards what a preparation caused.
struct WholePages : PageButtons
{
    static constexpr const char* Refused = "Nothing was written: the sensor refuses to tell whether this is still its "
                                           "value. Stop Measurement before, or enter it anew.";
    // Even 5 % early, this leaves 2090 ms.
    static constexpr int Pause = 2200; // ms, in which a sensor can be exchanged: Qt may end it 5 % early

    // Connects the one dialog of the test without the chooser, so its fields live on from one
    // sensor to the next. The ASSERT ends only this helper, not the test that calls it.
    void connectTo(const FakeSensor& another)
    {
        ASSERT_EQ(dialog.connectSensor(QString::fromStdString(another.port()), 100, 5000), 0);
    }

    // Sets the number over a link of its own, so the dialog learns nothing of it. Use it on a
    // sensor that the dialog is not connected to, since a port can be held only once.
    void renumber(const FakeSensor& another, uint32_t serialNumber)
    {
        SensorLink link([](const QString&) {});
        ASSERT_EQ(link.open(QString::fromStdString(another.port()), ZervBaud115200, 100, 1000), 0);
        ASSERT_EQ(link.call(SERIAL(Zerv_setSerialNumber), 1000, serialNumber), 0);
    }

    // The function codes' last bytes in the requests that begin so.
    std::string asked(const std::string& code)
    {
        std::string rows;
        for (const std::string& request : requests())
            if (request.find(code) == 0) rows += request.substr(code.size(), 3);
        return rows;
    }

    // What a user sees in the field.
    QString content(const QString& name)
    {
        auto* field = find<QWidget>(name);
        if (const auto* box = qobject_cast<QSpinBox*>(field)) return box->cleanText();
        if (const auto* box = qobject_cast<QDoubleSpinBox*>(field)) return box->cleanText();
        if (const auto* box = qobject_cast<QCheckBox*>(field))
            return box->checkState() == Qt::PartiallyChecked ? "" : shown(name);
        return shown(name);
    }
};

} // namespace

// The rows run one after another in the same dialog, so values and marks of one row are there when
// the next begins. In the first row only fields 1 and 4 are entered: requests 91 and 94 go out,
// while fields 0, 2 and 3 are reported and marked. One missing answer or one refusal does not keep
// the remaining fields from being sent.
TEST_F(WholePages, TellWhatWasNotWritten)
{
    const QString names[] = {"spinBox_interferenceEnable_RAM", "spinBox_interferenceMagicIndex_RAM",
                             "doubleSpinBox_interferenceAlpha_RAM", "spinBox_interferenceOffsetStartIndex_RAM",
                             "spinBox_interferenceOffsetStopIndex_RAM"};
    const struct
    {
        FakeSensor::Manners manners;
        // Indexes into names; field n is written by function code 90 + n.
        std::vector<int> entered;
        const char* sent;
        std::vector<std::string> unwritten; // in the message
        // Indexes of the marked fields, with a space after each. An empty text also demands that
        // the marks of the row before are gone.
        std::string marked;                 // the fields
    } cases[] = {
        {{},
         {1, 4},
         " 91 94",
         {"interferenceEnable: neither read nor entered", "interferenceAlpha: neither read nor entered",
          "interferenceOffsetStartIndex: neither read nor entered"},
         "0 2 3 "},
        {{}, {0, 1, 2, 3, 4}, " 90 91 92 93 94", {}, ""},
        {late({0xD5, 0x08, 0x90}), {0, 1, 2, 3, 4}, " 90 91 92 93 94", {"interferenceEnable: no answer"}, "0 "},
        {refusing({0xD5, 0x08, 0x92}), {0, 1, 2, 3, 4}, " 90 91 92 93 94", {"interferenceAlpha: refused"}, "2 "},
    };
    for (const auto& [manners, entered, sent, unwritten, marked] : cases) {
        SCOPED_TRACE(marked);
        for (const int row : entered)
            enter({{names[row], "1"}});
        sensor.behave(manners);
        press("pushButton_interference_RAM_write");
        EXPECT_EQ(asked("D5 08"), sent);
        EXPECT_EQ(messages.take(), unwritten.empty() ? "" : "Not written to the RAM:\n\n" + lines(unwritten));
        std::string rows;
        // These fields carry a style sheet only while they are marked.
        for (int row = 0; row < 5; ++row)
            if (!find<QWidget>(names[row])->styleSheet().isEmpty()) rows += std::to_string(row) + " ";
        EXPECT_EQ(rows, marked);
    }
}

// A write button whose field was neither read nor entered must send no request and give the
// message NoValue. The buttons come from several pages, since the rule holds for numbers, check
// boxes, choices and texts alike.
TEST_F(WholePages, HaveNoValueInAFieldThatNobodyFilled)
{
    for (const char* button :
         {"pushButton_interferenceEnable_RAM_write", "pushButton_targetClusteringEnable_EEPROM_write",
          "pushButton_signalProcessingRangeCalibrationEnable_RAM_write", "pushButton_Standart_Write_RampA",
          "pushButton_WriteFrequencyChannel", "pushButton_rcsCalibrationAmplitudeTxRx_RAM_write",
          "pushButton_Standart_Write_RangeFactor", "pushButton_ipConfig_RAM_write_MacAddr"})
        click({button, {}, {}, {}, {NoValue}});
}

TEST_F(WholePages, EndWithASensorThatFallsSilent)
{
    enter({{"spinBox_interferenceEnable_RAM", "1"},
           {"spinBox_interferenceMagicIndex_RAM", "2"},
           {"doubleSpinBox_interferenceAlpha_RAM", "0.5"},
           {"spinBox_interferenceOffsetStartIndex_RAM", "3"},
           {"spinBox_interferenceOffsetStopIndex_RAM", "4"}});
    // The first two requests are still answered. So 90 and 91 are written, 92 and 93 stay without
    // an answer, and 94 is not sent any more. It is reported like the other two, because otherwise
    // the user would take it for written.
    sensor.behave(silent({}, 2));
    press("pushButton_interference_RAM_write");
    EXPECT_EQ(asked("D5 08 94"), "") << "after two answers that did not come";
    EXPECT_EQ(messages.take(), "Not written to the RAM:\n\ninterferenceAlpha: no answer\n"
                               "interferenceOffsetStartIndex: no answer\ninterferenceOffsetStopIndex: no answer");
    expect({{"spinBox_interferenceOffsetStopIndex_RAM", "4"}}); // for another try
    EXPECT_FALSE(find<QWidget>("spinBox_interferenceOffsetStopIndex_RAM")->styleSheet().isEmpty());
}

// The message has to name the register, and the choice that failed turns red. Choosing anew takes
// the colour away, which is checked against the style sheet saved at the start. The entry "n.a."
// is no value to write and is reported as such.
TEST_F(WholePages, TellItWhereNoFieldShowsAFailure)
{
    const auto* field = find<QWidget>("comboBox_Channel_1_HPFa_Gain");
    const QString style = field->styleSheet();
    press("pushButton_ReadRAM");
    sensor.behave(refusing({0xD1, 0xED}));
    press("pushButton_WriteRAM");
    EXPECT_THAT(messages.take(), testing::StartsWith("Not written to the RAM:\n\nChannel_1_HPFa_Gain: refused\n"));
    EXPECT_THAT(field->styleSheet().toStdString(), testing::HasSubstr("tomato"));

    enter({{field->objectName(), "n.a."}});
    EXPECT_EQ(field->styleSheet(), style);
    press("pushButton_WriteRAM");
    EXPECT_THAT(messages.take(), testing::HasSubstr("Channel_1_HPFa_Gain: n.a. was chosen\n"));
}

TEST_F(WholePages, AreReadPastACommandThatTheSensorIgnores)
{
    // One command without an answer must not end the reading of the page: the other fields still
    // get their values. The -1 is what the near range shows when there is no value, as in
    // ShowNoValueAfterARefusal.
    sensor.behave(silent({0xD4, 0x08, 0x2D}));
    press("pushButton_threshold_RAM_read");
    expect({{"doubleSpinBox_MIMO_ThresholdDistLongRange", "60"},
            {"doubleSpinBox_MIMO_ThresholdDistNearRange", "-1"},
            {"doubleSpinBox_MIMO_ThresholdStaticAlpha", "10"},
            {"doubleSpinBox_MIMO_ThresholdMovingBeta", "12"}});

    FakeSensor board; // that never tells its serial number either
    board.behave(silent({0xD2, 0x00, 0x00}));
    connectTo(board);
    // In such a pattern a space lets an answer pass and a minus loses one, so here the fifth gets
    // lost. Together with the silent serial number, the page has to get past two different gaps.
    board.lose("    -");
    press("pushButton_threshold_RAM_read");
    expect({{"doubleSpinBox_MIMO_ThresholdDistLongRange", "60"},
            {"doubleSpinBox_MIMO_ThresholdDistNearRange", "-1"},
            {"doubleSpinBox_MIMO_ThresholdStaticAlpha", "10"}});
}

TEST_F(WholePages, AreEmptyForTheNextSensor)
{
    const struct
    {
        // Each row reads a field and later tries to write it. Together they cover line edits,
        // combo boxes, both kinds of spin boxes and a check box, as each kind shows "no value" in
        // its own way.
        const char *readButton, *field, *writeButton;
    } fields[] = {
        {"pushButton_Standart_Read_RangeFactor", "lineEdit_RangeFactor", "pushButton_Standart_Write_RangeFactor"},
        {"pushButton_Standart_Read_SerialNumber", "lineEdit_serialNumber", "pushButton_Standart_Write_SerialNumber"},
        {"pushButton_Standart_Read_RampA", "comboBox_RampA_ChannelFrequencys", "pushButton_Standart_Write_RampA"},
        {"pushButton_MIMO_Read_ThresholdStaticAlpha", "doubleSpinBox_MIMO_ThresholdStaticAlpha",
         "pushButton_MIMO_Write_ThresholdStaticAlpha"},
        {"pushButton_interferenceEnable_EEPROM_read", "spinBox_interferenceEnable_EEPROM",
         "pushButton_interferenceEnable_EEPROM_write"},
        {"pushButton_signalProcessingRangeCalibrationEnable_RAM_read",
         "checkBox_signalProcessingRangeCalibrationEnable_RAM",
         "pushButton_signalProcessingRangeCalibrationEnable_RAM_write"},
        {"pushButton_MIMO_Read_RangeWindow", "comboBox_MIMO_RangeWindow", "pushButton_MIMO_Write_RangeWindow"},
        {"pushButton_ipConfig_RAM_read", "spinBox_ipConfig_ipAddressByte1", "pushButton_ipConfig_RAM_write"},
        {"pushButton_ReadRAM", "comboBox_Channel_1_HPFa_Gain", "pushButton_WriteRAM"},
        {"pushButton_Zerv3417_getDacValue", "doubleSpinBox_Zerv3417_dacValue", "pushButton_Zerv3417_setDacValue"},
    };
    for (const auto& [readButton, field, writeButton] : fields) {
        press(readButton);
        EXPECT_NE(content(field), "") << field;
    }
    // Connecting anew is no reason to empty the fields; only another sensor is.
    connectTo(sensor); // once more the same
    EXPECT_NE(content("doubleSpinBox_MIMO_ThresholdStaticAlpha"), "");
    FakeSensor next(3548); // with the same pages
    connectTo(next);
    // Drops the requests of the connecting itself, so that the check after the loop finds only
    // what the write buttons sent.
    next.requests();
    for (const auto& [readButton, field, writeButton] : fields) {
        EXPECT_EQ(content(field).toStdString(), "") << field;

        // Whoever only passes through it leaves it so.
        QFocusEvent in(QEvent::FocusIn), out(QEvent::FocusOut);
        QKeyEvent up(QEvent::KeyPress, Qt::Key_Up, Qt::NoModifier);
        QCoreApplication::sendEvent(find<QWidget>(field), &in);
        // Only spin boxes get the key. In a combo box the arrow would choose an entry, which is a
        // real input and not just passing through.
        if (qobject_cast<QAbstractSpinBox*>(find<QWidget>(field)))
            QCoreApplication::sendEvent(find<QWidget>(field), &up);
        QCoreApplication::sendEvent(find<QWidget>(field), &out);
        EXPECT_EQ(content(field).toStdString(), "") << field;

        press(writeButton);
        EXPECT_NE(messages.take(), "") << writeButton;
    }
    EXPECT_TRUE(next.requests().empty());

    // Back at the first sensor, the emptied fields must take values again, also the check box that
    // stood at "no value".
    connectTo(sensor);
    press("pushButton_MIMO_Read_ThresholdStaticAlpha");
    press("pushButton_signalProcessingRangeCalibrationEnable_RAM_read");
    expect({{"doubleSpinBox_MIMO_ThresholdStaticAlpha", "10"}});
    EXPECT_EQ(content("checkBox_signalProcessingRangeCalibrationEnable_RAM"), "true");
}

// A sensor counts as the same if its number and its product code are both the ones last known,
// including changes made through the dialog itself. The number 0 proves nothing. With 5 changed to
// 7, a next sensor with 5 is a stranger, and one with 7 keeps the value 10.0.
TEST_F(WholePages, KnowTheNextSensorByItsNumberAndModel)
{
    const struct
    {
        uint32_t first;                // the sensor's number when it is connected; it is a Zerv-3422
        const char *written, *product; // its new number and product code
        uint32_t next;                 // the next sensor's number
        uint16_t nextProduct;
        // What the field shows after the change of sensors: empty if the value was dropped.
        const char* after;
    } cases[] = {
        {0, "", "", 0, 3422, ""},         // as new sensors have it
        {5, "", "", 5, 3548, ""},         // another model
        {5, "7", "", 5, 3422, ""},        // another one with the old number
        {5, "7", "", 7, 3422, "10.0"},    // so it is the same one
        {5, "", "3548", 5, 3548, "10.0"}, // likewise
    };
    for (const char* writeProduct :
         {"pushButton_Standart_Write_ProductCodeOnly", "pushButton_Standart_Write_ProductCodeDefault"})
        for (const auto& [number, written, product, nextNumber, nextProduct, after] : cases) {
            const FakeSensor first, next(nextProduct);
            renumber(first, number);
            renumber(next, nextNumber);
            connectTo(first);
            enter({{"lineEdit_serialNumber", written}});
            press("pushButton_Standart_Write_SerialNumber");
            enter({{"lineEdit_SetProductCode", product}});
            press(writeProduct);
            // Read after the writing, so that the value is there when the next sensor is
            // connected, whatever the buttons before did to the page.
            press("pushButton_MIMO_Read_ThresholdStaticAlpha");
            connectTo(next);
            EXPECT_EQ(content("doubleSpinBox_MIMO_ThresholdStaticAlpha").toStdString(), after)
                << nextNumber << " " << nextProduct;
        }
}

TEST_F(WholePages, AreEmptyForTheNextSensorAfterDefaultSettingsToo)
{
    FakeSensor next;
    renumber(next, 7);
    connectTo(sensor);
    enter({{"lineEdit_SetProductCode", "3422"}});
    // Two clicks must leave no state behind that makes the dialog miss the exchange below. What
    // they have queued runs before the value is read.
    for (int click = 0; click < 2; ++click) // a double one
        press("pushButton_Standart_Write_ProductCodeDefault");
    QCoreApplication::processEvents();
    press("pushButton_MIMO_Read_ThresholdStaticAlpha");
    // The fake turns into the other sensor at the same open port, so the dialog gets no sign of
    // it. The number 7 that it then reads must be enough to empty the fields of the old sensor.
    sensor.become(next);
    press("pushButton_Standart_Read_SerialNumber");
    EXPECT_EQ(content("doubleSpinBox_MIMO_ThresholdStaticAlpha"), "");
}

TEST_F(WholePages, AreEmptyForASensorThatWasExchangedAtTheCable)
{
    const QString alpha = "doubleSpinBox_MIMO_ThresholdStaticAlpha", typed = "spinBox_interferenceEnable_RAM";
    press("pushButton_MIMO_Read_ThresholdStaticAlpha");
    enter({{typed, "1"}, {"lineEdit_serialNumber", "7"}});
    // The sensor takes the new number, but its answer comes too late. The dialog can't know
    // whether the 7 was stored and must not take the sensor for another one because of it.
    sensor.behave(late({0xD3, 0x00, 0x00}));
    press("pushButton_Standart_Write_SerialNumber"); // it is the same one all the same
    for (const bool isExchanged : {false, true}) {
        sensor.behave(silent());
        press("pushButton_MIMO_Read_ThresholdStaticBeta");
        sensor.behave({});
        requests();
        if (isExchanged) {
            // These replace the next three answers, in the order of the requests below: the
            // product code 0x0D5E is 3422 as before, the threshold 0x78 is 120 and shown as 12,
            // and the serial number is now 9. So it is the number alone that gives the exchange
            // away.
            sensor.answerNext({0xD6, 0x0D, 0x5E});
            sensor.answerNext({0xD4, 0x00, 0x78});
            sensor.answerNext({0xD2, 0x00, 0x00, 0x00, 0x09});
        }
        press("pushButton_MIMO_Read_ThresholdStaticBeta");
        press("pushButton_MIMO_Read_ThresholdStaticBeta");
        // After a silence the sensor is looked for first, then the wanted value is read, then the
        // number is asked. The second click finds the matter settled and sends just its own
        // request.
        Requests expected = {"D6 01 04", "D4 08 21 00", "D2 00 00", "D4 08 21 00"};
        if (!isExchanged) expected.insert(expected.begin() + 1, "D2 00 05"); // two answers were missing
        EXPECT_EQ(requests(), expected);
        EXPECT_EQ(content(alpha), isExchanged ? "" : "10.0");
        EXPECT_EQ(content(typed), isExchanged ? "" : "1");
        // The value that was just read comes from the sensor now at the cable, so it stays even
        // when the others are dropped.
        expect({{"doubleSpinBox_MIMO_ThresholdStaticBeta", "12"}});
    }
}

TEST_F(WholePages, AreEmptyForASensorThatWasExchangedWhileNobodyClicked)
{
    const char *read = "pushButton_interference_RAM_read", *write = "pushButton_interference_RAM_write";
    pause(Pause);
    press(read);
    press(write);
    const Requests sent = requests();
    // One question for the number, then five reads and five writes. The number is asked once after
    // the pause and not again for the second button.
    EXPECT_EQ(sent.size(), 11u);
    EXPECT_EQ(sent.front(), "D2 00 00");

    uint32_t number = 7;
    // Brings a sensor with a number not used before, beginning with 8, so each round is a real
    // exchange.
    const auto exchange = [&] {
        const FakeSensor next;
        renumber(next, ++number);
        sensor.become(next);
        requests();
    };
    for (const char* set :
         {write, "pushButton_ipConfig_RAM_write", "pushButton_AFE5818_VCA_VCAT_Set", "pushButton_CAL60A2T4R_Tx1_Set"}) {
        press(read);
        press("pushButton_ipConfig_RAM_read");
        enter({{"comboBox_AFE5818_VCA_VCAT_Attenuation", "42dB"}});
        exchange();
        pause(Pause);
        // This button only reads, so it may send its request before the number is known. The
        // number then reveals the exchange, and the set button after it sends nothing, as its
        // values came from the sensor before.
        press("pushButton_MIMO_Read_ThresholdStaticAlpha");
        press(set);
        EXPECT_EQ(requests(), (Requests{"D4 08 20 00", "D2 00 00"})) << set;
    }

    press(read);
    sensor.behave(silent());
    press(write);
    exchange();
    FakeSensor::Manners starting;
    // The new sensor is still busy when the button is pressed. Not getting an answer at once must
    // not lead to writing the old values.
    starting.busy = std::chrono::milliseconds(1300);
    sensor.behave(starting);
    press(write);
    EXPECT_EQ(asked("D5"), "") << "after a click without a sensor";
}

TEST_F(WholePages, BringNoNewSensorTheValuesOfAnother)
{
    const FakeSensor next;
    // Both sensors now have the number 0, so it can't show the exchange. Before a write the dialog
    // therefore reads the same parameter from the sensor and sends what it was told: the 7 typed
    // for the index becomes the 00 of the new sensor.
    renumber(next, 0); // as new sensors have it
    enter({{"lineEdit_serialNumber", "0"}});
    press("pushButton_Standart_Write_SerialNumber");
    const struct
    {
        const char *field, *typed, *button;
        Requests after;              // the exchange
        // The default is an empty text, whose first character counts as false in the loop below;
        // such rows write what was typed.
        const char* readButton = ""; // pressed in place of writing what was typed
    } cases[] = {
        // clang-format off
        {"spinBox_interferenceMagicIndex_RAM", "7", "pushButton_interferenceMagicIndex_RAM_write", {"D2 00 00", "D4 08 91 00", "D5 08 91 00 00"}},
        {"comboBox_FrequencyChannel", "Frequency Channel 2", "pushButton_WriteFrequencyChannel", {"D2 00 04", "D3 00 04 00 01"}},
        {"lineEdit_ipConfig_MacAddress", "1:2:3:4:5:6", "pushButton_ipConfig_EEPROM_write_MacAddr", {"D6 02 28 01", "D7 02 28 01 02 5A 45 00 00 64"}},
        {"lineEdit_RangeFactor", "1.5", "pushButton_Standart_Write_RangeFactor", {"D6 00 EF 01 00", "D7 00 EF 01 00 00 00 00 00"}},
        {"lineEdit_RangeOffset", "", "pushButton_Standart_Write_RangeOffset", {"D6 00 FF 01 00", "D7 00 FF 01 00 00 00 00 00"}, "pushButton_Standart_Read_RangeOffset"},
        {"lineEdit_CalibrationMatrix_Real", "", "pushButton_Standart_Write_CalibrationMatrix", {"D6 02 22 00 00 00", "D7 02 22 00 00 00 00 00 00 00 00 00 00 00"}, "pushButton_Standart_Read_CalibrationMatrix"},
        {"lineEdit_ui16value", "", "pB_writeDirectParameter", {"D4 08 B0 00 00 00 00 00 00 00 00 00", "D5 08 B0 00 00 00 00 00 00 00 00 00 00 00"}, "pB_readDirectParameter"},
        {"comboBox_syncMode", "SYNC_MANUAL", "pushButton_WriteSync", {"D4 08 B0 00 00 00 00 13 00 00 00 01", "D5 08 B0 00 00 00 00 13 00 00 00 01 00 00"}},
        // clang-format on
    };
    for (const auto& [field, typed, button, after, readButton] : cases) {
        enter({{field, typed}});
        press(*readButton ? readButton : button);
    }
    sensor.become(next);
    pause(Pause);
    requests();
    // Only the first row has the question for the number. The others find it already asked.
    for (const auto& [field, typed, button, after, readButton] : cases) {
        press(button);
        EXPECT_EQ(requests(), after) << button;
    }
}

// A refused write leaves the typed value in the field as the user's own wish, so it goes out later
// just as typed, with no question before it. The requests show the scales: 1.5 is sent as 00 16 E3
// 60, which is 1500000, and 0.29 as 1D, which is 29. In floating point 0.29 * 100 lies just below
// 29, so it has to be rounded, as cutting it off would send 28.
TEST_F(WholePages, WriteWhatWasTypedOnceTheSensorTakesIt)
{
    const struct
    {
        const char *field, *typed, *button, *request;
    } cases[] = {
        // clang-format off
        {"doubleSpinBox_rcsCalibrationAmplitudeTxRx_RAM", "0.29", "pushButton_rcsCalibrationAmplitudeTxRx_RAM_write", "D7 02 27 00 00 00 00 00 1D"},
        {"lineEdit_f32value", "0.25", "pB_writeDirectParameter", "D5 08 B1 00 00 00 00 00 00 00 00 00 3E 80 00 00"},
        {"lineEdit_ipConfig_MacAddress", "1:2:3:4:5:6", "pushButton_ipConfig_RAM_write_MacAddr", "D7 02 28 00 01 02 03 04 05 06"},
        {"lineEdit_RangeFactor", "1.5", "pushButton_Standart_Write_RangeFactor", "D7 00 EF 01 00 00 16 E3 60"},
        {"comboBox_MIMO_EnableWorstChannel", "3", "pushButton_MIMO_Write_EnableWorstChannel", "D5 08 10 00 03"},
        {"comboBox_syncMode", "SYNC_MANUAL", "pushButton_WriteSync", "D5 08 B0 00 00 00 00 13 00 00 00 01 00 01"},
        {"spinBox_DSP_3659_VcoCalibRefCode", "200", "pushButton_DSP_3659_WriteVcoCalibRefCode", "D7 02 29 01 C8"},
        // clang-format on
    };
    // Selects the 32-bit floating-point format for the direct parameter; 0.25 then goes out as 3E
    // 80 00 00.
    press("rB_f32value");
    sensor.behave(refusing());
    for (const auto& [field, typed, button, request] : cases) {
        enter({{field, typed}});
        press(button);
    }
    sensor.behave({});
    pause(Pause);
    for (const auto& [field, typed, button, request] : cases) {
        requests();
        press(button);
        EXPECT_EQ(requests(), Requests{request}) << button;
    }
}

// The value is written to one place, then the chooser is moved to another. After the pause the
// dialog first reads the place where the value came from, to learn whether this sensor has it, and
// only then writes it to the new place. For the range factor it asks channel 3 and writes channel
// 4. Asking channel 4 would compare with a value that has nothing to do with the field.
TEST_F(WholePages, CopyAValueToAnotherPlaceAlsoAfterAPause)
{
    const struct
    {
        const char *field, *value, *chooser, *from, *to, *button;
        Requests after; // the pause
    } cases[] = {
        // clang-format off
        {"lineEdit_RangeFactor", "1.5", "spinBox_Standart_RangeFactor_Channel", "3", "4", "pushButton_Standart_Write_RangeFactor", {"D2 00 00", "D6 00 EF 01 03", "D7 00 EF 01 04 00 16 E3 60"}},
        {"lineEdit_RangeOffset", "1.5", "comboBox_Standart_OffsetFactor_Location", "RAM", "EEPROM", "pushButton_Standart_Write_RangeOffset", {"D6 00 FF 00 00", "D7 00 FF 01 00 00 16 E3 60"}},
        {"lineEdit_CalibrationMatrix_Imag", "1.5", "spinBox_Standart_AngleIndex", "3", "4", "pushButton_Standart_Write_CalibrationMatrix", {"D6 02 22 00 00 03", "D7 02 22 00 00 04 00 16 E3 60 00 16 E3 60"}},
        {"comboBox_RampA_ChannelFrequencys", "Modulation Channel 4", "comboBox_Standart_RampA_Location", "RAM", "EEPROM", "pushButton_Standart_Write_RampA", {"D1 ED 28 00", "D1 ED 29 01 04"}},
        {"lineEdit_ui16value", "7", "lineEdit_parameter", "0120", "0121", "pB_writeDirectParameter", {"D4 08 B0 00 00 00 00 00 00 00 01 20", "D5 08 B0 00 00 00 00 00 00 00 01 21 00 07"}},
        {"doubleSpinBox_rcsCalibrationAmplitudeTxRx_RAM", "0.29", "spinBox_rcsCalibrationAmplitudeTxRx_RAM", "3", "4", "pushButton_rcsCalibrationAmplitudeTxRx_RAM_write", {"D6 02 27 00 00 00 03", "D7 02 27 00 00 00 04 00 1D"}},
        {"comboBox_AFE5818_VCA_LPF", "50MHz", "comboBox_AFE5818_Number", "1", "2", "pushButton_AFE5818_LPF_Set", {"D1 ED 66 00 01", "D1 ED 65 00 02 06"}},
        // clang-format on
    };
    // One request writes both parts of the matrix, so the real part needs a value as well.
    enter({{"lineEdit_CalibrationMatrix_Real", "1.5"}});
    for (const auto& [field, value, chooser, from, to, button, after] : cases) {
        enter({{field, value}, {chooser, from}});
        press(button);
        enter({{chooser, to}});
    }
    pause(Pause);
    requests();
    for (const auto& [field, value, chooser, from, to, button, after] : cases) {
        press(button);
        EXPECT_EQ(requests(), after) << button;
    }
}

TEST_F(WholePages, BringNoSensorTheValuesOfTheOneThatWasNumberedBefore)
{
    const FakeSensor next;
    enter({{"doubleSpinBox_MIMO_ThresholdStaticAlpha", "7"}});
    press("pushButton_MIMO_Write_ThresholdStaticAlpha");
    sensor.become(next);
    pause(Pause);
    enter({{"spinBox_interferenceMagicIndex_RAM", "3"}, {"lineEdit_serialNumber", "8"}});
    press("pushButton_Standart_Write_SerialNumber");
    requests();
    press("pushButton_MIMO_Write_ThresholdStaticAlpha");
    press("pushButton_interferenceMagicIndex_RAM_write");
    EXPECT_EQ(requests(), (Requests{"D2 00 00", "D4 08 20 00", "D5 08 20 00 00 64", "D5 08 91 00 03"}));
}

// Values that can't be read back would be lost if the dialog insisted on a confirmation. With the
// number 0 and the question 81 refused, it still sends the chosen mode, and the frequency goes out
// without a question: 01 70 91 84 is 24154500.
TEST_F(WholePages, KeepTheFrequencyAndTheModeThatTheSensorDoesNotTellAgain)
{
    enter({{"lineEdit_frequency", "24154500"}});
    press("pushButton_Standart_Write_PLLFrequency");
    press("radioButton_CAL60A2T4R_Tx_CW_Mode");
    press("pushButton_CAL60A2T4R_Tx_PLL_Set");
    press("pushButton_CAL60A2T4R_Read_All");
    enter({{"lineEdit_serialNumber", "0"}});
    press("pushButton_Standart_Write_SerialNumber");
    pause(Pause);
    requests();
    sensor.behave(refusing({0xD1, 0xED, 0x81}));
    press("pushButton_CAL60A2T4R_Tx_PLL_Set");
    EXPECT_EQ(requests(), (Requests{"D2 00 00", "D1 ED 81 00", "D1 ED 8B 00 02 03 9B 28 20"}));
    press("pushButton_Standart_Write_PLLFrequency");
    EXPECT_EQ(requests(), Requests{"D1 E0 00 01 70 91 84"});
}

TEST_F(WholePages, SetWhatWasEnteredBesideWhatTheSensorRefusesToTell)
{
    enter({{"comboBox_AFE5818_VCA_PowerMode", "Low Power"}, {"checkBox_AFE5818_VCA_NF", "true"}});
    // Refused is the question 52, which belongs to the setting written by 51. That setting was not
    // entered, so 51 is left out, while the two that were entered are sent.
    sensor.behave(refusing({0xD1, 0xED, 0x52}));
    click({"pushButton_AFE5818_VCA_Power", {}, {"D1 ED 52 00 01", "D1 ED 4D 00 01 01", "D1 ED 4F 00 01 01"}});
}

TEST_F(WholePages, SetNoLowNoiseFigureInAnotherPowerModeAlsoAfterAPause)
{
    enter({{"comboBox_AFE5818_VCA_PowerMode", "Low Power"},
           {"checkBox_AFE5818_VCA_NF", "true"},
           {"comboBox_AFE5818_VCA_PowerDown", "None"}});
    // After the pause just the number is asked. The three entries are the user's own and are sent
    // without reading them back.
    pause(Pause);
    click({"pushButton_AFE5818_VCA_Power",
           {},
           {"D2 00 00", "D1 ED 4D 00 01 01", "D1 ED 4F 00 01 01", "D1 ED 51 00 01 00"}});
}

TEST_F(WholePages, ShowWhatTheSensorHasWhenItIsConnectedAgain)
{
    const FakeSensor before;
    enter({{"doubleSpinBox_MIMO_ThresholdStaticAlpha", "7"}});
    press("pushButton_MIMO_Write_ThresholdStaticAlpha");
    enter({{"spinBox_interferenceMagicIndex_RAM", "7"}});
    press("pushButton_Disconnect");
    // The fake goes back to its first state, as if its threshold had been changed elsewhere while
    // the dialog was disconnected. Being the same sensor does not prove that its values are the
    // same, so those it had told or taken are read again.
    sensor.become(before); // set up by another program
    connectTo(sensor);
    QCoreApplication::processEvents();
    EXPECT_EQ(content("doubleSpinBox_MIMO_ThresholdStaticAlpha"), "10.0");
    EXPECT_EQ(content("spinBox_interferenceMagicIndex_RAM"), "7") << "not written yet";
}

TEST_F(WholePages, DoNotKeepWhatWasTypedForTheLastSensorWhenANumberGetsLost)
{
    enter({{"spinBox_interferenceEnable_RAM", "1"}});
    FakeSensor next;
    renumber(next, 7);
    sensor.lose("-");
    press("pushButton_MIMO_Read_ThresholdStaticBeta");
    sensor.become(next);
    // The third answer is the one with the number, so the dialog knows that something was wrong
    // but not yet who is there.
    sensor.lose("  -"); // after what the serial API asks to find the sensor again
    press("pushButton_MIMO_Read_ThresholdStaticBeta");
    QCoreApplication::processEvents(); // it is asked once more
    press("pushButton_interference_RAM_write");
    // The number 7, told at the second try, is that of another sensor, so what was typed for the
    // last one must be gone.
    EXPECT_EQ(asked("D5 08"), "");
}

TEST_F(WholePages, DoNotWaitEachTimeForANumberThatTheSensorDoesNotTell)
{
    sensor.behave(silent({0xD2, 0x00, 0x00}));
    // The first round asks twice and then gives up. The second must not ask at all, even after a
    // pause, because each question without an answer would keep the user waiting.
    for (const char* questions : {" 00 00", ""}) {
        pause(Pause);
        requests();
        press("pushButton_interference_RAM_read");
        EXPECT_EQ(asked("D2 00"), questions);
    }
}

TEST_F(WholePages, AskOnlyOnceForANumberThatTheSensorDoesNotTell)
{
    sensor.behave(silent({0xD2, 0x00, 0x00}));
    press("pushButton_Standart_Read_SerialNumber");
    requests();
    press("pushButton_interference_RAM_read");
    // The read button has already met the silence once, so the page tries one more time instead of
    // two.
    EXPECT_EQ(asked("D2 00"), " 00");
}

TEST_F(WholePages, KeepOnlyWhatWasTypedWhenANewSensorWasSilent)
{
    FakeSensor fresh;
    renumber(fresh, 0);
    connectTo(fresh);
    enter({{"spinBox_interferenceEnable_RAM", "1"}});
    // With the number 0 the dialog can't tell whether the sensor was exchanged during a silence.
    // In the first round a single read fails and the value 10.0 stays. In the second a whole page
    // fails, and what was read is dropped. What was typed belongs to the user and stays in both.
    for (const char* after : {"10.0", ""}) {
        press("pushButton_MIMO_Read_ThresholdStaticAlpha");
        fresh.behave(silent());
        press(*after ? "pushButton_MIMO_Read_ThresholdStaticBeta" : "pushButton_fftProcessing_RAM_read");
        fresh.behave({});
        press("pushButton_MIMO_Read_ThresholdStaticBeta");
        EXPECT_EQ(content("doubleSpinBox_MIMO_ThresholdStaticAlpha"), after);
        EXPECT_EQ(content("spinBox_interferenceEnable_RAM"), "1");
    }
}

TEST_F(WholePages, ReadRadioButtonsAgainWhenANewSensorWasSilent)
{
    FakeSensor next;
    renumber(next, 0);
    enter({{"lineEdit_serialNumber", "0"}});
    press("pushButton_Standart_Write_SerialNumber");
    press("radioButtonTargetListInterfaceSPI");
    press("pushButton_WriteTargetListInterface");
    press("radioButton_CAL60A2T4R_Tx_CW_Mode");
    press("pushButton_CAL60A2T4R_Tx_PLL_Set");
    press("pushButton_CAL60A2T4R_Read_All");

    sensor.behave(silent());
    press("pushButton_fftProcessing_RAM_read");
    press("pushButton_MIMO_Read_ThresholdStaticBeta");
    sensor.behave({});
    sensor.become(next); // which sends by Ethernet, and tells no mode
    press("pushButton_MIMO_Read_ThresholdStaticBeta");
    // Right after the click the buttons still show the old choice. They are read again when the
    // event loop runs, which the second check waits for. No mode is told then, so its button ends
    // up unchecked.
    expect({{"radioButton_CAL60A2T4R_Tx_CW_Mode", "true"}, {"radioButtonTargetListInterfaceSPI", "true"}});
    QCoreApplication::processEvents();
    expect({{"radioButton_CAL60A2T4R_Tx_CW_Mode", "false"}, {"radioButtonTargetListInterfaceETH", "true"}});
}

TEST_F(WholePages, SetNoModulationModeThatNobodyHasChosenForTheNextSensor)
{
    const char *fmcw = "radioButton_CAL60A2T4R_Tx_FMCW_Mode", *cw = "radioButton_CAL60A2T4R_Tx_CW_Mode";
    FakeSensor next;
    renumber(next, 7);
    press(cw);
    press("pushButton_CAL60A2T4R_Tx_PLL_Set");
    press("pushButton_CAL60A2T4R_Read_All");
    sensor.become(next);
    pause(Pause);
    requests();
    // The number shows that another sensor is there, so the mode of the last one is taken back.
    // Neither button may stay checked, although a group of radio buttons normally keeps one
    // chosen; a default would be written as if somebody had chosen it.
    click({"pushButton_CAL60A2T4R_Tx_PLL_Set",
           {},
           {"D2 00 00"},
           {{fmcw, "false"}, {cw, "false"}},
           {"Nothing was written: there is no value. Read it or enter one first."}});
    // Two clicks, because after the unchecking the buttons must exclude each other again: just the
    // last choice may be left and sent, here 01 for the mode.
    press(cw);
    press(fmcw);
    click({"pushButton_CAL60A2T4R_Tx_PLL_Set", {}, {"D1 ED 8B 00 01 00 19 C1 C0"}, {{fmcw, "true"}, {cw, "false"}}});
}

TEST_F(WholePages, KeepWhatTheSensorRefusesToTellAgain)
{
    const struct
    {
        // The field writes lists the beginnings of the requests, three bytes or 8 characters each,
        // separated by commas.
        const char *read, *field, *write, *writes; // the first bytes of the requests
        std::string message;
    } cases[] = {
        // clang-format off
        {"pushButton_interference_RAM_read", "spinBox_interferenceEnable_RAM", "pushButton_interference_RAM_write", "D5 08 90, D5 08 91, D5 08 92, D5 08 93, D5 08 94",
         "Not written to the RAM:\n\ninterferenceEnable: refused\ninterferenceMagicIndex: refused\ninterferenceAlpha: refused\n"
         "interferenceOffsetStartIndex: refused\ninterferenceOffsetStopIndex: refused"},
        {"pushButton_sb_RAM_read_Zone1", "doubleSpinBox_sbRangeMax_RAM_Zone1", "pushButton_sbRange_RAM_write_Zone1", "D5 08 A1", Refused},
        {"pushButton_Standart_Read_RangeFactor", "lineEdit_RangeFactor", "pushButton_Standart_Write_RangeFactor", "D7 00 EF", Refused},
        {"pushButton_ReadFrequencyChannel", "comboBox_FrequencyChannel", "pushButton_WriteFrequencyChannel", "D3 00 04", Refused},
        {"pushButton_Standart_Read_CalibrationMatrix", "lineEdit_CalibrationMatrix_Imag", "pushButton_Standart_Write_CalibrationMatrix", "D7 02 22", Refused},
        {"pushButton_ipConfig_RAM_read", "lineEdit_ipConfig_MacAddress", "pushButton_ipConfig_EEPROM_write_MacAddr", "D7 02 28", Refused},
        {"pushButton_AFE5818_Registers_update", "checkBox_AFE5818_VCA_NF", "pushButton_AFE5818_VCA_Power", "D1 ED 4D, D1 ED 4F, D1 ED 51", ""},
        {"pushButton_AFE5818_Registers_update", "comboBox_AFE5818_VCA_LNA_Gain", "pushButton_AFE5818_VCA_LNA_Set", "D1 ED 53, D1 ED 55, D1 ED 57, D1 ED 59", ""},
        // clang-format on
    };
    enter({{"comboBox_AFE5818_VCA_PowerMode", "Low Power"}}); // which has no low noise figure
    press("pushButton_AFE5818_VCA_Power");
    std::vector<QString> read;
    for (const auto& row : cases) {
        press(row.read);
        read.push_back(content(row.field));
        EXPECT_NE(read.back(), "") << row.field;
    }
    pause(Pause);
    // The refusals come first on purpose. They must stop the writing but leave the fields as they
    // were, and the second round proves it by writing the same values from them.
    for (const bool refuses : {true, false}) {
        sensor.behave(refuses ? refusing() : FakeSensor::Manners());
        for (size_t i = 0; i < std::size(cases); ++i) {
            const auto& [button, field, write, writes, message] = cases[i];
            requests();
            messages.take();
            press(write);
            std::vector<std::string> written;
            // Questions before the write are recorded too, so only requests that begin with one of
            // the listed codes are kept.
            for (const std::string& request : requests())
                if (std::string(writes).find(request.substr(0, 8)) != std::string::npos)
                    written.push_back(request.substr(0, 8));
            EXPECT_EQ(lines(written), refuses ? "" : QString(writes).replace(", ", "\n").toStdString()) << write;
            EXPECT_EQ(messages.take(), refuses ? message : "") << write;
            EXPECT_EQ(content(field), read[i]) << field;
        }
    }
}

TEST_F(WholePages, SetTheOthersBesideWhatTheSensorRefusesToTellAgain)
{
    press("pushButton_AFE5818_Registers_update");
    pause(Pause);
    requests();
    // The code of each question is one above that of its write command: 54 for 53, 56 for 55. With
    // 56 refused, 55 is left out, and the other three settings are still written. The fields keep
    // what they show.
    sensor.behave(refusing({0xD1, 0xED, 0x56}));
    click({"pushButton_AFE5818_VCA_LNA_Set",
           {},
           {"D2 00 00", "D1 ED 54 00 01", "D1 ED 56 00 01", "D1 ED 58 00 01", "D1 ED 5A 00 01", "D1 ED 53 00 01 00",
            "D1 ED 57 00 01 00", "D1 ED 59 00 01 00"},
           {{"comboBox_AFE5818_VCA_LNA_HPF", "Disabled"}}});
}

TEST_F(WholePages, SetNoFigureOrGainThatIsOnlyTheLastSensors)
{
    FakeSensor next;
    renumber(next, 0); // as new sensors have it
    enter({{"lineEdit_serialNumber", "0"}});
    press("pushButton_Standart_Write_SerialNumber");
    enter({{"comboBox_AFE5818_VCA_PowerMode", "Low Power"}, {"comboBox_AFE5818_VCA_LPF", "50MHz"}});
    press("pushButton_AFE5818_VCA_Power");
    press("pushButton_AFE5818_LPF_Set");
    press("pushButton_AFE5818_Registers_update");
    sensor.become(next); // its low noise figure is on
    pause(Pause);
    // Both sensors have the number 0, so each setting depends on what the new one tells. Although
    // it refuses the question 4E, the command 4F must still go out, with 00.
    sensor.behave(refusing({0xD1, 0xED, 0x4E}));
    press("pushButton_AFE5818_VCA_Power");
    EXPECT_THAT(requests(), testing::Contains("D1 ED 4F 00 01 00"));
    // The choice 50MHz is sent as 06 elsewhere in these tests; 09 matches no entry of the list.
    // The field must then be empty, and nothing may be set, rather than falling back to the choice
    // of the last sensor.
    sensor.answerNext({0xD1, 0xED, 0x09}); // which no filter has
    click({"pushButton_AFE5818_LPF_Set", {}, {"D1 ED 66 00 01"}, {{"comboBox_AFE5818_VCA_LPF", ""}}});
}

TEST_F(WholePages, ShowNoValueAfterARefusal)
{
    sensor.behave(refusing());
    const struct
    {
        const char *button, *field, *after;
    } cases[] = {
        {"pushButton_MIMO_Read_Interval", "doubleSpinBox_MIMO_Interval", ""}, // it begins at 0
        {"pushButton_interferenceMagicIndex_RAM_write", "spinBox_interferenceMagicIndex_RAM", ""},
        {"pushButton_MIMO_Read_ThresholdDistNearRange", "doubleSpinBox_MIMO_ThresholdDistNearRange", "-1"},
        {"pushButton_MIMO_Write_ThresholdStaticAlpha", "doubleSpinBox_MIMO_ThresholdStaticAlpha", "-1.0"},
    };
    for (const auto& [button, field, after] : cases) {
        // The 7 makes sure that the refusal changes the field. Without it, an empty field could
        // simply have been empty before. Two of the fields show -1 in place of being empty.
        enter({{field, "7"}});
        press(button);
        EXPECT_EQ(content(field), after) << button;
    }
}

TEST_F(WholePages, CopyAParameterThatCanOnlyBeWrittenToTheNextOneOfTheSameSensor)
{
    const std::string first = " 08 B0 00 00 00 00 10 00 00 01 20", second = " 08 B0 00 00 00 00 10 00 00 01 21";
    for (const char* number : {"7", "0"}) { // new sensors all have 0
        enter({{"lineEdit_serialNumber", number}});
        press("pushButton_Standart_Write_SerialNumber");
        enter({{"lineEdit_modul", "0010"}, {"lineEdit_parameter", "0120"}, {"lineEdit_ui16value", "5"}});
        press("pB_writeDirectParameter");
        enter({{"lineEdit_parameter", "0121"}});
        pause(Pause);
        // The sensor does not tell the parameter, so comparing the value is impossible and the
        // number has to decide. With 7 the sensor is known to be the same, and the 5 is copied
        // from 0120 to 0121. With 0 it could be any new one, so nothing is written and the user is
        // told.
        sensor.behave(refusing({0xD4}));
        Requests expected = {"D2 00 00", "D4" + first, "D2 00 00"};
        std::vector<std::string> expectedMessages;
        *number == '0' ? expectedMessages.push_back(Refused) : expected.push_back("D5" + second + " 00 05");
        requests();
        click({"pB_writeDirectParameter", {}, expected, {{"lineEdit_ui16value", "5"}}, expectedMessages});
        sensor.behave({});
    }
}

TEST_F(WholePages, CopyNoParameterToTheNextSensorWhenItsNumberGetsLost)
{
    const FakeSensor next;
    renumber(next, 9);
    enter({{"lineEdit_serialNumber", "7"}});
    press("pushButton_Standart_Write_SerialNumber");
    enter({{"lineEdit_ui16value", "5"}});
    press("pB_writeDirectParameter");
    sensor.become(next);
    pause(Pause);
    sensor.behave(refusing({0xD4}));
    // The first answer, the one with the number, gets lost, and the parameter itself is refused.
    // Not knowing the number must count as "maybe another sensor", so the 5 is not written.
    sensor.lose("-");
    requests();
    press("pB_writeDirectParameter");
    EXPECT_EQ(asked("D5"), "");
}

TEST_F(WholePages, ForgetWhatMayHaveChanged)
{
    const QString ram = "doubleSpinBox_MIMO_ThresholdStaticAlpha", eeprom = ram + "_EEPROM",
                  typed = "spinBox_interferenceEnable_RAM";
    const auto read = [&] {
        press("pushButton_MIMO_Read_ThresholdStaticAlpha");
        press("pushButton_MIMO_Read_ThresholdStaticAlpha_EEPROM");
    };
    read();
    enter({{typed, "1"}});
    // A reset loads the RAM anew, so its value is no longer certain. The EEPROM keeps its
    // contents, and what was typed has not been sent yet, so both stay.
    press("pushButton_ResetSensor");
    EXPECT_EQ(content(ram), "");
    EXPECT_EQ(content(eeprom), "10.0");
    EXPECT_EQ(content(typed), "1");

    enter({{"lineEdit_SetProductCode", "3422"}});
    // After a refusal nothing has changed and both values stay. An answer that comes too late
    // leaves open whether the defaults were set, so both are dropped.
    for (const auto& [manners, after] : {std::pair(refusing({0xDF, 0x07}), "10.0"), {late({0xDF, 0x07}), ""}}) {
        read();
        sensor.behave(manners);
        press("pushButton_Standart_Write_ProductCodeDefault");
        EXPECT_EQ(content(ram), after);
        EXPECT_EQ(content(eeprom), after);
        enter({{"lineEdit_SetProductCode", "3422"}});
    }
}

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
