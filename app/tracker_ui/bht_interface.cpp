/*
 * Owns the tracker and keeps three parties in step: the worker that runs it, the parameter window
 * and the site plan. Ignore zones, height and angle are remembered here once the tracker has
 * accepted them, so that a restart or a return to the defaults can give them back. Values from the
 * site plan come in through the slotSet methods; values entered in the parameter window come
 * through takeOverParameters and go on to the plan. The windows are created at the first
 * successful start, and whatever needs them asks hasWindows first.
 */
#include "tracker_ui/bht_interface.h"

#include "common/hub.h"
#include "common/message.h"
#include "sensor/sensormodel.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_debugging.h"
#include "tracker_ui/bht_parameter.h"

namespace {

constexpr float CycleTime = 0.1f; // s

} // namespace

bht_interface::bht_interface(int productCode) : model(SensorModel::of(productCode)) { slotLoadLibrary(); }

// Defined here because the unique_ptr members need the complete window classes to delete them, and
// the header only declares those.
bht_interface::~bht_interface() = default;

void bht_interface::connectTracker(const Hub& window, swplot& sitePlan)
{
    if (!hasWindows()) return;
    // A direct connection runs the slot in the thread that emits, before the emit returns.
    connect(&window, &Hub::signalPlotTargetData, &execute, &bht_execute::slotCallTracker, Qt::DirectConnection);
    connect(&window, &Hub::signalResetAllTracks, &execute, &bht_execute::slotResetAllTracks, Qt::DirectConnection);
    connect(&window, &Hub::signalUseInterferenceFilterTracker, &execute, &bht_execute::slotSetInterferenceFilter);
    connect(&execute, &bht_execute::signalWriteStatusbar, &window, &Hub::slotWriteStatusbar);
    // The worker waits until its tracks are drawn, so that they never pile up.
    connect(&execute, &bht_execute::signalSendTrackData, &sitePlan, &swplot::slotPlotTrackData,
            Qt::BlockingQueuedConnection);
    connect(&execute, &bht_execute::signalSendTargetListXy, &sitePlan, &swplot::slotPlotTargetListXy);
    connect(&execute, &bht_execute::signalSendTargetList, &sitePlan, &swplot::slotPlotRefusedTargets,
            Qt::BlockingQueuedConnection);

    // Connects a signal of the plan to one of the setters below and reports a refusal in the
    // status bar. The lambda copies its captures, since it outlives this call.
    const auto take = [&](auto signal, auto set, const char* what) {
        connect(&sitePlan, signal, this, [=](const auto& value) {
            if (!(this->*set)(value)) emit execute.signalWriteStatusbar(QString("The tracker refuses ") + what);
        });
    };
    take(&swplot::signalSetIgnoreZone, &bht_interface::slotSetIgnoreZone, "the ignore zones");
    take(&swplot::signalSetInstallationHeight, &bht_interface::slotSetInstallationHeight, "this installation height");
    take(&swplot::signalSetElevationAngle, &bht_interface::slotSetInstallationAngle,
         "this elevation angle: 0 to 90° only");
    // Must follow the connections above: a signal emitted before they exist would reach nobody.
    sitePlan.sendSiteToTracker();
    // The way back, from the parameter window to the plan. A loaded value also goes into
    // settledPlan, so that plan and settledPlan agree on it; one typed by the user changes the
    // plan alone. The setters above do not emit these two signals, so a value cannot circle
    // between the two sides.
    const auto give = [&](auto signal, float sw_siteplan_t::*value) {
        connect(this, signal, &sitePlan, [&sitePlan, value](float entered, bool loaded) {
            sitePlan.plan.*value = entered;
            if (loaded) sitePlan.settledPlan.*value = entered;
            emit sitePlan.signalValuesChanged();
        });
    };
    give(&bht_interface::signalHeightEntered, &sw_siteplan_t::installationHeight);
    give(&bht_interface::signalAngleEntered, &sw_siteplan_t::elevationAngle);
}

