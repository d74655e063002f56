/*
 * Paints the layers of the site plan, from the background to the tracks and the class legend, with
 * a painter the caller supplies. Lengths on the plan are multiplied by the zoom; shapes measured
 * in metres are first divided by the metres per pixel in shapeInView(), and targets and tracks are
 * placed by the plan's toView(). The plan is only read. Pen, brush and font are not restored
 * afterwards, so they carry over into the next layer, and the order of the calls decides what
 * covers what.
 */
#include "siteplan/layers.h"
#include "bht.h"
#include "sensor/sensormodel.h"
#include <QRadialGradient>
#include <QTransform>
#include <algorithm>
#include <array>
#include <cmath>

namespace {

constexpr double Degree = 3.1415927 / 180;

const QColor Red(255, 0, 0);

// A square given in plan pixels, as it lies in the view.
QRect square(float x, float y, float side, float zoom)
{
    // The side grows with the zoom like the position, and fractions are cut off: a side of 6 at
    // zoom 1.2 gives 7 pixels.
    return {int(x * zoom), int(y * zoom), int(side * zoom), int(side * zoom)};
}

QFont timesFont(int weight, double pixelSize)
{
    QFont font("times");
    font.setWeight(weight);
    // Qt refuses a pixel size of 0 or less. A size of 8 at zoom 0.1 would be cut from 0.8 to 0, so
    // 1 is the least.
    font.setPixelSize(std::max(1, int(pixelSize)));
    return font;
}

// A painter alone would scale it roughly.
void paintIcon(QPainter& painter, const QIcon& icon, QRect place)
{
    painter.drawPixmap(place, icon.pixmap(place.size()));
}

// A shape that points down the screen at angle 0, turned and put at a centre on the plan.
QPolygonF shapeInView(QPolygonF shape, float angle, QPointF centre, double metersPerPixel, double zoom)
{
    // A point 20 m away at 0.1 m per pixel lies 200 plan pixels from the centre, and 400 in the
    // view at zoom 2. For a shape already in plan pixels, the caller passes 1 as the scale.
    for (QPointF& point : shape)
        point = (centre + rotatePoint(point, angle) / metersPerPixel) * zoom;
    return shape;
}

// The arrow by whose ringed tip the mouse turns the sensor or the background.
void paintTurnArrow(QPainter& painter, const QPolygonF& head, float angle, QPointF centre, double ringOffset,
                    double ringSize, double zoom)
{
    // The first point of the head is taken as its tip, so callers must list it first. The ring is
    // placed by its top left corner, so ringOffset has to be about half of ringSize, such as 12
    // for 25, to centre it on the tip.
    const QPointF tip = centre + rotatePoint(head.first(), angle);
    painter.setPen(QPen(Red, 2));
    painter.setBrush(Qt::transparent);
    painter.drawLine(centre * zoom, tip * zoom);
    painter.drawEllipse(square(tip.x() - ringOffset, tip.y() - ringOffset, ringSize, zoom));
    painter.setBrush(Red);
    painter.drawPolygon(shapeInView(head, angle, centre, 1, zoom));
}

QPolygonF cornersInView(const SiteZone& zone, float zoom)
{
    return QTransform::fromScale(zoom, zoom).map(zone.corners());
}

struct ZoneColors
{
    QColor outline;
    QColor fill;
};

// The last number of each fill is its opacity: 77 of 255, about 30 %, lets the background show
// through.
const ZoneColors AlarmZone{Red, {255, 158, 182, 77}};
const ZoneColors IgnoreZone{{193, 193, 193}, {255, 255, 0, 77}};
const ZoneColors GrabbedZone{Qt::white, {128, 255, 182, 77}};

void paintZone(QPainter& painter, const SiteZone& zone, ZoneColors colors, float zoom)
{
    const QPolygonF corners = cornersInView(zone, zoom);
    // The name stands beside corner 1, so a zone with fewer than two corners gets none. A third of
    // the font size lowers the baseline to bring the text about level with the corner: at zoom 2
    // the size is 14, not 10, and the shift 4.
    if (corners.size() >= 2) {
        painter.setPen(QPen(Qt::white, 5));
        painter.setFont(timesFont(QFont::Normal, std::max(14.f, zoom * 5))); // always readable
        painter.drawText(int((zone.point[1].x + 4) * zoom),
                         int(painter.font().pixelSize() / 3 + zone.point[1].y * zoom), zone.name);
    }
    painter.setPen(QPen(colors.outline, 1));
    painter.setBrush(colors.fill);
    painter.drawPolygon(corners);
}

void paintZoneHandles(QPainter& painter, const sw_siteplan_t& plan, const SiteZone& zone, int index)
{
    const QPolygonF corners = zone.corners();
    for (int i = 0; i < corners.size(); ++i) {
        // The chosen corner takes precedence over the grabbed zone: with zone 1 grabbed and its
        // corner 2 chosen, that corner is yellow and of side 8, the others green and of side 4.
        // Corners of other zones are red.
        const bool chosen = index == plan.chosenZone && i == plan.chosenCorner;
        const QColor color = chosen ? Qt::yellow : index == plan.grabbedIndex ? QColor(0, 255, 0) : Red;
        const int side = chosen ? 8 : 4;
        painter.setPen(QPen(color, 2));
        painter.setBrush(color);
        painter.drawRect(square(corners[i].x() - side / 2, corners[i].y() - side / 2, side, plan.zoomFactor));
    }
}

} // namespace

