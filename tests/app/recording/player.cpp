/*
 * Builds recordings byte by byte, lets the player load them and compares the signals it sends. A
 * test writes a file to a temporary folder, passes its path to slotLoadFile and reads from a
 * Listener whether it was accepted, how many frames and which cycle time were found, and what was
 * shown. Loading shows the first frame at once, and frames count from 1. Apart from one test that
 * runs the playback, frames change by direct calls of slots. Two tests join a playbackControl to
 * the player to read the times as a user sees them.
 */
#include "recording/playbackcontrol.h"
#include "recording/playbackthread.h"
#include "sample.h"
#include "windows.h"

#include <QFileDialog>
#include <QLabel>
#include <cmath>
#include <limits>

namespace {

// What a player sends.
struct Listener
{
    // The slots capture this, so a Listener has to stay where it was made. Without a receiver
    // object Qt calls them directly, within the emit.
    Listener()
    {
        QObject::connect(&player, &playbackThread::signalFileLoaded,
                         [this](const QString&, bool valid) { loaded.push_back(valid); });
        QObject::connect(&player, &playbackThread::signalSetFileInfo, [this](int count, int) { frames = count; });
        QObject::connect(&player, &playbackThread::signalSetCycleTime, [this](int ms) { cycleTime = ms; });
        QObject::connect(&player, &playbackThread::signalCurrentFrame, [this](int frame) { shown.push_back(frame); });
        QObject::connect(&player, &playbackThread::signalResetAllTracks, [this] { shown.push_back(-1); });
        QObject::connect(&player, &playbackThread::signalPlotTargetData,
                         [this](const QList<targetList_vx>& list) { targets = list; });
    }

    // Clears it first, so that each check tells of the latest actions only.
    std::vector<int> shownBy(const std::function<void()>& actions)
    {
        shown.clear();
        actions();
        return shown;
    }

    playbackThread player;
    std::vector<bool> loaded;
    // Stays -1 if the player sends nothing, which tells a refused file from one with 0 frames.
    int frames = -1;
    int cycleTime = -1;
    std::vector<int> shown; // numbers of frames; -1 where the tracks are reset
    QList<targetList_vx> targets;
};

class PlayerTest : public testing::Test
{
protected:
    // The file name is the same for each call, so a new recording takes the place of the last one.
    QString write(const QByteArray& content) { return writeFile(folder.filePath("walk.bin"), content); }

    const QTemporaryDir folder;
    Listener listener;
    playbackThread& player = listener.player;
};

using Frames = std::vector<int>;

// Takes the bytes by value, so that changing the copy leaves the caller's recording whole.
QByteArray with(QByteArray bytes, int offset, uint32_t value)
{
    put(bytes, offset, value);
    return bytes;
}

} // namespace

TEST_F(PlayerTest, PlaysWhatIsWholeAndRefusesWhatIsNoRecording)
{
    const QByteArray whole = sampleRecording(3);
    // The header takes 168 bytes, with the frame length at offset 72; a record is 8 bytes of time
    // and a frame. A last frame that is cut is left out, but 167 bytes are no header. The length
    // 0xFFFFFFFF plus 8 would wrap to 7 in 32 bits, and frames would be found where none fits.
    const struct
    {
        const char* name;
        QByteArray content;
        bool valid;
        int frames;
        // 100 where the times tell nothing, as with one frame or equal times. Gaps of 100, 200 and
        // 400 average to 233, while 190 becomes 200.
        int cycleTime;
    } cases[] = {
        {"whole", whole, true, 3, 100},
        {"cut in its last frame", whole.left(whole.size() - 1), true, 2, 100},
        {"with one frame", sampleRecording(1), true, 1, 100},
        {"without a frame", sampleHeader(), true, 0, 100},
        {"frames at one time", sampleRecording(1) + record(1700000000100, sampleFrame(20, 2)), true, 2, 100},
        {"clock set back", sampleRecording(2) + record(1600000000000, sampleFrame(30, 3)), true, 3, 100},
        {"frames 100, 200 and 400 ms apart",
         sampleRecording(2) + record(1700000000400, sampleFrame(30, 3)) + record(1700000000800, sampleFrame(40, 4)),
         true, 4, 233},
        {"frames 190 ms apart", sampleRecording(1) + record(1700000000290, sampleFrame(20, 2)), true, 2, 200},
        {"longest frames", with(whole, 72, 0xFFFFFFFF), true, 0, 100},
        {"cut in its header", whole.left(167), false, -1, -1},
        {"damaged at the start", with(whole, 4, 0), false, -1, -1},
        {"damaged at the end of the header", with(whole, 156, 0), false, -1, -1},
        {"frames too short for their targets", with(whole, 72, FrameLength - 1), false, -1, -1},
    };
    for (const auto& file : cases) {
        // Hides the one of the fixture, so that each file starts with the -1 values again.
        Listener listener;
        listener.player.slotLoadFile(write(file.content));
        EXPECT_EQ(listener.loaded, std::vector<bool>{file.valid}) << file.name;
        EXPECT_EQ(listener.frames, file.frames) << file.name;
        EXPECT_EQ(listener.cycleTime, file.cycleTime) << file.name;
        // true compares as 1: a sample frame holds one target, and none is sent if there is no
        // frame.
        EXPECT_EQ(listener.targets.size(), file.frames > 0) << file.name;
    }
}

