// Parameter files keep a sensor's parameters for the next sensor: an XML document, scrambled.
//
//     <parameters type="Zerv-3422" ...>
//         <targetClustering type="float32_t" parameter="tacVelocityDifference">0.250</targetClustering>
//
// The groups and parameters stand in parametertable.cpp.
#pragma once

#include "paramsets/sensorparameterset.h"

#include <QStringList>
#include <optional>

struct ParameterFile
{
    QString model; // "Zerv-3422"
    sensorParameterSet_t set;
    QStringList unknown; // names that mean nothing, each behind its group
};

// None when the file is not whole, is not scrambled, or has a value that no sensor takes. The reason then says more,
// where there is more to say.
std::optional<ParameterFile> readParameterFile(const QString& path, QString& reason);

// Leaves out what was not read, and what this product does not have. Gives an empty text, or tells what went wrong; the
// file is then as it was.
QString writeParameterFile(const QString& path, uint16_t product, const sensorParameterSet_t& set);

// What a file of this product lacks with such a set. What it never has is not missing.
QStringList missingParameters(uint16_t product, const sensorParameterSet_t& set);
