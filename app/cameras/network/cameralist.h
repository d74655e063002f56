// The network cameras that the user has entered. The list stands in the settings, the passwords do not.
#pragma once

#include <QList>
#include <QString>

struct netCamEntry_t
{
    QString name;
    QString address; // of its stream, without a login
    QString userName;
    QString password; // only where old settings have it in clear; else ask passwordOf()
    QString manufacturer, model, firmwareVersion, serialNumber, hardwareId;
    bool reservedFlag = false;
    QString passwordKey; // its name in the protected storage; empty when there is none
};

QList<netCamEntry_t> loadCameraList();

// Also moves passwords from old settings into the protected storage, and deletes those that no camera has any more.
// False when the settings can not be written.
bool saveCameraList(QList<netCamEntry_t>& cameras);

QString passwordOf(const netCamEntry_t& camera);
void setPassword(netCamEntry_t& camera, const QString& password);

// Takes the login out of an address that has one, such as rtsp://user:password@192.168.1.64/stream1.
bool takeLogin(QString& address, QString& userName, QString& password);
// The other way round: what a stream is opened with.
QString buildStreamAddress(const netCamEntry_t& camera);
