#include "plots/plotter.h"

#include "common/hub.h"
#include "sensor/targetbrush.h"

#include <QSet>
#include <QVBoxLayout>
#include <cmath>

namespace {

constexpr int ValueTexts = 255;
const QColor ValueColor(163, 208, 23);
const QColor Gray(128, 128, 128);

QString graphName(const char* family, double size, const QColor& color)
{
    return family + QString::number(size) + color.name();
}

// The value beside a target. Longer lists use the texts of their first targets again.
QString valueText(int target) { return QString("Target_Text") + QChar(target % 256); }

double radians(double degrees) { return degrees * M_PI / 180; }

} // namespace

plotter::plotter(QWidget* parent, int productCode)
    : QWidget(parent), model(SensorModel::of(productCode)), plotWidget(new plottingWidget(1, 1)),
      circleRadius1(model.circle1), circleRadius2(model.circle2)
{
    auto* layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addWidget(plotWidget);
    setupPlot();
    connectSignals();
}

void plotter::setupPlot()
{
    plotWidget->setBorderMargin(5, 5, 5, 5);
    plotWidget->setAxisVisible(1, 1, true);
    if (model.plot.axis > 0) {
        const float axis = float(model.plot.axis);
        plotWidget->setXYAxisScale(1, 1, AxisFixed, AxisFixed, -axis, axis, 0, axis);
    }
    plotWidget->setDefaultZoomingRange(1, 1);
    plotWidget->setBackgroundColor(1, 1, Qt::white);
    plotWidget->setXLabel(1, 1, true, "Distance x-direction -->");
    plotWidget->setYLabel(1, 1, true, "Distance y-direction -->");

    QVector<QColor> colors{Qt::black};
    for (const auto& shades : {redShades, greenShades})
        for (const QColor& color : shades)
            colors << color;
    const auto addTargetGraphs = [&](const char* family, QStringList& names) {
        for (const int size : signalSizes)
            for (const QColor& color : colors) {
                names << graphName(family, size, color);
                plotWidget->addGraph(1, 1, names.last(), Qt::black, LineNone, 2, ScatterCircle, size, TextBottomLeft,
                                     TextAtPoint, ValueColor, 10);
                plotWidget->setScatterFullBrush(1, 1, names.last(), color);
            }
    };
    addTargetGraphs("Target", targetGraphNames);
    addTargetGraphs("Target XY ", xyTargetGraphNames);
    for (int i = 0; i < ValueTexts; ++i)
        plotWidget->addExtraItemText(1, 1, valueText(i), TextCenter, TextAtCross, ValueColor, 10, false, "\n0");

    const auto addLine = [&](const QString& name, lineStyle_t style) {
        plotWidget->addGraph(1, 1, name, Gray, style, 2, ScatterNone, 11, TextBottomLeft, TextAtPoint, Gray, 10);
    };
    addLine("Circle_25m", LineSolid);
    addLine("Circle_50m", LineSolid);
    addLine("AngleLine1", LineDashed);
    addLine("AngleLine2", LineDashed);

    const auto addSector = [&](const QString& name, const QColor& color, bool visible) {
        plotWidget->addShapeItem(1, 1, name, QPen(Gray, 1, Qt::DashDotLine), color, visible);
    };
    addSector("Beam", QColor(128, 128, 128, 30), true);
    addSector("Beam_Long", QColor(157, 206, 255, 200), false);
    addSector("Beam_Main", QColor(47, 151, 255, 200), false);
    addSector("Beam_Near", QColor(0, 111, 221, 200), false);

    slotChangeBeam(0, 0, 0);
    slotChangeCircle(circleRadius1, circleRadius2);
}

