#include "fileexchange.h"

#include <algorithm>
#include <string>
#include <vector>

namespace fs = std::filesystem;

namespace {

fs::path oldFilesOf(const fs::path& folder) { return folder / "Update.old"; }
fs::path usedFilesOf(const fs::path& folder) { return folder / "Update.used"; }

// Relative to the folder, and each folder before what is in it.
std::vector<fs::path> contentOf(const fs::path& folder)
{
    std::vector<fs::path> names;
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator(folder))
        names.push_back(entry.path().lexically_relative(folder));
    std::sort(names.begin(), names.end());
    return names;
}

// Where the disk allows it a second name, the old file also stays in its place until the new one takes it.
void keep(const fs::path& file, const fs::path& kept)
{
    std::error_code impossible;
    fs::create_hard_link(file, kept, impossible);
    if (impossible) fs::rename(file, kept);
}

// Windows neither replaces nor removes the file of a running program, but it renames it.
void moveAway(const fs::path& file, const fs::path& usedFiles)
{
    fs::create_directory(usedFiles);
    int number = 0;
    while (fs::exists(usedFiles / std::to_string(number)))
        ++number;
    fs::rename(file, usedFiles / std::to_string(number));
}

void put(const fs::path& file, const fs::path& target, const fs::path& usedFiles)
{
    std::error_code running;
    fs::rename(file, target, running);
    if (!running) return;
    if (fs::is_regular_file(target)) moveAway(target, usedFiles);
    fs::rename(file, target);
}

} // namespace

fs::path newFilesOf(const fs::path& folder) { return folder / "Update.new"; }

void exchangeFiles(const fs::path& folder)
{
    const fs::path newFiles = newFilesOf(folder), oldFiles = oldFilesOf(folder);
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
            if (fs::exists(before) && !fs::is_directory(before)) keep(target, oldFiles / name);
            put(newFiles / name, target, usedFilesOf(folder));
            if (!fs::exists(before)) added.push_back(target);
        }
    } catch (...) {
        std::error_code ignored;
        for (auto target = added.rbegin(); target != added.rend(); ++target)
            fs::remove(*target, ignored);
        throw;
    }
    fs::remove_all(newFiles); // now the exchange is complete
}

void cleanUp(const fs::path& folder)
{
    const fs::path newFiles = newFilesOf(folder), oldFiles = oldFilesOf(folder), usedFiles = usedFilesOf(folder);
    const bool isComplete = !fs::exists(newFiles);
    if (fs::exists(oldFiles))
        for (const fs::path& name : contentOf(oldFiles)) {
            const fs::path old = oldFiles / name;
            if (fs::is_directory(fs::symlink_status(old))) continue;
            if (!isComplete) put(old, folder / name, usedFiles);
            if (fs::exists(fs::symlink_status(old))) moveAway(old, usedFiles); // both may be names of one file
        }
    fs::remove_all(newFiles);
    fs::remove_all(oldFiles);
    std::error_code running; // Windows removes them at a later start
    fs::remove_all(usedFiles, running);
}
