// Whole parameter sets, read from a sensor made of software and written to it.
#include "fakesensor.h"
#include "hwparam/hardwareparameterdialog.h"
#include "paramsets/parametertable.h"
#include "paramsets/sensortransfer.h"
#include "windows.h"

#include <map>
#include <set>
#include <stdexcept>
#include <string_view>

using Requests = std::vector<std::string>;
using testing::ElementsAreArray;
using testing::UnorderedElementsAreArray;

namespace {

// One row ties a field's value to the bytes that must carry it. Numbers go out as scaled integers
// or, behind B1, as 32-bit floats: -7.3 in tenths is -73, hence FFB7, while 12.5 as a float is
// 41480000.
struct Written
{
    const char* group;
    const char* name;
    double value;
    // Empty where the value shares the request of the next row. Zone1_minRange 5 has no bytes of
    // its own but stands in A1 01 00 0005 012C, beside the maximum of 300.
    const char* request; // behind D5 08
};

// In the order in which they are written.
// clang-format off
const Written everything[] = {
    {"interference", "icEnable",                            1,        "90 01 01"},
    {"interference", "icMagicIndex",                        200,      "91 01 C8"},
    {"interference", "icAlpha",                             0.000005, "92 01 00000005"},
    {"interference", "icOffsetStartIndex",                  -3,       "93 01 FD"},
    {"interference", "icOffsetEndIndex",                    4,        "94 01 04"},
    {"processing",   "spAzimuthAngleCalibrationEnable",     1,        "50 01 01"},
    {"calculation",  "spAzimuthAngleCalculationType",       2,        "51 01 02"},
    {"processing",   "spRangeCalibrationEnable",            3,        "52 01 03"},
    {"processing",   "spRcsCalibrationEnable",              0,        "53 01 00"},
    {"processing",   "faWindowRange",                       5,        "00 01 05"},
    {"processing",   "faWindowDoppler",                     6,        "01 01 06"},
    {"processing",   "faWorstChannel",                      -1,       "10 01 FF"},
    {"processing",   "faDeltaNoise",                        25.5,     "11 01 FF"},
    {"thresholds",   "thldMovingAlpha",                     -7.3,     "26 01 FFB7"},
    {"thresholds",   "thldMovingBeta",                      3276.7,   "27 01 7FFF"},
    {"thresholds",   "thldMovingNearRangeMargin",           0.3,      "28 01 0003"},
    {"thresholds",   "thldMovingMainRangeMargin",           0.4,      "29 01 0004"},
    {"thresholds",   "thldMovingLongRangeMargin",           0.5,      "2A 01 0005"},
    {"thresholds",   "thldMovingInterval",                  6,        "2B 01 06"},
    {"thresholds",   "thldStaticAlpha",                     0.7,      "20 01 0007"},
    {"thresholds",   "thldStaticBeta",                      0.8,      "21 01 0008"},
    {"thresholds",   "thldStaticNearRangeMargin",           0.9,      "22 01 0009"},
    {"thresholds",   "thldStaticMainRangeMargin",           1.0,      "23 01 000A"},
    {"thresholds",   "thldStaticLongRangeMargin",           1.1,      "24 01 000B"},
    {"thresholds",   "thldStaticInterval",                  12,       "25 01 0C"},
    {"thresholds",   "thldDistanceLongRange",               13,       "2C 01 0D"},
    {"thresholds",   "thldDistanceNearRange",               14,       "2D 01 0E"},
    {"thresholds",   "thldOffsetV0R0",                      1.5,      "2E 01 000F"},
    {"thresholds",   "thldNumberOfOffsetV0R0",              16,       "2F 01 10"},
    {"thresholds",   "thldMovingAlphaFilterValue",          0.017,    "30 01 0011"},
    {"thresholds",   "thldMovingAlphaFilterV0SideBins",     0.018,    "31 01 0012"},
    {"thresholds",   "thldMovingDetectionFilterType",       19,       "32 01 13"},
    {"beam forming", "dbfThldCodeOptimizer",                254,      "66 01 FE"},
    {"beam forming", "dbfThldMagicIndex",                   -2,       "60 01 FFFE"},
    {"beam forming", "dbfThldRelativeOffset",               -6.1,     "61 01 FFC3"},
    {"beam forming", "dbfThldMaxMagnitudeDelta",            0.3,      "63 01 0003"},
    {"beam forming", "dbfThldMaxMagnitudeDeltaMoving",      0.4,      "64 01 0004"},
    {"beam forming", "dbfThldAlphaCurveFitting",            0.123456, "69 01 0001E240"},
    {"time",         "ticType",                             1,        "70 01 01"},
    {"time",         "ticRelativeDistance",                 -0.002,   "71 01 FFFE"},
    {"time",         "ticCountUntilReleaseObject",          3,        "72 01 03"},
    {"time",         "ticCountUntilHoldObject",             255,      "73 01 FF"},
    {"targets",      "tacEnable",                           1,        "80 01 01"},
    {"targets",      "tacStaticTargetsEnable",              0,        "81 01 00"},
    {"targets",      "tacDistinctionMovingStatic",          0.0003,   "82 01 00000003"},
    {"targets",      "tacRangeDifference",                  6553.5,   "83 01 FFFF"},
    {"targets",      "tacAngleDifference",                  0.4,      "84 01 0004"},
    {"targets",      "tacRadialDistanceDifference",         0.5,      "85 01 0005"},
    {"targets",      "tacVelocityDifference",               0.006,    "86 01 0006"},
    {"targets",      "tacStaticRangeDifference",            0.7,      "87 01 0007"},
    {"targets",      "tacStaticAngleDifference",            0.8,      "88 01 0008"},
    {"targets",      "tacStaticRadialDistanceDifference",   0.9,      "89 01 0009"},
    {"stop bar",     "Zone1_enable",                        1,        "A0 01 00 01"},
    {"stop bar",     "Zone1_minRange",                      5,        ""},
    {"stop bar",     "Zone1_maxRange",                      300,      "A1 01 00 0005 012C"},
    {"stop bar",     "Zone1_minAngle",                      -12.5,    ""},
    {"stop bar",     "Zone1_maxAngle",                      30,       "A2 01 00 FF83 012C"},
    {"stop bar",     "Zone1_RDMThreshold",                  1.5,      "A3 01 00 000F"},
    {"stop bar",     "Zone1_DBFRelativeOffset",             -1.5,     "A4 01 00 FFF1"},
    {"stop bar",     "Zone2_enable",                        0,        "A0 01 01 00"},
    {"stop bar",     "Zone2_minRange",                      6,        ""},
    {"stop bar",     "Zone2_maxRange",                      7,        "A1 01 01 0006 0007"},
    {"stop bar",     "Zone2_minAngle",                      8,        ""},
    {"stop bar",     "Zone2_maxAngle",                      9,        "A2 01 01 0050 005A"},
    {"stop bar",     "Zone2_RDMThreshold",                  10,       "A3 01 01 0064"},
    {"stop bar",     "Zone2_DBFRelativeOffset",             11,       "A4 01 01 006E"},
    {"MIMO",         "dicEnable",                           1,        "B0 01 00000010 00000100 0001"},
    {"MIMO",         "driEnable",                           0,        "B0 01 00000010 00000101 0000"},
    {"MIMO",         "dddMargin",                           12.5,     "B1 01 00000010 00000110 41480000"},
    {"MIMO",         "dddMagicIndex",                       65534,    "B0 01 00000010 00000120 FFFE"},
    {"MIMO",         "dddMedian",                           7,        "B0 01 00000010 00000130 0007"},
    {"MIMO",         "dndrdSlidingWindow",                  8,        "B0 01 00000010 00000160 0008"},
    {"MIMO",         "dndrdMargin",                         -4,       "B1 01 00000010 00000161 C0800000"},
    {"MIMO",         "b_mimo_parameter_dbf_enable_calibration",         1,    "B0 01 00000010 00000200 0001"},
    {"MIMO",         "ui16_mimo_parameter_dbf_code_optimizer",          9,    "B0 01 00000010 00000210 0009"},
    {"MIMO",         "f32_mimo_parameter_dbf_relative_offset_db10",     2.25, "B1 01 00000010 00000220 40100000"},
    {"MIMO",         "f32_mimo_parameter_dbf_alpha_value_curvefitting", 0.5,  "B1 01 00000010 00000221 3F000000"},
};

// What is asked for, behind D4 08.
const std::map<std::string, std::vector<const char*>> reading = {
    {"interference", {"90 01", "91 01", "92 01", "93 01", "94 01"}},
    {"processing",   {"00 01", "01 01", "50 01", "52 01", "53 01", "10 01", "11 01"}},
    {"calculation",  {"51 01"}},
    {"thresholds",   {"26 01", "27 01", "28 01", "29 01", "2A 01", "2B 01", "20 01", "21 01", "22 01", "23 01", "24 01", "25 01", "2C 01",
                      "2D 01", "2E 01", "2F 01", "30 01", "31 01", "32 01"}},
    {"beam forming", {"66 01", "68 01", "65 01", "60 01", "62 01", "61 01", "63 01", "64 01", "69 01"}},
    {"time",         {"70 01", "71 01", "72 01", "73 01"}},
    {"targets",      {"80 01", "81 01", "82 01", "83 01", "84 01", "85 01", "86 01", "87 01", "88 01", "89 01"}},
    {"stop bar",     {"A0 01 00", "A1 01 00", "A2 01 00", "A3 01 00", "A4 01 00", "A0 01 01", "A1 01 01", "A2 01 01", "A3 01 01", "A4 01 01"}},
    {"MIMO",         {"B0 01 00000010 00000101", "B0 01 00000010 00000100", "B0 01 00000010 00000120", "B1 01 00000010 00000110",
                      "B0 01 00000010 00000130", "B1 01 00000010 00000161", "B0 01 00000010 00000160", "B0 01 00000010 00000200",
                      "B0 01 00000010 00000210", "B1 01 00000010 00000220", "B1 01 00000010 00000221"}},
};

// A product and the groups that reading its set asks for. Writing is not limited to these groups,
// which is why the test keeps two lists of expected requests.
struct Model
{
    uint16_t product;
    // The names must be keys of reading, whose at() throws on an unknown one. A set holds a name
    // once, so count() gives 0 or 1 and can be compared with a bool.
    std::set<std::string> groups;

