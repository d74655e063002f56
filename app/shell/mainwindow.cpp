/*
 * Builds the main window, fits it to one sensor model and passes the user's actions on to the
 * objects that do the work. Live targets come from the target source, recorded ones from a
 * playback, and connecting ends the playback just as a playback ends the connections. Closing the
 * window and logging out both go through mayEnd(), which asks about unsaved work before it ends a
 * recording. Later objects hold references to earlier ones, so the order in which they are made
 * and destroyed matters.
 */
#include "shell/mainwindow.h"

#include "acquisition/targetsource.h"
#include "cameras/mycamera.h"
#include "cameras/qvideodecoder.h"
#include "common/message.h"
#include "common/settingsstore.h"
#include "common/version.h"
#include "dialogs/aboutdialog.h"
#include "dialogs/firmwareupdate.h"
#include "dialogs/sensitivitydialog.h"
#include "hwparam/hardwareparameterdialog.h"
#include "plots/plotter.h"
#include "recording/playback.h"
#include "sensor/sensormodel.h"
#include "shell/recordingsession.h"
#include "shell/sensorcommands.h"
#include "shell/uartconnection.h"
#include "siteplan/swplot.h"
#include "siteplan/wizard.h"
#include "tracker_ui/bht_interface.h"
#include "tracker_ui/bht_parameter.h"
#include "ui_mainwindow.h"

#ifndef Q_OS_WIN
#include "shell/gnomesession.h"
#endif

#include <QApplication>
#include <QCloseEvent>
#include <QLabel>
#include <QScopedValueRollback>
#include <QSessionManager>
#include <QShortcut>
#include <QTabBar>

namespace {

// The variable may be a list, such as ubuntu:GNOME, so it is searched and not compared.
bool isOnGnome() { return qgetenv("XDG_CURRENT_DESKTOP").contains("GNOME"); }

} // namespace

MainWindow::MainWindow(QWidget* parent, int productCode)
    : Hub(parent), model(SensorModel::of(productCode)), ui(std::make_unique<Ui::MainWindow>())
{
    // Lets the lists travel in queued signals, as between the threads of a reader and the window.
    qRegisterMetaType<QList<targetList_vx>>();
    ui->setupUi(this);
    finishForm();
    createStatusBarLabels();
    createWindows();
    // Needs the tracker interface, so it comes after createWindows().
    adaptToModel();
    // The desktop may ask all programs before it asks its user, who may stay. Qt would close the windows.
    QGuiApplication::setFallbackSessionManagementEnabled(false);
    connect(qApp, &QGuiApplication::commitDataRequest, this, [this](QSessionManager& logout) {
        // The desktop allows no questions now, so the logout goes on without any.
        if (!logout.allowsInteraction()) return;
        // GNOME does not wait for an answer. Its user gives it first, and then logs out again.
        const bool asksLater = isOnGnome() && hasUnsavedWork();
        // The timer fires after this handler has returned, and close() then asks through
        // closeEvent(). Meanwhile the logout is cancelled, and mayEnd() is not called here, which
        // would ask at once.
        if (asksLater) QTimer::singleShot(0, this, &MainWindow::close);
        if (asksLater || !mayEnd()) logout.cancel();
    });
#ifndef Q_OS_WIN
    if (isOnGnome())
        gnomeSession = std::make_unique<GnomeSession>(this, [this] { return isBusy() || hasUnsavedWork(); });
#endif
    setMinimumHeight(400); // an ordinary monitor at 200 % has less than the docks ask for
    showMaximized();
}

