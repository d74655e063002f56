// Programs the sensor's flash through its boot loader, and has the boot loader check it. Both return 0 or an error
// code.
#pragma once

#include "bootloader.h"
#include "sectors.h"

// Erases and programs every used sector of the layout. Refused blocks are sent again, a page at last with its whole
// sector.
int downloadFirmware(Bootloader& bootloader, const SectorLayout& layout);

// Tells the boot loader each bank's used range and checksum, and has it take the firmware as valid.
int sendChecksums(Bootloader& bootloader, const SectorLayout& layout);