void plotter::connectSignals()
{
    using Plot = plottingWidget;
    using Points = QVector<double>;
    const auto forward = [this](auto signal, auto slot) { connect(this, signal, plotWidget, slot); };

    forward(&plotter::signalAddGraph, &Plot::slotAddGraph);
    forward(qOverload<int, int, QString, double, double, bool>(&plotter::signalAddData),
            qOverload<int, int, const QString&, double, double, bool>(&Plot::addData));
    forward(qOverload<int, int, QString, Points, Points, bool>(&plotter::signalAddData),
            qOverload<int, int, const QString&, const Points&, const Points&, bool>(&Plot::addData));
    forward(&plotter::signalReplot, &Plot::replot);
    forward(&plotter::signalSetScatterFullBrush, &Plot::setScatterFullBrush);
    forward(&plotter::signalDeleteGraph, qOverload<int, int, const QString&>(&Plot::deleteGraph));
    forward(&plotter::signalClearData, qOverload<int, int, const QString&>(&Plot::clearData));
    forward(&plotter::signalClearAllData, &Plot::clearAllData);
    forward(&plotter::signalSetItemText, &Plot::setGraphItemText);
    forward(&plotter::signalAddShapeItem, &Plot::addShapeItem);
    forward(&plotter::signalSetShapeItem, &Plot::setShapeItem);
    forward(&plotter::signalChangeShapeItemColor,
            qOverload<int, int, const QString&, const QPen&, const QBrush&>(&Plot::setShapeItemColor));
    forward(&plotter::signalSetShapeItemVisible, &Plot::setShapeItemVisible);
    forward(&plotter::signalRemoveShapeItem, &Plot::deleteShapeItem);
    forward(&plotter::signalSetGraphVisible, &Plot::setGraphVisible);
    forward(&plotter::signalSavePlot, &Plot::savePlotAsImage);
    forward(&plotter::signalAddExtraItemText, &Plot::addExtraItemText);
    forward(&plotter::signalSetExtraItemTextVisible, &Plot::setExtraItemTextVisible);
    forward(&plotter::signalSetExtraItemTextPosition, &Plot::setExtraItemTextPosition);
    forward(&plotter::signalSetExtraItemText,
            qOverload<int, int, const QString&, const QString&>(&Plot::setExtraItemText));
}

void plotter::connectTo(const Hub& window)
{
    connect(&window, &Hub::signalHoldPlot, this, &plotter::slotHoldPlot);
    connect(&window, &Hub::signalHideStaticDetections, this, &plotter::slotHideStaticDetections);
    connect(&window, &Hub::signalChangePointSize, this, &plotter::slotChangePointSize);
    connect(&window, &Hub::signalDistanceYMin, this, &plotter::slotDistanceYMin);
    connect(&window, &Hub::signalDistanceYMax, this, &plotter::slotDistanceYMax);
    connect(&window, &Hub::signalDistanceXMin, this, &plotter::slotDistanceXMin);
    connect(&window, &Hub::signalDistanceXMax, this, &plotter::slotDistanceXMax);
    connect(&window, &Hub::signalDefineStaticMin, this, &plotter::slotDefineStaticMin);
    connect(&window, &Hub::signalDefineStaticMax, this, &plotter::slotDefineStaticMax);
    connect(&window, &Hub::signalRCSMin, this, &plotter::slotRCSMin);
    connect(&window, &Hub::signalRCSMax, this, &plotter::slotRCSMax);
    connect(&window, &Hub::signalChangeCircle, this, &plotter::slotChangeCircle);
    connect(&window, &Hub::signalChangeBeam, this, &plotter::slotChangeBeam);
}

void plotter::clear()
{
    plotWidget->clearAllData(1, 1);
    hideValueTexts(0);
    slotChangeCircle(circleRadius1, circleRadius2);
}

void plotter::hideValueTexts(int from)
{
    for (int i = from; i < ValueTexts; ++i)
        plotWidget->setExtraItemTextVisible(1, 1, valueText(i), false);
}

// ---- Display options ----

void plotter::slotHoldPlot(bool enable)
{
    if (!enable) {
        slotClearTargets();
        for (const QString& name : xyTargetGraphNames)
            plotWidget->clearData(1, 1, name);
        hideValueTexts(0);
    }
    plotHeld = enable;
    plotWidget->replot(1, 1);
}

void plotter::slotHideStaticDetections(bool enable)
{
    staticHidden = enable;
    for (const int size : signalSizes)
        plotWidget->setGraphVisible(1, 1, graphName("Target", size, Qt::black), !enable);
    plotWidget->replot(1, 1);
}

void plotter::slotChangePointSize(double size)
{
    const int colors = targetGraphNames.size() / int(signalSizes.size());
    for (int i = 0; i < targetGraphNames.size(); ++i) {
        const int pixels = int(size * signalSizes[i / colors]);
        plotWidget->changeScatterSize(1, 1, targetGraphNames[i], pixels);
        plotWidget->changeScatterSize(1, 1, xyTargetGraphNames[i], pixels);
    }
    plotWidget->replot(1, 1);
}

void plotter::slotChangeCircle(int Line1, int Line2)
{
    circleRadius1 = Line1;
    circleRadius2 = Line2;
    const auto draw = [this](const QString& name, int radius) {
        QVector<double> x, y;
        for (int degrees = 0; degrees <= 180; ++degrees) {
            x << radius * std::cos(radians(degrees));
            y << radius * std::sin(radians(degrees));
        }
        plotWidget->addData(1, 1, name, x, y);
    };
    draw("Circle_25m", Line1);
    draw("Circle_50m", Line2);
    plotWidget->replot(1, 1);
}

