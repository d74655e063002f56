/*
 * Ties the player to its window and to the hub by connections alone. The buttons' signals go to
 * the player's slots, its answers go back to the window, and its targets and track resets are
 * passed on as the hub's own signals. Both members are made in the same thread, so a slot has
 * finished when the emit returns, and playbackControl relies on this when it loads a file.
 */
#include "recording/playback.h"

#include "common/hub.h"

#include <QWindow>

Playback::Playback(Hub& window)
{
    connect(&control, &playbackControl::signalChangeCycleTime, &player, &playbackThread::slotChangeCycleTime);
    connect(&control, &playbackControl::signalSetFrameNr, &player, &playbackThread::slotSetFrameNr);
    connect(&control, &playbackControl::signalPlaybackStart, &player, &playbackThread::slotPlaybackStart);
    connect(&control, &playbackControl::signalPlaybackPause, &player, &playbackThread::slotPlaybackPause);
    connect(&control, &playbackControl::signalNextFrame, &player, &playbackThread::slotNextFrame);
    connect(&control, &playbackControl::signalPreviousFrame, &player, &playbackThread::slotPreviousFrame);
    connect(&control, &playbackControl::signalRewind, &player, &playbackThread::slotRewind);
    connect(&control, &playbackControl::signalSetAutoRewind, &player, &playbackThread::slotSetAutoRewind);
    connect(&control, &playbackControl::signalChooseFile, &player, &playbackThread::slotChooseFile);
    connect(&control, &playbackControl::signalLoadFile, &player, &playbackThread::slotLoadFile);
    connect(&control, &playbackControl::signalPlaybackClose, this, &Playback::signalPlaybackClose);
    connect(&player, &playbackThread::signalFileLoaded, &control, &playbackControl::slotFileValid);
    connect(&player, &playbackThread::signalSetFileInfo, &control, &playbackControl::slotSetFileInfo);
    connect(&player, &playbackThread::signalCurrentFrame, &control, &playbackControl::slotSetCurrentFrame);
    connect(&player, &playbackThread::signalSetCycleTime, &control, &playbackControl::slotSetCycleTime);
    connect(&player, &playbackThread::signalNothingToShow, &control, &playbackControl::slotNothingToShow);
    connect(&player, &playbackThread::signalPlotTargetData, &window, &Hub::signalPlotTargetData);
    connect(&player, &playbackThread::signalResetAllTracks, &window, &Hub::signalResetAllTracks);

    control.setWindowFlag(Qt::Dialog);
    // Asking for the id creates the native window; before that windowHandle() would be null.
    control.winId();
    // The transient parent keeps the dialog in front of the main window. It is set before show, so
    // that the dialog first appears there.
    control.windowHandle()->setTransientParent(window.windowHandle());
    control.show();
}