void MainWindow::createWindows()
{
    // Comes first, since the UART connection, the commands, the source and the recording all take
    // it or its link.
    hwParameterDialog = std::make_unique<HardwareParameterDialog>();

    plotPage = std::make_unique<plotter>(nullptr, model.productCode);
    plotPage->connectTo(*this);
    // The layout makes the page a child of the form's widget, while the unique_ptr still owns it.
    // It has to be deleted through the pointer before the window deletes its children.
    ui->plotWidget->layout()->addWidget(plotPage.get());

    sitePlan = std::make_unique<swplot>(nullptr, model.productCode);
    sitePlan->connectTo(*this);
    ui->plotWidget2->layout()->addWidget(sitePlan.get());
    configWizard = std::make_unique<wizard>(this, sitePlan.get());

    // For models without tracking the pointer stays null, so users of trackerInterface check it or
    // rely on disabled buttons.
    if (model.tracking) {
        trackerInterface = std::make_unique<bht_interface>(model.productCode);
        trackerInterface->connectTracker(*this, *sitePlan);
    }

    cameraPanel = std::make_unique<myCamera>();
    ui->gridLayout_9->addWidget(cameraPanel.get());

    uart = std::make_unique<UartConnection>(this, *ui, *hwParameterDialog, model);
    connect(uart.get(), &UartConnection::signalConnected, this, &MainWindow::showUartState);
    connect(hwParameterDialog.get(), &HardwareParameterDialog::signalConnectedCOM, this, [this] {
        if (uart->follow()) showSettings();
    });
    sensorCommands = std::make_unique<SensorCommands>(this, *ui, *hwParameterDialog, model);
    // The source gets a question instead of the connection. It reaches through this window to
    // uart, so the source has to go before uart does.
    const auto isUartOpen = [this] { return uart->isOpen(); };
    source = std::make_unique<TargetSource>(*this, hwParameterDialog->sensorLink(), isUartOpen, model);
    connect(source.get(), &TargetSource::signalConnected, this, &MainWindow::showSourceState);
    connect(hwParameterDialog.get(), &HardwareParameterDialog::signalSettingWritten, source.get(),
            &TargetSource::slotSettingWritten);
    recording = std::make_unique<RecordingSession>(this, *ui->actionRecord, *source, *uart, *hwParameterDialog,
                                                   *cameraPanel, model);
}

// Whatever still talks goes before those it talks to.
MainWindow::~MainWindow()
{
    // Everything that the recording refers to still exists here.
    recording->end(); // the user may still choose its name
    // Its callback calls isBusy(), which uses recording, so it must go before the recording does.
    gnomeSession.reset();
    recording.reset();
    source.reset();
    sensorCommands.reset();
    uart.reset();

    playback.reset();

    videoDecoder.reset();
    cameraPanel.reset();

    aboutDialog.reset();
    firmwareUpdate.reset();

    trackerInterface.reset();

    configWizard.reset();
    sitePlan.reset();

    plotPage.reset();

    hwParameterDialog.reset();
}

// What the form's file cannot say.
void MainWindow::finishForm()
{
    setWindowTitle(QString("Kavalo v.") + KavaloVersion);
    // The empty widget takes all spare width and so pushes the logo to the end of the tool bar.
    auto* gap = new QWidget(this);
    gap->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Preferred);
    ui->toolBar->addWidget(gap);
    auto* logo = new QLabel(this);
    logo->setPixmap(QIcon(":/icons/Logo Zerv cmyk.png").pixmap(73, 30));
    ui->toolBar->addWidget(logo);

    ui->tabWidget->tabBar()->hide();
    ui->dockWidgetEngineering->hide();
    ui->pushButtonShowTrackParm->hide();
    ui->actionLoad_Tracker_dll->setVisible(false);
    auto* engineeringShortcut = new QShortcut(QKeySequence("Ctrl+Shift+E"), this);
    connect(engineeringShortcut, &QShortcut::activated, this, &MainWindow::slotEngineeringMode);

    ui->actionset_PLL_frequency_24_069_GHz->setVisible(false);
    ui->actionset_PLL_frequency_24_1545_GHz->setVisible(false);
    ui->actionset_PLL_frequency_24_240_GHz->setVisible(false);
    ui->gbSensorSettings->hide();
    ui->lineEditScreenshotPath->setText(MainWindowSettings.open().value("ScreenshotPath").toString());
}

// In a window that is low for its texts, the legend moves closer together, and the docks that scroll leave the camera
// its room.
void MainWindow::resizeEvent(QResizeEvent* event)
{
    // Taken from the event's new size, and decided anew at each resize, so that every setting
    // below also has its value for the way back.
    const bool isLow = event->size().height() < 560;
    ui->gridLayoutLegend->setVerticalSpacing(isLow ? 1 : 6);
    for (QLabel* heading : {ui->labelApproaching, ui->labelReceding}) {
        heading->setWordWrap(!isLow);
        // The bool is a width in pixels: 1 replaces the label's own minimum, and 0 puts that back
        // in force.
        heading->setMinimumWidth(isLow); // in one line it does not widen the window
    }
    for (QWidget* scroll : {ui->dockInformationScroll, ui->dockViewScroll, ui->dockWidgetTriggerScroll})
        scroll->setMinimumHeight(isLow ? 48 : 0);
}