TEST_F(PlayerTest, PlaysAsFastAsItWasRecorded)
{
    const struct
    {
        const char* name;
        std::vector<int> intervals; // one after the other, again and again
        int frames;
        std::vector<int> interruptions; // in the middle
        // Pauses must not count: 200 gaps of 100 and one of 45000 average to 323, yet 100 is
        // expected. The most frequent gap will not do either: nine of 0 and one of 500 give 50,
        // and 200 of 500 with 200 of 1000 give 750.
        int cycleTime;
    } cases[] = {
        {"a closed lid", {100}, 200, {45000}, 100},
        {"two, in a few frames", {50}, 5, {3600000, 45000}, 50},
        {"in three frames", {50}, 1, {45000}, 50},
        {"a clock set back and forth", {50}, 200, {-3600000, 50, 3600000}, 50},
        {"every 99.995 ms", {100}, 199, {99}, 100},
        {"an analyzer that sends twice a second", {0, 0, 0, 0, 0, 0, 0, 0, 0, 500}, 600, {}, 50},
        {"a slow sensor", {3000}, 20, {45000}, 3000},
        {"a sensor that sends half as often for a while", {500}, 200, std::vector<int>(200, 1000), 750},
    };
    for (const auto& recording : cases) {
        QByteArray content = sampleHeader();
        uint64_t time = 1700000000000;
        // A negative interval wraps around in the unsigned sum and so still sets the clock back by
        // the right amount.
        const auto add = [&](int interval) { content += record(time += interval, sampleFrame(10, 1)); };
        add(0);
        for (int i = 0; i < recording.frames; ++i) {
            // With one interval this is at i = 0, so the pause comes first and the three frames
            // lie at 0, 45000 and 45050 ms.
            if (i == recording.frames / 2)
                std::for_each(recording.interruptions.begin(), recording.interruptions.end(), add);
            add(recording.intervals[i % recording.intervals.size()]);
        }
        player.slotLoadFile(write(content));
        EXPECT_EQ(listener.cycleTime, recording.cycleTime) << recording.name;
    }
}

TEST_F(PlayerTest, CountsPausesInItsTimesAndBeginsAfreshAfterThem)
{
    playbackControl window;
    QObject::connect(&player, &playbackThread::signalSetFileInfo, &window, &playbackControl::slotSetFileInfo);
    QObject::connect(&player, &playbackThread::signalCurrentFrame, &window, &playbackControl::slotSetCurrentFrame);
    const auto time = [&](const char* label) { return window.findChild<QLabel*>(label)->text(); };
    QByteArray content = sampleHeader();
    // The gaps alternate between 700 and 300 ms, 500 on average, and must not be taken for pauses.
    for (int i = 0; i < 1200; ++i) // 5 minutes, an hour without lists, and 5 minutes; every other list comes late
        content += record(1700000000000 + i * 500 + i % 2 * 200 + (i < 600 ? 0 : 3600550), sampleFrame(10, 1));
    player.slotLoadFile(write(content));
    // 1200 frames of 500 ms make 10 minutes, and the pause adds an hour.
    EXPECT_EQ(time("lEndTime"), "01:10:00");
    player.slotSetFrameNr(599);
    EXPECT_EQ(listener.shownBy([&] { player.slotNextFrame(); }), Frames{600});
    // Frame 600 was stored at 299,700 ms, but is counted as 600 periods of 500 ms.
    EXPECT_EQ(time("lActTime"), "00:05:00");
    // The tracks are reset once, just before the first frame after the pause.
    EXPECT_EQ(listener.shownBy([&] { player.slotNextFrame(), player.slotNextFrame(); }), (Frames{-1, 601, 602}));
    EXPECT_EQ(time("lActTime"), "01:05:01");
}

