/*
 * Fills the track table: a row is a slot of the tracker, a column is an entry of a static array.
 * order() picks and sorts the slots, and the slot numbers it returns are the records that cell()
 * and marked() speak of. cell() finds the column's function in the array and lets it turn the slot
 * into text and, where wanted, a colour. No track data is kept here; the functions read the
 * tracker through the view whenever they are called.
 */
#include "tracker_ui/bht_infotracklist.h"

#include <algorithm>
#include <cmath>
#include <tuple>

namespace {

using Cell = standartTableModel::Cell;
using Track = bt_track_slot_t;

QColor faded(QColor color, double opacity)
{
    color.setAlphaF(opacity);
    return color;
}

QColor redIf(bool wrong) { return wrong ? QColor(255, 0, 0, 128) : QColor(); }

Cell className(const Track& track, const TrackerView&)
{
    static const QStringList names = {"Unclassified", "Pedestrian", "Vehicle", "Other"};
    return {names.value(track.class_id)};
}

const QColor Pink(255, 193, 193);

// Stronger with each quarter of the way to the track's end.
Cell prediction(const Track& track, const TrackerView& view)
{
    const bt_parameters_t& parameters = view.tracker().parameters;
    if (parameters.nm_termination_active) return {QString("%1 / %2").arg(track.termination_n).arg(track.termination_m)};
    // A limit of 0 counts as fully used, which avoids the division. Otherwise 3 predictions of 8
    // give 0.375, times 4 is 1.5, rounded down 1, plus 1 is 2, so the opacity is 0.5.
    const double part = parameters.prediction_count > 0 ? double(track.predictions) / parameters.prediction_count : 1;
    const double opacity = track.predictions == 0 ? 0 : std::min((std::floor(part * 4) + 1) / 4, 1.0);
    return {QString::number(track.predictions), faded(Pink, opacity)};
}

Cell staticCount(const Track& track, const TrackerView& view)
{
    const bt_parameters_t& parameters = view.tracker().parameters;
    const int most = parameters.stop_and_go_max_static_frames;
    // Runs against prediction: strongest at 0 and gone at the limit. With a limit of 20, a count
    // of 7 gives 1.4, rounded down 1, so the opacity is 0.75. The comparison comes first so that a
    // limit of 0 never becomes a divisor.
    const double opacity = track.static_count >= most ? 0 : 1 - std::floor(track.static_count * 4.0 / most) / 4;
    return {QString::number(track.static_count), faded(Pink, opacity)};
}

Cell radialVelocity(const Track& track, const TrackerView& view)
{
    const bt_parameters_t& parameters = view.tracker().parameters;
    const float difference = track.track.filtered_radial_velocity - track.track.radial_velocity;
    return {number(track.track.radial_velocity),
            redIf(std::fabs(difference) > parameters.plausibilisation_radial_velocity_diff)};
}

Cell distance(const Track& track, const TrackerView& view)
{
    const bt_parameters_t& parameters = view.tracker().parameters;
    // The straight line from start to predicted position, not the path length: a track that turns
    // back gets a smaller value again.
    const float covered = std::hypot(track.predicted.x - track.start.x, track.predicted.y - track.start.y);
    return {number(covered),
            redIf(parameters.wind_filter_active && !track.confirmed && covered < parameters.wind_filter_distance)};
}

Cell quality(const Track& track, const TrackerView&)
{
    const float q = track.quality;
    // The first bound above q decides, so 50 already leaves the red and 80 is green.
    return {number(q), q < 50   ? faded("red", 0.7)
                       : q < 60 ? faded({255, 69, 0}, 0.8)
                       : q < 70 ? faded("yellow", 0.8)
                       : q < 80 ? faded({173, 255, 47}, 0.8)
                                : faded("green", 0.6)};
}

// The preprocessor splits arguments at commas within braces but not within parentheses, hence the
// extra pair around a value of two parts.
#define CELL(value) [](const Track& track, const TrackerView&) -> Cell { return value; }

// The position in this array is the column number that cell() receives, and the labels are taken
// in the same order.
const TableColumn<Track> Columns[] = {
    {"ID",
     [](const Track& track, const TrackerView& view) -> Cell {
         return {QString::number(track.track_id), view.colorOf(track.track_id)};
     }},
    {"Labeling",
     [](const Track&, const TrackerView&) -> Cell {
         return {"", "darkRed"};
     }},
    {"Class ID", className},
    {"Age", CELL({QString::number(track.age)})},
    {"Assignments", CELL({QString::number(track.assignments)})},
    {"Prediction", prediction},
    {"Static Count", staticCount},
    {"Pos X [m]", CELL({number(track.track.x)})},
    {"Pos Y [m]", CELL({number(track.track.y)})},
    {"Vel X [m/s]", CELL({number(track.track.vx)})},
    {"Vel Y [m/s]", CELL({number(track.track.vy)})},
    {"Vel in dir [m/s]", CELL((Cell{number(track.track.speed), track.stopped ? QColor(140, 140, 140) : QColor()}))},
    {"Acc [m/s]", CELL({number(track.track.speed_change)})},
    {"Vel Rad [m/s]", CELL({number(track.track.filtered_radial_velocity)})},
    {"Vel Rad Track [m/s]", radialVelocity},
    {"Distance [m]", distance},
    {"Quality [%]", quality},
    {"Decision", CELL({number(track.decision)})},
    {"Dir X", CELL({number(track.track.direction_x)})},
    {"Dir Y", CELL({number(track.track.direction_y)})},
};

} // namespace

bht_infoTrackList::bht_infoTrackList(TrackerView& view)
    : TrackerTable(view, "Track List", ":/tracklist_table_icon.png", BHT_MAX_TRACKS, labels(Columns))
{
    setObjectName("bht_infoTrackList");
    resize(900, 500);
}

std::vector<int> bht_infoTrackList::order() const
{
    const auto& tracks = view.tracker().track_slots;
    std::vector<int> shown;
    for (int i = 0; i < BHT_MAX_TRACKS; ++i)
        if (tracks[i].state >= BT_TRACK_SECOND) shown.push_back(i);
    // Confirmed weighs more than age: confirmed tracks of age 5 and 12 and an unconfirmed one of
    // age 40 come out as 12, 5, 40. Equal ranks stay in slot order, so their rows do not swap
    // places.
    const auto rank = [&](int i) { return std::make_tuple(tracks[i].confirmed, tracks[i].age); };
    std::stable_sort(shown.begin(), shown.end(), [&](int a, int b) { return rank(a) > rank(b); });
    return shown;
}

TrackerTable::Cell bht_infoTrackList::cell(int record, int column) const
{
    return Columns[column].of(view.tracker().track_slots[record], view);
}

int bht_infoTrackList::marked() const
{
    // The mark is a track ID, not a slot, so the slot is looked up anew. Without a mark, or when
    // no track has that ID, the result is -1.
    const bt_track_slot_t* track = view.markedTrack() ? view.findTrack(*view.markedTrack()) : nullptr;
    return track ? static_cast<int>(track->slot_index) : -1;
}
