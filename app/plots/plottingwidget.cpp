/*
 * Builds a widget that holds rows * cols plots and gives each its starting look and mouse tools.
 * The constructor makes one subplot per cell, stored row after row, and places its plot in a grid
 * layout. Each subplot sets up canvas, scales, grid lines and legend in turn, then asks the widget
 * to watch its canvas and both axes. Later access goes through subplotAt, which turns a position
 * counted from 1 into an index.
 */
#include "plots/subplot.h"

#include <QGridLayout>
#include <qwt_legend_data.h>
#include <qwt_plot_layout.h>
#include <qwt_scale_draw.h>
#include <qwt_scale_widget.h>

plottingWidget::plottingWidget(int rows, int cols) : rows(rows), cols(cols)
{
    // Qt can pass these types through queued connections, as between threads, only once they are
    // registered under these names.
    qRegisterMetaType<lineStyle_t>("lineStyle_t");
    qRegisterMetaType<scatterStyle_t>("scatterStyle_t");
    qRegisterMetaType<itemTextAlignment_t>("itemTextAlignment_t");
    qRegisterMetaType<itemTextPositionStyle_t>("itemTextPositionStyle_t");
    qRegisterMetaType<QVector<double>>("QVector<double>");
    qRegisterMetaType<QList<QwtLegendData>>("QList<QwtLegendData>");

    auto* layout = new QGridLayout(this);
    layout->setObjectName("gridLayout_2");
    for (int i = 0; i < rows * cols; ++i) {
        subplots.push_back(std::make_unique<subplotData_t>(this));
        layout->addWidget(subplots.back()->plot, i / cols, i % cols);
    }
}

plottingWidget::~plottingWidget() = default;

// With 3 columns, row 2 and column 2 give index 1 * 3 + 1 = 4, the cell that the constructor
// placed at 4 / 3 = 1 and 4 % 3 = 1, counted from 0.
plottingWidget::subplotData_t* plottingWidget::subplotAt(int row, int col) const
{
    if (row < 1 || row > rows || col < 1 || col > cols) return nullptr;
    return subplots[(row - 1) * cols + (col - 1)].get();
}

plottingWidget::subplotData_t::subplotData_t(plottingWidget* grid) : plot(new QwtPlot(grid))
{
    // Grid lines and legend are members of the subplot, so the plot must not delete the items
    // attached to it.
    plot->setAutoDelete(false);
    QSizePolicy policy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    policy.setHorizontalStretch(1);
    policy.setVerticalStretch(1);
    // A new policy starts without this flag, so it is carried over from the plot's old one.
    policy.setHeightForWidth(plot->sizePolicy().hasHeightForWidth());
    plot->setSizePolicy(policy);

    auto* canvas = new QwtPlotCanvas;
    canvas->setFrameStyle(QFrame::Box | QFrame::Plain);
    canvas->setLineWidth(1);
    canvas->setPalette(Qt::white);
    canvas->setFocusPolicy(Qt::WheelFocus); // for the measurement's key
    plot->setCanvas(canvas);

    for (int axis = 0; axis < QwtPlot::axisCnt; ++axis) {
        plot->axisWidget(axis)->setMargin(0);
        plot->axisScaleDraw(axis)->enableComponent(QwtScaleDraw::Backbone, false);
    }
    setBorderDistances();
    plot->plotLayout()->setAlignCanvasToScales(true);
    for (const int axis : {QwtPlot::xBottom, QwtPlot::yLeft})
        plot->setAxisFont(axis, QFont("Helvetica", 8));

    gridLines.enableXMin(false);
    gridLines.setMajorPen(Qt::gray, 0, Qt::DotLine);
    gridLines.setMinorPen(Qt::darkGray, 0, Qt::DotLine);
    gridLines.attach(plot);

    legendItem.setMaxColumns(1);
    legendItem.setBackgroundMode(QwtPlotLegendItem::LegendBackground);
    legendItem.setAlignment(Qt::AlignTop | Qt::AlignRight);
    legendItem.setBackgroundBrush(QColor(160, 160, 164, 50));
    legendItem.hide();
    legendItem.attach(plot);

    // Panner and magnifier reach their plot through the canvas, so setCanvas has to come first.
    zoomer = new MyZoomer(canvas);
    panner = new QwtPlotPanner(canvas);
    magnifier = new QwtPlotMagnifier(canvas);
    magnifier->setMouseButton(Qt::NoButton); // by the wheel only

    grid->watch(canvas, true);
    grid->watch(plot->axisWidget(QwtPlot::xBottom), true);
    grid->watch(plot->axisWidget(QwtPlot::yLeft), true);
}

// Room for the outer half of the numbers at the ends of the axes.
void plottingWidget::subplotData_t::setBorderDistances()
{
    const auto fontHeight = [this](int axis) { return plot->axisWidget(axis)->fontMetrics().height(); };
    plot->axisWidget(QwtPlot::xBottom)->setMinBorderDist(0, 2 * fontHeight(QwtPlot::xBottom));
    plot->axisWidget(QwtPlot::yLeft)->setMinBorderDist(fontHeight(QwtPlot::yLeft) / 2, 0);
}
