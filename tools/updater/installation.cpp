#include "installation.h"

#include "releases.h"
#include "signature.h"

#include <JlCompress.h>
#include <QDir>
#include <QRegularExpression>
#include <QSaveFile>
#include <algorithm>
#include <filesystem>
#include <vector>

#ifndef Q_OS_WIN
#include <unistd.h>
#endif

namespace fs = std::filesystem;

namespace {

const char* const NewFiles = "Update.new"; // there until an installation is complete
const char* const OldFiles = "Update.old"; // the files that it has replaced

struct Failure
{
    QString reason;
};

fs::path toPath(const QString& name) { return name.toStdU16String(); }

// Windows also takes backslashes and drive letters.
bool staysInFolder(const QString& name)
{
    return !name.startsWith('/') && !name.contains(QRegularExpression("[\\\\:]")) && !name.split('/').contains("..");
}

void unpack(const QString& archive, const QString& folder)
{
    QuaZip zip(archive);
    const QList<QuaZipFileInfo64> entries =
        zip.open(QuaZip::mdUnzip) ? zip.getFileInfoList64() : QList<QuaZipFileInfo64>();
    for (const QuaZipFileInfo64& entry : entries)
        if (entry.isSymbolicLink() || !staysInFolder(entry.name))
            throw Failure{"The release contains something that could get out of its folder: " + entry.name};
    zip.close();

    bool whole = !entries.isEmpty() && !JlCompress::extractDir(archive, folder).isEmpty();
    for (const QuaZipFileInfo64& entry : entries) // a full disk may show only here
        whole = whole && (entry.name.endsWith('/') ||
                          quint64(QFileInfo(folder + "/" + entry.name).size()) == entry.uncompressedSize);
    if (!whole) throw Failure{"The release can´t be unpacked. It is damaged, or the disk is full."};
}

void writeVersion(const QString& folder, const QString& number)
{
    QSaveFile file(folder + "/Version.txt");
    if (!file.open(QIODevice::WriteOnly) || file.write(number.toUtf8()) < 0 || !file.flush() || !file.commit())
        throw Failure{QString("Can´t save %1: %2").arg(QDir::toNativeSeparators(file.fileName()), file.errorString())};
}

// Relative to the folder, and each folder before what is in it.
std::vector<fs::path> contentOf(const fs::path& folder)
{
    std::vector<fs::path> names;
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder))
        names.push_back(entry.path().lexically_relative(folder));
    std::sort(names.begin(), names.end());
    return names;
}

// The file of a running program cannot be written, but renamed.
void moveIntoPlace(const fs::path& folder)
{
    const fs::path newFiles = folder / NewFiles, oldFiles = folder / OldFiles;
    fs::create_directory(oldFiles);
    std::vector<fs::path> added;
    try {
        for (const fs::path& name : contentOf(newFiles)) {
            const fs::path target = folder / name;
            if (fs::is_directory(newFiles / name)) {
                fs::create_directory(oldFiles / name);
                if (fs::create_directory(target)) added.push_back(target);
                continue;
            }
            const fs::file_status before = fs::symlink_status(target);
            if (fs::exists(before) && !fs::is_directory(before)) fs::rename(target, oldFiles / name);
            fs::rename(newFiles / name, target);
            if (!fs::exists(before)) added.push_back(target);
        }
    } catch (...) {
        std::error_code ignored;
        for (auto target = added.rbegin(); target != added.rend(); ++target)
            fs::remove(*target, ignored);
        throw;
    }
}

void cleanUp(const fs::path& folder)
{
    const fs::path newFiles = folder / NewFiles, oldFiles = folder / OldFiles;
    if (fs::exists(newFiles) && fs::exists(oldFiles))
        for (const fs::path& name : contentOf(oldFiles))
            if (!fs::is_directory(fs::symlink_status(oldFiles / name))) fs::rename(oldFiles / name, folder / name);
    fs::remove_all(newFiles);
    fs::remove_all(oldFiles);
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
            .arg(QString::fromStdU16String(error.path1().u16string()),
                 QString::fromLocal8Bit(error.code().message().c_str()));
    }
}

} // namespace

QString installRelease(const QString& folder, const QString& number)
{
    const QString archive = folder + "/" + number + ".zip", newFiles = folder + "/" + NewFiles;
    QString problem = attempt([&] {
        cleanUp(toPath(folder));
        if (!isSigned(folder, number)) throw Failure{"The release is not genuine: its signature is missing or wrong."};
        unpack(archive, newFiles);
        writeVersion(newFiles, number);
#ifndef Q_OS_WIN
        sync(); // else a power cut soon after may leave empty files
#endif
        moveIntoPlace(toPath(folder));
        fs::remove_all(toPath(newFiles));
    });
    discardRelease(folder, number);
    // Windows keeps the old file of a running program until the next start.
    const QString unclean = attempt([&] { cleanUp(toPath(folder)); });
    if (!problem.isEmpty() && !unclean.isEmpty()) problem += "\n" + unclean;
    return problem;
}

void undoBrokenInstallation(const QString& folder)
{
    attempt([&] { cleanUp(toPath(folder)); });
}
