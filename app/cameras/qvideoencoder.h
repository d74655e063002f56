// Makes a video of single pictures: an AVI file that plays 25 pictures a second. Where they come from does not matter.
//
// The video grows where recordings do until it is stopped.
#pragma once

#include <QImage>
#include <QMutex>
#include <memory>

class qVideoEncoder
{
public:
    qVideoEncoder();
    ~qVideoEncoder(); // drops a video that was not stopped

    // Appends a picture. The first one starts the video and decides its size, at most 640 x 360. May be called in any
    // thread.
    void encodeImage(const QImage& image);

    // Ends the video and moves it to the file; an empty name drops it. Without a picture so far there is no such file
    // afterwards. Gives an empty text, or tells what went wrong and where the video is.
    QString stopEncoding(const QString& fileName);

private:
    class Video;

    QMutex mutex;
    std::unique_ptr<Video> video;
};
