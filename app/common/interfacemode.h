#pragma once

// How a sensor's target lists reach the program.
enum InterfaceMode
{
    EthernetInterface,
    SpiInterface, // through the protocol analyzer
    UartInterface
};