TEST_F(PlayerTest, TellsWhenEachFrameCame)
{
    playbackControl window;
    QObject::connect(&player, &playbackThread::signalSetFileInfo, &window, &playbackControl::slotSetFileInfo);
    QObject::connect(&player, &playbackThread::signalCurrentFrame, &window, &playbackControl::slotSetCurrentFrame);
    const auto time = [&](const char* label) { return window.findChild<QLabel*>(label)->text().toStdString(); };
    const struct
    {
        const char* name;
        std::function<int(int)> time; // of a frame, from 0; in ms
        // Times at frames 150 and 300. At 99.6 ms these are 14.94 and 29.88 s, where a period
        // rounded to 100 would give 15 and 30. In the third case 150 frames of 100 ms and 150 of
        // 1000 ms make 165 s.
        const char *half, *end;
    } cases[] = {
        {"every 99.6 ms", [](int i) { return i * 996 / 10; }, "00:00:14", "00:00:29"},
        {"a first frame that came late", [](int i) { return i * 100 + (i ? 0 : 7); }, "00:00:15", "00:00:30"},
        {"a sensor that sends less often later", [](int i) { return i * 100 + std::max(i - 149, 0) * 900; }, "00:00:15",
         "00:02:45"},
        {"a clock set back", [](int i) { return i * 996 / 10 - (i < 100 ? 0 : 3600000); }, "00:00:14", "00:00:29"},
        {"no times", [](int) { return 0; }, "00:00:15", "00:00:30"},
    };
    for (const auto& recording : cases) {
        QByteArray content = sampleHeader();
        for (int i = 0; i < 300; ++i)
            content += record(1700000000000 + recording.time(i), sampleFrame(10, 1));
        player.slotLoadFile(write(content));
        EXPECT_EQ(time("lEndTime"), recording.end) << recording.name;
        player.slotSetFrameNr(150);
        EXPECT_EQ(time("lActTime"), recording.half) << recording.name;
        player.slotSetFrameNr(300);
        EXPECT_EQ(time("lActTime"), recording.end) << recording.name;
    }
}

TEST_F(PlayerTest, GoesToAnyFrame)
{
    player.slotLoadFile(write(sampleRecording(3)));
    EXPECT_EQ(listener.shown, (Frames{-1, 1}));
    EXPECT_EQ(listener.shownBy([&] { player.slotNextFrame(), player.slotNextFrame(); }), (Frames{2, 3}));
    EXPECT_EQ(listener.targets[0].range, 30);
    EXPECT_EQ(listener.shownBy([&] { player.slotNextFrame(); }), Frames{}) << "the end";
    EXPECT_EQ(listener.shownBy([&] { player.slotPreviousFrame(); }), Frames{2});
    // At frame 1 a step back shows frame 1 again, whereas the numbers 0 and 4 below are ignored.
    EXPECT_EQ(listener.shownBy([&] { player.slotSetFrameNr(1), player.slotPreviousFrame(); }), (Frames{1, 1}));
    EXPECT_EQ(listener.shownBy([&] { player.slotSetFrameNr(0), player.slotSetFrameNr(4); }), Frames{});
    EXPECT_EQ(listener.shownBy([&] { player.slotSetFrameNr(3), player.slotRewind(); }), (Frames{3, -1, 1}));
    EXPECT_EQ(listener.targets[0].range, 10);

    player.slotSetAutoRewind(true);
    player.slotSetFrameNr(3);
    player.slotChangeCycleTime(1);
    listener.shown.clear();
    player.slotPlaybackStart();
    EXPECT_TRUE(happens([&] { return listener.shown.size() >= 5; }));
    player.slotPlaybackPause();
    // More frames may have come before the pause, so just the first five are compared: from the
    // last frame the player resets, plays 1 to 3 and starts over.
    listener.shown.resize(5);
    EXPECT_EQ(listener.shown, (Frames{-1, 1, 2, 3, -1}));
}

TEST_F(PlayerTest, LeavesNothingOfTheLastRecordingAndTellsWhy)
{
    QStringList reasons;
    QObject::connect(&player, &playbackThread::signalNothingToShow, [&](const QString& why) { reasons << why; });
    const QByteArray ofDsp = with(sampleRecording(3), 32, 3659);
    for (const QByteArray& recording : {sampleHeader(), ofDsp}) {
        // Loaded anew in each round, so that there is something to clear: the tracks, the frame
        // number, which goes to 0, and the targets.
        player.slotLoadFile(write(sampleRecording(3)));
        ASSERT_EQ(listener.targets.size(), 1);
        EXPECT_EQ(listener.shownBy([&] { player.slotLoadFile(write(recording)); }), (Frames{-1, 0}));
        EXPECT_EQ(listener.targets.size(), 0);
    }
    EXPECT_EQ(reasons, QStringList({"The recording has no frames.", "Playback File not supported. Unkown product code: "
                                                                    "3659 and/or reserved[0] Flag: 0"}));
}

