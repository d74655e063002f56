// Where the commands for calibration, chips and simulator differ from a plain read or write.
#include "commandtable.h"

#include <gmock/gmock.h>

using testing::Each;
using testing::ElementsAre;
using testing::IsEmpty;

// The tests queue answers as hex text, call the API on port and look at the outputs or at the
// requests that the fake sensor logged. A request uses up a queued answer, so each is queued just
// before the call that it is for.
class Calibration : public testing::Test
{
protected:
    using Requests = std::vector<FakeSensor::Bytes>;

    void answer(const char* payload) { line.sensor.answerNext(bytes(payload)); }
    void answerLong(const char* payload) { line.sensor.answerNextWithLine(line.sensor.longFrame(bytes(payload))); }

    Line line;
    // Initialised from line, so it must be declared after it.
    ZervHandle* const port = line.handle;
};

TEST_F(Calibration, SendsNothingThatTheSensorWouldStoreWrappedOrUnderAnotherCode)
{
    const auto limits = ZervFrequencyChannel(9);
    const auto channel = [](int number) { return ZervCalibrationFrequencyChannel(number); };
    int16_t value;
    float a, b, c, d;
    // The calls run while this array is filled; the loop only compares. An angle goes out in
    // hundredths in two bytes, so 400 would be 40000, past 32767. A voltage goes out in
    // thousandths, so 70 would be 70000, past 65535. The low byte of 256 is 0, which would mean
    // off.
    const std::pair<const char*, int> calls[] = {
        {"the highest voltage seen", Zerv_getCalibrationDataE1(port, limits, &value, SensorAddress, 1000)},
        {"channel 0 again", Zerv_setCalibrationDataP4(port, ZervFrequencyChannel(16), 1, SensorAddress, 1000)},
        {"a power offset", Zerv_setCalibrationDataPowerstep(port, ZervMMIC_Power_Steps(16), 1, SensorAddress, 1000)},
        {"the power regulation", Zerv_setCalibrationDataPoweroffset(port, channel(16), 1, SensorAddress, 1000)},
        {"the calibration range factor", Zerv_setCalibrationDataRangeFactor(port, channel(15), 1, SensorAddress, 1000)},
        {"a range phase", Zerv_setCalibrationDataRangeAmp(port, channel(16), ZervRam, 1, SensorAddress, 1000)},
        {"a version", Zerv_setCalibrationDataPowerstepNumber(port, channel(-15), 1, SensorAddress, 1000)},
        {"off", Zerv_setTxPowerRegulationEnable(port, ZervRam, 256, SensorAddress, 1000)},
        {"an angle", Zerv_calibAngleLookupTableArrayElement(port, 0, 400, &a, SensorAddress, 1000)},
        {"a factor", Zerv_setFactorAndOffset(port, ZervRam, 21.5f, 0, 0, 0, SensorAddress, 1000)},
        {"an offset", Zerv_setFactorAndOffset(port, ZervRam, 1, NAN, 0, 0, SensorAddress, 1000)},
        {"a voltage", Zerv_measureFrequencySlopeVTuneFine(port, 70, &a, &b, &c, &d, SensorAddress, 1000)},
        {"a direction", KPX_setDirection(port, 3, SensorAddress)},
    };
    for (const auto& [what, result] : calls)
        EXPECT_EQ(result, ZervOutOfRange) << what;
    EXPECT_THAT(line.sensor.requests(), IsEmpty());
}

