// What the main window's docks and menus do to the sensor. Settings are written to its EEPROM and read from its RAM.
// What it does not take, the user is told, and sees again what it has.
#pragma once

#include <QString>
#include <zervlink.h>

class QWidget;
class SensorLink;
struct SensorModel;
namespace Ui {
class MainWindow;
}

class SensorCommands
{
public:
    SensorCommands(QWidget* window, Ui::MainWindow& form, SensorLink& link, const SensorModel& model);

    void showSettings(); // as the sensor has them now

    void setTargetListInterface(ZervTargetListInterface output);
    void setTargetClustering(bool enable, const QString& failure);
    void setRcs(bool enable);
    void setFrequencyChannel(int Channel);

private:
    // False when the sensor does not tell it.
    bool showTargetListInterface();
    bool showTargetClustering();
    bool showRcs();

    void updateFrequencyChannelActions();

    QWidget* const window;
    Ui::MainWindow& form;
    SensorLink& link;
    const SensorModel& model;
};
