// A grid of plots. Owners fill it through one slot for each operation. It has many that no window uses yet.
//
// The slots begin with the row and the column of a plot in the grid, both counted from 1. They return 1 when they have
// done their work and -1 when they changed nothing because there is no such plot, graph, text or shape; the few that
// return something else say so. Names of graphs are unique in a plot. Of other things that share a name, the first one
// is found.
//
// Data, styles and scales show at the next replot().
//
// With the mouse, users zoom (right button; back with Shift or the middle button; wheel), move the view (left button)
// and select an axis for both. The key < starts and ends measuring between right clicks.
#pragma once

#include <QBrush>
#include <QColor>
#include <QDateTime>
#include <QFont>
#include <QImage>
#include <QMutex>
#include <QPainterPath>
#include <QPen>
#include <QPixmap>
#include <QStringList>
#include <QVector>
#include <QWidget>
#include <memory>
#include <vector>

class QMouseEvent;

enum lineStyle_t : int
{
    LineNone = 0,
    LineSolid = 1,
    LineDotted = 2,
    LineDashed = 3,
    LineDashDot = 4,
    LineDashDotDot = 5,
    LineSticks = 10 // from each point down to the baseline
};

enum scatterStyle_t : int
{
    ScatterNone = 0,
    ScatterSmallCircle = 1, // the circles differ in their number only
    ScatterDiagonalCross = 2,
    ScatterCross = 3,
    ScatterRing = 4,
    ScatterCircle = 5,
    ScatterSquare = 6,
    ScatterDiamond = 7,
    ScatterStar = 8,
    ScatterTriangle = 9,
    ScatterTriangleUp = 10,
    ScatterHexagon = 11,
    ScatterSixPointedStar = 13,
    ScatterBar = 15
};

// Where a text lies, seen from its point; of labels: where in the plot.
enum itemTextAlignment_t : int
{
    TextTop = 1,
    TextRight = 2,
    TextLeft = 3,
    TextBottomRight = 4,
    TextBottomLeft = 5,
    TextTopRight = 6,
    TextTopLeft = 7,
    TextTopCenter = 8,
    TextBottomCenter = 9,
    TextCenter = 10
};

enum itemTextPositionStyle_t : int
{
    TextAlongWidth = 0,  // at the point's height, placed across the whole plot
    TextAlongHeight = 1, // above or below the point, placed along the whole height
    TextAtCross = 2,
    TextAtPoint = 3
};

enum axisProperty_t : int
{
    AxisAutomatic = 1,
    AxisFixed = 2
};

enum axisType_t : int
{
    AxisX = 0,
    AxisY = 1,
    AxisBoth = 4
};

enum legendStyle_t : int
{
    LegendSymbol = 0,
    LegendLine = 1
};

enum predefinedColorMap_t : int
{
    ColorsRainbow = 0,
    ColorsWhiteToBlackRainbow = 1,
    ColorsWhiteToBlack = 2,
    ColorsWhiteToBlue = 3,
    ColorsBlackToGreen = 4,
    ColorsBlackToWhiteRainbow = 5
};

enum resamplingMode_t : int
{
    ResamplingBilinear = 0 // whatever the mode
};

struct spectroData_t
{
    QVector<double> values; // row after row
    int numColumns;
    double xMin, xMax, yMin, yMax; // the area that the values cover
};

struct plotAxes_t
{
    double xMin, xMax, yMin, yMax;
};

Q_DECLARE_METATYPE(lineStyle_t)
Q_DECLARE_METATYPE(scatterStyle_t)
Q_DECLARE_METATYPE(itemTextAlignment_t)
Q_DECLARE_METATYPE(itemTextPositionStyle_t)

