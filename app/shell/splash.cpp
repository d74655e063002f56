/*
 * Shows the GIF in a frameless label centred on the primary screen, stepping the frames itself
 * rather than starting the movie, and returns after the last frame, or at once when the animation
 * cannot be loaded.
 */
#include "shell/splash.h"

#include "common/guiwait.h"

#include <QGuiApplication>
#include <QLabel>
#include <QMovie>
#include <QScreen>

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
        pause(animation.nextFrameDelay());
        if (!animation.jumpToNextFrame()) break;
    }
}
