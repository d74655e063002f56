#pragma once

// The library's own, or that of the program which has these sources compiled in.
extern const float ApiVersion;
