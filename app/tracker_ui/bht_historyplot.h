// The life of the marked track: its own values, its features and the targets that it took, over its age. The boxes
// below choose what is drawn. The title names the track, and a text at each curve its value.
#pragma once

#include "tracker_ui/trackerwindow.h"

class QCheckBox;
class plottingWidget;
namespace Ui {
class bht_historyPlot;
}

class bht_historyPlot : public TrackerWindow
{
    Q_OBJECT

public:
    explicit bht_historyPlot(TrackerView& view);
    ~bht_historyPlot() override;

protected:
    void refresh() override;

private slots:
    void on_pushButton_clicked(); // fits the axes to the graphs

private:
    void addGraph(const QString& name, size_t value);
    void showName(int graph, const QString& name, const Curve& curve);

    std::unique_ptr<Ui::bht_historyPlot> ui;
    plottingWidget* plot;
    std::vector<QCheckBox*> boxes; // one for each of TrackValues
    QStringList graphs;            // that are there
    QColor color;                  // of these
};
