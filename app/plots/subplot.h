// One plot of the grid and what is drawn in it. For the sources of plottingWidget only.
#pragma once

#include "plots/myzoomer.h"
#include "plots/nameditems.h"
#include "plots/plottingwidget.h"

#include <QMutexLocker>
#include <qwt_plot_canvas.h>
#include <qwt_plot_curve.h>
#include <qwt_plot_grid.h>
#include <qwt_plot_histogram.h>
#include <qwt_plot_legenditem.h>
#include <qwt_plot_magnifier.h>
#include <qwt_plot_marker.h>
#include <qwt_plot_panner.h>
#include <qwt_plot_shapeitem.h>
#include <qwt_plot_spectrogram.h>
#include <qwt_plot_textlabel.h>
#include <qwt_symbol.h>
#include <type_traits>

struct plottingWidget::subplotData_t
{
    struct Graph
    {
        void clear();
        void addPoint(double pointX, double pointY, bool clearDataFirst);
        void updateLegend() { curve->plot()->updateLegend(curve.get()); }

        QString name;
        std::unique_ptr<QwtPlotCurve> curve;
        QwtSymbol* symbol; // the curve deletes it
        std::unique_ptr<QwtPlotMarker> itemText;
        QwtText itemTextLook;
        QVector<double> x = {}, y = {};
        uint maxDataBufferSize = 20000;
        bool changed = false; // the curve does not have these data yet
    };
    template <class QwtItem> struct Named
    {
        QString name;
        std::unique_ptr<QwtItem> item;
        QwtText text = {}; // as last set: string, colour, font and background
    };
    using Shape = Named<QwtPlotShapeItem>;
    using Histogram = Named<QwtPlotHistogram>;
    using ItemText = Named<QwtPlotMarker>;
    using TextLabel = Named<QwtPlotTextLabel>;

    explicit subplotData_t(plottingWidget* grid);

    void setScale(int axis, axisProperty_t property, double min, double max);
    void setBorderDistances();
    QPointF valuesAt(QPointF pixel) const; // of the canvas
    bool axisPressed(QObject* axis);       // false: nothing to select

    QwtPlot* plot; // the grid's child, as are zoomer, magnifier and panner
    MyZoomer* zoomer;
    QwtPlotMagnifier* magnifier;
    QwtPlotPanner* panner;

    QwtPlotGrid gridLines;
    QwtPlotLegendItem legendItem;
    std::unique_ptr<QwtPlotSpectrogram> spectrogram;
    NamedItems<Graph> graphs;
    NamedItems<Shape> shapeItems;
    NamedItems<Histogram> histograms;
    NamedItems<ItemText> itemTexts;
    NamedItems<TextLabel> textLabels;

    bool xAxisSelected = false;
    bool yAxisSelected = false;
    bool axisSelectionEnabled = true;
    bool graphPointByClick = false;

    bool measurementActive = false;
    int measurementPointCount = 0;
    QPointF firstPoint, secondPoint;
};

std::unique_ptr<QwtPlotMarker> makeTextMarker(itemTextAlignment_t alignment, itemTextPositionStyle_t position);
QwtText makeText(const QString& text, const QColor& color, int size, const char* font = "Helvetica");

// Work gets the plot, or the item of that name, while nobody else changes it. It returns what the slot returns, or
// nothing: then the slot returns 1.
template <class Work> int plottingWidget::with(int row, int col, Work work)
{
    subplotData_t* const subplot = subplotAt(row, col);
    if (!subplot) return -1;
    const QMutexLocker lock(&mutex);
    if constexpr (std::is_void_v<decltype(work(*subplot))>) {
        work(*subplot);
        return 1;
    } else {
        return work(*subplot);
    }
}

template <class Items, class Work>
int plottingWidget::with(Items subplotData_t::*items, int row, int col, const QString& name, Work work)
{
    return with(row, col, [&](subplotData_t& subplot) {
        const auto item = (subplot.*items).find(name);
        if (item == (subplot.*items).end()) return -1;
        work(*item);
        return 1;
    });
}
