/*
 * Draws the site plan as a stack of pixmaps, one for each kind of content, so that a change
 * repaints only the layers it concerns. Lists of targets and tracks come in through slots, are
 * stored and are painted onto their layers; updateView then puts the layers together for the
 * label. The layers below Tracks are also kept flattened in ground, which clearLayer discards when
 * one of them changes. What is painted on a layer shows only after updateView. Alarm states follow
 * from tracks and zones and can trigger a screenshot.
 */
#include "siteplan/swplot.h"
#include "common/hub.h"
#include "common/message.h"
#include "common/replacefile.h"
#include "common/timenow.h"
#include "sensor/sensormodel.h"
#include "sensor/targetbrush.h"
#include "siteplan/picture.h"
#include "ui_swplot.h"

#include <QDebug>
#include <QFile>
#include <QRandomGenerator>
#include <QResizeEvent>
#include <QScreen>
#include <QWindow>
#include <algorithm>
#include <cmath>

namespace {

QString editModeText(edit_mode_t mode)
{
    switch (mode) {
    case EditBackground:
        return "Edit Mode: Background";
    case EditSensorPosition:
        return "Edit Mode: Sensor Position";
    case EditReferenceLength:
        return "Edit Mode: Reference Length";
    case EditAlarmZones:
        return "Edit Mode: Alarm Zones";
    default:
        return {};
    }
}

constexpr QSize LargestPlan(2560, 1440); // a larger view is grey beside it

// Never empty, as a view still without a size is drawn too.
QSize pictureSize(QSize view) { return (view - QSize(5, 5)).expandedTo({1, 1}); }
// A view of 3000 x 1000 is first bounded to 2560 x 1000 and gives layers of 2555 x 995 view
// pixels.
QSize layerSize(const QWidget& view) { return pictureSize(view.size().boundedTo(LargestPlan)); }

// Paints in view pixels. The layers have those of the screen, so that they are sharp.
struct LayerPainter : QPainter
{
    LayerPainter(QPixmap& layer, qreal ratio) : QPainter(&layer) { scale(ratio, ratio); }
};

// Whether the screen shows most of the plan, whose top left corner is there. Only places count where the plan gets
// brighter or darker: a plan on white paper is nearly all white, as a lock screen may be.
bool isSeen(const QImage& plan, const QImage& screen, QPoint corner)
{
    constexpr int Step = 10, Visible = 8;
    const auto change = [](const QImage& image, QPoint from) {
        const QPoint to = from + QPoint(Step, 0);
        // A point outside the image counts as no change, so the parts of the plan that lie off the
        // screen count as not seen.
        return image.valid(from) && image.valid(to) ? qGray(image.pixel(to)) - qGray(image.pixel(from)) : 0;
    };
    int places = 0, seen = 0;
    for (int y = 0; y < plan.height(); y += Step)
        for (int x = 0; x < plan.width(); x += Step) {
            const int drawn = change(plan, {x, y}), shown = change(screen, corner + QPoint(x, y));
            if (std::abs(drawn) < Visible) continue;
            ++places;
            // The change on the screen may differ by less than half of the drawn one: for 40
            // drawn, 25 shown counts as seen and 15 does not.
            seen += std::abs(shown - drawn) < std::abs(drawn) / 2; // some desktops darken it behind a question
        }
    // A plan without a single place that counts gives 0 > 0, so it is reported as not seen.
    return seen > places / 2;
}

// Colours of neighbouring tracks lie far apart.
QColor nextTrackColor()
{
    // Static, so the sequence runs on through the whole program and is shared by all plots. The
    // first values of int(hue * 255) are 78, 157, 236 and, after the wrap at 1, 60.
    static double hue = 0;
    hue = std::fmod(hue + 0.3090169943749475, 1);
    return QColor::fromHsv(int(hue * 255), 229, 229);
}

// velocity: m/s, positive towards the sensor
void takeTarget(std::vector<storedTarget>& targets, const sw_siteplan_t& plan, double x, double y, float angle,
                float velocity, float signal)
{
    // The limits themselves count as inside. The filter works when a target arrives, not when it
    // is painted, so a changed distance applies from the next list on.
    const bool inside = plan.distanceYMin <= y && y <= plan.distanceYMax && plan.distanceXMin <= x &&
                        x <= plan.distanceXMax && std::abs(angle) <= SensorModel::of(plan.productCode).beamHalfAngle;
    if (!inside) return;
    const TargetBrush brush = setTargetBrush(signal, velocity, float(plan.staticMin), float(plan.staticMax));
    if (brush.moving ? plan.hideMoving : plan.hideStatic) return;
    // The text is white up to 2.5 m/s in either direction and black above that.
    targets.push_back({x, y, std::abs(velocity) <= 2.5f ? Qt::white : Qt::black, brush.color, brush.size, signal});
}

} // namespace