    // GoogleTest finds this by argument-dependent lookup and prints the product in a failure
    // message in place of the raw bytes of the struct.
    friend void PrintTo(const Model& model, std::ostream* out) { *out << model.product; }
};

const Model models[] = {
    {3422, {"interference", "processing", "thresholds", "beam forming", "targets"}},
    {3423, {"interference", "processing", "targets", "MIMO"}},
    {3436, {"processing", "thresholds", "beam forming", "targets"}},
    {3437, {"processing", "targets", "MIMO"}},
    {3417, {"interference", "processing", "calculation", "thresholds", "beam forming", "time", "targets", "MIMO"}},
    {3548, {"interference", "processing", "calculation", "thresholds", "beam forming", "time", "targets", "MIMO", "stop bar"}},
};
// clang-format on

std::string hex(const char* code, const char* request)
{
    // Brings expected requests into the form that Sensor::requested() yields: fromHex skips the
    // spaces, toHex writes lower case with one space between bytes. D508 and 26 01 FFF3 become d5
    // 08 26 01 ff f3.
    return QByteArray::fromHex(QByteArray(code) + request).toHex(' ').toStdString();
}

const Parameter& parameter(std::string_view name)
{
    for (const ParameterGroup& group : parameterTable())
        for (const Parameter& parameter : group.parameters)
            if (parameter.name == name) return parameter;
    // A misspelt name ends the running test with that name in its message, instead of leaving a
    // row unchecked.
    throw std::invalid_argument(std::string(name));
}

// A sensor with another address than most, and the link to it.
struct Sensor : FakeSensor
{
    // The base is built first, so port() is there for the link. ASSERT_* cannot be used in a
    // constructor, so a link that does not open is reported by an exception.
    explicit Sensor(uint16_t product) : FakeSensor(product, 42), product(product)
    {
        if (link.open(QString::fromStdString(port()), ZervBaud115200, 42, 1000) != ZervSuccess)
            throw std::runtime_error("no link to the fake sensor");
        requested();
    }

