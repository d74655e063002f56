#pragma once

#include "command.h"

struct InstallationCommands
{
};
