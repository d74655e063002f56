// Every button of the pages for chips and boards. What a page writes to a chip it shows again after reading it back.
#include "pagebuttons.h"

#include <QDoubleSpinBox>
#include <QLineEdit>

namespace {

// Reading the record of requests or the command log also empties it, so a test drops what its
// preparation left there by calling requests() or log() and ignoring the result. A forgotten call
// shows up as extra entries in the next comparison.
struct Chips : PageButtons
{
    // Tests with the fixture Chips run with 3659. Transceiver passes 4281 through here and shares
    // the helpers below.
    explicit Chips(uint16_t product = 3659) : PageButtons(product) {}

    // The lines in the command log since the last call, without their times.
    std::vector<std::string> log()
    {
        // The first 23 characters of a line count as its time. If the log's time format changes
        // its width, the comparisons with whole lines fail, since they would start too early or
        // too late in the text.
        std::vector<std::string> lines;
        // Skipping empty parts makes an empty log an empty list. Otherwise it would be a list with
        // one empty string, and comparing with Lines() would fail.
        for (const QString& line : shown("plainTextEdit_commandLog").split('\n', Qt::SkipEmptyParts))
            lines.push_back(line.mid(23).toStdString());
        // The log is emptied by the window's own button, so the next call starts from here and a
        // test can check one action at a time.
        press("pushButton_ClearCommandLog");
        return lines;
    }
    std::string colour(const char* field)
    {
        // Takes what follows the first ": " in the style sheet and drops the closing ";}", so a
        // sheet ending in ": tomato;}" gives "tomato". A widget without a sheet gives an empty
        // string, which stands for no marking.
        return find<QWidget>(field)->styleSheet().section(": ", 1).remove(";}").toStdString();
    }
    // A sensor that does not tell its serial number may be another one.
    void exchangeSensor()
    {
        // The refusal must be in force before connecting. The connection still succeeds with 0,
        // but the serial number stays unknown, and the dialog has to forget the values it shows.
        sensor.behave(refusing({0xD2, 0x00, 0x00}));
        EXPECT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 100, 5000), 0);
        sensor.behave({});
        // The requests and log lines of the connection itself are dropped, so that the caller sees
        // just what follows the exchange.
        requests();
        log();
    }
    // Setting another index emits the chooser's change signal, as a choice by the user does. On
    // some pages that alone makes the dialog send a request.
    void choose(const QString& items, int index) { find<QComboBox>(items)->setCurrentIndex(index); }
    // setChecked() emits toggled() but not clicked(). The tests use this to bring a page out of
    // step with the sensor before they read it back.
    void tick(const QString& box, bool on) { find<QAbstractButton>(box)->setChecked(on); } // without a click
};
using Lines = std::vector<std::string>;

TEST_F(Chips, OnFourPagesAreReadWhenThePageOpens)
{
    auto* tabs = find<QTabWidget>("tabWidget");
    // The counts equal the full reads tested below: 36 are 35 lines and the antenna, 13 are twelve
    // registers and the transmitters, 4 are the sync parameters, and 16 are the values of the
    // general functions. A page without a count is opened without asking the sensor.
    for (const size_t calls : {0u, 36u, 0u, 13u, 0u, 0u, 4u, 0u, 16u}) {
        // This counts the calls made by the switch at the end of the previous round. In the first
        // round it shows that nothing is outstanding for the page the window starts with.
        EXPECT_EQ(requests().size(), calls) << tabs->tabText(tabs->currentIndex()).toStdString();
        // The remainder leads from the last page back to the first, so the round also covers
        // coming back to a page.
        tabs->setCurrentIndex((tabs->currentIndex() + 1) % tabs->count());
    }
    tabs->setCurrentIndex(tabs->count() - 1);
    requests();
    // A QTabWidget chooses another current page when the current one is removed, and emits the
    // same signal as for a click on a tab. Such a change must not count as opening a page.
    find<QComboBox>("comboBox_ShowProductHwParamterDialog")->setCurrentText("Zerv-3422");
    EXPECT_EQ(requests(), Requests()) << "pages that go asked the sensor once more";
}

TEST_F(Chips, AreSentNothingByConnecting)
{
    press("pushButton_adf5901_ReadBackRegisters");
    // The chooser is moved to a definite item, so that reading the page again after connecting may
    // change it. Such a change, made by the program, must not go out as a command.
    choose("comboBox_adf5901_TxOutputEnable", 2);
    press("pushButton_Disconnect");
    ASSERT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 100, 5000), 0);
    requests();
    // Reading the open page again waits in the event loop after connecting. Without this call it
    // would not have run yet, and the list would be too short.
    QCoreApplication::processEvents();
    const Requests reads = requests();
    // This makes sure that the twelve registers were really read. With an empty list the loop
    // below would pass without checking anything.
    EXPECT_GE(reads.size(), 12u);
    for (const std::string& request : reads)
        EXPECT_NE(request.substr(0, 8), "D1 ED 48") << "its transmitters";
}

TEST_F(Chips, GeneralFunctionsOfTheDspBoard)
{
    // The lines of connecting are dropped, because the six buttons below are compared with the
    // complete log.
    log();
    // A Click names the button, the fields to fill in before, the requests expected in their
    // order, and the fields expected afterwards. Parts left out at the end are empty.
    for (const auto& [button, action] : {std::pair("pushButton_DSP3659_InitDspApp", "4B 00"),
                                         {"pushButton_DSP3659_ExitDspApp", "4B 01"},
                                         {"pushButton_DSP_3659_StartModulation", "4B 02"},
                                         {"pushButton_DSP_3659_StopModulation", "4B 03"},
                                         {"pushButton_DSP3659_InitSelfTest", "4C 00"},
                                         {"pushButton_DSP3659_ExitSelfTest", "4C 01"}})
        click({button, {}, {std::string("D1 ED ") + action}});
    EXPECT_EQ(log(), (Lines{"Zerv_InitExitDspApp(Zerv_DSP_APP_INIT) - successful",
                            "Zerv_InitExitDspApp(Zerv_DSP_APP_EXIT) - successful",
                            "Zerv_InitExitDspApp(Zerv_DSP_APP_START) - successful",
                            "Zerv_InitExitDspApp(Zerv_DSP_APP_STOP) - successful",
                            "Zerv_InitExitSelfTest(Zerv_DSP_APP_INIT) - successful",
                            "Zerv_InitExitSelfTest(Zerv_DSP_APP_EXIT) - successful"}));

    // The frequency goes out as four bytes, highest first: 24000000 is 0x016E3600. The chosen
    // transmitter follows as the last byte, here 04.
    click({"pushButton_DSP_3659_SetPllCwFrequencyWitTx",
           {{"spinBox_DSP_3659_PllCwFrequency", "24000000"}, {"comboBox_DSP_3659_SetTx", "Swamp"}},
           {"D1 E0 09 01 6E 36 00 04"}});
    click({"pushButton_DSP_3659_WriteVcoCalibRefCode",
           {{"spinBox_DSP_3659_VcoCalibRefCode", "200"}},
           {"D7 02 29 01 C8"}});

    // Prepared answers are used up in order, one for each request, so they must be queued in the
    // order of the calls. This one holds 0x0100 = 256 digits, the float 0x3FC00000 = 1.5, 0x0200 =
    // 512 digits and the float 0x422A0000 = 42.5.
    sensor.answerNext(bytes("D1 0100 3FC00000 0200 422A0000 0000 00000000"));
    // The temperature is a signed 16-bit number of hundredths: 0xF63C is -2500 and so -25 degrees.
    // Read as unsigned it would be 630.36. The digits follow as 7.
    sensor.answerNext(bytes("D1 F63C 0007")); // -25 degrees
    sensor.answerNext(bytes("D4 42F60000"));  // 123 degrees
    click({"pushButton_DSP_3659_readAnalogValues",
           {},
           {"D1 ED 44", "D1 01 34", "D4 08 B1 00 00 00 00 11 00 00 00 0B"},
           {{"doubleSpinBox_RFE_3659_TxPowerDetVoltage", "1.5"},
            {"spinBox_RFE_3659_TxPowerDetDigs", "256"},
            {"doubleSpinBox_RFE_3659_VcoTemperatureDegree", "42.5"},
            {"spinBox_RFE_3659_VcoTemperatureDigs", "512"},
            {"doubleSpinBox_MB_3659_NTC_TemperatureDegree", "-25"},
            {"spinBox_MB_3659_NTC_TemperatureDigs", "7"},
            {"doubleSpinBox_MB_3659_DSP_TemperatureDegree", "123"}}});

    Requests voltages;
    // The digit is both the last hex digit of the request and part of the answer, so the ten
    // voltages differ and a swapped field would be noticed.
    for (const char parameter : std::string("0123456789")) {
        voltages.push_back(std::string("D4 08 B1 00 00 00 00 11 00 00 00 0") + parameter);
        // The bytes are a float, highest byte first. Digit 0 gives 0x40400000 = 3, and digit 9
        // gives 0x40490000 = 3.140625, shown with two decimals as 3.14.
        sensor.answerNext({0xD4, 0x40, static_cast<uint8_t>(0x40 + parameter - '0'), 0x00, 0x00});
    }
    click({"pushButton_ReadVoltageMonitoring",
           {},
           voltages,
           {{"doubleSpinBox_VoltMont_V_Jetson", "3"}, {"doubleSpinBox_VoltMont_3V3_ANA_AFE_2", "3.14"}}});

    // The list grows into the sequence of the update button, which runs through the reads of the
    // three buttons and then asks for the calibration code: 2 + 3 + 10 + 1 = 16 requests.
    Requests all = {"D6 01 04", "D6 01 01", "D1 ED 44", "D1 01 34", "D4 08 B1 00 00 00 00 11 00 00 00 0B"};
    click({"pushButton_DSP_3659_readGeneralInfo",
           {},
           {all[0], all[1]},
           {{"spinBox_DPS3659_ProductCode", "3659"}, {"doubleSpinBox_DSP_3659_FirmwareVersion", "2.15"}}});
    all.insert(all.end(), voltages.begin(), voltages.end());
    all.push_back("D6 02 29 01");
    // No answers are prepared here. The 200 comes from the sensor, which kept the code written
    // further up.
    click({"pushButton_DSP_3659_UpdateFunctionTabValues", {}, all, {{"spinBox_DSP_3659_VcoCalibRefCode", "200"}}});
    expectAllClicked("tab_DSP3659_generalFunctions");
}

