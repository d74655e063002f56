// The table of a sensor's parameters: for each one its place in the record, in the sensor and in the parameter file.
#pragma once

#include "paramsets/sensorparameterset.h"
#include "sensor/sensormodel.h"
#include "sensor/sensorparameter.h"

#include <cmath>
#include <vector>

// How a value stands in the parameter file.
struct ParameterType
{
    const char* name;
    std::optional<double> (*number)(const QString& text); // none for a text that this type cannot have
    bool isSwitch = false;                                // 0 or 1
};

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
    const ParameterType& type;
    int decimals;
    Models models;
    static constexpr int AsNeeded = -1; // so many decimals that the same number is read again

    // Without functions where the sensor has no such parameter.
    const SensorParameter& sensor;
    bool isWritten; // to the sensor

    // A sensor may hold infinity, or what is no number.
    bool isRead(const sensorParameterSet_t& set) const { return value(set) != value({}) && std::isfinite(value(set)); }

    double count(const sensorParameterSet_t& set) const
    {
        return sensor.steps == 1 ? value(set) : std::round(value(set) * sensor.steps);
    }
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
