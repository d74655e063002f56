#pragma once

#include "command.h"

struct ServiceCommands
{
};
