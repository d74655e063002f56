#include "cameras/network/searchdialog.h"

#include "cameras/network/logindialog.h"
#include "cameras/network/onvif.h"
#include "ui_searchdialog.h"

#include <QMessageBox>
#include <QNetworkDatagram>
#include <QNetworkInterface>
#include <QUuid>

namespace {

const QHostAddress Group("239.255.255.250");
constexpr quint16 Port = 3702;

constexpr char NetworkService[] = "http://www.onvif.org/ver10/network/wsdl";
constexpr char DeviceService[] = "http://www.onvif.org/ver10/device/wsdl";

QByteArray probe(const char* type, const char* nameSpace)
{
    return QString("<s:Envelope xmlns:s=\"http://www.w3.org/2003/05/soap-envelope\" "
                   "xmlns:a=\"http://schemas.xmlsoap.org/ws/2004/08/addressing\"><s:Header>"
                   "<a:Action s:mustUnderstand=\"1\">http://schemas.xmlsoap.org/ws/2005/04/discovery/Probe</a:Action>"
                   "<a:MessageID>uuid:%1</a:MessageID><a:ReplyTo>"
                   "<a:Address>http://schemas.xmlsoap.org/ws/2004/08/addressing/role/anonymous</a:Address></a:ReplyTo>"
                   "<a:To s:mustUnderstand=\"1\">urn:schemas-xmlsoap-org:ws:2005:04:discovery</a:To></s:Header><s:Body>"
                   "<Probe xmlns=\"http://schemas.xmlsoap.org/ws/2005/04/discovery\">"
                   "<d:Types xmlns:d=\"http://schemas.xmlsoap.org/ws/2005/04/discovery\" xmlns:dp0=\"%2\">%3</d:Types>"
                   "</Probe></s:Body></s:Envelope>")
        .arg(QUuid::createUuid().toString(), nameSpace, type)
        .toUtf8();
}

} // namespace

searchdialog::searchdialog(QWidget* parent) : QDialog(parent), ui(std::make_unique<Ui::searchdialog>())
{
    ui->setupUi(this);
    ui->lineEditIpAddress->setText("0.0.0.0");
    connect(&timer, &QTimer::timeout, this, &searchdialog::slotSendDiscoveryMessage);
    timer.start(5000);
    slotSendDiscoveryMessage();
}

searchdialog::~searchdialog() = default;

// The cameras often hang on the sensor's cable, which need not be the network of the default route, and may be plugged
// in at any time.
void searchdialog::slotSendDiscoveryMessage()
{
    sockets.clear();
    for (const QNetworkInterface& network : QNetworkInterface::allInterfaces()) {
        if (!network.flags().testFlag(QNetworkInterface::CanMulticast)) continue;
        for (const QNetworkAddressEntry& entry : network.addressEntries()) {
            auto socket = std::make_unique<QUdpSocket>();
            if (entry.ip().protocol() != QAbstractSocket::IPv4Protocol || !socket->bind(entry.ip())) continue;
            connect(socket.get(), &QUdpSocket::readyRead, this, [this, from = socket.get()] { readAnswers(*from); });
            socket->setMulticastInterface(network);
            socket->writeDatagram(probe("dp0:NetworkVideoTransmitter", NetworkService), Group, Port);
            socket->writeDatagram(probe("dp0:NetworkVideoDisplay", NetworkService), Group, Port);
            socket->writeDatagram(probe("dp0:Device", DeviceService), Group, Port);
            sockets.push_back(std::move(socket));
        }
    }
}

void searchdialog::readAnswers(QUdpSocket& socket)
{
    while (socket.hasPendingDatagrams()) {
        const QString address = socket.receiveDatagram().senderAddress().toString();
        if (ui->listWidgetDeviceList->findItems(address, Qt::MatchExactly).isEmpty())
            ui->listWidgetDeviceList->addItem(address);
    }
}

void searchdialog::on_pushButtonSelect_clicked()
{
    const QList<QListWidgetItem*> selected = ui->listWidgetDeviceList->selectedItems();
    QString ipAddress = ui->lineEditIpAddress->text().trimmed();
    if (ipAddress.isEmpty() || ipAddress == "0.0.0.0") {
        if (selected.isEmpty()) return;
        ipAddress = selected.first()->text();
    }
    logindialog login(this);
    if (!login.exec()) return;
    userName = login.userName;
    password = login.password;

    onvif camera(userName, password);
    asked = &camera;
    ui->pushButtonSelect->setEnabled(false);
    const QString problem = ask(camera, ipAddress);
    ui->pushButtonSelect->setEnabled(true);
    asked = nullptr;

    if (camera.isCancelled()) return;
    if (problem.isEmpty())
        accept();
    else
        QMessageBox::warning(this, tr("Network Camera Manager"), problem);
}

// Gives an empty text, or tells what went wrong.
QString searchdialog::ask(onvif& camera, const QString& ipAddress)
{
    if (!camera.getSystemDateAndTime("http://" + ipAddress + ":8080/onvif/services") &&
        !camera.getSystemDateAndTime("http://" + ipAddress + "/onvif/services"))
        return tr("Unable to receive Camera DateTime Information! No connection or connection refused.");
    if (!camera.getProfiles())
        return tr("Unable to receive Camera Profile Information! No connection or connection refused.");
    streamUri = camera.getStreamUri();
    const onvif::DeviceInformation device = camera.getDeviceInformation();
    manufacturer = device.manufacturer;
    model = device.model;
    firmwareVersion = device.firmwareVersion;
    serialNumber = device.serialNumber;
    hardwareId = device.hardwareId;
    return {};
}

void searchdialog::reject()
{
    if (asked)
        asked->cancel();
    else
        QDialog::reject();
}
