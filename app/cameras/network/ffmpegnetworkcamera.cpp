#include "cameras/network/ffmpegnetworkcamera.h"

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libavutil/imgutils.h>
#include <libswscale/swscale.h>
}

#include <QHostAddress>
#include <QHostInfo>
#include <QThread>
#include <QUrl>
#include <algorithm>
#include <future>
#include <thread>

using namespace std::chrono_literals;

namespace {

// Never files: an address is typed by a user or comes from a camera.
constexpr char Protocols[] = "rtp,srtp,udp,tcp,tls,http,https,httpproxy,rtmp,srt";

// FFmpeg's search for the data of all streams waits for sound and whole pictures, often beyond the deadline. With RTMP
// and SRT it is only needed to tell which of several videos comes.
bool needsSearch(const AVFormatContext& input)
{
    const auto isVideo = [](const AVStream* stream) { return stream->codecpar->codec_type == AVMEDIA_TYPE_VIDEO; };
    const QByteArray format = input.iformat->name;
    return (format != "flv" && format != "mpegts") ||
           std::count_if(input.streams, input.streams + input.nb_streams, isVideo) > 1;
}

} // namespace

struct ffmpegNetworkCamera::Stream
{
    ~Stream()
    {
        sws_freeContext(scaler);
        av_frame_free(&frame);
        av_packet_free(&packet);
        avcodec_free_context(&codec);
        avformat_close_input(&input);
    }

    QImage picture();

    AVFormatContext* input = nullptr;
    int index = -1; // of the pictures among what the camera sends
    AVCodecContext* codec = nullptr;
    AVPacket* packet = av_packet_alloc();
    AVFrame* frame = av_frame_alloc();
    SwsContext* scaler = nullptr;
};

ffmpegNetworkCamera::ffmpegNetworkCamera(std::function<bool()> isStopped) : isStopped(std::move(isStopped))
{
    av_log_set_level(AV_LOG_QUIET); // it tells addresses with their passwords
}

ffmpegNetworkCamera::~ffmpegNetworkCamera() = default;

ffmpegNetworkCamera::Result ffmpegNetworkCamera::openStream(const QString& address)
{
    stream.reset(); // many cameras serve only one
    auto opened = std::make_unique<Stream>();
    const Result result = open(address, *opened);
    if (result == Opened) stream = std::move(opened);
    return result;
}

ffmpegNetworkCamera::Result ffmpegNetworkCamera::open(const QString& address, Stream& stream)
{
    deadline.setRemainingTime(4000);
    if (!findHost(QUrl(address).host())) return Failed;

    stream.input = avformat_alloc_context();
    stream.input->flags |= AVFMT_FLAG_IGNDTS;
    stream.input->fps_probe_size = 0; // twenty pictures of a slow camera would take longer than the deadline
    stream.input->interrupt_callback.opaque = this;
    stream.input->interrupt_callback.callback = [](void* self) -> int {
        const auto* const camera = static_cast<ffmpegNetworkCamera*>(self);
        return camera->deadline.hasExpired() || camera->isStopped();
    };
    AVDictionary* options = nullptr;
    av_dict_set(&options, "protocol_whitelist", Protocols, 0);
    av_dict_set(&options, "rtsp_transport", "tcp+udp", 0);
    av_dict_set(&options, "rtsp_flags", "prefer_tcp", 0);
    av_dict_set(&options, "allowed_media_types", "video", 0);
    const int result = avformat_open_input(&stream.input, address.toUtf8(), nullptr, &options); // frees it on failure
    av_dict_free(&options);
    if (result == AVERROR_HTTP_UNAUTHORIZED || result == AVERROR_HTTP_FORBIDDEN) return Refused;
    if (result < 0) return Failed;

    deadline.setRemainingTime(deadline.remainingTime() + 4000);
    if (!needsSearch(*stream.input)) {
        while (av_find_best_stream(stream.input, AVMEDIA_TYPE_VIDEO, -1, -1, nullptr, 0) < 0) {
            av_packet_unref(stream.packet);
            if (av_read_frame(stream.input, stream.packet) < 0) return Failed;
        }
    } else if (avformat_find_stream_info(stream.input, nullptr) < 0) {
        return Failed;
    }
    const AVCodec* decoder = nullptr;
    // The first video of which anything came. FFmpeg itself would take the fastest.
    for (unsigned i = 0; stream.index < 0 && i < stream.input->nb_streams; ++i)
        if (stream.input->streams[i]->start_time != AV_NOPTS_VALUE)
            stream.index = av_find_best_stream(stream.input, AVMEDIA_TYPE_VIDEO, int(i), -1, &decoder, 0);
    if (stream.index < 0) stream.index = av_find_best_stream(stream.input, AVMEDIA_TYPE_VIDEO, -1, -1, &decoder, 0);
    if (stream.index < 0) return Failed;
    stream.codec = avcodec_alloc_context3(decoder);
    if (avcodec_parameters_to_context(stream.codec, stream.input->streams[stream.index]->codecpar) < 0 ||
        avcodec_open2(stream.codec, decoder, nullptr) < 0)
        return Failed;
    // What was read already may be the only whole picture for seconds.
    if (stream.packet->size > 0 && stream.packet->stream_index == stream.index)
        avcodec_send_packet(stream.codec, stream.packet);
    av_packet_unref(stream.packet);
    return Opened;
}

// The system's search for a name can not be broken off. So it has a thread of its own, which nobody waits for.
bool ffmpegNetworkCamera::findHost(const QString& name) const
{
    if (!QHostAddress(name).isNull()) return true;
    std::promise<bool> promise;
    std::future<bool> found = promise.get_future();
    std::thread([name, promise = std::move(promise)]() mutable {
        promise.set_value(QHostInfo::fromName(name).error() == QHostInfo::NoError);
    }).detach();
    while (found.wait_for(50ms) != std::future_status::ready)
        if (deadline.hasExpired() || isStopped()) return false;
    return found.get();
}

QImage ffmpegNetworkCamera::captureFrame()
{
    const QDeadlineTimer patience(30000); // the first whole picture may be long in coming
    while (stream && !patience.hasExpired() && !isStopped()) {
        if (avcodec_receive_frame(stream->codec, stream->frame) == 0) return stream->picture();
        deadline.setRemainingTime(10000);
        const int result = av_read_frame(stream->input, stream->packet);
        if (result == AVERROR(EAGAIN)) {
            QThread::msleep(10);
            continue;
        }
        if (result < 0 || deadline.hasExpired()) break; // a broken off read may still give what came before
        // A damaged packet costs its own picture only.
        if (stream->packet->stream_index == stream->index) avcodec_send_packet(stream->codec, stream->packet);
        av_packet_unref(stream->packet);
    }
    return {};
}

QImage ffmpegNetworkCamera::Stream::picture()
{
    // FFmpeg writes beyond the end of lines that are not aligned.
    uint8_t* pixels[4];
    int stride[4];
    if (av_image_alloc(pixels, stride, frame->width, frame->height, AV_PIX_FMT_RGB24, 32) < 0) return {};
    QImage image(pixels[0], frame->width, frame->height, stride[0], QImage::Format_RGB888, av_free, pixels[0]);
    // The camera may change the size of its pictures at any time.
    scaler = sws_getCachedContext(scaler, frame->width, frame->height, AVPixelFormat(frame->format), frame->width,
                                  frame->height, AV_PIX_FMT_RGB24, SWS_BICUBIC, nullptr, nullptr, nullptr);
    if (!scaler) return {};
    sws_scale(scaler, frame->data, frame->linesize, 0, frame->height, pixels, stride);
    return image;
}
