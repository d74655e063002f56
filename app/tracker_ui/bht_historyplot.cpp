/*
 * Draws the checked values of the marked track as graphs. The boxes are made in the order of
 * TrackValues, so one index serves for a box, its entry there and its curve in the history.
 * refresh() rebuilds the graphs only when their names or their colour have changed; their data and
 * texts are set each time.
 */
#include "tracker_ui/bht_historyplot.h"

#include "plots/plottingwidget.h"
#include "ui_bht_historyPlot.h"

#include <QCheckBox>

bht_historyPlot::bht_historyPlot(TrackerView& view)
    : TrackerWindow(view), ui(std::make_unique<Ui::bht_historyPlot>()), plot(new plottingWidget(1, 1))
{
    constexpr int Columns = 5;
    ui->setupUi(this);
    ui->histPlot->addWidget(plot);
    for (const TrackValue& value : TrackValues) {
        auto* box = new QCheckBox(value.name);
        // With the group in front, values of the same name in two groups still get different
        // graphs.
        box->setObjectName(QString("%1 %2").arg(value.group, value.name));
        box->setAccessibleName(box->objectName());
        QGridLayout* layout = value.group == QString("Feature") ? ui->gridLayout_checkBoxFeatures
                              : value.group == QString("Track") ? ui->gridLayout_checkBoxTrack
                                                                : ui->gridLayout_checkBoxTarget;
        // Fills the group's grid row by row: with 7 items there, the next box goes to row 1,
        // column 2.
        layout->addWidget(box, layout->count() / Columns, layout->count() % Columns);
        connect(box, &QCheckBox::toggled, this, &bht_historyPlot::refresh);
        boxes.push_back(box);
    }
    on_pushButton_clicked();
    plot->setDefaultZoomingRange(1, 1);
}

bht_historyPlot::~bht_historyPlot() = default;

void bht_historyPlot::on_pushButton_clicked()
{
    plot->setXYAxisScale(1, 1, AxisAutomatic, AxisAutomatic);
    plot->replot(1, 1);
}

void bht_historyPlot::refresh()
{
    const std::optional<uint32_t> track = view.markedTrack();
    QStringList names;
    std::vector<size_t> values;
    // Without a marked track both lists stay empty, so the old graphs are deleted below and *track
    // is not read.
    for (size_t value = 0; track && value < boxes.size(); ++value) {
        if (!boxes[value]->isChecked()) continue;
        names << boxes[value]->objectName() + QString::number(*track);
        values.push_back(value);
    }
    const QColor now = track ? view.colorOf(*track) : QColor();
    // The names end with the track's number, so marking another track counts as a change even if
    // the boxes stay as they are.
    if (names != graphs || now != color) {
        for (const QString& name : qAsConst(graphs))
            plot->deleteGraph(1, 1, name);
        graphs = names;
        color = now;
        for (size_t i = 0; i < values.size(); ++i)
            addGraph(names[static_cast<int>(i)], values[i]);
    }
    for (size_t i = 0; i < values.size(); ++i) {
        const Curve curve = view.history.curve(*track, values[i]);
        plot->addData(1, 1, names[static_cast<int>(i)], curve.x, curve.y);
        showName(static_cast<int>(i), boxes[values[i]]->objectName(), curve);
    }
    plot->setTitle(1, 1, true, track ? QString("Track %1").arg(*track) : "No track is chosen in the Track List");
    plot->replot(1, 1);
}

// Each stands at another part of its curve, so that they do not cover each other where curves meet, and on the side
// that has room.
void bht_historyPlot::showName(int graph, const QString& name, const Curve& curve)
{
    if (curve.x.isEmpty()) return;
    // Three graphs with 60 points each get their names at points 10, 30 and 50. The factor stays
    // below 1, so the index is within the curve.
    const int point = curve.x.size() * (2 * graph + 1) / (2 * graphs.size());
    plotAxes_t axes;
    plot->getAxes(1, 1, &axes);
    // The text is centred on the point, so an empty line before the name moves it below the curve,
    // and one after it moves it above.
    const bool high = curve.y[point] > (axes.yMin + axes.yMax) / 2;
    plot->setGraphItemText(1, 1, graphs[graph], curve.x[point], curve.y[point], high ? "\n" + name : name + "\n ",
                           true);
}

void bht_historyPlot::addGraph(const QString& name, size_t value)
{
    const auto add = [&](const QColor& pen, lineStyle_t line, double width, scatterStyle_t symbol, bool inLegend) {
        plot->addGraph(1, 1, name, pen, line, width, symbol, 12, TextCenter, TextAtPoint, Qt::black, 10, inLegend);
    };
    const QString group = TrackValues[value].group;
    if (group == "Target") {
        // The fill is nearly transparent, so that squares lying over each other can be seen;
        // without a valid colour it is plain grey.
        QColor fill = color.isValid() ? color : QColor("grey");
        if (color.isValid()) fill.setAlpha(50);
        add(Qt::black, LineNone, 0, ScatterSquare, true);
        plot->setScatterFullBrush(1, 1, name, fill);
    } else {
        // Solid lines are for the track's own values except Vel Rad Sensor, which is dash-dotted
        // like the features.
        const bool solid = group == "Track" && TrackValues[value].name != QString("Vel Rad Sensor");
        add(color.isValid() ? color : QColor(Qt::black), solid ? LineSolid : LineDashDotDot, 3, ScatterNone, false);
    }
}
