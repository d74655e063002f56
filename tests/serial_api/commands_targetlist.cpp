/*
 * Checks how target lists in 16-bit and 32-bit answers are decoded, and a digital output state.
 */
#include "commandtable.h"

// The 16-bit answer sends the third value first: 50 is 80, then FF 38 is -200 and gives -2.0.
static const ZervTargetList one = {0, 2, 1, 0, {{-2.0f, 10.0f, 80.0f, 1.0f}}};
static const ZervTargetList precise = {0, 2, 1, 0, {{2.0f, 10.0f, 10.0f, -1.0f}}};

// clang-format off
COMMANDS(TargetLists,
    ROW(Zerv_getTargetList, "DA 02 20", "A2 DA 02 01 03 E8 00 00 07 D0 00 98 96 80 FF FF FC 18", record(precise), ZervOutput2),
    ROW(Zerv_getTargetList16, "DA 02", "DA 02 01 50 FF 38 03 E8 00 64", record(one), ZervOutput2),
    ROW(Zerv_getTargetList32, "DA 02 20", "DA 02 01 03 E8 00 00 07 D0 00 98 96 80 FF FF FC 18", record(precise), ZervOutput2),
    ROW(Zerv_getTargetList32FixedLength, "DA 02 A0", "DA 02 01 03 E8 00 00 07 D0 00 98 96 80 FF FF FC 18", record(precise), ZervOutput2),
    ROW(Zerv_getDigitalOutputState, "DB", "DB 00 01 FF FE 00 00", ZervOutput2, out(-2)))
// clang-format on
