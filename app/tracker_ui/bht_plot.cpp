/*
 * Draws the tracker's current state as a map: sensor beam, ignore zones, targets, clusters, tracks
 * and the two marks. refresh goes through the show methods and replots once at the end. Graphs are
 * addressed by name, so the name given when a graph is added must match the one used to fill or
 * delete it. What belongs to a track is described once, in trackGraphs, and the methods that add,
 * fill and remove track graphs all walk that table. A change of any check or spin box throws the
 * target and track graphs away and builds them again.
 */
#include "tracker_ui/bht_plot.h"

#include "plots/plottingwidget.h"
#include "sensor/sensormodel.h"
#include "ui_bht_plot.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double Pi = 3.14159265358979;

Curve point(float x, float y) { return {{x}, {y}}; }

// Angles count from the y axis towards positive x, so 0 lies straight ahead and Pi / 2 gives (x +
// radius, y). Both ends are included, which makes 61 points; from -Pi to Pi the curve closes into
// a circle.
Curve arc(float x, float y, double radius, double from, double to)
{
    constexpr int Steps = 60;
    Curve arc;
    for (int step = 0; step <= Steps; ++step) {
        const double angle = from + (to - from) * step / Steps;
        arc.x << x + radius * std::sin(angle);
        arc.y << y + radius * std::cos(angle);
    }
    return arc;
}

void append(Curve& curve, const bt_target_list_xy_t& target)
{
    curve.x << target.x;
    curve.y << target.y;
}

QString clusterName(int cluster) { return QString("Cluster %1").arg(cluster); }

// Neighbours in number are far apart in colour.
QColor clusterColor(int cluster)
{
    if (cluster < 0) return Qt::black; // targets in no cluster
    // Each step adds about 0.309 of the colour circle, and fmod drops the full turns. Clusters 0,
    // 1, 2 and 3 get the hues 110, 221, 332 and 84.
    return QColor::fromHsv(static_cast<int>(std::fmod((cluster + 1) * 0.3090169943749475, 1.0) * 359), 229, 229);
}

} // namespace

// What is drawn of a track: the end of the graph's name, the boxes that show and size it, its look and its points.
struct bht_plot::TrackGraph
{
    // For graphs without a symbol, Full means the track's colour and anything else black. For
    // symbols, Faint makes the filling mostly transparent.
    enum Fill
    {
        Plain,
        Faint,
        Full
    };

    // Appended to the track ID to form the graph's name, so it must differ between the entries of
    // the table.
    const char* suffix;
    // Pointers to members of the form, so that the table can be static and still serve the boxes
    // of any window.
    QCheckBox* Ui::bht_plot::*shown;
    QSpinBox* Ui::bht_plot::*size; // null: always the same
    lineStyle_t line;
    scatterStyle_t symbol;
    Fill fill;
    Curve (*points)(const bt_track_slot_t& track, const TrackHistory& history);
};

const std::vector<bht_plot::TrackGraph>& bht_plot::trackGraphs()
{
    using Form = Ui::bht_plot;
    using Track = bt_track_slot_t;
    using History = TrackHistory;
    // The order is also the order of drawing: the path is added first and lies beneath the
    // symbols.
    static const std::vector<TrackGraph> graphs = {
        {" Line", &Form::cb_tracksLine, &Form::sb_trackLine, LineSolid, ScatterNone, TrackGraph::Full,
         [](const Track& track, const History& history) { return history.path(track.track_id); }},
        {"", &Form::cb_tracks, &Form::sb_track, LineNone, ScatterSquare, TrackGraph::Full,
         [](const Track& track, const History&) { return point(track.track.x, track.track.y); }},
        {" Prediction", &Form::cb_tracksPrediction, &Form::sb_trackPrediction, LineNone, ScatterDiamond,
         TrackGraph::Faint,
         [](const Track& track, const History&) { return point(track.predicted.x, track.predicted.y); }},
        {" Gate", &Form::cb_gates, &Form::sb_trackGate, LineDashed, ScatterNone, TrackGraph::Plain,
         [](const Track& track, const History&) {
             return arc(track.predicted.x, track.predicted.y, track.gate_distance, -Pi, Pi);
         }},
        {" Direction", &Form::cb_trackDirection, nullptr, LineSolid, ScatterNone, TrackGraph::Plain,
         [](const Track& track, const History&) {
             // A line from the position to the position plus the direction vector, in the metres
             // of the axes.
             const bt_track_kinematics_t& now = track.track;
             return Curve{{now.x, now.x + now.direction_x}, {now.y, now.y + now.direction_y}};
         }},
        {" Start Point", &Form::cb_tracks, &Form::sb_track, LineNone, ScatterHexagon, TrackGraph::Full,
         [](const Track& track, const History&) { return point(track.start.x, track.start.y); }},
    };
    return graphs;
}

