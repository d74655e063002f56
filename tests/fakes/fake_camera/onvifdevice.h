// A network camera's ONVIF services. It answers probes and questions, and checks the login itself.
#pragma once

#include <QHostAddress>
#include <QSet>
#include <QTcpServer>
#include <QUdpSocket>
#include <functional>

namespace fake {

class OnvifDevice
{
public:
    // An address of this computer. Needs an event loop.
    explicit OnvifDevice(const QString& address, quint16 port = 80);

    QString user = "admin", password = "admin";
    QString streamUri;
    int clockOffset = 0; // seconds that its clock is ahead

    // Changes what goes out, to falsify it; silence where it gives nothing.
    std::function<QByteArray(QByteArray reply)> change;

    QStringList questions; // what it was asked, and why it refused the login, if it did

private:
    void readProbes();
    void serve(QTcpSocket& client);
    QByteArray answer(const QByteArray& envelope);
    QString checkLogin(const QMap<QString, QString>& texts);

    const QHostAddress address;
    QUdpSocket group;
    QTcpServer server;
    QSet<QString> nonces;
};

} // namespace fake
