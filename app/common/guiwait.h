// Ways to wait in the GUI thread.
#pragma once

#include <QCursor>
#include <QEventLoop>
#include <QGuiApplication>
#include <QThread>
#include <QTimer>
#include <future>

struct WaitCursor
{
    WaitCursor() { QGuiApplication::setOverrideCursor(Qt::WaitCursor); }
    ~WaitCursor() { QGuiApplication::restoreOverrideCursor(); }
};

// Waits while the windows go on drawing. What the user does meanwhile comes afterwards.
inline void pause(int milliseconds)
{
    QEventLoop loop;
    QTimer::singleShot(milliseconds, &loop, &QEventLoop::quit);
    loop.exec(QEventLoop::ExcludeUserInputEvents);
}

// Has work that takes long done in another thread, while the windows go on drawing. What the user does meanwhile comes
// afterwards, as the cursor tells. Where no thread can be had, the work is done right here.
template <class Work> void doBesideWindows(Work work)
{
    const WaitCursor waiting;
    auto done = std::async(work);
    while (done.wait_for(std::chrono::milliseconds(10)) == std::future_status::timeout)
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
    done.get();
}

// Waits until a worker's thread has ended, which it must have been asked to do. The worker may itself be waiting for
// the GUI thread: what it calls there is served meanwhile.
inline void waitForEnd(QThread& thread)
{
    while (!thread.wait(10))
        QCoreApplication::sendPostedEvents(nullptr, QEvent::MetaCall);
}