bht_plot::bht_plot(TrackerView& view, const SensorModel& model)
    : TrackerWindow(view), ui(std::make_unique<Ui::bht_plot>()), plot(new plottingWidget(1, 1))
{
    ui->setupUi(this);
    // The plot is created without a parent; the layout gives it one, and with that Qt deletes it
    // along with the window.
    ui->plotLayout->addWidget(plot);
    for (const QCheckBox* box : findChildren<QCheckBox*>())
        connect(box, &QCheckBox::toggled, this, &bht_plot::lookChanged);
    for (const QSpinBox* box : findChildren<QSpinBox*>())
        connect(box, QOverload<int>::of(&QSpinBox::valueChanged), this, &bht_plot::lookChanged);

    plot->setXLabel(1, 1, true, "x-Axis (m)");
    plot->setYLabel(1, 1, true, "y-Axis (m)");
    drawSensorBeam(model);
    // The shapes are created once for the highest possible number of zones, and showIgnoreZones
    // merely fills and switches them.
    for (int zone = 0; zone < BHT_MAX_IGNORE_ZONES; ++zone)
        plot->addShapeItem(1, 1, QString("Ignore %1").arg(zone), QPen(Qt::gray), QColor(255, 255, 0, 128), false);
    addTargetGraphs();
}

bht_plot::~bht_plot() = default;

void bht_plot::drawSensorBeam(const SensorModel& model)
{
    const auto reach = static_cast<float>(model.trackPlotReach);
    const double halfAngle = model.trackPlotHalfAngle * Pi / 180;
    Curve beam = arc(0, 0, reach, -halfAngle, halfAngle);
    // The origin joins the two ends of the arc into a sector. With a reach of 100 and a half angle
    // of 60 degrees the arc runs from (-86.6, 50) to (86.6, 50).
    beam.x << 0;
    beam.y << 0;
    plot->addShapeItem(1, 1, "Beam", QPen(QColor("#dddddd")), QColor::fromHsv(200, 76, 102, 76));
    plot->setShapeItem(1, 1, "Beam", beam.x, beam.y);

    plot->setXYAxisScale(1, 1, AxisFixed, AxisFixed, -reach, reach, 0, reach);
    plot->replot(1, 1);
    plot->setDefaultZoomingRange(1, 1);
}

void bht_plot::addTargetGraphs()
{
    // The size is fixed when a graph is added, which is why lookChanged has to delete these graphs
    // and call this again.
    const int size = ui->sb_targets->value();
    const auto add = [&](const char* name, const char* color, scatterStyle_t symbol) {
        plot->addGraph(1, 1, name, QColor(color), LineNone, 1, symbol, size);
    };
    add("Targets Static", "black", ScatterDiagonalCross);
    add("Targets Receding", "green", ScatterDiagonalCross);
    add("Targets Approaching", "red", ScatterDiagonalCross);
    add("Targets Ignore Zone", "black", ScatterTriangle);
    plot->addGraph(1, 1, "Target Highest Cluster", Qt::black, LineNone, 0, ScatterRing, 20);
}

void bht_plot::addTrackGraphs(uint32_t trackId, const QColor& color)
{
    // The colour is kept so that showTracks can notice when the view assigns another one.
    tracks[trackId] = color;
    for (const TrackGraph& graph : trackGraphs()) {
        // A graph whose box is not ticked is not created at all, and showTracks leaves it out by
        // the same test.
        if (!((*ui).*graph.shown)->isChecked()) continue;
        const QString name = QString::number(trackId) + graph.suffix;
        const int size = graph.size ? ((*ui).*graph.size)->value() : 2;
        if (graph.symbol == ScatterNone) {
            plot->addGraph(1, 1, name, graph.fill == TrackGraph::Full ? color : QColor(Qt::black), graph.line, size);
        } else {
            QColor fill = color;
            if (graph.fill == TrackGraph::Faint) fill.setAlpha(64);
            plot->addScatter(1, 1, name, Qt::black, fill, graph.symbol, size);
        }
    }
}

void bht_plot::removeTrackGraphs(uint32_t trackId)
{
    tracks.remove(trackId);
    // Does not ask the check boxes: when lookChanged calls this they already have their new state,
    // and the graph of a box just unticked would be left behind.
    for (const TrackGraph& graph : trackGraphs())
        plot->deleteGraph(1, 1, QString::number(trackId) + graph.suffix);
}

// Makes the graphs anew.
void bht_plot::lookChanged()
{
    // keys() returns a copy, so removing entries within the loop is allowed. The tracks come back
    // through refresh, which finds them missing and adds them.
    for (const uint32_t trackId : tracks.keys())
        removeTrackGraphs(trackId);
    for (const char* name :
         {"Targets Static", "Targets Receding", "Targets Approaching", "Targets Ignore Zone", "Target Highest Cluster"})
        plot->deleteGraph(1, 1, name);
    addTargetGraphs();
    refresh();
}

void bht_plot::refresh()
{
    // The marks come last because they have to lie on top of whatever the other methods have
    // added.
    showIgnoreZones();
    showTargets();
    showClusters();
    showTracks();
    showMarks();
    plot->replot(1, 1);
}

