/*
 * Moves values between the fields of a row and the sensor, as a list of counts with one count per
 * field. A successful read or write ends in show, which fills the fields and makes their readers
 * ask the location just used. When RAM and EEPROM share fields, the row remembers which of the two
 * they show, and news of changed values is judged by that. Buttons for a single row report a
 * failure at once, whereas writing a whole group collects the reasons and shows them in one
 * message.
 */
#include "hwparam/parameterrow.h"

#include "common/message.h"

#include <QCheckBox>
#include <QComboBox>
#include <algorithm>

namespace {

const char* nameOf(ZervSaveLocation location) { return location == ZervRam ? "RAM" : "EEPROM"; }

// Expects a result other than ZervSuccess, which would come out as "refused".
const char* reasonOf(int result)
{
    if (result == SensorLink::NotAsked || isUnanswered(result)) return "no answer";
    return result == ZervOutOfRange ? "out of range" : "refused";
}

} // namespace

// The lambdas refer to parameter and link, which must therefore outlive the row, but hold a copy
// of special.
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
    // Without a setter, set stays empty, and write and writeFilled return before doing anything.
    if (!special.isReadOnly)
        calls.set = [&, special](ZervSaveLocation location, const double* count) {
            return parameter.set(link, location, *count, special.writeTimeout);
        };
    return calls;
}

ParameterRow::ParameterRow(QString name, SensorLink& link, Calls calls, Fields ramFields, Fields eepromFields,
                           const Failure& readFailure, const Failure& writeFailure)
    : name(std::move(name)), link(link), calls(std::move(calls)), fields{std::move(ramFields), std::move(eepromFields)},
      readFailure(readFailure), writeFailure(writeFailure)
{
    // RAM comes last on purpose: each pass overwrites shown and the readers, so fields shared by
    // both locations start out as RAM fields.
    for (const ZervSaveLocation location : {ZervEeprom, ZervRam})
        setReaders(location);
}

void ParameterRow::read(ZervSaveLocation location)
{
    if (link.isSilent()) return mark(readFailure, location);
    // The getter fills this through a bare pointer, so it must not write more counts than the row
    // has fields.
    Counts counts(fields[location].size());
    if (calls.get(location, counts.data()) != ZervSuccess) return showFailure(readFailure, calls.getter, location);
    show(location, counts);
}

void ParameterRow::write(ZervSaveLocation location, const std::optional<Counts>& counts)
{
    if (!calls.set) return;
    // The special message applies only when the user has entered something that has no value, such
    // as an item without one. Otherwise tellNoValue gets null and picks the text itself.
    if (!counts) {
        const SettingField& field = *fields[location].front();
        return tellNoValue(link, calls.setter, field, field.isEntered() ? writeFailure.noChoiceMessage : nullptr);
    }
    if (calls.set(location, counts->data()) != ZervSuccess)
        return showFailure(writeFailure, calls.setter, location, counts->front());
    show(location, *counts);
}

// Returns an empty string when the row was written or has no setter, otherwise a line such as
// "name: out of range" for the caller's list.
QString ParameterRow::writeFilled(ZervSaveLocation location)
{
    if (!calls.set) return {};
    const char* reason;
    if (const std::optional<Counts> counts = countsIn(location)) {
        const int result = calls.set(location, counts->data());
        if (result == ZervSuccess) {
            show(location, *counts);
            return {};
        }
        reason = reasonOf(result);
    } else {
        // The order decides: an empty field explains the failure before the sensor does, and "n.a.
        // was chosen" remains only for filled rows without any read value.
        reason = !isFilled(location) ? "neither read nor entered"
                 : link.isAwaited()  ? "no answer"
                 : isRead(location)  ? "refused"
                                     : "n.a. was chosen";
        // The setter was not called on this path, so the failure is logged here.
        logFailure(reason);
    }
    // Marks the whole row even if a single field lacked its value, because the setter takes all
    // counts or none.
    for (SettingField* field : fields[location])
        field->showUnwritten();
    return name + ": " + reason;
}