class plottingWidget : public QWidget
{
    Q_OBJECT

public:
    plottingWidget(int rows, int cols);
    ~plottingWidget() override;

signals:
    // These count rows and columns from 0. Positions are in the units of the axes.
    void signalMouseMove(double x, double y);
    void signalSendXyCoordinates(int row, int col, double x, double y); // right click
    // Left click: of every graph that has data, the point that is nearest, and its distance.
    void signalSendXyPointsFromGraph(int row, int col, QVector<double> x, QVector<double> y, QVector<double> distance,
                                     QStringList graphName, double originPointX, double originPointY);

public slots:
    // Graphs: 0 when made, -1 when there is one of that name. addScatter always returns 0.
    int addGraph(int row, int col, const QString& graphName = QString(), const QColor& color = Qt::black,
                 lineStyle_t lStyle = LineSolid, double lineSize = 1.0, scatterStyle_t sStyle = ScatterNone,
                 double scatterSize = 6.0, itemTextAlignment_t itemTextAlign = TextBottomLeft,
                 itemTextPositionStyle_t itemTextPos = TextAtPoint, const QColor& itemTextColor = Qt::black,
                 uchar itemTextSize = 8, bool legendEntry = false);
    void slotAddGraph(int row, int col, const QString& graphName, const QColor& color, lineStyle_t lStyle = LineSolid,
                      double lineSize = 1.0, scatterStyle_t sStyle = ScatterNone, double scatterSize = 6.0,
                      itemTextAlignment_t itemTextAlign = TextBottomLeft,
                      itemTextPositionStyle_t itemTextPos = TextAtPoint, const QColor& itemTextColor = Qt::black,
                      uchar itemTextSize = 8, bool legendEntry = false);
    int addScatter(int row, int col, const QString& graphName, const QColor& colorPen, const QColor& colorBrush,
                   scatterStyle_t style = ScatterCircle, double size = 12.0, bool fullBrush = true,
                   bool legendEntry = false);
    int deleteGraph(int row, int col, const QString& graphName);
    int deleteGraph(int row, int col, int graphIndex);
    int getNumberOfGraphs(int row, int col, int* nrOfGraphs);

    // Data. A graph that holds more points than its limit loses the older half before the next one is added.
    int addData(int row, int col, int graphIndex, double xValue, double yValue, bool clearDataFirst = true);
    int addData(int row, int col, const QString& graphName, double xValue, double yValue, bool clearDataFirst = true);
    int addData(int row, int col, const QString& graphName, double xValue, double yValue, const QString& speedText,
                bool clearDataFirst);
    int addData(int row, int col, const QString& graphName, const QVector<double>& xValues,
                const QVector<double>& yValues, bool clearDataFirst = true); // replaces all points
    int addData(int row, int col, const QString& graphName, const QDateTime& xValue, double yValues,
                bool clearDataFirst = true);
    int clearData(int row, int col, int graphNumber); // 1 for an unknown number too
    int clearData(int row, int col, const QString& graphName);
    int clearAllData(int row, int col);
    int getGraphData(int row, int col, const QString& graphName, QVector<double>* x, QVector<double>* y);
    int setMaxDataBufferSize(int row, int col, const QString& graphName, uint dataBufferSize);
    int replot(int row, int col);

    // The look of graphs
    int changeGraphColor(int row, int col, const QString& graphName, const QColor& color);
    int changeGraphLineStyle(int row, int col, const QString& graphName, lineStyle_t style, double size);
    int changeGraphLineSize(int row, int col, const QString& graphName, double size);
    int getGraphColor(int row, int col, const QString& graphName, QColor* color);
    int setGraphVisible(int row, int col, const QString& graphName, bool visible = true);
    int setLegendEntryVisible(int row, int col, const QString& graphName, bool visible = true);
    int setLegendSymbol(int row, int col, const QString& graphName, legendStyle_t legend = LegendSymbol);
    int setScatterFullBrush(int row, int col, const QString& graphName, const QColor& color);
    int changeScatterStyle(int row, int col, const QString& name, scatterStyle_t scatter);
    int changeScatterSize(int row, int col, const QString& name, int size);
    int setScatterStyle(int row, int col, const QString& name, const QPainterPath& path, const QPointF& pinPoint);
    int setScatterStylePixmap(int row, int col, const QString& name, const QPixmap& pixmap);
    int setGraphItemText(int row, int col, const QString& graphName, double xPos = 0, double yPos = 0,
                         const QString& text = QString(), bool visible = false);
    int setGraphItemTextVisible(int row, int col, const QString& graphName, bool visible = false);

    // Shapes: filled polygons
    int addShapeItem(int row, int col, const QString& name, const QPen& pen, const QBrush& brush, bool visible = true);
    int setShapeItem(int row, int col, const QString& name, const QVector<double>& x, const QVector<double>& y,
                     bool visible = true);
    int setShapeItemValues(int row, int col, const QString& name, const QVector<double>& x, const QVector<double>& y);
    int setShapeItemVisible(int row, int col, const QString& name, bool visible = true);
    int setShapeItemColor(int row, int col, const QString& name, const QPen& pen, const QBrush& brush, bool visible);
    int setShapeItemColor(int row, int col, const QString& name, const QPen& pen, const QBrush& brush);
    int deleteShapeItem(int row, int col, const QString& name);

