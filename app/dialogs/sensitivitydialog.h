// Sets how sensitive the sensor is: by the threshold margins of its three range zones, each with a slider, or by one
// margin for all. Set writes to the sensor's EEPROM what the user has changed and nothing else.
#pragma once

#include <QDialog>
#include <functional>
#include <list>
#include <memory>

class QLabel;
class QSlider;
class SensorLink;
struct SensorParameter;
namespace Ui {
class sensitivitydialog;
}

class sensitivitydialog : public QDialog
{
    Q_OBJECT

public:
    // Asks the sensor for its settings, and tells the user when it does not say them.
    sensitivitydialog(SensorLink& link, int productCode, QWidget* parent = nullptr);
    ~sensitivitydialog() override;

private slots:
    void on_pushButtonSet_clicked();
    void on_pushButtonDefault_clicked();
    void on_pushButtonAbort_clicked() { reject(); }

private:
    struct Setting
    {
        const char* name; // in messages
        const SensorParameter& parameter;
        std::function<double()> chosen; // by the user
        bool changed = false;           // and not yet written
    };
    struct Zone
    {
        int lowest, highest; // of the slider
        int defaultMargin;   // where the slider stands at 0; each step to the right lowers it by one
    };
    static const Zone shortRange[3], longRange[3];

    void addZone(const char* name, const SensorParameter& margin, const Zone& zone, QSlider* slider, QLabel* text);
    void addSingleMargin();
    bool read(const SensorParameter& parameter, double& count);
    bool write(const Setting& setting, double count); // tells the user when the sensor does not take it
    void setChanged(Setting& setting, bool changed);

    std::unique_ptr<Ui::sensitivitydialog> ui;
    SensorLink& link;
    const bool hasZones;
    std::list<Setting> settings;
    bool allRead = true;
};
