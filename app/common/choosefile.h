// File dialogs that begin in the folder where the user was the last time. Each gives an empty name when the user does
// not want any.
#pragma once

#include "common/settingsstore.h"

class QWidget;

// Where the folder stands in the user's settings.
struct LastFolder
{
    QString key;
    SettingsStore store = MainWindowSettings;
};

// For file dialogs of other kinds. The user's home where there is no last folder any more.
QString readSettingsPath(const LastFolder& last);
void writeSettingsPath(const LastFolder& last, const QString& file); // the folder of this file

QString chooseFileToOpen(QWidget* parent, const QString& caption, const QString& filter, const LastFolder& last);

// The name ends in the suffix, whatever the user types. The user has agreed that a file of this name is replaced.
QString chooseFileToSave(QWidget* parent, const QString& caption, const QString& suggestion, const QString& suffix,
                         const LastFolder& last, const QString& filter = {});

// Asks the user when any of these files is there already.
bool mayReplace(QWidget* parent, QStringList files);
