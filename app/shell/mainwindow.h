// Kavalo's main window: it shows the targets of one sensor, and every other window is opened from it. What a button or
// menu does beyond this window stands with whoever knows:
//
//     acquisition/targetsource.h   connecting the sensor's targets
//     shell/uartconnection.h       connecting its settings
//     shell/sensorcommands.h       the settings in the docks and menus
//     shell/recordingsession.h     recording
//     mainwindow_view.cpp          view settings, status bar, engineering mode
//     mainwindow_configuration.cpp the configuration file and the site plan's wizard
//
// A new window is a member, its creation in createWindows() and its place in ~MainWindow(). It connects itself to what
// it is given there.
#pragma once

#include "common/hub.h"

#include <QTimer>
#include <functional>
#include <memory>

class AboutDialog;
class FirmwareUpdate;
class HardwareParameterDialog;
class Playback;
class QLabel;
class RecordingSession;
class SensorCommands;
class TargetSource;
class UartConnection;
class bht_interface;
class myCamera;
class plotter;
class qVideoDecoder;
class swplot;
class wizard;
struct SensorModel;
struct sw_siteplan_t;
namespace Ui {
class MainWindow;
}

class MainWindow : public Hub
{
    Q_OBJECT

public:
    // Shows itself, over the whole screen.
    MainWindow(QWidget* parent, int productCode);
    ~MainWindow() override;

public slots:
    void slotWriteStatusbar(QString Status) override;

protected:
    void resizeEvent(QResizeEvent* event) override;
    // Ends the program, whatever other windows are open, unless the user wants to go on.
    void closeEvent(QCloseEvent* event) override;

private slots:
    // The source of target lists: an Ethernet sensor or the analyzer.
    void on_actionConnect_triggered();
    void on_actionDisconnect_triggered();

    // The UART link, for the sensor's settings.
    void on_actionConnect2_triggered();
    void on_actionDisconnect2_triggered();

    // The sensor's settings
    void on_pushButtonShowHWparm_clicked();
    void on_actionSave_Parameter_to_File_triggered();
    void on_actionLoad_Parameter_from_File_triggered();
    void on_rbTargetListInterface_SPI_clicked();
    void on_rbTargetListInterface_ETH_clicked();
    void on_rbClusteringOn_clicked();
    void on_rbClusteringOff_clicked();
    void on_actionTarget_Clustering_triggered(bool checked);
    void on_rbRCS_clicked();
    void on_rbScaledAmplitude_clicked();
    void slotSetFrequencyChannel(int Channel);
    void on_actionFrequency_Channel_1_triggered() { slotSetFrequencyChannel(1); }
    void on_actionFrequency_Channel_2_triggered() { slotSetFrequencyChannel(2); }
    void on_actionChange_Sensitivity_triggered();
    void on_actionNetwork_Settings_triggered();
    void on_pbSetModulationParameter_clicked();
    void on_rbTargetList_clicked();
    void on_rbAdcOutput_clicked();
    void on_actionset_PLL_frequency_24_069_GHz_triggered();
    void on_actionset_PLL_frequency_24_1545_GHz_triggered();
    void on_actionset_PLL_frequency_24_240_GHz_triggered();
    void on_actionUpdate_Firmware_triggered();

    // Recordings
    void on_actionRecord_triggered(bool checked);
    void on_actionPlayback_triggered();
    void slotPlaybackClose();

    // Tracker
    void on_pushButtonShowTrackParm_clicked();
    void on_actionLoad_Tracker_dll_triggered(); // starts it afresh

    // Site plan
    void on_actionConfiguration_triggered();
    void on_actionSave_Kavalo_Configuration_to_File_triggered();
    void on_actionLoad_Kavalo_Configuration_from_File_triggered();

    // This window
    void on_actionExit_triggered();
    void on_actionAbout_triggered();
    void slotEngineeringMode(); // on and off
    void slotClearStatusLabel();
    void on_pushButtonClear_clicked();
    void on_toolButtonScreenshotPath_clicked();
    void on_lineEditScreenshotPath_textEdited(const QString& path);
    void on_lineEditScreenshotPath_editingFinished();
    void on_checkEnableScreenshot_clicked(bool checked);