swplot::swplot(QWidget* parent, int productCode)
    : QWidget(parent), plan(productCode), ui(std::make_unique<Ui::swplot>())
{
    qRegisterMetaType<edit_mode_t>("edit_mode_t");
    ui->setupUi(this);
    ui->label_2->hide();
    ui->label_3->hide();
    ui->labelEditMode->hide();
    ui->pushButton_Simulation->hide();
    // The filter on the scroll area notices new sizes and screens, the one on the label gets the
    // mouse events; eventFilter tells them apart.
    ui->scrollArea->installEventFilter(this);
    ui->label->installEventFilter(this);
    simulationTimer.setInterval(50);
    connect(&simulationTimer, &QTimer::timeout, this, &swplot::slotTrackSimulationTimeOut);
}

// Defined here, where ui_swplot.h makes Ui::swplot complete, as the unique_ptr needs that to
// delete it.
swplot::~swplot() = default;

// Call it once for each window: a second call would connect everything twice, and each target list
// would be added two times.
void swplot::connectTo(const Hub& window)
{
    connect(&window, &Hub::signalPlotTargetData, this, &swplot::slotPlotTargetData);
    connect(&window, &Hub::signalHoldPlot, this, &swplot::slotHoldTracks);
    connect(&window, &Hub::signalHideStaticDetections, this, &swplot::slotHideStaticTargets);
    connect(&window, &Hub::signalHideMovingDetections, this, &swplot::slotHideMovingTargets);
    connect(&window, &Hub::signalHideTargets, this, &swplot::slotHideTargets);
    connect(&window, &Hub::signalHideTracks, this, &swplot::slotHideTracks);
    connect(&window, &Hub::signalHideClass, this, &swplot::slotHideClass);
    connect(&window, &Hub::signalHideClassOther, this, &swplot::slotHideClassOther);
    connect(&window, &Hub::signalChangePointSize, this, &swplot::slotChangePointSize);
    connect(&window, &Hub::signalChangeTrackSize, this, &swplot::slotChangeTrackSize);
    connect(&window, &Hub::signalDistanceYMin, this, &swplot::slotDistanceYMin);
    connect(&window, &Hub::signalDistanceYMax, this, &swplot::slotDistanceYMax);
    connect(&window, &Hub::signalDistanceXMin, this, &swplot::slotDistanceXMin);
    connect(&window, &Hub::signalDistanceXMax, this, &swplot::slotDistanceXMax);
    connect(&window, &Hub::signalDefineStaticMin, this, &swplot::slotDefineStaticMin);
    connect(&window, &Hub::signalDefineStaticMax, this, &swplot::slotDefineStaticMax);
    connect(&window, &Hub::signalRCSMin, this, &swplot::slotRCSMin);
    connect(&window, &Hub::signalRCSMax, this, &swplot::slotRCSMax);
    connect(&window, &Hub::signalChangeCircle, this, &swplot::slotChangeCircle);
    connect(&window, &Hub::signalSetEnableScreenshots, this, &swplot::slotSetEnableScreenshots);
    connect(this, &swplot::signalWriteStatusbar, &window, &Hub::slotWriteStatusbar);
}

// ---- Layers ----

void swplot::clearLayer(Layer layer)
{
    // In pixels of the screen, not of the view. The pixmap is allocated anew only when its size
    // changes; otherwise filling it is enough.
    const QSize size = layerSize(*ui->scrollArea) * pixelRatio;
    if (layers[layer].size() != size) layers[layer] = QPixmap(size);
    layers[layer].fill(Qt::transparent);
    // updateView takes a null ground as the sign to flatten the lower layers again. Without this
    // line a repainted lower layer would not appear.
    if (layer < Tracks) ground = {};
}

