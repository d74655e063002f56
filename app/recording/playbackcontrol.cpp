/*
 * Turns buttons, slider and file list into signals for the player and shows what the player
 * answers. Widget slots are connected by their names in setupUi. Changes made by the code itself
 * must not look like the user's, or they would load or seek again; signal blockers prevent this.
 * Entry 0 of the file list stands for what is loaded.
 */
#include "recording/playbackcontrol.h"

#include "common/message.h"
#include "common/settingsstore.h"
#include "ui_playbackcontrol.h"

#include <QCloseEvent>
#include <QFileInfo>
#include <QSignalBlocker>
#include <QTime>
#include <algorithm>

namespace {

constexpr char RecentFiles[] = "playbackfiles"; // the latest first

// Starts again at 0 after a day: 90 061 000 ms gives 01:01:01.
QString timeText(qint64 ms) { return QTime(0, 0).addSecs(int(ms / 1000 % 86400)).toString("hh:mm:ss"); }

void remember(const QString& fileName)
{
    QSettings store = WindowSettings.open();
    QStringList files = store.value(RecentFiles).toStringList();
    // Taken out first, so that a file played again moves to the front and is not listed twice.
    files.removeAll(fileName);
    files.prepend(fileName);
    store.setValue(RecentFiles, files);
}

} // namespace

playbackControl::playbackControl() : ui(std::make_unique<Ui::playbackControl>())
{
    ui->setupUi(this);
    // The first item added becomes the current one, which would call
    // on_cbFile_currentIndexChanged.
    const QSignalBlocker blocker(ui->cbFile);
    // With nothing loaded yet, an empty entry is the current one, so that choosing the first file
    // is a change as well.
    ui->cbFile->addItem("");
    for (const QString& file : WindowSettings.open().value(RecentFiles).toStringList())
        if (QFile::exists(file)) ui->cbFile->addItem(QFileInfo(file).completeBaseName(), file);
}

playbackControl::~playbackControl() = default;

void playbackControl::closeEvent(QCloseEvent* event)
{
    event->accept();
    emit signalPlaybackClose();
}

// ---- What the user does ----

void playbackControl::on_bStart_clicked(bool checked)
{
    ui->bStart->setToolTip(checked ? "Pause playback" : "Start playback");
    if (checked)
        emit signalPlaybackStart();
    else
        emit signalPlaybackPause();
}

void playbackControl::pause()
{
    // click() unchecks the button and runs on_bStart_clicked, which tells the player; setChecked
    // would change just the look.
    if (ui->bStart->isChecked()) ui->bStart->click();
}

void playbackControl::goTo(int frame)
{
    if (frame < 1 || frame > ui->sPosition->maximum()) return;
    ui->lActFrame->setNum(frame);
    emit signalSetFrameNr(frame);
}

// Its left end is 0.
void playbackControl::on_sPosition_sliderMoved(int position) { goTo(std::max(position, 1)); }

// Clicks beside the handle, keys and the wheel.
void playbackControl::on_sPosition_actionTriggered() { on_sPosition_sliderMoved(ui->sPosition->sliderPosition()); }

void playbackControl::on_pbGoToFrame_clicked()
{
    // setValue on a slider that is not held does not reach goTo, hence the call after it.
    ui->sPosition->setValue(ui->sbGoTo->value());
    goTo(ui->sbGoTo->value());
}

void playbackControl::on_cycleTime_editingFinished() { emit signalChangeCycleTime(ui->cycleTime->value()); }

void playbackControl::on_bFile_clicked()
{
    pause();
    emit signalChooseFile();
}

void playbackControl::on_cbFile_currentIndexChanged(int index)
{
    const QString fileName = ui->cbFile->itemData(index).toString();
    if (fileName.isEmpty()) return;
    pause();
    // On return slotFileValid has already run: a valid file is the new entry 0, otherwise the one
    // loaded before still is.
    emit signalLoadFile(fileName);
    const QSignalBlocker blocker(ui->cbFile);
    ui->cbFile->setCurrentIndex(0); // what is loaded, whether this file or still another one
}

// ---- What the player tells ----

void playbackControl::slotFileValid(QString fileName, bool valid)
{
    if (!valid) {
        messageBox(this, QMessageBox::Warning, "File is not a valid playback file.", "Playback");
        return;
    }
    const QSignalBlocker blocker(ui->cbFile);
    ui->cbFile->insertItem(0, QFileInfo(fileName).completeBaseName(), fileName);
    ui->cbFile->setCurrentIndex(0);
    remember(fileName);
}

void playbackControl::slotSetFileInfo(int frames, int cycleTime, qint64 delay)
{
    this->cycleTime = cycleTime;
    ui->sPosition->setMaximum(frames);
    ui->sbGoTo->setMaximum(frames);
    ui->lMaxFrames->setNum(frames);
    // With 600 frames of 100 ms and a delay of 5000 ms this is 65 s, 00:01:05. qint64 keeps long
    // recordings from overflowing.
    ui->lEndTime->setText(timeText(qint64(frames) * cycleTime + delay));
}

void playbackControl::slotSetCurrentFrame(int frame, qint64 delay)
{
    // While the handle is held, setValue also emits sliderMoved, which would send the player back
    // to this frame.
    const QSignalBlocker blocker(ui->sPosition); // the user may be holding it
    ui->sPosition->setValue(frame);
    ui->lActFrame->setNum(frame);
    ui->lActTime->setText(timeText(qint64(frame) * cycleTime + delay));
}

// This does not emit editingFinished, so the value does not go back to the player.
void playbackControl::slotSetCycleTime(int ms) { ui->cycleTime->setValue(ms); }

void playbackControl::slotNothingToShow(QString why) { messageBox(this, QMessageBox::Warning, why, "Playback"); }
