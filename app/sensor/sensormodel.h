// The sensor models and what differs between them, one line each.
#pragma once

#include <stdexcept>

struct SensorModel
{
    int productCode;
    bool spi;      // sends its target lists over SPI, which the protocol analyzer reads
    bool ethernet; // sends its target lists over Ethernet
    bool rawData;  // streams raw samples over Ethernet
    bool tracking; // its target lists go to the tracker

    // What the views show at first, in metres.
    int circle1;
    int circle2;
    double distanceX; // to both sides
    double distanceY;

    static const SensorModel& of(int productCode);
};

inline const SensorModel& SensorModel::of(int productCode)
{
    //                                        spi    eth    raw    track
    static constexpr SensorModel models[] = {{3422, true, false, false, false, 25, 50, 60, 60},
                                             {3423, true, false, false, true, 25, 50, 60, 60},
                                             {3436, true, true, false, false, 50, 150, 150, 225},
                                             {3437, true, true, true, true, 50, 150, 150, 225},
                                             {3548, false, true, true, false, 100, 200, 60, 225}};
    for (const SensorModel& model : models)
        if (model.productCode == productCode) return model;
    throw std::invalid_argument("unknown sensor model");
}
