// The camera's picture of the moment, between the threads that bring and that take it.
#pragma once

#include <QImage>
#include <QMutex>

class LatestPicture
{
public:
    void set(const QImage& image)
    {
        const QMutexLocker lock(&mutex);
        picture = image;
    }

    QImage get() const
    {
        const QMutexLocker lock(&mutex);
        return picture;
    }

private:
    mutable QMutex mutex;
    QImage picture;
};
