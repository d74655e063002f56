/*
 * Rows for commands that calibrate and measure, run one by one by the walks over allCommands. A
 * row pairs a request and an answer in hex, high byte first, with the arguments and the outputs
 * that must come from that answer. EE fills bytes of an answer that are not handed out. Some
 * numbers are scaled: -12.345 goes out as FB 2D, -1235 hundredths, and 2.5 as 09 C4, 2500
 * thousandths. Zerv_Validate has a row for each of two answer layouts: with 17 the last three
 * values take four bytes each, with 16 they take two.
 */
#include "commandtable.h"

#include <gmock/gmock.h>

// clang-format off
COMMANDS(CalibrationRuns,
    ROW(Zerv_calibEP, "D1 01 03 05 12 34",
        "D1 01 01 02 02 03 03 04 04 05 05 06 06 07 07 08 08", 5, 0x1234, record(ZervCalibEP{{0x0101, 0x0202, 0x0303, 0x0404, 0x0505, 0x0606, 0x0707, 0x0808}})),
    ROW(Zerv_setCalibrateEP, "D1 01 03 05 12 34", "", 5, 0x1234),
    ROW(Zerv_readAmplitudePhase, "D1 01 04 05 12 34",
        "D1 01 01 02 02 03 03 04 04 05 05 06 06 07 07 08 08 09 09 0A 0A 0B 0B 0C 0C 0D 0D 0E 0E 0F 0F 10 10 11 11 12 12 13 13 14 14 15 15 16 16", 5, 0x1234,
        record(ZervReadAmpPhase{{0x0101, 0x0202, 0x0303, 0x0404, 0x0505, 0x0606, 0x0707, 0x0808, 0x0909, 0x0A0A, 0x0B0B,
                                  0x0C0C, 0x0D0D, 0x0E0E, 0x0F0F, 0x1010, 0x1111, 0x1212, 0x1313, 0x1414, 0x1515, 0x1616}})),
    ROW(Zerv_Validate, "D1 01 06 11 12 34", "D1 FF FE 00 03 FF FF FF FC 00 00 00 05 FF FF FF FA", 17, 0x1234, record(ZervValidate{-2, 3, -4, 5, -6})),
    ROW(Zerv_Validate, "D1 01 06 10 12 34", "D1 FF FE 00 03 FF FC 00 05 FF FA", 16, 0x1234, record(ZervValidate{-2, 3, -4, 5, -6})),
    ROW(Zerv_setCalibratePotis, "D1 01 02 05 06", "", 5, 6),
    ROW(Zerv_CalibrateChargePumpCurrent, "D1 01 13", "D1 81 23 81 02 03 04", out(0x8123), out(0x81020304u)),
    ROW(Zerv_MeasureBias, "D1 01 14", "D1 01 01 02 02 03 03 04 04 05 05 06 06 07 07 08 08 09 09 0A 0A 0B 0B 0C 0C",
        record(ZervMeasureBias{{0x0101, 0x0202, 0x0303, 0x0404, 0x0505, 0x0606, 0x0707, 0x0808, 0x0909, 0x0A0A, 0x0B0B, 0x0C0C}})),
    ROW(Zerv_CalibrateTxPowerStep, "D1 01 17 12 34", "", 0x1234),
    ROW(Zerv_calibTempSensorOffset, "D1 01 2A 12 34", "D1 FF FE 81 23", 0x1234, out(-2), out(0x8123)),
    ROW(Zerv_calibEOLEnvelope, "D1 01 2B 05", "D1 07", 5, out(7)),
    {"Zerv_getCalibTarget", "D1 01 2C", "D1 FF FF FF FE 00 03 00 00 00 04 FF FF FF FB 00 06 00 00 00 07", [](ZervHandle* handle, bool check) {
        // Each target takes ten bytes, four, two and four: FF FF FF FE is -2, 00 03 is 3, 00 00 00
        // 04 is 4, and b begins right after.
        ZervCalibTarget a{}, b{};
        const int result = Zerv_getCalibTarget(handle, &a, &b, SensorAddress, 1000);
        // Only the walk with proper answers passes true; on a refusal, a null or a closed handle
        // there is nothing to compare.
        if (check) { EXPECT_EQ(std::tie(a.first, a.second, a.third, b.first, b.second, b.third), std::make_tuple(-2, 3, 4u, -5, 6, 7u)); }
        return result;
    }},
    ROW(Zerv_calibUSEREnvelope, "D1 01 2D 05", "D1 07", 5, out(7)),
    ROW(Zerv_setEnvelope, "D1 01 2E 05", "", 5),
    ROW(Zerv_calibVcoCharacteristic, "D1 01 2F", "D1 07", out(7)),
    ROW(Zerv_getVcoCharacteristicArrayElement, "D1 01 30 12 34", "D1 EE EE 81 23 81 02 03 04", 0x1234, out(0x8123), out(0x81020304u)),
    ROW(Zerv_calibAngleLookupTableArrayElement, "D1 01 31 00 01 FB 2D", "D1 EE EE FF 38", 1, -12.345f, out(-2)),
    ROW(Zerv_calibratePeakSuppression, "D1 EB 17 00 05 06 01 02 03 04", "D1 11 12 13 14 FF FE", 3, 5, 6, inout(0x0102, 0x1112), inout(0x0304, 0x1314), out(-2)),
    ROW(Zerv_setFactorAndOffset, "D1 ED 36 01 08 F0 D1 80 FD 05 0F 80 12 34 23 45", "", ZervEeprom, 1.5f, -0.5f, 0x1234, 0x2345),
    ROW(Zerv_getFactorAndOffset, "D1 ED 37 01", "D1 EE EE EE 08 F0 D1 80 FD 05 0F 80 12 34 23 45", ZervEeprom, out(1.5f), out(-0.5f), out(0x1234), out(0x2345)),
    ROW(Zerv_measureFrequencySlopeVTuneFine, "D1 ED 8E 09 C4", "D1 EE EE 00 00 07 D0 00 00 0F A0 FF 38 01 2C", 2.5f, out(2), out(4), out(-2), out(3)),
    ROW(Zerv_measureFrequencySlopeVTuneCoarse, "D1 ED 8F 09 C4", "D1 EE EE 00 00 07 D0 00 00 0F A0 FF 38 01 2C", 2.5f, out(2), out(4), out(-2), out(3)),
    {"Zerv_calibTemperatureModulationBandFrequency", "D1 ED 8C 3F 80 00 00 40 00 00 00 40 40 00 00",
        "D1 02 07 00 00 00 01 00 00 00 02 00 00 00 03 00 00 00 04 09 00 00 00 05 00 00 00 06 00 00 00 07 00 00 00 08", [](ZervHandle* handle, bool check) {
        // Room for just the two bands that the answer announces in its first byte. Unlike the
        // scaled numbers above, the arguments 1, 2 and 3 go out as floats: 3F 80 00 00 is 1.
        ZervTemperatureBandModulationParams_t bands[2] = {};
        uint8_t count = 0;
        const int result = Zerv_calibTemperatureModulationBandFrequency(handle, 1, 2, 3, &count, bands, 2, SensorAddress, 1000);
        if (check) {
            EXPECT_EQ(count, 2);
            EXPECT_EQ(bands[0].band, 7);
            EXPECT_EQ(bands[1].band, 9);
            EXPECT_THAT(bands[0].values, testing::ElementsAre(1, 2, 3, 4));
            EXPECT_THAT(bands[1].values, testing::ElementsAre(5, 6, 7, 8));
        }
        // Returned and not checked here, as each walk expects another result: 0, ZervRefused,
        // ZervNullPointer or ZervPortClosed.
        return result;
    }})
// clang-format on
