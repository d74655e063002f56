#include "siteplan/siteplan.h"
#include "sensor/sensormodel.h"
#include <cmath>

sw_siteplan_t::sw_siteplan_t(int productCode)
    : productCode(productCode), hideTargetsXY(!SensorModel::of(productCode).tracking)
{}

void sw_siteplan_t::metersPerPixelFromReference()
{
    const float distance = std::hypot(referencePoints[0].x - referencePoints[1].x, //
                                      referencePoints[0].y - referencePoints[1].y);
    meterPerPixel = referenceLength / (distance < 0.001f ? 1 : distance);
}

QPointF sw_siteplan_t::backgroundCentre() const
{
    return {backgroundPos.x + backgroundImage.width() / 2, backgroundPos.y + backgroundImage.height() / 2};
}

QPointF sw_siteplan_t::toView(QPointF metres) const
{
    const QPointF turned = rotatePoint(metres, backgroundRotation - azimuthAngle) / meterPerPixel;
    return (sensorCentre() + QPointF(turned.x(), -turned.y())) * zoomFactor;
}

QPointF rotatePoint(QPointF point, float angle)
{
    const double c = std::cos(angle * 0.017453292);
    const double s = std::sin(angle * 0.017453292);
    return {point.x() * c + point.y() * s, point.y() * c - point.x() * s};
}
