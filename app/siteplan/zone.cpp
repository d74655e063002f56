/*
 * Keeps one zone's polygon and edits it. A new corner goes into the nearest edge, so the later
 * corners move up by one; a removal moves them down. Both renumber nodes as well, so that its
 * indexes still mean the same corners.
 */
#include "siteplan/zone.h"

#include <algorithm>
#include <cmath>

namespace {

// How far a place lies beside an edge, measured along the axis that the edge crosses; far when it lies beyond its ends.
double offsetFromEdge(QPointF place, QPointF from, QPointF to)
{
    QPointF edge = to - from, way = place - from;
    // A steep edge has its axes swapped, so the division is by the longer side. Edge (0, 0) to (2,
    // 10), place (4, 5): along is 0.5, the offset |4 - 1| = 3.
    if (std::abs(edge.x()) < std::abs(edge.y())) {
        edge = edge.transposed();
        way = way.transposed();
    }
    const double along = way.x() / edge.x();
    // An edge of length zero gives infinity or NaN for along, fails the test and counts as far.
    return 0 <= along && along <= 1 ? std::abs(way.y() - along * edge.y()) : HUGE_VAL;
}

} // namespace

bool SiteZone::operator==(const SiteZone& other) const
{
    return enable == other.enable && (!enable || (name == other.name && corners() == other.corners()));
}

QPolygonF SiteZone::corners() const
{
    QPolygonF corners;
    for (uint32_t i = 0; i < std::min(nrOfPoints, MaxCorners); ++i)
        corners << QPointF(point[i].x, point[i].y);
    return corners;
}

SiteZone::Edge SiteZone::nearestEdge(QPointF place) const
{
    Edge nearest{0, HUGE_VAL};
    const QPolygonF corners = this->corners();
    const int count = corners.size();
    // End 0 stands for the closing edge, from the last corner to the first. With fewer than two
    // corners the offset stays HUGE_VAL, and insertCorner() refuses.
    for (int end = count - 1; end >= 0 && count > 1; --end) {
        const double offset = offsetFromEdge(place, corners[(end + count - 1) % count], corners[end]);
        if (offset < nearest.offset) nearest = {end, offset};
    }
    return nearest;
}

bool SiteZone::insertCorner(QPointF place)
{
    constexpr double Reach = 15;
    const auto [nearest, offset] = nearestEdge(place);
    if (offset > Reach || !hasRoom()) return false;
    std::copy_backward(point + nearest, point + nrOfPoints, point + nrOfPoints + 1);
    point[nearest] = {float(place.x()), float(place.y())};
    ++nrOfPoints;
    // Nodes {1, 4} and a corner inserted at 2 give {1, 5, 2}.
    for (uint32_t& node : nodes)
        if (node >= uint32_t(nearest)) ++node;
    nodes.push_back(nearest);
    return true;
}

void SiteZone::removeCorner(uint32_t index)
{
    if (index >= nrOfPoints) return;
    std::copy(point + index + 1, point + nrOfPoints, point + index);
    point[--nrOfPoints] = {};
    // Erased before the renumbering, which would otherwise turn index + 1 into a second index to
    // erase.
    nodes.erase(std::remove(nodes.begin(), nodes.end(), index), nodes.end());
    for (uint32_t& node : nodes)
        if (node > index) --node;
}

bool pointInZone(QPointF point, const SiteZone& zone) { return zone.corners().containsPoint(point, Qt::OddEvenFill); }
