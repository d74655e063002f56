#include "cameras/network/networkcamera.h"
#include "cameras/qvideoencoder.h"
#include "common/guiwait.h"
#include "rtspcamera.h"
#include "windows.h"

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
}

#include <QTcpServer>
#include <QTcpSocket>
#include <QUdpSocket>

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

// One picture as the first of a new stream.
AVPacket* encode(AVStream& stream, AVCodecID id, int brightness)
{
    const AVCodec* encoder = avcodec_find_encoder(id);
    AVCodecContext* codec = avcodec_alloc_context3(encoder);
    AVFrame* frame = av_frame_alloc();
    frame->width = codec->width = 320;
    frame->height = codec->height = 240;
    frame->format = codec->pix_fmt = AV_PIX_FMT_YUV420P;
    codec->time_base = {1, 25};
    avcodec_open2(codec, encoder, nullptr);
    avcodec_parameters_from_context(stream.codecpar, codec);
    av_frame_get_buffer(frame, 0);
    for (int plane = 0; plane < 3; ++plane)
        memset(frame->data[plane], plane ? 128 : brightness, size_t(frame->linesize[plane]) * (plane ? 120 : 240));
    AVPacket* packet = av_packet_alloc();
    avcodec_send_frame(codec, frame);
    avcodec_send_frame(codec, nullptr);
    avcodec_receive_packet(codec, packet);
    packet->stream_index = stream.index;
    av_frame_free(&frame);
    avcodec_free_context(&codec);
    return packet;
}

// Waits for a viewer and sends videos: a white one and a black one that is twice as fast, or a slow white one with a
// sound that never comes.
class Sender
{
public:
    Sender(const char* address, const char* format, int videos) : thread([=] { send(address, format, videos); }) {}
    ~Sender()
    {
        ends = true;
        thread.join();
    }

private:
    void send(const char* address, const char* format, int videos)
    {
        AVFormatContext* output = nullptr;
        avformat_alloc_output_context2(&output, nullptr, format, address);
        AVPacket* pictures[2] = {};
        for (int i = 0; i < videos; ++i)
            pictures[i] = encode(*avformat_new_stream(output, nullptr), output->oformat->video_codec, i ? 16 : 235);
        if (videos == 1) {
            AVCodecParameters& sound = *avformat_new_stream(output, nullptr)->codecpar;
            sound.codec_type = AVMEDIA_TYPE_AUDIO;
            sound.codec_id = output->oformat->audio_codec;
            sound.sample_rate = 44100;
        }

        const AVIOInterruptCB stop{[](void* ends) -> int { return *static_cast<std::atomic<bool>*>(ends); }, &ends};
        AVDictionary* options = nullptr;
        av_dict_set(&options, "listen", "1", 0);      // RTMP
        av_dict_set(&options, "mode", "listener", 0); // SRT
        bool isWatched = avio_open2(&output->pb, address, AVIO_FLAG_WRITE, &stop, &options) >= 0 &&
                         avformat_write_header(output, nullptr) >= 0;
        const int step = videos == 1 ? 5 : 1;
        for (int time = 0; isWatched && !ends; time += step) {
            for (int i = time % 2; i < videos; ++i) {
                pictures[i]->pts = pictures[i]->dts = av_rescale_q(time, {1, 25}, output->streams[i]->time_base);
                isWatched = isWatched && av_write_frame(output, pictures[i]) >= 0;
            }
            std::this_thread::sleep_for(std::chrono::milliseconds(40 * step));
        }
        av_dict_free(&options);
        for (AVPacket*& picture : pictures)
            av_packet_free(&picture);
        avio_closep(&output->pb);
        avformat_free_context(output);
    }

    std::atomic<bool> ends{false};
    std::thread thread;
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
    ::pause(500); // what the old stream still tells comes now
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

TEST(NetworkCamera, ShowsTheFirstVideoOfAnyKindOfStream)
{
    const struct
    {
        const char *address, *format;
        int videos;
    } cases[] = {{"srt://127.0.0.1:1003", "mpegts", 2},
                 {"srt://127.0.0.1:1004", "mpegts", 1},
                 {"rtmp://127.0.0.1/live/stream", "flv", 1}};
    for (const auto& sent : cases) {
        const Sender sender(sent.address, sent.format, sent.videos);
        std::unique_ptr<Viewer> viewer;
        QElapsedTimer timer;
        timer.start();
        const auto showsPicture = [&] {
            if (!viewer || viewer->state == networkCamera::Failed) viewer = std::make_unique<Viewer>(sent.address);
            return !viewer->picture.isNull();
        };
        ASSERT_TRUE(happens(showsPicture)) << sent.address;
        EXPECT_LT(timer.elapsed(), 4000) << sent.address;
        EXPECT_GT(qGray(viewer->picture.pixel(160, 120)), 200) << sent.address;
    }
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
    QUdpSocket silentUdp;
    ASSERT_TRUE(silent.listen(QHostAddress::LocalHost, 1000) && garbage.listen(QHostAddress::LocalHost, 1001));
    ASSERT_TRUE(silentUdp.bind(QHostAddress::LocalHost, 1000));
    const auto isAsked = [&] { return silent.nextPendingConnection() || silentUdp.hasPendingDatagrams(); };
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
        {"rtmp://127.0.0.1:1000/live/stream", networkCamera::Connecting},
        {"srt://user:secret@127.0.0.1:1000", networkCamera::Connecting},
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
        EXPECT_TRUE(tried.state != networkCamera::Connecting || happens(isAsked)) << tried.address.toStdString();
        QElapsedTimer clock;
        clock.start();
        testing::internal::CaptureStderr();
        viewer.camera.reset();
        EXPECT_THAT(testing::internal::GetCapturedStderr(), testing::Not(testing::HasSubstr("secret")));
        EXPECT_LT(clock.elapsed(), 2000) << tried.address.toStdString();
        EXPECT_LT(pause.ms(), 3000) << tried.address.toStdString();
    }
}
