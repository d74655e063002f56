/*
 * Feeds red pictures of known size to qVideoEncoder, ends the video under a chosen name and
 * decodes the file again to check its pictures, size and order. The growing files go to a folder
 * of their own through TMPDIR, which one test unsets, and an empty string from stopEncoding()
 * means success. After each test the fixture expects that folder to be empty, so a test that keeps
 * a video there on purpose removes the folder itself. In two tests a qRecordData takes part, once
 * driving the encoder by its signals.
 */
#include "cameras/qvideoencoder.h"
#include "decode.h"
#include "recording/qplaybackdata.h"
#include "recording/qrecorddata.h"
#include "sample.h"
#include "windows.h"

#include <QDir>
#include <QDirIterator>
#include <QRegularExpression>
#include <QTemporaryDir>
#include <gmock/gmock.h>

namespace {

QImage picture(QSize size, int red)
{
    QImage image(size, QImage::Format_RGB888);
    image.fill(QColor(red, 0, 0));
    return image;
}

// Members are initialised before the constructor's body runs: before still gets the caller's
// TMPDIR, and folder is made outside temporary, where it would count as a leftover in the
// destructor.
class VideoTest : public testing::Test
{
protected:
    VideoTest() { qputenv("TMPDIR", temporary.path().toLocal8Bit()); }
    ~VideoTest() override
    {
        // The test's own encoders are destroyed by now, so this covers their destructors too. A
        // folder that was removed lists as empty.
        EXPECT_EQ(QDir(temporary.path()).entryList(QDir::AllEntries | QDir::NoDotAndDotDot), QStringList());
        qputenv("TMPDIR", before);
    }

    const QByteArray before = qgetenv("TMPDIR");
    QTemporaryDir temporary;
    const QTemporaryDir folder;
};

} // namespace

TEST_F(VideoTest, HasAPictureForEachFrameOfItsRecording)
{
    qVideoEncoder encoder;
    recHeader_t header;
    header.productCode = 3437;
    header.frameLength = FrameLength;
    qRecordData recorder(header);
    int frames = 0;
    QObject::connect(&recorder, &qRecordData::signalEncode, [&] {
        // Red climbs from 10 to 200 over the 20 frames, so the decoded colours can prove the
        // order.
        encoder.encodeImage(picture({640, 480}, 10 * ++frames));
    });
    QObject::connect(&recorder, &qRecordData::signalStopEncoder,
                     [&](const QString& name) { EXPECT_EQ(encoder.stopEncoding(name), ""); });
    for (int frame = 0; frame < 20; ++frame)
        recorder.saveFrame(sampleFrame(10, 1), FrameLength);
    writeFile(folder.filePath("walk.avi"), "the video of yesterday");
    recorder.keepRecording(folder.filePath("walk.bin"));

    qPlaybackData recording;
    ASSERT_TRUE(recording.slotLoadFile(folder.filePath("walk.bin")));
    const Video video = decode(folder.filePath("walk.avi"));
    EXPECT_EQ(video.pictures, 20);
    EXPECT_EQ(video.pictures, recording.getNumberOfFrames());
    // 640x480 shrinks to a height of 360, and 640 * 360 / 480 = 480.
    EXPECT_EQ(video.width, 480);
    EXPECT_EQ(video.height, 360);
    EXPECT_TRUE(std::is_sorted(video.colours.begin(), video.colours.end()));
    EXPECT_GT(video.colours.back() - video.colours.front(), 35) << "as bright as red is, not blue";
}

