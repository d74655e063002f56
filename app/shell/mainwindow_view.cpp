#include "common/message.h"
#include "common/settingsstore.h"
#include "shell/mainwindow.h"

#include "acquisition/targetsource.h"
#include "dialogs/aboutdialog.h"
#include "plots/plotter.h"
#include "sensor/sensormodel.h"
#include "siteplan/swplot.h"
#include "siteplan/wizard.h"
#include "ui_mainwindow.h"

#include <QFileDialog>
#include <QLabel>
#include <QTabBar>
#include <algorithm>

void MainWindow::createStatusBarLabels()
{
    const auto addLabel = [this](const QString& text) {
        auto* label = new QLabel(text, this);
        label->setTextFormat(Qt::PlainText);
        label->setFrameStyle(QFrame::StyledPanel);
        label->setMinimumWidth(1); // a long text does not widen the window
        ui->statusBar->addPermanentWidget(label, 1);
        return label;
    };
    interfaceStateLabel = addLabel("");
    uartStateLabel = addLabel("");
    messageLabel = addLabel("");

    statusTimer.setInterval(5000);
    connect(&statusTimer, &QTimer::timeout, this, &MainWindow::slotClearStatusLabel);
}

void MainWindow::showSourceState(bool connected, const QString& state)
{
    interfaceStateLabel->setText(state);
    const int room = ui->statusBar->width() / 2; // a long text gets more than its third
    interfaceStateLabel->setMinimumWidth(std::min(interfaceStateLabel->sizeHint().width(), room));
    ui->actionConnect->setEnabled(!connected);
    ui->actionDisconnect->setEnabled(connected);
    ui->actionRecord->setEnabled(connected && model.recorded);
}

void MainWindow::showUartState(bool connected, const QString& state)
{
    uartStateLabel->setText(state);
    ui->actionConnect2->setEnabled(!connected);
    ui->actionDisconnect2->setEnabled(connected);
    ui->menuFrequency_Channel->setEnabled(connected);
    ui->actionTarget_Clustering->setEnabled(connected);
    ui->actionChange_Sensitivity->setEnabled(connected);
    ui->actionNetwork_Settings->setEnabled(connected && source->interfaceMode() == EthernetInterface);
    ui->gbSensorInfo->setEnabled(connected);
    ui->gbTargetListSettings->setEnabled(connected);
}

void MainWindow::slotWriteStatusbar(QString Status)
{
    messageLabel->setText(Status);
    statusTimer.start();
}

void MainWindow::slotClearStatusLabel()
{
    messageLabel->clear();
    statusTimer.stop();
}

void MainWindow::slotEngineeringMode()
{
    const bool on = ui->tabWidget->tabBar()->isHidden();
    if (!on) ui->tabWidget->setCurrentWidget(ui->tab);
    ui->tabWidget->tabBar()->setVisible(on);
    ui->dockWidgetEngineering->setVisible(on);
    ui->pushButtonShowTrackParm->setVisible(on);
    ui->actionLoad_Tracker_dll->setVisible(on);
}

void MainWindow::on_actionExit_triggered() { close(); }

void MainWindow::on_actionAbout_triggered()
{
    configWizard->close();
    if (!aboutDialog) aboutDialog = std::make_unique<AboutDialog>(this);
    aboutDialog->showInMiddle();
}

void MainWindow::on_pushButtonClear_clicked()
{
    plotPage->clear();
    sitePlan->clearTargetsAndTracks();
}

void MainWindow::changeCircles() { emit signalChangeCircle(ui->spinBox_Line1->value(), ui->spinBox_Line2->value()); }

void MainWindow::on_toolButtonScreenshotPath_clicked()
{
    QSettings settings = MainWindowSettings.open();
    const QString path =
        QFileDialog::getExistingDirectory(this, tr("Open Directory"), settings.value("ScreenshotPath").toString(),
                                          QFileDialog::ShowDirsOnly | QFileDialog::DontResolveSymlinks);
    if (path.isEmpty()) return;
    ui->lineEditScreenshotPath->setText(path);
    settings.setValue("ScreenshotPath", path);
    on_lineEditScreenshotPath_editingFinished();
}

void MainWindow::on_lineEditScreenshotPath_textEdited(const QString& path)
{
    MainWindowSettings.open().setValue("ScreenshotPath", path);
}

void MainWindow::on_lineEditScreenshotPath_editingFinished()
{
    if (ui->checkEnableScreenshot->isChecked()) on_checkEnableScreenshot_clicked(true);
}

void MainWindow::on_checkEnableScreenshot_clicked(bool checked)
{
    const QString path = ui->lineEditScreenshotPath->text();
    if (checked && (path.isEmpty() || !QDir(path).exists())) {
        emit signalSetEnableScreenshots(false, "");
        ui->checkEnableScreenshot->setChecked(false);
        messageBox(this, QMessageBox::Critical, "Directory does not exists!");
        return;
    }
    emit signalSetEnableScreenshots(checked, checked ? path : "");
}
