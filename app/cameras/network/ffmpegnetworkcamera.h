// A connection to a network camera, for the thread that reads its pictures.
#pragma once

#include <QDeadlineTimer>
#include <QImage>
#include <functional>
#include <memory>

class ffmpegNetworkCamera
{
public:
    // Whatever waits for the camera asks isStopped several times a second, and ends when it gives true.
    explicit ffmpegNetworkCamera(std::function<bool()> isStopped);
    ~ffmpegNetworkCamera();

    enum Result
    {
        Opened,
        Refused, // the login is wrong
        Failed
    };
    // The address of an RTSP, HTTP, RTMP or SRT stream, with its login in it. Gives up after eight seconds.
    Result openStream(const QString& address);

    // Waits for the next picture. Gives none when the stream is gone: it has ended, or nothing came for ten seconds.
    QImage captureFrame();

private:
    struct Stream;

    Result open(const QString& address, Stream& stream);
    bool findHost(const QString& name) const;

    const std::function<bool()> isStopped;
    QDeadlineTimer deadline; // of what FFmpeg does now
    std::unique_ptr<Stream> stream;
};