TEST_F(Calibration, RoundsAndTruncatesWhatItSends)
{
    float a, b, c, d;
    Zerv_calibAngleLookupTableArrayElement(port, 1, 0.125f, &a, SensorAddress, 1000);
    Zerv_calibAngleLookupTableArrayElement(port, 1, -0.125f, &a, SensorAddress, 1000);
    Zerv_measureFrequencySlopeVTuneFine(port, 1.2345f, &a, &b, &c, &d, SensorAddress, 1000);
    Zerv_measureFrequencySlopeVTuneFine(port, -1, &a, &b, &c, &d, SensorAddress, 1000);
    Zerv_setTxPowerRegulationValues(port, ZervRam, -3.5f, 1, 2, SensorAddress, 1000);
    Zerv_setTxPowerRegulationValues(port, ZervRam, 5e9f, 1, 2, SensorAddress, 1000);
    // Angles are rounded to hundredths, halves away from zero: 0.125 gives 13 (00 0D), -0.125
    // gives -13 (FF F3). Voltages are cut to thousandths, 1.2345 to 1234 (04 D2), and -1 becomes
    // 0. The power value is held within 32 bits without a sign: -3.5 becomes 0, 5e9 becomes FF FF
    // FF FF.
    EXPECT_EQ(line.sensor.requests(),
              (Requests{bytes("D1 01 31 00 01 00 0D"), bytes("D1 01 31 00 01 FF F3"), bytes("D1 ED 8E 04 D2"),
                        bytes("D1 ED 8E 00 00"), bytes("D7 02 2B 00 00 00 00 00 00 01 02"),
                        bytes("D7 02 2B 00 FF FF FF FF 00 01 02")}));
}

TEST_F(Calibration, PowerRegulationExistsInRamOnly)
{
    uint16_t enable;
    // This refusal comes from the API itself: the empty log below shows that the sensor was not
    // asked.
    EXPECT_EQ(Zerv_getTxPowerRegulationEnable(port, ZervEeprom, &enable, SensorAddress, 1000), ZervRefused);
    EXPECT_EQ(Zerv_setTxPowerRegulationValues(port, ZervEeprom, 1, 1, 1, SensorAddress, 1000), ZervRefused);
    EXPECT_THAT(line.sensor.requests(), IsEmpty());
}

TEST_F(Calibration, AnswersThatEndEarlyGiveNoHalfValues)
{
    int16_t temperature = 7;
    answer("D1 FF");
    EXPECT_EQ(Zerv_getCAL60A2T4RTemperature(port, &temperature, SensorAddress, 1000), ZervAnswerTooShort);
    EXPECT_EQ(temperature, 7);

    uint16_t word = 7;
    uint32_t content = 7;
    // After four skipped bytes, 00 01 is the word, and 02 03 04 lacks one byte of the content. The
    // word came whole but must not be stored either.
    answer("D1 00 00 00 00 00 01 02 03 04");
    EXPECT_EQ(Zerv_riaGetSpiRegister(port, 1, 0, &word, &content, SensorAddress, 1000), ZervAnswerTooShort);
    EXPECT_EQ(word, 7);
    EXPECT_EQ(content, 7u);

    ZervCalibEP calibration;
    // Here a short answer is no error: three of eight values came, and the others read 0.
    answer("D1 00 01 00 02 00 03 00");
    EXPECT_EQ(Zerv_calibEP(port, 1, 2, &calibration, SensorAddress, 1000), 0);
    EXPECT_THAT(calibration.values, ElementsAre(1, 2, 3, 0, 0, 0, 0, 0));
}

TEST_F(Calibration, BandsAreStoredAsFarAsTheAnswerGoes)
{
    ZervTemperatureBandModulationParams_t bands[3] = {};
    uint8_t count = 9;
    const auto run = [&] {
        return Zerv_calibTemperatureModulationBandFrequency(port, 1, 2, 3, &count, bands, 3, SensorAddress, 1000);
    };
    // Four bands, but room for three: count keeps its 9.
    answer("D1 04 01 00 00 00 01");
    EXPECT_EQ(run(), ZervRefused) << "more than there is room for";
    EXPECT_EQ(count, 9);

    // A band takes 17 bytes: its number and four values of four bytes. The answer announces two
    // bands but ends after the first, which is stored all the same, with count at 2.
    answer("D1 02 05 00 00 00 01 00 00 00 02 00 00 00 03 00 00 00 04");
    EXPECT_EQ(run(), ZervAnswerTooShort);
    EXPECT_EQ(count, 2);
    EXPECT_EQ(bands[0].band, 5);
    EXPECT_THAT(bands[0].values, ElementsAre(1, 2, 3, 4));

    // The second band has its number, 6, but only three bytes of its first value. That is enough
    // for success, with 0 for its values.
    answer("D1 02 05 00 00 00 01 00 00 00 02 00 00 00 03 00 00 00 04 06 00 00 00");
    EXPECT_EQ(run(), 0);
    EXPECT_EQ(bands[1].band, 6);
    EXPECT_THAT(bands[1].values, Each(0));
}

