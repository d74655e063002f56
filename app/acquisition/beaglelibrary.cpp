#include "acquisition/beaglelibrary.h"

#include <QLibrary>

#ifdef _WIN32
#include <QCoreApplication>
#include <QDir>
#include <windows.h>
#endif

BeagleLibrary::BeagleLibrary()
{
    QLibrary library("beagle"); // Qt adds what the system's libraries begin and end with
#ifdef _WIN32
    // By its path, as the current folder may have another one of that name.
    wchar_t system[MAX_PATH] = L"";
    GetSystemDirectoryW(system, MAX_PATH);
    const QStringList folders{QCoreApplication::applicationDirPath(), QString::fromWCharArray(system)};
    for (const QString& folder : folders + qEnvironmentVariable("PATH").split(';')) {
        if (!QDir::isAbsolutePath(folder)) continue;
        library.setFileName(folder + "/beagle");
        if (library.load()) break;
    }
#endif
    usable = true;
    const auto find = [&](auto& function, const char* name) {
        function = reinterpret_cast<std::decay_t<decltype(function)>>(library.resolve(name));
        usable = usable && function;
    };
    int (*bg_c_version)();
    find(bg_c_version, "bg_c_version");
    find(c_bg_open, "c_bg_open");
    find(c_bg_close, "c_bg_close");
    find(c_bg_samplerate, "c_bg_samplerate");
    find(c_bg_timeout, "c_bg_timeout");
    find(c_bg_latency, "c_bg_latency");
    find(c_bg_spi_configure, "c_bg_spi_configure");
    find(c_bg_target_power, "c_bg_target_power");
    find(c_bg_enable, "c_bg_enable");
    find(c_bg_disable, "c_bg_disable");
    find(c_bg_spi_read, "c_bg_spi_read");
    if (!usable) return;

    // The library tells its own version, and below which version a program must not be.
    constexpr unsigned ourVersion = 0x050A;
    const auto version = static_cast<unsigned>(bg_c_version());
    usable = (version & 0xFFFF) >= ourVersion && version >> 16 <= ourVersion;
}
