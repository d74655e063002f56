// The table of a sensor's parameters: for each one its place in the record, in the sensor and in the parameter file.
#pragma once

#include "sensor/sensorlink.h"
#include "paramsets/sensorparameterset.h"

#include <functional>
#include <vector>

// How a parameter gets out of the sensor's EEPROM and into it. Both give the serial API's result. Empty where the
// sensor has no such parameter, or where it is not written.
struct SensorCalls
{
    QString getter;
    std::function<int(SensorLink&, double& value)> get;
    QString setter;
    std::function<int(SensorLink&, double value)> set;
};

struct Parameter
{
    enum Models
    {
        NoModel = 0,
        M3422 = 1,
        M3423 = 2,
        M3436 = 4,
        M3437 = 8,
        Others = 16, // all that have no name here
        InterferenceModels = M3422 | M3423 | Others,
        ThresholdModels = M3422 | M3436 | Others,
        MimoModels = M3423 | M3437 | Others,
        M3422_3423_3436 = M3422 | M3423 | M3436,
        ClusteringModels = M3422_3423_3436 | Others,
        All = ClusteringModels | M3437
    };

    const char* name;
    double (*value)(const sensorParameterSet_t&);
    void (*setValue)(sensorParameterSet_t&, double);

    // In the parameter file. A parameter with other decimals for other models has a row for each.
    int place; // from 1 on; 0 for what is not written there, but may be read
    const char* type;
    int decimals;
    Models models;

    SensorCalls sensor;

    bool isRead(const sensorParameterSet_t& set) const { return value(set) != value({}); }
};

// The groups stand in the order in which a sensor gets them.
struct ParameterGroup
{
    enum Kind
    {
        InterferenceCanceling = 1,
        SignalProcessing = 2,
        AngleCalculation = 4,
        FftWindows = 8,
        Thresholds = 16,
        DbfThresholds = 32,
        TimeClustering = 64,
        TargetClustering = 128,
        StopBar = 256,
        Mimo = 512
    };

    Kind kind;
    const char* element; // in the parameter file
    std::vector<Parameter> parameters;
};

const std::vector<ParameterGroup>& parameterTable();
