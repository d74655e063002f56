// The API object: the open ports and every family of commands.
#pragma once

#include "boardcommands.h"
#include "calibrationdatacommands.h"
#include "calibrationruncommands.h"
#include "identitycommands.h"
#include "installationcommands.h"
#include "limitcommands.h"
#include "mimocommands.h"
#include "networkcommands.h"
#include "operationcommands.h"
#include "outputcommands.h"
#include "parametercommands.h"
#include "powercommands.h"
#include "processingcommands.h"
#include "rawdatacommands.h"
#include "receivercommands.h"
#include "sensorcommands.h"
#include "servicecommands.h"
#include "tablecommands.h"
#include "targetlistcommands.h"
#include "thresholdcommands.h"
#include "transmittercommands.h"

// Joins the port table with the command families, so that one object finds the port for a handle
// and runs any command on it. The exports name a command as &zerv_api::cmdX. That name is looked
// up in all bases, so declaring it in two families makes it ambiguous, and an overloaded one
// leaves locked unable to deduce its parameters.
class zerv_api : public Ports,
                 public TargetListCommands,
                 public RawDataCommands,
                 public TableCommands,
                 public ServiceCommands,
                 public IdentityCommands,
                 public OperationCommands,
                 public SensorCommands,
                 public NetworkCommands,
                 public OutputCommands,
                 public InstallationCommands,
                 public ThresholdCommands,
                 public ProcessingCommands,
                 public ParameterCommands,
                 public LimitCommands,
                 public PowerCommands,
                 public CalibrationDataCommands,
                 public CalibrationRunCommands,
                 public MimoCommands,
                 public ReceiverCommands,
                 public TransmitterCommands,
                 public BoardCommands
{
public:
    // Reads the sensor's modulation and product code and keeps them with the port.
    int initSystem(ZervHandle* handle, uint8_t address, uint32_t timeout);

    // Restarts the sensor and waits until the same product answers again.
    int cmdResetSensor(ZervHandle* handle, uint8_t address);

    // Needs no handle and touches no port; a null version gives ZervNullPointer.
    int getApiVersion(float* version);
};

// Bound while zerv_api.cpp initialises its statics, so static initialisers in other source files
// cannot count on it yet.
extern zerv_api& myInterFaceDll;
