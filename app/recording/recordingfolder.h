// Where recordings and their videos grow, and stay when they can not be saved: with room for a day, and so that they
// outlive a restart of the computer.
#pragma once

#include <QDir>
#include <QFileInfo>

// For QTemporaryDir, whose folders only this user can read.
inline QString recordingFolderTemplate()
{
    QString parent = QDir::tempPath();
#ifdef Q_OS_LINUX
    const QString lasting = "/var/tmp"; // /tmp is emptied, and may be in memory
    if (qEnvironmentVariableIsEmpty("TMPDIR") && QFileInfo(lasting).isWritable()) parent = lasting;
#endif
    return parent + "/Kavalo-XXXXXX";
}
