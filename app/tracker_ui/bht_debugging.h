// Opens the windows that show the tracker at work, and brings each of them up to date after each cycle.
#pragma once

#include "tracker_ui/trackerwindow.h"

struct SensorModel;
namespace Ui {
class bht_debugging;
}

class bht_debugging : public QWidget
{
    Q_OBJECT

public:
    bht_debugging(const TrackHistory& history, const SensorModel& model, QWidget& parameterWindow);
    ~bht_debugging() override;

public slots:
    void updateDebugWindows(TrackerStatePtr state);

private:
    void refresh();

    TrackerView view;
    std::unique_ptr<Ui::bht_debugging> ui;
    std::vector<std::unique_ptr<TrackerWindow>> windows;
};

// In front of the others, whether it was open before or not.
void bringUp(QWidget& window);
