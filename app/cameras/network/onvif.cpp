#include "cameras/network/onvif.h"

#include <QCryptographicHash>
#include <QDateTime>
#include <QDebug>
#include <QEventLoop>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QRandomGenerator>
#include <QTimer>
#include <QXmlStreamReader>
#include <array>
#include <memory>

namespace {

constexpr char DeviceService[] = "http://www.onvif.org/ver10/device/wsdl";
constexpr char MediaService[] = "http://www.onvif.org/ver10/media/wsdl";
constexpr char Schema[] = "http://www.onvif.org/ver10/schema";

constexpr int LongestReply = 1 << 20;

// Goes to the start of the next element of that name.
bool find(QXmlStreamReader& xml, const char* nameSpace, const char* name)
{
    while (!xml.atEnd())
        if (xml.readNext() == QXmlStreamReader::StartElement && xml.name() == QLatin1String(name) &&
            xml.namespaceUri() == QLatin1String(nameSpace))
            return true;
    return false;
}

QString textOf(const QByteArray& reply, const char* nameSpace, const char* name)
{
    QXmlStreamReader xml(reply);
    return find(xml, nameSpace, name) ? xml.readElementText() : QString();
}

// The camera checks the password without getting it: digest = SHA-1(nonce + time + password).
QString securityHeader(const QString& userName, const QString& password, const QDateTime& cameraTime)
{
    std::array<quint32, 6> random;
    QRandomGenerator::system()->fillRange(random.data(), random.size());
    const QByteArray nonce(reinterpret_cast<const char*>(random.data()), 22);
    const QString created = cameraTime.toString(Qt::ISODate);
    const QByteArray digest =
        QCryptographicHash::hash(nonce + created.toUtf8() + password.toUtf8(), QCryptographicHash::Sha1);
    return QString("<s:Header><Security s:mustUnderstand=\"1\" "
                   "xmlns=\"http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-secext-1.0.xsd\">"
                   "<UsernameToken><Username>%1</Username><Password "
                   "Type=\"http://docs.oasis-open.org/wss/2004/01/"
                   "oasis-200401-wss-username-token-profile-1.0#PasswordDigest\">%2</Password><Nonce "
                   "EncodingType=\"http://docs.oasis-open.org/wss/2004/01/"
                   "oasis-200401-wss-soap-message-security-1.0#Base64Binary\">%3</Nonce><Created "
                   "xmlns=\"http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-utility-1.0.xsd\">"
                   "%4</Created></UsernameToken></Security></s:Header>")
        .arg(userName.toHtmlEscaped(), QString(digest.toBase64()), QString(nonce.toBase64()), created);
}

} // namespace

onvif::onvif(const QString& userName, const QString& password) : userName(userName), password(password) {}

void onvif::cancel()
{
    cancelled = true;
    emit signalCancel();
}

bool onvif::getSystemDateAndTime(const QString& url)
{
    this->url = url;
    const QByteArray reply = post(DeviceService, "GetSystemDateAndTime", {},
                                  QString("<GetSystemDateAndTime xmlns=\"%1\"/>").arg(DeviceService));
    QXmlStreamReader xml(reply);
    if (!find(xml, DeviceService, "GetSystemDateAndTimeResponse")) return false;

    clockOffsetMs = 0;
    if (!find(xml, Schema, "UTCDateTime")) return true;
    QMap<QString, int> values;
    while (!xml.atEnd() && !(xml.readNext() == QXmlStreamReader::EndElement && xml.name() == "UTCDateTime"))
        if (xml.isStartElement() && xml.name() != "Time" && xml.name() != "Date") {
            const QString name = xml.name().toString();
            values[name] = xml.readElementText().toInt();
        }
    const QDateTime time({values["Year"], values["Month"], values["Day"]},
                         {values["Hour"], values["Minute"], values["Second"]}, Qt::UTC);
    if (time.isValid()) clockOffsetMs = QDateTime::currentDateTimeUtc().msecsTo(time);
    return true;
}

bool onvif::getProfiles()
{
    const QByteArray reply = ask(MediaService, "GetProfiles", QString("<GetProfiles xmlns=\"%1\"/>").arg(MediaService));
    QXmlStreamReader xml(reply);
    if (!find(xml, MediaService, "Profiles")) return false;
    profileToken = xml.attributes().value("token").toString();
    return true;
}

QString onvif::getStreamUri()
{
    const QString body = QString("<GetStreamUri xmlns=\"%1\"><StreamSetup><Stream xmlns=\"%2\">RTP-Unicast</Stream>"
                                 "<Transport xmlns=\"%2\"><Protocol>RTSP</Protocol></Transport></StreamSetup>"
                                 "<ProfileToken>%3</ProfileToken></GetStreamUri>")
                             .arg(MediaService, Schema, profileToken.toHtmlEscaped());
    const QString uri = textOf(ask(MediaService, "GetStreamUri", body), Schema, "Uri").trimmed();
    const QString scheme = uri.section("://", 0, 0).toLower();
    return scheme == "rtsp" || scheme == "rtsps" ? uri : QString();
}

onvif::DeviceInformation onvif::getDeviceInformation()
{
    const QByteArray reply =
        ask(DeviceService, "GetDeviceInformation", QString("<GetDeviceInformation xmlns=\"%1\"/>").arg(DeviceService));
    const auto value = [&](const char* name) { return textOf(reply, DeviceService, name); };
    const QString hardwareId = value("HardwareId");
    return {value("Manufacturer"), value("Model"), value("FirmwareVersion"), value("SerialNumber"),
            hardwareId.isEmpty() ? value("HardwareID") : hardwareId}; // cameras spell it in two ways
}

QByteArray onvif::ask(const char* service, const char* operation, const QString& body)
{
    const QDateTime cameraTime = QDateTime::currentDateTimeUtc().addMSecs(clockOffsetMs);
    return post(service, operation, securityHeader(userName, password, cameraTime), body);
}

// Gives nothing when the question fails.
QByteArray onvif::post(const char* service, const char* operation, const QString& header, const QString& body)
{
    if (cancelled) return {};
    QNetworkRequest request{QUrl(url)};
    request.setRawHeader("Content-Type", QByteArray("application/soap+xml; charset=utf-8; action=\"") + service + '/' +
                                             operation + '"');
    const QString envelope = "<s:Envelope xmlns:s=\"http://www.w3.org/2003/05/soap-envelope\">" + header +
                             "<s:Body xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\" "
                             "xmlns:xsd=\"http://www.w3.org/2001/XMLSchema\">" +
                             body + "</s:Body></s:Envelope>";

    QNetworkAccessManager manager;
    const std::unique_ptr<QNetworkReply> reply(manager.post(request, envelope.toUtf8()));
    QEventLoop loop;
    connect(reply.get(), &QNetworkReply::finished, &loop, &QEventLoop::quit);
    connect(reply.get(), &QNetworkReply::readyRead, reply.get(), [&] {
        if (reply->bytesAvailable() > LongestReply) reply->abort();
    });
    connect(this, &onvif::signalCancel, reply.get(), &QNetworkReply::abort);
    QTimer::singleShot(5000, reply.get(), &QNetworkReply::abort);
    loop.exec();
    if (reply->isFinished() && reply->error() == QNetworkReply::NoError) return reply->readAll();
    qDebug() << "ONVIF" << operation << "failed:" << reply->error();
    return {};
}
