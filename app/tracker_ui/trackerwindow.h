// A window that shows the tracker at work. It is drawn after each cycle, but only while it can be seen.
#pragma once

#include "tracker_ui/trackerview.h"

#include <QWidget>

class TrackerWindow : public QWidget
{
    Q_OBJECT

public:
    explicit TrackerWindow(TrackerView& view) : view(view) {}
    void refreshIfSeen()
    {
        if (isVisible() && !isMinimized()) refresh();
    }

signals:
    void signalSetMarkedTrack(); // the user has marked a track or a target

protected:
    virtual void refresh() = 0;
    void showEvent(QShowEvent*) override { refresh(); }

    TrackerView& view;
};
