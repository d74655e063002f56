#include "tracker_ui/bht_interface.h"

#include "common/hub.h"
#include "siteplan/swplot.h"

bht_interface::bht_interface(int productCode) : productCode(productCode) { slotLoadLibrary(); }

void bht_interface::connectTo(const Hub& window, const swplot& sitePlan)
{
    QObject::connect(&window, &Hub::signalPlotTargetData, &execute, &bht_execute::slotCallTracker,
                     Qt::DirectConnection);
    QObject::connect(&window, &Hub::signalResetAllTracks, &execute, &bht_execute::slotResetAllTracks);
    QObject::connect(&window, &Hub::signalUseInterferenceFilterTracker, &execute,
                     &bht_execute::slotSetInterferenceFilter);
    QObject::connect(&execute, &bht_execute::signalWriteStatusbar, &window, &Hub::slotWriteStatusbar);
    // The worker waits until its tracks are drawn, so that they never pile up.
    QObject::connect(&execute, &bht_execute::signalSendTrackData, &sitePlan, &swplot::slotPlotTrackData,
                     Qt::BlockingQueuedConnection);
    QObject::connect(&execute, &bht_execute::signalSendTargetListXy, &sitePlan, &swplot::slotPlotTargetListXy);
}

void bht_interface::slotLoadLibrary()
{
    constexpr float CycleTime = 0.1f; // s
    tracker.use([this](bht_tracker& tracker) {
        tracker.init_tracker(CycleTime);
        tracker.set_default_values(productCode);
        tracker.set_ignore_zones(ignoreZones.data(), static_cast<uint16_t>(ignoreZones.size()));
        tracker.set_installation_height(installationHeight);
        return tracker.set_installation_angle(installationAngle);
    });
}

bool bht_interface::slotSetIgnoreZone(const QVector<bt_ignore_zone_t>& zones)
{
    const bool taken = tracker.use([&](bht_tracker& tracker) {
        return tracker.set_ignore_zones(zones.data(), static_cast<uint16_t>(zones.size())) == BHT_OK;
    });
    if (taken) ignoreZones = zones;
    return taken;
}

bool bht_interface::slotSetInstallationHeight(float height)
{
    const bool taken =
        tracker.use([=](bht_tracker& tracker) { return tracker.set_installation_height(height) == BHT_OK; });
    if (taken) installationHeight = height;
    return taken;
}

bool bht_interface::slotSetInstallationAngle(float angle)
{
    const bool taken =
        tracker.use([=](bht_tracker& tracker) { return tracker.set_installation_angle(angle) == BHT_OK; });
    if (taken) installationAngle = angle;
    return taken;
}
