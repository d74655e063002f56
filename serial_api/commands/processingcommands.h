#pragma once

#include "command.h"

struct ProcessingCommands
{
};
