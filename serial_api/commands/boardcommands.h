#pragma once

#include "command.h"

struct BoardCommands
{
};
