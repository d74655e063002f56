/*
 * Ties buttons to windows and keeps the tracker's windows up to date. A new state goes into the
 * shared view first, and then the windows refresh from it; a track marked in one of them refreshes
 * them all.
 */
#include "tracker_ui/bht_debugging.h"

#include "common/windowplace.h"
#include "tracker_ui/bht_historyplot.h"
#include "tracker_ui/bht_infotargetlist.h"
#include "tracker_ui/bht_infotracklist.h"
#include "tracker_ui/bht_plot.h"
#include "ui_bht_debugging.h"

bht_debugging::bht_debugging(const TrackHistory& history, const SensorModel& model, QWidget& parameterWindow)
    : view(history), ui(std::make_unique<Ui::bht_debugging>())
{
    ui->setupUi(this);
    const auto opens = [this](QCommandLinkButton* button, QWidget* window) {
        // The window is the connection's context, so Qt drops the connection when the window is
        // destroyed.
        connect(button, &QCommandLinkButton::clicked, window, [window] { bringUp(*window); });
    };
    const auto add = [&](QCommandLinkButton* button, std::unique_ptr<TrackerWindow> window) {
        opens(button, window.get());
        connect(window.get(), &TrackerWindow::signalSetMarkedTrack, this, &bht_debugging::refresh);
        windows.push_back(std::move(window));
    };
    add(ui->commandLinkButton_XYPlot, std::make_unique<bht_plot>(view, model));
    add(ui->commandLinkButton_TargetListXY, std::make_unique<bht_infoTargetList>(view));
    add(ui->commandLinkButton_TrackList, std::make_unique<bht_infoTrackList>(view));
    add(ui->commandLinkButton_TrackHistory, std::make_unique<bht_historyPlot>(view));
    opens(ui->commandLinkButton_Parameter, &parameterWindow);
}

// Members go in reverse order: the windows before the view that they refer to.
bht_debugging::~bht_debugging() = default;

void bht_debugging::updateDebugWindows(TrackerStatePtr state)
{
    view.follow(std::move(state));
    refresh();
}

void bht_debugging::refresh()
{
    for (const auto& window : windows)
        window->refreshIfSeen();
}

void bringUp(QWidget& window)
{
    // Without a native handle the window has not been shown yet, so the scaling happens once: at
    // 144 dpi, 600 x 400 becomes 900 x 600.
    if (!window.windowHandle()) {
        // Its size is the form's, for texts at 96 dpi. Later the user's stays.
        window.resize(window.size() * (window.logicalDpiX() / 96.0));
        shrinkToScreen(window);
    }
    // Only this flag is cleared, so a maximized window comes back maximized.
    window.setWindowState(window.windowState() & ~Qt::WindowMinimized);
    window.show();
    window.raise();
    window.activateWindow();
}
