#pragma once

#include "command.h"

struct SensorCommands
{
};
