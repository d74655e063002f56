/*
 * Creates, fills, restyles and removes the curves of a subplot, which with() looks up by row and
 * column, and by graph name where one is given. Points take two steps: the addData() and
 * clearData() calls change only the x and y buffers of a Graph and set its changed flag, then
 * replot() hands the buffers to the Qwt curve. Styling calls skip that path and act on the Qwt
 * objects at once. A Graph keeps its curve, a plain pointer to the curve's symbol, a text marker
 * and a text template together, so a change to the symbol must also refresh the legend. Result
 * codes differ: addGraph() gives 0 for success, while the delete calls give 1, and both use -1 for
 * failure.
 */
#include "plots/subplot.h"

#include <qwt_date.h>

namespace {

// Styles without a case, LineSticks among them, get a solid pen. LineNone gives NoPen, which is
// how addScatter() draws symbols without a connecting line.
Qt::PenStyle penStyleOf(lineStyle_t style)
{
    switch (style) {
    case LineNone:
        return Qt::NoPen;
    case LineDotted:
        return Qt::DotLine;
    case LineDashed:
        return Qt::DashLine;
    case LineDashDot:
        return Qt::DashDotLine;
    case LineDashDotDot:
        return Qt::DashDotDotLine;
    default:
        return Qt::SolidLine;
    }
}

// Dashes and dots belong to the pen, so every style but LineSticks is an ordinary line curve here.
QwtPlotCurve::CurveStyle curveStyleOf(lineStyle_t style)
{
    return style == LineSticks ? QwtPlotCurve::Sticks : QwtPlotCurve::Lines;
}

QwtSymbol::Style symbolStyleOf(scatterStyle_t style)
{
    // The position in this table is the numeric value of the scatter style, so the order must
    // follow the enum: value 6 gives Rect, value 9 gives Triangle. The table has 16 entries, so 16
    // and above, like negative values, fall back to NoSymbol instead of reading past the ends.
    static constexpr QwtSymbol::Style styles[] = {
        QwtSymbol::NoSymbol, QwtSymbol::Ellipse,  QwtSymbol::XCross,    QwtSymbol::Cross,
        QwtSymbol::Ellipse,  QwtSymbol::Ellipse,  QwtSymbol::Rect,      QwtSymbol::Diamond,
        QwtSymbol::Star1,    QwtSymbol::Triangle, QwtSymbol::UTriangle, QwtSymbol::Hexagon,
        QwtSymbol::Hexagon,  QwtSymbol::Star2,    QwtSymbol::Star2,     QwtSymbol::HLine};
    return style >= 0 && style < int(std::size(styles)) ? styles[style] : QwtSymbol::NoSymbol;
}

// The curve does not notice changes of its symbol.
template <class Change> auto onSymbol(Change change)
{
    return [change](auto& graph) {
        change(*graph.symbol);
        graph.updateLegend();
    };
}

} // namespace

void plottingWidget::subplotData_t::Graph::clear()
{
    x.clear();
    y.clear();
    // Without the flag the next replot() would skip this graph and the old points would stay on
    // screen.
    changed = true;
}

// Appends one point and keeps x and y equally long. The limit is tested before the append, so a
// buffer can hold one point more than maxDataBufferSize. With a limit of 1000, the call that finds
// 1001 points drops the oldest 500 and leaves 502 after the append.
void plottingWidget::subplotData_t::Graph::addPoint(double pointX, double pointY, bool clearDataFirst)
{
    if (clearDataFirst) {
        clear();
    } else if (uint(x.size()) > maxDataBufferSize) {
        // Dropping half the limit at once means the front of the vectors is cut only now and then,
        // not for each new point. The lower bound of 1 matters for limits 0 and 1, where the half
        // is 0 and nothing would be removed.
        const int oldest = std::max(1, int(maxDataBufferSize / 2));
        x.remove(0, oldest);
        y.remove(0, oldest);
    }
    x.append(pointX);
    y.append(pointY);
    changed = true;
}