TEST_F(Calibration, MatricesTellTheirSizeEvenWhereThereIsNoRoomForThem)
{
    ZervComplex matrix[4] = {};
    uint16_t rows = 0, columns = 0;
    const char* answerOfTwoRows = "D1 00 02 00 01 3F 80 00 00 00 00 00 00 40 00 00 00 C0 00 00 00";
    answerLong(answerOfTwoRows);
    // The answer holds 2 by 1 values, but the result gets a unit column too, so it needs 2 by 2 =
    // 4 places and 3 are too few. On this error, columns does not count the unit column yet.
    EXPECT_EQ(Zerv_mimoCal_calcCalibMatrix(port, 1, matrix, 3, &rows, &columns, SensorAddress, 1000), ZervTooMany);
    EXPECT_EQ(rows, 2);
    EXPECT_EQ(columns, 1);

    answerLong(answerOfTwoRows);
    EXPECT_EQ(Zerv_mimoCal_calcCalibMatrix(port, 1, matrix, 4, &rows, &columns, SensorAddress, 1000), 0);
    EXPECT_EQ(columns, 2) << "the unit column counts";
    EXPECT_EQ(matrix[2].real, 1);
    EXPECT_EQ(matrix[3].real, 2);
    EXPECT_EQ(matrix[3].imaginary, -2);

    float phases[1];
    answerLong("D1 00 01 00 02 3F 80 00 00 40 00 00 00");
    EXPECT_EQ(Zerv_mimoCal_getAngleCalibrationPhaseMatrix(port, phases, 1, &rows, &columns, SensorAddress, 1000),
              ZervTooMany);
    EXPECT_EQ(columns, 2);

    uint16_t value = 1, count = 0;
    answerLong("D1 00 07 00 00");
    // One answer is queued for this call and the next, so the null must be turned down before a
    // request uses it up.
    EXPECT_EQ(Zerv_mimoCal_measureAmplitudeNoisePhase(port, &value, &count, nullptr, 0, SensorAddress, 1000),
              ZervNullPointer);
    Zerv_AmpNoisePhase results[1];
    EXPECT_EQ(Zerv_mimoCal_measureAmplitudeNoisePhase(port, &value, &count, results, 0, SensorAddress, 1000), 0);
    EXPECT_EQ(value, 7);
    answerLong("D1 00 07 00 01 00 00 00 01 00 00 00 02 00 00 00 03");
    EXPECT_EQ(Zerv_mimoCal_measureAmplitudeNoisePhase(port, &value, &count, results, 0, SensorAddress, 1000),
              ZervTooMany);
    answer("D1 00 08 00 00"); // no long one
    EXPECT_EQ(Zerv_mimoCal_measureAmplitudeNoisePhase(port, &value, &count, results, 1, SensorAddress, 1000),
              ZervNotLongData);
    EXPECT_EQ(value, 7);
}

TEST_F(Calibration, SimulatorThatRefusesHasNoDirectionAndIsOff)
{
    line.sensor.behave({false, true});
    int32_t direction = 1;
    uint16_t enable = 1;
    EXPECT_EQ(KPX_getDirection(port, &direction, SensorAddress), ZervRefused);
    // Unlike the readers above, these two set their outputs on a refusal as well: to 3, which
    // KPX_setDirection turns down as a direction, and to 0 for off.
    EXPECT_EQ(direction, 3);
    EXPECT_EQ(KPX_getOutputEnable(port, &enable, SensorAddress), ZervRefused);
    EXPECT_EQ(enable, 0);
}
