#include "shell/mainwindow.h"

#include "sensor/sensormodel.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_interface.h"
#include "ui_mainwindow.h"

void MainWindow::createTracker()
{
    if (!model.tracking) return;
    trackerInterface = std::make_unique<bht_interface>(model.productCode);
    const bht_execute* const worker = &trackerInterface->worker();
    // The worker waits until its tracks are drawn, so that they never pile up.
    connect(worker, &bht_execute::signalSendTrackData, sitePlan.get(), &swplot::slotPlotTrackData,
            Qt::BlockingQueuedConnection);
    connect(worker, &bht_execute::signalSendTargetListXy, sitePlan.get(), &swplot::slotPlotTargetListXy);
    connect(worker, &bht_execute::signalWriteStatusbar, this, &MainWindow::slotWriteStatusbar);
    connect(this, &MainWindow::signalUseInterferenceFilterTracker, worker, &bht_execute::slotSetInterferenceFilter);
}

void MainWindow::on_actionLoad_Tracker_dll_triggered()
{
    trackerInterface->slotLoadLibrary();
    emit signalUseInterferenceFilterTracker(ui->checkHideTargetsXY->isChecked());
    slotWriteStatusbar("Tracker started afresh");
}
