// The zones of the site plan: polygons in plan pixels.
#pragma once

#include <QPolygonF>
#include <QString>
#include <cstdint>
#include <vector>

struct ZoneCorner
{
    float x;
    float y;
};

struct SiteZone
{
    static constexpr uint32_t MaxCorners = 10;

    uint32_t enable = 0;               // 0: the slot is free
    uint32_t nrOfPoints = 0;           // corners in use
    ZoneCorner point[MaxCorners] = {}; // unused ones are (0, 0)
    QString name = {};
    std::vector<uint32_t> nodes = {}; // the corners that were added, the first one first

    bool operator==(const SiteZone& other) const; // free slots are all the same

    QPolygonF corners() const;
    bool hasRoom() const { return nrOfPoints < MaxCorners; } // for another corner

    // The edge that a place lies on or near, and how far beside it the place is.
    struct Edge
    {
        int end; // its second corner
        double offset;
    };
    Edge nearestEdge(QPointF place) const;

    // Adds a corner there. False: it is too far, or there is no room.
    bool insertCorner(QPointF place);
    void removeCorner(uint32_t index);
};

bool pointInZone(QPointF point, const SiteZone& zone);

struct sw_alarmzones_t : SiteZone
{
    bool alarmActive = false; // a track is inside
};

struct sw_ignorezones_t : SiteZone
{};
