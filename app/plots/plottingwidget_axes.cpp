/*
 * Sets up the axes, titles, legend, grid lines, background and mouse navigation of a single plot,
 * and saves it as an image. Most slots hand a small piece of work to with, which runs it on the
 * subplot at that row and column, and pass its result on. Scales go through setScale, which keeps
 * the zoomer's flags in step with the plot. A slot that needs another slot calls it outside the
 * work given to with, because whoever holds the mutex may call no slot.
 */
#include "common/replacefile.h"
#include "plots/subplot.h"

#include <QFileInfo>
#include <QLayout>
#include <QTemporaryDir>
#include <qwt_date_scale_draw.h>
#include <qwt_date_scale_engine.h>
#include <qwt_plot_renderer.h>
#include <qwt_scale_widget.h>

namespace {

constexpr int xAxis = QwtPlot::xBottom;
constexpr int yAxis = QwtPlot::yLeft;

// Labels of a time axis in local time. Only the steps from milliseconds to hours get formats here;
// days and longer keep those of Qwt. The backbone is switched off again because this object
// replaces the scale draw on which the subplot's constructor did so.
class DateScaleDraw : public QwtDateScaleDraw
{
public:
    DateScaleDraw() : QwtDateScaleDraw(Qt::LocalTime)
    {
        setDateFormat(QwtDate::Millisecond, "hh:mm:ss:zzz");
        setDateFormat(QwtDate::Second, "hh:mm:ss");
        setDateFormat(QwtDate::Minute, "hh:mm");
        // The line break puts the date above the time: 7 March, 14:00 shows as "03 07" over
        // "14:00".
        setDateFormat(QwtDate::Hour, "MM dd\n hh:mm");
        enableComponent(Backbone, false);
    }
};

// Hiding a label replaces its text with an empty one. The old text is not kept, so a caller must
// pass it again to show it.
void setLabel(QwtPlot& plot, int axis, bool visible, const QString& text)
{
    plot.setAxisTitle(axis, makeText(visible ? text : QString(), Qt::black, 8));
}

// Starts from the axis's present font, so only the size of the numbers changes. With titleToo the
// title takes over this whole font, family included.
void setTickLabelSize(QwtPlot& plot, int axis, int size, bool titleToo)
{
    QFont font = plot.axisFont(axis);
    font.setPointSize(size);
    plot.setAxisFont(axis, font);
    if (!titleToo) return;
    QwtText title = plot.axisTitle(axis);
    title.setFont(font);
    plot.setAxisTitle(axis, title);
}

// Unlike setTickLabelSize, this keeps the title's own font and changes nothing but its size. The
// title is a copy, so it has to be set again to take effect.
void setTitleSize(QwtPlot& plot, int axis, int size)
{
    QwtText title = plot.axisTitle(axis);
    QFont font = title.font();
    font.setPointSize(size);
    title.setFont(font);
    plot.setAxisTitle(axis, title);
}

// Which axes the wheel zooms or the mouse moves. An unknown type stands for both, switched on.
template <class Navigator> void enableAxes(Navigator& navigator, axisType_t type, bool active)
{
    // AxisX skips the second call below and AxisY the first. A value such as 2 is none of the
    // three, so it passes both with active set to true, even if the caller gave false.
    if (type != AxisX && type != AxisY && type != AxisBoth) active = true;
    if (type != AxisY) navigator.setAxisEnabled(xAxis, active);
    if (type != AxisX) navigator.setAxisEnabled(yAxis, active);
}

// Wraps a change of the legend as work for with. The inner lambda takes auto because the subplot's
// type is private to plottingWidget and cannot be named here. Callers capture their arguments by
// reference, so the result must be used within the same call. updateLegend makes the plot send its
// entries to the legend again.
template <class Change> auto onLegend(Change change)
{
    return [change](auto& subplot) {
        change(subplot.legendItem);
        subplot.plot->updateLegend();
    };
}

} // namespace

// Any property but AxisFixed counts as automatic, and min and max are then ignored. Flag and plot
// must change together, so fix or free a scale here rather than on the plot directly.
void plottingWidget::subplotData_t::setScale(int axis, axisProperty_t property, double min, double max)
{
    zoomer->automatic[axis] = property != AxisFixed;
    if (property == AxisFixed)
        plot->setAxisScale(axis, min, max);
    else
        plot->setAxisAutoScale(axis);
}

