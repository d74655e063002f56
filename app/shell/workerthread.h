#pragma once

#include <QCoreApplication>
#include <QThread>

// Waits in the GUI thread until a worker's thread has ended, which it must have been asked to do. The worker may itself
// be waiting for the GUI thread: what it calls there is served meanwhile.
inline void waitForEnd(QThread& thread)
{
    while (!thread.wait(10))
        QCoreApplication::sendPostedEvents(nullptr, QEvent::MetaCall);
}