    // Both give the name of the call that failed.
    std::string read(sensorParameterSet_t& set)
    {
        QString failedCall;
        readParameters(link, product, set, failedCall);
        return failedCall.toStdString();
    }
    std::string write(const sensorParameterSet_t& set)
    {
        QString failedCall;
        writeParameters(link, product, set, failedCall);
        return failedCall.toStdString();
    }

    // Hands over the requests made since the last call and empties the list. The tests rely on
    // this: they compare right after a step, or call it just to discard what came before.
    Requests requested()
    {
        Requests list;
        for (const Bytes& request : requests())
            list.push_back(QByteArray(reinterpret_cast<const char*>(request.data()), static_cast<int>(request.size()))
                               .toHex(' ')
                               .toStdString());
        return list;
    }

    const uint16_t product;
    // As a member of the derived class it is destroyed before the FakeSensor base, so the other
    // end outlives the link.
    SensorLink link{[](const QString&) {}};
};

struct ParameterSets : testing::TestWithParam<Model>
{};

// Makes three transfers per product: a full set is written, the sensor is read into an empty set,
// and what came back is written again. The last one shows that a set can be returned unchanged
// without sending fields that were not read.
TEST_P(ParameterSets, GoToTheSensorAndBackUnchanged)
{
    const auto& [product, groups] = GetParam();
    Sensor sensor(product);

    sensorParameterSet_t set;
    // The first list is for writing the full set, the second for writing what was read back. For
    // 3436 the MIMO rows are in all but not in own, because that product is not asked for them.
    Requests all, own;
    for (const Written& written : everything) {
        const std::string group = written.group;
        parameter(written.name).setValue(set, written.value);
        // The value is set before this check, since a minimum without bytes of its own must still
        // be in the set for the pair in the next row. The other conditions name the two groups
        // that some products are not sent even when their fields are filled.
        if (!*written.request || (group == "interference" && product != 3422 && product != 3423) ||
            (group == "stop bar" && product != 3548))
            continue;
        all.push_back(hex("D508", written.request));
        if (groups.count(group)) own.push_back(all.back());
    }
    EXPECT_EQ(sensor.write(set), "");
    EXPECT_THAT(sensor.requested(), ElementsAreArray(all));

    // A second set, so that a value left from writing cannot pass for one that was read.
    sensorParameterSet_t back;
    EXPECT_EQ(sensor.read(back), "");
    Requests asked = {"d6 01 01"};
    for (const std::string& group : groups)
        for (const char* request : reading.at(group))
            asked.push_back(hex("D408", request));
    // Compared in any order, because groups is sorted by name and not by the order of asking. A
    // missing, extra or repeated request still fails.
    EXPECT_THAT(sensor.requested(), UnorderedElementsAreArray(asked));
    for (const Written& written : everything) {
        // 3417 and 3548 are asked for the interference group but not sent it, so their answers are
        // the fake's own values and would not match the table.
        const bool isWritten = std::string(written.group) != "interference" || product == 3422 || product == 3423;
        const Parameter& field = parameter(written.name);
        EXPECT_EQ(field.isRead(back), groups.count(written.group)) << written.name;
        if (field.isRead(back) && isWritten) {
            // Scaling to integers and back does not keep decimal fractions exactly: -7.3 travels
            // as -73. The comparison therefore allows a few units in the last place of a float.
            EXPECT_FLOAT_EQ(field.value(back), written.value) << written.name;
        }
    }

    // Reading also asks for 62, 65 and 68 of beam forming, which have no row in the table, and for
    // 3417 and 3548 the set now holds interference values. None of these may turn up among the
    // requests.
    EXPECT_EQ(sensor.write(back), "");
    EXPECT_THAT(sensor.requested(), ElementsAreArray(own));
}

INSTANTIATE_TEST_SUITE_P(Models, ParameterSets, testing::ValuesIn(models),
                         [](const auto& model) { return std::to_string(model.param.product); });

// Halves round away from zero: -1.25 is -12.5 tenths and goes out as -13, FFF3. A value that does
// not fit its integer sends nothing and names the call: 3276.8 would be 32768, one more than a
// signed 16-bit number holds.
TEST(ParameterSet, RoundsAndSendsOnlyWhatFits)
{
    const struct
    {
        const char* name;
        double value;
        const char* request;
        const char* failure;
    } cases[] = {
        {"thldMovingAlpha", -1.25, "26 01 FFF3", ""},
        {"tacRangeDifference", 1.25, "83 01 000D", ""},
        {"thldMovingAlpha", 3276.8, "", "Zerv_setThresholdMovingTargetsAlpha"},
        {"tacRangeDifference", -0.1, "", "Zerv_setTargetClusteringRangeDifference"},
        {"tacEnable", 256, "", "Zerv_setTargetClusteringEnable"},
        {"faWorstChannel", 128, "", "Zerv_setEnableWorstChannel"},
        {"Zone2_enable", 256, "", "Zerv_setStopBarEnable"},
        {"Zone2_RDMThreshold", 3276.8, "", "Zerv_setStopBarRdmThreshold"},
    };
    Sensor sensor(3548);
    for (const auto& [name, value, request, failure] : cases) {
        // New for each case, otherwise a bad value from an earlier one would fail again.
        sensorParameterSet_t set;
        parameter(name).setValue(set, value);
        EXPECT_EQ(sensor.write(set), failure) << name;
        EXPECT_EQ(sensor.requested(), *request ? Requests{hex("D508", request)} : Requests{}) << name;
    }
}

// On reading, a refusal leaves the field out and is no failure, whereas an answer that breaks off
// is one. Neither stops the rest of the transfer.
TEST(ParameterSet, LeavesOutWhatTheSensorRefusesAndNamesOtherFailures)
{
    // The version has three numbers of two bytes behind D6, high byte first, which gives 2, 2, 15.
    const FakeSensor::Bytes version = {0xD6, 0, 2, 0, 2, 0, 15}, refusal = {0xFD, 0}, cutOff = {0xD4};
    Sensor sensor(3422);

    // Queued answers are used in order, one per request: the version first, then five refusals for
    // the five interference parameters. Later requests get the fake's own answers, such as the 10
    // checked below.
    sensor.answerNext(version);
    for (int i = 0; i < 5; ++i)
        sensor.answerNext(refusal);
    sensorParameterSet_t set;
    EXPECT_EQ(sensor.read(set), "");
    EXPECT_THAT(set.firmwareVersion, testing::ElementsAre(2, 2, 15));
    EXPECT_FALSE(parameter("icEnable").isRead(set));
    EXPECT_FALSE(parameter("icOffsetEndIndex").isRead(set));
    EXPECT_EQ(set.thldStaticAlpha, 10);

    // Without this the 10 from the first read would still be there, and checking for it again
    // would prove nothing.
    resetSensorParameterSet(&set);
    sensor.answerNext(version);
    sensor.answerNext(cutOff);
    EXPECT_EQ(sensor.read(set), "Zerv_getInterferenceEnable");
    EXPECT_FALSE(parameter("icEnable").isRead(set));
    EXPECT_EQ(set.thldStaticAlpha, 10);

    sensor.requested();
    // Meets the magic index, because icEnable was not read and is therefore not written.
    sensor.answerNext(refusal);
    EXPECT_EQ(sensor.write(set), "Zerv_setInterferenceMagicIndex") << "a refused write is a failure";
    // The table has 47 requests for the groups of this product, 46 without icEnable, so more than
    // 40 shows that the refusal did not end the write.
    EXPECT_GT(sensor.requested().size(), 40u) << "the others are written all the same";
}

// A request for ranges or angles carries both limits. If the set has only one, writing first reads
// the pair from the sensor and takes the other from there.
TEST(ParameterSet, CompletesTheLimitsOfAStopBarZoneFromTheSensor)
{
    Sensor sensor(3548);
    sensorParameterSet_t set;
    // Gives zone 2 known limits, ranges 3 to 40 and angles -20 to 20. The steps below build on
    // them, hence ASSERT.
    set.stopBarZone[1] = {NotRead, 3, 40, -20, 20, NotRead, NotRead};
    ASSERT_EQ(sensor.write(set), "");

    // Lacks the upper range and the lower angle, so either side of a pair is completed once. The
    // ranges become 5 and 40, 0005 0028, and the angles in tenths -200 and 300, FF38 012C.
    set.stopBarZone[1] = {NotRead, 5, NotRead, NotRead, 30, NotRead, NotRead};
    sensor.requested();
    EXPECT_EQ(sensor.write(set), "");
    EXPECT_EQ(sensor.requested(), (Requests{hex("D408", "A1 01 01"), hex("D508", "A1 01 01 0005 0028"),
                                            hex("D408", "A2 01 01"), hex("D508", "A2 01 01 FF38 012C")}));

    set.stopBarZone[1] = {NotRead, 5, NotRead, NotRead, NotRead, NotRead, NotRead};
    // Here a refused read is a failure, unlike when a whole set is read: without the missing
    // maximum there is no pair to send, so no write request follows.
    sensor.answerNext({0xFD, 0});
    EXPECT_EQ(sensor.write(set), "Zerv_getStopBarRange");
    EXPECT_EQ(sensor.requested(), Requests{hex("D408", "A1 01 01")});
}

TEST(ParameterSet, IsTransferredWhileTheSensorDoesNotMeasure)
{
    FakeSensor sensor(3437, 42);
    HardwareParameterDialog dialog;
    ASSERT_EQ(dialog.connectSensor(QString::fromStdString(sensor.port()), 42, 1000), 0);
    const FakeSensor::Bytes stop = {0xD1, 0, 1}, start = {0xD1, 0, 0}, sendRawData = {0xD1, 0xE1, 1, 1};

    sensor.requests();
    sensorParameterSet_t set;
    QString errorText;
    EXPECT_TRUE(dialog.readParameterSetFromSensor(&set, &errorText));
    auto requests = sensor.requests();
    EXPECT_EQ(requests.front(), stop);
    // Stop and start, the version, then 7 processing, 10 target and 11 MIMO parameters: 2 + 1 +
    // 28.
    EXPECT_EQ(requests.size(), 31u);
    EXPECT_EQ(requests.back(), start);

    errorText = "of an earlier call";
    // Refuses the stop, which is the first request of the write. The call fails and names it,
    // replacing the earlier text, yet the 28 parameters and the start still go out, 30 requests in
    // all.
    sensor.answerNext({0xFD, 0});
    EXPECT_FALSE(dialog.writeParameterSetToSensor(set, &errorText));
    EXPECT_EQ(errorText, "Zerv_StopAcquisition");
    requests = sensor.requests();
    EXPECT_EQ(requests.size(), 30u);
    EXPECT_EQ(requests.back(), start);

    EXPECT_TRUE(dialog.enableRawOutputDebug());
    EXPECT_EQ(sensor.requests(), (std::vector{stop, sendRawData, start}));
}

} // namespace

// The dialog is a Qt widget and needs a QApplication, which GoogleTest's own main does not create.
int main(int count, char** arguments) { return runWindowTests(count, arguments); }
