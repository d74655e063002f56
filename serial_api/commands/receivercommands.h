#pragma once

#include "command.h"

struct ReceiverCommands
{
};