void swplot::clearLayerUnlessHeld(Layer layer)
{
    // While tracks are held, new ones are painted over the old picture. A layer that is still null
    // has to be created all the same, or there would be nothing to paint on.
    if (!plan.holdTracks || layers[layer].isNull()) clearLayer(layer);
}

void swplot::drawBackgroundLayer(bool rebuild)
{
    // Turning the image is slow, so the turned copy is kept for redraws that change only zoom or
    // position. Pass true after the image or its rotation has changed.
    if (rebuild)
        backgroundRotated = plan.backgroundRotation == 0
                                ? plan.backgroundImage
                                : plan.backgroundImage.transformed(QTransform().rotate(plan.backgroundRotation));
    clearLayer(Background);
    LayerPainter painter(layers[Background], pixelRatio);
    paintBackground(painter, plan, backgroundRotated);
}

void swplot::drawIgnoreZoneLayer()
{
    clearLayer(IgnoreZones);
    LayerPainter painter(layers[IgnoreZones], pixelRatio);
    paintIgnoreZones(painter, plan);
}

void swplot::drawAlarmZoneLayer()
{
    clearLayer(AlarmZones);
    LayerPainter painter(layers[AlarmZones], pixelRatio);
    paintAlarmZones(painter, plan);
}

void swplot::drawSensorLayer()
{
    clearLayer(Sensor);
    LayerPainter painter(layers[Sensor], pixelRatio);
    paintSensor(painter, plan);
}

void swplot::drawReferenceLayer()
{
    clearLayer(Reference);
    LayerPainter painter(layers[Reference], pixelRatio);
    paintReference(painter, plan);
}

void swplot::drawTargetLayer()
{
    // Paints the whole store anew, as is needed after a change of zoom or position. addTargets
    // paints only the list that has just come.
    clearLayer(Targets);
    paintTargetLayer(targetStore);
}

void swplot::paintTargetLayer(const std::vector<storedTarget>& targets)
{
    if (plan.hideTargets) return;
    LayerPainter painter(layers[Targets], pixelRatio);
    paintTargets(painter, plan, targets);
}

void swplot::drawTrackLayer()
{
    if (layers[Tracks].isNull()) return; // the legend of the classes comes with the first track list
    // Clears the layer even while tracks are held: the older pictures of tracks exist only as
    // pixels and cannot be painted again, whereas trackHistory can.
    clearLayer(Tracks);
    paintTrackLayer();
}

void swplot::paintTrackLayer()
{
    // Comes first, as it may repaint the alarm zones, and the callers' updateView then shows
    // tracks and zones in the same state.
    updateAlarmStates();
    LayerPainter painter(layers[Tracks], pixelRatio);
    // When tracked is false the tracks are left out, but their history and the legend stay.
    for (const trackHistoryEntry& track : trackHistory)
        if (tracked && isDrawn(track)) paintTrack(painter, plan, track, classIcons);
    if (!plan.hideClass) paintClassLegend(painter, classIcons);
}

bool swplot::isDrawn(const trackHistoryEntry& track) const
{
    // updateAlarmStates asks this method too, so a track that is hidden by an option raises no
    // alarm.
    const bool other = track.classId != BHT_CLASS_PEDESTRIAN && track.classId != BHT_CLASS_VEHICLE;
    return !plan.hideTracks && !(plan.hideClassOther && other);
}

void swplot::redraw()
{
    // Each layer has to be painted again after a resize, as clearLayer gives it the new size. The
    // rotated background is reused, so a changed rotation needs drawBackgroundLayer(true) before
    // this call.
    drawBackgroundLayer(false);
    drawIgnoreZoneLayer();
    drawAlarmZoneLayer();
    drawSensorLayer();
    drawTrackLayer();
    drawTargetLayer();
    drawReferenceLayer();
    updateView();
}

void swplot::redrawZones()
{
    // A moved zone may now hold a track or have lost one, so the states have to be right before
    // the zones are painted.
    updateAlarmStates();
    drawIgnoreZoneLayer();
    drawAlarmZoneLayer();
    updateView();
}

