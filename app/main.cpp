#include "dialogs/productselection.h"
#include "shell/decimalpoint.h"
#include "shell/mainwindow.h"
#include "shell/splash.h"

#include <QApplication>
#include <QFile>
#include <QProcess>

#ifdef Q_OS_WIN
#include <windows.h>

#include <shellapi.h>
#endif

namespace {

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

} // namespace

int main(int argc, char* argv[])
{
    QApplication application(argc, argv);
    QApplication::setApplicationName("Kavalo");
    QApplication::setWindowIcon(QIcon(":/icons/Zerv.ico"));
    DecimalPoint decimalPoint;
    application.installEventFilter(&decimalPoint);

    playSplash();

    productselection selection;
    if (!selection.exec()) return 0;

    MainWindow window(nullptr, selection.productCode);
    startUpdater();
    return QApplication::exec();
}
