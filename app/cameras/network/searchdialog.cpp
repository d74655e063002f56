/*
 * Looks for cameras by WS-Discovery and lists them. Every five seconds probes go out on the IPv4
 * networks that can multicast; an answer becomes one or more lists of possible device service
 * addresses, and add() makes a row of each new one. cameras and the rows of the list widget have
 * the same order, which the selection relies on. The select button takes a typed address or a row,
 * asks for the login and puts the questions to the camera through onvif.
 */
#include "cameras/network/searchdialog.h"

#include "cameras/network/logindialog.h"
#include "cameras/network/onvif.h"
#include "common/message.h"
#include "ui_searchdialog.h"

#include <QNetworkDatagram>
#include <QNetworkInterface>
#include <QRegularExpression>
#include <QUuid>
#include <QXmlStreamReader>

namespace {

const QHostAddress Group("239.255.255.250");
constexpr quint16 Port = 3702;

constexpr char NetworkService[] = "http://www.onvif.org/ver10/network/wsdl";
constexpr char DeviceService[] = "http://www.onvif.org/ver10/device/wsdl";

QByteArray probe(const char* type, const char* nameSpace)
{
    // The prefix dp0 is bound to nameSpace here, so a type must be given with it. Each probe has a
    // message id of its own.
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

// Where most cameras have their device service, behind those that are given. Of the address, which may come from a
// browser, only host and port count. A port is the only one then: another camera may have the others.
QList<QUrl> withUsualServices(QString address, QList<QUrl> services = {})
{
    address.remove(QRegularExpression("^\\w+://"));
    QUrl camera;
    camera.setScheme("http");
    // An IPv6 address has colons, which setAuthority() would take for the start of a port, so a
    // bare address goes in as host.
    if (QHostAddress(address).isNull())
        camera.setAuthority(address.section('/', 0, 0));
    else
        camera.setHost(address);
    if (!camera.isValid()) return services;
    // Port -1 is the default one. A host without a port gives four addresses, two ports for each
    // of two paths; with port 8000 typed there are two.
    const QList<int> ports = camera.port() < 0 ? QList<int>{-1, 8080} : QList<int>{camera.port()};
    for (const char* path : {"/onvif/device_service", "/onvif/services"})
        for (const int port : ports) {
            QUrl service = camera;
            service.setPort(port);
            service.setPath(path);
            if (!services.contains(service)) services << service;
        }
    return services;
}

// One answer may tell of several cameras, and of several addresses for each.
QList<QList<QUrl>> findCameras(const QByteArray& answer, const QString& host)
{
    QList<QList<QUrl>> cameras;
    for (QXmlStreamReader xml(answer); !xml.atEnd(); xml.readNext()) {
        if (!xml.isStartElement() || xml.name() != "XAddrs") continue;
        QList<QUrl> services;
        const QStringList addresses = xml.readElementText().simplified().split(' ', Qt::SkipEmptyParts);
        // atHost() puts in the sender's host, so addresses that differed only in the host become
        // one.
        for (const QString& address : addresses.mid(0, 10)) // each may take its time
            if (const QUrl service = atHost(host, address); !services.contains(service)) services << service;
        if (!services.isEmpty()) cameras << services;
    }
    // An answer without addresses still gives a row, with guesses at the sender's host.
    if (cameras.isEmpty()) cameras << withUsualServices(host);
    return cameras;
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
    // Fresh sockets for each round, since addresses come and go; the old ones close here.
    sockets.clear();
    for (const QNetworkInterface& network : QNetworkInterface::allInterfaces()) {
        if (!network.flags().testFlag(QNetworkInterface::CanMulticast)) continue;
        for (const QNetworkAddressEntry& entry : network.addressEntries()) {
            auto socket = std::make_unique<QUdpSocket>();
            // Without a port given, the system picks a free one, and the camera answers to it.
            if (entry.ip().protocol() != QAbstractSocket::IPv4Protocol || !socket->bind(entry.ip())) continue;
            // The socket stays in its place when the pointer moves into sockets, so from remains
            // valid as long as the connection.
            connect(socket.get(), &QUdpSocket::readyRead, this,
                    [this, from = socket.get()] { slotReadPendingDatagrams(*from); });
            socket->setMulticastInterface(network);
            socket->writeDatagram(probe("dp0:NetworkVideoTransmitter", NetworkService), Group, Port);
            socket->writeDatagram(probe("dp0:NetworkVideoDisplay", NetworkService), Group, Port);
            socket->writeDatagram(probe("dp0:Device", DeviceService), Group, Port);
            sockets.push_back(std::move(socket));
        }
    }
}

void searchdialog::slotReadPendingDatagrams(QUdpSocket& socket)
{
    while (socket.hasPendingDatagrams()) {
        const QNetworkDatagram answer = socket.receiveDatagram();
        for (const QList<QUrl>& camera : findCameras(answer.data(), answer.senderAddress().toString()))
            add(camera);
    }
}

// The cameras of a recorder all have its address. So their rows show more than that.
void searchdialog::add(const QList<QUrl>& camera)
{
    if (cameras.contains(camera)) return; // each answers several times
    const QUrl& service = camera.first();
    const auto isNeighbour = [&](const QList<QUrl>& other) { return other.first().host() == service.host(); };
    const auto neighbour = std::find_if(cameras.begin(), cameras.end(), isNeighbour);
    // The first camera of a host shows the host alone. When a second one comes, the first row is
    // changed to its full address, too.
    if (neighbour == cameras.end()) {
        ui->listWidgetDeviceList->addItem(service.host());
    } else {
        ui->listWidgetDeviceList->addItem(service.toString());
        ui->listWidgetDeviceList->item(int(neighbour - cameras.begin()))->setText(neighbour->first().toString());
    }
    cameras << camera;
}

void searchdialog::on_pushButtonSelect_clicked()
{
    const QList<QListWidgetItem*> selected = ui->listWidgetDeviceList->selectedItems();
    const QString typed = ui->lineEditIpAddress->text().trimmed();
    QList<QUrl> services;
    // The text set by the constructor counts as nothing typed. A typed address goes before a
    // selected row.
    if (!typed.isEmpty() && typed != "0.0.0.0") {
        services = withUsualServices(typed);
    } else {
        if (selected.isEmpty()) return;
        // A copy, since the search goes on during the login and may add to cameras.
        services = cameras[ui->listWidgetDeviceList->row(selected.first())];
        const QString host = services.first().host();
        // A row that shows more than the host belongs to one of several cameras there, and the
        // usual addresses could lead to another of them.
        if (selected.first()->text() == host) services = withUsualServices(host, services); // of no other camera
    }
    logindialog login(this);
    if (!login.exec()) return;
    userName = login.userName;
    password = login.password;

    onvif camera(userName, password);
    // While onvif waits, events still run: Cancel reaches the camera through asked, and the button
    // is disabled so that no second question starts. asked must be empty again before camera goes
    // out of scope.
    asked = &camera;
    ui->pushButtonSelect->setEnabled(false);
    const QString problem = ask(camera, services);
    ui->pushButtonSelect->setEnabled(true);
    asked = nullptr;

    if (camera.isCancelled()) return;
    if (problem.isEmpty())
        accept();
    else
        messageBox(this, QMessageBox::Warning, problem, tr("Network Camera Manager"));
}

// Gives an empty text, or tells what went wrong.
QString searchdialog::ask(onvif& camera, const QList<QUrl>& services)
{
    // Only the clock and the profile decide about success; the stream address and device data may
    // be empty.
    if (!camera.getSystemDateAndTime(services))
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
    // The dialog stays open then and closes at the next Cancel, when nothing is being asked any
    // more.
    if (asked)
        asked->cancel();
    else
        QDialog::reject();
}