void swplot::updateView()
{
    const auto draw = [this](QPixmap& picture, int first, int end) {
        QPainter painter(&picture);
        for (int layer = first; layer < end; ++layer)
            if (!(layer == Sensor && !plan.showSensor) && !(layer == Reference && !plan.showReference))
                painter.drawPixmap(0, 0, layers[layer]);
    };
    // New targets and tracks leave ground as it is, so a frame usually costs one copy and the few
    // layers from Tracks on. The grey shows where the view is larger than the layers.
    if (ground.isNull()) {
        ground = QPixmap(pictureSize(ui->scrollArea->size()) * pixelRatio);
        ground.fill(Qt::gray);
        draw(ground, Background, Tracks);
    }
    // A copy, so that painting the upper layers leaves ground unchanged for the next frame.
    QPixmap composite = ground;
    draw(composite, Tracks, LayerCount);
    composite.setDevicePixelRatio(pixelRatio); // only now: it would make drawing slow
    ui->label->setPixmap(composite);
    ++frameCounter;
}

// ---- Sensor, background and edit mode ----

bool swplot::eventFilter(QObject* watched, QEvent* event)
{
    if (watched == ui->label) return mouseEvent(event);
    const bool resized = event->type() == QEvent::Resize;
    // Before redraw, as this may change the zoom and the sensor's position that the layers are
    // painted with.
    if (resized) placeSensor(static_cast<QResizeEvent*>(event)->size().boundedTo(LargestPlan));
    const qreal screenRatio = ui->scrollArea->devicePixelRatioF(); // another one on another screen
    if (resized || pixelRatio != screenRatio) {
        // clearLayer and LayerPainter both use pixelRatio, so it has to be set before the redraw.
        pixelRatio = screenRatio;
        redraw();
    }
    return QWidget::eventFilter(watched, event);
}

void swplot::placeSensor(QSize view)
{
    const float zoom = SensorModel::of(plan.productCode).zoom;
    // Following ends for good as soon as position or zoom differ from what was set here last,
    // which means that something else has changed them.
    sensorFollowsView = sensorFollowsView && plan.sensorPos == followedPos && plan.zoomFactor == followedZoom;
    if (!sensorFollowsView || zoom == 0) return;
    plan.zoomFactor = followedZoom = zoom;
    // The middle of the view, 50 view pixels above its lower edge: a view of 1000 x 800 at zoom 2
    // gives (250, 375). settledPlan gets the same position, so that the two plans do not differ by
    // an automatic move.
    plan.sensorPos = settledPlan.sensorPos = followedPos = {view.width() / 2 / zoom, (view.height() - 50) / zoom};
}

// Moves the whole plan when the sensor is outside: to the edge from which it looks across the view.
void swplot::bringSensorIntoView()
{
    constexpr double Margin = 50;
    const QRectF view(QPointF(0, 0), layerSize(*ui->scrollArea));
    const QPointF sensor = plan.sensorCentre() * plan.zoomFactor;
    if (!plan.sensorPos.isSet() || view.contains(sensor)) return;
    // The direction of the beam on the plan, as a vector of length 1: (0, -1), which is up, when
    // both angles are 0.
    const QPointF ahead = rotatePoint({0, -1}, plan.azimuthAngle - plan.backgroundRotation);
    const QPointF way(ahead.x() * (view.width() / 2 - Margin), ahead.y() * (view.height() / 2 - Margin));
    // For a view of 1000 x 800 and a beam that points up, way is (0, -350), so the sensor comes to
    // (500, 750), at the lower edge. The division turns view pixels into plan pixels.
    pan((view.center() - way - sensor) / plan.zoomFactor);
}

void swplot::slotSetBackgroundImage(QString Path)
{
    // An empty path keeps the present image and only draws it again. A picture that cannot be read
    // leaves the plan as it was.
    if (!Path.isEmpty()) {
        QFile file(Path);
        const Picture picture = file.open(QIODevice::ReadOnly) ? readPicture(file) : Picture();
        if (picture.pixels.isNull()) {
            const QString problem =
                file.exists() ? "Could not read Backgroundimage: " : "Could not find Backgroundimage: ";
            messageBox(this, QMessageBox::Information, problem + Path + picture.problem, "");
            return;
        }
        plan.backgroundImage = picture.pixels;
        // Scale and file belong to the former image and have to be reset together with it.
        plan.backgroundScale = 1;
        plan.backgroundFile.clear();
    }
    // From now on the sensor has its place on this picture, and a resize must not move it.
    sensorFollowsView = false;
    drawBackgroundLayer(true);
    updateView();
}

