#pragma once

#include "command.h"

struct SimulatorCommands
{
};
