/*
 * Asks the update server for the newest release number, and downloads an archive with its
 * signature into the program folder. Requests are built by get and waited for by awaitEnd, whose
 * local event loop keeps windows alive and also ends when the application quits. Whether a release
 * is genuine is not decided here: installRelease does that before it unpacks anything.
 */
#include "releases.h"

#include <QDir>
#include <QEventLoop>
#include <QFile>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <QRegularExpression>
#include <QTimer>
#include <memory>

namespace {

// The reply belongs to the manager as well, so it must be destroyed first; callers declare it
// after the manager.
std::unique_ptr<QNetworkReply> get(QNetworkAccessManager& manager, const QString& folder, const QString& name)
{
    QFile server(folder + "/UpdateServer.txt");
    const QString address = server.open(QIODevice::ReadOnly) ? QString::fromUtf8(server.readAll()).trimmed() : "";
    QNetworkRequest request(QUrl(address + "/updates/kavalo/" + name));
    request.setRawHeader("Accept-Encoding", "identity"); // a short compressed answer can fill the memory
    // Follows redirects, but not from https to http.
    request.setAttribute(QNetworkRequest::RedirectPolicyAttribute, QNetworkRequest::NoLessSafeRedirectPolicy);
    return std::unique_ptr<QNetworkReply>(manager.get(request));
}

// False when the program is to end before.
bool awaitEnd(const QNetworkReply& reply)
{
    QEventLoop loop;
    QObject::connect(&reply, &QNetworkReply::finished, &loop, &QEventLoop::quit);
    // A reply that has already finished sends no further signal, and the loop would not end.
    if (!reply.isFinished()) loop.exec();
    return reply.isFinished();
}

QString fetch(const QString& folder, const QString& name, std::chrono::milliseconds silence,
              const std::function<void(qint64, qint64)>& progress)
{
    QFile file(folder + "/" + name);
    bool written = file.open(QIODevice::WriteOnly);
    QNetworkAccessManager manager;
    // Counts the time without any transfer, not the whole download, so a slow but steady server is
    // not cut off.
    manager.setTransferTimeout(static_cast<int>(silence.count()));
    if (written) {
        const auto reply = get(manager, folder, name);
        QObject::connect(reply.get(), &QNetworkReply::downloadProgress, progress);
        QObject::connect(reply.get(), &QNetworkReply::readyRead, [&] {
            // Each piece goes to the file as it arrives, so the archive does not pile up in
            // memory.
            const QByteArray piece = reply->readAll();
            written = written && file.write(piece) == piece.size();
            // Ends the wait early when the disk takes no more.
            if (!written) reply->abort();
        });
        if (!awaitEnd(*reply)) return "The download was cancelled.";
        written = written && file.flush();
        // A network error counts only if saving went well, because the abort above sets one too.
        if (written && reply->error()) return QString("Can´t download %1: %2").arg(name, reply->errorString());
    }
    if (written) return {};
    if (file.isOpen()) { // a full disk takes a part, and tells why only with the next write
        file.putChar(0);
        file.flush();
    }
    return QString("Can´t save %1: %2").arg(QDir::toNativeSeparators(file.fileName()), file.errorString());
}

} // namespace

QString newerRelease(const QString& folder, std::chrono::milliseconds patience)
{
    QFile version(folder + "/Version.txt");
    // Opening for writing fails where this user may not change the file, and then no update is
    // offered. ExistingOnly keeps a missing file from being created.
    if (!version.open(QIODevice::ReadWrite | QIODevice::ExistingOnly)) return {};
    const QByteArray installed = version.readAll();
    if (installed.isEmpty()) return {};

    QNetworkAccessManager manager;
    const auto reply = get(manager, folder, "Version.txt");
    QObject::connect(reply.get(), &QNetworkReply::readyRead, [&reply] {
        if (reply->bytesAvailable() > 1000) reply->abort(); // no number, and it may never end
    });
    // Limits the whole query. With the reply as context, the timer does nothing once the reply is
    // gone.
    QTimer::singleShot(patience, reply.get(), &QNetworkReply::abort);
    if (!awaitEnd(*reply) || reply->error()) return {};

    const QString newest = QString::fromUtf8(reply->readAll()).remove(QRegularExpression("\\s"));
    // Nine digits always fit into an int.
    const QRegularExpression number(QRegularExpression::anchoredPattern("[0-9]{1,9}"));
    // "1002" installed and 1003 on the server gives "1003"; an equal or lower number gives an
    // empty text.
    return number.match(newest).hasMatch() && installed.trimmed().toInt() < newest.toInt() ? newest : QString();
}

QString fetchRelease(const QString& folder, const QString& number, const std::function<void(qint64, qint64)>& progress,
                     std::chrono::milliseconds silence)
{
    // The signature comes first: without it, the archive is not even requested.
    QString problem = fetch(folder, number + ".zip.sig", silence, [](qint64, qint64) {});
    if (problem.isEmpty()) problem = fetch(folder, number + ".zip", silence, progress);
    if (!problem.isEmpty()) discardRelease(folder, number);
    return problem;
}

void discardRelease(const QString& folder, const QString& number)
{
    for (const char* ending : {".zip", ".zip.sig"})
        QFile::remove(folder + "/" + number + ending);
}
