#include "shell/mainwindow.h"

#include "dialogs/comdialog.h"
#include "dialogs/firmwareupdate.h"
#include "hwparam/hardwareparameterdialog.h"
#include "sensor/sensormodel.h"

void MainWindow::on_actionUpdate_Firmware_triggered()
{
    QString port = hwParameterDialog->getPortName();
    if (!uartConnected) {
        COMDialog dialog;
        if (!dialog.exec()) return;
        port = dialog.comPort;
    }
    on_actionDisconnect2_triggered(); // the loader opens the port itself
    if (!firmwareUpdate) firmwareUpdate = std::make_unique<FirmwareUpdate>();
    firmwareUpdate->setComPort(port);
    firmwareUpdate->setProductCode(model.productCode);
    firmwareUpdate->setWindowModality(Qt::ApplicationModal);
    firmwareUpdate->show();
}
