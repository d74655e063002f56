// The window that writes a firmware file into the sensor. The main window sets port and product code before it shows
// it.
#pragma once

#include "dialogs/firmwareupdatethread.h"

#include <QWidget>
#include <memory>

class Ui_FirmwareUpdate;

class FirmwareUpdate : public QWidget
{
    Q_OBJECT

public:
    explicit FirmwareUpdate(QWidget* parent = nullptr);
    ~FirmwareUpdate() override;

    void setComPort(const QString& name) { comPort = name; }
    void setProductCode(int code) { productCode = code; }
    bool isUpdating() const { return updateThread != nullptr; }

private slots:
    void on_pushbuttonFirmware_clicked();
    void on_pushButtonFlashFirmware_clicked();
    void slotSetProgessBar(uint percent);
    void slotFirmwareUpdateSuccess(bool success, QString message);

private:
    void closeEvent(QCloseEvent* event) override;
    void hideEvent(QHideEvent* event) override;
    void showEvent(QShowEvent* event) override;
    void reset();

    std::unique_ptr<Ui_FirmwareUpdate> ui;
    QString firmwareFile;
    QString comPort;
    int productCode = 0;
    std::unique_ptr<firmwareUpdateThread> updateThread; // until the loader's verdict is there
};
