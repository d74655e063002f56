// Saving so that nothing is lost: a file of the same name is replaced only when the new one is whole. Each function
// gives an empty text, or tells what went wrong.
#pragma once

#include <QString>
#include <functional>

class QByteArray;
class QIODevice;

QString replaceFile(const QString& path, const QByteArray& content);

// With what the function writes. It may end early, with false, after a write that failed.
QString replaceFile(const QString& path, const std::function<bool(QIODevice& file)>& write);

// Moves a file, to another disk too. After a failure it is still in its place. Only for the GUI thread: the windows go
// on drawing, so hold no lock that they take.
QString moveFile(const QString& from, const QString& to);
