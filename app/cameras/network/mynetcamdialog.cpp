#include "cameras/network/mynetcamdialog.h"

#include "cameras/network/editcam.h"
#include "cameras/network/passwordstorage.h"
#include "common/message.h"
#include "ui_mynetcamdialog.h"

#include <QInputDialog>

myNetCamDialog::myNetCamDialog(QWidget* parent)
    : QDialog(parent), ui(std::make_unique<Ui::myNetCamDialog>()), cameras(loadCameraList())
{
    ui->setupUi(this);
    setWindowTitle(tr("Network Camera Manager"));
    connect(ui->listWidgetDeviceList, &QListWidget::itemSelectionChanged, this, &myNetCamDialog::enableButtons);
    refreshDeviceList();
}

myNetCamDialog::~myNetCamDialog() = default;

int myNetCamDialog::selectedRow() const
{
    const QList<QListWidgetItem*> selected = ui->listWidgetDeviceList->selectedItems();
    return selected.isEmpty() ? -1 : ui->listWidgetDeviceList->row(selected.first());
}

void myNetCamDialog::enableButtons()
{
    for (QPushButton* button : {ui->pushButtonEdit, ui->pushButtonRemove, ui->pushButtonConnect})
        button->setEnabled(selectedRow() >= 0);
}

void myNetCamDialog::refreshDeviceList(int row)
{
    ui->listWidgetDeviceList->clear();
    for (const netCamEntry_t& camera : cameras)
        ui->listWidgetDeviceList->addItem(camera.name);
    ui->listWidgetDeviceList->setCurrentRow(row);
    enableButtons();
    if (keepsPasswordsForThisRun()) {
        ui->labelSpacer->setText(tr("This computer has no protected storage for passwords, or it is closed. Kavalo "
                                    "forgets the passwords when it ends."));
        layout()->activate(); // else it makes room for the old text
        adjustSize();
    }
}

void myNetCamDialog::save(int row)
{
    if (!saveCameraList(cameras))
        messageBox(this, QMessageBox::Warning, tr("Can´t save the list of cameras."), tr("Network Camera Manager"));
    refreshDeviceList(row);
}

void myNetCamDialog::on_pushButtonAdd_clicked()
{
    if (editcam(this, &cameras, -1).exec()) save(cameras.size() - 1);
}

void myNetCamDialog::on_pushButtonEdit_clicked()
{
    const int row = selectedRow();
    if (row >= 0 && editcam(this, &cameras, row).exec()) save(row);
}

void myNetCamDialog::on_pushButtonRemove_clicked()
{
    const int row = selectedRow();
    if (row < 0) return;
    const auto answer = messageBox(this, QMessageBox::Question, tr("Do you really want to remove the selected Camera?"),
                                   tr("Network Camera Manager"), QMessageBox::Yes | QMessageBox::No);
    if (answer != QMessageBox::Yes) return;
    cameras.removeAt(row);
    save();
}

void myNetCamDialog::on_pushButtonConnect_clicked()
{
    const int row = selectedRow();
    if (row < 0) return;
    netCamEntry_t& camera = cameras[row];
    if (!camera.passwordKey.isEmpty() && passwordOf(camera).isEmpty()) { // forgotten when Kavalo ended
        const QString password = QInputDialog::getText(
            this, tr("Network Camera Manager"), tr("Please enter the password of this camera."), QLineEdit::Password);
        if (password.isEmpty()) return;
        setPassword(camera, password);
        save(row);
    }
    streamAddress = buildStreamAddress(camera);
    accept();
}
