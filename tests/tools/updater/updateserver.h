// An installation of Kavalo, and the web server with its releases.
#pragma once

#include "app/windows.h"

#include <QBuffer>
#include <QDirIterator>
#include <QProcess>
#include <QTcpServer>
#include <QTcpSocket>
#include <QTimer>
#include <quazip.h>
#include <quazipfile.h>
#include <quazipnewinfo.h>

// It answers from the event loop of the thread that made it, so a test has to keep that loop
// running while it waits for a download.
class UpdateServer : public QTcpServer
{
public:
    UpdateServer()
    {
        // Without a port the system picks a free one, so tests can run side by side.
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, [this] {
            QTcpSocket* client = nextPendingConnection();
            connect(client, &QTcpSocket::readyRead, [this, client] {
                // Nothing has been read yet, so a request that arrives in pieces is looked at
                // again when more of it comes.
                if (!client->canReadLine()) return;
                // From "GET /1002.zip HTTP/1.1" this takes "/1002.zip" and then "1002.zip".
                const QByteArray name = client->readAll().split(' ').value(1).split('/').last();
                // With the client as context, the timer dies with the socket. The answer is looked
                // up after the delay.
                QTimer::singleShot(delay, client, [this, client, name] {
                    client->write(answers.value(name, "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n"));
                    // Closes once everything is written. This is also how the client learns that
                    // an answer is shorter than announced.
                    client->disconnectFromHost();
                });
            });
        });
    }

    QString address() const { return QString("http://127.0.0.1:%1").arg(serverPort()); }

    // Each header has to end with its own line break. A size announced above the real one makes a
    // download that is cut off.
    void put(const QString& name, const QByteArray& content, const QByteArray& headers = "", int announced = -1)
    {
        answers[name.toUtf8()] = "HTTP/1.1 200 OK\r\n" + headers +
                                 "Content-Length: " + QByteArray::number(announced < 0 ? content.size() : announced) +
                                 "\r\n\r\n" + content;
    }

    QMap<QByteArray, QByteArray> answers; // to the last part of the address
    int delay = 0;                        // ms before each answer
};

struct Entry
{
    QString name;
    QByteArray content;
    quint32 type = 0100644; // as Unix has it, with the rights
};

inline QByteArray zip(const std::vector<Entry>& entries)
{
    QBuffer buffer;
    QuaZip archive(&buffer);
    EXPECT_TRUE(archive.open(QuaZip::mdCreate));
    for (const Entry& entry : entries) {
        QuaZipNewInfo info(entry.name);
        // Zip keeps the Unix mode in the upper 16 bits: 0100755 is 0x81ED and becomes 0x81ED0000.
        info.externalAttr = entry.type << 16;
        QuaZipFile file(&archive);
        EXPECT_TRUE(file.open(QIODevice::WriteOnly, info));
        file.write(entry.content);
    }
    // Closing writes the list of entries, without which the buffer holds no complete archive.
    archive.close();
    return buffer.data();
}

inline void write(const QString& path, const QByteArray& content)
{
    QDir().mkpath(QFileInfo(path).path());
    QFile file(path);
    EXPECT_TRUE(file.open(QIODevice::WriteOnly) && file.write(content) == content.size()) << path.toStdString();
}

inline QByteArray read(const QString& path)
{
    QFile file(path);
    EXPECT_TRUE(file.open(QIODevice::ReadOnly)) << path.toStdString();
    return file.readAll();
}

inline void run(const QString& program, const QStringList& arguments)
{
    QProcess process;
    process.start(program, arguments);
    EXPECT_TRUE(process.waitForFinished() && process.exitCode() == 0) << process.readAllStandardError().toStdString();
}
