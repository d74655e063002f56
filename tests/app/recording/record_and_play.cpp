/*
 * Checks recording and playback from end to end: fake sensors feed a window or a reader, the
 * recording is kept under a chosen name, and what is read or shown from it is compared with what
 * was sent. Two tests make their file with record, through the actions of the window, while the
 * last three hand a qRecordData directly to an Ethernet, analyzer or serial reader. Data arrive on
 * their own time, so the tests wait with happens until a count or a label has changed before they
 * take the next step.
 */
#include "acquisition/beagleread.h"
#include "acquisition/ethernetread.h"
#include "acquisition/serialread.h"
#include "bench.h"
#include "common/guiwait.h"
#include "dialogs/comdialog.h"
#include "fakesensor.h"
#include "fulldisk.h"
#include "libbeagle.h"
#include "recording/playbackcontrol.h"
#include "recording/playbackthread.h"
#include "recording/qrecorddata.h"
#include "sample.h"
#include "sensor/sensorlink.h"
#include "session.h"
#include "siteplan/swplot.h"
#include "spitargetlist.h"
#include "waiting.h"

#include <QMessageBox>
#include <QToolButton>

namespace {

// The numbers are compared without a tolerance, so a value that is rounded on its way through the
// recording fails the test.
bool isSame(const targetList_vx& played, const fake::Target& sent)
{
    return played.signal == sent.signal && played.range == sent.range && played.velocity == sent.velocity &&
           played.angle == sent.angle;
}

bool isList(const QList<targetList_vx>& played, uint16_t frameId)
{
    // The sent targets are worked out again from the frame number, so nobody has to keep them.
    // With both ends given, std::equal also fails when the lists differ in length.
    const std::vector<fake::Target> sent = Sensor::targets(frameId);
    return std::equal(played.begin(), played.end(), sent.begin(), sent.end(), isSame);
}

// Three seconds of a sensor, ended by what the function does with the window.
void record(const QString& fileName, const std::function<void(std::unique_ptr<Session>&)>& end)
{
    const uint16_t port = freePort();
    const Sensor sensor(port);
    // Held by a pointer that end gets by reference, so that end can also destroy the window while
    // it records.
    auto window = std::make_unique<Session>(3437, port);
    const FakeSensor settings(3437);
    // Prepared before the trigger below, which is what brings up the dialog.
    whenShown<COMDialog>([&](COMDialog* chooser) {
        chooser->comPort = QString::fromStdString(settings.port());
        chooser->accept();
    });
    window->action("actionConnect2").trigger();
    ASSERT_TRUE(window->action("actionRecord").isEnabled());
    window->action("actionRecord").trigger();
    EXPECT_EQ(window->action("actionRecord").text(), "Stop Recording");
    QCoreApplication::sendPostedEvents(); // lists from before
    awaitLists(*window, 31);              // each is recorded after it was shown, but before the next one comes
    // The name must be ready before end runs, because end finishes the recording, and the file
    // must be there when it returns.
    chooseFile(fileName);
    end(window);
    EXPECT_TRUE(QFile::exists(fileName));
}

} // namespace

TEST(Recording, PlaysTheSameTargetsAtTheSameTimes)
{
    const QTemporaryDir folder;
    const QString recording = folder.filePath("walk.bin");
    record(recording, [](std::unique_ptr<Session>& window) {
        window->action("actionDisconnect").trigger();
        EXPECT_FALSE(window->action("actionRecord").isEnabled());
        EXPECT_FALSE(window->action("actionRecord").isChecked());
    });

    qPlaybackData file;
    ASSERT_TRUE(file.slotLoadFile(recording));
    EXPECT_EQ(file.getRecordingHeader().appVersion[0], 1u);
    EXPECT_EQ(file.getRecordingHeader().serialNumber, 20263437u);
    // The extra parentheses keep the commas within the braces from splitting the arguments of the
    // macro.
    EXPECT_EQ(file.getRecordingHeader().firmwareVersion, (Version{2, 2, 15}));

    playbackThread player;
    std::vector<QList<targetList_vx>> lists;
    int frames = 0;
    int ticks = 0;
    QTimer clock; // as late as the player's where the computer is busy
    clock.setTimerType(Qt::PreciseTimer);
    QObject::connect(&clock, &QTimer::timeout, [&] { ++ticks; });
    QObject::connect(&player, &playbackThread::signalSetFileInfo, [&](int count, int) { frames = count; });
    QObject::connect(&player, &playbackThread::signalPlotTargetData,
                     [&](const QList<targetList_vx>& list) { lists.push_back(list); });
    player.slotLoadFile(recording);
    // When the 31st list was shown, the 30 before it had been recorded; the 31st itself may be
    // missing.
    EXPECT_GE(frames, 30);
    clock.start(100);
    player.slotPlaybackStart();
    // One signal for each frame that the file announced; a lost frame would let this wait run out.
    EXPECT_TRUE(happens([&] { return int(lists.size()) == frames; }));
    clock.stop();

    std::vector<uint16_t> numbers; // of the lists that the busy computer did not miss
    while (const auto frame = file.getNextFrame())
        numbers.push_back(frame->number.value());
    // Has to stop the test when it fails, because the loop below uses one index for both.
    ASSERT_EQ(numbers.size(), lists.size());
    for (size_t i = 0; i < lists.size(); ++i)
        EXPECT_TRUE(isList(lists[i], numbers[i])) << i;
    EXPECT_EQ(std::adjacent_find(numbers.begin(), numbers.end(), std::greater_equal<>()), numbers.end());
    // The sensor's numbers go up by one every 100 ms, like the clock. From number 5 to 35 about 30
    // ticks must pass, and with 31 frames up to 4.65 more or fewer are let through.
    EXPECT_NEAR(ticks, numbers.back() - numbers.front(), 0.15 * frames);
}

