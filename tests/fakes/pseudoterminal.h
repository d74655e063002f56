// A serial port made of software. Programs open it by its name; the fakes have the other end of the line.
#pragma once

#include <string>

class PseudoTerminal
{
public:
    PseudoTerminal();
    ~PseudoTerminal() { unplug(); }
    PseudoTerminal(const PseudoTerminal&) = delete;

    const std::string& port() const { return name; }

    // To read, write and poll without waiting; -1 once unplugged.
    int line() const { return master; }

    // Takes the port away, as if the cable was pulled.
    void unplug();

private:
    std::string name;
    int master = -1;
    int keptOpen = -1; // without it, the line would hang up whenever a program closes the port
};
