#pragma once

// How a sensor's target lists reach the program. The numbers stand in recordings.
enum InterfaceMode
{
    EthernetInterface = 0,
    SpiInterface = 1, // through the protocol analyzer
    UartInterface = 3
};
