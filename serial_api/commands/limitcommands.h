#pragma once

#include "command.h"

struct LimitCommands
{
};
