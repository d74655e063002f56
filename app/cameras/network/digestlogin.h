// HTTP's digest login (RFC 7616), for which the password itself does not go over the network.
#pragma once

#include <QByteArray>
#include <QString>

class QUrl;

// For the header "Authorization" of a POST to url, once the server has answered with this "WWW-Authenticate". Empty
// when it wants another kind of login.
QByteArray digestLogin(const QByteArray& challenge, const QUrl& url, const QString& userName, const QString& password);