int plottingWidget::setXYAxisScale(int row, int col, axisProperty_t xProperty, axisProperty_t yProperty, float xMin,
                                   float xMax, float yMin, float yMax)
{
    return with(row, col, [&](subplotData_t& subplot) {
        subplot.setScale(xAxis, xProperty, xMin, xMax);
        subplot.setScale(yAxis, yProperty, yMin, yMax);
    });
}

// The limits are floats, too coarse for times: near 1.7e12 milliseconds, neighbouring floats lie
// 131072 ms apart, over two minutes. Time axes use setXAxisTimeBaseScale, which takes doubles.
int plottingWidget::setXAxisScale(int row, int col, axisProperty_t property, float xMin, float xMax)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.setScale(xAxis, property, xMin, xMax); });
}

int plottingWidget::setYAxisScale(int row, int col, axisProperty_t property, float yMin, float yMax)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.setScale(yAxis, property, yMin, yMax); });
}

int plottingWidget::setAxisVisible(int row, int col, bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) {
        subplot.plot->enableAxis(xAxis, visible);
        subplot.plot->enableAxis(yAxis, visible);
    });
}

int plottingWidget::setXaxisVisible(int row, int col, bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.plot->enableAxis(xAxis, visible); });
}

int plottingWidget::setYaxisVisible(int row, int col, bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.plot->enableAxis(yAxis, visible); });
}

int plottingWidget::setXLabel(int row, int col, bool visible, const QString& xLabelString)
{
    return with(row, col, [&](subplotData_t& subplot) { setLabel(*subplot.plot, xAxis, visible, xLabelString); });
}

int plottingWidget::setYLabel(int row, int col, bool visible, const QString& yLabelString)
{
    return with(row, col, [&](subplotData_t& subplot) { setLabel(*subplot.plot, yAxis, visible, yLabelString); });
}

int plottingWidget::setTitle(int row, int column, bool visible, const QString& titleString, int textSize)
{
    return with(row, column, [&](subplotData_t& subplot) {
        subplot.plot->setTitle(makeText(visible ? titleString : QString(), Qt::black, textSize));
    });
}

// After -1, *title is unchanged. A title hidden by setTitle reads as empty. The pointer must not
// be null.
int plottingWidget::getTitleOfSubplot(int row, int col, QString* title)
{
    subplotData_t* const subplot = subplotAt(row, col);
    if (!subplot) return -1;
    *title = subplot->plot->title().text();
    return 1;
}

int plottingWidget::setXTickLabelSize(int row, int col, int size, bool setAxisLabelSizeToo)
{
    return with(row, col,
                [&](subplotData_t& subplot) { setTickLabelSize(*subplot.plot, xAxis, size, setAxisLabelSizeToo); });
}

int plottingWidget::setYTickLabelSize(int row, int col, int size, bool setAxisLabelSizeToo)
{
    return with(row, col,
                [&](subplotData_t& subplot) { setTickLabelSize(*subplot.plot, yAxis, size, setAxisLabelSizeToo); });
}

// Resizes both the numbers and the title of the chosen axis, each keeping its own font family. A
// type other than AxisX and AxisY means both axes.
int plottingWidget::setAxisLabelSize(int row, int col, axisType_t axis, int size)
{
    const int result = with(row, col, [&](subplotData_t& subplot) {
        for (const int each : {xAxis, yAxis}) {
            if ((axis == AxisX && each != xAxis) || (axis == AxisY && each != yAxis)) continue;
            setTickLabelSize(*subplot.plot, each, size, false);
            setTitleSize(*subplot.plot, each, size);
        }
        // The distances derive from the font height, so they are stale after a new size: on the x
        // axis, a height growing from 12 to 20 raises the room at the end from 24 to 40.
        subplot.setBorderDistances();
    });
    // Makes both axes selectable, even if only one was resized. It has to wait until with has
    // returned, since this slot uses with itself.
    return result == 1 ? setXYAxisSelectable(row, col, true) : result;
}

