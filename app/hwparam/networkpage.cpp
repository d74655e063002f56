// The page with the sensor's network settings. RAM and EEPROM share its fields: what was read from one can be written
// to the other.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

#include <QRegularExpression>

void HardwareParameterDialog::addNetworkFields()
{
    for (QSpinBox* box : ui->tab_ethernet_netSettings->findChildren<QSpinBox*>())
        field(box);
}

// The name has %1 for the number of the byte.
void HardwareParameterDialog::showAddress(const char* name, const uint8_t (&address)[4])
{
    for (int i = 0; i < 4; ++i)
        field(findChild<QSpinBox*>(QString(name).arg(i + 1))).show(address[i]);
}

// False when a byte was neither read nor entered.
bool HardwareParameterDialog::takeAddress(const char* name, uint8_t (&address)[4])
{
    bool isFilled = true;
    for (int i = 0; i < 4; ++i) {
        const SettingField& byte = field(findChild<QSpinBox*>(QString(name).arg(i + 1)));
        address[i] = static_cast<uint8_t>(*byte.count());
        isFilled = isFilled && byte.isFilled();
    }
    return isFilled;
}

void HardwareParameterDialog::read_ipConfig(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    ZervIPConfig config;
    if (succeeded(link.call(SERIAL(Zerv_getIPConfig), 1000, location, &config), "Could not get ZervIPConfig")) {
        showAddress("spinBox_ipConfig_ipAddressByte%1", config.ipAddress);
        showAddress("spinBox_ipConfig_subnetMaskByte%1", config.subnetMask);
        showAddress("spinBox_ipConfig_gatewayByte%1", config.gateway);
    }

    ZervIPDestination destination;
    if (succeeded(link.call(SERIAL(Zerv_getIPDestination), 1000, location, &destination),
                  "Could not get ZervIPDestination")) {
        showAddress("spinBox_ipDestination_ipAddressByte%1", destination.ipAddress);
        field(ui->spinBox_ipDestination_rawDataPort).show(destination.rawDataPort);
        field(ui->spinBox_ipDestination_targetListPort).show(destination.targetListPort);
    }

    uint16_t port;
    if (succeeded(link.call(SERIAL(Zerv_getRawDataSourcePort), 1000, location, &port),
                  "Could not get raw data source port"))
        ui->spinBox_ipConfig_rawDataPort->setValue(port);
    if (succeeded(link.call(SERIAL(Zerv_getTargetListSourcePort), 1000, location, &port),
                  "Could not get target list source port"))
        ui->spinBox_ipConfig_targetListPort->setValue(port);

    ZervMacAddress mac;
    if (succeeded(link.call(SERIAL(Zerv_getCalibrationMacAddress), 1000, location, &mac),
                  "Could not get MAC address")) {
        const auto* bytes = reinterpret_cast<const char*>(mac.byte);
        ui->lineEdit_ipConfig_MacAddress->setText(QByteArray(bytes, sizeof mac.byte).toHex(':'));
    }
}

void HardwareParameterDialog::write_ipConfig(ZervSaveLocation location)
{
    const auto write = [&](bool isFilled, const char* name, auto set, const auto& record, const QString& failure) {
        if (isFilled) {
            succeeded(link.call(name, set, 1000, location, record), failure + ". Stop Measurement before");
        } else {
            const QString reason = "not all fields were read or filled in";
            link.logFailure(name, reason);
            showMessage(failure + ": " + reason);
        }
    };

    ZervIPConfig config;
    bool isFilled = takeAddress("spinBox_ipConfig_ipAddressByte%1", config.ipAddress);
    isFilled &= takeAddress("spinBox_ipConfig_subnetMaskByte%1", config.subnetMask);
    isFilled &= takeAddress("spinBox_ipConfig_gatewayByte%1", config.gateway);
    write(isFilled, SERIAL(Zerv_setIPConfig), config, "Could not set ZervIPConfig");

    ZervIPDestination destination;
    const SettingField& targetListPort = field(ui->spinBox_ipDestination_targetListPort);
    const SettingField& rawDataPort = field(ui->spinBox_ipDestination_rawDataPort);
    destination.targetListPort = static_cast<uint16_t>(*targetListPort.count());
    destination.rawDataPort = static_cast<uint16_t>(*rawDataPort.count());
    isFilled = takeAddress("spinBox_ipDestination_ipAddressByte%1", destination.ipAddress) &&
               targetListPort.isFilled() && rawDataPort.isFilled();
    write(isFilled, SERIAL(Zerv_setIPDestination), destination, "Could not set ZervIPDestination");
}

void HardwareParameterDialog::write_macAddr(ZervSaveLocation location)
{
    const QString text = ui->lineEdit_ipConfig_MacAddress->text();
    if (!QRegularExpression("^[0-9a-fA-F]{1,2}(:[0-9a-fA-F]{1,2}){5}$").match(text).hasMatch()) {
        showMessage("mac address string invalid. six hex values sperated by ':' required \n e.g. '00:11:22:33:44:55'");
        return;
    }
    const QStringList bytes = text.split(':');
    ZervMacAddress mac;
    for (int i = 0; i < 6; ++i)
        mac.byte[i] = static_cast<uint8_t>(bytes[i].toUInt(nullptr, 16));
    if (link.call(SERIAL(Zerv_setCalibrationMacAddress), 1000, location, mac) != ZervSuccess)
        showMessage("Could not set MAC address. Stop Measurement before");
}
