// Asks an ONVIF camera for its data. Each question waits for its answer, five seconds at most, while the windows go on.
#pragma once

#include <QMap>
#include <QObject>
#include <QSet>
#include <QUrl>
#include <optional>

class QNetworkReply;

// The address of a service that a camera has told, at the host that the user means: the camera need not know its own,
// and the login is for nobody else.
QUrl atHost(const QString& host, const QString& address);

class onvif : public QObject
{
    Q_OBJECT

public:
    onvif(const QString& userName, const QString& password);

    // The first question. The first of these addresses to answer it is that of the camera's device service, which knows
    // of the others.
    bool getSystemDateAndTime(const QList<QUrl>& urls);

    bool getProfiles(); // before the next one
    QString getStreamUri();

    struct DeviceInformation
    {
        QString manufacturer, model, firmwareVersion, serialNumber, hardwareId;
    };
    DeviceInformation getDeviceInformation();

    // Ends the waiting; that question and all later ones fail.
    void cancel();
    bool isCancelled() const { return cancelled; }

signals:
    void signalCancel();

private:
    bool readClock();
    QUrl findMediaService();
    QByteArray ask(const char* service, const char* operation, const QString& content = {});
    QByteArray envelope(const QString& body) const;
    void waitFor(QNetworkReply& reply);

    const QString userName, password;
    QMap<QString, QUrl> services; // by their names
    QSet<QString> closed;         // hosts with their ports, where no other path for the device service is tried
    QMap<QString, QUrl> refusing; // by host and port: where the first question needs the login, too
    QString ownHost;              // as the camera names it for its media service, if it does
    // The camera's clock less that of this computer. The camera takes a login only with the time of its own clock.
    std::optional<qint64> clockOffsetMs;
    QString profileToken;
    bool cancelled = false;
};
