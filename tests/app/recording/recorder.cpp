/*
 * Checks qRecordData by the bytes and files it leaves, and with it replaceFile and moveFile.
 * RecorderTest points TMPDIR at a folder of its own, so a test can find the files of a running
 * recording and see whether they are gone afterwards. A test saves sample frames, then either
 * calls keepRecording or lets the recorder be destroyed, and looks at the contents, the messages
 * and the names signalled for the video. FileSizeLimit makes writing fail within a block, so what
 * follows the block shows how the code recovers.
 */
#include "common/replacefile.h"
#include "fulldisk.h"
#include "latedisk.h"
#include "recording/qrecorddata.h"
#include "sample.h"

#include <QDateTime>
#include <QDir>
#include <QStorageInfo>
#include <QTemporaryDir>
#include <QWidget>
#include <atomic>
#include <gmock/gmock.h>
#include <sys/stat.h>
#include <thread>

namespace {

// Holds the folders and a header whose values match sampleHeader byte for byte; a change to one
// needs the same change to the other. For example, the 49 of the version is the 31 in the hex text
// there.
class RecorderTest : public testing::Test
{
protected:
    RecorderTest()
    {
        // Has to happen before a test makes its recorder, which is to put its files there.
        qputenv("TMPDIR", temporary.path().toLocal8Bit());
        header.appVersion = {1, 3, 49};
        header.productCode = 3437;
        header.firmwareVersion = {1, 2, 7};
        header.rfeHardwareVersion = {2, 1, 3};
        header.dspHardwareVersion = {3, 1, 5};
        header.serialNumber = 0x1122334455667788;
        header.frameLength = FrameLength;
    }
    ~RecorderTest() override { qputenv("TMPDIR", before); }

    // Their folder, and its files.
    QFileInfoList temporaryFolders() const
    {
        return QDir(temporary.path()).entryInfoList(QDir::AllEntries | QDir::NoDotAndDotDot);
    }
    QStringList temporaryFiles() const
    {
        // Names without their folder, so that they can be compared with suggestedName.
        QStringList files;
        for (const QFileInfo& folder : temporaryFolders())
            files << QDir(folder.filePath()).entryList(QDir::Files);
        return files;
    }

    // Members are initialized before the body of the constructor runs, so this is still the old
    // value, which the destructor puts back.
    const QByteArray before = qgetenv("TMPDIR");
    const QTemporaryDir temporary, folder;
    recHeader_t header;
};

} // namespace

TEST_F(RecorderTest, WritesEveryByteInItsPlace)
{
    // Has letters beyond ASCII, spaces and a second dot. Only the last ending may be exchanged for
    // the video's name, or "3.5" would be cut.
    const QString name = folder.filePath("Straße 3.5 – 東.bin");
    writeFile(name, "the recording of yesterday");
    const QByteArray frame = sampleFrame(10, 1);
    QStringList videos;
    int pictures = 0;

    qRecordData recorder(header);
    QObject::connect(&recorder, &qRecordData::signalEncode, [&] { ++pictures; });
    QObject::connect(&recorder, &qRecordData::signalStopEncoder, [&](const QString& video) { videos << video; });
    EXPECT_TRUE(QRegExp("\\d{8}_\\d{6}_3437_dataStream\\.bin").exactMatch(recorder.suggestedName()));
    const qint64 start = QDateTime::currentMSecsSinceEpoch();
    EXPECT_TRUE(recorder.saveFrame(frame, FrameLength));
    // A refused frame must leave no trace: the size, the two time stamps and the count of pictures
    // below all expect two frames.
    EXPECT_FALSE(recorder.saveFrame(frame, FrameLength - 1)) << "all frames have one length";
    EXPECT_TRUE(recorder.saveFrame(frame, FrameLength));
    const qint64 end = QDateTime::currentMSecsSinceEpoch();
    // The older file stays as it is until keepRecording.
    EXPECT_EQ(readFile(name), "the recording of yesterday");
    EXPECT_EQ(recorder.keepRecording(name), "");

    const QByteArray written = readFile(name);
    // A header of 168 bytes, then 8 bytes of time before each frame: 168 + 2 * 12304 = 24776.
    ASSERT_EQ(written.size(), 168 + 2 * (8 + FrameLength));
    EXPECT_EQ(written.left(168).toHex(' '), sampleHeader().toHex(' '));
    // The records begin at 168 and 12472. Both times must lie between start and end.
    for (const int offset : {168, 168 + 8 + FrameLength}) {
        qint64 time;
        std::memcpy(&time, written.constData() + offset, sizeof time);
        EXPECT_TRUE(start <= time && time <= end) << time;
        EXPECT_EQ(written.mid(offset + 8, FrameLength), frame);
    }
    EXPECT_EQ(pictures, 2);
    EXPECT_EQ(videos, QStringList(folder.filePath("Straße 3.5 – 東.avi")));
    EXPECT_EQ(temporaryFiles(), QStringList());
}

