/*
 * Lets one updater at a time work in its folder: it first repairs an installation that was cut
 * off, then shows the window only if a newer release exists.
 */
#include "installation.h"
#include "mainwindow.h"
#include "releases.h"

#include <QApplication>
#include <QLockFile>

int main(int argc, char* argv[])
{
    QApplication application(argc, argv);
    const QString folder = QCoreApplication::applicationDirPath();

    QLockFile only(folder + "/Updater.lock"); // every start of Kavalo starts an updater
    // With 0 a lock does not expire by age, however long the other updater's window stays open.
    only.setStaleLockTime(0);
    if (!only.tryLock()) return 0;

    undoBrokenInstallation(folder);
    const QString number = newerRelease(folder);
    if (number.isEmpty()) return 0;

    MainWindow window(folder, number);
    window.show();
    QApplication::exec();
    return 0;
}
