// Reads a parameter set from a sensor's EEPROM, and writes it there. The product code tells which groups of parameters
// the sensor has. The sensor must not be measuring.
//
// The first call without any answer ends the transfer, which then gives false. No other failure does. The last call
// that failed is named.
#pragma once

#include "paramsets/sensorparameterset.h"
#include "sensor/sensorlink.h"

// What the sensor refuses to tell stays marked as not read, and is no failure.
bool readParameters(SensorLink& link, uint16_t product, sensorParameterSet_t& set, QString& failedCall);

// Leaves out what was not read. A value that does not fit the sensor's type is not sent, and is a failure.
bool writeParameters(SensorLink& link, uint16_t product, const sensorParameterSet_t& set, QString& failedCall);