// Builds a curve with its symbol and a hidden text marker, and stores them under graphName. A name
// already in use gives -1 and leaves the existing graph as it is.
int plottingWidget::addGraph(int row, int col, const QString& graphName, const QColor& color, lineStyle_t lStyle,
                             double lineSize, scatterStyle_t sStyle, double scatterSize,
                             itemTextAlignment_t itemTextAlign, itemTextPositionStyle_t itemTextPos,
                             const QColor& itemTextColor, uchar itemTextSize, bool legendEntry)
{
    return with(row, col, [&](subplotData_t& subplot) {
        if (subplot.graphs.find(graphName) != subplot.graphs.end()) return -1;

        const int size = int(scatterSize);
        // The brush has alpha 0, so symbols start as outlines until setScatterFullBrush() fills
        // them. The curve takes ownership in setSymbol(); the Graph keeps this pointer only to
        // edit the symbol later, so it must not delete it.
        auto* symbol = new QwtSymbol(symbolStyleOf(sStyle), QColor(0, 0, 0, 0), color, QSize(size, size));
        auto curve = std::make_unique<QwtPlotCurve>(graphName);
        curve->setPen(QPen(color, lineSize, penStyleOf(lStyle)));
        curve->setStyle(curveStyleOf(lStyle));
        curve->setSymbol(symbol);
        // With filtering off, Qwt does not thin out the points before painting.
        curve->setPaintAttribute(QwtPlotCurve::FilterPoints, false);
        curve->setRenderHint(QwtPlotItem::RenderAntialiased);
        // Zero lets Qwt use the thread count the system regards as ideal.
        curve->setRenderThreadCount(0);
        curve->setLegendAttribute(QwtPlotCurve::LegendShowSymbol);
        curve->setLegendIconSize(QSize(6, 6));
        // Set before attach(), so the legend has the right state from the moment the plot learns
        // of the curve.
        curve->setItemAttribute(QwtPlotItem::Legend, legendEntry);
        curve->attach(subplot.plot);

        auto itemText = makeTextMarker(itemTextAlign, itemTextPos);
        // The marker has neither text nor position yet; addData() with a text, setGraphItemText()
        // or setGraphItemTextVisible() can show it.
        itemText->hide();
        itemText->attach(subplot.plot);

        // Moving the pointers does not move the Qwt items, so the plot's links to them stay valid.
        // The last member is an empty text that carries only colour and font, which
        // setGraphItemText() copies.
        subplot.graphs.add(
            {graphName, std::move(curve), symbol, std::move(itemText), makeText({}, itemTextColor, itemTextSize)});
        return 0;
    });
}

void plottingWidget::slotAddGraph(int row, int col, const QString& graphName, const QColor& color, lineStyle_t lStyle,
                                  double lineSize, scatterStyle_t sStyle, double scatterSize,
                                  itemTextAlignment_t itemTextAlign, itemTextPositionStyle_t itemTextPos,
                                  const QColor& itemTextColor, uchar itemTextSize, bool legendEntry)
{
    // The result is dropped, so a caller of the slot is not told when the name was already taken.
    addGraph(row, col, graphName, color, lStyle, lineSize, sStyle, scatterSize, itemTextAlign, itemTextPos,
             itemTextColor, itemTextSize, legendEntry);
}

int plottingWidget::addScatter(int row, int col, const QString& graphName, const QColor& colorPen,
                               const QColor& colorBrush, scatterStyle_t style, double size, bool fullBrush,
                               bool legendEntry)
{
    // The text settings only fill the parameter list, as the marker starts hidden.
    const int result = addGraph(row, col, graphName, colorPen, LineNone, 0, style, size, TextBottomLeft, TextAtPoint,
                                Qt::black, 8, legendEntry);
    // The brush is set only on a newly created graph; otherwise a name in use would have the
    // symbols of its existing graph recoloured.
    if (result == 0 && fullBrush) setScatterFullBrush(row, col, graphName, colorBrush);
    return 0;
}

int plottingWidget::deleteGraph(int row, int col, const QString& graphName)
{
    // An unknown name makes find() yield end(), and the result of remove() then decides between 1
    // and -1. When a Qwt item is destroyed it detaches itself from its plot, so no separate detach
    // is needed.
    return with(row, col,
                [&](subplotData_t& subplot) { return subplot.graphs.remove(subplot.graphs.find(graphName)) ? 1 : -1; });
}

int plottingWidget::deleteGraph(int row, int col, int graphIndex)
{
    return with(row, col,
                [&](subplotData_t& subplot) { return subplot.graphs.remove(subplot.graphs.at(graphIndex)) ? 1 : -1; });
}

int plottingWidget::getNumberOfGraphs(int row, int col, int* nrOfGraphs)
{
    // The count goes out through the pointer, which must not be null; the return value is only the
    // status.
    return with(row, col, [&](subplotData_t& subplot) { *nrOfGraphs = subplot.graphs.size(); });
}

int plottingWidget::addData(int row, int col, int graphIndex, double xValue, double yValue, bool clearDataFirst)
{
    return with(row, col, [&](subplotData_t& subplot) {
        const auto graph = subplot.graphs.at(graphIndex);
        // An index without a graph comes back as end(), which must not be dereferenced.
        if (graph == subplot.graphs.end()) return -1;
        graph->addPoint(xValue, yValue, clearDataFirst);
        return 1;
    });
}

