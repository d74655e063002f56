#include "commandtable.h"

// clang-format off
COMMANDS(Board,
    ROW(Zerv_ria3659SetIO, "D1 ED 40 12 34 23 45", "", 0x1234, 0x2345),
    ROW(Zerv_ria3659GetIO, "D1 ED 41 12 34", "D1 EE EE 81 23", 0x1234, out(0x8123)),
    ROW(Zerv_ria3659SendSpi, "D1 ED 42 12 34 23 45 01 02 03 04", "", 0x1234, 0x2345, 0x1020304),
    ROW(Zerv_riaGetSpiRegister, "D1 ED 46 12 34 23 45", "D1 EE EE EE EE 81 23 81 02 03 04", 0x1234, 0x2345, out(0x8123), out(0x81020304u)),
    ROW(Zerv_riaSetIO, "D1 ED 40 12 34 23 45", "", 0x1234, 0x2345),
    ROW(Zerv_riaGetIO, "D1 ED 41 12 34", "D1 EE EE 81 23", 0x1234, out(0x8123)),
    ROW(Zerv_riaSendSpi, "D1 ED 42 12 34 23 45 01 02 03 04", "", 0x1234, 0x2345, 0x1020304))
// clang-format on
