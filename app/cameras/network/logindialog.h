// Asks for a camera's user name and password. Both may be empty.
#pragma once

#include <QDialog>
#include <memory>

namespace Ui {
class logindialog;
}

class logindialog : public QDialog
{
    Q_OBJECT

public:
    explicit logindialog(QWidget* parent = nullptr);
    ~logindialog() override;

    QString userName, password; // once the dialog is accepted

private slots:
    void on_pushButtonOk_clicked();
    void on_pushButtonCancel_clicked() { reject(); }

private:
    const std::unique_ptr<Ui::logindialog> ui;
};
