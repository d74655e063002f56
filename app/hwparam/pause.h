#pragma once

#include <QEventLoop>
#include <QTimer>

// Waits while the windows go on drawing. What the user does meanwhile comes afterwards.
inline void pause(int milliseconds)
{
    QEventLoop loop;
    QTimer::singleShot(milliseconds, &loop, &QEventLoop::quit);
    loop.exec(QEventLoop::ExcludeUserInputEvents);
}