// Draw and engine belong together: the engine places ticks on round times, the draw writes them as
// dates, and both must use the same time zone. The plot takes ownership of the two objects and
// deletes those they replace.
int plottingWidget::setXAxisTimebase(int row, int col, const QString&)
{
    return with(row, col, [](subplotData_t& subplot) {
        subplot.plot->setAxisScaleDraw(xAxis, new DateScaleDraw);
        subplot.plot->setAxisScaleEngine(xAxis, new QwtDateScaleEngine(Qt::LocalTime));
    });
}

// QwtDate counts in milliseconds since 1970. The range is cut to whole seconds, so 90.7 counts as
// 90. It may be negative: -60 shows the minute that ends at time, and min and max keep the lower
// limit first.
int plottingWidget::setXAxisTimeBaseScale(int row, int col, const QDateTime& time, double rangeInSeconds)
{
    const double from = QwtDate::toDouble(time);
    const double to = QwtDate::toDouble(time.addSecs(qint64(rangeInSeconds)));
    return setXAxisTimeBaseScale(row, col, std::min(from, to), std::max(from, to));
}

int plottingWidget::setXAxisTimeBaseScale(int row, int col, double xmin, double xmax)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.setScale(xAxis, AxisFixed, xmin, xmax); });
}

// A scale set since the last replot does not show in the result yet. After -1, *axesRange is
// unchanged.
int plottingWidget::getAxes(int row, int col, plotAxes_t* axesRange)
{
    subplotData_t* const subplot = subplotAt(row, col);
    if (!subplot) return -1;
    const QwtScaleDiv& x = subplot->plot->axisScaleDiv(xAxis);
    const QwtScaleDiv& y = subplot->plot->axisScaleDiv(yAxis);
    *axesRange = {x.lowerBound(), x.upperBound(), y.lowerBound(), y.upperBound()};
    return 1;
}

int plottingWidget::setXAxisSelectable(int row, int col, bool selectable)
{
    return with(row, col, [&](subplotData_t& subplot) { watch(subplot.plot->axisWidget(xAxis), selectable); });
}

int plottingWidget::setYAxisSelectable(int row, int col, bool selectable)
{
    return with(row, col, [&](subplotData_t& subplot) { watch(subplot.plot->axisWidget(yAxis), selectable); });
}

// Both axes start out selectable, as the subplot's constructor has them watched.
int plottingWidget::setXYAxisSelectable(int row, int col, bool selectable)
{
    return with(row, col, [&](subplotData_t& subplot) {
        watch(subplot.plot->axisWidget(xAxis), selectable);
        watch(subplot.plot->axisWidget(yAxis), selectable);
    });
}

int plottingWidget::setLegendVisible(int row, int col, bool visible)
{
    return with(row, col, onLegend([&](QwtPlotLegendItem& legend) { legend.setVisible(visible); }));
}

int plottingWidget::setLegendAlignment(int row, int col, Qt::Alignment align)
{
    return with(row, col, onLegend([&](QwtPlotLegendItem& legend) { legend.setAlignment(align); }));
}

int plottingWidget::setLegendFont(int row, int col, const QFont& font)
{
    return with(row, col, onLegend([&](QwtPlotLegendItem& legend) { legend.setFont(font); }));
}

int plottingWidget::setLegendBackgroundColor(int row, int col, const QColor& color)
{
    return with(row, col, onLegend([&](QwtPlotLegendItem& legend) { legend.setBackgroundBrush(color); }));
}

int plottingWidget::setGridAxis(int row, int col, bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) {
        subplot.gridLines.enableX(visible);
        subplot.gridLines.enableY(visible);
    });
}

int plottingWidget::setGridXaxis(int row, int col, bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.gridLines.enableX(visible); });
}

int plottingWidget::setGridYaxis(int row, int col, bool visible)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.gridLines.enableY(visible); });
}

int plottingWidget::setBackgroundColor(int row, int col, const QColor& color)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.plot->setCanvasBackground(color); });
}

int plottingWidget::setBackgroundColorGradient(int row, int col, const QGradient& color)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.plot->setCanvasBackground(color); });
}