TEST_F(Chips, AFailedCallLeavesTheFieldsAndOneLineInTheLog)
{
    // These values have to survive every failed button below. A failed read must not put zeros or
    // empty choosers in their place.
    const Fields fields = {{"spinBox_DPS3659_ProductCode", "3659"},
                           {"doubleSpinBox_MB_3659_NTC_TemperatureDegree", "0"},
                           {"spinBox_DSP_3659_VcoCalibRefCode", "0"},
                           {"comboBox_AFE5818_VCA_LPF", "5MHz"},
                           {"comboBox_freqChannel", "Frequency Channel 3"}};
    enter({{"comboBox_freqChannel", "Frequency Channel 3"},
           {"comboBox_AFE5818_VCA_PowerMode", "Low Noise"},
           {"checkBox_AFE5818_VCA_NF", "true"},
           {"comboBox_AFE5818_VCA_PowerDown", "None"}});
    log();
    // A refusing sensor still answers, so the pages go on with their remaining calls. A silent one
    // makes them stop early, which a later test covers.
    sensor.behave(refusing());
    // The numbers are calls, and each failed call writes one line. Reading the registers of the
    // adf5901 gives 12 lines and not 13, because the call for the transmitters depends on the
    // first register having been read.
    const std::pair<const char*, size_t> buttons[] = {
        {"pushButton_DSP_3659_UpdateFunctionTabValues", 16}, {"pushButton_3659_UpdateIoStates", 36},
        {"pushButton_adf5901_ReadBackRegisters", 12},        {"pushButton_AFE5818_VCA_Power", 3},
        {"pushButton_AFE5818_Registers_update", 14},         {"pushButton_ReadSync", 4}};
    for (const auto& [button, calls] : buttons) {
        press(button);
        const Lines lines = log();
        EXPECT_EQ(lines.size(), calls) << button;
        EXPECT_THAT(lines, testing::Each(testing::HasSubstr(" - failed"))) << button;
        expect(fields);
    }

    sensor.behave({});
    // Five bytes come before the text of the error message. The text fills its 64 bytes without a
    // closing zero, so taking it for a terminated string would run on behind it. Exactly 64
    // characters are expected in the log.
    FakeSensor::Bytes record = {0xFD, 0, 0, 0, 1};
    record.resize(5 + 64, '<'); // as long as it can be, with no end
    sensor.answerNext(record);
    press("pushButton_DSP_3659_StartModulation");
    EXPECT_EQ(log(),
              Lines{"Zerv_InitExitDspApp(Zerv_DSP_APP_START) - failed with error Message -> " + std::string(64, '<')});
}

// The table is in the order in which the update button reads the lines, because the expected reads
// are built from it. A new line must be inserted at the place where the page reads it.
TEST_F(Chips, LinesOfTheDebugPage)
{
    // clang-format off
    const std::pair<const char*, const char*> lines[] = {
        {"MB_3659_VRegSync_En", "0D"}, {"MB_3659_AFE_EN_3V3_ANA", "0E"}, {"MB_3659_AFE_EN_1V8_ANA", "0F"},
        {"MB_3659_AFE_EN_1V8_DIG", "10"}, {"MB_3659_AFE_EN_5V0_ANA", "2F"}, {"RFE_3659_EN_3V3_RX", "12"},
        {"RFE_365_5MHz_Testsig_EN", "04"}, {"MB_3659_AFE_PDN_FAST", "14"}, {"MB_3659_AFE_PDN_GBL", "15"},
        {"MB_3659_AFE_RESET", "16"}, {"MB_3659_SPI_AFE_LVLSHIFT_EN", "17"}, {"MB_3659_CLK_AFE_EN", "18"},
        {"MB_3659_ALT_CLK_AFE_EN", "19"}, {"RFE_3659_PllChipEn", "1A"}, {"RFE_3659_PllTxDataEn", "1B"},
        {"RFE_3659_CE_VCO", "1C"}, {"RFE_3659_CE_MIXER", "1D"}, {"RFE_3659_MIX_VCO_MOSI", "1E"},
        {"RFE_3659_MIX_VCO_CLK", "1F"}, {"RFE_3659_CS_VCO", "20"}, {"RFE_3659_CS_MIX_1_4", "22"},
        {"RFE_3659_CS_MIX_5_8", "23"}, {"RFE_3659_CS_MIX_9_12", "24"}, {"RFE_3659_CS_MIX_13_16", "25"},
        {"RFE_3659_CS_MIX_17_20", "26"}, {"RFE_3659_CS_MIX_21_24", "27"}, {"RFE_3659_CS_MIX_25_28", "28"},
        {"RFE_3659_CS_MIX_29_32", "29"}, {"DS_3659_DEBUG_IO1", "2A"}, {"DS_3659_DEBUG_IO2", "2B"},
        {"DS_3659_DEBUG_IO3", "2C"}, {"DS_3659_DEBUG_IO4", "2D"}, {"MB_3659_ExternSyncEnable", "2E"},
        {"paAlwaysOn", "31"}, {"nfAlwaysOn", "30"},
    };
    // clang-format on
    Requests reads;
    Fields on;
    for (const auto& [name, number] : lines) {
        const QString box = QString("checkBox_") + name;
        // The number of the line is followed by its state as two bytes, here 00 01 for on. Reading
        // uses the next command, 41, with the same number.
        click({box, {}, {std::string("D1 ED 40 00 ") + number + " 00 01"}, {{box, "true"}}});
        reads.push_back(std::string("D1 ED 41 00 ") + number);
        on.emplace_back(box, "true");
    }
    // The antenna is asked for between the seventh and the eighth line, after the test signal.
    // With it the 35 lines become 36 requests.
    reads.insert(reads.begin() + 7, "D1 ED 22");

    // The order matters: Tx3 comes last, so the sensor ends with 03 and the update below has to
    // show Tx3. None is 04 and comes after the three transmitters in the numbering.
    for (const auto& [button, antenna] : {std::pair("radioButton_RFE_3659_SetTx1", "01"),
                                          {"radioButton_RFE_3659_SetTx2", "02"},
                                          {"radioButton_RFE_3659_SetTxNone", "04"},
                                          {"radioButton_RFE_3659_SetTx3", "03"}})
        click({button, {}, {std::string("D1 ED 23 ") + antenna}});
    // The page now shows something else than the sensor holds: Tx1 instead of Tx3 and, after the
    // loop, no line switched on. What is expected afterwards can then come just from reading.
    tick("radioButton_RFE_3659_SetTx1", true);
    for (const auto& [box, state] : on)
        tick(box, false);
    log();
    click({"pushButton_3659_UpdateIoStates", {}, reads, on});
    expect({{"radioButton_RFE_3659_SetTx3", "true"}});
    EXPECT_EQ(log(), Lines());

    // The value goes out as two bytes, highest first: 950 is 0x03B6. The button for the default
    // sends 1000 = 0x03E8 and also has to put it into the field.
    click({"pushButton_MB_3659_VRegSync_SetFrequency",
           {{"spinBox_MB_3659_VRegSync_SetFrequency", "950"}},
           {"D1 ED 45 03 B6"}});
    click({"pushButton_MB_3659_VRegSync_SetDefault",
           {},
           {"D1 ED 45 03 E8"},
           {{"spinBox_MB_3659_VRegSync_SetFrequency", "1000"}}});
    expectAllClicked("tab_DSP3659_debugFunctions");
}

