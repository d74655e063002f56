#pragma once

#include "command.h"

struct CalibrationDataCommands
{
};
