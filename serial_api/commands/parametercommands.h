#pragma once

#include "command.h"

struct ParameterCommands
{
};
