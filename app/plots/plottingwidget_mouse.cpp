/*
 * Turns mouse and key events on the canvases and axes of the plots into signals, axis selection
 * and a distance measurement. eventFilter finds the subplot through the parent of the watched
 * object and hands presses to mousePressed, which decides by part, button and mode. The "<" key
 * goes to switchMeasurement, which sets up the named graph and texts that measure then fills at
 * right clicks. The modes and points live in subplotData_t, so one plot can be measuring while its
 * neighbour is not. Rows and columns count from 1 in here, but from 0 in the signals about clicks.
 */
#include "plots/subplot.h"

#include <QKeyEvent>
#include <QMouseEvent>
#include <cmath>
#include <qwt_scale_widget.h>

namespace {

// What the measurement draws. The names are ones that no owner gives.
const QString MeasurementGraph = "_0x_BEEFDEAD_____";
const QString FirstPointText = "_0x_BEEFDEAD_____1";
const QString SecondPointText = "_0x_BEEFDEAD_____2";
const QString DistanceText = "_0x_BEEFDEAD_____3";
const QString MeasurementLabel = "_0x_BEEFDEAD_____Label";

double distanceOf(QPointF a, QPointF b) { return std::hypot(a.x() - b.x(), a.y() - b.y()); }

QString describe(QPointF point) { return QString("x: %1\ny: %2").arg(point.x(), 0, 'f', 2).arg(point.y(), 0, 'f', 2); }

// The palette colours the scale with its ticks and numbers; the title carries a colour of its own
// and is set apart from it.
void markAxisSelected(QwtScaleWidget* axis, bool selected)
{
    const QColor color = selected ? Qt::blue : Qt::black;
    QFont font = axis->font();
    font.setWeight(selected ? QFont::Bold : QFont::Normal);
    axis->setFont(font);
    QPalette palette = axis->palette();
    palette.setColor(QPalette::WindowText, color);
    palette.setColor(QPalette::Text, color);
    axis->setPalette(palette);
    // title() gives a copy, so the changed one has to be set again.
    QwtText title = axis->title();
    title.setColor(color);
    axis->setTitle(title);
}

} // namespace

// Watching a part twice does no harm, as Qt keeps a filter object just once per watched object.
void plottingWidget::watch(QObject* part, bool on)
{
    if (on)
        part->installEventFilter(this);
    else
        part->removeEventFilter(this);
}

int plottingWidget::setXyGraphPointByMouseClickEnable(int row, int col, bool enable)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.graphPointByClick = enable; });
}

int plottingWidget::setXyCoordinatesByMouseClickEnable(int row, int col, bool enable)
{
    return setXyGraphPointByMouseClickEnable(row, col, enable);
}

bool plottingWidget::eventFilter(QObject* watched, QEvent* event)
{
    for (int i = 0; i < int(subplots.size()); ++i) {
        subplotData_t& subplot = *subplots[i];
        // Canvas and axis widgets are direct children of their plot, which is how an event finds
        // its subplot.
        if (watched->parent() != subplot.plot) continue;
        // The grid is stored row by row: with 3 columns, index 4 is row 2, column 2.
        const int row = i / cols + 1, col = i % cols + 1;
        const bool onCanvas = watched == subplot.plot->canvas();

        if (event->type() == QEvent::MouseButtonPress)
            return mousePressed(subplot, row, col, watched, static_cast<QMouseEvent&>(*event));
        if (onCanvas && event->type() == QEvent::MouseMove) {
            const QPointF place = subplot.valuesAt(static_cast<QMouseEvent*>(event)->localPos());
            emit signalMouseMove(place.x(), place.y());
        } else if (onCanvas && event->type() == QEvent::KeyPress &&
                   static_cast<QKeyEvent*>(event)->key() == Qt::Key_Less) {
            switchMeasurement(subplot, row, col);
            return true;
        }
        // False lets the zoomer, the panner and the part itself still get the event.
        return false;
    }
    return QWidget::eventFilter(watched, event);
}

QPointF plottingWidget::subplotData_t::valuesAt(QPointF pixel) const
{
    // The pixel counts from the canvas, so positions in an axis widget would give wrong values
    // here.
    return {plot->canvasMap(QwtPlot::xBottom).invTransform(pixel.x()),
            plot->canvasMap(QwtPlot::yLeft).invTransform(pixel.y())};
}

// True when the press needs no other receiver.
bool plottingWidget::mousePressed(subplotData_t& subplot, int row, int col, QObject* part, const QMouseEvent& event)
{
    // axisPressed takes no lock itself, so it is held here while the selection changes.
    if (part != subplot.plot->canvas()) {
        const QMutexLocker lock(&mutex);
        return subplot.axisPressed(part);
    }
    const QPointF click = subplot.valuesAt(event.localPos());
    // While measuring, a right click sets a point and its coordinates are not sent.
    if (event.button() == Qt::RightButton && subplot.measurementActive)
        measure(subplot, row, col, click);
    else if (event.button() == Qt::RightButton)
        emit signalSendXyCoordinates(row - 1, col - 1, click.x(), click.y());
    else if (event.button() == Qt::LeftButton && subplot.graphPointByClick)
        sendNearestPoints(subplot, row, col, click);
    return false;
}

