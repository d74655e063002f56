#include "output.h"

#include <iostream>
#include <sstream>

void say(const std::string& line) { std::cout << line << std::endl; }

void complain(const std::string& line) { std::cerr << line << std::endl; }

std::string hex(uint32_t address)
{
    std::ostringstream text;
    text << "0x" << std::hex << address;
    return text.str();
}
