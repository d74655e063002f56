// The page with the sensor's network settings. RAM and EEPROM share its fields: what was read from one can be written
// to the other.
#include "hwparam/hardwareparameterdialog.h"
#include "ui_hardwareparameterdialog.h"

#include <QRegularExpression>

// Makes two rows that each cover several fields, because the sensor takes and gives each record as
// a whole. The order of the fields is the order of the counts, so the lists given to addRow and
// the lambdas that pack and unpack the records must be changed together.
void HardwareParameterDialog::addNetworkRows()
{
    // Puts the four bytes of each address first and the ports after them. The same list serves as
    // RAM and EEPROM fields, which makes the row keep track of the location it shows. The write
    // failure stays empty because write_ipConfig words its own messages.
    const auto addRow = [this](const char* record, const std::vector<const char*>& addresses,
                               const std::vector<QSpinBox*>& ports, const ParameterRow::Calls& calls) {
        ParameterRow::Fields both;
        for (const char* address : addresses)
            for (int byte = 1; byte <= 4; ++byte)
                both.push_back(&field(numbered<QSpinBox>(address, byte)));
        for (QSpinBox* port : ports)
            both.push_back(&field(port));
        rows.emplace_back(record, link, calls, both, both, ParameterRow::Failure{false, "Could not get {name}"},
                          ParameterRow::Failure{});
    };

    // Gives twelve counts: 0 to 3 are the address, 4 to 7 the subnet mask, 8 to 11 the gateway.
    // copy_n returns the position after the last count it wrote, which moves counts on to the next
    // address. The record starts zeroed, so the counts are defined even when the call fails.
    const auto getSensor = [this](ZervSaveLocation location, double* counts) {
        ZervIPConfig config{};
        const int result = link.call(SERIAL(Zerv_getIPConfig), 1000, location, &config);
        for (const uint8_t* address : {config.ipAddress, config.subnetMask, config.gateway})
            counts = std::copy_n(address, 4, counts);
        return result;
    };
    // Takes the twelve counts in the order in which getSensor gives them. Each must lie within 0
    // to 255, since converting a larger double to uint8_t is undefined.
    const auto setSensor = [this](ZervSaveLocation location, const double* counts) {
        ZervIPConfig config;
        for (uint8_t* address : {config.ipAddress, config.subnetMask, config.gateway})
            for (int byte = 0; byte < 4; ++byte)
                address[byte] = static_cast<uint8_t>(*counts++);
        return link.call(SERIAL(Zerv_setIPConfig), 1000, location, config);
    };
    addRow("ZervIPConfig",
           {"spinBox_ipConfig_ipAddressByte%1", "spinBox_ipConfig_subnetMaskByte%1", "spinBox_ipConfig_gatewayByte%1"},
           {}, {"Zerv_getIPConfig", "Zerv_setIPConfig", Setting(Zerv_setIPConfig), getSensor, setSensor});

    const auto getDestination = [this](ZervSaveLocation location, double* counts) {
        ZervIPDestination destination{};
        const int result = link.call(SERIAL(Zerv_getIPDestination), 1000, location, &destination);
        // Moves counts past the four address bytes, so counts[0] below is the fifth field, the
        // target list port, and counts[1] the sixth.
        counts = std::copy_n(destination.ipAddress, 4, counts);
        counts[0] = destination.targetListPort;
        counts[1] = destination.rawDataPort;
        return result;
    };
    const auto setDestination = [this](ZervSaveLocation location, const double* counts) {
        ZervIPDestination destination;
        for (uint8_t& byte : destination.ipAddress)
            byte = static_cast<uint8_t>(*counts++);
        // The loop has advanced counts by four, so these indices again mean the fifth and sixth
        // field. Ports must fit into 16 bits.
        destination.targetListPort = static_cast<uint16_t>(counts[0]);
        destination.rawDataPort = static_cast<uint16_t>(counts[1]);
        return link.call(SERIAL(Zerv_setIPDestination), 1000, location, destination);
    };
    addRow("ZervIPDestination", {"spinBox_ipDestination_ipAddressByte%1"},
           {ui->spinBox_ipDestination_targetListPort, ui->spinBox_ipDestination_rawDataPort},
           {"Zerv_getIPDestination", "Zerv_setIPDestination", Setting(Zerv_setIPDestination), getDestination,
            setDestination});
}