    // View settings
    void on_checkBoxHoldPlot_clicked(bool checked) { emit signalHoldPlot(checked); }
    void on_checkHideStatic_clicked(bool checked) { emit signalHideStaticDetections(checked); }
    void on_checkHideMoving_clicked(bool checked) { emit signalHideMovingDetections(checked); }
    void on_checkHideTargets_clicked(bool checked) { emit signalHideTargets(checked); }
    void on_checkHideTracks_clicked(bool checked) { emit signalHideTracks(checked); }
    void on_checkHideClass_clicked(bool checked) { emit signalHideClass(checked); }
    void on_checkHideClassOther_clicked(bool checked) { emit signalHideClassOther(checked); }
    // "Use Interference Filter", a setting of the tracker; not the site plan's hideTargetsXY.
    void on_checkHideTargetsXY_clicked(bool checked) { emit signalUseInterferenceFilterTracker(checked); }
    void on_doubleSpinPointSize_valueChanged(double arg1) { emit signalChangePointSize(arg1); }
    void on_doubleSpinTrackSize_valueChanged(double arg1) { emit signalChangeTrackSize(arg1); }
    void on_doubleSpinDistanceY_Min_valueChanged(double arg1) { emit signalDistanceYMin(arg1); }
    void on_doubleSpinDistanceY_Max_valueChanged(double arg1) { emit signalDistanceYMax(arg1); }
    void on_doubleSpinDistanceX_Min_valueChanged(double arg1) { emit signalDistanceXMin(arg1); }
    void on_doubleSpinDistanceX_Max_valueChanged(double arg1) { emit signalDistanceXMax(arg1); }
    void on_doubleSpinDefineStatic_Min_valueChanged(double arg1) { emit signalDefineStaticMin(arg1); }
    void on_doubleSpinDefineStatic_Max_valueChanged(double arg1) { emit signalDefineStaticMax(arg1); }
    void on_doubleSpinRCS_Min_valueChanged(double arg1) { emit signalRCSMin(arg1); }
    void on_doubleSpinRCS_Max_valueChanged(double arg1) { emit signalRCSMax(arg1); }
    void on_spinBox_Line1_valueChanged(int) { changeCircles(); }
    void on_spinBox_Line2_valueChanged(int) { changeCircles(); }
    void on_spinBox_Angle1_valueChanged(int arg1) { emit signalChangeBeam(0, 0, arg1); }

private:
    void finishForm();
    void createStatusBarLabels();
    void createWindows();
    void adaptToModel();

    // Ask what is to become of the user's work. False: it goes on.
    bool mayEnd();
    bool maySitePlanGo();
    bool mayTrackerParametersGo();
    bool mayGo(const QString& question, const std::function<bool()>& save);
    bool isBusy() const;
    bool hasUnsavedWork() const;
    bool saveConfiguration();

    void showSourceState(bool connected, const QString& state);
    void showUartState(bool connected, const QString& state);
    void showSettings();
    bool isUartOpen(); // tells the user when it is not
    void changeCircles();
    void showViewSettings(const sw_siteplan_t& plan);

    const SensorModel& model;
    const std::unique_ptr<Ui::MainWindow> ui;
    QLabel* interfaceStateLabel; // the link that brings target lists
    QLabel* uartStateLabel;
    QLabel* messageLabel;
    QTimer statusTimer;
    bool isAsking = false; // what is to become of the user's work

    // In the order of createWindows()
    std::unique_ptr<HardwareParameterDialog> hwParameterDialog; // owns the UART link

    std::unique_ptr<plotter> plotPage; // seen in the engineering mode

    std::unique_ptr<swplot> sitePlan;
    std::unique_ptr<wizard> configWizard;

    std::unique_ptr<bht_interface> trackerInterface; // for models with tracking

    std::unique_ptr<FirmwareUpdate> firmwareUpdate; // from its first use on
    std::unique_ptr<AboutDialog> aboutDialog;       // likewise

    std::unique_ptr<myCamera> cameraPanel;

    std::unique_ptr<Playback> playback;          // while it runs
    std::unique_ptr<qVideoDecoder> videoDecoder; // then in the place of the camera panel

    std::unique_ptr<UartConnection> uart;
    std::unique_ptr<SensorCommands> sensorCommands;
    std::unique_ptr<TargetSource> source;
    std::unique_ptr<RecordingSession> recording;

    std::unique_ptr<QObject> gnomeSession; // on GNOME
};
