#include "common/choosefile.h"

#include <QFileDialog>
#include <QSettings>

namespace {

class LastFolder
{
public:
    explicit LastFolder(const char* key) : key(key) {}

    QString path() const
    {
        const QString last = settings.value(key).toString();
        return !last.isEmpty() && QDir(last).exists() ? last : QDir::homePath();
    }
    void keep(const QString& file) { settings.setValue(key, QFileInfo(file).absolutePath()); }

private:
    QSettings settings{"Orvanta", "Mirelka"};
    const char* key;
};

} // namespace

QString chooseFileToOpen(QWidget* parent, const QString& caption, const QString& filter, const char* folderKey)
{
    LastFolder folder(folderKey);
    const QString name = QFileDialog::getOpenFileName(parent, caption, folder.path(), filter);
    if (!name.isEmpty()) folder.keep(name);
    return name;
}

QString chooseFileToSave(QWidget* parent, const QString& caption, const QString& suggestion, const QString& suffix,
                         const char* folderKey, const QString& filter)
{
    LastFolder folder(folderKey);
    QFileDialog dialog(parent, caption, folder.path());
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
    folder.keep(name);
    return name;
}