// Reads the two rows and then the source ports and the MAC address, which are not rows and need
// calls of their own. A failure of one does not keep the next from being tried.
void HardwareParameterDialog::read_ipConfig(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    rowsIn("tab_ethernet_netSettings").read(location);

    // Has no value until a call succeeds, so it may be shown only behind the check of the result.
    uint16_t port;
    if (succeeded(link.call(SERIAL(Zerv_getRawDataSourcePort), 1000, location, &port),
                  "Could not get raw data source port"))
        field(ui->spinBox_ipConfig_rawDataPort).show(port);
    if (succeeded(link.call(SERIAL(Zerv_getTargetListSourcePort), 1000, location, &port),
                  "Could not get target list source port"))
        field(ui->spinBox_ipConfig_targetListPort).show(port);
    succeeded(readMac(location), "Could not get MAC address");
}

// Returns the result instead of reporting it: read_ipConfig shows a message for a failure, while
// the reader set in showMac ignores it and so stays quiet. After a failure the field is left as it
// was.
int HardwareParameterDialog::readMac(ZervSaveLocation location)
{
    ZervMacAddress mac;
    const int result = link.call(SERIAL(Zerv_getCalibrationMacAddress), 1000, location, &mac);
    if (result == ZervSuccess) showMac(mac, location);
    return result;
}

// Shows the six bytes as two hex digits each, for example 00:1a:02:33:44:55. RAM and EEPROM share
// this field, so each showing also sets the reader anew, with the location the address belongs to.
void HardwareParameterDialog::showMac(const ZervMacAddress& mac, ZervSaveLocation location)
{
    SettingField& shown = field(ui->lineEdit_ipConfig_MacAddress);
    shown.show(QString(QByteArray(reinterpret_cast<const char*>(mac.byte), sizeof mac.byte).toHex(':')));
    shown.setReader([=] { readMac(location); });
}

// Writes the two records independently: if the first fails, the second is still tried. The source
// ports and the MAC address are not written here.
void HardwareParameterDialog::write_ipConfig(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    // Must come before the fields are looked at, since they may be forgotten once the sensor
    // answers.
    link.awaitAnswer();
    for (const char* record : {"ZervIPConfig", "ZervIPDestination"}) {
        // Noted before the write, because writeFilled changes the state of the fields and the
        // message depends on what they held when it began.
        const bool isFilled = row(record).isFilled(location);
        if (!row(record).writeFilled(location).isEmpty())
            showMessage(QString("Could not set %1").arg(record) +
                        (isFilled ? ". Stop Measurement before" : ": not all fields were read or filled in"));
    }
}

void HardwareParameterDialog::write_macAddr(ZervSaveLocation location)
{
    SettingField& shown = field(ui->lineEdit_ipConfig_MacAddress);
    const QString text = shown.text();
    if (text.isEmpty()) return tellNoValue(link, "Zerv_setCalibrationMacAddress", shown);
    // Accepts one or two hex digits per byte. The code below relies on this check: split then
    // gives exactly six parts, and none exceeds ff, or 255, so the conversion needs no error flag
    // and the cast loses nothing.
    if (!QRegularExpression("^[0-9a-fA-F]{1,2}(:[0-9a-fA-F]{1,2}){5}$").match(text).hasMatch()) {
        showMessage("mac address string invalid. six hex values sperated by ':' required \n e.g. '00:11:22:33:44:55'");
        return;
    }
    const QStringList bytes = text.split(':');
    ZervMacAddress mac;
    for (int i = 0; i < 6; ++i)
        mac.byte[i] = static_cast<uint8_t>(bytes[i].toUInt(nullptr, 16));
    // After a success the field shows the bytes that were sent, in uniform notation: an entered
    // 0:1A:2:33:44:55 becomes 00:1a:02:33:44:55.
    if (succeeded(link.call(SERIAL(Zerv_setCalibrationMacAddress), 1000, location, mac),
                  "Could not set MAC address. Stop Measurement before"))
        showMac(mac, location);
}