TEST_F(Chips, Adf4159)
{
    // The last two bytes give the length of the word: 0x0020 is 32 bits. The two bytes before them
    // name the chip, 0 here, 1 for the adf5901 and 2 for the adf5904.
    const std::string send = "D1 ED 42 00 00 00 20 ";
    // The low three bits of a word are the number of its register, and the words go out from 7
    // down to 0, with two each for 6, 5 and 4. The text for register 3 has seven digits, so its
    // word is left out and the other ten are sent.
    click({"pushButton_RFE_3659_SendPllRegister",
           {{"lineEdit_RFE_3659_PllR3", "0x1A24043"}, {"lineEdit_RFE_3659_PllR1", "0x000abcd1"}},
           {send + "00 00 00 07", send + "00 00 00 06", send + "00 80 00 06", send + "00 00 00 05",
            send + "00 80 00 05", send + "00 00 00 04", send + "00 00 00 44", send + "07 40 80 02",
            send + "00 0A BC D1", send + "00 4B 00 00"}});
    EXPECT_EQ(colour("lineEdit_RFE_3659_PllR3"), "tomato");
    EXPECT_EQ(colour("lineEdit_RFE_3659_PllR1"), "lightgreen");

    const char* modulation = "pushButton_RFE_3659_StartPllModulation";
    click({modulation, {}, {"D1 00 00"}});
    EXPECT_EQ(find<QPushButton>(modulation)->text(), "Stop Modulation");
    // A running modulation is ended with D1 00 01 before the frequency is set. The button for the
    // modulation must go back to its first text, or the next click would do the opposite of what
    // it says. The frequency 0x01701E48 is 24125000.
    click({"pushButton_RFE_3659_SetPllCwFrequency", {}, {"D1 00 01", "D1 E0 00 01 70 1E 48"}});
    EXPECT_EQ(find<QPushButton>(modulation)->text(), "Start Modulation");
    expectAllClicked("tab_adf4159");
}

TEST_F(Chips, ARegisterHasAsManyDigitsAsItHasRoomFor)
{
    const char* field = "lineEdit_RFE_3659_PllR0";
    // A valid text is a small "0x" and eight hex digits. The last four samples have the right
    // length of ten characters, so counting is not enough. "0x0x123456" and "0x+1234567" also
    // stand for input that a lenient number parser could accept behind the prefix.
    for (const char* text :
         {"", "0x", "0x1234567", "0x123456789", "0X12345678", "0x1234567G", "0x0x123456", "0x+1234567", "12345678ab"}) {
        enter({{field, text}});
        press("pushButton_RFE_3659_SendPllRegister");
        // One of the eleven words is missing, and the other ten are sent in spite of the bad
        // field.
        EXPECT_EQ(requests().size(), 10u) << text;
        EXPECT_EQ(colour(field), "tomato") << text;
    }
}

TEST_F(Chips, Adf5901)
{
    press("radioButton_adf5901_GuiFunctions");
    Requests reads;
    Fields fields;
    for (int number = 0; number <= 11; ++number) {
        const QString field = QString("lineEdit_adf5901_VcoR%1").arg(number);
        // The number of the register is written as two capital hex digits, so 11 becomes "0B" and
        // the word 0xABCDE50B. The distinct endings show that each button sends its own field.
        const QString control = QString("%1").arg(number, 2, 16, QChar('0')).toUpper();
        fields.emplace_back(field, "0xABCDE5" + control);
        click({QString("pushButton_adf5901_VcoSendR%1").arg(number),
               {fields.back()},
               {"D1 ED 42 00 01 00 20 AB CD E5 " + control.toStdString()}});
        // The field is emptied after sending, so that the text expected after reading back cannot
        // be left from typing.
        enter({{field, ""}});
        reads.push_back("D1 ED 46 00 01 00 " + control.toStdString());
    }
    // Reading the first register shows the transmitters, and tells the sensor when that is another choice.
    reads.insert(reads.begin() + 1, "D1 ED 48 00");
    click({"pushButton_adf5901_ReadBackRegisters", {}, reads, fields});
    // Both values are taken out of the registers just read. 0xABCDE500 has no transmitter bit set,
    // and 0xABCDE501 shifted right by 5 ends in the byte 0x28, which is 40.
    expect({{"comboBox_adf5901_TxOutputEnable", "Tx Output disabled"}, {"spinBox_adf5901_VcoTxAmpCalRefCode", "40"}});

    enter({{"spinBox_adf5901_VcoTxAmpCalRefCode", "9"}});
    press("pushButton_adf5901_InitVcoGui");
    const Requests sent = requests();
    // The check has to stop the test here, because the lines below take elements out of the list
    // by position.
    ASSERT_EQ(sent.size(), 22u);
    EXPECT_EQ(sent.front(), "D1 ED 42 00 01 00 20 02 00 00 07");
    // The word for register 1 carries the code from the field in the bits from 5 on: 9 shifted
    // left by 5 is 0x120, which with the number of the register gives the ending 0x121.
    EXPECT_EQ(sent[13], "D1 ED 42 00 01 00 20 FF F7 E1 21");
    EXPECT_EQ(sent.back(), "D1 ED 42 00 01 00 20 00 20 A0 64");
    expect({{"lineEdit_adf5901_VcoR0", "0x809F2560"}, {"lineEdit_adf5901_VcoR1", "0xFFF7E121"}});

    press("radioButton_adf5901_DspFunctions");
    // In this mode the sensor's own functions do the work, so a single register cannot be sent.
    EXPECT_FALSE(find<QPushButton>("pushButton_adf5901_VcoSendR11")->isEnabled());
    const Fields calibration = {{"doubleSpinBox_adf5901_CalibrationFrequencyGHz", "24.125"},
                                {"spinBox_adf5901_VcoTxAmpCalRefCode", "255"}};
    // The frequency is sent in Hz as a float, highest byte first: 24.125 GHz is 0x50B3BEC9. The
    // code 255 follows as FF. Initializing and recalibrating differ just in the byte before, 00 or
    // 01.
    click({"pushButton_adf5901_InitVcoDsp", calibration, {"D1 ED 47 00 50 B3 BE C9 FF"}});
    click({"pushButton_adf5901_RecalibrateVCO", {}, {"D1 ED 47 01 50 B3 BE C9 FF"}});
    choose("comboBox_adf5901_TxOutputEnable", 2);
    // Both choices are made before the requests are looked at, so the single request below shows
    // that this one sends nothing.
    choose("comboBox_adf5901_TxOutputEnable", 3); // undefined
    EXPECT_EQ(requests(), Requests{"D1 ED 48 02"});
    expectAllClicked("tab_adf5901");
}

