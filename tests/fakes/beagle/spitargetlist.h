// What a sensor sends over SPI, and the line on which it reaches the stand-in for the analyzer.
#pragma once

#include "datagrams.h"

namespace fake {

// A target list: one transfer for its start, for each target and for its end.
std::vector<Datagram> spiTargetList(uint16_t model, const std::vector<Target>& targets);

// The UDP port of this computer at which the stand-in waits; each datagram is one transfer. The environment's
// FAKE_BEAGLE_PORT chooses another one.
uint16_t analyzerPort();

} // namespace fake
