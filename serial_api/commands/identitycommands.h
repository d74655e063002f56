#pragma once

#include "command.h"

struct IdentityCommands
{
};
