/*
 * Scales pictures to the size of the video, converts them to YUV 4:2:0, compresses them as wmv2
 * and writes them to an AVI file with a temporary name. encodeImage creates the Video with the
 * first picture and feeds it under the mutex; stopEncoding takes it out under the same mutex and
 * finishes it after unlocking. A Video is opened by its constructor, takes pictures through append
 * and ends with one keep, which empties the codec, writes the trailer and moves the file.
 */
#include "cameras/qvideoencoder.h"

#include "common/replacefile.h"
#include "common/timenow.h"
#include "recording/recordingfolder.h"

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
#include <libswscale/swscale.h>
}

#include <QDebug>
#include <QDir>
#include <QPainter>

namespace {

constexpr AVRational TimeBase{1, 25};

struct Free
{
    void operator()(AVFormatContext* file) const
    {
        // avformat_free_context does not close the output. After keep has closed it, pb is null
        // and this does nothing.
        avio_closep(&file->pb);
        avformat_free_context(file);
    }
    void operator()(AVCodecContext* codec) const { avcodec_free_context(&codec); }
    void operator()(AVFrame* frame) const { av_frame_free(&frame); }
    void operator()(AVPacket* packet) const { av_packet_free(&packet); }
    void operator()(SwsContext* scaler) const { sws_freeContext(scaler); }
};
template <class T> using Owned = std::unique_ptr<T, Free>;

// Grows with the square of the width: 640 gives (409600 * 50 + 1) / 3 = 6826667 bits a second.
int64_t bitRate(int64_t width) { return std::min<int64_t>((width * width * 50 + 1) / 3, 1 << 30); }

} // namespace

// One video file, from its first picture on. It is deleted with this object, unless it is kept.
class qVideoEncoder::Video
{
public:
    explicit Video(QSize size);
    ~Video();

    bool isOpen() const { return problem == nullptr; }
    void append(const QImage& image);
    // Only for an open video: encodeImage drops one that failed to open before it unlocks, so
    // stopEncoding meets none.
    QString keep(const QString& fileName);

private:
    const char* open();
    void encode(const AVFrame* frame); // null: what the codec still holds

    const RecordingFolder folder;
    const QString temporaryName;
    QImage picture; // pixels that a smaller one leaves out stay as they were
    Owned<AVFormatContext> file;
    Owned<AVCodecContext> codec;
    Owned<AVFrame> frame{av_frame_alloc()};
    Owned<AVPacket> packet{av_packet_alloc()};
    Owned<SwsContext> scaler;
    // Comes from open(), which uses the members above. Members are set up in the order of
    // declaration, so this one must stay below them.
    const char* problem;
    bool deleteFile = true;
};

qVideoEncoder::Video::Video(QSize size)
    : temporaryName(folder.filePath(timeNow("dd-MM-yyyy-hh-mm-ss-zzz") + ".avi")), picture(size, QImage::Format_RGB888),
      problem(open())
{
    if (problem) qWarning() << problem << temporaryName;
}

qVideoEncoder::Video::~Video()
{
    file.reset(); // Windows deletes no open file
    if (deleteFile) QFile::remove(temporaryName);
}

const char* qVideoEncoder::Video::open()
{
    const QByteArray name = temporaryName.toUtf8();
    AVFormatContext* newFile = nullptr;
    avformat_alloc_output_context2(&newFile, nullptr, "avi", name);
    file.reset(newFile);
    const AVCodec* encoder = avcodec_find_encoder_by_name("wmv2");
    codec.reset(avcodec_alloc_context3(encoder));
    AVStream* stream = file ? avformat_new_stream(file.get(), nullptr) : nullptr;
    if (!encoder || !codec || !stream) return "no encoder for";

    codec->width = picture.width();
    codec->height = picture.height();
    codec->bit_rate = bitRate(picture.width());
    codec->pix_fmt = AV_PIX_FMT_YUV420P;
    codec->time_base = stream->time_base = TimeBase;
    // Has to be set before the codec is opened, which is when it writes its headers.
    if (file->oformat->flags & AVFMT_GLOBALHEADER) codec->flags |= AV_CODEC_FLAG_GLOBAL_HEADER;
    if (avcodec_open2(codec.get(), encoder, nullptr) < 0) return "cant open codec";
    if (avcodec_parameters_from_context(stream->codecpar, codec.get()) < 0) return "cant open codec";

    frame->format = codec->pix_fmt;
    frame->width = codec->width;
    frame->height = codec->height;
    // Counts pictures in units of TimeBase: number 50 is shown at 50 / 25 = 2 seconds.
    frame->pts = 0;
    scaler.reset(sws_getContext(codec->width, codec->height, AV_PIX_FMT_RGB24, codec->width, codec->height,
                                codec->pix_fmt, SWS_FAST_BILINEAR, nullptr, nullptr, nullptr));
    if (!scaler || av_frame_get_buffer(frame.get(), 0) < 0) return "no memory for";

    if (avio_open(&file->pb, name, AVIO_FLAG_WRITE) < 0) return "cant open file";
    if (avformat_write_header(file.get(), nullptr) < 0) return "cant write header to file";
    return nullptr;
}