void bht_plot::setPoints(const QString& graph, const Curve& points) { plot->addData(1, 1, graph, points.x, points.y); }

void bht_plot::showIgnoreZones()
{
    for (int i = 0; i < BHT_MAX_IGNORE_ZONES; ++i) {
        const bt_ignore_zone_t& zone = view.tracker().ignore_zones[i];
        Curve outline;
        for (int corner = 0; corner < zone.nr_of_points; ++corner) {
            outline.x << zone.points[corner].x;
            outline.y << zone.points[corner].y;
        }
        plot->setShapeItem(1, 1, QString("Ignore %1").arg(i), outline.x, outline.y, zone.active);
    }
}

void bht_plot::showTargets()
{
    Curve standing, receding, approaching, ignored;
    const bt_handle_t& tracker = view.tracker();
    // With the box unticked the loop does not run, and the empty curves below wipe the old points.
    for (int i = 0; ui->cb_target->isChecked() && i < tracker.target_count; ++i) {
        const bt_target_list_xy_t& target = tracker.targets[i];
        // The ignore zone is asked first, so a moving target inside one is drawn as ignored. After
        // that the sign of the radial velocity decides: positive is receding, negative
        // approaching.
        append(target.in_ignore_zone        ? ignored
               : target.radial_velocity > 0 ? receding
               : target.radial_velocity < 0 ? approaching
                                            : standing,
               target);
    }
    setPoints("Targets Static", standing);
    setPoints("Targets Receding", receding);
    setPoints("Targets Approaching", approaching);
    setPoints("Targets Ignore Zone", ignored);
}

void bht_plot::showClusters()
{
    QHash<int, Curve> members;
    QHash<int, const bt_target_list_xy_t*> strongest;
    const bt_handle_t& tracker = view.tracker();
    for (int i = 0; ui->cb_clusteredTargets->isChecked() && i < tracker.target_count; ++i) {
        const bt_target_list_xy_t& target = tracker.targets[i];
        append(members[target.cluster_id], target);
        // A reference to the entry in the hash, which is null for a new cluster. Of equally strong
        // targets the first stays: signals of 12, 30 and 30 select the second target.
        const bt_target_list_xy_t*& best = strongest[target.cluster_id];
        if (!best || target.signal > best->signal) best = &target;
    }
    for (auto cluster = members.begin(); cluster != members.end(); ++cluster) {
        // A cluster gets its graph the first time its number turns up, and the number is
        // remembered from then on.
        if (!clusters.contains(cluster.key()))
            plot->addScatter(1, 1, clusterName(cluster.key()), Qt::black, clusterColor(cluster.key()), ScatterDiamond,
                             14);
        clusters.insert(cluster.key());
    }
    // Goes through the remembered clusters, not just the present ones: one without targets now
    // gets an empty curve, which removes its old points.
    for (const int cluster : qAsConst(clusters))
        setPoints(clusterName(cluster), members.value(cluster));

    Curve highest;
    // Negative numbers are targets in no cluster, so none of them is ringed as the strongest.
    for (auto cluster = strongest.begin(); cluster != strongest.end(); ++cluster)
        if (cluster.key() >= 0) append(highest, **cluster);
    setPoints("Target Highest Cluster", highest);
}

void bht_plot::showTracks()
{
    // A track whose colour has changed loses its graphs here, and the loop below adds them again
    // in the new colour if it is confirmed.
    for (const uint32_t trackId : tracks.keys())
        if (view.colorOf(trackId) != tracks[trackId]) removeTrackGraphs(trackId);
    for (const bt_track_slot_t& track : view.tracker().track_slots) {
        if (!track.confirmed) continue;
        if (!tracks.contains(track.track_id)) addTrackGraphs(track.track_id, view.colorOf(track.track_id));
        for (const TrackGraph& graph : trackGraphs())
            if (((*ui).*graph.shown)->isChecked())
                setPoints(QString::number(track.track_id) + graph.suffix, graph.points(track, view.history));
    }
}

void bht_plot::showMarks()
{
    Curve track, target;
    if (view.markedTrack())
        if (const bt_track_slot_t* marked = view.findTrack(*view.markedTrack()))
            track = point(marked->track.x, marked->track.y);
    // The mark is an index into the target list, and a negative one means that nothing is marked.
    // The curve then stays empty and the mark disappears.
    if (view.markedTarget() >= 0) append(target, view.tracker().targets[view.markedTarget()]);

    // The graph that was added last lies on top, and there may be new tracks.
    for (const char* name : {" Target Mark", " Track Mark"})
        plot->deleteGraph(1, 1, name);
    // Added before the track mark, so the star lies over the circle where both meet.
    plot->addScatter(1, 1, " Target Mark", Qt::black, QColor(0, 0, 0, 30), ScatterCircle, 18);
    plot->addScatter(1, 1, " Track Mark", Qt::white, Qt::black, ScatterSixPointedStar, 32);
    setPoints(" Target Mark", target);
    setPoints(" Track Mark", track);
}
