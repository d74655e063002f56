#include "shell/mainwindow.h"

#include "sensor/targetlist.h"
#include "dialogs/firmwareupdate.h"
#include "hwparam/hardwareparameterdialog.h"
#include "recording/playbackcontrol.h"
#include "recording/playbackthread.h"
#include "recording/qrecorddata.h"
#include "shell/beagleread.h"
#include "shell/ethernetread.h"
#include "sensor/sensormodel.h"
#include "siteplan/swplot.h"
#include "tracker_ui/bht_interface.h"
#include "ui_mainwindow.h"

#include <QCloseEvent>
#include <QLabel>
#include <QSettings>
#include <QShortcut>
#include <QTabBar>

MainWindow::MainWindow(QWidget* parent, int productCode)
    : QMainWindow(parent), model(SensorModel::of(productCode)),
      interfaceMode(model.ethernet ? EthernetInterface : SpiInterface), ui(std::make_unique<Ui::MainWindow>())
{
    qRegisterMetaType<QList<targetList_vx>>();
    ui->setupUi(this);
    setWindowTitle("Kavalo v.1.049");
    createStatusBarLabels();

    auto* gap = new QWidget(this);
    gap->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Preferred);
    ui->toolBar->addWidget(gap);
    auto* logo = new QLabel(this);
    logo->setPixmap(
        QPixmap(":/icons/Logo Zerv cmyk.png").scaled(73, 30, Qt::KeepAspectRatio, Qt::SmoothTransformation));
    ui->toolBar->addWidget(logo);

    ui->tabWidget->tabBar()->hide();
    ui->dockWidgetEngineering->hide();
    ui->pushButtonShowTrackParm->hide();
    ui->actionLoad_Tracker_dll->setVisible(false);
    auto* engineeringShortcut = new QShortcut(QKeySequence("Ctrl+Shift+E"), this);
    connect(engineeringShortcut, &QShortcut::activated, this, &MainWindow::slotEngineeringMode);

    // What needs an open link.
    showSourceState(false);
    showUartState(false);
    ui->actionNetwork_Settings->setEnabled(false);
    ui->actionChange_Sensitivity->setEnabled(false);
    ui->fTargetListInterface->setEnabled(false);
    ui->gbSensorSettings->setEnabled(false);
    ui->gbSensorSettings->hide();

    ui->actionset_PLL_frequency_24_069_GHz->setVisible(false);
    ui->actionset_PLL_frequency_24_1545_GHz->setVisible(false);
    ui->actionset_PLL_frequency_24_240_GHz->setVisible(false);

    createHardwareParameterDialog();
    createSitePlan();
    createTracker();
    adaptToModel();
    disableWhatIsNotBuilt();
    ui->lineEditScreenshotPath->setText(QSettings("Orvanta", "Kavalo").value("ScreenshotPath").toString());
    showMaximized();
}

// Whatever still talks goes before those it talks to.
MainWindow::~MainWindow()
{
    endRecording();
    beagleReader.reset();
    ethernetReader.reset();
    firmwareUpdate.reset();
    playbackPlayer.reset();
    playbackControlWindow.reset();
    trackerInterface.reset();
    sitePlan.reset();
    hwParameterDialog.reset();
}

