#include "common/choosefile.h"

#include "common/windowplace.h"

#include <QFileDialog>

QString readSettingsPath(const LastFolder& last)
{
    const QString folder = last.store.open().value(last.key).toString();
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
    QFileDialog dialog(ownerFor(parent), caption, readSettingsPath(last));
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    dialog.setFileMode(QFileDialog::AnyFile);
    dialog.setDefaultSuffix(suffix);
    if (!filter.isEmpty()) dialog.setNameFilter(filter);
    QString name = suggestion;
    do {
        dialog.selectFile(name);
        if (!dialog.exec()) return {};
        name = dialog.selectedFiles().first();
        if (name.endsWith("." + suffix, Qt::CaseInsensitive)) break; // the dialog asks before it replaces a file
        name += "." + suffix;
    } while (QFile::exists(name));
    writeSettingsPath(last, name);
    return name;
}
