#pragma once

#include "command.h"

struct MimoCommands
{
};
