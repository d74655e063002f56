// Installing a downloaded release over the programs in a folder, which may be running. Either all of its files get into
// their places, or the old ones stay.
#pragma once

#include <QString>

#ifdef Q_OS_WIN
constexpr const char* KavaloProgram = "Kavalo.exe";
#else
constexpr const char* KavaloProgram = "Kavalo";
#endif

// Checks, unpacks and installs <number>.zip, and removes it. Gives an empty text, or tells why the old release stays.
QString installRelease(const QString& folder, const QString& number);

// Brings the old files back when an installation was cut off, by a power cut for example, and removes what it left.
void undoBrokenInstallation(const QString& folder);
