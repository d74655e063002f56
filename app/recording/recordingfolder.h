// Where a recording or its video grows, and stays when it can not be saved: with room for a day, and so that it
// outlives a restart of the computer.
#pragma once

#include <QDir>
#include <QFileInfo>
#include <QTemporaryDir>

// Only this user can read it. It goes with this object, unless there is still something in it: whoever is asked where
// to save the recording may choose this very folder.
class RecordingFolder : public QTemporaryDir
{
public:
    RecordingFolder() : QTemporaryDir(parentFolder() + "/Kavalo-XXXXXX") { setAutoRemove(false); }
    ~RecordingFolder()
    {
        if (isValid()) QDir().rmdir(path());
    }

private:
    static QString parentFolder()
    {
#ifdef Q_OS_LINUX
        const QString lasting = "/var/tmp"; // /tmp is emptied, and may be in memory
        if (qEnvironmentVariableIsEmpty("TMPDIR") && QFileInfo(lasting).isWritable()) return lasting;
#endif
        return QDir::tempPath();
    }
};