void MainWindow::adaptToModel()
{
    ui->dockInformation->setWindowTitle(QString("Zerv-%1").arg(model.productCode));
    // The 3422 has both links, so the action is just Connect; the 3548 has no SPI and gets Connect
    // ETHERNET. SPI is named for a model that has it alone.
    const QString link = model.spi && model.ethernet ? "" : model.spi ? " SPI" : " ETHERNET";
    ui->actionConnect->setText("Connect" + link);
    ui->actionDisconnect->setText("Disconnect" + link);
    ui->actionConnect->setToolTip(QString("Connect to a Zerv-%1 System").arg(model.productCode));
    showSourceState(false, model.spi ? "SPI: Disconnected" : "ETHERNET: Disconnected");
    showUartState(false, "UART: Disconnected");

    ui->actionNetwork_Settings->setVisible(model.ethernet);
    ui->actionChange_Sensitivity->setVisible(model.sensitivity != SensorModel::NoMargins);
    ui->gbTargetListSettings->setVisible(model.spi);
    ui->fTargetListInterface->setVisible(model.spi && model.ethernet);

    ui->dockWidgetTrigger->setVisible(model.tracking);
    // Stays false for a model without a tracker, which keeps the button below from calling a null
    // interface.
    const bool tracks = trackerInterface && trackerInterface->hasWindows();
    ui->actionLoad_Tracker_dll->setEnabled(tracks);
    ui->pushButtonShowTrackParm->setEnabled(tracks);
    ui->checkHideTargetsXY->setEnabled(model.tracking);
    ui->checkHideTracks->setVisible(model.tracking);
    ui->checkHideClass->setVisible(model.tracking);
    ui->labelTracksize->setVisible(model.tracking);
    ui->doubleSpinTrackSize->setVisible(model.tracking);

    ui->doubleSpinPointSize->setValue(0.2);
    ui->spinBox_Line1->setValue(model.circle1);
    ui->spinBox_Line2->setValue(model.circle2);
    // The range to both sides is symmetric, and the one ahead starts at the sensor: for the 3436 x
    // goes from -150 to 150 and y from 0 to 225.
    ui->doubleSpinDistanceX_Min->setValue(-model.distanceX);
    ui->doubleSpinDistanceX_Max->setValue(model.distanceX);
    ui->doubleSpinDistanceY_Min->setValue(0);
    ui->doubleSpinDistanceY_Max->setValue(model.distanceY);
}

void MainWindow::closeEvent(QCloseEvent* event)
{
    event->setAccepted(mayEnd());
    // The hardware parameter dialog has no parent, so Qt would not end the program with this
    // window while that one is open.
    if (event->isAccepted()) QCoreApplication::quit();
}

bool MainWindow::mayEnd()
{
    // The questions come one after the other, and the first no ends them. Nothing is settled or
    // stopped before all have been passed, so after Cancel a recording goes on.
    if (isBusy() || !maySitePlanGo() || !mayTrackerParametersGo()) return false;
    // Whoever stays logged in all the same is not asked again.
    sitePlan->settledPlan = sitePlan->plan;
    if (trackerInterface && !trackerInterface->isSettled()) trackerInterface->parameters().settle();
    recording->end();
    return true;
}

bool MainWindow::isBusy() const
{
    // A message box runs an event loop, in which a second close or logout can arrive. isAsking
    // turns that one down instead of asking twice.
    return isAsking || recording->isEnding() || (firmwareUpdate && firmwareUpdate->isUpdating());
}

bool MainWindow::hasUnsavedWork() const
{
    // A running recording counts as unsaved work, which is seen by its action being checked.
    return !sitePlan->isSettled() || (trackerInterface && !trackerInterface->isSettled()) ||
           ui->actionRecord->isChecked();
}

