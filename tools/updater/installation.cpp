/*
 * Installs a downloaded release in a fixed order: clear what an earlier attempt left, check the
 * signature, unpack into a folder of its own, write that to the disk, and only then exchange the
 * files. A step that fails throws, which skips the later ones, and attempt turns the exception
 * into a text for the user. The folder for the new files also serves as a mark: while it exists,
 * cleanUp takes the exchange for incomplete and brings the old files back.
 */
#include "installation.h"

#include "fileexchange.h"
#include "releases.h"
#include "signature.h"

#include <JlCompress.h>
#include <QDir>
#include <QRegularExpression>
#include <QSaveFile>

#ifdef Q_OS_WIN
#include <io.h>
#else
#include <cerrno>
#include <unistd.h>
#endif

namespace fs = std::filesystem;

namespace {

struct Failure
{
    QString reason;
};

// Both ways go through UTF-16, so that no name depends on the local 8-bit encoding.
fs::path toPath(const QString& name) { return name.toStdU16String(); }
QString toName(const fs::path& path) { return QString::fromStdU16String(path.u16string()); }

// Windows also takes backslashes and drive letters.
bool staysInFolder(const QString& name)
{
    // Whole parts are compared with "..": "lib/../x" is refused, "notes..txt" is not.
    return !name.startsWith('/') && !name.contains(QRegularExpression("[\\\\:]")) && !name.split('/').contains("..");
}

void unpack(const QString& archive, const QString& folder)
{
    QuaZip zip(archive);
    // An archive that does not open gives an empty list, which is reported below as damaged.
    const QList<QuaZipFileInfo64> entries =
        zip.open(QuaZip::mdUnzip) ? zip.getFileInfoList64() : QList<QuaZipFileInfo64>();
    // All entries are checked before the first one is extracted.
    for (const QuaZipFileInfo64& entry : entries)
        if (entry.isSymbolicLink() || !staysInFolder(entry.name))
            throw Failure{"The release contains something that could get out of its folder: " + entry.name};
    zip.close();

    bool whole = !entries.isEmpty() && !JlCompress::extractDir(archive, folder).isEmpty();
    for (const QuaZipFileInfo64& entry : entries) // a full disk may show only here
        whole = whole && (entry.name.endsWith('/') ||
                          quint64(QFileInfo(folder + "/" + entry.name).size()) == entry.uncompressedSize);
    if (!whole) throw Failure{"The release can´t be unpacked. It is damaged, or the disk is full."};
    if (!QFileInfo(folder + "/" + KavaloProgram).isFile())
        throw Failure{QString("The release is for another system: %1 is not in it.").arg(KavaloProgram)};
}

// The number goes among the new files, so it gets into place in the same exchange as the programs.
void writeVersion(const QString& folder, const QString& number)
{
    QSaveFile file(folder + "/Version.txt");
    if (!file.open(QIODevice::WriteOnly) || file.write(number.toUtf8()) < 0 || !file.flush() || !file.commit())
        throw Failure{QString("Can´t save %1: %2").arg(QDir::toNativeSeparators(file.fileName()), file.errorString())};
}

// Else a power cut soon after may leave empty files.
void writeToDisk(const fs::path& folder)
{
#ifdef Q_OS_WIN
    // Folders cannot be opened this way and are passed over.
    for (const fs::path& path : fs::recursive_directory_iterator(folder))
        if (FILE* file = _wfopen(path.c_str(), L"r+b")) {
            _commit(_fileno(file));
            fclose(file);
        }
#else
    sync();
    // A file server may have taken the data, and say only now that it has no room for them.
    for (const fs::path& path : fs::recursive_directory_iterator(folder)) {
        QFile file(toName(path));
        // EINVAL means that this kind of file cannot be synchronised, not that writing failed.
        if (file.open(QIODevice::ReadOnly) && fdatasync(file.handle()) != 0 && errno != EINVAL)
            throw Failure{QString("Can´t save %1: %2").arg(file.fileName(), qt_error_string())};
    }
#endif
}

// What went wrong in it, if anything.
template <class Work> QString attempt(Work work)
{
    try {
        work();
        return {};
    } catch (const Failure& failure) {
        return failure.reason;
    } catch (const fs::filesystem_error& error) {
        return QString("Can´t change %1: %2")
            .arg(toName(error.path1()), QString::fromLocal8Bit(error.code().message().c_str()));
    }
}

} // namespace

QString installRelease(const QString& folder, const QString& number)
{
    const QString archive = folder + "/" + number + ".zip", newFiles = toName(newFilesOf(toPath(folder)));
    QString problem = attempt([&] {
        // Must come before unpacking: exchangeFiles installs whatever lies in the folder for new
        // files, leftovers included.
        cleanUp(toPath(folder));
        if (!isSigned(folder, number)) throw Failure{"The release is not genuine: its signature is missing or wrong."};
        unpack(archive, newFiles);
        writeVersion(newFiles, number);
        writeToDisk(toPath(newFiles));
        exchangeFiles(toPath(folder));
    });
    discardRelease(folder, number);
    // After a success this only removes the old files. After an exchange that failed halfway, the
    // new files are still there, and it puts the old ones back.
    const QString unclean = attempt([&] { cleanUp(toPath(folder)); });
    // Leftovers alone do not turn a success into a problem; the next start of the updater cleans
    // up again.
    if (!problem.isEmpty() && !unclean.isEmpty()) problem += "\n" + unclean;
    return problem;
}

void undoBrokenInstallation(const QString& folder)
{
    attempt([&] { cleanUp(toPath(folder)); });
}
