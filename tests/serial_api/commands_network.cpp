#include "commandtable.h"

// clang-format off
COMMANDS(Network,
    ROW(Zerv_getIPConfig, "D2 00 29 01", "D2 C0 A8 00 0A FF FF FE 00 C0 A8 00 01", ZervEeprom, record(ZervIPConfig{{192, 168, 0, 10}, {255, 255, 254, 0},
        {192, 168, 0, 1}})),
    ROW(Zerv_setIPConfig, "D3 00 29 01 C0 A8 00 0A FF FF FE 00 C0 A8 00 01", "", ZervEeprom, ZervIPConfig{{192, 168, 0, 10}, {255, 255, 254, 0}, {192, 168,
        0, 1}}),
    ROW(Zerv_getIPDestination, "D2 00 2A 00", "D2 C0 A8 00 0B 08 02 12 34", ZervRam, record(ZervIPDestination{{192, 168, 0, 11}, 2050, 4660})),
    ROW(Zerv_setIPDestination, "D3 00 2A 00 C0 A8 00 0B 08 02 12 34", "", ZervRam, ZervIPDestination{{192, 168, 0, 11}, 2050, 4660}),
    ROW(Zerv_getRawDataSourcePort, "D2 00 23 01", "D2 81 01", ZervEeprom, out(0x8101)),
    ROW(Zerv_setRawDataSourcePort, "D3 00 23 01 82 02", "", ZervEeprom, 0x8202),
    ROW(Zerv_getRawDataDestinationPort, "D2 00 24 00", "D2 83 03", ZervRam, out(0x8303)),
    ROW(Zerv_setRawDataDestinationPort, "D3 00 24 01 84 04", "", ZervEeprom, 0x8404),
    ROW(Zerv_getTargetListSourcePort, "D2 00 25 01", "D2 85 05", ZervEeprom, out(0x8505)),
    ROW(Zerv_setTargetListSourcePort, "D3 00 25 00 86 06", "", ZervRam, 0x8606),
    ROW(Zerv_getTargetListDestinationPort, "D2 00 26 00", "D2 87 07", ZervRam, out(0x8707)),
    ROW(Zerv_setTargetListDestinationPort, "D3 00 26 01 88 08", "", ZervEeprom, 0x8808),
    ROW(Zerv_getSourceIPAddress, "D2 00 27 01", "D2 C0 A8 00 07", ZervEeprom, out(192), out(168), out(0), out(7)),
    ROW(Zerv_setSourceIPAddress, "D3 00 27 00 C0 A8 00 07", "", ZervRam, 192, 168, 0, 7),
    ROW(Zerv_getDestinationIPAddress, "D2 00 28 00", "D2 0A 01 02 03", ZervRam, out(10), out(1), out(2), out(3)),
    ROW(Zerv_setDestinationIPAddress, "D3 00 28 01 0A 01 02 03", "", ZervEeprom, 10, 1, 2, 3),
    ROW(Zerv_getTargetListInterface, "D2 00 2C 01", "D2 02", ZervEeprom, out(ZervTargetListOnEthernet)),
    ROW(Zerv_setTargetListInterface, "D3 00 2C 00 01", "", ZervRam, ZervTargetListOnSpi))
// clang-format on
