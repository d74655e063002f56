// Everything of the tracker that Kavalo has: the tracker itself, the worker that runs it, and its windows.
#pragma once

#include "tracker_ui/bht_execute.h"
#include "tracker_ui/sharedtracker.h"

#include <QVector>

class Hub;
class bht_debugging;
class bht_parameter;
class swplot;
struct SensorModel;

class bht_interface : public QObject
{
    Q_OBJECT

public:
    explicit bht_interface(int productCode);
    ~bht_interface() override;

    // Tracks every list of the window's; the plan shows the tracks, and tells of the site.
    void connectTracker(const Hub& window, swplot& sitePlan);

    // Starts the tracker afresh: the model's parameter values, no tracks. It keeps what the site plan told.
    void slotLoadLibrary();

    // What the site plan tells of the sensor and its surroundings, at any time. False: the tracker refuses it.
    bool slotSetIgnoreZone(const QVector<bt_ignore_zone_t>& zones); // all there are, in the sensor's frame
    bool slotSetInstallationHeight(float height);                   // m
    bool slotSetInstallationAngle(float angle);                     // the sensor's elevation, degrees

    bool hasWindows() const { return debuggingWindow != nullptr; } // not when the tracker could not start
    void showDebuggingWindow();

    bool isSettled() const; // as bht_parameter's; also when there are no windows
    bht_parameter& parameters() { return *parameterWindow; }

    bht_execute& worker() { return execute; }

signals:
    // By the user, in the parameter window, or loaded there.
    void signalHeightEntered(float height, bool loaded);
    void signalAngleEntered(float angle, bool loaded);

private:
    void createTrackerWindows();
    void setDefaultParameter();
    void takeOverParameters(bool loaded);

    const SensorModel& model;
    QVector<bt_ignore_zone_t> ignoreZones;
    float installationHeight = 3;
    float installationAngle = 3;
    SharedTracker tracker;
    TrackHistory history;
    std::unique_ptr<bht_parameter> parameterWindow;
    std::unique_ptr<bht_debugging> debuggingWindow;
    bht_execute execute{tracker, history}; // ends before the windows to which it sends
};
