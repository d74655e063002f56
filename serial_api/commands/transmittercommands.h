#pragma once

#include "command.h"

struct TransmitterCommands
{
};
