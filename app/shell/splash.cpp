#include "shell/splash.h"

#include <QEventLoop>
#include <QGuiApplication>
#include <QLabel>
#include <QMovie>
#include <QScreen>
#include <QTimer>

void playSplash()
{
    QMovie animation(":/intro/logo.gif");
    if (!animation.isValid() || !animation.jumpToNextFrame()) return;

    QLabel label(nullptr, Qt::Window | Qt::FramelessWindowHint);
    label.setScaledContents(true);
    label.setMovie(&animation);
    label.resize(animation.frameRect().size());
    label.move(QGuiApplication::primaryScreen()->geometry().center() - label.rect().center());
    label.show();

    while (animation.currentFrameNumber() < animation.frameCount() - 1) {
        QEventLoop frameShown;
        QTimer::singleShot(animation.nextFrameDelay(), &frameShown, &QEventLoop::quit);
        frameShown.exec();
        if (!animation.jumpToNextFrame()) break;
    }
}
