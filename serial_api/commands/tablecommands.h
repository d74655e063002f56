#pragma once

#include "command.h"

struct TableCommands
{
};
