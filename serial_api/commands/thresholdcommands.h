#pragma once

#include "command.h"

struct ThresholdCommands
{
};
