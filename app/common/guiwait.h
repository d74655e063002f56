// Ways to wait in the GUI thread.
#pragma once

#include <QCoreApplication>
#include <QEventLoop>
#include <QThread>
#include <QTimer>

// Waits while the windows go on drawing. What the user does meanwhile comes afterwards.
inline void pause(int milliseconds)
{
    QEventLoop loop;
    QTimer::singleShot(milliseconds, &loop, &QEventLoop::quit);
    loop.exec(QEventLoop::ExcludeUserInputEvents);
}

// Waits until a worker's thread has ended, which it must have been asked to do. The worker may itself be waiting for
// the GUI thread: what it calls there is served meanwhile.
inline void waitForEnd(QThread& thread)
{
    while (!thread.wait(10))
        QCoreApplication::sendPostedEvents(nullptr, QEvent::MetaCall);
}
