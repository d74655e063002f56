/*
 * Shows the tracker's targets as a table, sorted by cluster. order() gives indexes into the
 * tracker's target array, and cell() takes such an index and leaves text and colour to the
 * column's function. Headings and cells both come from Columns, so a new column needs just one
 * entry there.
 */
#include "tracker_ui/bht_infotargetlist.h"

#include <algorithm>
#include <numeric>

namespace {

using Cell = standartTableModel::Cell;
using Target = bt_target_list_xy_t;

QColor stateColor(const Target& target)
{
    // Comes first, so an invalid target is grey whatever its state.
    if (!target.valid) return {180, 180, 180};
    switch (target.target_state) {
    case BT_TARGET_FREE:
        return {0, 128, 0, 120};
    case BT_TARGET_TAKEN:
        return {255, 255, 0, 120};
    case BT_TARGET_STATIC:
        return {255, 0, 0, 120};
    default:
        return {};
    }
}

Cell position(const Target& target, float value)
{
    return {number(value), target.in_ignore_zone ? QColor(255, 255, 0, 150) : QColor()};
}

Cell velocity(const Target& target, float value)
{
    // The radial velocity decides in the Vel X and Vel Y columns too, so they turn grey together
    // with Vel rad.
    return {number(value), target.radial_velocity == 0 ? QColor(200, 200, 200) : QColor()};
}

Cell trackId(const Target& target, const TrackerView& view)
{
    // A negative slot means no track, so track_id is not used and the view is not asked for a
    // colour.
    if (target.track_slot < 0) return {"-1"};
    return {QString::number(target.track_id), view.colorOf(target.track_id)};
}

// The lambda has the signature of trackId(), so both fit into the table. A value with a comma
// between braces needs parentheses of its own, as at State, or the preprocessor takes it for two
// arguments.
#define CELL(value) [](const Target& target, const TrackerView&) -> Cell { return value; }

const TableColumn<Target> Columns[] = {
    {"State", CELL((Cell{QString::number(target.target_state), stateColor(target)}))},
    {"Pos X [m]", CELL(position(target, target.x))},
    {"Pos Y [m]", CELL(position(target, target.y))},
    {"Vel X [m/s]", CELL(velocity(target, target.vx))},
    {"Vel Y [m/s]", CELL(velocity(target, target.vy))},
    {"Angle [deg]", CELL({number(target.angle)})},
    {"Range [m]", CELL({number(target.range)})},
    {"Vel rad [m/s]", CELL(velocity(target, target.radial_velocity))},
    {"Angle corr [deg]", CELL({number(target.angle_corrected)})},
    {"Range corr [m]", CELL({number(target.range_corrected)})},
    {"Vel rad corr [m/s]", CELL({number(target.radial_velocity_corrected)})},
    {"Signal", CELL({number(target.signal)})},
    {"Track ID", trackId},
    {"Cluster ID", CELL({QString::number(target.cluster_id)})},
};

} // namespace

bht_infoTargetList::bht_infoTargetList(TrackerView& view)
    : TrackerTable(view, "XY Target List", ":/targetlist_table_icon.png", BHT_MAX_TARGETS, labels(Columns))
{
    setObjectName("bht_infoTargetList");
    resize(629, 524);
}

std::vector<int> bht_infoTargetList::order() const
{
    const bt_handle_t& tracker = view.tracker();
    std::vector<int> targets(tracker.target_count);
    std::iota(targets.begin(), targets.end(), 0);
    // Highest cluster first; being stable, the sort keeps the tracker's order within a cluster.
    // Cluster ids 0, 2, 0, 1 give the targets 1, 3, 0, 2.
    std::stable_sort(targets.begin(), targets.end(),
                     [&](int a, int b) { return tracker.targets[a].cluster_id > tracker.targets[b].cluster_id; });
    return targets;
}

TrackerTable::Cell bht_infoTargetList::cell(int record, int column) const
{
    return Columns[column].of(view.tracker().targets[record], view);
}
