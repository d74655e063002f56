// What the pages of the chips share: their rows, register texts, and words sent over the board's SPI.
#include "hwparam/hardwareparameterdialog.h"

#include <QComboBox>
#include <QLineEdit>
#include <QRegularExpression>
#include <algorithm>

void HardwareParameterDialog::addRow(QWidget* both, const ParameterRow::Calls& calls,
                                     const ParameterRow::Failure& readFailure,
                                     const ParameterRow::Failure& writeFailure)
{
    const ParameterRow::Fields fields = {&field(both)};
    rows.emplace_back(both->objectName().section('_', 1), link, calls, fields, fields, readFailure, writeFailure);
}

void HardwareParameterDialog::addRow(QWidget* items, const std::vector<int>& codes, ParameterRow::Calls calls,
                                     const std::function<int(const char*)>& unknown, const char* noChoiceText)
{
    auto* chooser = qobject_cast<QComboBox*>(items);
    for (size_t i = 0; chooser && i < codes.size(); ++i)
        chooser->setItemData(static_cast<int>(i), codes[i]);
    calls.get = [=, getter = calls.getter, get = calls.get](ZervSaveLocation location, double* count) {
        const int result = get(location, count);
        if (result != ZervSuccess) return result;
        const auto code = std::find(codes.begin(), codes.end(), *count);
        if (code == codes.end()) return unknown(getter);
        if (!chooser) *count = static_cast<double>(code - codes.begin());
        return result;
    };
    if (!chooser)
        calls.set = [=, set = calls.set](ZervSaveLocation location, const double* isChecked) {
            const double code = codes[*isChecked != 0];
            return set(location, &code);
        };
    addRow(items, calls, {}, {false, nullptr, noChoiceText});
}

void HardwareParameterDialog::writeShown(ParameterRows group)
{
    const QString unwritten = group.writeShown(ZervRam);
    if (!unwritten.isEmpty()) appendCommandLog(unwritten);
}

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

bool HardwareParameterDialog::sendSpiRegister(const SpiDevice& device, uint32_t word)
{
    return command(QString("Zerv_riaSendSpi(%1)").arg(device.name), Zerv_riaSendSpi, device.number, device.width, word);
}

void HardwareParameterDialog::sendRegistersIn(const std::vector<QLineEdit*>& fields, const SpiDevice& device)
{
    const bool isReadable = device.number != Pll.number; // else the words are the user's
    // All words first: another sensor resets the fields with its first answer. They get them back.
    std::vector<std::pair<QLineEdit*, QString>> typed;
    for (QLineEdit* text : fields)
        typed.emplace_back(text, isReadable ? field(text).text() : text->text());
    for (const auto& [text, digits] : typed) {
        const std::optional<uint32_t> word = parseRegisterHexText(digits, device.width);
        markRegister(text, word ? "lightgreen" : "tomato");
        if (!word) continue;
        const bool isSent = sendSpiRegister(device, *word);
        text->setText(digits);
        if (isSent && isReadable) field(text).show(digits);
    }
}
