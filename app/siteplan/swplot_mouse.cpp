/*
 * Turns mouse and wheel events on the site plan into changes of `plan`. A press of the left button
 * asks grab() what lies under the mouse in the current edit mode and keeps the answer in `drag`;
 * the moves that follow call it, and the next press or release drops it. Places and steps reach it
 * in plan pixels, which are view pixels divided by the zoom. The view is redrawn after a step of a
 * drag, but a turned background is rebuilt by the drag itself.
 */
#include "siteplan/swplot.h"

#include "ui_swplot.h"

#include <QMouseEvent>
#include <QWheelEvent>
#include <cmath>

namespace {

double distance(QPointF a, QPointF b) { return std::hypot(a.x() - b.x(), a.y() - b.y()); }

// Within so many pixels of the plan. On the screen that is never less than the hand can do.
bool isNear(const sw_siteplan_t& plan, QPointF place, QPointF target, double pixels)
{
    // At zoom 0.5 the least reach is 10 plan pixels, which are 5 in the view.
    return distance(place, target) < std::max(pixels, 5.0 / plan.zoomFactor);
}

void shift(SitePoint& point, QPointF step)
{
    if (point.isSet()) point = {float(point.x + step.x()), float(point.y + step.y())};
}

void shift(SiteZone& zone, QPointF step)
{
    for (uint32_t i = 0; i < zone.nrOfPoints; ++i)
        zone.point[i] = {float(zone.point[i].x + step.x()), float(zone.point[i].y + step.y())};
}

// A point with a dot of 6 pixels, which lies around the place.
SitePoint dotAt(QPointF place) { return {float(place.x() - 3), float(place.y() - 3)}; }
QPointF dotCentre(SitePoint point) { return {point.x + 3, point.y + 3}; }

// Counter-clockwise, 0 is up.
float direction(QPointF from, QPointF to)
{
    // Both differences are "from" minus "to", as y grows downwards: a target straight to the right
    // gives -90, one to the left 90.
    return float(std::atan2(from.x() - to.x(), from.y() - to.y()) * 180 / 3.1415927);
}

} // namespace

bool swplot::mouseEvent(QEvent* event)
{
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::MouseButtonDblClick:
    case QEvent::MouseMove:
    case QEvent::MouseButtonRelease:
        break;
    case QEvent::Wheel:
        turnWheel(static_cast<QWheelEvent*>(event)->angleDelta().y());
        return true;
    default:
        return false;
    }

    const auto* const mouse = static_cast<QMouseEvent*>(event);
    const QPointF place = mouse->localPos() / plan.zoomFactor;
    if (event->type() == QEvent::MouseMove) {
        const QPointF step = mouse->localPos() - pressPos;
        // A step within the tremor leaves pressPos alone, so slow moves add up until they pass 3
        // view pixels, and the first step then covers the whole way.
        const int tremor = plan.editMode == EditNothing && !dragged ? 3 : 0; // of a hand that clicks
        if (!drag || mouse->buttons() != Qt::LeftButton || step.manhattanLength() <= tremor) return true;
        dragged = true;
        drag(place, step / plan.zoomFactor);
        pressPos = mouse->localPos();
        redraw();
    } else if (mouse->button() == Qt::LeftButton) {
        drag = nullptr;
        dragged = false;
        plan.grabbedIndex = -1;
        // The corner goes in before grab() looks, so that the same double click can hold and drag
        // it.
        if (event->type() == QEvent::MouseButtonDblClick) insertZoneCorner(place);
        if (event->type() != QEvent::MouseButtonRelease) drag = grab(place);
        pressPos = mouse->localPos();
        redrawZones(); // one may be held now, or no longer
    }
    return true;
}

