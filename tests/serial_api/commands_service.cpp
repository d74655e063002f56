#include "commandtable.h"

// clang-format off
COMMANDS(Identity,
    ROW(Zerv_getProductInfo, "D6 01 04", "D6 0D 5E", out(3422)))
// clang-format on
