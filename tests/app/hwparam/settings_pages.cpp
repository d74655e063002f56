// Every button of the settings pages.
#include "pagebuttons.h"

#include <QTabWidget>

namespace {

// Adds a builder for the names on the threshold tab, which carry MIMO in the middle and no
// location for the RAM, unlike those that located builds.
struct Threshold : PageButtons
{
    // Takes the part that button and field have in common: "Interval" gives
    // pushButton_MIMO_Read_Interval and doubleSpinBox_MIMO_Interval. Rows whose names differ from
    // this pattern are spelled out in the table.
    static Row mimo(const char* name, const char* shown, const char* request, const char* value)
    {
        return {
            QString("pushButton_MIMO_Read_") + name, {{QString("doubleSpinBox_MIMO_") + name, shown}}, request, value};
    }
};

TEST_F(Threshold, Page)
{
    // clang-format off
    const std::vector<Row> rows = {
        mimo("ThresholdDistLongRange",           "200",     "08 2C", "C8"),
        mimo("ThresholdDistNearRange",           "7",       "08 2D", "07"),
        {"pushButtonMIMO_Read_ThresholdOffsetV0R0", {{"doubleSpinBox_MIMO_ThresholdOffsetV0R0", "0.3"}}, "08 2E", "00 03"},
        mimo("ThresholdOffsetBinsV0R0",          "4",       "08 2F", "04"),
        mimo("ThresholdStaticAlpha",             "12.3",    "08 20", "00 7B"),
        mimo("ThresholdStaticBeta",              "-0.7",    "08 21", "FF F9"),
        mimo("ThresholdStaticNearRangeMargin",   "-12.3",   "08 22", "FF 85"),
        mimo("ThresholdStaticMainRangeMargin",   "3276.7",  "08 23", "7F FF"),
        mimo("ThresholdStaticLongRangeMargin",   "-3276.8", "08 24", "80 00"),
        mimo("Interval",                         "255",     "08 25", "FF"),
        mimo("ThresholdMovingAlpha",             "99.9",    "08 26", "03 E7"),
        mimo("ThresholdMovingBeta",              "1.1",     "08 27", "00 0B"),
        mimo("ThresholdMovingNearRangeMargin",   "2.2",     "08 28", "00 16"),
        mimo("ThresholdMovingMainRangeMargin",   "3.3",     "08 29", "00 21"),
        mimo("ThresholdMovingLongRangeMargin",   "4.4",     "08 2A", "00 2C"),
        mimo("Interval_Moving",                  "9",       "08 2B", "09"),
        {"pushButton_MIMO_ThresholdMovingDetectionType_RAM_read",         {{"spinBox_MIMO_ThresholdMovingDetectionType_RAM", "99"}},            "08 32", "63"},
        {"pushButton_MIMO_ThresholdMovingAlphaFilterValue_RAM_read",      {{"doubleSpinBox_MIMO_ThresholdMovingAlphaFilterValue_RAM", "1.001"}},     "08 30", "03 E9"},
        {"pushButton_MIMO_ThresholdMovingAlphaFilterV0SideBins_RAM_read", {{"doubleSpinBox_MIMO_ThresholdMovingAlphaFilterV0SideBins_RAM", "0.25"}}, "08 31", "00 FA"},
    };
    // clang-format on
    for (const Row& row : rows)
        clickRow(row);
    // The button for the whole tab is checked against the same table as the single rows.
    clickAll("pushButton_threshold_RAM_read", rows);
    // Has to stay behind the clicks of the test, since it judges the tab by what was clicked until
    // then.
    expectAllClicked("tab_threshold");
}

// A row whose buttons and fields have the location in their names.
PageButtons::Row located(const char* kind, const QString& name, const char* shown, const char* request,
                         const char* value)
{
    // "spinBox" and "interferenceEnable" give the button pushButton_interferenceEnable_RAM_read
    // and the field spinBox_interferenceEnable_RAM. The request holds neither the leading command
    // byte nor the location.
    return {"pushButton_" + name + "_RAM_read", {{QString("%1_%2_RAM").arg(kind, name), shown}}, request, value};
}

TEST_F(PageButtons, Interference)
{
    // The byte C8 appears twice on purpose: the magic index is unsigned and shows 200, the start
    // index is signed and shows -56. Alpha travels in millionths as four bytes, so 0.123457 is
    // 123457 or 00 01 E2 41.
    const std::vector<Row> rows = {
        located("spinBox", "interferenceEnable", "1", "08 90", "01"),
        located("spinBox", "interferenceMagicIndex", "200", "08 91", "C8"),
        located("doubleSpinBox", "interferenceAlpha", "0.123457", "08 92", "00 01 E2 41"),
        located("spinBox", "interferenceOffsetStartIndex", "-56", "08 93", "C8"),
        located("spinBox", "interferenceOffsetStopIndex", "127", "08 94", "7F"),
    };
    for (const Row& row : rows)
        clickRow(row);
    clickAll("pushButton_interference_RAM_read", rows);
    expectAllClicked("tab_interference");
}

// This tab has two groups with a button of their own for reading the whole group, so the rows are
// kept in two tables.
TEST_F(PageButtons, SignalProcessing)
{
    const std::vector<Row> processing = {
        located("checkBox", "signalProcessingAzimutAngleCalibrationEnable", "true", "08 50", "01"),
        located("comboBox", "signalProcessingAzimuthAngleCalculationType", "Compressive Sensing", "08 51", "01"),
        located("checkBox", "signalProcessingRangeCalibrationEnable", "true", "08 52", "01"),
        located("checkBox", "signalProcessingRcsCalibrationEnable", "false", "08 53", "00"),
    };
    // A combo box item stands for a code, such as 02 for Blackman. Two rows end in FF for
    // different reasons: the channel -1 is a signed byte, while 25.5 is 255 tenths in an unsigned
    // one.
    const std::vector<Row> fft = {
        {"pushButton_MIMO_Read_RangeWindow", {{"comboBox_MIMO_RangeWindow", "Blackman"}}, "08 00", "02"},
        {"pushButton_MIMO_Read_DopplerWindow", {{"comboBox_MIMO_DopplerWindow", "Rect"}}, "08 01", "03"},
        {"pushButton_MIMO_Read_EnableWorstChannel", {{"comboBox_MIMO_EnableWorstChannel", "-1"}}, "08 10", "FF"},
        {"pushButton_MIMO_Read_DeltaNoise", {{"doubleSpinBox_MIMO_DeltaNoise", "25.5"}}, "08 11", "FF"},
    };
    for (const std::vector<Row>* rows : {&processing, &fft})
        for (const Row& row : *rows)
            clickRow(row);
    // Each group button gets the table of its own group; a request that belongs to the other group
    // would not match.
    clickAll("pushButton_signalProcessing_RAM_read", processing);
    clickAll("pushButton_fftProcessing_RAM_read", fft);
    expectAllClicked("tab_signalProcessing");
}

TEST_F(PageButtons, Dbf)
{
    // The order matters: the expected requests of the group's write button are built from this
    // table further down, and there 66 comes before 60. The scales differ by row: -5 is sent whole
    // as FF FB, 254.9 in tenths as 2549 or 09 F5, and 0.3 in millionths as 300000 or 00 04 93 E0.
    const std::vector<Row> rows = {
        located("doubleSpinBox", "dbfThresholdCodeOptimizer", "200", "08 66", "C8"),
        located("doubleSpinBox", "dbfThresholdMagicIndex", "-5", "08 60", "FF FB"),
        located("doubleSpinBox", "dbfThresholdRelativeOffset", "12.3", "08 61", "00 7B"),
        located("doubleSpinBox", "dbfThresholdMaxMagnitude", "254.9", "08 62", "09 F5"),
        located("doubleSpinBox", "dbfThresholdMaxMagnitudeDelta", "30", "08 63", "01 2C"),
        located("doubleSpinBox", "dbfThresholdMaxMagnitudeDeltaMoving", "0.7", "08 64", "00 07"),
        located("doubleSpinBox", "dbfThresholdAlphaCurveFitting", "0.3", "08 69", "00 04 93 E0"),
    };
    for (const Row& row : rows)
        clickRow(row);

    // Three parameters are only read.
    for (const std::string location : {"00", "01"}) {
        const QString name = location == "00" ? "RAM" : "EEPROM";
        // Checks one parameter that has no write button. The request comes with a trailing space
        // so that the location can be appended: "D4 08 67 " and "00" give "D4 08 67 00".
        const auto read = [&](const char* parameter, std::string request, const FakeSensor::Bytes& value,
                              const char* shown) {
            // The answer must be queued before the click, because the click is what sends the
            // request.
            sensor.answerNext(value);
            click({QString("pushButton_%1_%2_read").arg(parameter, name),
                   {},
                   {request + location},
                   {{QString("doubleSpinBox_%1_%2").arg(parameter, name), shown}}});
        };
        // The answers repeat the command byte D4 and then hold the value: 7F FF is shown as 32767,
        // 00 7B (123) as 12 and 00 19 (25) as 2.5.
        read("dbfThresholdAzimuthSteps", "D4 08 67 ", {0xD4, 0x7F, 0xFF}, "32767");
        read("dbfThresholdAzimuthFactor", "D4 08 68 ", {0xD4, 0x00, 0x7B}, "12");
        read("dbfThresholdMovingCorrection", "D4 08 65 ", {0xD4, 0x00, 0x19}, "2.5");
    }
    for (const char* location : {"RAM", "EEPROM"}) {
        // The conversion to std::string makes this compare the text; two const char pointers would
        // be compared by address.
        const std::string place = location == std::string("RAM") ? " 00" : " 01";
        Requests all;
        // The ten numbers stand in the order in which the group is read. It is neither the numeric
        // order nor that of the table, and it includes 67, 68 and 65, which are only read.
        for (const char* item : {"66", "67", "60", "61", "62", "68", "63", "64", "65", "69"})
            all.push_back("D4 08 " + (item + place));
        click({QString("pushButton_dbfThreshold_%1_read").arg(location), {}, all});
        // Writing leaves those three out, so seven requests are expected instead of ten. Nothing
        // is entered for this click: the bytes must come from what the fields already hold.
        all.clear();
        for (const Row& row : rows)
            all.push_back("D5 " + row.request + place + " " + row.value);
        click({QString("pushButton_dbfThreshold_%1_write").arg(location), {}, all});
    }
    expectAllClicked("tab_dbf");
}

TEST_F(PageButtons, Clustering)
{
    // Distances go out in tenths (30.1 is 301 or 01 2D), the two counts as single unsigned bytes,
    // so 255 is the largest count that fits.
    const std::vector<Row> time = {
        located("comboBox", "timeClusteringType", "relative Clustering", "08 70", "01"),
        located("doubleSpinBox", "timeClusteringRelativeDistance", "30.1", "08 71", "01 2D"),
        located("doubleSpinBox", "timeClusteringCountUntilReleaseObject", "255", "08 72", "FF"),
        located("doubleSpinBox", "timeClusteringCountUntilHoldObject", "7", "08 73", "07"),
    };
    // Three scales meet in this table: 1.2345 is sent in ten-thousandths as 12345 in four bytes,
    // the velocity 1.001 in thousandths as 03 E9, and the other numbers in tenths.
    const std::vector<Row> target = {
        located("comboBox", "targetClusteringEnable", "On", "08 80", "01"),
        located("comboBox", "targetClusteringStaticTargetEnable", "Off", "08 81", "00"),
        located("doubleSpinBox", "targetClusteringDistinctionMovingStatic", "1.2345", "08 82", "00 00 30 39"),
        located("doubleSpinBox", "targetClusteringRangeDifference", "12.3", "08 83", "00 7B"),
        located("doubleSpinBox", "targetClusteringAngleDifference", "0.3", "08 84", "00 03"),
        located("doubleSpinBox", "targetClusteringRadialDistanceDifference", "4.4", "08 85", "00 2C"),
        located("doubleSpinBox", "targetClusteringVelocityDifference", "1.001", "08 86", "03 E9"),
        located("doubleSpinBox", "targetClusteringStaticRangeDifference", "5.5", "08 87", "00 37"),
        located("doubleSpinBox", "targetClusteringStaticAngleDifference", "6.6", "08 88", "00 42"),
        located("doubleSpinBox", "targetClusteringStaticRadialDistanceDifference", "7.7", "08 89", "00 4D"),
    };
    for (const std::vector<Row>* rows : {&time, &target})
        for (const Row& row : *rows)
            clickRow(row);
    clickAll("pushButton_timeClustering_RAM_read", time);
    clickAll("pushButton_targetClustering_RAM_read", target);
    expectAllClicked("tab_clustering");
}

// Unlike on the other tabs, a row here belongs to one of two zones. The zone shows up at the end
// of the widget names and as an extra byte in the request, 00 for the first and 01 for the second.
TEST_F(PageButtons, StopBar)
{
    std::vector<Row> zones[2];
    for (const int zone : {0, 1}) {
        const QString ending = zone == 0 ? "_Zone1" : "_Zone2";
        const char* place = zone == 0 ? "00" : "01";
        // Completes names that are given without location and zone: "checkBox_sbEnable" becomes
        // checkBox_sbEnable_RAM_Zone1. The zone comes behind the location, and for the button
        // behind "_read" as well.
        const auto row = [&](const char* name, const Fields& shown, const char* request, const char* value) {
            Fields fields;
            for (const auto& [field, content] : shown)
                fields.push_back({field + "_RAM" + ending, content});
            // The fifth value is the zone byte, which rows on the other tabs leave out.
            return Row{QString("pushButton_%1_RAM_read").arg(name) + ending, fields, request, value, place};
        };
        // Range and angle put two fields into one request, the minimum first: 20 and 500 give 00
        // 14 01 F4, while 30.1 and -30.2 give 301 and -302 in tenths, or 01 2D FE D2.
        zones[zone] = {
            row("sbEnable", {{"checkBox_sbEnable", "true"}}, "08 A0", "01"),
            row("sbRange", {{"doubleSpinBox_sbRangeMin", "20"}, {"doubleSpinBox_sbRangeMax", "500"}}, "08 A1",
                "00 14 01 F4"),
            row("sbPhi", {{"doubleSpinBox_sbPhiMin", "30.1"}, {"doubleSpinBox_sbPhiMax", "-30.2"}}, "08 A2",
                "01 2D FE D2"),
            row("sbRDMThld", {{"doubleSpinBox_sbRDMThld", "12.3"}}, "08 A3", "00 7B"),
            row("sbDBFRelOfs", {{"doubleSpinBox_sbDBFRelOfs", "-0.7"}}, "08 A4", "FF F9"),
        };
        for (const Row& aRow : zones[zone])
            clickRow(aRow);
        // The button of a single zone must touch the five rows of that zone and leave the other
        // one alone.
        clickAll("pushButton_sb_RAM_read" + ending, zones[zone]);
    }
    // The button without a zone in its name covers the five rows of the first zone, followed by
    // the five of the second.
    std::vector<Row> both = zones[0];
    both.insert(both.end(), zones[1].begin(), zones[1].end());
    clickAll("pushButton_sb_RAM_read", both);
    expectAllClicked("tab_stopBar");
}

TEST_F(PageButtons, Detection)
{
    // In the order in which they are read and written.
    const struct
    {
        // The type B0 marks a 16 bit number, B1 a 32 bit float in IEEE 754 form with the high byte
        // first: 1.5 is 3F C0 00 00. The number is the last half of the parameter's address, as
        // "01 10".
        const char *field, *shown, *type, *number, *value;
    } parameters[] = {
        {"cb_detectionDopplerDirection_rangeInterpolation", "true", "B0", "01 01", "00 01"},
        {"cb_detectionDopplerDirection_interferenceCanceling", "false", "B0", "01 00", "00 00"},
        {"dsb_detectionDopplerDirection_magicIndex", "127", "B0", "01 20", "00 7F"},
        {"dsb_detectionDopplerDirection_margin", "1.5", "B1", "01 10", "3F C0 00 00"},
        {"dsb_detectionDopplerDirection_median", "5", "B0", "01 30", "00 05"},
        {"dsb_detectionNulldopplerRangeDirection_margin", "2.5", "B1", "01 61", "40 20 00 00"},
        {"dsb_detectionNulldopplerRangeDirection_slidingWindow", "7", "B0", "01 60", "00 07"},
        {"cb_dbf_enableCalibration", "true", "B0", "02 00", "00 01"},
        {"dsb_dbf_codeOptimizer", "9", "B0", "02 10", "00 09"},
        {"dsb_dbf_relativOffset", "0.5", "B1", "02 20", "3F 00 00 00"},
        {"dsb_dbf_alphaCurvefittingValue", "0.25", "B1", "02 21", "3E 80 00 00"},
    };
    for (const std::string location : {"ram", "eeprom"}) {
        // The magic index is shown but not changed here.
        const QString magicIndex = "dsb_detectionDopplerDirection_magicIndex";
        // As the field is disabled, its value cannot be typed in. It is set to 127 through the
        // direct access below, where parameter 0120 is the row "01 20".
        EXPECT_FALSE(find<QWidget>(magicIndex)->isEnabled());
        press(location == "ram" ? "cb_directParameterSetGet_RAM" : "cB_directParameterSetGet_EEPROM");
        enter({{"lineEdit_modul", "0010"}, {"lineEdit_parameter", "0120"}, {"lineEdit_ui16value", "127"}});
        press("pB_writeDirectParameter");
        // Only the location is filled in here. The second placeholder stays open, so that
        // buttons.arg("Read") and buttons.arg("Write") name the two buttons.
        const QString buttons = QString("pB_detectionDopplerDirection_%1%2_allParameters").arg(location.c_str());
        // Reading first gives the disabled field its 127, which the write below then has to send
        // along with the entered values.
        press(buttons.arg("Read"));
        // Drops the requests made so far, so that the next click is compared with its own alone.
        requests();

        Fields fields, others;
        Requests writes, reads;
        for (const auto& [field, shown, type, number, value] : parameters) {
            // For the first row in the RAM this gives " 08 B0 00 00 00 00 10 00 00 01 01": type,
            // location, four bytes for the module 0010 and four for the parameter.
            const std::string place =
                std::string(" 08 ") + type + (location == "ram" ? " 00" : " 01") + " 00 00 00 10 00 00 " + number;
            writes.push_back("D5" + place + " " + value);
            reads.push_back("D4" + place);
            // Placed after the two lists of requests, because the magic index is sent and read
            // like the rest but cannot be entered.
            if (field == magicIndex) continue;
            fields.push_back({field, shown});
            // A number field is set to 3, which no row of the table shows, so the read has to
            // bring back the right value and cannot pass by doing nothing.
            others.push_back({field, shown == std::string("true") ? "false" : "3"});
        }
        click({buttons.arg("Write"), fields, writes, fields});
        // Added only after the write: from here on it is expected on the screen, but still not
        // entered.
        fields.push_back({magicIndex, "127"});
        click({buttons.arg("Read"), others, reads, fields});
    }
    // The loop ended with the EEPROM selected, and the next requests expect the location 00.
    press("cb_directParameterSetGet_RAM");

    // The largest value that fits into 16 bits. One more, 65536, is turned down further below with
    // a message and without a request.
    click({"pB_writeDirectParameter",
           {{"lineEdit_modul", "0010"}, {"lineEdit_parameter", "0221"}, {"lineEdit_ui16value", "65535"}},
           {"D5 08 B0 00 00 00 00 10 00 00 02 21 FF FF"}});
    click({"pB_readDirectParameter", {}, {"D4 08 B0 00 00 00 00 10 00 00 02 21"}, {{"lineEdit_ui16value", "65535"}}});
    click({"pB_writeDirectParameter", {{"lineEdit_ui16value", "65536"}}, {}, {}, {"uint16 Value input is missing"}});
    // Now the request does go out, but the sensor turns it down, which calls for another message
    // than a wrong input does.
    sensor.behave(refusing());
    click({"pB_writeDirectParameter",
           {{"lineEdit_ui16value", "7"}},
           {"D5 08 B0 00 00 00 00 10 00 00 02 21 00 07"},
           {},
           {"Could not set this new ui16 Parameter"}});
    sensor.behave({});
    // RAM and EEPROM exclude each other, so pressing this one must clear the other box. Together
    // with the switch to f32 it changes the start of the requests from B0 00 to B1 01.
    press("cB_directParameterSetGet_EEPROM");
    press("rB_f32value");
    expect({{"cb_directParameterSetGet_RAM", "false"}});
    // A comma is accepted as the decimal separator. The value comes back with a point and three
    // decimals, as 0.250.
    click({"pB_writeDirectParameter",
           {{"lineEdit_f32value", "0,25"}},
           {"D5 08 B1 01 00 00 00 10 00 00 02 21 3E 80 00 00"}});
    click({"pB_readDirectParameter", {}, {"D4 08 B1 01 00 00 00 10 00 00 02 21"}, {{"lineEdit_f32value", "0.250"}}});
    // Three decimals would turn this value into 0.000, so small values must be shown with more of
    // them. As a float it is 39 83 12 6F.
    const Fields small = {{"lineEdit_f32value", "0.00025"}};
    click({"pB_writeDirectParameter", small, {"D5 08 B1 01 00 00 00 10 00 00 02 21 39 83 12 6F"}});
    click({"pB_readDirectParameter", {}, {"D4 08 B1 01 00 00 00 10 00 00 02 21"}, small});
    QCoreApplication::processEvents(); // the field above shows it, too
    // Parameter 0221 is also the last row of the table above, whose field reads it once more from
    // the event loop. That request has to be collected here, or the next click would find one too
    // many.
    EXPECT_EQ(requests(), Requests{"D4 08 B1 01 00 00 00 10 00 00 02 21"});
    // After a refused read the field must be empty: the old value would look like the answer.
    sensor.behave(refusing());
    click({"pB_readDirectParameter",
           {},
           {"D4 08 B1 01 00 00 00 10 00 00 02 21"},
           {{"lineEdit_f32value", ""}},
           {"Could not get this new f32 parameter"}});
    sensor.behave({});
    // Without a parameter there is no address to write to, so nothing may be sent.
    click({"pB_writeDirectParameter", {{"lineEdit_parameter", ""}}, {}, {}, {"Parameter input is missing"}});
    expectAllClicked("tab_detectionDopplerDirection");
}

// The calibration has one amplitude for each index from 0 to 320. It can be written one at a time
// or as a table, while both read buttons fetch the whole table.
TEST_F(PageButtons, Rcs)
{
    for (const QString location : {"RAM", "EEPROM"}) {
        const std::string place = location == "RAM" ? " 00" : " 01";
        const QString table = "textEdit_rcsCalibrationAmplitudeTxRx_" + location;
        // The index 320 is 01 40, and the amplitude goes out in hundredths, so 0.29 is 29 or 00
        // 1D.
        const std::string request = "D7 02 27 00" + place + " 01 40 00 1D";
        const Fields entry = {{"spinBox_rcsCalibrationAmplitudeTxRx_" + location, "320"},
                              {"doubleSpinBox_rcsCalibrationAmplitudeTxRx_" + location, "0.29"}};
        // Neither read nor entered, the table is empty at this point. This click has to come
        // before the next one, which puts an entry into it; the same button then sends that entry
        // and nothing else.
        click({QString("pushButton_rcsCalibration_%1_write").arg(location), {}, {}, {}, {NoValue}});
        click({QString("pushButton_rcsCalibrationAmplitudeTxRx_%1_write").arg(location), entry, {request}});
        click({QString("pushButton_rcsCalibration_%1_write").arg(location), {}, {request}});

        for (const char* button :
             {"pushButton_rcsCalibrationAmplitudeTxRx_%1_read", "pushButton_rcsCalibration_%1_read"}) {
            // This answer serves the first request, which is index 0; FF 6A is -150 hundredths.
            // The later ones are answered from what the sensor holds, which is why the last line
            // below shows the 0.29 written before.
            sensor.answerNext({0xD6, 0xFF, 0x6A}); // -1.5 dB
            press(QString(button).arg(location));
            const Requests reads = requests();
            // Stops the test if the count is wrong, since front and back must not be called on an
            // empty list.
            ASSERT_EQ(reads.size(), 321u);
            EXPECT_EQ(reads.front(), "D6 02 27 00" + place + " 00 00");
            EXPECT_EQ(reads.back(), "D6 02 27 00" + place + " 01 40");
            const QStringList lines = shown(table).split('\n');
            ASSERT_EQ(lines.size(), 321);
            EXPECT_EQ(lines.front().toStdString(), "i=0 amplitude:-1.50");
            EXPECT_EQ(lines.back().toStdString(), "i=320 amplitude:0.29");
        }
        enter({{entry[0].first, "0"}}); // the other location has an index of its own
    }
    expectAllClicked("tab_rcs");
}

TEST_F(PageButtons, Network)
{
    // Names the fields of an address by counting from 1: the first byte of "ipConfig_gateway" goes
    // to spinBox_ipConfig_gatewayByte1. The number comes from the fields collected so far.
    const auto address = [](const QString& name, const std::vector<const char*>& bytes) {
        Fields fields;
        for (const char* byte : bytes)
            fields.push_back({QString("spinBox_%1Byte%2").arg(name).arg(fields.size() + 1), byte});
        return fields;
    };
    // One list for both requests of the write button: three addresses for the first, one address
    // and two ports for the second.
    Fields entered;
    for (const Fields& fields :
         {address("ipConfig_ipAddress", {"192", "168", "0", "10"}),
          address("ipConfig_subnetMask", {"255", "255", "254", "0"}),
          address("ipConfig_gateway", {"192", "168", "0", "1"}),
          address("ipDestination_ipAddress", {"192", "168", "0", "11"}),
          Fields{{"spinBox_ipDestination_targetListPort", "2050"}, {"spinBox_ipDestination_rawDataPort", "4660"}}})
        entered.insert(entered.end(), fields.begin(), fields.end());

    // Nothing is written that was neither read nor entered.
    const std::vector<std::string> notSet = {"Could not set ZervIPConfig: not all fields were read or filled in",
                                             "Could not set ZervIPDestination: not all fields were read or filled in"};
    // A single byte of an address is not enough to send it. There are two messages because the
    // button stands for two requests, and each is refused for itself.
    click({"pushButton_ipConfig_EEPROM_write", {{"spinBox_ipConfig_ipAddressByte4", "7"}}, {}, {}, notSet});

    for (const QString location : {"RAM", "EEPROM"}) {
        const std::string place = location == "RAM" ? " 00" : " 01";
        click({QString("pushButton_ipConfig_%1_write").arg(location),
               entered,
               {"D3 00 29" + place + " C0 A8 00 0A FF FF FE 00 C0 A8 00 01",
                "D3 00 2A" + place + " C0 A8 00 0B 08 02 12 34"}});
        // Single digits and capital letters are accepted. Reading back gives the same address in
        // its full form, with two small digits for each byte.
        click({QString("pushButton_ipConfig_%1_write_MacAddr").arg(location),
               {{"lineEdit_ipConfig_MacAddress", "0:a:AB:cd:0f:10"}},
               {"D7 02 28" + place + " 00 0A AB CD 0F 10"}});
        // The read button covers more than the write button: the two source ports and the MAC
        // address come with it. The ports are not entered in this test, so their values are the
        // sensor's own.
        Fields shown = entered;
        shown.push_back({"spinBox_ipConfig_rawDataPort", "4100"});
        shown.push_back({"spinBox_ipConfig_targetListPort", "2050"});
        shown.push_back({"lineEdit_ipConfig_MacAddress", "00:0a:ab:cd:0f:10"});
        // Two fields are spoiled first, so that the read has to restore them.
        click({QString("pushButton_ipConfig_%1_read").arg(location),
               {{"spinBox_ipConfig_gatewayByte4", "0"}, {"lineEdit_ipConfig_MacAddress", ""}},
               {"D2 00 29" + place, "D2 00 2A" + place, "D2 00 23" + place, "D2 00 25" + place, "D6 02 28" + place},
               shown});
    }
    // In turn: a part too few, a colon at the end, an empty part, a part with three digits, and
    // letters that are not hexadecimal.
    for (const char* text :
         {"00:11:22:33:44", "00:11:22:33:44:55:", "00::22:33:44:55", "00:11:22:33:44:1ff", "zz:0:0:0:0:0"})
        click({"pushButton_ipConfig_RAM_write_MacAddr",
               {{"lineEdit_ipConfig_MacAddress", text}},
               {},
               {},
               {"mac address string invalid. six hex values sperated by ':' required \n e.g. '00:11:22:33:44:55'"}});
    expectAllClicked("tab_ethernet_netSettings");

    // The sensor still answers but refuses. Reading therefore goes on through the five requests
    // with a message for each, and the fields keep what they showed.
    sensor.behave({false, true});
    click({"pushButton_ipConfig_RAM_read",
           {},
           {"D2 00 29 00", "D2 00 2A 00", "D2 00 23 00", "D2 00 25 00", "D6 02 28 00"},
           entered,
           {"Could not get ZervIPConfig", "Could not get ZervIPDestination", "Could not get raw data source port",
            "Could not get target list source port", "Could not get MAC address"}});
    // Writing adds the hint to stop the measurement, which the messages for reading lack.
    press("pushButton_ipConfig_RAM_write");
    EXPECT_EQ(messages.take(), lines({"Could not set ZervIPConfig. Stop Measurement before",
                                      "Could not set ZervIPDestination. Stop Measurement before"}));
}

TEST_F(PageButtons, DoorSensor)
{
    const Fields stages = {{"comboBox_txDriverGain", "High"},
                           {"comboBox_txOutputGain", "15"},
                           {"comboBox_rxHpfFreq", "50kHz"},
                           {"comboBox_rxHpfGain", "18dB"},
                           {"comboBox_rxVgaGain", "20dB"}};
    // The codes of the items above, in the same order: "High" is 03, "15" is 0F and "20dB" is 04.
    const char* values[] = {"03", "0F", "01", "01", "04"};
    Requests writes, reads;
    // Each setting is written to two neighbouring numbers, so i / 2 picks the same value for 0 and
    // 1, then for 2 and 3, up to 8 and 9.
    for (int i = 0; i < 10; ++i)
        writes.push_back("D5 08 B0 00 00 00 00 15 00 00 00 0" + std::to_string(i) + " 00 " + values[i / 2]);
    // Reading asks for the even numbers alone, one of each pair.
    for (int i = 0; i < 10; i += 2)
        reads.push_back("D4 08 B0 00 00 00 00 15 00 00 00 0" + std::to_string(i));
    // After the ten writes the button reads the five values back, so its click expects fifteen
    // requests.
    writes.insert(writes.end(), reads.begin(), reads.end());
    click({"pushButton_bgt24ltr22_ramWrite", stages, writes, stages});
    click({"pushButton_bgt24ltr22_ramRead", {{"comboBox_rxVgaGain", "0dB"}}, reads, stages});
    // Only the request that starts with these bytes is refused, the second of the pair for the HPF
    // gain. The other writes and the reads behind them are still expected, and the message names
    // the one that failed.
    sensor.behave(refusing(bytes("D5 08 B0 00 00 00 00 15 00 00 00 07")));
    click({"pushButton_bgt24ltr22_ramWrite",
           {},
           writes,
           {},
           {"Not written to the RAM:\n\nZERV3417_MMIC_UI16_HPF_GAIN_RX2: refused"}});
    sensor.behave({});
    expectAllClicked("tab_BGT24LTR22");

    click({"pushButton_Zerv3417_startMeasurement", {}, {"D1 00 00"}});
    click({"pushButton_Zerv3417_stopMeasurement", {}, {"D1 00 01"}});
    click({"pushButton_Zerv3417_frequencyRegulationEnable", {}, {"D1 ED 91 01"}});
    click({"pushButton_Zerv3417_frequencyRegulationDisable", {}, {"D1 ED 91 00"}});
    // The standard page has to show the antenna before it is changed elsewhere; the check below
    // then proves that this field follows.
    press("pushButton_Standart_Read_TxAntenna");
    requests();
    click({"pushButton_Zerv3417_setTxAntenna", {{"comboBox_Zerv3417_txAntenna", "Tx 2"}}, {"D1 ED 23 02"}});
    // The other field reads its value again from the event loop. Without this it would still show
    // the old antenna.
    QCoreApplication::processEvents();
    requests();
    expect({{"comboBox_Standart_AntennaSwitch", "Tx 2"}});
    // The last byte is the antenna, so the box changes from "Tx 2" to "Tx 1" on the sensor's word
    // and not on what was set before.
    sensor.answerNext({0xD1, 0x00, 0x00, 0x01});
    click({"pushButton_Zerv3417_getTxAntenna", {}, {"D1 ED 22"}, {{"comboBox_Zerv3417_txAntenna", "Tx 1"}}});
    // The DAC value is a 16 bit number (B0) and the duty cycle a float (B1), both in the module
    // 14.
    const std::string dac = " 08 B0 00 00 00 00 14 00 00 00 00", pwm = " 08 B1 00 00 00 00 14 00 00 00 02";
    click({"pushButton_Zerv3417_setDacValue", {{"doubleSpinBox_Zerv3417_dacValue", "65535"}}, {"D5" + dac + " FF FF"}});
    click({"pushButton_Zerv3417_getDacValue",
           {{"doubleSpinBox_Zerv3417_dacValue", "0"}},
           {"D4" + dac},
           {{"doubleSpinBox_Zerv3417_dacValue", "65535"}}});
    // Setting the duty cycle reads it back at once, hence two requests; setting the DAC value
    // sends one.
    click({"pushButton_Zerv3417_setPwmDutyCycle",
           {{"doubleSpinBox_Zerv3417_pwmDutyCycle", "1.5"}},
           {"D5" + pwm + " 3F C0 00 00", "D4" + pwm}});
    click({"pushButton_getPwmDutyCycle", {}, {"D4" + pwm}, {{"doubleSpinBox_Zerv3417_pwmDutyCycle", "1.5"}}});
    click({"pushButton_Zerv3417_setDeviceMode",
           {{"comboBox_Zerv3417_deviceMode", "Mode DoorOpener"}},
           {"D1 01 36 00 01"}});
    // The earlier click set mode 1, so an answer of 0 shows that the box follows what the sensor
    // reports.
    sensor.answerNext({0xD1, 0x00, 0x00});
    click({"pushButton_Zerv3417_getDeviceMode", {}, {"D1 01 37"}, {{"comboBox_Zerv3417_deviceMode", "Mode Security"}}});
    expectAllClicked("tab_Zerv3417");
}

TEST_F(PageButtons, ErrorBuffer)
{
    // The 133 bytes are the command, 64 entries of two bytes and a count of four bytes, with the
    // high byte first.
    FakeSensor::Bytes answer(133, 0);
    answer[0] = 0xDE;
    // The low byte of entry 0, which makes it 7.
    answer[2] = 7;
    // Entry 63 starts at 1 + 2 * 63 = 127, so this is its high byte and the entry is 256. With the
    // bytes swapped, both entries would come out wrong.
    answer[127] = 1;
    // The low byte of the count. It is larger than the 64 entries, and both are shown as they
    // come.
    answer[132] = 70;
    sensor.answerNext(answer);
    click({"pushButton_errorBuffer_readBuffer", {}, {"DE 00 01"}, {{"label_errorBuffer_nrOfErrors", "70"}}});
    const QStringList lines = shown("plainTextEdit_errorBuffer").split('\n', Qt::SkipEmptyParts);
    ASSERT_EQ(lines.size(), 64);
    EXPECT_EQ(lines.front(), "0: 7");
    EXPECT_EQ(lines.back(), "63: 256");
    // Clearing empties the display and sends nothing.
    click({"pushButton_errorBuffer_clearBuffer",
           {},
           {},
           {{"label_errorBuffer_nrOfErrors", ""}, {"plainTextEdit_errorBuffer", ""}}});
    expectAllClicked("tab_errorBuffer");
}

// ---- What holds for all of them ----

TEST_F(PageButtons, ShowWhatFailed)
{
    const struct
    {
        // The field is set to "entered" before the button is pressed and has to show "after" once
        // the request was refused. What is left depends on the field: some show -1, 0 or n.a.,
        // others keep the entry, and a row without messages reports the failure through the field
        // or not at all.
        const char *button, *field, *entered, *after;
        std::vector<std::string> messages;
    } cases[] = {
        {"pushButton_MIMO_Read_ThresholdStaticAlpha", "doubleSpinBox_MIMO_ThresholdStaticAlpha", "5", "-1", {}},
        {"pushButton_interferenceAlpha_RAM_read", "doubleSpinBox_interferenceAlpha_RAM", "0.5", "0.5", {}},
        {"pushButton_interferenceAlpha_RAM_write", "doubleSpinBox_interferenceAlpha_RAM", "0.5", "0", {}},
        {"pushButton_MIMO_Read_RangeWindow", "comboBox_MIMO_RangeWindow", "Rect", "n.a.", {}},
        {"pushButton_MIMO_Write_RangeWindow_EEPROM", "comboBox_MIMO_RangeWindow_EEPROM", "Rect", "n.a.", {}},
        {"pushButton_MIMO_Read_EnableWorstChannel",
         "comboBox_MIMO_EnableWorstChannel",
         "3",
         "-1",
         {"Reading worst channel failed."}},
        {"pushButton_MIMO_Write_EnableWorstChannel",
         "comboBox_MIMO_EnableWorstChannel",
         "3",
         "3",
         {"setting worst channel failed"}},
        {"pushButton_signalProcessingAzimutAngleCalibrationEnable_RAM_read",
         "checkBox_signalProcessingAzimutAngleCalibrationEnable_RAM",
         "true",
         "true",
         {"Zerv_getProcessingAzimuthAngleCalibrationEnable failed. Stop Measurement before!"}},
        {"pushButton_signalProcessingAzimutAngleCalibrationEnable_RAM_write",
         "checkBox_signalProcessingAzimutAngleCalibrationEnable_RAM",
         "true",
         "true",
         {"setting enable Calibration failed. Stop Measurement before!"}},
        {"pushButton_signalProcessingAzimutAngleCalibrationEnable_EEPROM_write",
         "checkBox_signalProcessingAzimutAngleCalibrationEnable_EEPROM",
         "true",
         "true",
         {"setting enable Calibration failed"}},
        {"pushButton_signalProcessingRcsCalibrationEnable_EEPROM_write",
         "checkBox_signalProcessingRcsCalibrationEnable_EEPROM",
         "true",
         "true",
         {"Zerv_setProcessingRcsCalibrationEnable failed. Stop Measurement before!"}},
        {"pushButton_dbfThresholdMagicIndex_RAM_write", "doubleSpinBox_dbfThresholdMagicIndex_RAM", "7", "-1", {}},
        {"pushButton_dbfThresholdCodeOptimizer_RAM_read",
         "doubleSpinBox_dbfThresholdCodeOptimizer_RAM",
         "7",
         "7",
         {"Could not read dbfThresholdCodeOptimizer"}},
        {"pushButton_dbfThresholdAlphaCurveFitting_RAM_read",
         "doubleSpinBox_dbfThresholdAlphaCurveFitting_RAM",
         "0.7",
         "0.7",
         {"Could not read dbfThresholAlphaCurveFitting"}},
        {"pushButton_dbfThresholdAlphaCurveFitting_RAM_write",
         "doubleSpinBox_dbfThresholdAlphaCurveFitting_RAM",
         "0.7",
         "0.7",
         {"Could not set dbfThresholdAlphaCurveFitting"}},
        {"pushButton_targetClusteringEnable_RAM_write",
         "comboBox_targetClusteringEnable_RAM",
         "On",
         "n.a.",
         {"Setting TargetClusteringEnable-TRUE failed."}},
        {"pushButton_targetClusteringStaticTargetEnable_EEPROM_write",
         "comboBox_targetClusteringStaticTargetEnable_EEPROM",
         "Off",
         "n.a.",
         {"Setting TargetClusteringStaticTargetsEnable-FALSE failed."}},
        {"pushButton_timeClusteringType_RAM_write", "comboBox_timeClusteringType_RAM", "Off", "n.a.", {}},
        {"pushButton_sbRange_RAM_read_Zone1",
         "doubleSpinBox_sbRangeMax_RAM_Zone1",
         "20",
         "20",
         {"Could not read Stop Bar Range from RAM."}},
        {"pushButton_sbRDMThld_EEPROM_write_Zone2",
         "doubleSpinBox_sbRDMThld_EEPROM_Zone2",
         "20",
         "20",
         {"Could not write RDM threshold to EEPROM."}},
        {"pushButton_bgt24ltr22_ramRead",
         "comboBox_rxVgaGain",
         "5dB",
         "5dB",
         {"Could not read ZERV3417_MMIC_UI16_DRV_GAIN_CTRL_TX1", "Could not read ZERV3417_MMIC_UI16_MPA_POWER_TX1",
          "Could not read ZERV3417_MMIC_UI16_HPF_FREQ_RX1", "Could not read ZERV3417_MMIC_UI16_HPF_GAIN_RX1",
          "Could not read ZERV3417_MMIC_UI16_ABB_GAIN_RX1"}},
    };
    // The sensor answers but refuses, so the cases below do not wait for a silent one.
    sensor.behave({false, true});
    for (const auto& [button, field, entered, after, texts] : cases) {
        enter({{field, entered}});
        // Entering a value may leave messages behind; they must not count for the button.
        messages.take();
        press(button);
        // One request for each message, which makes five for the button that reads five settings,
        // and one where no message is expected.
        EXPECT_EQ(requests().size(), std::max<size_t>(texts.size(), 1)) << button;
        EXPECT_EQ(messages.take(), lines(texts)) << button;
        expect({{field, after}});
    }

    // A second try writes the same.
    const QString box = "cb_dbf_enableCalibration", button = "pB_detectionDopplerDirection_ramWrite_allParameters";
    // The refused value must remain marked as entered, or the second round would have nothing to
    // send. The other fields on the tab were neither read nor entered, so one request is expected
    // in each round.
    enter({{box, "true"}});
    for (int round = 0; round < 2; ++round) {
        press(button);
        EXPECT_EQ(requests(), Requests{"D5 08 B0 00 00 00 00 10 00 00 02 00 00 01"});
        EXPECT_THAT(messages.take(), testing::HasSubstr("\nMIMO_PARAMETER_UI16_DBF_ENABLE_CALIBRATION: refused\n"));
    }

    // A silent sensor is not asked for each row. What was entered is still there.
    const Fields entered = {{"doubleSpinBox_MIMO_ThresholdStaticBeta", "5"},
                            {"spinBox_interferenceMagicIndex_RAM", "7"}};
    // The first row of the interference tab gives its button something to send. When that fails,
    // the rows behind it must keep what was entered, such as the 7 for the magic index.
    enter({{"spinBox_interferenceEnable_RAM", "1"}});
    enter(entered);
    // From here on the sensor does not answer at all, in contrast to the refusals above.
    sensor.behave({true});
    press("pushButton_interference_RAM_write");
    expect(entered);
    const struct
    {
        const char* button;
        std::vector<std::string> messages;
    } pages[] = {
        {"pushButton_threshold_RAM_read", {}},
        {"pushButton_sb_EEPROM_read",
         {"Could not read Stop Bar enable from EEPROM.", "Could not read Stop Bar Range from EEPROM."}},
        {"pushButton_ipConfig_RAM_read", {"Could not get ZervIPConfig", "Could not get ZervIPDestination"}},
        {"pushButton_rcsCalibration_RAM_read",
         {"Zerv_getRcsCalibrationAmplitudeTransmitReceive failed. Stop Measurement before!"}},
    };
    // At most four requests may go out although these buttons stand for many more, 321 for the
    // calibration table alone. The messages likewise stop after the first one or two failures.
    for (const auto& page : pages) {
        messages.take();
        requests();
        press(page.button);
        EXPECT_LE(requests().size(), 4u) << page.button;
        EXPECT_EQ(messages.take(), lines(page.messages));
    }
    // The threshold tab gave up early, yet this field further down must not keep its 5: it shows
    // the same -1 as a field whose own read failed.
    expect({{entered[0].first, "-1"}});
}

TEST_F(PageButtons, SendNothingThatIsNoValue)
{
    // A case without further lists expects no request and no message. The numbers lie just or well
    // outside what the bytes can hold: 3276.8 is 32768 tenths where 32767 is the limit, 200
    // exceeds a signed byte, 66 is 66000 thousandths for two bytes, and 300 exceeds an unsigned
    // byte.
    const Click cases[] = {
        {"pushButton_MIMO_Write_ThresholdStaticAlpha", {{"doubleSpinBox_MIMO_ThresholdStaticAlpha", "3276.8"}}},
        {"pushButton_interferenceOffsetStartIndex_RAM_write", {{"spinBox_interferenceOffsetStartIndex_RAM", "200"}}},
        {"pushButton_targetClusteringVelocityDifference_RAM_write",
         {{"doubleSpinBox_targetClusteringVelocityDifference_RAM", "66"}}},
        {"pushButton_dbfThresholdCodeOptimizer_RAM_write",
         {{"doubleSpinBox_dbfThresholdCodeOptimizer_RAM", "300"}},
         {},
         {},
         {"Could not set dbfThresholdCodeOptimizer"}},
        {"pushButton_MIMO_Write_RangeWindow", {{"comboBox_MIMO_RangeWindow", "n.a."}}, {}, {}, {NoValue}},
        {"pushButton_targetClusteringEnable_RAM_write",
         {{"comboBox_targetClusteringEnable_RAM", "n.a."}},
         {},
         {},
         {"cannot set TargetClusteringEnable to n.a. chose On or Off."}},
    };
    for (const Click& aCase : cases)
        click(aCase);

    // Neither is what a failed read left, until the user types it.
    sensor.answerNext({0xFD, 0x00});
    // The refused read leaves -1 in the field, which is also a valid level.
    press("pushButton_MIMO_Read_ThresholdStaticBeta");
    requests();
    click({"pushButton_MIMO_Write_ThresholdStaticBeta", {}, {}, {}, {NoValue}});
    // Typing the same -1 makes it a value: -10 tenths, or FF F6.
    click({"pushButton_MIMO_Write_ThresholdStaticBeta",
           {{"doubleSpinBox_MIMO_ThresholdStaticBeta", "-1"}},
           {"D5 08 21 00 FF F6"}});

    // Nor is an item that does not stand for the sensor's value.
    sensor.answerNext({0xD4, 9});
    // The answer 9 matches no item of the box, so writing must not send some other channel in its
    // place.
    press("pushButton_MIMO_Read_EnableWorstChannel");
    requests();
    click({"pushButton_MIMO_Write_EnableWorstChannel", {}, {}, {}, {NoValue}});
}

TEST_F(PageButtons, SendTheEndOfTheRangeOnlyOnceItIsTyped)
{
    const QString field = "doubleSpinBox_MIMO_ThresholdMovingAlpha_EEPROM"; // ends at 100 dB
    // 05 DC is 1500 tenths, or 150 dB. The field can show no more than its end, 100.
    sensor.answerNext({0xD4, 0x05, 0xDC});
    click({"pushButton_MIMO_Read_ThresholdMovingAlpha_EEPROM", {}, {"D4 08 26 01"}, {{field, "100"}}});
    // Written back untouched, the sensor's own 05 DC must go out and not the 100 on the screen.
    // Once 100 is typed, it is sent as 1000 or 03 E8.
    click({"pushButton_MIMO_Write_ThresholdMovingAlpha_EEPROM", {}, {"D5 08 26 01 05 DC"}});
    click({"pushButton_MIMO_Write_ThresholdMovingAlpha_EEPROM", {{field, "100"}}, {"D5 08 26 01 03 E8"}});
}

TEST_F(PageButtons, ForAllRowsWriteOnlyWhatWasReadOrEntered)
{
    const QString read = "pushButton_interference_EEPROM_read", write = "pushButton_interference_EEPROM_write";
    // Presses the write button and returns what went out because of it.
    const auto written = [&] {
        press(write);
        return requests();
    };
    // Right after the start the fields show something, but it is neither read nor entered, so none
    // of it may reach the EEPROM. The log still tells that the rows failed.
    EXPECT_EQ(written(), Requests());
    EXPECT_NE(shown("plainTextEdit_commandLog").indexOf("Zerv_setInterferenceAlpha() - failed"), -1);

    enter({{"spinBox_interferenceEnable_EEPROM", "0"}});
    // One entered row is sent; the four others stay out.
    EXPECT_EQ(written(), Requests{"D5 08 90 01 00"});
    press(read);
    EXPECT_EQ(requests().size(), 5u);
    // Once read, the five rows count as known and are written without being typed.
    EXPECT_EQ(written().size(), 5u);
}

TEST_F(PageButtons, WaitForTheSensorToStoreACalibration)
{
    // The delay is longer than a second, so a write that gave up sooner would leave a message. The
    // four buttons cover the three calibration switches and an amplitude, in both locations.
    FakeSensor::Manners slow;
    slow.delay = std::chrono::milliseconds(1200);
    sensor.behave(slow);
    enter({{"checkBox_signalProcessingAzimutAngleCalibrationEnable_RAM", "true"},
           {"checkBox_signalProcessingRangeCalibrationEnable_EEPROM", "true"},
           {"checkBox_signalProcessingRcsCalibrationEnable_RAM", "true"},
           {"doubleSpinBox_rcsCalibrationAmplitudeTxRx_RAM", "1"}});
    for (const char* button : {"pushButton_signalProcessingAzimutAngleCalibrationEnable_RAM_write",
                               "pushButton_signalProcessingRangeCalibrationEnable_EEPROM_write",
                               "pushButton_signalProcessingRcsCalibrationEnable_RAM_write",
                               "pushButton_rcsCalibrationAmplitudeTxRx_RAM_write"})
        press(button);
    // Looked at once after the four writes; a timeout in one of them would show here.
    EXPECT_EQ(messages.take(), "");
}

TEST_F(PageButtons, AskTheSensorOnlyForWhatTheDoorSensorShows)
{
    // Chooses a product in the box and returns what the dialog asks the sensor because of it.
    const auto show = [this](const char* product) {
        enter({{"comboBox_ShowProductHwParamterDialog", product}});
        return requests();
    };
    // These products need no values at once, so switching to them must stay silent.
    for (const char* product : {"Show All Tabs", "Zerv-3423", "Zerv-3436", "Zerv-3548"})
        EXPECT_EQ(show(product), Requests()) << product;
    // The five even numbers are the amplifier stages, as on their own read button. The antenna,
    // the DAC value and the duty cycle follow, in this order.
    const std::string chip = "D4 08 B0 00 00 00 00 15 00 00 00 0";
    EXPECT_EQ(show("Zerv-3417"),
              (Requests{chip + "0", chip + "2", chip + "4", chip + "6", chip + "8", "D1 ED 22",
                        "D4 08 B0 00 00 00 00 14 00 00 00 00", "D4 08 B1 00 00 00 00 14 00 00 00 02"}));
}

// ---- Each model ----

struct ShortRangeMimo : PageButtons
{
    ShortRangeMimo() : PageButtons(3423) {}
};

TEST_F(ShortRangeMimo, HasTheAzimuthCalibrationInAnotherPlace)
{
    const QString box = "checkBox_signalProcessingAzimutAngleCalibrationEnable_EEPROM";
    const QString button = "pushButton_signalProcessingAzimutAngleCalibrationEnable_EEPROM_";
    // Elsewhere this box uses the number 08 50. Here it is parameter 0200 of the module 0010, the
    // same one that cb_dbf_enableCalibration shows.
    click({button + "write", {{box, "true"}}, {"D5 08 B0 01 00 00 00 10 00 00 02 00 00 01"}});
    // The value is 256, whose low byte is 0: looking at that byte alone would show the box as off.
    sensor.answerNext({0xD4, 0x01, 0x00}); // anything but 0 is on, and is written as 1
    click({button + "read", {{box, "false"}}, {"D4 08 B0 01 00 00 00 10 00 00 02 00"}, {{box, "true"}}});
    click({button + "write", {}, {"D5 08 B0 01 00 00 00 10 00 00 02 00 00 01"}});
}

TEST_F(ShortRangeMimo, ShowsASettingInTwoPlacesAsItIs)
{
    const QString box = "cb_dbf_enableCalibration", margin = "dsb_detectionDopplerDirection_margin";
    const QString other = "checkBox_signalProcessingAzimutAngleCalibrationEnable_RAM";
    const QString write = "pushButton_signalProcessingAzimutAngleCalibrationEnable_RAM_write";
    // The tab must have been read once, so that its fields have a value that can go out of date.
    press("pB_detectionDopplerDirection_ramRead_allParameters");
    expect({{box, "false"}});
    // The 9 is typed but not written. It has to survive when the neighbouring box is read again.
    enter({{"dsb_dbf_codeOptimizer", "9"}, {other, "true"}});
    press(write);
    requests();
    QCoreApplication::processEvents();
    // Just the changed parameter may be asked for, since reading the whole tab would overwrite the
    // 9.
    EXPECT_EQ(requests(), Requests{"D4 08 B0 00 00 00 00 10 00 00 02 00"}); // and nothing else
    expect({{box, "true"}, {"dsb_dbf_codeOptimizer", "9"}});

    // Its answer comes too late.
    enter({{other, "false"}});
    // The answer to the write is delayed, so the button cannot tell whether the value was stored.
    // The other box must be read again even then, and it shows the new value.
    sensor.behave(late({0xD5}));
    press(write);
    QCoreApplication::processEvents();
    expect({{box, "false"}});
    sensor.behave({});

    // The third way to change a setting: parameter 0110 written directly is the margin, and its
    // field must follow as well.
    enter({{"lineEdit_modul", "0010"}, {"lineEdit_parameter", "0110"}});
    press("rB_f32value");
    enter({{"lineEdit_f32value", "2.5"}});
    press("pB_writeDirectParameter");
    QCoreApplication::processEvents();
    expect({{margin, "2.5"}});
}

TEST_F(PageButtons, ReadTheRamAgainOnceTheEepromWasWritten)
{
    const QString ram = "spinBox_interferenceMagicIndex_RAM", eeprom = "spinBox_interferenceMagicIndex_EEPROM";
    // Gives the RAM field a known value first; the write to the EEPROM then makes it out of date.
    press("pushButton_interference_RAM_read");
    enter({{eeprom, "7"}});
    press("pushButton_interferenceMagicIndex_EEPROM_write");
    QCoreApplication::processEvents();
    // Writing the EEPROM changes the value in the RAM, too, so the field has to show the 7 without
    // a click on its own button.
    expect({{ram, "7"}});

    // What the user has typed is still to be written.
    enter({{ram, "8"}, {eeprom, "9"}});
    // The sensor's RAM now holds 9, but the typed 8 was not sent yet and must not be lost to the
    // reading that follows.
    press("pushButton_interferenceMagicIndex_EEPROM_write");
    QCoreApplication::processEvents();
    expect({{ram, "8"}});
}

// Runs the test below once for each model number in the list at the end.
struct Models : PageButtons, testing::WithParamInterface<int>
{
    Models() : PageButtons(GetParam()) {}