void bht_interface::slotLoadLibrary()
{
    // After a failure at the first start there are no windows, and hasWindows stays false.
    if (tracker.use([](bht_tracker& tracker) { return tracker.init_tracker(CycleTime); }) != BHT_OK) {
        messageBox(nullptr, QMessageBox::Warning, "The tracker can´t be started: there is not enough memory.");
        return;
    }
    if (hasWindows())
        execute.slotResetAllTracks();
    else
        createTrackerWindows();
    // Needs the parameter window, which it uses without asking, so it comes after the windows have
    // been created.
    setDefaultParameter();
    slotSetIgnoreZone(ignoreZones);
}

void bht_interface::createTrackerWindows()
{
    // The tracker must have started, as this constructor reads values from it. The debugging
    // window holds on to the parameter window, so it is created second and, by the order of the
    // members, destroyed first.
    parameterWindow = std::make_unique<bht_parameter>(tracker, model);
    debuggingWindow = std::make_unique<bht_debugging>(history, model, *parameterWindow);
    const bht_parameter* const parameters = parameterWindow.get();
    connect(parameters, &bht_parameter::signalParametersSet, this, &bht_interface::takeOverParameters);
    connect(parameters, &bht_parameter::signalSetDefaultParameter, this, &bht_interface::setDefaultParameter);
    connect(parameters, &bht_parameter::signalResetAllTracks, &execute, &bht_execute::slotResetAllTracks);
    connect(&execute, &bht_execute::signalSendState, debuggingWindow.get(), &bht_debugging::updateDebugWindows);
}

void bht_interface::showDebuggingWindow()
{
    if (hasWindows()) bringUp(*debuggingWindow);
}

bool bht_interface::isSettled() const { return !hasWindows() || parameterWindow->isSettled(); }

void bht_interface::setDefaultParameter()
{
    tracker.use([this](bht_tracker& tracker) {
        // The order matters: the reset and the model's defaults come first, then the remembered
        // height and angle, which would otherwise be overwritten.
        tracker.set_parameter_ui16(BT_PARAMETER_UI16_RESET_PARAMETERS, 1);
        tracker.set_parameter_f32(BT_PARAMETER_F32_CYCLE_TIME, CycleTime);
        tracker.set_default_values(static_cast<uint32_t>(model.trackerDefaults));
        tracker.set_installation_height(installationHeight);
        return tracker.set_installation_angle(installationAngle);
    });
    parameterWindow->updateParameterWidgets();
    // settle reads the widgets, so they must show the new values by now.
    parameterWindow->settle();
}

void bht_interface::takeOverParameters(bool loaded)
{
    float height = 0, angle = 0;
    tracker.use([&](bht_tracker& tracker) {
        tracker.get_installation_height(&height);
        return tracker.get_installation_angle(&angle);
    });
    // exchange stores the new height and returns the old one, so the signal goes out on a change
    // alone: 3 becoming 4.5 is told, 3 staying 3 is not.
    if (std::exchange(installationHeight, height) != height) emit signalHeightEntered(height, loaded);
    if (std::exchange(installationAngle, angle) != angle) emit signalAngleEntered(angle, loaded);
}

// ---- What the site plan tells ----

bool bht_interface::slotSetIgnoreZone(const QVector<bt_ignore_zone_t>& zones)
{
    const bool taken = tracker.use([&](bht_tracker& tracker) {
        return tracker.set_ignore_zones(zones.data(), static_cast<uint16_t>(zones.size())) == BHT_OK;
    });
    // Refused zones are not remembered, so slotLoadLibrary gives the tracker the last accepted
    // ones.
    if (taken) ignoreZones = zones;
    execute.slotSendState(); // the windows show the zones
    return taken;
}

bool bht_interface::slotSetInstallationHeight(float height)
{
    const bool taken =
        tracker.use([=](bht_tracker& tracker) { return tracker.set_installation_height(height) == BHT_OK; });
    if (taken) installationHeight = height;
    // Done after a refusal too. The plan may call this when the tracker never started, hence the
    // question.
    if (hasWindows()) parameterWindow->updateParameterWidgets();
    return taken;
}

bool bht_interface::slotSetInstallationAngle(float angle)
{
    const bool taken =
        tracker.use([=](bht_tracker& tracker) { return tracker.set_installation_angle(angle) == BHT_OK; });
    if (taken) installationAngle = angle;
    if (hasWindows()) parameterWindow->updateParameterWidgets();
    return taken;
}