void qVideoEncoder::Video::append(const QImage& image)
{
    // A later picture may have another shape than the first. In a video of 640 x 360, one of 480 x
    // 360 covers only the left 480 columns.
    QPainter(&picture).drawImage(0, 0, image);
    // The codec may still hold the buffer of the last picture; then the frame gets a new one here.
    av_frame_make_writable(frame.get());
    const uint8_t* const pixels[] = {picture.constBits()};
    const int stride[] = {int(picture.bytesPerLine())};
    sws_scale(scaler.get(), pixels, stride, 0, picture.height(), frame->data, frame->linesize);
    encode(frame.get());
    ++frame->pts;
}

void qVideoEncoder::Video::encode(const AVFrame* frame)
{
    if (avcodec_send_frame(codec.get(), frame) < 0) {
        qWarning("Error sending a frame for encoding");
        return;
    }
    int result;
    // One picture may give no packet or several, so this reads until the codec wants more input
    // (EAGAIN) or is empty (EOF).
    while ((result = avcodec_receive_packet(codec.get(), packet.get())) == 0) {
        // Writing the header may have changed the stream's time base, so it is read from the
        // stream here.
        av_packet_rescale_ts(packet.get(), TimeBase, file->streams[0]->time_base);
        if (av_interleaved_write_frame(file.get(), packet.get()) < 0) qWarning("Error writing the video");
    }
    if (result != AVERROR(EAGAIN) && result != AVERROR_EOF) qWarning("Error during encoding");
}

QString qVideoEncoder::Video::keep(const QString& fileName)
{
    // Comes first, so that the destructor leaves the file in place when a later step fails: the
    // message names it.
    deleteFile = false;
    encode(nullptr);
    // The trailer needs the open file, and the file must be closed before it is moved. Closing may
    // report a late write error, so its result counts, too.
    const bool whole = av_write_trailer(file.get()) == 0 && avio_closep(&file->pb) == 0;
    return whole ? moveFile(temporaryName, fileName)
                 : QString("Can´t write the video. What there is of it is in %1")
                       .arg(QDir::toNativeSeparators(temporaryName));
}

// Defined here, where Video is complete: the header only declares it, and unique_ptr must be able
// to delete it.
qVideoEncoder::qVideoEncoder() = default;
qVideoEncoder::~qVideoEncoder() = default;

void qVideoEncoder::encodeImage(const QImage& image)
{
    const QMutexLocker lock(&mutex);
    if (image.isNull()) return;
    // 1000 x 563 becomes 639 x 360, then 638 x 360 below. The minimum keeps a very narrow or flat
    // picture from ending with a side of 0.
    QSize size = image.size().scaled(640, 360, Qt::KeepAspectRatio).expandedTo({2, 1});
    size.rwidth() &= ~1; // the encoder takes no odd width
    if (!video) video = std::make_unique<Video>(size);
    if (video->isOpen())
        video->append(image.scaled(size));
    else
        video.reset(); // the next picture tries again
}

// With a name, only for the GUI thread, as moveFile demands.
QString qVideoEncoder::stopEncoding(const QString& fileName)
{
    QMutexLocker lock(&mutex);
    // Taken out under the lock but finished without it: moveFile lets the windows go on, and
    // encodeImage must not block meanwhile. It may already start the next video.
    const auto ended = std::move(video);
    lock.unlock();
    if (fileName.isEmpty()) return {};
    if (ended) return ended->keep(fileName);
    QFile::remove(fileName);
    return {};
}
