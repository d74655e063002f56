/*
 * Checks that the range list and the error buffer are decoded from big-endian answers into
 * records.
 */
#include "commandtable.h"

static const ZervRangeList ranges = {0xFFFFFFFF, -32768, 32767, {1, -2, 3, -4}};

static ZervErrorBuffer errors()
{
    ZervErrorBuffer buffer = {};
    buffer.entries[0] = 0x0102;
    buffer.entries[63] = 0xFFFE;
    buffer.count = 0x01020304;
    return buffer;
}

// Has to stay above the table and static, because the row keeps only the pointer that c_str()
// returns.
static const std::string noErrors = [] {
    std::string zeros;
    for (int i = 0; i < 62; ++i)
        zeros += "00 00 ";
    return "DE 01 02 " + zeros + "FF FE 01 02 03 04";
}();

// clang-format off
COMMANDS(RawData,
    ROW(Zerv_getRangeList, "E1", "E1 FF FF FF FF 80 00 7F FF 00 00 00 01 FF FF FF FE 00 00 00 03 FF FF FF FC", record(ranges)),
    ROW(Zerv_readErrorBuffer, "DE 00 01", noErrors.c_str(), record(errors())))
// clang-format on
