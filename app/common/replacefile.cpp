#include "common/replacefile.h"

#include <QDir>
#include <QFile>
#include <QSaveFile>
#include <filesystem>

namespace {

bool copy(QFile& from, QIODevice& to)
{
    QByteArray piece(1 << 20, Qt::Uninitialized);
    for (;;) {
        const qint64 length = from.read(piece.data(), piece.size());
        if (length <= 0) return length == 0;
        if (to.write(piece.constData(), length) != length) return false;
    }
}

QString failure(const QString& path, const QString& reason)
{
    return QString("Can´t save %1: %2").arg(QDir::toNativeSeparators(path), reason);
}

} // namespace

QString replaceFile(const QString& path, const QByteArray& content)
{
    return replaceFile(path, [&](QIODevice& file) { return file.write(content) == content.size(); });
}

QString replaceFile(const QString& path, const std::function<bool(QIODevice& file)>& write)
{
    QSaveFile file(path);
    // commit alone does not tell when its last buffer finds the disk full.
    if (file.open(QIODevice::WriteOnly) && write(file) && file.flush() && file.commit()) return {};
    if (file.isOpen()) { // a write that fell short tells why only with the next one
        file.putChar(0);
        file.flush();
    }
    return failure(path, file.errorString());
}

QString moveFile(const QString& from, const QString& to)
{
    const auto path = [](const QString& name) { return std::filesystem::path(name.toStdU16String()); };
    std::error_code otherDisk;
    std::filesystem::rename(path(from), path(to), otherDisk);
    if (!otherDisk) return {};

    QFile source(from);
    QString error;
    if (source.open(QIODevice::ReadOnly))
        error = replaceFile(to, [&](QIODevice& target) { return copy(source, target); });
    if (source.error() != QFile::NoError) error = failure(to, source.errorString());
    if (error.isEmpty())
        source.remove();
    else
        error += "\nThe data are still in " + QDir::toNativeSeparators(from);
    return error;
}
