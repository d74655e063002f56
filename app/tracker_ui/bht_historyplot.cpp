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
        box->setObjectName(QString("%1 %2").arg(value.group, value.name));
        box->setAccessibleName(box->objectName());
        QGridLayout* layout = value.group == QString("Feature") ? ui->gridLayout_checkBoxFeatures
                              : value.group == QString("Track") ? ui->gridLayout_checkBoxTrack
                                                                : ui->gridLayout_checkBoxTarget;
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
    for (size_t value = 0; track && value < boxes.size(); ++value) {
        if (!boxes[value]->isChecked()) continue;
        names << boxes[value]->objectName() + QString::number(*track);
        values.push_back(value);
    }
    const QColor now = track ? view.colorOf(*track) : QColor();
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
    }
    plot->replot(1, 1);
}

void bht_historyPlot::addGraph(const QString& name, size_t value)
{
    const QString group = TrackValues[value].group;
    if (group == "Target") {
        QColor fill = color.isValid() ? color : QColor("grey");
        if (color.isValid()) fill.setAlpha(50);
        plot->addScatter(1, 1, name, Qt::black, fill, ScatterSquare, 12, true, true);
    } else {
        const bool solid = group == "Track" && TrackValues[value].name != QString("Vel Rad Sensor");
        plot->addGraph(1, 1, name, color.isValid() ? color : QColor(Qt::black), solid ? LineSolid : LineDashDotDot, 3);
    }
}