    // The spectrogram of a plot, and histograms. addHistogram returns 0.
    int addSpectrogram(int row, int col, const QString& name = QString(), predefinedColorMap_t cMap = ColorsRainbow,
                       resamplingMode_t myMode = ResamplingBilinear);
    int setSpectrogram(int row, int col, const QString& name, const spectroData_t& spectroData);
    int addHistogram(int row, int col, const QString& graphName = QString(), const QColor& color = Qt::black,
                     bool legendEntry = true);
    int addDataHist(int row, int col, const QString& graphName, const QVector<double>& minLimits,
                    const QVector<double>& maxLimits, const QVector<double>& yValue);

    // Texts at a point of the plot
    int addExtraItemText(int row, int col, const QString& name, itemTextAlignment_t itemTextAlign = TextBottomLeft,
                         itemTextPositionStyle_t pos = TextAtPoint, const QColor& itemTextColor = Qt::black,
                         uchar size = 8, bool visible = false, const QString& text = QString(), double xPos = 0,
                         double yPos = 0);
    int setExtraItemTextVisible(int row, int col, const QString& name, bool visible = true);
    int setExtraItemText(int row, int col, const QString& name, double xPos = 0, double yPos = 0,
                         const QString& text = QString(), bool visible = true);
    int setExtraItemText(int row, int col, const QString& name, const QString& text);
    int setExtraItemTextPosition(int row, int col, const QString& name, double xPos = 0, double yPos = 0);
    int setExtraItemTextBackground(int row, int col, const QString& name, const QColor& color);
    int setExtraItemTextColor(int row, int col, const QString& name, const QColor& color);
    int deleteExtraItemText(int row, int col, const QString& name);
    int deleteExtraItemTextAll(int row, int col);
    int getExtraItemTextHandles(int row, int col, QList<QString>* pExtraItemTextHandles);

    // Labels: texts at a place of the canvas, whatever the scales
    int addExtraTextLabel(int row, int col, const QString& name, itemTextAlignment_t itemTextAlign = TextBottomLeft,
                          const QColor& itemTextColor = Qt::black, uchar size = 8, bool visible = false,
                          const QString& text = QString());
    int setExtraTextLabelVisible(int row, int col, const QString& name, bool visible = true);
    int setExtraTextLabelColor(int row, int col, const QString& name, const QColor& itemColor);
    int setExtraTextLabelSize(int row, int col, const QString& name, int size);
    int setExtraTextLabel(int row, int col, const QString& name, const QString& text = QString(), bool visible = true);
    int setExtraTextLabelBackground(int row, int col, const QString& name, const QColor& color);
    int setExtraTextLabelBackground(int row, int col, const QString& name, const QBrush& brush);

    // Axes and titles
    int setXYAxisScale(int row, int col, axisProperty_t xProperty = AxisAutomatic,
                       axisProperty_t yProperty = AxisAutomatic, float xMin = 0, float xMax = 0, float yMin = 0,
                       float yMax = 0);
    int setXAxisScale(int row, int col, axisProperty_t property = AxisAutomatic, float xMin = 0, float xMax = 0);
    int setYAxisScale(int row, int col, axisProperty_t property = AxisAutomatic, float yMin = 0, float yMax = 0);
    int setAxisVisible(int row, int col, bool visible = false);
    int setXaxisVisible(int row, int col, bool visible = false);
    int setYaxisVisible(int row, int col, bool visible = false);
    int setXLabel(int row, int col, bool visible = false, const QString& xLabelString = QString());
    int setYLabel(int row, int col, bool visible = false, const QString& yLabelString = QString());
    int setTitle(int row, int column, bool visible = false, const QString& titleString = QString(), int textSize = 12);
    int getTitleOfSubplot(int row, int col, QString* title);
    int setXTickLabelSize(int row, int col, int size, bool setAxisLabelSizeToo = true);
    int setYTickLabelSize(int row, int col, int size, bool setAxisLabelSizeToo = true);
    int setAxisLabelSize(int row, int col, axisType_t axis, int size);
    int setXAxisTimebase(int row, int col, const QString& timebaseFormat = "hh:mm:ss"); // the format is always the same
    int setXAxisTimeBaseScale(int row, int col, const QDateTime& time, double rangeInSeconds);
    int setXAxisTimeBaseScale(int row, int col, double xmin, double xmax);
    int getAxes(int row, int col, plotAxes_t* axesRange); // as of the last replot
    int setXAxisSelectable(int row, int col, bool selectable);
    int setYAxisSelectable(int row, int col, bool selectable);
    int setXYAxisSelectable(int row, int col, bool selectable);

