/*
 * Tries a rename first, which needs no copying, and falls back on copying and removing when that
 * fails for whatever reason.
 */
#include "recording/movefile.h"

#include <QDir>
#include <QFile>
#include <QSaveFile>
#include <filesystem>

namespace {

// read gives 0 at the end and -1 on an error, so true means that the source was read to its end.
bool copy(QFile& from, QSaveFile& to)
{
    QByteArray piece(1 << 20, Qt::Uninitialized);
    for (;;) {
        const qint64 length = from.read(piece.data(), piece.size());
        if (length <= 0) return length == 0;
        if (to.write(piece.constData(), length) != length) return false;
    }
}

} // namespace

QString moveFile(const QString& from, const QString& to)
{
    const auto path = [](const QString& name) { return std::filesystem::path(name.toStdU16String()); };
    std::error_code otherDisk;
    std::filesystem::rename(path(from), path(to), otherDisk);
    if (!otherDisk) return {};

    QFile source(from);
    QSaveFile target(to);
    // Until commit the data are in a temporary file, which QSaveFile discards on failure; hence
    // the source goes last.
    if (source.open(QIODevice::ReadOnly) && target.open(QIODevice::WriteOnly) && copy(source, target) &&
        target.commit()) {
        source.remove();
        return {};
    }
    const bool unreadable = source.error() != QFile::NoError;
    return QString("Can´t save %1: %2\nThe data are still in %3")
        .arg(QDir::toNativeSeparators(to), unreadable ? source.errorString() : target.errorString(),
             QDir::toNativeSeparators(from));
}
