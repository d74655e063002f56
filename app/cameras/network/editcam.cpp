#include "cameras/network/editcam.h"

#include "cameras/network/searchdialog.h"
#include "common/message.h"
#include "ui_editcam.h"

editcam::editcam(QWidget* parent, QList<netCamEntry_t>* list, int index)
    : QDialog(parent), ui(std::make_unique<Ui::editcam>()), cameras(*list), index(index)
{
    ui->setupUi(this);
    setWindowTitle(index < 0 ? tr("Add Camera") : tr("Edit Camera"));
    ui->pushButtonOk->setText(index < 0 ? tr("Add") : tr("Save"));
    if (index < 0) return;

    const netCamEntry_t& camera = cameras[index];
    oldPassword = passwordOf(camera);
    ui->lineEditName->setText(camera.name);
    ui->lineEditAddress->setText(camera.address);
    ui->lineEditUsername->setText(camera.userName);
    ui->lineEditPassword->setText(oldPassword);
    ui->lineEditManufacturer->setText(camera.manufacturer);
    ui->lineEditModel->setText(camera.model);
    ui->lineEditFirmwareVersion->setText(camera.firmwareVersion);
    ui->lineEditSerialNumber->setText(camera.serialNumber);
    ui->lineEditHardwareID->setText(camera.hardwareId);
}

editcam::~editcam() = default;

void editcam::on_pushButtonSearch_clicked()
{
    searchdialog search(this);
    if (!search.exec()) return;
    ui->lineEditName->setText(search.model);
    ui->lineEditAddress->setText(search.streamUri);
    ui->lineEditUsername->setText(search.userName);
    ui->lineEditPassword->setText(search.password);
    ui->lineEditManufacturer->setText(search.manufacturer);
    ui->lineEditModel->setText(search.model);
    ui->lineEditFirmwareVersion->setText(search.firmwareVersion);
    ui->lineEditSerialNumber->setText(search.serialNumber);
    ui->lineEditHardwareID->setText(search.hardwareId);
}

// Nothing when there is none.
QString editcam::findMistake() const
{
    const QString name = ui->lineEditName->text();
    if (index < 0)
        for (const netCamEntry_t& camera : cameras)
            if (camera.name == name) return tr("Device Name already exists!");
    for (const QLineEdit* field : findChildren<QLineEdit*>())
        if (field != ui->lineEditAddress && field->text().contains(';')) return tr("; is not allowed!");
    if (ui->lineEditAddress->text().isEmpty()) return tr("Please enter the rstp address!");
    if (name.isEmpty()) return tr("Please enter a name!");
    return {};
}

void editcam::on_pushButtonOk_clicked()
{
    QString address = ui->lineEditAddress->text().trimmed(), userName, password;
    if (takeLogin(address, userName, password)) {
        ui->lineEditAddress->setText(address);
        ui->lineEditUsername->setText(userName);
        ui->lineEditPassword->setText(password);
    }
    const QString mistake = findMistake();
    if (!mistake.isEmpty()) {
        messageBox(this, QMessageBox::Information, mistake, tr("Network Camera Manager"));
        return;
    }

    netCamEntry_t camera = index < 0 ? netCamEntry_t() : cameras[index];
    camera.name = ui->lineEditName->text();
    camera.address = address;
    camera.userName = ui->lineEditUsername->text();
    camera.manufacturer = ui->lineEditManufacturer->text();
    camera.model = ui->lineEditModel->text();
    camera.firmwareVersion = ui->lineEditFirmwareVersion->text();
    camera.serialNumber = ui->lineEditSerialNumber->text();
    camera.hardwareId = ui->lineEditHardwareID->text();
    if (ui->lineEditPassword->text() != oldPassword) setPassword(camera, ui->lineEditPassword->text());
    if (index < 0)
        cameras << camera;
    else
        cameras[index] = camera;
    accept();
}
