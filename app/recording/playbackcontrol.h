// The window with the buttons of a playback. It plays nothing itself: each signal goes to the slot of playbackThread
// with the same name, and back.
#pragma once

#include <QWidget>
#include <memory>

namespace Ui {
class playbackControl;
}

class playbackControl : public QWidget
{
    Q_OBJECT

public:
    playbackControl();
    ~playbackControl() override;

signals:
    void signalChangeCycleTime(int ms);
    void signalSetFrameNr(int frame);
    void signalPlaybackStart();
    void signalPlaybackPause();
    void signalNextFrame();
    void signalPreviousFrame();
    void signalRewind();
    void signalSetAutoRewind(bool enable);
    void signalChooseFile();
    void signalLoadFile(QString fileName);
    void signalPlaybackClose(); // the user has closed the window, which must live on until the event is over

public slots:
    void slotFileValid(QString fileName, bool valid);
    void slotSetFileInfo(int frames, int cycleTime, qint64 delay = 0);
    void slotSetCurrentFrame(int frame, qint64 delay = 0);
    void slotSetCycleTime(int ms);
    void slotNothingToShow(QString why);

protected:
    void closeEvent(QCloseEvent* event) override;

private slots:
    void on_bStart_clicked(bool checked);
    void on_bStepBack_clicked() { emit signalPreviousFrame(); }
    void on_bStepForward_clicked() { emit signalNextFrame(); }
    void on_bRewind_clicked() { emit signalRewind(); }
    void on_cbAutoRewind_clicked(bool checked) { emit signalSetAutoRewind(checked); }
    void on_sPosition_sliderMoved(int position);
    void on_sPosition_actionTriggered();
    void on_pbGoToFrame_clicked();
    void on_cycleTime_editingFinished();
    void on_bFile_clicked();
    void on_cbFile_currentIndexChanged(int index);
    void on_pushButton_clicked() { close(); }

private:
    void pause();
    void goTo(int frame);

    const std::unique_ptr<Ui::playbackControl> ui;
    int cycleTime = 0; // of the recording, in ms
};