bool ParameterRow::isFilled(ZervSaveLocation location) const
{
    return std::all_of(fields[location].begin(), fields[location].end(),
                       [](const SettingField* field) { return field->isFilled(); });
}

// Unlike isFilled, one field is enough: a row with one read value and three entered ones counts as
// read.
bool ParameterRow::isRead(ZervSaveLocation location) const
{
    return std::any_of(fields[location].begin(), fields[location].end(),
                       [](const SettingField* field) { return field->isRead(); });
}

// Gives up at the first field without a count, so that a setter never gets a partial record.
std::optional<ParameterRow::Counts> ParameterRow::countsIn(ZervSaveLocation location)
{
    Counts counts;
    for (SettingField* field : fields[location]) {
        const std::optional<double> count = field->count();
        if (!count) return {};
        counts.push_back(*count);
    }
    return counts;
}

QString ParameterRow::noChoiceText() const
{
    return writeFailure.noChoiceMessage ? writeFailure.noChoiceMessage
                                        : QString("%1() - failed (no value)").arg(calls.setter);
}

// One field for both locations shows only one of them.
bool ParameterRow::isShown(ZervSaveLocation location) const
{
    // Compares the pointers to the fields, not their values: separate fields that hold equal
    // numbers still count as separate.
    return fields[ZervRam] != fields[ZervEeprom] || location == shown;
}

// ZervRam is 0 and ZervEeprom 1, as the order of fields shows. A write to the EEPROM therefore
// outdates the fields of both locations, a write to RAM only those of RAM. Shared fields are
// touched only if the location they show is affected.
void ParameterRow::noteWritten(const Setting& written, bool replacesEntered)
{
    if (!calls.setting.isIn(written)) return;
    for (const ZervSaveLocation location : {ZervRam, ZervEeprom})
        for (SettingField* field : fields[location])
            if (location <= written.location && isShown(location)) field->setOutdated(replacesEntered);
}

// Leaves what the user has entered. What the sensor does not tell stays, too, unless it has another value by now: so it
// is when the field cannot show it.
void ParameterRow::readAgain(ZervSaveLocation location)
{
    const Fields& row = fields[location];
    Counts counts(row.size());
    // One call fetches the counts of the whole row, even if only some fields take them. Which ones
    // do is decided field by field.
    const int result = calls.get(location, counts.data());
    for (size_t i = 0; i < row.size(); ++i) {
        if (!row[i]->isRead()) continue;
        if (result == ZervSuccess) {
            row[i]->show(counts[i]);
        } else if (row[i]->isOutdated() || result == ZervOutOfRange) {
            row[i]->forget();
        }
    }
}

// Spares shared fields while they show the EEPROM, and values the user has entered.
void ParameterRow::forgetRam()
{
    for (SettingField* field : fields[ZervRam])
        if (isShown(ZervRam) && field->isRead()) field->forget();
}

void ParameterRow::show(ZervSaveLocation location, const Counts& counts)
{
    for (size_t i = 0; i < counts.size(); ++i)
        fields[location][i]->show(counts[i]);
    setReaders(location);
}

// Each reader fetches the whole row, not just its own field. It holds the row's address, so the
// row must stay where it is.
void ParameterRow::setReaders(ZervSaveLocation location)
{
    shown = location;
    for (SettingField* field : fields[location])
        field->setReader([=] { readAgain(location); });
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
    // A Failure without an EEPROM text of its own uses the same message for both locations; null
    // means that none is shown.
    const char* message = location == ZervRam ? failure.message : failure.eepromMessage;
    if (message)
        showMessage(QString(message)
                        .replace("{function}", function)
                        .replace("{name}", name)
                        .replace("{location}", nameOf(location))
                        .replace("{switch}", count != 0 ? "TRUE" : "FALSE"));
}

