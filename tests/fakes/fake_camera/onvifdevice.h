// A network camera's ONVIF services. It answers probes and questions, and checks the login itself.
#pragma once

#include <QHostAddress>
#include <QSet>
#include <QTcpServer>
#include <QUdpSocket>
#include <QUuid>
#include <functional>

namespace fake {

class OnvifDevice
{
public:
    // An address of this computer. The device service has this port, and the media service the next one. Needs an event
    // loop.
    explicit OnvifDevice(const QString& address, quint16 port = 8899);

    QString user = "admin", password = "admin";
    QString httpLogin;  // "Digest" or "Basic", as HTTP asks for it; for each question, and beside the one above
    QString ownAddress; // which it tells; another one where it is behind a router
    QString path = "/onvif/device_service";
    QString streamUri;
    int clockOffset = 0;     // seconds that its clock is ahead
    bool hidesClock = false; // from who has no login
    bool isSimple = false;   // its device service answers everything and names no other

    // Changes what goes out, to falsify it; silence where it gives nothing.
    std::function<QByteArray(QByteArray reply)> change;

    QStringList questions; // what it was asked, and why it refused the login, if it did

private:
    void readProbes();
    void serve(const QTcpServer& service, QTcpSocket& client);
    QByteArray answer(const QTcpServer& service, const QByteArray& head, const QByteArray& envelope);
    bool acceptsHttpLogin(const QByteArray& head);
    QString checkLogin(const QMap<QString, QString>& texts);
    QString addressOf(const QTcpServer& service) const;

    const QHostAddress address;
    const QString id = QUuid::createUuid().toString(QUuid::WithoutBraces);
    QUdpSocket group;
    QTcpServer device, media;
    QSet<QString> nonces;        // that it has seen
    QSet<QByteArray> httpNonces; // that it has given out, each for one question
};

} // namespace fake
