#include "cameras/qvideodecoder.h"

#include <QDir>
#include <QFileInfo>
#include <QUrl>

qVideoDecoder::qVideoDecoder(QWidget* parent) : videolabelclass(parent)
{
    player.setVideoOutput(&grabber);
    connect(&grabber, &CameraFrameGrabber::frameAvailable, this, &qVideoDecoder::setPicture);
    connect(&player, &QMediaPlayer::durationChanged, this, &qVideoDecoder::showFrame);
    connect(&player, QOverload<QMediaPlayer::Error>::of(&QMediaPlayer::error), this,
            [this] { setText(player.errorString()); });
}

void qVideoDecoder::slotOpenFile(QString recording)
{
    const QFileInfo file(recording);
    const QString video = file.dir().filePath(file.completeBaseName() + ".avi");
    setPicture({});
    clear();
    frame = 1;
    player.setMedia(QFile::exists(video) ? QUrl::fromLocalFile(QFileInfo(video).absoluteFilePath()) : QUrl());
    player.pause(); // shows the first picture
}

void qVideoDecoder::slotSetNumberOfSensorFrames(int newFrames)
{
    frames = newFrames;
    showFrame();
}

void qVideoDecoder::setPositionForSensorFrame(int frameNumber)
{
    frame = frameNumber;
    showFrame();
}

// The pictures are spread evenly over the frames. At the very end of the video there is none any more.
void qVideoDecoder::showFrame()
{
    const qint64 duration = player.duration();
    if (duration <= 0) return;
    player.setPosition(frames > 1 ? std::min((frame - 1) * duration / (frames - 1), duration - 1) : 0);
}
