// What a row of the table cannot show.
#include "commandtable.h"

// Each value lies beyond what its field can carry and must be rejected before a request goes out,
// or the sensor would store a different number.
TEST(Settings, AreNotSentWhenTheyWouldBeStoredWrapped)
{
    Line line;
    const auto port = line.handle;
    const auto address = SensorAddress;
    const int results[] = {
        Zerv_setCpCurrent(port, 65536, address, 1000),
        Zerv_setTimeMeter(port, 70000, address, 1000),
        Zerv_setThresholdOffset(port, 6554, address, 1000),
        Zerv_FrequencyRegulationEnable(port, 256, address, 1000),
        Zerv_ADF5904EnDisChannel(port, 1, 2, 256, address, 1000),
        Zerv_setTemperatureThreshold(port, ZervRam, 0, 0, 327.68f, address, 1000),
        Zerv_setTemperatureWarningThreshold(port, ZervRam, 0, -327.7f, address, 1000),
        Zerv_setStopBarAngle(port, ZervRam, 0, 0, 1e20f, address, 1000),
        Zerv_setStopBarRdmThreshold(port, ZervRam, 0, 3276.8f, address, 1000),
        Zerv_setStopBarDbfRelativeOffset(port, ZervRam, 0, std::numeric_limits<float>::quiet_NaN(), address, 1000),
    };
    for (const int result : results)
        EXPECT_EQ(result, ZervOutOfRange) << &result - results;
    EXPECT_TRUE(line.sensor.requests().empty());

    // The last values that still fit. The limits agree with an offset sent in tenths, 6553 as
    // 65530 but 6554 as 65540, and a temperature in hundredths as a signed 16-bit number, -327.68
    // as -32768.
    EXPECT_EQ(Zerv_setCpCurrent(port, 65535, address, 1000), 0);
    EXPECT_EQ(Zerv_setThresholdOffset(port, 6553, address, 1000), 0);
    EXPECT_EQ(Zerv_setTemperatureWarningThreshold(port, ZervRam, 0, -327.68f, address, 1000), 0);
}

TEST(Answers, ThatEndWithinTheValuesGiveZeroForNumbersAndAnErrorForBytes)
{
    Line line;
    const auto answer = [&](const char* payload) { line.sensor.answerNext(bytes(payload)); };

    uint16_t delay = 7;
    // Only half of a two-byte number: the call succeeds and stores 0, not 0x12. With no value byte
    // at all, as below, it fails.
    answer("D4 12");
    EXPECT_EQ(Zerv_getOutputRisingDelay(line.handle, ZervOutput1, &delay, SensorAddress, 1000), 0);
    EXPECT_EQ(delay, 0);
    answer("D4");
    EXPECT_EQ(Zerv_getOutputRisingDelay(line.handle, ZervOutput1, &delay, SensorAddress, 1000), ZervAnswerTooShort);

    uint8_t antenna = 7;
    answer("D1 00 00");
    EXPECT_EQ(Zerv_getTxAntenna(line.handle, &antenna, SensorAddress, 1000), ZervAnswerTooShort);
    EXPECT_EQ(antenna, 7);

    ZervIPConfig config{{9, 9, 9, 9}, {9, 9, 9, 9}, {9, 9, 9, 9}};
    // Bytes are stored as they arrive until the answer ends, so the address is complete and the
    // mask gets 255, 255, but its third byte keeps the 9.
    answer("D2 C0 A8 00 0A FF FF");
    EXPECT_EQ(Zerv_getIPConfig(line.handle, ZervRam, &config, SensorAddress, 1000), ZervAnswerTooShort);
    EXPECT_EQ(config.ipAddress[3], 10);
    EXPECT_EQ(config.subnetMask[1], 255);
    EXPECT_EQ(config.subnetMask[2], 9);

    float frequency, second, third;
    uint16_t fourth, fifth;
    // Starts at 7 to show that it is overwritten: the answer ends before the sixth value, which
    // becomes 0, while the five before it are decoded, FF 9C as -100 to -1.
    uint32_t sixth = 7;
    answer("D1 00 00 00 00 00 05 00 64 FF 9C 00 04 00 05");
    EXPECT_EQ(Zerv_getFrequency(line.handle, &frequency, &second, &third, &fourth, &fifth, &sixth, SensorAddress, 1000),
              ZervAnswerTooShort);
    EXPECT_EQ(std::tuple(frequency, second, third, fourth, fifth, sixth), std::tuple(5000, 1, -1, 4, 5, 0u));
}

TEST(Answers, ForAnotherLocationAreRefused)
{
    Line line;
    float threshold = 7;
    // The call asks for the EEPROM, but this answer carries 00, the code that goes with ZervRam,
    // so its value must not be stored.
    line.sensor.answerNext(bytes("D4 00 00 09 C4"));
    EXPECT_EQ(Zerv_getTemperatureWarningThreshold(line.handle, ZervEeprom, 0, &threshold, SensorAddress, 1000),
              ZervRefused);
    EXPECT_EQ(threshold, 7);
}

