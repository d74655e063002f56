// Asks for the sensor's IP address, the UDP port to which it sends, and the network adapter on which its raw data are
// captured. Remembers the answers for the next time.
#pragma once

#include <QDialog>
#include <array>
#include <memory>

class QSpinBox;
namespace Ui {
class myIpAddressDialog;
}

class myIpAddressDialog : public QDialog
{
    Q_OBJECT

public:
    // The address to begin with; with a first byte of -1 it is the one of the last time.
    myIpAddressDialog(int ip1, int ip2, int ip3, int ip4, QWidget* parent = nullptr);
    ~myIpAddressDialog() override;

    // For a sensor that has told the port to which it sends.
    void setUdpPort(int port);

    // Once the dialog is accepted
    std::array<uint8_t, 4> ipAddress{};
    int adapterIndex = -1; // -1: there is none to capture from
    int udpPort() const;

    // The port under which a sensor was found becomes the next dialog's.
    static void rememberUdpPort(int port);

private slots:
    void on_ok_clicked();
    void on_cancel_clicked() { reject(); }

private:
    std::array<QSpinBox*, 4> addressFields() const;
    void listNetworkAdapters();

    std::unique_ptr<Ui::myIpAddressDialog> ui;
    int standIn = -1; // the row shown while the remembered adapter is away
};
