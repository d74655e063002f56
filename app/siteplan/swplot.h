// The site plan: the sensor on a picture of its site, with its beam, range circles, targets, tracks and zones.
//
// swplot paints sw_siteplan_t in layers. Whoever writes into `plan` draws the layers that the change concerns and then
// calls updateView(). The slots do so themselves.
#pragma once

#include "bt_handle.h"
#include "sensor/targetlist.h"
#include "siteplan/layers.h"
#include "siteplan/siteplan.h"
#include <QList>
#include <QWidget>
#include <array>
#include <memory>
#include <vector>

class Hub;
namespace Ui {
class swplot;
}

class swplot : public QWidget
{
    Q_OBJECT

public:
    swplot(QWidget* parent, int productCode);
    ~swplot() override;

    void connectTo(const Hub& window); // its targets and view settings

    sw_siteplan_t plan;

    void drawBackgroundLayer(bool rebuild); // rebuild: the image or its rotation has changed
    void drawIgnoreZoneLayer();
    void drawAlarmZoneLayer();
    void drawSensorLayer();
    void drawTrackLayer();  // the tracks of the last list
    void drawTargetLayer(); // the targets of the last list, or all that are held
    void drawReferenceLayer();
    void redraw(); // all layers, and the view

    // Puts the layers together and shows them.
    void updateView();

    void clearTargetsAndTracks();

signals:
    void signalNewTrackColor(QColor color, uint32_t trackId);
    void signalRemoveTrackColor(uint32_t trackId);
    void signalSetReadyForNextFrameFlag(bool state); // a track list has been drawn

public slots:
    // An empty path shows the image that plan.backgroundImage holds.
    void slotSetBackgroundImage(QString Path);
    void slotSetEditMode(edit_mode_t Mode);

    // Data. The view shows either the sensor's targets or the tracker's: plan.hideTargetsXY.
    void slotPlotTrackData(QList<bt_ext_track_list_t> TrackList);
    void slotPlotTargetListXy(QList<bt_target_list_xy_t> Targetdata);
    void slotPlotTargetData(QList<targetList_vx> Targetdata);

    // Display options that show at once
    void slotHideSensorBeam(bool enable);
    void slotChangeCircle(int Line1, int Line2);
    void slotHideTargets(bool enable);
    void slotHideTargetsXY(bool enable);
    void slotHideTracks(bool enable);
    void slotHideClass(bool enable);
    void slotHideClassOther(bool enable);
    void slotChangePointSize(double size);

    // Display options that show with the next list
    void slotChangeTrackSize(double size);
    void slotHoldTracks(bool enable);
    void slotHideStaticTargets(bool enable);
    void slotHideMovingTargets(bool enable);
    void slotDistanceYMin(double min);
    void slotDistanceYMax(double max);
    void slotDistanceXMin(double min);
    void slotDistanceXMax(double max);
    void slotDefineStaticMin(double min);
    void slotDefineStaticMax(double max);

    // Kept for the configuration file
    void slotAdjustTrackToLane(bool enable);
    void slotRCSMin(double min);
    void slotRCSMax(double max);

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private:
    // In the order in which they lie on each other.
    enum Layer
    {
        Background,
        IgnoreZones,
        AlarmZones,
        Sensor,
        Tracks,
        Targets,
        Reference,
        LayerCount
    };

    void placeSensor(QSize view);
    void clearLayer(Layer layer);
    void clearLayerUnlessHeld(Layer layer);
    void addTargets(const std::vector<storedTarget>& targets);
    void paintTargetLayer(const std::vector<storedTarget>& targets);
    void updateTrackHistory(const QList<bt_ext_track_list_t>& tracks);
    void paintTrackLayer();

    std::unique_ptr<Ui::swplot> ui;
    ClassIcons classIcons;
    std::array<QPixmap, LayerCount> layers;
    QPixmap composite;
    QPixmap backgroundRotated;
    std::vector<storedTarget> targetStore;
    std::vector<trackHistoryEntry> trackHistory;

    // Until a user or a file places it, the sensor stands at the lower edge of the view, however large that is.
    bool sensorFollowsView = true;
    SitePoint followedPos;
    float followedZoom = 1;
};
