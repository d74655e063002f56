// Finds the ONVIF cameras on the networks of this computer and asks the one that the user chooses for its data.
#pragma once

#include <QDialog>
#include <QTimer>
#include <QUdpSocket>
#include <QUrl>
#include <memory>
#include <vector>

class onvif;
namespace Ui {
class searchdialog;
}

class searchdialog : public QDialog
{
    Q_OBJECT

public:
    explicit searchdialog(QWidget* parent = nullptr);
    ~searchdialog() override;

    // Once the dialog is accepted. What the camera did not tell is empty.
    QString userName, password;
    QString streamUri;
    QString manufacturer, model, firmwareVersion, serialNumber, hardwareId;

    // While a camera is being asked, ends that instead.
    void reject() override;

private slots:
    void slotSendDiscoveryMessage();
    void on_pushButtonSelect_clicked();
    void on_pushButtonCancel_clicked() { reject(); }

private:
    void slotReadPendingDatagrams(QUdpSocket& socket);
    void add(const QList<QUrl>& camera);
    QString ask(onvif& camera, const QList<QUrl>& services);

    const std::unique_ptr<Ui::searchdialog> ui;
    std::vector<std::unique_ptr<QUdpSocket>> sockets; // one for each network
    QTimer timer;
    QList<QList<QUrl>> cameras; // for each row, where the camera's device service may be
    onvif* asked = nullptr;     // the camera that is being asked
};
