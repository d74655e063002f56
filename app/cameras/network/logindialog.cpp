#include "cameras/network/logindialog.h"

#include "ui_logindialog.h"

logindialog::logindialog(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::logindialog>())
{
    ui->setupUi(this);
}

logindialog::~logindialog() = default;

void logindialog::on_pushButtonOk_clicked()
{
    userName = ui->lineEditUsername->text();
    password = ui->lineEditPassword->text();
    accept();
}
