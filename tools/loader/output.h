// What the loader says. Kavalo reads it while the loader runs, so every line is flushed at once, and ends a loader that
// says nothing for a minute. Its progress and its warning of an incomplete firmware depend on the lines that are marked
// "Kavalo reads this", and below a failure it shows the last line that begins with "Error".
#pragma once

#include <cstdint>
#include <string>

void say(const std::string& line);      // progress, on standard output
void complain(const std::string& line); // why the run ends, on standard error

std::string hex(uint32_t address); // 0x80000000
