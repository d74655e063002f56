/*
 * Registers the program with GNOME's session manager and answers its questions before a logout.
 * The registration runs asynchronously, and its reply names the object whose two signals then lead
 * to answer().
 */
#include "shell/gnomesession.h"

#include <QDBusConnection>
#include <QDBusPendingReply>

GnomeSession::GnomeSession(QWidget* window, std::function<bool()> hasToAsk)
    : window(window), hasToAsk(std::move(hasToAsk))
{
    const QString manager = "org.gnome.SessionManager";
    auto call = QDBusMessage::createMethodCall(manager, "/org/gnome/SessionManager", manager, "RegisterClient");
    call.setArguments({"kavalo", ""});
    auto* registration = new QDBusPendingCallWatcher(QDBusConnection::sessionBus().asyncCall(call), this);
    connect(registration, &QDBusPendingCallWatcher::finished, this, [=] {
        const QDBusPendingReply<QDBusObjectPath> client = *registration;
        // Without a session manager that registers the program nothing is connected, and answer()
        // is not called.
        if (client.isError()) return;
        for (const char* question : {"QueryEndSession", "EndSession"})
            QDBusConnection::sessionBus().connect(client.reply().service(), client.value().path(),
                                                  manager + ".ClientPrivate", question, this,
                                                  SLOT(answer(QDBusMessage)));
    });
}

void GnomeSession::answer(const QDBusMessage& question)
{
    // Asked anew at each signal, since work may have been saved between QueryEndSession and
    // EndSession. With nothing to ask, both get a yes.
    if (!hasToAsk()) {
        auto yes = QDBusMessage::createMethodCall(question.service(), question.path(), question.interface(),
                                                  "EndSessionResponse");
        yes.setArguments({true, ""});
        QDBusConnection::sessionBus().send(yes);
    } else if (question.member() == "EndSession")
        window->close();
}