TEST_F(RecorderTest, PutsRawFramesIntoAFileOfTheirOwn)
{
    // More than 2 MB, so it is not put on the stack.
    const auto raw = std::make_unique<RawFrame>();
    raw->rawData.frameNumber = 5;
    qRecordData recorder(header);
    recorder.saveFrame(sampleFrame(10, 1), FrameLength);
    EXPECT_TRUE(recorder.saveRawFrame(*raw));
    recorder.saveFrame(sampleFrame(20, 2), FrameLength);
    // The second name is there only because a raw frame was saved; the ending becomes ".raw.bin".
    EXPECT_EQ(recorder.filesOf("/walk.bin"), QStringList({"/walk.bin", "/walk.raw.bin"}));
    EXPECT_EQ(recorder.keepRecording(folder.filePath("walk.bin")), "");

    EXPECT_EQ(readFile(folder.filePath("walk.bin")).size(), 168 + 2 * (8 + FrameLength));
    const QByteArray written = readFile(folder.filePath("walk.raw.bin"));
    ASSERT_EQ(written.size(), 168 + 8 + 2109516);
    QByteArray rawHeader = sampleHeader();
    // Both headers are equal but for the frame length at byte 72.
    put(rawHeader, 72, 2109516);
    EXPECT_EQ(written.left(168).toHex(' '), rawHeader.toHex(' '));
    EXPECT_EQ(std::memcmp(written.constData() + 176, raw.get(), sizeof *raw), 0);
}

TEST_F(RecorderTest, TakesAwayTheRawFramesOfTheRecordingThatItReplaces)
{
    const QString name = folder.filePath("walk.bin"), rawName = folder.filePath("walk.raw.bin");
    const auto raw = std::make_unique<RawFrame>();
    // Asks for the names before keeping the recording, since the answer depends on which files are
    // there at that moment.
    const auto record = [&](bool withRawFrames) {
        qRecordData recorder(header);
        recorder.saveFrame(sampleFrame(10, 1), FrameLength);
        if (withRawFrames) recorder.saveRawFrame(*raw);
        const QStringList files = recorder.filesOf(name);
        EXPECT_EQ(recorder.keepRecording(name), "");
        return files;
    };
    record(true);
    // No raw frames this time, yet their file is listed, because it belongs to the replaced
    // recording and will be removed.
    EXPECT_EQ(record(false), QStringList({name, rawName})) << "the user is asked";
    EXPECT_FALSE(QFile::exists(rawName));

    writeFile(rawName, sampleRecording(1)); // somebody has called another recording so
    // The file has the name of a raw recording, but its header tells the length of ordinary
    // frames, so it is neither listed nor touched.
    EXPECT_EQ(record(false), QStringList(name));
    EXPECT_EQ(readFile(rawName), sampleRecording(1));

    record(true);
    QFile::remove(name);
    EXPECT_EQ(record(false), QStringList(name));
    EXPECT_TRUE(QFile::exists(rawName)) << "nothing was replaced";
}

TEST_F(RecorderTest, GoesOnAfterAFrameThatTheDiskDidNotTake)
{
    const QString name = folder.filePath("walk.bin");
    qRecordData recorder(header);
    EXPECT_TRUE(recorder.saveFrame(sampleFrame(10, 1), FrameLength));
    {
        // Room for the first record and 5000 bytes of the second, so that the writing breaks off
        // within a frame.
        const FileSizeLimit full(168 + 8 + FrameLength + 5000);
        EXPECT_FALSE(recorder.saveFrame(sampleFrame(20, 2), FrameLength));
        EXPECT_EQ(recorder.errorString(), "File too large");
    }
    EXPECT_TRUE(recorder.saveFrame(sampleFrame(30, 3), FrameLength));
    EXPECT_EQ(recorder.loss(), "1 of 3 target lists could not be written: File too large");
    recorder.keepRecording(name);
    const QByteArray written = readFile(name);
    // The broken piece is gone and the third frame follows the first directly. Otherwise each
    // later frame would be read from the wrong place.
    ASSERT_EQ(written.size(), 168 + 2 * (8 + FrameLength));
    EXPECT_EQ(written.right(FrameLength), sampleFrame(30, 3));
}

TEST_F(RecorderTest, KeepsTheDataWhenTheyCanNotGoToTheirPlace)
{
    const QString place = folder.filePath("no such folder/walk.bin");
    QString message, temporaryName;
    QStringList videos;
    {
        qRecordData recorder(header);
        QObject::connect(&recorder, &qRecordData::signalStopEncoder, [&](const QString& video) { videos << video; });
        // Looked up while the recorder lives, as its folder has a name that the test can not know
        // beforehand.
        temporaryName = QDir(temporaryFolders().value(0).filePath()).filePath(recorder.suggestedName());
        recorder.saveFrame(sampleFrame(10, 1), FrameLength);
        message = recorder.keepRecording(place);
    }
    EXPECT_TRUE(message.contains(place) && message.contains(temporaryName)) << message.toStdString();
    EXPECT_EQ(readFile(temporaryName).size(), 168 + 8 + FrameLength);
    // replace changes temporaryName itself, so this stands after its last use as the name of the
    // recording.
    EXPECT_EQ(videos, QStringList(temporaryName.replace(".bin", ".avi"))) << "beside its recording";
}

