/*
 * Asks for address, UDP port and capture adapter, starting from the caller's values or the stored
 * ones. The adapter is stored by name and by row: the name is tried first, the row is the
 * fallback. The adapters must therefore be listed before the stored one is looked up. The address
 * and adapterIndex are filled in, and stored, only when OK is clicked.
 */
#include "dialogs/myipaddressdialog.h"

#include "common/settingsstore.h"
#include "dialogs/addressfield.h"
#include "ui_myipaddressdialog.h"
#include "zervlan.h"

#include <QGraphicsDropShadowEffect>
#include <QGraphicsPixmapItem>
#include <vector>

namespace {

// What is no number leaves the field as it is.
void recall(const QSettings& settings, const QString& key, QSpinBox* field)
{
    bool isNumber;
    // A key that was never stored also gives no number, so the form's own value stays.
    const int value = settings.value(key).toInt(&isNumber);
    if (isNumber) field->setValue(value);
}

} // namespace

myIpAddressDialog::myIpAddressDialog(int ip1, int ip2, int ip3, int ip4, QWidget* parent)
    : QDialog(parent), ui(std::make_unique<Ui::myIpAddressDialog>())
{
    ui->setupUi(this);
    setWindowTitle("Connect to Zerv-3xxx");
    setWindowIcon(QIcon(":/icons/balken.ico"));
    auto* scene = new QGraphicsScene(this);
    auto* picture =
        scene->addPixmap(QPixmap(":/icons/Connect.ico").scaled(60, 60, Qt::KeepAspectRatio, Qt::SmoothTransformation));
    auto* shadow = new QGraphicsDropShadowEffect;
    shadow->setBlurRadius(10);
    picture->setGraphicsEffect(shadow);
    ui->graphicsView->setScene(scene);

    const QSettings settings = WindowSettings.open();
    const int given[] = {ip1, ip2, ip3, ip4};
    for (int i = 0; i < 4; ++i)
        if (ip1 == -1)
            recall(settings, QString("IP%1").arg(i + 1), addressFields()[i]);
        else
            addressFields()[i]->setValue(given[i]);
    for (QSpinBox* field : addressFields())
        DotGoesOn::in(field);
    recall(settings, "UdpPort", ui->spinBoxUdpPort);

    listNetworkAdapters();
    const QVariant adapterName = settings.value("adapterName");
    int adapter = ui->cbNetworkAdapter->findData(adapterName); // its row changes with the cables
    // Tells an adapter that is missing now from one that was never stored.
    const bool isAway = adapter < 0 && adapterName.isValid();
    if (adapter < 0) adapter = settings.value("adapter").toInt();
    // The stored row may be past the end of today's list, such as row 3 with two adapters; the box
    // then keeps its own choice.
    if (adapter >= 0 && adapter < ui->cbNetworkAdapter->count()) ui->cbNetworkAdapter->setCurrentIndex(adapter);
    if (isAway) standIn = ui->cbNetworkAdapter->currentIndex();

    layout()->setSizeConstraint(QLayout::SetFixedSize);
    ui->ip1->setFocus(Qt::TabFocusReason);
}

myIpAddressDialog::~myIpAddressDialog() = default;

std::array<QSpinBox*, 4> myIpAddressDialog::addressFields() const { return {ui->ip1, ui->ip2, ui->ip3, ui->ip4}; }

void myIpAddressDialog::listNetworkAdapters()
{
    std::vector<ETHNetworkDeviceList> devices(ETH_MAX_NETWORK_DEVICES);
    uint8_t count = ETH_MAX_NETWORK_DEVICES;
    // On failure the list stays empty, and the current row and thus adapterIndex are -1.
    if (ETH_getNetworkDevices(devices.data(), &count) != ETH_OK) return;
    for (int i = 0; i < count; ++i) {
        const ETHNetworkDeviceList& device = devices[i];
        // The user sees the description, or the name if that is empty. The name goes along as item
        // data, by which the constructor finds the adapter again.
        ui->cbNetworkAdapter->addItem(QString::fromLocal8Bit(*device.description ? device.description : device.name),
                                      QString::fromLocal8Bit(device.name));
    }
}

void myIpAddressDialog::setUdpPort(int port)
{
    ui->spinBoxUdpPort->setValue(port);
    ui->spinBoxUdpPort->setEnabled(false);
}

int myIpAddressDialog::udpPort() const { return ui->spinBoxUdpPort->value(); }

// OK does not store the port; it is kept only through this call.
void myIpAddressDialog::rememberUdpPort(int port) { WindowSettings.open().setValue("UdpPort", port); }

void myIpAddressDialog::on_ok_clicked()
{
    QSettings settings = WindowSettings.open();
    for (int i = 0; i < 4; ++i) {
        ipAddress[i] = static_cast<uint8_t>(addressFields()[i]->value());
        settings.setValue(QString("IP%1").arg(i + 1), addressFields()[i]->value());
    }
    adapterIndex = ui->cbNetworkAdapter->currentIndex();
    settings.setValue("adapter", adapterIndex);
    // If "eth1" is away and row 0 stands in for it, OK on row 0 keeps "eth1" for the time it is
    // back. Choosing another row replaces it. With an empty list both are -1, and the stored name
    // stays too.
    if (adapterIndex != standIn) settings.setValue("adapterName", ui->cbNetworkAdapter->currentData());
    ui->label->setText("Connecting to...");
    accept();
}
