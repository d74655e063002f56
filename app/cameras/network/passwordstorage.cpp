/*
 * Keeps passwords in the system's keychain, with a map in memory as the second place.
 * storePassword() fills the map when the keychain job fails, and readPassword() and
 * removePassword() look there before they ask the keychain. Jobs run through succeeds(), which
 * waits in an event loop without user input.
 */
#include "cameras/network/passwordstorage.h"

#include <QEventLoop>
#include <QMap>
#include <QTimer>
#include <qt5keychain/keychain.h>

namespace {

constexpr char Service[] = "Kavalo network cameras"; // under another name, people's passwords are lost

QMap<QString, QString>& passwordsOfThisRun()
{
    static QMap<QString, QString> passwords;
    return passwords;
}

// The job deletes itself once it has ended, which may be later.
bool succeeds(QKeychain::Job* job, const QString& key)
{
    QEventLoop loop;
    bool success = false;
    // loop is the context, so a job that ends after the two minutes no longer writes to success,
    // which is gone by then.
    QObject::connect(job, &QKeychain::Job::finished, &loop, [&] {
        success = job->error() == QKeychain::NoError;
        loop.quit();
    });
    QTimer::singleShot(120000, &loop, &QEventLoop::quit);
    job->setKey(key);
    job->start();
    loop.exec(QEventLoop::ExcludeUserInputEvents);
    return success;
}

} // namespace

QString readPassword(const QString& key)
{
    if (key.isEmpty() || passwordsOfThisRun().contains(key)) return passwordsOfThisRun().value(key);
    auto* const job = new QKeychain::ReadPasswordJob(Service);
    return succeeds(job, key) ? job->textData() : QString();
}

bool storePassword(const QString& key, const QString& password)
{
    auto* const job = new QKeychain::WritePasswordJob(Service);
    job->setTextData(password);
    const bool stored = succeeds(job, key);
    // readPassword() looks in the map first, where an older password would hide the stored one.
    if (stored)
        passwordsOfThisRun().remove(key);
    else
        passwordsOfThisRun().insert(key, password);
    return stored;
}

void removePassword(const QString& key)
{
    if (!passwordsOfThisRun().remove(key)) succeeds(new QKeychain::DeletePasswordJob(Service), key);
}

bool keepsPasswordsForThisRun() { return !passwordsOfThisRun().isEmpty(); }
