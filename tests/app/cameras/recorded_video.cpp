#include "cameras/mycamera.h"
#include "cameras/network/mynetcamdialog.h"
#include "cameras/qvideodecoder.h"
#include "common/guiwait.h"
#include "decode.h"
#include "fulldisk.h"
#include "recording/playbackcontrol.h"
#include "recording/qrecorddata.h"
#include "rtspcamera.h"
#include "session.h"
#include "waiting.h"

#include <QComboBox>
#include <QListWidget>

int main(int argc, char** argv) { return runWindowTests(argc, argv); }

namespace {

// The number in the camera's picture, as far as a user sees one.
int numberOn(QWidget& view)
{
    const QImage seen = view.grab().toImage();
    QRect picture({}, QSize(640, 368).scaled(seen.size(), Qt::KeepAspectRatio));
    picture.moveCenter(seen.rect().center());
    return fake::numberIn(seen.copy(picture));
}

// Enters the camera in the list of network cameras and connects it.
void showCamera(QWidget& window, const QString& address)
{
    QSettings settings("Orvanta GmbH", "Network Camera Manager");
    settings.setValue("NrOfCams", 1);
    settings.setValue("Cam0", "Road;" + address + ";;;;;;;;0");
    settings.sync();
    whenShown<myNetCamDialog>([](myNetCamDialog* list) {
        list->findChild<QListWidget*>()->setCurrentRow(0);
        list->findChild<QPushButton*>("pushButtonConnect")->click();
    });
    auto* cameras = window.findChild<QComboBox*>("comboBoxCameraSelection");
    QMetaObject::invokeMethod(window.findChild<myCamera*>(), "slotSetCamera", Q_ARG(int, cameras->count() - 1));
}

} // namespace

TEST(RecordedVideo, ShowsThePictureOfEachFrameThatIsPlayed)
{
    constexpr int Frames = 30;
    const QTemporaryDir folder;
    const QString recording = folder.filePath("2026.12.31 road.bin");
    const uint16_t port = freePort();
    fake::UdpSensor sensor("127.0.0.2", port);
    fake::RtspCamera camera("127.0.0.1", 554);
    Session window(3437, port);
    int lists = 0;
    QObject::connect(&window, &Hub::signalPlotTargetData, &window,
                     [&](const QList<targetList_vx>& list) { lists += !list.isEmpty(); }); // one ends each silence

    showCamera(window, "rtsp://127.0.0.1/stream");
    auto* live = window.findChild<QWidget*>("labelPicture");
    window.action("actionRecord").trigger();
    for (int frame = 1; frame <= Frames; ++frame) {
        camera.show(uint16_t(frame));
        ASSERT_TRUE(happens([&] { return numberOn(*live) == frame; })) << frame;
        sensor.send(fake::targetList(uint16_t(frame), fake::movingTargets(frame)));
        ASSERT_TRUE(happens([&] { return lists == frame; })) << frame;
    }
    chooseFile(recording);
    window.action("actionDisconnect").trigger();

    window.action("actionPlayback").trigger();
    auto* control = topLevel<playbackControl>();
    emit control->signalLoadFile(recording);
    auto* video = window.findChild<qVideoDecoder*>();
    for (int frame : {1, 30, 2, 17, 18, 19, 29, 5, 30}) {
        emit control->signalSetFrameNr(frame);
        if (frame == 17) std::this_thread::sleep_for(std::chrono::milliseconds(500)); // the program is busy
        EXPECT_TRUE(happens([&] { return std::abs(numberOn(*video) - frame) <= 1; }))
            << frame << " shows " << numberOn(*video);
    }

    QFile unreadable(folder.filePath("2026.12.31 road.avi"));
    ASSERT_TRUE(unreadable.open(QFile::WriteOnly) && unreadable.write("no video") > 0);
    unreadable.close();
    emit control->signalLoadFile(recording);
    EXPECT_TRUE(happens([&] { return video->text().startsWith("Can´t show the video"); }));
}

TEST(RecordedVideo, HasAPictureForEachFrameWhateverTheCameraDoes)
{
    const QTemporaryDir folder;
    const QString video = folder.filePath("road.avi");
    auto device = std::make_unique<fake::RtspCamera>("127.0.0.1", 554);
    device->show(0x7FFF);
    QWidget window;
    myCamera panel(&window);
    auto* picture = panel.findChild<QWidget*>("labelPicture");
    const auto record = [&](int frames) {
        std::thread([&] {
            for (int i = 0; i < frames; ++i)
                panel.slotEncode();
        }).join();
    };

    record(25);
    showCamera(window, "rtsp://127.0.0.1/stream");
    ASSERT_TRUE(happens([&] { return numberOn(*picture) == 0x7FFF; }));
    record(10);
    device.reset();
    ASSERT_TRUE(happens([&] { return hasLabel(panel, "The camera is away"); }));
    record(10);
    panel.findChild<QPushButton*>("pushButtonDisconnect")->click();
    record(5);
    panel.slotStopEncoder(video);

    const std::vector<int> colours = decode(video).colours;
    ASSERT_EQ(colours.size(), 50u);
    EXPECT_LT(colours[24], 50) << "no camera yet";
    EXPECT_GT(colours[30], 200);
    EXPECT_GT(colours[49], 200) << "the last picture goes on";

    record(5);
    panel.slotStopEncoder(video + "2");
    EXPECT_FALSE(QFile::exists(video + "2")) << "a recording without a camera";
}

TEST(RecordedVideo, IsWholeWhenTheDiskGetsFull)
{
    const SmallDisk disk(QDir::tempPath().toStdString(), 16 << 20);
    if (!disk.isThere) GTEST_SKIP() << "This system allows no disk of its own.";
    const QString name = QDir::tempPath() + "/road";
    recHeader_t header;
    header.frameLength = sizeof(UartFrame);
    qRecordData recorder(header);
    qVideoEncoder encoder;
    QImage picture(640, 2, QImage::Format_RGB888);
    picture.fill(Qt::red);
    QObject::connect(&recorder, &qRecordData::signalEncode, [&] { encoder.encodeImage(picture); });
    const UartFrame frame{};
    int frames = 0;
    while (recorder.saveFrame(&frame, sizeof frame))
        ++frames;
    EXPECT_EQ(recorder.errorString(), "No space left on device");
    EXPECT_GT(frames * sizeof frame, 13u << 20) << "too early";

    EXPECT_EQ(recorder.keepRecording(name + ".bin"), "");
    EXPECT_EQ(encoder.stopEncoding(name + ".avi"), "");
    EXPECT_EQ(decode(name + ".avi").pictures, frames);
}
