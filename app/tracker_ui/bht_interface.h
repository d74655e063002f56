// Everything of the tracker that Kavalo has: the tracker itself and the worker that runs it.
#pragma once

#include "tracker_ui/bht_execute.h"
#include "tracker_ui/sharedtracker.h"

class Hub;
class swplot;

class bht_interface
{
public:
    explicit bht_interface(int productCode);

    void connectTo(const Hub& window, const swplot& sitePlan); // tracks every list; the plan shows the tracks

    // Starts the tracker afresh: the model's parameter values, no tracks, no ignore zones.
    void slotLoadLibrary();

    bht_execute& worker() { return execute; }

private:
    const int productCode;
    SharedTracker tracker;
    bht_execute execute{tracker};
};
