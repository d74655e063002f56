// The window: up to three sensors, the distance and velocity of each one's first target over time, and the settings of
// the one that is selected. It calls no function of zervlink itself, but asks the port's SerialConnectionWatcher.
#pragma once

#include "aboutdialog.h"
#include "selectcomdialog.h"
#include "serialconnectionwatcher.h"

#include <QFile>
#include <QHash>
#include <QMainWindow>
#include <map>
#include <memory>

class QCPGraph;
class QCPItemText;
class QComboBox;
class QCustomPlot;
class QLabel;
class QSpinBox;
class QTableWidgetItem;

namespace Ui {
class MainWindow;
}

class MainWindow : public QMainWindow
{
    Q_OBJECT

public:
    MainWindow();
    ~MainWindow() override;

protected:
    void closeEvent(QCloseEvent* event) override;

signals: // to the watchers
    void signal_AddSystem(const QString& port, ZervBaudrate baudrate, uint8_t adress, const QString& systemKey);
    void signal_RemoveSystem(const QString& systemName);
    void signal_StartAquisition(const QString& systemName);
    void signal_StopAquisition(const QString& systemName);
    void signal_GetAquisitionState(const QString& systemName);
    void signal_ChangeFilter(const QString& systemName, ZervOutput_filter filter);
    void signal_GetSerialNumber(const QString& systemName);
    void signal_GetDeviceName(const QString& systemName);
    void signal_GetFirmwareVersion(const QString& systemName);
    void signal_GetFrequencyChannel(const QString& systemName);
    void signal_SetFrequencyChannel(const QString& systemName, ZervFrequencyChannel channel);
    void signal_GetOutputSettings(const QString& systemName, ZervOutputNumber outputNumber);
    void signal_SetOutputSettings(const QString& systemName, ZervOutputNumber outputNumber, ZervOutput output);
    void signal_GetDeviceAdress(const QString& systemName);
    void signal_SetDeviceAdress(const QString& systemName, uint8_t adress);

private slots:
    void slot_AddSystem(const QString& port, ZervBaudrate baudrate, uint8_t adress, const QString& systemKey);

    // Answers of the watchers
    void slot_SystemAdded(const QString& systemName);
    void slot_SystemInitFailed(const QString& systemName);
    void slot_SystemRemoved(const QString& systemName);
    void slot_TargetListReceived(const QString& systemName, const ZervTargetList& targetlist);
    void slot_NoTargetList(const QString& systemName);
    void slot_AquisitionStarted(const QString& systemName);
    void slot_AquisitionStopped(const QString& systemName);
    void slot_CheckAquisitionState(const QString& systemName, bool running);
    void slot_FilterChanged(const QString& systemName);
    void slot_SerialNumberReceived(const QString& systemName, uint32_t serial);
    void slot_DeviceNameReceived(const QString& systemName, const QString& devName);
    void slot_FirmwareReceived(const QString& systemName, const QString& firmware);
    void slot_FrequencyChannelReceived(const QString& systemName, ZervFrequencyChannel channel);
    void slot_OutputSettingsReceived(const QString& systemName, ZervOutputNumber outputNumber, ZervOutput setting);
    void slot_DeviceAdressReceived(const QString& systemName, int adress);
    void slot_DeviceAdressChanged(const QString& systemName, int adress);
    void slot_Error(const QString& systemName, ZervResult result);

    void on_pushButton_add_clicked();
    void on_pushButton_remove_clicked();
    void on_tableWidget_Devices_itemClicked(QTableWidgetItem* item);
    void on_pushButton_StartAquisition_clicked();
    void on_pushButton_SetValues_clicked();
    void on_actionRecord_triggered();
    void on_actionStop_triggered();
    void on_actionAbout_triggered();
    void on_actionExit_triggered();

private:
    struct System
    {
        int id; // 1 to 3: decides its colour and its place in the plots, and stands for it in recordings
        QCPGraph* distanceGraph;
        QCPGraph* speedGraph;
        QCPItemText* lcdDistance;
        QCPItemText* lcdSpeed;
        bool running = false;
    };

    void connectWatcher(SerialConnectionWatcher& watcher);
    int lowestFreeId() const;
    void removePlots(const QString& systemName);
    void replot();
    void selectSystem(const QString& systemName); // an empty name selects none
    void showSetting(const QString& systemName, QLabel* label, const QString& text);
    void showSetting(const QString& systemName, QSpinBox* field, int value);
    void showSetting(const QString& systemName, QComboBox* field, int index);
    void record(int id, const ZervTarget& target);
    void endRecording(const QString& problem); // empty when there was none
    void updateRecordActions();
    void showStatus(const QString& text);

    const std::unique_ptr<Ui::MainWindow> ui;
    std::map<QString, SerialConnectionWatcher> watchers; // by their ports
    selectComDialog comDialog{this};
    AboutDialog aboutDialog;

    QHash<QString, System> systems; // by their names, also those that are being connected
    QString selectedSystem;
    QHash<const QWidget*, int> told; // its settings, by the fields that show them
    QFile recordFile;                // open while a recording runs
};
