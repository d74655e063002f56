/*
 * Finds the running processes of one program file and asks them to close, with one implementation
 * for Windows and one built on /proc. Both compare files with fs::equivalent instead of names, so
 * another spelling of the path or a link still matches. askToClose only sends the request and does
 * not wait; isProcessRunning searches anew at each call, so a caller has to poll it.
 */
#include "processes.h"

#include <string>
#include <vector>

#ifdef _WIN32
#include <windows.h>

#include <tlhelp32.h>
#else
#include <csignal>
#include <cstdlib>
#include <sys/stat.h>
#include <unistd.h>
#endif

namespace fs = std::filesystem;

#ifdef _WIN32

namespace {

// Gives an empty path for a process that has ended or may not be queried; processesOf then finds
// no match.
fs::path programOf(DWORD process)
{
    wchar_t name[32768];
    // Goes in as the room in the buffer and comes back as the length of the name.
    DWORD length = std::size(name);
    const HANDLE handle = OpenProcess(PROCESS_QUERY_LIMITED_INFORMATION, false, process);
    if (!handle || !QueryFullProcessImageNameW(handle, 0, name, &length)) length = 0;
    if (handle) CloseHandle(handle);
    return std::wstring(name, length);
}

std::vector<DWORD> processesOf(const fs::path& program)
{
    std::vector<DWORD> found;
    const HANDLE all = CreateToolhelp32Snapshot(TH32CS_SNAPPROCESS, 0);
    if (all == INVALID_HANDLE_VALUE) return found;
    PROCESSENTRY32W process{};
    // Process32FirstW fails unless the size is set before.
    process.dwSize = sizeof process;
    for (bool more = Process32FirstW(all, &process); more; more = Process32NextW(all, &process)) {
        std::error_code unknown;
        if (fs::equivalent(programOf(process.th32ProcessID), program, unknown)) found.push_back(process.th32ProcessID);
    }
    CloseHandle(all);
    return found;
}

// A dialog belongs to another window, and disables the others while it waits for an answer.
BOOL CALLBACK closeWindow(HWND window, LPARAM process)
{
    DWORD owner = 0;
    GetWindowThreadProcessId(window, &owner);
    if (owner == static_cast<DWORD>(process) && IsWindowVisible(window) && IsWindowEnabled(window) &&
        !GetWindow(window, GW_OWNER))
        PostMessageW(window, WM_CLOSE, 0, 0);
    // Goes on to the next window, as a process may have several; false would end the enumeration.
    return true;
}

} // namespace

void askToClose(const fs::path& program)
{
    for (const DWORD process : processesOf(program))
        EnumWindows(closeWindow, static_cast<LPARAM>(process));
}

#else

namespace {

bool isOwn(const fs::path& process)
{
    // Under sudo the effective user is another one; this variable holds the caller's user id as
    // decimal text.
    const char* caller = std::getenv("SUDO_UID");
    struct stat status;
    return stat(process.c_str(), &status) == 0 &&
           (status.st_uid == geteuid() || (caller && caller == std::to_string(status.st_uid)));
}

// Those of other users can go on: the files that they run from are there until they end.
std::vector<pid_t> processesOf(const fs::path& program)
{
    std::vector<pid_t> found;
    for (const fs::directory_entry& process : fs::directory_iterator("/proc")) {
        // Entries that are no processes, such as "meminfo", give 0 and are left out by the test
        // for id > 0.
        const pid_t id = std::atoi(process.path().filename().c_str());
        std::error_code unknown; // ended
        if (id > 0 && isOwn(process) && fs::equivalent(process.path() / "exe", program, unknown)) found.push_back(id);
    }
    return found;
}

} // namespace

void askToClose(const fs::path& program)
{
    // A program can handle SIGTERM, and so finish its work or stay.
    for (const pid_t process : processesOf(program))
        kill(process, SIGTERM);
}

#endif

bool isProcessRunning(const fs::path& program) { return !processesOf(program).empty(); }
