#pragma once

#include "command.h"

struct NetworkCommands
{
};