const QIcon& ClassIcons::of(uint32_t classId) const
{
    // Any class without an icon of its own falls to the last one, so the reference is valid for
    // every id. It points into this object and must not outlive it.
    return classId == BHT_CLASS_PEDESTRIAN ? pedestrian : classId == BHT_CLASS_VEHICLE ? vehicle : other;
}

void paintBackground(QPainter& painter, const sw_siteplan_t& plan, const QPixmap& backgroundRotated)
{
    const float zoom = plan.zoomFactor;
    // One pixel of the picture covers backgroundScale plan pixels, so its size takes both factors.
    // Its position is in plan pixels already and takes the zoom alone.
    const float imageZoom = plan.backgroundScale * zoom;
    painter.drawPixmap(QRect(int(plan.backgroundPos.x * zoom), int(plan.backgroundPos.y * zoom),
                             int(backgroundRotated.width() * imageZoom), int(backgroundRotated.height() * imageZoom)),
                       backgroundRotated);
    // The head points down at angle 0, so an unrotated background needs 180 for the arrow to point
    // up.
    if (plan.editMode == EditBackground)
        paintTurnArrow(painter, {{{0, 60}, {-10, 40}, {10, 40}}}, 180 - plan.backgroundRotation,
                       plan.backgroundCentre(), 12, 25, zoom);
}

void paintReference(QPainter& painter, const sw_siteplan_t& plan)
{
    const float zoom = plan.zoomFactor;
    const auto [first, second] = plan.referencePoints;
    painter.setPen(QPen(Red, 2));
    painter.drawEllipse(square(first.x, first.y, 6, zoom));
    painter.drawEllipse(square(second.x, second.y, 6, zoom));
    painter.setFont(timesFont(QFont::Bold, 8 * zoom));
    painter.drawText(int(zoom * (first.x + second.x) * 0.5), int(zoom * (first.y + second.y) * 0.5),
                     QString::number(plan.referenceLength) + " m");
    // The marks are stored as the top left corners of circles of side 6; adding 3 joins their
    // centres.
    painter.drawLine(int(zoom * (first.x + 3)), int(zoom * (first.y + 3)), //
                     int(zoom * (second.x + 3)), int(zoom * (second.y + 3)));
}

