#include "commandtable.h"

// clang-format off
COMMANDS(Identity,
    ROW(Zerv_ReadDeviceName, "D0", "D0 5A 34 32", outs('Z', '4', '2', 0, 0), 5),
    ROW(Zerv_getFirmwareVersion, "D6 01 01", "D6 00 02 00 03 00 0F", out(2), out(3), out(15)),
    ROW(Zerv_setFirmwareVersion, "D7 01 01 81 01 82 02 83 03", "", 0x8101, 0x8202, 0x8303),
    ROW(Zerv_getDspHardwareVersion, "D6 01 02", "D6 84 01 85 02 86 03", out(0x8401), out(0x8502), out(0x8603)),
    ROW(Zerv_setDspHardwareVersion, "D7 01 02 87 01 88 02 89 03", "", 0x8701, 0x8802, 0x8903),
    ROW(Zerv_getRfeHardwareVersion, "D6 01 03", "D6 8A 01 8B 02 8C 03", out(0x8A01), out(0x8B02), out(0x8C03)),
    ROW(Zerv_setRfeHardwareVersion, "D7 01 03 8D 01 8E 02 8F 03", "", 0x8D01, 0x8E02, 0x8F03),
    ROW(Zerv_getProductInfo, "D6 01 04", "D6 0D 5E", out(3422)),
    ROW(Zerv_setProductInfo, "D7 01 04 0D 59", "", 3417),
    ROW(Zerv_getDspTestDate, "D6 01 05", "D6 03 07 07 E0", out(3), out(7), out(2016)),
    ROW(Zerv_setDspTestDate, "D7 01 05 03 07 07 E0", "", 3, 7, 2016),
    ROW(Zerv_getSystemTestDate, "D6 01 06", "D6 83 87 87 E1", out(0x83), out(0x87), out(0x87E1)),
    ROW(Zerv_setSystemTestDate, "D7 01 06 84 88 88 E2", "", 0x84, 0x88, 0x88E2))
// clang-format on
