#pragma once

#include "command.h"

struct PowerCommands
{
};