void swplot::slotSetEditMode(edit_mode_t Mode)
{
    plan.editMode = Mode;
    // These numbers refer to the zones of the former mode and would point to the wrong ones in the
    // new mode.
    plan.grabbedIndex = plan.chosenZone = plan.chosenCorner = -1;
    drag = nullptr;
    plan.showReference = Mode == EditReferenceLength && plan.hasReference();
    if (Mode == EditSensorPosition && plan.sensorPos.isSet()) plan.showSensor = true;
    if (Mode != EditNothing) sensorFollowsView = false;
    ui->labelEditMode->setText(editModeText(Mode));
    ui->labelEditMode->setVisible(Mode != EditNothing);
    redraw();
}

// ---- Targets and tracks ----

void swplot::slotPlotTargetData(QList<targetList_vx> Targetdata)
{
    // hideTargetsXY decides between two sources: when it is set, the sensor's targets are drawn
    // here, otherwise those of slotPlotTargetListXy.
    if (plan.hideTargetsXY) addSensorTargets(Targetdata);
}

void swplot::slotPlotRefusedTargets(QList<targetList_vx> Targetdata)
{
    // Hides the tracks until slotPlotTrackData brings the next list. The sensor's targets then
    // stand in for the tracker's, if those are the ones normally drawn.
    tracked = false;
    showTracks();
    if (!plan.hideTargetsXY) addSensorTargets(Targetdata);
}

void swplot::addSensorTargets(const QList<targetList_vx>& list)
{
    std::vector<storedTarget> targets;
    for (const targetList_vx& target : list) {
        const double angle = target.angle * 3.1415927 / 180;
        // Angle 0 is straight ahead along y, and positive angles lie at negative x: range 20 at 30
        // degrees gives x = -10 and y = 17.3.
        takeTarget(targets, plan, -target.range * std::sin(angle), target.range * std::cos(angle), target.angle,
                   target.velocity, target.signal);
    }
    addTargets(targets);
}

void swplot::slotPlotTargetListXy(QList<bt_target_list_xy_t> Targetdata)
{
    if (plan.hideTargetsXY) return;
    std::vector<storedTarget> targets;
    for (const bt_target_list_xy_t& target : Targetdata)
        if (target.valid)
            takeTarget(targets, plan, target.x, target.y, target.angle, -target.radial_velocity, target.signal);
    addTargets(targets);
}

void swplot::addTargets(const std::vector<storedTarget>& targets)
{
    constexpr size_t Capacity = 5000;
    if (!plan.holdTracks) targetStore.clear();
    targetStore.insert(targetStore.end(), targets.begin(), targets.end());
    // Drops the oldest targets first: with 4900 stored and 200 new ones, the first 100 go.
    if (targetStore.size() > Capacity) targetStore.erase(targetStore.begin(), targetStore.end() - Capacity);
    // Never more than the store holds, as slotHoldTracks counts back this far from its end.
    latestTargets = std::min(targets.size(), Capacity);
    clearLayerUnlessHeld(Targets);
    paintTargetLayer(targets);
    updateView();
}

void swplot::slotPlotTrackData(QList<bt_ext_track_list_t> TrackList)
{
    // tracked and the history have to be up to date before showTracks, which paints from both and
    // derives the alarms. The signal follows when the list is already drawn.
    tracked = true;
    updateTrackHistory(TrackList);
    showTracks();
    emit signalSetReadyForNextFrameFlag(true);
}

void swplot::showTracks()
{
    clearLayerUnlessHeld(Tracks);
    paintTrackLayer();
    updateView();
}