TEST_F(VideoTest, TakesPicturesOfAnySize)
{
    const struct
    {
        // The first picture decides the size, within 640x360. A width of 401 becomes the even 400,
        // 1x2000 would be 0.18 wide and gets 2, and 2000x1 keeps one line.
        QSize first, second, video;
    } cases[] = {
        {{1280, 720}, {640, 480}, {640, 360}},
        {{401, 360}, {1280, 720}, {400, 360}},
        {{1, 2000}, {1, 1}, {2, 360}},
        {{2000, 1}, {3, 3}, {640, 1}},
    };
    const QString name = folder.filePath("vidéo.avi");
    for (const auto& sizes : cases) {
        qVideoEncoder encoder;
        // An empty picture must not count, as only two are expected.
        encoder.encodeImage({});
        encoder.encodeImage(picture(sizes.first, 50));
        encoder.encodeImage(picture(sizes.second, 200));
        EXPECT_EQ(encoder.stopEncoding(name), "");
        const Video video = decode(name);
        EXPECT_EQ(video.pictures, 2);
        EXPECT_EQ(QSize(video.width, video.height), sizes.video);
    }
}

TEST_F(VideoTest, IsKeptWhenItCanNotGoToItsPlace)
{
    qVideoEncoder encoder;
    const QString name = folder.filePath("no such folder/walk.avi");
    encoder.encodeImage(picture({640, 360}, 50));
    const QString message = encoder.stopEncoding(name);
    const QString left = QDirIterator(temporary.path(), QDir::Files, QDirIterator::Subdirectories).next();
    EXPECT_TRUE(message.contains(name) && message.contains(left)) << message.toStdString();
    ASSERT_EQ(decode(left).pictures, 1);
    temporary.remove();
}

TEST_F(VideoTest, StaysWhereItGrewWhenTheUserWantsItThere)
{
    QString name;
    {
        qVideoEncoder encoder;
        encoder.encodeImage(picture({640, 360}, 50));
        // The only file there is the growing video, which is then ended under its own name. The
        // inner block destroys the encoder before the file is decoded, because its destructor must
        // leave the file alone too.
        name = QDirIterator(temporary.path(), QDir::Files, QDirIterator::Subdirectories).next();
        EXPECT_EQ(encoder.stopEncoding(name), "");
    }
    ASSERT_EQ(decode(name).pictures, 1);
    temporary.remove();
}

TEST_F(VideoTest, IsLeftWithItsRecordingWhereNoRestartDeletesThem)
{
    qunsetenv("TMPDIR");
    recHeader_t header;
    header.frameLength = FrameLength;
    qRecordData recorder(header);
    recorder.saveRawFrame(*std::make_unique<RawFrame>());
    qVideoEncoder encoder;
    encoder.encodeImage(picture({640, 360}, 50));
    const QString place = folder.filePath("no such folder/walk");
    const QString messages = recorder.keepRecording(place + ".bin") + "\n" + encoder.stopEncoding(place + ".avi");

    QStringList files;
    // Each folder goes once its files are counted, so a folder named in both messages adds nothing
    // the second time.
    for (auto folders = QRegularExpression("/var/tmp/Kavalo-\\w+").globalMatch(messages); folders.hasNext();) {
        QDir left(folders.next().captured());
        files << left.entryList(QDir::Files);
        left.removeRecursively();
    }
    EXPECT_EQ(files.size(), 3) << messages.toStdString(); // lists, raw frames, video
}

TEST_F(VideoTest, LeavesNothingWhenNobodyWantsIt)
{
    const QString old = writeFile(folder.filePath("walk.avi"), "another video");
    qVideoEncoder encoder;
    // Without pictures an empty name touches nothing, while a real name still clears the old file
    // there.
    EXPECT_EQ(encoder.stopEncoding(""), "");
    EXPECT_TRUE(QFile::exists(old));
    EXPECT_EQ(encoder.stopEncoding(old), "");
    EXPECT_FALSE(QFile::exists(old)) << "it would be shown with a recording that has no video";
    encoder.encodeImage(picture({640, 360}, 50));
    EXPECT_EQ(encoder.stopEncoding(""), "");
    encoder.encodeImage(picture({640, 360}, 50)); // ends with the encoder
}

int main(int argc, char** argv) { return runWindowTests(argc, argv); }
