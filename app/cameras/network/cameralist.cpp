#include "cameras/network/cameralist.h"

#include "cameras/network/passwordstorage.h"

#include <QRegularExpression>
#include <QSet>
#include <QSettings>
#include <QUrl>
#include <QUuid>

namespace {

// A camera is one text: ten fields with ";" between them. Only the address, the second one, may have a ";" itself.
constexpr int Fields = 10;

constexpr char Organisation[] = "Orvanta GmbH";
constexpr char Application[] = "Network Camera Manager";

QString toText(const netCamEntry_t& camera)
{
    return QStringList{
        camera.name,  camera.address,         camera.userName,     camera.password,   camera.manufacturer,
        camera.model, camera.firmwareVersion, camera.serialNumber, camera.hardwareId, camera.reservedFlag ? "1" : "0"}
        .join(';');
}

netCamEntry_t fromFields(QStringList fields)
{
    netCamEntry_t camera;
    camera.name = fields.takeFirst();
    const int behindAddress = fields.size() - (Fields - 2);
    camera.address = fields.mid(0, behindAddress).join(';');
    fields = fields.mid(behindAddress);
    camera.userName = fields[0];
    camera.password = fields[1];
    camera.manufacturer = fields[2];
    camera.model = fields[3];
    camera.firmwareVersion = fields[4];
    camera.serialNumber = fields[5];
    camera.hardwareId = fields[6];
    camera.reservedFlag = fields[7].toInt() != 0;
    takeLogin(camera.address, camera.userName, camera.password);
    return camera;
}

QString newKey() { return QUuid::createUuid().toString(QUuid::WithoutBraces); }

// As it stands in an address. What already is "%" and two digits stays.
QString encoded(QString text)
{
    text.replace(QRegularExpression("%(?![0-9A-Fa-f]{2})"), "%25");
    return QUrl::toPercentEncoding(text, "%");
}

} // namespace

QList<netCamEntry_t> loadCameraList()
{
    QSettings settings(Organisation, Application);
    QList<netCamEntry_t> cameras;
    const int count = settings.value("NrOfCams").toInt();
    for (int i = 0; i < count; ++i) {
        const QString key = QString("Cam%1").arg(i);
        if (!settings.contains(key)) break;
        const QStringList fields = settings.value(key).toString().split(';');
        if (fields.size() < Fields) continue;
        cameras << fromFields(fields);
        cameras.last().passwordKey = settings.value(key + "Key").toString();
    }
    return cameras;
}

bool saveCameraList(QList<netCamEntry_t>& cameras)
{
    for (netCamEntry_t& camera : cameras) {
        if (camera.password.isEmpty()) continue;
        if (camera.passwordKey.isEmpty()) camera.passwordKey = newKey();
        if (storePassword(camera.passwordKey, camera.password)) camera.password.clear();
    }

    QSettings settings(Organisation, Application);
    QSet<QString> unusedKeys;
    for (const QString& key : settings.childKeys().filter(QRegularExpression("^Cam\\d+"))) {
        if (key.endsWith("Key")) unusedKeys << settings.value(key).toString();
        settings.remove(key);
    }
    settings.setValue("NrOfCams", cameras.size());
    for (int i = 0; i < cameras.size(); ++i) {
        const QString key = QString("Cam%1").arg(i);
        settings.setValue(key, toText(cameras[i]));
        if (cameras[i].passwordKey.isEmpty()) continue;
        settings.setValue(key + "Key", cameras[i].passwordKey);
        unusedKeys.remove(cameras[i].passwordKey);
    }
    settings.sync();
    if (settings.status() != QSettings::NoError) return false;
    for (const QString& key : unusedKeys)
        removePassword(key);
    return true;
}

QString passwordOf(const netCamEntry_t& camera)
{
    return camera.password.isEmpty() ? readPassword(camera.passwordKey) : camera.password;
}

void setPassword(netCamEntry_t& camera, const QString& password)
{
    camera.password.clear();
    camera.passwordKey = password.isEmpty() ? QString() : newKey();
    if (!password.isEmpty()) storePassword(camera.passwordKey, password);
}

bool takeLogin(QString& address, QString& userName, QString& password)
{
    // A password may have any character, and a path an "@" or another address. So the login ends before the first host
    // that is surely one: an IP address, or a name with a port, or with a dot and a path. Where there is none, it ends
    // before the path, or else at the last "@".
    static const QString host = "(?:\\[[^]@]*\\]|[^]:/?#@[]+)(?::\\d{1,5})?(?:[/?#]|$)";
    static const QString sureHost = "(?=[^/?#]*:|(?:\\d+\\.){3}|[^/?#]*\\.[^/?#]*/)" + host;
    static const QRegularExpression withLogin("^((?:\\w+:/+)?+)(?!" + host + ")((?:(?!://).)*?(?=@" + sureHost +
                                              ")|[^/?#]*(?=@)|.*)@(.*)$");
    const QRegularExpressionMatch match = withLogin.match(address);
    if (!match.hasMatch()) return false;
    const QString login = match.captured(2);
    userName = login.section(':', 0, 0);
    password = login.section(':', 1);
    address = match.captured(1) + match.captured(3);
    return true;
}

QString buildStreamAddress(const netCamEntry_t& camera)
{
    const QString password = passwordOf(camera);
    const int host = camera.address.indexOf("://") + 3;
    if ((camera.userName.isEmpty() && password.isEmpty()) || host < 3) return camera.address;
    return camera.address.left(host) + encoded(camera.userName) + ':' + encoded(password) + '@' +
           camera.address.mid(host);
}
