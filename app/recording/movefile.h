#pragma once

#include <QString>

// Moves a file, to another disk too. A file of the new name is replaced only when the new one is whole. Gives an empty
// text, or tells what went wrong; the file is then still in its place.
QString moveFile(const QString& from, const QString& to);