TEST(Recording, EndsWithTheProgramAndIsTrackedWhenPlayed)
{
    const QTemporaryDir folder;
    const QString recording = folder.filePath("walk.bin");
    // Destroying the window is what ends this recording, without a disconnect before it.
    record(recording, [](std::unique_ptr<Session>& window) { window.reset(); });

    MainWindow window(nullptr, 3437);
    int tracks = 0, gone = 0;
    QObject::connect(window.findChild<swplot*>(), &swplot::signalNewTrackColor, [&] { ++tracks; });
    QObject::connect(window.findChild<swplot*>(), &swplot::signalRemoveTrackColor, [&] { ++gone; });
    auto& playback = *window.findChild<QAction*>("actionPlayback");
    playback.trigger();
    playback.trigger();
    auto* control = topLevel<playbackControl>();
    chooseFile(recording);
    control->findChild<QPushButton*>("bFile")->click();
    control->findChild<QToolButton*>("bStart")->click();
    EXPECT_TRUE(happens([&] { return tracks >= 3; })) << tracks;
    // The same button starts and pauses.
    control->findChild<QToolButton*>("bStart")->click();
    const auto frame = [=] { return control->findChild<QLabel*>("lActFrame")->text().toInt(); };
    const int paused = frame();
    pause(2500);
    EXPECT_LT(gone, tracks) << "a paused recording keeps its picture";
    control->findChild<QPushButton*>("bStepForward")->click();
    // One more than before the wait, so the frame number also stood still during those 2.5
    // seconds.
    EXPECT_EQ(frame(), paused + 1);
    control->close();
    // Closing must not delete the control at once, as its own code may still be running; it goes
    // when the events are handled, which the next line waits for.
    EXPECT_EQ(topLevel<playbackControl>(), control) << "in its own event";
    EXPECT_TRUE(happens([] { return !topLevel<playbackControl>(); }));
    // Each track that was announced must be taken back once the control is gone, or its colour
    // would stay in use.
    EXPECT_TRUE(happens([&] { return gone == tracks; }));
}

TEST(Recording, IsNotPlayedWhileASensorIsConnected)
{
    qputenv("FAKE_BEAGLE_PORT", QByteArray::number(freePort()));
    fake_beagle_fail("");
    Bench bench(3423);
    bench.press("actionConnect");
    EXPECT_TRUE(fake_beagle_is_open());
    bench.press("actionPlayback");
    // Both must be false: the analyzer is closed and the window no longer counts as connected.
    EXPECT_FALSE(fake_beagle_is_open() || bench.isConnected());
    EXPECT_TRUE(topLevel<playbackControl>());
    bench.press("actionConnect");
    EXPECT_TRUE(fake_beagle_is_open());
    EXPECT_FALSE(topLevel<playbackControl>());
}

