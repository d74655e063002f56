/*
 * Converts between the sensor's metres and the pixels of the plan, and derives the scale, the
 * handles and the tracker's zones from the plan's fields. toPlan and toSensor undo each other, so
 * a change to one needs the opposite change in the other. Most results are computed anew at each
 * call, but meterPerPixel is stored.
 */
#include "siteplan/siteplan.h"
#include "sensor/sensormodel.h"

#include <QTransform>
#include <algorithm>
#include <cmath>

QString defaultZoneName(edit_mode_t kind, int zone)
{
    return QString(kind == EditAlarmZones ? "AlarmZone %1" : "IgnoreZone %1").arg(zone + 1);
}

sw_siteplan_t::sw_siteplan_t(int productCode)
    : productCode(productCode), hideTargetsXY(!SensorModel::of(productCode).tracking)
{}

bool sw_siteplan_t::isSameSite(const sw_siteplan_t& other) const
{
    const auto numbers = [](const sw_siteplan_t& plan) {
        const auto& [first, second] = plan.referencePoints;
        return std::array{plan.backgroundRotation,
                          first.x,
                          first.y,
                          second.x,
                          second.y,
                          plan.referenceLength,
                          plan.meterPerPixel,
                          plan.sensorPos.x,
                          plan.sensorPos.y,
                          plan.azimuthAngle,
                          plan.elevationAngle,
                          plan.installationHeight};
    };
    const auto here = numbers(*this), there = numbers(other);
    const auto isSame = [](float a, float b) { return qFuzzyCompare(a, b); }; // what was put back is rounded
    // Copies of one pixmap share the cache key. The same file read again has another key and
    // counts as a change.
    return backgroundImage.cacheKey() == other.backgroundImage.cacheKey() && alarmZones == other.alarmZones &&
           ignoreZones == other.ignoreZones && std::equal(here.begin(), here.end(), there.begin(), isSame);
}

std::vector<SiteZone*> sw_siteplan_t::zones(edit_mode_t kind)
{
    // The pointers lead into this plan's own arrays, and the position in the list is the number of
    // the zone's slot.
    std::vector<SiteZone*> zones;
    if (kind == EditAlarmZones)
        for (SiteZone& zone : alarmZones)
            zones.push_back(&zone);
    if (kind == EditIgnoreZones)
        for (SiteZone& zone : ignoreZones)
            zones.push_back(&zone);
    return zones;
}

void sw_siteplan_t::metersPerPixelFromReference()
{
    if (!hasReference()) return;
    const float distance = std::hypot(referencePoints[0].x - referencePoints[1].x, //
                                      referencePoints[0].y - referencePoints[1].y);
    // Marks at (0, 0) and (30, 40) with 10 m between them give 10 / 50 = 0.2. Marks in the same
    // place count as 1 pixel apart, which avoids a division by zero.
    meterPerPixel = referenceLength / (distance < 0.001f ? 1 : distance);
}

QPointF sw_siteplan_t::backgroundCentre() const
{
    // The upright box around the turned image: 400 x 200 at 90 degrees becomes 200 x 400.
    const QRectF turned = QTransform().rotate(backgroundRotation).mapRect(QRectF(backgroundImage.rect()));
    return backgroundPos + QPointF(turned.width(), turned.height()) * backgroundScale / 2;
}

void sw_siteplan_t::turnBackground(float angle)
{
    // Taken before the angle changes: the turned box has another size, so its corner has to move
    // for the middle to stay.
    const QPointF centre = backgroundCentre();
    backgroundRotation = angle;
    const QPointF shift = centre - backgroundCentre();
    backgroundPos = {float(backgroundPos.x + shift.x()), float(backgroundPos.y + shift.y())};
}

QPointF sw_siteplan_t::backgroundHandle() const
{
    return backgroundCentre() + rotatePoint({0, -60}, -backgroundRotation);
}

QPointF sw_siteplan_t::azimuthHandle() const
{
    return sensorCentre() + rotatePoint({0, -20}, azimuthAngle - backgroundRotation);
}

QPointF sw_siteplan_t::toPlan(QPointF metres) const
{
    // With azimuthAngle 90, no background rotation and 0.25 m per pixel, (0, 10) turns to (-10, 0)
    // and lies 40 pixels left of the sensor.
    const QPointF turned = rotatePoint(metres, backgroundRotation - azimuthAngle) / meterPerPixel;
    return sensorCentre() + QPointF(turned.x(), -turned.y());
}

QPointF sw_siteplan_t::toSensor(QPointF place) const
{
    const QPointF way = (place - sensorCentre()) * meterPerPixel;
    return rotatePoint({way.x(), -way.y()}, azimuthAngle - backgroundRotation);
}

QVector<bt_ignore_zone_t> sw_siteplan_t::ignoreZonesOfTracker() const
{
    QVector<bt_ignore_zone_t> zones;
    for (const sw_ignorezones_t& zone : ignoreZones) {
        if (!zone.enable) continue;
        // Zeroed, as nr_of_points counts up from 0 and serves as the index too.
        bt_ignore_zone_t record{};
        record.active = 1;
        for (const QPointF& corner : zone.corners()) {
            const QPointF place = toSensor(corner);
            record.points[record.nr_of_points++] = {float(place.x()), float(place.y())};
        }
        zones.append(record);
    }
    return zones;
}

QPointF rotatePoint(QPointF point, float angle)
{
    const double c = std::cos(angle * 0.017453292);
    const double s = std::sin(angle * 0.017453292);
    return {point.x() * c + point.y() * s, point.y() * c - point.x() * s};
}
