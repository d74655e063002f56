// How each layer of the site plan looks. All functions paint in view pixels onto an empty, transparent layer.
#pragma once

#include "siteplan/siteplan.h"
#include <QColor>
#include <QIcon>
#include <QPainter>
#include <QPolygonF>
#include <vector>

// A target that waits to be painted.
struct storedTarget
{
    double x, y; // m, in the sensor's frame
    QColor textColor;
    QColor dotColor;
    double size;
    float signal;
};

struct trackHistoryEntry
{
    uint32_t trackId;
    uint32_t classId;
    QPolygonF trail; // m, in the sensor's frame; the newest point is the last
    QColor color;
};

struct ClassIcons
{
    const QIcon& of(uint32_t classId) const;

    QIcon pedestrian{":/icons/class_pedestrian.png"};
    QIcon vehicle{":/icons/class_car.png"};
    QIcon other{":/icons/class_other.png"};
};

void paintBackground(QPainter& painter, const sw_siteplan_t& plan, const QPixmap& backgroundRotated);
void paintReference(QPainter& painter, const sw_siteplan_t& plan);
void paintAlarmZones(QPainter& painter, const sw_siteplan_t& plan);
void paintIgnoreZones(QPainter& painter, const sw_siteplan_t& plan);
void paintSensor(QPainter& painter, const sw_siteplan_t& plan);
void paintTargets(QPainter& painter, const sw_siteplan_t& plan, const std::vector<storedTarget>& targets);
void paintTrack(QPainter& painter, const sw_siteplan_t& plan, const trackHistoryEntry& track, const ClassIcons& icons);
void paintClassLegend(QPainter& painter, const ClassIcons& icons);