void swplot::updateTrackHistory(const QList<bt_ext_track_list_t>& tracks)
{
    constexpr int TrailLength = 79;
    for (const bt_ext_track_list_t& track : tracks) {
        auto known = std::find_if(trackHistory.begin(), trackHistory.end(),
                                  [&](const trackHistoryEntry& entry) { return entry.trackId == track.track_id; });
        // A track that is new, or comes back after it was missing from a list, starts with an
        // empty trail and a new colour. insert may move the entries, so known is taken from its
        // result.
        if (known == trackHistory.end()) {
            const QColor color = nextTrackColor();
            emit signalNewTrackColor(color, track.track_id);
            known = trackHistory.insert(known, {track.track_id, track.class_id, {}, color});
        }
        // The class is taken from each list, whereas the colour stays for as long as the track
        // does.
        known->classId = track.class_id;
        known->trail << QPointF(track.x, track.y);
        // Each pass adds one point, so removing one keeps the limit. No entry is left with an
        // empty trail, which updateAlarmStates relies on when it calls last().
        if (known->trail.size() > TrailLength) known->trail.removeFirst();
    }

    // Moves the tracks that are missing from this list to the end. The others keep their order,
    // and with it the order in which they are painted over each other.
    const auto gone = std::stable_partition(trackHistory.begin(), trackHistory.end(), [&](const auto& entry) {
        return std::any_of(tracks.begin(), tracks.end(),
                           [&](const auto& track) { return track.track_id == entry.trackId; });
    });
    for (auto entry = gone; entry != trackHistory.end(); ++entry)
        emit signalRemoveTrackColor(entry->trackId);
    trackHistory.erase(gone, trackHistory.end());
}

void swplot::clearTargetsAndTracks()
{
    targetStore.clear();
    // Has to go to 0 together with the store, or slotHoldTracks would count back past its
    // beginning.
    latestTargets = 0;
    trackHistory.clear();
    redraw();
}

void swplot::setPlan(const sw_siteplan_t& loaded)
{
    plan = loaded;
    sensorFollowsView = false;
    // Before the copy to settledPlan, so that this move is part of the settled state too.
    bringSensorIntoView();
    settledPlan = plan;
    drawBackgroundLayer(true);
    redraw();
    sendSiteToTracker();
    emit signalPlanLoaded();
}

// ---- Zones and alarms ----

void swplot::addZone(edit_mode_t kind)
{
    const std::vector<SiteZone*> zones = plan.zones(kind);
    const auto free = std::find_if(zones.begin(), zones.end(), [](SiteZone* zone) { return !zone->enable; });
    // With all slots in use nothing happens.
    if (free == zones.end()) return;
    const int index = int(free - zones.begin());
    const QRectF place = placeForZone();
    const auto left = float(place.left()), right = float(place.right());
    const auto top = float(place.top()), bottom = float(place.bottom());
    **free = {1, 4, {{left, top}, {right, top}, {right, bottom}, {left, bottom}}, defaultZoneName(kind, index)};
    tellZoneChanged(kind, index);
}

// Always the same one, but beside the zones that lie there already.
QRectF swplot::placeForZone()
{
    constexpr double First = 150, Side = 100, Right = 200, Down = 120; // view pixels; names need room
    const auto inPlan = [this](double x, double y) {
        return QRectF(QPointF(x, y) / plan.zoomFactor, QSizeF(Side, Side) / plan.zoomFactor);
    };
    const QSize view = layerSize(*ui->scrollArea);
    // Goes down a column before it moves right: (150, 150), (150, 270) and so on, then x = 350.
    // The results are divided by the zoom, so at zoom 2 the first place is (75, 75) with sides of
    // 50 plan pixels.
    for (double x = First; x + Side < view.width(); x += Right)
        for (double y = First; y + Side < view.height(); y += Down)
            if (!isZoneIn(inPlan(x, y))) return inPlan(x, y);
    // When every place is taken or the view is too small, the new zone may lie on another one.
    return inPlan(First, First);
}

bool swplot::isZoneIn(const QRectF& place)
{
    for (edit_mode_t kind : {EditAlarmZones, EditIgnoreZones})
        for (const SiteZone* zone : plan.zones(kind))
            if (zone->enable && place.contains(zone->corners().boundingRect().center())) return true;
    return false;
}

void swplot::removeZone(edit_mode_t kind, int zone)
{
    *plan.zones(kind).at(zone) = {};
    // Takes back the mark, as the chosen corner may have gone, and redraws. The slot was reset,
    // not taken out of the array, so the other zones keep their numbers.
    chooseZoneCorner(-1, -1);
}

void swplot::removeZoneCorner(edit_mode_t kind, int zone, int corner)
{
    plan.zones(kind).at(zone)->removeCorner(corner);
    tellZoneChanged(kind, zone);
}

