// Zerv-Loader but for main(): writes a firmware file into a sensor.
#pragma once

// Returns the exit code: 0 or a code of errors.h.
int runLoader(int argc, const char* const argv[]);
