// GNOME asks all programs before it logs its user out, and covers them with a question of its own as soon as the last
// one has answered. In X's session protocol, which Qt speaks, that Kavalo has to ask something is an answer, too. Over
// D-Bus Kavalo then says nothing: GNOME waits for a second, in which the logout is cancelled.
#pragma once

#include <QDBusMessage>
#include <QWidget>
#include <functional>

class GnomeSession : public QObject
{
    Q_OBJECT

public:
    // The window is closed when it still has to ask and the session ends all the same, for which GNOME waits 90 s.
    GnomeSession(QWidget* window, std::function<bool()> hasToAsk);

private slots:
    void answer(const QDBusMessage& question);

private:
    QWidget* const window;
    const std::function<bool()> hasToAsk;
};
