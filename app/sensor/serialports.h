// The computer's serial ports in a combo box.
#pragma once

#include <QList>
#include <QString>

class QComboBox;

struct SerialPort
{
    QString name;
    QString manufacturer; // of the converter behind it, often empty
};

QList<SerialPort> availableSerialPorts();

// Selects the first port of the converter that comes with the sensors. The tool tip tells a port's
// manufacturer.
void fillWithSerialPorts(QComboBox& list, const QList<SerialPort>& ports = availableSerialPorts());