int plottingWidget::setBackgroundImage(int row, int col, QImage* image)
{
    // The image becomes a texture, so a small one is repeated rather than stretched. The brush
    // keeps its own shared copy, and the caller still owns the image, which must not be null.
    return with(row, col, [&](subplotData_t& subplot) { subplot.plot->setCanvasBackground(QBrush(*image)); });
}

// Gives the canvas the palette of a newly made one, which drops the constructor's white as well as
// any colour, gradient or image set since.
int plottingWidget::setBackroundTransparent(int row, int col)
{
    return with(row, col,
                [](subplotData_t& subplot) { subplot.plot->canvas()->setPalette(QwtPlotCanvas().palette()); });
}

int plottingWidget::setBoxLayout(int row, int col, int lineWidth)
{
    // The cast holds because the subplot's constructor installs a QwtPlotCanvas, which is a
    // QFrame. A canvas of another kind would need a different way here.
    return with(row, col,
                [&](subplotData_t& subplot) { static_cast<QFrame*>(subplot.plot->canvas())->setLineWidth(lineWidth); });
}

int plottingWidget::setPlotVisible(int row, int col, bool hide)
{
    subplotData_t* const subplot = subplotAt(row, col);
    if (!subplot) return -1;
    subplot->plot->setVisible(hide);
    return 1;
}

void plottingWidget::setBorderMargin(int left, int top, int right, int bottom)
{
    layout()->setContentsMargins(left, top, right, bottom);
}

int plottingWidget::setDefaultZoomingRange(int row, int col)
{
    return with(row, col, [](subplotData_t& subplot) { subplot.zoomer->setZoomBase(); });
}

int plottingWidget::setDefaultZoomingRange(int row, int col, float xMin, float xMax, float yMin, float yMax)
{
    // The scales must come first, because the next call takes the ranges of that moment as the
    // zoom base. This result can be dropped: if there is no such plot, the next call returns -1
    // too.
    setXYAxisScale(row, col, AxisFixed, AxisFixed, xMin, xMax, yMin, yMax);
    return setDefaultZoomingRange(row, col);
}

int plottingWidget::changeZoomingByMouse(int row, int col, bool active)
{
    return with(row, col, [&](subplotData_t& subplot) { subplot.zoomer->setEnabled(active); });
}

int plottingWidget::setZoomingOnRightMouseEnable(int row, int col, bool enable)
{
    return changeZoomingByMouse(row, col, enable);
}

// Besides the wheel, AxisBoth also switches the selection of axes. AxisX and AxisY leave that
// alone, so AxisX with false stops only the wheel's zoom along x. An unknown type switches
// everything on.
int plottingWidget::changePlotZoomingByWheel(int row, int col, axisType_t type, bool active)
{
    return with(row, col, [&](subplotData_t& subplot) {
        enableAxes(*subplot.magnifier, type, active);
        if (type == AxisBoth)
            subplot.axisSelectionEnabled = active;
        else if (type != AxisX && type != AxisY)
            subplot.axisSelectionEnabled = true;
    });
}

// Affects dragging only; unlike changePlotZoomingByWheel, it leaves axisSelectionEnabled as it is.
int plottingWidget::changePlotMoving(int row, int col, axisType_t type, bool active)
{
    return with(row, col, [&](subplotData_t& subplot) { enableAxes(*subplot.panner, type, active); });
}

// A file of that name is replaced only when the new one is whole.
int plottingWidget::savePlotAsImage(int row, int col, const QString& fileName)
{
    // The image is drawn in a temporary folder that vanishes on return. It keeps the name of the
    // target, because the renderer picks the format by the suffix.
    const QTemporaryDir folder;
    const QString image = folder.filePath(QFileInfo(fileName).fileName());
    // The size is in millimetres and the resolution in dots per inch, so each side has 300 / 25.4
    // * 85, about 1004 pixels. The result of with is not needed: without a plot no file appears,
    // its size reads as 0 and the slot returns -1.
    with(row, col,
         [&](subplotData_t& subplot) { QwtPlotRenderer().renderDocument(subplot.plot, image, QSizeF(300, 300), 85); });
    // The file is moved only if something was written, so a failed drawing leaves an existing
    // target alone. An empty string from moveFile counts as success.
    return QFileInfo(image).size() > 0 && moveFile(image, fileName).isEmpty() ? 1 : -1;
}
