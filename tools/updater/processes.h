// The running processes of one program file. Others of the same name, run from other folders, do not count. On Linux
// only those of this user do, and with sudo also those of the user who called it.
#pragma once

#include <filesystem>

bool isProcessRunning(const std::filesystem::path& program);

// As if the user closed its window: the program may first let him save his work, or stay.
void askToClose(const std::filesystem::path& program);