TEST_F(RecorderTest, LeavesWhatTheUserPutWhereItGrew)
{
    QString place;
    {
        qRecordData recorder(header);
        recorder.saveFrame(sampleFrame(10, 1), FrameLength);
        place = temporaryFolders().value(0).filePath();
        // The chosen place is the recorder's own temporary folder, which its destructor must then
        // leave alone.
        EXPECT_EQ(recorder.keepRecording(place + "/walk.bin"), "");
    }
    EXPECT_EQ(readFile(place + "/walk.bin").size(), 168 + 8 + FrameLength);
}

TEST(ReplacedFile, StaysWhenTheDiskIsFull)
{
    const QTemporaryDir folder;
    const QString name = writeFile(folder.filePath("site.xml"), "old");
    // One byte over the limit and far over it: a short text may stay in a buffer and fail only at
    // the end, a long one fails earlier.
    for (const int length : {101, 100000}) {
        const FileSizeLimit full(100);
        EXPECT_EQ(replaceFile(name, QByteArray(length, 'x')).toStdString(),
                  "Can´t save " + name.toStdString() + ": File too large");
    }
    const LateDisk full;
    EXPECT_EQ(replaceFile(name, "new").toStdString(), "Can´t save " + name.toStdString() + ": Disk quota exceeded");
    EXPECT_EQ(readFile(name), "old");
}

TEST(MovedFile, LetsTheWindowsDrawWhileItGoesToAnotherDisk)
{
    const QTemporaryDir disk, memory("/dev/shm/");
    // On one disk a rename would do, and there would be no copying to wait for.
    ASSERT_NE(QStorageInfo(disk.path()).rootPath(), QStorageInfo(memory.path()).rootPath());
    struct : QWidget
    {
        void paintEvent(QPaintEvent*) override { isDrawn = true; }
        std::atomic<bool> isDrawn{false};
    } window;

    // A file that does not end before the window has drawn.
    const QString name = memory.filePath("walk.bin");
    // A reader of a pipe reaches the end only when the writer closes it, so the move lasts as long
    // as the thread below wants.
    ASSERT_EQ(mkfifo(name.toLocal8Bit(), 0600), 0);
    bool wasDrawn = false;
    std::thread writer([&] {
        QFile pipe(name);
        pipe.open(QIODevice::WriteOnly);
        // Gives up after 3000 * 10 ms, half a minute, so a window that is not drawn fails the test
        // instead of blocking it.
        for (int i = 0; i < 3000 && !window.isDrawn; ++i)
            std::this_thread::sleep_for(std::chrono::milliseconds(10));
        // Noted before anything is written, while the move can not have ended. It is read only
        // after join and so needs no atomic.
        wasDrawn = window.isDrawn;
        pipe.write("all of it");
    });
    // Showing only asks for the drawing; paintEvent comes when moveFile lets events through.
    window.show();
    EXPECT_EQ(moveFile(name, disk.filePath("walk.bin")), "");
    writer.join();
    EXPECT_TRUE(wasDrawn);
    EXPECT_EQ(readFile(disk.filePath("walk.bin")), "all of it");
    EXPECT_FALSE(QFile::exists(name));
}

TEST_F(RecorderTest, LeavesNothingOfWhatNobodyWants)
{
    QStringList videos;
    {
        qRecordData recorder(header);
        QObject::connect(&recorder, &qRecordData::signalStopEncoder, [&](const QString& video) { videos << video; });
        recorder.saveFrame(sampleFrame(10, 1), FrameLength);
        EXPECT_EQ(temporaryFiles(), QStringList(recorder.suggestedName()));
        // Without the right to enter the folder, others can not open the files in it, whatever
        // rights the files have.
        EXPECT_FALSE(temporaryFolders().value(0).permissions() & (QFile::ExeOther | QFile::ExeGroup))
            << "others can read it";
    }
    EXPECT_TRUE(temporaryFolders().isEmpty());
    // An empty name, sent once when the recorder is destroyed, stands for a video that is not
    // kept.
    EXPECT_EQ(videos, QStringList("")) << "the video goes too";
}

TEST_F(RecorderTest, TellsWhyItDoesNotRecord)
{
    std::unique_ptr<qRecordData> recorder;
    {
        // Less than the 168 bytes of the header, so the constructor already fails. The object can
        // still be asked for the reason.
        const FileSizeLimit full(100);
        recorder = std::make_unique<qRecordData>(header);
    }
    EXPECT_FALSE(recorder->isOpen());
    EXPECT_TRUE(recorder->errorString().contains("File too large")) << recorder->errorString().toStdString();
    recorder.reset();
    EXPECT_EQ(temporaryFiles(), QStringList());
}
