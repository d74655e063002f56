/*
 * Lists the computer's serial ports and fills a combo box with them, keeping each manufacturer as
 * the entry's tool tip, by which the preselection then searches.
 */
#include "sensor/serialports.h"

#include <QComboBox>
#include <QSerialPortInfo>

QList<SerialPort> availableSerialPorts()
{
    QList<SerialPort> ports;
    for (const QSerialPortInfo& port : QSerialPortInfo::availablePorts())
        ports.append({port.portName(), port.manufacturer()});
    return ports;
}

void fillWithSerialPorts(QComboBox& list, const QList<SerialPort>& ports)
{
    for (const SerialPort& port : ports) {
        list.addItem(port.name);
        list.setItemData(list.count() - 1, port.manufacturer, Qt::ToolTipRole);
    }
    // MatchFixedString alone would ignore case. Without a match the result is -1 and the selection
    // stays.
    const int ours = list.findData("Silicon Labs", Qt::ToolTipRole, Qt::MatchFixedString | Qt::MatchCaseSensitive);
    if (ours >= 0) list.setCurrentIndex(ours);

    // It would take the first Enter, and ttyS10 for ttyS1.
    if (list.isEditable()) list.setCompleter(nullptr);

    const auto showManufacturer = [&list] {
        // Typed text that is no entry gives index -1 and so an empty tool tip.
        list.setToolTip(list.itemData(list.findText(list.currentText()), Qt::ToolTipRole).toString());
    };
    QObject::connect(&list, &QComboBox::currentTextChanged, &list, showManufacturer);
    // The signal does not come for the entry that is already selected.
    showManufacturer();
}