TEST(Recording, IsNotThrownAwayAndReplacesNoOtherUnlessTheUserAgrees)
{
    const QTemporaryDir folder;
    const QString before = writeFile(folder.filePath("before.bin"), "the recording of yesterday");
    Session window(3436, freePort());
    window.action("actionRecord").trigger();

    QStringList questions;
    // Answers a chain of questions with No. Each answer first prepares the next file name and the
    // next question, since the click on No leads straight on to them. With two names, the first
    // question is followed by "before.bin", which raises the second question, and that one by
    // "now", which raises none. It is a std::function because it calls itself.
    const std::function<void(QStringList)> refuseAndChoose = [&](QStringList names) {
        whenShown<QMessageBox>([=, &questions, &refuseAndChoose](QMessageBox* question) {
            questions << question->text();
            chooseFile(names[0]);
            if (names.size() > 1) refuseAndChoose(names.mid(1));
            question->button(QMessageBox::No)->click();
        });
    };
    whenShown<QFileDialog>([&](QFileDialog* dialog) {
        // Rejecting the file dialog raises the first question, so the chain has to be ready
        // before.
        refuseAndChoose({before, folder.filePath("now")});
        dialog->reject();
    });
    window.action("actionRecord").trigger();
    // The name was given as "now"; the ending is added.
    EXPECT_TRUE(QFile::exists(folder.filePath("now.bin")));
    EXPECT_EQ(questions, QStringList({"Do you want to throw the recording away?",
                                      "There is already:\n" + before + "\n\nDo you want to replace it?"}));
    EXPECT_EQ(readFile(before), "the recording of yesterday");
}

TEST(Recording, TellsWhatItLacksBeforeItAsksForAName)
{
    const QTemporaryDir folder;
    const uint16_t port = freePort();
    const Sensor sensor(port);
    Session window(3437, port);
    window.action("actionRecord").trigger();
    {
        // Each list takes 8 + 12296 bytes after a header of 168. Eight lists end at 98600 bytes,
        // and the ninth would need 110904.
        const FileSizeLimit full(100000); // 8 lists
        EXPECT_TRUE(happens([&] { return hasLabel(window, "Recording Error... File too large"); }));
        // More lists fail during this pause, and after the limit is lifted others are written
        // again. Their counts depend on timing, so the message is matched with a pattern.
        pause(500);
    }
    pause(500);
    QString text;
    // The message comes before the file dialog, so the name is prepared while the message is still
    // open.
    whenShown<QMessageBox>([&](QMessageBox* box) {
        text = box->text();
        chooseFile(folder.filePath("walk.bin"));
        box->accept();
    });
    window.action("actionRecord").trigger();
    EXPECT_THAT(text.toStdString(), testing::MatchesRegex("The recording is not whole.\n[0-9]+ of [0-9]+ target lists "
                                                          "could not be written: File too large"));
    EXPECT_TRUE(QFile::exists(folder.filePath("walk.bin")));
    awaitLists(window, 2); // without the recorder
}

TEST(Recording, HoldsEachListOfASensorThatDoesNotNumberThemOnce)
{
    const QTemporaryDir folder;
    recHeader_t header;
    header.productCode = 3437;
    // Must be the size that the reader hands over, because the recorder refuses frames of another
    // length.
    header.frameLength = sizeof(ETHTargetList);
    qRecordData recorder(header);
    std::atomic<int> frames{0};
    // Connected without a receiver object, the function runs in whichever thread emits the signal;
    // hence the atomic counter.
    QObject::connect(&recorder, &qRecordData::signalEncode, [&] { ++frames; });

    const uint16_t port = freePort();
    ETHHandle* handle;
    ASSERT_EQ(ETH_initSystem(&handle, 127, 0, 0, 2, port), ETH_OK);
    {
        // The reader lives in an inner block so that it is gone before the handle it reads from is
        // closed.
        ethernetread reader(handle, 3437);
        reader.setRecorder(&recorder);
        fake::UdpSensor line("127.0.0.2", port);
        const std::vector<fake::Target> all(512, fake::targetAt(30, 0));
        // The first two lists share number 0 and differ only in range, so a reader that skipped
        // repeated numbers would record just one of them. The last one has 512 targets.
        for (const auto& list : {fake::targetList(0, {fake::targetAt(10, 0)}),
                                 fake::targetList(0, {fake::targetAt(20, 0)}), fake::targetList(1, all)}) {
            const int before = frames;
            line.send(list);
            EXPECT_TRUE(happens([&] { return frames > before; }));
            // Leaves time for a list to be recorded a second time, which the exact count of 3 at
            // the end would show.
            pause(100);
        }
    }
    ETH_exitSystem(handle);
    EXPECT_EQ(frames, 3);
}

