#pragma once

#include "command.h"

struct RawDataCommands
{
};
