#include "commandtable.h"

// clang-format off
COMMANDS(Parameter,
    ROW(Zerv_getParameterUI16, "D4 08 B0 01 00 00 00 10 00 00 01 01", "D4 81 02", ZervEeprom, 16, 257, out(0x8102)),
    ROW(Zerv_setParameterUI16, "D5 08 B0 01 00 00 00 02 00 00 00 03 01 F4", "", ZervEeprom, 2, 3, 500),
    ROW(Zerv_getParameterF32, "D4 08 B1 00 00 00 00 11 00 00 00 0B", "D4 C0 20 00 00", ZervRam, 17, 11, out(-2.5f)),
    ROW(Zerv_setParameterF32, "D5 08 B1 00 00 00 00 10 00 00 01 10 3F C0 00 00", "", ZervRam, 16, 272, 1.5f))
// clang-format on
