#include "cameras/network/cameralist.h"

#include "cameras/network/passwordstorage.h"
#include "common/settingsstore.h"

#include <QRegularExpression>
#include <QSet>
#include <QUrl>
#include <QUuid>

namespace {

// A camera is one text: ten fields with ";" between them. Only the address, the second one, may have a ";" itself.
constexpr int Fields = 10;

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

// Where the "@" behind the login stands, or -1. A password may have any character, and a path an "@" or another
// address.
int endOfLogin(const QString& address)
{
    static const QRegularExpression host("^(\\[[^]@]*\\]|[^]:/?#@[]+)(:\\d{1,5})?([/?#]|$)");
    // An IP address, or a name with a port, or with a dot and a path.
    static const QRegularExpression sureHost("^([^/?#]*:|(\\d+\\.){3}|[^/?#]*\\.[^/?#]*/)");
    if (address.contains(host)) return -1;
    for (int at = address.indexOf('@'); at >= 0 && !address.left(at).contains("://");
         at = address.indexOf('@', at + 1)) {
        const QString behind = address.mid(at + 1);
        if (behind.contains(host) && behind.contains(sureHost)) return at;
    }
    const int path = address.indexOf(QRegularExpression("[/?#]"));
    const int beforePath = address.left(path).lastIndexOf('@');
    return beforePath >= 0 ? beforePath : address.lastIndexOf('@');
}

} // namespace

QList<netCamEntry_t> loadCameraList()
{
    QSettings settings = CameraSettings.open();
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

    QSettings settings = CameraSettings.open();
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
    static const QRegularExpression scheme("^\\w+:/+");
    const int start = scheme.match(address).capturedLength();
    const int end = endOfLogin(address.mid(start));
    if (end < 0) return false;
    const QString login = address.mid(start, end);
    userName = login.section(':', 0, 0);
    password = login.section(':', 1);
    address.remove(start, end + 1);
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