int plottingWidget::addData(int row, int col, const QString& graphName, double xValue, double yValue,
                            bool clearDataFirst)
{
    return with(&subplotData_t::graphs, row, col, graphName,
                [&](subplotData_t::Graph& graph) { graph.addPoint(xValue, yValue, clearDataFirst); });
}

// Adds the point and moves the graph's text marker onto it, so the text travels with the newest
// value.
int plottingWidget::addData(int row, int col, const QString& graphName, double xValue, double yValue,
                            const QString& speedText, bool clearDataFirst)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        graph.addPoint(xValue, yValue, clearDataFirst);
        graph.itemText->setValue(xValue, yValue);
        graph.itemText->setLabel(speedText);
        graph.itemText->show();
    });
}

// Replaces all points of the graph; the unnamed flag has no influence. Extra values in the longer
// vector are ignored, so 5 x values with 3 y values give 3 points. The buffer limit is not applied
// here but at the next addPoint().
int plottingWidget::addData(int row, int col, const QString& graphName, const QVector<double>& xValues,
                            const QVector<double>& yValues, bool)
{
    const int count = std::min(xValues.size(), yValues.size());
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        graph.x = xValues.mid(0, count);
        graph.y = yValues.mid(0, count);
        graph.changed = true;
    });
}

int plottingWidget::addData(int row, int col, const QString& graphName, const QDateTime& xValue, double yValues,
                            bool clearDataFirst)
{
    // QwtDate turns the time into milliseconds since the start of 1970 UTC, so one second after
    // that moment is stored as 1000.0. The x axis needs a date scale to show such values as times.
    return addData(row, col, graphName, QwtDate::toDouble(xValue), yValues, clearDataFirst);
}

int plottingWidget::clearData(int row, int col, int graphNumber)
{
    return with(row, col, [&](subplotData_t& subplot) {
        const auto graph = subplot.graphs.at(graphNumber);
        // An index that matches no graph is passed over and does not produce -1 here, unlike in
        // addData().
        if (graph != subplot.graphs.end()) graph->clear();
    });
}

int plottingWidget::clearData(int row, int col, const QString& graphName)
{
    return with(&subplotData_t::graphs, row, col, graphName, [](subplotData_t::Graph& graph) { graph.clear(); });
}

// Empties the buffers but keeps the graphs, with their pens, symbols and legend entries.
int plottingWidget::clearAllData(int row, int col)
{
    return with(row, col, [](subplotData_t& subplot) {
        for (subplotData_t::Graph& graph : subplot.graphs)
            graph.clear();
    });
}

// Copies the buffers, not the samples of the curve, so points added since the last replot() are
// included. Both pointers must be valid.
int plottingWidget::getGraphData(int row, int col, const QString& graphName, QVector<double>* x, QVector<double>* y)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        *x = graph.x;
        *y = graph.y;
    });
}

// Existing points are not cut at once. After lowering the limit to 100 with 1000 points stored,
// the next addPoint() drops 50 and leaves 951, and later calls go on until the size fits.
int plottingWidget::setMaxDataBufferSize(int row, int col, const QString& graphName, uint dataBufferSize)
{
    return with(&subplotData_t::graphs, row, col, graphName,
                [&](subplotData_t::Graph& graph) { graph.maxDataBufferSize = dataBufferSize; });
}

int plottingWidget::replot(int row, int col)
{
    return with(row, col, [](subplotData_t& subplot) {
        for (subplotData_t::Graph& graph : subplot.graphs)
            // Thousands of graphs may be hidden: they get their data when they are shown.
            if (graph.changed && graph.curve->isVisible()) {
                graph.curve->setSamples(graph.x, graph.y);
                // Cleared only after the hand-over, so a hidden graph keeps its flag and catches
                // up at the first replot() after it is shown.
                graph.changed = false;
            }
        subplot.plot->replot();
    });
}

int plottingWidget::changeGraphColor(int row, int col, const QString& graphName, const QColor& color)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        // The symbol comes first because setting a different curve pen makes Qwt refresh the
        // legend, which then already finds the new symbol colour. The symbol's brush is left
        // alone, so a filled symbol keeps its fill.
        graph.symbol->setPen(QPen(color, 0));
        const QPen pen = graph.curve->pen();
        graph.curve->setPen(color, pen.width(), pen.style());
    });
}

