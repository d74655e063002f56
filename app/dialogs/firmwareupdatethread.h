// Runs Zerv-Loader as a child process: its output becomes progress and a log file, its end one verdict.
#pragma once

#include <QStringList>
#include <QThread>

class firmwareUpdateThread : public QThread
{
    Q_OBJECT

public:
    firmwareUpdateThread(QString program, QStringList arguments, int progressMaximum);
    ~firmwareUpdateThread() override; // stops a loader that still runs

    // Once the verdict is there: whether the loader had begun to erase, so that a failure leaves no whole firmware.
    bool hasErased() const { return erased; }

signals:
    void signalSetProgessBar(uint percent); // a step to add
    void signalFirmwareUpdateSuccess(bool success, QString message);

protected:
    void run() override;

private:
    void handleLine(const QString& line);

    const QString program;
    const QStringList arguments;
    const uint progressMaximum;
    uint pageStep;
    bool erased = false;
};