TEST_F(Chips, Adf5904)
{
    const Fields sent = {{"lineEdit_adf5904_R0", "0x80003CA0"},   {"lineEdit_adf5904_R1_1", "0x20001491"},
                         {"lineEdit_adf5904_R1_2", "0x40001491"}, {"lineEdit_adf5904_R1_3", "0x60001491"},
                         {"lineEdit_adf5904_R1_4", "0x80001491"}, {"lineEdit_adf5904_R1_5", "0xA0000011"},
                         {"lineEdit_adf5904_R2", "0x00020402"},   {"lineEdit_adf5904_R3", "0x00000003"}};
    // Seven registers are read for the eight words that are sent, because R3 is not read back. The
    // byte before the register selects the device: 02 for all mixers, and 0A for the mixer with
    // index 8.
    const auto reads = [](const std::string& device) {
        Requests requests;
        for (const char* number : {"10", "11", "12", "13", "14", "15", "16"})
            requests.push_back("D1 ED 46 00 " + device + " 00 " + number);
        return requests;
    };
    expect({{"comboBox_adf5904_selMixer", "none"}});
    // Without a selected mixer no device can be addressed. The click on the box must not stay
    // visible either, so the box has to go back to unchecked.
    for (const char* button : {"pushButton_adf5904_Init", "checkBox_adf5904_LO_PUP"})
        click({button, {}, {}, {{"checkBox_adf5904_LO_PUP", "false"}}});

    press("radioButton_adf5904_GuiFunctions");
    const std::string send = "D1 ED 42 00 02 00 20 ";
    // The words go out from R3 down to R0, and the reads follow when they are all sent. The fields
    // therefore show what the chip holds and not just what was typed.
    Requests requests = {send + "00 00 00 03", send + "00 02 04 02", send + "20 00 14 91", send + "40 00 14 91",
                         send + "60 00 14 91", send + "80 00 14 91", send + "A0 00 00 11", send + "80 00 3C A0"};
    for (const std::string& read : reads("02"))
        requests.push_back(read);
    click({"pushButton_adf5904_SendRegister", sent, requests, sent});
    expect({{"comboBox_adf5904_selMixer", "Mixer (all)"},
            {"checkBox_adf5904_LO_PUP", "true"},
            {"checkBox_adf5904_RX_CH1_PUP", "true"},
            {"checkBox_adf5904_RX_CH3_PUP", "true"},
            {"checkBox_adf5904_RX_CH4_PUP", "false"}});

    press("radioButton_adf5904_DspFunctions");
    // What was sent to all mixers before is now read from a single one, so the fields must show
    // the same words again.
    choose("comboBox_adf5904_selMixer", 8);
    // The local list of the same name hides the method, so it needs this-> here.
    EXPECT_EQ(this->requests(), reads("0A"));
    expect(sent);
    // The bytes are the mixer, the channel with 5 for LO, and the new state. A click switches over
    // what the chip reported: the channels 1 to 3 and LO go to 00, and channel 4, which was off,
    // goes to 01.
    const std::pair<const char*, const char*> clicks[] = {
        {"pushButton_adf5904_Init", "49 08"},           {"checkBox_adf5904_RX_CH1_PUP", "4A 08 01 00"},
        {"checkBox_adf5904_RX_CH2_PUP", "4A 08 02 00"}, {"checkBox_adf5904_RX_CH3_PUP", "4A 08 03 00"},
        {"checkBox_adf5904_RX_CH4_PUP", "4A 08 04 01"}, {"checkBox_adf5904_LO_PUP", "4A 08 05 00"}};
    for (const auto& [button, request] : clicks) {
        requests = reads("0A");
        // The command comes first and the seven reads after it, so that the boxes follow the chip
        // even if it did something else.
        requests.insert(requests.begin(), std::string("D1 ED ") + request);
        click({button, {}, requests});
    }

    log();
    // Index 9 belongs to no mixer. The registers that are read back go to zero so that they do not
    // pass for those of this choice, while R3 keeps its text.
    choose("comboBox_adf5904_selMixer", 9);
    EXPECT_EQ(this->requests(), Requests());
    EXPECT_EQ(log(), Lines{"Unknown mixer selected"});
    expect({{"lineEdit_adf5904_R0", "0x00000000"},
            {"lineEdit_adf5904_R3", "0x00000003"},
            {"checkBox_adf5904_RX_CH1_PUP", "false"}});
    press("radioButton_adf5904_GuiFunctions");
    requests = reads("02");
    requests.insert(requests.begin(), send + "00 00 00 03"); // the others are no mixer's
    click({"pushButton_adf5904_SendRegister", {}, requests});
    expectAllClicked("tab_adf5904");
}

TEST_F(Chips, ShowNothingOfTheLastSensorOnAnOpenPage)
{
    press("radioButton_adf5901_GuiFunctions");
    // The low byte 0x40 of this word switches on the first transmitter, and the chooser has to
    // show that after reading back.
    click({"pushButton_adf5901_VcoSendR0",
           {{"lineEdit_adf5901_VcoR0", "0x80FF2440"}},
           {"D1 ED 42 00 01 00 20 80 FF 24 40"}});
    press("pushButton_adf5901_ReadBackRegisters");
    press("radioButton_adf5901_DspFunctions");
    expect({{"comboBox_adf5901_TxOutputEnable", "Tx1 enabled"}});

    exchangeSensor();
    // The choice belonged to the sensor before. An empty chooser says that nothing is known of the
    // one connected now.
    expect({{"comboBox_adf5901_TxOutputEnable", ""}});
    // Both commands need the calibration code, which is unknown until the registers have been
    // read. No request may go out with a leftover value.
    for (const char* button : {"pushButton_adf5901_InitVcoDsp", "pushButton_adf5901_RecalibrateVCO"})
        click({button, {}, {}, {}, {NoValue}});
    press("pushButton_adf5901_ReadBackRegisters");
    requests();
    // After reading, the code of the new sensor is 0 and is sent as the last byte, 00. The
    // frequency is still 24.125 GHz.
    click({"pushButton_adf5901_InitVcoDsp", {}, {"D1 ED 47 00 50 B3 BE C9 00"}});
}

