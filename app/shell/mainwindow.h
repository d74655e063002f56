// Kavalo's main window: it shows the targets of one sensor, and every other window is opened from it.
//
//     mainwindow.cpp               what the window holds for its sensor model, and the order in which it ends
//     mainwindow_connections.cpp   the source of target lists
//     mainwindow_uart.cpp          the UART link and the settings read and written over it
//     mainwindow_commands.cpp      what the menus do to the sensor
//     mainwindow_tracker.cpp       the tracker, and where its tracks go
//     mainwindow_recording.cpp     recording and playback
//     mainwindow_view.cpp          view settings, status bar, engineering mode
#pragma once

#include "common/interfacemode.h"
#include "shell/ethernetlink.h"

#include <QMainWindow>
#include <QTimer>
#include <memory>
#include <zervlink.h>

class FirmwareUpdate;
class HardwareParameterDialog;
class QLabel;
class beagleRead;
class bht_interface;
class ethernetread;
class playbackControl;
class playbackThread;
class qRecordData;
class swplot;
struct SensorModel;
namespace Ui {
class MainWindow;
}

class MainWindow : public QMainWindow
{
    Q_OBJECT

public:
    // Shows itself, over the whole screen.
    MainWindow(QWidget* parent, int productCode);
    ~MainWindow() override;

signals:
    // The view settings, to all views.
    void signalHoldPlot(bool enable);
    void signalHideStaticDetections(bool enable);
    void signalHideMovingDetections(bool enable);
    void signalHideTargets(bool enable);
    void signalHideTracks(bool enable);
    void signalHideClass(bool enable);
    void signalHideClassOther(bool enable);
    void signalChangePointSize(double size);
    void signalChangeTrackSize(double size);
    void signalDistanceYMin(double distanceYmin);
    void signalDistanceYMax(double distanceYmax);
    void signalDistanceXMin(double distanceXmin);
    void signalDistanceXMax(double distanceXmax);
    void signalDefineStaticMin(double staticMin);
    void signalDefineStaticMax(double staticMax);
    void signalRCSMin(double Min);
    void signalRCSMax(double Max);
    void signalChangeCircle(int Line1, int Line2);
    void signalSetEnableScreenshots(bool enable, QString path);
    void signalUseInterferenceFilterTracker(bool b_use);

protected:
    // Ends the program, whatever other windows are open.
    void closeEvent(QCloseEvent* event) override;

private slots:
    // The source of target lists: an Ethernet sensor or the analyzer.
    void on_actionConnect_triggered();
    void on_actionDisconnect_triggered();

    // The UART link, for the sensor's settings.
    void on_actionConnect2_triggered();
    void on_actionDisconnect2_triggered();
    void on_pushButtonShowHWparm_clicked();
    void on_rbTargetListInterface_SPI_clicked();
    void on_rbTargetListInterface_ETH_clicked();
    void on_rbClusteringOn_clicked();
    void on_rbClusteringOff_clicked();
    void on_actionTarget_Clustering_triggered(bool checked);
    void on_rbRCS_clicked();
    void on_rbScaledAmplitude_clicked();
    void slotSetFrequencyChannel(int Channel);

    void on_actionRecord_triggered(bool checked);
    void on_actionPlayback_triggered();
    void slotPlaybackClose();
    void on_actionLoad_Tracker_dll_triggered(); // starts the tracker afresh
    void on_actionUpdate_Firmware_triggered();

    void slotWriteStatusbar(QString Status); // shown for five seconds
    void slotClearStatusLabel();
    void slotEngineeringMode(); // on and off

    void on_actionExit_triggered();
    void on_pushButtonClear_clicked();
    void on_toolButtonScreenshotPath_clicked();
    void on_checkEnableScreenshot_clicked(bool checked);

    void on_checkBoxHoldPlot_clicked(bool checked) { emit signalHoldPlot(checked); }
    void on_checkHideStatic_clicked(bool checked) { emit signalHideStaticDetections(checked); }
    void on_checkHideMoving_clicked(bool checked) { emit signalHideMovingDetections(checked); }
    void on_checkHideTargets_clicked(bool checked) { emit signalHideTargets(checked); }
    void on_checkHideTracks_clicked(bool checked) { emit signalHideTracks(checked); }
    void on_checkHideClass_clicked(bool checked) { emit signalHideClass(checked); }
    void on_checkHideClassOther_clicked(bool checked) { emit signalHideClassOther(checked); }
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

private:
    void createSitePlan();
    void adaptToModel();
    void disableWhatIsNotBuilt();
    void createStatusBarLabels();
    void changeCircles();

    void createTracker();

    void startRecording();
    void endRecording(); // if there is one; the user chooses its name

    bool connectEthernet();
    bool connectAnalyzer();
    void showSourceState(bool connected);
    void connectViews(); // and the tracker, to a source of target lists that is new

    void createHardwareParameterDialog();
    void showConnectError(const QString& text); // and closes the link
    void showUartState(bool connected);
    void readNetworkSettings();
    void readTargetListSettings();
    bool showTargetListInterface(); // false when the sensor does not tell it, like the next two
    bool showTargetClustering();
    bool showRcs();
    void setTargetListInterface(ZervTargetListInterface output);
    void setTargetClustering(bool enable, const char* failure);
    void setRcs(bool enable);
    void updateFrequencyChannelActions();
    void stopRawDataOutput(); // when the UART link is open

    const SensorModel& model;
    InterfaceMode interfaceMode;
    std::unique_ptr<Ui::MainWindow> ui;
    std::unique_ptr<swplot> sitePlan;
    std::unique_ptr<FirmwareUpdate> firmwareUpdate;  // from its first use on
    std::unique_ptr<bht_interface> trackerInterface; // for models with tracking

    // At most one worker is there, while its source is connected.
    std::unique_ptr<ethernetread> ethernetReader;
    std::unique_ptr<beagleRead> beagleReader;
    EthernetLink ethernetLink;

    std::unique_ptr<qRecordData> recorder; // while a recording runs
    std::unique_ptr<playbackThread> playbackPlayer;
    std::unique_ptr<playbackControl> playbackControlWindow;

    std::unique_ptr<HardwareParameterDialog> hwParameterDialog; // owns the UART link
    bool uartConnected = false;
    // As last read over it.
    ZervIPConfig sensorIpConfig{};
    ZervIPDestination sensorIpDestination{};

    QLabel* interfaceStateLabel; // the link that brings target lists
    QLabel* uartStateLabel;
    QLabel* messageLabel;
    QTimer statusTimer;
};
