#include "onvifdevice.h"

#include <QCryptographicHash>
#include <QDateTime>
#include <QNetworkDatagram>
#include <QNetworkInterface>
#include <QTcpSocket>
#include <QXmlStreamReader>
#include <stdexcept>

namespace fake {

namespace {

const QHostAddress Group("239.255.255.250");

// The element in the body, and the text of each element that has one.
std::pair<QString, QMap<QString, QString>> parse(const QByteArray& envelope)
{
    QString operation;
    QMap<QString, QString> texts;
    QXmlStreamReader xml(envelope);
    bool isBody = false;
    for (QString name; !xml.atEnd(); xml.readNext()) {
        if (xml.isStartElement()) {
            name = xml.name().toString();
            if (isBody) operation = name;
            isBody = name == "Body";
        }
        if (xml.isCharacters()) texts[name] += xml.text();
    }
    return {xml.hasError() ? QString() : operation, texts};
}

QByteArray envelope(const QString& body)
{
    return ("<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n"
            "<env:Envelope xmlns:env=\"http://www.w3.org/2003/05/soap-envelope\" "
            "xmlns:dev=\"http://www.onvif.org/ver10/device/wsdl\" xmlns:med=\"http://www.onvif.org/ver10/media/wsdl\" "
            "xmlns:sch=\"http://www.onvif.org/ver10/schema\"><env:Body>" +
            body + "</env:Body></env:Envelope>")
        .toUtf8();
}

QByteArray http(const char* status, const QByteArray& body)
{
    return QByteArray("HTTP/1.1 ") + status +
           "\r\nContent-Type: application/soap+xml; charset=utf-8\r\nContent-Length: " +
           QByteArray::number(body.size()) + "\r\nConnection: close\r\n\r\n" + body;
}

QString clock(const char* name, const QDateTime& time)
{
    return QString(
               "<sch:%1><sch:Time><sch:Hour>%2</sch:Hour><sch:Minute>%3</sch:Minute><sch:Second>%4</sch:Second>"
               "</sch:Time><sch:Date><sch:Year>%5</sch:Year><sch:Month>%6</sch:Month><sch:Day>%7</sch:Day></sch:Date>"
               "</sch:%1>")
        .arg(name)
        .arg(time.time().hour())
        .arg(time.time().minute())
        .arg(time.time().second())
        .arg(time.date().year())
        .arg(time.date().month())
        .arg(time.date().day());
}

} // namespace

OnvifDevice::OnvifDevice(const QString& address, quint16 port) : address(address)
{
    QObject::connect(&group, &QUdpSocket::readyRead, [this] { readProbes(); });
    QObject::connect(&server, &QTcpServer::newConnection, [this] {
        while (QTcpSocket* client = server.nextPendingConnection())
            QObject::connect(client, &QTcpSocket::readyRead, client, [=] { serve(*client); });
    });
    if (!server.listen(this->address, port))
        throw std::runtime_error("HTTP port: " + server.errorString().toStdString());

    if (!group.bind(Group, 3702, QUdpSocket::ShareAddress)) return;
    for (const QNetworkInterface& network : QNetworkInterface::allInterfaces())
        for (const QNetworkAddressEntry& entry : network.addressEntries())
            if (entry.ip() == this->address) group.joinMulticastGroup(Group, network);
}

void OnvifDevice::readProbes()
{
    while (group.hasPendingDatagrams()) {
        const QNetworkDatagram probe = group.receiveDatagram();
        const auto [operation, texts] = parse(probe.data());
        questions << texts["Types"];
        if (!texts["Types"].endsWith(":NetworkVideoTransmitter") || !texts["MessageID"].startsWith("uuid:")) continue;
        QUdpSocket from;
        from.bind(address);
        from.writeDatagram(envelope("<ProbeMatches xmlns=\"http://schemas.xmlsoap.org/ws/2005/04/discovery\"/>"),
                           probe.senderAddress(), quint16(probe.senderPort()));
    }
}

void OnvifDevice::serve(QTcpSocket& client)
{
    const QByteArray request = client.peek(1 << 20);
    const int end = request.indexOf("\r\n\r\n") + 4;
    const int lengthAt = request.toLower().indexOf("content-length:") + 15;
    if (end < 4 || request.size() < end + request.mid(lengthAt, request.indexOf('\r', lengthAt) - lengthAt).toInt())
        return;
    client.readAll();
    QByteArray reply = answer(request.mid(end));
    if (change) reply = change(reply);
    if (reply.isEmpty()) return;
    client.write(reply);
    client.disconnectFromHost();
}

QByteArray OnvifDevice::answer(const QByteArray& question)
{
    const auto [operation, texts] = parse(question);
    questions << operation;
    if (operation == "GetSystemDateAndTime") {
        const QDateTime time = QDateTime::currentDateTimeUtc().addSecs(clockOffset);
        return http("200 OK", envelope("<dev:GetSystemDateAndTimeResponse><dev:SystemDateAndTime>" +
                                       clock("LocalDateTime", time.addSecs(7200)) + clock("UTCDateTime", time) +
                                       "</dev:SystemDateAndTime></dev:GetSystemDateAndTimeResponse>"));
    }

    const QString refusal = checkLogin(texts);
    if (!refusal.isEmpty()) {
        questions << refusal;
        return http("401 Unauthorized", {});
    }
    if (operation == "GetProfiles")
        return http("200 OK",
                    envelope("<med:GetProfilesResponse><med:Profiles token=\"main &amp; best\" fixed=\"true\"/>"
                             "<med:Profiles token=\"sub\"/></med:GetProfilesResponse>"));
    if (operation == "GetStreamUri" && texts["ProfileToken"] == "main & best" && texts["Protocol"] == "RTSP")
        return http("200 OK", envelope("<med:GetStreamUriResponse><med:MediaUri><sch:Uri>" + streamUri.toHtmlEscaped() +
                                       "</sch:Uri></med:MediaUri></med:GetStreamUriResponse>"));
    if (operation == "GetDeviceInformation")
        return http("200 OK",
                    envelope("<dev:GetDeviceInformationResponse><dev:Manufacturer>Fake &amp; Söhne</dev:Manufacturer>"
                             "<dev:Model>Eye 1</dev:Model><dev:FirmwareVersion>1.2.3</dev:FirmwareVersion>"
                             "<dev:SerialNumber>4711</dev:SerialNumber><dev:HardwareId>88</dev:HardwareId>"
                             "</dev:GetDeviceInformationResponse>"));
    return http("400 Bad Request", {});
}

// Nothing when it is right.
QString OnvifDevice::checkLogin(const QMap<QString, QString>& texts)
{
    const QByteArray nonce = QByteArray::fromBase64(texts["Nonce"].toLatin1());
    if (nonce.size() < 16 || nonces.contains(texts["Nonce"])) return "nonce";
    nonces << texts["Nonce"];
    const QDateTime created = QDateTime::fromString(texts["Created"], Qt::ISODate);
    const QDateTime now = QDateTime::currentDateTimeUtc().addSecs(clockOffset);
    if (!created.isValid() || std::abs(created.secsTo(now)) > 60) return "time";
    QCryptographicHash hash(QCryptographicHash::Sha1);
    hash.addData(nonce);
    hash.addData(texts["Created"].toUtf8());
    hash.addData(password.toUtf8());
    if (texts["Username"] != user || texts["Password"].toLatin1() != hash.result().toBase64()) return "password";
    return {};
}

} // namespace fake
