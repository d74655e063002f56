// The main window as the other windows know it: what it tells all of them, and what they tell it. Each of them connects
// itself to what it needs.
#pragma once

#include "sensor/targetlist.h"

#include <QMainWindow>

class Hub : public QMainWindow
{
    Q_OBJECT

public:
    using QMainWindow::QMainWindow;

public slots:
    virtual void slotWriteStatusbar(QString Status) = 0; // shown for five seconds

    // A source of target lists has ended or fallen silent: what it sent goes from all views, also what they are still
    // to draw, and the tracker begins afresh.
    void slotForgetTargets()
    {
        QMetaObject::invokeMethod(
            this,
            [this] {
                emit signalResetAllTracks();
                emit signalPlotTargetData({});
            },
            Qt::QueuedConnection);
    }

signals:
    // Every target list, whatever its source. Comes in the source's thread.
    void signalPlotTargetData(QList<targetList_vx> Targetdata);
    void signalResetAllTracks(); // the next list does not follow on the last one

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
    void signalChangeBeam(double distX, double distY, double angle);
    void signalSetEnableScreenshots(bool enable, QString path);
    void signalUseInterferenceFilterTracker(bool b_use);
};