bool MainWindow::mayGo(const QString& question, const std::function<bool()>& save)
{
    // Puts back the former value on every way out, even if save() throws.
    const QScopedValueRollback<bool> untilAnswered(isAsking, true);
    const auto answer = messageBox(this, QMessageBox::Question, question, "Kavalo",
                                   QMessageBox::Save | QMessageBox::Discard | QMessageBox::Cancel, QMessageBox::Save);
    // Save lets it go only if save() succeeds, so a failed save counts as a no. Discard is a yes,
    // and Cancel is a no.
    return answer == QMessageBox::Save ? save() : answer == QMessageBox::Discard;
}

// ---- Connecting ----

void MainWindow::on_actionConnect_triggered()
{
    configWizard->close();
    // Ends the playback first, so that recorded and live targets do not mix in the views.
    slotPlaybackClose();
    source->connectSensor();
    // It was disabled if SPI was chosen when the UART link opened.
    if (uart->isOpen() && source->interfaceMode() == EthernetInterface && !ui->rbTargetListInterface_SPI->isChecked())
        ui->actionNetwork_Settings->setEnabled(true);
}

void MainWindow::on_actionDisconnect_triggered() { source->disconnectSensor(); }

void MainWindow::on_actionConnect2_triggered()
{
    configWizard->close();
    slotPlaybackClose();
    // The settings can be read from an open link alone. A connection made in the hardware
    // parameter dialog leads to showSettings() through signalConnectedCOM instead.
    if (uart->open()) showSettings();
}

void MainWindow::showSettings()
{
    // The network settings concern the Ethernet interface, so they are not read for SPI or UART.
    if (source->interfaceMode() == EthernetInterface) source->readNetworkSettings();
    sensorCommands->showSettings();
}

void MainWindow::on_actionDisconnect2_triggered() { uart->close(); }

// ---- The sensor's settings ----

bool MainWindow::isUartOpen()
{
    // Also tells the user, so silent checks use uart->isOpen(). The state is read again
    // afterwards, since it may change while the box is open.
    if (!uart->isOpen()) messageBox(this, QMessageBox::Warning, "No UART Connection. Please connect to UART first!");
    return uart->isOpen();
}

void MainWindow::on_pushButtonShowHWparm_clicked()
{
    // wasOfAnotherModel() comes first, so in that case the dialog opens without the warning about
    // a closed link.
    if (uart->wasOfAnotherModel() || isUartOpen())
        hwParameterDialog->setDialogVisible(!hwParameterDialog->isDialogVisible());
}

void MainWindow::on_actionSave_Parameter_to_File_triggered()
{
    configWizard->close();
    if (isUartOpen()) hwParameterDialog->saveParametersToFile({"SaveParameterFile"});
}

void MainWindow::on_actionLoad_Parameter_from_File_triggered()
{
    configWizard->close();
    if (isUartOpen()) hwParameterDialog->loadParametersFromFile({"LoadParameterFile"});
}

void MainWindow::on_rbTargetListInterface_SPI_clicked()
{
    configWizard->close();
    sensorCommands->setTargetListInterface(ZervTargetListOnSpi);
}
void MainWindow::on_rbTargetListInterface_ETH_clicked()
{
    configWizard->close();
    sensorCommands->setTargetListInterface(ZervTargetListOnEthernet);
}
void MainWindow::on_rbClusteringOn_clicked()
{
    sensorCommands->setTargetClustering(true, "Target Clustering Enable/Disable failed!");
}
void MainWindow::on_rbClusteringOff_clicked()
{
    sensorCommands->setTargetClustering(false, "Target Clustering Enable/Disable failed!");
}
void MainWindow::on_actionTarget_Clustering_triggered(bool checked)
{
    sensorCommands->setTargetClustering(checked, "Target Clustering Enable/Disable failed.");
}
void MainWindow::on_rbRCS_clicked() { sensorCommands->setRcs(true); }
void MainWindow::on_rbScaledAmplitude_clicked() { sensorCommands->setRcs(false); }
void MainWindow::slotSetFrequencyChannel(int Channel) { sensorCommands->setFrequencyChannel(Channel); }

void MainWindow::on_actionChange_Sensitivity_triggered()
{
    configWizard->close();
    sensitivitydialog dialog(hwParameterDialog->sensorLink(), model.productCode, this);
    // exec() returns when the dialog is closed, so the zones are shown on the plot for just as
    // long as the user changes their margins.
    plotPage->slotShowSensitivityZones(true);
    dialog.exec();
    plotPage->slotShowSensitivityZones(false);
}

