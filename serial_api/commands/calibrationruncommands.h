#pragma once

#include "command.h"

struct CalibrationRunCommands
{
};
