#include "common/wheelguard.h"
#include "common/windowplace.h"
#include "dialogs/productselection.h"
#include "shell/decimalpoint.h"
#include "shell/mainwindow.h"
#include "shell/splash.h"

#include <QApplication>
#include <QFile>
#include <QProcess>
#include <QStyle>

#ifdef Q_OS_WIN
#include <windows.h>

#include <shellapi.h>
#else
#include <QSocketNotifier>
#include <csignal>
#include <unistd.h>
#endif

namespace {

// On Wayland no program can raise its windows: a file dialog or a tracker window behind the main one would stay there.
// Nearly every such desktop has an X server too.
bool preferX()
{
    if (!qEnvironmentVariableIsSet("WAYLAND_DISPLAY") || !qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM")) return false;
    return qputenv("QT_QPA_PLATFORM", "xcb;wayland") && qputenv("GDK_BACKEND", "x11,*"); // of GNOME's file dialogs
}

// A browser or another program that Kavalo starts inherits the environment.
void letOthersChoose(const QByteArray& gdkBackend)
{
    qunsetenv("QT_QPA_PLATFORM");
    gdkBackend.isNull() ? qunsetenv("GDK_BACKEND") : qputenv("GDK_BACKEND", gdkBackend);
}

// It looks for a newer Kavalo, and is not part of every installation.
void startUpdater()
{
    const QString updater = QCoreApplication::applicationDirPath() + "/Updater";
#ifdef Q_OS_WIN
    if (QFile::exists(updater + ".exe"))
        ShellExecuteW(nullptr, L"runas", (updater + ".exe").toStdWString().c_str(), nullptr, nullptr, SW_SHOWNORMAL);
#else
    if (QFile::exists(updater)) QProcess::startDetached(updater, {});
#endif
}

// Plots, tables and marked fields have light colours of their own, on which the texts of a dark desktop cannot be read.
void useLightColours()
{
    const QPalette desktop = QApplication::palette();
    if (desktop.window().color().lightness() >= desktop.windowText().color().lightness()) return;
    QApplication::setStyle("Fusion");
    QApplication::setPalette(QApplication::style()->standardPalette());
}

#ifndef Q_OS_WIN
int termination[2]; // a pipe from the signal to the window

// Updater, a terminal and others end programs with a signal. It does what the window's close button does, which a
// dialog that waits for an answer blocks.
void closeOnTermination(MainWindow& window)
{
    if (pipe(termination)) return;
    auto* notifier = new QSocketNotifier(termination[0], QSocketNotifier::Read, &window);
    QObject::connect(notifier, &QSocketNotifier::activated, &window, [&window] {
        if (QApplication::overrideCursor()) return; // busy, perhaps saving: the signal waits
        char signal;
        if (read(termination[0], &signal, 1) == 1 && !QApplication::activeModalWidget()) window.close();
    });
    const auto tell = [](int) {
        if (write(termination[1], "", 1)) return;
    };
    std::signal(SIGTERM, tell);
    for (int signal : {SIGINT, SIGHUP}) // unless they are ignored from the start, as with nohup
        if (std::signal(signal, tell) == SIG_IGN) std::signal(signal, SIG_IGN);
    std::signal(SIGPIPE, SIG_IGN); // whoever reads the output may end
}
#endif

} // namespace

int main(int argc, char* argv[])
{
    // Where the desktop enlarges its texts to 200 % or more, everything grows with them. Other policies blur at 104 %.
    QApplication::setHighDpiScaleFactorRoundingPolicy(Qt::HighDpiScaleFactorRoundingPolicy::Floor);
    QApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QApplication::setAttribute(Qt::AA_UseHighDpiPixmaps);
    const QByteArray gdkBackend = qgetenv("GDK_BACKEND");
    const bool prefersX = preferX();
    QApplication application(argc, argv);
    if (prefersX) letOthersChoose(gdkBackend);
    QApplication::setApplicationName("Kavalo");
    QApplication::setWindowIcon(QIcon(":/icons/Zerv.ico"));
    useLightColours();
    followTextSize();
    DecimalPoint decimalPoint;
    application.installEventFilter(&decimalPoint);
    WheelGuard wheelGuard;
    application.installEventFilter(&wheelGuard);

    playSplash();

    productselection selection;
    if (!selection.exec()) return 0;

    MainWindow window(nullptr, selection.productCode);
#ifndef Q_OS_WIN
    closeOnTermination(window);
#endif
    startUpdater();
    return QApplication::exec();
}