void MainWindow::on_actionNetwork_Settings_triggered()
{
    configWizard->close();
    if (sensorCommands->changeNetworkSettings()) source->disconnectSensor();
}

void MainWindow::on_pbSetModulationParameter_clicked() { sensorCommands->setModulation(); }
void MainWindow::on_rbTargetList_clicked() { sensorCommands->setApplicationMode(ZervApplicationTargetList); }
void MainWindow::on_rbAdcOutput_clicked() { sensorCommands->setApplicationMode(ZervApplicationRawData); }
// The frequencies are in kHz: 24069000 is 24.069 GHz.
void MainWindow::on_actionset_PLL_frequency_24_069_GHz_triggered() { sensorCommands->setPllFrequency(24069000); }
void MainWindow::on_actionset_PLL_frequency_24_1545_GHz_triggered() { sensorCommands->setPllFrequency(24154500); }
void MainWindow::on_actionset_PLL_frequency_24_240_GHz_triggered() { sensorCommands->setPllFrequency(24240000); }

void MainWindow::on_actionUpdate_Firmware_triggered()
{
    configWizard->close();
    const QString port = uart->handOverPort(); // the loader opens it itself
    // Without a port there is nothing to update, and no window opens.
    if (port.isEmpty()) return;
    // Made at the first update and kept. isBusy() asks it, so the program does not end in the
    // middle of an update.
    if (!firmwareUpdate) firmwareUpdate = std::make_unique<FirmwareUpdate>(this);
    firmwareUpdate->setComPort(port);
    firmwareUpdate->setProductCode(model.productCode);
    // Has to be set before show(), as Qt applies a changed modality when the window is next shown.
    firmwareUpdate->setWindowModality(Qt::ApplicationModal);
    firmwareUpdate->show();
}

// ---- Recordings ----

void MainWindow::on_actionRecord_triggered(bool checked) { checked ? recording->start() : recording->end(); }

void MainWindow::on_actionPlayback_triggered()
{
    // One playback at a time; a second call leaves the running one as it is.
    if (playback) return;
    // Both live links end before the playback begins to send its own targets.
    source->disconnectSensor();
    uart->close();
    playback = std::make_unique<Playback>(*this);
    // The slot deletes the playback, which is the sender. Queued, it runs after the playback's own
    // function has returned.
    connect(playback.get(), &Playback::signalPlaybackClose, this, &MainWindow::slotPlaybackClose, Qt::QueuedConnection);

    // The video takes the camera's place in the same layout until slotPlaybackClose() shows the
    // camera again.
    cameraPanel->hide();
    videoDecoder = std::make_unique<qVideoDecoder>(playback->getPlayer());
    ui->gridLayout_9->addWidget(videoDecoder.get());
}

void MainWindow::slotPlaybackClose()
{
    // The connect actions call this whether or not something is being played.
    if (!playback) return;
    playback.reset();
    // Comes after the playback is gone, so that no further list can fill the views again.
    slotForgetTargets();
    videoDecoder.reset();
    cameraPanel->show();
}

// ---- Tracker ----

bool MainWindow::mayTrackerParametersGo()
{
    // Without a tracker, or with settled parameters, the answer is yes and no question appears.
    return !trackerInterface || trackerInterface->isSettled() ||
           mayGo("Do you want to save the tracker´s parameters?",
                 [this] { return trackerInterface->parameters().save(); });
}

// Relies on the button being enabled only when trackerInterface exists and has windows.
void MainWindow::on_pushButtonShowTrackParm_clicked() { trackerInterface->showDebuggingWindow(); }

void MainWindow::on_actionLoad_Tracker_dll_triggered()
{
    configWizard->close();
    // After Cancel or a failed save the tracker keeps running with its parameters.
    if (!mayTrackerParametersGo()) return;
    trackerInterface->slotLoadLibrary();
    // The fresh tracker does not know the state of the check box, which otherwise would be told at
    // its next change.
    emit signalUseInterferenceFilterTracker(ui->checkHideTargetsXY->isChecked());
    slotWriteStatusbar("Tracker started afresh");
}