int plottingWidget::changeGraphLineStyle(int row, int col, const QString& graphName, lineStyle_t style, double size)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        QPen pen = graph.curve->pen();
        // The fraction is cut off: 2.7 becomes 2, and 0.8 becomes 0, which Qt draws as a line one
        // pixel wide.
        pen.setWidth(int(size));
        // Sticks keep the dash pattern the pen already has, since penStyleOf() would turn it into
        // a solid one.
        if (style != LineSticks) pen.setStyle(penStyleOf(style));
        graph.curve->setPen(pen);
        graph.curve->setStyle(curveStyleOf(style));
    });
}

int plottingWidget::changeGraphLineSize(int row, int col, const QString& graphName, double size)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        QPen pen = graph.curve->pen();
        pen.setWidth(int(size));
        graph.curve->setPen(pen);
    });
}

int plottingWidget::getGraphColor(int row, int col, const QString& graphName, QColor* color)
{
    // Reads the line pen, which addGraph() colours even for scatters without a line. A separate
    // fill colour of the symbols is not reported.
    return with(&subplotData_t::graphs, row, col, graphName,
                [&](subplotData_t::Graph& graph) { *color = graph.curve->pen().color(); });
}

// Affects the curve only; the text marker has its own switch in setGraphItemTextVisible(). Points
// gathered while hidden appear after the next replot().
int plottingWidget::setGraphVisible(int row, int col, const QString& graphName, bool visible)
{
    return with(&subplotData_t::graphs, row, col, graphName,
                [&](subplotData_t::Graph& graph) { graph.curve->setVisible(visible); });
}

int plottingWidget::setLegendEntryVisible(int row, int col, const QString& graphName, bool visible)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        graph.curve->setItemAttribute(QwtPlotItem::Legend, visible);
        graph.updateLegend();
    });
}

int plottingWidget::setLegendSymbol(int row, int col, const QString& graphName, legendStyle_t legend)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        // The two attributes are kept opposite, so the legend icon shows either the line or the
        // symbol; each value other than LegendLine selects the symbol.
        graph.curve->setLegendAttribute(QwtPlotCurve::LegendShowLine, legend == LegendLine);
        graph.curve->setLegendAttribute(QwtPlotCurve::LegendShowSymbol, legend != LegendLine);
    });
}

int plottingWidget::setScatterFullBrush(int row, int col, const QString& graphName, const QColor& color)
{
    return with(&subplotData_t::graphs, row, col, graphName,
                onSymbol([&](QwtSymbol& symbol) { symbol.setBrush(color); }));
}

int plottingWidget::changeScatterStyle(int row, int col, const QString& name, scatterStyle_t scatter)
{
    return with(&subplotData_t::graphs, row, col, name,
                onSymbol([&](QwtSymbol& symbol) { symbol.setStyle(symbolStyleOf(scatter)); }));
}

int plottingWidget::changeScatterSize(int row, int col, const QString& name, int size)
{
    // Sizes below 1 are refused before the graph is looked up, so -1 can also come back for a
    // graph that exists.
    if (size < 1) return -1;
    return with(&subplotData_t::graphs, row, col, name, onSymbol([&](QwtSymbol& symbol) { symbol.setSize(size); }));
}

// Setting a path also switches the symbol's style to that path, and changeScatterStyle() can
// switch it back. The pin point is the spot of the path, in its own coordinates, that is placed on
// the data point.
int plottingWidget::setScatterStyle(int row, int col, const QString& name, const QPainterPath& path,
                                    const QPointF& pinPoint)
{
    return with(&subplotData_t::graphs, row, col, name, onSymbol([&](QwtSymbol& symbol) {
        symbol.setPath(path);
        symbol.setPinPoint(pinPoint);
    }));
}

int plottingWidget::setScatterStylePixmap(int row, int col, const QString& name, const QPixmap& pixmap)
{
    // As with a path, Qwt changes the symbol style itself when it gets a pixmap.
    return with(&subplotData_t::graphs, row, col, name, onSymbol([&](QwtSymbol& symbol) { symbol.setPixmap(pixmap); }));
}

int plottingWidget::setGraphItemText(int row, int col, const QString& graphName, double xPos, double yPos,
                                     const QString& text, bool visible)
{
    return with(&subplotData_t::graphs, row, col, graphName, [&](subplotData_t::Graph& graph) {
        graph.itemText->setValue(xPos, yPos);
        // Works on a copy, so the stored template keeps its colour and font and stays without text
        // for the next call.
        QwtText label = graph.itemTextLook;
        label.setText(text);
        graph.itemText->setLabel(label);
        graph.itemText->setVisible(visible);
    });
}

int plottingWidget::setGraphItemTextVisible(int row, int col, const QString& graphName, bool visible)
{
    return with(&subplotData_t::graphs, row, col, graphName,
                [&](subplotData_t::Graph& graph) { graph.itemText->setVisible(visible); });
}