void paintAlarmZones(QPainter& painter, const sw_siteplan_t& plan)
{
    // grabbedIndex does not tell which kind of zone it counts. Without this check, alarm zone 1
    // would light up while ignore zone 1 is being dragged.
    const bool editing = plan.editMode == EditAlarmZones;
    for (int i = 0; i < int(plan.alarmZones.size()); ++i) {
        const sw_alarmzones_t& zone = plan.alarmZones[i];
        if (!zone.enable) continue;
        const bool grabbed = editing && i == plan.grabbedIndex;
        paintZone(painter, zone, grabbed ? GrabbedZone : AlarmZone, plan.zoomFactor);
        // The alarm is a second translucent layer over the fill, so a grabbed zone stays
        // recognisable. The handles come last to lie on top of both.
        if (zone.alarmActive) {
            painter.setBrush(QColor(255, 0, 0, 120));
            painter.drawPolygon(cornersInView(zone, plan.zoomFactor));
        }
        if (editing) paintZoneHandles(painter, plan, zone, i);
    }
}

void paintIgnoreZones(QPainter& painter, const sw_siteplan_t& plan)
{
    const bool editing = plan.editMode == EditIgnoreZones;
    for (int i = 0; i < int(plan.ignoreZones.size()); ++i) {
        const sw_ignorezones_t& zone = plan.ignoreZones[i];
        if (!zone.enable) continue;
        const bool grabbed = editing && i == plan.grabbedIndex;
        paintZone(painter, zone, grabbed ? GrabbedZone : IgnoreZone, plan.zoomFactor);
        // A pattern brush paints just its lines, so the hatching needs a pass of its own and
        // leaves the fill from paintZone() visible between them.
        painter.setBrush(QBrush(QColor(255, 255, 255, 100), Qt::BDiagPattern));
        painter.drawPolygon(cornersInView(zone, plan.zoomFactor));
        if (editing) paintZoneHandles(painter, plan, zone, i);
    }
}

void paintSensor(QPainter& painter, const sw_siteplan_t& plan)
{
    const float zoom = plan.zoomFactor;
    // Shapes point down at angle 0; the 180 turns them up, and the background's rotation is taken
    // off so that the sensor keeps its direction relative to the picture. An azimuth of 30 on a
    // background turned by 10 gives -160.
    const float turn = plan.azimuthAngle - 180 - plan.backgroundRotation;
    const QPointF centre = plan.sensorCentre();

    painter.setBrush(QColor(255, 0, 0, 100));
    painter.drawEllipse(square(plan.sensorPos.x, plan.sensorPos.y, 6, zoom));

    if (!plan.hideSensorBeam) {
        const SensorModel& model = SensorModel::of(plan.productCode);
        // A fan in metres: its apex at the sensor, then one point for each degree from one edge to
        // the other. A half angle of 40 gives 81 points on the arc. Sine for x and cosine for y
        // put the middle of the beam straight down, as shapeInView() expects.
        QPolygonF beam{{{0, 0}}};
        for (int angle = -model.beamHalfAngle; angle <= model.beamHalfAngle; ++angle)
            beam << model.beamReach * QPointF(std::sin(angle * Degree), std::cos(angle * Degree));
        painter.setPen(QPen(QColor(192, 192, 192, 80), 2));
        painter.setBrush(QColor(192, 192, 192, 80));
        painter.drawPolygon(shapeInView(beam, turn, centre, plan.meterPerPixel, zoom));
    }

    for (const float radius : {plan.circleLine1, plan.circleLine2}) {
        QPolygonF circle;
        // Half a circle on the side the beam points to: 90 degrees lies on the middle of the beam.
        // The polyline leaves it open, and its first point, at 0 degrees, carries the label with
        // the radius.
        for (int angle = 0; angle <= 180; ++angle)
            circle << QPointF(radius * std::cos(angle * Degree), radius * std::sin(angle * Degree));
        circle = shapeInView(circle, turn, centre, plan.meterPerPixel, zoom);
        painter.setPen(QPen(Qt::white, 1));
        painter.drawPolyline(circle);
        painter.setPen(QPen(Qt::white, 3));
        painter.drawText(int(circle.first().x() + 8), int(circle.first().y()), QString::number(radius, 'f', 1) + "m");
    }

    if (plan.editMode == EditSensorPosition)
        paintTurnArrow(painter, {{{0, 20}, {-2, 15}, {2, 15}}}, turn, centre, 2, 4, zoom);
}

