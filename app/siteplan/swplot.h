// The site plan: the sensor on a picture of its site, with its beam, range circles, targets, tracks and zones.
//
// swplot paints sw_siteplan_t in layers. Whoever writes into `plan` draws the layers that the change concerns and then
// calls updateView(). The slots do so themselves.
//
//     swplot.cpp         layers, targets, tracks, alarms and display options
//     swplot_mouse.cpp   what the mouse does in each edit mode
#pragma once

#include "bt_handle.h"
#include "sensor/targetlist.h"
#include "siteplan/layers.h"
#include "siteplan/siteplan.h"
#include <QElapsedTimer>
#include <QList>
#include <QPointer>
#include <QTimer>
#include <QWidget>
#include <array>
#include <functional>
#include <memory>
#include <vector>

class Hub;
class QMessageBox;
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
    // As it was last saved, loaded or thrown away. What is not drawn by the user, such as a move of the whole plan,
    // happens to both.
    sw_siteplan_t settledPlan = plan;
    bool isSettled() const { return plan.isSameSite(settledPlan); }

    void drawBackgroundLayer(bool rebuild); // rebuild: the image or its rotation has changed
    void drawIgnoreZoneLayer();
    void drawAlarmZoneLayer();
    void drawSensorLayer();
    void drawTrackLayer();  // the tracks of the last list
    void drawTargetLayer(); // the targets of the last list, or all that are held
    void drawReferenceLayer();
    void redraw();      // all layers, and the view; of held tracks and targets, only the latest stay
    void redrawZones(); // their layers, and the view

    // Puts the layers together and shows them.
    void updateView();

    void clearTargetsAndTracks();

    // Shows a plan that was read from a file, and tells the tracker and the wizard of it.
    void setPlan(const sw_siteplan_t& loaded);

    // Zones. kind: EditAlarmZones or EditIgnoreZones
    void addZone(edit_mode_t kind); // unless all slots are in use
    void removeZone(edit_mode_t kind, int zone);
    void removeZoneCorner(edit_mode_t kind, int zone, int corner);
    void chooseZoneCorner(int zone, int corner); // marks it; -1: none

signals:
    void signalPlanLoaded();
    void signalValuesChanged(); // by the mouse or the tracker window
    void signalZoneChanged(edit_mode_t kind, int zone);

    // What the tracker has to know of the site.
    void signalSetIgnoreZone(QVector<bt_ignore_zone_t> zones);
    void signalSetInstallationHeight(float height);
    void signalSetElevationAngle(float angle);

    void signalWriteStatusbar(QString Status);
    void signalNewTrackColor(QColor color, uint32_t trackId);
    void signalRemoveTrackColor(uint32_t trackId);
    void signalSetReadyForNextFrameFlag(bool state); // a track list has been drawn

