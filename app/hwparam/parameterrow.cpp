#include "hwparam/parameterrow.h"

#include <QMessageBox>
#include <algorithm>

ParameterRow::Calls ParameterRow::callsOf(const SensorParameter& parameter, SensorLink& link, const Special& special)
{
    Calls calls;
    calls.getter = parameter.getter;
    calls.setter = parameter.setter;
    calls.get = [&, special](ZervSaveLocation location, double* count) {
        return parameter.get(link, location, *count, location == ZervEeprom ? special.eepromReadTimeout : 1000);
    };
    if (!special.isReadOnly)
        calls.set = [&, special](ZervSaveLocation location, const double* count) {
            return parameter.set(link, location, *count, special.writeTimeout);
        };
    return calls;
}

void ParameterRow::read(ZervSaveLocation location)
{
    double counts[2];
    if (calls.get(location, counts) != ZervSuccess) return showFailure(readFailure, calls.getter, location);
    show(location, counts);
}

void ParameterRow::write(ZervSaveLocation location)
{
    if (!calls.set) return;
    double counts[2];
    for (size_t i = 0; i < fields[location].size(); ++i) {
        const std::optional<double> count = fields[location][i]->count();
        if (!count) {
            link.logFailure(calls.setter, "no value chosen");
            if (writeFailure.noChoiceMessage) showMessage(writeFailure.noChoiceMessage);
            return;
        }
        counts[i] = *count;
    }
    if (calls.set(location, counts) != ZervSuccess) return showFailure(writeFailure, calls.setter, location, counts[0]);
    show(location, counts);
}

void ParameterRow::writeFilled(ZervSaveLocation location)
{
    if (isFilled(location)) return write(location);
    if (calls.set) link.logFailure(calls.setter, "the field was neither read nor filled in");
}

bool ParameterRow::isFilled(ZervSaveLocation location) const
{
    return std::all_of(fields[location].begin(), fields[location].end(),
                       [](const SettingField* field) { return field->isFilled(); });
}

bool ParameterRow::readAgain()
{
    for (const ZervSaveLocation location : {ZervRam, ZervEeprom}) {
        if (!isFilled(location) || (fields[ZervRam] == fields[ZervEeprom] && location != shown)) continue;
        double counts[2];
        const int result = calls.get(location, counts);
        if (isUnanswered(result)) return false;
        if (result == ZervSuccess) {
            show(location, counts);
            continue;
        }
        for (SettingField* field : fields[location]) {
            field->showFailure();
            field->forget();
        }
    }
    return true;
}

void ParameterRow::show(ZervSaveLocation location, const double* counts)
{
    shown = location;
    for (size_t i = 0; i < fields[location].size(); ++i)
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
                        .replace("{location}", location == ZervRam ? "RAM" : "EEPROM")
                        .replace("{switch}", count != 0 ? "TRUE" : "FALSE"));
}

void ParameterRows::read(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    for (ParameterRow& row : rows) {
        if (!row.isIn(group)) continue;
        if (link.isSilent()) {
            row.markUnread(location);
        } else {
            row.read(location);
        }
    }
}

void ParameterRows::write(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    for (ParameterRow& row : rows)
        if (row.isIn(group) && !link.isSilent()) row.writeFilled(location);
}

void showMessage(const QString& text)
{
    QMessageBox box;
    box.setText(text);
    box.exec();
}

bool succeeded(int result, const QString& failure)
{
    if (result != ZervSuccess && result != SensorLink::NotAsked) showMessage(failure);
    return result == ZervSuccess;
}
