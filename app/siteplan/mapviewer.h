// Shows the map service's satellite pictures. What the user captures of them is in captureFile(), as long as this
// object lives.
//
// Its settings are the user's, in the store WindowSettings: MapKey, without which the service shows nothing, and
// MapAddress, where its script is.
#pragma once

#include <QDialog>
#include <QTemporaryDir>
#include <QWebEngineProfile>
#include <memory>

class QWebEngineView;
namespace Ui {
class mapviewer;
}

class mapviewer : public QDialog
{
    Q_OBJECT

public:
    // The browser ends the whole program where it may not protect itself.
    static bool isAllowed();

    explicit mapviewer(QWidget* parent);
    ~mapviewer() override;

    QString captureFile() const { return folder.filePath("KATmp.PNG"); }

private slots:
    void on_pushButtonCapture_clicked();

private:
    const QTemporaryDir folder; // that only this user can read and write
    std::unique_ptr<Ui::mapviewer> ui;
    QWebEngineProfile profile; // keeps nothing on the disk
    std::unique_ptr<QWebEngineView> view;
};
