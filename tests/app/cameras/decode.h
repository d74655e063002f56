// What a video file holds.
#pragma once

extern "C" {
#include <libavcodec/avcodec.h>
#include <libavformat/avformat.h>
}

#include <QString>
#include <vector>

struct Video
{
    int pictures = 0, width = 0, height = 0;
    std::vector<int> colours; // of the middle of each picture: how bright it is
};

inline Video decode(const QString& name)
{
    Video video;
    AVFormatContext* file = nullptr;
    if (avformat_open_input(&file, name.toUtf8(), nullptr, nullptr) < 0) return video;
    avformat_find_stream_info(file, nullptr);
    const AVCodecParameters* parameters = file->streams[0]->codecpar;
    AVCodecContext* codec = avcodec_alloc_context3(nullptr);
    avcodec_parameters_to_context(codec, parameters);
    avcodec_open2(codec, avcodec_find_decoder(parameters->codec_id), nullptr);
    AVPacket* packet = av_packet_alloc();
    AVFrame* frame = av_frame_alloc();
    const auto take = [&](const AVPacket* data) {
        avcodec_send_packet(codec, data);
        while (avcodec_receive_frame(codec, frame) == 0) {
            ++video.pictures;
            video.width = frame->width;
            video.height = frame->height;
            video.colours.push_back(frame->data[0][frame->height / 2 * frame->linesize[0] + frame->width / 2]);
        }
    };
    while (av_read_frame(file, packet) == 0) {
        take(packet);
        av_packet_unref(packet);
    }
    take(nullptr);
    av_frame_free(&frame);
    av_packet_free(&packet);
    avcodec_free_context(&codec);
    avformat_close_input(&file);
    return video;
}
