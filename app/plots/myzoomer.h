// Zooms into the rectangle that the user draws with the right mouse button.
#pragma once

#include <qwt_plot.h>
#include <qwt_plot_zoomer.h>

class MyZoomer : public QwtPlotZoomer
{
public:
    explicit MyZoomer(QWidget* canvas);

    // An axis that follows its data does so again when the user has left the last zoom.
    bool automatic[QwtPlot::axisCnt] = {true, true, true, true};

protected:
    QwtText trackerTextF(const QPointF& pos) const override;
    void rescale() override;
};