// Once the sensor falls silent, the remaining rows are still visited, but each only marks its
// fields.
void ParameterRows::read(ZervSaveLocation location)
{
    const SensorLink::Series series(link);
    for (ParameterRow& row : rows)
        if (belongs(row)) row.read(location);
}

void ParameterRows::write(ZervSaveLocation location)
{
    const auto isAnyFilled = [=] {
        return std::any_of(rows.begin(), rows.end(),
                           [=](const ParameterRow& row) { return belongs(row) && row.isFilled(location); });
    };
    // Compared with the state after the wait below: if something was filled before and nothing is
    // now, the values were forgotten in between and nothing may be written. If nothing was filled
    // to begin with, the rows run and give their reasons.
    const bool wasAnyFilled = isAnyFilled();
    bool isForgotten;
    QStringList unwritten;
    {
        // The block ends the series before the messages below, which wait for the user.
        const SensorLink::Series series(link);
        link.awaitAnswer();
        isForgotten = wasAnyFilled && !isAnyFilled();
        for (ParameterRow& row : rows)
            if (belongs(row) && !isForgotten) unwritten += row.writeFilled(location);
    }
    if (isForgotten)
        showMessage("Nothing was written: this may be another sensor, and what stood here was for the last one.");
    // Rows that were written, or have no setter, gave empty strings; only the reasons remain.
    unwritten.removeAll({});
    if (!unwritten.isEmpty())
        showMessage(QString("Not written to the %1:\n\n%2").arg(nameOf(location), unwritten.join('\n')));
}

// Works in three passes: read the untouched rows, collect all counts, then write. Since writing
// starts only after the last row was checked, an empty chooser can still stop everything.
QString ParameterRows::writeShown(ZervSaveLocation location)
{
    link.askAfterPause();
    for (ParameterRow& row : rows)
        if (belongs(row) && row.isUntouched(location)) row.read(location);
    // All values first: the fields may be forgotten as soon as the sensor answers.
    std::vector<std::pair<ParameterRow*, std::optional<ParameterRow::Counts>>> shown;
    for (ParameterRow& row : rows) {
        if (!belongs(row) || row.isUntouched(location)) continue;
        const std::optional<ParameterRow::Counts> counts = row.countsIn(location);
        // The sensor answers but does not confirm a value read earlier. The row is logged and
        // skipped, and the sensor keeps what it has.
        const bool isRefused = !counts && row.isRead(location) && !link.isAwaited();
        if (isRefused) row.logFailure("refused");
        if (isRefused || (!counts && row.isA<QCheckBox>())) continue;
        if (!counts && row.isA<QComboBox>()) return row.noChoiceText();
        // Other rows without counts are passed on as well, so that write tells the user about
        // them.
        shown.emplace_back(&row, counts);
    }
    for (const auto& [row, counts] : shown)
        row->write(location, counts);
    return {};
}

void showMessage(const QString& text) { messageBox(nullptr, QMessageBox::NoIcon, text); }

void tellNoValue(SensorLink& link, const char* setter, const SettingField& field, const char* message)
{
    // The log always gets one of these three reasons, even when the caller's message replaces the
    // text for the user.
    link.logFailure(setter, !field.isRead() ? "no value" : link.isAwaited() ? "no answer" : "refused");
    showMessage(message            ? message
                : !field.isRead()  ? "Nothing was written: there is no value. Read it or enter one first."
                : link.isAwaited() ? "Nothing was written: the sensor does not answer."
                                   : "Nothing was written: the sensor refuses to tell whether this is still its value. "
                                     "Stop Measurement before, or enter it anew.");
}

// A call that was not made also gives false, so callers do not use a value that was never filled
// in.
bool succeeded(int result, const QString& failure)
{
    if (result != ZervSuccess && result != SensorLink::NotAsked) showMessage(failure);
    return result == ZervSuccess;
}
