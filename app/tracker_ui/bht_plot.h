// What the tracker sees, from above: the targets of the latest list with their clusters, the tracks with all that the
// tracker knows of them, the sensor's beam and the ignore zones. The boxes below choose what is drawn, and how large.
#pragma once

#include "tracker_ui/trackerwindow.h"

#include <QSet>

class plottingWidget;
struct SensorModel;
namespace Ui {
class bht_plot;
}

class bht_plot : public TrackerWindow
{
    Q_OBJECT

public:
    bht_plot(TrackerView& view, const SensorModel& model);
    ~bht_plot() override;

protected:
    void refresh() override;

private:
    struct TrackGraph;
    static const std::vector<TrackGraph>& trackGraphs();

    void drawSensorBeam(const SensorModel& model);
    void addTargetGraphs();
    void addTrackGraphs(uint32_t trackId, const QColor& color);
    void removeTrackGraphs(uint32_t trackId);
    void lookChanged();

    void showIgnoreZones();
    void showTargets();
    void showClusters();
    void showTracks();
    void showMarks();
    void setPoints(const QString& graph, const Curve& points);

    std::unique_ptr<Ui::bht_plot> ui;
    plottingWidget* plot;
    QHash<uint32_t, QColor> tracks; // whose graphs are there
    QSet<int> clusters;             // likewise
};
