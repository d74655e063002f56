// What the main window's docks and menus do to the sensor, and show of it. Settings are written to its EEPROM and read
// from its RAM. What it does not take, the user is told, and sees again what it has.
#pragma once

#include "sensor/sensorlink.h"

#include <QObject>

class HardwareParameterDialog;
class Hub;
struct SensorModel;
namespace Ui {
class MainWindow;
}

class SensorCommands : public QObject
{
public:
    SensorCommands(Hub* window, Ui::MainWindow& form, HardwareParameterDialog& sensor, const SensorModel& model);

    // For a sensor that was just connected. From then on they stay as it has them, whoever changes them.
    void showSettings();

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
    // Each reads a setting and shows it; false when the sensor does not tell it.
    using Show = bool (SensorCommands::*)();
    bool showSerialNumber();
    bool showTargetListInterface();
    bool showTargetClustering();
    bool showRcs();
    bool showFrequencyChannel();

    void showWhatTheTrackerGets();  // which the user does not change here
    void showWhatTheTrackerWants(); // until the sensor tells what it has
    bool showNow(Show show);        // else it is outdated
    static constexpr int Tries = 3; // some sensors never tell one of them
    void setOutdated(Show show, int tries);
    void updateFrequencyChannelActions();

    Hub* const window;
    Ui::MainWindow& form;
    HardwareParameterDialog& sensor;
    SensorLink& link;
    const SensorModel& model;
    std::vector<std::pair<Setting, Show>> shown; // of the connected sensor
    std::vector<std::pair<Show, int>> outdated;  // in the order in which they are read again, and how often at most
    std::vector<Show> untold;                    // at showNow(). They wait while any answer is missing
};
