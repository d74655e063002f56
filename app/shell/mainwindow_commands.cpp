#include "shell/mainwindow.h"

#include "dialogs/comdialog.h"
#include "dialogs/firmwareupdate.h"
#include "shell/sensormodel.h"

void MainWindow::on_actionUpdate_Firmware_triggered()
{
    COMDialog dialog;
    if (!dialog.exec()) return;
    if (!firmwareUpdate) firmwareUpdate = std::make_unique<FirmwareUpdate>();
    firmwareUpdate->setComPort(dialog.comPort);
    firmwareUpdate->setProductCode(model.productCode);
    firmwareUpdate->setWindowModality(Qt::ApplicationModal);
    firmwareUpdate->show();
}