TEST(Recording, HoldsWhatTheAnalyzerReads)
{
    const QTemporaryDir folder;
    qputenv("FAKE_BEAGLE_PORT", QByteArray::number(freePort()));
    fake_beagle_fail("");
    recHeader_t header;
    header.productCode = 3423;
    header.frameLength = sizeof(SpiFrame);
    qRecordData recorder(header);
    std::atomic<int> frames{0};
    QObject::connect(&recorder, &qRecordData::signalEncode, [&] { ++frames; });

    beagleRead reader;
    ASSERT_TRUE(reader.isReady());
    reader.setRecorder(&recorder);
    reader.startReading();
    fake::UdpSensor line("127.0.0.1", fake::analyzerPort());
    // Goes from many targets to none, so that targets left over from the list before would be
    // seen. An empty list is recorded as well.
    for (const size_t targets : {300, 2, 0}) {
        const int before = frames;
        line.send(fake::spiTargetList(3423, std::vector<fake::Target>(targets, fake::targetAt(20, 30, 2))));
        EXPECT_TRUE(happens([&] { return frames > before; }));
    }
    // Taken away from the reader first, so that nothing is written while the file is moved to its
    // place.
    reader.setRecorder(nullptr);
    EXPECT_EQ(recorder.keepRecording(folder.filePath("spi.bin")), "");

    qPlaybackData recording;
    ASSERT_TRUE(recording.slotLoadFile(folder.filePath("spi.bin")));
    // Of the 300 targets sent first 256 come back; the shorter lists come back whole.
    for (const int targets : {256, 2, 0}) {
        const auto frame = recording.getNextFrame();
        ASSERT_TRUE(frame);
        EXPECT_EQ(frame->targets.size(), targets);
        for (const targetList_vx& target : frame->targets)
            EXPECT_TRUE(isSame(target, fake::targetAt(20, 30, 2)));
    }
}

TEST(Recording, HoldsWhatComesOverTheSerialLine)
{
    // Needed for a queued signal: Qt can not carry a list of an unregistered type from one thread
    // to another.
    qRegisterMetaType<QList<targetList_vx>>();
    const QTemporaryDir folder;
    recHeader_t header;
    header.productCode = 3417;
    header.frameLength = sizeof(UartFrame);
    header.reserved[0] = UartFormat;
    qRecordData recorder(header);

    FakeSensor sensor(3417);
    SensorLink link([](const QString&) {});
    ASSERT_EQ(link.open(QString::fromStdString(sensor.port()), ZervBaud115200, 100, 1000), ZervSuccess);
    QList<QList<targetList_vx>> shown;
    {
        serialread reader(link.handle(), 3417);
        reader.setRecorder(&recorder);
        // With qApp as receiver the function runs in the main thread, so shown needs no lock.
        QObject::connect(&reader, &serialread::signalPlotTargetData, qApp,
                         [&](const QList<targetList_vx>& list) { shown.append(list); });
        // The numbers are sent with the high byte first: 0x41 0x20 0 0 is the float 10. The answer
        // is then filled up to 2564 bytes.
        FakeSensor::Bytes one = {0xDA, 1,    0, 1, 0x41, 0x20, 0, 0, 0,    0, 0, 7,  // angle 10
                                 0x42, 0xC8, 0, 0, 0xBF, 0x80, 0, 0, 0x40, 0, 0, 0}; // range 100, velocity -1, signal 2
        one.resize(2564);
        FakeSensor::Bytes none = {0xDA, 1, 0, 0};
        none.resize(2564);
        // Promises one target but ends after four bytes. It stands between two good answers, so it
        // must neither be shown nor spoil the one after it.
        const FakeSensor::Bytes tooShort = {0xDA, 1, 0, 1};
        for (const FakeSensor::Bytes& answer : {one, tooShort, none})
            sensor.answerNext(answer);
        // Two lists from three answers, since the short one gives none.
        EXPECT_TRUE(happens([&] { return shown.size() == 2; }));
    }
    EXPECT_EQ(recorder.keepRecording(folder.filePath("uart.bin")), "");

    qPlaybackData recording;
    ASSERT_TRUE(recording.slotLoadFile(folder.filePath("uart.bin")));
    for (const int targets : {1, 0}) {
        const auto frame = recording.getNextFrame();
        ASSERT_TRUE(frame);
        // The shown and the recorded list of the same answer are checked alike; takeFirst keeps
        // the two in step.
        for (const QList<targetList_vx>& list : {shown.takeFirst(), frame->targets}) {
            ASSERT_EQ(list.size(), targets);
            for (const targetList_vx& target : list)
                EXPECT_TRUE(isSame(target, {2, 100, -1, 10}));
        }
    }
}
