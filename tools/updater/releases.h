// Kavalo's releases on the update server. In the folder of the installed programs stand
//
//     Version.txt        the number of the installed release: 1002 for 1.002
//     UpdateServer.txt   the server's address, for example https://updates.example.com
//     UpdateKey.pem      the public key that tells whether a release is genuine
#pragma once

#include <QString>
#include <chrono>
#include <functional>

// The number of the newest release, when it is newer than the installed one. Else, or when the server does not tell it
// in time, empty.
QString newerRelease(const QString& folder, std::chrono::milliseconds patience = std::chrono::seconds(10));

// Brings <number>.zip and its signature, <number>.zip.sig, into the folder. Windows stay alive meanwhile. Gives an
// empty text, or tells what went wrong; then nothing is left of them. A server that sends nothing for so long has gone.
QString fetchRelease(const QString& folder, const QString& number,
                     const std::function<void(qint64 received, qint64 total)>& progress,
                     std::chrono::milliseconds silence = std::chrono::seconds(30));

void discardRelease(const QString& folder, const QString& number);
