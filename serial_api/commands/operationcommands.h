#pragma once

#include "command.h"

struct OperationCommands
{
};
