/*
 * Drives a grid of plots through its public calls and through mouse, wheel and key events made by
 * hand, then checks the outcome in return values, axis ranges and the Qwt items of a plot. Grid
 * turns rows, columns and axis values into canvases and pixels, so the tests can speak in plot
 * units. Rows and columns count from 1 in calls, but from 0 in the signals; graphs are numbered
 * from 0. Added data reaches a curve at a replot, so tests that look at curves or at axes
 * following the data replot first.
 */
#include "plots/plottingwidget.h"
#include "windows.h"

#include <QKeyEvent>
#include <QMouseEvent>
#include <QWheelEvent>
#include <qwt_plot.h>
#include <qwt_plot_curve.h>
#include <qwt_plot_marker.h>
#include <qwt_plot_spectrogram.h>
#include <qwt_scale_draw.h>
#include <qwt_scale_widget.h>

namespace {

using testing::ElementsAre;
using testing::IsEmpty;

// 2 x 2 plots that can be used with the mouse. Places on a canvas are those of values.
struct Grid : plottingWidget
{
    // A fixed size, visible axes and a shown window give the canvases a real layout. Without one,
    // values could not be turned into pixels that mean anything to the mouse handling.
    Grid() : plottingWidget(2, 2)
    {
        resize(1000, 800);
        for (int row : {1, 2})
            for (int col : {1, 2})
                setAxisVisible(row, col, true);
        show();
    }

    // Relies on the plots being created row by row, and on the two columns of this grid: row 2,
    // column 1 is index (2 - 1) * 2 + 1 - 1 = 2.
    QwtPlot& plot(int row, int col) const { return *findChildren<QwtPlot*>().at((row - 1) * 2 + col - 1); }

    plotAxes_t axes(int row, int col)
    {
        plotAxes_t axes{};
        getAxes(row, col, &axes);
        return axes;
    }

    QPointF pixel(int row, int col, double x, double y) const
    {
        QApplication::processEvents(); // wider numbers at an axis move the canvas
        return {plot(row, col).transform(QwtPlot::xBottom, x), plot(row, col).transform(QwtPlot::yLeft, y)};
    }

    static void send(QWidget* to, QEvent::Type type, QPointF at, Qt::MouseButton button,
                     Qt::KeyboardModifiers keys = {})
    {
        // Qt gives the buttons still held after the event, so a release has none. sendEvent
        // delivers at once, and the effect can be checked when it returns.
        QMouseEvent event(type, at, to->mapToGlobal(at.toPoint()), button,
                          type == QEvent::MouseButtonRelease ? Qt::NoButton : button, keys);
        QApplication::sendEvent(to, &event);
    }

    static void click(QWidget* to, QPointF at, Qt::MouseButton button, Qt::KeyboardModifiers keys = {})
    {
        send(to, QEvent::MouseButtonPress, at, button, keys);
        send(to, QEvent::MouseButtonRelease, at, button, keys);
    }

    void click(int row, int col, double x, double y, Qt::MouseButton button, Qt::KeyboardModifiers keys = {})
    {
        click(plot(row, col).canvas(), pixel(row, col, x, y), button, keys);
    }

    void drag(int row, int col, QPointF from, QPointF to, Qt::MouseButton button)
    {
        QWidget* const canvas = plot(row, col).canvas();
        // Both ends are worked out before the press, because pixel() processes pending events,
        // which would otherwise run in the middle of the gesture.
        const QPointF start = pixel(row, col, from.x(), from.y()), end = pixel(row, col, to.x(), to.y());
        send(canvas, QEvent::MouseButtonPress, start, button);
        send(canvas, QEvent::MouseMove, end, button);
        send(canvas, QEvent::MouseButtonRelease, end, button);
    }

    void turnWheel(int row, int col)
    {
        QWidget* const canvas = plot(row, col).canvas();
        const QPoint middle = canvas->rect().center();
        // 120 is one notch of an ordinary wheel in Qt's unit of an eighth of a degree.
        QWheelEvent event(middle, canvas->mapToGlobal(middle), {}, {0, 120}, Qt::NoButton, Qt::NoModifier,
                          Qt::NoScrollPhase, false);
        QApplication::sendEvent(canvas, &event);
    }

