// Reads the picture that a site plan has as its background.
#pragma once

#include <QPixmap>
#include <QString>

class QIODevice;

struct Picture
{
    QPixmap pixels;  // none when it can't be read
    float scale = 1; // pixels of the file for each of these; more than 1 where the plan has no use for all of them
    QString problem; // more about why not, if there is
};

Picture readPicture(QIODevice& file);