TEST_F(Chips, GetTheTypedWordsAlsoWhenTheyWereExchangedAtTheCable)
{
    press("radioButton_adf5904_GuiFunctions");
    press("pushButton_adf5904_SendRegister"); // from now on they are not read back
    // The entries are used here as plain records and not handed to click(), because the sensor has
    // to fall silent between typing and pressing.
    const Click pages[] = {{"pushButton_RFE_3659_SendPllRegister",
                            {{"lineEdit_RFE_3659_PllR7", "0x12345677"}, {"lineEdit_RFE_3659_PllR0", "0x12345670"}},
                            {"D1 ED 42 00 00 00 20 12 34 56 77", "D1 ED 42 00 00 00 20 12 34 56 70"}},
                           {"pushButton_adf5904_SendRegister",
                            {{"lineEdit_adf5904_R2", "0x00020402"}, {"lineEdit_adf5904_R0", "0x80003CA0"}},
                            {"D1 ED 42 00 02 00 20 00 02 04 02", "D1 ED 42 00 02 00 20 80 00 3C A0"}}};
    for (const Click& page : pages) {
        exchangeSensor();
        // The words are typed after the exchange, so they are meant for the sensor that is
        // connected now and must not be thrown away as values of the last one.
        enter(page.before);
        sensor.behave(silent());
        // This call gets no answer, so the dialog has to find out again which sensor is at the
        // cable. That happens with the next button, when the number is told.
        press("pushButton_Standart_Read_SerialNumber");
        sensor.behave({}); // now it tells its number
        press(page.button);
        // Other requests may lie between, such as the questions about the sensor and the remaining
        // registers, so just the typed words are looked for.
        EXPECT_THAT(requests(), testing::IsSupersetOf(page.requests));
        expect(page.before);
    }
    // One of the chips cannot be read.
    exchangeSensor();
    // After this exchange the word typed for the PLL is still there. The field of the adf5904
    // shows 0x80007CA0 and no longer the typed 0x80003CA0.
    expect({{"lineEdit_RFE_3659_PllR0", "0x12345670"}, {"lineEdit_adf5904_R0", "0x80007CA0"}});
}

TEST_F(Chips, AZeroThatWasReadIsAValue)
{
    exchangeSensor();
    click({"pushButton_DSP_3659_WriteVcoCalibRefCode", {}, {}, {}, {NoValue}});
    // The sensor holds 0 as its code. Having read it makes the difference: the same button that
    // sent nothing before now sends 00.
    press("pushButton_DSP_3659_UpdateFunctionTabValues");
    requests();
    click({"pushButton_DSP_3659_WriteVcoCalibRefCode", {}, {"D7 02 29 01 00"}});

    // Whoever leaves a field leaves it so.
    QFocusEvent out(QEvent::FocusOut);
    // A spin box evaluates its text when it loses the focus. Sending the event directly tests this
    // without depending on the window having the focus.
    QCoreApplication::sendEvent(find<QWidget>("doubleSpinBox_VoltMont_V_Jetson"), &out);
    EXPECT_EQ(find<QDoubleSpinBox>("doubleSpinBox_VoltMont_V_Jetson")->cleanText(), "0.00");
}

TEST_F(Chips, Afe5818)
{
    // The table serves twice. It gives the requests for writing, and the loop below derives from
    // it the reads that the update button has to make.
    const struct
    {
        const char* button;
        Fields fields;
        Requests requests; // without D1 ED, and with the values for RAM and the second chip
    } groups[] = {
        {"pushButton_AFE5818_ADC_TestPattern_Set", {{"comboBox_AFE5818_ADC_TestPattern", "Ramp"}}, {"67 00 02 07"}},
        {"pushButton_AFE5818_VCA_Power",
         {{"comboBox_AFE5818_VCA_PowerMode", "Low Noise"},
          {"checkBox_AFE5818_VCA_NF", "true"},
          {"comboBox_AFE5818_VCA_PowerDown", "PGA Block"}},
         {"4D 00 02 00", "4F 00 02 00", "51 00 02 04"}},
        {"pushButton_AFE5818_VCA_LNA_Set",
         {{"comboBox_AFE5818_VCA_LNA_Gain", "24dB"},
          {"comboBox_AFE5818_VCA_LNA_HPF", "200kHz"},
          {"checkBox_AFE5818_VCA_LNA_3x_red", "true"},
          {"comboBox_AFE5818_VCA_LNA_InputClamp", "0.6Vpp"}},
         {"53 00 02 02", "55 00 02 04", "57 00 02 00", "59 00 02 03"}},
        {"pushButton_AFE5818_VCA_VCAT_Set", {{"comboBox_AFE5818_VCA_VCAT_Attenuation", "42dB"}}, {"5B 00 02 08"}},
        {"pushButton_AFE5818_VCA_PGA_Set",
         {{"comboBox_AFE5818_VCA_PGA_Gain", "30dB"},
          {"comboBox_AFE5818_VCA_PGA_HPF", "80kHz"},
          {"comboBox_AFE5818_VCA_PGA_V2I", "Disabled"},
          {"comboBox_AFE5818_VCA_PGA_Clamp", "-2dBFS"}},
         {"5D 00 02 01", "5F 00 02 00", "61 00 02 01", "63 00 02 02"}},
        {"pushButton_AFE5818_LPF_Set", {{"comboBox_AFE5818_VCA_LPF", "50MHz"}}, {"65 00 02 06"}},
    };
    // The second chip is chosen so that its number 02 shows up in the requests, apart from the 00
    // for RAM.
    choose("comboBox_AFE5818_Number", 1);
    tick("checkBox_AFE5818_VCA_NF", true); // the user cannot
    log();
    Fields all;
    Requests reads;
    for (const auto& [button, fields, settings] : groups) {
        Requests writes;
        for (const std::string& setting : settings) {
            writes.push_back("D1 ED " + setting);
            // The command for reading is the one for writing plus one: 4D is written and 4E read.
            // The value at the end is left out, so "4D 00 02 00" leads to "D1 ED 4E 00 02".
            const int code = QString::fromStdString(setting.substr(0, 2)).toInt(nullptr, 16) + 1;
            reads.push_back("D1 ED " + QString::number(code, 16).toUpper().toStdString() + " 00 02");
        }
        click({button, fields, writes});
        all.insert(all.end(), fields.begin(), fields.end());
    }
    // Of the fourteen successful calls just the one for the attenuation writes a line.
    EXPECT_EQ(log(), Lines{"Zerv_setAFE5818VcaVcatAttenuation() - successful"});

    // Other power modes have no low noise figure.
    click({"pushButton_AFE5818_VCA_Power",
           {{"comboBox_AFE5818_VCA_PowerMode", "Medium Power"}},
           {"D1 ED 4D 00 02 02", "D1 ED 4F 00 02 01", "D1 ED 51 00 02 04"},
           {{"checkBox_AFE5818_VCA_NF", "true"}}});
    // These requests are not fetched, so the next click has to expect them in front of its own.
    // They show that pressing again repeats 01, and the three after them that the tick counts
    // again with Low Noise.
    press("pushButton_AFE5818_VCA_Power");
    click({"pushButton_AFE5818_VCA_Power",
           {{"comboBox_AFE5818_VCA_PowerMode", "Low Noise"}},
           {"D1 ED 4D 00 02 02", "D1 ED 4F 00 02 01", "D1 ED 51 00 02 04", "D1 ED 4D 00 02 00", "D1 ED 4F 00 02 00",
            "D1 ED 51 00 02 04"}});

    // The page is changed without telling the sensor, so that the update has something to restore.
    // For V2I it takes the item with index 1.
    for (const auto& [name, content] : all) {
        if (name.startsWith("checkBox")) {
            tick(name, false);
        } else {
            choose(name, name.endsWith("V2I") ? 1 : 0);
        }
    }
    click({"pushButton_AFE5818_Registers_update", {}, reads, all});
    click({"pushButton_AFE5818_VCA_Init", {}, {"D1 ED 69 00 02"}});

    // An address needs two digits. The data is valid, but one bad field is enough to send nothing,
    // and just the bad one gets the warning colour.
    click({"pushButton_AFE5818_Registers_Write",
           {{"lineEdit_AFE5818_Register_Write_Address", "0x1"}, {"lineEdit_AFE5818_Register_Write_Data", "0x0aBC"}}});
    EXPECT_EQ(colour("lineEdit_AFE5818_Register_Write_Address"), "tomato");
    // The length 0x0018 stands for 24 bits: the address C4 and the two data bytes 0A BC. A leading
    // 00 fills the word up to four bytes.
    click({"pushButton_AFE5818_Registers_Write",
           {{"lineEdit_AFE5818_Register_Write_Address", "0xC4"}},
           {"D1 ED 42 00 0C 00 18 00 C4 0A BC"}});
    EXPECT_EQ(colour("lineEdit_AFE5818_Register_Write_Address"), "lightgreen");
    click({"pushButton_AFE5818_Registers_Read",
           {{"lineEdit_AFE5818_Register_Read_Address", "0xC4"}},
           {"D1 ED 6A 02 C4"},
           {{"lineEdit_AFE5818_Register_Read_Data", "0x0ABC"}}});
    expectAllClicked("tab_afe5818");
}