void swplot::chooseZoneCorner(int zone, int corner)
{
    plan.chosenZone = zone;
    plan.chosenCorner = corner;
    redrawZones();
}

void swplot::tellZoneChanged(edit_mode_t kind, int zone)
{
    redrawZones();
    emit signalZoneChanged(kind, zone);
}

void swplot::updateAlarmStates()
{
    bool changed = false, entered = false;
    for (sw_alarmzones_t& zone : plan.alarmZones) {
        const bool active =
            zone.enable && std::any_of(trackHistory.begin(), trackHistory.end(), [&](const auto& track) {
                // Only the newest point of a track counts, not the trail behind it.
                return isDrawn(track) && pointInZone(plan.toPlan(track.trail.last()), zone);
            });
        // changed is also set when the last track leaves a zone, entered only when the first one
        // comes in. A track that stays inside sets neither.
        changed |= active != zone.alarmActive;
        entered |= active && !zone.alarmActive;
        zone.alarmActive = active;
    }
    if (changed) drawAlarmZoneLayer();
    // At most one picture in ten seconds. An entry within that time gets none later, as its zone
    // is already marked as active.
    if (entered && screenshotsEnabled && screenshotClock.hasExpired(10000)) {
        screenshotClock.start();
        // By then the zone is red on the screen too.
        QTimer::singleShot(50, this, &swplot::saveScreenshot);
    }
}

void swplot::slotSetEnableScreenshots(bool enable, QString path)
{
    // Only when it is really switched on, so that repeated calls do not restart the wait of ten
    // seconds.
    if (enable && !screenshotsEnabled) screenshotClock.start();
    // Has to be compared before the members are overwritten. A new path or switch lets the next
    // failure be told again.
    if (enable != screenshotsEnabled || path != screenshotPath) missingPicturesTold = false;
    screenshotsEnabled = enable;
    screenshotPath = path;
}

void swplot::saveScreenshot()
{
    const QWindow* const window = this->window()->windowHandle();
    QScreen* const screen = window ? window->screen() : QGuiApplication::primaryScreen();
    QPixmap picture = screen->grabWindow(0);
    QPixmap expected = ground; // without the targets, which the screen shows a little later
    QPainter(&expected).drawPixmap(0, 0, layers[Tracks]);
    // From places on the desktop to pixels of the grabbed screen: a label at (1970, 80) on a
    // screen that begins at (1920, 0) gives (100, 160) at ratio 2.
    const QPoint corner = (ui->label->mapToGlobal({}) - screen->geometry().topLeft()) * pixelRatio;
    // When the screen shows something else, such as a lock screen or another window, the window
    // paints itself into the picture instead.
    if (!isSeen(expected.toImage(), picture.toImage(), corner)) picture = this->window()->grab();
    const QString name = timeNow("'/Kavalo_'yyyyMMddHHmmss'.png'");
    const QString error =
        replaceFile(screenshotPath + name, [&](QIODevice& file) { return picture.save(&file, "PNG"); });
    if (error.isEmpty()) {
        // After a success the next failure counts as news again.
        missingPicturesTold = false;
        return;
    }
    emit signalWriteStatusbar(error);
    // Nobody may be there to read it.
    if (missingPicturesTold || missingPictures) return;
    missingPictures = leaveMessage(this, "Alarm pictures are missing. The first one:\n" + error);
    missingPicturesTold = true;
}

void swplot::slotSendIgnoreZonesToTracker() { emit signalSetIgnoreZone(plan.ignoreZonesOfTracker()); }
void swplot::slotSendInstallationHeightToTracker() { emit signalSetInstallationHeight(plan.installationHeight); }
void swplot::slotSendElevationAngleToTracker() { emit signalSetElevationAngle(plan.elevationAngle); }

void swplot::sendSiteToTracker()
{
    slotSendIgnoreZonesToTracker();
    slotSendInstallationHeightToTracker();
    slotSendElevationAngleToTracker();
}

// ---- Display options ----

void swplot::slotHideSensorBeam(bool enable)
{
    // As in the slots below, only the layer that the option concerns is repainted, and updateView
    // has to follow to show it.
    plan.hideSensorBeam = enable;
    drawSensorLayer();
    updateView();
}

