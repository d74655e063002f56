#include "commandtable.h"

// clang-format off
COMMANDS(Simulator,
    ROW(KPX_getDirection, "D4 01 0E", "D4 00 02", out(2)),
    ROW(KPX_setDirection, "D5 01 0E 00 01", "", 1),
    ROW(KPX_getFrequency, "D4 07 03 00", "D4 EE 01 02 03 04", out(0x01020304)),
    ROW(KPX_setFrequency, "D5 07 03 00 01 02 03 04", "", 0x01020304),
    ROW(KPX_getOutputEnable, "D4 07 06 00", "D4 EE 01", out(1)),
    ROW(KPX_setOutputEnable, "D5 07 06 00 01", "", 1),
    ROW(KPX_saveSettings, "DF 04", ""))
// clang-format on