    void press(int row, int col, Qt::Key key)
    {
        QKeyEvent event(QEvent::KeyPress, key, Qt::NoModifier);
        // Sent straight to the canvas, so it does not matter which widget has the focus.
        QApplication::sendEvent(plot(row, col).canvas(), &event);
    }

    // The cast is unchecked: Item must be the class that belongs to the given type, as with
    // QwtPlotMarker and Rtti_PlotMarker.
    template <class Item> std::vector<Item*> items(int row, int col, QwtPlotItem::RttiValues type) const
    {
        std::vector<Item*> items;
        for (QwtPlotItem* item : plot(row, col).itemList(type))
            items.push_back(static_cast<Item*>(item));
        return items;
    }

    // Gives what a user could read: hidden markers and those without a label are left out.
    std::vector<std::string> texts(int row, int col) const
    {
        std::vector<std::string> texts;
        for (auto* marker : items<QwtPlotMarker>(row, col, QwtPlotItem::Rtti_PlotMarker))
            if (marker->isVisible() && !marker->label().isEmpty())
                texts.push_back(marker->label().text().toStdString());
        return texts;
    }

    // Asks the grid for its stored data and not the curve, so points show up here before a replot.
    QVector<double> xOf(const QString& graph)
    {
        QVector<double> x, y;
        getGraphData(1, 1, graph, &x, &y);
        return x;
    }
};

TEST(PlotGrid, HasOnlyItsOwnPlots)
{
    plottingWidget grid(2, 3);
    EXPECT_EQ(grid.setTitle(2, 1, true, "fourth"), 1);
    EXPECT_EQ(grid.findChildren<QwtPlot*>().at(3)->title().text(), "fourth");
    // Counted row by row, row 1, column 4 would be index 3, which is the existing plot in row 2,
    // column 1. Rows and columns therefore need their own limits.
    for (const auto& [row, col] : {std::pair(0, 1), {1, 0}, {3, 1}, {1, 4}, {-1, -1}})
        EXPECT_EQ(grid.addGraph(row, col, "graph"), -1) << row << ", " << col;
}

TEST(PlotGrid, FindsGraphsByNameAndByNumber)
{
    Grid grid;
    for (const char* name : {"a", "b", "A"})
        EXPECT_EQ(grid.addGraph(1, 1, name), 0);
    EXPECT_EQ(grid.addGraph(1, 1, "a"), -1);
    // Removes "a", and the later graphs move down: "b" is now number 0 and "A" number 1. That is
    // why number 2 is refused below. Names differ by case, so "A" does not answer to "a".
    EXPECT_EQ(grid.deleteGraph(1, 1, 0), 1);
    EXPECT_EQ(grid.addData(1, 1, 0, 7, 0), 1);
    EXPECT_THAT(grid.xOf("b"), ElementsAre(7));
    EXPECT_EQ(grid.addData(1, 1, 2, 7, 0), -1);
    EXPECT_EQ(grid.addData(1, 1, "a", 7, 0), -1);
    EXPECT_EQ(grid.deleteGraph(1, 1, "a"), -1);
}

TEST(PlotGrid, DropsTheOlderHalfOfAFullGraph)
{
    struct
    {
        uint limit;
        // The expected size after each added point. With a limit of 4 the graph grows to 5; the
        // next point drops the two oldest and leaves 3 + 1 = 4. With a limit of 0 only the newest
        // point stays.
        std::vector<int> sizes;
    } const cases[] = {{4, {1, 2, 3, 4, 5, 4, 5, 4}}, {1, {1, 2, 2, 2}}, {0, {1, 1, 1}}};
    Grid grid;
    for (const auto& [limit, sizes] : cases) {
        const QString name = QString::number(limit);
        grid.addGraph(1, 1, name);
        grid.setMaxDataBufferSize(1, 1, name, limit);
        for (int i = 0; i < int(sizes.size()); ++i) {
            grid.addData(1, 1, name, i, 0, false);
            EXPECT_EQ(grid.xOf(name).size(), sizes[i]) << limit;
            EXPECT_EQ(grid.xOf(name).last(), i) << limit;
        }
    }
}

TEST(PlotGrid, ShowsDataAtTheNextReplotEvenOfGraphsHiddenMeanwhile)
{
    Grid grid;
    grid.addGraph(1, 1, "graph");
    const auto curve = grid.items<QwtPlotCurve>(1, 1, QwtPlotItem::Rtti_PlotCurve).at(0);
    // The lists differ in length; only the two complete pairs become points.
    grid.addData(1, 1, "graph", {1, 2, 3}, {1, 2});
    EXPECT_EQ(curve->dataSize(), 0u);
    grid.setGraphVisible(1, 1, "graph", false);
    // The graph is hidden at this replot and gets no new data afterwards, so the waiting points
    // must still reach the curve at the next one.
    grid.replot(1, 1);
    grid.setGraphVisible(1, 1, "graph");
    grid.replot(1, 1);
    EXPECT_EQ(curve->dataSize(), 2u);
}

TEST(PlotGrid, TakesStylesBack)
{
    Grid grid;
    grid.addGraph(1, 1, "graph", Qt::red, LineSticks);
    const auto curve = grid.items<QwtPlotCurve>(1, 1, QwtPlotItem::Rtti_PlotCurve).at(0);
    EXPECT_EQ(curve->style(), QwtPlotCurve::Sticks);
    // The width loses its fraction, 2.7 becoming 2, and the red from addGraph stays.
    grid.changeGraphLineStyle(1, 1, "graph", LineDashed, 2.7);
    EXPECT_EQ(curve->style(), QwtPlotCurve::Lines);
    EXPECT_EQ(curve->pen(), QPen(Qt::red, 2, Qt::DashLine, Qt::SquareCap, Qt::BevelJoin));

    grid.setLegendSymbol(1, 1, "graph", LegendLine);
    EXPECT_FALSE(curve->testLegendAttribute(QwtPlotCurve::LegendShowSymbol));
    grid.setLegendSymbol(1, 1, "graph", LegendSymbol);
    EXPECT_FALSE(curve->testLegendAttribute(QwtPlotCurve::LegendShowLine));
}

TEST(PlotGrid, ActsOnTheFirstOfTwoThingsThatShareAName)
{
    Grid grid;
    for (const char* text : {"first", "second"})
        grid.addExtraItemText(1, 1, "name", TextRight, TextAtPoint, Qt::red, 8, true, text);
    grid.setExtraItemText(1, 1, "name", "changed");
    EXPECT_THAT(grid.texts(1, 1), ElementsAre("changed", "second"));
    EXPECT_EQ(grid.items<QwtPlotMarker>(1, 1, QwtPlotItem::Rtti_PlotMarker).at(0)->label().color(), Qt::red);
    // Names of texts may repeat, unlike those of graphs. With the first one gone, the same name
    // reaches the second, which the next call hides.
    grid.deleteExtraItemText(1, 1, "name");
    EXPECT_EQ(grid.setExtraItemTextVisible(1, 1, "name", false), 1);
    EXPECT_THAT(grid.texts(1, 1), IsEmpty());
}

TEST(PlotGrid, HasOneSpectrogramAtATime)
{
    Grid grid;
    EXPECT_EQ(grid.setSpectrogram(1, 1, "", {}), -1);
    grid.addSpectrogram(1, 1, "old");
    grid.addSpectrogram(1, 1, "new");
    // The colour interval comes from the smallest and largest of the four values, -1 and 7.
    EXPECT_EQ(grid.setSpectrogram(1, 1, "", {{3, -1, 7, 0}, 2, 0, 10, 0, 10}), 1);
    const auto shown = grid.items<QwtPlotSpectrogram>(1, 1, QwtPlotItem::Rtti_PlotSpectrogram);
    ASSERT_EQ(shown.size(), 1u);
    EXPECT_EQ(shown[0]->interval(Qt::ZAxis), QwtInterval(-1, 7));
    grid.replot(1, 1);
    // Data without values is accepted once a spectrogram exists, and the replot after it has to
    // cope with them.
    EXPECT_EQ(grid.setSpectrogram(1, 1, "", {}), 1);
    grid.replot(1, 1);
}

TEST(PlotGrid, ShowsTimesToTheMillisecond)
{
    Grid grid;
    const QDateTime time(QDate(2024, 5, 17), QTime(12, 34, 56, 100));
    grid.setXAxisTimebase(1, 1);
    // A length in seconds counts back from the given time and loses its fraction: -60.9 starts the
    // axis 60 s earlier.
    grid.setXAxisTimeBaseScale(1, 1, time, -60.9);
    grid.replot(1, 1);
    EXPECT_EQ(grid.axes(1, 1).xMin, time.addSecs(-60).toMSecsSinceEpoch());
    EXPECT_EQ(grid.axes(1, 1).xMax, time.toMSecsSinceEpoch());
    // A span of only 20 ms, where labels in whole seconds would all look alike. 7 ms after 56.100
    // s has to read 56:107.
    grid.setXAxisTimeBaseScale(1, 1, time.toMSecsSinceEpoch(), time.addMSecs(20).toMSecsSinceEpoch());
    grid.replot(1, 1);
    EXPECT_EQ(grid.plot(1, 1).axisScaleDraw(QwtPlot::xBottom)->label(time.addMSecs(7).toMSecsSinceEpoch()).text(),
              "12:34:56:107");
}

TEST(PlotGrid, SavesWholeFilesOnly)
{
    const QTemporaryDir folder;
    Grid grid;
    EXPECT_EQ(grid.savePlotAsImage(1, 1, folder.filePath("plot.png")), 1);
    EXPECT_FALSE(QImage(folder.filePath("plot.png")).isNull());
    EXPECT_EQ(grid.savePlotAsImage(1, 1, folder.filePath("plot.pdf")), 1);
    QFile pdf(folder.filePath("plot.pdf"));
    ASSERT_TRUE(pdf.open(QIODevice::ReadOnly));
    EXPECT_EQ(pdf.read(4), "%PDF");
    EXPECT_EQ(grid.savePlotAsImage(1, 1, folder.filePath("missing/plot.png")), -1);
    EXPECT_EQ(grid.savePlotAsImage(1, 1, folder.filePath("plot.unknown")), -1);
}

TEST(PlotGridMouse, ZoomsAndGoesBackToFollowingTheData)
{
    Grid grid;
    grid.addGraph(1, 2, "graph");
    grid.addData(1, 2, "graph", {0, 10}, {0, 10});
    grid.replot(1, 2);

    grid.drag(1, 2, {2, 8}, {4, 6}, Qt::RightButton);
    // The canvas has fewer than 500 pixels for 10 units, so one pixel is more than 0.02 units and
    // the corners are not met exactly.
    EXPECT_NEAR(grid.axes(1, 2).xMin, 2, 0.1);
    EXPECT_NEAR(grid.axes(1, 2).xMax, 4, 0.1);
    EXPECT_NEAR(grid.axes(1, 2).yMin, 6, 0.1);

    grid.click(1, 2, 3, 7, Qt::RightButton, Qt::ShiftModifier);
    EXPECT_EQ(grid.axes(1, 2).xMax, 10);
    // A point beyond the old range shows that the axes follow the data again; a range merely set
    // back to 10 would stay there.
    grid.addData(1, 2, "graph", 100, 100, false);
    grid.replot(1, 2);
    EXPECT_EQ(grid.axes(1, 2).xMax, 100);
}

TEST(PlotGridMouse, ZoomsBackToAFixedRange)
{
    Grid grid;
    grid.setDefaultZoomingRange(1, 1, -60, 60, 0, 50);
    grid.turnWheel(1, 1);
    // Without a real change by the wheel, the checks after zooming back would pass even if the
    // click did nothing.
    EXPECT_NE(grid.axes(1, 1).xMax, 60);
    grid.click(1, 1, 0, 20, Qt::RightButton, Qt::ShiftModifier);
    EXPECT_EQ(grid.axes(1, 1).xMin, -60);
    EXPECT_EQ(grid.axes(1, 1).yMax, 50);
}

TEST(PlotGridMouse, TurnsTheWheelForTheSelectedAxis)
{
    Grid grid;
    grid.setDefaultZoomingRange(1, 1, 0, 10, 0, 10);
    QwtScaleWidget* const xAxis = grid.plot(1, 1).axisWidget(QwtPlot::xBottom);
    Grid::click(xAxis, {5, 5}, Qt::LeftButton);
    grid.turnWheel(1, 1);
    EXPECT_NE(grid.axes(1, 1).xMax, 10);
    EXPECT_EQ(grid.axes(1, 1).yMax, 10);
    // A second click on the axis ends its selection, so the wheel acts on the y axis again.
    Grid::click(xAxis, {5, 5}, Qt::LeftButton);
    grid.turnWheel(1, 1);
    EXPECT_NE(grid.axes(1, 1).yMax, 10);
}

TEST(PlotGridMouse, ReportsClicksAndTheNearestPoints)
{
    Grid grid;
    grid.setDefaultZoomingRange(2, 1, 0, 10, 0, 10);
    std::vector<std::string> reports;
    QObject::connect(&grid, &plottingWidget::signalSendXyCoordinates, [&](int row, int col, double x, double y) {
        grid.clearAllData(1, 1); // receivers may use the grid
        reports.push_back(QString("%1 %2: %3 %4").arg(row).arg(col).arg(x, 0, 'f', 0).arg(y, 0, 'f', 0).toStdString());
    });
    QObject::connect(
        &grid, &plottingWidget::signalSendXyPointsFromGraph,
        [&](int row, int col, QVector<double> x, QVector<double> y, QVector<double>, QStringList names) {
            for (int i = 0; i < names.size(); ++i)
                reports.push_back(
                    QString("%1 %2: %3 %4 %5").arg(row).arg(col).arg(x[i]).arg(y[i]).arg(names[i]).toStdString());
        });
    // The graph without points has no nearest one and must be passed over.
    for (const char* name : {"a", "empty", "b"})
        grid.addGraph(2, 1, name);
    grid.addData(2, 1, "a", {1, 2, 3}, {1, 2, 3});
    grid.addData(2, 1, "b", 9, 9);

    grid.click(2, 1, 4, 3, Qt::RightButton);
    grid.click(2, 1, 2.2, 2, Qt::LeftButton);
    grid.setXyGraphPointByMouseClickEnable(2, 1, true);
    // One signal carries the nearest point of both graphs with data: 2, 2 of "a" and 9, 9 of "b",
    // however far away. The same click before enabling adds no report.
    grid.click(2, 1, 2.2, 2, Qt::LeftButton);
    EXPECT_THAT(reports, ElementsAre("1 0: 4 3", "1 0: 2 2 a", "1 0: 9 9 b"));
}

TEST(PlotGridMouse, MeasuresFromClickToClick)
{
    Grid grid;
    grid.setDefaultZoomingRange(1, 1, 0, 100, 0, 100);
    // The second round shows that switching off left nothing behind.
    for (int time = 0; time < 2; ++time) {
        grid.press(1, 1, Qt::Key_Less);
        grid.click(1, 1, 10, 10, Qt::RightButton);
        EXPECT_THAT(grid.texts(1, 1), ElementsAre("x: 10.00\ny: 10.00"));
        grid.click(1, 1, 40, 50, Qt::RightButton);
        EXPECT_THAT(grid.texts(1, 1), ElementsAre("x: 10.00\ny: 10.00", "x: 40.00\ny: 50.00", "Distance: 50.00"));
        // The previous end becomes the new start: from 40, 50 to 40, 20 is 30, after 50 for the
        // sides 30 and 40 before. The oldest label goes.
        grid.click(1, 1, 40, 20, Qt::RightButton);
        EXPECT_THAT(grid.texts(1, 1), ElementsAre("x: 40.00\ny: 50.00", "x: 40.00\ny: 20.00", "Distance: 30.00 m"));
        EXPECT_EQ(grid.axes(1, 1).xMax, 100) << "zoomed";

        grid.press(1, 1, Qt::Key_Less);
        EXPECT_THAT(grid.texts(1, 1), IsEmpty());
        EXPECT_THAT(grid.plot(1, 1).itemList(QwtPlotItem::Rtti_PlotCurve), IsEmpty());
        EXPECT_EQ(grid.plot(1, 1).itemList(QwtPlotItem::Rtti_PlotTextLabel).size(), 1);
    }
}

} // namespace

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
