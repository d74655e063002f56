/*
 * Keeps the ignore zones and marks the targets that lie in one. Setting a zone copies its corners
 * and derives their bounding box, which the check uses to reject distant targets before it walks
 * the polygon's edges. A target is marked by the first active zone that contains it.
 */
#include <algorithm>
#include <iterator>
#include <limits>

#include "stages.h"

namespace {

bool is_inside(const bt_ignore_zone_t& zone, float x, float y)
{
    if (!(zone.x_min <= x && x <= zone.x_max && zone.y_min <= y && y <= zone.y_max)) return false;
    int crossings = 0;
    for (int i = 0; i < zone.nr_of_points; ++i) {
        const bt_point_t a = zone.points[i];
        const bt_point_t b = zone.points[(i + 1) % zone.nr_of_points];
        const float side = (b.x - a.x) * (y - a.y) - (x - a.x) * (b.y - a.y);
        // Counts edges at larger x than the point, upward +1, downward -1. Each takes its lower
        // end but not its upper, so a shared corner counts once. In the square (0,0), (2,0),
        // (2,2), (0,2), point (1,0) gets 1: inside.
        if (a.y <= y && b.y > y && side > 0) ++crossings;
        if (a.y > y && b.y <= y && side < 0) --crossings;
    }
    return crossings % 2 != 0;
}

} // namespace

void bt_check_ignore_zones(const bt_handle_t& context, bt_target_list_xy_t& target)
{
    for (const bt_ignore_zone_t& zone : context.ignore_zones) {
        if (!zone.active) return;
        if (!is_inside(zone, target.x, target.y)) continue;
        target.in_ignore_zone = 1;
        target.target_state = BT_TARGET_STATIC;
        return;
    }
}

bool bt_set_ignore_zone(bt_ignore_zone_t& stored, const bt_ignore_zone_t& zone)
{
    // Checked before anything is written, so a refused zone leaves the stored one unchanged.
    if (zone.nr_of_points > BHT_MAX_ZONE_POINTS) return false;
    stored.active = zone.active;
    stored.nr_of_points = zone.nr_of_points;
    if (zone.nr_of_points == 0) return true;

    stored.x_min = stored.x_max = zone.points[0].x;
    stored.y_min = stored.y_max = zone.points[0].y;
    for (int i = 0; i < zone.nr_of_points; ++i) {
        const bt_point_t point = zone.points[i];
        stored.points[i] = point;
        stored.x_min = std::min(stored.x_min, point.x);
        stored.y_min = std::min(stored.y_min, point.y);
        stored.x_max = std::max(stored.x_max, point.x);
        stored.y_max = std::max(stored.y_max, point.y);
    }
    return true;
}

void bt_clear_ignore_zone(bt_ignore_zone_t& zone)
{
    zone.active = 0;
    zone.nr_of_points = 0;
    std::fill(std::begin(zone.points), std::end(zone.points), bt_point_t{0, 0});
}

void bt_clear_ignore_zones(bt_handle_t& context)
{
    constexpr float Largest = std::numeric_limits<float>::max();
    for (bt_ignore_zone_t& zone : context.ignore_zones) {
        bt_clear_ignore_zone(zone);
        // An inverted box contains no point.
        zone.x_min = zone.y_min = Largest;
        zone.x_max = zone.y_max = -Largest;
    }
}