TEST(NullPointers, SendNothing)
{
    Line line;
    uint16_t first, second;
    EXPECT_EQ(Zerv_getFirmwareVersion(line.handle, &first, &second, nullptr, SensorAddress, 1000), ZervNullPointer);
    EXPECT_EQ(Zerv_getIPConfig(line.handle, ZervRam, nullptr, SensorAddress, 1000), ZervNullPointer);
    EXPECT_EQ(Zerv_getStopBarEnable(line.handle, ZervRam, 0, nullptr, SensorAddress, 1000), ZervNullPointer);
    EXPECT_TRUE(line.sensor.requests().empty());

    // The pointer outlives its port, which ~Line closes at the end of the block.
    ZervHandle* closed;
    {
        Line other;
        closed = other.handle;
    }
    // Which error wins depends on the command: here the null pointer, in the next call the closed
    // port.
    EXPECT_EQ(Zerv_getPoti1(closed, nullptr, SensorAddress, 1000), ZervNullPointer);
    EXPECT_EQ(Zerv_getStopBarEnable(closed, ZervRam, 0, nullptr, SensorAddress, 1000), ZervPortClosed);
    EXPECT_EQ(Zerv_setTxPowerRegulationEnable(closed, ZervEeprom, 1, SensorAddress, 1000), ZervPortClosed);
}

TEST(Potentiometers, AreNotSetTogetherOnThe2744)
{
    // Not a RegisteredLine, because the first call has to come before the product is known.
    Line line(2744);
    uint16_t value;
    EXPECT_EQ(Zerv_setPotis(line.handle, 1, SensorAddress, 1000), 0) << "not registered yet";
    ASSERT_EQ(Zerv_initSystem(line.handle, SensorAddress, 1000), 0);
    // Drops the requests recorded so far, so that the check below sees only those of the refused
    // calls.
    line.sensor.requests();
    EXPECT_EQ(Zerv_getPotis(line.handle, &value, SensorAddress, 1000), ZervNotSupported);
    EXPECT_EQ(Zerv_setPotis(line.handle, 1, SensorAddress, 1000), ZervNotSupported);
    EXPECT_TRUE(line.sensor.requests().empty());
    EXPECT_EQ(Zerv_getPoti1(line.handle, &value, SensorAddress, 1000), 0);
}

TEST(DeviceName, FillsItsBufferOrLeavesItEmpty)
{
    Line line;
    // A name of four characters fills the buffer and leaves no room for a terminating zero; a
    // longer one is refused, not cut.
    const struct
    {
        const char* answer;
        int result;
        std::string name;
    } cases[] = {
        {"D0 41 42 43 44", 0, "ABCD"},
        {"D0 41 42 43 44 45", ZervRefused, std::string(4, '\0')},
        {"D0", 0, std::string(4, '\0')},
    };
    for (const auto& [answer, result, expected] : cases) {
        std::string name = "....";
        line.sensor.answerNext(bytes(answer));
        EXPECT_EQ(Zerv_ReadDeviceName(line.handle, name.data(), 4, SensorAddress, 1000), result);
        EXPECT_EQ(name, expected);
    }
    std::string name = "....";
    EXPECT_EQ(Zerv_ReadDeviceName(nullptr, name.data(), 4, SensorAddress, 1000), ZervNullPointer);
    EXPECT_EQ(name, std::string(4, '\0'));
}

TEST(DspApplication, TellsWhyItRefused)
{
    Line line;
    failureType0_vx failure;
    const auto refuse = [&](size_t textLength) {
        // The pattern proves that zeros found later were written by the call.
        std::memset(&failure, 0xAA, sizeof failure);
        auto answer = bytes("FD 00 00 00 05 48 65 6C 6C 6F");
        // Cuts or pads with zeros after the function code and the four-byte failure code. With 64
        // text bytes the record is complete; with 63 it is cleared, not partly filled.
        answer.resize(5 + textLength);
        line.sensor.answerNext(answer);
        return Zerv_InitExitDspAppFailType0(line.handle, Zerv_DSP_APP_INIT, &failure, SensorAddress, 1000);
    };
    EXPECT_EQ(refuse(64), ZervRefusedWithRecord);
    EXPECT_EQ(failure.failureCode, 5);
    EXPECT_EQ(std::string(failure.failureMessage, 64), "Hello" + std::string(59, '\0'));

    EXPECT_EQ(refuse(63), ZervRefused);
    EXPECT_EQ(failure.failureCode, 0);
    EXPECT_EQ(failure.failureMessage[0], 0);
}
