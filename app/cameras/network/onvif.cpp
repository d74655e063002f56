/*
 * Asks a camera's ONVIF services by SOAP over HTTP, one question after the other.
 * getSystemDateAndTime() must come first: it settles which address is the device service and how
 * far the camera's clock is off, and from then on each envelope carries a login. getProfiles()
 * then finds the media service and a profile token, which getStreamUri() needs. The questions go
 * through ask(), which looks up the address in services, waits in a local event loop and gives an
 * empty answer on failure, so that the readers find nothing.
 */
#include "cameras/network/onvif.h"

#include "cameras/network/digestlogin.h"

#include <QCryptographicHash>
#include <QDateTime>
#include <QDebug>
#include <QEventLoop>
#include <QHostAddress>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QRandomGenerator>
#include <QTimer>
#include <QXmlStreamReader>
#include <algorithm>
#include <array>
#include <memory>

namespace {

constexpr char DeviceService[] = "http://www.onvif.org/ver10/device/wsdl";
constexpr char MediaService[] = "http://www.onvif.org/ver10/media/wsdl";
constexpr char Schema[] = "http://www.onvif.org/ver10/schema";

constexpr int LongestReply = 1 << 20;

// Goes to the start of the next element of that name. Its namespace may be wrong or missing.
bool find(QXmlStreamReader& xml, const char* name)
{
    // With it, a prefix that was never declared would end the reading with an error.
    xml.setNamespaceProcessing(false);
    while (!xml.atEnd())
        if (xml.readNext() == QXmlStreamReader::StartElement && xml.name() == QLatin1String(name)) return true;
    return false;
}

QString textOf(const QByteArray& reply, const char* name)
{
    QXmlStreamReader xml(reply);
    return find(xml, name) ? xml.readElementText(QXmlStreamReader::IncludeChildElements) : QString();
}

// Some cameras tell it by HTTP, others with a fault of their own.
bool wantsLogin(QNetworkReply::NetworkError error, const QByteArray& answer)
{
    return error == QNetworkReply::AuthenticationRequiredError || error == QNetworkReply::ContentAccessDenied ||
           textOf(answer, "Fault").contains("auth", Qt::CaseInsensitive);
}

// The camera checks the password without getting it: digest = SHA-1(nonce + time + password).
QString securityHeader(const QString& userName, const QString& password, const QDateTime& cameraTime)
{
    std::array<quint32, 6> random;
    QRandomGenerator::system()->fillRange(random.data(), random.size());
    // Six numbers of four bytes make 24, of which 22 are used. The length is given because a zero
    // byte may be among them.
    const QByteArray nonce(reinterpret_cast<const char*>(random.data()), 22);
    // The same text goes into the digest and the header, as the camera computes the digest again
    // from what it reads there.
    const QString created = cameraTime.toString(Qt::ISODate);
    const QByteArray digest =
        QCryptographicHash::hash(nonce + created.toUtf8() + password.toUtf8(), QCryptographicHash::Sha1);
    // One arg() call fills in the four texts together, so a user name with %2 in it is not filled
    // in again.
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

QUrl atHost(const QString& host, const QString& address)
{
    QUrl url(address.trimmed());
    url.setHost(host);
    return url;
}

onvif::onvif(const QString& userName, const QString& password) : userName(userName), password(password) {}

void onvif::cancel()
{
    // Set first, so that waitFor() returns at once for later questions; the signal aborts the one
    // that is waiting.
    cancelled = true;
    emit signalCancel();
}

bool onvif::getSystemDateAndTime(const QList<QUrl>& urls)
{
    // ask() takes the address from services, so it is entered before the question. any_of stops at
    // the first success, which leaves the right address there.
    const auto answers = [this](const QUrl& url) {
        services[DeviceService] = url;
        return readClock();
    };
    if (std::any_of(urls.begin(), urls.end(), answers)) return true;
    clockOffsetMs = 0; // the best guess, so that the login can go with the question
    // ask() adds to refusing only while clockOffsetMs is empty, so the map does not change during
    // this round.
    return std::any_of(refusing.begin(), refusing.end(), answers);
}

bool onvif::readClock()
{
    const QByteArray reply = ask(DeviceService, "GetSystemDateAndTime");
    QXmlStreamReader xml(reply);
    if (!find(xml, "GetSystemDateAndTimeResponse")) return false;

    // Stays zero, which means this computer's time, when the answer has no valid time in it.
    clockOffsetMs = 0;
    if (!find(xml, "UTCDateTime")) return true;
    QMap<QString, int> values;
    // Ends with this element, so that a local time behind it cannot overwrite the values. Time and
    // Date only hold the other elements; reading them as text would fail.
    while (!xml.atEnd() && !(xml.readNext() == QXmlStreamReader::EndElement && xml.name() == "UTCDateTime"))
        if (xml.isStartElement() && xml.name() != "Time" && xml.name() != "Date") {
            const QString name = xml.name().toString();
            values[name] = xml.readElementText().toInt();
        }
    const QDateTime time({values["Year"], values["Month"], values["Day"]},
                         {values["Hour"], values["Minute"], values["Second"]}, Qt::UTC);
    // A camera that says 12:00 when it is 12:05 here gives -300000.
    if (time.isValid()) clockOffsetMs = QDateTime::currentDateTimeUtc().msecsTo(time);
    return true;
}

bool onvif::getProfiles()
{
    services[MediaService] = findMediaService();
    const QByteArray reply = ask(MediaService, "GetProfiles");
    QXmlStreamReader xml(reply);
    if (!find(xml, "Profiles")) return false;
    profileToken = xml.attributes().value("token").toString();
    return true;
}

// Old cameras know only the first question, new ones may know only the second, and some need none.
QUrl onvif::findMediaService()
{
    QString address;
    QXmlStreamReader capabilities(ask(DeviceService, "GetCapabilities", "<Category>Media</Category>"));
    if (find(capabilities, "Media") && find(capabilities, "XAddr")) address = capabilities.readElementText();
    if (address.isEmpty()) {
        QXmlStreamReader all(ask(DeviceService, "GetServices", "<IncludeCapability>false</IncludeCapability>"));
        // An address counts only when it follows the media namespace; otherwise the next Namespace
        // is tried.
        while (address.isEmpty() && find(all, "Namespace"))
            if (all.readElementText() == MediaService && find(all, "XAddr")) address = all.readElementText();
    }
    // Kept before atHost() replaces it, since getStreamUri() compares the host of the stream with
    // it.
    ownHost = QUrl(address.trimmed()).host();
    const QUrl& device = services[DeviceService];
    return address.isEmpty() ? device : atHost(device.host(), address);
}

QString onvif::getStreamUri()
{
    const QString content = QString("<StreamSetup><Stream xmlns=\"%1\">RTP-Unicast</Stream>"
                                    "<Transport xmlns=\"%1\"><Protocol>RTSP</Protocol></Transport></StreamSetup>"
                                    "<ProfileToken>%2</ProfileToken>")
                                .arg(Schema, profileToken.toHtmlEscaped());
    const QByteArray reply = ask(MediaService, "GetStreamUri", content);
    QUrl uri(textOf(reply, "Uri").trimmed());
    // A stream at the host that the camera named for its media service is the camera's own, so it
    // gets the host by which the device service was reached. One at another named host keeps it.
    const bool isCamera = ownHost.isEmpty() || QHostAddress(uri.host()).isLoopback() ||
                          QStringList{"", "0.0.0.0", "::", "localhost", ownHost}.contains(uri.host());
    if (isCamera) uri.setHost(services[DeviceService].host()); // else a recorder or server has its pictures
    return uri.scheme() == "rtsp" || uri.scheme() == "rtsps" ? uri.toString(QUrl::FullyEncoded) : QString();
}

onvif::DeviceInformation onvif::getDeviceInformation()
{
    const QByteArray reply = ask(DeviceService, "GetDeviceInformation");
    const auto value = [&](const char* name) { return textOf(reply, name); };
    const QString hardwareId = value("HardwareId");
    return {value("Manufacturer"), value("Model"), value("FirmwareVersion"), value("SerialNumber"),
            hardwareId.isEmpty() ? value("HardwareID") : hardwareId}; // cameras spell it in two ways
}

// Gives nothing when the question fails.
QByteArray onvif::ask(const char* service, const char* operation, const QString& content)
{
    QNetworkRequest request(services[service].adjusted(QUrl::RemoveUserInfo));
    // In the round with the login, this also skips a host that has refused the digest login
    // already.
    if (closed.contains(request.url().authority())) return {};
    request.setRawHeader("Content-Type", QByteArray("application/soap+xml; charset=utf-8; action=\"") + service + '/' +
                                             operation + '"');
    request.setRawHeader("Accept-Encoding", "identity"); // unpacked, a small answer could fill the memory
    const QString body = QString("<%1 xmlns=\"%2\">%3</%1>").arg(operation, service, content);

    QNetworkAccessManager manager;
    std::unique_ptr<QNetworkReply> reply(manager.post(request, envelope(body)));
    waitFor(*reply);
    const QByteArray login = digestLogin(reply->rawHeader("WWW-Authenticate"), request.url(), userName, password);
    if (!login.isEmpty()) {
        request.setRawHeader("Authorization", login);
        // envelope() is called again, so that a login in it has a new nonce and time.
        reply.reset(manager.post(request, envelope(body)));
        waitFor(*reply);
    }
    const QByteArray answer = reply->isOpen() ? reply->readAll() : QByteArray();
    if (!clockOffsetMs && wantsLogin(reply->error(), answer) && !refusing.contains(request.url().authority()))
        refusing[request.url().authority()] = request.url();
    // A cancelled question has no error yet, since waitFor() did not wait; isFinished() tells it
    // from a success.
    if (reply->isFinished() && reply->error() == QNetworkReply::NoError) return answer;
    qDebug() << "ONVIF" << operation << "failed:" << reply->error();

    // An HTTP status shows that a server is there, so other paths on this port are worth trying.
    // After a timeout without one, closing the port spares five seconds for each further path.
    const bool isThere = reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).isValid() ||
                         reply->error() == QNetworkReply::RemoteHostClosedError; // it may only dislike the path
    const bool isRefused = !login.isEmpty() && reply->error() == QNetworkReply::AuthenticationRequiredError;
    if (!clockOffsetMs && (!isThere || isRefused)) closed << request.url().authority();
    return {};
}

QByteArray onvif::envelope(const QString& body) const
{
    // Empty until the clock offset is set, so the first question goes without the password digest.
    QString header;
    if (clockOffsetMs)
        header = securityHeader(userName, password, QDateTime::currentDateTimeUtc().addMSecs(*clockOffsetMs));
    return ("<s:Envelope xmlns:s=\"http://www.w3.org/2003/05/soap-envelope\">" + header +
            "<s:Body xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\" "
            "xmlns:xsd=\"http://www.w3.org/2001/XMLSchema\">" +
            body + "</s:Body></s:Envelope>")
        .toUtf8();
}

void onvif::waitFor(QNetworkReply& reply)
{
    if (cancelled) return;
    QEventLoop loop;
    connect(&reply, &QNetworkReply::finished, &loop, &QEventLoop::quit);
    connect(&reply, &QNetworkReply::readyRead, &reply, [&] {
        if (reply.bytesAvailable() > LongestReply) reply.abort();
    });
    connect(this, &onvif::signalCancel, &reply, &QNetworkReply::abort);
    // Like the other two aborts, this makes the reply emit finished, which ends the loop. The
    // reply is the context, so nothing fires once it is deleted.
    QTimer::singleShot(5000, &reply, &QNetworkReply::abort);
    loop.exec();
}
