#include "cameras/network/networkcamera.h"
#include "cameras/qvideoencoder.h"
#include "rtspcamera.h"
#include "windows.h"

#include <QTcpServer>
#include <QTcpSocket>

namespace {

class Viewer
{
public:
    explicit Viewer(const QString& address)
    {
        QObject::connect(camera.get(), &networkCamera::signalState, [this](auto newState) { state = newState; });
        QObject::connect(camera.get(), &networkCamera::signalPicture,
                         [this](auto newPicture) { picture = newPicture; });
        camera->slotInitNetworkStream(address);
    }

    bool comesTo(networkCamera::State wanted)
    {
        return happens([&] { return state == wanted; });
    }
    bool comesToShow(int number)
    {
        return happens([&] { return !picture.isNull() && fake::numberIn(picture) == number; });
    }

    LatestPicture latest;
    std::unique_ptr<networkCamera> camera = std::make_unique<networkCamera>(latest);
    networkCamera::State state = networkCamera::Closed;
    QImage picture;
};

// How long the window was busy at most, in ms.
class LongestPause
{
public:
    LongestPause()
    {
        QObject::connect(&timer, &QTimer::timeout, [this] { longest = std::max(longest, clock.restart()); });
        clock.start();
        timer.start(10);
    }
    qint64 ms() const { return std::max(longest, clock.elapsed()); }

private:
    QTimer timer;
    QElapsedTimer clock;
    qint64 longest = 0;
};

constexpr char Address[] = "rtsp://us%65r:p%40ss%3A%2Fw%25%C3%B6rd@127.0.0.1/stream";

std::unique_ptr<fake::RtspCamera> newCamera()
{
    return std::make_unique<fake::RtspCamera>("127.0.0.1", 554, "user", "p@ss:/w%örd");
}

} // namespace

TEST(NetworkCamera, ComesBackAfterItWasAway)
{
    auto device = newCamera();
    device->show(1000);
    const LongestPause pause;
    Viewer viewer(Address);
    EXPECT_TRUE(viewer.comesToShow(1000));
    EXPECT_EQ(viewer.state, networkCamera::Live);
    EXPECT_EQ(viewer.picture.size(), QSize(640, 368));

    device->show(2000);
    device->setSize({320, 240});
    EXPECT_TRUE(happens([&] { return viewer.picture.size() == QSize(320, 240); }));
    EXPECT_TRUE(viewer.comesToShow(2000));

    device->stall(true);
    EXPECT_TRUE(viewer.comesTo(networkCamera::Away));
    device->stall(false);
    EXPECT_TRUE(viewer.comesTo(networkCamera::Live));

    device.reset();
    EXPECT_TRUE(viewer.comesTo(networkCamera::Away));
    EXPECT_EQ(fake::numberIn(viewer.latest.get()), 2000) << "goes on in a video";
    device = newCamera();
    device->show(3000);
    EXPECT_TRUE(viewer.comesToShow(3000));
    EXPECT_EQ(viewer.state, networkCamera::Live);

    viewer.camera->slotStopNetworkCamera();
    EXPECT_EQ(viewer.state, networkCamera::Closed);
    EXPECT_TRUE(viewer.latest.get().isNull());
    EXPECT_LT(pause.ms(), 3000);
}

TEST(NetworkCamera, TakesAStreamThatComesOverUdpOnly)
{
    const auto device = newCamera();
    device->serveOnlyUdp();
    device->show(1000);
    Viewer viewer(Address);
    EXPECT_TRUE(viewer.comesToShow(1000));
}

TEST(NetworkCamera, NeverHoldsUpTheWindow)
{
    const QTemporaryDir folder;
    const QString video = folder.filePath("road.avi");
    qVideoEncoder encoder;
    encoder.encodeImage(QImage(640, 360, QImage::Format_RGB888));
    ASSERT_EQ(encoder.stopEncoding(video), "");

    const auto device = newCamera();
    QTcpServer silent, garbage;
    ASSERT_TRUE(silent.listen(QHostAddress::LocalHost, 1000) && garbage.listen(QHostAddress::LocalHost, 1001));
    QObject::connect(&garbage, &QTcpServer::newConnection, [&] {
        garbage.nextPendingConnection()->write(
            QByteArray("RTSP/1.0 200 OK\r\nContent-Length: 99999\r\n\r\n$\0\xFF", 44) + QByteArray(100000, '\x5A'));
    });

    const struct
    {
        QString address;
        networkCamera::State state;
    } cases[] = {
        {Address, networkCamera::Live},
        {"rtsp://user:wrong@127.0.0.1/stream", networkCamera::Refused},
        {"rtsp://127.0.0.1/stream", networkCamera::Refused},
        {"rtsp://127.0.0.1:1000/stream", networkCamera::Connecting},
        {"rtsp://127.0.0.1:1001/stream", networkCamera::Failed},
        {"rtsp://127.0.0.1:1002/stream", networkCamera::Failed},
        {"rtsp://no.such.camera/stream", networkCamera::Failed},
        {"file://" + video, networkCamera::Failed},
        {video, networkCamera::Failed},
        {"", networkCamera::Closed},
    };
    for (const auto& tried : cases) {
        const LongestPause pause;
        Viewer viewer(tried.address);
        EXPECT_TRUE(viewer.comesTo(tried.state)) << tried.address.toStdString() << " " << viewer.state;
        QElapsedTimer clock;
        clock.start();
        viewer.camera.reset();
        EXPECT_LT(clock.elapsed(), 2000) << tried.address.toStdString();
        EXPECT_LT(pause.ms(), 3000) << tried.address.toStdString();
    }
}
