#include "cameras/qvideodecoder.h"

#include "recording/playbackthread.h"

#include <QDir>
#include <QUrl>

qVideoDecoder::qVideoDecoder(const playbackThread& recording)
{
    connect(&grabber, &CameraFrameGrabber::frameAvailable, this, &qVideoDecoder::setPicture);
    connect(&grabber, &CameraFrameGrabber::frameAvailable, &patience, &QTimer::stop);
    patience.setSingleShot(true);
    connect(&patience, &QTimer::timeout, this, [this] {
        patience.setInterval(2 * patience.interval()); // the player may only be slow
        showFrame();
    });
    connect(&recording, &playbackThread::signalFileLoaded, this, [this](const QString& name, bool valid) {
        if (valid) slotOpenFile(name);
    });
    connect(&recording, &playbackThread::signalSetFileInfo, this, [this](int number) { frames = number; });
    connect(&recording, &playbackThread::signalCurrentFrame, this, &qVideoDecoder::setPositionForSensorFrame);
}

// The video beside the recording, if there is one.
void qVideoDecoder::slotOpenFile(const QString& recording)
{
    const QFileInfo file(recording);
    const QFileInfo video(file.dir(), file.completeBaseName() + ".avi");
    player.reset();
    setPicture({});
    clear();
    if (!video.isFile()) return;
    player = std::make_unique<QMediaPlayer>();
    connect(player.get(), &QMediaPlayer::durationChanged, this, &qVideoDecoder::showFrame);
    connect(player.get(), &QMediaPlayer::seekableChanged, this, [this](bool seekable) {
        if (seekable) showFrame();
    });
    connect(player.get(), QOverload<QMediaPlayer::Error>::of(&QMediaPlayer::error), this, [this] {
        setText(tr("Can´t show the video: %1").arg(player->errorString()));
        patience.start();
    });
    player->setVideoOutput(&grabber);
    player->setMedia(QUrl::fromLocalFile(video.absoluteFilePath()));
    player->play(); // else the first picture does not come
    player->pause();
}

void qVideoDecoder::setPositionForSensorFrame(int frameNumber)
{
    frame = frameNumber;
    patience.setInterval(500);
    showFrame();
}

// The pictures are spread evenly over the frames. At the very end of the video there is none any more. Qt drops a
// picture for which the program has no time at once, or stops the player: then that is asked again. A video that never
// showed a picture is left alone.
void qVideoDecoder::showFrame()
{
    if (!player) return;
    if (player->state() == QMediaPlayer::StoppedState && hasPicture()) player->pause(); // opens the video again
    const qint64 duration = player->duration();
    if (duration <= 0) return;
    player->setPosition(frames > 1 ? std::min((frame - 1) * duration / (frames - 1), duration - 1) : 0);
    patience.start();
}
