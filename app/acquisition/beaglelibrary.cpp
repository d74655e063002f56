#include "acquisition/beaglelibrary.h"

#include <QLibrary>

#ifdef _WIN32
#include <QCoreApplication>
#include <QDir>
#include <windows.h>
constexpr const char* FileName = "beagle.dll";
#else
constexpr const char* FileName = "libbeagle.so";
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
    const QString name = QString("Its library %1 ").arg(FileName);
    if (!library.load()) {
        whyUnusable = name + "is missing or can´t be loaded.";
        return;
    }
    bool isWhole = true;
    const auto find = [&](auto& function, const char* symbol) {
        function = reinterpret_cast<std::decay_t<decltype(function)>>(library.resolve(symbol));
        isWhole = isWhole && function;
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

    // The library tells its own version, and below which version a program must not be.
    constexpr unsigned ourVersion = 0x050A;
    const unsigned version = isWhole ? static_cast<unsigned>(bg_c_version()) : 0;
    if ((version & 0xFFFF) < ourVersion)
        whyUnusable = name + "is too old.";
    else if (version >> 16 > ourVersion)
        whyUnusable = name + "is too new.";
}
