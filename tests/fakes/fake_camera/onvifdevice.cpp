#include "onvifdevice.h"

#include <QCryptographicHash>
#include <QDateTime>
#include <QNetworkDatagram>
#include <QNetworkInterface>
#include <QRegularExpression>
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
            "xmlns:adr=\"http://schemas.xmlsoap.org/ws/2004/08/addressing\" "
            "xmlns:dis=\"http://schemas.xmlsoap.org/ws/2005/04/discovery\" "
            "xmlns:dev=\"http://www.onvif.org/ver10/device/wsdl\" xmlns:med=\"http://www.onvif.org/ver10/media/wsdl\" "
            "xmlns:sch=\"http://www.onvif.org/ver10/schema\"><env:Body>" +
            body + "</env:Body></env:Envelope>")
        .toUtf8();
}

QByteArray http(const char* status, const QByteArray& body, const QByteArray& headers = {})
{
    return QByteArray("HTTP/1.1 ") + status + "\r\n" + headers +
           "Content-Type: application/soap+xml; charset=utf-8\r\nContent-Length: " + QByteArray::number(body.size()) +
           "\r\nConnection: close\r\n\r\n" + body;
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

OnvifDevice::OnvifDevice(const QString& address, quint16 port) : ownAddress(address), address(address)
{
    QObject::connect(&group, &QUdpSocket::readyRead, [this] { readProbes(); });
    for (QTcpServer* service : {&device, &media}) {
        QObject::connect(service, &QTcpServer::newConnection, [=] {
            while (QTcpSocket* client = service->nextPendingConnection())
                QObject::connect(client, &QTcpSocket::readyRead, client, [=] { serve(*service, *client); });
        });
        if (!service->listen(this->address, port++))
            throw std::runtime_error("HTTP port: " + service->errorString().toStdString());
    }

    if (!group.bind(Group, 3702, QUdpSocket::ShareAddress)) return;
    for (const QNetworkInterface& network : QNetworkInterface::allInterfaces())
        for (const QNetworkAddressEntry& entry : network.addressEntries())
            if (entry.ip() == this->address) group.joinMulticastGroup(Group, network);
}

QString OnvifDevice::addressOf(const QTcpServer& service) const
{
    return QString("http://%1:%2%3")
        .arg(ownAddress)
        .arg(service.serverPort())
        .arg(&service == &media ? "/onvif/media" : path);
}

void OnvifDevice::readProbes()
{
    while (group.hasPendingDatagrams()) {
        const QNetworkDatagram probe = group.receiveDatagram();
        const auto [operation, texts] = parse(probe.data());
        questions << texts["Types"];
        if (!texts["Types"].endsWith(":NetworkVideoTransmitter") || !texts["MessageID"].startsWith("uuid:")) continue;
        // The first address is of its encrypted service, which is switched off.
        const QString match =
            QString("<dis:ProbeMatches><dis:ProbeMatch><adr:EndpointReference><adr:Address>urn:uuid:%1</adr:Address>"
                    "</adr:EndpointReference><dis:XAddrs>https://%2:%5%4 http://[fe80::64]:%3%4 http://%2:%3%4"
                    "</dis:XAddrs></dis:ProbeMatch></dis:ProbeMatches>")
                .arg(id, ownAddress, QString::number(device.serverPort()), path,
                     QString::number(device.serverPort() - 1));
        QUdpSocket from;
        from.bind(address);
        from.writeDatagram(envelope(match), probe.senderAddress(), quint16(probe.senderPort()));
    }
}

void OnvifDevice::serve(const QTcpServer& service, QTcpSocket& client)
{
    const QByteArray request = client.peek(1 << 20);
    const int end = request.indexOf("\r\n\r\n") + 4;
    const int lengthAt = request.toLower().indexOf("content-length:") + 15;
    if (end < 4 || request.size() < end + request.mid(lengthAt, request.indexOf('\r', lengthAt) - lengthAt).toInt())
        return;
    client.readAll();
    QByteArray reply = answer(service, request.left(end), request.mid(end));
    if (change) reply = change(reply);
    if (reply.isEmpty()) return;
    client.write(reply);
    client.disconnectFromHost();
}

QByteArray OnvifDevice::answer(const QTcpServer& service, const QByteArray& head, const QByteArray& question)
{
    const auto [operation, texts] = parse(question);
    questions << operation;
    if (!addressOf(service).endsWith(head.split(' ').value(1))) return http("404 Not Found", {});
    if (!httpLogin.isEmpty() && !acceptsHttpLogin(head)) {
        const QByteArray nonce = QUuid::createUuid().toByteArray(QUuid::Id128);
        httpNonces << nonce;
        return http("401 Unauthorized", {},
                    "WWW-Authenticate: " + httpLogin.toLatin1() + " realm=\"Eye 1, gate\", nonce=\"" + nonce +
                        "\"\r\n");
    }

    const QString refusal = checkLogin(texts);
    if (&service == &device && operation == "GetSystemDateAndTime" && (!hidesClock || refusal.isEmpty())) {
        const QDateTime time = QDateTime::currentDateTimeUtc().addSecs(clockOffset);
        return http("200 OK", envelope("<dev:GetSystemDateAndTimeResponse><dev:SystemDateAndTime>" +
                                       clock("LocalDateTime", time.addSecs(7200)) + clock("UTCDateTime", time) +
                                       "</dev:SystemDateAndTime></dev:GetSystemDateAndTimeResponse>"));
    }
    if (&service == &device && !isSimple && operation == "GetCapabilities")
        return http("200 OK",
                    envelope("<dev:GetCapabilitiesResponse><dev:Capabilities><sch:Device><sch:XAddr>" +
                             addressOf(device) + "</sch:XAddr></sch:Device><sch:Media><sch:XAddr>" + addressOf(media) +
                             "</sch:XAddr></sch:Media></dev:Capabilities></dev:GetCapabilitiesResponse>"));
    if (&service == &device && !isSimple && operation == "GetServices")
        return http("200 OK",
                    envelope("<dev:GetServicesResponse><dev:Service><dev:Namespace>http://www.onvif.org/ver10/"
                             "device/wsdl</dev:Namespace><dev:XAddr>" +
                             addressOf(device) +
                             "</dev:XAddr></dev:Service><dev:Service><dev:Namespace>http://www.onvif.org/"
                             "ver10/media/wsdl</dev:Namespace><dev:XAddr>" +
                             addressOf(media) + "</dev:XAddr></dev:Service></dev:GetServicesResponse>"));

    if (!refusal.isEmpty()) {
        questions << refusal;
        return http("401 Unauthorized", {});
    }
    if (&service == &device && operation == "GetDeviceInformation")
        return http("200 OK",
                    envelope("<dev:GetDeviceInformationResponse><dev:Manufacturer>Fake &amp; Söhne</dev:Manufacturer>"
                             "<dev:Model>Eye 1</dev:Model><dev:FirmwareVersion>1.2.3</dev:FirmwareVersion>"
                             "<dev:SerialNumber>4711</dev:SerialNumber><dev:HardwareId>88</dev:HardwareId>"
                             "</dev:GetDeviceInformationResponse>"));
    const bool isMedia = &service == (isSimple ? &device : &media);
    if (isMedia && operation == "GetProfiles")
        return http("200 OK",
                    envelope("<med:GetProfilesResponse><med:Profiles token=\"main &amp; best\" fixed=\"true\"/>"
                             "<med:Profiles token=\"sub\"/></med:GetProfilesResponse>"));
    if (isMedia && operation == "GetStreamUri" && texts["ProfileToken"] == "main & best" && texts["Protocol"] == "RTSP")
        return http("200 OK", envelope("<med:GetStreamUriResponse><med:MediaUri><sch:Uri>" + streamUri.toHtmlEscaped() +
                                       "</sch:Uri></med:MediaUri></med:GetStreamUriResponse>"));
    return http("400 Bad Request", {});
}

// A digest as RFC 7616 has it, or without "qop" as it was before.
bool OnvifDevice::acceptsHttpLogin(const QByteArray& head)
{
    if (head.contains("\r\nAuthorization: Basic ")) questions << "password in clear";
    const QString login = QRegularExpression("\r\nAuthorization: Digest (.*)\r\n").match(head).captured(1);
    QMap<QString, QByteArray> given;
    for (auto all = QRegularExpression("(\\w+)=(\"([^\"]*)\"|[^,]*)").globalMatch(login); all.hasNext();) {
        const QRegularExpressionMatch match = all.next();
        given[match.captured(1)] = match.captured(match.lastCapturedIndex()).toUtf8();
    }
    const auto hash = [](const QList<QByteArray>& texts) {
        return QCryptographicHash::hash(texts.join(':'), QCryptographicHash::Md5).toHex();
    };
    const QByteArray secret = hash({user.toUtf8(), "Eye 1, gate", password.toUtf8()});
    const QByteArray question = hash({"POST", head.split(' ').value(1)});
    const QByteArray response = httpLogin.contains("qop")
                                    ? hash({secret, given["nonce"], given["nc"], given["cnonce"], "auth", question})
                                    : hash({secret, given["nonce"], question});
    return httpNonces.remove(given["nonce"]) && given["username"] == user.toUtf8() && given["response"] == response &&
           given["opaque"] == (httpLogin.contains("opaque") ? "5c=" : "");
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
