// The table of a sensor's parameters: for each one its place in the record, in the sensor and in the parameter file.
#pragma once

#include "paramsets/sensorparameterset.h"
#include "sensor/sensormodel.h"
#include "sensor/sensorparameter.h"

#include <vector>

struct Parameter
{
    // Bits of SensorModel::Parameters.
    enum Models
    {
        NoModel = 0,
        CompleteModels = SensorModel::AllParameters,
        InterferenceModels = SensorModel::ShortRange | SensorModel::ShortRangeMimo | CompleteModels,
        ThresholdModels = SensorModel::ShortRange | SensorModel::LongRange | CompleteModels,
        MimoModels = SensorModel::ShortRangeMimo | SensorModel::LongRangeMimo | CompleteModels,
        PlainClusteringModels = SensorModel::ShortRange | SensorModel::ShortRangeMimo | SensorModel::LongRange,
        ClusteringModels = PlainClusteringModels | CompleteModels,
        AllModels = ClusteringModels | SensorModel::LongRangeMimo
    };

    const char* name;
    double (*value)(const sensorParameterSet_t&);
    void (*setValue)(sensorParameterSet_t&, double);

    // In the parameter file. A parameter with other decimals for other models has a row for each.
    int place; // from 1 on; 0 for what is not written there, but may be read
    const char* type;
    int decimals;
    Models models;

    // Without functions where the sensor has no such parameter.
    const SensorParameter& sensor;
    bool isWritten; // to the sensor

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
