// In front of which window a dialog stays, and where and how large a window lies on the screen.
#pragma once

class QPoint;
class QSize;
class QWidget;

// The owner of a dialog that speaks for this window: the window, or while it is hidden, the one that the user works in.
QWidget* ownerFor(QWidget* window);

// Moves a window that has an owner there, or as near as all of it lies in the free area of the screen, title bar
// included.
void moveInside(QWidget& window, QPoint place);

// The free area of the screen, less what the window's frame may need.
QSize roomOnScreen(const QWidget& window);

// Makes a window that is about to open no larger than that.
void shrinkToScreen(QWidget& window);

// Keeps the windows whole when the desktop shows its texts at another size from now on: a laptop is put on a desk.
void followTextSize();
