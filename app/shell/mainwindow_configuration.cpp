#include "common/message.h"
#include "shell/mainwindow.h"

#include "common/choosefile.h"
#include "common/replacefile.h"
#include "siteplan/configurationfile.h"
#include "siteplan/swplot.h"
#include "siteplan/wizard.h"
#include "ui_mainwindow.h"

#include <QDir>
#include <QFile>

void MainWindow::on_actionConfiguration_triggered() { configWizard->restart(); }

void MainWindow::on_actionSave_Kavalo_Configuration_to_File_triggered()
{
    configWizard->close();
    const QString path = chooseFileToSave(this, tr("Save Kavalo Configuration to file"), {}, "kaf", {"KASavePath"},
                                          tr("Configurationfile(*.kaf)"));
    if (path.isEmpty()) return;
    const QString problem = replaceFile(path, writeConfiguration(sitePlan->plan));
    if (!problem.isEmpty()) messageBox(this, QMessageBox::Warning, problem);
}

void MainWindow::on_actionLoad_Kavalo_Configuration_from_File_triggered()
{
    configWizard->close();
    const QString path =
        chooseFileToOpen(this, tr("Read project from file"), tr("Configurationfile(*.kaf)"), {"KALoadPath"});
    if (path.isEmpty()) return;
    QFile file(path);
    sw_siteplan_t plan = sitePlan->plan;
    QString problem;
    if (file.open(QIODevice::ReadOnly)) problem = readConfiguration(file.readAll(), plan);
    if (file.error() != QFile::NoError) problem = file.errorString();
    if (!problem.isEmpty()) {
        messageBox(this, QMessageBox::Warning,
                   QString("Can´t load %1: %2").arg(QDir::toNativeSeparators(path), problem));
        return;
    }
    showViewSettings(plan);
    sitePlan->setPlan(plan); // after the controls, which round
}

void MainWindow::showViewSettings(const sw_siteplan_t& plan)
{
    const std::pair<QCheckBox*, bool> boxes[] = {
        {ui->checkBoxHoldPlot, plan.holdTracks}, {ui->checkHideStatic, plan.hideStatic},
        {ui->checkHideMoving, plan.hideMoving},  {ui->checkHideTargets, plan.hideTargets},
        {ui->checkHideTracks, plan.hideTracks},  {ui->checkHideClass, plan.hideClass}};
    for (const auto& [box, checked] : boxes)
        box->setChecked(checked);
    emit signalHoldPlot(plan.holdTracks);
    emit signalHideStaticDetections(plan.hideStatic);

    const std::pair<QDoubleSpinBox*, double> fields[] = {{ui->doubleSpinPointSize, plan.pointSizeFactor},
                                                         {ui->doubleSpinTrackSize, plan.trackSizeFactor},
                                                         {ui->doubleSpinDistanceY_Min, plan.distanceYMin},
                                                         {ui->doubleSpinDistanceY_Max, plan.distanceYMax},
                                                         {ui->doubleSpinDistanceX_Min, plan.distanceXMin},
                                                         {ui->doubleSpinDistanceX_Max, plan.distanceXMax},
                                                         {ui->doubleSpinDefineStatic_Min, plan.staticMin},
                                                         {ui->doubleSpinDefineStatic_Max, plan.staticMax},
                                                         {ui->doubleSpinRCS_Min, plan.rcsMin},
                                                         {ui->doubleSpinRCS_Max, plan.rcsMax}};
    for (const auto& [field, value] : fields)
        field->setValue(value);
    ui->spinBox_Line1->setValue(int(plan.circleLine1));
    ui->spinBox_Line2->setValue(int(plan.circleLine2));
}
