#pragma once

#include "command.h"

struct OutputCommands
{
};