// The wheel and the mouse act on the selected axis, or on both when none is.
bool plottingWidget::subplotData_t::axisPressed(QObject* axis)
{
    if (!axisSelectionEnabled) return false;
    QwtScaleWidget* const xAxis = plot->axisWidget(QwtPlot::xBottom);
    // Selecting one axis deselects the other, and pressing the selected one again leaves none.
    // Pressing x, then y, then y gives x, y, none. A part that is not the x axis counts as y.
    xAxisSelected = axis == xAxis && !xAxisSelected;
    yAxisSelected = axis != xAxis && !yAxisSelected;
    markAxisSelected(xAxis, xAxisSelected);
    markAxisSelected(plot->axisWidget(QwtPlot::yLeft), yAxisSelected);
    // An axis is switched off just when the other one is selected, so both work when none is.
    magnifier->setAxisEnabled(QwtPlot::xBottom, !yAxisSelected);
    magnifier->setAxisEnabled(QwtPlot::yLeft, !xAxisSelected);
    panner->setAxisEnabled(QwtPlot::xBottom, !yAxisSelected);
    panner->setAxisEnabled(QwtPlot::yLeft, !xAxisSelected);
    return true;
}

// Distances are in axis units, not pixels: where x spans 1000 and y spans 1, the nearest point is
// practically the one nearest in x.
void plottingWidget::sendNearestPoints(subplotData_t& subplot, int row, int col, QPointF click)
{
    QVector<double> x, y, distance;
    QStringList names;
    {
        // The lock ends before the signal is sent, so that a directly connected slot can call
        // methods that take the lock themselves.
        const QMutexLocker lock(&mutex);
        for (const subplotData_t::Graph& graph : subplot.graphs) {
            // Empty graphs are left out, so an index in the lists need not be that of the graph;
            // the name at the same index tells which one it is.
            if (graph.x.isEmpty()) continue;
            int nearest = 0;
            double least = std::numeric_limits<double>::infinity();
            for (int i = 0; i < graph.x.size(); ++i) {
                const double candidate = distanceOf(click, {graph.x[i], graph.y[i]});
                // Written this way to pass over NaN distances too. The first of equally near
                // points wins: for a click at (0, 0), (3, 4) stays the nearest when (0, 5)
                // follows.
                if (!(candidate < least)) continue;
                nearest = i;
                least = candidate;
            }
            x << graph.x[nearest];
            y << graph.y[nearest];
            distance << least;
            names << graph.name;
        }
    }
    emit signalSendXyPointsFromGraph(row - 1, col - 1, x, y, distance, names, click.x(), click.y());
}

void plottingWidget::switchMeasurement(subplotData_t& subplot, int row, int col)
{
    const bool on = !subplot.measurementActive;
    subplot.measurementActive = on;
    // The next click starts a new chain with its first point.
    subplot.measurementPointCount = 0;
    setXyGraphPointByMouseClickEnable(row, col, on);
    // The right button sets the points now, so it must not zoom at the same time.
    setZoomingOnRightMouseEnable(row, col, !on);
    if (on) {
        addGraph(row, col, MeasurementGraph, Qt::black, LineDashed, 1.0, ScatterSmallCircle, 8.0);
        for (const QString& text : {FirstPointText, SecondPointText, DistanceText})
            addExtraItemText(row, col, text, TextRight, TextAtPoint, Qt::black, 8, true);
        // Switching off merely hides the label, so it is added just when its text cannot be set.
        if (setExtraTextLabel(row, col, MeasurementLabel, "Measurement Mode Active") != 1)
            addExtraTextLabel(row, col, MeasurementLabel, TextBottomLeft, Qt::black, 8, true,
                              "Measurement Mode Active");
    } else {
        deleteGraph(row, col, MeasurementGraph);
        for (const QString& text : {FirstPointText, SecondPointText, DistanceText})
            deleteExtraItemText(row, col, text);
        setExtraTextLabelVisible(row, col, MeasurementLabel, false);
    }
    replot(row, col);
}

// From the last point to this one.
void plottingWidget::measure(subplotData_t& subplot, int row, int col, QPointF click)
{
    const int before = subplot.measurementPointCount;
    // From the third click on, the old second point becomes the start. Clicks at (0, 0), (3, 4)
    // and (3, 10) give 5.00 and then 6.00.
    if (before == 2) subplot.firstPoint = subplot.secondPoint;
    (before == 0 ? subplot.firstPoint : subplot.secondPoint) = click;
    // Stays at 2, which stands for "two or more".
    subplot.measurementPointCount = std::min(before + 1, 2);

    const QPointF first = subplot.firstPoint;
    addData(row, col, MeasurementGraph, first.x(), first.y());
    setExtraItemText(row, col, FirstPointText, first.x(), first.y(), describe(first));
    if (before > 0) {
        // The distance is written halfway along the line: at (1.5, 2) between (0, 0) and (3, 4).
        const QPointF middle = (first + click) / 2;
        const QString distance = QString("Distance: %1%2").arg(distanceOf(first, click), 0, 'f', 2);
        addData(row, col, MeasurementGraph, click.x(), click.y(), false);
        setExtraItemText(row, col, SecondPointText, click.x(), click.y(), describe(click));
        setExtraItemText(row, col, DistanceText, middle.x(), middle.y(), distance.arg(before == 2 ? " m" : ""));
    }
    replot(row, col);
}