void swplot::slotChangeCircle(int Line1, int Line2)
{
    plan.circleLine1 = Line1;
    plan.circleLine2 = Line2;
    drawSensorLayer();
    updateView();
}

void swplot::slotHideTargets(bool enable)
{
    // The store goes on being filled while targets are hidden, so they reappear at once.
    plan.hideTargets = enable;
    drawTargetLayer();
    updateView();
}

void swplot::slotHideTargetsXY(bool enable)
{
    // The stored targets stay those of the former source until the next list comes.
    plan.hideTargetsXY = enable;
    drawTargetLayer();
    updateView();
}

void swplot::slotHideTracks(bool enable)
{
    plan.hideTracks = enable;
    // This also sets the alarm states anew: hiding the tracks ends their alarms, and showing them
    // again inside a zone counts as entering it.
    drawTrackLayer();
    updateView();
}

void swplot::slotHideClass(bool enable)
{
    plan.hideClass = enable;
    drawTrackLayer();
    updateView();
}

void swplot::slotHideClassOther(bool enable)
{
    plan.hideClassOther = enable;
    drawTrackLayer();
    updateView();
}

void swplot::slotChangePointSize(double size)
{
    plan.pointSizeFactor = size;
    drawTargetLayer();
    updateView();
}

void swplot::slotHoldTracks(bool enable)
{
    plan.holdTracks = enable;
    if (enable) return;
    // Keeps only the last list: of 900 held targets with 40 in the last list, the first 860 go.
    targetStore.erase(targetStore.begin(), targetStore.end() - latestTargets); // there may be no next list
    drawTrackLayer();
    drawTargetLayer();
    updateView();
}

// This setter and the ones below repaint nothing; their values count when the next targets are
// taken or a layer is painted.
void swplot::slotChangeTrackSize(double size) { plan.trackSizeFactor = size; }
void swplot::slotHideStaticTargets(bool enable) { plan.hideStatic = enable; }
void swplot::slotHideMovingTargets(bool enable) { plan.hideMoving = enable; }
void swplot::slotDistanceYMin(double min) { plan.distanceYMin = min; }
void swplot::slotDistanceYMax(double max) { plan.distanceYMax = max; }
void swplot::slotDistanceXMin(double min) { plan.distanceXMin = min; }
void swplot::slotDistanceXMax(double max) { plan.distanceXMax = max; }
void swplot::slotDefineStaticMin(double min) { plan.staticMin = min; }
void swplot::slotDefineStaticMax(double max) { plan.staticMax = max; }
void swplot::slotAdjustTrackToLane(bool enable) { plan.adjustTrackToLane = enable; }
void swplot::slotRCSMin(double min) { plan.rcsMin = min; }
void swplot::slotRCSMax(double max) { plan.rcsMax = max; }

// ---- Analysis and simulation ----

// No window offers them yet: the simulation's button is hidden, and it has no tracks.

void swplot::slotAnalyseTracks(bool enable) { plan.holdTracks = enable; }

void swplot::slotClearAnalysedTracks()
{
    plan.holdTracks = false;
    redraw();
}

void swplot::slotFpsCounter()
{
    // The number of frames since the last call, so it is a rate per second only when called once a
    // second.
    qDebug() << "FPS:" << frameCounter;
    frameCounter = 0;
}

void swplot::on_pushButton_Simulation_clicked()
{
    if (!simulationTimer.isActive()) return simulationTimer.start();
    simulationTimer.stop();
    // The empty list removes the simulated tracks and their colours.
    slotPlotTrackData({});
}

// The tracks stagger towards the sensor and begin anew behind it.
void swplot::slotTrackSimulationTimeOut()
{
    for (bt_ext_track_list_t& track : simulatedTracks) {
        // The upper bound is excluded, so the step to the side is between -1 and 1 m. With 0.5 m
        // every 50 ms the track comes closer at 10 m/s.
        track.x += QRandomGenerator::global()->bounded(-100, 101) / 100.f;
        track.y -= 0.5f;
        if (track.y < -15) {
            track.x += 2;
            track.y = 50;
            // With a new number it counts as another track, so its trail does not jump from behind
            // the sensor back to 50 m.
            track.track_id = simulationIdCounter++;
        }
    }
    slotPlotTrackData(simulatedTracks);
}
