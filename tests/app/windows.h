// What the tests of Kavalo's windows share.
#pragma once

#include <QApplication>
#include <QElapsedTimer>
#include <QSettings>
#include <QTemporaryDir>
#include <QTimer>
#include <gmock/gmock.h>

// Waits for a modal window and hands it over.
template <typename Window, typename Answer> void whenShown(Answer answer)
{
    auto* timer = new QTimer(qApp);
    QObject::connect(timer, &QTimer::timeout, qApp, [=] {
        auto* window = qobject_cast<Window*>(QApplication::activeModalWidget());
        if (!window) return;
        timer->deleteLater();
        timer->stop();
        answer(window);
    });
    timer->start(10);
}

// Lets the program run until poll gives true, for some seconds. What it gave in the end.
template <typename Poll> bool happens(Poll poll)
{
    QElapsedTimer timer;
    for (timer.start(); !poll(); QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents, 10))
        if (timer.elapsed() > 10000) return false;
    return true;
}

// In place of GoogleTest's main(). The tests find no settings, and leave none.
inline int runWindowTests(int argc, char** argv)
{
    testing::InitGoogleMock(&argc, argv);
    const QTemporaryDir settings;
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, settings.path());
    QApplication application(argc, argv);
    return RUN_ALL_TESTS();
}
