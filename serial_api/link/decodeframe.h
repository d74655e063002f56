// Decoders of long answers beside those that zervlink.h declares: these two know the frame's whole length, which the
// exported ones are not told.
#pragma once

#include "zervlink.h"

#include <cstddef>

int decodeSignals(const uint8_t* frame, size_t length, ZervRawData* raw, uint16_t productCode);
int decodeObjects(const uint8_t* frame, size_t length, ZervObjectList3417* list);
