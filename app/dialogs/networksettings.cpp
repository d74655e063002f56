/*
 * Shows four addresses, byte by byte, and two ports, and takes them over on OK. The constructor
 * and the OK slot walk the same list from addressBytes(), so each byte is stored from the box that
 * showed it. The edits go to the dialog's own copies, and a cancelled dialog leaves these as they
 * were given.
 */
#include "dialogs/networksettings.h"

#include "dialogs/addressfield.h"
#include "ui_networksettings.h"

networkSettings::networkSettings(const ZervIPConfig& sensor, const ZervIPDestination& destination, QWidget* parent)
    : QDialog(parent), sensor(sensor), destination(destination), ui(std::make_unique<Ui::networkSettings>())
{
    ui->setupUi(this);
    setWindowTitle("Network Settings");
    setWindowIcon(QIcon(":/icons/balken.ico"));
    layout()->setSizeConstraint(QLayout::SetFixedSize);

    for (const auto& [field, byte] : addressBytes()) {
        field->setValue(*byte);
        DotGoesOn::in(field);
    }
    addressBytes().front().first->setFocus(Qt::TabFocusReason); // with its number selected
    ui->spinBox_ipDestination_targetListPort->setValue(destination.targetListPort);
    ui->spinBox_ipDestination_rawDataPort->setValue(destination.rawDataPort);
}

networkSettings::~networkSettings() = default;

// The pointers lead into the members sensor and destination, so they are good only as long as the
// dialog lives.
std::vector<std::pair<QSpinBox*, uint8_t*>> networkSettings::addressBytes()
{
    const std::pair<const char*, uint8_t*> addresses[] = {{"ipConfig_ipAddress", sensor.ipAddress},
                                                          {"ipConfig_subnetMask", sensor.subnetMask},
                                                          {"ipConfig_gateway", sensor.gateway},
                                                          {"ipDestination_ipAddress", destination.ipAddress}};
    std::vector<std::pair<QSpinBox*, uint8_t*>> fields;
    // The box names are put together here: the third byte of the gateway is in
    // "spinBox_ipConfig_gatewayByte3". The form has to keep to this pattern, since findChild()
    // gives null for an unknown name.
    for (const auto& [name, bytes] : addresses)
        for (int i = 0; i < 4; ++i)
            fields.emplace_back(findChild<QSpinBox*>(QString("spinBox_%1Byte%2").arg(name).arg(i + 1)), &bytes[i]);
    return fields;
}

void networkSettings::on_okButton_clicked()
{
    for (const auto& [field, byte] : addressBytes())
        *byte = static_cast<uint8_t>(field->value());
    destination.targetListPort = static_cast<uint16_t>(ui->spinBox_ipDestination_targetListPort->value());
    destination.rawDataPort = static_cast<uint16_t>(ui->spinBox_ipDestination_rawDataPort->value());
    accept();
}
