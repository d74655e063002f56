// What the main window's docks and menus do to the sensor. Settings are written to its EEPROM and read from its RAM.
// What it does not take, the user is told, and sees again what it has.
#pragma once

#include "sensor/sensorlink.h"

class HardwareParameterDialog;
class Hub;
struct SensorModel;
namespace Ui {
class MainWindow;
}

class SensorCommands
{
public:
    SensorCommands(Hub* window, Ui::MainWindow& form, HardwareParameterDialog& sensor, const SensorModel& model);

    // As the sensor has them now: all, or what was written.
    void showSettings(const Setting& written = Setting::every());

    void setTargetListInterface(ZervTargetListInterface output);
    void setTargetClustering(bool enable, const QString& failure);
    void setRcs(bool enable);
    void setFrequencyChannel(int Channel);

    // Asks the user for them. True when the sensor may have changed any.
    bool changeNetworkSettings();

    // Their controls are hidden.
    void setModulation();
    void setApplicationMode(ZervApplicationMode mode);
    void setPllFrequency(uint32_t kHz); // the sensor then stands still

private:
    // False when the sensor does not tell it.
    bool showTargetListInterface();
    bool showTargetClustering();
    bool showRcs();
    bool showFrequencyChannel();

    // Once more, when the sensor is silent now and then answers again.
    void showLater(bool (SensorCommands::*show)());

    void updateFrequencyChannelActions();

    Hub* const window;
    Ui::MainWindow& form;
    HardwareParameterDialog& sensor;
    SensorLink& link;
    const SensorModel& model;
};
