// Everything of the tracker that Kavalo has: the tracker itself and the worker that runs it.
#pragma once

#include "tracker_ui/bht_execute.h"
#include "tracker_ui/sharedtracker.h"

#include <QVector>

class Hub;
class swplot;

class bht_interface
{
public:
    explicit bht_interface(int productCode);

    void connectTo(const Hub& window, const swplot& sitePlan); // tracks every list; the plan shows the tracks

    // Starts the tracker afresh: the model's parameter values, no tracks. It keeps what the site plan told.
    void slotLoadLibrary();

    // What the site plan tells of the sensor and its surroundings, at any time. False: the tracker refuses it.
    bool slotSetIgnoreZone(const QVector<bt_ignore_zone_t>& zones); // all there are, in the sensor's frame
    bool slotSetInstallationHeight(float height);                   // m
    bool slotSetInstallationAngle(float angle);                     // the sensor's elevation, degrees

    bht_execute& worker() { return execute; }

private:
    const int productCode;
    QVector<bt_ignore_zone_t> ignoreZones;
    float installationHeight = 3;
    float installationAngle = 3;
    SharedTracker tracker;
    bht_execute execute{tracker};
};
