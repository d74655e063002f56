// Asks an ONVIF camera for its data. Each function waits for the answer, five seconds at most, while the windows go on.
#pragma once

#include <QObject>

class onvif : public QObject
{
    Q_OBJECT

public:
    onvif(const QString& userName, const QString& password);

    // The first question. It tells whether the camera's device service is at this address, to which the others go then.
    // The camera takes a login only with the time of its own clock.
    bool getSystemDateAndTime(const QString& url);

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
    QByteArray ask(const char* service, const char* operation, const QString& body);
    QByteArray post(const char* service, const char* operation, const QString& header, const QString& body);

    const QString userName, password;
    QString url;
    qint64 clockOffsetMs = 0; // the camera's clock less that of this computer
    QString profileToken;
    bool cancelled = false;
};
