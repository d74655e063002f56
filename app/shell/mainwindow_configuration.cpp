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
#include <optional>

namespace {

// None when the file can't be read, as the user is told then. What it leaves out stays as it is before.
std::optional<sw_siteplan_t> readPlan(QWidget* window, const QString& path, sw_siteplan_t before)
{
    QFile file(path);
    QString problem;
    if (file.open(QIODevice::ReadOnly)) problem = readConfiguration(file.readAll(), before);
    if (file.error() != QFile::NoError) problem = file.errorString();
    if (problem.isEmpty()) return before;
    messageBox(window, QMessageBox::Warning, QString("Can´t load %1: %2").arg(QDir::toNativeSeparators(path), problem));
    return {};
}

} // namespace

void MainWindow::on_actionConfiguration_triggered() { configWizard->restart(); }

void MainWindow::on_actionSave_Kavalo_Configuration_to_File_triggered() { saveConfiguration(); }

bool MainWindow::saveConfiguration()
{
    configWizard->close();
    const QString path = chooseFileToSave(this, tr("Save Kavalo Configuration to file"), {}, "kaf", {"KASavePath"},
                                          tr("Configurationfile(*.kaf)"));
    if (path.isEmpty()) return false;
    const QString problem = replaceFile(path, writeConfiguration(sitePlan->plan));
    if (problem.isEmpty())
        sitePlan->settledPlan = sitePlan->plan;
    else
        messageBox(this, QMessageBox::Warning, problem);
    return problem.isEmpty();
}

bool MainWindow::maySitePlanGo()
{
    return sitePlan->isSettled() || mayGo("Do you want to save the site plan?", [this] { return saveConfiguration(); });
}

void MainWindow::on_actionLoad_Kavalo_Configuration_from_File_triggered()
{
    configWizard->close();
    const QString path =
        chooseFileToOpen(this, tr("Read project from file"), tr("Configurationfile(*.kaf)"), {"KALoadPath"});
    if (path.isEmpty()) return;
    auto plan = readPlan(this, path, sitePlan->plan);
    if (plan && !sitePlan->isSettled()) { // he may save it into this very file
        if (!maySitePlanGo()) return;
        plan = readPlan(this, path, sitePlan->plan);
    }
    if (!plan) return;
    showViewSettings(*plan);
    sitePlan->setPlan(*plan); // after the controls, which round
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