TEST_F(Chips, Afe5818SetsNoGroupWithAnEmptyChooser)
{
    enter({{"comboBox_AFE5818_ADC_TestPattern", "Custom"}, {"comboBox_AFE5818_VCA_LNA_Gain", "24dB"}});
    // The answers meet the first two reads of the update, which are the test pattern and the power
    // mode. The unknown pattern empties its chooser, while the unknown mode is shown as Low Noise.
    sensor.answerNext({0xD1, 8}); // an unknown test pattern
    sensor.answerNext({0xD1, 9}); // and power mode
    press("pushButton_AFE5818_Registers_update");
    expect({{"comboBox_AFE5818_ADC_TestPattern", ""}, {"comboBox_AFE5818_VCA_PowerMode", "Low Noise"}});
    requests();
    log();
    click({"pushButton_AFE5818_ADC_TestPattern_Set"});
    EXPECT_EQ(log(), Lines{"Zerv_setAFE5818AdcTestPattern() - failed (no value)"});

    exchangeSensor();
    enter({{"comboBox_AFE5818_VCA_LNA_Gain", "24dB"}, {"comboBox_AFE5818_VCA_LNA_InputClamp", "Auto"}});
    // Gain and clamp are filled in, but the filter is not. The group is checked before the first
    // call, so not even the gain is sent, and the log names the call that lacks its value.
    click({"pushButton_AFE5818_VCA_LNA_Set"});
    EXPECT_EQ(log(), Lines{"Zerv_setAFE5818VcaLnaHPF() - failed (no value)"});

    // The boxes stay as the chip has them, but other power modes have no low noise figure.
    click({"pushButton_AFE5818_VCA_LNA_Set",
           {{"comboBox_AFE5818_VCA_LNA_HPF", "50kHz"}},
           {"D1 ED 53 00 01 02", "D1 ED 55 00 01 01", "D1 ED 59 00 01 00"}});
    // The request 4F for the low noise figure is left out for the same reason, as its box has not
    // been read or clicked.
    click({"pushButton_AFE5818_VCA_Power",
           {{"comboBox_AFE5818_VCA_PowerMode", "Low Noise"}, {"comboBox_AFE5818_VCA_PowerDown", "None"}},
           {"D1 ED 4D 00 01 00", "D1 ED 51 00 01 00"}});
    // With Low Power 01 is sent without looking at the box, because this mode has just one
    // possible value.
    click({"pushButton_AFE5818_VCA_Power",
           {{"comboBox_AFE5818_VCA_PowerMode", "Low Power"}},
           {"D1 ED 4D 00 01 01", "D1 ED 4F 00 01 01", "D1 ED 51 00 01 00"}});
    // Sending 01 does not settle the box. It stays in the third state, which means unknown.
    EXPECT_EQ(find<QCheckBox>("checkBox_AFE5818_VCA_NF")->checkState(), Qt::PartiallyChecked);
}

TEST_F(Chips, Sync)
{
    // The same bytes serve for reading with D4 and writing with D5. The parameter follows: 00 is
    // the channel, 01 the mode, 02 and 03 tell whether GPS and the external source are available.
    // A write adds the value as two bytes.
    const std::string parameter = " 08 B0 00 00 00 00 13 00 00 00 ";
    const Fields fields = {{"comboBox_freqChannel", "Frequency Channel 4"}, {"comboBox_syncMode", "SYNC_MANUAL"}};
    const Requests reads = {"D4" + parameter + "00", "D4" + parameter + "01", "D4" + parameter + "02",
                            "D4" + parameter + "03"};
    click({"pushButton_WriteSync", fields, {"D5" + parameter + "00 00 04", "D5" + parameter + "01 00 01"}});
    // Other items are chosen first, so that the fields expected after reading must come from the
    // sensor.
    enter({{"comboBox_freqChannel", "Frequency Channel 1"}, {"comboBox_syncMode", "SYNC_GPS"}});
    click({"pushButton_ReadSync", {}, reads, fields});

    // There is one answer for each of the four reads, in their order. The two 9s fit no item, and
    // 1 and 0 become a checked and an unchecked box.
    for (const uint8_t value : {9, 9, 1, 0}) // no channel and no mode of the lists
        sensor.answerNext({0xD4, 0, value});
    click({"pushButton_ReadSync",
           {},
           reads,
           {{"comboBox_freqChannel", ""}, {"checkBox_GpsAvailable", "true"}, {"checkBox_ExternAvailable", "false"}}});
    // With an empty chooser nothing is sent, so a value that could not be shown is not replaced by
    // some other one.
    click({"pushButton_WriteSync"});
    expectAllClicked("tab_sync");
}

TEST_F(Chips, ASilentSensorIsNotAskedForAWholePage)
{
    ASSERT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 100, 500), 0);
    sensor.behave({true});
    requests();
    log();
    for (const char* button :
         {"pushButton_3659_UpdateIoStates", "pushButton_DSP_3659_UpdateFunctionTabValues",
          "pushButton_adf5901_ReadBackRegisters", "pushButton_RFE_3659_SendPllRegister", "pushButton_ReadSync",
          "pushButton_AFE5818_Registers_update", "pushButton_CAL60A2T4R_Read_All"}) {
        press(button);
        // A page may need up to 36 calls, and waiting for each of them would block the window for
        // long. The limit leaves room for more requests than the two failed calls in the log.
        EXPECT_LE(requests().size(), 5u) << button;
        // The list is complete: two failures, and then the line saying that the page gave up.
        EXPECT_THAT(log(), testing::ElementsAre(testing::HasSubstr(" - failed"), testing::HasSubstr(" - failed"),
                                                "The sensor does not answer. Nothing more was tried."))
            << button;
    }
    sensor.behave({});
    press("pushButton_ReadSync");
    // Giving up does not last. As soon as the sensor answers, all four reads are tried again.
    EXPECT_EQ(log().size(), 4u);
}

struct Transceiver : Chips
{
    Transceiver() : Chips(4281) {}
};

