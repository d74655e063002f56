#include "commandtable.h"

// clang-format off
COMMANDS(Mimo,
    ROW(Zerv_getAngleCalibrationMatrixSize, "D1 ED 38", "D1 81 23 92 34 81 02 03 04", out(0x8123), out(0x9234), out(0x81020304u)),
    ROW(Zerv_getAngleCalibrationMatrix, "D1 ED 39 00", "A2 D1 00 01 00 01 3F C0 00 00 C0 00 00 00",
        record(ZervComplex{1.5f, -2}), 1, out(1), out(1), ZervMimoMatrixPlain),
    ROW(Zerv_mimoCal_startCalibration, "D1 ED 3A FF FE FE D4 12 34 01 02 03 04 01 F4", "", -2, -300, 0x1234, 0x01020304, 500),
    ROW(Zerv_mimoCal_measureAmplitudeNoisePhase, "D1 ED 3B 12 34", "A2 D1 81 23 00 01 81 02 03 04 05 06 07 08 09 0A 0B 0C",
        inout(0x1234, 0x8123), out(1), record(Zerv_AmpNoisePhase{0x81020304, 0x05060708, 0x090A0B0C}), 1),
    ROW(Zerv_mimoCal_measurePhase, "D1 ED 3C FF FE", "D1 81 23", -2, out(0x8123)),
    ROW(Zerv_mimoCal_getAngleCalibrationPhaseMatrixSize, "D1 ED 3D", "D1 81 23 92 34 81 02 03 04", out(0x8123), out(0x9234), out(0x81020304u)),
    ROW(Zerv_mimoCal_getAngleCalibrationPhaseMatrix, "D1 ED 3E", "A2 D1 00 01 00 02 3F C0 00 00 C0 00 00 00", outs(1.5, -2), 2, out(1), out(2)),
    ROW(Zerv_mimoCal_calcCalibMatrix, "D1 ED 3F 00", "", 0, nullptr, 0, nullptr, nullptr))
// clang-format on
