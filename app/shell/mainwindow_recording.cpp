#include "shell/mainwindow.h"

#include "hwparam/hardwareparameterdialog.h"
#include "recording/playbackcontrol.h"
#include "recording/playbackthread.h"
#include "recording/qrecorddata.h"
#include "shell/beagleread.h"
#include "shell/ethernetread.h"
#include "sensor/sensormodel.h"
#include "tracker_ui/bht_interface.h"
#include "ui_mainwindow.h"

#include <QFileDialog>
#include <QMessageBox>
#include <QSettings>
#include <QWindow>

namespace {

// Empty when the user does not want the recording.
QString chooseName(QWidget* parent, const QString& suggestion)
{
    QSettings settings("Orvanta", "Mirelka");
    const QString last = settings.value("recording_data_dir").toString();
    QFileDialog dialog(parent, QObject::tr("Choose file name for stream data..."),
                       !last.isEmpty() && QDir(last).exists() ? last : QDir::homePath());
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setFileMode(QFileDialog::AnyFile);
    dialog.setDefaultSuffix("bin");
    dialog.setLabelText(QFileDialog::Reject, QObject::tr("Discard"));
    QString name = suggestion;
    do {
        dialog.selectFile(name);
        if (!dialog.exec()) return {};
        name = dialog.selectedFiles().first();
        if (name.endsWith(".bin", Qt::CaseInsensitive)) break; // the dialog asks before it replaces a file
        name += ".bin";
    } while (QFile::exists(name));
    settings.setValue("recording_data_dir", QFileInfo(name).absolutePath());
    return name;
}

// What the sensor tells of itself over its UART link.
void identify(HardwareParameterDialog& sensor, recHeader_t& header)
{
    header.serialNumber = static_cast<uint64_t>(sensor.getSerialNumber());
    auto &firmware = header.firmwareVersion, &rfe = header.rfeHardwareVersion, &dsp = header.dspHardwareVersion;
    sensor.getFirmwareVersion(firmware[0], firmware[1], firmware[2]);
    sensor.getRfeHardwareVersion(rfe[0], rfe[1], rfe[2]);
    sensor.getDspHardwareVersion(dsp[0], dsp[1], dsp[2]);
}

} // namespace

// ---- Recording ----

void MainWindow::on_actionRecord_triggered(bool checked)
{
    if (checked)
        startRecording();
    else
        endRecording();
}

void MainWindow::startRecording()
{
    const bool spi = interfaceMode == SpiInterface;
    recHeader_t header;
    header.productCode = model.productCode;
    header.frameLength = spi ? sizeof(SpiFrame) : sizeof(ETHTargetList);
    header.reserved[0] = spi && model.ethernet ? SpiFormat : EthernetFormat;
    if (hwParameterDialog->getHandle()) identify(*hwParameterDialog, header);

    auto newRecorder = std::make_unique<qRecordData>(header);
    if (!newRecorder->isOpen()) {
        ui->actionRecord->setChecked(false);
        QMessageBox::warning(this, "Kavalo", "Can´t record to " + newRecorder->errorString());
        return;
    }
    recorder = std::move(newRecorder);
    if (ethernetReader) ethernetReader->setRecorder(recorder.get());
    if (beagleReader) beagleReader->setRecorder(recorder.get());
    ui->actionRecord->setText("Stop Recording");
}

void MainWindow::endRecording()
{
    if (!recorder) return;
    if (ethernetReader) ethernetReader->setRecorder(nullptr);
    if (beagleReader) beagleReader->setRecorder(nullptr);
    const auto ended = std::move(recorder); // the sensor may get lost while the user chooses
    ui->actionRecord->setChecked(false);
    ui->actionRecord->setText("Start Recording");

    const QString name = chooseName(this, ended->suggestedName());
    if (name.isEmpty()) return;
    const QString problem = ended->keepRecording(name);
    if (!problem.isEmpty()) QMessageBox::warning(this, "Kavalo", problem);
}

// ---- Playback ----

void MainWindow::on_actionPlayback_triggered()
{
    if (playbackControlWindow) return;
    if (ui->actionDisconnect->isEnabled()) on_actionDisconnect_triggered();
    on_actionDisconnect2_triggered();

    playbackControlWindow = std::make_unique<playbackControl>();
    playbackPlayer = std::make_unique<playbackThread>();
    const playbackControl* const control = playbackControlWindow.get();
    const playbackThread* const player = playbackPlayer.get();
    connect(control, &playbackControl::signalChangeCycleTime, player, &playbackThread::slotChangeCycleTime);
    connect(control, &playbackControl::signalSetFrameNr, player, &playbackThread::slotSetFrameNr);
    connect(control, &playbackControl::signalPlaybackStart, player, &playbackThread::slotPlaybackStart);
    connect(control, &playbackControl::signalPlaybackPause, player, &playbackThread::slotPlaybackPause);
    connect(control, &playbackControl::signalNextFrame, player, &playbackThread::slotNextFrame);
    connect(control, &playbackControl::signalPreviousFrame, player, &playbackThread::slotPreviousFrame);
    connect(control, &playbackControl::signalRewind, player, &playbackThread::slotRewind);
    connect(control, &playbackControl::signalSetAutoRewind, player, &playbackThread::slotSetAutoRewind);
    connect(control, &playbackControl::signalChooseFile, player, &playbackThread::slotChooseFile);
    connect(control, &playbackControl::signalLoadFile, player, &playbackThread::slotLoadFile);
    connect(player, &playbackThread::signalFileLoaded, control, &playbackControl::slotFileValid);
    connect(player, &playbackThread::signalSetFileInfo, control, &playbackControl::slotSetFileInfo);
    connect(player, &playbackThread::signalCurrentFrame, control, &playbackControl::slotSetCurrentFrame);
    connect(player, &playbackThread::signalSetCycleTime, control, &playbackControl::slotSetCycleTime);
    connect(control, &playbackControl::signalPlaybackClose, this, &MainWindow::slotPlaybackClose, Qt::QueuedConnection);

    connectViews();
    if (trackerInterface)
        connect(player, &playbackThread::signalResetAllTracks, &trackerInterface->worker(),
                &bht_execute::slotResetAllTracks);

    // It stays in front of this window.
    playbackControlWindow->setWindowFlag(Qt::Dialog);
    playbackControlWindow->winId();
    playbackControlWindow->windowHandle()->setTransientParent(windowHandle());
    playbackControlWindow->show();
}

void MainWindow::slotPlaybackClose()
{
    playbackPlayer.reset();
    playbackControlWindow.reset();
}
