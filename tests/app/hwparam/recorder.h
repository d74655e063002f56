// Takes the place of the serial API and writes down how it is called.
#pragma once

#include <string>
#include <vector>

struct Recorder
{
    std::vector<std::string> calls; // as "Zerv_setTxAntenna(2, 100, 1000)", with * for what is read
    int result = 0;                 // what each call returns
    long answer = 0;                // what each call reads

    std::vector<std::string> take()
    {
        std::vector<std::string> taken;
        taken.swap(calls);
        return taken;
    }
};
extern Recorder recorder;