    // Legend, grid, canvas and layout
    int setLegendVisible(int row, int col, bool visible = true);
    int setLegendAlignment(int row, int col, Qt::Alignment align);
    int setLegendFont(int row, int col, const QFont& font);
    int setLegendBackgroundColor(int row, int col, const QColor& color);
    int setGridAxis(int row, int col, bool visible = false);
    int setGridXaxis(int row, int col, bool visible = false);
    int setGridYaxis(int row, int col, bool visible = false);
    int setBackgroundColor(int row, int col, const QColor& color);
    int setBackgroundColorGradient(int row, int col, const QGradient& color);
    int setBackgroundImage(int row, int col, QImage* image);
    int setBackroundTransparent(int row, int col);
    int setBoxLayout(int row, int col, int lineWidth);
    int setPlotVisible(int row, int col, bool hide = true); // true shows the plot
    void setBorderMargin(int left, int top, int right, int bottom);

    // Zooming, moving and clicks
    int setDefaultZoomingRange(int row, int col); // the ranges of now
    int setDefaultZoomingRange(int row, int col, float xMin, float xMax, float yMin, float yMax);
    int changeZoomingByMouse(int row, int col, bool active);
    int setZoomingOnRightMouseEnable(int row, int col, bool enable);
    int changePlotZoomingByWheel(int row, int col, axisType_t type, bool active);
    int changePlotMoving(int row, int col, axisType_t type, bool active);
    int setXyGraphPointByMouseClickEnable(int row, int col, bool enable);
    int setXyCoordinatesByMouseClickEnable(int row, int col, bool enable); // the same

    // The format follows the suffix of the file's name.
    int savePlotAsImage(int row, int col, const QString& fileName);

    // Accepted without effect, whatever the arguments: there are no second axes, and Qwt chooses the ticks.
    int setAxis2Visible(int, int, bool = false) { return 1; }
    int setXaxis2Visible(int, int, bool = false) { return 1; }
    int setYaxis2Visible(int, int, bool = false) { return 1; }
    int setTickLabelsXaxis(int, int, bool = false) { return 1; }
    int setTickLabelsYaxis(int, int, bool = false) { return 1; }
    int setTickStepXaxis(int, int, double) { return 1; }
    int setTickStepYaxis(int, int, double) { return 1; }
    int setTickStepXaxis2(int, int, double) { return 1; }
    int setTickStepYaxis2(int, int, double) { return 1; }
    int setAutoTickStepXaxis(int, int, bool = false) { return 1; }
    int setAutoTickStepYaxis(int, int, bool = false) { return 1; }
    int setAxisNumberPrecision(int, int, int) { return 1; }
    int setXAxisNumberFormat(int, int, const QString&) { return 1; }
    int setYAxisNumberFormat(int, int, const QString&) { return 1; }
    int removeDataBefore(int, int, double) { return 1; }

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    struct subplotData_t;

    subplotData_t* subplotAt(int row, int col) const; // null outside the grid
    template <class Work> int with(int row, int col, Work work);
    template <class Items, class Work>
    int with(Items subplotData_t::*items, int row, int col, const QString& name, Work work);

    void watch(QObject* part, bool on);
    bool mousePressed(subplotData_t& subplot, int row, int col, QObject* part, const QMouseEvent& event);
    void sendNearestPoints(subplotData_t& subplot, int row, int col, QPointF click);
    void switchMeasurement(subplotData_t& subplot, int row, int col);
    void measure(subplotData_t& subplot, int row, int col, QPointF click);

    std::vector<std::unique_ptr<subplotData_t>> subplots; // row after row
    QMutex mutex;                                         // guards the subplots; who holds it calls no slot
    int rows;
    int cols;
};