// What lies under the mouse in this edit mode, else the whole plan.
swplot::Drag swplot::grab(QPointF place)
{
    switch (plan.editMode) {
    case EditBackground:
        if (isNear(plan, place, plan.backgroundHandle(), 25))
            return [this](QPointF place, QPointF) {
                plan.turnBackground(-direction(plan.backgroundCentre(), place));
                drawBackgroundLayer(true);
                emit signalValuesChanged();
            };
        break;

    case EditSensorPosition:
        if (!plan.sensorPos.isSet()) {
            plan.sensorPos = dotAt(place);
            plan.showSensor = true;
            redraw();
        }
        if (isNear(plan, place, plan.azimuthHandle(), 2))
            return [this](QPointF place, QPointF) {
                // The azimuth counts from the turned image: 170 degrees in the view with a
                // rotation of 30 gives 200, which remainder() brings to -160, within -180 to 180.
                const float angle = direction(plan.sensorCentre(), place) + plan.backgroundRotation;
                plan.azimuthAngle = std::remainder(angle, 360.f);
                emit signalValuesChanged();
            };
        if (isNear(plan, place, plan.sensorCentre(), 3))
            return [this](QPointF place, QPointF) { plan.sensorPos = dotAt(place); };
        break;

    case EditReferenceLength: {
        if (!plan.hasReference()) {
            // The second mark starts 100 view pixels to the right, 50 plan pixels at zoom 2. The
            // first lies under the mouse, so the same press goes on to drag it.
            plan.referencePoints = {dotAt(place), dotAt(place + QPointF(100 / plan.zoomFactor, 0))};
            plan.metersPerPixelFromReference();
            plan.showReference = true;
            redraw();
        }
        const auto way = [&](int mark) { return distance(place, dotCentre(plan.referencePoints[mark])); };
        const int mark = way(0) <= way(1) ? 0 : 1;
        if (isNear(plan, place, dotCentre(plan.referencePoints[mark]), 3))
            return [this, mark](QPointF place, QPointF) {
                plan.referencePoints[mark] = dotAt(place);
                plan.metersPerPixelFromReference();
            };
        break;
    }

    case EditAlarmZones:
    case EditIgnoreZones:
        if (Drag zone = grabZone(place)) return zone;
        break;
    }
    return [this](QPointF, QPointF step) { pan(step); };
}

// Of several the one that was drawn last, and a corner before a whole zone.
swplot::Drag swplot::grabZone(QPointF place)
{
    const std::vector<SiteZone*> zones = plan.zones(plan.editMode);
    int corner = -1;
    for (int i = 0; i < int(zones.size()); ++i) {
        if (!zones[i]->enable) continue;
        const QPolygonF corners = zones[i]->corners();
        // Needs grabbedIndex to be -1 on entry, as mouseEvent() sets it. Once a corner is found,
        // the inside of a later zone no longer counts, but a later corner still does.
        if (corner < 0 && pointInZone(place, *zones[i])) plan.grabbedIndex = i;
        for (int j = 0; j < corners.size(); ++j)
            if (isNear(plan, place, corners[j], 4)) {
                plan.grabbedIndex = i;
                corner = j;
            }
    }
    if (plan.grabbedIndex < 0) return {};
    return [this, zone = zones[plan.grabbedIndex], corner](QPointF place, QPointF step) {
        if (corner < 0)
            shift(*zone, step);
        else
            zone->point[corner] = {float(place.x()), float(place.y())};
        emit signalZoneChanged(plan.editMode, plan.grabbedIndex);
    };
}

void swplot::pan(QPointF step)
{
    // Both plans move by the same step, or they would differ by the pan.
    for (sw_siteplan_t* each : {&plan, &settledPlan}) {
        auto& [first, second] = each->referencePoints;
        for (SitePoint* point : {&each->backgroundPos, &each->sensorPos, &first, &second})
            shift(*point, step);
        for (edit_mode_t kind : {EditAlarmZones, EditIgnoreZones})
            for (SiteZone* zone : each->zones(kind))
                shift(*zone, step);
    }
}

void swplot::insertZoneCorner(QPointF place)
{
    const std::vector<SiteZone*> zones = plan.zones(plan.editMode);
    int nearest = -1;
    double offset = HUGE_VAL;
    for (int i = 0; i < int(zones.size()); ++i) {
        if (!zones[i]->enable || !zones[i]->hasRoom()) continue;
        // There is no limit to the distance. Full zones are passed over, so a zone farther away
        // may be asked instead.
        const double other = zones[i]->nearestEdge(place).offset;
        if (other < offset) {
            nearest = i;
            offset = other;
        }
    }
    if (nearest >= 0 && zones[nearest]->insertCorner(place)) tellZoneChanged(plan.editMode, nearest);
}

// One notch of a mouse wheel is a step of zoom; touchpads send many small parts of one.
void swplot::turnWheel(int angle)
{
    constexpr int Notch = 120;
    constexpr float Step = 0.2f;
    // The rest of an angle is kept: three parts of 50 make one step and leave 30.
    wheelAngle += angle;
    for (; wheelAngle >= Notch; wheelAngle -= Notch)
        plan.zoomFactor += Step;
    // From 1.0 the zoom goes down to 0.4 and stays there, so it remains above 0, as the division
    // of mouse places needs. The 0.01 absorbs the rounding of repeated float steps, and turns
    // beyond the limit are used up, not saved.
    for (; wheelAngle <= -Notch; wheelAngle += Notch)
        if (plan.zoomFactor > 2 * Step + 0.01f) plan.zoomFactor -= Step;
    redraw();
}
