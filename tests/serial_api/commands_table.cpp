#include "commandtable.h"

// clang-format off
COMMANDS(Tables,
    ROW(Zerv_loadLookupTable, "D8 00 00 05", "", 5),
    ROW(Zerv_saveAngleLookupTableArrayElement, "D8 01 00 11 94 FF F3 00 07", "", 45.0f, -0.125f, 7),
    ROW(Zerv_saveVcoLookupTableArrayElement, "D8 01 01 02 01 00 00 01 02 00 09", "", 513, 258, 9),
    ROW(Zerv_readAngleLookupTableArrayElement, "D8 01 80 01 02", "D8 FF 9C 00 64", 0x102, out(-1.0f), out(1.0f)),
    ROW(Zerv_readVcoLookupTableArrayElement, "D8 01 81 01 02", "D8 FF FE 80 00 00 01", 0x102, out(0xFFFE), out(0x80000001)),
    ROW(Zerv_readAngleLookupTableInterpolatedArrayElement, "D8 02 80 01 02", "D8 FF 38", 0x102, out(-2.0f)),
    ROW(Zerv_readVcoLookupTableInterpolatedArrayElement, "D8 02 81 01 02", "D8 FF FE", 0x102, out(0xFFFE)))
// clang-format on