void MainWindow::createSitePlan()
{
    sitePlan = std::make_unique<swplot>(nullptr, model.productCode);
    ui->plotWidget2->layout()->addWidget(sitePlan.get());

    swplot* const plan = sitePlan.get();
    connect(this, &MainWindow::signalHoldPlot, plan, &swplot::slotHoldTracks);
    connect(this, &MainWindow::signalHideStaticDetections, plan, &swplot::slotHideStaticTargets);
    connect(this, &MainWindow::signalHideMovingDetections, plan, &swplot::slotHideMovingTargets);
    connect(this, &MainWindow::signalHideTargets, plan, &swplot::slotHideTargets);
    connect(this, &MainWindow::signalHideTracks, plan, &swplot::slotHideTracks);
    connect(this, &MainWindow::signalHideClass, plan, &swplot::slotHideClass);
    connect(this, &MainWindow::signalHideClassOther, plan, &swplot::slotHideClassOther);
    connect(this, &MainWindow::signalChangePointSize, plan, &swplot::slotChangePointSize);
    connect(this, &MainWindow::signalChangeTrackSize, plan, &swplot::slotChangeTrackSize);
    connect(this, &MainWindow::signalDistanceYMin, plan, &swplot::slotDistanceYMin);
    connect(this, &MainWindow::signalDistanceYMax, plan, &swplot::slotDistanceYMax);
    connect(this, &MainWindow::signalDistanceXMin, plan, &swplot::slotDistanceXMin);
    connect(this, &MainWindow::signalDistanceXMax, plan, &swplot::slotDistanceXMax);
    connect(this, &MainWindow::signalDefineStaticMin, plan, &swplot::slotDefineStaticMin);
    connect(this, &MainWindow::signalDefineStaticMax, plan, &swplot::slotDefineStaticMax);
    connect(this, &MainWindow::signalRCSMin, plan, &swplot::slotRCSMin);
    connect(this, &MainWindow::signalRCSMax, plan, &swplot::slotRCSMax);
    connect(this, &MainWindow::signalChangeCircle, plan, &swplot::slotChangeCircle);
}

void MainWindow::adaptToModel()
{
    ui->dockInformation->setWindowTitle(QString("Zerv-%1").arg(model.productCode));
    const QString link = model.spi && model.ethernet ? "" : model.spi ? " SPI" : " ETHERNET";
    ui->actionConnect->setText("Connect" + link);
    ui->actionDisconnect->setText("Disconnect" + link);
    ui->actionConnect->setToolTip(QString("Connect to a Zerv-%1 System").arg(model.productCode));

    ui->actionNetwork_Settings->setVisible(model.ethernet);
    ui->actionChange_Sensitivity->setVisible(model.spi);
    ui->gbTargetListSettings->setVisible(model.spi);
    ui->fTargetListInterface->setVisible(model.spi && model.ethernet);

    ui->dockWidgetTrigger->setVisible(model.tracking);
    ui->actionLoad_Tracker_dll->setEnabled(model.tracking);
    ui->checkHideTargetsXY->setEnabled(model.tracking);
    ui->checkHideTracks->setVisible(model.tracking);
    ui->checkHideClass->setVisible(model.tracking);
    ui->labelTracksize->setVisible(model.tracking);
    ui->doubleSpinTrackSize->setVisible(model.tracking);

    ui->doubleSpinPointSize->setValue(0.2);
    ui->spinBox_Line1->setValue(model.circle1);
    ui->spinBox_Line2->setValue(model.circle2);
    ui->doubleSpinDistanceX_Min->setValue(-model.distanceX);
    ui->doubleSpinDistanceX_Max->setValue(model.distanceX);
    ui->doubleSpinDistanceY_Min->setValue(0);
    ui->doubleSpinDistanceY_Max->setValue(model.distanceY);
}

void MainWindow::disableWhatIsNotBuilt()
{
    for (QAction* action : {ui->actionAbout, ui->actionConfiguration, ui->actionSave_Parameter_to_File,
                            ui->actionLoad_Parameter_from_File, ui->actionSave_Kavalo_Configuration_to_File,
                            ui->actionLoad_Kavalo_Configuration_from_File})
        action->setEnabled(false);
    ui->dockCamera->hide();
    ui->tabPlot->setEnabled(false);
    ui->spinBox_Angle1->setEnabled(false);
    ui->pushButtonShowTrackParm->setEnabled(false);
    ui->groupBoxScreenshot->setEnabled(false);
}

void MainWindow::closeEvent(QCloseEvent* event)
{
    event->accept();
    QCoreApplication::quit();
}