    // Looks through the tabs instead of asking the page whether it is visible: a page behind
    // another tab is hidden although the model has it, and a page taken out of the tab widget
    // still exists and can be found.
    bool isShown(const QString& page)
    {
        const auto* tabs = find<QTabWidget>("tabWidget");
        for (int i = 0; i < tabs->count(); ++i)
            if (tabs->widget(i)->isAncestorOf(find<QWidget>(page))) return true;
        return false;
    }
};

TEST_P(Models, KeepInTheEepromWhatEachPageWrites)
{
    const struct
    {
        // "first" is written and must come back after a new connection. "second" is typed
        // afterwards to cover it up, so that the final read has to restore it.
        const char *page, *button, *field, *first, *second;
    } pages[] = {
        {"tab_interference", "pushButton_interference_EEPROM_%1", "doubleSpinBox_interferenceAlpha_EEPROM", "0.25",
         "0"},
        {"tab_threshold", "pushButton_threshold_EEPROM_%1", "doubleSpinBox_MIMO_ThresholdStaticAlpha_EEPROM", "-7.3",
         "0"},
        {"tab_signalProcessing", "pushButton_signalProcessing_EEPROM_%1",
         "checkBox_signalProcessingAzimutAngleCalibrationEnable_EEPROM", "false", "true"},
        {"tab_signalProcessing", "pushButton_fftProcessing_EEPROM_%1", "comboBox_MIMO_DopplerWindow_EEPROM", "Blackman",
         "Rect"},
        {"tab_dbf", "pushButton_dbfThreshold_EEPROM_%1", "doubleSpinBox_dbfThresholdMaxMagnitude_EEPROM", "12.3", "0"},
        {"tab_clustering", "pushButton_timeClustering_EEPROM_%1", "comboBox_timeClusteringType_EEPROM",
         "relative Clustering", "Off"},
        {"tab_clustering", "pushButton_targetClustering_EEPROM_%1",
         "doubleSpinBox_targetClusteringRangeDifference_EEPROM", "4.5", "0"},
        {"tab_rcs", "pushButton_rcsCalibration_EEPROM_%1", "doubleSpinBox_rcsCalibrationAmplitudeTxRx_EEPROM", "3.25",
         "3.25"},
        {"tab_stopBar", "pushButton_sb_EEPROM_%1", "doubleSpinBox_sbPhiMin_EEPROM_Zone2", "-30.5", "0"},
        {"tab_ethernet_netSettings", "pushButton_ipConfig_EEPROM_%1", "spinBox_ipConfig_gatewayByte4", "77", "0"},
        {"tab_detectionDopplerDirection", "pB_detectionDopplerDirection_eeprom%1_allParameters",
         "dsb_detectionDopplerDirection_margin", "8.5", "0"},
    };
    // The pattern decides the spelling: where the action comes last it is in small letters, as in
    // "_EEPROM_read"; in the middle it keeps its capital, as in "eepromRead_allParameters".
    const auto button = [](const auto& page, const char* action) {
        const QString pattern = page.button;
        return pattern.arg(pattern.endsWith("%1") ? QString(action).toLower() : action);
    };
    for (const auto& page : pages) {
        if (!isShown(page.page)) continue;
        // Rows that were neither read nor entered are not written and leave a message, so the page
        // is read before its one field is changed.
        press(button(page, "Read"));
        enter({{page.field, page.first}});
        press(button(page, "Write"));
        enter({{page.field, page.second}});
    }
    // A new connection between writing and reading, so the values must come from the sensor and
    // not from what the dialog remembers.
    dialog.disconnectSensor();
    ASSERT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 100, 5000), 0);
    for (const auto& page : pages) {
        if (!isShown(page.page)) continue;
        press(button(page, "Read"));
        expect({{page.field, page.first}});
    }
    // The row for this tab has the same text twice, because its field is an input that reading
    // does not change. The proof is the first line of the table, which must be there exactly on
    // the models that have the tab.
    const bool isRead = shown("textEdit_rcsCalibrationAmplitudeTxRx_EEPROM").startsWith("i=0 amplitude:3.25\n");
    EXPECT_EQ(isRead, isShown("tab_rcs"));
    // Covers the whole run: no read, write or connection on the shown pages may have left a
    // message.
    EXPECT_EQ(messages.take(), "");
}

// Names each run by its model number, so a failure tells which model it was.
INSTANTIATE_TEST_SUITE_P(, Models, testing::Values(3417, 3422, 3423, 3436, 3437, 3548, 3659, 4281, 8893),
                         [](const auto& model) { return std::to_string(model.param); });

} // namespace

int main(int count, char** arguments) { return runWindowTests(count, arguments); }
