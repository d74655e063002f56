#include "siteplan/picture.h"

#include <QImageReader>
#include <algorithm>

namespace {

constexpr int LongestSide = 6400;              // at the smallest zoom it fills the largest view
constexpr qint64 MostMemory = qint64(1) << 30; // bytes, while it is read

} // namespace

Picture readPicture(QIODevice& file)
{
    QImageReader reader(&file);
    // Files of other kinds may name further files, which would be opened.
    if (const QByteArray format = reader.format(); format != "png" && format != "jpeg") return {};
    reader.setAutoTransform(true); // a camera held upright saves its photos lying
    const QSize size = reader.size();
    const int bits = std::max<int>(32, QImage::toPixelFormat(reader.imageFormat()).bitsPerPixel());
    if (qint64(size.width()) * size.height() * bits / 8 > MostMemory)
        return {{}, 1, QString(": %1 x %2 pixels are too many").arg(size.width()).arg(size.height())};

    Picture picture;
    if (std::max(size.width(), size.height()) > LongestSide) {
        const QSize smaller = size.scaled(LongestSide, LongestSide, Qt::KeepAspectRatio).expandedTo({1, 1});
        reader.setScaledSize(smaller);
        picture.scale = float(std::max(size.width(), size.height())) / LongestSide;
    }
    picture.pixels = QPixmap::fromImageReader(&reader);
    return picture;
}
