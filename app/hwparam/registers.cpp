// What the pages of the chips share: register texts, and words sent over the board's SPI.
#include "hwparam/hardwareparameterdialog.h"

#include <QLineEdit>
#include <QRegularExpression>

bool HardwareParameterDialog::report(const QString& call, int result)
{
    if (result != SensorLink::NotAsked)
        appendCommandLog(call + (result == ZervSuccess ? " - successful" : " - failed"));
    return result == ZervSuccess;
}

std::optional<uint32_t> HardwareParameterDialog::parseRegisterHexText(const QString& text, int width)
{
    if (text.size() != width / 4 + 2) return {};
    if (!text.startsWith("0x")) qDebug("leftSide: %s", qPrintable(text.left(2)));
    const QRegularExpression word(QString("\\A0x[0-9A-Fa-f]{%1}\\z").arg(width / 4));
    if (!word.match(text).hasMatch()) return {};
    return text.toUInt(nullptr, 16);
}

QString HardwareParameterDialog::registerHexText(uint32_t value, int digits)
{
    return "0x" + QString("%1").arg(value, digits, 16, QChar('0')).toUpper();
}

void HardwareParameterDialog::markRegister(QLineEdit* field, const char* colour)
{
    field->setStyleSheet(QString("QLineEdit {background-color: %1;}").arg(colour));
}

std::optional<uint32_t> HardwareParameterDialog::registerIn(QLineEdit* field, int width)
{
    const std::optional<uint32_t> value = parseRegisterHexText(field->text(), width);
    if (!value) markRegister(field, "tomato");
    return value;
}

void HardwareParameterDialog::sendSpiRegister(const SpiDevice& device, uint32_t word)
{
    command(QString("Zerv_riaSendSpi(%1)").arg(device.name), Zerv_riaSendSpi, device.number, device.width, word);
}

void HardwareParameterDialog::sendRegisterIn(QLineEdit* field, const SpiDevice& device)
{
    const std::optional<uint32_t> word = registerIn(field, device.width);
    if (!word) return;
    markRegister(field, "lightgreen");
    sendSpiRegister(device, *word);
}
