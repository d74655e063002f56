// File dialogs that begin in the folder where the user was the last time. Each gives an empty name when the user does
// not want any.
#pragma once

#include <QString>

class QWidget;

// folderKey: under which the folder is kept in the user's settings.
QString chooseFileToOpen(QWidget* parent, const QString& caption, const QString& filter, const char* folderKey);

// The name ends in the suffix, whatever the user types. The user has agreed that a file of this name is replaced.
QString chooseFileToSave(QWidget* parent, const QString& caption, const QString& suggestion, const QString& suffix,
                         const char* folderKey, const QString& filter = {});
