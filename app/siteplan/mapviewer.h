// Shows the map service's satellite pictures. What the user captures of them is in captureFile().
//
// Its settings are the user's, in the store "Orvanta GmbH", "Kavalo": MapKey, without which the service shows nothing,
// and MapAddress, where its script is.
#pragma once

#include <QDialog>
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

    static QString captureFile();

private slots:
    void on_pushButtonCapture_clicked();

private:
    std::unique_ptr<Ui::mapviewer> ui;
    QWebEngineProfile profile; // keeps nothing on the disk
    std::unique_ptr<QWebEngineView> view;
};
