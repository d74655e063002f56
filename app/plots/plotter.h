// The plot page: the sensor's beam, two range half circles, its sensitivity zones and what it sees, from above. x is
// across the view and y away from the sensor, in metres.
//
// Targets are points of graphs that exist from the start, one for each size and colour of a dot, so that a list costs
// little. Everything lies in the only plot of getPlottingWidget(), in row 1 and column 1. Nothing in Kavalo sends
// targets or tracks to the page yet: the site plan shows them.
#pragma once

#include "bt_handle.h"
#include "plots/plottingwidget.h"
#include "sensor/sensormodel.h"
#include "sensor/targetlist.h"

#include <QHash>

class Hub;

class plotter : public QWidget
{
    Q_OBJECT

public:
    plotter(QWidget* parent, int productCode);

    void connectTo(const Hub& window);
    plottingWidget* getPlottingWidget() const { return plotWidget; }

    // Empties the page of targets and tracks.
    void clear();

signals:
    // For whoever draws on the page without knowing its plot: each one works like the plot's slot of that name.
    void signalAddGraph(int row, int col, QString graphName, QColor color, lineStyle_t lStyle, double lineSize,
                        scatterStyle_t sStyle, double scatterSize, itemTextAlignment_t itemTextAlign,
                        itemTextPositionStyle_t itemTextPos, QColor itemTextColor, uchar itemTextSize,
                        bool legendEntry);
    void signalAddData(int row, int col, QString graphName, double xValue, double yValue, bool clearDataFirst);
    void signalAddData(int row, int col, QString graphName, QVector<double> xValues, QVector<double> yValues,
                       bool clearDataFirst);
    void signalReplot(int row, int col);
    void signalSetScatterFullBrush(int row, int col, QString graphName, QColor color);
    void signalDeleteGraph(int row, int col, QString graphName, bool);
    void signalClearData(int row, int col, QString graphName);
    void signalClearAllData(int row, int col);
    void signalSetItemText(int row, int col, QString graphName, double xPos, double yPos, QString text, bool visible);
    void signalAddShapeItem(int row, int col, QString name, QPen pen, QBrush brush, bool visible);
    void signalSetShapeItem(int row, int col, QString name, QVector<double> x, QVector<double> y, bool visible);
    void signalChangeShapeItemColor(int row, int col, QString name, QPen pen, QBrush brush);
    void signalSetShapeItemVisible(int row, int col, QString name, bool visible);
    void signalRemoveShapeItem(int row, int col, QString name);
    void signalSetGraphVisible(int row, int col, QString graphName, bool visible);
    void signalSavePlot(int row, int col, QString fileName);
    void signalAddExtraItemText(int row, int col, QString name, itemTextAlignment_t itemTextAlign,
                                itemTextPositionStyle_t pos, QColor itemTextColor, uchar size, bool visible,
                                QString text, double xPos, double yPos);
    void signalSetExtraItemTextVisible(int row, int col, QString name, bool visible);
    void signalSetExtraItemTextPosition(int row, int col, QString name, double xPos, double yPos);
    void signalSetExtraItemText(int row, int col, QString name, QString text);

public slots:
    // Data
    void slotPlotTargetData(QList<targetList_vx> Targetdata);         // the sensor's targets, with their signals
    void slotPlotTargetXyData(QList<bt_target_list_xy_t> Targetdata); // the tracker's targets
    void slotPlotTrackData(QList<bt_ext_track_list_t> trackData);     // each with its trail, until a list lacks it
    void slotClearTargets();

    // Display options that show at once
    void slotHoldPlot(bool enable); // lists add to the targets shown
    void slotHideStaticDetections(bool enable);
    void slotChangePointSize(double size);
    void slotChangeCircle(int Line1, int Line2);
    void slotChangeBeam(double distX, double distY, double angle); // turns it; the sensor stays where it is
    void slotShowSensitivityZones(bool enable);

    // Display options that show with the next list
    void slotDistanceYMin(double min) { distanceYMin = float(min); }
    void slotDistanceYMax(double max) { distanceYMax = float(max); }
    void slotDistanceXMin(double min) { distanceXMin = float(min); }
    void slotDistanceXMax(double max) { distanceXMax = float(max); }
    void slotDefineStaticMin(double min) { staticMin = float(min); }
    void slotDefineStaticMax(double max) { staticMax = float(max); }

    // Kept, without an effect on the page
    void slotRCSMin(double min) { rcsMin = min; }
    void slotRCSMax(double min) { rcsMax = min; }

private:
    void setupPlot();
    void connectSignals();
    void hideValueTexts(int from);
    QColor nextTrackColor();

    const SensorModel& model;
    plottingWidget* const plotWidget;
    QStringList targetGraphNames, xyTargetGraphNames;
    QHash<uint32_t, QColor> trackColors; // of the tracks shown
    double trackHue = 0;

    int circleRadius1, circleRadius2;
    bool plotHeld = false;
    bool staticHidden = false;
    bool zonesVisible = false;
    float distanceYMin = 0, distanceYMax = 60;
    float distanceXMin = -60, distanceXMax = 60;
    float staticMin = 0, staticMax = 0.01f;
    double rcsMin = -50, rcsMax = 30;
};