void plotter::slotChangeBeam(double, double, double angle)
{
    const auto draw = [&](const QString& name, double radius, bool visible) {
        QVector<double> x{0}, y{0};
        for (int degrees = -model.beamHalfAngle; degrees <= model.beamHalfAngle; ++degrees) {
            x << radius * std::sin(radians(degrees - angle));
            y << radius * std::cos(radians(degrees - angle));
        }
        plotWidget->setShapeItem(1, 1, name, x << 0, y << 0, visible);
    };
    draw("Beam", model.plot.beam, true);
    draw("Beam_Long", model.plot.longRange, zonesVisible);
    draw("Beam_Main", model.plot.mainRange, zonesVisible);
    draw("Beam_Near", model.plot.nearRange, zonesVisible);
    plotWidget->replot(1, 1);
}

void plotter::slotShowSensitivityZones(bool enable)
{
    zonesVisible = enable;
    for (const char* zone : {"Beam_Long", "Beam_Main", "Beam_Near"})
        plotWidget->setShapeItemVisible(1, 1, zone, enable);
    plotWidget->replot(1, 1);
}

// ---- Data ----

void plotter::slotClearTargets()
{
    for (const QString& name : targetGraphNames)
        plotWidget->clearData(1, 1, name);
}

void plotter::slotPlotTargetData(QList<targetList_vx> Targetdata)
{
    if (!plotHeld) slotClearTargets();
    for (int i = 0; i < Targetdata.size(); ++i) {
        const targetList_vx& target = Targetdata[i];
        const float angle = float(radians(target.angle));
        const float x = -target.range * std::sin(angle);
        const float y = target.range * std::cos(angle);
        const bool inside = distanceYMin <= y && y <= distanceYMax && distanceXMin <= x && x <= distanceXMax;
        const TargetBrush brush = setTargetBrush(target.signal, target.velocity, staticMin, staticMax);
        if (inside) plotWidget->addData(1, 1, graphName("Target", brush.size, brush.color), x, y, false);

        if (!inside || (staticHidden && !brush.moving)) {
            plotWidget->setExtraItemTextVisible(1, 1, valueText(i), false);
            continue;
        }
        plotWidget->setExtraItemText(1, 1, valueText(i), x, y,
                                     QString::number(target.signal, 'f', target.signal < 1 ? 1 : 0));
        plotWidget->setExtraItemTextColor(1, 1, valueText(i),
                                          std::abs(target.velocity) <= 2.5f ? Qt::white : Qt::black);
    }
    hideValueTexts(Targetdata.size());
    plotWidget->replot(1, 1);
}

void plotter::slotPlotTargetXyData(QList<bt_target_list_xy_t> Targetdata)
{
    if (!plotHeld)
        for (const QString& name : xyTargetGraphNames)
            plotWidget->clearData(1, 1, name);
    for (const bt_target_list_xy_t& target : Targetdata) {
        const TargetBrush brush = setTargetBrush(target.signal, target.radial_velocity, staticMin, staticMax);
        plotWidget->addData(1, 1, graphName("Target XY ", brush.size, brush.color), target.x, target.y, false);
    }
    plotWidget->replot(1, 1);
}

void plotter::slotPlotTrackData(QList<bt_ext_track_list_t> trackData)
{
    QSet<uint32_t> gone = QSet<uint32_t>(trackColors.keyBegin(), trackColors.keyEnd());
    for (const bt_ext_track_list_t& track : trackData) {
        const QString name = QString::number(track.track_id);
        if (!trackColors.contains(track.track_id)) {
            const QColor color = nextTrackColor();
            trackColors[track.track_id] = color;
            plotWidget->addScatter(1, 1, name, color, color, ScatterSquare, 15);
        }
        plotWidget->addData(1, 1, name, track.x, track.y, false);
        gone.remove(track.track_id);
    }
    for (const uint32_t id : gone) {
        plotWidget->deleteGraph(1, 1, QString::number(id));
        trackColors.remove(id);
    }
    plotWidget->replot(1, 1);
}

// Neighbours differ well: each hue is a golden section further.
QColor plotter::nextTrackColor()
{
    trackHue = std::fmod(trackHue + 0.618033988749895, 1);
    return QColor::fromHsv(int(trackHue * 255), 229, 178);
}
