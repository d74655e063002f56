// The running processes of one program file. Others of the same name, run from other folders, do not count, and on
// Linux neither do those of other users, but for the one who called sudo.
#pragma once

#include <filesystem>

bool isProcessRunning(const std::filesystem::path& program);

// As if the user closed its window: the program may first let him save his work, or stay.
void askToClose(const std::filesystem::path& program);
