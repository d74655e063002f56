// These tests also run on Windows, where the files of running programs can only be renamed.
#include "fileexchange.h"

#include <atomic>
#include <fstream>
#include <gtest/gtest.h>
#include <thread>

#ifdef _WIN32
#include <windows.h>
#endif

namespace {

namespace fs = std::filesystem;

struct Folder
{
    Folder()
    {
        std::error_code notThere;
        fs::remove_all(path, notThere);
    }

    // A program that can be told from others by its last word.
    void write(const std::string& name, const std::string& word) const
    {
        fs::create_directories((path / name).parent_path());
        fs::copy_file(ownProgram(), path / name, fs::copy_options::overwrite_existing);
        std::ofstream(path / name, std::ios::app | std::ios::binary) << word;
    }

    std::string read(const std::string& name) const
    {
        std::ifstream file(path / name, std::ios::binary);
        file.seekg(-3, std::ios::end);
        std::string word(3, ' ');
        file.read(word.data(), 3);
        return word;
    }

    // Until this test ends.
    void run(const std::string& name) const
    {
#ifdef _WIN32
        EXPECT_TRUE(
            LoadLibraryExW(fs::absolute(path / name).make_preferred().c_str(), nullptr, DONT_RESOLVE_DLL_REFERENCES));
#else
        EXPECT_TRUE(fs::exists(path / name)); // makes no difference to the file
#endif
    }

    static fs::path ownProgram()
    {
#ifdef _WIN32
        wchar_t name[MAX_PATH];
        GetModuleFileNameW(nullptr, name, MAX_PATH);
        return name;
#else
        return fs::read_symlink("/proc/self/exe");
#endif
    }

    const fs::path path = testing::UnitTest::GetInstance()->current_test_info()->name();
};

TEST(FileExchange, IsUndoneAndRepeatedWhileTheNewProgramsRun)
{
    const Folder folder;
    const char* const names[] = {"Kavalo.exe", "plugins/one.dll", "plugins/two.dll"};
    const auto contains = [&](const std::string& word) {
        for (const char* name : names)
            EXPECT_EQ(folder.read(name), word) << name;
        EXPECT_FALSE(fs::exists(folder.path / "Update.new") || fs::exists(folder.path / "Update.old"));
    };

    for (const char* name : {"Kavalo.exe", "plugins/one.dll"}) { // the power is cut at the third file
        folder.write("Update.old/" + std::string(name), "old");
        folder.write(name, "new");
        folder.run(name);
    }
    folder.write("plugins/two.dll", "old");
    folder.write("Update.new/plugins/two.dll", "new");
    fs::create_hard_link(folder.path / "plugins/two.dll", folder.path / "Update.old/plugins/two.dll");
    folder.run("plugins/two.dll");
    cleanUp(folder.path);
    contains("old");

    for (const char* word : {"3rd", "4th"}) {
        folder.run("Kavalo.exe");
        for (const char* name : names)
            folder.write("Update.new/" + std::string(name), word);
        exchangeFiles(folder.path);
        cleanUp(folder.path);
        contains(word);
    }

    folder.write("Update.new/Kavalo.exe", "5th");
    folder.write("Update.old/Kavalo.exe", "---"); // so that the old file gets no second name, as on a USB stick
    exchangeFiles(folder.path);
    fs::create_directory(newFilesOf(folder.path)); // as if cut off
    cleanUp(folder.path);
    contains("4th");
}

#ifndef _WIN32 // there, a file that somebody looks at is not replaced
TEST(FileExchange, LeavesNoMomentWithoutAProgram)
{
    const Folder folder;
    folder.write("Kavalo", "old");
    std::atomic<bool> done = false;
    int missing = 0;
    std::thread user([&] {
        while (!done)
            missing += !fs::exists(folder.path / "Kavalo");
    });
    for (int n = 0; n < 300; ++n) {
        fs::create_directory(newFilesOf(folder.path));
        std::ofstream(newFilesOf(folder.path) / "Kavalo") << n;
        exchangeFiles(folder.path);
        if (n % 2) fs::create_directory(newFilesOf(folder.path)); // as if cut off
        cleanUp(folder.path);
    }
    done = true;
    user.join();
    EXPECT_EQ(missing, 0);
}
#endif

} // namespace