TEST_F(Transceiver, Cal60a2t4r)
{
    // The order is that of the six items and codes in the table below and also that of the
    // commands, so the three lists must be changed together.
    const char* const settings[] = {"TIA_Gain", "VGA1_Gain", "VGA2_Gain", "HPF1", "HPF2", "Output"};
    const struct
    {
        int channel;
        const char* items[6];
        Requests codes;
    } receivers[] = {
        {1, {"250 Ohm", "6 dB", "9 dB", "166 kHz", "1.5 MHz", "VGA2"}, {"0F", "01", "01", "01", "01", "01"}},
        {2, {"400 Ohm", "15 dB", "22.5 dB", "83 kHz", "1 MHz", "VGA1"}, {"05", "03", "04", "04", "03", "02"}},
        {3, {"2k Ohm", "28.5 dB", "9 dB", "30 kHz", "0.66 MHz", "TIA"}, {"04", "06", "01", "07", "06", "08"}},
        {4, {"1k Ohm", "24 dB", "31.5 dB", "62 kHz", "0.85 MHz", "HPF1"}, {"02", "05", "06", "06", "04", "04"}}};
    Fields all;
    for (const auto& [channel, items, codes] : receivers) {
        Fields fields;
        Requests writes;
        for (size_t i = 0; i < 6; ++i) {
            fields.emplace_back(QString("comboBox_CAL60A2T4R_Rx%1_%2").arg(channel).arg(settings[i]), items[i]);
            // The commands go up in steps of two from 70. For i = 5 the double is 10, hex A, so
            // the output is set with 7A, followed by the location, the channel and the code.
            writes.push_back("D1 ED 7" + QString::number(2 * i, 16).toUpper().toStdString() + " 00 0" +
                             std::to_string(channel) + " " + codes[i]);
        }
        log();
        click({QString("pushButton_CAL60A2T4R_Rx%1_Set").arg(channel), fields, writes});
        EXPECT_EQ(log().back(), "Zerv_setCAL60A2T4RRxOutPut() - successful");
        all.insert(all.end(), fields.begin(), fields.end());
    }

    // The byte behind 00 tells the mode, 01 for FMCW and 02 for CW. In CW the typed 77000 is
    // multiplied by 1000 and sent as 77000000 = 0x0496ED40.
    click({"pushButton_CAL60A2T4R_Tx_PLL_Set", {}, {"D1 ED 8B 00 01 00 19 C1 C0"}});
    find<QAbstractButton>("radioButton_CAL60A2T4R_Tx_CW_Mode")->click();
    click({"pushButton_CAL60A2T4R_Tx_PLL_Set",
           {{"spinBox_CAL60A2T4R_Tx_CW_Frequency", "77000"}},
           {"D1 ED 8B 00 02 04 96 ED 40"}});
    const Fields transmitters = {{"comboBox_CAL60A2T4R_Tx_PLL_LoopFilter", "3MHz"},
                                 {"comboBox_CAL60A2T4R_Tx_Power_Tx1", "Disabled"},
                                 {"spinBox_CAL60A2T4R_Tx_PowerStep_Tx1", "255"},
                                 {"comboBox_CAL60A2T4R_Tx_Power_Tx2", "Enabled"},
                                 {"spinBox_CAL60A2T4R_Tx_PowerStep_Tx2", "7"}};
    // All five fields are filled in here, but this button sends just the loop filter. The next two
    // clicks use the values already standing there.
    click({"pushButton_CAL60A2T4R_Tx_LoopFilterBandWidth_Set", transmitters, {"D1 ED 7E 00 03"}});
    // One button makes two calls, first the switch with 01 for enabled and 02 for disabled, then
    // the power step, where 255 is FF.
    click({"pushButton_CAL60A2T4R_Tx1_Set", {}, {"D1 ED 89 00 01 02", "D1 ED 7C 00 01 FF"}});
    click({"pushButton_CAL60A2T4R_Tx2_Set", {}, {"D1 ED 89 00 02 01", "D1 ED 7C 00 02 07"}});
    all.insert(all.end(), transmitters.begin(), transmitters.end());

    // The choosers are moved before reading. One that should come back as Enabled gets the item
    // with index 1, the others get the first. The power steps are left as they are.
    for (const auto& [name, content] : all)
        if (name.startsWith("comboBox")) choose(name, content == "Enabled" ? 1 : 0);
    tick("radioButton_CAL60A2T4R_Tx_FMCW_Mode", true);
    press("pushButton_CAL60A2T4R_Read_All");
    // Four receivers with six settings make 24 reads, and the transmitter part adds the other six.
    EXPECT_EQ(requests().size(), 30u);
    expect(all);
    expect({{"radioButton_CAL60A2T4R_Tx_CW_Mode", "true"}});

    // The data needs two digits, so "0xa" sends nothing although the address is valid. "0x0a" is
    // accepted in the next click, which keeps the address.
    click(
        {"pushButton_CAL60A2T4R_Register_Write_Set",
         {{"lineEdit_CAL60A2T4R_Register_Write_Address", "0x7F"}, {"lineEdit_CAL60A2T4R_Register_Write_Data", "0xa"}}});
    click({"pushButton_CAL60A2T4R_Register_Write_Set",
           {{"lineEdit_CAL60A2T4R_Register_Write_Data", "0x0a"}},
           {"D1 ED 85 7F 0A"}});
    click({"pushButton_CAL60A2T4R_Register_Read_Set",
           {{"lineEdit_CAL60A2T4R_Register_Read_Address", "0x7F"}},
           {"D1 ED 86 7F"},
           {{"lineEdit_CAL60A2T4R_Register_Read_Data", "0x0A"}}});

    // The answers are signed hundredths and are used by the next three clicks in turn: 0x04B5 =
    // 1205 is shown as 12, 0xFED4 = -300 as -3, and 0x1194 = 4500 as 45.
    for (const char* answer : {"D1 04B5", "D1 FED4", "D1 1194"}) // hundredths
        sensor.answerNext(bytes(answer));
    click({"pushButton_CAL60A2T4R_Tx1_PowDet_Read",
           {},
           {"D1 ED 87 01"},
           {{"lineEdit_CAL60A2T4R_Tx_PowerDet_Tx1", "12"}}});
    click({"pushButton_CAL60A2T4R_Tx2_PowDet_Read",
           {},
           {"D1 ED 87 02"},
           {{"lineEdit_CAL60A2T4R_Tx_PowerDet_Tx2", "-3"}}});
    click(
        {"pushButton_CAL60A2T4R_Temperature_Read", {}, {"D1 ED 88"}, {{"lineEdit_CAL60A2T4R_Temperature_Read", "45"}}});
    // 0x28DC is 10460, so 104.6 degrees. Expecting 105 shows that the value is rounded and not cut
    // off.
    sensor.answerNext(bytes("D1 28DC"));
    click({"pushButton_CAL60A2T4R_Temperature_Read",
           {},
           {"D1 ED 88"},
           {{"lineEdit_CAL60A2T4R_Temperature_Read", "105"}}});
    click({"pushButton_CAL60A2T4R_Sensor_Init", {}, {"D1 ED 82 00"}});

    // The first start is answered with an error and colours the button. The second succeeds and
    // has to take the colour away again, or an old failure would seem to last.
    sensor.answerNext({0xFD, 0});
    click({"pushButton_CAL60A2T4R_Tx_Modulation_Start", {}, {"D1 ED 83"}});
    EXPECT_EQ(colour("pushButton_CAL60A2T4R_Tx_Modulation_Start"), "tomato");
    click({"pushButton_CAL60A2T4R_Tx_Modulation_Start", {}, {"D1 ED 83"}});
    EXPECT_EQ(colour("pushButton_CAL60A2T4R_Tx_Modulation_Start"), "");
    click({"pushButton_CAL60A2T4R_Tx_Modulation_Stop", {}, {"D1 ED 84"}});
    expectAllClicked("tab_cal60a2t4r");
}

TEST_F(Transceiver, SaysWhichCodeItDoesNotKnow)
{
    const Fields fields = {{"comboBox_CAL60A2T4R_Tx_PLL_LoopFilter", "2MHz"},
                           {"comboBox_CAL60A2T4R_Rx4_Output", "HPF1"}};
    enter(fields);
    log();
    press("pushButton_CAL60A2T4R_Read_All"); // all codes are zero
    // No item belongs to the code zero, so the choosers keep what they showed.
    expect(fields);
    const Lines lines = log();
    // Of the 30 reads 28 are reported: the 24 of the receivers and four of the transmitter part.
    // The other two are the power steps, for which zero is a proper value.
    EXPECT_EQ(std::count_if(lines.begin(), lines.end(),
                            [](const std::string& line) {
                                return line.find("() - invalid returned value") != std::string::npos;
                            }),
              4 + 4 * 6);
    EXPECT_THAT(lines, testing::IsSupersetOf({"Zerv_getCAL60A2T4RTxPower() - invalid returned value",
                                              "Zerv_getCAL60A2T4RRxOutput() - invalid returned value"}));
}

