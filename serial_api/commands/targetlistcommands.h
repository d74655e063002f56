#pragma once

#include "command.h"

struct TargetListCommands
{
};
