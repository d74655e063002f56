// The rows of each of the stop bar page's two zones. What they do stands in stopbarpage.cpp.
#pragma once

#include "hwparam/parameterrow.h"

#define ZONE_ROW_SLOTS(name, zone)                                                                                     \
    BUTTON_SLOTS(pushButton_##name##_RAM_read_##zone, pushButton_##name##_RAM_write_##zone,                            \
                 pushButton_##name##_EEPROM_read_##zone, pushButton_##name##_EEPROM_write_##zone,                      \
                 row(#name "_" #zone))

// The buttons that run all rows of a zone
#define ZONE_SLOTS(zone, group)                                                                                        \
    BUTTON_SLOTS(pushButton_sb_RAM_read_##zone, pushButton_sb_RAM_write_##zone, pushButton_sb_EEPROM_read_##zone,      \
                 pushButton_sb_EEPROM_write_##zone, rowsIn(#group))

#define STOP_BAR_ROWS(ROW, zone)                                                                                       \
    ROW(sbEnable, zone)                                                                                                \
    ROW(sbRange, zone)                                                                                                 \
    ROW(sbPhi, zone)                                                                                                   \
    ROW(sbRDMThld, zone)                                                                                               \
    ROW(sbDBFRelOfs, zone)