TEST_F(PlayerTest, FindsFramesBehindTenGigabytes)
{
    constexpr qint64 Frames = 1000000;
    QFile file(write(sampleHeader()));
    ASSERT_TRUE(file.open(QIODevice::ReadWrite));
    // Seeking past the end and writing there leaves a gap that reads as zeros, so the frames
    // before need not be written. Frames is a qint64 to keep this offset 64 bits wide.
    ASSERT_TRUE(file.seek(168 + (Frames - 1) * (8 + FrameLength)));
    file.write(record(0, sampleFrame(77, 1)));
    file.close();
    player.slotLoadFile(file.fileName());
    EXPECT_EQ(listener.frames, Frames);
    player.slotSetFrameNr(Frames);
    ASSERT_EQ(listener.targets.size(), 1);
    EXPECT_EQ(listener.targets[0].range, 77);
}

TEST_F(PlayerTest, ReadsTheTargetsOfEveryModel)
{
    const struct
    {
        uint32_t model, format;
        int length;
        int countOffset, firstTarget, targetLength;
        int signal, range, velocity, angle; // offsets in a target
        // The numbers fit together: 4 + 512 * 24 = 12292 is where the count of 3436 and 3548 lies,
        // behind the targets, and 4 + 64 * 40 = 2564 is the whole frame of 3417, whose count comes
        // first.
        int most;
    } cases[] = {
        {3436, 0, 12296, 12292, 4, 24, 0, 4, 8, 12, 512}, {3437, 1, 6148, 0, 4, 24, 0, 4, 8, 12, 256},
        {3548, 7, 12296, 12292, 4, 24, 0, 4, 8, 12, 512}, {3422, 0, 6148, 0, 4, 24, 0, 4, 8, 12, 256},
        {3423, 9, 6148, 0, 4, 24, 0, 4, 8, 12, 256},      {9999, 2, 6148, 0, 4, 24, 0, 4, 8, 12, 256},
        {3417, 3, 2564, 0, 4, 40, 16, 8, 12, 0, 64},
    };
    for (const auto& source : cases) {
        QByteArray frame(source.length, 0);
        // A count far above what the frame holds; the player has to stop at the number in most.
        put<uint16_t>(frame, source.countOffset, 0xFFFF);
        for (int i = 0; i < source.most; ++i) {
            const int target = source.firstTarget + i * source.targetLength;
            put(frame, target + source.signal, 3.f);
            put(frame, target + source.range, i + 1.f);
            put(frame, target + source.velocity, -2.f);
            put(frame, target + source.angle, 40.f);
        }
        // The second target gets a range that is not a number and the third an infinite angle.
        // Both have to be dropped, hence most - 2 below, while the last target keeps the range
        // most.
        put(frame, source.firstTarget + source.targetLength + source.range, std::nanf(""));
        put(frame, source.firstTarget + 2 * source.targetLength + source.angle, std::numeric_limits<float>::infinity());
        // Offset 32 holds the model and 76 the format; the length of a frame follows at 72.
        QByteArray header = with(with(sampleHeader(), 32, source.model), 76, source.format);
        put(header, 72, source.length);
        player.slotLoadFile(write(header + record(0, frame)));

        ASSERT_EQ(listener.targets.size(), source.most - 2) << source.model;
        const targetList_vx &first = listener.targets.first(), &last = listener.targets.last();
        EXPECT_EQ(first.range, 1) << source.model;
        EXPECT_EQ(last.range, source.most) << source.model;
        EXPECT_EQ(last.signal, 3) << source.model;
        EXPECT_EQ(last.velocity, -2) << source.model;
        EXPECT_EQ(last.angle, 40) << source.model;
    }
}

TEST_F(PlayerTest, KeepsItsRecordingWhenNoOtherIsChosen)
{
    player.slotLoadFile(write(sampleRecording(3)));
    whenShown<QFileDialog>([](QFileDialog* dialog) { dialog->reject(); });
    player.slotChooseFile();
    player.slotLoadFile(writeFile(folder.filePath("other.bin"), "no recording"));
    EXPECT_EQ(listener.loaded, (std::vector<bool>{true, false})) << "no word of the cancelled dialog";
    // Frame 2 follows frame 1 of the first load, so the position has survived the refused file
    // too.
    EXPECT_EQ(listener.shownBy([&] { player.slotNextFrame(); }), Frames{2});
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
