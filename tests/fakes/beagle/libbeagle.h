// What tests tell the analyzer's stand-in and ask it, beside the functions of the maker's library.
#pragma once

extern "C" {
void fake_beagle_fail(const char* function); // of the maker's library, from now on; "" for none
int fake_beagle_is_open();
}
