#include "plots/myzoomer.h"

MyZoomer::MyZoomer(QWidget* canvas) : QwtPlotZoomer(canvas)
{
    setTrackerMode(QwtPicker::ActiveOnly);
    setMousePattern(QwtEventPattern::MouseSelect1, Qt::RightButton);
    setMousePattern(QwtEventPattern::MouseSelect2, Qt::RightButton, Qt::ShiftModifier);
    setMousePattern(QwtEventPattern::MouseSelect3, Qt::MiddleButton);
    setKeyPattern(QwtEventPattern::KeyRedo, 0, Qt::ShiftModifier); // no key
    setKeyPattern(QwtEventPattern::KeyUndo, 0, Qt::ShiftModifier);
}

QwtText MyZoomer::trackerTextF(const QPointF& pos) const
{
    QwtText text = QwtPlotZoomer::trackerTextF(pos);
    text.setText(QString("%1 , %2").arg(pos.x(), 0, 'f', 1).arg(pos.y(), 0, 'f', 1));
    text.setBackgroundBrush(QColor(255, 255, 255, 200));
    return text;
}

void MyZoomer::rescale()
{
    QwtPlotZoomer::rescale();
    if (zoomRectIndex() > 0) return;
    for (const int axis : {xAxis(), yAxis()})
        if (automatic[axis]) plot()->setAxisAutoScale(axis);
    plot()->replot();
}
