#include "tracker_ui/bht_interface.h"

#include "common/hub.h"
#include "sensor/sensormodel.h"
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
        return tracker.set_default_values(SensorModel::of(productCode).trackerDefaults);
    });
}
