// The computer's network adapters, as the Ethernet API captures raw data from them.
#pragma once

#include "zervlan.h"

#include <vector>

// Their order, and with it the index of each, changes with their cables. The name stays.
std::vector<ETHNetworkDeviceList> networkAdapters();
