// Enters a network camera or changes one of the list.
#pragma once

#include "cameras/network/cameralist.h"

#include <QDialog>
#include <memory>

namespace Ui {
class editcam;
}

class editcam : public QDialog
{
    Q_OBJECT

public:
    // Changes the list itself, once the user is content. index: of the camera, -1 for a new one.
    editcam(QWidget* parent, QList<netCamEntry_t>* list, int index);
    ~editcam() override;

private slots:
    void on_pushButtonSearch_clicked();
    void on_pushButtonOk_clicked();
    void on_pushButtonCancel_clicked() { reject(); }

private:
    QString findMistake() const;

    const std::unique_ptr<Ui::editcam> ui;
    QList<netCamEntry_t>& cameras;
    const int index;
    QString oldPassword;
};
