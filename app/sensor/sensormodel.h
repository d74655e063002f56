// The sensor models and all that differs between them. A new model is a new row of the table in sensormodel.cpp:
// nothing else in Kavalo asks for a model by its number. The libraries and Zerv-Loader do.
#pragma once

#include <vector>

struct SensorModel
{
    // Which parameters it has. The values are bits, so that a parameter can tell the models that it belongs to.
    enum Parameters
    {
        ShortRange = 1,
        ShortRangeMimo = 2,
        LongRange = 4,
        LongRangeMimo = 8,
        AllParameters = 16
    };

    // Which pages the hardware parameter dialog shows; bits, too.
    enum Pages
    {
        EveryPage = 1, // for no model: the user asks for them
        GeneralPages = 2,
        LongRangePages = 4,
        MimoPages = 8,
        DoorPages = 16,
        TransceiverPages = 32,
        DspPages = 64
    };

    // Which margins of its EEPROM the user changes as its sensitivity. Their limits are in the sensitivity dialog.
    enum Sensitivity
    {
        NoMargins,
        OneMargin,
        ShortRangeMargins, // one for each zone
        LongRangeMargins   // the same with other limits
    };

    // The sectors on the plot page, and how far its axes go, in metres.
    struct Plot
    {
        double beam;
        double longRange, mainRange, nearRange; // sensitivity zones
        double axis;                            // to both sides and ahead; 0: as the data need it
    };

    int productCode;  // 0 in the row for all models that have none
    const char* name; // in the hardware parameter dialog
    bool offered;     // when Kavalo starts

    // What it sends, and how
    bool spi;       // target lists over SPI, which the protocol analyzer reads
    bool ethernet;  // target lists over Ethernet
    bool uart;      // target lists over the UART link alone
    bool rawData;   // raw samples over Ethernet
    bool stopsRaw;  // Kavalo stops them when it disconnects
    bool recorded;  // Kavalo records its target lists; those recorded elsewhere may have gaps
    int pollPeriod; // ms between two looks for a new list from Ethernet

    // What becomes of its targets
    bool tracking;       // they go to the tracker, which takes them to come every 0.1 s
    bool zones;          // the site plan has alarm and ignore zones
    int trackerDefaults; // the model whose values the tracker starts with; 3423 for any that it does not know

    // What the views show at first, in metres.
    int circle1;
    int circle2;
    double distanceX; // to both sides
    double distanceY;
    float zoom; // of the site plan, with the sensor at its lower edge; 0: the user gives the sensor its place

    // Its beam
    int beamHalfAngle;      // degrees to both sides; the site plan shows no targets beyond
    double beamReach;       // m, on the site plan
    double trackPlotReach;  // m, in the tracker's plot
    int trackPlotHalfAngle; // degrees to both sides, there
    Plot plot;

    // Its settings and its firmware
    Parameters parameters;
    Sensitivity sensitivity;
    bool mimoAzimuth; // the switch of its azimuth calibration is a MIMO parameter
    bool stopBar;     // has the two zones of a stop bar, too
    Pages pages;
    int controller; // 26: TC26x, 29: TC29x

    // The last row is the one for all other models.
    static const std::vector<SensorModel>& all();
    static const SensorModel& of(int productCode);
};

// What a sensor is taken for that does not tell its model. A model without a row gets its pages.
constexpr int AssumedProductCode = 3422;
