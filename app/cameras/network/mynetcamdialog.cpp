#include "cameras/network/mynetcamdialog.h"

#include "cameras/network/editcam.h"
#include "cameras/network/passwordstorage.h"
#include "ui_mynetcamdialog.h"

#include <QMessageBox>

myNetCamDialog::myNetCamDialog(QWidget* parent)
    : QDialog(parent), ui(std::make_unique<Ui::myNetCamDialog>()), cameras(loadCameraList())
{
    ui->setupUi(this);
    setWindowTitle(tr("Network Camera Manager"));
    refreshDeviceList();
}

myNetCamDialog::~myNetCamDialog() = default;

int myNetCamDialog::selectedRow() const
{
    const QList<QListWidgetItem*> selected = ui->listWidgetDeviceList->selectedItems();
    return selected.isEmpty() ? -1 : ui->listWidgetDeviceList->row(selected.first());
}

void myNetCamDialog::refreshDeviceList()
{
    ui->listWidgetDeviceList->clear();
    for (const netCamEntry_t& camera : cameras)
        ui->listWidgetDeviceList->addItem(camera.name);
    if (keepsPasswordsForThisRun()) {
        ui->labelSpacer->setText(tr("This computer has no protected storage for passwords, or it is closed. Kavalo "
                                    "forgets the passwords when it ends."));
        adjustSize();
    }
}

void myNetCamDialog::save()
{
    if (!saveCameraList(cameras))
        QMessageBox::warning(this, tr("Network Camera Manager"), tr("Can´t save the list of cameras."));
    refreshDeviceList();
}

void myNetCamDialog::on_pushButtonAdd_clicked()
{
    if (editcam(this, &cameras, -1).exec()) save();
}

void myNetCamDialog::on_pushButtonEdit_clicked()
{
    const int row = selectedRow();
    if (row >= 0 && editcam(this, &cameras, row).exec()) save();
}

void myNetCamDialog::on_pushButtonRemove_clicked()
{
    const int row = selectedRow();
    if (row < 0) return;
    const auto answer = QMessageBox::question(this, tr("Network Camera Manager"),
                                              tr("Do you really want to remove the selected Camera?"));
    if (answer != QMessageBox::Yes) return;
    cameras.removeAt(row);
    save();
}

void myNetCamDialog::on_pushButtonConnect_clicked()
{
    const int row = selectedRow();
    if (row < 0) return;
    streamAddress = buildStreamAddress(cameras[row]);
    accept();
}
