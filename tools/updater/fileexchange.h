// Exchanging the files in a folder for new ones, also those of programs that run from it. Either all of the new files
// get into their places, or the old ones stay, whatever cuts it off.
#pragma once

#include <filesystem>

// Where the new files are put first, each as in the folder itself.
std::filesystem::path newFilesOf(const std::filesystem::path& folder);

// Throws a filesystem_error when one of the new files does not get into its place. cleanUp then brings the old ones
// back.
void exchangeFiles(const std::filesystem::path& folder);

// Brings the old files back when an exchange was cut off, by a power cut for example, and removes what any left.
void cleanUp(const std::filesystem::path& folder);
