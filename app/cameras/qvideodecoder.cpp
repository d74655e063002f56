#include "cameras/qvideodecoder.h"

#include "recording/playbackthread.h"

#include <QDir>
#include <QUrl>

qVideoDecoder::qVideoDecoder(QWidget* parent) : videolabelclass(parent)
{
    player.setVideoOutput(&grabber);
    connect(&grabber, &CameraFrameGrabber::frameAvailable, this, &qVideoDecoder::setPicture);
    connect(&player, &QMediaPlayer::durationChanged, this, &qVideoDecoder::showFrame);
    connect(&player, QOverload<QMediaPlayer::Error>::of(&QMediaPlayer::error), this,
            [this] { setText(player.errorString()); });
}

void qVideoDecoder::connectTo(const playbackThread& recording)
{
    openFile({});
    connect(&recording, &playbackThread::signalFileLoaded, this, [this](const QString& name, bool valid) {
        if (valid) openFile(name);
    });
    connect(&recording, &playbackThread::signalSetFileInfo, this, [this](int number) { frames = number; });
    connect(&recording, &playbackThread::signalCurrentFrame, this, &qVideoDecoder::setPositionForSensorFrame);
}

// The video beside the recording, if there is one.
void qVideoDecoder::openFile(const QString& recording)
{
    const QFileInfo file(recording);
    const QFileInfo video(file.dir(), file.completeBaseName() + ".avi");
    setPicture({});
    clear();
    player.setMedia(video.isFile() ? QUrl::fromLocalFile(video.absoluteFilePath()) : QUrl());
    player.pause();
}

void qVideoDecoder::setPositionForSensorFrame(int frameNumber)
{
    frame = frameNumber;
    showFrame();
}

// The pictures are spread evenly over the frames. At the very end of the video there is none any more.
void qVideoDecoder::showFrame()
{
    const qint64 end = player.duration() - 1;
    if (end >= 0) player.setPosition(frames > 1 ? std::min((frame - 1) * (end + 1) / (frames - 1), end) : 0);
}
