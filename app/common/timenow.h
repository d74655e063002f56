// The time for files and names. What Qt writes has the digits of the computer's language, and not all programs read
// those.
#pragma once

#include <QDateTime>
#include <QLocale>

inline QString timeNow(const QString& format) { return QLocale::c().toString(QDateTime::currentDateTime(), format); }
