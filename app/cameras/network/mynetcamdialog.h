// The list of network cameras, from which the user chooses the one to be shown.
#pragma once

#include "cameras/network/cameralist.h"

#include <QDialog>
#include <memory>

namespace Ui {
class myNetCamDialog;
}

class myNetCamDialog : public QDialog
{
    Q_OBJECT

public:
    explicit myNetCamDialog(QWidget* parent = nullptr);
    ~myNetCamDialog() override;

    QString streamAddress; // of the chosen camera, with its login in it: nothing to be shown or logged

private slots:
    void on_pushButtonAdd_clicked();
    void on_pushButtonEdit_clicked();
    void on_pushButtonRemove_clicked();
    void on_pushButtonConnect_clicked();
    void on_pushButtonCancel_clicked() { reject(); }
    void on_listWidgetDeviceList_itemDoubleClicked() { on_pushButtonConnect_clicked(); }

private:
    int selectedRow() const; // -1 when there is none
    void enableButtons();
    void save(int row = -1); // which is selected then
    void refreshDeviceList(int row = -1);

    const std::unique_ptr<Ui::myNetCamDialog> ui;
    QList<netCamEntry_t> cameras; // in the order of the rows
};
