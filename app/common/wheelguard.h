// The wheel changes a field only while the user is in it. Else it would change settings while it scrolls.
#pragma once

#include <QObject>

// An event filter for the application. It guards whatever lies in a scroll area, a table or the like.
class WheelGuard : public QObject
{
public:
    bool eventFilter(QObject* object, QEvent* event) override;

private:
    bool scrolling = false; // until he does something else: his field may come below the mouse
};
