/*
 * Runs the file dialogs from the folder kept in the settings, and stores the folder of the chosen
 * file; a cancelled dialog leaves the setting alone. Saving shows the dialog again until the user
 * cancels or mayReplace agrees to the name.
 */
#include "common/choosefile.h"

#include "common/message.h"
#include "common/windowplace.h"

#include <QFileDialog>
#include <algorithm>

QString readSettingsPath(const LastFolder& last)
{
    const QString folder = last.store.open().value(last.key).toString();
    // The empty text is tested first, as QDir takes it for the current directory, which would pass
    // as existing.
    return !folder.isEmpty() && QDir(folder).exists() ? folder : QDir::homePath();
}

void writeSettingsPath(const LastFolder& last, const QString& file)
{
    last.store.open().setValue(last.key, QFileInfo(file).absolutePath());
}

QString chooseFileToOpen(QWidget* parent, const QString& caption, const QString& filter, const LastFolder& last)
{
    const QString name = QFileDialog::getOpenFileName(ownerFor(parent), caption, readSettingsPath(last), filter);
    if (!name.isEmpty()) writeSettingsPath(last, name);
    return name;
}

QString chooseFileToSave(QWidget* parent, const QString& caption, const QString& suggestion, const QString& suffix,
                         const LastFolder& last, const QString& filter)
{
    QWidget* const owner = ownerFor(parent);
    QFileDialog dialog(owner, caption, readSettingsPath(last));
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setFileMode(QFileDialog::AnyFile);
    dialog.setOption(QFileDialog::DontConfirmOverwrite); // it may look for the name without its suffix
    dialog.setDefaultSuffix(suffix);
    if (!filter.isEmpty()) dialog.setNameFilter(filter);
    QString name = suggestion;
    do {
        // After a refusal to replace, the dialog comes back with the refused name.
        dialog.selectFile(name);
        if (!dialog.exec()) return {};
        name = dialog.selectedFiles().first();
        // With the suffix csv, plan.txt becomes plan.txt.csv, while plan.CSV stays. This precedes
        // mayReplace, so the question is about the final name.
        if (!name.endsWith("." + suffix, Qt::CaseInsensitive)) name += "." + suffix;
    } while (!mayReplace(owner, {name}));
    writeSettingsPath(last, name);
    return name;
}

// Drops the names without a file from its own copy of the list; when none is left, the answer is
// yes without a question.
bool mayReplace(QWidget* parent, QStringList files)
{
    files.erase(std::remove_if(files.begin(), files.end(), [](const QString& file) { return !QFile::exists(file); }),
                files.end());
    return files.isEmpty() || confirm(parent, "There is already:\n" + QDir::toNativeSeparators(files.join("\n")) +
                                                  "\n\nDo you want to replace it?");
}