void paintTargets(QPainter& painter, const sw_siteplan_t& plan, const std::vector<storedTarget>& targets)
{
    painter.setFont(timesFont(QFont::Normal, plan.pointSizeFactor * 5 * plan.zoomFactor));
    for (const storedTarget& target : targets) {
        const QPointF place = plan.toView({target.x, target.y});
        // A size of 10 with a point factor of 1 at zoom 2 gives a dot 10 pixels wide.
        const double diameter = target.size * 0.5 * plan.pointSizeFactor * plan.zoomFactor;
        painter.setPen(Qt::black);
        painter.setBrush(target.dotColor);
        painter.drawEllipse(int(place.x() - diameter / 2), int(place.y() - diameter / 2), int(diameter), int(diameter));
        painter.setPen(target.textColor);
        // Below 1 a decimal is shown, as 0.4 would otherwise read 0.
        painter.drawText(int(place.x() - 4), int(place.y() + 4),
                         QString::number(target.signal, 'f', target.signal < 1 ? 1 : 0));
    }
}

void paintTrack(QPainter& painter, const sw_siteplan_t& plan, const trackHistoryEntry& track, const ClassIcons& icons)
{
    QPolygonF trail;
    for (const QPointF& point : track.trail)
        trail << plan.toView(point);
    // The head is the last point of the trail, so the trail must hold at least one.
    const QPointF head = trail.last();
    const double size = plan.zoomFactor * plan.trackSizeFactor;

    // The trail fades out within 10 m.
    QColor faded = track.color;
    faded.setAlpha(2);
    // At 0.1 m per pixel and zoom 2 the radius is 200 view pixels. Beyond it the gradient goes on
    // with its end colour, whose opacity of 2 in 255 can hardly be seen.
    QRadialGradient fading(head, 10 / plan.meterPerPixel * plan.zoomFactor);
    fading.setColorAt(0, track.color);
    fading.setColorAt(1, faded);
    // Twice the size makes the trail as wide as the circle drawn at its head.
    painter.setPen(QPen(fading, 2 * size, Qt::SolidLine, Qt::RoundCap, Qt::BevelJoin));
    painter.drawPolyline(trail);

    painter.setPen(QPen(Qt::black, 1, Qt::SolidLine, Qt::RoundCap, Qt::BevelJoin));
    painter.setBrush(track.color);
    painter.drawEllipse(int(head.x() - size), int(head.y() - size), int(2 * size), int(2 * size));
    if (!plan.hideClass)
        paintIcon(painter, icons.of(track.classId),
                  {int(head.x() - 2 * size), int(head.y() - 2 * size), int(4 * size), int(4 * size)});
}

void paintClassLegend(QPainter& painter, const ClassIcons& icons)
{
    painter.setPen(QPen(Qt::black, 1));
    painter.setBrush(QColor(160, 160, 160));
    painter.drawRect(QRect(QPoint(5, 5), QPoint(127, 124)));
    painter.setFont(timesFont(QFont::Bold, 10));
    painter.setPen(QPen(Qt::white, 3));
    // The legend has fixed view pixels and ignores the zoom. Its rows start at 15, 50 and 85, and
    // the last icon ends at 115, within the box that reaches to 124; a fourth row would need a
    // taller box.
    int y = 15;
    for (const auto& [icon, text] : {std::pair(&icons.other, "OTHER"), std::pair(&icons.pedestrian, "PEDESTRIAN"),
                                     std::pair(&icons.vehicle, "VEHICLE")}) {
        paintIcon(painter, *icon, {15, y, 30, 30});
        painter.drawText(50, y + 20, text);
        y += 35;
    }
}
