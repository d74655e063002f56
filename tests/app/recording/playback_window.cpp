/*
 * Tests the playback window alone, with no player behind it. The tests call the slots that a
 * player would call, work the widgets found by object name, and note the window's signals as words
 * in heard. heardNow hands over these words and forgets them, so a check covers what happened
 * since the one before.
 */
#include "recording/playbackcontrol.h"
#include "sample.h"
#include "windows.h"

#include <QComboBox>
#include <QKeyEvent>
#include <QLabel>
#include <QMessageBox>
#include <QPushButton>
#include <QSlider>
#include <QSpinBox>
#include <QToolButton>

namespace {

class PlaybackWindowTest : public testing::Test
{
protected:
    PlaybackWindowTest()
    {
        // For signals whose arguments do not matter; the ones connected below without it note
        // their argument.
        const auto hear = [this](auto signal, const QString& name) {
            QObject::connect(&window, signal, [this, name] { heard << name; });
        };
        hear(&playbackControl::signalPlaybackStart, "start");
        hear(&playbackControl::signalPlaybackPause, "pause");
        hear(&playbackControl::signalChooseFile, "choose");
        hear(&playbackControl::signalPlaybackClose, "close");
        QObject::connect(&window, &playbackControl::signalSetFrameNr,
                         [this](int frame) { heard << QString("frame %1").arg(frame); });
        QObject::connect(&window, &playbackControl::signalLoadFile, [this](const QString& name) { heard << name; });
        QObject::connect(&window, &playbackControl::signalChangeCycleTime,
                         [this](int ms) { heard << QString("%1 ms").arg(ms); });
    }

    // The name must exist in the window, as the pointer is dereferenced unchecked.
    template <class Widget> Widget& find(const char* name) { return *window.findChild<Widget*>(name); }
    QString text(const char* label) { return find<QLabel>(label).text(); }
    QStringList heardNow() { return std::exchange(heard, {}); }

    const QTemporaryDir folder;
    playbackControl window;
    QStringList heard;
};

} // namespace

TEST_F(PlaybackWindowTest, ShowsWhereThePlayerIs)
{
    window.slotSetFileInfo(600, 100);
    window.slotSetCurrentFrame(300);
    EXPECT_EQ(text("lMaxFrames"), "600");
    EXPECT_EQ(text("lEndTime"), "00:01:00");
    EXPECT_EQ(text("lActFrame"), "300");
    EXPECT_EQ(text("lActTime"), "00:00:30");
    EXPECT_EQ(find<QSlider>("sPosition").value(), 300);
    // 100,000,000 frames of 100 ms are 10,000,000 s, or 115 days and 64,000 s, which is 17:46:40.
    // In ms this is 10,000,000,000, more than 32 bits hold.
    window.slotSetFileInfo(100000000, 100);
    EXPECT_EQ(text("lEndTime"), "17:46:40") << "115 days and some hours";
    // Being told the position must not send a frame number back, or window and player could keep
    // answering one another.
    EXPECT_EQ(heardNow(), QStringList()) << "the player knows";
}

TEST_F(PlaybackWindowTest, PassesOnWhatTheUserWants)
{
    window.slotSetFileInfo(600, 100);
    find<QToolButton>("bStart").click();
    EXPECT_EQ(heardNow(), QStringList("start"));
    find<QPushButton>("bFile").click();
    EXPECT_EQ(heardNow(), QStringList({"pause", "choose"}));
    // The first click has paused the playback already, so this one sends no other pause.
    find<QPushButton>("bFile").click();
    EXPECT_EQ(heardNow(), QStringList("choose"));
    // Frames count from 1, so 0 sends nothing.
    for (const int frame : {0, 1, 600}) {
        find<QSpinBox>("sbGoTo").setValue(frame);
        find<QPushButton>("pbGoToFrame").click();
    }
    EXPECT_EQ(heardNow(), QStringList({"frame 1", "frame 600"}));
    auto& period = find<QSpinBox>("cycleTime");
    period.setValue(50);
    QKeyEvent enter(QEvent::KeyPress, Qt::Key_Return, Qt::NoModifier);
    QApplication::sendEvent(&period, &enter);
    EXPECT_EQ(heardNow(), QStringList("50 ms"));
    find<QPushButton>("pushButton").click();
    EXPECT_EQ(heardNow(), QStringList("close"));
}

TEST_F(PlaybackWindowTest, GoesWhereTheSliderIsPut)
{
    window.slotSetFileInfo(600, 100);
    window.slotSetCurrentFrame(300);
    auto& slider = find<QSlider>("sPosition");
    // One page step is 10 frames, from 300 to 310.
    slider.triggerAction(QSlider::SliderPageStepAdd); // a click beside the handle
    EXPECT_EQ(heardNow(), QStringList("frame 310"));
    slider.setSliderDown(true);
    slider.setSliderPosition(400);
    EXPECT_EQ(heardNow(), QStringList("frame 400"));
    // The handle can be put at 0, but the lowest frame sent is 1.
    slider.setSliderPosition(0);
    EXPECT_EQ(heardNow(), QStringList("frame 1"));
    window.slotSetCurrentFrame(401);
    EXPECT_EQ(heardNow(), QStringList()) << "the recording plays on while the user holds the handle";
}

TEST_F(PlaybackWindowTest, RemembersRecordings)
{
    const QString first = writeFile(folder.filePath("first.bin"), ""), second = writeFile(folder.filePath("b.bin"), "");
    for (const QString& name : {first, second, QString("/gone.bin"), first})
        window.slotFileValid(name, true);

    playbackControl later;
    auto& files = *later.findChild<QComboBox*>("cbFile");
    QStringList names;
    for (int i = 0; i < files.count(); ++i)
        names << files.itemText(i);
    // Latest first, without folder or ending. The repeated name is listed once and has moved ahead
    // of b; the file that does not exist is left out.
    EXPECT_EQ(names, QStringList({"", "first", "b"}));
    QObject::connect(&later, &playbackControl::signalLoadFile, [this](const QString& name) { heard << name; });
    files.setCurrentIndex(2);
    // The entry reads b, but the signal carries the full path.
    EXPECT_EQ(heardNow(), QStringList(second));
    EXPECT_EQ(files.currentText(), "") << "it was not loaded";

    // Set up before the call that opens the box, as the answer has to be given before that call
    // returns.
    whenShown<QMessageBox>([this](QMessageBox* box) {
        heard << box->text();
        box->accept();
    });
    later.slotFileValid(first, false);
    EXPECT_EQ(heardNow(), QStringList("File is not a valid playback file."));
}
