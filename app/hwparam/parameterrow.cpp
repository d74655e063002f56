#include "hwparam/parameterrow.h"

#include "common/message.h"

#include <QCheckBox>
#include <QComboBox>
#include <algorithm>

namespace {

const char* nameOf(ZervSaveLocation location) { return location == ZervRam ? "RAM" : "EEPROM"; }

const char* reasonOf(int result)
{
    if (result == SensorLink::NotAsked || isUnanswered(result)) return "no answer";
    return result == ZervOutOfRange ? "out of range" : "refused";
}

} // namespace

ParameterRow::Calls ParameterRow::callsOf(const SensorParameter& parameter, SensorLink& link, const Special& special)
{
    Calls calls{parameter.getter,
                parameter.setter,
                parameter.setting(),
                [&, special](ZervSaveLocation location, double* count) {
                    return parameter.get(link, location, *count,
                                         location == ZervEeprom ? special.eepromReadTimeout : 1000);
                },
                {}};
    if (!special.isReadOnly)
        calls.set = [&, special](ZervSaveLocation location, const double* count) {
            return parameter.set(link, location, *count, special.writeTimeout);
        };
    return calls;
}

void ParameterRow::read(ZervSaveLocation location)
{
    if (link.isSilent()) return mark(readFailure, location);
    Counts counts(fields[location].size());
    if (calls.get(location, counts.data()) != ZervSuccess) return showFailure(readFailure, calls.getter, location);
    show(location, counts);
}

void ParameterRow::write(ZervSaveLocation location, const std::optional<Counts>& counts)
{
    if (!calls.set) return;
    if (!counts) return tellNoValue(link, calls.setter, writeFailure.noChoiceMessage);
    if (set(location, *counts) != ZervSuccess)
        return showFailure(writeFailure, calls.setter, location, counts->front());
    show(location, *counts);
}

QString ParameterRow::writeFilled(ZervSaveLocation location)
{
    if (!calls.set) return {};
    const char* reason = isFilled(location) ? "n.a. was chosen" : "neither read nor entered";
    const std::optional<Counts> counts = isFilled(location) ? countsIn(location) : std::nullopt;
    if (counts) {
        const int result = set(location, *counts);
        if (result == ZervSuccess) {
            show(location, *counts);
            return {};
        }
        reason = reasonOf(result);
    } else {
        link.logFailure(calls.setter, reason);
    }
    for (SettingField* field : fields[location])
        field->showUnwritten();
    return name + ": " + reason;
}

bool ParameterRow::isFilled(ZervSaveLocation location) const
{
    return std::all_of(fields[location].begin(), fields[location].end(),
                       [](const SettingField* field) { return field->isFilled(); });
}

std::optional<ParameterRow::Counts> ParameterRow::countsIn(ZervSaveLocation location) const
{
    Counts counts;
    for (const SettingField* field : fields[location]) {
        const std::optional<double> count = field->count();
        if (!count) return {};
        counts.push_back(*count);
    }
    return counts;
}

int ParameterRow::set(ZervSaveLocation location, const Counts& counts)
{
    const int result = calls.set(location, counts.data());
    for (SettingField* field : fields[location])
        field->setOutdated(false);
    return result;
}

QString ParameterRow::noChoiceText() const
{
    return writeFailure.noChoiceMessage ? writeFailure.noChoiceMessage
                                        : QString("%1() - failed (no value)").arg(calls.setter);
}

// One field for both locations shows only one of them.
bool ParameterRow::isShown(ZervSaveLocation location) const
{
    return fields[ZervRam] != fields[ZervEeprom] || location == shown;
}

void ParameterRow::noteWritten(const Setting& written, bool replacesEntered)
{
    if (!calls.setting.isIn(written)) return;
    for (const ZervSaveLocation location : {ZervRam, ZervEeprom})
        for (SettingField* field : fields[location])
            if (location <= written.location && isShown(location) &&
                (replacesEntered ? field->isFilled() : field->isRead()))
                field->setOutdated(true);
}

bool ParameterRow::readOutdated()
{
    bool answers = true;
    for (const ZervSaveLocation location : {ZervRam, ZervEeprom}) {
        const Fields& row = fields[location];
        const auto isOutdated = [](const SettingField* field) { return field->isOutdated(); };
        if (!isShown(location) || std::none_of(row.begin(), row.end(), isOutdated)) continue;
        Counts counts(row.size());
        const int result = calls.get(location, counts.data());
        for (size_t i = 0; i < row.size(); ++i) {
            if (!row[i]->isOutdated()) continue;
            if (result == ZervSuccess) {
                row[i]->show(counts[i]);
            } else {
                row[i]->forget();
            }
        }
        answers = answers && !isUnanswered(result);
    }
    return answers;
}

void ParameterRow::forgetRam()
{
    for (SettingField* field : fields[ZervRam])
        if (isShown(ZervRam) && field->isRead()) field->forget();
}

void ParameterRow::show(ZervSaveLocation location, const Counts& counts)
{
    shown = location;
    for (size_t i = 0; i < counts.size(); ++i)
        fields[location][i]->show(counts[i]);
}

void ParameterRow::mark(const Failure& failure, ZervSaveLocation location)
{
    if (failure.mark)
        for (SettingField* field : fields[location])
            field->showFailure();
}

void ParameterRow::showFailure(const Failure& failure, const char* function, ZervSaveLocation location, double count)
{
    mark(failure, location);
    const char* message = location == ZervRam ? failure.message : failure.eepromMessage;
    if (message)
        showMessage(QString(message)
                        .replace("{function}", function)
                        .replace("{name}", name)
                        .replace("{location}", nameOf(location))
                        .replace("{switch}", count != 0 ? "TRUE" : "FALSE"));
}

void ParameterRows::read(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    for (ParameterRow& row : rows)
        if (belongs(row)) row.read(location);
}

void ParameterRows::write(ZervSaveLocation location)
{
    QStringList unwritten;
    {
        const SensorLink::Series series(link);
        link.awaitAnswer();
        for (ParameterRow& row : rows)
            if (belongs(row)) unwritten += row.writeFilled(location);
    }
    unwritten.removeAll({});
    if (!unwritten.isEmpty())
        showMessage(QString("Not written to the %1:\n\n%2").arg(nameOf(location), unwritten.join('\n')));
}

QString ParameterRows::writeShown(ZervSaveLocation location)
{
    link.askAfterPause();
    // All values first: the fields may be forgotten as soon as the sensor answers.
    std::vector<std::pair<ParameterRow*, std::optional<ParameterRow::Counts>>> shown;
    for (ParameterRow& row : rows) {
        if (!belongs(row) || row.isEmpty<QCheckBox>(location)) continue;
        if (row.isEmpty<QComboBox>(location)) return row.noChoiceText();
        shown.emplace_back(&row, row.countsIn(location));
    }
    for (const auto& [row, counts] : shown)
        row->write(location, counts);
    return {};
}

void showMessage(const QString& text) { messageBox(nullptr, QMessageBox::NoIcon, text); }

void tellNoValue(SensorLink& link, const char* setter, const char* message)
{
    link.logFailure(setter, "no value");
    showMessage(message ? message : "Nothing was written: there is no value. Read it or enter one first.");
}

bool succeeded(int result, const QString& failure)
{
    if (result != ZervSuccess && result != SensorLink::NotAsked) showMessage(failure);
    return result == ZervSuccess;
}