TEST_F(Transceiver, SetsNoGroupWithAnEmptyChooser)
{
    exchangeSensor();
    // After this read the power steps have a value, so an empty chooser is the one thing left that
    // can hold a group back.
    press("pushButton_CAL60A2T4R_Read_All"); // all codes are zero, and so are the power steps
    requests();
    log();
    // The choosers stand in the order in which the dialog checks them, because the test fills them
    // one after the other and expects the next one in the message.
    const struct
    {
        const char* button;
        std::vector<std::pair<const char*, const char*>> choosers; // with their names in the command log
        size_t writes;
    } groups[] = {{"Rx2_Set",
                   {{"Rx2_TIA_Gain", "TIA Gain"},
                    {"Rx2_VGA1_Gain", "VGA1 Gain"},
                    {"Rx2_VGA2_Gain", "VGA2 Gain"},
                    {"Rx2_HPF1", "HPF1"},
                    {"Rx2_HPF2", "HPF2"},
                    {"Rx2_Output", "RX Output"}},
                   6},
                  {"Tx1_Set", {{"Tx_Power_Tx1", "Tx1 Power"}}, 2},
                  {"Tx2_Set", {{"Tx_Power_Tx2", "Tx2 Power"}}, 2},
                  {"Tx_LoopFilterBandWidth_Set", {{"Tx_PLL_LoopFilter", "Tx LoopFilter"}}, 1}};
    for (const auto& [name, choosers, writes] : groups) {
        const QString button = QString("pushButton_CAL60A2T4R_") + name;
        for (const auto& [chooser, called] : choosers) {
            // Nothing may be sent while a chooser is empty, even if the ones before it are filled.
            // With the TIA gain chosen, the next click on Rx2 complains about the VGA1 gain.
            click({button});
            EXPECT_EQ(log(), Lines{std::string("Invalid ") + called + " combox box input value"});
            choose(QString("comboBox_CAL60A2T4R_") + chooser, 1);
        }
        press(button);
        // Now the group is complete and goes out as a whole, with six calls for a receiver and two
        // for a transmitter.
        EXPECT_EQ(requests().size(), writes) << name;
        log();
    }
}

TEST_F(Transceiver, GetsWholeGroupsWhenItWasSilent)
{
    ASSERT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 100, 500), 0);
    enter({{"comboBox_CAL60A2T4R_Tx_Power_Tx1", "Enabled"}, {"spinBox_CAL60A2T4R_Tx_PowerStep_Tx1", "3"}});
    log();
    sensor.behave(silent());
    press("pushButton_CAL60A2T4R_Tx1_Set");
    // Both calls are tried although the first failed, so the transmitter's switch and power are
    // reported separately.
    EXPECT_EQ(log(), (Lines{"Zerv_setCAL60A2T4RTxEnable() - failed", "Zerv_setCAL60A2T4RTxPower() - failed"}));

    sensor.behave(refusing({0xD2, 0x00, 0x00})); // its fields are forgotten with the first answer
    requests();
    // The questions about the sensor come between the writes, and the choosers are emptied after
    // the first of them. The writes 72 to 7A still carry the chosen codes, so the values have to
    // be collected before the first call is made.
    click({"pushButton_CAL60A2T4R_Rx1_Set",
           {{"comboBox_CAL60A2T4R_Rx1_TIA_Gain", "250 Ohm"},
            {"comboBox_CAL60A2T4R_Rx1_VGA1_Gain", "6 dB"},
            {"comboBox_CAL60A2T4R_Rx1_VGA2_Gain", "9 dB"},
            {"comboBox_CAL60A2T4R_Rx1_HPF1", "166 kHz"},
            {"comboBox_CAL60A2T4R_Rx1_HPF2", "1.5 MHz"},
            {"comboBox_CAL60A2T4R_Rx1_Output", "VGA2"}},
           {"D6 01 04", "D2 00 05", "D1 ED 70 00 01 0F", "D2 00 00", "D1 ED 72 00 01 01", "D1 ED 74 00 01 01",
            "D1 ED 76 00 01 01", "D1 ED 78 00 01 01", "D1 ED 7A 00 01 01"}});
}

TEST_F(Transceiver, Ak5804)
{
    // The command for writing is the one for reading plus one, and it adds the code of the item at
    // the end.
    const struct
    {
        const char* name;
        const char* item;
        const char* read;
        const char* write;
        const char* code;
    } settings[] = {{"HPFa_Gain", "AK5804_HPFa_33dB", "0A", "0B", "0A"},
                    {"HPFb_Gain", "AK5804_HPFb_24dB", "0C", "0D", "04"},
                    {"HPFa_Bypass", "AK5804_BypassON", "12", "13", "01"},
                    {"HPFb_Bypass", "AK5804_BypassOFF", "14", "15", "00"},
                    {"HPFa_Cutoff", "AK5804_Cutoff_566KHz", "0E", "0F", "07"},
                    {"HPFb_Cutoff", "AK5804_Cutoff_71KHz", "10", "11", "01"}};
    // The same round is made for RAM with 00 and for the EEPROM with 01, through different
    // buttons.
    for (const bool eeprom : {false, true}) {
        const std::string location = eeprom ? " 01" : " 00";
        Fields fields;
        Requests reads, writes;
        for (const auto& setting : settings) {
            // The channels are the inner loop: a setting goes to all four channels before the next
            // one begins. That makes 24 requests, and decimation and delay follow as the last two.
            for (const char* channel : {"1", "2", "3", "4"}) {
                const std::string place = location + " 0" + channel;
                fields.emplace_back(QString("comboBox_Channel_%1_%2").arg(channel, setting.name), setting.item);
                reads.push_back(std::string("D1 ED ") + setting.read + place);
                writes.push_back(std::string("D1 ED ") + setting.write + place + " " + setting.code);
            }
        }
        fields.emplace_back("comboBox_Decimation", "AK5804_Decimation_1d64");
        // The decimation has no location and no channel in its requests, so both rounds send the
        // same bytes for it.
        reads.push_back("D1 ED 20");
        writes.push_back("D1 ED 21 05");
        fields.emplace_back("spinBox_Channel_DelayCount", "300");
        reads.push_back("D1 ED 16" + location);
        // The delay has a location but no channel, and 300 goes out as 0x012C.
        writes.push_back("D1 ED 17" + location + " 01 2C");

        // These are contents that differ from the expected ones. They are entered before writing
        // and again before reading, so the second time the fields must be filled from the sensor.
        Fields others;
        for (const auto& [name, content] : fields)
            others.emplace_back(name, name.startsWith("comboBox") ? "n.a." : "1");
        enter(others);
        click({eeprom ? "pushButton_WriteEEPROM" : "pushButton_WriteRAM", fields, writes});
        enter(others);
        click({eeprom ? "pushButton_ReadEEPROM" : "pushButton_ReadRAM", {}, reads, fields});
    }
    expectAllClicked("tab_AK5804");

    // After a failed read there is nothing to write.
    sensor.behave(refusing());
    press("pushButton_ReadRAM");
    // The failed read sets the choosers to "n.a.", so the old settings cannot be taken for those
    // of the chip.
    expect({{"comboBox_Channel_3_HPFb_Gain", "n.a."}, {"comboBox_Decimation", "n.a."}});
    sensor.behave({});
    requests();
    // With "n.a." in the choosers the button sends nothing at all, not even the delay, although
    // the sensor answers again.
    press("pushButton_WriteRAM");
    EXPECT_EQ(requests(), Requests());
}

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
