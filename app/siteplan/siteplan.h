// The site plan as data: what the configuration file keeps, what the wizard edits and what swplot draws.
//
// Places are in plan pixels: the pixels of the background image at zoom 1, x to the right and y down. Angles are in
// degrees. The sensor's own frame is in metres: x across its boresight, y along it.
#pragma once

#include "siteplan/zone.h"

#include <QPixmap>
#include <QPointF>
#include <QVector>
#include <array>
#include <bht.h>
#include <vector>

struct SitePoint
{
    static constexpr float Unset = -9999;

    float x = Unset;
    float y = Unset;

    bool isSet() const { return x != Unset && y != Unset; }
    bool operator==(SitePoint other) const { return x == other.x && y == other.y; }
    operator QPointF() const { return {x, y}; }
};

// What the mouse edits.
using edit_mode_t = int;
enum : edit_mode_t
{
    EditNothing = 0,
    EditBackground = 1,
    EditSensorPosition = 2,
    EditReferenceLength = 4,
    EditAlarmZones = 5,
    EditIgnoreZones = 6,
};

QString defaultZoneName(edit_mode_t kind, int zone);

struct sw_siteplan_t
{
    explicit sw_siteplan_t(int productCode);

    int productCode;

    // View
    float zoomFactor = 1; // view pixels for each plan pixel
    edit_mode_t editMode = EditNothing;
    int grabbedIndex = -1;                  // the zone that the mouse holds
    int chosenZone = -1, chosenCorner = -1; // marked among the handles of the zones

    // Background
    QPixmap backgroundImage;       // as loaded
    float backgroundScale = 1;     // plan pixels for each of its pixels
    QByteArray backgroundFile;     // the image of the configuration file, when it has more pixels
    SitePoint backgroundPos{0, 0}; // top left corner of the image as drawn
    float backgroundRotation = 0;  // clockwise

    // Scale: two marks on the plan and the real distance between them
    std::array<SitePoint, 2> referencePoints;
    float referenceLength = 10; // m
    float meterPerPixel = 0.25f;
    bool showReference = false;

    // Sensor
    SitePoint sensorPos;    // top left corner of its dot, which is 6 pixels wide
    float azimuthAngle = 0; // counter-clockwise on the plan, 0 is up
    float elevationAngle = 0;
    float installationHeight = 3;             // m
    float circleLine1 = 25, circleLine2 = 50; // radii of the range circles in m
    bool showSensor = true;
    bool hideSensorBeam = false;

    // Targets
    bool hideTargets = false;
    bool hideTargetsXY;                          // draw the sensor's targets, not the tracker's: the model decides
    bool hideStatic = false, hideMoving = false; // targets by their speed
    double staticMin = 0, staticMax = 0.01;      // m/s, whatever the direction
    double distanceYMin = 0, distanceYMax = 60;  // m; targets outside are not drawn
    double distanceXMin = -60, distanceXMax = 60;
    double rcsMin = -50, rcsMax = 30;
    double pointSizeFactor = 1;

    // Tracks
    bool hideTracks = false, hideClass = false, hideClassOther = false;
    bool holdTracks = false; // old targets and tracks stay visible
    bool adjustTrackToLane = false;
    double trackSizeFactor = 3;

    std::array<sw_alarmzones_t, 20> alarmZones{};
    std::array<sw_ignorezones_t, 10> ignoreZones{};

    // Whether the user has drawn the same: picture, scale, sensor and zones, however he looks at them.
    bool isSameSite(const sw_siteplan_t& other) const;

    // The zones that an edit mode is for, free slots included; none for the other modes.
    std::vector<SiteZone*> zones(edit_mode_t kind);

    // Sets meterPerPixel after a mark or the length between the marks has changed. Without marks it stays as it is.
    void metersPerPixelFromReference();
    bool hasReference() const { return referencePoints[0].isSet() && referencePoints[1].isSet(); }

    void turnBackground(float angle); // about its middle
    QPointF backgroundCentre() const;
    QPointF backgroundHandle() const; // the tip of the arrow that turns it

    QPointF sensorCentre() const { return {sensorPos.x + 3, sensorPos.y + 3}; }
    QPointF azimuthHandle() const;

    // Between the sensor's frame, the plan and the view.
    QPointF toPlan(QPointF metres) const;
    QPointF toView(QPointF metres) const { return toPlan(metres) * zoomFactor; }
    QPointF toSensor(QPointF place) const;

    // The ignore zones in use, as the tracker takes them.
    QVector<bt_ignore_zone_t> ignoreZonesOfTracker() const;
};

// Turns clockwise where y points up, as in the sensor's frame, and counter-clockwise on the plan.
QPointF rotatePoint(QPointF point, float angle);
