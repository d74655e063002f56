// Runs Zerv-Loader as a child process: its output becomes progress and a log file, its end one verdict.
#pragma once

#include <QStringList>
#include <QThread>

class firmwareUpdateThread : public QThread
{
    Q_OBJECT

public:
    // A loader that tells nothing for longestSilence ms is stopped.
    firmwareUpdateThread(QString program, QStringList arguments, int progressMaximum, int longestSilence = 60000);
    ~firmwareUpdateThread() override; // stops a loader that still runs

    // Once the verdict is there: whether the loader ended between the first erase and the last check.
    bool leftIncomplete() const { return incomplete; }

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
    const int longestSilence;
    uint pageStep;
    bool incomplete = false;
    QString reason; // why the loader failed, in a line of its own
};
