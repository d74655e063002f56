// Offers a newer release of Kavalo, and installs it when the user wants it.
#pragma once

#include <QMainWindow>
#include <QMessageBox>
#include <memory>

namespace Ui {
class MainWindow;
}

class MainWindow : public QMainWindow
{
    Q_OBJECT

public:
    // The folder of the installed programs, and the number of the release that is offered.
    MainWindow(const QString& folder, const QString& remoteVersion);
    ~MainWindow() override;

private slots:
    void slotUpdateProgressBar(qint64 received, qint64 total);
    void on_pushButtonClose_clicked();
    void on_pushButtonUpdate_clicked();

private:
    bool closeKavalo(); // false when the user closes this window instead
    void tell(QMessageBox::Icon icon, const QString& text);

    const QString folder;
    const QString remoteVersion;
    const std::unique_ptr<Ui::MainWindow> ui;
};