public slots:
    // An empty path shows the image that plan.backgroundImage holds.
    void slotSetBackgroundImage(QString Path);
    void slotSetEditMode(edit_mode_t Mode);

    void slotSendIgnoreZonesToTracker();
    void slotSendInstallationHeightToTracker();
    void slotSendElevationAngleToTracker();
    void sendSiteToTracker(); // all three

    // Data. The view shows either the sensor's targets or the tracker's: plan.hideTargetsXY.
    void slotPlotTrackData(QList<bt_ext_track_list_t> TrackList);
    void slotPlotTargetListXy(QList<bt_target_list_xy_t> Targetdata);
    void slotPlotTargetData(QList<targetList_vx> Targetdata);
    // A list that the tracker did not take. Its tracks come back, trails and all, with the next one that it takes.
    void slotPlotRefusedTargets(QList<targetList_vx> Targetdata);

    // Display options that show at once
    void slotHideSensorBeam(bool enable);
    void slotChangeCircle(int Line1, int Line2);
    void slotHideTargets(bool enable);
    void slotHideTargetsXY(bool enable); // connected to nothing: the model decides
    void slotHideTracks(bool enable);
    void slotHideClass(bool enable);
    void slotHideClassOther(bool enable);
    void slotChangePointSize(double size);
    void slotHoldTracks(bool enable); // what was held goes at once

    // Display options that show with the next list
    void slotChangeTrackSize(double size);
    void slotHideStaticTargets(bool enable);
    void slotHideMovingTargets(bool enable);
    void slotDistanceYMin(double min);
    void slotDistanceYMax(double max);
    void slotDistanceXMin(double min);
    void slotDistanceXMax(double max);
    void slotDefineStaticMin(double min);
    void slotDefineStaticMax(double max);

    // Saves a picture of the screen when a track enters an alarm zone, every ten seconds at most.
    void slotSetEnableScreenshots(bool enable, QString path);

    // Held targets and tracks for a closer look
    void slotAnalyseTracks(bool enable);
    void slotClearAnalysedTracks();
    void slotFpsCounter(); // how often the view was composed since the last call, to the log

    // Kept for the configuration file
    void slotAdjustTrackToLane(bool enable);
    void slotRCSMin(double min);
    void slotRCSMax(double max);

protected:
    bool eventFilter(QObject* watched, QEvent* event) override;

private slots:
    void on_pushButton_Simulation_clicked();
    void slotTrackSimulationTimeOut();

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

    // Moves what the mouse holds. Both in plan pixels.
    using Drag = std::function<void(QPointF place, QPointF step)>;

    bool mouseEvent(QEvent* event);
    Drag grab(QPointF place);
    Drag grabZone(QPointF place);
    void pan(QPointF step);
    void turnWheel(int angle);
    void insertZoneCorner(QPointF place);
    void tellZoneChanged(edit_mode_t kind, int zone);
    QRectF placeForZone();
    bool isZoneIn(const QRectF& place);

    void placeSensor(QSize view);
    void bringSensorIntoView();
    void clearLayer(Layer layer);
    void clearLayerUnlessHeld(Layer layer);
    void addSensorTargets(const QList<targetList_vx>& list);
    void addTargets(const std::vector<storedTarget>& targets);
    void paintTargetLayer(const std::vector<storedTarget>& targets);
    void updateTrackHistory(const QList<bt_ext_track_list_t>& tracks);
    void showTracks();
    void paintTrackLayer();
    bool isDrawn(const trackHistoryEntry& track) const;
    void updateAlarmStates();
    void saveScreenshot();

    std::unique_ptr<Ui::swplot> ui;
    ClassIcons classIcons;
    std::array<QPixmap, LayerCount> layers;
    qreal pixelRatio = 1; // pixels of the layers, and of the screen, for each view pixel
    QPixmap ground;       // the layers below the tracks, until one of them changes
    QPixmap backgroundRotated;
    std::vector<storedTarget> targetStore;
    size_t latestTargets = 0; // of the last list, at its end
    std::vector<trackHistoryEntry> trackHistory;
    bool tracked = true; // the last list; else nobody knows where the tracks are now

    Drag drag;            // while the left button is held
    bool dragged = false; // it has moved something
    QPointF pressPos;     // of the last event that it had a part in, in view pixels
    int wheelAngle = 0;   // not yet enough for a step

    bool screenshotsEnabled = false;
    QString screenshotPath;
    QElapsedTimer screenshotClock;         // since the last one
    QPointer<QMessageBox> missingPictures; // the message, until the user has seen it
    bool missingPicturesTold = false;      // since one was saved or the setting was changed

    QTimer simulationTimer;
    QList<bt_ext_track_list_t> simulatedTracks;
    int simulationIdCounter = 0;
    int frameCounter = 0;

    // Until a user or a file places it, the sensor stands at the lower edge of the view, however large that is.
    bool sensorFollowsView = true;
    SitePoint followedPos;
    float followedZoom = 1;
};
