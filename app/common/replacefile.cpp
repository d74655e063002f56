#include "common/replacefile.h"

#include "common/guiwait.h"

#include <QDir>
#include <QFile>
#include <QSaveFile>

#ifdef Q_OS_WIN
#include <windows.h>

#include <aclapi.h>
#else
#include <cerrno>
#include <cstdio>
#include <unistd.h>
#endif

namespace {

// Only within a disk, where a file of that name stays until the new one is in its place.
bool renameWithinDisk(const QString& from, const QString& to)
{
#ifdef Q_OS_WIN
    std::wstring name = QDir::toNativeSeparators(to).toStdWString();
    if (!MoveFileExW(from.toStdWString().c_str(), name.c_str(), MOVEFILE_REPLACE_EXISTING)) return false;
    // It still has the rights of its old folder. It gets those of the new one, which may pass on none, and its user's.
    wchar_t user[] = L"CURRENT_USER";
    EXPLICIT_ACCESS_W own;
    BuildExplicitAccessWithNameW(&own, user, FILE_ALL_ACCESS, GRANT_ACCESS, NO_INHERITANCE);
    ACL* rights;
    if (SetEntriesInAclW(1, &own, nullptr, &rights) == ERROR_SUCCESS) {
        const DWORD inherit = DACL_SECURITY_INFORMATION | UNPROTECTED_DACL_SECURITY_INFORMATION;
        SetNamedSecurityInfoW(name.data(), SE_FILE_OBJECT, inherit, nullptr, nullptr, rights, nullptr);
        LocalFree(rights);
    }
    return true;
#else
    return std::rename(QFile::encodeName(from), QFile::encodeName(to)) == 0;
#endif
}

// False, with errno, when a file server takes the data and says only now that it has no room. Qt asks, too, but ignores
// the answer. Windows tells the user itself.
bool isOnDisk([[maybe_unused]] const QFileDevice& file)
{
#ifdef Q_OS_WIN
    return true;
#else
    return fdatasync(file.handle()) == 0 || errno == EINVAL; // a device that has no such thing
#endif
}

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

QString moveToOtherDisk(const QString& from, const QString& to)
{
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

} // namespace

QString replaceFile(const QString& path, const QByteArray& content)
{
    return replaceFile(path, [&](QIODevice& file) { return file.write(content) == content.size(); });
}

QString replaceFile(const QString& path, const std::function<bool(QIODevice& file)>& write)
{
    QSaveFile file(path);
    // commit alone does not tell when its last buffer finds the disk full.
    if (file.open(QIODevice::WriteOnly) && write(file) && file.flush()) {
        if (!isOnDisk(file)) return failure(path, qt_error_string());
        if (file.commit()) return {};
    }
    if (file.isOpen()) { // a write that fell short tells why only with the next one
        file.putChar(0);
        file.flush();
    }
    return failure(path, file.errorString());
}

QString moveFile(const QString& from, const QString& to)
{
    QString error;
    if (!renameWithinDisk(from, to)) doBesideWindows([&] { error = moveToOtherDisk(from, to); });
    return error;
}
